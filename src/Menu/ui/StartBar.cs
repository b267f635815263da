using Engine;
using QVCore;
using vettle;

/// <summary>The bar of a battle's score, and how far a weapon fills it before the first shot.</summary>
public sealed class StartBar : Component
{
    public Slider now = null!;
    public Slider next = null!;               // lies behind it, and shows what an improvement adds

    /// <summary>As it will be in the next level for this kind of weapon.</summary>
    public void Show(int points, int better, int weaponType)
    {
        var tables = TableData.Now;
        bool IsFor(ChallengeDataDefine rules) => !rules.IsTimed && tables.GetLevelByID(rules.ID)?.fittedWeapon == weaponType;
        if ((tables.ChallengeData.Find(rules => rules.ID > Core.Player.maxlevel && IsFor(rules)) ?? tables.ChallengeData.Find(IsFor)) is not { } level) return;
        (now.Value, next.Value) = (ShareOf(points), ShareOf(better));

        float ShareOf(int score) => level.Condition is [var copper, var silver, var gold, ..] ? ScoreInfo.ShareOf(score, copper, silver, gold) : 0;
    }
}
