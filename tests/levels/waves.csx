// A wave begins within 2 ms, so nobody sees a picture miss. What has fallen before it is left out, since nobody fells a whole wave at once.
#load "../levels.csx"
using System.Diagnostics;
using QVCore;
using vettle;

const int Tries = 3;
const double Falls = 1, Most = 2;               // seconds, milliseconds
vettle.Game.Begin();
Until(() => Global.hasStartup, 5);
var slow = new List<string>();
foreach (int level in Numbers)
{
    var all = new Dictionary<int, double>();
    for (int attempt = 0; attempt < Tries; attempt++)
    {
        BeginLevel(level);
        var targets = TargetManager.Instance(null)!;
        for (int wave = 0; wave < targets.mediator.MaxRound; wave++)
        {
            Until(() => targets.foundRealTarget(wave).Exists(t => t.m_objShape.IsShown), 9);
            Step(.5);
            Clear(targets, wave);
            Step(Falls);
            double most = 0;
            for (float end = Time.Now + 9; Time.Now < end && !targets.foundRealTarget(wave + 1).Exists(t => t.m_objShape.IsShown);)
            {
                long start = Stopwatch.GetTimestamp();
                World.Step(draw: false);
                most = Math.Max(most, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            }
            all[wave + 1] = Math.Min(all.GetValueOrDefault(wave + 1, 99), most);
        }
        Core.ResLoader.LoadSceneAsync("Game");
        Until(() => Scenes.Current.Name == "Game", 5);
    }
    if (all.Count == 0) continue;
    string times = $"{FileOf(level)}: {string.Join(' ', all.Values.Select(ms => $"{ms:0.0}"))} ms";
    Print(times);
    if (all.Values.Max() > Most) slow.Add(times);
}
Expect(slow.Count == 0, $"too slow: {string.Join("; ", slow)}");
