using System.Collections;
using Engine;
using QV.Data;
using QV.Util;
using QVCore;
using vettle;

// How a battle ends, and how the player comes back to the menu.
public sealed partial class ShootMediator
{
    const float AsksAgain = 1;

    /// <summary>The level is decided. It is decided once.</summary>
    public bool isMatchEnd { get; private set; }

    /// <summary>Fixes the medal, notes how it went, and shows it.</summary>
    public void MatchEnd()
    {
        if (isMatchEnd) return;
        isMatchEnd = true;
        if (!CurPlayer.way.HasMedals)
        {
            bool isWin = CurPlayer.way.IsWon(CurPlayer.curScore, challenge.Condition.ElementAtOrDefault(2), CurPlayer.curHp);
            if (isWin) CurPlayer.way.Win(challenge.ID, playerProxy.param, CurPlayer.headShot);
            else CurPlayer.way.Lose(CurPlayer.headShot, (int)CurPlayer.halls);
            if (CurPlayer.way.StrikesBack) GMSExt.LogLevelEnd(CurPlayer.way.CountedAs(challenge.ID), isWin);
            baseView.OnModeQuit(isWin, OnGameOver);
            return;
        }
        var phase = PhaseOf(CurPlayer.curScore);
        if (phase < won) phase = won;
        GMSExt.LogLevelEnd(challenge.ID, success: phase != ShootPhase.Fail);
        var result = Note(phase);
        if (phase == ShootPhase.Fail) view?.OnFail(playerProxy, OnFailToQuit);
        else view?.QuitBattleAni(result, OnGameOver);
    }

    /// <summary>Notes at once what has been won. What follows gold brings a better medal, the key, and what more hits and saved shots pay.</summary>
    PlayerShootParam Note(ShootPhase phase)
    {
        if (won == ShootPhase.None) earlier = playerProxy.getMedal(playerProxy.param.choosenFieldID);
        var result = new PlayerShootParam
        {
            score = CurPlayer.curScore, arrowed = CurPlayer.curArrow,
            winLose = phase == ShootPhase.Fail ? WinOrLose.Lose : WinOrLose.Win, phase = phase,
            GoldScore = Gold, SilverScore = Silver, CopperScore = Copper,
            cartridge = CurPlayer.Cartridge,
            residueBullets = CurPlayer.IsTimed || !isMatchEnd ? 0 : CurPlayer.ShotsLeft,         // with those he goes on
            hits = hits, points = shotPoints, earlier = earlier,
            most = CurPlayer.IsTimed || !isMatchEnd || haveLeft || CurPlayer.ShotsLeft == 0 ? 0 : CurPlayer.curScore - shotPoints + Targets.MostPoints,
            combo = CurPlayer.combo, getCurrencies = acquireCurrency,
            targetId = CurPlayer.keyTargetId, dropKey = CurPlayer.dropKey, isForgiven = isForgiven,
        };
        Storage.Together(() =>
        {
            if (won > ShootPhase.None)
            {
                result.goldItemRate = playerProxy.sParam.goldItemRate;
                UIManager.TempCoins += result.goldItemRate * (Payment.Of(result) - Payment.Of(playerProxy.sParam));
                playerProxy.sParam = result;
                playerProxy.NoteWin(gameType);
                if (result.dropKey) TakeKey(result);
                return;
            }
            result.goldItemRate = phase == ShootPhase.Fail ? 0 : RewardRandomInfo.TakeFactor(challenge.ID, useGoldItemRate);
            Save(result, gameType, CurPlayer.levelItemIDList ?? []);
        });
        UIManager.ChosenItems.Clear();
        playerProxy.forBGPhase = phase;
        useGoldItemRate = 0;
        return result;
    }

    /// <summary>Saves what a battle has brought and cost. It is one change: whatever happens to the program, the player has all of it.</summary>
    public static void Save(PlayerShootParam result, GameType type, IReadOnlyList<int> items) => Storage.Together(() =>
    {
        result.dropKey &= !Player.instance.IsGetKey(playerProxy.param.choosenFieldID);
        playerProxy.sParam = result;
        playerProxy.LostLevel = result.winLose == WinOrLose.Lose ? playerProxy.param.choosenFieldID : 0;
        if (result.winLose == WinOrLose.Win)
        {
            int level = playerProxy.param.choosenFieldID;
            if (level > playerProxy.maxlevel && type == GameType.TargetPractice) RewardPath.Owed = level;
            playerProxy.NoteWin(type);
            UIManager.Earn(result);
            if (result.dropKey) TakeKey(result);
        }
        if (ContrastTest.IsUseLevelItem) foreach (int item in items)
        {
            Player.instance.ConsumeLevelItem(item);
            GMSExt.OnConsumeLevelItem(item, playerProxy.param.choosenFieldID);
        }
    });

    /// <summary>Each level has one.</summary>
    static void TakeKey(in PlayerShootParam result)
    {
        int level = playerProxy.param.choosenFieldID;
        if (Player.instance.IsGetKey(level)) return;
        Player.instance.SetLevelKey(level, result.targetId);
        Player.instance.SetKeys(Player.instance.Keys + 1);
    }

