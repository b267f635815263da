using System.Numerics;
using Engine;
using QVCore;
using vettle;

/// <summary>What older guns can do in the hands: they change their magazine for another model, and fill shot by shot.</summary>
public static class GunInHands
{
    const int OrdinaryClip = 10;

    extension(ArmController arm)
    {
        public bool isFiring => arm.armView is { isFiring: true };
        public bool IsIdle => arm.armView is { isIdle: true };

        /// <summary>Of the parts that wait in a place, one is seen.</summary>
        public void DisplayGunMagzine(string part, string mount)
        {
            if (part == "" || mount == "") return;
            foreach (var magazine in (arm.partsOfGunAttach ?? arm.Node).FindDeep(mount)?.Children ?? []) magazine.Shown = magazine.Name == part;
        }

        /// <summary>Other hands hold it.</summary>
        public void SetHumanWithGun(ArmView armView)
        {
            armView.Node.SetParent(arm.Node, keepWorld: false);
            (armView.Node.LocalPosition, armView.Node.LocalAngles, armView.Node.LocalScale) = (default, default, Vector3.One);
            arm.armView = armView;
        }

        /// <summary>Lets one bullet after the other be heard. A hinge opens first and shuts at the end.</summary>
        public void PlayFillBulletsSound(int loopCount, float delay, float interval, bool hasFillOpenSound = true)
        {
            if (hasFillOpenSound) Core.Sound.Play("gun_hinge_open");
            for (int i = 0; i < loopCount; i++) Delay.Call(i * interval + delay, static () => Core.Sound.Play("wep_insert_bul"), arm);
            if (hasFillOpenSound) Delay.Call(loopCount * interval + delay, static () => Core.Sound.Play("gun_hinge_close"), arm);
        }
    }

    extension(ArmView view)
    {
        string State => view.testNewModel && view._anim.Exists() ? view._anim.State : "";

        public bool isFiring => view.State == "Fire";
        public bool isIdle => view.State == "Idle";
        public bool isLayDown => view.State == "LayDown";
        public bool isManualFill => view.State is "Aim" or "Reload" or "Idle";

        /// <summary>It lies down or comes up in a single step, where nobody sees it.</summary>
        public void LayDownIdle() => view._anim?.Trigger("LayDownIdle");

        public void LayUpIdle()
        {
            view._anim?.ClearTrigger("LayDownIdle");
            view._anim?.Trigger("LayUpIdle");
        }

        /// <summary>Bullets that hands are about to put in.</summary>
        public int costBullets => (int)(view._anim?.Get("CostBullets") ?? 0);
    }

    extension(PlayerInfo player)
    {
        /// <summary>Whom his last shot has hit last.</summary>
        public ShootResult? getFinalShoot() => player.curShoot?.getFinalHitTarget();

        /// <summary>How many shots a weapon has in its clip.</summary>
        public static int GetWeaponClipSpec(int weaponID)
        {
            if (DataManager.Instance.csvData?.GetWeaponByid(weaponID) is { } weapon) return weapon.clip;
            Log.Error("can not found this weapon data");
            return OrdinaryClip;
        }
    }
}
