namespace vettle;

/// <summary>
/// What upgrades are worth, by what they improve: 1 wind resistance, 2 scope, 3 range, 4 stamina interval, 5 coins (all in per
/// cent), 6 power, 7 crits, 8 critical hit %, 9 reload %, 10 talent points, 11 talent points %, 12 coins, 13 power %, 14 stamina.
/// </summary>
public static class WeaponAttributeData
{
    const int Power = 6;

    /// <summary>The value of one kind for a weapon at its present upgrades; 0 when it has none of that kind.</summary>
    public static int GetWeaponAttributeValue(int weaponID, int attributeType)
    {
        if (weaponID <= 0) return 0;
        var attribute = Player.instance.GetWeaponSaveInfo(weaponID).AttributeLevel.LastOrDefault(a => a.AttributeType == attributeType);
        return attribute == null ? 0 : Player.instance.GetAttributeInfo(attribute.AttributeID, attribute.AttributeLevel).value;
    }

    /// <summary>How strong a weapon is at its present upgrades.</summary>
    public static int PowerOf(int weaponID) => GetWeaponAttributeValue(weaponID, Power);

    /// <summary>How strong it is with all upgrades.</summary>
    public static int MostOf(WeaponDefine weapon) =>
        weapon.properties is [var id, ..] ? Player.instance.GetAttributeInfo(id, Player.instance.GetAttributeInfo(id, 0).maxLevel).value : 0;

    /// <summary>How strong the best of a type is that the player has.</summary>
    public static int BestPower(int weaponType) => TableData.Now.Weapon
        .Where(w => w.weaponType == weaponType && Player.instance.IsWeaponOwn(w.id)).Select(static w => PowerOf(w.id)).DefaultIfEmpty().Max();

    /// <summary>What the player uses where he could use this weapon; -1 for nothing.</summary>
    public static int InUseFor(WeaponDefine weapon) => Player.instance.GetWeaponInUse((Global.WeaponType)weapon.weaponType);

    /// <summary>The player's weapon in use has less of something than a level recommends.</summary>
    public static bool IsTooWeakFor(LevelDefine level) => level is { AttributeTypeData: [var type, ..], AttributeValueData: [var wanted, ..] } &&
        GetWeaponAttributeValue(InUse(level), type) < wanted;

    static int InUse(LevelDefine level) => Player.instance.GetWeaponInUse((Global.WeaponType)level.fittedWeapon);

    /// <summary>
    /// What the map asks of weapons of a type where the player is, less a hit at the edge. On the tower, where goals don't grow, only what goes
    /// beyond that counts.
    /// </summary>
    public static int AskedOf(Global.WeaponType type) => Math.Max(0, -5 + TableData.Now.Level
        .Where(l => l.ID <= Math.Min(QV.Data.PlayerProxy.Now.maxlevel, Global.MaxLevel) && l.fittedWeapon == (int)type && l.AttributeValueData.Count > 0)
        .MaxBy(static l => l.ID)?.AttributeValueData[0] ?? 0);
}

/// <summary>Values after all bonuses.</summary>
public static class CacheDataClass
{
    /// <summary>An attribute at a level: it grows by an amount (0) or by per cent of what it has become (1).</summary>
    public static float CalculationTalentValue(WeaponPropertyDefine? row, int level)
    {
        if (row?.ratioType == 0) return row.baseValue + level * row.increaseParam;
        if (row?.ratioType != 1) return 0;
        float value = row.baseValue;
        for (int i = 0; i < level; i++) value *= 1 + row.increaseParam / 100f;
        return value;
    }

    /// <summary>Multipliers, by the rifle in use.</summary>
    public static float GetScaling_WindResistance() => Share(1);
    public static float GetScaling_ScopeFOVMax() => Share(2);
    public static float GetScaling_ShotgunRangeRatio() => 1 + Share(3);
    public static float GetScaling_PhysicalIntervals() => 1 + Share(4);
    public static float GetCriticalHit() => 1 + Share(8);
    public static float GetReloadSpeed() => 1 + Share(9);

    /// <summary>An amount with its bonus.</summary>
    public static int GetDollars(int amount) => Value(12) + (int)((1 + Share(5)) * amount);
    public static int GetWeiLi(int power) => (int)((1 + Share(13)) * power + Value(6));
    public static int GetCrits(int crits) => crits + Value(7);
    public static int GetTalentPoint(int points) => Value(10) + (int)((1 + Share(11)) * points);
    public static int GetPhysicalStandardPlus(int stamina) => stamina + Value(14);

    static int Value(int attributeType) =>
        WeaponAttributeData.GetWeaponAttributeValue(Player.instance.GetWeaponInUse(Global.WeaponType.Riflt), attributeType);

    static float Share(int attributeType) => Value(attributeType) / 100f;
}
