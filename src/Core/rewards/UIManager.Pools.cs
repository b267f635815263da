using vettle;
using vettle.data;

// What rewards are drawn from.
public static partial class UIManager
{
    /// <summary>The weapons that levels bring, by the level that each asks for.</summary>
    static readonly Dictionary<int, int> byLevel = new()
    {
        [10] = 11, [20] = 7, [60] = 2, [70] = 16, [100] = 25, [120] = 17, [150] = 22, [180] = 24, [200] = 32, [230] = 21, [260] = 29, [290] = 33,
        [320] = 34, [350] = 36, [380] = 30, [410] = 26, [440] = 39,
    };

    /// <summary>The same for every ten levels, from the first ten on; 0 where there is none.</summary>
    public static IReadOnlyList<int> rewardWeaponList { get; } = [.. Enumerable.Range(1, 47).Select(static ten => byLevel.GetValueOrDefault(10 * ten))];

    /// <summary>Weapons that cost nothing but spots, and how many.</summary>
    public static IReadOnlyDictionary<int, int> RewardWeaponDic { get; } = new Dictionary<int, int> { [31] = 5 };

    static TableData Tables => DataManager.Instance.csvData!;
    static Player Player => Player.instance;

    /// <summary>Gives the player every weapon that he has come far enough for.</summary>
    public static void GiveEarnedWeapons(int maxlevel)
    {
        foreach (var (level, weapon) in byLevel) if (maxlevel >= level && !Player.IsWeaponOwn(weapon)) Player.SetWeaponOwn(weapon);
    }

    /// <summary>A level brings it.</summary>
    public static bool IsNewSettleWeapon(int weaponId) => rewardWeaponList.Contains(weaponId);

    /// <summary>Spots bring it, and there still is such a weapon to be had.</summary>
    public static bool IsAdRewardWeapon(int weaponId) => RewardWeaponDic.ContainsKey(weaponId) && GetAdRewardWeaponList().Count > 0;

    public static List<int> GetAdRewardWeaponList() => [.. RewardWeaponDic.Keys.Where(static id => !Player.IsWeaponOwn(id))];
    public static int GetAdRewardUnlockCount(int weaponId) => RewardWeaponDic.GetValueOrDefault(weaponId);

    /// <summary>Weapons whose fragments can be drawn, in the order of the arsenal.</summary>
    public static List<WeaponDefine> GetLuckyDrawList() =>
    [
        .. Tables.Weapon.Where(static w => w.isCommon > 0 && Player.weapons.GetValueOrDefault(w.id) == WeaponState.Inactive &&
            Player.GetFragmentCounts(w.id) < w.rewardFragmentCount && !IsAdRewardWeapon(w.id) && !IsNewSettleWeapon(w.id)).OrderBy(static w => w.orderNum),
    ];

    /// <summary>Things of companions whose fragments can be drawn, in their order.</summary>
    public static List<MateEquipmentDefine> GetLuckyEquipmentDrawList() =>
        [.. Tables.MateEquipment.Where(static e => Player.GetEquipmentFragments(e.ID) < e.rewardFragmentCount).OrderBy(static e => e.orderNum)];

    /// <summary>What money among the prizes goes by: all that the highest level pays.</summary>
    public static float GetLuckyDrawDollars() =>
        Tables.GetLevelByID(Math.Max(QVCore.Core.Player.maxlevel, 1)) is { } level ? level.coinsStar1 + level.coinsStar2 + level.coinsStar3 : 0;

    /// <summary>The first companion with a skill whose things are all there; none when nobody has it.</summary>
    public static GameMateDefine? GetGameMateBySkillType(Global.MateSkillType type) => !ContrastTest.AddGameMate ? null :
        DataManager.Instance.csvData?.GameMate.Find(m => m.mateSkillType == (int)type && m.equipments.TrueForAll(Player.IsWhole));
}
