using System.Runtime.InteropServices;

namespace Models;

/// <summary>One corner of a triangle while a model is in the making.</summary>
public struct Corner
{
    public Vector3 At, Normal;
    public Vector2 Grain;               // metres: x runs along the grain
    public Vector3 Colour;              // sRGB
    public float Roughness;
    public Surface Surface;
    public byte Part, Tint, Sway;       // see MeshVertex
    public Vector4 Light;               // baked: light that arrives by detours, and openness to the sky
}

/// <summary>
/// A heap of triangles and the edits that every toy is made with. Metres, right-handed: y is up and +Z looks at the player.
/// An edit changes the solid and returns it, so that calls chain.
/// </summary>
public sealed partial class Solid
{
    public delegate void Edit(ref Corner corner);

    /// <summary>Three for each triangle, counter-clockwise seen from outside.</summary>
    public List<Corner> Corners { get; private set; } = [];

    public int Triangles => Corners.Count / 3;

    public static Vector3 P(float x, float y, float z) => new(x, y, z);

    /// <summary>Pairs of eyes in it that can be closed.</summary>
    public int Looks { get; private set; }

    public Solid Copy() => new() { Corners = [.. Corners], Looks = Looks };

    public Solid Add(params ReadOnlySpan<Solid> others)
    {
        foreach (var other in others)
        {
            Corners.AddRange(other.Corners);
            Looks += other.Looks;
        }
        return this;
    }

    public Solid Each(Edit edit)
    {
        foreach (ref var corner in CollectionsMarshal.AsSpan(Corners)) edit(ref corner);
        return this;
    }

    // ---------------------------------------------------------------- surface

    public Solid Paint(string colour, Surface surface = Surface.Paint, float roughness = .35f)
    {
        var c = Parse(colour);
        return Each((ref q) => (q.Colour, q.Surface, q.Roughness) = (c, surface, roughness));
    }

    public Solid Wood(string colour, float roughness = .35f) => Paint(colour, Surface.Wood, roughness);
    public Solid Metal(string colour, float roughness = .35f) => Paint(colour, Surface.Metal, roughness);
    public Solid Gloss(string colour, float roughness = .35f) => Paint(colour, Surface.Rubber, roughness);
    public Solid Glow(string colour) => Paint(colour, Surface.Glow);

    /// <summary>Cloth, leaves, snow. The weave is the size of its threads: .35 across a field, 1.1 close to the eye.</summary>
    public Solid Felt(string colour, float weave = .35f) => Paint(colour, Surface.Felt, weave);

    /// <summary>
    /// Recolours whole triangles by their middle: stripes, bands and chequers without any texture. Tinted ones are painted as others are.
    /// </summary>
    public Solid Where(Func<Vector3, bool> chosen, string colour, Surface? surface = null, bool tinted = false)
    {
        var c = Parse(colour);
        var corners = CollectionsMarshal.AsSpan(Corners);
        for (int i = 0; i < corners.Length; i += 3)
        {
            if (!chosen((corners[i].At + corners[i + 1].At + corners[i + 2].At) / 3)) continue;
            foreach (ref var q in corners.Slice(i, 3)) (q.Colour, q.Surface, q.Tint) = (c, surface
                ?? q.Surface, (byte)(tinted ? 1 : q.Tint));
        }
        return this;
    }

    /// <summary>Leaves only the triangles whose middle is chosen.</summary>
    public Solid Keep(Func<Vector3, bool> chosen)
    {
        Corners = [.. Corners.Chunk(3).Where(t => chosen((t[0].At + t[1].At + t[2].At) / 3)).SelectMany(t => t)];
        return this;
    }

    internal void KeepPiece(int piece) => Corners = [.. Corners.Chunk(3).Where(t => t[0].Tint == piece).SelectMany(t => t)];

    /// <summary>These surfaces take the colour that a toy gets where it stands; their own one is what it has without.</summary>
    public Solid Tinted() => Each((ref q) => q.Tint = 1);

