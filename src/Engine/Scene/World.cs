namespace Engine;

/// <summary>Everything that lives, and the step that moves it on. One game runs in a process, so this is static.</summary>
public static class World
{
    enum Call { Created, Enabled, Started, Update, LateUpdate, PhysicsStep, Disabled, Destroyed }

    static readonly List<Node> roots = [], covers = [], held = [], leavingNodes = [];
    static readonly List<Component> updates = [], lates = [], physics = [], fresh = [], leavingComponents = [];
    static readonly Stack<List<Component>> spare = [];
    static bool someGone;
    static float physicsDebt;

    /// <summary>All nodes without a parent, in order of creation.</summary>
    public static IReadOnlyList<Node> Roots => roots;

    /// <summary>The cover that is on top and stops everything outside it; none in normal play.</summary>
    public static Node? Cover { get; private set; }

    /// <summary>A script drives: threads cost time, never steps.</summary>
    public static bool IsDriven { get; set; }

    /// <summary>Asked at the end of every driven step, and of the program: whoever works beside the main thread finishes first.</summary>
    public static event Action? Settling;

    /// <summary>Called when the step's picture is due, between <c>LateUpdate</c> and the routines that wait for the end of the step.</summary>
    public static Action? Draw { get; set; }

    // ---------------------------------------------------------------- the step

    /// <summary>Lets 1/60 s pass.</summary>
    public static void Step(bool draw = true)
    {
        Cover = covers.FindLast(static c => c.IsShown);
        Time.Advance(Cover != null);
        Input.Step();
        Pointer.Step();
        MovePhysics();
        Run(updates, Call.Update);
        Routine.Step(endOfStep: false);
        Delay.Step();
        Scenes.Step();
        Tween.Step();
        Mover.Step();
        Physics.Hold();
        RunStarts();
        Run(lates, Call.LateUpdate);
        RemoveLeaving();
        Arrange.Step();
        Canvas.Step();
        Button.Step();
        Effects.Step();
        Sound.Step();
        if (IsDriven) Settle();
        if (draw) Draw?.Invoke();
        Routine.Step(endOfStep: true);
        Storage.Step();
    }

    /// <summary>Returns when nobody works beside the main thread any more.</summary>
    internal static void Settle() => Settling?.Invoke();

    static void MovePhysics()
    {
        if (Cover != null) return;
        physicsDebt += Time.Delta / Time.Step;
        for (; physicsDebt > .999f; physicsDebt--)
        {
            Run(physics, Call.PhysicsStep);
            Physics.Step();
        }
    }

    /// <summary>True while a cover stands before the node, or something above it is held: no call, clock or input reaches it.</summary>
    public static bool IsFrozen(Node? node) => Cover != null && (node == null || !node.IsBelow(Cover)) || held.Count > 0 && IsHeld(node);

    static bool IsHeld(Node? node)
    {
        foreach (var top in held) if (node?.IsBelow(top) == true) return true;
        return false;
    }

    /// <summary>Lets a node rest with all below it, and what they have planned, while everything else goes on. What falls there, falls.</summary>
    public static void Hold(Node node, bool isHeld)
    {
        held.Remove(node);
        if (isHeld) held.Add(node);
    }

    /// <summary>The cover shown last is on top.</summary>
    internal static void SetCover(Node node)
    {
        covers.Remove(node);
        if (node.IsCover) covers.Add(node);
    }

    static void Run(List<Component> list, Call call)
    {
        int count = list.Count;                 // who appears now is called from the next step on
        for (int i = 0; i < count; i++)
        {
            var c = list[i];
            if (c.WasStarted && c.IsActive && !IsFrozen(c.Node)) Make(c, call);
        }
    }

    static void RunStarts()
    {
        for (int i = 0; i < fresh.Count; i++)   // what a start brings forth starts in the same step
        {
            var c = fresh[i];
            if (!c.IsActive) continue;          // asked again when it is shown
            if (c.WasStarted) continue;
            c.WasStarted = true;
            Make(c, Call.Started);
        }
        fresh.Clear();
    }

    static void Make(Component c, Call call)
    {
        try
        {
            switch (call)
            {
                case Call.Created: c.Created(); break;
                case Call.Enabled: c.Enabled(); break;
                case Call.Started: c.Started(); break;
                case Call.Update: c.Update(); break;
                case Call.LateUpdate: c.LateUpdate(); break;
                case Call.PhysicsStep: c.PhysicsStep(); break;
                case Call.Disabled: c.Disabled(); break;
                case Call.Destroyed: c.Destroyed(); break;
            }
        }
        catch (Exception e) { Log.Fault($"{c.GetType().Name}.{call} on {c.Node}", e); }
    }

    // ---------------------------------------------------------------- appearing, hiding

    /// <summary>Gives a component its first calls, as far as its node is shown.</summary>
    internal static void Wake(Component c)
    {
        if (c.IsGone || !c.Node.IsShown) return;
        if (!c.WasCreated)
        {
            c.WasCreated = true;
            var calls = StepCalls.Of(c.GetType());
            if (calls.Update) updates.Add(c);
            if (calls.Late) lates.Add(c);
            if (calls.Physics) physics.Add(c);
            Make(c, Call.Created);
        }
        if (c.IsEnabled || !c.IsActive) return;
        c.IsEnabled = true;
        if (!c.WasStarted) fresh.Add(c);
        Make(c, Call.Enabled);
    }

    internal static void Switch(Component c)
    {
        if (c.On) Wake(c);
        else Sleep(c);
    }

