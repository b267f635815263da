// After a restart everything is as it was. The player pays for a new start, wins again, and three days later there is one prize and a new field.
#load "../../race.csx"
using QVCore;
using vettle;

ContrastTest.Open("ranking");
Clock("2026-03-01T15:00");
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
var player = Player.instance;
Expect(player.RankingOrder == Kept<int>("place") && player.MRankData!.ConsumeTime == Kept<int>("time") && RankingManager.IsFinished, "place and time are saved");
player.SetDollars(300, "test");
Core.ResLoader.LoadSceneAsync("Game");
OpenRace();
Tap("btnLeaderboard");
Step(.5);
Tap("resetBtn");
Step(.5);
Tap("btnGet");
Step(.5);
Expect(player is { dollars: 0, RankingLv: 0, IsStartCurRank: false }, "300 coins buy a new start");
Tap("closeBtn");
Step(.5);

for (int stage = 1; stage <= RankingManager.Stages; stage++)
{
    if (PhysicalContrl.physicalVaule == 0) PhysicalContrl.Refill();
    Win(EnterStage(), stage);
    ReadResult();
    Expect(player.RankingLv == stage && (stage == RankingManager.Stages || player.MRankData!.ConsumeTime == Kept<int>("time")), "a new clock runs, and the list keeps the old time");
}
int place = player.RankingOrder;
Print($"{RankingManager.ParseTimeSeconds(player.MRankData!.ConsumeTime, hasSec: true)}: place {place} after {Kept<int>("place")}");
Expect(player.MRankData!.ConsumeTime < Kept<int>("time") && place < Kept<int>("place"), "who is quicker gets the better place");
OpenRace();
Tap("btnUserInfo");                             // the round ends while he thinks of a name
Step(.5);
Tap("btnConfirm");
Step(.5);
Clock("2026-03-04T00:00");
Until(() => World.FindAny<RankingRewardPanel>() != null, 3);
int prize = RankingManager.PrizeOf(place);
Expect(prize > 0 && player.dollars == prize, $"place {place} wins {prize}, not {player.dollars}");
Step(1);
Tap("btnGet");
Until(() => World.FindAny<RankingRewardPanel>() == null, 3);          // his coins have flown
Expect(World.FindAny<RankingLevelEnter>() == null, "nothing is left over the race");
Expect(player is { RankActRound: 2, RankingLv: 0, RankingOrder: 0, RankDatas.Count: 60 }, "a new race begins");
Core.ResLoader.LoadSceneAsync("Game");
Until(() => Find("btnRanking") != null, 8);
OpenRace();
Step(1);
Expect(World.FindAny<RankingRewardPanel>() == null && player.dollars == prize, "the prize comes once");
