using System.Numerics;
using Engine;
using QV.Data;
using QV.Util;
using QVCore;
using vettle;

/// <summary>Owns the rules of a battle: what a shot brings, when the next round comes, and when it is over.</summary>
public sealed partial class ShootMediator(Node screen) : Mediator("ShootMediator", screen), IBattle
{
    public ILevelView? view;
    public BaseShootView baseView = null!;
    public ChallengeDataDefine challenge = null!;
    public PlayerInfo CurPlayer = null!;
    public GameType gameType;
    public int MaxRound;                        // index of the last round
    public bool isBelleDie;                     // somebody who must not be hit was hit
    public bool isForgiven;                     // the friend was hit, and bears it
    public bool isHitCrownTarget;               // by the current shot
    public bool haveLeft;                       // some targets, by themselves
    public List<Currency> acquireCurrency = []; // what timed levels have paid
    public Action<ShootData>? Struck;           // is told of each shot that has arrived, before it counts
    public bool useTargetScoreItem;             // points are multiplied
    public int useGoldItemRate;                 // so are coins

    /// <summary>What has to be done before the battle goes; it is asked again until it answers true.</summary>
    public Func<bool>? doQuitWork { get; set; }

    float delayTime;                            // seconds that a decided end waits
    int firedInRound, ofVolleys;
    int gained;                         // by the shot that has arrived; it counts when that is over
    int harm;                           // points that it costs
    int ofHits;                         // points that all hits have brought
    bool isScored;

    static PlayerProxy playerProxy => Core.Player;
    static TableData Tables => TableData.Now;

    TargetManager Targets => baseView.targetMgr;
    public int Copper => CurPlayer.way.HasMedals ? challenge.Condition[0] : Gold;      // beside the map there is one goal
    int Silver => challenge.Condition[1];
    int Gold => challenge.Condition[2];

    PlayerInfo IBattle.CurPlayer => CurPlayer;
    ChallengeDataDefine IBattle.challenge => challenge;
    Node IBattle.transTarget => baseView.transTarget;
    void IBattle.OnDropKey(int targetId, Vector3 hitPoint) => view?.OnDropKey(targetId, hitPoint);

    // ---------------------------------------------------------------- the battle comes

    /// <summary>Takes the battle that the player has asked for.</summary>
    public override void OnRegister()
    {
        var param = playerProxy.param;
        challenge = Tables.GetChallengeDataByID(param.choosenFieldID)!;
        gameType = param.gameType;
        CurPlayer = PlayerInfo.CreateSimulate(param, challenge, gameType, param.levelItemIDList);
        baseView = View.Get<BaseShootView>()!;
        baseView.RegPlugin(this, RoundFinish);
        view = baseView as ILevelView;
        if (view != null) view.OnElapsedTimeUpdate = OnElapsedTimeUpdate;
        App.Quitting += Decide;
    }

    public override void OnRemove() => App.Quitting -= Decide;

    public override string[] ListNotificationInterests() => [Notices.BattleReady, Notices.Free];

    public override void HandleNotification(Notification notification)
    {
        if (notification.Name == Notices.BattleReady) Load();
        else OnFailToQuit();
    }

    void Load()
    {
        UIManager.HandleTempCurrency();         // of the level before, if he hasn't been on the map since
        int level = CurPlayer.choosenFieldID;
        var field = Tables.GetFieldDataByID(level)!;
        baseView.StartLoad(OnSceneLoadFinished, challenge, field, Tables.GetFieldShapeDataByID(field.FieldShapeID)!);
        GMSExt.LogLevelStart(CurPlayer.way.CountedAs(level));
    }

    void OnSceneLoadFinished()
    {
        CurPlayer.curRound = 0;
        MaxRound = CurPlayer.maxRoundIndex = baseView.GetMaxRound(challenge.ID);
    }

    // ---------------------------------------------------------------- what comes after a shot

    /// <summary>A shot has met something, and says there and then what that brings. Those of a lent pistol are counted together.</summary>
    public void OnShotArrived()
    {
        if (isMatchEnd || CurPlayer.HasPistol) return;
        Score();
        isScored = true;
    }

    /// <summary>The shot has been seen to its end.</summary>
    public void RoundFinish()
    {
        if (isMatchEnd || --CurPlayer.bulletsInFlight > 0) return;
        view?.LetWindBlow();
        if (!isScored) Score();
        AddPoints(gained);
        (gained, isScored) = (0, false);
        if (view == null) NextRoundStart(costBullet: true);
        else view.AfterBonus(() => NextRoundStart(costBullet: true));
    }

