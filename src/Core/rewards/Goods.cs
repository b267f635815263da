using Engine;
using vettle;

/// <summary>What lies on the shelf of the shop, and what the player gets of it.</summary>
public static class Goods
{
    /// <summary>Kinds of goods, as the table counts them.</summary>
    public const int Bag = 1, Items = 2, Coins = 3;

    static TableData Tables => TableData.Now;

    /// <summary>All that the player has come far enough for, in the order of the table.</summary>
    public static IEnumerable<PurchaseGoodsDefine> Unlocked => Tables.PurchaseGoods.Where(static g => g.UnlockLevel <= QVCore.Core.Player.maxlevel);

    /// <summary>The level that brings something new; none when there is nothing more to come.</summary>
    public static int? NextAt => Tables.PurchaseGoods.Where(static g => g.UnlockLevel > QVCore.Core.Player.maxlevel).Min(static g => (int?)g.UnlockLevel);

    /// <summary>The bag in the upper place, 1, or in the lower one, 2: the first that he can still take.</summary>
    public static PurchaseGoodsDefine? BagAt(int place) => Unlocked.FirstOrDefault(g => g.BuyType == Bag && g.PackPos == place && !IsTaken(g));

    public static bool IsBagWaiting => BagAt(1) != null || BagAt(2) != null;

    /// <summary>The shelf isn't empty.</summary>
    public static bool AreThere => IsBagWaiting || Unlocked.Any(static g => g.BuyType is Coins or Items);

    /// <summary>It comes once, and he has had it.</summary>
    public static bool IsTaken(PurchaseGoodsDefine goods) => goods is { BuyType: Bag, IsOnlyOne: 1 } && Player.instance.GetIAPCountByProductId(goods.ID) > 0;

    /// <summary>What is in it, coins first. An entry that nobody can read is left out, and so is an item that the game doesn't have.</summary>
    public static List<RewardItemData> ThingsIn(PurchaseGoodsDefine goods)
    {
        List<RewardItemData> things = [];
        if (goods is { BuyType: not Items, MoneyNumber: > 0 }) things.Add(new(RewardItemType.Dollars, goods.MoneyNumber, 0));
        if (goods.BuyType == Coins) return things;
        foreach (string entry in goods.ItemList)
        {
            if (entry.Split(',') is [var item, var count] && int.TryParse(item, out int id) && int.TryParse(count, out int number) && number > 0)
            {
                if (new RewardItemData(RewardItemType.LevelItem, number, id) is { Exists: true } thing) things.Add(thing);
            }
            else Log.Once($"An entry of goods {goods.ID} is no item and its number: {entry}");
        }
        return things;
    }

    /// <summary>A thing as the shop shows it.</summary>
    public static Sprite? PictureOf(RewardItemData thing) =>
        thing.Type == RewardItemType.LevelItem ? Resources.Load<Sprite>(Tables.GetLevelItemByID(thing.Id)!.PurchaseUIIcon) : thing.Picture;

    /// <summary>All of it is the player's, and counted, in one change.</summary>
    public static void Take(PurchaseGoodsDefine goods) => Storage.Together(() =>
    {
        var player = Player.instance;
        player.AddIAPCountByProductId(goods.ID, 1);
        foreach (var (type, count, id) in ThingsIn(goods))
            if (type == RewardItemType.Dollars) player.SetDollars(player.dollars + count, "goods");
            else player.AddLevelItem(id, count);
    });
}
