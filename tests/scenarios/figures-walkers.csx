// Wooden walkers come up their ways, stagger when they are hit and walk on, threaten at the end, and fall.
#load "../showroom/battle.csx"
using System.Numerics;
using vettle;

tables.GetFieldDataByID(Stage)!.FieldShapeID = 10;          // the assembly hall has ways
var rows = Enumerable.Range(4, 4).Select(id => Put(id, "walker", 0, 0, 60)).ToArray();
foreach (var row in rows) (row.Life, row.CtrlAniStartDelay) = (3, row.ID == 7 ? 60 : 0);
rows[3].monsterPathType = 4;
var (shooter, targets) = Fight("4&5&6&7", rows);
var routes = StaticObjectManager.goField!.Get<FactoryPlugin>()!.EnemyRoutes;
var (first, second, third, patient) = (targets.targets[0], targets.targets[1], targets.targets[2], targets.targets[3]);
Vector3 At(TargetObject target) => target.m_objShape.Position;
string Plays(TargetObject target) => target.m_objShape.GetBelow<ClipPlayer>()!.States.FirstOrDefault(s => s.IsPlaying)?.Name ?? "";

Expect(targets.targets.Select(t => MathF.Round(At(t).X)).Distinct().Count() == 4, "each takes a way of his own");
Expect(At(patient) == routes[3][0].Position && Plays(patient) == "idle_1", "who has yet to set out stands at the start of the way that his level has chosen");
var (before, feet) = (At(first), first.m_objShape.FindDeep("footL")!);
World.FindAny<TouchTipsManager>()!.Node.Destroy();          // he stands still on purpose, and needs no hand that shows how to aim
Step(2);
Expect(Math.Abs(Vector3.Distance(before, At(first)) - 4) < .1f, $"two units a second, not {Vector3.Distance(before, At(first)) / 2}");
Expect(Heap.BytesOf(240) < 8 * 240, "walking allocates nothing, but for the start of a groan");
Shot("walkers");

// A shot of a real rifle holds everybody; then all walk on.
Aim(first.m_objShape);
before = At(first);
Release();
Until(() => first.Life == 2, 4);
Expect(Plays(first).StartsWith("Getting_shot"), "he staggers");
Step(.25);
Shot("walkers-hit");
Until(() => Plays(first).StartsWith("Walk_") && shooter.Status == Shooter.Shoot_Status.Idle, 8);
before = At(first);
var other = At(second);
Step(1);
Expect(Vector3.Distance(before, At(first)) > 1.5f && Vector3.Distance(other, At(second)) > 1.5f, "a shot stops nobody for good");
targets.ChangeRoundAnimSpeed(0, .5f);
other = At(second);
Step(1);
Expect(Math.Abs(Vector3.Distance(other, At(second)) - 1) < .1f, "he can be slowed");
targets.ChangeRoundAnimSpeed(0, 1);

// A hit at the head takes the hat.
var parts = first.m_objShape.GetBelow<LooseParts>()!;
Hit(first, "face");
Expect(parts.IsOff(parts["hat"]!) && first.Life == 1, "the hat flies");
Step(.3);
Shot("walkers-hat");

Key("Escape");
Step(.1);
before = At(second);
Step(3);
Expect(At(second) == before, "nobody walks through a pause");
Tap("ShootQuit/panel/on");

Step(.5);
Hit(first, "trunk");
Expect(first.IsDead && Plays(first).StartsWith("Dead"), "the third hit is his last");
Step(1.6);
Shot("walkers-fall");
var lying = At(first);
Step(1);
Expect(At(first) == lying, "he stays where he fell");

// At the end of his way he threatens, again and again.
Until(() => Plays(second).StartsWith("Attack"), 60);
Step(.6);
Shot("walkers-attack");
Expect(Vector3.Distance(At(second), routes[5][^1].Position) < .1f, "he has come all the way");
Step(6);
Expect(Plays(second).StartsWith("Attack"), "he doesn't tire of it");
Hit(second, "trunk");
Step(1.5);
Expect(Plays(second).StartsWith("Attack"), "nor does a hit teach him");
