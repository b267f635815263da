// A cross shows where a miss has passed its target, wind and all. It stays beside one that moves on, and goes by itself. That of a spread stays where it was aimed.
#load "../showroom/battle.csx"
using System.Numerics;
using QVCore;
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

WindManager.Instance.CalcWind(0, 0);
Core.ResLoader.LoadSceneAsync("Game");
Until(() => World.FindAny<GameView>() != null, 5);
(Core.Player.maxlevel, tables.GetLevelByID(Stage)!.fittedWeapon) = (Stage, (int)Global.WeaponType.Shotgun);
row = Put(2, "balloon_red", 0, 16, 50);
(row.CtrlAniFileName, row.Scale) = ("pass", .2f);
(shooter, targets) = Fight("2", row);
(mark, target) = (World.FindAny<ShootView>()!.missMark.Node, targets.targets[0].transCenter);
Until(() => MathF.Abs(target.Position.X) < 5, 30);
Aim(new Node("above", target.Parent!) { Position = target.Position + 4.5f * Vector3.UnitY });
Release();
Until(() => mark.Get<Group>()!.Alpha == 1 && mark.Shown, 4);
(before, var place) = (target.Position, mark.Position);
Until(() => Vector3.Distance(target.Position, before) > 2, 2);
Shot("missed-spread");
Expect(mark.Shown && Vector3.Distance(mark.Position, place) < 8, $"the cross of a spread stays where it was aimed: {place}, {mark.Position}");

void Check(string when)
{
    var there = Camera.Seeing!.ToScreen(target.Position + beside);
    float off = Vector2.Distance(new(there.X, there.Y), new(mark.Position.X, mark.Position.Y));
    Expect(mark.Shown && off < 8, $"{when}, the cross is {off} pixels from where the shot has passed, {beside} beside the target");
}
