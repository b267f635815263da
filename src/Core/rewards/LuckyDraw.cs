using Engine;
using vettle;

/// <summary>
/// Fills a box or a machine, one prize after the other. Nothing comes twice as long as there is anything else: an item takes its place. There is never
/// more of a thing than the player lacks, and items are those that he has fewest of.
/// </summary>
public sealed class LuckyDraw
{
    /// <summary>Something that comes in pieces, and how many of them are missing.</summary>
    sealed record Puzzle(int Id, int Missing);

    const int Coins = 1000;                     // numbers of money begin here
    const float Weapons = .35f, Mates = .5f, WithoutItems = .7f, WithoutMates = .4f;

    static readonly int[] boxReaches = [1, 2, 3, 8], boxCounts = [3, 2, 1, 1];
    static readonly int[] ringReaches = [1, 2, 3, 4, 8], ringCounts = [3, 2, 2, 1, 1], aloneCounts = [5, 5, 4, 3, 3];
    static readonly WeightNum money = new();

    readonly List<Puzzle> weapons =
        [.. UIManager.GetLuckyDrawList().Select(static w => new Puzzle(w.id, w.rewardFragmentCount - Player.instance.GetFragmentCounts(w.id)))];
    readonly List<Puzzle> mates = !ContrastTest.AddGameMate ? [] :
        [.. UIManager.GetLuckyEquipmentDrawList().Select(static e => new Puzzle(e.ID, e.rewardFragmentCount - Player.instance.GetEquipmentFragments(e.ID)))];
    readonly List<RewardItemData> items = [];
    readonly HashSet<RewardItemType> kinds = [];                // that lie there already
    readonly int[] reaches, counts;             // of each draw: from how many things it takes one, and how many pieces
    int itemsLeft;

    static LuckyDraw() => money.InitData([1, 1.5f, 2, 2.5f], [20, 30, 30, 20]);

    LuckyDraw(int level, int[] reaches, int[] counts, int mostItems)
    {
        (this.reaches, this.counts, itemsLeft) = (reaches, counts, mostItems);
        if (!ContrastTest.IsUseLevelItem) return;
        foreach (string text in TableData.Now.GetLevelByID(level)?.DropItemRandom ?? [])
            if (GetRewardFromLevelItem(text) is { } item) items.Add(item);
    }

    /// <summary>The four cards of a box. A level that was just won for the first time may have its own first one.</summary>
    public static List<RewardItemData> FillBox(int level)
    {
        var draw = new LuckyDraw(level, boxReaches, boxCounts, mostItems: 4);
        var cards = new List<RewardItemData>();
        string own = TableData.Now.GetLevelByID(level)?.DropItemFixed ?? "";
        if (own != "" && level == QVCore.Core.Player.maxlevel) cards.Add(draw.Take(GetRewardFromLevelItem(own) ?? Money(3)));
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
        bool isMate = type == RewardItemType.MateFragments && mates.Count > 0 || weapons.Count == 0;
        var from = isMate ? mates : weapons;
        bool isWeaponThere = type == RewardItemType.WeaponFagments && weapons.Count == 0 && kinds.Contains(type);
        bool isMoneyThere = from.Count == 0 && kinds.Contains(RewardItemType.Dollars);
        if ((type == RewardItemType.LevelItem || isWeaponThere || isMoneyThere) && items.Count > 0 && itemsLeft-- > 0)
        {
            var fewest = Take(items.MinBy(static item => (Player.instance.GetLevelItemCountByID(item.Id), Chance.Below(100))));
            GMSExt.OnRandomLevelItemReward(fewest.Id);
            return fewest;
        }
        if (from.Count == 0) return Take(Money(i));
        var thing = from[Math.Min(Chance.Below(Math.Max(1, reaches[i] - 1)), from.Count - 1)];
        from.Remove(thing);
        return Take(new(isMate ? RewardItemType.MateFragments : RewardItemType.WeaponFagments, Math.Min(counts[i], thing.Missing), thing.Id));
    }

    RewardItemData Take(RewardItemData prize)
    {
        kinds.Add(prize.Type);
        items.RemoveAll(item => (item.Type, item.Id) == (prize.Type, prize.Id));
        return prize;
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
    public static RewardItemData Money(int i) => new(RewardItemType.Dollars, Payment.OfPrize(UIManager.GetLuckyDrawDollars() * money.GetData()), Coins + i);
}
