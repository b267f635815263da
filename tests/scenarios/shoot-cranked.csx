// A script gives a gun with a crank in an ordinary level: its bullets count like shots, and it fires by finger, by itself or by a button.
#load "../showroom/battle.csx"
#load "../shift.csx"
using QV.Util;
using QVCore;
using vettle;

var (shooter, targets) = Fight("1&2&3&4|5", [.. Enumerable.Range(1, 5).Select(i => Put(i, "bottle1", i * 6 - 15, 11, 45))]);
var player = shooter.mCurPlayer!;
Give(35);
shooter.armCtrl.AttachToGun("LaserSight_01", "muzzle");
player.bulletsInClip = 1;

void Give(int gun)
{
    bool isThere = false;
    World.FindAny<ShootView>()!.TakeOtherWeapon(gun, () => isThere = true);
    Until(() => isThere && Shooter.Trigger.Held == Hold.None, 3);
}

TargetObject Next() => targets.GetRoundTargets(player.curRound).First(static t => !t.IsDead);
bool Looks(TargetObject at) => (Seen(shooter, at.transCenter.Position) - Seen(shooter, shooter.m_transScopePos!.Position)).Length() < .5f;

// Turns to somebody with the finger, for as long as it takes.
void LookAt(TargetObject target, Func<bool> isDone)
{
    for (int i = 0; i < 300 && !isDone(); i++)
        if (DragProcessor.IsActivated) Turn((Seen(shooter, target.transCenter.Position) - Seen(shooter, shooter.m_transScopePos!.Position)) * .14f);
        else Step();
    Expect(isDone(), $"{target.m_objShape.Name} is reached");
}

// by finger, with a refill in the middle
var first = Next();
LookAt(first, () => first.IsDead);
Expect(player.curScore > 0 && player.curArrow > 0, $"bullets bring points, and are counted: {player.curScore}, {player.curArrow}");
var dot = World.FindAny<InfraredRayContrl>()!.launchingPoint;
var second = Next();
LookAt(second, () => second.IsDead);
Expect(player.bulletsInClip is > 5 and < 50, $"it was filled for that: {player.bulletsInClip}");
Release();
Step(.5);
Expect(!dot.Shown, "the lamp is out when the gun is down");

// by itself
ContrastTest.crossHairShoot = true;
var third = Next();
LookAt(third, () => Looks(third));
Release();
Until(() => third.IsDead, 2);
ContrastTest.crossHairShoot = false;
Step(.5);
Expect(shooter.Status == Shooter.Shoot_Status.Idle, "nobody is left in the crosshair, and the gun goes down");

// by a button
ContrastTest.touchBtnShoot = true;
Give(40);
shooter.armCtrl.AttachToGun("LaserSight_02", "muzzle");
dot = World.FindAny<InfraredRayContrl>()!.launchingPoint;
int shots = player.curArrow;
var fourth = Next();
LookAt(fourth, () => Looks(fourth));
Step(.3);
Expect(player.curArrow == shots && dot.Shown, "the finger only aims");
Expect(System.Numerics.Vector3.Distance(dot.Position, fourth.transCenter.Position) < 3, $"the dot lies on {fourth.m_objShape.Name}");
Shot("aimed");
Release();
var button = World.FindAny<FireButton>()!.Node;
var at = Pointer.MiddleOf(button)!.Value;
Press(at.X, at.Y);
Step(.05);
Shot("pressed");
Until(() => fourth.IsDead, 2);
Release();
ContrastTest.touchBtnShoot = false;
Until(() => player.curRound == 1 && Next().m_objShape.IsShown, 5);
Step(1);
Expect(shooter.Status == Shooter.Shoot_Status.Idle, "the next wave comes, and the gun rests");
var last = Next();
LookAt(last, () => last.IsDead);
Until(() => World.FindAny<ShootView>()!.mMediator.isMatchEnd, 3);
