using System.Runtime.InteropServices;

namespace Models;

public sealed partial class Solid
{
    const float PointsAMetre = 5000;       // what is closer together is one point

    /// <summary>
    /// Finds the normals: large faces weigh more, and nothing is smoothed over an edge sharper than the crease (degrees). A
    /// one-step bevel then looks like a polished round edge.
    /// </summary>
    public Solid Smooth(float crease = 50)
    {
        DropSlivers();
        float cos = MathF.Cos(crease * Angles.Degree);
        var corners = CollectionsMarshal.AsSpan(Corners);
        var faces = new Vector3[corners.Length / 3];
        for (int i = 0; i < faces.Length; i++) faces[i] = Cross(corners, i * 3);

        // All faces that meet in a point, as a chain through "next".
        var points = new Dictionary<(int, int, int), int>(corners.Length / 2);
        var next = new int[corners.Length];
        for (int i = 0; i < corners.Length; i++)
        {
            ref int last = ref CollectionsMarshal.GetValueRefOrAddDefault(points, Key(corners[i].At), out bool known);
            next[i] = known ? last : -1;
            last = i;
        }
        for (int i = 0; i < corners.Length; i++)
        {
            Vector3 own = Vector3.Normalize(faces[i / 3]), sum = default;
            for (int k = points[Key(corners[i].At)]; k >= 0; k = next[k])
            {
                var face = faces[k / 3];
                if (Vector3.Dot(own, face) > cos * face.Length()) sum += face;
            }
            corners[i].Normal = sum.LengthSquared() > 0 ? Vector3.Normalize(sum) : own;
        }
        return this;

        static (int, int, int) Key(Vector3 p) =>
            ((int)MathF.Round(p.X * PointsAMetre), (int)MathF.Round(p.Y * PointsAMetre), (int)MathF.Round(p.Z * PointsAMetre));
    }

    /// <summary>Removes triangles without an area: they have no normal.</summary>
    void DropSlivers()
    {
        var corners = CollectionsMarshal.AsSpan(Corners);
        int kept = 0;
        for (int i = 0; i < corners.Length; i += 3)
        {
            if (Cross(corners, i).Length() <= 1e-9f) continue;
            corners.Slice(i, 3).CopyTo(corners[kept..]);
            kept += 3;
        }
        CollectionsMarshal.SetCount(Corners, kept);
    }

    static Vector3 Cross(ReadOnlySpan<Corner> corners, int first) =>
        Vector3.Cross(corners[first + 1].At - corners[first].At, corners[first + 2].At - corners[first].At);

    /// <summary>Splits edges that are longer than allowed at their middle, so that there are points to bend, or to hold light.</summary>
    public Solid Refine(float longest) => Refine(_ => longest);

    public Solid Refine(Func<Vector3, float> longest) => Refine((a, b, _) => (a.At - b.At).Length() > longest((a.At + b.At) / 2));

    /// <summary>Splits the longest edge of triangles, which comes first, for as long as it is told to.</summary>
    Solid Refine(Func<Corner, Corner, Corner, bool> splits)
    {
        var todo = new Stack<(Corner, Corner, Corner)>();
        for (int i = 0; i < Corners.Count; i += 3) todo.Push((Corners[i], Corners[i + 1], Corners[i + 2]));
        var done = new List<Corner>(Corners.Count);
        while (todo.TryPop(out var t))
        {
            var (a, b, c) = t;
            float ab = (a.At - b.At).Length(), bc = (b.At - c.At).Length(), ca = (c.At - a.At).Length();
            if (bc >= ab && bc >= ca) (a, b, c) = (b, c, a);
            else if (ca >= ab && ca >= bc) (a, b, c) = (c, a, b);
            if (!splits(a, b, c))
            {
                done.AddRange(a, b, c);
                continue;
            }
            var middle = Between(a, b);
            todo.Push((a, middle, c));
            todo.Push((middle, b, c));
        }
        Corners = done;
        return this;
    }

    internal static Corner Between(in Corner a, in Corner b)
    {
        var normal = a.Normal + b.Normal;
        return a with
        {
            At = (a.At + b.At) / 2,
            Normal = normal.LengthSquared() > 1e-4f ? Vector3.Normalize(normal) : a.Normal,
            Grain = (a.Grain + b.Grain) / 2,
            Colour = (a.Colour + b.Colour) / 2,
            Sway = (byte)((a.Sway + b.Sway) / 2),
        };
    }