    /// <summary>A target has left by itself; perhaps it was the last one of its round.</summary>
    public void OnTargetAutoDestory()
    {
        haveLeft = true;
        if (isMatchEnd || Shooter.Trigger.Has(Hold.Over) || baseView.shooter is not { bulletFlying: false } || !Targets.checkRoundTarget(CurPlayer.curRound)) return;
        NextRoundStart(costBullet: false);
    }

    /// <summary>Decides between the next shot, the next round and the end.</summary>
    public void NextRoundStart(bool costBullet)
    {
        bool isLent = CurPlayer.IsLent;
        if (costBullet && !isLent)
        {
            CurPlayer.CostBullet();
            firedInRound++;
            view?.ShowCurrBullets(CurPlayer);
        }
        Engine.Sound.IsClose |= !CurPlayer.way.HasOwnBullets && CurPlayer.ShotsLeft <= CurPlayer.initedArrowCnt / 3 || !CurPlayer.IsTimed && CurPlayer.curScore >= Gold * 2 / 3;
        bool isSpent = !CurPlayer.way.HasOwnBullets && CurPlayer.ShotsLeft == 0;
        bool isCleared = Targets.checkRoundTarget(CurPlayer.curRound);
        bool isOver = isSpent || (isCleared ? IsLastRound : HasGold);
        if (isCleared && !isOver && MaxRound > 0) NextRound();
        if (isLent) CurPlayer.useItemCurShootCount--;
        if (isOver)
        {
            bool isLost = !isCleared && !CurPlayer.IsTimed && !CurPlayer.way.HasOwnBullets && CurPlayer.curScore < Copper;
            if (isLost && AdManager.IsInitialized && !CurPlayer.Kind.Spreads) view?.OfferRevive(GiveShotsBack, End);
            else End();
        }
        else
        {
            delayTime = 0;
            baseView.NewRoundStart();
        }
        if (costBullet) Shooter.Trigger.Free(Hold.Shot);
    }

    /// <summary>Where there are no rounds, targets come back until the time is up.</summary>
    bool IsLastRound => MaxRound > 0 ? CurPlayer.curRound >= MaxRound : !CurPlayer.IsTimed;

    void NextRound()
    {
        CurPlayer.curRound++;
        view?.OnRoundChanged(CurPlayer.curRound, firedInRound);
        firedInRound = 0;
    }

    /// <summary>No shot counts any more. What still falls or explodes is seen to its end.</summary>
    void End()
    {
        Shooter.Trigger.Take(Hold.Over);
        Game.DelayedCall(() =>
        {
            MatchEnd();
            view?.OnLevelEnd(firedInRound);
        }, delayTime);
    }

    /// <summary>Nothing is left to shoot with.</summary>
    public void GiveUp()
    {
        delayTime = 0;
        End();
    }

    /// <summary>Time runs in some levels, and then it is up.</summary>
    void OnElapsedTimeUpdate(float elapsedTime)
    {
        if (!CurPlayer.IsTimed) return;
        Engine.Sound.IsClose = elapsedTime > CurPlayer.initedSecord * 2 / 3;
        if (elapsedTime <= CurPlayer.initedSecord) return;
        Shooter.Trigger.Take(Hold.Over);
        Tween.After(1, MatchEnd, baseView.Node);
        view!.OnLevelEnd(firedInRound);
    }

    // ---------------------------------------------------------------- gifts

    /// <summary>A spot has bought some shots.</summary>
    void GiveShotsBack()
    {
        CurPlayer.curArrow = CurPlayer.initedArrowCnt - Global.returnOfBullet;
        delayTime = 0;
        view!.ShowCurrBullets(CurPlayer);
        baseView.NewRoundStart();
    }

    public void OnReceiveAward(int bulletCount) => CurPlayer.initedArrowCnt = bulletCount;
    public void OnReceiveTime(int time) => CurPlayer.initedSecord += time;
}

/// <summary>Leads from the targets to the rules of their battle.</summary>
public static class BattleOfTargets
{
    extension(TargetManager targets)
    {
        public ShootMediator mediator => (ShootMediator)targets.Battle;
    }

    extension(TargetObject target)
    {
        public ShootMediator mediator => target.mTargetMgr.mediator;
    }
}
