using System.Numerics;

namespace Engine;

/// <summary>A moving part of a figure that falls by itself.</summary>
[Entry]
public sealed class Bone
{
    public string Part = "";            // of the mesh
    public int Index;                   // the body part that it belongs to
    public float Swing;                 // how far it turns away from its rest, in degrees; 0: as its place in the figure suggests

    internal Node Node = null!;
    internal Bone? Parent;
    internal Vector3 Axis;              // from its joint to its middle, at rest
    internal Vector3 Low, High;
    internal Body? Body;
    internal (Vector3 At, Quaternion Turn) Fallen, Written, Goal;
}

/// <summary>
/// Lets the figure of the mesh beside it go limp: its parts become bodies on joints, pushed where it was hit. It lies there, or
/// gives itself back to its clips, whatever they have done in the meantime.
/// </summary>
public sealed class Ragdoll : Component
{
    const float BlendTime = .4f, LongestFall = 3;
    const float Topple = 5;                         // of the force on what was hit
    const float Faint = 40;
    const float Calm = 1;                           // units a second
    const float Step = .3f;                         // lower or higher than that, it lies on other ground than it stood on
    const float Neck = 25, Leg = 30, Arm = 85;      // degrees: stiff enough to topple like a toy instead of crumpling

    enum State { Off, Falling, Lying, Returning }

    /// <summary>Empty: every part that reaches beyond the one it hangs on, numbered as in the model.</summary>
    public List<Bone> Bones = [];
    public float Mass = 4;
    public float GetsUpAfter;           // seconds of lying; 0: never

    /// <summary>It has been hit and begins to fall.</summary>
    public Action? OnHit { get; set; }
    /// <summary>It has had its rest and begins to follow its clips again; they may choose how to get up.</summary>
    public Action? OnReturn { get; set; }
    /// <summary>The last event: it lies still for good, or its clips have it back.</summary>
    public Action? OnEnd { get; set; }

    State state;
    bool stays;
    float since;

    /// <summary>The whole figure is limp; no clip has a share in its pose.</summary>
    public bool IsFull => state is State.Falling or State.Lying;

    /// <summary>The body part that a collider belongs to; none when it is not of this figure.</summary>
    public int? PartOf(Collider collider)
    {
        Prepare();
        return Bones.FindLast(b => collider.Node.IsBelow(b.Node))?.Index;       // parents come first, so the last is the nearest
    }

    /// <summary>Makes it fall. The force pushes the parts that were hit, at a point or in their middle; without one it faints backwards.</summary>
    public void Fall(ReadOnlySpan<int> parts, Vector3? force = null, Vector3? point = null, bool staysDown = false)
    {
        Prepare();
        if (Bones.Count == 0) return;
        if (!IsFull) GoLimp();
        (state, stays, since) = (State.Falling, staysDown, 0);
        Push(parts, force is { } push && push != Vector3.Zero ? push : Node.Forward * Faint, point);
        OnHit?.Invoke();
    }

    /// <summary>Pushes what was hit, and tips the whole figure over: the higher a part, the more it goes along.</summary>
    void Push(ReadOnlySpan<int> parts, Vector3 force, Vector3? point)
    {
        var (low, high) = (float.MaxValue, float.MinValue);
        foreach (var bone in Bones) (low, high) = (MathF.Min(low, bone.Node.Position.Y), MathF.Max(high, bone.Node.Position.Y));
        foreach (var bone in Bones)
        {
            var body = bone.Body!;
            body.AddForce(force * (body.Mass * Topple * (bone.Node.Position.Y - low) / MathF.Max(high - low, .1f)));
            if (!parts.Contains(bone.Index)) continue;
            body.AddForce(force * body.Mass);
            if (point is { } at) body.AddTorque(Vector3.Cross(at - bone.Node.ToWorldPoint((bone.Low + bone.High) / 2), force * body.Mass));
        }
    }

