// The tin pig looks where it goes. Who hits the shine of its key has hit it. Only its end gives the key away; shells, coins and wheels fall to the ground, from the air, too.
#load "../showroom/battle.csx"
using vettle;

var (shooter, targets) = Fight("1&2", Put(1, "RollDroid", 2, 0, 45), Put(2, "RollDroid_fly", 5, 9, 50));
var (rolling, flying) = (targets.targets[0], targets.targets[1]);
rolling.Life = 2;
var pig = rolling.m_objShape.FindDeep("toy")!;
var wheel = pig.FindDeep("wheelF")!;
var before = pig.Position;
Step(1);
var way = pig.Position - before;
Expect(way.Length() > 2 && System.Numerics.Vector3.Dot(System.Numerics.Vector3.Normalize(way), -pig.Forward) > .99f, "it rolls ahead");
float turned = wheel.LocalAngles.X;
Key("Escape");
Step(1);
before = pig.Position;
turned = wheel.LocalAngles.X;
Step(2.5);
Expect(pig.Position == before && wheel.LocalAngles.X == turned, "it stands while the battle is paused");
Tap("ShootQuit/panel/on");
Step(1);

Hit(rolling, "body");
var player = shooter.mCurPlayer!;
Expect(!rolling.IsDead && !player.dropKey, "a hit that it survives brings nothing");
Aim(pig.FindDeep("shine")!);
Shot("key-aim");
Release();
Until(() => rolling.IsDead, 3);
Expect(player is { dropKey: true, keyTargetId: 1 }, "its end gives the key away");
foreach (int i in Enumerable.Range(0, 6))
{
    Shot($"key-burst{i}");
    Step(.15);
}
Until(() => shooter.Status == Shooter.Shoot_Status.Idle, 8);
Expect(pig.FindDeep("footprint")?.Get<Mark>() is { On: false }, "its shadow goes with it");
Expect(World.FindAny<BulletController>() is not { Node.IsShown: true }, "no bullet hangs where it was");

Hit(flying, "body");
string[] names = ["shellR", "shellL", "coin0", "key", "propR", "pig"];
var parts = flying.m_objShape.GetBelow<LooseParts>()!;
Node[] all = [.. names.Select(name => parts[name]!)];
Step(.2);
Shot("key-fall");
Step(3);
Shot("key-lies");
foreach (var part in all) Expect(part.Position.Y < 3 && part.Get<Body>()!.Velocity.Y is > -3 and < 3,
    $"{part.Name} has fallen: {part.Position.Y}");
