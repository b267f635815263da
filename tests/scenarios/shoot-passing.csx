// Who waits for somebody with a still crosshair, and lets go as soon as he sees him there, hits him; but nobody hits what has long gone, or
// what he has dragged away from.
#load "../showroom/battle.csx"
using System.Numerics;
using vettle;

(double After, float Drags, bool IsHit)[] shots = [(.05, 0, true), (.25, 0, true), (.4, 0, false), (.05, 60, false)];
var passing = Put(2, "balloon_red", -20, 18, 45);
passing.CtrlAniFileName = "pass";
var (shooter, targets) = Fight("1&2", Put(1, "dummy_1", 0, 11, 45), passing);
var (target, view) = (targets.GetRoundTargets(0)[0], World.FindAny<ShootView>()!);
target.Life = 9999;

// No number tells when to let go while somebody passes.
Aim(new Node("way") { Position = targets.targets[1].transCenter.Position with { X = -6 } });
Until(() => view.IsOnTarget, 30);
Expect(!view.worth.Node.Shown, "who moves shows no points");
Release();

foreach (var shot in shots)
{
    Until(() => shooter is { Status: Shooter.Shoot_Status.Idle, isFillingBullet: false, bulletFlying: false }, 12);
    var home = target.m_objShape.Position;
    var mark = new Node("mark") { Position = target.transCenter.Position };
    Aim(mark);
    Step(.3);
    Expect(view.IsOnTarget && view.worth.Node.Shown, "he sees him, and what he pays");
    target.m_objShape.Position = home + new Vector3(4, 0, 0);
    if (shot.Drags > 0) Move(Input.Pointer.X - shot.Drags, Input.Pointer.Y, .05);
    Step(shot.After);
    Expect(shooter.PointsInSight == 0, "he has passed");
    Release();
    Until(() => shooter.bulletFlying, 1);
    Step(.2);
    Expect(shooter.mCurPlayer!.curShoot!.getHited == shot.IsHit, $"{shot}");
    Until(() => !shooter.bulletFlying, 12);
    target.m_objShape.Position = home;
}
