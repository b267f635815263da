using System.Numerics;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// The triangles of a model, hit on their outer side. They answer rays only, unless it is made convex: then the hull of its
/// corners can be swept, overlapped and carried by a body.
/// </summary>
public sealed class MeshCollider : Collider
{
    public string Model = "";           // empty: that of the mesh beside it
    public string Part = "";            // empty: all parts as they rest
    public Surface[] Surfaces = [];     // empty: whatever it is made of
    public bool Convex;

    MeshData? data;
    Task<Triangles?>? sorting;          // large models take some milliseconds, so not on the main thread

    Triangles? Triangles => sorting?.Result;

    internal override bool IsHollow => !Convex;

    private protected override Vector3 Form => new(Convex ? 1 : 0);

    protected internal override void Created()
    {
        base.Created();
        if (data != null) return;
        data = Model == "" ? Get<Mesh>()?.Data : Resources.Load<MeshData>(Model);
        if (data == null) Log.Once($"{Node} has no model {Model} to be hit.");
        else Take(data, Part);
    }

    /// <summary>Takes the triangles of a part from a model at hand.</summary>
    internal void Take(MeshData from, string part)
    {
        data = from;
        sorting = Loading.Beside(() => Triangles.Of(from, part, Surfaces));
    }

    private protected override Solid Shape(in Matrix4x4 m)
    {
        var solid = new Solid { Centre = Vector3.Transform(Centre, m), X = Axis(m, 0), Y = Axis(m, 1), Z = Axis(m, 2) };
        if (data == null) return solid;
        if (Convex) return solid with { Corners = Triangles?.Corners };
        var (low, high) = Part == "" ? data.Bounds() : Triangles?.Bounds ?? default;
        var half = (high - low) / 2;
        return solid with { Centre = solid.Out((low + high) / 2), X = solid.X * half.X, Y = solid.Y * half.Y, Z = solid.Z * half.Z };
    }

    internal override bool Ray(Vector3 from, Vector3 direction, float length, out float distance, out Vector3 normal)
    {
        (distance, normal) = (0, default);
        if (Triangles is not { } triangles || !Matrix4x4.Invert(Node.ToWorld, out var back)) return false;
        var way = Vector3.TransformNormal(direction, back);
        from = Vector3.Transform(from, back) - Centre;
        if (!triangles.Ray(from, way, length, out distance, out var a, out var b, out var c)) return false;
        normal = Vector3.Cross(Vector3.TransformNormal(b - a, Node.ToWorld), Vector3.TransformNormal(c - a, Node.ToWorld));
        normal = Vector3.Normalize(Vector3.Dot(normal, direction) > 0 ? -normal : normal);
        return true;
    }
}

/// <summary>The triangles of a model or of one of its parts, sorted into boxes so that a ray looks at few of them.</summary>
sealed class Triangles
{
    const int Leaf = 4;
    const float Seam = 1e-5f;           // how far triangles and boxes reach beyond themselves, or a ray could slip through between two

    /// <summary>A box with a few triangles, or with the two boxes that follow: the next one and the one at <paramref name="At"/>.</summary>
    record struct Box(Vector3 Low, Vector3 High, int At, int Count);

    static readonly ConditionalWeakTable<MeshData, Dictionary<string, Triangles>> known = [];

    readonly Vector3[] points;          // three for each triangle, seen from outside always the same way round
    readonly List<Box> boxes = [];
    Vector3[]? corners;

    public (Vector3 Low, Vector3 High) Bounds => boxes.Count == 0 ? default : (boxes[0].Low, boxes[0].High);

    /// <summary>At most some forty corners of the hull around them all.</summary>
    public Vector3[] Corners => corners ??= Hull.Of(points);

    /// <summary>Those of a model, or of the one part with this name, and perhaps of some surfaces only; made once.</summary>
    public static Triangles Of(MeshData data, string part, Surface[] surfaces)
    {
        var all = known.GetOrCreateValue(data);
        string key = $"{part} {string.Join(' ', surfaces)}";
        lock (all) return all.TryGetValue(key, out var made) ? made : all[key] = new(data, part, surfaces);
    }

    Triangles(MeshData data, string part, Surface[] surfaces)
    {
        int only = part == "" ? -1 : Array.FindIndex(data.Parts, p => p.Name == part);
        var at = new Vector3[Math.Max(data.Parts.Length, 1)];       // where each part rests
        for (int i = 0; only < 0 && i < data.Parts.Length; i++)
            at[i] = data.Parts[i].At + (data.Parts[i].Parent < 0 ? default : at[data.Parts[i].Parent]);
        var found = new List<Vector3>();
        foreach (var block in data.Blocks)
            for (int i = block.FirstIndex; i < block.FirstIndex + block.Indices; i += 3)
            {
                MeshVertex Corner(int k) => data.Vertices[block.FirstVertex + data.Indices[i + k]];
                var (a, b, c) = (Corner(0), Corner(1), Corner(2));
                if (only >= 0 && a.Part != only || surfaces.Length > 0 && !surfaces.Contains(a.Surface)) continue;
                Vector3 Place(in MeshVertex v) => v.Position + (data.Parts.Length == 0 ? default : at[v.Part]);
                var outside = new Vector3(a.Nx + b.Nx + c.Nx, a.Ny + b.Ny + c.Ny, a.Nz + b.Nz + c.Nz);
                var (p, q, r) = (Place(a), Place(b), Place(c));
                found.AddRange(Vector3.Dot(Vector3.Cross(q - p, r - p), outside) < 0 ? [p, r, q] : [p, q, r]);
            }
        points = [.. found];
        var order = new int[points.Length / 3];
        for (int i = 0; i < order.Length; i++) order[i] = i;
        if (order.Length > 0) Sort(order);
        var sorted = new Vector3[points.Length];
        for (int i = 0; i < order.Length; i++) points.AsSpan(order[i] * 3, 3).CopyTo(sorted.AsSpan(i * 3));
        points = sorted;
    }

