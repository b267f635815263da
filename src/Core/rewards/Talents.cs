using Engine;

namespace vettle;

/// <summary>Points buy a step of a talent, and luck decides of which.</summary>
public static class Talents
{
    static Player Player => Player.instance;
    static TableData Tables => TableData.Now;

    /// <summary>The row that prices the next draw; none after the last.</summary>
    static TalentNumDefine? Next
    {
        get
        {
            int draw = Player.GetDrawTalentCount() + 1;
            return Tables.TalentNum.Find(row => row.drawMinCount >= draw && (row.drawMaxCount == 0 || draw < row.drawMaxCount));
        }
    }

    /// <summary>Points that the next draw takes; 0 when there is none.</summary>
    public static int Cost => Next?.costPoint ?? 0;

    public static bool CanPay => Next is { } next && Player.GetTalentPoint() >= next.costPoint;

    /// <summary>The player has all there is.</summary>
    public static bool AreComplete => Tables.Talent.TrueForAll(static t => Player.GetTalentSkills(t.ID) >= t.maxLevel);

    /// <summary>
    /// What so many steps of a talent make of something that the player knows: a wind of 2, his scope, his shotgun's pattern, the time for a heart, what
    /// his level pays more.
    /// </summary>
    public static string Makes(TalentDefine talent, int steps)
    {
        const float Wind = 2;
        float share = steps * talent.increaseParam * .01f;
        return talent.talentType switch
        {
            1 => Words.Number(Wind * (1 - share)),
            2 => $"x{Words.Number(1 / (1 - share), "0.00")}",
            3 => $"x{Words.Number(1 + share, "0.0#")}",
            4 => $"{TimeSpan.FromSeconds(PhysicalContrl.Period * (1 - share)):m\\:ss}",
            _ => $"+{Words.Number((int)MathF.Round(DailyGold.Amount * share))}",
        };
    }

    /// <summary>Takes the points and raises a talent. Answers its number; 0, and nothing is taken, when there is none to draw or he can't pay.</summary>
    public static int Draw()
    {
        if (!CanPay) return 0;
        var rates = new List<(int Talent, int Rate)>();
        foreach (string text in Next!.skillRates)
            if (text.Split(':') is [var id, var rate] && int.TryParse(id, out int talent) && int.TryParse(rate, out int weight) && weight > 0)
            {
                if (Tables.GetTalentByID(talent) is { } row && Player.GetTalentSkills(talent) < row.maxLevel) rates.Add((talent, weight));
            }
            else Log.Once($"A talent can't be drawn by {text}.");
        if (rates.Count == 0) return 0;
        int sum = 0, drawn = Chance.Below(rates.Sum(static r => r.Rate)), won = rates.Find(r => (sum += r.Rate) >= drawn).Talent;
        Storage.Together(() =>
        {
            Player.SetTalentPoint(Player.GetTalentPoint() - Cost);
            Player.AddDrawTalentCount();
            Player.AddTalentSkills(won);
        });
        GMSExt.OnTalentDrawCount(Player.GetDrawTalentCount() + 1, won);
        return won;
    }
}
