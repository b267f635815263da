// A wave is announced, its targets are counted, and pointed to until they are in view. Who is hit or leaves counts once, and the next
// wave comes.
#load "../showroom/battle.csx"
using vettle;

TargetDataDefine Passer(int id, string model, float x, float y, float z, string movement, float after = 0)
{
    var row = Put(id, model, x, y, z);
    (row.CtrlAniFileName, row.CtrlAniStartDelay) = (movement, after);
    return row;
}
var stays = Passer(7, "quadcopter_circle", 0, 16, 50, "hover");
stays.LeavesAfter = 3;
var (shooter, targets) = Fight("1&2&3&4|5&6|7", stays,
    Passer(1, "parachute", -5, 34, 60, "descend"), Passer(2, "quadcopter_circle", -38, 18, 60, "pass"),
    Passer(3, "balloon_red", 28, 16, 60, "float"), Passer(4, "balloon_red", 2, 4, 50, "rest"),
    Passer(5, "parachute", 0, 24, 60, "descend"), Passer(6, "parachute", 6, 26, 60, "descend", after: 2));
TargetObject? At(int id) => targets.targets.Find(t => t.m_targetData.ID == id);
var panel = World.FindAny<TargetStateContrlUI>()!;
string Count() => panel.targetCount.Text;
Until(() => At(1)!.m_objShape.IsShown, 5);
Step(.1);
Expect(Count() == "4/4", $"four of four: {Count()}");
TargetItemUI[] Markers() => [.. panel.edge.Children.Where(c => c.Shown).Select(c => c.Get<TargetItemUI>()!)];
Expect(string.Join(' ', Markers().Select(m => m.sequenceTxt.Text)) == "2 3", "two of them are still beyond the edges");
Expect(panel.slider.Children.Count(c => c.Shown && c.Name.StartsWith("targetSign")) == 3, "three of them are on their way");
Shot("waves");
float[] places = [.. panel.slider.Children.Where(c => c.Shown && c.Name.StartsWith("targetSign")).Select(c => c.Rect!.At.X).Order()];
Expect(places.Zip(places.Skip(1), (a, b) => b - a).All(apart => apart >= 26), $"who starts together stands side by side: {string.Join(' ', places)}");
long least = Enumerable.Range(0, 3).Min(_ => Heap.BytesOf(30));           // now and then a text changes
Expect(least == 0, $"signs and markers cost nothing per step, not {least / 30} bytes");
Until(() => Markers().Length == 1, 6);
Shot("waves-in");

Aim(At(4)!.m_objShape);
Release();
Until(() => At(4)!.IsDead, 3);
Step(.1);
Expect(Count() == "3/4", $"one is hit: {Count()}");
Until(() => shooter.Status == Shooter.Shoot_Status.Idle, 8);
Until(() => At(1)!.IsDead, 12);
Step(.1);
Expect(Count() == "2/4", $"one has left: {Count()}");
foreach (int id in (int[])[2, 3]) At(id)!.Killed(0, 0, 1);
Step(.1);
Expect(Count() == "0/4", $"nobody is left: {Count()}");
targets.mediator.OnTargetAutoDestory();
Step(.5);
Shot("waves-next");
Until(() => At(5)!.m_objShape.IsShown, 5);
Step(.5);
Expect(Count() == "2/2", $"the next wave: {Count()}");
Expect(panel.slider.Children.Count(c => c.Shown && c.Name.StartsWith("targetSign")) == 1, "one of them waits");
Until(() => At(7)!.m_objShape.IsShown, 20);            // both have left
float start = Time.Now;
Step(.1);
Expect(panel is { time: { Node.IsShown: true, Value: > .9f }, clock.IsShown: true }, "the track shows how long it stays");
Until(() => panel.time.Value < .1f, 3);
Until(() => targets.mediator.isMatchEnd, 5);            // so does who would hover for ever, and that was the last wave
Expect(Time.Now - start is > 2.9f and < 3.5f, $"it has stayed for {Time.Now - start} s");
