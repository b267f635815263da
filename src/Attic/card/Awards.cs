using Engine;
using vettle;

/// <summary>What the box on a card brings for its level, until that begins.</summary>
public static class Awards
{
    const int Most = 3, Seconds = 5, Percent = 50;

    static readonly Dictionary<int, int> values = [];

    extension(Global)
    {
        /// <summary>An award by the number of its level; there is one at most.</summary>
        public static Dictionary<int, int> awardDic => values;
    }

    /// <summary>What helps on a level: time where it runs, a wider spread for shotguns, shots for rifles.</summary>
    public static Enum_RewardItemType TypeOf(int level)
    {
        var tables = TableData.Now;
        if (tables.GetChallengeDataByID(level) is { IsTimed: true }) return Enum_RewardItemType.Time;
        return WeaponKind.Of(tables.GetLevelByID(level)!).Spreads ? Enum_RewardItemType.AttackRange : Enum_RewardItemType.Bullet;
    }

    /// <summary>Draws an award for a level. One for another level is gone.</summary>
    public static int SetAwardType(int level)
    {
        int r = 1 + Chance.Below(Most);
        values.Clear();
        return values[level] = r * TypeOf(level) switch
        {
            Enum_RewardItemType.Time => Seconds,
            Enum_RewardItemType.AttackRange => Percent,
            _ => 1,
        };
    }

    /// <summary>How many times as wide a spread is.</summary>
    public static float Ratio(int percent) => 1 + percent / 100f;
}
