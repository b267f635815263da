// A child plays: presses, drags and lets go wherever and whenever it likes. After that everything still works.
#load "../showroom/battle.csx"
using vettle;

var child = new Random(7);
var (shooter, targets) = Fight("1&2&3&4", [.. Enumerable.Range(1, 4).Select(Board)]);
(shooter.mCurPlayer!.initedArrowCnt, tables.GetChallengeDataByID(Stage)!.Condition) = (9999, [90000, 90001, 90002]);
bool isDown = false;
for (int i = 0; i < 900; i++)
    switch (child.Next(6))
    {
        case < 3:
            if (isDown) Release();
            else Press(child.Next(20, 620), child.Next(220, 900));
            isDown = !isDown;
            break;
        case 3: Move(child.Next(-900, 1500), child.Next(-900, 2000), child.NextDouble() * .3); break;
        case 4: Step(child.NextDouble()); break;
        case 5: Step(child.NextDouble() * .1); break;
    }
if (isDown) Release();
Until(() => shooter is { Status: Shooter.Shoot_Status.Idle, isFillingBullet: false, bulletFlying: false }, 12);
int shots = shooter.mCurPlayer.curArrow;
Print($"the child has shot {shots} times");
Expect(shots > 10, "it has shot");
var last = targets.foundRealTarget(0)[2];
Aim(last.m_objShape);
Release();
Until(() => shooter.mCurPlayer.curArrow > shots, 5);
Expect(shooter.mCurPlayer.curShoot!.getFinalHitTarget()?.id == last.ID, "who aims, hits");

TargetDataDefine Board(int id)
{
    var board = Put(id, "plate_1", id * 5 - 12, 8, 55);
    board.Life = 1000;
    return board;
}
