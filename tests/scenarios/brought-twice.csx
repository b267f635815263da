// Two games of one player meet: the one that was played further on, an old copy, or a single file.
#load "../damage/damage.csx"
using System.Threading.Tasks;

Prepare();
string fresh = Path.Combine(work, "fresh"), won = Path.Combine(work, "won");
Parallel.Invoke(() => Run("start.csx", fresh), () => Run("player.csx", won, 3));

// The same game on two computers: what he has won on the other one counts.
string both = CopyOver(whole, Path.Combine(work, "both")), other = CopyOver(whole, Path.Combine(work, "other"));
Run("killed.csx", other);
Run("killed.csx", other);
foreach (string file in four) CopyOver(other, both, file);
Expect(Run("start.csx", both).Said.StartsWith("found: level 14, "), "a game that was played elsewhere comes back further on");

// On the same day he wins nothing but coins elsewhere. That changes a few bytes, as a bad disk would, but in more than one file.
string home = CopyOver(whole, Path.Combine(work, "home")), away = CopyOver(whole, Path.Combine(work, "away"));
string earned = Run("replay.csx", away).Said;
foreach (string file in four) CopyOver(away, home, file);
Expect(Run("start.csx", home).Said.Contains($" {earned},"), $"coins that were won elsewhere count: {earned}");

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
Expect(Run("start.csx", renewed).Said.StartsWith("found: level 14, 14 medals, 11202 coins"), "old coins are tripled, and a step that is gone is paid back, whatever lay there");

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
