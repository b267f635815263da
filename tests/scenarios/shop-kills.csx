// The game is killed while the player takes bags, gold, and what little shows bring: of each he has everything, once, or nothing. A number says
// how many kills there are.
using System.Diagnostics;

int kills = Numbers.Count > 0 ? Numbers[0] : 12;
foreach (string what in new[] { "bags", "gold" }) Kill(what);

void Kill(string what)
{
    string folder = Path.Combine(Storage.Folder, what);
    var random = new Random(5);
    int taken = 0;
    for (int kill = 0; kill <= kills; kill++)
    {
        var start = new ProcessStartInfo(Environment.ProcessPath!, [Path.Combine(Content.Root, "tests", "damage", $"{what}.csx"), "--data", folder]);
        (start.RedirectStandardOutput, start.RedirectStandardError) = (true, true);
        using var run = Process.Start(start)!;
        run.ErrorDataReceived += (_, _) => { };
        run.BeginErrorReadLine();
        string first = run.StandardOutput.ReadLine() ?? throw new Exception("it doesn't start");
        int[] found = [.. first.Split(' ').Select(int.Parse)];
        System.Threading.Thread.Sleep(random.Next(5, 250));
        using (var game = Process.GetProcessById(found[0])) game.Kill();
        run.WaitForExit();
        Expect(found[1] == 0, $"after kill {kill}, {what} and what the player has differ by {found[1]}");
        taken = found[2];
    }
    Print($"{taken} times {what} through {kills} kills");
    Expect(taken > kills / 2, $"{what} were taken");
}
