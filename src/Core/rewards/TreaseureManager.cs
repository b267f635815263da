using Engine;
using QV.Data;
using vettle;

/// <summary>The treasure beside the map: medals or crowns fill three boxes, whose pieces together make one thing. Then the next thing follows.</summary>
public static class TreaseureManager
{
    public const int Boxes = 3;

    static Player Player => Player.instance;

    public static bool IsThere => Openings.IsWon(Openings.Treasures) && ContrastTest.openTreasureBox;

    /// <summary>A box can be opened.</summary>
    public static bool IsWaiting => IsThere && GetFirstTreasure() is { } first && FullBox(first) > 0;

    /// <summary>Treasures that the player hasn't got yet, one after the other.</summary>
    static IEnumerable<TreasureBoxDefine> Left => TableData.Now.TreasureBox.Where(static t => !IsCollectComplete(t)).OrderBy(static t => t.orderIndex);

    /// <summary>The first thing that the player hasn't got yet.</summary>
    public static TreasureBoxDefine? GetFirstTreasure() => Left.FirstOrDefault();

    /// <summary>The thing of a treasure is the player's, or there is no such thing.</summary>
    static bool IsCollectComplete(TreasureBoxDefine treasure) =>
        treasure.treasureDropType == (int)Global.TreasureDropType.WeaponFragment
            ? TableData.Now.GetWeaponByid(treasure.gunID) == null || Player.IsWeaponOwn(treasure.gunID)
            : Player.IsWhole(treasure.gunID);

    /// <summary>Crowns open its boxes, and no medals.</summary>
    public static bool TakesCrowns(TreasureBoxDefine treasure) => treasure.exchangeType == (int)Global.TreasureExchangeType.Crown;

    /// <summary>What a box asks for. The first one fills from where the boxes before it ended.</summary>
    public static int CostOf(TreasureBoxDefine treasure, int box) =>
        box switch { 0 => treasure.oldexchanageCount, 1 => treasure.exchangeCount1, 2 => treasure.exchangeCount2, _ => treasure.exchangeCount3 };

    /// <summary>What the player has for a treasure: crowns, or the medals of each level: silver is its second one, gold the third.</summary>
    public static int CountOf(TreasureBoxDefine treasure) => QVCore.Core.Player.levelMedalHelper.Values.Sum(medal => CountOf(treasure, medal.Medal));

    /// <summary>What one level adds to a treasure.</summary>
    public static int CountOf(TreasureBoxDefine treasure, ShootPhase medal) => TakesCrowns(treasure) ? medal == ShootPhase.Crown ? 1 : 0
        : medal switch { ShootPhase.Copper => 1, ShootPhase.Silver => 2, ShootPhase.Gold or ShootPhase.Crown => 3, _ => 0 };

    /// <summary>How much he has of what a box asks for, such as 28/30. Some may still be on their way.</summary>
    public static string FillOf(TreasureBoxDefine treasure, int box, int coming = 0) =>
        $"{Words.Number(CountOf(treasure) - coming)}/{Words.Number(CostOf(treasure, box))}";

    /// <summary>What is in a box.</summary>
    public static RewardItemData PrizeOf(TreasureBoxDefine treasure, int box) =>
        new(treasure.treasureDropType == (int)Global.TreasureDropType.WeaponFragment ? RewardItemType.WeaponFagments : RewardItemType.MateFragments,
            box switch { 1 => treasure.fragmentCount1, 2 => treasure.fragmentCount2, _ => treasure.fragmentCount3 }, treasure.gunID);

    public static bool IsOpened(TreasureBoxDefine treasure, int box) => (Player.GetTreasureState(treasure.gunID) & 1 << box - 1) != 0;

    public static bool CanOpen(TreasureBoxDefine treasure, int box) => !IsOpened(treasure, box) && CountOf(treasure) >= CostOf(treasure, box);

    /// <summary>The box that makes its thing whole. Prizes bring pieces, too, and then none behind it is needed.</summary>
    static int LastBox(TreasureBoxDefine treasure)
    {
        var (has, whole) = PrizeOf(treasure, 1).Pieces;
        return Enumerable.Range(1, Boxes).FirstOrDefault(box => !IsOpened(treasure, box) && (has += PrizeOf(treasure, box).Count) >= whole, Boxes);
    }

    /// <summary>The first box that is still shut.</summary>
    static int NextBox(TreasureBoxDefine treasure) => Enumerable.Range(1, Boxes).FirstOrDefault(box => !IsOpened(treasure, box), Boxes);

    /// <summary>The first box that can be opened; 0 for none.</summary>
    public static int FullBox(TreasureBoxDefine treasure) => Enumerable.Range(1, Boxes).FirstOrDefault(box => CanOpen(treasure, box));

    /// <summary>Whose clothes lie in the next boxes.</summary>
    public static GameMateDefine? NextFriend => TableData.Now.GameMate.Where(static m => !Player.IsComplete(m)).MinBy(static m => m.orderNum);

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
            .FirstOrDefault(static b => CountOf(b.Treasure) < CostOf(b.Treasure, b.Box), next);
    }

    /// <summary>Gives the player what is in a box. True when that makes a weapon whole, which is his at once.</summary>
    public static bool Open(TreasureBoxDefine treasure, int box)
    {
        bool isWhole = false;
        Storage.Together(() =>
        {
            Player.SetTreasureState(treasure.gunID, Player.GetTreasureState(treasure.gunID) | 1 << box - 1);
            isWhole = Prizes.Give(PrizeOf(treasure, box), isFree: true);
        });
        return isWhole;
    }
}
