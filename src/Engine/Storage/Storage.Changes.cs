namespace Engine;

// Several files can change together: a note holds all of them until each is in its place, and the next start carries it out.
public static partial class Storage
{
    const int Pause = 120;                      // steps before what could not be written is tried again

    static readonly List<SafeFile> files = [];
    static int depth, step;
    static bool hasNote;

    static string Note => Path.Combine(Folder, "change");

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

    /// <summary>Lets the spares follow and tries again what is owed. Whoever holds the steps for long calls it meanwhile.</summary>
    public static void Step()
    {
        bool again = ++step % Pause == 0;
        if (again && IsOwing) WriteOwed();
        foreach (var file in files) file.Follow(again);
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
        if (owed == 0 || !TakeNote(owed > 1 && Folder != "")) return;
        IsOwing = false;
        foreach (var file in files)
        {
            if (file.IsOwed) file.Replace();
            IsOwing |= file.IsOwed;
        }
        if (!IsOwing) TakeNote(false);
    }

    /// <summary>Notes all that is owed, or drops an older note, which must not outlive what is written next.</summary>
    static bool TakeNote(bool isNeeded)
    {
        if (!isNeeded && !hasNote) return true;
        try
        {
            if (isNeeded) Write(Note, ToNote());
            else File.Delete(Note);
            hasNote = isNeeded;
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Once($"Nothing can be saved: {e.Message}");
            return false;
        }
    }

    static byte[] ToNote()
    {
        var stream = new MemoryStream();
        var writer = new BinaryWriter(stream);
        foreach (var file in files)
        {
            if (!file.IsOwed) continue;
            writer.Write(Path.GetRelativePath(Folder, file.Path));
            writer.Write(file.Content.Length);
            writer.Write(file.Content);
        }
        byte[] body = stream.ToArray();
        return [.. Digest.Md5(body), .. body];
    }

    /// <summary>Finishes the change that a crash has interrupted.</summary>
    static void CarryOut()
    {
        if (!File.Exists(Note)) return;
        try
        {
            byte[] note = File.ReadAllBytes(Note);
            const int head = 16;
            if (note.Length < head || !Digest.Md5(note.AsSpan(head)).AsSpan().SequenceEqual(note.AsSpan(0, head))) throw new InvalidDataException("it is damaged");
            var reader = new BinaryReader(new MemoryStream(note, head, note.Length - head));
            while (reader.BaseStream.Position < reader.BaseStream.Length)
            {
                string path = PathIn(Folder, reader.ReadString()) ?? throw new InvalidDataException("it leads out of the folder");
                Write(path, reader.ReadBytes(reader.ReadInt32()));
            }
            File.Delete(Note);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            hasNote = true;
            Log.Warning($"An interrupted change can't be finished: {e.Message}");
        }
    }

    static void Finish()
    {
        WriteOwed();
        foreach (var file in files) file.Finish();
        files.Clear();
        (IsOwing, hasNote) = (false, false);
    }
}
