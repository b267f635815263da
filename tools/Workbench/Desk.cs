using Engine;

namespace Workbench;

/// <summary>What works on a file of the content in a window of its own. Players never meet any of it: the game doesn't contain this project.</summary>
public static class Desk
{
    /// <summary>Who takes a file, by its ending.</summary>
    static readonly Dictionary<string, Func<string, Component>> tools = new()
    {
        [".xml"] = static file => new Preview(file),
        [".txt"] = static file => new LevelDesk(file),
    };

    /// <summary>Somebody here takes files like this.</summary>
    public static bool Takes(string file) => tools.ContainsKey(Path.GetExtension(file));

    /// <summary>Begins the game with a file on the desk. The caller lets time pass until a condition holds, and then hands the window over.</summary>
    public static void Open(string file, Action<Func<bool>> until)
    {
        Prepare();
        var tool = tools[Path.GetExtension(file)](file);        // it may read while the game starts
        vettle.Game.Begin();
        until(static () => Global.hasStartup);
        Put(tool);
    }

    /// <summary>Puts another file in the place of the one that is there.</summary>
    public static void Change(string file) => Put(tools[Path.GetExtension(file)](file));

    static void Put(Component tool)
    {
        desk?.DestroyNow();
        desk = new("desk");
        desk.Keep();
        desk.Add(tool);
    }

    static Node? desk;

    /// <summary>Makes the layouts beside this file known, with the components that they use.</summary>
    internal static void Prepare()
    {
        if (isPrepared) return;
        isPrepared = true;
        Fields.Know(typeof(Desk).Assembly);
        Resources.AddFolder(Path.Combine(Content.Root, "tools", "Workbench"));
    }

    static bool isPrepared;
}
