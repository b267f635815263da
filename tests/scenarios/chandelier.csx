// Level 124: the chandelier falls with the last drone that carries it, wherever it is just then, and all that hung on it can still be shot.
#load "../levels.csx"
using vettle;

vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
foreach (int seconds in new[] { 1, 15 })        // at the right and at the left
{
    var shooter = BeginLevel(124);
    Step(seconds);
    var all = TargetManager.Instance(null)!.foundRealTarget(0);
    var drones = all.FindAll(static t => t.m_objShape.Parent!.Name.StartsWith("cord"));
    var chandelier = drones[0].m_objShape.Parent!.Parent!;
    var load = all.FindAll(t => !drones.Contains(t) && t.m_objShape.IsBelow(chandelier));
    Expect(drones.Count == 3 && load.Count == 8, "three drones carry eight things");
    float height = chandelier.Position.Y;
    foreach (var drone in drones.Skip(1)) drone.Killed(0, 0, drone.Life);
    Step(2);
    Expect(chandelier.Position.Y > height - 1, "one drone still carries it");
    drones[0].Killed(0, 0, drones[0].Life);
    Step(3);
    Expect(chandelier.Position.Y < height - 9 && Find("cord1") == null && Find("line1") == null, "it lies on the ground, and no rope points at nothing");
    foreach (var one in load)
    {
        Expect(one is { IsDead: false, m_objShape.Position.Y: > 0 and < 6 }, "what hung on it stands on the ground or on it");
        Until(() => one.targetCtrl!.colliders.Exists(p => IsFree(shooter, p.collider)), 12);        // a lampshade walks before it
    }
}
