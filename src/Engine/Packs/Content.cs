namespace Engine;

/// <summary>What the players see, hear and read: texts as people wrote them, and the packs that the build made of the recipes.</summary>
public static class Content
{
    /// <summary>The nearest folder above the program that holds the game's content.</summary>
    public static string Root { get; } = FindRoot();

    /// <summary>The folder with all that the build has made of the content.</summary>
    public static string Packs { get; } = Path.Combine(Root, "artifacts", "packs");

    /// <summary>Makes everything known by name, whatever room of the content it lies in. Only what is asked for is ever read.</summary>
    public static void Open()
    {
        foreach (string room in Directory.EnumerateDirectories(Path.Combine(Root, "content"))) Resources.AddFolder(room);
        Pack models = Open("models"), motions = Open("motions"), sprites = Open("sprites");
        Resources.Know(name => models.Has(name) ? MeshData.FromBytes(models[name]) : null);
        Resources.Know(name => motions.Has(name) ? ClipData.FromBytes(motions[name], name) : null);
        Resources.Know(name => Sprite.FromBytes(name, sprites[name]));
        SoundClip.Open(Open("sounds"));
    }

    static Pack Open(string name) => new(Path.Combine(Packs, name + ".pack"));

    static string FindRoot()
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (folder != null && !Directory.Exists(Path.Combine(folder.FullName, "content"))) folder = folder.Parent;
        return folder?.FullName ?? AppContext.BaseDirectory;
    }
}
