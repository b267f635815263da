// Kills a script of tests/damage over and over. The first line that it prints says "whole" when what it has found fits together, the second its process.
using System.Diagnostics;
using System.Threading.Tasks;

void KillOften(string name, int kills, bool startsAnew = false, int kind = 0, int within = 50)
{
    string script = Path.Combine(Content.Root, "tests", "damage", name);
    Parallel.For(0, 3, row =>
    {
        var random = new Random(row);
        for (int kill = 0; kill <= kills / 3; kill++)
        {
            string folder = Path.Combine(Storage.Folder, $"killed{kind}-{row}-{(startsAnew ? kill / 4 : 0)}");
            var start = new ProcessStartInfo(Environment.ProcessPath!, [script, $"{kind}", "--data", folder]) { RedirectStandardOutput = true, RedirectStandardError = true };
            using var run = Process.Start(start)!;
            run.ErrorDataReceived += static (_, _) => { };
            run.BeginErrorReadLine();
            string said = run.StandardOutput.ReadLine() ?? "it doesn't start";
            Expect(said == "whole", $"after {kill} kills: {said}");
            int game = int.Parse(run.StandardOutput.ReadLine()!);
            System.Threading.Thread.Sleep(random.Next(within));
            using (var process = Process.GetProcessById(game)) process.Kill();
            run.WaitForExit();
        }
    });
    Print($"killed {kills} times");
}
