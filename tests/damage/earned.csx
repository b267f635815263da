// Kills the game at a hundred moments each on the path, at the machine, in a box with its film and in treasure boxes, and starts it again:
// ./drive tests/damage/earned.csx says whether the player has everything that he had earned, once. Half of the kills come when something changes.
using System.Diagnostics;
using System.Globalization;
using System.Threading.Tasks;

const int Kills = 100;
string here = Path.Combine(Content.Root, "tests", "damage"), work = Directory.CreateTempSubdirectory("earned-").FullName;
int wrong = 0;
Try("path", 10, 13, 15, 24);
Try("machine", 27);
Try("box", 18);
Try("treasure", 28);
Directory.Delete(work, true);
Expect(wrong == 0, "nothing is lost, and nothing comes twice");

void Try(string what, params int[] levels)
{
    int bad = 0, changes = 0;
    foreach (int level in levels)
    {
        var whole = Play(what, level, 1000).Select(Read).ToArray();         // as it goes when nobody kills it
        changes += whole.Length;
        Parallel.For(0, Kills / levels.Length, new() { MaxDegreeOfParallelism = 3 }, kill =>
        {
            double moment = kill % 2 == 0 ? (whole[^1].At + 2) * kill * levels.Length / Kills : whole[kill / 2 % whole.Length].At - .01 + kill % 3 * .01;
            string[] said = Play(what, level, moment);
            if (said is not [.., var last, var found] || !found.StartsWith("found|")) throw new Exception(string.Join('\n', said));
            int before = Array.FindIndex(whole, w => w.Has == Read(last).Has);
            string has = found["found|".Length..];
            if (whole.Skip(before).Any(w => IsPaid(w.Step, w.Has, has))) return;
            bad++;
            Print($"{what}, level {level}, killed after {moment:0.00} s: he had {last}, and has {has}");
        });
    }
    Print($"{what}: {Kills} kills between {changes} changes, {bad} times something was wrong");
    wrong += bad;
}

// The prize of a step is drawn when the game starts again: one thing, or the weapon.
static bool IsPaid(string step, string before, string after)
{
    var (old, now) = (Things(before), Things(after));
    string[] more = [.. now.Keys.Where(thing => now[thing] != old.GetValueOrDefault(thing))];
    if (old.Keys.Except(now.Keys).Any()) return false;
    return step switch
    {
        "Weapon" => more.Length == 2 && more.Contains("weapon"),
        "Box" => more.Length == 1 && now[more[0]] > old.GetValueOrDefault(more[0]),
        _ => more.Length == 0,
    };
}

static Dictionary<string, int> Things(string told) =>
    told.Split(", ").Select(static thing => thing.Split(' ', 2)).ToDictionary(static thing => thing[1], static thing => int.Parse(thing[0]));

static (double At, string Step, string Has) Read(string line)
{
    string[] parts = line.Split('|');
    return (double.Parse(parts[0], CultureInfo.InvariantCulture), parts[1], parts[2]);
}

string[] Play(string what, int level, double moment)
{
    string folder = Path.Combine(work, Path.GetRandomFileName());
    List<string> words = [Path.Combine(here, "earned-goes.csx"), "--data", folder];
    if (moment < 1000) words.Insert(1, Path.Combine(here, "earned-found.csx"));
    var start = new ProcessStartInfo(Environment.ProcessPath!, words) { RedirectStandardOutput = true, RedirectStandardError = true };
    (start.Environment["WHAT"], start.Environment["LEVEL"], start.Environment["MOMENT"]) = (what, $"{level}", moment.ToString(CultureInfo.InvariantCulture));
    using var run = Process.Start(start)!;
    var log = run.StandardError.ReadToEndAsync();
    string said = run.StandardOutput.ReadToEnd();
    run.WaitForExit();
    if (run.ExitCode != 0) throw new Exception(log.Result);
    return said.Split('\n', StringSplitOptions.RemoveEmptyEntries);
}