    internal static (Vector3, Vector3) EdgeKey(Vector3 a, Vector3 b)
    {
        bool swap = a.X != b.X ? a.X > b.X : a.Y != b.Y ? a.Y > b.Y : a.Z > b.Z;
        return swap ? (b, a) : (a, b);
    }

    /// <summary>Splits the chosen edges at their middle, in every triangle that has them.</summary>
    internal void Split(HashSet<(Vector3, Vector3)> edges) =>
        Split((a, b) => edges.Contains(EdgeKey(a.At, b.At)) ? Between(a, b) : null);

    /// <summary>Recolours what is chosen, with a clean border.</summary>
    public Solid Mark(Func<Vector3, bool> chosen, string colour, bool tinted = false) =>
        Refine(.1f).Trace(q => chosen(q.At)).Where(chosen, colour, tinted: tinted);

    /// <summary>Cuts triangles along the line where something about their points changes, so that it has a clean border.</summary>
    internal Solid Trace<T>(Func<Corner, T> look)
    {
        const float Fine = .06f;            // metres that a border runs straight
        const int Halves = 8;
        Refine((a, b, c) => (b.At - a.At).Length() > Fine && !(IsSame(a, b) && IsSame(b, c) && IsSame(a, Between(a, b)))).Sew();
        Split((a, b) =>
        {
            if (IsSame(a, b)) return null;
            if (EdgeKey(a.At, b.At).Item1 != a.At) (a, b) = (b, a);         // both triangles of an edge find the same point
            var here = a;
            for (int i = 0; i < Halves; i++)
            {
                var middle = Between(a, b);
                if (IsSame(here, middle)) a = middle;
                else b = middle;
            }
            return a;
        });
        return Sew();

        bool IsSame(in Corner a, in Corner b) => Equals(look(a), look(b));
    }

    /// <summary>Closes seams: where one side was cut and the other was not, that is cut in the same points.</summary>
    internal Solid Sew()
    {
        const float Same = 2e-7f;
        while (true)
        {
            var open = new HashSet<(Vector3 From, Vector3 To)>();
            for (int i = 0; i < Corners.Count; i++)
            {
                var (a, b) = (Corners[i].At, Corners[i % 3 == 2 ? i - 2 : i + 1].At);
                if (a != b && !open.Remove((b, a))) open.Add((a, b));
            }
            Vector3[] points = [.. open.Select(static e => e.From).Distinct()];
            var cuts = new Dictionary<(Vector3, Vector3), Vector3>();
            foreach (var (a, b) in open)
                foreach (var p in points)
                    if (p != a && p != b && (p - a).Length() + (b - p).Length() - (b - a).Length() < Same) cuts[EdgeKey(a, b)] = p;
            if (cuts.Count == 0) return this;
            Split((a, b) => cuts.TryGetValue(EdgeKey(a.At, b.At), out var at) ? Between(a, b) with { At = at } : null);
        }
    }

    /// <summary>Splits edges where they are told to, in every triangle that has them.</summary>
    void Split(Func<Corner, Corner, Corner?> at)
    {
        var done = new List<Corner>(Corners.Count * 2);
        Span<Corner> ring = stackalloc Corner[6];
        for (int i = 0; i < Corners.Count; i += 3)
        {
            // Around the triangle with its new points, beginning at one of them: a fan from there fills it.
            int n = 0, first = -1;
            for (int k = 0; k < 3; k++)
            {
                Corner a = Corners[i + k], b = Corners[i + (k + 1) % 3];
                ring[n++] = a;
                if (at(a, b) is not { } between) continue;
                if (first < 0) first = n;
                ring[n++] = between;
            }
            if (n == 6)
            {
                done.AddRange(ring[0], ring[1], ring[5], ring[1], ring[2], ring[3], ring[3], ring[4], ring[5], ring[1], ring[3], ring[5]);
                continue;
            }
            first = Math.Max(0, first);
            for (int k = 1; k + 1 < n; k++) done.AddRange(ring[first], ring[(first + k) % n], ring[(first + k + 1) % n]);
        }
        Corners = done;
    }
}
