// The shelf of the shop: what is offered, what its buttons say, how the store can answer, and where everything stands.
#load "../shop.csx"
using System.Numerics;
using QVCore;
using vettle;

var panel = Shop(60, Bag(1, 1, 500, "901,3", "902,3", "903,3"));
var save = Player.instance;

// Prices. What costs nothing has no currency and never cost more.
foreach (var (listed, known, currency, times, bag, before, pack) in new (float, double?, string, float, string, string, string)[]
{
    (0, null, "", 2, "FREE", "", "FREE"),
    (.99f, null, "", 2, "0.99 USD", "1.98 USD", "0.99 USD"),
    (5, null, "", 2, "5.00 USD", "10.00 USD", "5 USD"),
    (5, 4.999, "EUR", 2, "4.99 EUR", "9.99 EUR", "4.99 EUR"),
    (5, 3, "", 2, "3.00 USD", "6.00 USD", "3.00 USD"),
    (5, 0, "EUR", 2, "FREE", "", "FREE"),
    (5, null, "", 0, "5.00 USD", "", "5 USD"),
})
{
    PurchaseGoodsDefine[] goods = [Bag(1, 1, 500, "901,3"), Coins(2, 5000, 20)];
    StoreManager.Products.Clear();
    foreach (var row in goods)
    {
        (row.PresentPrice, row.OriginalPrice) = (listed, times);
        if (known is { } price) Store(row.ProductId, price, currency);
    }
    Reopen(goods);
    var (first, second) = (World.FindAny<GiftBagView>()!, World.FindAny<BuyMoney>()!);
    string[] said = [Said(first.m_presentPriceText, first.m_presentPriceisoCurrencyCodeText), Said(first.m_originalPriceText, first.m_originalPriceisoCurrencyCodeText), Said(second.m_priceText, second.m_priceisoCurrencyCodeText)];
    Expect(said.SequenceEqual([bag, before, pack]), $"{listed}, known as {known} {currency}: {string.Join(" | ", said)}");
}
StoreManager.Products.Clear();

// Whatever the store answers, the player hears of it, nothing stays covered, and only what is taken is his.
foreach (var (end, words) in new[]
{
    ("closed", "closed right now"), ("pending", "on its way"), ("missing", "on the shelf"), ("unsigned", "couldn't check"), ("refused", "next time"),
    ("declined", "Nothing was charged"), ("twice", "already have"), ("unknown", "went wrong"), ("7", ""), ("taken", "It's yours"),
})
{
    Reopen(Bag(1, 1, 500, "901,3", "902,x", "777,3", "903"), Bag(3, 1, 40, "901,1"));
    var (coins, clocks) = (save.dollars, save.GetLevelItemCountByID(901));
    Store(end);
    Tap(World.FindAny<GiftBagView>()!.m_IAPButton.Node);
    Step(.2);
    Expect(Find("WaitUI(Clone)") != null, "the store thinks");
    Key("Escape");
    Expect(World.FindAny<AdBlockPanel>() != null && World.Cover == null, "nobody leaves meanwhile");
    Step(.2);
    Expect(Find("WaitUI(Clone)") == null, $"{end}: the shop is open again");
    string told = World.FindAny<AlertTips>()?.tipsContent.Text ?? "";
    Expect(words == "" ? told == "" : told.Contains(words), $"{end}: he hears \"{told}\"");
    bool isTaken = end == "taken";
    Expect((save.dollars - coins, save.GetLevelItemCountByID(901) - clocks, save.GetIAPCountByProductId(1)) == (isTaken ? (500, 3, 1) : (0, 0, 0)), $"{end}: his purse fits");
    Until(() => World.FindAny<AlertTips>() == null, 4, "the word goes away");
}
Expect(World.FindAny<GiftBagView>()!.m_IAPButton.Goods!.ID == 3, "the next bag has taken its place");
Expect(panel.m_coinText.Text == Global.CurrencyScaleConversion(save.dollars), "the purse is right");

