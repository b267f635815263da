using Engine;

namespace vettle;

/// <summary>Lends copies of templates and takes them back, so that what a battle throws about in numbers isn't made each time. It goes with its scene.</summary>
public sealed class ObjectPools : Component
{
    static ObjectPools? instance;

    readonly Dictionary<Node, Stack<Node>> waiting = [];        // by their templates
    readonly Dictionary<Node, Node> templates = [];             // of those that are lent

    public static ObjectPools Instance => instance.Exists() ? instance : instance = new Node("Object Pool").Add<ObjectPools>();

    /// <summary>Lends a copy of a template. It is as the last one who had it has left it.</summary>
    public static Node GetObject(Node original, Node? parent = null)
    {
        var pool = Instance;
        Node? copy = null;
        if (pool.waiting.TryGetValue(original, out var copies)) while (copies.TryPop(out copy) && !copy.Exists()) { }
        if (copy.Exists())
        {
            copy.SetParent(parent, keepWorld: false);
            copy.Shown = true;
        }
        else copy = original.Instantiate(parent);
        pool.templates[copy] = original;
        return copy;
    }

    /// <summary>Takes one back. What it hasn't lent goes for good.</summary>
    public static void Destroy(Node instantObject)
    {
        if (!instantObject.Exists()) return;
        var pool = Instance;
        if (!pool.templates.Remove(instantObject, out var original))
        {
            Log.Error($"Unable to pool {instantObject}: it wasn't lent.");
            instantObject.Destroy();
            return;
        }
        instantObject.Shown = false;
        instantObject.SetParent(pool.Node, keepWorld: false);
        if (!pool.waiting.TryGetValue(original, out var copies)) pool.waiting[original] = copies = new();
        copies.Push(instantObject);
    }
}
