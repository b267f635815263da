// With the shotgun each shot that hits several sends a cell to the crown, however many it has hit. When all are lit, gold is a crown.
using QV.Data;
using QVCore;
using vettle;

const int Level = 6, Doubles = 3;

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
for (int energy = 1; energy <= Doubles; energy++)                   // by two, three and four
{
    Until(() => !shooter.bulletFlying && !shooter.isFillingBullet, 8);
    Aim(TargetManager.Instance(null)!.foundRealTarget(0)[0].m_objShape);
    Release();
    Until(() => battle.combo == energy, 5);
    Step(.4);
    Shot($"double{energy}");
    Expect(World.FindAny<FightFloatingWordContrl>()!.combo.IsShown, "it says so");
    Until(() => crown.energyCount == energy, 3);
}
Until(() => World.FindAny<ShootView>()!.mMediator.isMatchEnd, 3);
Expect(Core.Player.sParam!.phase == ShootPhase.Crown, "it is a crown");
