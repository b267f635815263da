using System.Collections.Concurrent;

namespace Engine;

/// <summary>
/// What was read, by type and path. Whatever nobody has asked for through some changes of the scene stays only as long as something uses it:
/// a level that is played again finds all it needs, and three hundred others leave nothing behind.
/// </summary>
sealed class Shelf
{
    const int Patience = 10;            // changes of the scene; a level and the way back from it are two

    /// <summary>Reads it when it is first asked for, and remembers none as well.</summary>
    public sealed class Entry(Func<object?> read) : Lazy<object?>(read)
    {
        internal int Asked;             // how many scenes there had been
    }

    readonly ConcurrentDictionary<(Type, string), Entry> recent = new(new NoCase());
    readonly ConcurrentDictionary<(Type, string), WeakReference<object>> old = new(new NoCase());
    int scenes;

    public bool Has(Type type, string path) => recent.TryGetValue((type, path), out var there) && there.IsValueCreated;

    /// <summary>The entry of a path, with what something still uses, or else what is read now.</summary>
    public Entry this[Type type, string path]
    {
        get
        {
            var entry = recent.GetOrAdd((type, path), static (key, old) => new(() =>
                old.TryRemove(key, out var last) && last.TryGetTarget(out var there) ? there : Resources.Read(key.Item1, key.Item2)), old);
            entry.Asked = scenes;
            return entry;
        }
    }

    /// <summary>Another scene has come.</summary>
    public void Age()
    {
        scenes++;
        foreach (var gone in old) if (!gone.Value.TryGetTarget(out _)) old.TryRemove(gone);
        foreach (var (key, entry) in recent)
        {
            if (scenes - entry.Asked <= Patience || !entry.IsValueCreated || entry.Value is PictureTexture) continue;      // that one has room on the card
            if (entry.Value is { } value) old[key] = new(value);        // before it is taken away: whoever asks meanwhile gets the same one
            recent.TryRemove(key, out _);
        }
    }

    public void Clear()
    {
        recent.Clear();
        old.Clear();
    }

    /// <summary>Forgets a kind: there is another pack to read it from.</summary>
    public void Forget(Type type)
    {
        foreach (var (key, _) in recent) if (key.Item1 == type) recent.TryRemove(key, out _);
        foreach (var (key, _) in old) if (key.Item1 == type) old.TryRemove(key, out _);
    }

    /// <summary>Forgets what was missing, since more files have come.</summary>
    public void ForgetMisses()
    {
        foreach (var (key, entry) in recent) if (entry is { IsValueCreated: true, Value: null }) recent.TryRemove(key, out _);
    }

    sealed class NoCase : IEqualityComparer<(Type, string)>
    {
        public bool Equals((Type, string) a, (Type, string) b) => a.Item1 == b.Item1 && a.Item2.Equals(b.Item2, StringComparison.OrdinalIgnoreCase);
        public int GetHashCode((Type, string) k) => HashCode.Combine(k.Item1, k.Item2.GetHashCode(StringComparison.OrdinalIgnoreCase));
    }
}
