using Engine;

namespace vettle;

public enum InterstitialAdType { ROLLER, IN_BATTLE, LEVEL_END, APP_FOUCS, LEVEL_BEGIN, OpenAPP }

public enum RewardedAdType
{
    REWARD_BOX, SLOT_MACHINE, AD_2_WEAPON, BAG, STORE, CHAPTER_CD_PARACHUTE, REVIVE, HP, UnlimitFirePower, DungeonBullet, Lottry10AD, Lottry3AD,
    Ranking_Power, DoubleReward, Dungeon_Power, GetGold, DungonPower, DungonBullets, MainGetGold, LevelItem, CS_RELIVE, CS_DOUBLE_GOLD, CS_LEVELUP,
    Roller,
    DailyGold = -1,                             // noted by nobody
}

/// <summary>Notes what players do, in a file of their own folder that is sent to nobody.</summary>
public static partial class GMSExt
{
    /// <summary>Battles of the night shift are noted with numbers behind this one.</summary>
    public const int BeforeNights = 20000;

    const string FileName = "events.log";
    const int MostBytes = 1 << 20;              // then it begins anew

    /// <summary>The player has just seen a spot of his own will, so the next one that would interrupt is left out.</summary>
    public static bool IsSkipNextINTER_Ad { get; set; }

    /// <summary>The player's group, of which some events tell.</summary>
    internal static (string, object) Group => ("groupID", Settings.GetInt(ContrastTest.CONTRAST_TEST_KEY));

    /// <summary>Levels are sorted by their text.</summary>
    internal static string FormatLevel(int level) => $"{level:00000}";

    // ---------------------------------------------------------------- levels

    public static void LogFirstLogin() => LogEvent("FIRST_LOGIN");

    public static void LogLevelStart(int level)
    {
        LogEvent("EventLevelStart", ("Level", FormatLevel(level)));
        LogEvent($"lvl_{FormatLevel(level)}_enter", Group);
    }

    /// <summary>The player has won a level that he had never won, and none beyond it.</summary>
    public static void LogLevel(int level) => LogEvent("LogLevel", ("Level", FormatLevel(level)));

    /// <summary>The player wants a level once more.</summary>
    public static void LogLevelReplay(int level) => LogEvent("lvl_Replay", ("LEVEL", FormatLevel(level)));

    /// <summary>The way into a level from its card, from a plain one, and from the path to the next one.</summary>
    public static void LogClickRollerStartButton(int level) => LogEvent($"LogClickRollerStartButton_{level}");
    public static void LogClickNoUpStartButton(int level) => LogEvent($"LogClickNoUpStartButton_{level}");
    public static void LogClickBreakMainUI(int level) => LogEvent($"LogClickBreakMainUI_{level}");

    public static void LogReview(int level, bool goahead) => LogEvent("EVT_REVIEW_GAME", ("LEVEL", level), ("GO_AHEADID", goahead));

    // ---------------------------------------------------------------- what players have

    public static void LogWeaponUse(int weaponId) => LogEvent("EVT_WEAPON_USE", ("WEAPON_ID", weaponId));
    public static void LogWeaponPurchase(int weaponId) => LogEvent("EVT_WEAPON_PURCHASE", ("WEAPON_ID", weaponId));

    /// <summary>Part of a weapon has reached a level, counted from 1.</summary>
    public static void OnWeaponPowerup(int weaponID, int count) => LogEvent($"Weapon_{weaponID}_get", ("parameter", $"enhance_{count}"));

    public static void OnMateFunctionUnlock() => LogEvent("EVT_MATE_FUNCTION_UNLOCK");
    public static void OnEnterMatePanel() => LogEvent("EVT_ENTER_MATE_PANEL");
    public static void OnMateUnlock(int mateId) => LogEvent("EVT_MATE_UNLOCK", ("MATE_ID", mateId));
    public static void OnMateEquiped(int mateId) => LogEvent("EVT_MATE_EQUIPED", ("MATE_ID", mateId));

