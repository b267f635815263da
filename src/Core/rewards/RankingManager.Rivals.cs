using Engine;
using vettle;
using vettle.data;

// Who else runs: sixty of them, who get better while the round goes on.
public sealed partial class RankingManager
{
    public const int RefreshRankingStepSeconds = 60, RefreshRankingStepMul = 2;
    public const int RankingPeriodPerCount = 10;

    const float ShowsNumber = .3f;
    const int Luck = 5;                         // seconds around a rival's time, this many less and one fewer more

    int mPreTime, mRefrehRankingStep;

    public static bool IsPlayer(RankData entry) => entry.RobotID == 0;

    /// <summary>The player's last time: he may have an earlier one beside it.</summary>
    public static bool IsOwnTime(RankData entry) => IsPlayer(entry) && entry.ConsumeTime == Player.MRankData?.ConsumeTime;

    /// <summary>Draws new rivals for the round.</summary>
    public void InitRankingData()
    {
        var field = new List<RankData>();
        foreach (var group in Tables.RankRobot.GroupBy(static robot => robot.periodNum))
        {
            var pool = group.ToList();
            if (pool.Count < RankingPeriodPerCount) Log.Error($"Group {group.Key} of the race has only {pool.Count} rivals");
            for (int i = 0; i < RankingPeriodPerCount && pool.Count > 0; i++)
            {
                int drawn = Chance.Below(pool.Count);
                field.Add(Rival(pool[drawn]));
                pool.RemoveAt(drawn);
            }
        }
        Player.RefreshRankDatas(GetSortRanking(field));
    }

    static RankData Rival(RankRobotDefine robot) => new()
    {
        RobotID = robot.id,
        RankingSerNum = Chance.Between(0, 1) <= ShowsNumber ? robot.robotSerNum : robot.robotName,
        Country = robot.robotCountry,
        ConsumeTime = TimeOf(robot, 0),
    };

    static int TimeOf(RankRobotDefine robot, int improvements) => robot.baseTime - improvements * robot.robotstep + Chance.Below(2 * Luck) - Luck;

    /// <summary>Lets the rivals get better, when the list is opened and some time has gone by. True when they did.</summary>
    public bool BuildRanking()
    {
        int now = Now;
        if (mPreTime != 0 && now - mPreTime < mRefrehRankingStep) return false;
        mRefrehRankingStep = mPreTime == 0 ? RefreshRankingStepSeconds : mRefrehRankingStep * RefreshRankingStepMul;
        mPreTime = now;
        RefreshPlayerRobotTime();
        return true;
    }

    public void RefreshPlayerRobotTime()
    {
        foreach (var entry in Player.RankDatas)
        {
            if (IsPlayer(entry) || !HasRow(entry, out var robot) || robot.robotstep <= 0 || robot.stepCount <= 0 || robot.stepCount < entry.RobotRefreshCount) continue;
            entry.ConsumeTime = TimeOf(robot, ++entry.RobotRefreshCount);
            if (GetPeriodNumLimit(robot.periodNum).x >= entry.ConsumeTime) entry.RobotRefreshCount = robot.stepCount + 1;       // as good as he can get
        }
        Player.RefreshRankDatas(GetSortRanking([.. Player.RankDatas]));
    }

    static bool HasRow(RankData entry, out RankRobotDefine robot)
    {
        robot = Tables.GetRankRobotByid(entry.RobotID)!;
        if (robot == null) Log.Once($"Rival {entry.RobotID} of the race is in no table any more: his time stays");
        return robot != null;
    }

    /// <summary>The time at which a group stops getting better in this round, and one that nobody asks for.</summary>
    public static (float x, float y) GetPeriodNumLimit(int periodNum)
    {
        if (Tables.RankRound.Find(static row => row.roundMin <= Player.RankActRound) is not { } round) return default;
        var limits = periodNum switch
        {
            1 => round.rankTimeLimit1,
            2 => round.rankTimeLimit2,
            3 => round.rankTimeLimit3,
            4 => round.rankTimeLimit4,
            5 => round.rankTimeLimit5,
            6 => round.rankTimeLimit6,
            _ => [],
        };
        return limits is [var x, var y, ..] ? (x, y) : default;
    }

    /// <summary>The same list, the quickest first.</summary>
    public static List<RankData> GetSortRanking(List<RankData> ranking)
    {
        ranking.Sort(static (a, b) => a.ConsumeTime.CompareTo(b.ConsumeTime));
        return ranking;
    }

    /// <summary>Puts the player's time into the list, beside an earlier one, and notes his place.</summary>
    public static void AddPlayerRankToTop50(RankData playerRank)
    {
        var own = playerRank.Clone();           // the list keeps this time when the player is quicker another day
        var ranking = GetSortRanking([.. Player.RankDatas, own]);
        Player.RefreshRankDatas(ranking);
        Player.SetRankOrder(ranking.IndexOf(own) + 1);
    }

    /// <summary>Those among the first fifty who have finished by now: rivals do when the round is older than their time. The player's place follows.</summary>
    public static List<RankData> Finished()
    {
        int age = RoundSeconds;
        List<RankData> finished = [.. Player.RankDatas.Take(RankingRealCount).Where(entry => entry.ConsumeTime < age)];
        int own = finished.FindIndex(IsOwnTime);
        if (own >= 0 && own + 1 != Player.RankingOrder) Player.SetRankOrder(own + 1);
        return finished;
    }
}
