// The strongman of level 8 minds when something that he carries is hit: he looks up, and shakes his head. When all is won, he loses his belt.
#load "../levels.csx"
using vettle;

vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
var shooter = BeginLevel(8);
var plate = Standing(shooter).First();
var head = plate.transCenter.GetAbove<Face>()!.Node.FindDeep("head")!;
Step(1);
Expect(head.LocalAngles == default, "at first he looks ahead");
Aim(plate.transCenter, within: .03f, letsGo: true);
Release();
Until(() => head.LocalAngles.X > 10, 5);
Expect(plate.IsDead, "he minds when it is hit");
Until(() => head.LocalAngles == default, 5);

var belt = head.Parent!.Find("belt")!;
float worn = belt.LocalPosition.Y;
Until(() => shooter is { bulletFlying: false, isStopShoot: false, isFillingBullet: false }, 6);
shooter.mCurPlayer!.curScore = DataManager.Instance.csvData!.GetChallengeDataByID(8)!.Condition[2] - 5;
Aim(Standing(shooter).First().transCenter, within: .03f, letsGo: true);
Release();
Until(() => belt.LocalPosition.Y < worn / 2, 6);
