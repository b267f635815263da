// The workbench is killed at a hundred moments of a save: the file is the old one or the new one, and whole. A number says how many kills there are.
using System.Diagnostics;
using System.Threading;
using System.Threading.Tasks;

int kills = Numbers.Count > 0 ? Numbers[0] : 100;
KillSaves("level.csx", "levels/07-rush-hour/069.txt", " 107.2 ", " 7.2 ");
KillSaves("tower.csx", "tables/DungonMap.csv", ",9999", ",3476");

// The saver writes the first words in place of the second, and back.
void KillSaves(string saver, string source, string words, string before)
{
    int old = 0;
    string text = File.ReadAllText(Path.Combine(Content.Root, "content", source));
    Parallel.For(0, kills, new() { MaxDegreeOfParallelism = 8 }, kill =>
    {
        string folder = Directory.CreateDirectory(Path.Combine(Storage.Folder, $"{saver}-{kill}")).FullName, file = Path.Combine(folder, Path.GetFileName(source));
        File.WriteAllText(file, text);
        var call = new ProcessStartInfo(Environment.ProcessPath!, [Path.Combine(Content.Root, "tests/damage", saver), "--data", folder]) { RedirectStandardOutput = true, RedirectStandardError = true };
        using var run = Process.Start(call)!;
        using (var process = Process.GetProcessById(int.Parse(run.StandardOutput.ReadLine()!)))
        {
            SpinWait.SpinUntil(() => File.ReadAllText(file) != text);
            Thread.Sleep(kill % 10);
            process.Kill();
        }
        run.WaitForExit();
        string left = File.ReadAllText(file);
        if (left == text) Interlocked.Increment(ref old);
        else Expect(left.Replace(words, before) == text, $"after kill {kill} the file is whole, not {left}");
    });
    Print($"{source}: {old} old ones and {kills - old} new ones after {kills} kills");
    Expect(old > 0 && old < kills, "it was killed while it saved");
}
