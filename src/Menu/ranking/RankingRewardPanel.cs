using Engine;
using QVCore;
using vettle;

/// <summary>A round is over: the prize, which is the player's as soon as this opens, or none.</summary>
public sealed class RankingRewardPanel : Component
{
    public Node goRewrad = null!, goNoReward = null!, rays = null!, fx = null!;
    public Button btnGet = null!;
    public Label textGolds = null!, place = null!;
    public Label coins = null!;                 // all that he has
    public FlyIconAnim flight = null!;          // from the prize to there

    const float Counts = .5f, Seen = .6f;

    int before;

    public void OnInit()
    {
        Core.Sound.Play("UI_TURN_OUT");
        place.Text = $"{Player.instance.RankingOrder}";
        coins.Text = Global.CurrencyScaleConversion(before = Player.instance.dollars);
        int rewardGolds = RankingManager.Instance.TakePrize();
        bool hasReward = rewardGolds > 0;
        (goRewrad.Shown, rays.Shown, fx.Shown, goNoReward.Shown) = (hasReward, hasReward, hasReward, !hasReward);
        textGolds.Text = $"x{Words.Number(rewardGolds)}";
        btnGet.Clicked += OnClickBtnGet;
        Messenger.Broadcast(MsgType.REFRESH_RANK_MAP);
    }

    public void OnClickBtnGet()
    {
        btnGet.Usable = false;
        Core.Sound.Play("UI_BUTTON");
        Messenger.Broadcast(MsgType.REFRESH_RANK_PANEL_CURRENCY);
        if (goRewrad.Shown) Fly();
        else Get<Entrance>()!.Close();
    }

    /// <summary>His coins leap into the purse, and the race is there again.</summary>
    void Fly()
    {
        flight.ItemCall = () =>
        {
            flight.ItemCall = static () => Core.Sound.Play("SE_GETCURRENCY");
            flight.ItemCall();
            coins.CountTo(before, Player.instance.dollars, Counts);
            Tween.After(Seen, () => Get<Entrance>()!.Close(), Node);
        };
        flight.Play();
    }
}
