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

    public Solid Refine(Func<Vector3, float> longest)
    {
        var todo = new Stack<(Corner, Corner, Corner)>();
        for (int i = 0; i < Corners.Count; i += 3) todo.Push((Corners[i], Corners[i + 1], Corners[i + 2]));
        var done = new List<Corner>(Corners.Count);
        while (todo.TryPop(out var t))
        {
            var (a, b, c) = t;
            float ab = (a.At - b.At).Length(), bc = (b.At - c.At).Length(), ca = (c.At - a.At).Length();
            if (bc >= ab && bc >= ca) (a, b, c, ab) = (b, c, a, bc);
            else if (ca >= ab && ca >= bc) (a, b, c, ab) = (c, a, b, ca);
            if (ab <= longest((a.At + b.At) / 2))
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
    internal void Split(HashSet<(Vector3, Vector3)> edges)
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
                if (!edges.Contains(EdgeKey(a.At, b.At))) continue;
                if (first < 0) first = n;
                ring[n++] = Between(a, b);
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
