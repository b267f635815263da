// Who hits one jug brings down all that hang with it. They pay on the ground, then the next set comes, and the last one ends the level.
#load "../showroom/battle.csx"
using vettle;

TargetDataDefine Jug(int id, float x, int heir)
{
    var row = Put(id, "Hangingtarget", x, 13 + id % 3, 50);
    (row.DieRule, row.ReID, row.CtrlAniSpeed) = (heir == 0 ? 0 : id == 2 ? 2 : 4, heir, 1);
    return row;
}
var (shooter, targets) = Fight("1&2&3&4", Jug(1, -6, 11), Jug(2, -2, 12), Jug(3, 2, 13), Jug(4, 6, 0),
    Jug(11, -5, 0), Jug(12, 0, 0), Jug(13, 5, 0));
TargetObject? At(int id) => targets.targets.Find(t => t.m_targetData.ID == id);
var player = shooter.mCurPlayer!;
TargetObject[] set = [At(2)!, At(3)!, At(4)!];
Shot("jugs");
Aim(At(1)!.m_objShape);
Release();
Until(() => At(1)!.IsDead, 3);
Expect(!At(2)!.IsDead, "the others still hang");
for (int i = 0; i < 8; i++)
{
    Step(.15);
    Shot($"jugs-fall{i}");
}
Expect(set.All(t => t.IsDead), "all have broken on the ground");
Until(() => shooter.Status == Shooter.Shoot_Status.Idle, 8);
Expect(player.curScore == 40, $"one was hit, three have fallen: {player.curScore}");
Until(() => At(13)?.m_objShape.IsShown == true, 5);
Expect(At(1) == null && targets.GetRoundTargets(0).Count(t => !t.IsDead) == 3, "the next set hangs");
Step(1);
Shot("jugs-next");

Aim(At(12)!.m_objShape);
Release();
Until(() => At(12)!.IsDead, 3);
Until(() => World.FindAny<SettlePanel>() != null || World.FindAny<FailPanel>() != null, 12);
Expect(player.curScore == 70, $"the last ones count before the end: {player.curScore}");
