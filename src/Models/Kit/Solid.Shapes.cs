namespace Models;

/// <summary>
/// One ring of a skinned body: a superellipse around Middle in the plane of X and Y. Square is 1 for an ellipse, .5 for a soft box.
/// </summary>
public record struct Ring(Vector3 Middle, Vector3 X, Vector3 Y, float Width, float Height, float Square = 1);

public sealed partial class Solid
{
    // ---------------------------------------------------------------- boards and turned parts

    /// <summary>A box with rounded edges: real bevels catch the light.</summary>
    public static Solid Box(float x, float y, float z, float bevel = .02f)
    {
        var half = new Vector3(x, y, z) / 2;
        float b = MathF.Min(bevel, MathF.Min(half.X, MathF.Min(half.Y, half.Z)) * .98f);
        var s = new Solid();
        if (Detail.Arc(b, 90) > 2)
        {
            for (int axis = 0; axis < 3; axis++)
            {
                s.Add(RoundFace(half, b, axis, 1), RoundFace(half, b, axis, -1));
            }
        }
        else s.AddChamfered(half, Detail.Shows(b) ? b : 0);
        int grain = x >= y && x >= z ? 0 : y >= z ? 1 : 2;
        var from = Detail.NextGrain() * half[grain];
        s.Each((ref q) => q.Grain = new Vector2(q.At[grain], q.At[(grain + 1) % 3] + q.At[(grain + 2) % 3]) + from);
        return s.Smooth();
    }

    static Solid RoundFace(Vector3 half, float bevel, int axis, int side)
    {
        int u = (axis + 1) % 3, v = (axis + 2) % 3;
        var inner = half - new Vector3(bevel);
        float At(int step, int a) => step switch { 0 => -half[a], 1 => -inner[a], 2 => inner[a], _ => half[a] };
        return Grid(3, 3, (i, j) =>
        {
            var p = new Vector3 { [axis] = side * half[axis], [u] = At(i, u), [v] = At(j, v) };
            var core = Vector3.Clamp(p, -inner, inner);
            return (core + Vector3.Normalize(p - core) * bevel, default);
        }, side < 0);
    }

    void AddChamfered(Vector3 half, float bevel)
    {
        // The corner with these signs has one point on each of its three faces.
        Vector3 On(int axis, float x, float y, float z)
        {
            var sign = new Vector3(x, y, z);
            var p = sign * (half - new Vector3(bevel));
            p[axis] = sign[axis] * half[axis];
            return p;
        }
        ReadOnlySpan<float> signs = [-1, 1];
        foreach (float s in signs)
        {
            AddConvex(On(0, s, -1, -1), On(0, s, 1, -1), On(0, s, 1, 1), On(0, s, -1, 1));
            AddConvex(On(1, -1, s, -1), On(1, 1, s, -1), On(1, 1, s, 1), On(1, -1, s, 1));
            AddConvex(On(2, -1, -1, s), On(2, 1, -1, s), On(2, 1, 1, s), On(2, -1, 1, s));
            if (bevel == 0) continue;
            foreach (float t in signs)
            {
                AddConvex(On(1, -1, s, t), On(1, 1, s, t), On(2, 1, s, t), On(2, -1, s, t));
                AddConvex(On(2, s, -1, t), On(2, s, 1, t), On(0, s, 1, t), On(0, s, -1, t));
                AddConvex(On(0, s, t, -1), On(0, s, t, 1), On(1, s, t, 1), On(1, s, t, -1));
                foreach (float r in signs) AddConvex(On(0, s, t, r), On(1, s, t, r), On(2, s, t, r));
            }
        }
    }

    /// <summary>Adds a face of a body around the origin; which way round it goes is found out.</summary>
    void AddConvex(params ReadOnlySpan<Vector3> face)
    {
        bool inward = Vector3.Dot(Vector3.Cross(face[1] - face[0], face[2] - face[0]), face[0] + face[1] + face[2]) < 0;
        for (int i = 2; i < face.Length; i++) AddTriangle(face[0], face[inward ? i : i - 1], face[inward ? i - 1 : i]);
    }

