// Wins levels while the disk is full, or starts on a full one, makes room again, and looks what is left: ./drive tests/damage/full.csx (Linux; nobody needs to be root).
using System.Diagnostics;

string here = Path.Combine(Content.Root, "tests", "damage"), game = Environment.ProcessPath!;
foreach (string end in (string[])["closed", "killed", "closed while full", "killed while full"])
    // Nothing can be kept where there is no room until the end.
    Try(end, $"'{game}' '{here}/player.csx' '{here}/crowded.csx' --data /mnt", level: end == "killed while full" ? 12 : 13, coins: "");

string player = $"'{game}' '{here}/player.csx' --data /mnt", late = $"(cat /dev/zero > /mnt/ballast; '{game}' '{here}/late.csx' --data /mnt)";
Try("two damaged files", $"{player} && echo 1 > /mnt/usr.bin && echo 1 > /mnt/player.bin && {late}", level: 12, coins: "9480");
Try("half a change", $"{player} && ('{game}' '{here}/killed.csx' 1 --data /mnt; {late})", level: 13, coins: "10400");

string other = Directory.CreateTempSubdirectory("other-").FullName;
Try("another game over it", $"{player} && '{game}' '{here}/player.csx' 3 --data {other} && (cat /dev/zero > /mnt/ballast; cp {other}/*.bin {other}/settings /mnt) && '{game}' '{here}/late.csx' --data /mnt && '{game}' '{here}/start.csx' --data /mnt > /dev/null && cp /mnt/game.older1/* /mnt", level: 12, coins: "9480");
Directory.Delete(other, true);

// On a disk of 4 MB that only this row sees.
void Try(string name, string row, int level, string coins)
{
    row = $"mount -t tmpfs -o size=4m disk /mnt && {row} && rm -f /mnt/ballast && '{game}' '{here}/start.csx' --data /mnt";
    var start = new ProcessStartInfo("unshare", ["--map-root-user", "--mount", "sh", "-c", row]) { RedirectStandardOutput = true };
    start.Environment["CROWDED"] = name;
    using var run = Process.Start(start)!;
    string said = run.StandardOutput.ReadToEnd().Trim();
    run.WaitForExit();
    Print($"{name}: {said}");
    Expect(run.ExitCode == 0 && said.StartsWith($"found: level {level}, {level} medals, {coins}"), "what was won is there");
}
