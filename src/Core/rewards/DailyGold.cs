using Engine;
using Tool;
using vettle;

/// <summary>Coins that a player can have without a level, some times a day: a heap at once, and a larger one for a little show.</summary>
public static class DailyGold
{
    /// <summary>How many times the small heap the large one is.</summary>
    public const int WithSpot = 4;

    /// <summary>The small heap is as much as the highest level pays; 0 where that has no row, and then there is none.</summary>
    public static int Amount => DataManager.Instance.csvData?.GetLevelByID(QVCore.Core.Player.maxlevel)?.AllCoins ?? 0;

    public static int TakenToday(DayKey key) => DayTool.dayPlayCountArray[key] - Player.instance.GetAdsDayUse(key);

    /// <summary>Seconds until a heap can be taken again; 0 for now. A new day brings all of them back.</summary>
    public static int SecondsLeft(DayKey key)
    {
        var player = Player.instance;
        player.ResetAdDayCount();
        int day = Math.Max(1, QV.Util.Utils.GetRemainingTimeOfTheDay());
        if (player.GetAdsDayUse(key) <= 0) return day;
        var pauses = DayTool.spaceTimeArray[key];
        int passed = Utils.timestamp - Math.Max(0, player.GetAdsDayTime(key)) + 1;       // with the second that has begun
        return Math.Clamp(pauses[Math.Clamp(TakenToday(key) - 1, 0, pauses.Length - 1)] - passed, 0, day);
    }

    /// <summary>Puts a heap aside for the player and counts it, as one change.</summary>
    public static void Take(DayKey key, int coins) => Storage.Together(() =>
    {
        UIManager.TempCoins += coins;
        Player.instance.UseAds(key, Utils.timestamp);
    });
}
