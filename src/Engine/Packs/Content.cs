namespace Engine;

/// <summary>What the players see, hear and read: texts as people wrote them, and the packs that the build made of the recipes.</summary>
public static class Content
{
    /// <summary>The nearest folder above the program that holds the game's content.</summary>
    public static string Root { get; } = FindRoot();

    /// <summary>The folder with all that the build has made of the content.</summary>
    public static string Packs { get; } = Path.Combine(Root, "artifacts", "packs");

    /// <summary>Folders of levels that belong together, each with all that only they need.</summary>
    public static string[] Chapters(string content) =>
        Path.Combine(content, "levels") is var levels && Directory.Exists(levels) ? [.. Directory.GetDirectories(levels).Order()] : [];

    /// <summary>The folders where paths begin: the rooms of the content, and each chapter.</summary>
    public static IEnumerable<string> Rooms(string content) =>
        Directory.GetDirectories(content).Where(static r => Path.GetFileName(r) != "levels").Concat(Chapters(content));

    /// <summary>The room that stays shut until somebody asks for something there.</summary>
    public static string Attic { get; } = Path.Combine(Root, "content", "attic");

    /// <summary>Makes everything known by name, whatever room of the content it lies in. Only what is asked for is ever read.</summary>
    public static void Open(string? packs = null)
    {
        string content = Path.Combine(Root, "content");
        if (!Directory.Exists(content)) throw Lost($"There is no {content}.");
        foreach (string room in Rooms(content)) if (room != Attic) Resources.AddFolder(room);
        Pack models = Open("models"), motions = Open("motions"), sprites = Open("sprites");
        Resources.Know(name => models[name] is { Length: > 0 } bytes ? MeshData.Unfold(bytes) : null);
        Resources.Know(name => motions[name] is { Length: > 0 } bytes ? ClipData.FromBytes(bytes, name) : null);
        Resources.Know(name => sprites[name] is { Length: > 0 } bytes ? Sprite.FromBytes(name, bytes) : sprites.Has(name) ? Sprite.Blank(name) : null);
        SoundClip.Open(Open("sounds"));

        Pack Open(string name) => new(Path.Combine(packs ?? Packs, name + ".pack"));
    }

    const string ListName = "files.txt";

    /// <summary>Notes which files a published folder has, so that the game can tell when one is missing.</summary>
    public static void List(string folder) => File.WriteAllLines(Path.Combine(folder, ListName),
        from part in (string[])["content", "artifacts"]
        from file in Directory.EnumerateFiles(Path.Combine(folder, part), "*", SearchOption.AllDirectories).Order()
        select $"{new FileInfo(file).Length} {Path.GetRelativePath(folder, file).Replace('\\', '/')}");

    /// <summary>A file that a published folder no longer has as a whole; none when all is well. Somebody may have added to one.</summary>
    public static string? FindLost(string folder)
    {
        string list = Path.Combine(folder, ListName);
        if (!File.Exists(list)) return null;
        foreach (string line in File.ReadLines(list))
        {
            if (line.Split(' ', 2) is not [var digits, var name] || !long.TryParse(digits, out long length)) return ListName;
            var file = new FileInfo(Path.Combine(folder, name));
            if (!file.Exists || file.Length < length) return name;
        }
        return null;
    }

    /// <summary>One sentence for a player whose game isn't whole. What is missing stands in the log.</summary>
    public static InvalidDataException Lost(string what)
    {
        Log.Error(what);
        return new(Words.Of("Plinkfield isn't whole: get it again, and play on where you were."));
    }

    static string FindRoot()
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (folder != null && !Directory.Exists(Path.Combine(folder.FullName, "content"))) folder = folder.Parent;
        return folder?.FullName ?? AppContext.BaseDirectory;
    }
}
