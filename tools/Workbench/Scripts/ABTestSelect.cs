using Engine;
using vettle;

/// <summary>Gives a player at once what takes others weeks, for scripts that begin there.</summary>
public static class ABTestSelect
{
    static TableData Tables => TableData.Now;

    /// <summary>All weapons are his, those of the night shift and those that are gone from the shop among them.</summary>
    public static void GetAllWeapon() => Storage.Together(() =>
    {
        foreach (var weapon in Tables.Weapon) if (weapon.isCommon > 0) Player.instance.SetWeaponOwn(weapon.id);
    });

    /// <summary>A friend has all her things; with -1 all friends have.</summary>
    public static void UnLockMate(int mateId) => Storage.Together(() =>
    {
        foreach (var mate in Tables.GameMate)
            if (mateId == -1 || mate.ID == mateId)
                foreach (int piece in mate.equipments) UnLockEquip(piece, Tables.GetMateEquipmentByID(piece)?.maxFragmentCount ?? 0);
    });

    /// <summary>So many fragments more of one thing; none of one that doesn't exist.</summary>
    public static void UnLockEquip(int equipId, int count) => Player.instance.AddEquipmentFragments(equipId, count);
}
