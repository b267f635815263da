// Whoever copies his game to another computer finds it there, whichever files he takes, and whatever lies there already.
#load "../damage/damage.csx"
using System.Threading.Tasks;

Prepare();
string killed = Copy("killed"), torn = Copy("torn"), half = Path.Combine(work, "half"), fresh = Path.Combine(work, "fresh"), won = Path.Combine(work, "won"), lost = Path.Combine(work, "lost");
Parallel.Invoke(
    () => Run("killed.csx", killed),
    () => Run("killed.csx", torn, 1),
    () => Run("start.csx", fresh),
    () => { Run("player.csx", won, 3); CopyOver(won, lost); Run("killed.csx", lost); });
File.WriteAllBytes(Path.Combine(CopyOver(killed, half), "player.bin"), [1, 2, 3]);

(string Name, string From, string[] Files, string Level)[] ways =
[
    ("the whole folder", whole, ["*"], "12"), ("four files", whole, four, "12"), ("a killed game", killed, ["*"], "13"),
    ("one killed in the middle of a change", torn, ["*"], "13"), ("one whose disk has died", half, ["*"], "13"), ("an old game", december, four, "14, 14 medals, 11202 coins"),
];
Parallel.ForEach(ways, new() { MaxDegreeOfParallelism = 3 }, way =>
{
    var (name, from, files, level) = way;
    string expected = Run("start.csx", CopyOver(from, Path.Combine(work, name))).Said;
    Expect(expected.StartsWith($"found: level {level}"), $"{name} is a game: {expected}");
    foreach (string there in (string[])[fresh, won, lost])
    {
        string label = $"{name} over {Path.GetFileName(there)}", folder = CopyOver(there, Path.Combine(work, label));
        foreach (string file in files) CopyOver(from, folder, file);
        var (said, log) = Run("start.csx", folder);
        Expect(said == expected, $"{label}: {said} instead of {expected}\n{log}");

        // What was there lies beside it, also when he has copied its records over, too. It comes back as it went.
        string[] kept = Directory.GetDirectories(folder, "game.older*");
        Expect(kept.Length == 1, $"{label}: {kept.Length} games are kept");
        if (there != won) continue;
        said = Run("start.csx", CopyOver(kept[0], folder)).Said;
        Expect(said.StartsWith("found: level 3, 3 medals"), $"{label}, and back: {said}");
    }
});
Directory.Delete(work, true);
