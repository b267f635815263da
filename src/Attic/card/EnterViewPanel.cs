using Engine;
using vettle;

/// <summary>The card without things to take along. What the machine has brought is shown large, and waits until the level is played.</summary>
public sealed class EnterViewPanel : LevelCard
{
    public RandomDrawManager randomManager = null!;
    public RandomRewardExhibition randomExhibition = null!;
    public Skin horizontalStripe = null!;

    bool isHasTrial;                            // it was won before

    protected override LevelPrize Prize => randomManager;
    protected override int getAwardLevel => Openings.Draw;

    protected override void LogStart() => GMSExt.LogClickNoUpStartButton(ID);

    protected override void Prepare()
    {
        if (Rules.IsTimed) horizontalStripe.Paint = Kit.Red;
        int won = RewardRandomInfo.GetRewardItemID(ID);
        isHasTrial = won != 0;
        if (isHasTrial) randomManager.OnHaveBeenRewarded(ID, won);
        else randomManager.SetExhibitionInfo(ID);
        if (!ContrastTest.IsWeaponLevelUp && randomManager.Lent == 0) EquipBestWeapon(Row.fittedWeapon);
    }

    /// <summary>Where shots run out, who has only the weapon in hand that never lacks them gets the best of his others that is loaded.</summary>
    public static void EquipBestWeapon(int type)
    {
        const int Enough = 4;
        var player = Player.instance;
        if (player.GetWeaponInUse((Global.WeaponType)type) is not (Arsenal.FirstRifle or Arsenal.FirstShotgun)) return;
        if (TableData.Now.Weapon.Where(w => w.isCommon > 0 && w.weaponType == type && player.IsWeaponOwn(w.id) && BulletStock.Count(w) >= Enough)
            .MaxBy(static w => w.orderNum) is { } best) player.SetWeaponInUse(best.id);
    }

    protected override void Update()
    {
        base.Update();
        if (isHasTrial || randomManager.Won == 0) return;
        isHasTrial = true;
        randomExhibition.OnExhibitionReward(ID);
    }
}
