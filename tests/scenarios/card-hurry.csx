// Who can't wait ends a draw by a click on the machine, on PLAY or by Space, and sees what it is before the level begins.
#load "../map.csx"
using QV.Util;
using QVCore;
using vettle;

Clock("2026-03-01T10:00");
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
foreach (var (level, how, takes) in new[] { (13, "heading", .5), (15, "btnPlay", .5), (15, "twice", .5), (15, "Space", .5), (15, "", 2) })
{
    Core.Player.maxlevel = level - 1;
    Scenes.Load("Game");
    Step(1);
    Tap(CellOf(level).Node);
    Step(.7);
    Ad("earned");
    Tap("btnAD");
    var machine = World.FindAny<RandomDrawManager>()!;
    Until(() => machine.IsRunning, 9);
    Step(.3);
    float from = Time.Now;
    if (how == "Space") Key(how);
    else if (how != "") Tap(how == "twice" ? "btnPlay" : how);
    if (how == "twice") Tap("btnPlay");
    Until(() => machine.Won > 0, takes);
    Print($"level {level}, {how}: {Time.Now - from:F2} s");
    Step(.5);
    Expect(World.FindAny<LevelCard>() != null && !LoadingView.IsUp && Find("prizeName") != null, $"{how}: he sees what it is");
    Expect(RewardRandomInfo.GetRewardItemID(level) == machine.Won && RewardRandomInfo.RandomCount > 1, $"{how}: it is his");
}
Tap("btnPlay");
Until(() => LoadingView.IsUp || World.FindAny<LeveLEnterInfo_Pop>() != null, 1);
