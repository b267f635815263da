using Engine;
using QV.Sound;
using QV.Util;
using QVCore;
using vettle;

/// <summary>
/// Aims and shoots. A drag raises the weapon, zooms and aims; letting go shoots. It takes drags when arm, weapon, crosshair and
/// projectile are there and the field has shown itself.
/// </summary>
public sealed partial class Shooter : Component, IShooter
{
    public enum Shoot_Status { Disable, Idle, Drawing, Aiming, Loosing }
    public enum Aiming_Status { None, Aim_Start, Aim_ZoomIn, Aim_End }
    public enum WeaponsDepotState { Enable, Disable }

    public Camera eyeCamera = null!, gunCamera = null!, scopeCam = null!;
    public Blur blurEffect = null!, blurEffectNoScope = null!;          // around a scope, and without one
    public Node m_transCrosshairPos = null!;        // holds the crosshair before the eye
    public InputManager input = null!;
    public AimController aimCtrl = null!;
    public ArmController armCtrl = null!;
    public LocalMoveCamera camTrack = null!;
    public IShooterView? baseView;

    public Node? Go_Crosshair, Go_Arrow;
    public CrosshairObject? crosshairCtrl;
    public Bow? bowCtrl;
    public Node? m_transScopePos;                   // the middle of the crosshair, where every shot starts

    ArrowManager? arrowManager;
    readonly ArrowEffectManager arrowFxMgr = new();
    FieldManager? mFm;
    FingerDetect? fDetector;
    Shoot_Status _status;
    Aiming_Status _aimStatus;
    float restingFov, restingGunFov;

    public PlayerInfo? mCurPlayer { get; set; }

    /// <summary>What he holds.</summary>
    WeaponKind Kind => WeaponKind.Of(mCurPlayer?.weaponType ?? default);

    /// <summary>Who holds the trigger, and lets go of it.</summary>
    public static Trigger Trigger => DragProcessor.Trigger;

    public bool isStopShoot => Trigger.Has(Hold.Changing | Hold.Pause | Hold.Panel | Hold.Over);
    public bool isFillingBullet => Trigger.Has(Hold.Filling);

    /// <summary>Neither the battle nor the weapon keeps him from firing.</summary>
    public bool MayFire => !isStopShoot && !Trigger.Has(Hold.Filling | Hold.Wave);

    /// <summary>An aim has begun in this battle; a shotgun stays up from then on.</summary>
    public bool isShootReady { get; set; }

    /// <summary>His hands are free for another weapon: he neither aims nor shoots nor fills.</summary>
    public WeaponsDepotState weaponsDepotState => Trigger.Held == Hold.None && Status is (Shoot_Status.Idle or Shoot_Status.Aiming) && !aimCtrl.isTouching
        ? WeaponsDepotState.Enable : WeaponsDepotState.Disable;

    /// <summary>A shot is under way, until the battle has counted it.</summary>
    public bool bulletFlying => Trigger.Has(Hold.Shot);

    /// <summary>Called when a shot has met its target, or nothing.</summary>
    public Action? ShotArrived { get; set; }

    /// <summary>Called when a shot has been seen to its end, ridden along with or not.</summary>
    public Action? ShotOver { get; set; }

    Blur IShooter.blurEffect => blurEffect;

    public event Action<Shoot_Status>? OnStatusChanged;
    public event Action<Aiming_Status>? OnAimStatusChanged;

    public Shoot_Status Status
    {
        get => _status;
        set
        {
            _status = value;
            aimStatus = value == Shoot_Status.Aiming ? Aiming_Status.Aim_Start : Aiming_Status.None;
            OnStatusChanged?.Invoke(value);
        }
    }

    public Aiming_Status aimStatus
    {
        get => _aimStatus;
        set
        {
            _aimStatus = value;
            OnAimStatusChanged?.Invoke(value);
        }
    }

    TargetManager? targetMgr => TargetManager.Instance(null);

    protected override void Created()
    {
        Trigger.Reset();
        Trigger.Freed = OnTriggerFree;
        camTrack.Arrived = () => ShotArrived?.Invoke();
        camTrack.CameraTrackFinished = () => ShotOver?.Invoke();
        input.SetEvent(OnPress, OnDrag, OnLift);
        UpdateScopeCam();
        Status = Shoot_Status.Disable;
    }

    protected override void Destroyed()
    {
        input.Clear();
        Trigger.Reset();
        Pointer.IsHidden = false;
        raising?.Stop();
        zooming?.Stop();
    }

    // ---------------------------------------------------------------- between shots

    /// <summary>Who has pressed too early need not press again, and who has let go meanwhile doesn't aim any more.</summary>
    void OnTriggerFree()
    {
        if (Status == Shoot_Status.Disable || !DragProcessor.IsActivated) return;
        if (aimCtrl.isTouching && !InputHelper.IsPress) ForgetTouch();
        if (aimCtrl.isTouching && Status is (Shoot_Status.Drawing or Shoot_Status.Aiming)) targetMgr?.roundCollision(mCurPlayer!.curRound, true);
        else input.ForceDragging();
    }

    /// <summary>Keeps the projectile that went through everything or met nothing, else takes a new one. Tells whether it was kept.</summary>
    public bool getNewOrResetArrow(bool hitted, EnvMaterials missTag, HitObjectType objType)
    {
        bool isKept = hitted
            ? bowCtrl?.arrowObj?.final_to is { } last && TargetAttriExt.check(last.viewAttribute, (int)TargetAttribs.IsPenetrative)
            : objType is not (HitObjectType.Ground or HitObjectType.Wall or HitObjectType.Target);
        if (isKept) resetPreArrow();
        else getNewArrow();
        return isKept;
    }

    public void resetPreArrow()
    {
        if (bowCtrl?.arrowObj is not { } arrow) return;
        arrow.final_to = null;
        arrow.bullet?.OnReuse();
        if (!Kind.FiresOn) Messenger.Broadcast(MsgType.REUSE_BULLET);
    }

    public void getNewArrow()
    {
        Go_Arrow = null;
        Clear_Load_Status(Shoot_Res_Status.Arrow_Loaded);
        arrowManager?.getArrow(ArrowLoaded);
    }

    public void PlayBowAnimation(Bow_Anim aniName) => crosshairCtrl?.PlayAnim(aniName);
    public void InitCrosshairState() => crosshairCtrl?.PlayAnim(Bow_Anim.idle);
    public void OnChangeShotGun() => crosshairCtrl?.OnChangeShotGun();

    static void PlayOnce(SoundEnum sound)
    {
        if (!SoundManager.IsPlaying(sound.ToString())) Core.Sound.PlaySoundfx(sound);
    }
}