    /// <summary>
    /// Turned on a lathe around Y. The profile runs upwards on the outside, as (radius, height); its corners get a fillet.
    /// </summary>
    public static Solid Lathe(int steps, float fillet, params (float Radius, float Height)[] profile)
    {
        int around = Detail.Steps(steps);
        var p = Outline.Round([.. profile.Select(q => new Vector2(q.Radius, q.Height))], fillet, closed: false);
        var length = Lengths(p.Count, i => (p[i] - p[i - 1]).Length());
        float widest = p.Max(q => q.X);
        return Grid(around, p.Count - 1, (i, j) =>
        {
            float angle = i % around * MathF.Tau / around + MathF.PI;       // the seam lies behind
            return (new(p[j].X * MathF.Sin(angle), p[j].Y, p[j].X * MathF.Cos(angle)), new(length[j], i * MathF.Tau / around * widest));
        }).Smooth(MathF.Max(50, 360f / around + 10));
    }

    /// <summary>A turned part that lies: the height of its profile becomes distance forward, along -Z.</summary>
    public static Solid Along(Solid lathe) => lathe.Turn(0, -90);

    public static Solid Ball(float radius, int steps = 16)
    {
        int rows = Math.Max(4, Detail.Steps(steps) / 2);
        return Lathe(steps, 0, [.. Enumerable.Range(0, rows + 1)
            .Select(i => (radius * MathF.Sin(i * MathF.PI / rows), -radius * MathF.Cos(i * MathF.PI / rows)))]);
    }

    /// <summary>A ball of three radii.</summary>
    public static Solid Egg(float x, float y, float z, int steps = 14) => Ball(1, steps).Size(x, y, z);

    /// <summary>A drop on a front, such as a pupil: for whoever looks at it, rounder than an egg of as many triangles.</summary>
    public static Solid Drop(float x, float y, float z, int steps = 20) =>
        Lathe(steps, 0, (0, -1), (1, 0), (.8f, .6f), (0, 1)).Turn(0, 90).Size(x, y, z).Each(static (ref q) => q.Grain = new(q.At.X, q.At.Y));

    /// <summary>A round board that stands and looks at the player.</summary>
    public static Solid Disc(float radius, float thickness, float bevel = .01f, int steps = 40) =>
        Lathe(steps, bevel, (0, -thickness / 2), (radius, -thickness / 2), (radius, thickness / 2), (0, thickness / 2))
            .Turn(0, 90).Each((ref q) => q.Grain = new(q.At.X, q.At.Y));

    /// <summary>A round board that lies; its top is at y = 0 and its grain runs along x.</summary>
    public static Solid Lid(float radius, float thickness, int steps = 24) => Disc(radius, thickness, .01f, steps).Turn(0, -90)
        .Move(0, -thickness / 2, 0);

    /// <summary>A flat ring with a square section: belts, cuffs, hoops, bands of colour.</summary>
    public static Solid Band(float inside, float outside, float bottom, float top) =>
        Lathe(outside > .1f ? 22 : 12, .004f, (inside, bottom), (outside, bottom), (outside, top), (inside, top));

    /// <summary>A round ring that stands and looks at the player.</summary>
    public static Solid Ringlet(float radius, float thickness, int steps = 32, int sides = 8)
    {
        int around = Detail.Steps(steps), across = Detail.Steps(sides);
        return Grid(around, across, (i, j) =>
        {
            float a = i % around * MathF.Tau / around, b = j % across * MathF.Tau / across, r = radius + thickness * MathF.Cos(b);
            return (new(r * MathF.Sin(a), r * MathF.Cos(a), thickness * MathF.Sin(b)),
                new(i * MathF.Tau / around * radius, j * MathF.Tau / across * thickness));
        }, flip: true).Smooth();
    }

