using System.Numerics;
using Engine;
using QV.Sound;
using QVCore;
using vettle;

/// <summary>A level item that the player has brought along: a tap uses it.</summary>
public sealed class EnterLevelSelectItemCellCtrl : Component
{
    public Button button = null!;
    public Label icon = null!;

    /// <summary>Shows an item, which goes away when it is used.</summary>
    public void InitDataInBattle(LevelItemDefine item, Action<LevelItemDefine> use)
    {
        icon.Icon = Resources.Load<Sprite>(item.itemIcon);
        button.Clicked += () =>
        {
            Node.Shown = false;
            use(item);
        };
    }
}

// What level items do.
public sealed partial class ShootView
{
    const string Heartbeat = "heartbeat_fast", Range = "Prefabs/UI/GrenadeAttackRange";

    public Node useItemListTran = null!;        // carries the cells

    GrenadeAttackRangeCtrl? grenadeEffectCtrl;

    /// <summary>Lays out what the player has brought along.</summary>
    void DisplayUseItem()
    {
        if (weaponType == Global.WeaponType.Shotgun) Player.instance.SetShotgunRangeRatio(1);
        if (!ContrastTest.IsUseLevelItem || Resources.Load<Node>("UnPack/ItemCell") is not { } cell) return;
        foreach (int id in CurPlayer.levelItemIDList ?? [])
            if (Tables.GetLevelItemByID(id) is { } item)
                cell.Instantiate(useItemListTran).Get<EnterLevelSelectItemCellCtrl>()!.InitDataInBattle(item, AutoUseItem);
    }

    public void AutoUseItem(LevelItemDefine item)
    {
        switch ((Constants.LevelItemType)item.itemType)
        {
            case Constants.LevelItemType.GunClip: OnRewardBulltes(item.itemParam1); break;
            case Constants.LevelItemType.DoubleGold: mMediator.useGoldItemRate = item.itemParam1; break;
            case Constants.LevelItemType.TargetDoubleScore: mMediator.useTargetScoreItem = true; break;
            case Constants.LevelItemType.SlowDown: SlowDown(item.itemParam2, item.itemParam1); break;
            case Constants.LevelItemType.ShotgunFireRange: Widen(item.itemParam1); break;
            case Constants.LevelItemType.Grenade: Lend(Constants.TemporaryWeaponType.Grenade, item.itemParam1, shots: 1); break;
            case Constants.LevelItemType.Pistol: Lend(Constants.TemporaryWeaponType.Pistol, item.itemParam1, (int)item.itemParam2); break;
        }
    }

    /// <summary>Targets are slow for some seconds, and the heart is heard.</summary>
    void SlowDown(float speed, float seconds)
    {
        Core.Sound.Play(Heartbeat, loop: true);
        targetMgr.ChangeRoundAnimSpeed(CurPlayer.curRound, speed);
        Tween.After(seconds, () =>
        {
            SoundManager.Stop(Heartbeat);
            targetMgr.ChangeRoundAnimSpeed(CurPlayer.curRound, 1);
        }, Node);
    }

    /// <summary>The pattern grows, and the ring around it.</summary>
    void Widen(float ratio)
    {
        Player.instance.SetShotgunRangeRatio(ratio);
        if (shooter.Go_Crosshair is { } ring) ring.LocalScale *= Player.instance.shotgunRangeRatio;
    }

    // ---------------------------------------------------------------- a weapon for some shots

    /// <summary>Puts another weapon into the player's hands. The save never hears of it, so it can't stay there.</summary>
    void Lend(Constants.TemporaryWeaponType type, int weapon, int shots) => ChangeWeapon(weapon, () =>
    {
        (CurPlayer.tempWeaponType, CurPlayer.useItemCurShootCount) = (type, shots);
        if (type != Constants.TemporaryWeaponType.Grenade) return;
        grenadeEffectCtrl = Resources.Load<Node>(Range)?.Instantiate(shooter.Node.Parent).Get<GrenadeAttackRangeCtrl>();
        shooter.OnTouchStart += MarkLanding;
    });

    void MarkLanding(Vector3 touch) =>
        grenadeEffectCtrl?.ShowEffect(true, CameraMoveController.GetAspectFromFov((int)shooter.eyeCamera.Fov) * targetMgr.Max_Target_Z / 2);

    /// <summary>The lent weapon has had its last shot.</summary>
    void TakeBack()
    {
        shooter.OnTouchStart -= MarkLanding;
        grenadeEffectCtrl?.Node.Destroy();
        grenadeEffectCtrl = null;
        CurPlayer.tempWeaponType = Constants.TemporaryWeaponType.None;
        ChangeWeapon(Player.instance.GetWeaponInUse(weaponType), null);
    }

    /// <summary>Nobody shoots while weapons change.</summary>
    void ChangeWeapon(int weapon, Action? done)
    {
        Core.Sound.PlaySoundfx(SoundEnum.SE_READY);
        shooter.isStopShoot = true;
        int clip = CurPlayer.bulletsInClip;
        Routine.Start(StaticObjectManager.SwapWeapon(weapon, false, false, isChanged =>
        {
            shooter.isStopShoot = false;
            CurPlayer.bulletsInClip = clip;
            if (isChanged) done?.Invoke();
        }));
    }
}
