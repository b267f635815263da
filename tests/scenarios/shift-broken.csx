// Who has no model, no way, no door or no wave stays away, and the night can still be won. Its guns are known nowhere else.
#load "../shift.csx"
using QVCore;
using vettle;

const int First = 7019000, Nobody = 777;

ContrastTest.Open("combat");
vettle.Game.Begin();
Until(() => Global.hasStartup && Find("splash/enter") != null, 5);
var errors = new List<string>();
Log.Written += (kind, text) => { if (kind is not "note") errors.Add(text); };
var tables = DataManager.Instance.csvData!;
Core.Player.maxlevel = Core.Player.maxLevelPractice = 1;    // everybody comes
var level = tables.GetLevelByID(NightShift.Stage)!;
tables.TargetGroup.RemoveAll(static member => member.GroupID == NightShift.Stage);
(string Name, int Way)[] all = [("nobody", 1), ("night_walker", 99), ("night_walker", 1), ("night_crate", 99), ("night_walker", 2), ("night_barrel", 7), ("night_robot", 4)];
Resources.Load<Node>("PathNode/PathPointnew")!.GetAll<EnemyPathfinding>().First(static way => way.pathType == 4).door = "gone";
foreach (var (i, (name, way)) in all.Index())
{
    tables.TargetData.Add(new() { ID = First + i, ResourceName = name, Life = name == "night_barrel" ? 9999 : 20, Attrib = 2, Scale = 1, CtrlAniSpeed = 1, monsterPathType = way });
    tables.TargetGroup.Add(new() { ID = First + i, GroupID = NightShift.Stage, TargetID = First + i });
}
// the first wave has nobody left but a barrel, the room after it no wave
(level.roundTargetIds, level.roomWaves) = ($"{First}&{First + 1}&{First + 5}|{First + 2}|{First + 3}&{First + 4}&{First + 6}", [2, 0, 1]);
tables.Index();
Player.instance.SetCurUpgradeWeapon(3);
Player.instance.SetWeaponInUse(35);
tables.Weapon.RemoveAll(w => w.id == 35);
tables.Index();
LevelEntry.EnterCombat(NightShift.Stage);
var shooter = BeginNight();
Expect(shooter.mCurPlayer!.weapon!.id == Arsenal.PepperMill, "a gun that is gone counts as none");
Fight(shooter, 60);
Expect(shooter.mCurPlayer.kill == 2 && Core.Player.maxLevelPractice == 2, $"the night is won, and {shooter.mCurPlayer.kill} were beaten");
Expect(World.FindAny<BlastingPromptCtrl>() == null, "no warning stays behind when its barrel is gone");
Print(string.Join("\n", errors));
Expect(errors.Count == 6, "each fault is told once");

var guns = tables.Weapon.Where(w => w.weaponType == (int)Global.WeaponType.Machinegun).Select(w => w.id).ToHashSet();
Expect(guns.Count == 3 && UIManager.GetLuckyDrawList().TrueForAll(w => !guns.Contains(w.id)), "no draw brings a gun");
Expect(!Player.instance.weapons.Keys.Any(guns.Contains), "and the workshop knows none");

// A night without a single room is over at once.
Step(2);
Key("Escape");                              // as good as the button
Until(() => World.FindAny<PracticeMainPanel>() != null, 8);
Step(1);
Expect(Find("btnPurchase") != null && Player.instance.IsUpgradeWeapon(41), "the gun that was for sale still is, though another one is gone");
Player.instance.SetCurUpgradeWeapon(1);
Player.instance.SetWeaponState(vettle.data.WeaponState.Own);
tables.Weapon.RemoveAll(static w => w.id == 40);
tables.Index();
NightShift.Prepare();
Expect(NightShift.IsForSale(tables.GetWeaponByid(41)!), "who has bought a gun that is gone pays for the next one");
tables.GetLevelByID(NightShift.Stage)!.roomWaves = [];
LevelEntry.EnterCombat(NightShift.Stage);
Until(() => SceneName.isShootingScene(Scenes.Current.Name), 9);
Until(() => IsNightOver(), 20);
Expect(Core.Player.maxLevelPractice == 3, "it is won, too");