    ShootPhase PhaseOf(int score)
    {
        if (CurPlayer.IsTimed) return acquireCurrency.Count > 0 ? ShootPhase.Gold : ShootPhase.Fail;
        if (score < Copper) return ShootPhase.Fail;
        if (score < Silver) return ShootPhase.Copper;
        if (score < Gold) return ShootPhase.Silver;
        if (view is not { hasCrown: true }) return ShootPhase.Gold;
        bool isCrown = CrownTakesDoubles ? DoublesMissing <= 0 : CurPlayer.Kind.CrownTakesFriend && (view.isGetCrown ?? !isBelleDie);
        return isCrown ? ShootPhase.Crown : ShootPhase.Gold;
    }

    // ---------------------------------------------------------------- from gold to the crown and the key

    const float Glance = .5f, Patience = 3;     // seconds until he looks for the pig again, and until he has seen that it is gone

    ShootPhase won;                             // it is noted, and he goes on for more

    /// <summary>On levels for a shotgun. There he may go on when he has gold.</summary>
    bool CrownTakesDoubles => !CurPlayer.IsTimed && view is { hasCrown: true } && WeaponKind.Of(Tables.GetLevelByID(challenge.ID)!).CrownTakesDoubles;

    int DoublesMissing => Tables.GetLevelByID(challenge.ID)!.crownPower - CurPlayer.combo;

    bool CrownIsLeft => CrownTakesDoubles && DoublesMissing is > 0 and var missing && missing <= CurPlayer.ShotsLeft && missing <= Targets.DoublesFrom(CurPlayer.curRound);

    /// <summary>The level's key can still be had by the next shot.</summary>
    bool PigIsLeft => !hasEnough && CurPlayer is { way.HasMedals: true, IsTimed: false, ShotsLeft: > 0 } && baseView.shooter.PigInSight != null;

    bool hasEnough;                             // he doesn't want to go on
    ShootPhase earlier;                         // the medal of an earlier day
    int hits, shotPoints;                       // of this battle

    /// <summary>With a rifle something still stands, and he has shots for it. Whoever wants to sees how it would have ended.</summary>
    bool ToysAreLeft => !hasEnough && CurPlayer is { way.HasMedals: true, IsTimed: false, ShotsLeft: > 0, Kind.Spreads: false } &&
        Targets.ToysLeft(CurPlayer.curRound).Count > 0;

    /// <summary>He has gold, and nothing is left that he could win or wants to hit.</summary>
    bool HasWon => !CurPlayer.IsTimed && CurPlayer.curScore >= Gold && !CrownIsLeft && !PigIsLeft && !ToysAreLeft;

    /// <summary>His medal is his from now on, whatever happens and even if he leaves.</summary>
    void GoOnFromGold()
    {
        var medal = PhaseOf(CurPlayer.curScore);
        Note(medal);
        won = medal;
        if (CrownIsLeft) view!.AskForDoubles(DoublesMissing);
        else if (PigIsLeft)
        {
            view!.AskForKey(HasEnough);
            MindPig(0);
        }
        else view!.LetPlayOn(HasEnough);
    }

    void HasEnough()
    {
        if (isMatchEnd || Shooter.Trigger.Has(Hold.Over)) return;
        hasEnough = true;
        if (baseView.shooter is { bulletFlying: false }) End();          // or else with that shot
    }

    /// <summary>Nobody waits for a pig that has gone.</summary>
    void MindPig(float gone) => Tween.After(Glance, () =>
    {
        if (isMatchEnd || Shooter.Trigger.Has(Hold.Over)) return;
        bool isBusy = baseView.shooter is { Status: not Shooter.Shoot_Status.Idle } or { isStopShoot: true } or { bulletFlying: true };
        gone = isBusy || PigIsLeft ? 0 : gone + Glance;
        if (gone < Patience) MindPig(gone);
        else if (ToysAreLeft) view!.LetPlayOn(HasEnough);
        else End();
    }, baseView.Node);

    /// <summary>A target that takes long to fall has fallen: perhaps that was what the end waited for.</summary>
    public void MatchEndForBottle()
    {
        if (isMatchEnd || delayTime > 0 || CurPlayer.IsTimed) return;
        if (!HasWon && !Targets.checkRoundTarget(CurPlayer.curRound)) return;
        Shooter.Trigger.Take(Hold.Over);
        MatchEnd();
    }

    // ---------------------------------------------------------------- leaving

    /// <summary>He leaves before it is decided, and keeps what a lost battle would leave him.</summary>
    void LeaveEarly()
    {
        if (!isMatchEnd) CurPlayer.way.Lose(CurPlayer.headShot, (int)CurPlayer.halls);
        isMatchEnd = true;
        doQuitWork?.Invoke();
    }

    /// <summary>Back to the menu, which shows the medal.</summary>
    public void OnGameOver() => Leave(null);

    /// <summary>Back to the menu as if the player had just come.</summary>
    public void OnFailToQuit() => Leave(static () => Global.preScene = SceneName.SplashScene);

    /// <summary>Back to the menu, and on from there.</summary>
    public void OnReplay(Action? dojob)
    {
        WindManager.MayBlowNext = WindManager.MayBlow;
        Leave(dojob);
    }

    void Leave(Action? dojob)
    {
        Tween.CancelAll();
        Routine.Start(LeaveWhenDone(dojob));
    }

    IEnumerator<Wait> LeaveWhenDone(Action? dojob)
    {
        yield return Wait.Step;                     // whoever leaves ends his own work first
        while (doQuitWork?.Invoke() != true) yield return Wait.Seconds(AsksAgain);
        StaticObjectManager.safeReuse();
        Core.ResLoader.LoadSceneAsync(SceneName.GameScene, dojob);
    }
}
