// After gold that was won for the first time, the button fills, and the path goes on to the next card by itself. It waits for who may want something else there, and a
// click that comes too late for NEXT LEVEL does nothing on what follows.
#load "../won.csx"
#load "../map.csx"
using QV.Data;
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);

foreach (var (level, medal, isNew, goes, why) in new[]
{
    (5, ShootPhase.Gold, true, true, "gold"), (14, ShootPhase.Crown, true, true, "a crown"), (5, ShootPhase.Silver, true, false, "silver"),
    (5, ShootPhase.Gold, false, false, "a level of long ago"), (3, ShootPhase.Gold, true, false, "a friend who waits"), (10, ShootPhase.Gold, true, false, "a weapon"),
    (13, ShootPhase.Gold, true, false, "a box"), (15, ShootPhase.Gold, true, false, "a parachute"), (26, ShootPhase.Gold, true, false, "a payday"),
})
{
    Path(level, medal, isNew);
    Expect(IsGone(within: 2) == goes, $"after {why} the path {(goes ? "goes on" : "waits")}");
    if (goes) Until(() => Card(level + 1), 2);
    else Expect(!IsGone(within: 2), $"after {why} it waits for longer");
}

// Who moves onto a button or clicks anywhere is waited for, and a hand that rests on one is not.
foreach (var (what, goes) in new[] { ("BtnNext", false), ("BtnReplay", false), ("title", true), ("click", false), ("rests", true) })
{
    Move(what == "rests" ? 416 : 20, what == "rests" ? 139 : 500);
    Path(5);
    Step(.7);
    if (what == "click") Press(20, 500);
    else if (what == "rests") Move(419, 141);
    else if (Pointer.MiddleOf(Find(what)!) is { } at) Move(at.X, at.Y, .2);
    Release();
    Expect(IsGone(within: 3) == goes, $"{what}: the path {(goes ? "goes on" : "waits")}");
    if (goes) continue;
    Tap("BtnNext");
    Until(() => Card(6), 5);
}

// A click for NEXT LEVEL that comes too late, before anybody can have seen PLAY, which comes to the same place.
Settings.Set("TREASURE_MET", 11);               // he has seen that his first box waits
for (double late = 0; late < .45; late += .08)
{
    Move(400, 180);
    Path(14);
    Until(() => World.FindAny<ResultPanel>() is not { BtnNext.IsReady: true }, 4);
    Step(late);
    Press(400, 180);
    Release();
    Step(1.5);
    Expect(Card(15) && !LoadingView.IsUp, $"a click {late:F2} s after the path has gone does nothing");
}
Expect(Pointer.Under(Input.Pointer)[0].Node.GetAbove<Button>() == Find<Button>("btnPlay"), "PLAY is where NEXT LEVEL was");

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
