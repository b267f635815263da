using System.Numerics;
using Engine;
using QV.Util;
using QVCore;
using vettle;

/// <summary>A level as the player sees it: brings its field and targets, and leads from one shot to the next.</summary>
public sealed partial class ShootView : BaseShootView, ILevelView
{
    /// <summary>There may be wind in this battle.</summary>
    public static bool IsOpenWindScrene => WindManager.MayBlow;

    /// <summary>There may be wind in the next battle: not in one that was entered through a popup, and a replay is like the battle before.</summary>
    public static bool IsOpenWindEnter { get => WindManager.MayBlowNext; set => WindManager.MayBlowNext = value; }

    // ---------------------------------------------------------------- its widgets

    public ScoreInfo scoreView = null!;
    public UIShootResult ringUI = null!;
    public MagazineClipController clipController = null!;
    public GameCountDown countDown = null!;
    public CountDownStart countDownstart = null!;
    public TargetStateContrlUI targetStateContrlUI = null!;
    public PauseCtrl pauseCtrl = null!;
    public RewardInfoContrl rewardCtrl = null!;
    public WeaponSystermEnter weaponSys = null!;
    public Node btnCancel = null!;              // who lets go on it puts a raised weapon down
    public Label earned = null!, diamonds = null!;          // what a timed level has paid
    public Label textStage = null!;             // which level it is
    public FightFloatingWordContrl floatingWordContrl = null!;
    public LevelKeyInfo levelKeyInfo = null!;
    public TouchTipsManager tipsMgr = null!;
    public UIWind_Indicator windUI = null!;
    public Button btnMateSkillInfo = null!;     // tells what companions do
    public Rect rectTop = null!;
    public Group wholeScreen = null!;

    // ---------------------------------------------------------------- its state

    public bool hasCrown;
    public bool? isGetCrown { get; set; }       // a target brings the crown, and was hit; none where no target does
    public bool timerEnable;                    // the time of the level runs
    public Action<float>? OnElapsedTimeUpdate { get; set; }

    Tween? call, start;                         // the countdown; the first round, or the next one

    PlayerInfo CurPlayer => mMediator.CurPlayer;
    int MaxRound => mMediator.MaxRound;
    static TableData Tables => TableData.Now;

    protected override void Created()
    {
        WindManager.GoOn();
        Messenger.AddListener(MsgType.CANCEL_ANIM_SLOW_DOWN, SlowDown);
        btnMateSkillInfo.Clicked += static () => Messenger.Broadcast(MsgType.ON_SHOW_SKILLINFO);
    }

    // ---------------------------------------------------------------- loading

    /// <summary>Is told of each level that stands ready.</summary>
    public static Action<ShootView>? Prepared { get; set; }

    public override void StartLoad(Action finished, ChallengeDataDefine challengeCfg, FieldDataDefine fieldCfg, FieldShapeDataDefine fieldShapeCfg)
    {
        proChallengData = challengeCfg;
        fieldMgr = new();
        targetMgr = TargetManager.Instance(mMediator)!;
        WindManager.Instance.Clear();
        WindManager.Instance.Init(WindChances);
        var level = Tables.GetLevelByID(challengeCfg.ID)!;
        weaponType = (Global.WeaponType)level.fittedWeapon;
        transTarget = new(TargetManager.GroupName)
        {
            LocalPosition = new Vector3(level.posX, level.posY, level.posZ) + new Vector3(level.offsetX, level.offsetY, level.offsetZ),
            LocalAngles = new(level.rotX, level.rotY, level.rotZ),
        };
        LoadScene(fieldCfg, fieldShapeCfg, finished);
        loadUI(challengeCfg);
        Prepared?.Invoke(this);
        PrventMultipleCall.reset();
    }

    void LoadScene(FieldDataDefine fieldCfg, FieldShapeDataDefine fieldShapeCfg, Action finished)
    {
        shooter = mTransShooter.Get<Shooter>()!;
        shooter.SetPos(fieldShapeCfg.ResourceName, fieldCfg);
        shooter.ShotOver = shotOver;
        shooter.ShotArrived = mMediator.OnShotArrived;
        fieldMgr.LoadBG(fieldCfg, fieldShapeCfg, (int)GameType.TargetPractice);
        targetMgr.load(fieldCfg.RoundFactorGroupID, fieldCfg.Mark, fieldMgr.mField, (int)GameType.TargetPractice);
        // The loader still has to put the weapon into the shooter's hands.
        Delay.Call(0, () =>
        {
            if (this.Exists()) shooter.SetPlayer(GameType.TargetPractice, CurPlayer, fieldMgr, this, OnShootReady);
        });
        finished();
        if (MaxRound > 0 || CurPlayer.IsTimed)
        {
            targetMgr.ShowPlace();
            targetStateContrlUI.Node.Shown = MaxRound > 0;
            targetStateContrlUI.SetTargetCount(targetMgr, 0);
        }
        else
        {
            targetStateContrlUI.Node.Shown = false;
            RoundStart();
        }
        mMediator.doQuitWork = ForceQuitWork;
        shooter.OnStatusChanged += OfferToCancel;
        shooter.OnStatusChanged += AttendToWind;
        shooter.OnAimStatusChanged += OnShooterAimStatusChanged;
        shooter.OnTouchStart += tipsMgr.tryShowTips;
    }

    protected override void Destroyed()
    {
        start?.Cancel();
        Messenger.RemoveListener(MsgType.CANCEL_ANIM_SLOW_DOWN, SlowDown);
        StaticObjectManager.muzzleEffectDic.Clear();
        StaticObjectManager.muzzleBulletEffectDic.Clear();
    }
}
