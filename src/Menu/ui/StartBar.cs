using Engine;
using QVCore;
using vettle;

/// <summary>The bar of a battle's score, and how far a weapon fills it before the first shot.</summary>
public sealed class StartBar : Component
{
    public Slider now = null!;
    public Slider? next;                        // lies behind it, and shows what an improvement adds

    public void Show(int points, int better, ChallengeDataDefine rules)
    {
        now.Value = ShareOf(points);
        if (next != null) next.Value = ShareOf(better);

        float ShareOf(int score) => rules.Condition is [var copper, var silver, var gold, ..] ? ScoreInfo.ShareOf(score, copper, silver, gold) : 0;
    }

    /// <summary>As it will be in the next level for this kind of weapon.</summary>
    public void Show(int points, int better, int weaponType)
    {
        var tables = DataManager.Instance.csvData!;
        bool IsFor(ChallengeDataDefine rules) => !rules.IsTimed && tables.GetLevelByID(rules.ID)?.fittedWeapon == weaponType;
        if ((tables.ChallengeData.Find(rules => rules.ID > Core.Player.maxlevel && IsFor(rules)) ?? tables.ChallengeData.Find(IsFor)) is { } next) Show(points, better, next);
    }
}
