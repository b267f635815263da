// A shotgun's pattern grows with the distance: what stands close together goes down together, as the ring on the screen shows.
#load "../showroom/battle.csx"
using System.Numerics;
using vettle;

tables.GetLevelByID(Stage)!.fittedWeapon = (int)Global.WeaponType.Shotgun;
var (shooter, targets) = Fight("1&2&3&4&5&6",
    Can(1, -1.4f, 55), Can(2, 1.4f, 55), Can(3, 8, 55),           // two together, and one beside them
    Can(4, -9.6f, 30), Can(5, -6.4f, 30),                         // hardly farther apart, but closer to the player
    Can(6, 0, 70));
var player = shooter.mCurPlayer!;

TargetDataDefine Can(int id, float x, float z)
{
    var can = Put(id, "can_1", x, 9, z);
    can.Attrib = (int)TargetAttribs.IsPenetrative;
    return can;
}

TargetObject At(int id) => targets.targets.Find(t => t.m_targetData.ID == id)!;

Fire(0, 9, 55);
Expect(At(1).IsDead && At(2).IsDead && !At(3).IsDead, "two cans close together go down with one shot, the third one doesn't");
Shot("spread");
Expect(shooter.Status == Shooter.Shoot_Status.Aiming || shooter.isFillingBullet, "it stays up");
Fire(-8, 9, 30);
Expect(!At(4).IsDead && !At(5).IsDead, "close by, the pattern fits between two cans");
Until(() => !shooter.isFillingBullet && player.bulletsInClip == 2, 6);

// Who thinks better of it lets go over the button, and the shotgun stays up.
int shots = player.curArrow;
Aim(At(6).m_objShape);
var cancel = World.FindAny<ShootView>()!.btnCancel;
var way = Pointer.MiddleOf(cancel)!.Value;
Move(way.X, way.Y, .2);
Release();
Step(.5);
Expect(player.curArrow == shots && !shooter.bulletFlying && shooter.Status == Shooter.Shoot_Status.Aiming, "no shot was fired");
Expect(!cancel.Shown, "the button is there only for a finger that aims");
Aim(At(6).m_objShape);
Release();
Until(() => At(6).IsDead, 3);
Expect(player.combo == 1, "one shot has hit several");

// The ring tells how far the pattern reaches, however wide it is, and its line doesn't grow.
foreach (int ratio in new[] { 1, 3, 6 })
{
    player.curArrow = 0;
    World.FindAny<RewardInfoContrl>()!.UseItemAddAttackRange(ratio);
    Step(.5);
    var ring = shooter.Go_Crosshair!.FindDeep("ring")!;
    float size = ring.WorldScale.X, far = Vector3.Distance(ring.Position, shooter.eyeCamera.Node.Position), line = ring.Get<Ring>()!.Thickness + 7;
    float reach = (ring.Rect!.Width - line) / 2 * size / far;
    Expect(MathF.Abs(reach / (ratio * GamePredata.Instance.ShotgunRange) - 1) < .03f, $"{ratio} times as wide it reaches {reach:F3} of the distance");
}
Shot("widest");

// Aims between things.
void Fire(float x, float y, float z)
{
    int before = player.curArrow;
    var place = new Node("place", At(1).m_objShape.Parent) { LocalPosition = new(x, y - EyeHeight, z) };
    Until(() => !shooter.bulletFlying, 3);
    Aim(place);
    Release();
    Until(() => player.curArrow > before, 4);
}
