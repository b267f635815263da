using QV.Data;

namespace vettle;

/// <summary>Events that tell how far the player has come.</summary>
public static class LevelEvents
{
    static readonly RewardedAdType[] onlyEarned =
        [RewardedAdType.DungeonBullet, RewardedAdType.GetGold, RewardedAdType.MainGetGold, RewardedAdType.CS_RELIVE, RewardedAdType.CS_DOUBLE_GOLD, RewardedAdType.CS_LEVELUP];

    extension(GMSExt)
    {
        public static void LogLevelEnd(int level, bool success)
        {
            if (!success) GMSExt.LogEvent($"lvl_{GMSExt.FormatLevel(level)}_failed", ("maxLevelID", PlayerProxy.Now.maxlevel), GMSExt.Group);
            GMSExt.LogEvent("EventLevelEnd", ("Success", success), ("Level", GMSExt.FormatLevel(level)));
        }

        /// <summary>A show was asked for, and seen or not. What helps in the level itself counts as one that interrupts, and is noted there; daily coins aren't.</summary>
        public static void LogRewardedAd(RewardedAdType type, bool isEarned)
        {
            if (type is RewardedAdType.Roller or RewardedAdType.DailyGold || !isEarned && onlyEarned.Contains(type)) return;
            (string, object) level = ("LEVEL", Global.currLevel);
            GMSExt.LogEvent("EVT_REWARDEDAD_SUCCESS", GMSExt.Group, ("TYPE", type), level);
            GMSExt.LogEvent($"EVT_RWD_{type}", GMSExt.Group, level);
        }
    }
}
