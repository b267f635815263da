// Who can't wait ends a draw by a click on the machine, on PLAY or by Space, and sees what it is before the level begins. PLAY begins it, too.
#load "../levels.csx"
using QV.Util;
using QVCore;
using vettle;

Clock("2026-03-01T10:00");
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
foreach (var (level, how, plays) in new[] { (13, "heading", false), (15, "btnPlay", true), (15, "twice", true), (15, "Space", true), (15, "", false) })
{
    Core.Player.maxlevel = level - 1;
    Scenes.Load("Game");
    Step(1);
    Tap(CellOf(level).Node);
    Step(.7);
    Ad("earned");
    LookFor("spins");
    var machine = World.FindAny<RandomDrawManager>()!;
    Tap("btnAD");
    Until(() => machine.IsRunning, 9);
    Step(.3);
    float from = Time.Now;
    if (how == "Space") Key(how);
    else if (how != "") Tap(plays ? "btnPlay" : how);
    if (how == "twice") Tap("btnPlay");
    Until(() => machine.Won > 0, how == "" ? 2 : .5);
    Print($"level {level}, {how}: {Time.Now - from:F2} s");
    Step(1.2);
    Expect(World.FindAny<LevelCard>() != null && !LoadingView.IsUp && Find("prizeName") != null, $"{how}: he can read what it is");
    Expect(RewardRandomInfo.GetRewardItemID(level) == machine.Won && RewardRandomInfo.RandomCount > 1, $"{how}: it is his");
    Step(.4);
    Expect(LoadingView.IsUp == plays, $"{how}: the level {(plays ? "begins" : "waits")}");
    if (plays) Begin();
}

// Who has pressed PLAY meanwhile, and then looks for an item, isn't taken away from it.
Core.Player.maxlevel = 17;
Scenes.Load("Game");
Step(1);
Tap(CellOf(18).Node);
Step(.7);
Ad("earned");
LookFor("spins");
Tap("btnAD");
Until(() => World.FindAny<RandomDrawManager>()!.IsRunning, 9);
Tap("btnPlay");
Until(() => World.FindAny<RandomDrawManager>()!.Won > 0, .5);
Tap("takes");
Step(2);
Expect(!LoadingView.IsUp && Find("itemUseList") != null, "the level waits for who chooses an item");
