// Items are chosen in the menu, one of them for a spot. They work by themselves, are used up with the level, and an improved weapon
// begins with points.
#load "../map.csx"
using QVCore;
using vettle;

vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
var player = Player.instance;
DataManager.Instance.csvData!.GetLevelByID(1)!.requireItems = [901, 903, 902];
player.AddLevelItem(902, 1);
int weapon = player.GetWeaponInUse(Global.WeaponType.Riflt), power = player.GetWeaponSaveInfo(weapon).AttributeLevel[0].AttributeID;
player.SetWeaponInfo(weapon, power, 1);
Core.ResLoader.LoadSceneAsync("Game");
Until(() => Scenes.Current.Name == "Game", 5);
Step(.5);
Tap(CellOf(1).Node);
Step(.5);
var offer = Find("itemUseList")!.Children;
Take(2);                                        // the shots
Ad("earned");
Take(1);                                        // there is no double score yet
Step(.5);
Tap("playAdBtn");
Until(() => player.GetLevelItemCountByID(903) == 1, 8);
Step(.5);
Shot("offer");
Tap("btnPlay");

Until(() => World.FindAny<Shooter>() is { Status: Shooter.Shoot_Status.Idle }, 12);
var shooter = World.FindAny<Shooter>()!;
var battle = shooter.mCurPlayer!;
int shots = battle.initedArrowCnt;
Expect(battle.levelItemIDList!.SequenceEqual([903, 902]), "what was chosen came along, and nothing else");
Step(.7);
Shot("at-work");
Expect(Find("items")!.Children.All(static badge => Pointer.MiddleOf(badge)!.Value.Y < 1136 - 818), "badges lie below all targets");
Until(() => battle.initedArrowCnt == shots + 3, 2);
Expect(Find<Label>("clip/count")!.Text == $"{shots + 3}", "the new shots can be read");
Until(() => battle.curScore > 0, 5);
Shot("power");
Expect(battle.curScore == player.GetAttributeInfo(power, 1).value, "the weapon's power counts");

int before = battle.curScore;
Until(() => !shooter.isStopShoot && shooter.Status == Shooter.Shoot_Status.Idle, 3);
Aim(TargetManager.Instance(null)!.foundRealTarget(0)[0].m_objShape);
Release();
Until(() => battle.curArrow == 1, 8);
Expect(battle.curScore == before + 20, "points count twice");
while (World.FindAny<SettlePanel>() == null && TargetManager.Instance(null)!.foundRealTarget(0).FirstOrDefault() is { } next)
{
    Until(() => !shooter.isStopShoot && shooter.Status == Shooter.Shoot_Status.Idle, 8);
    Aim(next.m_objShape);
    Release();
    Step(4);
}
Until(() => World.FindAny<SettlePanel>() != null, 6);
Expect(player.GetLevelItemCountByID(902) == 0 && player.GetLevelItemCountByID(903) == 0, "they are used up");

void Take(int index)
{
    var at = Pointer.MiddleOf(offer[index])!.Value;
    Press(at.X, at.Y);
    Release();
}