    /// <summary>Sawn from a board: an outline in the XY plane, thickness along Z, a rounded rim, rounded corners.</summary>
    public static Solid Cut(IEnumerable<Vector2> outline, float thickness, float bevel, float corner = 0)
    {
        var line = Outline.Round([.. outline], corner, closed: true);
        if (Outline.Area(line) < 0) line.Reverse();
        int n = line.Count;
        float d = thickness / 2, b = Detail.Shows(bevel) ? bevel : 0;
        (float In, float Z)[] rim = b == 0 ? [(0, -d), (0, d)]
            : Detail.Arc(b, 90) > 2 ? [(b, -d), (b * .3f, -d + b * .3f), (0, -d + b), (0, d - b), (b * .3f, d - b * .3f), (b, d)]
            : [(b, -d), (0, -d + b), (0, d - b), (b, d)];
        var inward = Outline.Inward(line);
        var s = Grid(n, rim.Length - 1, (i, j) =>
        {
            var p = line[i % n];
            return (new(p + inward[i % n] * rim[j].In, rim[j].Z), new(p.X + p.Y, rim[j].Z + rim[j].In));
        });
        var face = new Vector2[n];
        for (int i = 0; i < n; i++) face[i] = line[i] + inward[i] * b;
        foreach (var (i, j, k) in Outline.Triangles(line))
        {
            s.AddTriangle(new(face[i], d), new(face[j], d), new(face[k], d), face[i], face[j], face[k]);
            s.AddTriangle(new(face[i], -d), new(face[k], -d), new(face[j], -d), face[i], face[k], face[j]);
        }
        return s.Smooth();
    }

    public static Solid Star(float radius, float thickness) =>
        Cut(Outline.Star(5, radius, radius * .52f), thickness, thickness * .3f, radius * .12f);

    // ---------------------------------------------------------------- skins

    /// <summary>Skin over rings, with domed ends: stocks, limbs, bodies, hulls.</summary>
    public static Solid Skin(IReadOnlyList<Ring> rings, int steps = 16, float dome = .3f)
    {
        int around = Detail.Steps(steps), half = rings.Count / 2;
        var r = WithDomes(rings, dome);
        var length = Lengths(r.Count, i => (r[i].Middle - r[i - 1].Middle).Length());
        static float Bulge(float v, float square) => MathF.Sign(v) * MathF.Pow(MathF.Abs(v), square);
        // Looked up at one place only: a tube may curl.
        var ahead = rings[half].Middle - rings[half - 1].Middle;
        bool flip = Vector3.Dot(Vector3.Cross(rings[half].X, rings[half].Y), ahead) < 0;
        return Grid(around, r.Count - 1, (i, j) =>
        {
            float a = i % around * MathF.Tau / around;
            var q = r[j];
            var at = q.Middle + q.X * (q.Width * Bulge(MathF.Cos(a), q.Square)) + q.Y * (q.Height * Bulge(MathF.Sin(a), q.Square));
            return (at, new(length[j], i * MathF.Tau / around * (q.Width + q.Height) / 2));
        }, flip).Smooth(60);
    }

    static List<Ring> WithDomes(IReadOnlyList<Ring> rings, float dome)
    {
        List<Ring> r = [.. rings];
        Ring first = r[0], last = r[^1];
        Vector3 back = Vector3.Normalize(first.Middle - r[1].Middle), ahead = Vector3.Normalize(last.Middle - r[^2].Middle);
        int rows = dome < .5f || Detail.Level < .8f ? 2 : MathF.Max(first.Width, last.Width) < .04f ? 3 : 4;
        for (int k = 1; k <= rows; k++)
        {
            float a = k * MathF.PI / 2 / rows, rest = k == rows ? 0 : 1 - dome * (1 - MathF.Cos(a)), out1 = MathF.Sin(a) * dome;
            r.Insert(0, Capped(first, back));
            r.Add(Capped(last, ahead));
            Ring Capped(Ring q, Vector3 way) =>
                q with { Middle = q.Middle + way * out1 * MathF.Min(q.Width, q.Height), Width = q.Width * rest, Height = q.Height * rest };
        }
        return r;
    }

