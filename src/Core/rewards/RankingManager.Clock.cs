using Engine;
using vettle;

// The player's clock. It runs from his first try to his last win, day and night, whether he plays or not.
public sealed partial class RankingManager
{
    const string Played = "RANK_CLOCK";         // seconds, in a save from the time when the clock stood between two stages

    int stageBegan;

    /// <summary>What the last stage that was won has taken.</summary>
    public int StageSeconds { get; private set; }

    /// <summary>What the player's clock says; 0 while no trial runs.</summary>
    public static int TrialSeconds => !Player.IsStartCurRank ? 0 : IsFinished ? Player.MRankData?.ConsumeTime ?? 0 : Since(Player.StartRankTime);

    /// <summary>
    /// Who was on his way when clocks still stood goes on from what his one said, among new rivals. Who had finished keeps his place: until the next
    /// round, his rivals get no better.
    /// </summary>
    void TakeOver()
    {
        if (!Settings.Has(Played)) return;
        Player.SetStartRankTime(Now - Settings.GetInt(Played));
        Settings.Delete(Played);
        if (!Player.RankDatas.Any(IsPlayer)) InitRankingData();
        else
        {
            foreach (var entry in Player.RankDatas) entry.RobotRefreshCount = int.MaxValue;
            Player.RefreshRankDatas(Player.RankDatas);
        }
    }
}
