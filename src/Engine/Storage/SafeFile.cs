using System.Buffers;

namespace Engine;

/// <summary>
/// A file that must not be lost. Each change replaces it as a whole, so a process that dies leaves the old content or the new, and
/// <see cref="Storage"/> has a spare of it. What can't be written is owed, and what can't be read, or comes from somebody else, is never
/// written over.
/// </summary>
public sealed class SafeFile
{
    readonly bool grows;
    readonly ArrayBufferWriter<byte> content = new(), left = new();         // what it is to hold, and what it held when this game has written it last
    bool isStrange;                             // to be put aside before anything is written
    FileStream? end;                            // open while only lines are added
    DateTime leftAt;                            // none before it is read or written

    /// <summary>To what <paramref name="grows"/>, lines are only added: if the file is a beginning of its spare, it was cut.</summary>
    public SafeFile(string path, bool grows = false)
    {
        (Path, this.grows) = (path, grows);
        Storage.Add(this);
    }

    public string Path { get; }
    internal ReadOnlySpan<byte> Content => content.WrittenSpan;

    /// <summary>The file doesn't hold its content yet.</summary>
    internal bool IsOwed { get; set; }

    /// <summary>Something was there, but neither the file nor the spare could be read.</summary>
    public bool IsLost { get; private set; }

    /// <summary>Earlier versions had a spare for each file.</summary>
    string OldSpare => Path + ".spare";

    // ---------------------------------------------------------------- reading

    /// <summary>
    /// What the file holds, or else its spare; none when there is neither. A reader throws at what makes no sense; further ones are
    /// less strict, and are asked when neither file satisfies those before.
    /// </summary>
    public T? Read<T>(params ReadOnlySpan<Func<byte[], T>> readers) where T : class
    {
        byte[]? first = Storage.Look(Path), old = Storage.Look(OldSpare), second = Storage.SpareOf(Path) ?? old, good = null;
        bool wasCut = (grows || second == old) && first?.Length < second?.Length && second.AsSpan().StartsWith(first);
        T? found = null;
        foreach (var read in readers)
            foreach (var bytes in (ReadOnlySpan<byte[]?>)[wasCut ? second : first, wasCut ? first : second])
                if (found == null && bytes is { Length: > 0 })
                    try { (found, good) = (read(bytes), bytes); }
                    catch (Exception e) { Log.Warning($"{(bytes == first ? "" : "The spare of ")}{Path} can't be read: {e.Message}"); }

        IsLost = good == null && (first ?? second) != null;
        isStrange = first != null && first != good;
        Storage.Found(Path, good);
        if (good == null) Storage.Try(PutAside);
        else
        {
            Take(good);
            IsOwed = first != good || new FileInfo(Path).LinkTarget != null;
            if (!IsOwed) Leave(good);
            Storage.WriteOwed();
        }
        if (old != null && !IsOwed)
            Storage.Try(() =>
            {
                if (old.AsSpan().SequenceEqual(good)) File.Delete(OldSpare);
                else Storage.PutAside(OldSpare, good == null ? "damaged" : "older");
            });
        return found;
    }

    /// <summary>All that is there under its name and the spare's, whether it makes sense or not.</summary>
    public IEnumerable<byte[]> Copies => new[] { Storage.Look(Path), Storage.Look(OldSpare), Storage.SpareOf(Path) }.OfType<byte[]>();

    // ---------------------------------------------------------------- writing

    /// <summary>Puts new content in place before it returns, or at the end of the change that it belongs to.</summary>
    public void Write(byte[] bytes)
    {
        Storage.Watch(this);
        Take(bytes);
        IsOwed = true;
        Storage.WriteOwed();
    }

    /// <summary>The same for content that only grows at its end, ten times as quick.</summary>
    public void Append(byte[] bytes)
    {
        Storage.Watch(this);
        content.Write(bytes);
        IsOwed = IsOwed || Storage.IsTogether || Storage.IsOwing || isStrange || !Storage.Prepare(isNoted: false) || !Storage.Try(() =>
        {
            end ??= new(Path, FileMode.Append, FileAccess.Write, FileShare.ReadWrite | FileShare.Delete, bufferSize: 0);     // so that others can copy over it
            end.Write(bytes);
            Leave(bytes);
        });
        Storage.WriteOwed();
    }

    void Take(byte[] bytes)
    {
        content.ResetWrittenCount();
        content.Write(bytes);
    }

    internal void Replace() => IsOwed = !Storage.Try(() =>
    {
        Close();
        PutAside();
        Storage.Write(Path, Content);
        left.ResetWrittenCount();
        Leave(Content);
    });

    void Leave(ReadOnlySpan<byte> added)
    {
        left.Write(added);
        leftAt = File.GetLastWriteTimeUtc(Path);
    }

    /// <summary>Somebody else has written the file since this game did. One that is gone is nobody's.</summary>
    internal bool IsForeign()
    {
        var now = File.GetLastWriteTimeUtc(Path);
        if (leftAt == default || now == leftAt || !File.Exists(Path)) return false;
        Close();                                // some systems let nobody read what is open for writing
        byte[] found = Storage.Look(Path) ?? [];
        if (found.Length == 0 && new FileInfo(Path) is { Exists: true, Length: > 0 }) return false;     // somebody holds it for a moment: it is looked at again
        leftAt = now;
        return !found.AsSpan().SequenceEqual(left.WrittenSpan);                     // else it was only touched
    }

    internal void Close()
    {
        end?.Dispose();
        end = null;
    }

    void PutAside()
    {
        if (isStrange) Storage.PutAside(Path, "damaged");
        isStrange = false;
    }
}
