// After the level that opens the race a hand points to what is new, until he has been there. The next level's card comes as after any other.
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
    WaitForCard();
    Key("Escape");
    Step(.5);
    var door = World.FindAny<RankingDoor>();
    Expect(door?.hint.IsShown == (level < Openings.Race ? null : level == Openings.Race), $"after level {level} the hand is there until he has been there");
    if (level != Openings.Race) continue;
    Tap(door!.Node);
    Until(() => World.FindAny<RankingPanel>() != null, 3);
}
