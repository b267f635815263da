// The level that opens the race isn't followed by the next one's card: a hand points to what is new, until he has been there.
#load "../map.csx"
#load "../won.csx"
using QVCore;
using vettle;

ContrastTest.Open("ranking");
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
foreach (int level in new[] { Openings.Race - 1, Openings.Race, Openings.Race + 1 })
{
    Core.Player.maxlevel = level - 1;
    Won(level);
    Home();
    SeePrizes();
    Step(3);
    Expect(World.FindAny<LevelCard>() == null == (level == Openings.Race), $"after level {level} he {(level == Openings.Race ? "sees the map" : "is offered the next one")}");
    if (level < Openings.Race) continue;
    if (level > Openings.Race) Key("Escape");
    Step(.5);
    var door = World.FindAny<RankingDoor>()!;
    Expect(door.hint.IsShown == (level == Openings.Race), "the hand is there until he has been there");
    if (level > Openings.Race) continue;
    Tap(door.Node);
    Until(() => World.FindAny<RankingPanel>() != null, 3);
}
