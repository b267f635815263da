using vettle;
using vettle.data;

// What rewards are drawn from.
public static partial class UIManager
{
    /// <summary>Up to this level a box offers no show.</summary>
    public const int boxRewardAdOpenLV = Openings.BoxShows;

    const int Ten = 10, AllLevels = 480;

    // What levels bring in other groups, ten by ten: up to level 100 or 50, and up to 60.
    static readonly int[] early = [11, 14, 27, 7, 16, 2, 28, 22, 25, 37], first = [11, 14, 16, 2, 28, 22];

    /// <summary>The weapons that levels bring by their rows.</summary>
    static IEnumerable<WeaponDefine> Gifts => Tables.Weapon.Where(static w => w.unlockLevel > 0 && Tables.IsGift(w));

    /// <summary>Up to this level each ten may end with a weapon. Each group's list is known by it.</summary>
    public static int maxWeaponRewardLV =>
        ContrastTest.weaponAwardIn10_100 ? 100 : ContrastTest.weaponAwardIn10_50 ? 50 : ContrastTest.weaponAwardIn10_480 ? AllLevels : 60;

    /// <summary>The weapon for every ten levels, from the first ten on; 0 where there is none.</summary>
    public static IReadOnlyList<int> rewardWeaponList => WeaponsUpTo(maxWeaponRewardLV);

    /// <summary>The list that ends with a level. Weapons that no wall has a place for any more make room for boxes.</summary>
    public static int[] WeaponsUpTo(int last)
    {
        if (last != AllLevels) return [.. (last == 60 ? first : early.Take(last / Ten)).Select(static id => Tables.GetWeaponByid(id) is { isCommon: 1 } ? id : 0)];
        int[] list = new int[AllLevels / Ten - 1];
        foreach (var gift in Gifts) list[gift.unlockLevel / Ten - 1] = gift.id;
        return list;
    }

    /// <summary>The level that brings a weapon, or from which on it is for sale.</summary>
    public static int LevelOf(WeaponDefine weapon) =>
        Array.IndexOf(WeaponsUpTo(maxWeaponRewardLV), weapon.id) is >= 0 and var ten ? (ten + 1) * Ten : weapon.unlockLevel;

    static TableData Tables => TableData.Now;
    static Player Player => Player.instance;

    /// <summary>Gives the player every weapon that he has come far enough for.</summary>
    public static void GiveEarnedWeapons(int maxlevel)
    {
        foreach (int weapon in rewardWeaponList.Take(maxlevel / Ten)) if (weapon > 0 && !Player.IsWeaponOwn(weapon)) Player.SetWeaponOwn(weapon);
        SellOthers(maxlevel);
    }

    /// <summary>What no level of his group brings can be bought where another group gets it.</summary>
    public static void SellOthers(int maxlevel)
    {
        foreach (var gift in Gifts)
            if (maxlevel >= gift.unlockLevel && Player.weapons.GetValueOrDefault(gift.id) == WeaponState.Inactive && !IsNewSettleWeapon(gift.id)) Player.SetWeaponInStock(gift.id);
    }

    /// <summary>A level brings it.</summary>
    public static bool IsNewSettleWeapon(int weaponId) => rewardWeaponList.Contains(weaponId);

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
        Tables.GetLevelByID(Math.Max(QVCore.Core.Player.maxlevel, 1))?.AllCoins ?? 0;
}
