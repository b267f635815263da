// Praise for several at once lies neither over those who still stand nor over the sign of the next wave.
#load "../showroom/battle.csx"
using System.Numerics;
using QV.Util;
using vettle;

tables.GetLevelByID(Stage)!.fittedWeapon = (int)Global.WeaponType.Shotgun;
var (shooter, targets) = Fight("1&2&3&4&5&6&7&8|9", Can(1, -1.2f, 12), Can(2, 1.2f, 12),
    Can(3, 7, 16), Can(4, -7, 16), Can(5, 7, 8), Can(6, -7, 8), Can(7, -1.2f, 17), Can(8, 1.2f, 17),        // the two in the middle stand in a crowd
    Can(9, 0, 12));
var result = World.FindAny<UIShootResult>()!;
bool isAnnounced = false;
var sign = World.FindAny<TargetStateContrlUI>()!.word;

TargetDataDefine Can(int id, float x, float y)
{
    var can = Put(id, "can_1", x, y, 55);
    can.Attrib = (int)TargetAttribs.IsPenetrative;
    return can;
}

foreach (var (left, right) in new[] { (1, 2), (7, 8) })
{
    Until(() => Shooter.Trigger.Held == Hold.None, 3);
    if (left == 7) for (int id = 3; id <= 6; id++) At(id).Killed(0, 0, 1);
    Aim(new Node("between", At(left).m_objShape.Parent) { Position = (At(left).transCenter.Position + At(right).transCenter.Position) / 2 });
    Release();
    Until(() => result.achievement is { Text: "GREAT!", Node.IsShown: true }, 2);
    int steps = 0;
    for (; result.achievement.Node.IsShown && steps < 75; steps++, Step())
    {
        foreach (var target in targets.foundRealTarget(0))
            Expect(!Covers(shooter.eyeCamera.ToScreen(target.transCenter.Position).AsVector2(), default), $"step {steps}: {result.achievement.Text} covers target {target.m_targetData.ID}");
        isAnnounced |= sign.Node.IsShown;
        if (steps == 50) Shot($"praise-{left}");
        Expect(!sign.Node.IsShown || !Covers(sign.Node.Position.AsVector2(), sign.Needs / 2), $"step {steps}: it lies over {sign.Text}");
    }
    Expect(steps == 75, "and it can be read");
}
Expect(isAnnounced, "the next wave is announced meanwhile");

TargetObject At(int id) => targets.targets.Find(t => t.m_targetData.ID == id)!;

bool Covers(Vector2 middle, Vector2 half)
{
    var apart = Vector2.Abs(result.achievement.Node.Position.AsVector2() - middle) - result.achievement.Needs / 2 - half;
    return apart.X < 0 && apart.Y < 0;
}
