// Damages a file of the player's folder, starts the game with it, and tells what has become of the player.
using System.Diagnostics;

enum Way { Missing, Empty, Folder, Dangling, Link, NoRights, Cut, Byte, Garbage }
enum End { Kept, Told, Lost, NoStart, Outside }

string here = Path.Combine(Content.Root, "tests", "damage"), work = Directory.CreateTempSubdirectory("damage-").FullName;
string whole = Path.Combine(work, "whole"), expected = "";

string[] four = ["player.bin", "usr.bin", "salt.bin", "settings"];
string december = Path.Combine(here, "december");       // a game of 24 December: 1234 coins, worth three times as many now, and a fifth step of the Tin Whistler, which cost 4500

// Makes the player, and tells which files he has.
string[] Prepare()
{
    Run("player.csx", whole);
    expected = Run("start.csx", Copy("first")).Said;
    Expect(expected.StartsWith("found: level 12, 12 medals"), $"an undamaged folder opens: {expected}");
    return [.. Directory.GetFiles(whole, "*", SearchOption.AllDirectories).Select(f => Path.GetRelativePath(whole, f)).Order()];
}

End Try(string file, Way way, int seed)
{
    string folder = Copy($"{file.Replace('/', '-')}-{way}-{seed}"), outside = Directory.CreateDirectory(folder + "-outside").FullName;
    string path = Path.Combine(folder, file), target = Path.Combine(outside, "target");
    byte[] bytes = File.ReadAllBytes(path);
    var random = new Random(seed);
    if (way is Way.Missing or Way.Folder or Way.Dangling or Way.Link) File.Delete(path);
    if (way == Way.Link) File.WriteAllText(target, "not the game's");
    switch (way)
    {
        case Way.Empty: File.WriteAllBytes(path, []); break;
        case Way.Folder: Directory.CreateDirectory(path); break;
        case Way.Dangling or Way.Link: File.CreateSymbolicLink(path, target); break;
        case Way.NoRights: File.SetUnixFileMode(path, UnixFileMode.None); break;
        case Way.Cut: File.WriteAllBytes(path, bytes[..random.Next(bytes.Length)]); break;
        case Way.Byte:
            if (bytes.Length > 0) bytes[random.Next(bytes.Length)] ^= (byte)random.Next(1, 256);
            File.WriteAllBytes(path, bytes);
            break;
        case Way.Garbage:
            random.NextBytes(bytes = new byte[random.Next(1, 2 * bytes.Length + 2)]);
            File.WriteAllBytes(path, bytes);
            break;
    }
    var (said, log) = Run("start.csx", folder);
    bool isOutside = Directory.GetFiles(outside).Length != (way == Way.Link ? 1 : 0) || way == Way.Link && File.ReadAllText(target) != "not the game's";
    var end = isOutside ? End.Outside
        : said == expected ? End.Kept
        : said.StartsWith("told") ? End.Told
        : !said.StartsWith("found") ? End.NoStart : End.Lost;
    if (end >= End.Lost) Print($"{file} {way} {seed}: {end}: {said}\n{log}");
    Directory.Delete(folder, true);
    Directory.Delete(outside, true);
    return end;
}

string Copy(string name) => CopyOver(whole, Path.Combine(work, name));

// As people do it: what has the same name is replaced, and all else stays.
string CopyOver(string from, string to, string files = "*")
{
    foreach (string file in Directory.GetFiles(from, files, SearchOption.AllDirectories))
    {
        string copy = Path.Combine(to, Path.GetRelativePath(from, file));
        Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
        File.Copy(file, copy, overwrite: true);
    }
    return to;
}

// One run of the game in a process of its own. An administrator may read everything, so that right is taken from it.
(string Said, string Log) Run(string script, string folder, params int[] numbers)
{
    string[] words = [Environment.ProcessPath!, Path.Combine(here, script), .. numbers.Select(n => $"{n}"), "--data", folder];
    if (Environment.IsPrivilegedProcess) words = ["setpriv", "--bounding-set=-dac_override,-dac_read_search", .. words];
    using var run = Process.Start(new ProcessStartInfo(words[0], words[1..]) { RedirectStandardOutput = true, RedirectStandardError = true })!;
    var log = run.StandardError.ReadToEndAsync();
    string said = run.StandardOutput.ReadToEnd().Trim();
    run.WaitForExit();
    return (said, log.Result);
}
