// A pause in the midst of everything: a jug falls, a drum burns, a bomb ticks, a crate sails down, a wave is announced. Nothing moves
// until it is over.
#load "../showroom/battle.csx"
using vettle;

TargetDataDefine Moving(int id, string model, float x, float y, string way)
{
    var row = Put(id, model, x, y, 56);
    row.CtrlAniFileName = way;
    return row;
}
var (shooter, targets) = Fight("1&2&3&4&5&6|7", Put(1, "Hangingtarget", -5, 20, 50), Put(2, "Hangingtarget", 0, 21, 50),
    Moving(3, "parachute", 8, 26, "descend"),
    Put(4, "time_bomb", 9, 0, 50), Moving(5, "plate_1", -8, 4, "slide"), Put(6, "barrel", -13, 0, 60), Put(7, "plate_1", 0, 5, 50));
TargetObject At(int id) => targets.targets.Find(t => t.m_targetData.ID == id)!;
Until(() => At(1).m_objShape.IsShown, 5);
Step(1);
var (bomb, crate) = ((TimeBombTarget)At(4).aniPlayer!, At(3).targetCtrl!);
var waves = World.FindAny<TargetStateContrlUI>()!;

// Where everything is that can be seen.
int Stamp()
{
    var stamp = new HashCode();
    foreach (var mesh in Picture.Meshes)
    {
        stamp.Add(mesh.Node.ToWorld);
        foreach (var part in mesh.Parts) stamp.Add(part.ToWorld);
    }
    foreach (var system in Picture.Particles) foreach (var bit in system.Live) stamp.Add(bit.At);
    stamp.Add(bomb.AutoDestTime);
    stamp.Add(crate._destoryCD);
    return stamp.ToHashCode();
}

void Pause(string when)
{
    int before = Stamp();
    Step();
    Expect(Stamp() != before, $"{when}: something moves");
    Key("Escape");
    Step(.1);
    before = Stamp();
    Step(4);
    Expect(Stamp() == before, $"{when}: nothing moves in a pause");
    Key("Escape");
    Until(() => Stamp() != before, 1.5);
}

Aim(At(1).m_objShape);
Pause("while aiming");
Release();
Until(() => At(1).IsDead, 3);
Step(.4);
float height = At(2).transCenter.Position.Y;
Pause("while a jug falls");
Until(() => At(2).IsDead, 3);
Until(() => shooter.Status == Shooter.Shoot_Status.Idle, 8);
Aim(At(6).m_objShape);
Release();
Until(() => At(6).IsDead, 3);
Step(.2);
Pause("while a drum burns");
Until(() => waves.word.Node.IsShown, 8);
Pause("while a wave is announced");
Until(() => At(7).m_objShape.IsShown, 5);