    /// <summary>Begins to give the figure back to its clips.</summary>
    public void Return()
    {
        if (!IsFull) return;
        StandBeside();
        foreach (var bone in Bones)
        {
            (bone.Body!.Kinematic, bone.Body.IsHeld) = (true, false);
            bone.Fallen = bone.Written = (bone.Node.LocalPosition, bone.Node.LocalRotation);
        }
        (state, since) = (State.Returning, 0);
        var lies = Bones[0].Node.Position;
        OnReturn?.Invoke();     // a clip that begins there poses the figure at once
        BeginWhereItLies(lies);
        Blend(0);
    }

    /// <summary>A clip may begin beside the figure's own node. The node gives way, so that nothing slides.</summary>
    void BeginWhereItLies(Vector3 at)
    {
        var (hips, node) = (Bones[0], Bones[0].Node);
        var goal = node.LocalPosition;
        Node.Position += (at - node.Position) with { Y = 0 };
        node.Position = at;
        (hips.Fallen.At, node.LocalPosition) = (node.LocalPosition, goal);
    }

    protected internal override void Created() => Simulation.WarmUp();

    protected internal override void LateUpdate()
    {
        if (state == State.Off) return;
        since += Time.Delta;
        switch (state)
        {
            case State.Falling when since > LongestFall || since > .5f && IsCalm():
                (state, since) = (State.Lying, 0);
                if (stays || GetsUpAfter <= 0) OnEnd?.Invoke();
                break;
            case State.Lying when !stays && GetsUpAfter > 0 && since >= GetsUpAfter:
                Return();
                break;
            case State.Returning:
                Blend(Math.Clamp(since / BlendTime, 0, 1));
                if (since < BlendTime) break;
                state = State.Off;
                OnEnd?.Invoke();
                break;
        }
    }

    bool IsCalm()
    {
        foreach (var bone in Bones) if (!bone.Body!.IsResting && bone.Body.Velocity.Length() > Calm) return false;
        return true;
    }

    // ---------------------------------------------------------------- the figure

    void Prepare()
    {
        if (Get<Mesh>() is not { Data: { } data } mesh || Bones.Count > 0 && Bones[0].Node != null) return;
        if (Bones.Count == 0)
            for (int i = 0; i < data.Parts.Length; i++)
                if (Reaches(data.Parts, i)) Bones.Add(new() { Part = data.Parts[i].Name, Index = i });
        Bones.RemoveAll(b => !Array.Exists(data.Parts, p => p.Name == b.Part));
        Bones.Sort((a, b) => Number(data, a) - Number(data, b));
        foreach (var bone in Bones)
        {
            int i = Number(data, bone);
            (bone.Node, bone.Low, bone.High) = (mesh.Parts[i], data.Parts[i].Low, data.Parts[i].High);
            for (int up = data.Parts[i].Parent; up >= 0 && bone.Parent == null; up = data.Parts[up].Parent)
                bone.Parent = Bones.Find(b => b.Part == data.Parts[up].Name);
            var middle = (bone.Low + bone.High) / 2;
            bone.Axis = middle.LengthSquared() > 1e-4f ? Vector3.Normalize(middle) : Vector3.UnitY;
            if (bone.Swing == 0) bone.Swing = bone.Axis.Y > 0 ? Neck : IsLeg(bone) ? Leg : Arm;
        }
    }

    /// <summary>Legs hang from the first part, arms from another.</summary>
    static bool IsLeg(Bone bone) => bone.Parent == null || bone.Axis.Y <= 0 && IsLeg(bone.Parent);

    static int Number(MeshData data, Bone bone) => Array.FindIndex(data.Parts, p => p.Name == bone.Part);

    /// <summary>Eyes, jaws and buttons stay inside the part that carries them and do not fall by themselves.</summary>
    static bool Reaches(MeshPart[] parts, int i)
    {
        var p = parts[i];
        if (p.High == p.Low) return false;
        if (p.Parent < 0 || Array.Exists(parts, q => q.Parent == i)) return true;
        var (above, middle) = (parts[p.Parent], p.At + (p.Low + p.High) / 2);
        return Vector3.Clamp(middle, above.Low, above.High) != middle;
    }

