using System.Runtime.InteropServices;

namespace Models;

/// <summary>A ball joint. Its part turns about it; At is its place in the parent (-1: the toy itself).</summary>
public sealed record Joint(string Name, int Parent, Vector3 At);

/// <summary>
/// A finished toy: a solid, or several of them on ball joints, which still are one mesh and one draw. A part is modelled
/// around its joint, in the attitude of rest. Toys stand on y = 0 and look towards +Z.
/// </summary>
public sealed class Toy
{
    const int MostJoints = 32;
    const string EyesOf = "eyes-";

    readonly Dictionary<string, int> numbers = [];
    readonly Dictionary<int, int> looks = [];           // pairs of eyes in each part

    public List<Joint> Joints { get; } = [];
    public Solid Body { get; } = new();

    /// <summary>Round spots that may touch the floor: joint, place in its part, radius.</summary>
    public List<(int Joint, Vector3 At, float Radius)> Spots { get; } = [];

    public static implicit operator Toy(Solid solid)
    {
        var toy = new Toy();
        toy.Body.Add(solid.Each((ref q) => q.Part = 0));
        return toy;
    }

    public bool Has(string joint) => numbers.ContainsKey(joint);
    public int Number(string joint) => numbers[joint];
    public Joint this[string joint] => Joints[numbers[joint]];

    /// <summary>Adds a part that hangs at a place of its parent; "" is the toy itself.</summary>
    public Toy Part(string name, string parent, Vector3 at, params ReadOnlySpan<Solid> solids)
    {
        numbers.Add(name, Joints.Count);
        Joints.Add(new(name, parent == "" ? -1 : numbers[parent], at));
        return On(name, solids);
    }

    /// <summary>Adds solids to a part.</summary>
    public Toy On(string joint, params ReadOnlySpan<Solid> solids)
    {
        byte number = (byte)numbers[joint];
        foreach (var s in solids)
        {
            Body.Add(s.Each((ref q) => q.Part = (byte)(q.Part & Solid.Eye | number)));
            looks[number] = looks.GetValueOrDefault(number) + s.Looks;
        }
        return this;
    }

    /// <summary>Adds solids that belong to a piece of its clothes.</summary>
    public Toy Wears(int piece, string joint, params ReadOnlySpan<Solid> solids)
    {
        foreach (var s in solids) s.Piece(piece);
        return On(joint, solids);
    }

    public Toy Rests(string joint, float radius, params ReadOnlySpan<Vector3> spots)
    {
        foreach (var p in spots) Spots.Add((numbers[joint], p, radius));
        return this;
    }

    /// <summary>The eyes of a part hang on a joint of their own between them, "eyes-" and its name, so that they can be closed. A crowd in one part stares on.</summary>
    public Toy FreeEyes()
    {
        var corners = CollectionsMarshal.AsSpan(Body.Corners);
        for (int i = 0, count = Joints.Count; i < count; i++)
        {
            if (looks.GetValueOrDefault(i) != 1 || Joints.Count == MostJoints) continue;
            var (low, high) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
            foreach (ref var q in corners) if (q.Part == (Solid.Eye | i)) (low, high) = (Vector3.Min(low, q.At), Vector3.Max(high, q.At));
            if (low.X > high.X) continue;
            var (middle, part) = ((low + high) / 2, (byte)Joints.Count);
            Part(EyesOf + Joints[i].Name, Joints[i].Name, middle);
            foreach (ref var q in corners) if (q.Part == (Solid.Eye | i)) (q.Part, q.At) = (part, q.At - middle);
        }
        foreach (ref var q in corners) q.Part = (byte)(q.Part & ~Solid.Eye);
        return this;
    }

    /// <summary>Whether a part is a pair of eyes that can be closed.</summary>
    internal bool IsEyes(int part) => part < Joints.Count && Joints[part].Name.StartsWith(EyesOf, StringComparison.Ordinal);

    /// <summary>The whole toy in another size.</summary>
    public Toy Grow(float size)
    {
        for (int i = 0; i < Joints.Count; i++) Joints[i] = Joints[i] with { At = Joints[i].At * size };
        for (int i = 0; i < Spots.Count; i++) Spots[i] = (Spots[i].Joint, Spots[i].At * size, Spots[i].Radius * size);
        Body.Size(size);
        return this;
    }

    /// <summary>One matrix a joint, from the part's own space to the toy's.</summary>
    public Matrix4x4[] Place(Pose pose)
    {
        var places = new Matrix4x4[Joints.Count];
        for (int i = 0; i < places.Length; i++)
        {
            var j = Joints[i];
            var (turn, shift, size) = pose[j.Name];
            places[i] = Matrix4x4.CreateScale(size) * Matrix4x4.CreateFromQuaternion(turn) * Matrix4x4.CreateTranslation(j.At + shift);
            if (j.Parent >= 0) places[i] *= places[j.Parent];
        }
        return places;
    }

    /// <summary>The posed toy as one plain solid.</summary>
    public Solid Posed(Pose? pose = null)
    {
        if (Joints.Count == 0) return Body.Copy();
        var places = Place(pose ?? new Pose());
        return Body.Copy().Each((ref q) =>
        {
            q.At = Vector3.Transform(q.At, places[q.Part & ~Solid.Eye]);
            q.Normal = Vector3.Normalize(Vector3.TransformNormal(q.Normal, places[q.Part & ~Solid.Eye]));
        });
    }
}

/// <summary>How the joints of a toy are turned at one moment. What is not named stays at rest.</summary>
public sealed class Pose
{
    readonly Dictionary<string, (Quaternion Turn, Vector3 Shift, Vector3 Size)> joints = [];

    public (Quaternion Turn, Vector3 Shift, Vector3 Size) this[string joint] =>
        joints.TryGetValue(joint, out var p) ? p : (Quaternion.Identity, Vector3.Zero, Vector3.One);

    public Pose Turn(string joint, Quaternion turn)
    {
        joints[joint] = this[joint] with { Turn = turn };
        return this;
    }

    /// <summary>Degrees.</summary>
    public Pose Turn(string joint, float yaw, float pitch = 0, float roll = 0) => Turn(joint, Angle(yaw, pitch, roll));

    public Pose Shift(string joint, float x, float y, float z)
    {
        joints[joint] = this[joint] with { Shift = new(x, y, z) };
        return this;
    }

    public Pose Size(string joint, float all) => Size(joint, all, all, all);

    public Pose Size(string joint, float x, float y, float z)
    {
        joints[joint] = this[joint] with { Size = new(x, y, z) };
        return this;
    }

    internal static Quaternion Angle(float yaw, float pitch, float roll) =>
        Quaternion.CreateFromYawPitchRoll(yaw * Angles.Degree, pitch * Angles.Degree, roll * Angles.Degree);
}
