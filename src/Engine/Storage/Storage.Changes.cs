namespace Engine;

// All files that must not be lost have one spare, which follows every change down to the disk. While nothing changes, it is called
// "change", and the next start puts right whatever differs from it. While something does, it is called "spare", and only stands in
// for what can't be read. When several files change together, "change" holds what they become until each is in its place.
//
// Who copies another game over the one that is open means that one. From then on nobody writes over his files, and all that is saved goes
// into "change" alone, where the next start finds the game that was there before.
public static partial class Storage
{
    const int Pause = 120;                      // steps before what could not be written is tried again

    static readonly List<SafeFile> files = [];
    static Dictionary<string, byte[]> spares = [];      // what the last run has left, by name
    static Task<object?>? following;            // answers none when the spare could not be written
    static int depth, step;
    static bool hasNote, isSettled, isSpareOld;
    static bool isCopiedOver;                   // the files in the folder are another game's
    static string twin = "";                    // where this run has its second record

    static string Note => Path.Combine(Folder, "change");
    static string Spare => Path.Combine(Folder, "spare");
    static IEnumerable<string> Twins => Directory.GetFiles(Folder, "spare-*").Where(static file => Path.GetExtension(file) is "" or ".new");

    /// <summary>Something could not be written yet, most likely because the disk is full. It is tried again every few seconds.</summary>
    public static bool IsOwing { get; private set; }

    /// <summary>Makes one change of all that is saved inside the call: after a crash there is all of it, or nothing.</summary>
    public static void Together(Action changes)
    {
        depth++;
        try { changes(); }
        finally
        {
            depth--;
            WriteOwed();
        }
    }

    /// <summary>Lets the spare follow and tries again what is owed. Whoever holds the steps for long calls it meanwhile.</summary>
    public static void Step()
    {
        bool again = ++step % Pause == 0;
        if (again)
        {
            KeepLock();
            Watch();
            WriteOwed();
        }
        if (Folder == "" || IsOwing || following is { IsCompleted: false }) return;
        if (isSpareOld || again && following is { Result: null }) Follow();
        else if (following is { Result: not null }) Settle();
    }

    internal static bool IsTogether => depth > 0;

    internal static void Add(SafeFile file)
    {
        files.RemoveAll(f => f.Path == file.Path);
        files.Add(file);
    }

    internal static void WriteOwed()
    {
        if (depth > 0) return;
        int owed = 0;
        foreach (var file in files) if (file.IsOwed) owed++;
        IsOwing = owed > 0;
        if (owed > 0) Watch();
        if (isCopiedOver && (owed > 0 || isSpareOld)) Record();
        bool isHalf = hasNote && !isSettled;
        if (owed == 0 || !Prepare(Folder != "" && (owed > 1 || isHalf))) return;
        IsOwing = false;
        foreach (var file in files)
        {
            if (file.IsOwed) file.Replace();
            IsOwing |= file.IsOwed;
        }
        if (!IsOwing) Prepare(false);
    }

    /// <summary>
    /// Comes before every change: from now on, the files may be newer than their spare. Notes what is owed if several files change
    /// together. False when nothing can be changed.
    /// </summary>
    internal static bool Prepare(bool isNoted)
    {
        if (isCopiedOver) return false;
        isSpareOld = true;
        return !hasNote && !isNoted || Try(() =>
        {
            if (isSettled) File.Move(Note, Spare, overwrite: true);
            isSettled = false;
            if (isNoted) Write(Note, Sign(Collect(onlyOwed: true)));
            else File.Delete(Note);
            hasNote = isNoted;
        });
    }

    // ---------------------------------------------------------------- another game's files

    /// <summary>Looks whether somebody has copied his own over these, or over one alone.</summary>
    internal static void Watch(SafeFile? only = null)
    {
        if (isCopiedOver || Folder == "") return;
        foreach (var file in files) isCopiedOver |= (only ?? file) == file && file.IsForeign();
        if (!isCopiedOver) return;
        isSpareOld = true;
        Log.Warning("Somebody has copied files over those of the open game. The next start finds both.");
    }

    /// <summary>Puts down what this game has, as if it had ended: so the next start knows that whatever differs was brought.</summary>
    static void Record()
    {
        following?.Wait();
        foreach (var file in files) file.Close();
        IsOwing = !Try(static () =>
        {
            WriteRecord(Note, Collect(onlyOwed: false));
            File.Delete(Spare);
        });
        foreach (var file in files) file.IsOwed &= IsOwing;
        (following, hasNote, isSettled, isSpareOld) = (null, true, true, IsOwing);
    }

    // ---------------------------------------------------------------- the spare

    /// <summary>Begins to bring the spare up to date beside the main thread.</summary>
    static void Follow()
    {
        byte[] copies = Collect(onlyOwed: false);
        isSpareOld = false;
        following = Loading.Beside(() => Flush(copies) ? copies : (object?)null);
    }

