using vettle.data;

namespace vettle;

/// <summary>A weapon's attribute at a level: the number of its name, what it is worth, how far it goes, what it improves.</summary>
public readonly record struct AttributeInfo(string? name, int value, int level, int maxLevel, int type);

/// <summary>How far each weapon has been improved.</summary>
public sealed partial class Player
{
    /// <summary>The record of a weapon, begun when it has none.</summary>
    public WeaponSaveInfo GetWeaponSaveInfo(int weaponId)
    {
        if (_info.WeaponUpdateInfo.TryGetValue(weaponId, out var record)) return record;
        record = new() { WeaponID = weaponId, NextWeaponID = -1 };
        foreach (int attribute in Tables.GetWeaponByid(weaponId)?.properties ?? []) record.AttributeLevel.Add(NewAttribute(attribute));
        _info.WeaponUpdateInfo[weaponId] = record;
        SaveInfo();
        return record;
    }

    AttributeUpdateInfo NewAttribute(int id) => new() { AttributeID = id, AttributeType = GetAttributeInfo(id, 0).type };

    /// <summary>What an attribute is worth at a level; type -1 when there is no such attribute.</summary>
    public AttributeInfo GetAttributeInfo(int attributeID, int level) => Tables.GetWeaponPropertyByID(attributeID) is { } row
        ? new(row.propertyName, (int)CacheDataClass.CalculationTalentValue(row, level), level, row.maxLevel, row.propertyType)
        : new(null, 0, 0, 0, -1);

    /// <summary>How far an attribute of a weapon has been improved. One that came later begins at 0.</summary>
    public int GetAttributeUpdateInfo(int weaponId, int attributeID)
    {
        var record = GetWeaponSaveInfo(weaponId);
        if (Find(record, attributeID) is { } attribute) return attribute.AttributeLevel;
        record.AttributeLevel.Add(NewAttribute(attributeID));
        SaveInfo();
        return 0;
    }

    /// <summary>The levels of all attributes that a weapon has, which decide what parts it shows.</summary>
    public int GetWeaponAttributeSumLevel(int weaponId) =>
        _info.WeaponUpdateInfo.TryGetValue(weaponId, out var record) && Tables.GetWeaponByid(weaponId) is { } weapon
            ? record.AttributeLevel.Where(a => weapon.properties.Contains(a.AttributeID)).Sum(static a => a.AttributeLevel) : 0;

    /// <summary>Sets what the workshop shows: 0 locked, 1 can be taken, 2 taken.</summary>
    public void SetWeaponInfo(int weaponId, int state)
    {
        GetWeaponSaveInfo(weaponId).State = state;
        SaveInfo();
    }

    public void SetWeaponInfo(int weaponId, int attributeID, int level)
    {
        if (Find(GetWeaponSaveInfo(weaponId), attributeID) is not { } attribute) return;
        attribute.AttributeLevel = level;
        SaveInfo();
    }

    /// <summary>True when the weapon in use is improved to the end and unlocks another one, which is still locked.</summary>
    public bool CanUnlocked(Global.WeaponType weaponType)
    {
        int weapon = GetWeaponInUse(weaponType);
        if (weapon == -1) return false;
        var record = GetWeaponSaveInfo(weapon);
        return record.NextWeaponID > 0 && GetWeaponSaveInfo(record.NextWeaponID).State == 0 &&
            record.AttributeLevel.All(a => a.AttributeLevel >= GetAttributeInfo(a.AttributeID, 0).maxLevel);
    }

    /// <summary>The weapon is the player's, and something about it isn't at its end yet.</summary>
    public bool CanImprove(int weaponId) => IsWeaponOwn(weaponId) && Tables.GetWeaponByid(weaponId) is { } weapon &&
        weapon.properties.Exists(id => GetAttributeUpdateInfo(weaponId, id) < GetAttributeInfo(id, 0).maxLevel);

    /// <summary>Everything about a weapon that isn't at its end gets one level better. What comes to its end by that can bring another weapon.</summary>
    public void Improve(int weaponId)
    {
        foreach (int id in Tables.GetWeaponByid(weaponId)?.properties ?? [])
        {
            int level = GetAttributeUpdateInfo(weaponId, id) + 1;
            if (Tables.GetWeaponPropertyByID(id) is not { } row || level > row.maxLevel) continue;
            SetWeaponInfo(weaponId, id, level);
            GMSExt.OnWeaponPowerup(weaponId, level + 1);
            if (level == row.maxLevel && row.AwardWeaponID > 0) SetWeaponOwn(row.AwardWeaponID);
        }
    }

    /// <summary>No attribute or talent is beyond its last level or below its first. Answers how many steps of which weapon that has taken away.</summary>
    public List<(WeaponDefine Weapon, int Steps)> MendUpgrades()
    {
        const int Most = 10;                    // no version ever had more steps; what lies beyond was paid by nobody
        var taken = new List<(WeaponDefine, int)>();
        int mended = 0;
        foreach (var record in _info.WeaponUpdateInfo.Values)
        {
            int steps = 0;                      // each raises all attributes
            foreach (var attribute in record.AttributeLevel)
            {
                if (Tables.GetWeaponPropertyByID(attribute.AttributeID) is not { } row) continue;
                int level = Math.Clamp(attribute.AttributeLevel, 0, row.maxLevel);
                if (level == attribute.AttributeLevel) continue;
                steps = Math.Max(steps, Math.Min(attribute.AttributeLevel, Most) - level);
                attribute.AttributeLevel = level;
                mended++;
            }
            if (steps > 0 && Tables.GetWeaponByid(record.WeaponID) is { } weapon) taken.Add((weapon, steps));
        }
        foreach (var talent in Tables.Talent)
        {
            if (GetTalentSkills(talent.ID) <= talent.maxLevel) continue;
            _info.TalentSkills[talent.ID] = talent.maxLevel;
            mended++;
        }
        if (mended == 0) return taken;
        Engine.Log.Warning($"{mended} upgrades in the save lay beyond what there is; they count as the last.");
        SaveInfo();
        return taken;
    }

    static AttributeUpdateInfo? Find(WeaponSaveInfo record, int attributeID) =>
        record.AttributeLevel.FirstOrDefault(a => a.AttributeID == attributeID);
}
