// The machine before a level runs as long as it has to, each time and whatever he clicks meanwhile. PLAY waits for it, and with the first spin, a gift, it
// comes only then.
#load "../levels.csx"
using QV.Util;
using QVCore;
using vettle;

Clock("2026-03-01T10:00");
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
float? takes = null;
foreach (var (level, how) in new[] { (13, "heading"), (15, "btnPlay"), (15, "btnAD"), (15, "Space"), (15, "") })
{
    Core.Player.maxlevel = level - 1;
    Scenes.Load("Game");
    Step(1);
    Tap(CellOf(level).Node);
    Step(.7);
    Ad("earned");
    var machine = World.FindAny<RandomDrawManager>()!;
    Expect(Find("btnPlay") == null == (level == 13), $"level {level}: PLAY is there for who needs no gift");
    var (play, spin) = (Pointer.MiddleOf(World.FindAny<LevelCard>()!.btnPlay.Node)!.Value, Pointer.MiddleOf(Find("btnAD")!)!.Value);
    Tap("btnAD");
    Until(() => machine.IsRunning, 9);
    float from = Time.Now;
    Step(.4);
    if (how == "Space") Key(how);
    else if (how == "heading") Tap(how);
    else if (how != "")
    {
        var at = how == "btnPlay" ? play : spin;
        Press(at.X, at.Y);
        Release();
    }
    Until(() => machine.Won > 0, 6);
    takes ??= Time.Now - from;
    Expect(takes > 2 && MathF.Abs(Time.Now - from - takes.Value) < .1f, $"{how}: it runs for {Time.Now - from:F2} s, and for {takes:F2} s the first time");
    Step(2);
    Expect(World.FindAny<LevelCard>() != null && !LoadingView.IsUp && Find("prizeName") != null, $"{how}: he has all the time to read what it is");
    Expect(RewardRandomInfo.GetRewardItemID(level) == machine.Won && RewardRandomInfo.RandomCount > 1, $"{how}: it is his");
    Tap("btnPlay");
    Begin();
}