    /// <summary>It belongs to this piece of a figure's clothes, which can be a model of its own (see Model.Piece).</summary>
    public Solid Piece(int piece) => Each((ref q) => q.Tint = (byte)piece);

    /// <summary>It is a pair of eyes, and the game can close it if its part has no other one.</summary>
    public Solid Blinks()
    {
        Looks = 1;
        return Each(static (ref q) => q.Part |= Eye);
    }

    internal const byte Eye = 128;              // beside the number of the part that it hangs on

    /// <summary>How far the wind moves it, from 0 to about 25 cm.</summary>
    public Solid Sways(Func<Vector3, float> metres) => Each((ref q) => q.Sway = (byte)Math.Clamp(metres(q.At) * 1000, 0, 255));

    // ---------------------------------------------------------------- place and shape

    public Solid Move(Vector3 by) => Each((ref q) => q.At += by);
    public Solid Move(float x, float y, float z) => Move(new Vector3(x, y, z));

    /// <summary>Turns about the origin, in degrees: roll first, then pitch, then yaw.</summary>
    public Solid Turn(float yaw, float pitch = 0, float roll = 0)
    {
        var turn = Quaternion.CreateFromYawPitchRoll(yaw * Angles.Degree, pitch * Angles.Degree, roll * Angles.Degree);
        return Each((ref q) => (q.At, q.Normal) = (Vector3.Transform(q.At, turn), Vector3.Transform(q.Normal, turn)));
    }

    public Solid Size(float all) => Size(all, all, all);

    public Solid Size(float x, float y, float z)
    {
        var size = new Vector3(x, y, z);
        Each((ref q) => (q.At, q.Normal) = (q.At * size, Vector3.Normalize(q.Normal / size)));
        return x * y * z < 0 ? Reverse() : this;
    }

    /// <summary>Adds its own picture in the mirror: the left side from the right one.</summary>
    public Solid Mirror() => Add(Copy().Size(-1, 1, 1));

    public Solid Repeat(int times, Func<Solid, int, Solid> place)
    {
        var one = Copy();
        Corners.Clear();
        for (int i = 0; i < times; i++) Add(place(one.Copy(), i));
        return this;
    }

    /// <summary>Bends a flat part that lies on the XY plane around an upright cylinder: labels, emblems, awnings.</summary>
    public Solid Wrap(float radius) => Each((ref q) =>
    {
        float angle = q.At.X / radius, r = radius + q.At.Z;
        q.At = new(r * MathF.Sin(angle), q.At.Y, r * MathF.Cos(angle));
        q.Normal = Vector3.Transform(q.Normal, Quaternion.CreateFromAxisAngle(Vector3.UnitY, angle));
    });

    /// <summary>Sends every point somewhere else and finds the normals anew.</summary>
    public Solid Bend(Func<Vector3, Vector3> to) => Each((ref q) => q.At = to(q.At)).Smooth();

    /// <summary>A shell around it that is turned inside out: seen from anywhere it is an outline.</summary>
    public Solid Halo(float thickness, string colour) => Copy().Each((ref q) => q.At += q.Normal * thickness).Flip().Glow(colour);

    /// <summary>Turns it inside out.</summary>
    public Solid Flip() => Reverse().Each((ref q) => q.Normal = -q.Normal);

    Solid Reverse()
    {
        for (int i = 0; i < Corners.Count; i += 3) (Corners[i + 1], Corners[i + 2]) = (Corners[i + 2], Corners[i + 1]);
        return this;
    }

    public (Vector3 Low, Vector3 High) Bounds()
    {
        var (low, high) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        foreach (ref var q in CollectionsMarshal.AsSpan(Corners)) (low, high) = (Vector3.Min(low, q.At), Vector3.Max(high, q.At));
        return (low, high);
    }

    static Vector3 Parse(string colour)
    {
        var c = Color.Parse(colour);
        return new(c.R, c.G, c.B);
    }
}
