// The race's levels: in a hundred rounds an ordinary hand misses the goal as often as it should at that stage, needs about half a minute, and
// never waits for a target. No weapon brings points: hands decide.
#load "../hand.csx"
using QV.Util;
using QVCore;
using vettle;

const int Rounds = 100, Luck = 10;                      // good or bad, in a hundred
const int MostPower = 51;
const float Chooses = .8f, Patience = 2, Quick = 21, Slow = 43;      // seconds

(int Stage, int Least, int Most)[] misses = [(5, 3, 10), (10, 10, 18), (15, 18, 26), (20, 26, 35)];

ContrastTest.Open("ranking");
vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
var tables = DataManager.Instance.csvData!;

allows = .8f;

int number = Number;
int goal = tables.GetLevelByID(number)!.rankTargetScore, stage = tables.RankingData.Find(s => s.LeaderboardLevels.Contains(number))!.ID;
var (_, least, most) = misses.First(m => stage <= m.Stage);
Repeat(number);
Lend(MostPower);
var strong = Start(number).mCurPlayer!;
Step(2);
Expect(strong.curScore == 0, $"the best weapon brings {strong.curScore} points");
Leave();
var rounds = Enumerable.Range(0, Rounds).Select(_ => Play(number)).ToArray();
int missed = rounds.Count(r => r.Score < goal);
float seconds = rounds.Average(r => r.Seconds), waited = rounds.Max(r => r.Waited);
string all = $"level {number}, stage {stage}: {missed} % miss, {seconds:0} s, {waited:0.0} s without a target";
Print(all);
Expect(missed >= least - Luck && missed <= most + Luck, $"{least} to {most} % should miss: {all}");
Expect(seconds is > Quick and < Slow, $"it takes half a minute: {all}");
Expect(waited < Patience, $"nobody waits: {all}");

void Lend(int power)
{
    foreach (var property in tables.WeaponProperty) (property.baseValue, property.increaseParam) = (power, 0);
}

Shooter Start(int level)
{
    Expect(LevelEntry.EnterRace(level), $"level {level} begins");
    return Begin();
}

void Leave()
{
    Core.ResLoader.LoadSceneAsync("Game");
    Until(() => Scenes.Current.Name == "Game", 5);
}

// What a round brought: points, how long it took, and the longest time without a target.
(int Score, float Seconds, float Waited) Play(int level)
{
    var shooter = Start(level);
    var player = shooter.mCurPlayer!;
    float start = Time.Now, idle = start, waited = 0;
    while (!Shooter.Trigger.Has(Hold.Over | Hold.Panel))
    {
        if (shooter is not { isStopShoot: false, isFillingBullet: false, bulletFlying: false }) idle = Time.Now;
        else if (Next(shooter) != null)
        {
            waited = Math.Max(waited, Time.Now - idle);
            Step(Chooses);
            if (Next(shooter) is { } target) Shoot(shooter, target);
            idle = Time.Now;
        }
        Step(.1);
    }
    var round = (player.curScore, Time.Now - start, waited);
    Leave();
    return round;
}
