// The shelf of presents with all kinds of goods, and the sheet that answers for each.
using System.Numerics;
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Core.ResLoader.LoadSceneAsync("Game");
Until(() => Scenes.Current.Name == "Game", 5);
var map = World.FindAny<GameView>()!.Node;
map.Shown = false;

// ---------------------------------------------------------------- the sheet
Node Sheet(string name, string kind = "bag", string number = "")
{
    StoreSheet.Offer(name, _ => { });
    var goods = Find("StoreSheet(Clone)/sheet/goods")!;
    foreach (string k in new[] { "bag", "pack", "coins" }) goods.Find(k)!.Shown = k == kind;
    goods.Find("few")!.Shown = kind == "bag";
    goods.Find("number")!.Shown = number != "";
    goods.Find("number")!.Get<Label>()!.Text = number;
    return goods;
}
void Take(string picture) { Step(.6); Shot(picture); Key("Escape"); Step(.2); }

Sheet("Explorer's bag");
Take("sheet-bag");
var goods = Sheet("Fairground bag");
(goods.Find("few")!.Shown, goods.Find("many")!.Shown) = (false, true);
Things(goods.Find("many")!, ("coin", "980"), ("hourglass", "x3"), ("shells", "x3"), ("star", "x3"), ("bolt", "x3"), ("spread", "x3"));
Take("sheet-bag-six");
Sheet("Slow clock", "pack", "x5");
Take("sheet-item");
Sheet("Coins", "coins", "5000");
Take("sheet-coins");

// ---------------------------------------------------------------- the shelf
var panel = Resources.Load<Node>("UnPack/AdBlockPanel")!.Instantiate();
var content = panel.Find("screen/shelf/m_contentTransform")!;
float height = 0;
Node Put(string cell, float x, float y)
{
    var node = Resources.Load<Node>("UnPack/" + cell)!.Instantiate(content);
    node.Rect!.At = new(x, -(height + y));
    return node;
}
void Things(Node into, params (string Picture, string Number)[] things)
{
    for (int i = 0; i < things.Length; i++)
    {
        var thing = Resources.Load<Node>("UnPack/GiftBag_Item")!.Instantiate(into);
        thing.LocalPosition = new(i % 4 * 70, 60 - i / 4 * 70, 0);
        thing.Find("m_iconImage")!.Get<Image>()!.Sprite = Resources.Load<Sprite>(things[i].Picture);
        thing.Find("m_numberText")!.Get<Label>()!.Text = things[i].Number;
    }
}
void Bag(string name, string picture, params (string, string)[] things)
{
    var bag = Put("GiftBag", 0, 193);
    bag.Find("m_nameText")!.Get<Label>()!.Text = name;
    bag.Find("m_iconImage")!.Get<Image>()!.Sprite = Resources.Load<Sprite>("photos/" + picture);
    Things(bag.Find("m_childTransform")!, things);
    height += 387;
}
void Packs(string cell, params (string Picture, string Number, string Name)[] packs)
{
    for (int i = 0; i < packs.Length; i++)
    {
        var pack = Put(cell, i % 3 * 182 - 182, 120 + i / 3 * 241);
        pack.Find("m_iconImage")!.Get<Image>()!.Sprite = Resources.Load<Sprite>(packs[i].Picture);
        pack.Find("m_numberText")!.Get<Label>()!.Text = packs[i].Number;
        (pack.Find("m_nameText") ?? pack.Find("more/m_additionText"))!.Get<Label>()!.Text = packs[i].Name;
    }
    height += (packs.Length + 2) / 3 * 241 + 14;
}
void Done()
{
    Put("RestoreBtn", 0, 100);
    height += 204;
    var rect = content.Rect!;
    rect.Size = new(rect.Size.X, height);
    panel.Find("screen/shelf")!.Get<Scroll>()!.Place = new(0, 1);
}
void Clear()
{
    foreach (var child in content.Children.ToArray()) child.DestroyNow();
    height = 0;
}

Bag("Explorer's bag", "chest-brown-open", ("coin", "280"), ("hourglass", "x3"), ("shells", "x3"), ("star", "x3"));
Bag("Sailor's bag", "chest-blue-open", ("hourglass", "x3"), ("shells", "x3"), ("bolt", "x3"));
Done();
panel.Find("room/stage/friend")!.Shown = panel.Find("room/stage/chest")!.Shown = false;
Step(.5);
Shot("store-bags");

var price = content.Children.First();           // as a store that takes money would have it
(price.Find("before")!.Shown, price.Find("m_IAPButton/m_presentPriceisoCurrencyCodeText")!.Shown) = (true, true);
price.Find("m_IAPButton/m_presentPriceText")!.Get<Label>()!.Text = "4.99";
Step(.1);
Shot("store-priced");

Clear();
Bag("Fairground bag", "chest-red-open", ("coin", "980"), ("hourglass", "x3"), ("shells", "x3"), ("star", "x3"), ("bolt", "x3"), ("spread", "x3"));
Packs("BuyMoney", ("coin", "5000", "20%"), ("coin", "12000", "35%"), ("coin", "30000", "50%"));
Packs("BuyItem", ("hourglass", "x5", "Slow clock"), ("shells", "x5", "Three shells"), ("star", "x5", "Double points"));
Done();
Step(.5);
Shot("store-all-kinds");

Clear();
Packs("BuyMoney");
Packs("BuyItem");
Done();
panel.Find("screen/veil")!.Shown = false;
panel.Find("screen/none")!.Shown = panel.Find("room/stage/friend")!.Shown = panel.Find("room/stage/chest")!.Shown = true;
panel.Find("screen/shelf")!.LocalPosition -= new Vector3(0, 700, 0);          // its last button stands on the curtain
Step(.5);
Shot("store-empty");
