using Engine;

namespace Workbench;

/// <summary>What works on a file of the content in a window of its own. Players never meet any of it: the game doesn't contain this project.</summary>
public static class Desk
{
    /// <summary>Who takes a file, by how its name ends.</summary>
    static readonly Dictionary<string, Func<string, Component>> tools = new()
    {
        [".xml"] = static file => new Preview(file),
        [".txt"] = static file => new LevelDesk(file),
        ["DungonMap.csv"] = static file => new TowerDesk(file),
    };

    /// <summary>Somebody here takes files like this.</summary>
    public static bool Takes(string file) => ToolFor(file) != null;

    static Func<string, Component>? ToolFor(string file) => tools.FirstOrDefault(t => file.EndsWith(t.Key, StringComparison.Ordinal)).Value;

    /// <summary>Makes the layouts beside this file known, with the components that they use. The content is open already.</summary>
    public static void Prepare()
    {
        Fields.Know(typeof(Desk).Assembly);
        Resources.AddFolder(Path.Combine(Content.Root, "tools", "Workbench"));
    }

    /// <summary>Makes what works on a file. It may read while the game starts, and throws when it can't work on that one.</summary>
    public static Component For(string file) => ToolFor(file)!(file);

    /// <summary>Begins the game with something on the desk. The caller lets time pass until a condition holds, and then hands the window over.</summary>
    public static void Open(Component tool, Action<Func<bool>> until)
    {
        vettle.Game.Begin();
        until(static () => Global.hasStartup);
        Put(tool);
    }

    /// <summary>Puts something in the place of what is there.</summary>
    public static void Put(Component tool)
    {
        desk?.DestroyNow();
        desk = new("desk");
        desk.Keep();
        desk.Add(tool);
    }

    static Node? desk;
}
