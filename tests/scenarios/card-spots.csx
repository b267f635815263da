// A spot on the card of a level, or on the question for an item, that is left early, doesn't come or is taken back by closing brings nothing,
// opens nothing later, and leaves every button alive.
#load "../map.csx"
using QVCore;
using vettle;

const int Level = 18;
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Come();

foreach (var (way, cross) in new[] { ("btnAD", "btnClose"), ("playAdBtn", "closebtn") })
{
    Ask(way);
    Ad("dismissed");
    Tap(way);
    Until(() => World.FindAny<Spot>() != null, 1);
    Until(() => World.FindAny<Spot>() == null, 3);
    Nothing("who leaves early");

    Ask(way);
    Ad("earned");
    Tap(way);
    Until(() => World.FindAny<Spot>() != null, 1);
    Step(.5);
    Tap("Spot(Clone)/close");
    Nothing("who closes it");

    Ask(way);
    Ad("none");
    Tap(way);
    Step(.5);
    Expect(Find<SpotButton>(way)!.IsWaiting && !Find<Button>(cross)!.Usable, "nobody leaves while one is on its way");
    Until(() => !Find<SpotButton>(way)!.IsWaiting, 6);
    Ad("earned");
    Nothing("who has waited in vain");
}

// The cross first, and then still quickly a spot.
Ask("playAdBtn");
Tap("closebtn");
Hurry("playAdBtn");
Nothing("who has closed the question");
Tap("btnClose");
Hurry("btnAD");
Gone("who has closed the card");

// What is on its way when the map goes comes to nobody.
Come();
Ad("none");
Tap("btnAD");
Step(.3);
Scenes.Load("Game");
Step(.3);
Ad("earned");
Gone("who is elsewhere");

// Where one may interrupt, the level waits for it.
Come();
Settings.Set("CURR_MAX_LEVEL", Level - 1);
Ad("dismissed");
Tap("btnPlay");
Step(.1);
Expect(World.FindAny<Spot>() != null && !LoadingView.IsUp, "first the spot");
Until(() => World.FindAny<Shooter>() != null, 20);

void Come()
{
    Core.Player.maxlevel = Level - 1;
    Scenes.Load("Game");
    Until(() => World.FindAny<GameView>() != null, 5);
    Step(1);
    if (World.FindAny<EnterViewPanelForUseItem>() == null) Tap(CellOf(Level).Node);
    Step(.7);
}

// The question opens before its spot can be asked for.
void Ask(string way)
{
    if (way == "btnAD" || World.FindAny<AdBuyItemPanel>() != null) return;
    Tap(Find("itemUseList")!.Children[^1]);
    Step(.7);
}

void Hurry(string button)
{
    Ad("earned");
    if (Pointer.Obstacle(Find(button)!) == null) Tap(button);
}

void Nothing(string who)
{
    Step(2);
    var machine = World.FindAny<EnterViewPanelForUseItem>()!.randomManager;
    Expect(World.FindAny<Spot>() == null && !machine.IsRunning && machine.Won == 0, $"{who} gets no prize, and no spot later");
    Expect(World.FindAny<EnterViewPanelForUseItem>()!.itemUseList.GetAll<EnterLevelSelectItemCellCtrl>()[^1] is { selectItemID: 0, addIcon.Shown: true }, $"{who} gets no item");
    string[] buttons = World.FindAny<AdBuyItemPanel>() != null ? ["playAdBtn", "closebtn"] : ["btnAD", "btnPlay", "btnClose"];
    foreach (string button in buttons) Expect(Find<Button>(button)!.Usable && Pointer.Obstacle(Find(button)!) == null, $"{who} still has {button}");
}

void Gone(string who)
{
    Step(6);
    Expect(World.FindAny<Spot>() == null && World.FindAny<EnterViewPanelForUseItem>() == null, $"{who} sees neither card nor spot");
}
