// Somebody who reads nothing clicks wherever he can: on the loading screen, and where one has to hold. It costs him no shot. Words
// say how it goes until his first one, and when he hesitates, a hand shows it.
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
foreach (double held in new[] { .05, .15, .25, .35, 1.5 })      // the weapon is up after .4, but it doesn't go where he presses
{
    Press(200, 700);
    Step(held);
    Expect(teacher.way.Shown == held > .4, "who sees through the scope is led to a target");
    Release();
    Step(.5);
    Expect(player.curArrow == 0 && shooter is { Status: Shooter.Shoot_Status.Idle, bulletFlying: false }, $"a click of {held} s is no shot");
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
Until(() => player.curArrow == 1, 3);             // who has dragged means it, however quick he is
Until(() => !how.IsShown, .1);
Step(3);
Press(200, 700);
Release();
Step(.1);
Expect(World.FindAny<AlertTips>() != null, "who only clicks later on reads it once more");
