using Engine;
using QVCore;
using vettle;
using vettle.data;

/// <summary>
/// The race against the clock. A round lasts three days; a trial is the player's run through its twenty stages, and its clock runs whether the
/// game does or not. What belongs together is saved as one change.
/// </summary>
public sealed partial class RankingManager : Singleton<RankingManager>
{
    public const int Top1_AwardGold = 30000, Top2_AwardGold = 20000, Top3_10_AwardGold = 15000, Top11_50_AwardGold = 10000;
    public const int RankingRealCount = 50;     // places that are shown and paid
    public const int RANK_TIME = 259200, RankingResetCost = 300;
    public const string DefaultUserCountryCode = "COUNTRY_UN";

    /// <summary>Stages of a trial.</summary>
    public const int Stages = 20;

    /// <summary>How the number begins that stands for him until he has a name.</summary>
    public const string Number = "ID:";

    const string GoldReason = "ranking gold";

    /// <summary>The setting that tells that the race has opened for the player.</summary>
    public const string OpenedKey = "LEADER_BOARD_UNLOCK";

    RankingManager() { }

    /// <summary>The level that starts, or is played, belongs to the race.</summary>
    public static bool IsRanking => Homecoming.Now.Battle is { isRankLv: true };

    /// <summary>The level drawn for the next stage; 0 for none. Whoever loses it meets it again.</summary>
    public int curLv { get; set; }

    static Player Player => Player.instance;
    static TableData Tables => TableData.Now;
    static int Now => Utils.timestamp;

    // ---------------------------------------------------------------- the clocks

    /// <summary>All stages of this trial are won, and the clock stands.</summary>
    public static bool IsFinished => Player.RankingLv >= Stages;

    /// <summary>How old the round is.</summary>
    public static int RoundSeconds => Since(Player.RankActRefreshTime);

    public static int SecondsLeft => Math.Max(0, RANK_TIME - RoundSeconds);

    /// <summary>Somebody may have put the clock back.</summary>
    static int Since(int time) => Math.Max(0, Now - time);

    /// <summary>What stands in place of a time while none runs.</summary>
    public static string strTip => Global.GetLanguage(44001, "Play time trial");

    /// <summary>A time in words: with seconds for a trial, without them for what is left of a round.</summary>
    public static string ParseTimeSeconds(int t, bool hasSec)
    {
        if (!hasSec && t >= 86400) t += 3599;
        int days = t / 86400, rest = t % 86400, hours = rest / 3600, minutes = rest % 3600 / 60, seconds = rest % 60;
        if (!hasSec) return days > 0 ? Words.Of("{0}d {1:00}h", days, hours) : Words.Of("{0}h {1:00}min", hours, (rest % 3600 + 59) / 60) + " ";
        return days > 0 ? Words.Of("{0}d {1:00}h {2:00}min {3:00}s", days, hours, minutes, seconds)
            : hours > 0 ? Words.Of("{0}h {1:00}min {2:00}s", hours, minutes, seconds)
            : minutes > 0 ? Words.Of("{0}min {1:00}s", minutes, seconds)
            : seconds > 0 ? Words.Of("{0}s", seconds)
            : strTip;
    }

    // ---------------------------------------------------------------- rounds

    /// <summary>The race is there for the player: its first round begins, once.</summary>
    public void Open()
    {
        if (Settings.Has(OpenedKey)) return;
        Storage.Together(() =>
        {
            Settings.Set(OpenedKey, 1);
            BeginRound(1);
        });
        GMSExt.OnUnLockRank();
    }

    /// <summary>Begins a round today.</summary>
    public void BeginRound(int round) => Storage.Together(() =>
    {
        Player.SetRankActRefreshTime(Today.Midnight);
        Player.SetRankActRound(round);
        InitRankingData();
    });

    /// <summary>The next round begins today, however long ago the last one ended. Its prize is still to be paid.</summary>
    public void BeginNextRound() => Storage.Together(() =>
    {
        Player.SetCurRankStartOrEnd(false);
        Player.SetRankingLv(0);
        BeginRound(Player.RankActRound + 1);
    });

