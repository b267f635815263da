// The first thing that breaks in a run doesn't hold the game up: its code was made ready behind the loading screen.
#load "../showroom/battle.csx"
using System.Runtime;
using vettle;

const int Most = 60;                    // pieces of code that are new in a step; unprepared, the first hit brings some hundred

World.IsDriven = false;                 // as for a player: where a script drives, nobody minds waiting
new Node("first").Add<Body>();
World.IsDriven = true;
var (shooter, targets) = Fight("1&2", Put(1, "bottle1", -3, 6, 40), Put(2, "plate_1", 3, 8, 40));
new TextBlock().Set("1", FontWeight.Bold, 20, Fit.Free, 0, 0, 0);       // a window has painted text long before
foreach (var target in targets.GetRoundTargets(0).ToArray())
{
    Until(() => shooter is { Status: Shooter.Shoot_Status.Idle, isFillingBullet: false }, 12);
    Aim(target.transCenter);
    Release();
    long most = 0;
    for (int i = 0; i < 60; i++)
    {
        long before = JitInfo.GetCompiledMethodCount(currentThread: true);
        World.Step(draw: false);
        most = Math.Max(most, JitInfo.GetCompiledMethodCount(currentThread: true) - before);
    }
    Print($"{target.m_objShape}: {most} new pieces of code in a step");
    Expect(target.IsDead && most < Most, "a hit finds its code ready");
}
