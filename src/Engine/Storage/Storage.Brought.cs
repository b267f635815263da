namespace Engine;

/// <summary>A set of files by their names in the player's folder; none for one that isn't there.</summary>
public delegate byte[]? FileSet(string name);

/// <summary>
/// Whose the files in the player's folder are: those of the last run, healthy or not; another game's; perhaps either; or those of a game that
/// was only started, which nobody wants in place of his own.
/// </summary>
public enum Origin { Own, Brought, Doubtful, Started }

/// <summary>
/// Compares the files with what the last run has left of its own. Once it has ended properly, that is all that was there; before that, files
/// are newer.
/// </summary>
public delegate Origin Judge(FileSet files, FileSet record, bool hasEnded);

// People copy their game to another computer by copying files, over a game that is there already. What was there is then kept as a folder
// "game.older1", and whoever copies its files back has it again.
public static partial class Storage
{
    /// <summary>The files, and those of the last run, while only the player can know which of them he wants. Nothing is read or written until <see cref="Decide"/>.</summary>
    public static (FileSet Found, FileSet Before)? Doubt { get; private set; }

    /// <summary>The player wants the files that he has brought, or the game that was there before.</summary>
    public static void Decide(bool isBrought)
    {
        if (Doubt == null) return;
        Doubt = null;
        if (isBrought) TakeOver(Note);
        else PutBack(Note);
        Begin();
    }

    /// <summary>Only one of both records belongs to files that were copied over others, and sometimes none.</summary>
    static void Welcome(Judge judge)
    {
        Unpack();
        PartRecords(judge);
        foreach (string file in (ReadOnlySpan<string>)[Note, Spare])
        {
            if (!File.Exists(file) || Read(file) is not { } record || record.All(copy => copy.Value.AsSpan().SequenceEqual(Find(copy.Key)))) continue;
            var origin = judge(Find, record.GetValueOrDefault, hasEnded: file == Note);
            if (origin == Origin.Brought) TakeOver(file);
            if (origin == Origin.Started) PutBack(file);
            if (origin == Origin.Doubtful) Doubt = (Find, record.GetValueOrDefault);
        }
    }

    /// <summary>
    /// Whoever copies a whole folder brings its record along, beside that of the game before, or over it. The files stay with their own, which
    /// puts right what is damaged among them.
    /// </summary>
    static void PartRecords(Judge judge)
    {
        string[] covered = [.. Twins.Where(file => Array.TrueForAll([Note, Spare], known => !Look(file).AsSpan().SequenceEqual(Look(known))))];
        if (File.Exists(Note) && File.Exists(Spare) && Read(Note) is { } note && Read(Spare) is { } spare && Compare(note, spare) != Origin.Own)
        {
            int more = Same(note) - Same(spare);
            if (more > 0) Part(Spare, spare, note);
            if (more < 0) Part(Note, note, spare);
        }
        foreach (string file in covered)
            if (Read(file) is { } before && Read(File.Exists(Spare) ? Spare : Note) is { } now && Compare(now, before) != Origin.Own) Part(file, before, now);

        Origin Compare(Dictionary<string, byte[]> now, Dictionary<string, byte[]> before) => judge(now.GetValueOrDefault, before.GetValueOrDefault, hasEnded: false);

        void Part(string file, Dictionary<string, byte[]> before, Dictionary<string, byte[]> now)
        {
            bool goesOn = Compare(now, before) == Origin.Started;
            bool isKept = Try(() =>
            {
                if (goesOn) File.Move(file, Note, overwrite: true);
                else Keep(before.Keys, before.GetValueOrDefault);
                File.Delete(goesOn ? Spare : file);
            });
            if (!isKept) PutAside(file, "older");
        }

        static int Same(Dictionary<string, byte[]> record) => record.Count(copy => copy.Value.AsSpan().SequenceEqual(Find(copy.Key)));
    }

    static byte[]? Find(string name) => PathIn(Folder, name) is { } path ? Look(path) : null;

    /// <summary>Keeps the game of a record aside. From now on the files that are there have a spare of their own.</summary>
    static void TakeOver(string record)
    {
        bool isKept = Try(() =>
        {
            var before = Read(record) ?? [];
            Keep(before.Keys, before.GetValueOrDefault);
            var copies = new MemoryStream();
            foreach (string name in before.Keys) if (Find(name) is { Length: > 0 } bytes) Add(copies, name, bytes);
            Write(Spare, Sign(copies.ToArray()), flush: true);
            File.Delete(Note);
            DropTwins();
        });
        if (!isKept && File.Exists(record)) PutAside(record, "older");          // the disk is full, and a new name needs no room
    }

    /// <summary>Goes on with the game of a record, and keeps aside what lies over it.</summary>
    static void PutBack(string record) => Try(() =>
    {
        if (record != Note) File.Move(record, Note, overwrite: true);           // on a full disk, that alone tells what is right
        var before = Read(Note) ?? [];
        Keep(before.Where(copy => !copy.Value.AsSpan().SequenceEqual(Find(copy.Key))).Select(static copy => copy.Key), Find);
        foreach (var (name, bytes) in before) if (PathIn(Folder, name) is { } path) Write(path, bytes);
        DropTwins();
    });

    /// <summary>On a full disk, a game that is kept stays a record, which nobody can copy back. As soon as there is room, it gets its files.</summary>
    static void Unpack()
    {
        foreach (string record in (string[])[.. Directory.GetFiles(Folder, "change.older*"), .. Directory.GetFiles(Folder, "spare*.older*")])
            if (Read(record) is { } game)
                Try(() =>
                {
                    Keep(game.Keys, game.GetValueOrDefault);
                    File.Delete(record);
                });
    }

    static void Keep(IEnumerable<string> names, FileSet files)
    {
        string aside = FreeName(Path.Combine(Folder, "game"), "older");
        try
        {
            foreach (string name in names)
            {
                if (files(name) is not { } bytes || PathIn(aside, name) is not { } path) continue;
                Directory.CreateDirectory(Path.GetDirectoryName(path)!);
                Write(path, bytes, flush: true);
            }
        }
        catch when (Directory.Exists(aside))
        {
            Directory.Delete(aside, recursive: true);           // half a game is none
            throw;
        }
        Log.Warning($"There are two games. The one that is not played is kept as {Path.GetFileName(aside)}.");
    }
}
