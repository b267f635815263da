// Level 6: a balloon that bursts takes the cord along on which it carried the hedgehog, and no other one.
#load "../levels.csx"
using vettle;

vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
var shooter = BeginLevel(6);
var balloon = TargetManager.Instance(null)!.foundRealTarget(0).Find(static t => t.m_objShape.Parent?.Name == "cord1")!;
Aim(balloon.m_objShape.FindDeep("body")!);
Release();
Until(() => balloon.IsDead, 5);
Step(.1);
Expect(Find("cord1") == null && Find("cord2") != null && Find("cord8") != null, "its cord is gone, and the others hold");
Expect(balloon.m_objShape.IsShown, "what flies off is still seen");

// The last balloon brings gold, and the hedgehog plumps down and smiles before the result comes.
Until(() => shooter is { isStopShoot: false, isFillingBullet: false, bulletFlying: false }, 5);
TargetManager.Instance(null)!.mediator.AddPoints(85);
var last = Best(shooter)!;
foreach (var other in TargetManager.Instance(null)!.foundRealTarget(0)) if (!other.IsFriend && !last.Node.IsBelow(other.m_objShape)) other.Killed(0, 0, other.Life);
var hedgehog = World.FindAny<FallsWithoutCords>()!;
float height = hedgehog.Node.Position.Y;
Aim(last.Node, within: .1f, letsGo: true);
Release();
Until(() => hedgehog.IsFalling, 5);
Until(() => !hedgehog.IsFalling, 4);
Expect(!IsOver() && hedgehog.Node.Position.Y < height - 1, "he has landed, and nothing hides him");
Expect(hedgehog.body.Find("smile") is { IsShown: true } && hedgehog.body.Find("mouth") is { IsShown: false }, "he takes it with a smile");
Until(IsOver, 3);
