using System.Numerics;
using Engine;
using QV.Data;
using vettle;

/// <summary>The treasure beside the map: medals or crowns fill three boxes, whose pieces together make one thing. Then the next thing follows.</summary>
public static class TreaseureManager
{
    public const int Boxes = 3;

    const string MetKey = "TREASURE_MET";

    static Player Player => Player.instance;

    public static bool IsThere => Openings.IsWon(Openings.Treasures) && ContrastTest.openTreasureBox;

    /// <summary>A box can be opened.</summary>
    public static bool IsWaiting => IsThere && GetFirstTreasure() is { } first && FullBox(first) > 0;

    /// <summary>A box can be opened that the player hasn't seen full yet: the map shows that before anything else comes. True once for each.</summary>
    public static bool Meet()
    {
        if (!IsWaiting || GetFirstTreasure() is not { } first) return false;
        int newest = first.id * 10 + FullBox(first);
        if (Settings.GetInt(MetKey) == newest) return false;
        Settings.Set(MetKey, newest);
        return true;
    }

    /// <summary>What the player hasn't got yet, one after the other.</summary>
    static IEnumerable<TreasureBoxDefine> Left => TableData.Now.TreasureBox.Where(static t => !IsCollectComplete(t)).OrderBy(static t => t.orderIndex);

    /// <summary>The first thing that the player hasn't got yet.</summary>
    public static TreasureBoxDefine? GetFirstTreasure() => Left.FirstOrDefault();

    /// <summary>It is the player's, or there is no such thing.</summary>
    static bool IsCollectComplete(TreasureBoxDefine treasure) =>
        treasure.treasureDropType == (int)Global.TreasureDropType.WeaponFragment
            ? TableData.Now.GetWeaponByid(treasure.gunID) == null || Player.IsWeaponOwn(treasure.gunID)
            : Player.IsWhole(treasure.gunID);

    /// <summary>
    /// Whose price a box has. Prices follow each other box by box, whatever is in them: when prizes from elsewhere make a thing whole, the next box costs
    /// no more, and holds the next thing.
    /// </summary>
    static (TreasureBoxDefine Treasure, int Box) PriceOf(TreasureBoxDefine treasure, int box)
    {
        int opened = TableData.Now.TreasureBox.Sum(static t => BitOperations.PopCount((uint)Player.GetTreasureState(t.gunID)));
        int before = Left.TakeWhile(t => t != treasure).Sum(static t => LastBox(t) - NextBox(t) + 1) + box - NextBox(treasure);
        var prices = TableData.Now.TreasureBox.OrderBy(static t => t.orderIndex)
            .SelectMany(static t => Enumerable.Range(1, Boxes).Where(box => PiecesIn(t, box) > 0).Select(box => (t, box))).ToList();
        return prices[Math.Clamp(opened + before, 0, prices.Count - 1)];
    }

    static bool TakesCrowns(TreasureBoxDefine treasure) => treasure.exchangeType == (int)Global.TreasureExchangeType.Crown;

    /// <summary>Crowns open it, and no medals.</summary>
    public static bool TakesCrowns(TreasureBoxDefine treasure, int box) => TakesCrowns(PriceOf(treasure, box).Treasure);

    static int Cost(TreasureBoxDefine treasure, int box) =>
        box switch { 0 => treasure.oldexchanageCount, 1 => treasure.exchangeCount1, 2 => treasure.exchangeCount2, _ => treasure.exchangeCount3 };

    public static int CostOf(TreasureBoxDefine treasure, int box)
    {
        var (payer, at) = PriceOf(treasure, box);
        return Cost(payer, at);
    }

    /// <summary>Crowns, or the medals of each level: silver is its second one, gold the third.</summary>
    static int Count(bool ofCrowns) => QVCore.Core.Player.levelMedalHelper.Values.Sum(medal => Worth(medal.Medal, ofCrowns));

    static int Worth(ShootPhase medal, bool inCrowns) => inCrowns ? medal == ShootPhase.Crown ? 1 : 0
        : medal switch { ShootPhase.Copper => 1, ShootPhase.Silver => 2, ShootPhase.Gold or ShootPhase.Crown => 3, _ => 0 };

    /// <summary>What the player has of what fills a box.</summary>
    public static int CountOf(TreasureBoxDefine treasure, int box) => Count(TakesCrowns(treasure, box));

    /// <summary>What one level adds to it.</summary>
    public static int CountOf(TreasureBoxDefine treasure, int box, ShootPhase medal) => Worth(medal, TakesCrowns(treasure, box));

    /// <summary>How much a box has of what it asks for, such as 28/30. Some may still be on their way.</summary>
    public static string FillOf(TreasureBoxDefine treasure, int box, int coming = 0) =>
        $"{Words.Number(Math.Min(CountOf(treasure, box) - coming, CostOf(treasure, box)))}/{Words.Number(CostOf(treasure, box))}";

