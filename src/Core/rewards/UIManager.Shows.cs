using Engine;
using vettle;

// Weapons that cost nothing but little shows.
public static partial class UIManager
{
    /// <summary>What each show pays besides.</summary>
    public const int AdRewardDollars = 500;

    /// <summary>Seconds from one weapon until the next one begins.</summary>
    public const int AdRewardCD = 180;

    const int AdRewardCountDown = 600;          // from one show to the next, if no level is played between them
    const string SeenKey = Global.adRewardCount, EarnedKey = Global.adRewardTime, LastKey = "AD_REWARD_LAST", PiecesKey = "AD_REWARD_PIECES";

    static readonly Dictionary<int, int> alone = new() { [31] = 5 }, all = new(alone) { [17] = 8, [36] = 10, [38] = 15 };

    /// <summary>The weapons, and how many shows each takes. Where weapons grow there is only one.</summary>
    public static IReadOnlyDictionary<int, int> RewardWeaponDic => ContrastTest.IsWeaponLevelUp ? alone : all;

    /// <summary>Some of them are still to be had. Nobody shoots for pieces of what the next treasure box brings whole.</summary>
    public static bool IsOpenAdRewardFun() =>
        GetAdRewardWeaponList() is [var next, ..] && !(TreaseureManager.IsThere && TreaseureManager.GetFirstTreasure()?.gunID == next);

    /// <summary>Shows bring it.</summary>
    public static bool IsAdRewardWeapon(int weaponId) => RewardWeaponDic.ContainsKey(weaponId) && IsOpenAdRewardFun();

    /// <summary>Those that the player hasn't got. He earns the first one.</summary>
    public static List<int> GetAdRewardWeaponList() => [.. RewardWeaponDic.Keys.Where(static id => !Player.IsWeaponOwn(id))];

    public static int GetAdRewardUnlockCount(int weaponId) => RewardWeaponDic.GetValueOrDefault(weaponId);

    /// <summary>How many of a weapon's pieces each show brings. The last one brings all that are missing.</summary>
    public static int AdRewardPieces(int weaponId) => Tables.GetWeaponByid(weaponId)!.maxFragmentCount / GetAdRewardUnlockCount(weaponId);

    /// <summary>Shows that he has seen for it.</summary>
    public static int AdRewardCount
    {
        get
        {
            int stored = Settings.GetInt(SeenKey), seen = Math.Clamp(stored, 0, RewardWeaponDic.Values.Max());
            if (seen != stored) Log.Once($"{stored} shows for a weapon count as {seen}.");
            return seen;
        }
    }

    /// <summary>Seconds until there is another show. It comes earlier when a level is played.</summary>
    public static float AdRewardTime() => SecondsLeft(LastKey, AdRewardCountDown);

    /// <summary>When the next show comes, in words; none: now. A level brings it, and time does for who has no heart left to play one.</summary>
    public static string? ShowComes => NextAdRewardWeapon() is > 0 and var pause ? Utils.ParseTimeSeconds(pause, hasSecond: true)
        : (int)AdRewardTime() is not (> 0 and var left) ? null
        : PhysicalContrl.physicalVaule > 0 ? Words.Of("New ducks after a level") : $"{left / 60:00}:{left % 60:00}";

    /// <summary>A level was won or lost, whichever: the troupe is ready for the next show.</summary>
    public static void EndAdRewardTime()
    {
        if (Settings.GetInt(LastKey) != 0) Settings.Set(LastKey, 0);
    }

    /// <summary>Whole seconds until the next weapon begins, after the one before.</summary>
    public static int NextAdRewardWeapon() => SecondsLeft(EarnedKey, AdRewardCD);

    /// <summary>What is left of a pause that began at a stored time. When it is over, nothing is stored.</summary>
    static int SecondsLeft(string key, int pause)
    {
        int began = Settings.GetInt(key), now = Utils.timestamp;
        if (began <= 0) return 0;
        if (began > now)
        {
            Log.Warning("A pause between shows began in the future; that counts as now.");
            Settings.Set(key, began = now);
        }
        if (now - began >= pause) Settings.Set(key, began = 0);
        return began == 0 ? 0 : began + pause - now;
    }

    /// <summary>A show was seen: it pays, and brings pieces of a weapon. Tells which one it has made the player's, or 0. All of that is one change.</summary>
    public static int CountAdReward()
    {
        int weapon = GetAdRewardWeaponList().FirstOrDefault(), seen = AdRewardCount + 1;
        bool isWhole = false;
        Storage.Together(() =>
        {
            Player.SetDollars(Player.dollars + AdRewardDollars, "ad reward");
            isWhole = weapon > 0 && AddPiecesOfShows(weapon, seen, 1);
            Settings.Set(SeenKey, isWhole ? 0 : seen);
            Settings.Set(LastKey, Utils.timestamp);
            Settings.Set(PiecesKey, 1);
            if (isWhole) Settings.Set(EarnedKey, IsOpenAdRewardFun() ? Utils.timestamp : 0);
        });
        return isWhole ? weapon : 0;
    }

    static bool AddPiecesOfShows(int weapon, int seen, int shows)
    {
        int missing = Tables.GetWeaponByid(weapon)!.maxFragmentCount - Player.GetFragmentCounts(weapon);
        return Player.AddFragments(weapon, seen >= GetAdRewardUnlockCount(weapon) ? missing : shows * AdRewardPieces(weapon));
    }

    /// <summary>Shows brought no pieces once. Those that he has seen bring theirs now.</summary>
    public static void BringPiecesOfOldShows()
    {
        if (Settings.Has(PiecesKey)) return;
        Settings.Set(PiecesKey, 1);
        if (GetAdRewardWeaponList() is [var weapon, ..] && AdRewardCount is > 0 and var seen && AddPiecesOfShows(weapon, seen, seen)) Settings.Set(SeenKey, 0);
    }
}
