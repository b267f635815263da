// A shot goes where the crosshair is when he lets go: past whoever stood there a moment before, and into whoever has just come.
#load "../showroom/battle.csx"
using System.Numerics;
using vettle;

(double After, bool Comes)[] shots = [(.02, false), (.05, false), (.25, false), (.02, true)];
var (shooter, targets) = Fight("1", Put(1, "dummy_1", 0, 11, 45));
var target = targets.GetRoundTargets(0)[0];
target.Life = 9999;
var home = target.m_objShape.Position;
var mark = new Node("mark") { Position = target.transCenter.Position };
foreach (var shot in shots)
{
    var (before, then) = shot.Comes ? (home + new Vector3(4, 0, 0), home) : (home, home + new Vector3(4, 0, 0));
    Until(() => shooter is { Status: Shooter.Shoot_Status.Idle, isFillingBullet: false, bulletFlying: false }, 12);
    target.m_objShape.Position = before;
    Aim(mark);
    Step(.3);
    Expect(shooter.IsOnTarget != shot.Comes, "he sees who is there");
    target.m_objShape.Position = then;
    Step(shot.After);
    Release();
    Until(() => shooter.bulletFlying, 1);
    Step(.2);
    Expect(shooter.mCurPlayer!.curShoot!.getHited == shot.Comes, $"{shot}");
}
