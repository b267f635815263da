using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The folder that belongs to the player: what is written here is there at the next start, however this one ends.</summary>
public static partial class Storage
{
    static FileStream? gate;        // held open, so that no second game writes into the same folder

    /// <summary>Full path of the player's folder; empty until it is opened, and then nothing is kept.</summary>
    public static string Folder { get; private set; } = "";

    /// <summary>The usual folder of a program for the data of this user.</summary>
    public static string UserFolder(string program) =>
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), program);

    /// <summary>
    /// Takes a folder into use. Throws an <see cref="IOException"/> that says in one sentence why it can't be. A judge tells files that
    /// somebody has brought from damaged ones; without him, nobody brings any.
    /// </summary>
    public static void Open(string folder, Judge? judge = null)
    {
        Close();
        try
        {
            folder = Path.GetFullPath(folder);
            Directory.CreateDirectory(folder);
            gate = Lock(Path.Combine(folder, "lock"));
            Folder = folder;
            twin = Path.Combine(folder, $"spare-{new string(Random.Shared.GetItems<char>("abcdefghijklmnopqrstuvwxyz", 8))}");
            if (judge != null) Welcome(judge);
            if (Doubt == null) Begin();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or ArgumentException)
        {
            Close();
            const int OnLinux = 11, OnMacs = 35, OnWindows = unchecked((int)0x80070020);
            throw new IOException(e.HResult is OnLinux or OnMacs or OnWindows
                ? Words.Of("The game is open already, in another window.")
                : Words.Of("Nothing can be saved in the folder {0}: {1}", folder, e.Message), e);
        }
    }

    static void Begin()
    {
        PutRight();
        Settings.Open(Path.Combine(Folder, "settings"));
    }

    /// <summary>Only one game gets it.</summary>
    static FileStream Lock(string path)
    {
        if (Directory.Exists(path) || new FileInfo(path).LinkTarget != null) PutAside(path, "damaged");
        try { return Open(); }
        catch (UnauthorizedAccessException)     // somebody has taken the rights to it away
        {
            PutAside(path, "damaged");
            return Open();
        }
        FileStream Open() => new(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
    }

    /// <summary>Who tidies the folder up while the game runs may delete the lock, which would let a second game in.</summary>
    static void KeepLock()
    {
        if (gate == null || File.Exists(gate.Name)) return;
        Try(static () =>
        {
            using var old = gate;
            gate = Lock(old.Name);
        });
    }

    /// <summary>Returns when everything is on the disk.</summary>
    public static void Close()
    {
        Finish();
        Settings.Close();
        gate?.Dispose();
        (gate, Folder, Doubt) = (null, "", null);
    }

    /// <summary>The path of a file by a name that may come from anywhere; none when the name, or a link on its way, leads out of the folder.</summary>
    public static string? PathIn(string folder, string name)
    {
        if (name.Contains('\0')) return null;
        folder = Path.GetFullPath(folder);
        string path = Path.GetFullPath(Path.Combine(folder, name));
        if (!path.StartsWith(folder + Path.DirectorySeparatorChar, StringComparison.Ordinal)) return null;
        for (var on = Directory.GetParent(path); on!.FullName.Length > folder.Length; on = on.Parent) if (on.LinkTarget != null) return null;
        return path;
    }

    /// <summary>
    /// Replaces a file as a whole: whoever reads it, and whenever the process dies, it is the old one or the new one. Only what
    /// is flushed outlives a machine that dies, too; that takes milliseconds.
    /// </summary>
    public static void Write(string path, ReadOnlySpan<byte> bytes, bool flush = false)
    {
        if (Directory.Exists(path)) PutAside(path, "damaged");
        string fresh = path + ".new";
        File.Delete(fresh);         // a file that was cut short, or moved over another, goes to the disk at once, which costs milliseconds
        using (var file = File.OpenHandle(fresh, FileMode.CreateNew, FileAccess.Write))
        {
            RandomAccess.Write(file, bytes, 0);
            if (flush) RandomAccess.FlushToDisk(file);
        }
        if (!flush && Exchange(fresh, path)) File.Delete(fresh);
        else File.Move(fresh, path, overwrite: true);
    }

    /// <summary>
    /// All that a file holds. None when nothing is there, and nothing when it can't be read, as with a folder, a pipe or gigabytes.
    /// </summary>
    internal static byte[]? Look(string path)
    {
        const int Most = 1 << 24;
        if (Directory.Exists(path)) return [];
        if (!File.Exists(path)) return null;
        try
        {
            var file = new FileInfo(path);
            long length = (file.ResolveLinkTarget(returnFinalTarget: true) as FileInfo ?? file).Length;
            return length is > 0 and < Most ? File.ReadAllBytes(path) : [];        // a pipe has no length, and reading it would wait for ever
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { return []; }
    }

    /// <summary>False when something could not be written, which the log says once.</summary>
    internal static bool Try(Action write)
    {
        try
        {
            write();
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Once($"Something can't be saved: {e.Message}");
            return false;
        }
    }

    /// <summary>Gives a file or folder a name of its own, such as "save.damaged1", since it may still be of use to somebody.</summary>
    public static void PutAside(string path, string why)
    {
        string aside = FreeName(path, why);
        Directory.Move(path, aside);            // moves files, too
        Log.Warning($"{path} is kept as {Path.GetFileName(aside)}.");
    }

    static string FreeName(string path, string why)
    {
        int number = 1;
        while (Path.Exists($"{path}.{why}{number}")) number++;
        return $"{path}.{why}{number}";
    }

    /// <summary>Lets two files trade their names, where the system can; false when it can't.</summary>
    static bool Exchange(string a, string b)
    {
        const int Here = -100, Trade = 2;
        try { return OperatingSystem.IsLinux() && renameat2(Here, a, Here, b, Trade) == 0; }
        catch (EntryPointNotFoundException) { return false; }
    }

    [LibraryImport("libc", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int renameat2(int fromFolder, string from, int toFolder, string to, uint flags);
}
