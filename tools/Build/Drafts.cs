using System.Collections.Concurrent;
using System.Security.Cryptography;
using Engine;
using Models;

/// <summary>
/// What the last pack of models was made from: a line for each, with its sources and its key. Only models whose sources have changed are
/// drafted again, which are those of one chapter, or all when it is what they share. The others stay in the pack as they are.
/// </summary>
sealed class Drafts
{
    readonly string file;
    readonly Dictionary<string, (string Source, string Key)> before = [];
    readonly ConcurrentDictionary<string, (string Source, string Key)> now = [];
    readonly Dictionary<string, string> chapters = [];
    readonly string shared;

    public Drafts(string file)
    {
        this.file = file;
        foreach (string line in File.Exists(file) ? File.ReadAllLines(file) : []) if (line.Split(' ') is [var name, var source, var key]) before[name] = (source, key);
        shared = Sum("", [typeof(Angles).Assembly.Location, .. Directory.GetFiles(Path.Combine(Content.Root, "src", "Models"), "*.cs", SearchOption.AllDirectories)]);
        foreach (string chapter in Content.Chapters(Path.Combine(Content.Root, "content")))
        {
            string[] own = Directory.GetFiles(chapter, "*.cs");
            foreach (string source in own) chapters[Path.GetFileNameWithoutExtension(source)] = Sum(shared, own);
        }
    }

    static string Sum(string begin, string[] files)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        hash.AppendData(Convert.FromHexString(begin));
        foreach (string file in files.Order(StringComparer.Ordinal)) hash.AppendData(File.ReadAllBytes(file));
        return Convert.ToHexString(hash.GetHashAndReset().AsSpan(0, 16));
    }

    /// <summary>The key of a model's form, which is drafted only if it can have changed.</summary>
    public string KeyOf(string name, Model model, Func<string> draft)
    {
        string source = model.Chapter == null ? shared : chapters[model.Chapter];
        string key = before.TryGetValue(name, out var old) && old.Source == source ? old.Key : draft();
        now[name] = (source, key);
        return key;
    }

    /// <summary>Whether the last pack holds a piece as it would be made today.</summary>
    public bool IsSame(string name) => before.TryGetValue(name, out var old) && now.TryGetValue(name, out var draft) && old.Key == draft.Key;

    /// <summary>Puts a new pack in place. If that is cut short, nothing is remembered.</summary>
    public void Around(Action replace, bool isWhole)
    {
        File.Delete(file);
        replace();
        if (!isWhole) foreach (var (name, old) in before) now.TryAdd(name, old);
        File.WriteAllLines(file, now.OrderBy(static d => d.Key, StringComparer.Ordinal).Select(static d => $"{d.Key} {d.Value.Source} {d.Value.Key}"));
    }
}
