// A cross shows where a miss has passed its target, wind and all. It stays beside one that moves on, and goes by itself.
#load "../showroom/battle.csx"
using System.Numerics;
using vettle;

const int Wind = 10;
const float Aside = 3;
var row = Put(1, "balloon_red", 0, 16, 50);
row.CtrlAniFileName = "pass";
var (shooter, targets) = Fight("1", row);
var mark = World.FindAny<ShootView>()!.missMark.Node;
var target = targets.targets[0].transCenter;
WindManager.Instance.CalcWind(Wind, Wind);
Until(() => MathF.Abs(target.Position.X) < 5, 30);
Aim(new Node("beside", target) { Position = target.Position + Aside * MathF.Sign(WindManager.Instance.realWind.X) * Vector3.UnitX }, within: .1f);
Release();
Until(() => mark.Get<Group>()!.Alpha == 1 && mark.Shown, 4);
var shot = shooter.mCurPlayer!.curShoot!;
var line = Vector3.Normalize(shot.fireDestPos - shot.firePos);
var beside = shot.firePos + line * Vector3.Dot(target.Position - shot.firePos, line) - target.Position;
Check("at first");
Shot("missed");
var before = target.Position;
Until(() => shooter.eyeCamera.On && target.Position != before, 4);
Step(.4);
Check("when the target moves on");
Until(() => !mark.Shown, 4);

void Check(string when)
{
    var there = Camera.Seeing!.ToScreen(target.Position + beside);
    float off = Vector2.Distance(new(there.X, there.Y), new(mark.Position.X, mark.Position.Y));
    Expect(mark.Shown && off < 8, $"{when}, the cross is {off} pixels from where the shot has passed, {beside} beside the target");
}
