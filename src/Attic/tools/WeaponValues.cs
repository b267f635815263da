/*
 * Reads the attributes of the weapon in use and gives each numbered slot a named getter. Getters
 * without a type go by the shared currentUseWeaponType, so set that before calling them; those
 * that take a type leave it alone. All of them need Player.instance.
 */
namespace vettle;

/// <summary>What the weapon in use adds to everything, by its steps. Shares are percent in the tables.</summary>
public static class WeaponValues
{
    /// <summary>Whose weapon it is: the rifle's, unless somebody says another.</summary>
    public static Global.WeaponType currentUseWeaponType { get; set; }

    /// <summary>
    /// Asks the player anew at each call, so a change of weapon shows in the next value.
    /// </summary>
    static int Value(int slot, Global.WeaponType type) => WeaponAttributeData.GetWeaponAttributeValue(Player.instance.GetWeaponInUse(type), slot);
    /// <summary>
    /// The float divisor keeps the fraction: 15 becomes 0.15, where whole numbers would give 0.
    /// </summary>
    static float Share(int slot) => WeaponAttributeData.GetScaling(slot) / 100f;

    extension(WeaponAttributeData)
    {
        public static int CurrentUseWeaponID => Player.instance.GetWeaponInUse(currentUseWeaponType);
        public static int GetScaling(int attributeID) => Value(attributeID, currentUseWeaponType);

        public static float GetScaling_WindResistance() => Share(1);
        public static float GetScaling_ScopeFOVMax() => Share(2);
        public static float GetScaling_ShotgunRangeRatio() => Share(3);
        public static float GetScaling_PhysicalIntervals() => Share(4);
        public static float GetScaling_Dollars() => Share(5);
        public static int GetWeiLi() => WeaponAttributeData.GetScaling(6);
        public static int GetWeiLi(Global.WeaponType weaponType) => Value(6, weaponType);
        public static int GetCrits() => WeaponAttributeData.GetScaling(7);
        public static float GetCriticalHit() => Share(8);
        public static float GetReloadSpeed() => Share(9);
        public static int GetTalentPoint() => WeaponAttributeData.GetScaling(10);
        public static float GetScaling_TalentPoint() => Share(11);
        public static int GetDollars() => WeaponAttributeData.GetScaling(12);
        public static float GetScaling_WeiLi() => Share(13);
        // Share knows only the current type, so the division is repeated here.
        public static float GetScaling_WeiLi(Global.WeaponType weaponType) => Value(13, weaponType) / 100f;
        public static int GetPhysicalStandardPlus() => WeaponAttributeData.GetScaling(14);
    }

    /// <summary>
    /// The share applies to the power alone and the flat bonus comes after it; the cast then drops
    /// the fraction. With power 101, 25 in slot 13 and 10 in slot 6, 126.25 + 10 gives 136.
    /// </summary>
    extension(CacheDataClass)
    {
        /// <summary>Power with all bonuses of the weapon in use for a type.</summary>
        public static int GetWeiLi(int power, Global.WeaponType weaponType) =>
            (int)((1 + WeaponAttributeData.GetScaling_WeiLi(weaponType)) * power + WeaponAttributeData.GetWeiLi(weaponType));
    }
}
