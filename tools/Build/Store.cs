using System.Collections.Concurrent;

/// <summary>Finished pieces of earlier builds, and of one that was cut short, each in a file named by its key.</summary>
sealed class Store(string folder)
{
    readonly ConcurrentDictionary<string, bool> used = [];

    /// <summary>It will take its time.</summary>
    public bool Lacks(Draft draft) => draft.Key != "" && !File.Exists(Path.Combine(folder, draft.Key));

    public byte[] Get(Draft draft)
    {
        if (draft.Key == "") return draft.Make();
        string file = Path.Combine(folder, draft.Key);
        if (File.Exists(file)) return File.ReadAllBytes(file);
        var bytes = draft.Make();
        Directory.CreateDirectory(folder);
        string half = $"{file}.{Environment.ProcessId}.{Environment.CurrentManagedThreadId}";
        File.WriteAllBytes(half, bytes);
        File.Move(half, file, true);
        return bytes;
    }

    /// <summary>The next build will ask for it.</summary>
    public void Keep(Draft draft) => used[draft.Key] = true;

    /// <summary>Throws away all that isn't kept.</summary>
    public void Tidy()
    {
        if (!Directory.Exists(folder)) return;
        foreach (string file in Directory.EnumerateFiles(folder)) if (!used.ContainsKey(Path.GetFileName(file))) File.Delete(file);
    }
}
