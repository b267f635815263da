using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Models;

/// <summary>How light is baked: everything that the result depends on beside the model itself.</summary>
/// <param name="Reach">Metres that a ray looks for something near.</param>
/// <param name="Lift">Metres above the surface where rays start: small features would leave stains.</param>
/// <param name="Coarsest">Edges longer than this are always split, metres (0: never)...</param>
/// <param name="Finest">...and shorter ones only where light changes along them, down to this (0: never).</param>
/// <param name="Eye">Where a field is seen from: far edges may be longer. None for what can come close.</param>
public readonly record struct BakeSettings(Look Look, float Reach, float Lift, float Coarsest = 0, float Finest = 0, Vector3? Eye = null)
{
    /// <summary>How much larger things may be here than close to the eye, which looks along -Z and never turns far aside.</summary>
    internal float Scale(Vector3 p)
    {
        if (Eye is not { } eye) return 1;
        var way = p - eye;
        bool aside = MathF.Abs(way.X) > 1 - way.Z * .75f;
        return MathF.Max(1, MathF.Pow(way.Length() / 9, 1.3f)) * (aside ? 3 : 1);
    }
}

/// <summary>
/// Light of one bounce, baked into corners. Rays ask for each point: do I see the sky, or a sunlit neighbour, and what colour is
/// it? The answer costs nothing when the game runs, and it is what makes plain shapes look photographed.
/// </summary>
public static class Bake
{
    const int Directions = 256, Rounds = 4;
    const float Visible = .06f;            // a smaller error in light is not seen

    static readonly Vector3[] directions = [.. Enumerable.Range(0, Directions).Select(i =>
    {
        float y = 1 - 2 * (i + .5f) / Directions, r = MathF.Sqrt(1 - y * y), a = i * 2.39996f;
        return new Vector3(r * MathF.Cos(a), y, r * MathF.Sin(a));
    })];

    static readonly Bundle[] bundles = Bundle.Of(directions);

    /// <summary>
    /// Gives every corner its light; edges are split where light changes along them. What stands around gets none, and what comes and goes
    /// leaves no shade.
    /// </summary>
    public static void Light(Solid solid, Solid? around, in BakeSettings settings, Predicate<Corner>? comesAndGoes = null)
    {
        var s = settings;
        if (s.Coarsest > 0) solid.Refine(p => s.Coarsest * s.Scale(p));
        var scene = new Scene(solid, around, s, comesAndGoes);
        for (int round = 0; ; round++)
        {
            scene.Learn(from q in solid.Corners select (q.At, q.Normal));
            if (s.Finest == 0 || round == Rounds || !SplitWhereLightChanges(solid, scene, s)) break;
        }
        if (s.Finest > 0) DropBuried(solid, scene);
        Borrow(solid, scene);
    }

    /// <summary>Removes triangles that lie wholly inside of something else. One that shows in a narrow gap stays.</summary>
    static void DropBuried(Solid solid, Scene scene)
    {
        Corner[] q = [.. solid.Corners];
        var seen = new bool[q.Length / 3];
        Parallel.For(0, seen.Length, i =>
        {
            var (a, b, c) = (q[i * 3], q[i * 3 + 1], q[i * 3 + 2]);
            seen[i] = !IsBuried(scene[a]) || !IsBuried(scene[b]) || !IsBuried(scene[c]) || scene.Sees(a, b, c);
        });
        solid.Corners.Clear();
        for (int i = 0; i < seen.Length; i++) if (seen[i]) solid.Corners.AddRange(q.AsSpan(i * 3, 3));
    }

    /// <summary>
    /// A corner that is stuck in something gets the light of its neighbours, or it would darken the triangles that look out.
    /// </summary>
    static void Borrow(Solid solid, Scene scene)
    {
        var lent = new Dictionary<(Vector3, Vector3), (Vector4 Sum, int Count)>();
        foreach (var (a, b) in Edges(solid))
        {
            foreach (var (from, to) in new[] { (a, b), (b, a) })
            {
                if (!IsBuried(scene[to]) || IsBuried(scene[from])) continue;
                var (sum, count) = lent.GetValueOrDefault((to.At, to.Normal));
                lent[(to.At, to.Normal)] = (sum + scene[from], count + 1);
            }
        }
        var free = solid.Corners.Select(q => scene[q]).Where(l => !IsBuried(l)).DefaultIfEmpty()
            .Aggregate((Sum: Vector4.Zero, Count: 0), (a, l) => (a.Sum + l, a.Count + 1));
        var mean = free.Sum / free.Count;       // for a spoke, whose ends are both stuck
        solid.Each((ref q) => q.Light = !IsBuried(scene[q]) ? scene[q]
            : lent.TryGetValue((q.At, q.Normal), out var l) ? l.Sum / l.Count : mean);
    }

