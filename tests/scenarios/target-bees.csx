// Bees circle around their hive. When it falls they chase the friend, who stops cheering and goes down; without her they fly off.
#load "../showroom/battle.csx"
using vettle;

TargetDataDefine[] rows = [Put(1, "bee_hive", 6, 4, 44), Put(2, "Woman_Warrior#none#0", -6, 4, 44), Put(3, "bee_hive", 12, 4, 60)];
foreach (var row in rows) (row.Life, row.Attrib) = (2, 2 + 8);
var (shooter, targets) = Fight("1&2&3", rows);
var (hive, friend, other) = (targets.targets[0], targets.targets[1], targets.targets[2]);
BeeSwarm Bees(TargetObject target) => target.m_objShape.GetBelow<BeeSwarm>(hidden: true)!;
var (bees, others) = (Bees(hive), Bees(other));
Shot("bees");

Hit(hive, "straw");
Expect(hive.IsDead, "a hive falls with the first hit");
foreach (int i in Enumerable.Range(0, 5))
{
    Shot($"bees{i}");
    Step(.2);
}
hive.m_objShape.Shown = false;              // as when the next round begins
var head = friend.m_objShape.FindDeep("head")!;
Until(() => System.Numerics.Vector3.Distance(bees.Node.Position, head.Position) < 2, 3);
Expect(friend.aniPlayer!.CongratulateHighAction() == 0, "nothing pleases her now");
Step(1);
Shot("bees-there");
Key("Escape");
Step(5);
Expect(!friend.IsDead, "nobody is stung while the battle is paused");
Tap("ShootQuit/panel/on");
Until(() => friend.IsDead, 4);
Shot("bees-sting");

Hit(other, "straw");
float height = others.Node.Position.Y;
Step(2);
Expect(others.Node.Position.Y > height + 10, "nobody is left to chase, so they fly off");
Step(4);
Expect(!bees.Node.IsShown && !others.Node.IsShown, "in the end all are gone");
targets.showRoundTarget(0);
Step(.2);
Expect(bees.Node.IsShown && bees.Node.IsBelow(hive.m_objShape) && !friend.IsDead, "until the next round");
Shot("bees-back");
