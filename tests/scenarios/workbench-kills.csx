// The workbench is killed at a hundred moments of a save: the level's file is the old one or the new one, and whole. A number says how many kills there are.
using System.Diagnostics;
using System.Text.RegularExpressions;
using System.Threading;
using System.Threading.Tasks;

int kills = Numbers.Count > 0 ? Numbers[0] : 100, old = 0;
string level = File.ReadAllText(Path.Combine(Content.Root, "content/levels/07-rush-hour/061.txt"));
Parallel.For(0, kills, new() { MaxDegreeOfParallelism = 8 }, kill =>
{
    string folder = Directory.CreateDirectory(Path.Combine(Storage.Folder, $"{kill}")).FullName, file = Path.Combine(folder, "061.txt");
    File.WriteAllText(file, level);
    var call = new ProcessStartInfo(Environment.ProcessPath!, [Path.Combine(Content.Root, "tests/damage/level.csx"), "--data", folder]) { RedirectStandardOutput = true, RedirectStandardError = true };
    using var run = Process.Start(call)!;
    using (var saver = Process.GetProcessById(int.Parse(run.StandardOutput.ReadLine()!)))
    {
        SpinWait.SpinUntil(() => File.ReadAllText(file) != level);
        Thread.Sleep(kill % 10);
        saver.Kill();
    }
    run.WaitForExit();
    string left = File.ReadAllText(file);
    if (left == level) Interlocked.Increment(ref old);
    else Expect(Regex.Replace(left, " 107.2 ", " 7.2 ") == level, $"after kill {kill} the file is whole, not {left}");
});
Print($"{old} old ones and {kills - old} new ones after {kills} kills");
Expect(old > 0 && old < kills, "it was killed while it saved");
