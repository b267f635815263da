using Engine;
using vettle;

// Weapons that cost nothing but little shows.
public static partial class UIManager
{
    /// <summary>What each show pays besides.</summary>
    public const int AdRewardDollars = 500;

    /// <summary>Seconds from one weapon until the next one begins.</summary>
    public const int AdRewardCD = 180;

    const int AdRewardCountDown = 10;           // from one show to the next
    const string SeenKey = Global.adRewardCount, EarnedKey = Global.adRewardTime;

    static readonly Dictionary<int, int> alone = new() { [31] = 5 }, all = new(alone) { [17] = 8, [36] = 10, [38] = 15 };

    static DateTime lastShow;

    /// <summary>The weapons, and how many shows each takes. Where weapons grow there is only one.</summary>
    public static IReadOnlyDictionary<int, int> RewardWeaponDic => ContrastTest.IsWeaponLevelUp ? alone : all;

    /// <summary>Some of them are still to be had.</summary>
    public static bool IsOpenAdRewardFun() => GetAdRewardWeaponList().Count > 0;

    /// <summary>Shows bring it.</summary>
    public static bool IsAdRewardWeapon(int weaponId) => RewardWeaponDic.ContainsKey(weaponId) && IsOpenAdRewardFun();

    /// <summary>Those that the player hasn't got. He earns the first one.</summary>
    public static List<int> GetAdRewardWeaponList() => [.. RewardWeaponDic.Keys.Where(static id => !Player.IsWeaponOwn(id))];

    public static int GetAdRewardUnlockCount(int weaponId) => RewardWeaponDic.GetValueOrDefault(weaponId);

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

    /// <summary>Seconds until there is another show.</summary>
    public static float AdRewardTime()
    {
        var now = Time.UtcNow;
        if (lastShow > now) lastShow = now;                 // somebody has put the clock back
        return MathF.Max(0, AdRewardCountDown - (float)(now - lastShow).TotalSeconds);
    }

    /// <summary>Whole seconds until the next weapon begins, after the one before.</summary>
    public static int NextAdRewardWeapon()
    {
        int earned = Settings.GetInt(EarnedKey), now = Utils.timestamp;
        if (earned <= 0) return 0;
        if (earned > now)
        {
            Log.Warning("The last weapon for shows was earned in the future; that counts as now.");
            Settings.Set(EarnedKey, earned = now);
        }
        if (now - earned >= AdRewardCD) Settings.Set(EarnedKey, earned = 0);
        return earned == 0 ? 0 : earned + AdRewardCD - now;
    }

    /// <summary>A show was seen: it pays, and brings a weapon nearer. Tells which one it has made the player's, or 0. All of that is one change.</summary>
    public static int CountAdReward()
    {
        int weapon = GetAdRewardWeaponList().FirstOrDefault(), seen = AdRewardCount + 1;
        bool isLast = weapon > 0 && seen >= GetAdRewardUnlockCount(weapon);
        Storage.Together(() =>
        {
            Player.SetDollars(Player.dollars + AdRewardDollars, "ad reward");
            Settings.Set(SeenKey, isLast ? 0 : seen);
            if (!isLast) return;
            Player.SetWeaponOwn(weapon);
            Settings.Set(EarnedKey, IsOpenAdRewardFun() ? Utils.timestamp : 0);
        });
        lastShow = Time.UtcNow;
        return isLast ? weapon : 0;
    }
}
