using System.Numerics;

namespace Engine;

/// <summary>
/// An object and its place in one: name, tag, layer, pose, children, and the components that make it do something.
/// A node made in code is at the top of the running scene until it gets a parent.
/// </summary>
public sealed partial class Node
{
    static int lastId;

    readonly List<Node> children = [];
    readonly List<Component> components = [];
    bool shown = true, isCover;

    /// <summary>A new, empty, shown node.</summary>
    public Node(string name = "node", Node? parent = null) : this(name, isPrototype: false) => SetParent(parent, keepWorld: false);

    /// <summary>One that sleeps, outside the world, until it is hung somewhere.</summary>
    internal Node(string name, bool isPrototype) => (Name, IsPrototype) = (name, isPrototype);

    /// <summary>Unique and the same for as long as the program runs.</summary>
    public int Id { get; } = Interlocked.Increment(ref lastId);     // templates are read beside the main thread
    public string Name { get; set; }
    public string Tag { get; set; } = "";
    /// <summary>One of 32 layers; <see cref="Layers"/> knows their names.</summary>
    public int Layer { get; set; }

    public Node? Parent { get; private set; }
    public IReadOnlyList<Node> Children => children;
    public IReadOnlyList<Component> Components => components;
    public Node Root => Parent?.Root ?? this;

    /// <summary>Its place on a screen; none for things of the field.</summary>
    public Rect? Rect { get; private set; }

    /// <summary>A cover (an advertisement, a store sheet) stops everything outside it while it is shown.</summary>
    public bool IsCover
    {
        get => isCover;
        set
        {
            isCover = value;
            if (!IsPrototype) World.SetCover(this);
        }
    }

    /// <summary>Its own switch; hides everything below, too.</summary>
    public bool Shown
    {
        get => shown;
        set
        {
            if (shown == value || IsGone) return;
            shown = value;
            World.Show(this);
        }
    }

    /// <summary>Shown, as all nodes above it are.</summary>
    public bool IsShown { get; internal set; }

    internal bool IsGone, IsLeaving;
    internal readonly bool IsPrototype;     // belongs to a template: its components take no calls
    internal Scene? Scene;                  // of a node at the top

    public override string ToString() => Parent == null ? Name : $"{Parent}/{Name}";

    // ---------------------------------------------------------------- components

    public T Add<T>() where T : Component, new() => (T)Add(new T());
    public Component Add(Type type) => Add((Component)Activator.CreateInstance(type, nonPublic: true)!);

    /// <summary>Puts a component on the node; its first calls run before this returns if the node is shown.</summary>
    public Component Add(Component component)
    {
        component.Node = this;
        if (IsGone)
        {
            component.IsGone = true;
            return component;
        }
        components.Add(component);
        if (component is Rect rect) Rect = rect;
        if (!IsPrototype) World.Wake(component);
        return component;
    }

    /// <summary>The first component of a type, base type or interface on this node.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var c in components) if (c is T found) return found;
        return null;
    }

    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add<T>();

    /// <summary>The first one here or below, in the order of the tree; hidden nodes only when asked for.</summary>
    public T? GetBelow<T>(bool hidden = false) where T : class
    {
        if (!hidden && !shown) return null;
        if (Get<T>() is { } here) return here;
        foreach (var child in children) if (child.GetBelow<T>(hidden) is { } found) return found;
        return null;
    }

    /// <summary>The first one here or above.</summary>
    public T? GetAbove<T>() where T : class
    {
        for (var node = this; node != null; node = node.Parent) if (node.Get<T>() is { } found) return found;
        return null;
    }

    /// <summary>All of them here and below, in the order of the tree, added to a list of the caller's.</summary>
    public void GetAll<T>(List<T> into, bool hidden = false) where T : class
    {
        if (!hidden && !shown) return;
        foreach (var c in components) if (c is T found) into.Add(found);
        foreach (var child in children) child.GetAll(into, hidden);
    }

    public List<T> GetAll<T>(bool hidden = false) where T : class
    {
        var all = new List<T>();
        GetAll(all, hidden);
        return all;
    }

    internal void Drop(Component component) => components.Remove(component);

    // ---------------------------------------------------------------- the tree

    /// <summary>The child at the end of a path of names ("a/b/c"), hidden ones included; none when a step is missing.</summary>
    public Node? Find(string path)
    {
        var node = this;
        foreach (var step in path.AsSpan().Split('/'))
        {
            Node? next = null;
            foreach (var child in node.children)
                if (path.AsSpan()[step].SequenceEqual(child.Name)) { next = child; break; }
            if (next == null) return null;
            node = next;
        }
        return node;
    }

    /// <summary>The first node of that name: this one, then those below, depth first, hidden ones included.</summary>
    public Node? FindDeep(string name)
    {
        if (Name == name) return this;
        foreach (var child in children) if (child.FindDeep(name) is { } found) return found;
        return null;
    }

    /// <summary>True for the node itself and everything below it.</summary>
    public bool IsBelow(Node top)
    {
        for (var node = this; node != null; node = node.Parent) if (node == top) return true;
        return false;
    }

    /// <summary>Hangs the node under another one, or at the top, keeping its place in the world or its numbers in the parent.</summary>
    public void SetParent(Node? parent, bool keepWorld = true)
    {
        if (IsGone || parent is { IsGone: true } || parent == Parent && (parent != null || Scene != null)) return;
        if (parent != null && parent.IsBelow(this)) throw new InvalidOperationException($"{this} can't hang below itself.");
        var place = keepWorld ? WorldPlace() : default;
        var scene = Root.Scene;
        Unhang();
        Parent = parent;
        if (parent != null) parent.children.Add(this);
        else if (!IsPrototype) World.AddRoot(this, scene ?? Scenes.Current);
        Moved();
        if (keepWorld) SetWorldPlace(place);
        if (IsPrototype) return;
        Rect?.Hang(keepWorld);
        World.Show(this);
    }

    void Unhang()
    {
        if (Parent != null) Parent.children.Remove(this);
        else World.DropRoot(this);
        Parent = null;
        Scene = null;
    }

    /// <summary>Place among its siblings, which is also the order in which screens are drawn.</summary>
    public int Order
    {
        get => Parent?.children.IndexOf(this) ?? 0;
        set
        {
            if (Parent == null) return;
            Parent.children.Remove(this);
            Parent.children.Insert(Math.Clamp(value, 0, Parent.children.Count), this);
        }
    }

    /// <summary>Gives the node and all below it one layer.</summary>
    public void SetLayer(int layer)
    {
        Layer = layer;
        foreach (var child in children) child.SetLayer(layer);
    }

    /// <summary>Lets a node at the top survive the change of scenes. Hung below another node, it lives and dies with that one.</summary>
    public void Keep()
    {
        if (Parent != null) Log.Once($"{this} is not at the top, so it can't be kept by itself.");
        else if (!IsGone) Scene = Scenes.Kept;
    }

    // ---------------------------------------------------------------- the end

    /// <summary>Removes it with all below at the end of the step; until then it works on.</summary>
    public void Destroy() => World.Remove(this);

    /// <summary>Removes it after some game time, whatever happens to the caller.</summary>
    public void Destroy(float seconds) => Delay.Call(seconds, Destroy);

    /// <summary>Removes it with all below before this returns.</summary>
    public void DestroyNow() => World.RemoveNow(this);

    internal void Leave()
    {
        Unhang();
        Bury();
    }

    void Bury()
    {
        IsGone = true;
        IsShown = false;
        foreach (var child in children) child.Bury();
    }
}