    /// <summary>Boxes some triangles, halving them where they are widest.</summary>
    void Sort(int[] order)
    {
        var middles = new float[order.Length];
        void Split(int from, int count)
        {
            var (low, high) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
            foreach (int t in order.AsSpan(from, count))
                for (int k = 0; k < 3; k++) (low, high) = (Vector3.Min(low, points[t * 3 + k]), Vector3.Max(high, points[t * 3 + k]));
            int me = boxes.Count;
            boxes.Add(new(low, high, from, count));
            if (count <= Leaf) return;
            var size = high - low;
            int axis = size.X > size.Y && size.X > size.Z ? 0 : size.Y > size.Z ? 1 : 2;
            for (int i = from; i < from + count; i++)
                middles[i] = points[order[i] * 3][axis] + points[order[i] * 3 + 1][axis] + points[order[i] * 3 + 2][axis];
            Array.Sort(middles, order, from, count);
            Split(from, count / 2);
            boxes[me] = new(low, high, boxes.Count, 0);
            Split(from + count / 2, count - count / 2);
        }
        Split(0, order.Length);
    }

    /// <summary>The nearest triangle that a ray meets from outside.</summary>
    public bool Ray(Vector3 from, Vector3 way, float length, out float distance, out Vector3 a, out Vector3 b, out Vector3 c)
    {
        (distance, a, b, c) = (length, default, default, default);
        if (boxes.Count == 0) return false;
        static float Per(float x) => 1 / (MathF.Abs(x) < 1e-20f ? 1e-20f : x);
        var per = new Vector3(Per(way.X), Per(way.Y), Per(way.Z));
        Span<int> open = stackalloc int[64];
        int left = 1, best = -1;
        open[0] = 0;
        while (left > 0)
        {
            int i = open[--left];
            var box = boxes[i];
            Vector3 one = (box.Low - new Vector3(Seam) - from) * per, other = (box.High + new Vector3(Seam) - from) * per;
            Vector3 near = Vector3.Min(one, other), far = Vector3.Max(one, other);
            float enter = MathF.Max(MathF.Max(near.X, near.Y), MathF.Max(near.Z, 0));
            if (enter > MathF.Min(MathF.Min(far.X, far.Y), MathF.Min(far.Z, distance))) continue;
            if (box.Count == 0)
            {
                open[left++] = box.At;
                open[left++] = i + 1;
                continue;
            }
            for (int t = box.At; t < box.At + box.Count; t++) if (Meet(points[t * 3], points[t * 3 + 1], points[t * 3 + 2], from, way, ref distance)) best = t;
        }
        if (best < 0) return false;
        (a, b, c) = (points[best * 3], points[best * 3 + 1], points[best * 3 + 2]);
        return true;
    }

    /// <summary>Whether a ray meets a triangle from outside, and nearer than so far, in lengths of its way.</summary>
    public static bool Meet(Vector3 a, Vector3 b, Vector3 c, Vector3 from, Vector3 way, ref float distance)
    {
        (b, c) = (b - a, c - a);
        var across = Vector3.Cross(way, c);
        float facing = Vector3.Dot(b, across);
        if (facing <= 0) return false;          // edge on, or from behind
        var start = from - a;
        float u = Vector3.Dot(start, across);
        float seam = facing * Seam;
        if (u < -seam || u > facing + seam) return false;
        var turned = Vector3.Cross(start, b);
        float v = Vector3.Dot(way, turned);
        if (v < -seam || u + v > facing + seam) return false;
        float at = Vector3.Dot(c, turned) / facing;
        if (at < 0 || at >= distance) return false;
        distance = at;
        return true;
    }
}

/// <summary>Few corners that stand for a cloud of points.</summary>
static class Hull
{
    static readonly Vector3[] ways = [.. Ways()];

    static IEnumerable<Vector3> Ways()
    {
        for (int x = -2; x <= 2; x++)
            for (int y = -2; y <= 2; y++)
                for (int z = -2; z <= 2; z++)
                    if (Math.Max(Math.Abs(x), Math.Max(Math.Abs(y), Math.Abs(z))) == 2 && (x + y + z) % 2 == 0) yield return new(x, y, z);
    }

    /// <summary>The points that lie farthest in some fifty directions.</summary>
    public static Vector3[] Of(ReadOnlySpan<Vector3> cloud)
    {
        var corners = new List<Vector3>();
        foreach (var way in ways)
        {
            float most = float.MinValue;
            Vector3 best = default;
            foreach (var p in cloud)
            {
                float far = Vector3.Dot(p, way);
                if (far > most) (best, most) = (p, far);
            }
            if (!corners.Contains(best)) corners.Add(best);
        }
        return corners.Count == 0 ? [default] : [.. corners];
    }
}
