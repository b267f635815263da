using Engine;
using vettle;

/// <summary>Shows what the machine has just brought, in place of the card, and leads into the level.</summary>
public sealed class RandomRewardExhibition : Component
{
    public EnterViewPanel enterViewPanel = null!;
    public Node go_bg = null!;
    public RewardItemRollCtrl reward = null!;
    public Label prizeName = null!;
    public Button btn_enter = null!, btn_close = null!;

    protected override void Created()
    {
        btn_enter.Clicked += enterViewPanel.NoPopEnterLevel;
        btn_close.Clicked += enterViewPanel.CloseSelf;
    }

    public void OnExhibitionReward(int level)
    {
        (go_bg.Shown, enterViewPanel.btnPlay.Node.Shown) = (false, false);
        reward.SetReward(RewardRandomInfo.GetRewardItemID(level));
        prizeName.Text = enterViewPanel.randomManager.prizeName.Get<Label>()!.Text;
        Node.Pop();
    }
}
