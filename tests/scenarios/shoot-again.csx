// A ride ends for who wants to shoot again: he is back behind his scope at once, and aims within 0.9 s of the hit.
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
