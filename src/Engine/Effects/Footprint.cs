using System.Numerics;

namespace Engine;

/// <summary>A soft dark spot where a model stands, whether the sun shines there or not; none while it is in the air.</summary>
public sealed class Footprint : Component
{
    const float Foot = .15f, Least = .3f;           // share of a model's height, and units of it, that count as its foot
    const float Above = 12, Reach = 1;              // posts may end so far below the ground; who leaves it loses the spot over one unit
    const float Under = .5f, Over = .07f;           // what things fall on lies up to so far beside the ground that is seen; the spot lies over that
    const float Around = 1.5f;                      // wider than the foot
    const float Moved = .02f;

    static readonly Dictionary<string, (Vector3 Middle, Vector2 Size)> feet = [];
    static readonly Color dark = new(0, 0, 0, .8f);
    static readonly int below = Layers.Mask("Ground");

    Mesh? mesh;
    LooseParts? parts;
    Mark spot = null!;
    Vector3 foot, seenAt = new(float.NaN);

    protected internal override void Created()
    {
        (mesh, parts) = (Get<Mesh>(), Get<LooseParts>());
        if (mesh?.Data is not { } data) return;
        if (!feet.TryGetValue(mesh.Model, out var found)) feet[mesh.Model] = found = FootOf(data);
        foot = found.Middle;
        spot = (Mark)new Node("footprint", Node) { Layer = Node.Layer }.Add(new Mark { Size = found.Size + new Vector2(Around), Colour = dark });
        spot.On = false;
    }

    /// <summary>The middle of what is lowest in a model at rest, and how wide and deep that is.</summary>
    static (Vector3, Vector2) FootOf(MeshData data)
    {
        var places = new Vector3[Math.Max(1, data.Parts.Length)];
        for (int i = 0; i < data.Parts.Length; i++)
            places[i] = data.Parts[i].At + (data.Parts[i].Parent >= 0 ? places[data.Parts[i].Parent] : default);
        float low = data.Vertices.Min(v => v.Position.Y + places[v.Part].Y), high = data.Vertices.Max(v => v.Position.Y + places[v.Part].Y);
        Vector3 from = new(float.MaxValue), to = new(float.MinValue);
        foreach (ref readonly var v in data.Vertices.AsSpan())
        {
            var at = v.Position + places[v.Part];
            if (at.Y > low + MathF.Max((high - low) * Foot, Least)) continue;
            (from, to) = (Vector3.Min(from, at), Vector3.Max(to, at));
        }
        return (((from + to) / 2) with { Y = low }, new(to.X - from.X, to.Z - from.Z));
    }

    protected internal override void LateUpdate()
    {
        if (mesh?.Data == null) return;
        var at = Node.ToWorldPoint(foot);
        if (!mesh.On || parts is { IsApart: true })
        {
            (spot.On, seenAt) = (false, new(float.NaN));
            return;
        }
        if (Vector3.DistanceSquared(at, seenAt) < Moved * Moved) return;
        seenAt = at;
        spot.On = Physics.Ray(at + Vector3.UnitY * Above, -Vector3.UnitY, Above + Under + Reach, out var ground, below);
        if (!spot.On) return;
        float above = at.Y - ground.Point.Y, near = 1 - Math.Clamp((above - Under) / Reach, 0, 1);
        spot.Colour = dark with { A = dark.A * near };
        var right = Vector3.Transform(Vector3.UnitX, Node.Rotation);
        right = Vector3.Normalize(right - ground.Normal * Vector3.Dot(right, ground.Normal));
        var ahead = Vector3.Cross(ground.Normal, right);
        spot.Node.Position = at with { Y = (above > -Under ? at.Y : ground.Point.Y) + Over };
        spot.Node.Rotation = Quaternion.CreateFromRotationMatrix(new(right.X, right.Y, right.Z, 0, ahead.X, ahead.Y, ahead.Z, 0,
            ground.Normal.X, ground.Normal.Y, ground.Normal.Z, 0, 0, 0, 0, 1));
    }
}
