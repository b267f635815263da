using System.Numerics;
using Engine;
using QV.Util;

// The finger: it presses, drags and is lifted. What that does says the grip of the weapon that he holds.
public sealed partial class Shooter
{
    readonly Grip rifle, shotgun, pistol, firecracker;
    readonly CrankGrip crankGun;

    /// <summary>He hasn't dragged yet, and may believe that a shot goes where he presses: words and a hand tell him more.</summary>
    public bool IsNew { get; set; }

    /// <summary>Hears where a finger went down to aim.</summary>
    public event Action<Vector3>? OnTouchStart;

    public Shooter() => (rifle, shotgun, crankGun, pistol, firecracker) =
        (new RifleGrip(this), new ShotgunGrip(this), new CrankGrip(this), new PistolGrip(this), new FirecrackerGrip(this));

    /// <summary>How he handles what he holds.</summary>
    Grip Holds => mCurPlayer?.tempWeaponType switch
    {
        Constants.TemporaryWeaponType.Grenade => firecracker,
        Constants.TemporaryWeaponType.Pistol => pistol,
        _ => Kind.FiresOn ? crankGun : Kind.StaysUp ? shotgun : rifle,
    };

    /// <summary>True when a finger that comes down belongs to a button. One that has begun to aim goes on, whatever it drifts over.</summary>
    public bool touchOverUI()
    {
        if (Status == Shoot_Status.Disable) return true;
        foreach (var graphic in Pointer.Under(DragProcessor.DragStartPos.AsVector2())) if (graphic.Node.Tag != "miss") return true;
        return false;
    }

    void OnPress(Vector3 pos)
    {
        if (!Shoot_ResCls.check(loadStatus, Shoot_Res_Status.AttendAnim)) mFm?.JumpAttend(EndOpening);
        if (!VisionOk || isStopShoot || touchOverUI()) return;
        armCtrl.CancelGunShow();
        if (mCurPlayer is { way.HasOwnBullets: true, ShotsLeft: 0 } && !bulletFlying) baseView?.OnDungonBulletsRunout();
        else Holds.Press(pos);
    }

    /// <summary>A touch has cut the field's entry short.</summary>
    void EndOpening(Shoot_Res_Status curStatus)
    {
        eyeCamera.Fov = restingFov;
        Set_Load_Status(curStatus);
    }

    void OnDrag(Vector3 pos)
    {
        if (aimCtrl.isTouching) Holds.Drag(pos);
    }

    MoveEndStatus OnLift(Vector3 pos) => aimCtrl.isTouching ? Holds.Lift() : MoveEndStatus.None;

    /// <summary>Takes the finger off without a shot, and a rifle down.</summary>
    public void ForgetTouch()
    {
        DragProcessor.UndoTouch();
        Holds.Forget();
    }

    /// <summary>No finger reaches him any more. Tells whether he was ready for one.</summary>
    public bool ClearAll()
    {
        input.Clear();
        return VisionOk;
    }

    /// <summary>The player thinks better of it. A shotgun stays up all the same.</summary>
    public void UICancelAiming()
    {
        if (Status == Shoot_Status.Aiming) Holds.GiveUp();
    }

    /// <summary>What a finger does with a weapon.</summary>
    abstract class Grip(Shooter who)
    {
        protected readonly Shooter shooter = who;

        public abstract void Press(Vector3 at);

        /// <summary>Each step in which the finger is down, whether it moves or not.</summary>
        public abstract void Drag(Vector3 to);

        /// <summary>The finger goes up by itself. That is a shot, as a rule.</summary>
        public abstract MoveEndStatus Lift();

        /// <summary>The battle takes the finger off.</summary>
        public abstract void Forget();

        /// <summary>The weapon was ready, and no shot comes.</summary>
        public virtual void GiveUp() { }

        /// <summary>Each step, whether there is a finger or not.</summary>
        public virtual void Step() { }
    }
}
