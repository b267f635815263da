// Whoever copies his game to another computer finds it there, whichever files he takes, and whatever lies there already.
#load "../damage/damage.csx"
using System.Threading.Tasks;

string[] four = ["player.bin", "usr.bin", "salt.bin", "settings"];
string december = Path.Combine(here, "december");       // a game of 24 December: 1234 coins, worth three times as many now, and a fifth step of the Tin Whistler, which cost 4500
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
    ("one killed in the middle of a change", torn, ["*"], "13"), ("one whose disk has died", half, ["*"], "13"), ("an old game", december, four, "14, 14 medals, 8202 coins"),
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

        // What was there lies beside it, unless he has copied over that, too. It comes back as it went.
        bool wasThere = files == four || !File.Exists(Path.Combine(from, there == lost ? "spare" : "change"));
        string[] kept = Directory.GetDirectories(folder, "game.older*");
        Expect(kept.Length == (wasThere ? 1 : 0), $"{label}: {kept.Length} games are kept");
        if (!wasThere || there != won) continue;
        said = Run("start.csx", CopyOver(kept[0], folder)).Said;
        Expect(said.StartsWith("found: level 3, 3 medals"), $"{label}, and back: {said}");
    }
});

// The same game on two computers: what he has won on the other one counts.
string both = CopyOver(whole, Path.Combine(work, "both")), other = CopyOver(whole, Path.Combine(work, "other"));
Run("killed.csx", other);
Run("killed.csx", other);
foreach (string file in four) CopyOver(other, both, file);
Expect(Run("start.csx", both).Said.StartsWith("found: level 14, "), "a game that was played elsewhere comes back further on");

// An old copy over a game that was killed further on: only its spare still has what was won.
Run("start.csx", other);
Run("killed.csx", other);
foreach (string file in four) CopyOver(whole, other, file);
Expect(Run("start.csx", other).Said.StartsWith("found: level 12, "), "he gets what he has copied");
Expect(Run("start.csx", CopyOver(Path.Combine(other, "game.older1"), other)).Said.StartsWith("found: level 14, "), "and the other one back");

// The same with a game of earlier money: the settings that go with it are a beginning of those in the spare, and still not cut.
string renewed = CopyOver(december, Path.Combine(work, "renewed"));
Run("start.csx", renewed);
Run("killed.csx", renewed);
CopyOver(december, renewed);
Expect(Run("start.csx", renewed).Said.StartsWith("found: level 14, 14 medals, 8202 coins"), "old coins are tripled, whatever lay there");

// One file alone may mean this or that, so he is asked, once, until he answers.
string Coins(string folder) => System.Text.RegularExpressions.Regex.Match(Run("start.csx", CopyOver(folder, Path.Combine(work, "purse"))).Said, @"\d+(?= coins)").Value;
string mine = Coins(whole);
Directory.Delete(Path.Combine(work, "purse"), true);
string theirs = Coins(won);
foreach (int choice in (int[])[1, 2])
{
    string folder = CopyOver(whole, CopyOver(won, Path.Combine(work, $"choice {choice}")), "player.bin"), coins = choice == 1 ? mine : theirs;
    for (int start = 1; start <= 2; start++) Expect(Run("start.csx", folder).Said == "", "nobody decides for him");
    string said = Run("choose.csx", folder, choice).Said;
    Expect(said == $"Level 4, {mine} or Level 4, {theirs}: level 3, {coins} coins", said);
    Expect(Run("start.csx", folder).Said.StartsWith($"found: level 3, 3 medals, {coins} coins"), "and he isn't asked again");
}
string alone = Run("start.csx", CopyOver(whole, CopyOver(fresh, Path.Combine(work, "one file")), "player.bin")).Said;
Expect(alone.StartsWith($"found: level 0, 0 medals, {mine} coins"), $"and never about a game that has hardly begun: {alone}");
Directory.Delete(work, true);
