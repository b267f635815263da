// Runs the race by mouse alone: a stage is lost, hearts run out and come back for a film, and twenty are won. The clock runs only while he can shoot.
#load "../../race.csx"
using QVCore;
using vettle;

const int Dawdles = 900;

ContrastTest.Open("ranking");
Clock("2026-03-01T10:00");
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
var player = Player.instance;
Core.Player.maxlevel = 30;
player.SetDollars(250, "test");
int rifle = player.GetWeaponInUse(Global.WeaponType.Riflt);
player.SetWeaponInfo(rifle, rifle, 2);      // it would show itself
Core.ResLoader.LoadSceneAsync("Game");
OpenRace();
Expect(player is { RankActRound: 1, RankingLv: 0, IsStartCurRank: false } && RankingManager.TrialSeconds == 0, "no clock runs before the first stage");

int hearts = PhysicalContrl.physicalVaule;
var shooter = EnterStage();
int drawn = Core.Player.param.choosenFieldID;
Expect(shooter.armCtrl.IsFinishShowGun, "no weapon turns before the targets while the clock runs");
Lose(shooter, drawn);
ReadResult();
OpenRace();
Expect(player.RankingLv == 0 && PhysicalContrl.physicalVaule == hearts - 1, "a lost stage costs a heart, and waits");

float last = 0, longest = 0, off = 0;
int stood = RankingManager.TrialSeconds;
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
        RankingManager.RunOn(Dawdles);          // and a stage that took long
        (last, stood) = (0, stood + Dawdles);
    }
    if (stage == 19)                            // he looks at his rivals, and then its card waits for GO
    {
        OpenRace();
        Step(5);
        Expect(World.FindAny<RankingLevelEnter>() == null, "nothing opens by itself while he looks");
        OpenCard();
        Step(5);
        Expect(Scenes.Current.Name == "Game", "the clock runs for nobody who hasn't said so");
        Tap("btnEnter");
        shooter = Begin();
        last = 0;
    }
    else shooter = EnterStage();
    Expect(RankingManager.TrialSeconds - stood <= 1, $"the clock stood between two stages, and says {RankingManager.TrialSeconds} after {stood}");
    if (stage == 2)
    {
        Key("Escape");
        int paused = RankingManager.TrialSeconds;
        Step(5);
        Expect(RankingManager.TrialSeconds == paused, "it stands while the battle is paused");
        Key("Escape");
        Step(1);
    }
    if (last > 0) longest = MathF.Max(longest, Time.Now - last);
    if (stage == 1)
    {
        Aim(Best(shooter)!.Node, within: .1f);
        Release();
        Until(() => shooter.camTrack.m_camera.On, 2);
        int seen = RankingManager.TrialSeconds;
        Step(1.1);
        Expect(shooter.camTrack.m_camera.On && RankingManager.TrialSeconds == seen, "it stands while the camera rides along with a shot");
    }
    float begun = Time.Now;
    Expect(stage > 1 || Core.Player.param.choosenFieldID == drawn, "the stage that was lost is the same one");
    int before = RankingManager.TrialSeconds;
    var own = (OwnClock)World.FindAny<ShootView>()!.Node.Add(new OwnClock());
    Win(shooter, stage);
    last = Time.Now;
    int ran = RankingManager.TrialSeconds - before;
    off += ran - own.Seconds;
    Expect(MathF.Abs(ran - own.Seconds) < 3 && ran < last - begun + 2, $"it ran {ran} seconds, and he could shoot for {own.Seconds:0.0} of {last - begun:0.0}");
    Expect(RankingManager.Instance.StageSeconds == RankingManager.TrialSeconds - stood, "the result tells what the stage has taken");
    stood = RankingManager.TrialSeconds;
    ReadResult();
    Expect(player.RankingLv == stage, $"stage {stage} is won");
}
Expect(MathF.Abs(off) < 1, $"over all stages it is {off:0.0} seconds off");
OpenRace();
Print($"From a last hit to the next aim it takes {longest:0.0} seconds at most");
Expect(longest < 12, "a quick hand is soon back in the race");
int time = player.MRankData!.ConsumeTime;
Expect(RankingManager.IsFinished && RankingManager.TrialSeconds == time && time == stood, "the clock stands");
Expect(player.RankingOrder == 1 + player.RankDatas.Count(r => r.ConsumeTime < time), $"place {player.RankingOrder} for {time} seconds");
Expect(player.dollars == 250 && Core.Player.maxlevel == 30, "stages pay nothing, and the map knows none of them");
Print($"Twenty stages in {RankingManager.ParseTimeSeconds(time, hasSec: true)}: place {player.RankingOrder}");

Tap("btnLeaderboard");
Step(.5);
Tap("resetBtn");
Step(.3);
Expect(World.FindAny<RankingRestPanel>() == null, "250 coins don't buy a new start");
Keep("time", time);
Keep("place", player.RankingOrder);

/// Measures at every step how long he could shoot.
public sealed class OwnClock : Component
{
    public float Seconds;
    protected override void Update()
    {
        bool isHeld = Shooter.Trigger.Has(QV.Util.Hold.Loading | QV.Util.Hold.Pause | QV.Util.Hold.Panel | QV.Util.Hold.Over);
        if (!isHeld && World.FindAny<Shooter>() is { camTrack.m_camera.On: false }) Seconds += Time.Delta;
    }
}
