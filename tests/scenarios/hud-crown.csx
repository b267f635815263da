// With the shotgun each double sends a cell to the crown, and a shot that hits four has two of them, and says so. When all are lit, gold is a
// crown. Everything that a shot brings is seen flying to where it counts.
using QV.Data;
using QVCore;
using vettle;

const int Level = 6, Doubles = 4;

vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
var tables = DataManager.Instance.csvData!;
var row = tables.GetLevelByID(Level)!;
(row.fittedWeapon, row.crownPower) = ((int)Global.WeaponType.Shotgun, Doubles);
tables.GetChallengeDataByID(Level)!.Condition = [40, 60, 80];
int balloons = 0;
var all = tables.TargetData.FindAll(static t => t.ID / 10000 == Level && t.ResourceName.StartsWith("balloon"));
tables.TargetGroup.RemoveAll(static member => member.GroupID == Level);
row.roundTargetIds = string.Join('&', all.Select(static t => t.ID));
foreach (var balloon in all)
{
    tables.TargetGroup.Add(new() { ID = balloon.ID, GroupID = Level, TargetID = balloon.ID });
    int bunch = balloons < 2 ? 0 : balloons < 5 ? 1 : 2, place = balloons++ - (bunch + 3) * bunch / 2;     // two, three and four, and shots pass through all in one
    (balloon.PosX, balloon.PosY, balloon.PosZ) = (-7 + bunch * 7 + place % 2 * .9f, 3 + place / 2 * .9f, 34 + place);
    (balloon.CtrlAniFileName, balloon.Attrib) = ("", (int)TargetAttribs.IsPenetrative);
}
tables.Index();
Core.Player.create(1, 100, 100, 100, Level, Hand.RightHand, GameMode.Play, global::GameType.TargetPractice, [904], false, 0);
StaticObjectManager.LoadBattleField();
Until(() => World.FindAny<Shooter>() is { Status: Shooter.Shoot_Status.Idle }, 12);
var shooter = World.FindAny<Shooter>()!;
var battle = shooter.mCurPlayer!;
var crown = World.FindAny<CrownAccessInfo>()!;
Step(2);
foreach (var (energy, says) in new[] { (1, "DOUBLE!"), (2, "DOUBLE!"), (Doubles, "DOUBLE x2!") })
{
    Until(() => !shooter.bulletFlying && !shooter.isFillingBullet, 8);
    Aim(TargetManager.Instance(null)!.foundRealTarget(0)[0].m_objShape);
    Release();
    Until(() => battle.combo == energy, 5);
    Step(.4);
    Shot($"double{energy}");
    Expect(World.FindAny<FightFloatingWordContrl>()!.combo is { IsShown: true } word && word.Get<Label>()!.Text == says, $"it says {says}");
    Until(() => crown.energyCount == energy, 3);
}
Until(() => World.FindAny<ShootView>()!.mMediator.isMatchEnd, 3);
Expect(Core.Player.sParam!.phase == ShootPhase.Crown, "it is a crown");
