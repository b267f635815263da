using Engine;
using QVCore;
using vettle;

/// <summary>Offers three more shots for a spot, when the last one has gone and there is no medal yet.</summary>
public sealed class ResurrectionPanel : Component
{
    const int countDownTime = 10;
    const float Patience = 5;

    public Label countDown_Txt = null!;
    public Ring countDown = null!;
    public Button playAD = null!, close = null!;

    float left = countDownTime;

    /// <summary>Shows the offer: either of the two follows, once.</summary>
    public void OnFail(Action OnPlayAD, Action Quit)
    {
        close.Clicked += () => Leave(Quit);
        playAD.Clicked += () =>
        {
            playAD.Usable = false;
            AdManager.instance.LoadAndShowRewardedAd(isEarned =>
            {
                if (!this.Exists()) return;
                GMSExt.LogRewardedAd(RewardedAdType.REVIVE);
                if (isEarned) Leave(OnPlayAD);
                else
                {
                    AlertTips.ShowTips(Global.GetLanguage(60012));
                    playAD.Usable = true;
                }
            }, Patience);
        };
    }

    void Leave(Action then)
    {
        Node.DestroyNow();
        then();
    }

    /// <summary>The clock only reminds: the player may take his time.</summary>
    protected override void Update()
    {
        if (left <= 0) return;
        int before = (int)MathF.Ceiling(left);
        left = MathF.Max(left - Time.Delta, 0);
        int now = (int)MathF.Ceiling(left);
        countDown.Value = left / countDownTime;
        countDown_Txt.Text = $"{now}";
        if (now != before && now > 0) Core.Sound.Play("count");
    }
}
