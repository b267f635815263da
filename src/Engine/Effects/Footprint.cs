using System.Numerics;

namespace Engine;

/// <summary>A soft dark spot where a model stands, whether the sun shines there or not. It goes along with the parts that stand there; none while they are in the air.</summary>
public sealed class Footprint : Component
{
    const float Foot = .15f, Least = .3f;           // share of a model's height, and units of it, that count as its foot
    const float Above = 12, Reach = 1;              // posts may end so far below the ground; who leaves it loses the spot over one unit
    const float Under = .5f, Over = .07f;           // what things fall on lies up to so far beside the ground that is seen; the spot lies over that
    const float Around = 1.5f;                      // wider than the foot
    const float Moved = .02f;

    /// <summary>What is lowest in a model at rest: the parts that it belongs to, each with its middle there; that of all, as seen from the mean of those; how wide and deep it is.</summary>
    sealed record Stand((int Part, Vector3 Middle)[] Feet, Vector3 Aside, Vector2 Size);

    static readonly Dictionary<string, Stand> stands = [];
    static readonly Color dark = new(0, 0, 0, .8f);
    static readonly int below = Layers.Mask("Ground");

    Mesh? mesh;
    LooseParts? parts;
    Mark spot = null!;
    Stand stand = null!;
    Vector3 seenAt = new(float.NaN);

    protected internal override void Created()
    {
        (mesh, parts) = (Get<Mesh>(), Get<LooseParts>());
        if (mesh?.Data is not { } data) return;
        if (!stands.TryGetValue(mesh.Model, out var found)) stands[mesh.Model] = found = StandOf(data);
        stand = found;
        spot = (Mark)new Node("footprint", Node) { Layer = Node.Layer }.Add(new Mark { Size = found.Size + new Vector2(Around), Colour = dark });
        spot.On = false;
    }

    static Stand StandOf(MeshData data)
    {
        var places = new Vector3[Math.Max(1, data.Parts.Length)];
        for (int i = 0; i < data.Parts.Length; i++)
            places[i] = data.Parts[i].At + (data.Parts[i].Parent >= 0 ? places[data.Parts[i].Parent] : default);
        float low = data.Vertices.Min(v => v.Position.Y + places[v.Part].Y), high = data.Vertices.Max(v => v.Position.Y + places[v.Part].Y);
        var boxes = new Dictionary<int, (Vector3 From, Vector3 To)>();
        foreach (ref readonly var v in data.Vertices.AsSpan())
        {
            if (v.Position.Y + places[v.Part].Y > low + MathF.Max((high - low) * Foot, Least)) continue;
            var (from, to) = boxes.GetValueOrDefault(v.Part, (new(float.MaxValue), new(float.MinValue)));
            boxes[v.Part] = (Vector3.Min(from, v.Position), Vector3.Max(to, v.Position));
        }
        Vector3 first = new(float.MaxValue), last = new(float.MinValue), mean = default;
        foreach (var (part, (from, to)) in boxes)
        {
            (first, last) = (Vector3.Min(first, from + places[part]), Vector3.Max(last, to + places[part]));
            mean += (places[part] + (from + to) / 2) / boxes.Count;
        }
        return new([.. boxes.Select(static b => (b.Key, (b.Value.From + b.Value.To) / 2))], ((first + last) / 2) with { Y = low } - mean, new(last.X - first.X, last.Z - first.Z));
    }

    /// <summary>Where it stands now, on those parts that are still there; none when all are off.</summary>
    Vector3? Place()
    {
        var sum = Vector3.Zero;
        int count = 0;
        foreach (var (part, middle) in stand.Feet)
        {
            var node = mesh!.Parts.Length == 0 ? Node : mesh.Parts[part];
            if (parts?.IsOff(node) == true) continue;
            sum += node.ToWorldPoint(middle);
            count++;
        }
        return count == 0 ? null : sum / count + Node.ToWorldPoint(stand.Aside) - Node.Position;
    }

    protected internal override void LateUpdate()
    {
        if (mesh?.Data == null) return;
        if (!mesh.On || parts is { IsApart: true } || Place() is not { } at)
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
