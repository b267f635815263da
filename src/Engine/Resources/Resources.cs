namespace Engine;

/// <summary>A resource on its way; <see cref="Result"/> stays none when it is missing.</summary>
public sealed class Loading<T> : Loading where T : class
{
    readonly Task<T?> task;
    internal Loading(Task<T?> task) => this.task = task;
    public override bool IsDone => HasEnded(task);
    public T? Result => IsDone ? task.Result : null;
}

/// <summary>
/// Everything that was made before the game started, found by path without ending, whatever the letter case. The wanted type
/// decides which file of that name is meant. A missing one is an answer (none), and it is remembered.
/// </summary>
public static class Resources
{
    /// <summary>How one kind of resource is read from a file with this ending; read gets the path and the file.</summary>
    sealed record Kind(string Ending, Func<string, string, object?> Read);

    static readonly Dictionary<Type, Kind> kinds = [];
    static readonly Dictionary<Type, Kind> packed = [];         // found by path alone
    static readonly Dictionary<string, string> files = new(StringComparer.OrdinalIgnoreCase);      // "path.ending" -> file
    static readonly Shelf known = new();

    static Resources()
    {
        Know<Node>(".xml", (path, file) => Template.Read(path, file));
        Know<SceneFile>(".scene", (_, file) => SceneFile.Read(file));
        Know<ClipData>(".clip", ClipText.Read);
        Know<MachineData>(".machine", MachineText.Read);
        Know<Material>(".material", Material.Read);
        Know<PictureTexture>(_ => new());
        Know<SoundClip>(_ => null);             // until a pack is open
    }

    /// <summary>Adds all files below a folder; a later folder wins over an earlier one.</summary>
    public static void AddFolder(string folder)
    {
        foreach (var file in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories))
            files[Path.GetRelativePath(folder, file).Replace('\\', '/')] = file;
        known.Clear();
    }

    /// <summary>Makes a kind of resource known that is read from files of one ending; read gets the path and the file.</summary>
    public static void Know<T>(string ending, Func<string, string, T?> read) where T : class => kinds[typeof(T)] = new(ending, read);

    /// <summary>Makes a kind known that is looked up by path alone, in a pack for example. A file of that kind and path goes first.</summary>
    public static void Know<T>(Func<string, T?> read) where T : class
    {
        packed[typeof(T)] = new("", (path, _) => read(path));
        known.Forget(typeof(T));
    }

    /// <summary>The resource at a path, the same one at every call; none when it is missing or broken.</summary>
    public static T? Load<T>(string path) where T : class => (T?)Load(typeof(T), path);

    /// <summary>Reads the resource beside the main thread. When a script drives, one that was asked for in this very step counts as unread, however quick the machine was.</summary>
    public static Loading<T> LoadLater<T>(string path) where T : class =>
        new(!Loading.IsUnsettled && known.Has(typeof(T), path) ? Task.FromResult(Load<T>(path)) : Loading.Beside(() => Load<T>(path)));

    /// <summary>All paths of one kind of file, for checks and tools.</summary>
    public static IEnumerable<(string Path, string File)> All(string ending) =>
        files.Where(f => f.Key.EndsWith(ending, StringComparison.OrdinalIgnoreCase)).Select(f => (f.Key[..^ending.Length], f.Value));

    internal static bool IsKind(Type type) => kinds.ContainsKey(type) || packed.ContainsKey(type);

    /// <summary>A layout is of use without a sound that is missing in its pack. Only a check of the content minds.</summary>
    internal static bool IsSpare(Type type) => packed.ContainsKey(type) && !IsChecking;

    [ThreadStatic] static HashSet<object>? reading;

    internal static object? Load(Type type, string path)
    {
        var resource = known[type, path];
        if (resource.IsValueCreated) return resource.Value;
        if (!(reading ??= []).Add(resource)) throw new FormatException($"{path} uses itself");
        try { return resource.Value; }
        finally { reading.Remove(resource); }
    }

    internal static object? Read(Type type, string path)
    {
        if (!IsKind(type)) throw new InvalidOperationException($"{type.Name} is no kind of resource.");
        if (kinds.TryGetValue(type, out var kind) && (files.GetValueOrDefault(path + kind.Ending) ?? Bundle.Find(path + kind.Ending)) is { } file)
            return Read(kind, path, file);
        return packed.TryGetValue(type, out kind) ? Read(kind, path, path) : null;
    }

    internal static bool IsChecking { get; private set; }

    /// <summary>Reads all files below a folder, so that every mistake in them is told in the log.</summary>
    public static void Check(string folder)
    {
        AddFolder(folder);
        IsChecking = true;
        foreach (var (path, file) in files) if (file.StartsWith(folder, StringComparison.Ordinal)) ReadAs(path, file).Count();
        IsChecking = false;
    }

    /// <summary>Reads a file as every kind of resource that has its ending.</summary>
    internal static IEnumerable<object> ReadAs(string name, string file) =>
        from kind in kinds.Values
        where name.EndsWith(kind.Ending, StringComparison.OrdinalIgnoreCase)
        select Read(kind, name[..^kind.Ending.Length], file) into made
        where made != null
        select made;

    /// <summary>Asks again for what was missing, since more files have come.</summary>
    internal static void ForgetMisses() => known.ForgetMisses();

    /// <summary>Another scene has come: lets go of what was needed long ago.</summary>
    internal static void Age() => known.Age();

    static object? Read(Kind kind, string path, string file)
    {
        try { return kind.Read(path, file); }
        catch (Exception e) when (e is ContentException or IOException or InvalidDataException or FormatException or System.Xml.XmlException)
        {
            Log.Error(e is ContentException ? e.Message : $"{file}: {e.Message}");
            return null;
        }
    }
}

/// <summary>A mistake in a content file, told as "file:line: what is wrong".</summary>
public sealed class ContentException(string file, int line, string text) : Exception($"{file}:{line}: {text}")
{
    public string File => file;
    public int Line => line;
    public string Text => text;
}
