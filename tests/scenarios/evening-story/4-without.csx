// Without a word the map knows none of the three, and all that they have paid is his.
#load "../../map.csx"
#load "../../agrees.csx"
using QVCore;
using vettle;

Clock("2026-03-04T09:00");
OnlyShots();
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 5);
Step(1);
Tap("splash/enter");
Until(() => World.FindAny<GameView>() != null, 8);
Step(2);
Shot("40-map-without");
Expect(Player.instance.dollars == Kept<int>("purse") && Core.Player.maxlevel == 60, "he has all that he has won");
foreach (string door in new[] { "btnRanking", "btnDungon/btn", "btnNight" }) Expect(Find(door) == null, $"there is no {door}");
Agrees("without a word");
