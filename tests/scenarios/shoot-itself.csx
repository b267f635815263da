// A gun with a crank may fire by itself. Another weapon can't, and the loan ends with the battle.
#load "../showroom/battle.csx"
#load "../shift.csx"
using QV.Util;
using vettle;

int own = Player.instance.CombatGun;
var (shooter, targets) = Fight("1", Put(1, "dummy_rail", 0, 11, 45));
var player = shooter.mCurPlayer!;
var target = targets.GetRoundTargets(0)[0];
target.Life = 9999;

void Give(int weapon)
{
    bool isThere = false;
    World.FindAny<ShootView>()!.TakeOtherWeapon(weapon, () => isThere = true);
    Until(() => isThere && Shooter.Trigger.Held == Hold.None, 5);
}

// Turns to the target with the finger.
void Look()
{
    System.Numerics.Vector2 Off() => Seen(shooter, target.transCenter.Position) - Seen(shooter, shooter.m_transScopePos!.Position);
    for (int i = 0; i < 300 && Off().Length() > .3f; i++)
        if (DragProcessor.IsActivated) Turn(Off() * .14f);
        else Step();
}

int ShotsIn(float seconds)
{
    int before = player.curArrow;
    Step(seconds);
    return player.curArrow - before;
}

ContrastTest.crossHairShoot = true;
Give(35);
Look();
Release();
Expect(ShotsIn(1) > 3, "it fires by itself");

Give(Arsenal.FirstRifle);
Look();
Expect(ShotsIn(1) == 0, "a rifle waits until it is let go");
shooter.ForgetTouch();
Release();

Give(35);
Look();
Release();
Expect(ShotsIn(1) > 3, "the gun is as it was");
ContrastTest.crossHairShoot = false;
Step(.5);
Expect(ShotsIn(2) == 0 && shooter.Status == Shooter.Shoot_Status.Idle, "it rests as soon as nobody wants that any more");
Expect(Player.instance.CombatGun == own, "the next night has its own gun");
