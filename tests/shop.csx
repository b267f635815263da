// Opens the shop, and fills its shelf with goods of all kinds: the game itself gives only bags away.
using QVCore;
using vettle;

AdBlockPanel Shop(int highest = 60, params PurchaseGoodsDefine[] goods)
{
    Map(highest, goods);
    return Enter();
}

void Map(int highest, params PurchaseGoodsDefine[] goods)
{
    vettle.Game.Begin();
    Until(() => Find("splash/enter") != null, 3);
    if (goods.Length > 0) Sell(goods);
    Core.Player.maxlevel = highest;
    Core.ResLoader.LoadSceneAsync("Game");
    Until(() => World.FindAny<GameView>() != null, 5);
    Step(1);
}

AdBlockPanel Enter()
{
    Tap("btnInPurchase");
    Step(.1);
    return World.FindAny<AdBlockPanel>()!;
}

/// Nothing else is in the table from now on.
void Sell(params PurchaseGoodsDefine[] goods)
{
    var tables = DataManager.Instance.csvData!;
    tables.PurchaseGoods.Clear();
    tables.PurchaseGoods.AddRange(goods);
    tables.Index();
}

PurchaseGoodsDefine Bag(int id, int place, int coins, params string[] items) => new()
{
    ID = id, BuyType = Goods.Bag, PackPos = place, IsOnlyOne = 1, MoneyNumber = coins, ItemList = [.. items], Name = 80020 + id, BagType = 80020,
    ProductId = $"bag{id}", Icon = $"photos/chest-{(place == 1 ? "red" : "blue")}-open",
};

PurchaseGoodsDefine Coins(int id, int number, int more) =>
    new() { ID = id, BuyType = Goods.Coins, MoneyNumber = number, Addition = more, Icon = "coin", ProductId = $"coins{id}" };

PurchaseGoodsDefine Items(int id, int item, int count) =>
    new() { ID = id, BuyType = Goods.Items, ItemList = [$"{item},{count}"], Name = DataManager.Instance.csvData!.GetLevelItemByID(item)!.itemName, ProductId = $"item{id}" };
