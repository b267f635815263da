// Sixty targets are there before one notices, and when some of them break at once, the game doesn't hold its breath. Other programs may
// interrupt us at any moment, so what counts is the processor's time, and the ordinary step.
#load "../showroom/battle.csx"
using System.Diagnostics;
using vettle;

string[] models = ["bottle1", "Vase_1", "fruit_watermelon", "plate_1", "quadcopter_circle"];
string[] ways = ["slide", "drift", "bob", "float", "swing"];
var rows = Enumerable.Range(0, 60).Select(i =>
{
    var row = Put(200 + i, models[i % 5], (i % 10 - 4.5f) * 3.5f, 2 + i / 10 * 4.5f, 56);
    row.CtrlAniFileName = ways[i / 10 % 5];
    return row;
});
var (shooter, targets) = Fight(string.Join('&', Enumerable.Range(200, 60)), [.. rows]);

var before = Environment.CpuUsage.TotalTime;
new TargetManager(targets.mediator).load(Stage, "", targets.mFieldEnv, 0);
double load = (Environment.CpuUsage.TotalTime - before).TotalMilliseconds;
Print($"loading sixty more takes {load:0.0} ms");
Expect(load < 300, "loading takes less than 300 ms");

(double Step, long Bytes) Measure(int steps)
{
    var took = new double[steps];
    long bytes = Heap.BytesOf(() =>
    {
        for (int i = 0; i < steps; i++)
        {
            long start = Stopwatch.GetTimestamp();
            World.Step(draw: false);
            took[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
    });
    Array.Sort(took);
    return (took[steps / 2], bytes);
}

// The first break of each kind finds its code and its pieces made ready.
targets.roundCollision(0, true);
for (int i = 0; i < 20; i++) targets.GetRoundTargets(0)[i].Killed(0, 0, 1);
Step(6);
var moving = Measure(300);
Print($"all moving: {moving.Step:0.00} ms a step, {moving.Bytes} bytes in all");
Expect(moving.Bytes == 0, "a steady step allocates nothing");
for (int i = 20; i < 24; i++) targets.GetRoundTargets(0)[i].Killed(0, 0, 1);
var busy = Measure(90);
Print($"with forty pieces in the air: {busy.Step:0.00} ms");
Expect(busy.Step < 2, "a step with forty pieces in the air takes less than 2 ms");
