// On the tower the first friend who falls costs ten points, and never more than there are.
#load "../levels.csx"
using QVCore;
using vettle;

ContrastTest.Open("dungeon");
vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
var tables = DataManager.Instance.csvData!;
var friend = tables.TargetData.First(t => t.ResourceName.StartsWith("Woman_Warrior"));
(friend.PosX, friend.PosY, friend.PosZ, friend.Life) = (0, -10, 20, 1);
tables.GetLevelByID(501)!.roundTargetIds += $"&{friend.ID}";
tables.TargetGroup.Add(new() { ID = 1, GroupID = 501, TargetID = friend.ID });
tables.Index();
DungonManager.Instance.BuildDungon(refresh: true);
LevelEntry.EnterCell(501, 2);
var shooter = Begin();
void Hit(TargetObject target)
{
    Until(() => shooter is { isStopShoot: false, isFillingBullet: false, bulletFlying: false }, 9);
    Aim(target.targetCtrl!.colliders[0].collider.Node, within: .1f);
    Release();
    Step(.2);
    Until(() => shooter is { bulletFlying: false, isFillingBullet: false }, 9);
    Step(.3);
}
Hit(Standing(shooter).First());
Hit(Standing(shooter).First());
int before = shooter.mCurPlayer!.curScore;
Hit(TargetManager.Instance(null)!.GetRoundTargets(0).Find(t => t.targetCtrl?.TcType == TargetController.ObstacleType.Woman)!);
Shot("friend");
Expect(before >= 20 && shooter.mCurPlayer!.curScore == before - 10, $"{before} points become {shooter.mCurPlayer!.curScore}");
Expect(Find<Label>("aim/points")!.Text == $"{before - 10}/60", "and the bar says so");
