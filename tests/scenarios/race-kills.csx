// The game is killed in the middle of the race: a first visit, a win, the last win, a new start, a new round and its prize have each happened
// whole, or not at all. ./drive tests/scenarios/race-kills.csx 500 kills it that often.
using System.Diagnostics;
using System.Threading.Tasks;

int kills = Numbers.Count > 0 ? Numbers[0] : 24;
string script = Path.Combine(Content.Root, "tests", "damage", "races.csx");
Parallel.For(0, 3, row =>
{
    var random = new Random(row);
    for (int kill = 0; kill <= kills / 3; kill++)
    {
        var start = new ProcessStartInfo(Environment.ProcessPath!, [script, "--data", Path.Combine(Storage.Folder, $"killed{row}")]) { RedirectStandardOutput = true, RedirectStandardError = true };
        using var run = Process.Start(start)!;
        run.ErrorDataReceived += static (_, _) => { };
        run.BeginErrorReadLine();
        string said = run.StandardOutput.ReadLine() ?? "it doesn't start";
        Expect(said == "whole", $"after {kill} kills: {said}");
        int game = int.Parse(run.StandardOutput.ReadLine()!);
        System.Threading.Thread.Sleep(random.Next(50));
        using (var process = Process.GetProcessById(game)) process.Kill();
        run.WaitForExit();
    }
});
Print($"killed {kills} times");
