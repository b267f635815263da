// Somebody who reads nothing clicks wherever he can: on the loading screen, and where one has to hold. That costs him no shot, for the weapon isn't up
// yet. If he holds longer and lets go, he shoots to where the crosshair is. Words say how it goes until he has dragged, and when he hesitates, a hand
// shows it.
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Step(.5);
Key("Space");
Until(() => LoadingView.IsUp, 3);
for (int click = 0; LoadingView.IsUp; click++)
{
    Press(200 + click % 3 * 90, 500);
    Step(.12);
    Release();
    Expect(World.FindAny<Shooter>() is not { Status: Shooter.Shoot_Status.Drawing or Shooter.Shoot_Status.Aiming }, "a click on the loading screen is none in the battle");
    Step(.08);
}
var shooter = World.FindAny<Shooter>()!;
var player = shooter.mCurPlayer!;
Until(() => shooter.Status == Shooter.Shoot_Status.Idle && QV.Util.DragProcessor.IsActivated, 3);

var teacher = World.FindAny<TouchTipsManager>()!;
var how = teacher.how;
int fired = 0;
foreach (var (held, isShot) in new[] { (.05, false), (.1, false), (.15, false), (.3, true), (1.5, true) })
{
    Until(() => shooter is { Status: Shooter.Shoot_Status.Idle, bulletFlying: false, isFillingBullet: false }, 5);
    Press(200, 700);
    Step(held);
    Expect(teacher.way.Shown == held > .4, "who sees through the scope is led to a target");
    Release();
    Step(.1);
    Expect(shooter.bulletFlying == isShot, $"who lets go after {held} s {(isShot ? "shoots" : "has only clicked")}");
    if (isShot) Until(() => player.curArrow == fired + 1, 4);
    fired = player.curArrow;
    Step(.4);
    Expect(how.IsShown, "and it says how it goes");
}
var hand = teacher.hand.Node;
Until(() => hand.Shown, 3.1);
Step(1.5);
Shot("hand");
Press(200, 700);
Step(.1);
Expect(!hand.Shown, "it makes way for who presses");
Release();
Until(() => hand.Shown, 3.5);                   // and comes again while he hasn't dragged
Press(200, 700);
Move(240, 730, .2);
Release();
Until(() => player.curArrow == fired + 1, 3);     // who has dragged means it, however quick he is
Until(() => !how.IsShown, .1);
Step(3);
Press(200, 700);
Release();
Step(.1);
Expect(World.FindAny<AlertTips>() != null, "who only clicks later on reads it once more");
