// The hippo of level 2 dives below its foam when it is hit itself, and comes up again. That pays nothing.
#load "../levels.csx"
using System.Numerics;
using Engine;
using vettle;

vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
var shooter = BeginLevel(2);
var hippo = World.FindAny<Face>()!.Node.FindDeep("hippo")!;
Aim(new Node("brow") { LocalPosition = new(0, 13.5f, 28) }, within: .05f, letsGo: true);
Release();
Until(() => hippo.LocalScale.Y < .5f, 5);
Until(() => hippo.LocalScale == Vector3.One && shooter is { bulletFlying: false, isStopShoot: false }, 6);
Expect(shooter.mCurPlayer!.curScore == 0, "it pays nothing");
Expect(World.FindAny<UIShootResult>()!.points.Text != "MISS", "and nobody else says what has become of the shot");
Until(() => hippo.LocalPosition.Y < -.2f, 6);           // it bathes on
