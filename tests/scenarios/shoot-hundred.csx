// Without wind, what the crosshair stands on is hit: a hundred times out of a hundred, near and far, standing and moving.
#load "../showroom/battle.csx"
using System.Numerics;
using vettle;

const int Shots = 100;

// One duck at each distance, and every other one swims. None falls, and nobody wins.
float[] distances = [30, 45, 60, 75, 90, 110, 130];
var ducks = distances.Select((z, i) =>
{
    var row = Put(i + 1, "dummy_rail", (i * 3 % 7 - 3) * z * .07f, EyeHeight + z * (i % 2 == 0 ? 0 : .12f), z);
    (row.Life, row.CtrlAniFileName) = (1000, i % 2 == 0 ? "slide" : "");
    return row;
}).ToArray();
var (shooter, manager) = Fight(string.Join('&', ducks.Select(d => d.ID)), ducks);
var player = shooter.mCurPlayer!;
(player.initedArrowCnt, tables.GetChallengeDataByID(Stage)!.Condition) = (Shots + 1, [9000, 9001, 9002]);
var targets = manager.foundRealTarget(0);
Shot("hundred");

float moved = 0;
for (int shot = 0; shot < Shots; shot++)
{
    var target = targets[shot % targets.Count];
    var before = target.transCenter.Position;
    Aim(target.m_objShape);
    moved += Vector3.Distance(before, target.transCenter.Position);
    Release();
    Until(() => player.curArrow == shot + 1, 5);
    bool isHit = player.curShoot!.getFinalHitTarget()?.id == target.ID;
    Expect(isHit, $"shot {shot + 1} hits what it was aimed at, {target.transCenter.Position.Z:0} units away");
    Until(() => shooter is { Status: Shooter.Shoot_Status.Idle, isFillingBullet: false }, 12);
}
Expect(moved > 50, "some of them have moved");
