// Measures what the clock of the race says after an ordinary hand's twenty stages. The first group's times in RankRobot.csv, and HandSeconds
// of tests/scenarios/race-rounds.csx, come from here: ./drive tests/showroom/race/whole.csx 7 plays the seventh of these races.
#load "../../race.csx"
#load "../../hand.csx"
using QV.Util;
using QVCore;
using vettle;

const float Chooses = .8f, ShowTakes = 9;       // seconds
const int Power = 55;                           // of a good weapon at level 60

ContrastTest.Open("ranking");
Clock("2026-03-01T10:00");
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Core.Player.maxlevel = Openings.Race;
foreach (var property in DataManager.Instance.csvData!.WeaponProperty) property.baseValue = Power;
allows = .8f;
Repeat(Numbers.Count > 0 ? Numbers[0] : 1);
Core.ResLoader.LoadSceneAsync("Game");
int lost = 0;
while (!RankingManager.IsFinished)
{
    if (PhysicalContrl.physicalVaule == 0)
    {
        Step(ShowTakes);
        PhysicalContrl.Refill();
    }
    int won = Player.instance.RankingLv;
    var shooter = EnterStage();
    while (!Shooter.Trigger.Has(Hold.Over | Hold.Panel))
    {
        if (shooter is { isStopShoot: false, isFillingBullet: false, bulletFlying: false } && Next(shooter) != null)
        {
            Step(Chooses);
            if (Next(shooter) is { } target) Shoot(shooter, target);
        }
        Step(.1);
    }
    if (World.FindAny<ResurrectionPanel>() != null)
    {
        Step(1);
        Tap("panel/up");
    }
    ReadResult();
    if (Player.instance.RankingLv == won) lost++;
}
Print($"{Player.instance.MRankData!.ConsumeTime} seconds, {lost} stages lost, place {Player.instance.RankingOrder}; the best rival needs {Player.instance.RankDatas.First(static r => !RankingManager.IsPlayer(r)).ConsumeTime}");
