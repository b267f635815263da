using System.Numerics;

namespace Engine;

/// <summary>
/// Replaces the model beside it, and whatever is fastened to that, by its pieces, a model with one part for each piece. They fly from
/// where it was hit, fall, and vanish after a while. Queries pass them.
/// </summary>
public sealed class Breakable : Component, IChecked
{
    public string Pieces = "";          // empty: the model's name with ".pieces" behind
    public float Force = 700;           // on a piece right where it was hit; the others get less
    public float Seconds = 4;

    readonly List<Collider> colliders = [];         // that it has switched off
    readonly List<Mesh> meshes = [];

    /// <summary>Its pieces are about; the model is hidden.</summary>
    public bool IsBroken { get; private set; }

    string Model => Pieces != "" ? Pieces : Get<Mesh>()?.Model + ".pieces";

    bool IChecked.IsVital => false;
    string? IChecked.Fault => Resources.Load<MeshData>(Model) == null ? $"there is no model {Model}" : null;

    protected internal override void Created() => Debris.Prepare(Model);

    /// <summary>Breaks it once: hides the models and switches off the colliders here and below, and lets the pieces fly.</summary>
    /// <param name="point">Where it was hit, in the world.</param>
    /// <param name="push">Velocity that all pieces share, say of what hit them.</param>
    public void Break(Vector3 point, Vector3 push = default)
    {
        if (IsBroken || !IsActive) return;
        IsBroken = true;
        Node.GetAll(meshes);
        meshes.RemoveAll(m => !m.On);
        foreach (var m in meshes) m.On = false;
        Node.GetAll(colliders);
        colliders.RemoveAll(c => !c.On);
        foreach (var c in colliders) c.On = false;
        if (Debris.Take(Model) is { } debris) debris.Fly(Node, Get<Mesh>(), point, push, Force, Seconds);
        else Log.Once($"{Node} has no pieces {Model}.");
    }

    /// <summary>Makes it whole again; pieces that still lie about stay their time.</summary>
    public void Mend()
    {
        if (!IsBroken) return;
        IsBroken = false;
        foreach (var m in meshes) m.On = true;
        foreach (var c in colliders) c.On = true;
        meshes.Clear();
        colliders.Clear();
    }
}

/// <summary>The pieces of one broken thing. Sets that have vanished are used again.</summary>
sealed class Debris : Component
{
    const float Shrink = .35f;          // seconds at the end in which the pieces get smaller
    const float Width = 3;              // so far from the hit, a piece gets half of the force

    static readonly Dictionary<string, Stack<Debris>> spare = [];
    static Random random = new(1);

    readonly List<(Body Body, Vector3 At, Vector3 Middle)> pieces = [];
    string model = "";
    float left;

    /// <summary>Makes a set beforehand, so that the first break costs no more than the others.</summary>
    public static void Prepare(string model)
    {
        if (spare.TryGetValue(model, out var sets) && sets.Count > 0) return;
        if (Make(model) is { } made) made.Rest();
    }

    public static Debris? Take(string model) => spare.TryGetValue(model, out var sets) && sets.TryPop(out var set) ? set : Make(model);

    static Debris? Make(string model)
    {
        if (Resources.Load<MeshData>(model) is not { Parts.Length: > 0 } data) return null;
        var node = new Node(model);
        var mesh = node.Add(new Mesh { Model = model });
        var made = node.Add<Debris>();
        made.model = model;
        for (int i = 0; i < data.Parts.Length; i++)
        {
            var (part, piece) = (data.Parts[i], ((Mesh)mesh).Parts[i]);
            var (middle, size) = ((part.Low + part.High) / 2, part.High - part.Low);
            piece.Add(new BoxCollider { Centre = middle, Size = size, IsScrap = true });
            var body = piece.Add<Body>();
            (body.Kinematic, body.Group, body.Mass) = (true, typeof(Debris), 1);
            made.pieces.Add((body, part.At, middle));
        }
        return made;
    }

    void Rest()
    {
        Node.Shown = false;
        if (!spare.TryGetValue(model, out var sets)) spare[model] = sets = new();
        sets.Push(this);
    }

    public void Fly(Node from, Mesh? whole, Vector3 point, Vector3 push, float force, float seconds)
    {
        (Node.LocalPosition, Node.LocalRotation, Node.LocalScale) = (from.Position, from.Rotation, from.WorldScale);
        if (whole != null && Get<Mesh>() is { } mesh) (mesh.Paint, mesh.Material) = (whole.Paint, whole.Material);
        foreach (var (body, at, _) in pieces)
            (body.Node.LocalPosition, body.Node.LocalRotation, body.Node.LocalScale) = (at, Quaternion.Identity, Vector3.One);
        Node.Shown = true;
        Node.Jump();
        left = seconds;
        foreach (var (body, _, middle) in pieces)
        {
            var way = body.Node.ToWorldPoint(middle) - point;
            float far = way.Length(), share = Width / (Width + far);
            var spread = new Vector3(random.NextSingle() - .5f, random.NextSingle() * .7f, random.NextSingle() - .5f);
            body.Kinematic = false;
            body.Velocity = push;
            body.Spin = new Vector3(random.NextSingle() - .5f, random.NextSingle() - .5f, random.NextSingle() - .5f) * 16;
            body.AddForce((way / MathF.Max(far, .1f) + spread) * force * share);
        }
    }

    protected internal override void Update()
    {
        left -= Time.Delta;
        if (left > Shrink) return;
        foreach (var (body, _, _) in pieces)
        {
            body.Kinematic = true;
            body.Node.LocalScale = new(MathF.Max(left / Shrink, 0));
        }
        if (left <= 0) Rest();
    }

    protected internal override void Destroyed() => spare.Remove(model);        // the others go with the same scene

    internal static void Reset()
    {
        spare.Clear();
        random = new(1);
    }
}
