// The level that opens the race isn't followed by the next one's card: a hand points to what is new, until he has been there.
#load "../map.csx"
#load "../won.csx"
using QVCore;
using vettle;

ContrastTest.Open("ranking");
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
foreach (int level in new[] { 29, 30, 31 })
{
    Core.Player.maxlevel = level - 1;
    Won(level);
    Home();
    Step(3);
    Expect(World.FindAny<LevelCard>() == null == (level == 30), $"after level {level} he {(level == 30 ? "sees the map" : "is offered the next one")}");
    if (level < 30) continue;
    if (level > 30) Key("Escape");
    Step(.5);
    var door = World.FindAny<RankingDoor>()!;
    Expect(door.hint.IsShown == (level == 30), "the hand is there until he has been there");
    if (level > 30) continue;
    Tap(door.Node);
    Until(() => World.FindAny<RankingPanel>() != null, 3);
}
