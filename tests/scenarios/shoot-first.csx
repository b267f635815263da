// Neither the first thing that breaks in a run, nor its first text, nor the first result holds the game up: their code was made
// ready behind the loading screen.
#load "../showroom/battle.csx"
using System.Runtime;
using vettle;

const int Most = 40;                    // pieces of code that are new in a step; unprepared, the first text alone brings over a hundred

World.IsDriven = false;                 // as for a player: where a script drives, nobody minds waiting
new Node("first").Add<Body>();
World.IsDriven = true;
var (shooter, targets) = Fight("1&2", Put(1, "bottle1", -3, 6, 40), Put(2, "plate_1", 3, 8, 40));
foreach (var target in targets.GetRoundTargets(0).ToArray())
{
    Until(() => shooter is { Status: Shooter.Shoot_Status.Idle, isFillingBullet: false }, 12);
    Aim(target.transCenter);
    Release();
    Watch($"{target.m_objShape}", 60);
    Expect(target.IsDead, "it is hit");
}
Watch("the result", 600);
Expect(World.FindAny<SettlePanel>() != null || World.FindAny<FailPanel>() != null, "the battle has a result");

void Watch(string what, int steps)
{
    long most = 0;
    for (int i = 0; i < steps; i++)
    {
        long before = JitInfo.GetCompiledMethodCount(currentThread: true);
        World.Step(draw: false);
        most = Math.Max(most, JitInfo.GetCompiledMethodCount(currentThread: true) - before);
    }
    Print($"{what}: {most} new pieces of code in a step");
    Expect(most < Most, "it finds its code ready");
}
