using System.Numerics;
using Engine;
using vettle;
using static StaticObjectManager;

/// <summary>What the player holds: the weapon, which can change in the midst of a battle, and what goes with it.</summary>
public static class Hands
{
    const int WideView = 80;                    // has crosshairs of its own
    const float Below = -10, Moves = .3f;       // where weapons come from and go to, and how long that takes

    extension(StaticObjectManager)
    {
        /// <summary>Lowers the weapon and raises another one. Tells whether it did: it refuses while another swap is under way.</summary>
        public static IEnumerator<Wait> SwapWeapon(int weaponId, Action<bool>? callback)
        {
            string source = ArmController.GetWeaponSrc(weaponId);
            var row = TableData.Now.GetWeaponByid(weaponId);
            if (isSwaping || row == null || World.FindAny<Shooter>() is not { } shooter)
            {
                callback?.Invoke(false);
                yield break;
            }
            isSwaping = true;
            var loading = Resources.LoadLater<Node>(source);
            yield return Wait.For(loading);
            if (loading.Result is not { } template || !shooter.Exists())
            {
                if (loading.Result == null) Log.Error($"There is no weapon {source}.");
                isSwaping = false;
                callback?.Invoke(false);
                yield break;
            }
            if (shooter.armCtrl is { } old && old.Exists())
            {
                old.CancelGunShow();
                old.Node.RiseTo(Below, Moves);
                yield return Wait.Seconds(Moves);
                old.Node.DestroyNow();
            }
            if (!shooter.Exists())                  // the battle is over
            {
                isSwaping = false;
                yield break;
            }
            Raise(template.Instantiate().Get<ArmController>()!, shooter, row);
            isSwaping = false;
            callback?.Invoke(true);
        }

        /// <summary>Takes arm, bow and crosshair out of a battle that is about to go.</summary>
        public static void safeReuse()
        {
            foreach (var held in (ReadOnlySpan<Node?>)[goBow, goArm, goCrossHair])
            {
                if (!held.Exists()) continue;
                held.SetParent(null, keepWorld: false);
                held.Keep();
                (held.LocalPosition, held.LocalAngles, held.LocalScale) = (default, default, Vector3.One);
                while (held.FindDeep("Arrow") is { } arrow) arrow.DestroyNow();
                held.Shown = false;
            }
            ArrowManager.clearInstance();
        }
    }

    /// <summary>Puts a weapon into the player's hands.</summary>
    internal static void Take(Shooter shooter, ArmController arm, int weaponId)
    {
        (shooter.armCtrl, arm.mShooter) = (arm, shooter);
        shooter.InitScopeCam(weaponId);
        arm.scopeCam = shooter.scopeCam.Node;
        arm.SetScopeVisible(ArmController.hasScope);
        shooter.blurEffect.On = false;
        arm.Node.SetParent(shooter.aimCtrl.Node, keepWorld: false);
        (arm.Node.LocalPosition, arm.Node.LocalAngles, arm.Node.LocalScale) = (new(0, -8.5f, 1.6f), default, new(5));
    }

    static void Raise(ArmController arm, Shooter shooter, WeaponDefine weapon)
    {
        var kind = WeaponKind.Of((Global.WeaponType)weapon.weaponType);
        Take(shooter, arm, weapon.id);
        var place = arm.Node.Position;
        arm.Node.Position = place with { Y = Below };
        arm.Node.Jump();
        arm.Node.RiseTo(place.Y, Moves);
        arm.LoadMuzzleEffect(weapon.id);
        arm.InitWeaponParts(weapon.id);
        TakeCrosshair(arm, kind, shooter.eyeCamera.Fov);
        shooter.UpdateScopeCam();
        shooter.CrosshairLoaded(goCrossHair);
        if (kind.StaysUp)
        {
            arm.AutoAim();
            shooter.OnChangeShotGun();
        }
        if (shooter.mCurPlayer != null) shooter.mCurPlayer.weapon = weapon;
    }

    // ---------------------------------------------------------------- crosshairs

    /// <summary>Holds the crosshair of a weapon, and notes where it belongs.</summary>
    internal static void TakeCrosshair(ArmController arm, WeaponKind kind, float view)
    {
        GamePredata.Instance.CrosshairTrans = view == WideView ? new(arm.crosshairPosition80, arm.crosshairRotation, arm.crosshairScale80)
            : new(arm.crosshairPosition50, arm.crosshairRotation, arm.crosshairScale50);
        string name = kind.CrosshairOf(arm.crosshairName);
        if (goCrossHair.Exists() && goCrossHair.Name != name + "(Clone)")
        {
            goCrossHair.DestroyNow();
            goCrossHair = null;
        }
        goCrossHair = Keep(goCrossHair, name, EquipType.Crosshair);
        if (goCrossHair == null) Log.Error($"There is no crosshair {name}.");
    }

    /// <summary>What is there already, or made for all battles to come.</summary>
    internal static Node? Keep(Node? held, string name, EquipType kind)
    {
        if (held.Exists()) return held;
        var made = EquipPrefabLoader.Make(name, kind);
        made?.Keep();
        return made;
    }
}