    static readonly Vector4 buried = new(0, 0, 0, -1);
    static bool IsBuried(Vector4 light) => light.W < 0;

    static bool SplitWhereLightChanges(Solid solid, Scene scene, BakeSettings s)
    {
        // A bar between two walls has only ends that are stuck in them: there even a short edge needs a look at its middle.
        bool IsLong(in Corner a, in Corner b) => (a.At - b.At).Length()
            > (IsBuried(scene[a]) && IsBuried(scene[b]) ? .05f : s.Finest * 2 * s.Scale((a.At + b.At) / 2));
        var middles = new List<(Vector3, Vector3)>();
        foreach (var (a, b) in Edges(solid))
        {
            if (!IsLong(a, b)) continue;
            var m = Solid.Between(a, b);
            middles.Add((m.At, m.Normal));
        }
        scene.Learn(middles);

        // Chosen by place alone, so that both sides of an edge are split alike and no gap opens.
        var chosen = new HashSet<(Vector3, Vector3)>();
        foreach (var (a, b) in Edges(solid))
        {
            if (!IsLong(a, b)) continue;
            Vector4 from = scene[a], to = scene[b], middle = scene[Solid.Between(a, b)];
            if (IsBuried(middle)) continue;
            if (IsBuried(from) && IsBuried(to))
            {
                chosen.Add(Solid.EdgeKey(a.At, b.At));
                continue;
            }
            if (IsBuried(from)) from = to;
            if (IsBuried(to)) to = from;
            var off = middle - (from + to) / 2;
            // A steep change is seldom an even one, even if its middle happens to fit.
            if (Size(off) > Visible || Size(to - from) > Visible * 4) chosen.Add(Solid.EdgeKey(a.At, b.At));
        }
        if (chosen.Count > 0) solid.Split(chosen);
        return chosen.Count > 0;
    }

    static float Size(Vector4 light) => (MathF.Abs(light.X) + MathF.Abs(light.Y) + MathF.Abs(light.Z)) / 3;

    static IEnumerable<(Corner, Corner)> Edges(Solid solid)
    {
        var q = solid.Corners;
        for (int i = 0; i < q.Count; i += 3)
        {
            yield return (q[i], q[i + 1]);
            yield return (q[i + 1], q[i + 2]);
            yield return (q[i + 2], q[i]);
        }
    }

    /// <summary>What rays see, and what is known already about single points.</summary>
    sealed class Scene
    {
        readonly BakeSettings s;
        readonly Rays rays;
        readonly Vector3[] normals, shine;      // of each triangle
        readonly Vector3[] skies;               // in each direction
        readonly Dictionary<(Vector3, Vector3), Vector4> known = [];

        public Scene(Solid solid, Solid? around, BakeSettings settings, Predicate<Corner>? comesAndGoes)
        {
            s = settings;
            skies = [.. directions.Select(settings.Look.SkyAt)];
            var clear = solid.Copy();
            if (comesAndGoes != null) clear.Corners.RemoveAll(comesAndGoes);
            if (around != null) clear.Add(around);
            clear.Corners.RemoveAll(static q => q.Surface == Surface.Glass);
            var corners = clear.Corners;
            rays = new(CollectionsMarshal.AsSpan(corners));
            normals = new Vector3[clear.Triangles];
            shine = new Vector3[clear.Triangles];
            var sun = Vector3.Normalize(s.Look.Sun);
            Parallel.For(0, clear.Triangles, i =>
            {
                Vector3 a = corners[i * 3].At, b = corners[i * 3 + 1].At, c = corners[i * 3 + 2].At;
                var n = normals[i] = Vector3.Normalize(Vector3.Cross(b - a, c - a));
                float lit = Vector3.Dot(n, sun);
                if (lit <= 0 || rays.Hit((a + b + c) / 3 + n * s.Lift, sun, 60, any: true) >= 0) lit = 0;
                var colour = Linear(corners[i * 3].Colour);
                shine[i] = colour * (s.Look.SunColour * lit + s.Look.SkyAt(n) * .45f);
                if (corners[i * 3].Surface == Surface.Glow) shine[i] += colour * 9;
            });
        }

