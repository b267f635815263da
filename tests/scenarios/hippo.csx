// The hippo of level 2 dives below its foam when it is hit itself, and comes up again. That pays nothing. Its eyes say what it thinks.
#load "../levels.csx"
using System.Numerics;
using Engine;
using vettle;

vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
var shooter = BeginLevel(2);
var hippo = World.FindAny<Face>()!.Node.FindDeep("hippo")!;
var eyes = hippo.Find("eyes-hippo")!;
Aim(new Node("brow") { LocalPosition = new(0, 13.5f, 28) }, within: .05f, letsGo: true);
Release();
Until(() => eyes.LocalScale.Y < .2f, 5);
Expect(!eyes.IsShown, "only lids are left of closed eyes");
Until(() => hippo.LocalScale.Y < .5f, 5);
Until(() => hippo.LocalScale == Vector3.One && shooter is { bulletFlying: false, isStopShoot: false }, 6);
Expect(shooter.mCurPlayer!.curScore == 0, "it pays nothing");
Expect(World.FindAny<UIShootResult>()!.points.Text == "MISS", "and it is told so");
Until(() => hippo.LocalPosition.Y < -.2f, 6);           // it bathes on
Expect(eyes.IsShown && eyes.LocalScale == Vector3.One, "and sees where it does");

// It looks after a bottle that it has lost.
float ahead = eyes.LocalPosition.X;
var bottle = Standing(shooter).MaxBy(static t => t.transCenter.Position.X)!;
Aim(bottle.transCenter, within: .1f, letsGo: true);
Release();
Until(() => eyes.LocalPosition.X > ahead + .05f, 5);
Until(() => eyes.LocalPosition.X == ahead && eyes.LocalScale == Vector3.One, 4);