    /// <summary>Sees to it that the race can be shown: the player has an entry, the round has rivals, and no clock began in the future.</summary>
    public void Prepare() => Storage.Together(() =>
    {
        if (Player.MRankData == null) Player.InitMRankData(new() { RankingSerNum = NewName() });
        if (Player.RankDatas.Count == 0) InitRankingData();
        TakeOver();
        int now = Now;
        if (!Time.IsClockSet || Player.RankActRefreshTime <= now && Player.StartRankTime <= now) return;
        Log.Error("The race began in the future: its clocks begin now");
        Player.SetRankActRefreshTime(Math.Min(Player.RankActRefreshTime, now));
        Player.SetStartRankTime(Math.Min(Player.StartRankTime, now));
    });

    /// <summary>A number that no rival has.</summary>
    static string NewName()
    {
        string name;
        do name = Number + (10_000_000 + Chance.Below(90_000_000)); while (Tables.RankRobot.Exists(robot => robot.robotSerNum == name));
        return name;
    }

    /// <summary>The place of a round that is over, and whose prize nobody has taken: the new round doesn't know the player yet.</summary>
    public static bool OwesPrize => Player.RankingOrder > 0 && !Player.RankDatas.Any(IsPlayer);

    public static int PrizeOf(int place) => place switch
    {
        1 => Top1_AwardGold,
        2 => Top2_AwardGold,
        >= 3 and <= 10 => Top3_10_AwardGold,
        > 10 and <= RankingRealCount => Top11_50_AwardGold,
        _ => 0,
    };

    /// <summary>Pays what the place of the last round has won, once, and tells how much that is.</summary>
    public int TakePrize()
    {
        int prize = PrizeOf(Player.RankingOrder);
        Storage.Together(() =>
        {
            if (prize > 0) Player.SetDollars(Player.dollars + prize, GoldReason);
            Player.SetRankOrder(0);
            Player.SetRankingLv(0);
        });
        return prize;
    }

    // ---------------------------------------------------------------- the trial

    /// <summary>A level of a stage, the same one until it is won; 0 when the stage has none.</summary>
    public int DrawLevel(int stage)
    {
        if (Tables.GetRankingDataByID(stage) is not { LeaderboardLevels: { Count: > 0 } levels }) return 0;
        return curLv = curLv != 0 ? curLv : levels[Chance.Below(levels.Count)];
    }

    /// <summary>The first stage that is entered starts the clock. Each one costs a heart.</summary>
    public static void Enter() => Storage.Together(static () =>
    {
        if (!Player.IsStartCurRank)
        {
            Player.SetStartRankTime(Now);
            Player.SetCurRankStartOrEnd(true);
            Instance.placeNow = 0;
        }
        Instance.stageBegan = TrialSeconds;
        PhysicalContrl.Lose();
    });

    /// <summary>A stage is won. After the last one the clock stands, and the player gets his place.</summary>
    public void WinStage() => Storage.Together(() =>
    {
        curLv = 0;
        int time = TrialSeconds;
        StageSeconds = time - stageBegan;
        PlaceBefore = placeNow;
        Player.SetRankingLv(Math.Min(Player.RankingLv + 1, Stages));
        if (IsFinished && Player.MRankData is { } own)
        {
            Player.SetRankTime(time);
            AddPlayerRankToTop50(own);
        }
        placeNow = PlaceAmongRivals;
    });

    /// <summary>Takes the player back to the first stage, for a price. His time stays in the list. False when he can't pay.</summary>
    public static bool Reset()
    {
        if (Player.dollars < RankingResetCost) return false;
        Storage.Together(static () =>
        {
            Player.SetDollars(Player.dollars - RankingResetCost, GoldReason);
            Player.SetCurRankStartOrEnd(false);
            Player.SetRankingLv(0);
        });
        return true;
    }
}