// A purchase that ends without its page is paid all the same, and so is a pack, which leaves the shelf as it is.
Reopen(Coins(5, 1200, 10), Items(6, 903, 5));
int had = save.dollars, stars = save.GetLevelItemCountByID(903);
Store("taken");
Tap(World.FindAny<BuyItem>()!.m_IAPButton.Node);
Step(.5);
Expect(save.GetLevelItemCountByID(903) == stars + 5, "five stars");
Step(1);
Store("taken");
Tap(World.FindAny<BuyMoney>()!.m_IAPButton.Node);
panel.Node.Destroy();
Step(.5);
Expect(save.dollars == had + 1200, "the coins are there, and the page isn't");
World.FindAny<AlertTips>()?.Node.Destroy();
UIBookMarkPanel.ComeBack();
Step(1);
panel = Enter();

// One to seven packs, in rows of three; a shelf without goods has company.
for (int count = 0; count <= 7; count++)
{
    Reopen([.. Enumerable.Range(1, count).Select(i => Coins(10 + i, 1000 * i, 5 * i))]);
    var cells = panel.m_contentTransform.Node.GetAll<BuyMoney>().Select(c => c.Node.Rect!.At).ToArray();
    Expect(cells.SequenceEqual(Enumerable.Range(0, count).Select(i => new Vector2(i % 3 * 182 - 182, -(120 + i / 3 * 241)))), $"{count} packs stand in rows");
    Expect(panel.m_contentTransform.Size.Y == 232 + (count + 2) / 3 * 241, $"{count} packs are {panel.m_contentTransform.Size.Y} high");
    Expect(panel.none.Shown == (count == 0) && panel.veil.Shown == (count > 0), $"{count} packs: an empty shelf says so");
}
Expect(Find("RestoreBtn(Clone)") == null, "no button tells of presents that don't come");
var later = Bag(99, 1, 500);
later.UnlockLevel = 165;
Reopen(later);
Expect(Find("RestoreBtn(Clone)") == null && panel.next.Text.Contains("165"), "an empty shelf says itself when the next one comes");
Reopen(Coins(2, 5000, 20), later);
Tap("RestoreBtn(Clone)");
Step(.1);
Expect(World.FindAny<AlertTips>()!.tipsContent.Text.Contains("165"), "a full one has a button for that");

// Where cells have no layout their places stay empty, and all the rest works.
string more = Path.Combine(Storage.Folder, "more");
Directory.CreateDirectory(Path.Combine(more, "UnPack"));
Spoil("GiftBag_Item", "RestoreBtn", "BuyItem");
Reopen(Bag(4, 1, 500, "901,3"), Coins(2, 5000, 20), Items(6, 903, 5), later);
had = save.dollars;
Store("taken");
Tap(World.FindAny<GiftBagView>()!.m_IAPButton.Node);
Step(1.5);
Expect(save.dollars == had + 500 && panel.m_coinText.Text == Global.CurrencyScaleConversion(save.dollars), "a bag that shows nothing brings everything");
Expect(World.FindAny<BuyMoney>() != null && Find("WaitUI(Clone)") == null, "the coins stand there");

// Without its sheet the shop is closed, and says so.
Spoil("StoreSheet");
Reopen(Bag(1, 1, 500, "901,3"), Coins(2, 5000, 20));
Step(1.2);
Tap(World.FindAny<BuyMoney>()!.m_IAPButton.Node);
Step(.2);
Expect(World.FindAny<AlertTips>()!.tipsContent.Text.Contains("closed right now") && Find("WaitUI(Clone)") == null, "every click is answered");

void Spoil(params string[] layouts)
{
    foreach (string layout in layouts) File.WriteAllText(Path.Combine(more, "UnPack", layout + ".xml"), "nothing");
    Resources.AddFolder(more);
}

void Reopen(params PurchaseGoodsDefine[] goods)
{
    Sell(goods);
    panel.Rebuild();
    Step();
}

static string Said(Label price, Label currency) => !price.Node.IsShown ? "" : currency.Node.IsShown ? $"{price.Text} {currency.Text}" : price.Text;
