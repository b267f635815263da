// After gold that was won for the first time there is nothing to decide, and the path goes on by itself: to the next card, or to what waits on the map. Otherwise it
// waits for NEXT LEVEL. Who clicks can't wait, and a click that comes too late does nothing on what follows.
#load "../won.csx"
#load "../map.csx"
using QV.Data;
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Core.Player.maxlevel = 4;
UIManager.GiveFirstClothes();                   // he knows her already
UIManager.UIGetItems.Clear();

foreach (var (level, medal, isNew, goes, why) in new[]
{
    (5, ShootPhase.Gold, true, true, "gold"), (14, ShootPhase.Crown, true, true, "a crown"), (5, ShootPhase.Silver, true, false, "silver"),
    (5, ShootPhase.Gold, false, false, "a level of long ago"), (3, ShootPhase.Gold, true, true, "a friend who waits"), (10, ShootPhase.Gold, true, false, "a weapon"),
    (13, ShootPhase.Gold, true, false, "a box"), (15, ShootPhase.Gold, true, false, "a parachute"), (26, ShootPhase.Gold, true, false, "a payday"),
})
{
    Path(level, medal, isNew);
    Expect(IsGone(within: 2) == goes, $"after {why} the path {(goes ? "goes on" : "waits")}");
    if (goes && level == 3) Expect(Find("hand") != null && !Card(4), "the map calls to her");
    else if (goes) Until(() => Card(level + 1), 2);
    else Expect(!IsGone(within: 2), $"after {why} it waits for longer");
}

// Who clicks anywhere is there at once, and the way back leads to the map alone.
Path(5);
Step(.7);
Press(20, 500);
Release();
Expect(IsGone(within: .5), "a click hurries it");
Until(() => Card(6), 2);
Path(5);
Step(.5);
Tap("BtnHome");
Expect(IsGone(within: .5) && !Card(6), "the way back leads to the map");
Step(2);
Expect(!Card(6), "and nothing comes after it");

// A click that comes too late, before anybody can have seen PLAY, which comes there.
Settings.Set("TREASURE_MET", 11);               // he has seen that his first box waits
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
