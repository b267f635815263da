// Kills the game a hundred times each while something changes on the tower: ./drive tests/damage/climbs.csx says whether it has ever happened
// in part, or twice.
using System.Collections.Concurrent;
using System.Diagnostics;
using System.Threading.Tasks;

const int Changes = 6, Kills = 100;
var wrong = new ConcurrentBag<string>();
Parallel.For(0, Changes, new() { MaxDegreeOfParallelism = 3 }, change =>
{
    string folder = Directory.CreateTempSubdirectory("climb-").FullName, name = "", before = "", after = "";
    var random = new Random(change);
    int whole = 0, notAtAll = 0;
    double takes = 0;
    for (int kill = -1; kill <= Kills; kill++)
    {
        var start = new ProcessStartInfo(Environment.ProcessPath!, [Path.Combine(Content.Root, "tests", "damage", "climb.csx"), $"{change}", "--data", folder]);
        (start.RedirectStandardOutput, start.RedirectStandardError) = (true, true);
        using var run = Process.Start(start)!;
        run.ErrorDataReceived += (_, _) => { };
        run.BeginErrorReadLine();
        string[] found = (run.StandardOutput.ReadLine() ?? throw new Exception("it doesn't start")).Split('|');
        name = found[2];
        if (kill > 0 && found[1] == after) whole++;
        else if (kill > 0 && found[1] == before) notAtAll++;
        else if (kill > 0) wrong.Add($"{name}: {found[1]}, neither {before} nor {after}");
        string ready = run.StandardOutput.ReadLine()!;
        var clock = Stopwatch.StartNew();
        if (kill < 0)
        {
            (before, after) = (ready, run.StandardOutput.ReadLine()!);
            takes = clock.Elapsed.TotalMilliseconds;
        }
        else
        {
            double until = random.NextDouble() * Math.Min(takes * 1.3, 20);
            while (clock.Elapsed.TotalMilliseconds < until) { }
            try { using var game = Process.GetProcessById(int.Parse(found[0])); game.Kill(); }
            catch (ArgumentException) { }       // it was quicker
        }
        run.WaitForExit();
    }
    Print($"{name}: {whole} times whole, {notAtAll} times not at all");
    Directory.Delete(folder, true);
});
foreach (string text in wrong) Print(text);
Expect(wrong.IsEmpty, "each has happened once, whole, or not at all");
