// Whoever lets go as soon as he is told to hits his first target, however close to its edge that is.
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Step(.5);
Tap("splash/enter");
Until(() => World.FindAny<Shooter>() is { Status: Shooter.Shoot_Status.Idle } && QV.Util.DragProcessor.IsActivated, 12);
var shooter = World.FindAny<Shooter>()!;
var player = shooter.mCurPlayer!;
var words = World.FindAny<TouchTipsManager>()!.words;
var targets = TargetManager.Instance(null)!;
var mark = new Node("beside") { LocalPosition = targets.foundRealTarget(0)[0].transCenter.Position - new System.Numerics.Vector3(0, 6, 0) };
Aim(mark);
Expect(words.Text == Words.Of("Drag the crosshair onto a target."), "below a plate nobody tells him to let go");
for (int y = 0; words.Text != Words.Of("Now let go!"); y++)
{
    Expect(y < 300, "he gets there");
    Move(Input.Pointer.X, Input.Pointer.Y + 1);
    Step();
}
Shot("edge");
Release();
Until(() => player.curArrow == 1, 4);
Expect(player.curShoot!.getHited && player.curScore > 0, "that hits it");
