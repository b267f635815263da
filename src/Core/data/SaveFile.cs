using Engine;

namespace vettle;

/// <summary>
/// A file that must not be lost. Each change replaces it as a whole, so a process that dies leaves the old content or the new.
/// At the end of the step the content goes to a spare and to the disk for certain, so a machine may die, too. What can't be
/// read is set aside and never written over.
/// </summary>
public sealed class SaveFile
{
    readonly string path, spare;
    byte[]? unflushed;
    Flushing? flushing;

    public SaveFile(string path)
    {
        (this.path, spare) = (path, path + ".spare");
        App.Quitting += Finish;
    }

    /// <summary>Something was there, but neither the file nor the spare could be read.</summary>
    public bool IsLost { get; private set; }

    /// <summary>Puts new content in place before it returns. A full disk is told in the log, and the next change tries again.</summary>
    public void Write(byte[] bytes)
    {
        Try(() => Storage.Write(path, bytes));
        if (unflushed == null) Routine.Start(FlushLater());
        unflushed = bytes;
    }

    IEnumerator<Wait> FlushLater()
    {
        do yield return Wait.EndOfStep;
        while (flushing is { IsDone: false });
        if (unflushed == null) yield break;
        flushing = new(this, unflushed);
        unflushed = null;
    }

    void Finish()
    {
        flushing?.Finish();
        if (unflushed != null) Flush(unflushed);
        unflushed = null;
    }

    void Flush(byte[] bytes) => Try(() => Storage.Write(spare, bytes, flush: true));

    void Try(Action write)
    {
        try { write(); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { Log.Error($"{path} is not saved: {e.Message}"); }
    }

    sealed class Flushing(SaveFile file, byte[] bytes) : Loading
    {
        readonly Task task = Beside(() =>
        {
            file.Flush(bytes);
            return file;
        });

        public override bool IsDone => task.IsCompleted;
        public void Finish() => task.Wait();
    }

    // ---------------------------------------------------------------- reading

    /// <summary>What the file holds, or else its spare; none when there is neither. The reader throws at what makes no sense.</summary>
    public T? Read<T>(Func<byte[], T> read) where T : class
    {
        bool wasThere = false;
        foreach (string file in (ReadOnlySpan<string>)[path, spare])
        {
            if (!File.Exists(file)) continue;
            wasThere = true;
            try
            {
                byte[] bytes = File.ReadAllBytes(file);
                return bytes.Length > 0 ? read(bytes) : throw new InvalidDataException("it is empty");
            }
            catch (Exception e)
            {
                Log.Error($"{file} can't be read and is set aside: {e.Message}");
                SetAside(file);
            }
        }
        IsLost = wasThere;
        return null;
    }

    static void SetAside(string file)
    {
        int number = 1;
        while (File.Exists($"{file}.damaged{number}")) number++;
        File.Move(file, $"{file}.damaged{number}");
    }
}
