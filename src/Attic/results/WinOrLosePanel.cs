using Engine;
using vettle;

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
        if (IsNewRewardLevel) slider.Advance(() => ShowUnlocked(() => RewardAnim(slider.knob)));
        else RewardAnim(slider.knob);
    }

    /// <summary>What can be bought from this level on is offered.</summary>
    void ShowUnlocked(Action then)
    {
        var weapons = TableData.Now.Weapon;
        var known = weapons.FindAll(Payment.IsForSale);
        UIManager.SellOthers(MaxLevel);
        List<WeaponDefine> unlocked = [.. weapons.Where(Payment.IsForSale).Except(known)];
        curWeapon.Shown = unlocked.Count == 0 || !UnlockPanel.Open(unlocked, () =>
        {
            curWeapon.Shown = true;
            SetCurrency();
            then();
        });
        if (curWeapon.Shown) then();
    }

    protected override float Take(SettleRewardType prize) => slider.Take(prize);
}
