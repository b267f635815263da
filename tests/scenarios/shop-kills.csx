// The game is killed while the player takes bags: of each he has everything, once, or nothing. A number says how many kills there are.
using System.Diagnostics;

int kills = Numbers.Count > 0 ? Numbers[0] : 12;
string folder = Path.Combine(Storage.Folder, "killed");
var random = new Random(5);
int taken = 0;
for (int kill = 0; kill <= kills; kill++)
{
    var start = new ProcessStartInfo(Environment.ProcessPath!, [Path.Combine(Content.Root, "tests", "damage", "bags.csx"), "--data", folder]);
    (start.RedirectStandardOutput, start.RedirectStandardError) = (true, true);
    using var run = Process.Start(start)!;
    run.ErrorDataReceived += (_, _) => { };
    run.BeginErrorReadLine();
    string first = run.StandardOutput.ReadLine() ?? throw new Exception("it doesn't start");
    int[] found = [.. first.Split(' ').Select(int.Parse)];
    System.Threading.Thread.Sleep(random.Next(5, 250));
    using (var game = Process.GetProcessById(found[0])) game.Kill();
    run.WaitForExit();
    Expect(found[1] == 0, $"after kill {kill}, {found[2]} bags are not what the player has: {found[1]} too much or too little");
    taken = found[2];
}
Print($"{taken} bags were taken through {kills} kills");
Expect(taken > kills / 2, "bags were taken");
