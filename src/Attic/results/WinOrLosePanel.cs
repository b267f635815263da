using Engine;

/// <summary>The older face of a won level: its medals join and fly into a bar, at whose end something waits.</summary>
public sealed class WinOrLosePanel : ResultPanel
{
    public SettleAniCtrl settleAni = null!;
    public UnlockProgressInfo slider = null!;

    protected override void Started()
    {
        base.Started();
        int won = IsNewRewardLevel ? MaxLevel - 1 : MaxLevel;
        slider.SetButtonInfo(Math.Min(won + 1, Global.MaxLevel), won);
        Tween.After(Get<ClipPlayer>()!.Play("WinRewardAni"), () => settleAni.PlayStarAni(ShootParam, IsNewRewardLevel ? slider.knob : TxtDollar.Node, MoveAnim), Node);
    }

    /// <summary>The medal has landed: on the bar, or in the purse if he was farther already.</summary>
    void MoveAnim()
    {
        if (IsNewRewardLevel) slider.Advance(() => RewardAnim(slider.knob));
        else RewardAnim(slider.knob);
    }

    protected override float Take(SettleRewardType prize) => slider.Take(prize);
}
