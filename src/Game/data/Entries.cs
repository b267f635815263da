// Columns that pack several entries into one text: "a:b:c|d:e:f". Empty entries don't count.
using Engine;

/// <summary>An amount of money of one kind.</summary>
public sealed class Currency
{
    public Global.CurrencyType type;
    public int value;

    /// <summary>What each target pays: "target:kind:amount|..". The first entry of a target counts, a broken one is left out.</summary>
    public static Dictionary<int, Currency> GetCurrencyDict(string? text)
    {
        var prices = new Dictionary<int, Currency>();
        foreach (var (target, kind, amount) in Entries.Read(text))
            prices.TryAdd(target, new() { type = (Global.CurrencyType)kind, value = amount });
        return prices;
    }
}

/// <summary>Something that the first win of a level brings: a weapon, or money.</summary>
public sealed class RewardedItem
{
    public Global.RewardedItemType type;
    /// <summary>The weapon's id, or a <see cref="Global.CurrencyType"/>.</summary>
    public int subType;
    public int num;

    public static List<RewardedItem> GetRewardedItem(string? text) =>
        [.. Entries.Read(text).Select(e => new RewardedItem { type = (Global.RewardedItemType)e.First, subType = e.Second, num = e.Third })];
}

static class Entries
{
    public static IEnumerable<(int First, int Second, int Third)> Read(string? text)
    {
        foreach (string entry in (text ?? "").Split('|', StringSplitOptions.RemoveEmptyEntries))
            if (entry.Split(':') is [var a, var b, var c] && int.TryParse(a, out int first) && int.TryParse(b, out int second) && int.TryParse(c, out int third))
                yield return (first, second, third);
            else Log.Once($"An entry is not three numbers: {entry}");
    }
}
