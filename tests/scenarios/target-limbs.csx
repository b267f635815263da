// A dummy loses what is shot off, each limb once and an arm with its hand; a robot loses an arm, then everything; and both are whole again.
#load "../showroom/battle.csx"
using vettle;

TargetDataDefine[] rows = [Put(1, "dummy", -5, 0, 42), Put(2, "Robot@1", 5, 0, 42)];
foreach (var row in rows) (row.Life, row.Attrib) = (4, 2 + 8);
rows[1].Life = 2;
var (shooter, targets) = Fight("1&2", rows);
var (dummy, robot) = (targets.targets[0], targets.targets[1]);
LooseParts Parts(TargetObject target) => target.m_objShape.GetBelow<LooseParts>()!;
bool IsOff(TargetObject target, string part) => Parts(target).IsOff(Parts(target)[part]!);
Shot("limbs");

Hit(dummy, "left-hand");
Expect(IsOff(dummy, "handL") && !IsOff(dummy, "armL"), "the hand comes off alone");
targets.roundCollision(0, true);
var hand = Parts(dummy)["handL"]!;
Step(.2);
Shot("limbs-hand");
var (eye, way) = (Camera.Main!.Node.Position, hand.Position - Camera.Main!.Node.Position);
Expect(!Physics.Ray(eye, way, 300, out var hit) || !hit.Collider.Node.IsBelow(hand), "and can't be hit again");
Hit(dummy, "right-arm");
Expect(IsOff(dummy, "armR") && !IsOff(dummy, "handR") && Parts(dummy)["handR"]!.IsBelow(Parts(dummy)["armR"]!),
    "an arm takes its hand along");
Hit(dummy, "chest");
Expect(dummy.Life == 1 && !IsOff(dummy, "hat") && !IsOff(dummy, "armL"), "the chest holds");
Step(.3);
Shot("limbs-arm");
Hit(dummy, "straw");
Expect(dummy.IsDead && IsOff(dummy, "hat"), "the last hit takes the hat, too");

Hit(robot, "face");
Expect(new[] { "tail", "armR", "armL" }.Count(limb => IsOff(robot, limb)) == 1, "any hit costs the robot a limb");
Step(.2);
Shot("limbs-robot");
Hit(robot, "box");
Step(.3);
Shot("limbs-robot-falls");
Step(2);
Expect(Parts(robot)["head"]!.Position.Y < 2, "his head lies on the ground");
Expect(Heap.BytesOf(30) == 0, "nothing is allocated meanwhile");

Step(3);
targets.showRoundTarget(0);
Step(.6);
Shot("limbs-back");
foreach (var target in targets.targets)
    foreach (var part in target.m_objShape.GetBelow<Mesh>()!.Parts)
        Expect(part.IsBelow(target.m_objShape) && part.IsShown, $"{target.m_objShape} has its {part.Name} back");
