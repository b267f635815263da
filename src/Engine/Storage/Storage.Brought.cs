namespace Engine;

/// <summary>A set of files by their names in the player's folder; none for one that isn't there.</summary>
public delegate byte[]? FileSet(string name);

/// <summary>Whose the files in the player's folder are: those of the last run, healthy or not; another game's; or perhaps both.</summary>
public enum Origin { Own, Brought, Doubtful }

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
        if (Doubt is not { } doubt) return;
        Doubt = null;
        if (isBrought) TakeOver(Note);
        else
            Try(() =>
            {
                var record = Read(Note) ?? [];
                Keep(record.Keys, doubt.Found);
                foreach (var (name, bytes) in record) if (PathIn(Folder, name) is { } path) Write(path, bytes);
            });
        Begin();
    }

    /// <summary>Only one of both records belongs to files that were copied over others, and sometimes none.</summary>
    static void Welcome(Judge judge)
    {
        PartRecords(judge);
        foreach (string file in (ReadOnlySpan<string>)[Note, Spare])
        {
            if (!File.Exists(file) || Read(file) is not { } record || record.All(copy => copy.Value.AsSpan().SequenceEqual(Find(copy.Key)))) continue;
            var origin = judge(Find, record.GetValueOrDefault, hasEnded: file == Note);
            if (origin == Origin.Brought) TakeOver(file);
            if (origin == Origin.Doubtful) Doubt = (Find, record.GetValueOrDefault);
        }
    }

    /// <summary>
    /// Whoever copies a whole folder brings its record along, beside that of the game before. The files stay with their own, which puts right
    /// what is damaged among them.
    /// </summary>
    static void PartRecords(Judge judge)
    {
        if (!File.Exists(Note) || !File.Exists(Spare) || Read(Note) is not { } note || Read(Spare) is not { } spare) return;
        int more = Same(note) - Same(spare);
        if (more == 0 || judge(note.GetValueOrDefault, spare.GetValueOrDefault, hasEnded: false) != Origin.Brought) return;
        var (file, other) = more > 0 ? (Spare, spare) : (Note, note);
        bool isKept = Try(() =>
        {
            Keep(other.Keys, other.GetValueOrDefault);
            File.Delete(file);
        });
        if (!isKept) PutAside(file, "older");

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
        });
        if (!isKept && File.Exists(record)) PutAside(record, "older");          // the disk is full, and a new name needs no room
    }

    static void Keep(IEnumerable<string> names, FileSet files)
    {
        string aside = FreeName(Path.Combine(Folder, "game"), "older");
        foreach (string name in names)
        {
            if (files(name) is not { } bytes || PathIn(aside, name) is not { } path) continue;
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            Write(path, bytes, flush: true);
        }
        Log.Warning($"There are two games. The one that is not played is kept as {Path.GetFileName(aside)}.");
    }
}