    void GoLimp()
    {
        float all = 0;
        foreach (var bone in Bones) all += Volume(bone);
        foreach (var bone in Bones)
        {
            if (bone.Body == null) Embody(bone);
            var body = bone.Body!;
            bone.Goal = (bone.Node.LocalPosition, bone.Node.LocalRotation);
            (body.Kinematic, body.IsHeld, body.Group, body.Mass) = (false, true, this, MathF.Max(Mass * Volume(bone) / all, Mass * .02f));
            if (bone.Parent != null) Simulation.Join(new(bone.Parent.Body!, body, bone.Axis, bone.Swing));
        }
        PassNeighbours();
    }

    /// <summary>What touches when the figure goes limp, such as an arm and its shoulder, can't push itself apart. All else can meet.</summary>
    void PassNeighbours()
    {
        for (int i = 0; i < Bones.Count; i++)
        {
            ulong passes = 0;
            for (int j = 0; j < Bones.Count; j++) if (Touch(Bones[i].Node.Get<Collider>(), Bones[j].Node.Get<Collider>())) passes |= 1ul << j;
            (Bones[i].Body!.InGroup, Bones[i].Body!.Passes) = (1ul << i, passes);
        }

        static bool Touch(Collider? a, Collider? b)
        {
            if (a == null || b == null) return true;
            var (one, other) = (a.Bounds, b.Bounds);
            return Vector3.Max(one.Low, other.Low) is var low && Vector3.Min(one.High, other.High) is var high && Vector3.Min(low, high) == low;
        }
    }

    static float Volume(Bone bone)
    {
        var size = bone.High - bone.Low;
        return size.X * size.Y * size.Z;
    }

    static void Embody(Bone bone)
    {
        var colliders = bone.Node.GetAll<Collider>(hidden: true);
        if (!colliders.Exists(c => c is { Trigger: false, IsHollow: false }))
        {
            var box = bone.Node.Add<BoxCollider>();
            (box.Centre, box.Size) = ((bone.Low + bone.High) / 2, (bone.High - bone.Low) * .95f);
        }
        bone.Body = bone.Node.GetOrAdd<Body>();
        (bone.Body.MaxSpin, bone.Body.Bounce, bone.Body.Friction) = (12, 0, .8f);
    }

    /// <summary>Moves the figure's own node to where its body lies, so that it does not slide home while it gets up.</summary>
    void StandBeside()
    {
        var hips = Bones[0].Node;
        var (at, turn) = (hips.Position, hips.Rotation);
        var up = hips.Up with { Y = 0 };
        // a fall backwards leaves the head far from the player, one forwards near to him
        if (up.Length() > .5f) Node.Rotation = Angles.Look(hips.Forward.Y > 0 ? -up : up);
        float floor = float.MaxValue;
        foreach (var bone in Bones) foreach (var collider in bone.Body!.Colliders) floor = MathF.Min(floor, collider.Bounds.Low.Y);
        Node.Position = new(at.X, MathF.Abs(floor - Node.Position.Y) > Step ? floor : Node.Position.Y, at.Z);
        (hips.Rotation, hips.Position) = (turn, at);
    }

    void Blend(float share)
    {
        share = share * share * (3 - 2 * share);
        foreach (var bone in Bones)
        {
            var (at, turn) = (bone.Node.LocalPosition, bone.Node.LocalRotation);
            if (at != bone.Written.At) bone.Goal.At = at;           // a clip has been here
            if (turn != bone.Written.Turn) bone.Goal.Turn = turn;
            bone.Node.LocalPosition = Vector3.Lerp(bone.Fallen.At, bone.Goal.At, share);
            bone.Node.LocalRotation = Quaternion.Slerp(bone.Fallen.Turn, bone.Goal.Turn, share);
            bone.Written = (bone.Node.LocalPosition, bone.Node.LocalRotation);
        }
    }
}
