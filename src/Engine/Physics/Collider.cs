using System.Numerics;
using Jitter2.Dynamics;

namespace Engine;

/// <summary>
/// Something that can be hit. It stands wherever its node stands at that moment, in the size that the node and all nodes
/// above give it. Its own switch and its node decide whether queries see it, at once.
/// </summary>
public abstract class Collider : Component
{
    /// <summary>Passed through: whoever touches it is only told.</summary>
    public bool Trigger;
    public Vector3 Centre;

    internal const int Reshaped = -1;   // in place of the fixture's moves: its size is another one

    static int last;
    internal readonly int Number = Interlocked.Increment(ref last);
    internal int Place = -1;            // in the list of those that can be hit
    internal Solid Solid;               // where it stood when somebody asked last
    internal bool IsScrap = false;      // only bodies meet it, never a query
    internal Body? Carrier;             // the body that it gives its shape to at the moment
    internal RigidBody? Fixture;        // what bodies rest on, when none carries it
    internal int FixtureMoves, NearAt;  // the node's moves when the fixture was put there; the last physics step that had a body beside it
    internal int Moves = -1;            // of its node by then
    Vector3 centre, size;               // as they were then

    /// <summary>The box around it in the world, also while it is switched off.</summary>
    public Bounds Bounds
    {
        get
        {
            Refresh();
            return Solid.Bounds();
        }
    }

    /// <summary>The body that carries it: the nearest one here or above.</summary>
    public Body? Body => Node.GetAbove<Body>();

    /// <summary>All numbers that its shape is made of, besides the centre.</summary>
    private protected abstract Vector3 Form { get; }
    private protected abstract Solid Shape(in Matrix4x4 toWorld);

    /// <summary>Only rays can hit it.</summary>
    internal virtual bool IsHollow => false;

    /// <summary>Bodies can lie on it, or it can shape one.</summary>
    internal bool CanRest => Place >= 0 && !Trigger && !IsHollow;

    protected internal override void Created()
    {
        if (Body is { } body) body.HasAllColliders = false;
    }

    protected internal override void Destroyed() => Simulation.Forget(this);

    protected internal override void Enabled() => Physics.Add(this);
    protected internal override void Disabled() => Physics.Drop(this);

    /// <summary>Follows the node and the layout's numbers.</summary>
    internal void Refresh()
    {
        var form = Form;
        if (Moves == Node.Moves && centre == Centre && size == form) return;
        if (centre != Centre || size != form) FixtureMoves = Reshaped;
        Solid = Shape(Node.ToWorld);
        (Moves, centre, size) = (Node.Moves, Centre, form);
        if (Place >= 0) Physics.Store(this);
    }

    /// <summary>Where a ray enters; it does not when it starts inside.</summary>
    internal virtual bool Ray(Vector3 from, Vector3 direction, float length, out float distance, out Vector3 normal) =>
        Solid.Ray(from, direction, length, out distance, out normal);

    private protected static Vector3 Axis(in Matrix4x4 m, int row) => row switch
    {
        0 => new(m.M11, m.M12, m.M13),
        1 => new(m.M21, m.M22, m.M23),
        _ => new(m.M31, m.M32, m.M33),
    };
}

/// <summary>A box.</summary>
public sealed class BoxCollider : Collider
{
    const float Thinnest = .002f;       // a flat one can still be hit

    public Vector3 Size = Vector3.One;

    private protected override Vector3 Form => Size;

    private protected override Solid Shape(in Matrix4x4 m)
    {
        var half = Vector3.Max(Vector3.Abs(Size), new Vector3(Thinnest)) / 2;
        return new() { Centre = Vector3.Transform(Centre, m), X = Axis(m, 0) * half.X, Y = Axis(m, 1) * half.Y, Z = Axis(m, 2) * half.Z };
    }
}

/// <summary>A ball; it stays round, as wide as the node's largest scale makes it.</summary>
public sealed class SphereCollider : Collider
{
    public float Radius = .5f;

    private protected override Vector3 Form => new(Radius);

    private protected override Solid Shape(in Matrix4x4 m)
    {
        float scale = MathF.Max(Axis(m, 0).Length(), MathF.Max(Axis(m, 1).Length(), Axis(m, 2).Length()));
        return new() { Centre = Vector3.Transform(Centre, m), Radius = Radius * scale };
    }
}

/// <summary>An upright capsule; its height counts from end to end, round ends included.</summary>
public sealed class CapsuleCollider : Collider
{
    public float Radius = .5f, Height = 2;

    private protected override Vector3 Form => new(Radius, Height, 0);

    private protected override Solid Shape(in Matrix4x4 m)
    {
        var up = Axis(m, 1);
        float tall = up.Length(), radius = Radius * MathF.Max(Axis(m, 0).Length(), Axis(m, 2).Length());
        var half = tall == 0 ? default : up / tall * MathF.Max(Height * tall / 2 - radius, 0);
        return new() { Centre = Vector3.Transform(Centre, m), Y = half, Radius = radius };
    }
}
