// Without wind, what the crosshair stands on is hit: a hundred times out of a hundred, near and far, standing and moving.
using QVCore;
using vettle;

const int Shots = 100;

vettle.Game.Begin();
Until(() => Global.hasStartup, 5);

// The duck rail, taken apart: one duck at each distance, and every other one stands still. None falls, and nobody wins.
const int Level = 7;
var tables = DataManager.Instance.csvData!;
tables.GetFieldDataByID(Level)!.FieldShapeID = tables.GetFieldDataByID(1)!.FieldShapeID;        // nothing stands in the way there
float[] distances = [30, 45, 60, 75, 90, 110, 130];
foreach (var (i, id) in tables.GetLevelByID(Level)!.roundTargetIds.Split('&').Index())
{
    var row = tables.GetTargetDataByID(int.Parse(id))!;
    float distance = distances[Math.Min(i, distances.Length - 1)];
    (row.PosX, row.PosY, row.PosZ, row.Life) = ((i - 3) * distance * .08f, distance * (i % 2 == 0 ? 0 : .12f), distance, 1000);
    if (i % 2 == 1) row.CtrlAniFileName = "";
}
var rules = tables.GetChallengeDataByID(Level)!;
(rules.ConstraintValue, rules.Condition) = (Shots + 1, [9000, 9001, 9002]);
Core.Player.create(1, 100, 100, 100, Level, Hand.RightHand, GameMode.Play, global::GameType.TargetPractice, null, false, 0);
StaticObjectManager.LoadBattleField(Level, global::GameType.TargetPractice);
Until(() => World.FindAny<Shooter>() is { Status: Shooter.Shoot_Status.Idle }, 12);
var shooter = World.FindAny<Shooter>()!;
var player = shooter.mCurPlayer!;
var targets = TargetManager.Instance(null)!.foundRealTarget(0);
Shot("hundred");

float moved = 0;
for (int shot = 0; shot < Shots; shot++)
{
    var target = targets[shot % targets.Count];
    var before = target.transCenter.Position;
    Aim(target.m_objShape);
    moved += System.Numerics.Vector3.Distance(before, target.transCenter.Position);
    Release();
    Until(() => player.curArrow == shot + 1, 5);
    Expect(player.curShoot!.getFinalHitTarget()?.id == target.ID, $"shot {shot + 1} hits what it was aimed at, {target.transCenter.Position.Z:0} units away");
    Until(() => shooter is { Status: Shooter.Shoot_Status.Idle, isFillingBullet: false }, 12);
}
Expect(moved > 50, "some of them have moved");