    static void Sleep(Component c)
    {
        if (!c.IsEnabled) return;
        c.IsEnabled = false;
        Make(c, Call.Disabled);
    }

    /// <summary>Brings a node and all below it in line with its switch and its parent.</summary>
    internal static void Show(Node node)
    {
        bool show = node.Shown && (node.Parent?.IsShown ?? true);
        if (node.IsGone || node.IsPrototype || show == node.IsShown) return;
        var touched = Borrow();
        Mark(node, show, touched);
        foreach (var c in touched)
        {
            if (c.Node.IsShown != show) continue;   // a call before this one thought otherwise
            if (show) Wake(c);
            else
            {
                Sleep(c);
                Routine.EndAll(c);
            }
        }
        Return(touched);
    }

    static void Mark(Node node, bool show, List<Component> touched)
    {
        node.IsShown = show;
        if (show && node.IsCover) SetCover(node);
        touched.AddRange(node.Components);
        for (int i = 0; i < node.Children.Count; i++) if (node.Children[i].Shown) Mark(node.Children[i], show, touched);     // allocates nothing
    }

    static List<Component> Borrow() => spare.TryPop(out var list) ? list : [];

    static void Return(List<Component> list)
    {
        list.Clear();
        spare.Push(list);
    }

    // ---------------------------------------------------------------- leaving

    internal static void Remove(Node node)
    {
        if (!node.IsGone) leavingNodes.Add(node);
    }

    internal static void Remove(Component c)
    {
        if (!c.IsGone) leavingComponents.Add(c);
    }

    internal static void RemoveNow(Node node)
    {
        if (node.IsGone || node.IsLeaving) return;
        node.IsLeaving = true;
        var all = Borrow();
        Collect(node, all);
        foreach (var c in all) Sleep(c);
        foreach (var c in all) if (c.WasCreated && !c.IsGone) Make(c, Call.Destroyed);
        foreach (var c in all) Forget(c);
        node.Leave();
        covers.RemoveAll(static c => c.IsGone);
        held.RemoveAll(static n => n.IsGone);
        Return(all);
    }

    internal static void RemoveNow(Component c)
    {
        if (c.IsGone) return;
        Sleep(c);
        if (c.WasCreated) Make(c, Call.Destroyed);
        Forget(c);
        c.Node.Drop(c);
    }

    static void Collect(Node node, List<Component> all)
    {
        all.AddRange(node.Components);
        foreach (var child in node.Children) Collect(child, all);
    }

    static void Forget(Component c)
    {
        Routine.EndAll(c);
        c.IsGone = true;
        someGone = true;
    }

    static void RemoveLeaving()
    {
        for (int i = 0; i < leavingNodes.Count; i++) RemoveNow(leavingNodes[i]);
        for (int i = 0; i < leavingComponents.Count; i++) RemoveNow(leavingComponents[i]);
        leavingNodes.Clear();
        leavingComponents.Clear();
        if (!someGone) return;
        someGone = false;
        foreach (var list in (ReadOnlySpan<List<Component>>)[updates, lates, physics]) list.RemoveAll(static c => c.IsGone);
    }

    // ---------------------------------------------------------------- the top, and finding

    internal static void AddRoot(Node node, Scene scene)
    {
        node.Scene = scene;
        roots.Add(node);
    }

    internal static void DropRoot(Node node) => roots.Remove(node);

    /// <summary>The first shown node of a name, or at the end of a path "a/b/c" whose first step may lie anywhere.</summary>
    public static Node? Find(string path)
    {
        int slash = path.IndexOf('/');
        string first = slash < 0 ? path : path[..slash];
        foreach (var root in roots)
            if (Search(root, first, slash < 0 ? null : path[(slash + 1)..]) is { } found) return found;
        return null;
    }

    static Node? Search(Node node, string name, string? rest)
    {
        if (!node.IsShown) return null;
        if (node.Name == name)
        {
            var found = rest == null ? node : node.Find(rest);
            if (found is { IsShown: true }) return found;
        }
        foreach (var child in node.Children) if (Search(child, name, rest) is { } found) return found;
        return null;
    }

    /// <summary>The first shown node with a tag.</summary>
    public static Node? FindTag(string tag)
    {
        static Node? Search(Node node, string tag)
        {
            if (!node.IsShown) return null;
            if (node.Tag == tag) return node;
            for (int i = 0; i < node.Children.Count; i++)       // asked in every step, so nothing is allocated
                if (Search(node.Children[i], tag) is { } found) return found;
            return null;
        }
        foreach (var root in roots) if (Search(root, tag) is { } found) return found;
        return null;
    }

    /// <summary>The first component of a type on a shown node.</summary>
    public static T? FindAny<T>() where T : class
    {
        foreach (var root in roots) if (root.GetBelow<T>() is { } found) return found;
        return null;
    }

    /// <summary>Removes everything and sets all clocks back, for tests that share a process.</summary>
    public static void Reset()
    {
        while (roots.Count > 0) RemoveNow(roots[^1]);
        foreach (var list in (ReadOnlySpan<List<Component>>)[updates, lates, physics, fresh, leavingComponents]) list.Clear();
        covers.Clear();
        held.Clear();
        leavingNodes.Clear();
        (Cover, physicsDebt, someGone) = (null, 0, false);
        Routine.Reset();
        Delay.Reset();
        Tween.Reset();
        Mover.Reset();
        Effects.Reset();
        Scenes.Reset();
        Time.Reset();
        Input.Reset();
        Physics.Reset();
        Pointer.Reset();
        Messenger.Reset();
        Sound.Reset();
        Log.Reset();
    }
}
