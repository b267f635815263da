using vettle;

/// <summary>What makers ask of the arsenal.</summary>
public static class ArsenalTools
{
    extension(TableData tables)
    {
        /// <summary>The first row that dresses a weapon up, if there is one.</summary>
        public WeaponDefine? GetSkinWeaponByOriginalId(int originalId) => tables.Weapon.Find(w => w.isCommon == 0 && w.originalId == originalId);

        /// <summary>Its number, or -1.</summary>
        public int GetSkinID(int originalId) => tables.GetSkinWeaponByOriginalId(originalId)?.id ?? -1;

        /// <summary>Every weapon of a type that isn't a dress, by its number.</summary>
        public List<int> GetTypeWeapons(Global.WeaponType type) => [.. tables.Weapon.Where(w => w.isCommon > 0 && w.weaponType == (int)type).Select(static w => w.id).Order()];
    }

    extension(WeaponLarge_DataInjection workshop)
    {
        /// <summary>A weapon of a list is the player's, and in use.</summary>
        public void UnlockGun(int list, int index)
        {
            int weapon = workshop.m_weaponLarge.weaponDataArray[list][index].id;
            Player.instance.SetWeaponOwn(weapon);
            Player.instance.SetWeaponInUse(weapon);
            workshop.m_weaponLarge.FastSwitching(list, index);
        }
    }
}
