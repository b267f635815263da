using Engine;
using Google.Protobuf.Collections;
using vettle.data;

namespace vettle;

/// <summary>Weapons, their ammunition and their fragments.</summary>
public sealed partial class Player
{
    /// <summary>Every weapon that is or was in the game, and whether the player has it.</summary>
    public MapField<int, WeaponState> weapons => _info.Weapons;

    // ---------------------------------------------------------------- in use

    /// <summary>The weapon in use for a type, or -1.</summary>
    public int GetWeaponInUse(Global.WeaponType weaponType) =>
        _info.WeaponsInUse.TryGetValue((int)weaponType, out int weapon) ? weapon : -1;

    public int GetWeaponInUseCS => GetWeaponInUse(Global.WeaponType.Machinegun);

    public bool IsWeaponInUse(int weaponId) => _info.WeaponsInUse.Values.Contains(weaponId);

    /// <summary>Takes a weapon in use for its own type; none changes nothing.</summary>
    public void SetWeaponInUse(int weaponId)
    {
        if (Tables.GetWeaponByid(weaponId) is not { } weapon) return;
        _info.WeaponsInUse[weapon.weaponType] = weaponId;
        SaveInfo();
    }

    /// <summary>Gives a player who has none the first weapon of a type, and answers which; -1 when there is no such type.</summary>
    public int SetDefaultWeaponDirectly(Global.WeaponType weaponType)
    {
        int weapon = Tables.Weapon.Find(w => w.weaponType == (int)weaponType)?.id ?? -1;
        if (weapon != -1)
        {
            SetWeaponOwn(weapon);
            SetWeaponInUse(weapon);
        }
        Log.Error($"Hey, there is no such type weapon in use: {weaponType}, so give you a default weapon: {weapon}");
        return weapon;
    }

    /// <summary>Takes the player's last weapon of a type in use, by the order of the arsenal, for one that is no longer offered.</summary>
    public void ReplaceWeaponInUse(Global.WeaponType weaponType, int equipWeaponID)
    {
        var owned = Tables.Weapon.FindAll(w => w.weaponType == (int)weaponType && IsWeaponOwn(w.id));
        if (owned.Count == 0) return;
        var other = owned.OrderByDescending(w => w.orderNum).FirstOrDefault(w => w.id != equipWeaponID);
        SetWeaponInUse(other?.id ?? (weaponType == Global.WeaponType.Riflt ? Arsenal.FirstRifle : Arsenal.FirstShotgun));
    }

    /// <summary>Gives something else for a weapon that is gone, if the player had it.</summary>
    public void Replace(int gone, int substitute)
    {
        int[] types = [.. _info.WeaponsInUse.Where(w => w.Value == gone).Select(w => w.Key)];
        if (types.Length > 0 || IsWeaponOwn(gone)) SetWeaponOwn(substitute);
        _info.Weapons[gone] = WeaponState.Inactive;
        foreach (int type in types)
        {
            _info.WeaponsInUse.Remove(type);
            SetWeaponInUse(substitute);
            if (!_info.WeaponsInUse.ContainsKey(type)) SetDefaultWeaponDirectly((Global.WeaponType)type);
        }
    }

    // ---------------------------------------------------------------- owned

    public bool IsWeaponOwn(int weaponId) => _info.Weapons.TryGetValue(weaponId, out var state) && state == WeaponState.Own;
    public bool IsOwnWeapon(int weaponId) => IsWeaponOwn(weaponId);
    public bool IsWeaponInactive(int weaponId) => _info.Weapons.TryGetValue(weaponId, out var state) && state == WeaponState.Inactive;

    /// <summary>True when the player has all there are.</summary>
    public bool IsOwnAllWeapon() => Tables.Weapon.TrueForAll(w => IsWeaponOwn(w.id) || !_info.Weapons.ContainsKey(w.id));

    /// <summary>Gives a weapon; 0 is none.</summary>
    public void SetWeaponOwn(int weaponId)
    {
        if (weaponId == 0) return;
        _info.Weapons[weaponId] = WeaponState.Own;
        SaveInfo();
    }

    /// <summary>Offers a weapon, even one that the player has: ask first.</summary>
    public void SetWeaponInStock(int weaponId)
    {
        _info.Weapons[weaponId] = WeaponState.InStock;
        SaveInfo();
    }

    public int GetFragmentCounts(int weaponId) => _info.WeaponFragments.GetValueOrDefault(weaponId);

    public void SetFragmentCounts(int weaponId, int count)
    {
        _info.WeaponFragments[weaponId] = count;
        SaveInfo();
    }

    /// <summary>Adds pieces. True when they make a weapon whole: it is the player's, and what is left over stays.</summary>
    public bool AddFragments(int weaponId, int count)
    {
        int total = GetFragmentCounts(weaponId) + count, all = Tables.GetWeaponByid(weaponId)!.maxFragmentCount;
        bool isWhole = total >= all;
        SetFragmentCounts(weaponId, isWhole ? total - all : total);
        if (isWhole) SetWeaponOwn(weaponId);
        return isWhole;
    }

    // ---------------------------------------------------------------- ammunition

    /// <summary>Rounds in reserve; full for a weapon that was never fired.</summary>
    public int GetWeaponBulletCount(int weaponId) =>
        _info.WeaponsBullets.TryGetValue(weaponId, out int count) ? count : Tables.GetWeaponByid(weaponId)?.bulletLimit ?? 0;

    public void SetWeaponBulletCount(int weaponId, int count)
    {
        if (Tables.GetWeaponByid(weaponId) is not { } weapon) return;
        _info.WeaponsBullets[weaponId] = Math.Clamp(count, 0, weapon.bulletLimit);
        SaveInfo();
    }

    public bool IsFullBullets(int weaponId) =>
        Tables.GetWeaponByid(weaponId) is { } weapon && GetWeaponBulletCount(weaponId) >= weapon.bulletLimit;

    /// <summary>When the last round came back.</summary>
    public int GetRestoreTimestamp(int weaponId) => _info.TimestampOfGetBullet.GetValueOrDefault(weaponId);

    public void OnBulletsRestore(int weaponId, int timestamp)
    {
        _info.TimestampOfGetBullet[weaponId] = timestamp;
        SaveInfo();
    }

    // ---------------------------------------------------------------- the shotgun's pattern

    /// <summary>How much wider the shotgun shoots.</summary>
    public float shotgunRangeRatio => _info.ShotgunRangeRatio;

    /// <summary>Sets it, and adds what the player's talent makes of it.</summary>
    public void SetShotgunRangeRatio(float ratio)
    {
        const int RangeTalent = 3;
        int level = ContrastTest.AddDungeonExpedition ? GetTalentSkills(RangeTalent) : 0;
        if (level > 0 && Tables.GetTalentByID(RangeTalent) is { } talent) ratio *= 1 + level * talent.increaseParam * .01f;
        _info.ShotgunRangeRatio = ratio;
        SaveInfo();
    }
}
