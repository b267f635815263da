// A drag turns the weapon in the very next picture, however it is done, and never farther than there is something to see.
#load "../showroom/battle.csx"
using System.Numerics;
using vettle;

var (shooter, _) = Fight("1&2", Put(1, "plate_1", 0, 8, 60), Put(2, "balloon_red", 6, 13, 60));
Press(320, 420);
Until(() => shooter.aimStatus == Shooter.Aiming_Status.Aim_End, 3);
var start = Seen();
Expect(start.Length() < .01f, "the weapon comes up to where the player looks");

// A tiny one.
Move(321, 420);
Expect(Seen().X - start.X is > .005f and < .05f, $"a pixel turns it a little, at once: {Seen() - start}");
Step(.5);

// One that is held.
Move(380, 420, .2);
Step(.3);
var held = Seen();
Step(1);
Expect(held.X > 2 && Vector2.Distance(Seen(), held) < .01f, $"it rests when the finger rests: {held}, {Seen()}");

// Back in a jerk, however slowly it got there.
Move(320, 420, .05);
Step(.5);
Expect(Vector2.Distance(Seen(), start) < .05f, $"the same way turns it as far at any pace: {Seen()}");

// A hand's width.
Move(620, 420, .3);
Step(.3);
Expect(Seen().X is > 20 and < 30, $"it reaches all of the field: {Seen()}");

// An absurdly fast one, far beyond the window.
foreach (var (x, y) in new[] { (9000, 9000), (-9000, 9000), (-9000, -9000), (9000, 9000) })
{
    Move(x, y);
    for (int i = 0; i < 30; i++)
    {
        Expect(Seen() is { X: > -31 and < 31, Y: > -20 and < 18 }, $"it stays in the field: {Seen()}");
        Step();
    }
}
Shot("drag-highest");
var edge = Seen();
Move(8990, 8990);
Expect(Seen().X < edge.X && Seen().Y < edge.Y, "it comes back from there at once");

// Letting go brings the view back without a jump.
Release();
Until(() => shooter.Status == Shooter.Shoot_Status.Idle, 6);
for (float before = 99; Seen() != start;)
{
    float left = Vector2.Distance(Seen(), start);
    Expect(left < before, "the view goes back evenly");
    before = left;
    Step();
}

// A pause lowers the weapon: nobody loses a shot by going on.
int shots = shooter.mCurPlayer!.curArrow;
Press(320, 420);
Until(() => shooter.aimStatus == Shooter.Aiming_Status.Aim_End, 3);
Key("Escape");
Step(.5);
Release();
Tap("ShootQuit/panel/on");
Until(() => shooter.Status == Shooter.Shoot_Status.Idle, 2);
Step(1);
Expect(shooter.mCurPlayer.curArrow == shots && !shooter.bulletFlying, "no shot was fired");

// Who presses while his shot still flies need not press again, even if he drags over what has a button elsewhere.
Aim("plate_1(Clone)");
Release();
Step(.1);
Press(320, 420);
float pressed = Time.Now;
var pause = Pointer.MiddleOf(Find("top/pause")!)!.Value;
Move(pause.X, pause.Y, .3);
Until(() => shooter.aimStatus == Shooter.Aiming_Status.Aim_End, 3);
Print($"{Time.Now - pressed:0.00} s from a press during the flight to the next aim");
Expect(Time.Now - pressed < 1.5f, "the next aim doesn't keep him waiting");
Release();

// Where the crosshair stands, in degrees to the right and up of where the player looks at first.
Vector2 Seen()
{
    var way = Vector3.Transform(shooter.m_transScopePos!.Position - shooter.eyeCamera.Node.Position, Quaternion.Inverse(shooter.Node.Rotation));
    return new Vector2(MathF.Atan2(way.X, way.Z), MathF.Atan2(way.Y, new Vector2(way.X, way.Z).Length())) / Angles.Degree;
}
