// Kills the game again and again while a script of tests/damage plays it. Its first line says its process, and two numbers about what it has found.
using System.Diagnostics;

void Kill(string script, int kills, Action<int, int, int> found)
{
    var random = new Random(5);
    for (int kill = 0; kill <= kills; kill++)
    {
        string[] call = [Path.Combine(Content.Root, "tests", "damage", script + ".csx"), "--data", Path.Combine(Storage.Folder, script)];
        using var run = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, call) { RedirectStandardOutput = true, RedirectStandardError = true })!;
        run.ErrorDataReceived += static (_, _) => { };
        run.BeginErrorReadLine();
        int[] said = [.. (run.StandardOutput.ReadLine() ?? throw new Exception("it doesn't start")).Split(' ').Select(int.Parse)];
        found(kill, said[1], said[2]);
        System.Threading.Thread.Sleep(random.Next(5, 250));
        using (var game = Process.GetProcessById(said[0])) game.Kill();
        run.WaitForExit();
    }
}
