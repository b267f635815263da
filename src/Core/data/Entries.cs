// Columns that pack several entries into one text: "a:b:c|d:e:f". Empty entries don't count.
using Engine;

/// <summary>An amount of money of one kind.</summary>
public sealed class Currency
{
    public Global.CurrencyType type;
    public int value;

    /// <summary>The sprite that stands for it.</summary>
    public string Picture => type == Global.CurrencyType.Diamond ? "diamond" : "coin";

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
        Entries.Read(text).ConvertAll(e => new RewardedItem { type = (Global.RewardedItemType)e.First, subType = e.Second, num = e.Third });
}

static class Entries
{
    public static List<(int First, int Second, int Third)> Read(string? text)
    {
        var entries = new List<(int, int, int)>();
        foreach (string entry in (text ?? "").Split('|', StringSplitOptions.RemoveEmptyEntries))
        {
            int[] numbers = [.. entry.Split(':').Select(n => int.TryParse(n, out int number) ? number : (int?)null).OfType<int>()];
            if (numbers.Length == 3 && entry.Count(':') == 2) entries.Add((numbers[0], numbers[1], numbers[2]));
            else Log.Once($"An entry is not three numbers: {entry}");
        }
        return entries;
    }
}
