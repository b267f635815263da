using Engine;

namespace Workbench;

/// <summary>What works on a file of the content in a window of its own. Players never meet any of it: the game doesn't contain this project.</summary>
public static class Desk
{
    static readonly string content = Path.Combine(Content.Root, "content");

    /// <summary>Who takes a file, by its ending.</summary>
    static readonly Dictionary<string, Func<string, Component>> tools = new()
    {
        [".xml"] = static file => new Preview(file),
    };

    /// <summary>Somebody here takes files like this.</summary>
    public static bool Takes(string file) => tools.ContainsKey(Path.GetExtension(file));

    /// <summary>Begins the game with a file on the desk. The caller lets time pass until a condition holds, and then hands the window over.</summary>
    public static void Open(string file, Action<Func<bool>> until)
    {
        if (RoomOf(file) == null) throw new InvalidDataException("Only what lies in a room of content can be opened.");
        vettle.Game.Begin();
        until(static () => Global.hasStartup);
        var desk = new Node("desk");
        desk.Keep();
        desk.Add(tools[Path.GetExtension(file)](file));
    }

    /// <summary>The room of the content that a file lies in.</summary>
    internal static string? RoomOf(string file) =>
        Content.Rooms(content).FirstOrDefault(room => file.StartsWith(room + Path.DirectorySeparatorChar, StringComparison.Ordinal));
}
