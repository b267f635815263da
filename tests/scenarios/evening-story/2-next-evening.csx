// A night and a day later all is as he left it, and the clock of the race has run on. He wins what is left of it, and gets his place.
#load "../../race.csx"
#load "../../agrees.csx"
using QVCore;
using vettle;

ContrastTest.Open("dungeon,ranking,combat");
Clock("2026-03-02T19:00");
OnlyShots();
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 5);
var player = Player.instance;
Expect((player.dollars, player.GetTalentPoint(), player.RankingLv, Core.Player.maxLevelPractice) == (Kept<int>("purse"), Kept<int>("points"), 8, 3), "he has what he had");
Expect(player.GetDungonPassedCells().SequenceEqual([4, 6, 8]), "his pin is where it was");
Step(1);
Tap("splash/enter");
Until(() => World.FindAny<GameView>() != null, 8);
Step(2);
OpenRace();
Step(1);
Shot("20-race-next-day");
Agrees("the next day");
Expect(RankingManager.TrialSeconds > 23 * 3600 && player.StartRankTime == Kept<int>("start"), "the clock has run all night");
for (int stage = 9; stage <= RankingManager.Stages; stage++)
{
    if (PhysicalContrl.physicalVaule == 0) PhysicalContrl.Refill();
    Win(EnterStage(), stage);
    Step(2);
    if (stage is 9 or RankingManager.Stages) Shot($"21-race-won-{stage}");
    ReadResult();
}
OpenRace();
Step(1);
Shot("22-race-finished");
Agrees("after the last stage");
int place = player.RankingOrder;
Expect(place is > 0 and <= RankingManager.RankingRealCount, $"an evening and the next one win place {place}");
Tap("btnLeaderboard");
Step(1);
Shot("23-list-finished");
Tap("closeBtn");
Step(1);
Keep("place", place);
