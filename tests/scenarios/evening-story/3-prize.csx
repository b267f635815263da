// The race is over, and its prize comes once.
#load "../../race.csx"
#load "../../agrees.csx"
using QVCore;
using vettle;

ContrastTest.Open("dungeon,ranking,combat");
Clock("2026-03-04T08:00");
OnlyShots();
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 5);
Step(1);
Tap("splash/enter");
Until(() => World.FindAny<GameView>() != null, 8);
Step(2);
var player = Player.instance;
Expect(player.dollars == Kept<int>("purse") && player.RankingOrder == Kept<int>("place"), "place and purse are as they were");
OpenRace();
Until(() => World.FindAny<RankingRewardPanel>() != null, 3);
Step(1);
Shot("30-prize");
int prize = RankingManager.PrizeOf(Kept<int>("place"));
Tap("btnGet");
Step(1);
Expect(prize > 0 && player.dollars == Kept<int>("purse") + prize, $"place {Kept<int>("place")} has won {prize}");
Agrees("with his prize");
Shot("31-new-race");
Keep("purse", player.dollars);
