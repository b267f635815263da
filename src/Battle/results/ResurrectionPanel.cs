using Engine;
using QVCore;
using vettle;

/// <summary>Offers three more shots for a spot, when the last one has gone and there is no medal yet.</summary>
public sealed class ResurrectionPanel : Component
{
    const int countDownTime = 10;
    const float Empties = .3f;

    public Label missing = null!;               // how far it is to a medal
    public Label countDown_Txt = null!;
    public Ring countDown = null!;
    public SpotButton playAD = null!;
    public Button close = null!;

    int left = countDownTime;

    /// <summary>Shows the offer: either of the two follows, once.</summary>
    public void OnFail(Action OnPlayAD, Action Quit)
    {
        Core.Player.LostLevel = Core.Player.param.choosenFieldID;
        close.Clicked += () => Leave(Quit);
        playAD.Earned += () => Leave(OnPlayAD);
        Tween.After(1, Tick, Node);
    }

    void Leave(Action then)
    {
        playAD.Cancel();
        Get<Entrance>()!.Close(then);
    }

    /// <summary>The clock only reminds: the player may take his time.</summary>
    void Tick()
    {
        left--;
        countDown_Txt.Text = $"{left}";
        countDown_Txt.Node.Bump(1.15f);
        Tween.To(countDown, static r => r.Value, static (r, v) => r.Value = v, (float)left / countDownTime, Empties).With(Easing.OutCubic);
        if (left == 0) return;
        Core.Sound.Play("count");
        Tween.After(1, Tick, Node);
    }
}