    public static void OnRandomLevelItemReward(int itemID) => LogEvent("EVT_RANDOM_LEVEL_ITEM_REWARD", ("itemID", itemID));
    public static void OnConsumeLevelItem(int itemID, int levelID) => LogEvent($"EVT_CONSUME_LEVEL_ITEM_{itemID}", ("levelID", levelID));

    /// <summary>He goes into a level and has none of its items, or takes none along.</summary>
    public static void OnNoItemEnterLevel(int levelID) => LogEvent("EVT_NOITEM_ENTER_LEVEL", ("levelID", levelID));
    public static void OnUnuseItemEnterLevel(int levelID) => LogEvent("EVT_UNUSE_ITEM_ENTER_LEVEL", ("levelID", levelID));

    // ---------------------------------------------------------------- the lottery

    public static void OnLottery10Unlock() => LogEvent("EVT_LOTTERY10_UNLOCK");
    public static void OnEnterLottery10(int level) => LogEvent("EVT_ENTER_LOTTERY10", ("level", level));
    public static void OnLottery3() => LogEvent("EVT_LOTTERY_3");
    public static void OnLottery10() => LogEvent("EVT_LOTTERY_10");
    public static void OnLottery() => LogEvent("EVT_LOTTERY_ALL");

    // ---------------------------------------------------------------- little shows

    public static void LogInterstitialAd(InterstitialAdType type)
    {
        LogEvent("EVT_INT_AD", Group, ("TYPE", type));
        LogEvent($"EVT_INT_{type}", Group);
    }

    public static void LogRewardBoxOpen() => LogEvent("EVT_REWARDBOX_OPEN");
    public static void LogSlotMachineOpen() => LogEvent("EVT_SLOTMACHINE_OPEN");
    public static void LogRewardBoxAdRequest() => LogEvent("EVT_REWARDBOX_REQUEST");
    public static void LogSlotMachineAdRequest() => LogEvent("LogSlotMachineAdRequest");

    /// <summary>He looks at what an item costs him, and then pays it.</summary>
    public static void OnOpenLevelItemViewAD(int itemID, int levelID) => LogEvent($"EVT_OPEN_LEVEL_ITEM_VIEWAD_{itemID}", ("levelID", levelID));
    public static void OnWatchLevelItemAD(int itemID, int levelID) => LogEvent($"EVT_WATCH_LEVEL_ITEM_AD_{itemID}", ("levelID", levelID));

    public static void LogAd2Weapon(int weaponId, int currAdIdx, int adTotal) =>
        LogEvent("EVT_AD_2_WEAPON", ("WEAPONID", weaponId), ("CURR", currAdIdx), ("TOTAL", adTotal));

    /// <summary>He sees the gold, and takes some: how often he has done so today.</summary>
    public static void OnEnterADGetGold() => LogEvent("Enter_ADGetGold");
    public static void OnClickFreeGold(int count) => LogEvent("Click_FreeGold", ("count", count));
    public static void OnClickAdGold(int count) => LogEvent("Click_AdGold", ("count", count));

    /// <summary>How often he has taken gold on a day that is over.</summary>
    public static void OnClickFreeGoldByDay(string timeData, int count) => LogEvent("DayCount_FreeGold", ("time", timeData), ("count", count));
    public static void OnClickADGoldByDay(string timeData, int count) => LogEvent("DayCount_ADGold", ("time", timeData), ("count", count));

    // ---------------------------------------------------------------- the file

    /// <summary>Adds a line with the time, the name and the values.</summary>
    public static void LogEvent(string name, params ReadOnlySpan<(string Key, object Value)> values)
    {
        if (DeviceInfo.PersistRootPath == "") return;
        string line = $"{Time.UtcNow:s} {name}";
        foreach (var (key, value) in values) line += $" {key}={value}";
        var file = new FileInfo(DeviceInfo.PersisitFullPath(FileName));
        try
        {
            if (file.LinkTarget != null || file is { Exists: true, Length: > MostBytes }) file.Delete();
            File.AppendAllText(file.FullName, line + "\n");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { Log.Once($"Events are not noted: {e.Message}"); }
    }
}