    /// <summary>Skin along Z through a few sections, smooth between them.</summary>
    public static Solid Loft(int steps, params (float Z, float Y, float Width, float Height, float Square)[] keys)
    {
        var rings = new List<Ring>();
        int between = Math.Max(1, (int)MathF.Round(steps * Detail.Level));
        for (int i = 0; i + 1 < keys.Length; i++)
        {
            var (a, b, c, d) = (keys[Math.Max(0, i - 1)], keys[i], keys[i + 1], keys[Math.Min(keys.Length - 1, i + 2)]);
            for (int s = 0; s < between; s++) rings.Add(At((float)s / between));
            if (i == keys.Length - 2) rings.Add(At(1));

            Ring At(float t)
            {
                float Curve(float p, float q, float r, float u) => q + .5f * t
                    * (r - p + t * (2 * p - 5 * q + 4 * r - u + t * (3 * (q - r) + u - p)));
                return new(new(0, Curve(a.Y, b.Y, c.Y, d.Y), float.Lerp(b.Z, c.Z, t)), Vector3.UnitX, Vector3.UnitY,
                    Curve(a.Width, b.Width, c.Width, d.Width), Curve(a.Height, b.Height, c.Height, d.Height),
                        float.Lerp(b.Square, c.Square, t));
            }
        }
        return Skin(rings, 24);
    }

    /// <summary>An upright body from sections (height, half width, half depth).</summary>
    public static Solid Trunk(float square, params (float Y, float Width, float Depth)[] sections) =>
        Skin([.. sections.Select(q => new Ring(P(0, q.Y, 0), Vector3.UnitX, -Vector3.UnitZ, q.Width, q.Depth, square))], 18, .5f);

    /// <summary>A round bar along a path; its radius may change.</summary>
    public static Solid Tube(float from, float to, int steps, float dome, params Vector3[] path)
    {
        var rings = new Ring[path.Length];
        var x = Vector3.Zero;
        for (int i = 0; i < path.Length; i++)
        {
            var ahead = Vector3.Normalize(path[Math.Min(i + 1, path.Length - 1)] - path[Math.Max(i - 1, 0)]);
            if (i == 0) x = Vector3.Cross(MathF.Abs(ahead.Y) > .9f ? Vector3.UnitX : Vector3.UnitY, ahead);
            x = Vector3.Normalize(x - ahead * Vector3.Dot(x, ahead));
            float radius = float.Lerp(from, to, i / (path.Length - 1f));
            rings[i] = new(path[i], x, Vector3.Cross(ahead, x), radius, radius);
        }
        return Skin(rings, steps, dome);
    }

    /// <summary>A capsule from a to b.</summary>
    public static Solid Limb(Vector3 a, Vector3 b, float from, float to, int steps = 12) => Tube(from, to, steps, 1, a, b);

    // ---------------------------------------------------------------- what shapes are made of

    /// <summary>A sheet of quads given by a point function: the base of nearly all shapes.</summary>
    public static Solid Grid(int across, int along, Func<int, int, (Vector3 At, Vector2 Grain)> point, bool flip = false)
    {
        var points = new (Vector3 At, Vector2 Grain)[across + 1, along + 1];
        var (low, high) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        for (int i = 0; i <= across; i++)
        {
            for (int j = 0; j <= along; j++)
            {
                points[i, j] = point(i, j);
                (low, high) = (Vector2.Min(low, points[i, j].Grain), Vector2.Max(high, points[i, j].Grain));
            }
        }
        var from = Detail.NextGrain() * (high - low) / 2 - (low + high) / 2;
        var s = new Solid();
        for (int i = 0; i < across; i++)
        {
            for (int j = 0; j < along; j++)
            {
                var (a, b, c, d) = (points[i, j], points[i + 1, j], points[i + 1, j + 1], points[i, j + 1]);
                if (flip) (b, d) = (d, b);
                s.AddTriangle(a.At, b.At, c.At, a.Grain + from, b.Grain + from, c.Grain + from);
                s.AddTriangle(a.At, c.At, d.At, a.Grain + from, c.Grain + from, d.Grain + from);
            }
        }
        return s;
    }

    void AddTriangle(Vector3 a, Vector3 b, Vector3 c, Vector2 grainA = default, Vector2 grainB = default, Vector2 grainC = default)
    {
        Corners.Add(new() { At = a, Grain = grainA, Colour = Vector3.One, Roughness = .4f });
        Corners.Add(new() { At = b, Grain = grainB, Colour = Vector3.One, Roughness = .4f });
        Corners.Add(new() { At = c, Grain = grainC, Colour = Vector3.One, Roughness = .4f });
    }

    static float[] Lengths(int count, Func<int, float> step)
    {
        var length = new float[count];
        for (int i = 1; i < count; i++) length[i] = length[i - 1] + step(i);
        return length;
    }
}
