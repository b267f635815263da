using Engine;

namespace vettle;

/// <summary>A group of players and the features that it has.</summary>
public sealed record ContrastTestItem(int id, string name, int[] metas, int percent);

/// <summary>Which features this player has: a group is drawn once a version, and every switch asks whether the group has its number.</summary>
public static class ContrastTest
{
    public const int AD = 1, NO_RESISTANCE = 2, OVERWRITE_CFG = 3, CS_WEAPON_AWARD_10_90 = 4, LIMIT_BULLETS = 5, OPEN_WIND = 6, ADD_GAMEMATE = 7,
        OPEN_TREASURE_BOX = 8, ADD_DUNGEON_EXPEDITION = 9, WEAPON_AWARD_10_50 = 10, WEAPON_AWARD_10_100 = 12, LOTTERY_10 = 13, OPEN_RANKING = 14,
        No_Stab = 15, Original_Map = 16, Old_Banner = 17, WEAPON_LEVEL_UP = 18, WEAPON_AWARD_10_480 = 19, USE_LEVEL_ITEM = 20, OVERWRITE_V2 = 21,
        OPEN_COMBAT = 100, OPEN_SHOP = 101, OPEN_GIFTS = 102, OPEN_GUIDE = 103, CROWN_TARGET = 104, OPEN_CLASSIC = 105;

    /// <summary>The setting that says that the group was drawn at this start.</summary>
    public const string CONTRAST_NEW = "CONTRAST_NEW";

    internal static readonly ContrastTestItem[] _testGroupItems =
    [
        new(108, "VERSION_108", [AD, NO_RESISTANCE, OPEN_WIND, ADD_GAMEMATE, WEAPON_AWARD_10_480, WEAPON_LEVEL_UP, USE_LEVEL_ITEM], 100),
    ];

    /// <summary>What no group has and the start option "--on" opens: a word, a switch that it turns, which way, and whether it lies in the attic.</summary>
    static readonly (string Word, int Meta, bool IsOn, bool IsInAttic)[] words =
    [
        ("dungeon", ADD_DUNGEON_EXPEDITION, true, false), ("ranking", OPEN_RANKING, true, false), ("combat", OPEN_COMBAT, true, false),
        ("lottery", LOTTERY_10, true, true), ("backpack", WEAPON_LEVEL_UP, false, true), ("shop", OPEN_SHOP, true, true), ("gifts", OPEN_GIFTS, true, true),
        ("guide", OPEN_GUIDE, true, true), ("crowntarget", CROWN_TARGET, true, true),
        ("classic", OPEN_CLASSIC, true, true), ("classic", Original_Map, true, true), ("classic", No_Stab, true, true), ("classic", WEAPON_AWARD_10_100, true, true),
        ("classic", USE_LEVEL_ITEM, false, true),
    ];

    static readonly Dictionary<int, bool> turned = [];
    static int[]? _metas;

    /// <summary>The setting that keeps the group of this version.</summary>
    public static string CONTRAST_TEST_KEY => App.Version + "_contrast_test";

    // Off in every group; a script may turn them.
    public static bool fastShooting { get; set; }
    public static bool noSistance { get; set; }
    public static bool crossHairShoot { get; set; }
    public static bool touchScreenShoot { get; set; }
    public static bool touchBtnShoot { get; set; }
    public static bool hengTouchBtnShoot { get; set; }
    public static bool persistentBanner { get; set; }
    public static bool IsRemoveCurrency { get; set; }       // all pieces of a weapon are the weapon, and nobody has to buy it

    public static bool overwriteCfg => Has(OVERWRITE_CFG);
    public static bool OpenWind => Has(OPEN_WIND);
    public static bool AddGameMate => Has(ADD_GAMEMATE);
    public static bool openTreasureBox => AddGameMate;      // the boxes come with the companions
    public static bool AddDungeonExpedition => Has(ADD_DUNGEON_EXPEDITION);
    public static bool weaponAwardIn10_50 => Has(WEAPON_AWARD_10_50);
    public static bool weaponAwardIn10_100 => Has(WEAPON_AWARD_10_100);
    public static bool weaponAwardIn10_480 => Has(WEAPON_AWARD_10_480);
    public static bool AddLottery10 => Has(LOTTERY_10);
    public static bool IsOpenRanking => Has(OPEN_RANKING);
    public static bool IsOpenCombat => Has(OPEN_COMBAT);
    public static bool IsOpenShop => Has(OPEN_SHOP);
    public static bool IsOpenGifts => Has(OPEN_GIFTS);
    public static bool IsOpenGuide => Has(OPEN_GUIDE);
    public static bool IsOpenClassic => Has(OPEN_CLASSIC);
    public static bool IsNoStab => Has(No_Stab);
    public static bool IsOriginalMap => Has(Original_Map);
    public static bool IsWeaponLevelUp => Has(WEAPON_LEVEL_UP);
    public static bool IsUseLevelItem => Has(USE_LEVEL_ITEM);
    public static bool IsV2 => Has(OVERWRITE_V2);

    /// <summary>False while no group is applied.</summary>
    public static bool Has(int meta) => _metas != null && (turned.TryGetValue(meta, out bool isOn) ? isOn : _metas.Contains(meta));

    /// <summary>Turns a switch for this run, whatever the group has.</summary>
    public static void Turn(int meta, bool isOn) => turned[meta] = isOn;

    public static IEnumerable<string> Words => words.Select(static w => w.Word).Distinct();

    /// <summary>Somebody has asked for something that lies there.</summary>
    public static bool IsAtticWanted { get; private set; }

    /// <summary>Opens features for this run, by their words with commas between them. Answers the first word that doesn't exist, and opens nothing then.</summary>
    public static string? Open(string names)
    {
        string[] wanted = names.Split(',');
        if (Array.Find(wanted, static w => !Words.Contains(w)) is { } unknown) return unknown;
        foreach (var (_, meta, isOn, isInAttic) in words.Where(w => wanted.Contains(w.Word)))
        {
            Turn(meta, isOn);
            IsAtticWanted |= isInAttic;
        }
        return null;
    }

    public static bool ValidateGroupId(int groupId) => Array.Exists(_testGroupItems, g => g.id == groupId);

    /// <summary>Draws a group by the groups' shares.</summary>
    public static int RandomGroupId()
    {
        int r = Chance.Below(100);
        foreach (var group in _testGroupItems) if ((r -= group.percent) <= 0) return group.id;
        return _testGroupItems[^1].id;
    }

    /// <summary>Applies a group at once; false when there is none of that number, and then every switch stays off.</summary>
    public static bool Apply(int testGroupId)
    {
        _metas = Array.Find(_testGroupItems, g => g.id == testGroupId)?.metas;
        if (_metas == null) Log.Error($"Unknow constrast test group id:{testGroupId}");
        return _metas != null;
    }
}
