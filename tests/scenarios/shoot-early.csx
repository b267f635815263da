// A finger may be down before the battle wants it: while a level comes, and while the offer of more shots goes.
using QVCore;
using vettle;

const int Opens = 10;                       // the level whose guests come first

vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
LevelEntry.Enter(Opens);
Shooter.Introduces = false;
Step(.3);
Press(320, 420);
Until(() => World.FindAny<Shooter>() != null, 12);
var shooter = World.FindAny<Shooter>()!;
float sight = shooter.eyeCamera.Fov;
Step(1);
Expect(shooter.eyeCamera.Fov == sight, "who holds on while a level comes sees as much as everybody");
Expect(!World.FindAny<ShootView>()!.fieldMgr.AttendAnimOk, "and sees the guests come");
Release();
Until(() => shooter.Status == Shooter.Shoot_Status.Idle, 5);

SpendAll();
Ad("earned");
Tap("panel/on");
Until(() => World.Cover != null, 3);
Until(() => World.Cover == null, 20);
Press(320, 420);                            // the panel is still on its way
Until(() => shooter.aimStatus == Shooter.Aiming_Status.Aim_End, 5);
Expect(shooter.aimCtrl.isTouching, "who can't wait for his new shots aims with them");
shooter.ForgetTouch();
Release();
Until(() => shooter.Status == Shooter.Shoot_Status.Idle, 3);

SpendAll();
Tap("panel/up");
Press(320, 420);
Until(() => World.FindAny<ResurrectionPanel>() == null, 3);
Step(.5);
Expect(!shooter.aimCtrl.isTouching && shooter.Status != Shooter.Shoot_Status.Aiming, "who wants no more shots has no weapon in his hand");

// The last shot goes into the sky.
void SpendAll()
{
    var player = shooter.mCurPlayer!;
    player.curArrow = player.initedArrowCnt - 1;
    Press(320, 420);
    Until(() => shooter.aimStatus == Shooter.Aiming_Status.Aim_End, 4);
    Move(320, 820, .8);
    Step(.3);
    Release();
    Until(() => World.FindAny<ResurrectionPanel>() != null, 8);
    Step(1.5);
}
