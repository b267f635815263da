using System.Numerics;
using Engine;
using QV.Sound;
using QV.Util;
using QVCore;
using vettle;

// The weapon in the player's hands: his own, one that the machine before the level has lent for all of it, or one that an item lends for some shots.
public sealed partial class ShootView
{
    const string Range = "Prefabs/UI/GrenadeAttackRange";

    readonly Queue<LevelItemDefine> lendsNext = [];         // only one weapon can be lent at a time
    GrenadeAttackRangeCtrl? grenadeEffectCtrl;

    /// <summary>The battle waits until another weapon lies in the player's hands.</summary>
    public override bool BeginsWithAnother => GetUseItemState() == 2 || HasDrawnWeapon;

    bool HasDrawnWeapon => RewardRandomInfo.CheckReward(CurPlayer.choosenFieldID) == LotteryResults.RewardWeapon;

    /// <summary>The player's hands are free: he neither aims nor shoots nor fills.</summary>
    public bool MayChangeWeapon => shooter.weaponsDepotState == Shooter.WeaponsDepotState.Enable && !rewardCtrl.IsBusy;

    // ---------------------------------------------------------------- for a level

    /// <summary>Puts the weapon that was drawn into the player's hands, with a full clip. Its power is that of the battle.</summary>
    public void TakeDrawnWeapon(int weapon) => ChangeWeapon(weapon, isChanged =>
    {
        if (isChanged)
        {
            UIManager.TakeDrawnWeapon(weapon, CurPlayer.choosenFieldID);
            CurPlayer.ResetBulletsClip();
        }
    });

    /// <summary>The player has chosen another one. It brings no points in this battle; if it doesn't belong into this level, it is lent for it alone.</summary>
    public void TakeOtherWeapon(int weapon, Action done) => ChangeWeapon(weapon, isChanged =>
    {
        bool isKept = isChanged && CurPlayer.weaponType == weaponType;
        if (isKept && CurPlayer.way.HasOwnBullets) Player.instance.SetDungonUsedWeapon(weaponType, weapon);
        else if (isKept && Player.instance.IsWeaponOwn(weapon)) Player.instance.SetWeaponInUse(weapon);
        else if (isKept) UIManager.TakeDrawnWeapon(weapon, CurPlayer.choosenFieldID);
        done();
    });

    /// <summary>On the tower the weapon in his hands is empty: a little show fills it, or another one takes its place. Without any the battle is lost.</summary>
    public override void OnDungonBulletsRunout()
    {
        HoldBattle(true);
        int other = DungonManager.GetTheBestWeapon(weaponType);
        DungonBulletsPanel.OnInitGetByAD(CurPlayer.weapon!, clipController.Node, () =>
        {
            CurPlayer.ResetBulletsClip();
            clipController.OnFillBullets();
            HoldBattle(false);
        }, () =>
        {
            if (other > 0) TakeOtherWeapon(other, () => HoldBattle(false));
            else
            {
                HoldBattle(false);
                mMediator.GiveUp();
            }
        }, hasOther: other > 0);

        void HoldBattle(bool isHeld)
        {
            if (isHeld) Shooter.Trigger.Take(Hold.Panel);
            pauseCtrl.PauseOrStart(isHeld);
            if (!isHeld) Shooter.Trigger.Free(Hold.Panel);
        }
    }

    // ---------------------------------------------------------------- for some shots

    /// <summary>Puts the next lent weapon into the player's hands. The save never hears of it, so it can't stay there.</summary>
    void LendNext()
    {
        if (CurPlayer.IsLent || StaticObjectManager.isSwaping || !lendsNext.TryDequeue(out var item)) return;
        bool isGrenade = item.itemType == (int)Constants.LevelItemType.Grenade;
        int clip = CurPlayer.bulletsInClip;
        ChangeWeapon(item.itemParam1, isChanged =>
        {
            CurPlayer.bulletsInClip = clip;
            if (!isChanged) return;
            CurPlayer.tempWeaponType = isGrenade ? Constants.TemporaryWeaponType.Grenade : Constants.TemporaryWeaponType.Pistol;
            CurPlayer.useItemCurShootCount = isGrenade ? 1 : (int)item.itemParam2;
            if (!isGrenade) return;
            grenadeEffectCtrl = Resources.Load<Node>(Range)?.Instantiate(shooter.Node.Parent).Get<GrenadeAttackRangeCtrl>();
            shooter.OnTouchStart += MarkLanding;
        });
    }

    void MarkLanding(Vector3 touch) =>
        grenadeEffectCtrl?.ShowEffect(true, CameraMoveController.GetAspectFromFov((int)shooter.eyeCamera.Fov) * targetMgr.Max_Target_Z);

    /// <summary>The lent weapon has had its last shot, and the one for the level comes. Its points have counted since the battle began.</summary>
    void TakeBack()
    {
        shooter.OnTouchStart -= MarkLanding;
        grenadeEffectCtrl?.Node.Destroy();
        grenadeEffectCtrl = null;
        CurPlayer.tempWeaponType = Constants.TemporaryWeaponType.None;
        clipController.ShowCurrBullets();
        weaponSys.Show(lendsNext.Count == 0);
        int clip = CurPlayer.bulletsInClip;
        ChangeWeapon(Player.instance.GetWeaponInUse(weaponType), _ =>
        {
            CurPlayer.bulletsInClip = clip;
            if (lendsNext.Count > 0) LendNext();
            else if (HasDrawnWeapon) rewardCtrl.OnObtainsTheReward();
        });
    }

    // ---------------------------------------------------------------- how they change

    /// <summary>Nobody shoots while weapons change. Tells whether they did.</summary>
    void ChangeWeapon(int weapon, Action<bool> done)
    {
        Core.Sound.PlaySoundfx(SoundEnum.SE_READY);
        Shooter.Trigger.Take(Hold.Changing);
        Routine.Start(StaticObjectManager.SwapWeapon(weapon, isChanged =>
        {
            done(isChanged);
            if (CurPlayer.IsLent) clipController.ShowCurrBullets();
            else clipController.OnInit(CurPlayer);
            if (isChanged) FireButton.Offer(shooter, Node);
            if (!StaticObjectManager.isSwaping) Shooter.Trigger.Free(Hold.Changing);
        }));
    }
}
