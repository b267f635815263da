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

    bool isLeft;

    /// <summary>The level is decided. It is decided once.</summary>
    public bool isMatchEnd { get; private set; }

    /// <summary>Nobody can change its end any more, though a drum may still burn before the result comes.</summary>
    public bool IsDecided => isMatchEnd || Shooter.Trigger.Has(Hold.Over);

    /// <summary>Fixes the medal, notes how it went, and shows it.</summary>
    public void MatchEnd()
    {
        if (isMatchEnd) return;
        isMatchEnd = true;
        if (!CurPlayer.way.HasMedals)
        {
            bool isWin = IsWon;
            if (isWin) CurPlayer.way.Win(challenge.ID, playerProxy.param, CurPlayer.headShot);
            else CurPlayer.way.Lose(CurPlayer.headShot, (int)CurPlayer.halls);
            if (CurPlayer.way.StrikesBack) GMSExt.LogLevelEnd(CurPlayer.way.CountedAs(challenge.ID), isWin);
            baseView.OnModeQuit(isWin, OnGameOver);
            return;
        }
        var phase = PhaseOf(CurPlayer.curScore);
        GMSExt.LogLevelEnd(challenge.ID, success: phase != ShootPhase.Fail);
        var result = Note(phase);
        if (phase == ShootPhase.Fail) view?.OnFail(playerProxy, OnFailToQuit);
        else view?.QuitBattleAni(result, OnGameOver);
    }

    /// <summary>Beside the map there is one goal.</summary>
    bool IsWon => CurPlayer.way.IsWon(CurPlayer.curScore, challenge.Condition.ElementAtOrDefault(2), CurPlayer.curHp);

    /// <summary>Notes at once what has been won, so that nobody loses it who leaves before he has seen it.</summary>
    PlayerShootParam Note(ShootPhase phase)
    {
        var result = new PlayerShootParam
        {
            score = CurPlayer.curScore, arrowed = CurPlayer.curArrow,
            winLose = phase == ShootPhase.Fail ? WinOrLose.Lose : WinOrLose.Win, phase = phase,
            GoldScore = Gold, SilverScore = Silver, CopperScore = Copper,
            cartridge = CurPlayer.Cartridge,
            residueBullets = CurPlayer.IsTimed ? 0 : CurPlayer.ShotsLeft,
            earlier = playerProxy.getMedal(playerProxy.param.choosenFieldID),
            most = CurPlayer.IsTimed || haveLeft || CurPlayer.ShotsLeft == 0 ? 0 : CurPlayer.curScore - ofHits + Targets.MostPoints,
            combo = CurPlayer.combo, getCurrencies = acquireCurrency,
            targetId = CurPlayer.keyTargetId, dropKey = CurPlayer.dropKey, isForgiven = isForgiven,
        };
        Storage.Together(() =>
        {
            result.goldItemRate = phase == ShootPhase.Fail ? 0 : RewardRandomInfo.TakeFactor(challenge.ID, useGoldItemRate);
            Save(result, gameType, CurPlayer.levelItemIDList ?? []);
            if (phase == ShootPhase.Fail && !ContrastTest.IsOpenRanking) PhysicalContrl.Lose();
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
            if (result.dropKey)
            {
                Player.instance.SetLevelKey(level, result.targetId);
                Player.instance.SetKeys(Player.instance.Keys + 1);
            }
        }
        if (ContrastTest.IsUseLevelItem) foreach (int item in items)
        {
            Player.instance.ConsumeLevelItem(item);
            GMSExt.OnConsumeLevelItem(item, playerProxy.param.choosenFieldID);
        }
    });

    ShootPhase PhaseOf(int score)
    {
        if (CurPlayer.IsTimed) return acquireCurrency.Count > 0 ? ShootPhase.Gold : ShootPhase.Fail;
        if (score < Copper) return ShootPhase.Fail;
        if (score < Silver) return ShootPhase.Copper;
        if (score < Gold) return ShootPhase.Silver;
        if (view is not { hasCrown: true }) return ShootPhase.Gold;
        bool isCrown = CrownTakesDoubles ? CurPlayer.combo >= Tables.GetLevelByID(challenge.ID)!.crownPower : CurPlayer.Kind.CrownTakesFriend && (view.isGetCrown ?? !isBelleDie);
        return isCrown ? ShootPhase.Crown : ShootPhase.Gold;
    }

    /// <summary>On levels for a shotgun.</summary>
    bool CrownTakesDoubles => !CurPlayer.IsTimed && view is { hasCrown: true } && WeaponKind.Of(Tables.GetLevelByID(challenge.ID)!).CrownTakesDoubles;

    /// <summary>No medal is above it. Where time runs, points don't count.</summary>
    bool HasGold => !CurPlayer.IsTimed && CurPlayer.curScore >= Gold;

    /// <summary>A target that takes long to fall has fallen: perhaps that was what the end waited for.</summary>
    public void MatchEndForBottle()
    {
        if (isMatchEnd || delayTime > 0 || CurPlayer.IsTimed) return;
        if (!HasGold && !Targets.checkRoundTarget(CurPlayer.curRound)) return;
        Shooter.Trigger.Take(Hold.Over);
        MatchEnd();
    }

    // ---------------------------------------------------------------- leaving

    /// <summary>Back to the menu, which shows the medal, or the mode that the battle belongs to.</summary>
    public void OnGameOver() => Leave(Scenes.Current.Name);

    /// <summary>Back to the menu as if the player had just come.</summary>
    public void OnFailToQuit() => Leave(SceneName.SplashScene);

    /// <summary>Back to the menu, and on from there: mostly into the same battle.</summary>
    public void OnReplay(Action dojob)
    {
        WindManager.MayBlowNext = WindManager.MayBlow;
        Leave(Scenes.Current.Name, dojob);
        if (playerProxy.param.IsDungeon) Homecoming.Now.Battle = null;          // the tower's curtain doesn't go up for a moment
    }

    /// <summary>The way out of every battle, whoever opens it: once.</summary>
    void Leave(string from, Action? then = null)
    {
        if (isLeft) return;
        isLeft = true;
        Decide();
        Tween.CancelAll();
        Homecoming.Now.From = from;
        Routine.Start(LeaveWhenDone(then));
    }

    /// <summary>
    /// Nothing counts any more. Who leaves while the last drum burns, or just after the time has run out, has won what he has won. Who leaves
    /// before that, be it by closing the window, keeps what a lost battle would leave him.
    /// </summary>
    void Decide()
    {
        if (isMatchEnd) return;
        var way = CurPlayer.way;
        bool isWon = IsDecided && (way.HasMedals ? PhaseOf(CurPlayer.curScore) != ShootPhase.Fail : IsWon);
        isMatchEnd = true;
        if (!isWon) way.Lose(CurPlayer.headShot, (int)CurPlayer.halls);
        else if (way.HasMedals) Note(PhaseOf(CurPlayer.curScore));
        else way.Win(challenge.ID, playerProxy.param, CurPlayer.headShot);
        if (playerProxy.param.IsDungeon) GMSExt.OnResultDungeonLevel(challenge.ID, isWon ? Global.DUNGON_WIN : Global.DUNGON_QUIT, CurPlayer.curArrow);
    }

    IEnumerator<Wait> LeaveWhenDone(Action? then)
    {
        yield return Wait.Step;                     // whoever leaves ends his own work first
        while (doQuitWork?.Invoke() != true) yield return Wait.Seconds(AsksAgain);
        StaticObjectManager.safeReuse();
        Core.ResLoader.LoadSceneAsync(SceneName.GameScene, then);
    }
}