        public Vector4 this[in Corner q] => known[(q.At, q.Normal)];

        /// <summary>Finds the light of all points (place and normal) that are not known yet.</summary>
        public void Learn(IEnumerable<(Vector3 At, Vector3 Normal)> points)
        {
            var unknown = points.Where(p => known.TryAdd(p, default)).ToArray();
            var found = new Vector4[unknown.Length];
            Parallel.For(0, unknown.Length, i => found[i] = LightAt(unknown[i].At, unknown[i].Normal));
            for (int i = 0; i < unknown.Length; i++) known[unknown[i]] = found[i];
        }

        /// <summary>Looks out of a triangle, here and there, whether anything of the world can be seen.</summary>
        public bool Sees(in Corner a, in Corner b, in Corner c)
        {
            const float gap = .05f;
            float size = MathF.Max((a.At - b.At).Length(), MathF.Max((b.At - c.At).Length(), (c.At - a.At).Length()));
            int steps = Math.Clamp((int)(size / gap), 2, 12);
            for (int i = 0; i <= steps; i++)
            {
                for (int j = 0; i + j <= steps; j++)
                {
                    float u = (float)i / steps, v = (float)j / steps;
                    var from = a.At + (b.At - a.At) * u + (c.At - a.At) * v + a.Normal * s.Lift;
                    for (int k = 3; k < Directions; k += 16)
                    {
                        if (Vector3.Dot(directions[k], a.Normal) < .1f) continue;
                        int hit = rays.Hit(from, directions[k], s.Reach);
                        if (hit >= 0 ? Vector3.Dot(normals[hit], directions[k]) < 0 : directions[k].Y > 0) return true;
                    }
                }
            }
            return false;
        }

        Vector4 LightAt(Vector3 at, Vector3 normal)
        {
            Vector3 sum = default, from = at + normal * s.Lift;
            float open = 0, inside = 0, all = 0;
            Span<float> weights = stackalloc float[Directions];
            Span<int> hits = stackalloc int[Directions];
            for (int i = 0; i < Directions; i++) weights[i] = Vector3.Dot(directions[i], normal) is var w && w < .04f ? 0 : w;
            LookOut(from, weights, hits);
            for (int i = 0; i < Directions; i++)
            {
                var (weight, hit) = (weights[i], hits[i]);
                if (weight == 0) continue;
                all += weight;
                if (hit < 0)
                {
                    sum += skies[i] * weight;
                    open += weight;
                }
                else if (Vector3.Dot(normals[hit], directions[i]) < 0) sum += shine[hit] * weight;
                else inside += weight;
            }
            // Below the ground, which is only a sheet, the way up meets its back first.
            int above = s.Finest > 0 ? rays.Hit(from, Vector3.UnitY, 60) : -1;
            return inside > all * .7f || above >= 0 && normals[above].Y > 0 ? buried : new(sum / all, open / all);
        }

        /// <summary>Finds what is met in each direction that has a weight.</summary>
        void LookOut(Vector3 from, ReadOnlySpan<float> weights, Span<int> hits)
        {
            Span<float> reach = stackalloc float[Bundle.Size];
            foreach (ref readonly var ways in bundles.AsSpan())
            {
                for (int k = 0; k < Bundle.Size; k++) reach[k] = weights[ways.Numbers[k]] > 0 ? s.Reach : -1;
                if (reach.IndexOf(s.Reach) < 0) continue;
                var met = rays.Hit(from, ways, Vector256.Create<float>(reach));
                for (int k = 0; k < Bundle.Size; k++) hits[ways.Numbers[k]] = met[k];
            }
        }

        static Vector3 Linear(Vector3 c) => new(MathF.Pow(c.X, 2.2f), MathF.Pow(c.Y, 2.2f), MathF.Pow(c.Z, 2.2f));
    }
}
