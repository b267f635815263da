/*
 * Swaps the weapon during a battle and keeps the crosshair matched to it. SwapWeapon loads the new
 * arm, lowers and destroys the old one and hands over to Raise, while isSwaping shuts out a second
 * swap. Raise attaches the arm through GiveWeapon and brings it up from below. TakeCrosshair,
 * which the start of a level uses too, leaves the crosshair in goCrossHair and its place in
 * GamePredata, where UpdateCrosshairPos picks it up.
 */
using System.Numerics;
using Engine;
using vettle;

// Another weapon in the midst of a battle, and the crosshair that goes with each.
public static partial class StaticObjectManager
{
    const float Below = -10, Moves = .3f;       // where weapons come from and go to, and how long that takes

    /// <summary>
    /// LoadFieldBeforeJumpScene clears this as well, so a swap cut short in one battle doesn't
    /// block the next.
    /// </summary>
    public static bool isSwaping { get; private set; }

    /// <summary>Lowers the weapon and raises another one. Tells whether it did: it refuses while another swap is under way.</summary>
    public static IEnumerator<Wait> SwapWeapon(int weaponId, Action<bool>? callback)
    {
        string source = ArmController.GetWeaponSrc(weaponId);
        var row = Tables.GetWeaponByid(weaponId);
        if (isSwaping || row == null || World.FindAny<Shooter>() is not { } shooter)
        {
            callback?.Invoke(false);
            yield break;
        }
        // Set before the first wait. Each way out below has to clear it, or later swaps are
        // refused.
        isSwaping = true;
        var loading = Resources.LoadLater<Node>(source);
        yield return Wait.For(loading);
        // The battle may have ended during the load, so the shooter is checked again.
        if (loading.Result is not { } template || !shooter.Exists())
        {
            Log.Error($"There is no weapon {source}.");
            isSwaping = false;
            callback?.Invoke(false);
            yield break;
        }
        if (shooter.armCtrl is { } old && old.Exists())
        {
            old.CancelGunShow();
            old.Node.RiseTo(Below, Moves);
            // Lasts as long as the sinking, so that the old arm isn't destroyed halfway down.
            yield return Wait.Seconds(Moves);
            old.Node.DestroyNow();
        }
        if (!shooter.Exists())                  // the battle is over
        {
            // This way out doesn't call back, so a caller can't count on an answer once the battle
            // is gone.
            isSwaping = false;
            yield break;
        }
        Raise(template.Instantiate().Get<ArmController>()!, shooter, row);
        isSwaping = false;
        callback?.Invoke(true);
    }

    static void Raise(ArmController arm, Shooter shooter, WeaponDefine weapon)
    {
        bool isShotgun = weapon.weaponType == (int)Global.WeaponType.Shotgun;
        GiveWeapon(shooter, arm, weapon.id);
        // Read after GiveWeapon, which sets the parent and the local position; earlier it wouldn't
        // be the height to rise to.
        var place = arm.Node.Position;
        arm.Node.Position = place with { Y = Below };
        arm.Node.Jump();
        arm.Node.RiseTo(place.Y, Moves);
        arm.LoadMuzzleEffect(weapon.id);
        arm.InitWeaponParts(weapon.id);
        // Has to come before CrosshairLoaded, which is given the goCrossHair set here.
        TakeCrosshair(arm, (Global.WeaponType)weapon.weaponType, shooter.eyeCamera.Fov == WideView);
        shooter.UpdateScopeCam();
        shooter.CrosshairLoaded(goCrossHair);
        if (isShotgun)
        {
            arm.AutoAim();
            shooter.OnChangeShotGun();
        }
        if (shooter.mCurPlayer != null) shooter.mCurPlayer.weapon = weapon;
    }

    // ---------------------------------------------------------------- crosshairs

    static string CrosshairOf(Global.WeaponType type, ArmController arm) => type switch
    {
        Global.WeaponType.Shotgun => "CrosshairShotgun",
        Global.WeaponType.Machinegun => "Crosshair_SubmachineGun",
        _ => arm.crosshairName == "" ? "Crosshair" : arm.crosshairName,
    };

    /// <summary>Holds the crosshair of a weapon, and notes where it belongs.</summary>
    static void TakeCrosshair(ArmController arm, Global.WeaponType type, bool isWide)
    {
        // Only a field of view of exactly 80 takes the first set; other widths share the second.
        GamePredata.Instance.CrosshairTrans = isWide ? new(arm.crosshairPosition80, arm.crosshairRotation, arm.crosshairScale80)
            : new(arm.crosshairPosition50, arm.crosshairRotation, arm.crosshairScale50);
        string name = CrosshairOf(type, arm);
        // The held instance bears its template's name plus "(Clone)". Going from "Crosshair" to
        // "CrosshairShotgun" destroys it, while an equal name keeps it, since Equip returns what
        // still exists.
        if (goCrossHair.Exists() && goCrossHair.Name != name + "(Clone)")
        {
            goCrossHair.DestroyNow();
            goCrossHair = null;
        }
        goCrossHair = Equip(goCrossHair, name, EquipType.Crosshair);
        if (goCrossHair == null) Log.Error($"There is no crosshair {name}.");
    }

    /// <summary>Puts a crosshair where its weapon wants it.</summary>
    public static void UpdateCrosshairPos(Node crosshairTrans)
    {
        // Until a weapon has noted a place, the crosshair stays as it is. The values are local, so
        // they count from its parent.
        if (GamePredata.Instance.CrosshairTrans is not { } place) return;
        (crosshairTrans.LocalPosition, crosshairTrans.LocalAngles) = (place.position, place.rotation);
        crosshairTrans.LocalScale = place.scale;
    }
}
