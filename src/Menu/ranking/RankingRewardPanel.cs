using Engine;
using QVCore;

/// <summary>A round is over: the prize, which is the player's as soon as this opens, or none.</summary>
public sealed class RankingRewardPanel : Component
{
    public Node goRewrad = null!, goNoReward = null!, rays = null!, fx = null!;
    public Button btnGet = null!;
    public Label textGolds = null!;

    public void OnInit()
    {
        Core.Sound.Play("UI_TURN_OUT");
        int rewardGolds = RankingManager.Instance.TakePrize();
        bool hasReward = rewardGolds > 0;
        (goRewrad.Shown, rays.Shown, fx.Shown, goNoReward.Shown) = (hasReward, hasReward, hasReward, !hasReward);
        textGolds.Text = $"x{Words.Number(rewardGolds)}";
        btnGet.Clicked += OnClickBtnGet;
        Messenger.Broadcast(MsgType.REFRESH_RANK_MAP);
    }

    public void OnClickBtnGet()
    {
        Core.Sound.Play("UI_BUTTON");
        Messenger.Broadcast(MsgType.REFRESH_RANK_PANEL_CURRENCY);
        Get<Entrance>()!.Close();
    }
}
