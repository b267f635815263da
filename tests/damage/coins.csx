// Kills the game at a hundred moments between the last hit of a level and the counted purse, and starts it again: ./drive tests/damage/coins.csx
// While the coins fly, one player waits, one turns to another tab, and one plays on.
using System.Diagnostics;
using System.Threading;
using System.Threading.Tasks;

const int Kills = 100;
const float Last = 16;                          // seconds from the last hit until everything is counted

string here = Path.Combine(Content.Root, "tests", "damage"), work = Directory.CreateTempSubdirectory("coins-").FullName;
int good = 0, early = 0;
Parallel.For(0, Kills, new() { MaxDegreeOfParallelism = 3 }, kill =>
{
    string[] words = [Path.Combine(here, "coins-fly.csx"), Path.Combine(here, "coins-counted.csx"), "--data", Path.Combine(work, $"{kill}")];
    var start = new ProcessStartInfo(Environment.ProcessPath!, words) { RedirectStandardOutput = true, RedirectStandardError = true };
    start.Environment["MOMENT"] = FormattableString.Invariant($"{kill * Last / Kills}");
    start.Environment["HAND"] = $"{kill % 3}";
    using var run = Process.Start(start)!;
    var log = run.StandardError.ReadToEndAsync();
    string said = run.StandardOutput.ReadToEnd().Trim();
    run.WaitForExit();
    if (said.EndsWith("not won")) Interlocked.Increment(ref early);
    else if (said.EndsWith("paid once")) Interlocked.Increment(ref good);
    else Print($"kill {kill}: {said}\n{log.Result}");
});
Directory.Delete(work, true);
Print($"{Kills} kills: {good} times the level was won and paid once, {early} times it was not decided yet");
Expect(good + early == Kills && early < Kills / 5, "nothing is lost, and nothing comes twice");
