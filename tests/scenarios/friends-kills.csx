// The game is killed while new fragments fly: none is lost, none comes twice, and the next visit shows those that hadn't arrived.
using System.Collections.Concurrent;
using System.Diagnostics;
using System.Threading.Tasks;

string here = Path.Combine(Content.Root, "tests", "damage");
var flown = new ConcurrentBag<int>();
int[] moments = [0, 30, 60, 62, 64, 65, 66, 67, 68, 69, 70, 72, 75, 200];            // they arrive in the 75th step, and a kill takes some time
Parallel.For(0, moments.Length, new() { MaxDegreeOfParallelism = 3 }, kill =>
{
    string[] words = [Path.Combine(here, "fragments-fly.csx"), Path.Combine(here, "fragments-shown.csx"), "--data", Path.Combine(Storage.Folder, $"killed{kill}")];
    var start = new ProcessStartInfo(Environment.ProcessPath!, words) { RedirectStandardOutput = true, RedirectStandardError = true };
    start.Environment["STEPS"] = $"{moments[kill]}";
    using var run = Process.Start(start)!;
    var log = run.StandardError.ReadToEndAsync();
    string said = run.StandardOutput.ReadToEnd().Trim();
    run.WaitForExit();
    Expect(int.TryParse(said, out int flying), $"killed after {moments[kill]} steps: {said}\n{log.Result}");
    flown.Add(flying);
});
Print($"after {moments.Length} kills there still flew {string.Join(' ', flown.Order())}");
Expect(flown.Contains(0) && flown.Contains(3), "some kills came before they arrived, some later");
