using System.Numerics;
using Engine;
using QV.Util;
using QVCore;
using vettle;

/// <summary>Asks a player who is down whether he wants to get up again. One of the two follows: PlayerRelive or PlayerRealDead.</summary>
public interface IRevival
{
    void Show(PracticeShootView view);
}

/// <summary>A night in the toy works as the player sees it: he holds a gun that fires on and on, and whoever comes strikes back.</summary>
public sealed partial class PracticeShootView : BaseShootView
{
    // ---------------------------------------------------------------- its widgets

    public PlayerHpBarCtrl playHp = null!;
    public HeadShotCtrl headShotCtrl = null!;
    public ClipPlayer attackedAni = null!;      // the edges flare, and something sticks on the glass
    public Node pawPrint = null!, cream = null!, cork = null!;
    public CameraShakeEffect shake = null!;
    public Button btn_Pause = null!, btn_changeMagazine = null!;
    public Image mask = null!;                  // the dark between two rooms
    public Image magazineClipImg = null!;
    public Label remainBullets = null!;
    public FillRing filling = null!;
    public Group wholeScreen = null!;
    public NightClock clock = null!;

    const float HitSounds = .1f, Fade = 1;
    const float Tap = .5f;                      // seconds; who lets go sooner takes it for a gun that fires then

    static readonly Vector3 AboveHands = new(0, -240, 0);

    static BattleRoomManager Rooms => BattleRoomManager.Instance;

    PlayerInfo CurPlayer => mMediator.CurPlayer;
    bool isCream;                               // the next blow is a pie
    float raised = -Tap;                        // when he pressed last
    bool hasTold;

    protected override void Created()
    {
        Messenger.AddListener(MsgType.HIT_PLAYER, OnStruck);
        Messenger.AddListener(MsgType.CHECK_FIRE_ANIM, OnBulletSpent);
        Messenger.AddListener(MsgType.CHECK_MATCHEND, OnSomebodyDown);
        Messenger.AddListener(MsgType.End_AwardRoom, OnRoomCleared);
        btn_changeMagazine.Clicked += OnChangeMagazine;
    }

    protected override void Destroyed()
    {
        Messenger.RemoveListener(MsgType.HIT_PLAYER, OnStruck);
        Messenger.RemoveListener(MsgType.CHECK_FIRE_ANIM, OnBulletSpent);
        Messenger.RemoveListener(MsgType.CHECK_MATCHEND, OnSomebodyDown);
        Messenger.RemoveListener(MsgType.End_AwardRoom, OnRoomCleared);
        StaticObjectManager.muzzleEffectDic.Clear();
        StaticObjectManager.muzzleBulletEffectDic.Clear();
    }

    // ---------------------------------------------------------------- loading

    public override void StartLoad(Action finished, ChallengeDataDefine challengeCfg, FieldDataDefine fieldCfg, FieldShapeDataDefine fieldShapeCfg)
    {
        (proChallengData, fieldMgr, targetMgr) = (challengeCfg, new(), TargetManager.Instance(mMediator)!);
        WindManager.Instance.Clear();
        var level = TableData.Now.GetLevelByID(challengeCfg.ID)!;
        weaponType = (Global.WeaponType)level.fittedWeapon;
        transTarget = new(TargetManager.GroupName) { LocalPosition = new(level.posX, level.posY, level.posZ) };
        Rooms.Begin(level);
        shooter = mTransShooter.Get<Shooter>()!;
        shooter.SetPos(fieldShapeCfg.ResourceName, fieldCfg);
        fieldMgr.LoadBG(fieldCfg, fieldShapeCfg, (int)GameType.ActualCombat);
        fieldMgr.loadEnvParticleSystem((int)Core.hardware.performance, fieldShapeCfg);
        targetMgr.load(fieldCfg.RoundFactorGroupID, fieldCfg.Mark, fieldMgr.mField, (int)GameType.ActualCombat);
        if (NightShift.IsFirst) BattleRoomManager.Thin(targetMgr);
        Rooms.MatchPathForEnemy(targetMgr);
        comeHere = StillToFall();
        // The loader still has to put the gun into the shooter's hands.
        Delay.Call(0, () =>
        {
            if (!this.Exists()) return;
            if (CurPlayer.weapon != null) shooter.armCtrl.InitWeaponInfo(CurPlayer.weapon);
            MakeBetter();
            shooter.SetPlayer(GameType.ActualCombat, CurPlayer, fieldMgr, this, Begin);
            FireButton.Offer(shooter, Node);
        });
        finished();
        mMediator.doQuitWork = ForceQuitWork;
        shooter.OnAimStatusChanged += OnShooterAimStatusChanged;
        ShowCurBullets();
        PrventMultipleCall.reset();
    }

    void Begin()
    {
        RoundStart();
        OnSomebodyDown();                       // there may be nobody in the first wave
    }

    public override void RoundStart()
    {
        targetMgr.showRoundTarget(CurPlayer.curRound);
        Rooms.Deepen(CurPlayer.curRound);
        if (targetMgr.GetRoundTargets(CurPlayer.curRound).Exists(static t => t.aniPlayer is EnemyCtrl)) TellOfNutcrackers();
    }

