// The trigger is held for many reasons, and any two of them can meet. Nobody takes away another one's, and a finger that waits aims when the
// last one lets go.
using QV.Util;
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
LevelEntry.Enter(1);
Until(() => World.FindAny<Shooter>() is { Status: Shooter.Shoot_Status.Idle }, 12);
var (shooter, view) = (World.FindAny<Shooter>()!, World.FindAny<ShootView>()!);
bool Aims() => shooter.aimCtrl.isTouching && shooter.Status is Shooter.Shoot_Status.Drawing or Shooter.Shoot_Status.Aiming;

Hold[] reasons = [.. Enum.GetValues<Hold>().Where(h => h != Hold.None)];
foreach (var first in reasons)
    foreach (var second in reasons.Where(r => r != first))
    {
        Shooter.Trigger.Take(first);
        Press(320, 420);
        Step(.1);
        Shooter.Trigger.Take(second);
        Shooter.Trigger.Free(first);
        Step(.3);
        Expect(!Aims() && !DragProcessor.IsActivated, $"{second} still holds when {first} lets go");
        Shooter.Trigger.Free(first);
        Expect(!Aims(), $"{first} can't let go for {second}");
        Shooter.Trigger.Free(second);
        Step(.6);
        Expect(shooter.Status == Shooter.Shoot_Status.Aiming, $"the finger that waited for {first} and {second} aims");
        shooter.ForgetTouch();
        Release();
        Until(() => shooter.Status == Shooter.Shoot_Status.Idle, 3);

        Shooter.Trigger.Take(first | second);
        Press(320, 420);
        Release();
        Shooter.Trigger.Free(first | second);
        Step(.3);
        Expect(!Aims(), $"a finger that has gone before {first} and {second} doesn't aim");
    }

// Time is up while a lent weapon goes back: the end of the change doesn't lift the hold of the end.
Shooter.Trigger.Take(Hold.Changing);
Press(320, 420);
Shooter.Trigger.Take(Hold.Over);
view.OnLevelEnd(0);
Shooter.Trigger.Free(Hold.Changing);
Step(1);
Expect(!Aims() && shooter.isStopShoot, "the weapon stays down");
Release();
int shots = shooter.mCurPlayer!.curArrow;
Press(320, 420);
Step(.6);
Release();
Step(.5);
Expect(shooter.mCurPlayer.curArrow == shots && !shooter.bulletFlying, "and nobody shoots");
