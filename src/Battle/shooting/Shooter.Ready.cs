using Engine;
using QV.Util;
using vettle;

// How he gets ready: all that he carries comes into his hands, the field shows itself, and strangers are introduced.
public sealed partial class Shooter
{
    /// <summary>Seconds that another weapon takes before the battle begins.</summary>
    public const float LendingTakes = 2;

    static readonly ArrowCfg projectile = new(100, "Arrow", "none", "bone_jiantou", "tail_jiantou", "jian");

    const int MostProjectiles = 5;
    const float ClickLasts = .2f;

    Node? m_transBowPos, m_transArrowPos;
    Action? readyToShoot;
    Shoot_Res_Status loadStatus;
    TargetObject? stranger;                         // is introduced as soon as the field has shown itself

    /// <summary>True when all that a shot takes is there.</summary>
    public bool VisionOk => Shoot_ResCls.check(loadStatus, Shoot_Res_Status.All_Done);

    /// <summary>Takes the player of a battle, and everything that he carries. Calls back when he may shoot.</summary>
    public void SetPlayer(GameType gameType, PlayerInfo player, FieldManager fm, IShooterView view, Action? done)
    {
        (mFm, baseView, mCurPlayer, readyToShoot) = (fm, view, player, done);
        camTrack.loadEnvCollisionFx();
        if (player.mode == GameMode.Play) Start(TakeFinger());
        (restingFov, restingGunFov) = (eyeCamera.Fov, gunCamera.Fov);
        fDetector = new(eyeCamera, player.curHand);
        HandLike(player.curHand);

        ArmLoaded(StaticObjectManager.activeReused(EquipType.Arm) ? StaticObjectManager.goArm : null);
        BowLoaded(StaticObjectManager.activeReused(EquipType.Bow) ? StaticObjectManager.goBow : null);
        CrosshairLoaded(StaticObjectManager.activeReused(EquipType.Crosshair) ? StaticObjectManager.goCrossHair : null);
        arrowManager = ArrowManager.getInstance(projectile, Math.Min(player.initedArrowCnt, MostProjectiles));
        getNewArrow();
        if (ContrastTest.IsWeaponLevelUp && player.weapon != null) armCtrl.InitWeaponParts(player.weapon.id);
        WarmUp();
        stranger = FindStranger();
        fm.AttendAnimOk |= stranger != null;        // who is about to be introduced is seen to come: no touch breaks that off
        view.CreatGuidePanel(false, () => fm.PlayAttend(Set_Load_Status));
    }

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
        loadStatus = Shoot_ResCls.set(loadStatus, curStatus);
        if (VisionOk) aimCtrl.targetMgr = targetMgr;
        if (curStatus != Shoot_Res_Status.AttendAnim) return;
        if (stranger != null) baseView!.ShowObstacleCue(NameOf(stranger), stranger.targetCtrl, Explain);
        else Explain();
    }

    /// <summary>Something is missing again.</summary>
    public void Clear_Load_Status(Shoot_Res_Status curStatus) => loadStatus = Shoot_ResCls.clear(loadStatus, curStatus);

    void Explain() => baseView!.CreatGuidePanel(true, Begin);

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
                if (target.IsFriend && UIManager.ExecuteGuideAni(mCurPlayer.choosenFieldID)) continue;      // she says so herself
                return target;
            }
        return null;
    }

    void Begin()
    {
        Later(baseView!.BeginsWithAnother ? LendingTakes : 0, () =>
        {
            Status = Shoot_Status.Idle;
            OnTriggerFree();                        // who couldn't wait has pressed already
        });
        readyToShoot?.Invoke();
        DragProcessor.allowMoveInShoot = Kind.IsLight;
        if (!mCurPlayer!.IsTimed) baseView.InitGunAttribute();
    }
}
