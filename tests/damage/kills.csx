// Kills the game 300 times while levels are won and paid for: ./drive tests/damage/kills.csx says what was lost, and what came twice.
using System.Diagnostics;

const int Kills = 300, Levels = 1000;

string work = Directory.CreateTempSubdirectory("kills-").FullName, folder = "";
int told = 0, lost = 0, twice = 0, wins = 0, kept = 0;
var random = new Random(1);
for (int kill = 0; kill <= Kills; kill++)
{
    if (told is 0 or > Levels) (folder, told) = (Path.Combine(work, $"{kill}"), 0);        // a record of so many levels would be none
    var start = new ProcessStartInfo(Environment.ProcessPath!, [Path.Combine(Content.Root, "tests", "damage", "wins.csx"), "--data", folder]);
    (start.RedirectStandardOutput, start.RedirectStandardError) = (true, true);
    using var run = Process.Start(start)!;
    run.ErrorDataReceived += (_, _) => { };
    run.BeginErrorReadLine();
    string first = run.StandardOutput.ReadLine() ?? throw new Exception("it doesn't start");
    int[] found = [.. first.Split(' ').Select(int.Parse)];
    var (level, medals, coins, diamonds) = (found[1], found[2], found[3], found[4]);
    if (level < told || medals < level || coins < 7 * level || diamonds < level) lost++;
    if (medals > level || coins > 7 * level || diamonds > level) twice++;
    if (level < told || medals != level || coins != 7 * level || diamonds != level) Print($"kill {kill}: {told} levels were won, and there are {first}");
    System.Threading.Thread.Sleep(random.Next(60));
    using (var game = Process.GetProcessById(found[0])) game.Kill();
    int before = told = level;
    while (run.StandardOutput.ReadLine() is { } line) if (int.TryParse(line, out int n)) told = n;
    wins += told - before;
    run.WaitForExit();
}
foreach (string left in Directory.GetDirectories(work)) kept += Directory.GetFiles(left, "*.older*").Length;
Print($"{Kills} kills while {wins} levels were won: {lost} lost something, {twice} had something twice; {kept} older spares are kept");
Directory.Delete(work, true);
Expect(lost + twice == 0, "nothing is lost, and nothing comes twice");
