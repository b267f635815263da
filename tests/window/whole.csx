// Whoever starts a game folder in which a file is missing or cut in half reads one sentence, whatever kind of file it is.
using System.Diagnostics;
using System.Threading;

string root = Path.Combine(Content.Root, "artifacts", $"whole-{Environment.ProcessId}"), data = Path.Combine(Storage.Folder, "player");
Directory.CreateDirectory(Path.Combine(root, "artifacts", "packs"));
try
{
    // A second name for each file takes no time, and whoever cuts one in half writes a new one.
    Process.Start("cp", ["-al", Path.Combine(Content.Root, "content"), Path.Combine(Content.Root, "artifacts/bin/Desktop/release"), root]).WaitForExit();
    Process.Start("cp", ["-l", .. Directory.GetFiles(Content.Packs, "*.pack"), Path.Combine(Content.Packs, "ReadWritePath.zip"), Path.Combine(root, "artifacts/packs")]).WaitForExit();
    Content.List(root);
    Expect(Start() == "", "a whole one begins");
    foreach (string name in (string[])["artifacts/packs/models.pack", "artifacts/packs/sprites.pack", "artifacts/packs/ReadWritePath.zip", "content/menu/Scenes/Game.scene",
        "content/map/Map/page-1.xml", "content/words/German.txt"])
    {
        string file = Path.Combine(root, name), aside = file + ".aside";
        File.Move(file, aside);
        Expect(Start().Contains("Plinkfield isn't whole"), $"without {name} it says so");
        File.WriteAllBytes(file, File.ReadAllBytes(aside)[..(int)(new FileInfo(aside).Length / 2)]);
        Expect(Start().Contains("Plinkfield isn't whole"), $"with half of {name} it says so");
        File.Move(aside, file, overwrite: true);
    }
}
finally { Directory.Delete(root, true); }

// What the program says until the game begins, which it notes in the player's folder; nothing when it does.
string Start()
{
    string said = "";
    using var run = Process.Start(new ProcessStartInfo(Path.Combine(root, "release", "plinkfield"), ["--data", data])
    {
        RedirectStandardError = true, Environment = { ["LANG"] = "en_GB.UTF-8", ["LC_ALL"] = "" },
    })!;
    run.ErrorDataReceived += (_, line) => said += line.Data;
    run.BeginErrorReadLine();
    bool HasBegun() => File.Exists(Path.Combine(data, "settings"));
    SpinWait.SpinUntil(() => HasBegun() || said.Contains("isn't whole") || run.HasExited, 30_000);
    run.Kill();
    run.WaitForExit();
    if (HasBegun()) said = "";
    if (Directory.Exists(data)) Directory.Delete(data, true);
    return said;
}
