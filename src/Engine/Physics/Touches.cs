using Jitter2.Dynamics;

namespace Engine;

/// <summary>Finds out who begins to touch whom, and tells them after all bodies have moved.</summary>
static class Touches
{
    static readonly List<(Collider A, Collider B)> begun = [];
    static readonly Comparison<(Collider A, Collider B)> byNumber = static (one, other) =>
        (one.A.Number, one.B.Number).CompareTo((other.A.Number, other.B.Number));
    static HashSet<(Collider A, Collider B)> before = [], now = [];     // triggers and what lies in them

    /// <summary>Called by the library in the middle of its step.</summary>
    public static void Begin(Arbiter contact)
    {
        var key = contact.Handle.Data.Key;
        if (Find(contact.Body1, key.Key1, key.Key2) is not { } a || Find(contact.Body2, key.Key1, key.Key2) is not { } b) return;
        var pair = a.Number < b.Number ? (a, b) : (b, a);
        if (!begun.Contains(pair)) begun.Add(pair);         // two bodies both report it
    }

    static Collider? Find(RigidBody body, ulong one, ulong other)
    {
        foreach (var shape in body.Shapes) if (shape.ShapeId == one || shape.ShapeId == other) return Simulation.ColliderOf(shape);
        return null;
    }

    public static void Step()
    {
        bool some = Simulation.Bodies.Count > 0 && Physics.HasTriggers();
        foreach (var body in Simulation.Bodies)
            foreach (var c in body.Colliders)
                if (some && c is { Place: >= 0, IsScrap: false }) LookInside(c, body);
        foreach (var pair in now) if (!before.Contains(pair)) begun.Add(pair);
        (before, now) = (now, before);
        now.Clear();
        begun.Sort(byNumber);               // the library reports them in another order each time
        for (int i = 0; i < begun.Count; i++)
        {
            Tell(begun[i].A, begun[i].B);
            Tell(begun[i].B, begun[i].A);
        }
        begun.Clear();
    }

    /// <summary>Triggers are overlaps of our own, so they also see nodes that were moved by writing their position.</summary>
    static void LookInside(Collider c, Body body)
    {
        var near = Physics.Within(c.Bounds);
        for (int i = 0; i < near.Count; i++)
        {
            var other = near[i];
            if (other == c || !c.Trigger && !other.Trigger || body.Colliders.Contains(other) || !Physics.Overlap(c, other)) continue;
            now.Add(c.Number < other.Number ? (c, other) : (other, c));
        }
    }

    static void Tell(Collider own, Collider other)
    {
        Tell(own.Node, own, other);
        if (own.Exists() && own.Body is { } body && body.Node != own.Node) Tell(body.Node, own, other);
    }

    static void Tell(Node node, Collider own, Collider other)
    {
        for (int i = 0; i < node.Components.Count; i++)
        {
            if (!own.Exists() || !other.Exists()) return;
            if (node.Components[i] is not ITouched hears || !node.Components[i].IsActive) continue;
            try { hears.Touched(own, other); }
            catch (Exception e) { Log.Fault($"{hears.GetType().Name}.Touched on {node}", e); }
        }
    }

    public static void Reset()
    {
        begun.Clear();
        before.Clear();
        now.Clear();
    }
}
