// A ride ends for who wants to shoot again: he is back behind his scope at once, and aims within 0.9 s of the hit. Who shoots fast is taken
// along with his last shot only, which sees all of the field on a peak.
#load "../showroom/battle.csx"
using vettle;

var duck = Put(1, "dummy_rail", 0, 9, 50);
duck.Life = 99;
var (shooter, targets) = Fight("1", duck);
for (int shot = 0; shot < 3; shot++)
{
    Aim(targets.foundRealTarget(0)[0].m_objShape);          // the finger of the last time is still down
    Release();
    Step(.1);
    Expect(shooter.camTrack.m_camera.On, "who watches is taken along");
    Press(320, 420);
    Step();
    Expect(!shooter.camTrack.m_camera.On && shooter.eyeCamera.On, "who presses is back");
    Until(() => shooter.camTrack.curStatus == LocalMoveCamera.status.Focus, 1);
    Until(() => shooter.aimStatus == Shooter.Aiming_Status.Aim_End, .9);
}
Release();

var player = shooter.mCurPlayer!;
player.ShootsFast = true;
foreach (bool isLast in (bool[])[false, true])
{
    Until(() => shooter is { Status: Shooter.Shoot_Status.Idle, isFillingBullet: false }, 5);
    if (isLast) (player.curArrow, player.choosenFieldID) = (player.initedArrowCnt - 1, 10);
    Press(320, 420);
    Until(() => shooter.Status == Shooter.Shoot_Status.Aiming, 1);
    Expect(shooter.aimStatus == Shooter.Aiming_Status.Aim_End, "he may fire as soon as the rifle is up");
    Aim(targets.foundRealTarget(0)[0].m_objShape);
    Release();
    Step(.1);
    Expect(shooter.camTrack.m_camera.On == isLast, isLast ? "the last shot is watched" : "the others aren't");
    if (isLast) Expect(shooter.camTrack.Node.Position.Y > shooter.eyeCamera.Node.Position.Y + 3, "from high above");
}
