// Wins levels while the disk is full, makes room again, and looks what is left: ./drive tests/damage/full.csx (Linux; nobody needs to be root).
using System.Diagnostics;

string here = Path.Combine(Content.Root, "tests", "damage"), game = Environment.ProcessPath!;
foreach (string end in (string[])["closed", "killed", "closed while full", "killed while full"])
{
    // A disk of 4 MB that only this row sees.
    string row = $"mount -t tmpfs -o size=4m disk /mnt && '{game}' '{here}/player.csx' '{here}/crowded.csx' --data /mnt && rm -f /mnt/ballast && '{game}' '{here}/start.csx' --data /mnt";
    var start = new ProcessStartInfo("unshare", ["--map-root-user", "--mount", "sh", "-c", row]) { RedirectStandardOutput = true };
    start.Environment["CROWDED"] = end;
    using var run = Process.Start(start)!;
    string said = run.StandardOutput.ReadToEnd().Trim();
    run.WaitForExit();
    Print($"{end}: {said}");
    int level = end == "killed while full" ? 12 : 13;               // nothing can be kept where there is no room until the end
    Expect(run.ExitCode == 0 && said.StartsWith($"found: level {level}, {level} medals"), "what was won is there");
}
