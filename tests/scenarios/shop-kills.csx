// The game is killed while the player takes bags, and at a moment after the end of a little show: he has everything, once, or nothing. A number says how
// many kills there are of each.
using System.Diagnostics;

int kills = Numbers.Count > 0 ? Numbers[0] : 12;
var random = new Random(5);
int taken = 0;
for (int kill = 0; kill <= kills; kill++)
{
    using var run = Play("bags", out int[] found);
    System.Threading.Thread.Sleep(random.Next(5, 250));
    using (var game = Process.GetProcessById(found[0])) game.Kill();
    run.WaitForExit();
    Expect(found[1] == 0, $"after kill {kill}, {found[2]} bags are not what the player has: {found[1]} too much or too little");
    taken = found[2];
}
Print($"{taken} bags were taken through {kills} kills");
Expect(taken > kills / 2, "bags were taken");

int seen = 0;
for (int kill = 0; kill <= kills; kill++)
{
    using var run = Play("film", out int[] found, kill * 100 / kills);
    run.WaitForExit();
    Expect(found[0] == 0, $"after kill {kill} of a show the player has {found[0]} coins too much or too little");
    seen += found[1];
}
Print($"{seen} shows have paid through {kills} kills");
Expect(seen >= kills - 1, "who has seen a show has what it brings");

static Process Play(string script, out int[] found, params int[] numbers)
{
    string[] call = [Path.Combine(Content.Root, "tests", "damage", script + ".csx"), .. numbers.Select(static n => $"{n}"), "--data", Path.Combine(Storage.Folder, script)];
    var run = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, call) { RedirectStandardOutput = true, RedirectStandardError = true })!;
    run.ErrorDataReceived += (_, _) => { };
    run.BeginErrorReadLine();
    found = [.. (run.StandardOutput.ReadLine() ?? throw new Exception("it doesn't start")).Split(' ').Select(int.Parse)];
    return run;
}
