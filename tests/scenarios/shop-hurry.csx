// A hurried hand in the shop: two minutes of taps, drags and Escape. It never has two sheets or two screens, a dead button, or a bag that wasn't counted.
#load "../shop.csx"
using QVCore;
using vettle;

var errors = new List<string>();
Log.Written += (kind, text) => { if (kind is "error" or "fault") errors.Add(text); };
var panel = Shop(60);
PurchaseGoodsDefine[] goods = [Bag(1, 1, 40, "901,1"), Bag(2, 2, 60, "902,1", "903,1"), Coins(3, 100, 10), Coins(4, 700, 20), Items(5, 904, 5)];
foreach (var bag in goods) bag.IsOnlyOne = 0;
var later = Bag(6, 1, 80);
later.UnlockLevel = 900;
Sell([.. goods, later]);
panel.Rebuild();
var save = Player.instance;
var random = new Random(8);
string[] places = ["leave", "close", "RestoreBtn(Clone)", "m_btn_Back"];
int visits = 0, before = 0;
for (float start = Time.Now; Time.Now - start < 120;)
{
    string place = random.Next(3) == 0 ? places[random.Next(places.Length)]
        : World.Cover != null ? "take" : World.FindAny<AdBlockPanel>() != null ? "m_IAPButton" : "btnInPurchase";
    var nodes = World.Roots.Where(static r => r.IsShown).SelectMany(static r => r.GetAll<Button>()).Where(b => b.Node.Name == place && b.Node.IsShown).ToArray();
    var at = random.Next(5) > 0 && nodes.Length > 0 && Pointer.MiddleOf(nodes[random.Next(nodes.Length)].Node) is { } middle ? middle : new(random.Next(640), random.Next(200, 900));
    if (random.Next(15) == 0) Key("Escape");
    if (random.Next(6) == 0) Store(new[] { "taken", "refused", "closed", "9" }[random.Next(4)]);
    for (int taps = random.Next(1, 4); taps > 0; taps--)
    {
        Press(at.X, at.Y);
        if (random.Next(6) == 0) Move(at.X, at.Y + random.Next(-300, 300), .1);
        Release();
    }
    Step(random.NextDouble() * .4);
    int Taken(int id) => save.GetIAPCountByProductId(id);
    Expect(save.dollars == 40 * Taken(1) + 60 * Taken(2) + 100 * Taken(3) + 700 * Taken(4), $"{save.dollars} coins are what was taken");
    Expect(save.GetLevelItemCountByID(901) == Taken(1) && save.GetLevelItemCountByID(904) == 5 * Taken(5), "and so are the items");
    int shops = World.Roots.Count(static r => r.Get<AdBlockPanel>() != null), maps = World.Roots.Count(static r => r.Get<GameView>() != null);
    bool hasStrayed = shops + maps == 0 && World.FindAny<UIBookMarkPanel>() != null;        // to another tab
    Expect(shops + maps == 1 || hasStrayed, $"there are {shops} shops and {maps} maps");
    Expect(World.Roots.Count(static r => r.Get<StoreSheet>() != null) <= 1, "there is one sheet");
    if (shops > before) visits++;
    before = shops;
    if (Find("GameQuit") != null) Key("Escape");
    if (hasStrayed || maps == 1 && (World.FindAny<EnterViewPanelForUseItem>() != null || Find("btnInPurchase") is not { } gift || Pointer.Obstacle(gift) != null))
    {
        Core.ResLoader.LoadSceneAsync("Game");              // this is about the shop
        Until(() => Scenes.Current.Name == "Game" && Find("btnInPurchase") != null && !LoadingView.IsUp, 15);
        Step(.5);
    }
}
Step(1);
if (World.Cover != null) Key("Escape");
Step(1.5);
if (World.FindAny<AdBlockPanel>() == null) Enter();
StoreManager.Next = null;
World.FindAny<AdBlockPanel>()!.shelf.Place = new(0, 1);
int bags = save.GetIAPCountByProductId(1);
Tap(World.FindAny<GiftBagView>()!.m_IAPButton.Node);
Step(.3);
Tap("take");
Step(.3);
Expect(save.GetIAPCountByProductId(1) == bags + 1, "its buttons still work");
Expect(errors.Count == 0, string.Join('\n', errors));
Print($"{visits} visits, {goods.Sum(g => save.GetIAPCountByProductId(g.ID))} things taken");
Expect(visits > 10 && bags > 5, "the hand got somewhere");
