// A script may ask for a button that fires in a night, too. The finger only aims then.
#load "../shift.csx"
using QVCore;
using vettle;

ContrastTest.Open("combat");
ContrastTest.touchBtnShoot = true;
vettle.Game.Begin();
Until(() => Global.hasStartup && Find("splash/enter") != null, 5);
Expect(LevelEntry.EnterCombat(NightShift.Stage), "the night begins");
var player = BeginNight().mCurPlayer!;

int ShotsWhilePressed(float x, float y)
{
    int before = player.bulletsInClip;
    Press(x, y);
    Step(1);
    Release();
    return before - player.bulletsInClip;
}

var at = Pointer.MiddleOf(World.FindAny<FireButton>()!.Node)!.Value;
Shot("button");
Expect(ShotsWhilePressed(Middle, Height) == 0, "the finger only aims");
Expect(ShotsWhilePressed(at.X, at.Y) > 3, "the button fires");
