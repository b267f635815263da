using Engine;
using vettle;

/// <summary>
/// Fills a box or a machine, one prize after the other. There is never more of a thing than the player lacks: what was drawn before counts, too.
/// </summary>
public sealed class LuckyDraw
{
    /// <summary>Something that comes in pieces, and how many of them are missing.</summary>
    sealed record Puzzle(int Id)
    {
        public int Missing;
    }

    const int Coins = 1000;                     // numbers of money begin here
    const float Weapons = .35f, Mates = .5f, WithoutItems = .7f, WithoutMates = .4f;

    static readonly int[] boxReaches = [1, 2, 3, 8], boxCounts = [3, 2, 1, 1];
    static readonly int[] ringReaches = [1, 2, 3, 4, 8], ringCounts = [3, 2, 2, 1, 1], aloneCounts = [5, 5, 4, 3, 3];
    static readonly WeightNum money = new();

    readonly List<Puzzle> weapons =
        [.. UIManager.GetLuckyDrawList().Select(static w => new Puzzle(w.id) { Missing = w.rewardFragmentCount - Player.instance.GetFragmentCounts(w.id) })];
    readonly List<Puzzle> mates = !ContrastTest.AddGameMate ? [] :
        [.. UIManager.GetLuckyEquipmentDrawList().Select(static e => new Puzzle(e.ID) { Missing = e.rewardFragmentCount - Player.instance.GetEquipmentFragments(e.ID) })];
    readonly List<RewardItemData> items = [];
    readonly int[] reaches, counts;             // of each draw: from how many things it takes one, and how many pieces
    int itemsLeft;

    static LuckyDraw() => money.InitData([1, 1.5f, 2, 2.5f], [20, 30, 30, 20]);

    LuckyDraw(int level, int[] reaches, int[] counts, int mostItems)
    {
        (this.reaches, this.counts, itemsLeft) = (reaches, counts, mostItems);
        foreach (string text in TableData.Now.GetLevelByID(level)?.DropItemRandom ?? [])
            if (GetRewardFromLevelItem(text) is { } item) items.Add(item);
    }

    /// <summary>The four cards of a box. A level that was just won for the first time may have its own first one.</summary>
    public static List<RewardItemData> FillBox(int level)
    {
        var draw = new LuckyDraw(level, boxReaches, boxCounts, mostItems: 4);
        var cards = new List<RewardItemData>();
        string own = TableData.Now.GetLevelByID(level)?.DropItemFixed ?? "";
        if (own != "" && level == QVCore.Core.Player.maxlevel) cards.Add(GetRewardFromLevelItem(own) ?? Money(3));
        for (int i = 0; cards.Count < 4; i++) cards.Add(draw.Next(i));
        return cards;
    }

    /// <summary>The cells of a machine in the order of its ring.</summary>
    public static List<RewardItemData> FillRing(int level, int cells)
    {
        var draw = new LuckyDraw(level, ringReaches, ContrastTest.AddGameMate ? ringCounts : aloneCounts, mostItems: 3);
        var ring = new List<RewardItemData>();
        for (int i = 0; i < cells; i++) ring.Add(i < ringCounts.Length ? draw.Next(i) : Money(i));
        Utils.RandomSortList(ring);
        return ring;
    }

    RewardItemData Next(int i)
    {
        var type = GetRandomRewardType();
        if (type == RewardItemType.LevelItem && items.Count > 0 && itemsLeft-- > 0)
        {
            var item = items[Chance.Below(items.Count)];
            GMSExt.OnRandomLevelItemReward(item.Id);
            return item;
        }
        bool isMate = type == RewardItemType.MateFragments && mates.Count > 0 || weapons.Count == 0;
        var from = isMate ? mates : weapons;
        if (from.Count == 0) return Money(i);
        var thing = from[Math.Min(Chance.Below(Math.Max(1, reaches[i] - 1)), from.Count - 1)];
        int count = Math.Min(counts[i], thing.Missing);
        if ((thing.Missing -= count) == 0) from.Remove(thing);
        return new(isMate ? RewardItemType.MateFragments : RewardItemType.WeaponFagments, count, thing.Id);
    }

    /// <summary>Nobody draws what his group doesn't have.</summary>
    public static RewardItemType GetRandomRewardType()
    {
        float drawn = Chance.Between(0, 1);
        if (!ContrastTest.IsUseLevelItem) return drawn < WithoutItems ? RewardItemType.WeaponFagments : RewardItemType.MateFragments;
        if (!ContrastTest.AddGameMate) return drawn < WithoutMates ? RewardItemType.WeaponFagments : RewardItemType.LevelItem;
        return drawn switch
        {
            < Weapons => RewardItemType.WeaponFagments,
            < Mates => RewardItemType.MateFragments,
            _ => RewardItemType.LevelItem,
        };
    }

    /// <summary>Reads "item#count"; none when there is no such thing.</summary>
    public static RewardItemData? GetRewardFromLevelItem(string text)
    {
        if (text.Split('#') is [var item, var number] && int.TryParse(item, out int id) && int.TryParse(number, out int count) && count > 0 &&
            TableData.Now.GetLevelItemByID(id) != null) return new(RewardItemType.LevelItem, count, id);
        Log.Error($"'{text}' is no prize");
        return null;
    }

    /// <summary>Coins, by what the highest level pays.</summary>
    public static RewardItemData Money(int i) => new(RewardItemType.Dollars, (int)(UIManager.GetLuckyDrawDollars() * money.GetData()), Coins + i);
}