    /// <summary>The same as a share of the way from the box before.</summary>
    public static float ShareOf(TreasureBoxDefine treasure, int box)
    {
        var (payer, at) = PriceOf(treasure, box);
        int from = Cost(payer, at - 1);
        return Math.Clamp((float)(Count(TakesCrowns(payer)) - from) / Math.Max(1, Cost(payer, at) - from), 0, 1);
    }

    /// <summary>None behind a box that holds the whole thing.</summary>
    static int PiecesIn(TreasureBoxDefine treasure, int box) => box switch { 1 => treasure.fragmentCount1, 2 => treasure.fragmentCount2, _ => treasure.fragmentCount3 };

    /// <summary>What is in a box. One without pieces has what is missing, for who opened the first when that held only some.</summary>
    public static RewardItemData PrizeOf(TreasureBoxDefine treasure, int box)
    {
        var prize = new RewardItemData(treasure.treasureDropType == (int)Global.TreasureDropType.WeaponFragment ? RewardItemType.WeaponFagments : RewardItemType.MateFragments,
            PiecesIn(treasure, box), treasure.gunID);
        return prize.Count > 0 ? prize : prize with { Count = prize.Pieces.Of - prize.Pieces.Have };
    }

    public static bool IsOpened(TreasureBoxDefine treasure, int box) => (Player.GetTreasureState(treasure.gunID) & 1 << box - 1) != 0;

    /// <summary>He has what it takes, and what the boxes before it take.</summary>
    public static bool CanOpen(TreasureBoxDefine treasure, int box) => !IsOpened(treasure, box) && box <= LastBox(treasure) && CountOf(treasure, box) >= CostOf(treasure, box)
        && (box <= NextBox(treasure) || CanOpen(treasure, box - 1));

    /// <summary>The box that makes its thing whole. Prizes bring pieces, too, and then there is none behind it.</summary>
    public static int LastBox(TreasureBoxDefine treasure)
    {
        var (has, whole) = PrizeOf(treasure, 1).Pieces;
        return Enumerable.Range(1, Boxes).FirstOrDefault(box => !IsOpened(treasure, box) && (has += PrizeOf(treasure, box).Count) >= whole, Boxes);
    }

    /// <summary>The first box that is still shut: the only one that the player sees, on the map and after a level.</summary>
    public static int NextBox(TreasureBoxDefine treasure) => Enumerable.Range(1, Boxes).FirstOrDefault(box => !IsOpened(treasure, box), Boxes);

    /// <summary>The first box that can be opened; 0 for none.</summary>
    public static int FullBox(TreasureBoxDefine treasure) => Enumerable.Range(1, Boxes).FirstOrDefault(box => CanOpen(treasure, box));

    /// <summary>Who gets the next clothes, wherever they come from.</summary>
    public static GameMateDefine? NextFriend => TableData.Now.GameMate.Where(static m => !Player.IsComplete(m)).MinBy(static m => m.orderNum);

    /// <summary>Some clothes are hers.</summary>
    public static bool IsNext(int clothes) => NextFriend?.equipments.Contains(clothes) == true;

    /// <summary>
    /// The next box that holds some of these clothes. Once he has what it takes, it is the last box of whatever still comes before it. None when no
    /// treasure has any.
    /// </summary>
    public static (TreasureBoxDefine Treasure, int Box)? NextFor(IEnumerable<int> clothes)
    {
        var all = Left.ToList();
        int theirs = all.FindIndex(t => t.treasureDropType != (int)Global.TreasureDropType.WeaponFragment && clothes.Contains(t.gunID));
        if (theirs < 0) return null;
        var next = (Treasure: all[theirs], Box: NextBox(all[theirs]));
        return all.Take(theirs).Select(static t => (Treasure: t, Box: LastBox(t))).Prepend(next)
            .FirstOrDefault(static b => CountOf(b.Treasure, b.Box) < CostOf(b.Treasure, b.Box), next);
    }

    /// <summary>The coins that lie in a box beside its pieces: the more, the later it is opened. Those of boxes without pieces lie there, too.</summary>
    public static int CoinsIn(TreasureBoxDefine treasure, int box) =>
        Payment.OfPrize((box + Enumerable.Range(box + 1, Boxes - box).Where(next => PiecesIn(treasure, next) == 0).Sum()) * UIManager.GetLuckyDrawDollars());

    /// <summary>Gives the player what is in a box. True when that makes a weapon whole, which is his at once.</summary>
    public static bool Open(TreasureBoxDefine treasure, int box)
    {
        bool isWhole = false;
        Storage.Together(() =>
        {
            var prize = PrizeOf(treasure, box);
            var (type, pieces, id) = prize;
            Player.SetTreasureState(id, Player.GetTreasureState(id) | 1 << box - 1);
            int all = type == RewardItemType.WeaponFagments ? TableData.Now.GetWeaponByid(id)!.maxFragmentCount : int.MaxValue;
            isWhole = Player.GetFragmentCounts(id) + pieces >= all;
            if (isWhole) Player.AddFragments(id, pieces);
            else Prizes.Give(prize);
            Payment.Give(CoinsIn(treasure, box), "treasure");
        });
        return isWhole;
    }
}
