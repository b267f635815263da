using vettle;
using vettle.data;

// What rewards are drawn from.
public static partial class UIManager
{
    /// <summary>Up to this level a box offers no show.</summary>
    public const int boxRewardAdOpenLV = 13;

    /// <summary>The weapons that levels bring.</summary>
    static IEnumerable<WeaponDefine> Gifts => Tables.Weapon.Where(static w => w.unlockLevel > 0 && Tables.IsGift(w));

    /// <summary>The same for every ten levels, from the first ten on; 0 where there is none.</summary>
    public static IReadOnlyList<int> rewardWeaponList
    {
        get
        {
            int[] list = new int[47];
            foreach (var gift in Gifts) list[gift.unlockLevel / 10 - 1] = gift.id;
            return list;
        }
    }

    static TableData Tables => DataManager.Instance.csvData!;
    static Player Player => Player.instance;

    /// <summary>Gives the player every weapon that he has come far enough for.</summary>
    public static void GiveEarnedWeapons(int maxlevel)
    {
        foreach (var gift in Gifts) if (maxlevel >= gift.unlockLevel && !Player.IsWeaponOwn(gift.id)) Player.SetWeaponOwn(gift.id);
    }

    /// <summary>A level brings it.</summary>
    public static bool IsNewSettleWeapon(int weaponId) => Gifts.Any(w => w.id == weaponId);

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
