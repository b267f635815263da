// A lent pistol clears the first wave and goes back, and the next wave comes. From the first moment the player sees that his own weapon's points
// count, and that his own shots wait.
#load "../showroom/battle.csx"
using vettle;

const int Pistol = 908, Shells = 902;
var save = Player.instance;
int own = save.GetWeaponInUse(Global.WeaponType.Riflt), power = save.GetWeaponSaveInfo(own).AttributeLevel[0].AttributeID;
save.SetWeaponInfo(own, power, 2);
tables.GetLevelItemByID(Pistol)!.itemParam2 = 1;            // a single volley
UIManager.ChosenItems.AddRange([Pistol, Shells]);
var (shooter, targets) = Fight("1|2", Put(1, "plate_1", 0, 8, 60), Put(2, "plate_1", 5, 8, 60));
var player = shooter.mCurPlayer!;
player.bulletsInClip = 1;                                   // there is room for more
Until(() => player.tempWeaponType == Constants.TemporaryWeaponType.Pistol && !StaticObjectManager.isSwaping, 5);
Until(() => targets.GetRoundTargets(0)[0].m_objShape.IsShown && !shooter.isStopShoot, 5);
Step(1);
int brings = save.GetAttributeInfo(power, 2).value;
Expect(player.curScore == brings, $"his own weapon's {brings} points are there before he shoots, not {player.curScore}");
var clip = Find<MagazineClipController>("clip")!;
Expect(clip.count.Text == $"{player.ShotsLeft}" && clip.lent.IsShown && clip.lentCount.Text == "1", $"his own shots wait, beside one of the pistol: {clip.count.Text}");
Shot("lent");
Aim(targets.GetRoundTargets(0)[0].m_objShape);
Release();
Until(() => player.curRound == 1, 6);
int points = player.curScore;
Until(() => player.weapon!.id == own && player.tempWeaponType == Constants.TemporaryWeaponType.None, 5);
Until(() => targets.GetRoundTargets(1)[0].m_objShape.IsShown && !shooter.isFillingBullet, 6);
Shot("lent-back");
Expect(points > brings && player.curScore == points && !clip.lent.IsShown, $"no power counts twice: {points} points became {player.curScore}");
Aim(targets.GetRoundTargets(1)[0].m_objShape);
Release();
Until(() => targets.GetRoundTargets(1)[0].IsDead, 4);
