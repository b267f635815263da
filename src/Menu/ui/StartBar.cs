using Engine;
using QVCore;
using vettle;

/// <summary>The bar of a battle's score, and how far a weapon fills it before the first shot.</summary>
public sealed class StartBar : Component
{
    public Slider now = null!;
    public Slider next = null!;               // lies behind it, and shows what an improvement adds

    const int Middle = 10;                      // points of a hit there

    /// <summary>The levels that come for this kind of weapon; all of them when there are none.</summary>
    static List<ChallengeDataDefine> Ahead(int weaponType)
    {
        var tables = DataManager.Instance.csvData!;
        var levels = tables.ChallengeData.FindAll(rules => !rules.IsTimed && rules.Condition.Count >= 3 && tables.GetLevelByID(rules.ID)?.fittedWeapon == weaponType);
        return levels.FindAll(static rules => rules.ID > Core.Player.maxlevel) is { Count: > 0 } coming ? coming : levels;
    }

    /// <summary>As it will be in the next level for this kind of weapon.</summary>
    public void Show(int points, int better, int weaponType)
    {
        if (Ahead(weaponType) is not [{ Condition: [var copper, var silver, var gold, ..] }, ..]) return;
        (now.Value, next.Value) = (ScoreInfo.ShareOf(points, copper, silver, gold), ScoreInfo.ShareOf(better, copper, silver, gold));
    }

    /// <summary>What points are good for: the hits that gold takes, in the next level where an improvement saves one.</summary>
    public static string HitsToGold(int points, int better, int weaponType)
    {
        var levels = Ahead(weaponType);
        if ((levels.Find(level => Hits(level, points) > Hits(level, better)) ?? levels.FirstOrDefault()) is not { } level) return "";
        var (before, after) = (Hits(level, points), Hits(level, better));
        string hits = before == after ? $"{before}" : $"{before}<color=#2c8a1c> → {after}</color>";
        return Words.Of("Level {0}: gold takes {1} hits in the middle.", level.ID, hits);

        static int Hits(ChallengeDataDefine level, int start) => Math.Max(0, (level.Condition[2] - start + Middle - 1) / Middle);
    }
}
