using System.Buffers;

namespace Engine;

/// <summary>
/// A file that must not be lost. Each change replaces it as a whole, so a process that dies leaves the old content or the new. At
/// the end of the step a spare follows, down to the disk, so a machine may die, too. What can't be written is owed, and what this
/// file didn't write itself is put aside and never written over.
/// </summary>
public sealed class SafeFile
{
    readonly string path, spare;
    readonly List<(string File, string Why)> strange = [];      // to be put aside
    readonly ArrayBufferWriter<byte> content = new();
    byte[] inSpare = [];
    bool isSpareOld;
    FileStream? end;                            // open while only lines are added
    Task<SafeFile?>? following;                 // answers none when the spare could not be written

    public SafeFile(string path)
    {
        (this.path, spare) = (path, path + ".spare");
        Storage.Add(this);
    }

    public string Path => path;
    internal ReadOnlySpan<byte> Content => content.WrittenSpan;

    /// <summary>The file doesn't hold its content yet.</summary>
    internal bool IsOwed { get; private set; }

    /// <summary>Something was there, but neither the file nor the spare could be read.</summary>
    public bool IsLost { get; private set; }

    // ---------------------------------------------------------------- reading

    /// <summary>
    /// What the file holds, or else its spare; none when there is neither. A reader throws at what makes no sense; further ones are
    /// less strict, and are asked when neither file satisfies those before.
    /// </summary>
    public T? Read<T>(params ReadOnlySpan<Func<byte[], T>> readers) where T : class
    {
        byte[]? first = Look(path), second = Look(spare), good = null;
        bool wasCut = first != null && second != null && IsBeginning(first, second);
        T? found = null;
        foreach (var read in readers)
            foreach (var bytes in (ReadOnlySpan<byte[]?>)[wasCut ? second : first, wasCut ? first : second])
                if (found == null && bytes is { Length: > 0 })
                    try { (found, good) = (read(bytes), bytes); }
                    catch (Exception e) { Log.Warning($"{(bytes == first ? path : spare)} can't be read: {e.Message}"); }

        IsLost = good == null && (first ?? second) != null;
        if (first != null && first != good) strange.Add((path, "damaged"));
        bool isSpareGood = good != null && second.AsSpan().SequenceEqual(good);
        if (second != null && !isSpareGood) strange.Add((spare, good == null ? "damaged" : "older"));
        Try(PutAside);
        if (good == null) return null;
        Take(good);
        inSpare = isSpareGood ? good : [];
        (IsOwed, isSpareOld) = (first != good || new FileInfo(path).LinkTarget != null, !isSpareGood);
        Storage.WriteOwed();
        return found;
    }

    /// <summary>All that is there under its name and the spare's, whether it makes sense or not.</summary>
    public IEnumerable<byte[]> Copies => from file in (string[])[path, spare] let bytes = Look(file) where bytes != null select bytes;

    /// <summary>None when nothing is there, and nothing when it can't be read.</summary>
    static byte[]? Look(string file)
    {
        if (Directory.Exists(file)) return [];
        if (!File.Exists(file)) return null;
        try { return File.ReadAllBytes(file); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { return []; }
    }

    static bool IsBeginning(ReadOnlySpan<byte> bytes, byte[] whole) => bytes.Length < whole.Length && whole.AsSpan().StartsWith(bytes);

    // ---------------------------------------------------------------- writing

    /// <summary>Puts new content in place before it returns, or at the end of the change that it belongs to.</summary>
    public void Write(byte[] bytes)
    {
        Take(bytes);
        IsOwed = isSpareOld = true;
        Storage.WriteOwed();
    }

    /// <summary>The same for content that only grows at its end, ten times as quick.</summary>
    public void Append(byte[] bytes)
    {
        content.Write(bytes);
        isSpareOld = true;
        IsOwed = IsOwed || Storage.IsTogether || !Try(() =>
        {
            end ??= new(path, FileMode.Append, FileAccess.Write, FileShare.Read, bufferSize: 0);
            end.Write(bytes);
        });
        Storage.WriteOwed();
    }

    void Take(byte[] bytes)
    {
        content.ResetWrittenCount();
        content.Write(bytes);
    }

    internal void Replace() => Try(() =>
    {
        end?.Dispose();
        end = null;
        PutAside();
        if (Content.Length < inSpare.Length)
        {
            following?.Wait();
            if (IsBeginning(Content, inSpare)) File.Delete(spare);      // beside it this would look like a file that was cut
        }
        Storage.Write(path, Content);
        IsOwed = false;
    });

    /// <summary>Brings the spare up to date beside the main thread, and after an error only when it is time to try again.</summary>
    internal void Follow(bool again)
    {
        if (following is { IsCompleted: false }) return;
        if (again && following is { Result: null }) isSpareOld = true;
        if (isSpareOld && !IsOwed) following = Follow(Content.ToArray());
    }

    Task<SafeFile?> Follow(byte[] bytes)
    {
        (isSpareOld, inSpare) = (false, bytes);
        return Loading.Beside(() => Flush(bytes) ? this : null);
    }

    /// <summary>Returns when the spare is as good as it can be.</summary>
    internal void Finish()
    {
        following?.Wait();
        end?.Dispose();
        if (!IsOwed && (isSpareOld || following is { Result: null })) Flush(Content.ToArray());
    }

    bool Flush(byte[] bytes) => Try(() =>
    {
        PutAside();
        Storage.Write(spare, bytes, flush: true);
    });

    void PutAside()
    {
        lock (strange)
            for (; strange.Count > 0; strange.RemoveAt(0)) Storage.PutAside(strange[0].File, strange[0].Why);
    }

    bool Try(Action write)
    {
        try
        {
            write();
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Once($"{path} can't be saved: {e.Message}");
            return false;
        }
    }
}
