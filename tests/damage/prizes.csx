// Kills the game a hundred times between the spin for a weapon and the map behind the battle: ./drive tests/damage/prizes.csx says whether the
// player ever lacks his own weapon, or the coins without the bullets that they have bought.
using System.Diagnostics;

const int Kills = 100;
string folder = Directory.CreateTempSubdirectory("prizes-").FullName;
int wrong = 0, worth = 0;
var reached = new SortedDictionary<string, int>();
var random = new Random(1);
double whole = 0;
for (int kill = -1; kill <= Kills; kill++)
{
    var start = new ProcessStartInfo(Environment.ProcessPath!, [Path.Combine(Content.Root, "tests", "damage", "prize.csx"), "--data", folder]);
    (start.RedirectStandardOutput, start.RedirectStandardError) = (true, true);
    using var run = Process.Start(start)!;
    string errors = "";
    run.ErrorDataReceived += (_, e) => errors += e.Data;
    run.BeginErrorReadLine();
    int[] found = [.. (run.StandardOutput.ReadLine() ?? throw new Exception($"it doesn't start: {errors}")).Split(' ').Select(int.Parse)];
    if (kill < 0) worth = found[2];
    if (found[1] != 1 || found[2] != worth)
    {
        wrong++;
        Print($"kill {kill}: weapon {found[1]} is in use, and coins and bullets are worth {found[2]}, not {worth}");
    }
    if (run.StandardOutput.ReadLine() != "spin") throw new Exception(errors);
    var clock = Stopwatch.StartNew();
    string last = "spin";
    if (kill >= 0)
    {
        if (kill % 2 > 0) last = run.StandardOutput.ReadLine()!;            // half of them die when the battle has begun
        System.Threading.Thread.Sleep((int)(random.NextDouble() * whole / (1 + kill % 2)));
        try { using var game = Process.GetProcessById(found[0]); game.Kill(); }
        catch (ArgumentException) { }           // it was quicker
    }
    while (run.StandardOutput.ReadLine() is { } line) last = line;
    run.WaitForExit();
    if (kill < 0) whole = clock.Elapsed.TotalMilliseconds;
    if (kill < 0 && last != "map") throw new Exception($"it comes to {last}: {errors}");
    reached[last] = reached.GetValueOrDefault(last) + 1;
}
Print($"{Kills} kills in {whole:F0} ms, the last word was {string.Join(", ", reached.Select(r => $"{r.Key} {r.Value} times"))}: {wrong} times something was wrong");
Directory.Delete(folder, true);
Expect(wrong == 0, "his own weapon is in use, and coins and bullets have both changed, or neither");
