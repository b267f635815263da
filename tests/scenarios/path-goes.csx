// The path passes by after every medal, to the next card or to what waits on the map. It only waits where something is given or offered. Who clicks can't wait, and a
// click that comes too late does nothing on what follows. The card waits for PLAY, and who plays again is there at once.
#load "../won.csx"
#load "../map.csx"
using QV.Data;
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
MedalsComeFirst();
Core.Player.maxlevel = 4;
UIManager.UIGetItems.Clear();

foreach (var (level, medal, isNew, goes, why) in new[]
{
    (5, ShootPhase.Gold, true, true, "gold"), (14, ShootPhase.Crown, true, true, "a crown"), (5, ShootPhase.Silver, true, true, "silver"), (5, ShootPhase.Copper, true, true, "copper"),
    (5, ShootPhase.Gold, false, true, "a level of long ago"), (3, ShootPhase.Gold, true, true, "a friend who waits"), (26, ShootPhase.Gold, true, true, "a payday"),
    (10, ShootPhase.Gold, true, false, "a weapon"), (13, ShootPhase.Gold, true, false, "a box"), (15, ShootPhase.Gold, true, false, "a parachute"),
})
{
    Path(level, medal, isNew);
    Expect(IsGone(within: 2) == goes, $"after {why} the path {(goes ? "goes on" : "waits")}");
    if (!goes)
    {
        Expect(!IsGone(within: 3), $"after {why} it waits for longer");
        WaitForWayOn();
        Tap(WayOn()!.Node);
        Expect(IsGone(within: 1), $"and with {why} one click leads on");
    }
    if (level == 3) Expect(Find("hand") != null && !Card(4), "the map calls to her");
    else if (level == 10) Expect(Find("treasure/hand") != null && !Card(11), "the map calls to the first box");
    else Until(() => Card(level + 1), 2);
}
Step(9);
Expect(Card(16) && !LoadingView.IsUp, "the card waits for PLAY");

// Who clicks anywhere or presses Space is there at once, and the way back leads to the map alone.
foreach (bool clicks in new[] { true, false })
{
    Path(5);
    Step(.7);
    if (clicks)
    {
        Press(20, 500);
        Release();
    }
    else Key("Space");
    Expect(IsGone(within: .5), "that hurries it");
    Until(() => Card(6), 2);
    Step(1);
    Expect(Card(6) && !LoadingView.IsUp, "and it presses nothing on the card");
}
Path(5);
Step(.5);
Tap("BtnHome");
Expect(IsGone(within: .5) && !Card(6), "the way back leads to the map");
Step(2);
Expect(!Card(6), "and nothing comes after it");

// No key leads past a present: it opens it, waits while the coins are counted, and takes them.
foreach (string key in new[] { "Escape", "Space" })
{
    Path(15);
    Until(() => Find("BtnReward") != null, 9);
    Step(.3);
    int coins = Player.instance.dollars;
    foreach (string next in new[] { key, "Escape", "Escape" })
    {
        Key(next);
        Step(.2);
        Expect(World.FindAny<CountdownSettlement>() != null && World.FindAny<ResultPanel>() != null, $"{key} opens the present, and Escape closes nothing");
    }
    Until(() => Find("front/on") != null, 6);
    Step(.3);
    Key(key);
    Expect(IsGone(within: 1) && Player.instance.dollars == coins + RewardPath.CoinsOfParachute(15), $"{key} takes it, and then the path goes on");
}

// A click that comes too late, before anybody can have seen PLAY, which comes there.
for (double late = 0; late < .45; late += .08)
{
    Move(400, 180);
    Path(14);
    Until(() => Find<Button>("BtnHome")!.IsReady, 3);
    Until(() => World.FindAny<ResultPanel>() is not { BtnHome.IsReady: true }, 4);
    Step(late);
    Press(400, 180);
    Release();
    Step(1.5);
    Expect(Card(15) && !LoadingView.IsUp, $"a click {late:F2} s after the path has gone does nothing");
}
Expect(Pointer.Under(Input.Pointer)[0].Node.GetAbove<Button>() == Find<Button>("btnPlay"), "PLAY was there");

// Again: the path only comes for what he doesn't know yet.
foreach (int level in new[] { 5, 13 })
{
    Core.Player.maxlevel = level - 1;
    Won(level, ShootPhase.Silver, again: true);
    if (level == 13)
    {
        Until(() => World.FindAny<RewardBoxViwe>() is { BtnNext.Node.IsShown: true }, 9);
        Step(.3);
        Tap("BtnNext");
    }
    Until(() => LoadingView.IsUp, 1);
    Expect(World.FindAny<ResultPanel>() == null && World.FindAny<LevelCard>() == null, "nothing else comes");
    Until(() => World.FindAny<Shooter>() != null, 20);
    Expect(Core.Player.param.choosenFieldID == level, "the same level begins once more");
}

void Path(int level, ShootPhase medal = ShootPhase.Gold, bool isNew = true)
{
    Core.Player.maxlevel = isNew ? level - 1 : level + 3;
    Won(level, medal, targets: level == 26 ? 200 : 0);
    Until(() => World.FindAny<ResultPanel>() != null, 3);
}

bool IsGone(double within)
{
    for (float start = Time.Now; World.FindAny<ResultPanel>() != null && Time.Now - start < within;) Step(.1);
    return World.FindAny<ResultPanel>() == null;
}

bool Card(int level) => World.FindAny<LevelCard>()?.StageNum.Text == $"LEVEL {level}";
