using System.IO.Compression;

namespace Engine;

/// <summary>
/// A plain archive with resources that came after the installation. While it is open, resources that are missing elsewhere
/// are looked for in it, too, so its scenes can be entered by name. What was taken from it outlives it.
/// </summary>
public sealed class Bundle : IDisposable
{
    static readonly List<Bundle> open = [];

    readonly string archive, folder;
    readonly Dictionary<string, string> files = new(StringComparer.OrdinalIgnoreCase);      // name in the archive -> file

    Bundle(string archive)
    {
        this.archive = archive;
        folder = Directory.CreateTempSubdirectory("bundle-").FullName;
        try { ZipFile.ExtractToDirectory(archive, folder); }    // refuses names that lead out of the folder
        catch
        {
            Directory.Delete(folder, true);
            throw;
        }
        foreach (var file in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories))
            files[Path.GetRelativePath(folder, file).Replace('\\', '/')] = file;
    }

    /// <summary>None when there is no such archive, when it is broken, and while it is open already.</summary>
    public static Bundle? Open(string archive)
    {
        lock (open)
        {
            try
            {
                if (open.Exists(b => b.archive == archive)) throw new IOException("it is open already");
                open.Add(new(archive));
                Resources.ForgetMisses();
                return open[^1];
            }
            catch (Exception e) when (e is IOException or InvalidDataException or UnauthorizedAccessException)
            {
                Log.Error($"The bundle {archive} can't be opened: {e.Message}");
                return null;
            }
        }
    }

    /// <summary>The files in it, with their endings.</summary>
    public IReadOnlyCollection<string> Names => files.Keys;

    /// <summary>One resource, by its path or its last name alone, without ending; none when it is missing.</summary>
    public T? Load<T>(string name) where T : class
    {
        foreach (var (path, file) in files)
        {
            var bare = path.AsSpan(0, path.Length - Path.GetExtension(path).Length);
            if (!bare.EndsWith(name, StringComparison.OrdinalIgnoreCase)) continue;
            if (bare.Length > name.Length && bare[^(name.Length + 1)] != '/') continue;
            if (Resources.ReadAs(path, file).OfType<T>().FirstOrDefault() is { } found) return found;
        }
        return null;
    }

    /// <summary>Everything in it that is a resource.</summary>
    public List<object> LoadAll() => [.. files.SelectMany(f => Resources.ReadAs(f.Key, f.Value))];

    internal static string? Find(string name)
    {
        lock (open) return open.Select(b => b.files.GetValueOrDefault(name)).FirstOrDefault(f => f != null);
    }

    public void Dispose()
    {
        lock (open) if (!open.Remove(this)) return;
        Directory.Delete(folder, true);
    }
}
