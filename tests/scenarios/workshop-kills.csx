// The game is killed in the midst of purchases: afterwards there is the money or the step, never both and never neither.
using System.Diagnostics;

const int Kills = 12;
string folder = Path.Combine(Storage.Folder, "killed");
var random = new Random(3);
int bought = 0;
for (int kill = 0; kill <= Kills; kill++)
{
    var start = new ProcessStartInfo(Environment.ProcessPath!, [Path.Combine(Content.Root, "tests", "damage", "steps.csx"), "--data", folder]);
    (start.RedirectStandardOutput, start.RedirectStandardError) = (true, true);
    using var run = Process.Start(start)!;
    run.ErrorDataReceived += (_, _) => { };
    run.BeginErrorReadLine();
    string first = run.StandardOutput.ReadLine() ?? throw new Exception("it doesn't start");
    int[] found = [.. first.Split(' ').Select(int.Parse)];
    System.Threading.Thread.Sleep(random.Next(5, 60));
    using (var game = Process.GetProcessById(found[0])) game.Kill();
    run.WaitForExit();
    Expect(found[1] == 0, $"after kill {kill}, money and {found[2]} steps are worth {found[1]} too much");
    bought += found[2];
}
Expect(bought > 0, "steps were bought");
