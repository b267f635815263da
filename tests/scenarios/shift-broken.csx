// Who has no model, no way, no door or no wave stays away, and the night can still be won. Its guns are known nowhere else.
#load "../shift.csx"
using QVCore;
using vettle;

const int First = 7019000, Helper = First + 20, Late = First + 21, Left = First + 22;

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
// two come for the last one, one of them much too late, and he leaves a crate behind
TargetDataDefine Row(int id, string name, int way, float after = 0) => new() { ID = id, ResourceName = name, Life = 9999, Attrib = 2, Scale = 1, CtrlAniSpeed = 1, monsterPathType = way, CtrlAniStartDelay = after };
tables.TargetData.AddRange([Row(Helper, "night_walker", 1), Row(Late, "night_walker", 1, 99), Row(Left, "night_crate", 7)]);
var last = tables.TargetData.Find(static row => row.ID == First + 4)!;
(last.Life, last.Child, last.ReID) = (9999, $"{Helper}#{Late}", Left);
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
var targets = TargetManager.Instance(null)!;
TargetObject Of(int id) => targets.targets.Find(t => t.m_targetData.ID == id)!;
Fight(shooter, 60, () =>
{
    if (Of(Helper) is { m_objShape.IsShown: true, IsDead: false }) Of(First + 4).Killed(0, shooter.mCurPlayer.curRound, 9999);
});
Expect(Of(Helper).IsDead && Of(Late) == null, "who came for him falls with him, and who hasn't set out stays at home");
Expect(shooter.mCurPlayer.kill == 3 && Core.Player.maxLevelPractice == 2, $"the night is won, and {shooter.mCurPlayer.kill} were beaten");
Expect(World.FindAny<BlastingPromptCtrl>() == null, "no warning stays behind when its barrel is gone");
Print(string.Join("\n", errors));
Expect(errors.Count == 6, "each fault is told once");

var guns = tables.Weapon.Where(w => w.weaponType == (int)Global.WeaponType.Machinegun).Select(w => w.id).ToHashSet();
Expect(guns.Count == 3 && UIManager.GetLuckyDrawList().TrueForAll(w => !guns.Contains(w.id)), "no draw brings a gun");
Expect(!guns.Any(Player.instance.IsWeaponOwn), "and he owns none");

// A night without a single room is over at once.
Step(2);
Expect(Of(Left).m_objShape.Position == Of(Left).EnemyCtrl!.Place, "what he left behind lies at a place of its own");
Key("Escape");                              // as good as the button
Until(() => World.FindAny<PracticeMainPanel>() != null, 8);
Step(1);
Tap("arrowRight");
Step(.5);
Tap("arrowRight");
Step(.5);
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
