// Whoever copies a game over the open one finds it at the next start, and the other one beside it. Whoever copies the wrong way round, a game that
// was only started over the one that he plays, goes on with that.
#load "../damage/damage.csx"
using System.Threading.Tasks;

string fresh = Path.Combine(work, "fresh"), won = Path.Combine(work, "won");
Parallel.Invoke(() => Prepare(), () => Run("start.csx", fresh), () => Run("player.csx", won, 3));
string killed = CopyOver(won, Path.Combine(work, "killed"));
string earned = Run("open.csx", killed, 1).Said;

(string Name, string[] Files, int[] Kill)[] ways = [("four files", four, []), ("four files, killed", four, [0]), ("the whole folder", ["*"], []), ("the whole folder, killed", ["*"], [0])];
Parallel.ForEach(ways, new() { MaxDegreeOfParallelism = 2 }, way =>
{
    foreach (string from in (string[])[whole, fresh])
    {
        string label = $"{Path.GetFileName(from)}, {way.Name}", folder = CopyOver(won, Path.Combine(work, label));
        foreach (string file in way.Files) CopyOver(from, Path.Combine(folder, "brought"), file);
        string coins = Run("open.csx", folder, way.Kill).Said;
        Directory.Delete(Path.Combine(folder, "brought"), true);
        string mine = $"found: level 3, 3 medals, {coins},", said = Run("start.csx", folder).Said;
        Expect(said.StartsWith(from == whole ? "found: level 12, 12 medals" : mine), $"{label}: {said}");
        string[] kept = Directory.GetDirectories(folder, "game.older*");
        Expect(kept.Length == 1, $"{label}: {kept.Length} games are kept");
        said = Run("start.csx", CopyOver(kept[0], folder)).Said;
        Expect(said.StartsWith(mine) && said.EndsWith("music 2, Bob"), $"{label}, and back: {said}");
    }
});

foreach (string there in (string[])[won, killed])
    foreach (string[] files in (string[][])[four, ["*"]])
    {
        string label = $"{Path.GetFileName(there)} below {files.Length}", folder = CopyOver(there, Path.Combine(work, label));
        foreach (string file in files) CopyOver(fresh, folder, file);
        var (said, log) = Run("start.csx", folder);
        Expect(said.StartsWith("found: level 3, 3 medals") && said.Contains(earned) == (there == killed), $"{label}: {said}\n{log}");
        Expect(Directory.GetFiles(folder, "*.damaged*").Length == 0, $"{label}: what is kept can be opened");
        string kept = CopyOver(Directory.GetDirectories(folder, "game.older*").Single(), Path.Combine(work, label + ", kept"));
        Expect(Run("start.csx", kept).Said.StartsWith("found: level 0, 0 medals"), $"{label}: so can the other one");
    }
Directory.Delete(work, true);
