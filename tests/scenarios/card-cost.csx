// The card of a level opens at once, and costs nothing while nobody touches it.
#load "../map.csx"
using System.Runtime;
using QVCore;
using vettle;

const int Level = 55;
vettle.Game.Begin();
Until(() => Find("splash/enter") != null, 3);
Core.Player.maxlevel = Level - 1;
Scenes.Load("Game");
Step(1.5);
var costs = new List<(double Total, double Compiled, long Methods)>();
for (int i = 0; i < 4; i++)
{
    var cell = CellOf(Level);
    var before = Spent();
    cell.OnLevelEnter();
    World.Step(draw: false);
    var after = Spent();
    costs.Add((after.Total - before.Total, after.Compiled - before.Compiled, after.Methods - before.Methods));
    Step(3);
    long bytes = Heap.BytesOf(60);
    Expect(bytes == 0, $"a card that rests allocates nothing, not {bytes} bytes");
    Key("Escape");
    Step(.6);
}
var (first, compiled, methods) = costs[0];
double later = costs.Skip(1).Min(c => c.Total);
Print($"it opens within {first:F0} ms of processor time, {compiled:F0} of them to compile {methods} methods, and later within {later:F0}");
// A method is compiled in a tenth of a millisecond, or in much more on a busy machine. So this means 40 ms the first time.
Expect(first - compiled < 15 && methods < 250 && later < 5, "that is quick");

(double Total, double Compiled, long Methods) Spent() =>
    (Environment.CpuUsage.TotalTime.TotalMilliseconds, JitInfo.GetCompilationTime(true).TotalMilliseconds, JitInfo.GetCompiledMethodCount(true));
