using Engine;
using QV.Util;
using vettle;

// The player's clock. It runs while he can shoot in a stage, and stands wherever else he is.
public sealed partial class RankingManager
{
    const string OnClock = "RANK_CLOCK";        // its seconds, noted one by one: who ends the game in the middle of a stage keeps them

    static readonly TimeSpan second = TimeSpan.FromSeconds(1);

    DateTime lastStep;
    TimeSpan part;                              // of a second that isn't full yet
    int stageBegan;

    /// <summary>What the last stage that was won has taken.</summary>
    public int StageSeconds { get; private set; }

    /// <summary>What the player's clock says; 0 while no trial runs.</summary>
    public static int TrialSeconds => !Player.IsStartCurRank ? 0 : IsFinished ? Player.MRankData?.ConsumeTime ?? 0 : Settings.GetInt(OnClock);

    /// <summary>
    /// Is told at each step of a stage whether the clock runs. Only a step that soon follows the last one counts: time in which the machine slept,
    /// or by which somebody has set its clock, was not played.
    /// </summary>
    public void Tick(bool runs)
    {
        var now = Time.UtcNow;
        var passed = now - lastStep;
        lastStep = now;
        if (!runs || passed < TimeSpan.Zero || passed > second) return;
        part += passed;
        if (part < second) return;
        part -= second;
        RunOn(1);
    }

    /// <summary>So many seconds of a stage were played.</summary>
    public static void RunOn(int seconds) => SetClock(Settings.GetInt(OnClock) + seconds);

    static void SetClock(int seconds) => Settings.Set(OnClock, seconds);

    /// <summary>Moves the start, as if he had played without a break until now.</summary>
    static void SkipBreaks() => Player.SetStartRankTime(Now - TrialSeconds);

    /// <summary>
    /// A save from the time when the clock ran day and night. Who is on his way goes on beside the quickest rival, if he hasn't been quicker. Who has
    /// finished keeps his place: until the next round, his rivals get no better.
    /// </summary>
    void TakeOver()
    {
        if (Settings.Has(OnClock)) return;
        if (!Player.RankDatas.Any(IsPlayer)) InitRankingData();
        else
        {
            foreach (var entry in Player.RankDatas) entry.RobotRefreshCount = int.MaxValue;
            Player.RefreshRankDatas(Player.RankDatas);
        }
        SetClock(Math.Min(Since(Player.StartRankTime), Player.RankDatas[0].ConsumeTime * Player.RankingLv / Stages));
    }
}
