using System.Runtime.InteropServices;

namespace Models;

/// <summary>What a thing breaks into: pieces of its wall, closed all round, that fill the whole without a gap.</summary>
public static class Shards
{
    const int Steps = 4;                // along each side of a piece

    /// <summary>Breaks a turned thing.</summary>
    /// <param name="around">Pieces side by side.</param>
    /// <param name="rows">Pieces one above the other, as shares of the profile; their borders are 0 and 1 and what lies between.</param>
    /// <param name="inside">Where the wall ends behind a point of its surface.</param>
    /// <param name="ragged">0 for clean cuts, 1 for a wild break.</param>
    public static List<Solid> Of((float Radius, float Height)[] profile, int around, float[] rows, Func<Vector3, Vector3> inside,
        float ragged, Func<Solid, Solid> outside, Func<Solid, Solid> broken)
    {
        var along = new Profile(profile);
        var random = new Random(profile.Length + around * 7);
        var corners = new (float Angle, float Way)[around, rows.Length];
        for (int i = 0; i < around; i++)
        {
            for (int j = 0; j < rows.Length; j++)
            {
                float wild = ragged * (random.NextSingle() - .5f), up = ragged * (random.NextSingle() - .5f);
                bool isRim = j == 0 || j == rows.Length - 1;
                float room = isRim ? 0 : MathF.Min(rows[j] - rows[j - 1], rows[j + 1] - rows[j]);
                corners[i, j] = ((i + wild * .8f) * MathF.Tau / around, rows[j] + up * room);
            }
        }
        var pieces = new List<Solid>();
        for (int i = 0; i < around; i++)
        {
            for (int j = 0; j + 1 < rows.Length; j++)
            {
                var (a, b) = (corners[i, j], corners[i, j + 1]);
                var (c, d) = (corners[(i + 1) % around, j], corners[(i + 1) % around, j + 1]);
                float turn = i == around - 1 ? MathF.Tau : 0;
                pieces.Add(Piece((u, v) =>
                {
                    float left = float.Lerp(a.Angle, b.Angle, v), right = float.Lerp(c.Angle, d.Angle, v) + turn;
                    float low = float.Lerp(a.Way, c.Way, u), high = float.Lerp(b.Way, d.Way, u);
                    return along.At(float.Lerp(left, right, u), float.Lerp(low, high, v));
                }, inside, outside, broken));
            }
        }
        return pieces;
    }

    /// <summary>
    /// Paints the outside of pieces as the whole is seen there, with its bands, stripes and stars. Clean borders take triangles, which things
    /// that break by the dozen can't afford.
    /// </summary>
    public static Func<Solid, Solid> Like(Solid whole, bool isClean = true)
    {
        const float Longest = .08f, Off = .03f;
        var rays = new Rays(CollectionsMarshal.AsSpan(whole.Corners));
        Corner Seen(Vector3 at, Vector3 normal) => whole.Corners[3 * Math.Max(0, rays.Hit(at + normal * Off, -normal, 2 * Off))];
        return skin =>
        {
            skin.Refine(Longest).Smooth();
            if (isClean) skin.Trace(q => Seen(q.At, q.Normal).Colour);
            var corners = CollectionsMarshal.AsSpan(skin.Corners);
            for (int i = 0; i < corners.Length; i += 3)
            {
                var (a, b, c) = (corners[i], corners[i + 1], corners[i + 2]);
                var seen = Seen((a.At + b.At + c.At) / 3, Vector3.Normalize(a.Normal + b.Normal + c.Normal));
                foreach (ref var q in corners.Slice(i, 3)) (q.Colour, q.Surface, q.Roughness, q.Tint) =
                    (seen.Colour, seen.Surface, seen.Roughness, seen.Tint);
            }
            return skin;
        };
    }

    /// <summary>Breaks a board that stands around the origin: wedges around a point near its middle.</summary>
    public static IEnumerable<Solid> OfBoard(float width, float height, float thickness)
    {
        float x = width / 2, y = height / 2;
        Vector2 hit = new(width * .04f, height * .05f);
        Vector2[] rim =
            [new(-x, -y), new(-x * .17f, -y), new(x, -y), new(x, -y * .2f), new(x, y), new(x * .3f, y), new(-x, y), new(-x, y * .28f)];
        return rim.Select((p, i) => Solid.Cut([hit, p, rim[(i + 1) % rim.Length]], thickness, .003f));
    }

    static Solid Piece(Func<float, float, Vector3> surface, Func<Vector3, Vector3> inside, Func<Solid, Solid> outside,
        Func<Solid, Solid> broken)
    {
        Vector3 Out(int i, int j) => surface((float)i / Steps, (float)j / Steps);
        Solid Rim(Func<int, Vector3> edge) => Solid.Grid(Steps, 1, (i, j) =>
        {
            var p = edge(i);
            return (j == 0 ? p : inside(p), new(p.X + p.Z, p.Y + j * .05f));
        });
        var skin = outside(Solid.Grid(Steps, Steps, (i, j) => { var p = Out(i, j); return (p, new(p.Y, p.X + p.Z)); }));
        var rest = Solid.Grid(Steps, Steps, (i, j) => { var p = inside(Out(i, j)); return (p, new(p.Y, p.X + p.Z)); }, flip: true)
            .Add(Rim(i => Out(Steps - i, 0)), Rim(i => Out(i, Steps)), Rim(i => Out(0, i)), Rim(i => Out(Steps, Steps - i)));
        return skin.Add(broken(rest)).Smooth(40).Sew();
    }

    /// <summary>A profile of a lathe, walked from 0 (bottom) to 1 (top).</summary>
    sealed class Profile((float Radius, float Height)[] points)
    {
        readonly float[] ways = Ways(points);

        static float[] Ways((float Radius, float Height)[] p)
        {
            var way = new float[p.Length];
            for (int i = 1; i < p.Length; i++)
                way[i] = way[i - 1] + new Vector2(p[i].Radius - p[i - 1].Radius, p[i].Height - p[i - 1].Height).Length();
            return [.. way.Select(w => w / way[^1])];
        }

        public Vector3 At(float angle, float way)
        {
            int i = 1;
            while (i < ways.Length - 1 && ways[i] < way) i++;
            float t = Math.Clamp((way - ways[i - 1]) / (ways[i] - ways[i - 1]), 0, 1);
            float r = float.Lerp(points[i - 1].Radius, points[i].Radius, t), y = float.Lerp(points[i - 1].Height, points[i].Height, t);
            return new(r * MathF.Sin(angle), y, r * MathF.Cos(angle));
        }
    }
}
