/*
 * Keeps the state of an expedition in the player's save: map, round, cells, gun factories,
 * weapons, spent bullets and counters. The methods work directly on the shared _info message, and
 * a change goes to the file through SaveInfo, which writes the whole save again. DungonBullets has
 * two roles: its values count spent bullets, and its keys are the weapons taken along. Resetting,
 * syncing and clearing differ in which of the two they touch.
 */
using Google.Protobuf.Collections;

namespace vettle;

/// <summary>Where the expedition stands. Its rules are elsewhere.</summary>
public sealed partial class Player
{
    public int GetDungonMapID() => _info.DungonMapID;
    public void SetDungonMapID(int id) { _info.DungonMapID = id; SaveInfo(); }
    public int GetDungonRound() => _info.DungonRound;
    public void SetDungonRound(int round) { _info.DungonRound = round; SaveInfo(); }
    public int GetDungonRefreshTime() => _info.DungonRefreshTime;
    public void SetDungonRefreshTime(int time) { _info.DungonRefreshTime = time; SaveInfo(); }

    // ---------------------------------------------------------------- cells

    /// <summary>The cell that the player stands on; everybody begins on the first.</summary>
    public int GetDungonStandInfoID() => _info.DungonStandInfoID == 0 ? 1 : _info.DungonStandInfoID;
    /// <summary>
    /// Storing 0 puts the player on cell 1, because the getter reads 0 as 1.
    /// </summary>
    public void SetDungonStandInfoID(int cell) { _info.DungonStandInfoID = cell; SaveInfo(); }
    public int GetLastDungonLevelCellInfoID() => _info.LastDungonLevelCellInfoID;
    public void SetLastDungonLevelCellInfoID(int cell) { _info.LastDungonLevelCellInfoID = cell; SaveInfo(); }

    /// <summary>
    /// This is the stored list itself, not a copy: a change made through it reaches the file only
    /// with the next SaveInfo.
    /// </summary>
    public RepeatedField<int> GetDungonPassedCells() => _info.DungonPassedCells;
    /// <summary>
    /// Adds one cell to those already passed; it doesn't replace the list.
    /// </summary>
    public void SetDungonPassedCells(int cell) => AddCell(_info.DungonPassedCells, cell);
    public void ClearDungonPassedCells() { _info.DungonPassedCells.Clear(); SaveInfo(); }
    public RepeatedField<int> GetDungonBrokenCells() => _info.DungonBrokenCells;
    public void SetDungonBrokenCells(int cell) => AddCell(_info.DungonBrokenCells, cell);
    public void ClearDungonBrokenCells() { _info.DungonBrokenCells.Clear(); SaveInfo(); }

    /// <summary>
    /// Keeps each cell once, in the order of its first arrival: 4, 7, 4 leaves 4, 7. It saves even
    /// when nothing was added.
    /// </summary>
    void AddCell(RepeatedField<int> cells, int cell)
    {
        if (!cells.Contains(cell)) cells.Add(cell);
        SaveInfo();
    }

    /// <summary>What a gun factory holds, as its screen wrote it.</summary>
    public string GetGunFactoryContents(int cell) => _info.GunFactorys.GetValueOrDefault(cell, "");
    public void SetGunFactoryContents(int cell, string text) { _info.GunFactorys[cell] = text; SaveInfo(); }

    /// <summary>
    /// The entry is blanked and its key stays. A cell without an entry gets none, and nothing is
    /// saved.
    /// </summary>
    public void ClearGunFactoryContents(int cell)
    {
        if (_info.GunFactorys.ContainsKey(cell)) SetGunFactoryContents(cell, "");
    }

    // ---------------------------------------------------------------- weapons

    /// <summary>The weapon taken along: a rifle, or for every other type the shotgun.</summary>
    public int GetDungonUsedWeapon(Global.WeaponType weaponType) =>
        weaponType == Global.WeaponType.Riflt ? _info.DungonUsedSniper : _info.DungonUsedShootgun;

    /// <summary>
    /// A type other than these two changes neither field, although the getter answers such a type
    /// with the shotgun.
    /// </summary>
    public void SetDungonUsedWeapon(Global.WeaponType weaponType, int weaponId)
    {
        if (weaponType == Global.WeaponType.Riflt) _info.DungonUsedSniper = weaponId;
        if (weaponType == Global.WeaponType.Shotgun) _info.DungonUsedShootgun = weaponId;
        SaveInfo();
    }

    public void ResetDungonUsedGun()
    {
        (_info.DungonUsedSniper, _info.DungonUsedShootgun) = (Arsenal.FirstRifle, Arsenal.FirstShotgun);
        SaveInfo();
    }

    /// <summary>Bullets that each weapon has spent.</summary>
    public MapField<int, int> GetDungonBullets() => _info.DungonBullets;
    public int GetDungonBullet(int weaponId) => _info.DungonBullets.GetValueOrDefault(weaponId);
    /// <summary>
    /// Replaces the count with a total, it doesn't add. A weapon without an entry gets one and so
    /// counts as taken along.
    /// </summary>
    public void SetDungonBullet(int weaponId, int spent) { _info.DungonBullets[weaponId] = spent; SaveInfo(); }

    /// <summary>Full magazines for the weapons that the player has now, and no others.</summary>
    public void ResetDungonBullet()
    {
        // Must come before the sync, which leaves existing counts alone. It also drops weapons
        // that are no longer owned.
        _info.DungonBullets.Clear();
        SyncDungonOwnGun();
    }

    /// <summary>Takes along what the player got meanwhile.</summary>
    public void SyncDungonOwnGun()
    {
        // Weapons also lists those not owned, hence the check. TryAdd keeps what was spent: with 4
        // spent for weapon 1 and weapon 2 newly owned, the result is 4 and 0.
        foreach (int weapon in _info.Weapons.Keys) if (IsWeaponOwn(weapon)) _info.DungonBullets.TryAdd(weapon, 0);
        SaveInfo();
    }

    /// <summary>Full magazines for all weapons taken along.</summary>
    public void ClearDungonOwnGun()
    {
        // The keys are copied so that the loop doesn't walk the map it writes to. No weapon is
        // added or dropped here.
        foreach (int weapon in _info.DungonBullets.Keys.ToArray()) _info.DungonBullets[weapon] = 0;
        SaveInfo();
    }

    // ---------------------------------------------------------------- counters of the run

    public int DungonAdCount => _info.DungonAdCount;
    public void SetDungonAdCount(int count) { _info.DungonAdCount = count; SaveInfo(); }
    public void ClearDungonAdCount() => SetDungonAdCount(0);
    public int GetDungonCostSniperBulletCount() => _info.DungonCostSniperBulletCount;
    /// <summary>
    /// Counts one round per call, apart from DungonBullets: resetting the magazines leaves this
    /// number as it is.
    /// </summary>
    public void AddDungonCostSniperBulletCount() { _info.DungonCostSniperBulletCount++; SaveInfo(); }
    public void ClearDungonCostSniperBulletCount() { _info.DungonCostSniperBulletCount = 0; SaveInfo(); }
    public int GetDungonCostShootgunBulletCount() => _info.DungonCostShootgunBulletCount;
    public void AddDungonCostShootgunBulletCount() { _info.DungonCostShootgunBulletCount++; SaveInfo(); }
    public void ClearDungonCostShootgunBulletCount() { _info.DungonCostShootgunBulletCount = 0; SaveInfo(); }
}
