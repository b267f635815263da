// The shop's shelf in all its states, and the sheet that answers for each kind of goods.
#load "../../shop.csx"
using QVCore;
using vettle;

var panel = Shop(60);
Player.instance.SetDollars(3450, "gift");
void Reopen(string picture, params PurchaseGoodsDefine[] goods)
{
    Sell(goods);
    panel.Node.Destroy();
    panel = Resources.Load<Node>("UnPack/AdBlockPanel")!.Instantiate().Get<AdBlockPanel>()!;
    Step(.5);
    Shot(picture);
}
void Ask(string picture, StoreButton button)
{
    Tap(button.Node);
    Step(.6);
    Shot(picture);
    Key("Escape");
    Step(1.5);
}

Reopen("store-bags", [.. DataManager.Instance.csvData!.PurchaseGoods]);
Ask("sheet-bag", World.FindAny<GiftBagView>()!.m_IAPButton);

var large = Bag(1, 1, 980, "901,3", "905,3", "903,3", "906,3", "904,3");
Reopen("store-all-kinds", large, Coins(2, 5000, 20), Coins(3, 12000, 35), Coins(4, 30000, 50), Items(5, 901, 5), Items(6, 905, 5), Items(7, 903, 5));
Ask("sheet-bag-six", World.FindAny<GiftBagView>()!.m_IAPButton);
Ask("sheet-coins", World.FindAny<BuyMoney>()!.m_IAPButton);
Ask("sheet-item", World.FindAny<BuyItem>()!.m_IAPButton);

Store("bag1", 4.99, "EUR");
large.OriginalPrice = 2;
Reopen("store-priced", large, Coins(2, 5000, 20));
Store("closed");
Tap(World.FindAny<GiftBagView>()!.m_IAPButton.Node);
Step(.28);
Shot("store-thinks");
Step(.2);
Shot("store-closed");
Reopen("store-empty");
