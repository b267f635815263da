using System.Text;

namespace Engine;

/// <summary>Something to be heard, found as "Sound/" and its name. It may have several versions that take turns.</summary>
public sealed class SoundClip
{
    public const string Folder = "Sound/";

    internal readonly SoundData[] Versions;
    internal readonly SoundClip Original;       // a sound may go by several names; this is the recipe's own

    SoundClip(string name, SoundClip? original, SoundData[] versions)
    {
        (Name, Original, Versions) = (name, original ?? this, versions);
        foreach (var v in versions) Seconds = Math.Max(Seconds, (float)v.Seconds);
    }

    public string Name { get; }
    /// <summary>The length of its longest version.</summary>
    public float Seconds { get; }
    public SoundKind Kind => Versions[0].Kind;

    public override string ToString() => Name;

    /// <summary>Lets all sounds of a pack be found as resources.</summary>
    public static void Open(Pack pack)
    {
        Resources.Know(path => Read(pack, path));
        Resources.ForgetMisses();
    }

    // The pack holds "click/1", "click/2" and so on, and for every other name of a sound a piece that tells the recipe's.
    static SoundClip? Read(Pack pack, string path)
    {
        if (!path.StartsWith(Folder, StringComparison.OrdinalIgnoreCase)) return null;
        string name = path[Folder.Length..];
        if (pack[name] is { Length: > 0 } recipe)
        {
            var original = Resources.Load<SoundClip>(Folder + Encoding.UTF8.GetString(recipe));
            return original == null ? null : new(name, original, original.Versions);
        }
        var versions = new List<SoundData>();
        while (pack[$"{name}/{versions.Count + 1}"] is { Length: > 0 } bytes) versions.Add(SoundData.FromBytes(bytes));
        return versions.Count == 0 ? null : new(name, null, [.. versions]);
    }
}