    static bool Flush(byte[] copies) => Try(() => WriteRecord(Spare, copies));

    /// <summary>Whoever copies a whole folder over this one replaces all names that it has, too. So there is a second record, whose name is drawn.</summary>
    static void WriteRecord(string file, byte[] copies)
    {
        byte[] signed = Sign(copies);
        Write(file, signed, flush: true);
        Try(() =>
        {
            DropTwins(but: twin);
            Write(twin, signed);
        });
    }

    static void DropTwins(string but = "")
    {
        foreach (string old in Twins) if (old != but) File.Delete(old);
    }

    /// <summary>Nothing has changed since the spare was written.</summary>
    static void Settle()
    {
        following = null;
        hasNote = isSettled = Try(static () => File.Move(Spare, Note, overwrite: true));
    }

    static void Finish()
    {
        Watch();
        isSpareOld |= isCopiedOver;
        WriteOwed();
        following?.Wait();
        foreach (var file in files) file.Close();
        if (Folder != "" && !IsOwing && (isSpareOld ? Flush(Collect(onlyOwed: false)) : following is { Result: not null })) Settle();
        files.Clear();
        spares.Clear();
        (following, IsOwing, hasNote, isSettled, isSpareOld, isCopiedOver) = (null, false, false, false, false, false);
    }

    /// <summary>What the last run has left of a file.</summary>
    internal static byte[]? SpareOf(string path) => Folder == "" ? null : spares.GetValueOrDefault(Path.GetRelativePath(Folder, path));

    /// <summary>Takes note of what a file holds. If the spare holds something else, it has to follow.</summary>
    internal static void Found(string path, byte[]? content)
    {
        if (content.AsSpan().SequenceEqual(SpareOf(path))) return;
        if (Folder != "") spares.Remove(Path.GetRelativePath(Folder, path));
        Prepare(isNoted: false);
    }

    /// <summary>Finishes a change that was interrupted, and takes back what was cut or damaged.</summary>
    static void PutRight()
    {
        spares = Read(Spare) ?? [];
        hasNote = File.Exists(Note);
        var truth = hasNote ? Read(Note) : [];
        isSettled = truth is { Count: > 0 } && !File.Exists(Spare);
        isSpareOld = !isSettled;
        foreach (var (name, bytes) in truth ?? spares)          // the machine died with the note, and nobody knows what else it cut
        {
            if (PathIn(Folder, name) is not { } path) continue;
            if (truth != null) spares[name] = bytes;
            if (Look(path).AsSpan().SequenceEqual(bytes)) continue;
            bool isRight = Try(() =>        // each for itself: on a full disk, the others still have their spare
            {
                if (isSettled && Path.Exists(path)) PutAside(path, "damaged");      // else it is only older
                Write(path, bytes);
            });
            if (!isRight && truth != null && Path.Exists(path)) Try(() => PutAside(path, "older"));         // else it would be taken for the truth
        }
    }

    // ---------------------------------------------------------------- copies in a file: name, length, content

    static byte[] Collect(bool onlyOwed)
    {
        var copies = new MemoryStream();
        foreach (var file in files) if (onlyOwed ? file.IsOwed : file.Content.Length > 0) Add(copies, Path.GetRelativePath(Folder, file.Path), file.Content);
        if (!onlyOwed) foreach (var (name, bytes) in spares) if (!files.Exists(f => f.Content.Length > 0 && f.Path == Path.Combine(Folder, name))) Add(copies, name, bytes);
        return copies.ToArray();
    }

    static void Add(MemoryStream copies, string name, ReadOnlySpan<byte> bytes)
    {
        var writer = new BinaryWriter(copies);
        writer.Write(name);
        writer.Write(bytes.Length);
        writer.Write(bytes);
    }

    static byte[] Sign(byte[] copies) => [.. Digest.Md5(copies), .. copies];

    /// <summary>None when the file is missing or damaged.</summary>
    static Dictionary<string, byte[]>? Read(string file)
    {
        const int Head = 16;
        if (Look(file) is not { } bytes) return null;
        try
        {
            if (bytes.Length < Head || !Digest.Md5(bytes.AsSpan(Head)).AsSpan().SequenceEqual(bytes.AsSpan(0, Head))) throw new InvalidDataException("it isn't as it was written");
            var copies = new Dictionary<string, byte[]>();
            var content = new MemoryStream(bytes, Head, bytes.Length - Head);
            var reader = new BinaryReader(content);
            while (content.Position < content.Length)
            {
                string name = reader.ReadString();
                int length = reader.ReadInt32();
                if (length < 0 || length > content.Length - content.Position) throw new InvalidDataException($"{name} can't have {length} bytes");
                copies[name] = reader.ReadBytes(length);
            }
            return copies;
        }
        catch (Exception e) when (e is IOException or InvalidDataException or FormatException)
        {
            Log.Warning($"{file} is damaged: {e.Message}");
            return null;
        }
    }
}