    /// <summary>Before the first one can shoot.</summary>
    static void TellOfNutcrackers()
    {
        string rule = Words.Of("Hit the nutcracker before he shoots.");
        if (LoadingView.Read.Add(rule)) AlertTips.ShowTips(rule, AboveHands, "");
    }

    protected override void OnShooterAimStatusChanged(Shooter.Aiming_Status status)
    {
        if (status == Shooter.Aiming_Status.Aim_Start)
        {
            shooter.armCtrl.OnAim();
            raised = Time.Now;
        }
        else if (status == Shooter.Aiming_Status.None && Time.Now - raised < Tap) TellToHold();
    }

    /// <summary>In his first night somebody only taps, or does nothing: he has read past how the gun works.</summary>
    void TellToHold()
    {
        if (hasTold || !NightShift.IsFirst || Shooter.Trigger.Held != Hold.None || TableData.Now.GetLevelByID(proChallengData.ID) is not { } night) return;
        hasTold = true;
        AlertTips.ShowTips(Words.Of(night.tip), AboveHands, "");
    }

    // ---------------------------------------------------------------- blows

    void OnStruck(int damage, bool isZombie)
    {
        if (CurPlayer.isDie || isWalking || mMediator.isMatchEnd) return;       // nobody falls who has cleared a room
        CurPlayer.curHp -= NightShift.Costs(damage);
        (CurPlayer.LastBlow, isCream) = (isZombie ? Blow.Hand : isCream ? Blow.Pie : Blow.Cork, false);
        playHp.SetPlayerHp(Math.Max(CurPlayer.curHp, 0));
        if (CurPlayer.isDie)
        {
            if (!OfferRevival()) PlayerRealDead();
            return;
        }
        if (shooter.Status == Shooter.Shoot_Status.Idle) TellToHold();
        Rooms.roomInfo?.fence?.OnAttacked();
        shake.Begin();
        Tween.After(HitSounds, () => Core.Sound.Play(isZombie ? "hand_slaps" : "SE_MISS_WOOD"), Node);
        if (attackedAni.IsPlaying && CurPlayer.LastBlow == Blow.Hand) return;
        attackedAni.Stop();
        (pawPrint.Shown, cream.Shown, cork.Shown) = (CurPlayer.LastBlow == Blow.Hand, CurPlayer.LastBlow == Blow.Pie, CurPlayer.LastBlow == Blow.Cork);
        if (attackedAni["PracticeShootBossShineAni"] is { } flash) flash.Speed = 1.2f;
        attackedAni.Play("PracticeShootBossShineAni");
    }

    /// <summary>A pie has come through: it is seen with the blow that follows.</summary>
    public void ShowCream()
    {
        Core.Sound.Play("pie_splat");
        isCream = true;
    }

    bool OfferRevival()
    {
        if (!CSAdManager.OffersRevival || Resources.Load<Node>("UnPack/Dungeon/RelivePanel") is not { } template) return false;
        var panel = template.Instantiate();
        if (panel.Get<IRevival>() is not { } question)
        {
            panel.DestroyNow();
            return false;
        }
        shooter.ForgetTouch();
        Shooter.Trigger.Take(Hold.Panel);
        panel.IsCover = true;                   // the night stands still behind it
        question.Show(this);
        return true;
    }

    /// <summary>Up again, with a full bar. It happens once in a run of the game.</summary>
    public void PlayerRelive()
    {
        CSAdManager.useReliveAD = true;
        CurPlayer.AddHpPercent(100);
        playHp.SetPlayerHp(CurPlayer.curHp);
        Shooter.Trigger.Free(Hold.Panel);
        OnSomebodyDown();                       // what brought him down may have been the last of them
    }

    public void PlayerRealDead()
    {
        btn_Pause.Usable = false;
        Rooms.roomInfo?.fence?.OnDie();
        End("SE_CLASSIC_RESULT_FAIL");
    }

    // ---------------------------------------------------------------- the end

    void End(string sound)
    {
        Shooter.Trigger.Take(Hold.Over);
        shooter.ForgetTouch();
        shooter.armCtrl.OnPlayerMove();
        ShowCrosshair(false);
        mMediator.MatchEnd();
        Tween.After(HitSounds, () => Core.Sound.Play(sound), Node);
    }

    public override void OnModeQuit(bool isWin, Action callBack)
    {
        const float Seen = 3, Clears = .25f;
        Tween.After(Seen, () =>
        {
            wholeScreen.Touch = false;
            wholeScreen.FadeTo(0, Clears);
            Open<IModeResult>(isWin ? "UnPack/Dungeon/SettlementPanelPractice" : "UnPack/Dungeon/BattleResultPanelVertical", callBack)?.Settle(CurPlayer, isWin, callBack);
        }, Node);
    }

    /// <summary>A hat counts as long as the night lasts; then it is paid.</summary>
    public void OnHeadShot()
    {
        if (!mMediator.isMatchEnd) headShotCtrl.OnHeadShot(CurPlayer);
    }
}
