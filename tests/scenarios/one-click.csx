// One click does one thing. On many screens, each button is clicked twice in a row: the second click does nothing to what the first one has brought.
// And nobody who knows where he wants to go is held up: it takes him through a won level's screens as quickly as they come.
#load "../won.csx"
#load "../levels.csx"
using System.Numerics;
using QVCore;
using vettle;
using vettle.data;

const double Second = .15;

ContrastTest.Open("combat");
Clock("2026-03-01T10:00");
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
var player = Player.instance;
int held = 0, clicks = 0;

var screens = new Dictionary<string, Action>
{
    ["map"] = () => Menu(),
    ["card"] = () => { Menu(); Tap(CellOf(32).Node); },
    ["workshop"] = () => { Menu(); Tap(World.FindAny<UIBookMarkPanel>()!.BtnWeapon); },
    ["lobby"] = Lobby,
    ["new gun"] = () => { Lobby(); Tap("arrowRight"); Step(.5); Tap("btnPurchase"); },
    ["coins of the day"] = () => { Lobby(); Tap("btn_DailyGold"); },
    ["path"] = () => { Core.Player.maxlevel = 14; Won(15); WaitForWayOn(); },
    ["gold"] = () => { Menu(); Tap("btnAdGold"); },
    ["shop"] = () => { Menu(); Tap("btnInPurchase"); },
    ["reward"] = () => { Menu(); Tap("btnAdReward"); },
};

foreach (var (screen, open) in screens)
{
    open();
    Step(1.5);
    var names = Ways().Select(static b => b.Node.Name).Distinct().Where(static n => n is not ("btnQuit" or "quit")).ToArray();
    Expect(names.Length > 0, $"{screen} has buttons");
    for (int i = 0; i < names.Length; i++)
    {
        if (i > 0)
        {
            open();
            Step(1.5);
        }
        if (Ways().FirstOrDefault(b => b.Node.Name == names[i]) is not { } first) continue;     // a present that has gone meanwhile
        var at = Pointer.MiddleOf(first.Node)!.Value;
        Click(at);
        Step(Second - 2 * Time.Step);
        var second = Pointer.Under(at) is [var top, ..] ? top.Node.GetAbove<Button>() : null;
        bool isOther = second is { IsReady: true } && second != first, isDone = false;
        if (isOther) second!.Clicked += () => isDone = true;
        Click(at);
        clicks++;
        if (isOther) held++;
        Expect(!isDone, $"{screen}: the second click on {names[i]} presses {second?.Node}, too");
    }
}
Print($"{clicks} double clicks, {held} of them on something new");
Expect(held > 3, "some have met something new");

// The map may come late: who clicks again because nothing has happened yet opens no card there.
Menu();
Enter(30);
Begin();
Step(1);
Key("Escape");
Step(1);
var home = Pointer.MiddleOf(Find("leave")!)!.Value + new Vector2(8, 38);         // a level lies below that
Click(home);
Until(() => World.FindAny<MapView>() != null && Pointer.Under(home).Any(static g => g.Node.GetAbove<ChallengeItem>() != null), 5);
Click(home);
Step(.5);
Expect(World.FindAny<EnterViewPanelForUseItem>() == null, "who clicks twice to leave a level doesn't enter the next one");

// Somebody who knows where the way on will be clicks there several times a second, until the path is behind him.
var quickest = Through(0);
foreach (double pause in new[] { .12, .2, .3 })
{
    double hurried = Through(pause);
    Print($"a click each {pause} s takes {hurried:0.00} s, the quickest possible way {quickest:0.00}");
    Expect(hurried < quickest + .3 + pause, "nobody is held up who hurries");
}

// Whoever still hurries when the next card comes keeps it. Later a click beside it closes it.
Through(.2);
for (; World.FindAny<EnterViewPanelForUseItem>() == null; Step(.2)) Click(new(30, 560));
for (int i = 0; i < 2; i++, Step(.2)) Click(new(30, 560));
Expect(World.FindAny<EnterViewPanelForUseItem>() != null, "nobody closes the card before he has seen it");
Step(1);
Click(new(30, 560));
Step(.3);
Expect(World.FindAny<EnterViewPanelForUseItem>() == null, "a click beside the card closes it");

// A prize comes at once to who clicks beside everything, and nobody leaves before he has seen it.
Core.Player.maxlevel = 17;
Won(18);
for (float start = Time.Now; World.FindAny<RewardBoxViwe>() is not { BtnNext.Node.IsShown: true }; Step(.1))
{
    Expect(Time.Now - start < 1.8, "who clicks beside everything has his card at once");
    Click(new(30, 560));
}
Expect(World.FindAny<RewardBoxViwe>()!.Container.Children[0].IsShown, "it lies there");

double Through(double pause)
{
    Core.Player.maxlevel = 14;
    Step(1);                                    // the last click is long ago
    Won(14);
    Until(() => World.FindAny<ResultPanel>() != null, 2);
    float start = Time.Now;
    while (World.FindAny<ResultPanel>() != null)
    {
        Expect(Time.Now - start < 20, "he gets on");
        Click(new(300, 139));
        Step(Math.Max(pause - 2 * Time.Step, Time.Step));
    }
    return Time.Now - start;
}

void Click(Vector2 at)
{
    Press(at.X, at.Y);
    Release();
}

IEnumerable<Button> Ways() => World.Roots.SelectMany(static r => r.GetAll<Button>()).Where(static b => b.IsReady && Pointer.Obstacle(b.Node) == null);

void Menu()
{
    if (LoadingView.IsUp) Until(() => World.FindAny<Shooter>() != null, 15);
    Homecoming.Now = new();
    (Core.Player.maxlevel, Core.Player.maxLevelPractice) = (31, 3);
    player.SetDollars(270000, "test");
    var before = Scenes.Current;
    Core.ResLoader.LoadSceneAsync("Game");
    Until(() => Scenes.Current != before && World.FindAny<MapView>() != null, 8);
    Step(1);
}

void Lobby()
{
    Menu();
    player.SetWeaponState(WeaponState.Inactive);
    player.SetWeaponInUse(Arsenal.PepperMill);      // he has sold his gun again
    Tap("btnNight");
    Until(() => World.FindAny<PracticeMainPanel>() != null, 8);
    Step(1);
}
