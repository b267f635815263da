using Engine;
using vettle;

/// <summary>All that can be told of a level before it begins: its shots or seconds, what each medal takes, and what it asks of a weapon.</summary>
public sealed record LevelUIData(int Level, bool IsTimed, int Allowed, IReadOnlyList<int> Scores, IReadOnlyList<LevelUIData.Attribute> Attributes)
{
    /// <summary>Something that a weapon should have. The one in use may have it.</summary>
    public readonly record struct Attribute(int Type, string Name, int Wanted, bool IsSatisfied);

    /// <summary>Nothing for a level that there isn't.</summary>
    public static LevelUIData? Of(int level)
    {
        var tables = TableData.Now;
        if (tables.GetLevelByID(level) is not { } row || tables.GetChallengeDataByID(level) is not { } rules) return null;
        int weapon = Player.instance.GetWeaponInUse((Global.WeaponType)row.fittedWeapon);
        return new(level, rules.IsTimed, rules.ConstraintValue, rules.Condition,
            [.. row.AttributeTypeData.Zip(row.AttributeValueData, (type, wanted) =>
                new Attribute(type, Global.GetLanguage(43100 + type), wanted, WeaponAttributeData.GetWeaponAttributeValue(weapon, type) >= wanted))]);
    }
}
