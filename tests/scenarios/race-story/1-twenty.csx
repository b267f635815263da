// Runs the race by mouse alone: a stage is lost, hearts run out and come back for a film, and twenty are won. The clock runs from the first GO to the last win.
#load "../../race.csx"
using QVCore;
using vettle;

ContrastTest.Open("ranking");
Clock("2026-03-01T10:00");
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
var player = Player.instance;
Core.Player.maxlevel = Openings.Race;
player.SetDollars(250, "test");
int rifle = player.GetWeaponInUse(Global.WeaponType.Riflt);
player.SetWeaponInfo(rifle, rifle, 2);      // it would show itself
Core.ResLoader.LoadSceneAsync("Game");
OpenRace();
Expect(player is { RankActRound: 1, RankingLv: 0, IsStartCurRank: false } && RankingManager.TrialSeconds == 0, "no clock runs before the first stage");

int hearts = PhysicalContrl.physicalVaule;
var shooter = EnterStage();
int start = player.StartRankTime;
Expect(Utils.timestamp - start is > 0 and < 15, $"GO has started the clock {Utils.timestamp - start} seconds ago");
int drawn = Core.Player.param.choosenFieldID;
Expect(shooter.armCtrl.IsFinishShowGun, "no weapon turns before the targets while the clock runs");
Lose(shooter, drawn);
ReadResult();
OpenRace();
Expect(player.RankingLv == 0 && PhysicalContrl.physicalVaule == hearts - 1, "a lost stage costs a heart, and waits");

float last = 0, longest = 0;
for (int stage = 1; stage <= RankingManager.Stages; stage++)
{
    if (PhysicalContrl.physicalVaule == 0)
    {
        OpenRace();
        OpenCard();
        Step(.5);
        Ad("none");
        Tap("btnAd");
        Step(1);
        Expect(PhysicalContrl.physicalVaule == 0, "a film that doesn't come brings nothing");
        Ad("earned");
        Tap("btnAd");
        Until(() => PhysicalContrl.physicalVaule == 5, 9);
        Until(() => World.FindAny<RankingLevelEnter>() == null, 2);
        last = 0;
    }
    if (stage == 10)                            // a long lunch
    {
        Time.SetClock(Time.UtcNow.ToLocalTime().AddHours(4));
        last = 0;
    }
    hearts = PhysicalContrl.physicalVaule;
    if (stage == 19)                            // he looks at his rivals, and then its card waits for GO
    {
        OpenRace();
        Step(5);
        Expect(World.FindAny<RankingLevelEnter>() == null, "nothing opens by itself while he looks");
        OpenCard();
        Step(5);
        Expect(Scenes.Current.Name == "Game", "a stage begins for nobody who hasn't said so");
        Tap("btnEnter");
        float go = Time.Now;
        shooter = Begin();
        Expect(Time.Now - go < 1, "he needn't read the card once more while his clock runs");
        last = 0;
    }
    else shooter = EnterStage();
    if (last > 0) longest = MathF.Max(longest, Time.Now - last);
    Expect(stage > 1 || Core.Player.param.choosenFieldID == drawn, "the stage that was lost is the same one");
    Win(shooter, stage);
    last = Time.Now;
    Expect(player.StartRankTime == start && (stage == RankingManager.Stages || Math.Abs(Utils.timestamp - start - RankingManager.TrialSeconds) <= 1), "one clock runs through all stages and breaks");
    ReadResult();
    Expect(player.RankingLv == stage && PhysicalContrl.physicalVaule == hearts - 1, $"stage {stage} is won, and has cost a heart");
}
int finished = RankingManager.TrialSeconds;
OpenRace();
Print($"From a last hit to the next aim it takes {longest:0.0} seconds at most");
Expect(longest < 12, "a quick hand is soon back in the race");
int time = player.MRankData!.ConsumeTime;
Expect(RankingManager.IsFinished && RankingManager.TrialSeconds == time && time == finished && time is > 4 * 3600 and < 5 * 3600, $"the clock stands at {time}, lunch and all");
Expect(player.RankingOrder == 1 + player.RankDatas.Count(r => r.ConsumeTime < time), $"place {player.RankingOrder} for {time} seconds");
Expect(player.dollars == 250 && Core.Player.maxlevel == Openings.Race, "stages pay nothing, and the map knows none of them");
Print($"Twenty stages in {RankingManager.ParseTimeSeconds(time, hasSec: true)}: place {player.RankingOrder}");

Tap("btnLeaderboard");
Step(.5);
Tap("resetBtn");
Step(.3);
Expect(World.FindAny<RankingRestPanel>() == null, "250 coins don't buy a new start");
Keep("time", time);
Keep("place", player.RankingOrder);
