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

    /// <summary>Seconds that another weapon takes before the battle begins.</summary>
    public const float LendingTakes = 2;

    static readonly ArrowCfg projectile = new(100, "Arrow", "none", "bone_jiantou", "tail_jiantou", "jian");

    public Camera eyeCamera = null!, gunCamera = null!, scopeCam = null!;
    public Blur blurEffect = null!, blurEffectNoScope = null!;          // around a scope, and without one
    Blur IShooter.blurEffect => blurEffect;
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

    Node? m_transBowPos, m_transArrowPos;
    ArrowManager? arrowManager;
    readonly ArrowEffectManager arrowFxMgr = new();
    FieldManager? mFm;
    FingerDetect? fDetector;
    Action? readyToShoot;
    Shoot_Res_Status loadStatus;
    Shoot_Status _status;
    Aiming_Status _aimStatus;
    float restingFov, restingGunFov;
    TargetObject? stranger;                         // is introduced as soon as the field has shown itself

    public PlayerInfo? mCurPlayer { get; set; }

    /// <summary>What he holds.</summary>
    WeaponKind Kind => WeaponKind.Of(mCurPlayer?.weaponType ?? default);

    /// <summary>Who holds the trigger, and lets go of it.</summary>
    public static Trigger Trigger => DragProcessor.Trigger;

    public bool isStopShoot => Trigger.Has(Hold.Changing | Hold.Pause | Hold.Panel | Hold.Over);
    public bool isFillingBullet => Trigger.Has(Hold.Filling);

    /// <summary>Neither the battle nor the weapon keeps him from firing.</summary>
    public bool MayFire => !isStopShoot && !isFillingBullet;

    /// <summary>An aim has begun in this battle; a shotgun stays up from then on.</summary>
    public bool isShootReady { get; set; }

    /// <summary>A shot is under way, until the battle has counted it.</summary>
    public bool bulletFlying => Trigger.Has(Hold.Shot);

    /// <summary>Called when a shot has met its target, or nothing.</summary>
    public Action? ShotArrived { get; set; }

    /// <summary>Called when a shot has been seen to its end, ridden along with or not.</summary>
    public Action? ShotOver { get; set; }

    public event Action<Shoot_Status>? OnStatusChanged;
    public event Action<Aiming_Status>? OnAimStatusChanged;

    /// <summary>True when all that a shot takes is there.</summary>
    public bool VisionOk => loadStatus == Shoot_Res_Status.All_Done;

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

    // ---------------------------------------------------------------- getting ready

    /// <summary>Takes the player of a battle, and everything that he carries. Calls back when he may shoot.</summary>
    public void SetPlayer(GameType gameType, PlayerInfo player, FieldManager fm, IShooterView view, Action? done)
    {
        (mFm, baseView, mCurPlayer, readyToShoot) = (fm, view, player, done);
        camTrack.loadEnvCollisionFx();
        if (player.mode == GameMode.Play) Start(TakeFinger());
        (restingFov, restingGunFov) = (eyeCamera.Fov, gunCamera.Fov);
        HoldIn(player.curHand);
        fDetector = new(eyeCamera, player.curHand);

        ArmLoaded(StaticObjectManager.activeReused(EquipType.Arm) ? StaticObjectManager.goArm : null);
        BowLoaded(StaticObjectManager.activeReused(EquipType.Bow) ? StaticObjectManager.goBow : null);
        CrosshairLoaded(StaticObjectManager.activeReused(EquipType.Crosshair) ? StaticObjectManager.goCrossHair : null);
        arrowManager = ArrowManager.getInstance(projectile, Math.Min(player.initedArrowCnt, MostProjectiles));
        getNewArrow();
        if (ContrastTest.IsWeaponLevelUp && player.weapon != null) armCtrl.InitWeaponParts(player.weapon.id);
        WarmUp();
        stranger = FindStranger();
        fm.AttendAnimOk |= stranger != null;        // who is about to be introduced is seen to come: no touch breaks that off
        fm.PlayAttend(Set_Load_Status);
    }

    const int MostProjectiles = 5;
    const float ClickLasts = .2f;

    /// <summary>Clicks on the loading screen aren't meant for the battle. Who still presses when it has gone wants to aim.</summary>
    static IEnumerator<Wait> TakeFinger()
    {
        while (LoadingView.IsUp) yield return Wait.Step;
        if (InputHelper.IsPress) yield return Wait.Seconds(ClickLasts);
        Trigger.Free(Hold.Loading);
    }

    void ArmLoaded(Node? arm)
    {
        if (arm == null) return;
        arm.SetParent(aimCtrl.Node, keepWorld: false);
        arm.SetLayer(Layers.Number("Arm"));
        m_transBowPos = arm.FindDeep("weapon_mount");
        Set_Load_Status(Shoot_Res_Status.Arm_Loaded);
    }

    void BowLoaded(Node? bow)
    {
        if (bow == null) return;
        bowCtrl = bow.GetOrAdd<Bow>();
        if (m_transBowPos != null)
        {
            bow.SetParent(m_transBowPos, keepWorld: false);
            (bow.LocalAngles, bow.LocalPosition) = (new(0, -90, -90), default);
        }
        m_transArrowPos = bow.FindDeep("arrow_root");
        var feel = GamePredata.Instance;
        aimCtrl.Init(feel.CameraHorizontalFreeRange.Min, feel.CameraHorizontalFreeRange.Max,
            feel.CameraVerticalFreeRange.Min, feel.CameraVerticalFreeRange.Max, mCurPlayer!);
        Set_Load_Status(Shoot_Res_Status.Bow_Loaded);
    }

    /// <summary>Holds another crosshair before the eye.</summary>
    public void CrosshairLoaded(Node? crosshair)
    {
        if (crosshair == null) return;
        Go_Crosshair = crosshair;
        crosshair.SetParent(m_transCrosshairPos, keepWorld: false);
        StaticObjectManager.UpdateCrosshairPos(crosshair);
        crosshairCtrl = crosshair.Get<CrosshairObject>();
        InitCrosshairState();
        m_transScopePos = crosshair.FindDeep("cross_center");
        Set_Load_Status(Shoot_Res_Status.Crosshair_Loaded);
    }

    void ArrowLoaded(ArrowObject arrow)
    {
        Go_Arrow = arrow.Node;
        if (bowCtrl != null) bowCtrl.arrowObj = arrow;
        if (m_transArrowPos != null)
        {
            arrow.Node.SetParent(m_transArrowPos, keepWorld: false);
            arrow.Node.SetLayer(Layers.Number("Arrow"));
            (arrow.Node.LocalAngles, arrow.Node.LocalPosition) = (ArrowObject.DISPLAY_ROT, default);
        }
        arrowFxMgr.preLoadWhenArrowOK();
        Set_Load_Status(Shoot_Res_Status.Arrow_Loaded);
    }

    /// <summary>Notes what has come. The end of the field's entry opens the battle.</summary>
    public void Set_Load_Status(Shoot_Res_Status curStatus)
    {
        loadStatus |= curStatus;
        if (VisionOk) aimCtrl.targetMgr = targetMgr;
        if (curStatus != Shoot_Res_Status.AttendAnim) return;
        if (stranger != null) baseView!.ShowObstacleCue(NameOf(stranger), stranger.targetCtrl, Begin);
        else Begin();
    }

    static string NameOf(TargetObject target) => target.m_objShape.Name.Replace("(Clone)", "");

    /// <summary>Strangers are introduced in the next battle. So it is for whoever comes from the menu.</summary>
    public static bool Introduces { get; set; }

    /// <summary>A target that must be spared or hit first, and that the player has never met. Each kind is introduced once, and all friends are one.</summary>
    TargetObject? FindStranger()
    {
        if (!Introduces) return null;
        Introduces = false;
        for (int round = 0; round <= mCurPlayer!.maxRoundIndex; round++)
            foreach (var target in targetMgr?.FoundPromptTarget(round) ?? [])
            {
                string kind = target.IsFriend ? "Woman" : NameOf(target).Split('_')[0];
                if (Settings.Has(kind)) continue;
                Settings.Set(kind, 1);
                return target;
            }
        return null;
    }

    void Begin()
    {
        const float Countdown = 3;
        bool isLent = baseView!.BeginsWithAnother;
        Later((mCurPlayer!.IsTimed ? Countdown : 0) + (isLent ? LendingTakes : 0), () => Status = Shoot_Status.Idle);
        readyToShoot?.Invoke();
        DragProcessor.allowMoveInShoot = Kind.IsLight;
        if (!isLent && !mCurPlayer.IsTimed) baseView.InitGunAttribute();
    }

    // ---------------------------------------------------------------- between shots

    /// <summary>Who has pressed too early need not press again, and who has let go meanwhile doesn't aim any more.</summary>
    void OnTriggerFree()
    {
        if (Status == Shoot_Status.Disable) return;         // the battle is still coming, and a finger from before has no part in it
        if (aimCtrl.isTouching && !InputHelper.IsPress) ForgetTouch();
        input.ForceDragging();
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
        loadStatus &= ~Shoot_Res_Status.Arrow_Loaded;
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
