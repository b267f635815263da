// The hamster of level 3 holds its rings somewhere else after every hit, and they stand still there before the next shot can fly.
#load "../levels.csx"
using System.Numerics;
using Engine;
using QV.Util;
using vettle;

vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
var shooter = BeginLevel(3);
var rings = Standing(shooter).First().transCenter;
var before = rings.Position;
for (int hit = 1; hit < 6; hit++)
{
    Aim(rings, within: .1f, letsGo: true);
    Release();
    Until(() => shooter.mCurPlayer!.curArrow == hit, 6);
    Until(() => shooter is { isStopShoot: false, isFillingBullet: false, bulletFlying: false } && DragProcessor.IsActivated, 9);
    Step(.6);
    var after = rings.Position;
    Expect(Vector2.Distance(new(after.X, after.Y), new(before.X, before.Y)) > 2, $"they are somewhere else after hit {hit}");
    Step(.5);
    Expect(Vector3.Distance(rings.Position, after) < .01f, $"they stand still after hit {hit}");
    before = after;
}
