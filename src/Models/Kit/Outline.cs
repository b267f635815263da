/*
 * Makes and reshapes lines of points in the plane. Round softens corners and asks Detail for the
 * number of steps, so the same line gets fewer points when the thread builds coarsely. Area tells
 * which way a closed line runs; Inward and Triangles need it counter-clockwise and don't check.
 */
namespace Models;

/// <summary>Lines in the plane: what boards are sawn along and lathes follow.</summary>
public static class Outline
{
    public static List<Vector2> Star(int points, float outside, float inside) => [.. Enumerable.Range(0, points * 2).Select(i =>
    {
        // Corners start at the top and run clockwise, as X takes the sine. Area is then below 0,
        // and the list must be reversed before Inward or Triangles.
        float a = i * MathF.PI / points, r = i % 2 == 0 ? outside : inside;
        return new Vector2(r * MathF.Sin(a), r * MathF.Cos(a));
    })];

    /// <summary>Replaces each corner of a line by a small arc.</summary>
    internal static List<Vector2> Round(List<Vector2> line, float radius, bool closed)
    {
        if (radius <= 0) return line;
        int n = line.Count;
        var o = new List<Vector2>();
        for (int i = 0; i < n; i++)
        {
            var b = line[i];
            if (!closed && (i == 0 || i == n - 1))
            {
                o.Add(b);
                continue;
            }
            Vector2 before = line[(i + n - 1) % n] - b, after = line[(i + 1) % n] - b;
            // At most .45 of the shorter side, so that the arcs of two neighbouring corners can't
            // meet on it.
            float r = MathF.Min(radius, MathF.Min(before.Length(), after.Length()) * .45f);
            (before, after) = (Vector2.Normalize(before), Vector2.Normalize(after));
            // Arc wants the turn, not the angle between the sides: on a straight stretch that
            // angle is 180, the turn 0, and the point stays as it is. Clamp keeps rounding errors
            // from making Acos return NaN.
            int steps = Detail.Arc(r, 180 - MathF.Acos(Math.Clamp(Vector2.Dot(before, after), -1, 1)) / Angles.Degree);
            if (steps < 1)
            {
                o.Add(b);
                continue;
            }
            Vector2 from = b + before * r, to = b + after * r;
            for (int k = 0; k <= steps; k++)
            {
                float t = (float)k / steps;
                o.Add((1 - t) * (1 - t) * from + 2 * t * (1 - t) * b + t * t * to);
            }
        }
        return o;
    }

    /// <summary>Twice the area, above 0 when the line runs counter-clockwise.</summary>
    internal static float Area(List<Vector2> p)
    {
        float area = 0;
        for (int i = 0; i < p.Count; i++) area += Cross(p[i], p[(i + 1) % p.Count]);
        return area;
    }

    /// <summary>For each corner of a counter-clockwise line, the way that keeps a rim of width 1 on both sides of it.</summary>
    internal static Vector2[] Inward(List<Vector2> p)
    {
        int n = p.Count;
        var way = new Vector2[n];
        for (int i = 0; i < n; i++)
        {
            Vector2 a = Vector2.Normalize(p[i] - p[(i + n - 1) % n]), b = Vector2.Normalize(p[(i + 1) % n] - p[i]);
            var middle = Vector2.Normalize(new Vector2(-a.Y - b.Y, a.X + b.X));
            // Dividing by the cosine of half the turn lengthens the way: 1.41 at a square corner.
            // The .6 caps it at 1.67, so where the line turns by more than about 106 degrees the
            // rim gets narrower.
            way[i] = middle / MathF.Max(.6f, Vector2.Dot(middle, new(-b.Y, b.X)));
        }
        return way;
    }

    /// <summary>Fills a counter-clockwise line with triangles by cutting off one ear after the other.</summary>
    internal static List<(int, int, int)> Triangles(List<Vector2> p)
    {
        List<int> left = [.. Enumerable.Range(0, p.Count)];
        var o = new List<(int, int, int)>();
        // i runs on after a cut, so ears come from all round and not as a fan from one corner.
        // After 4 * p.Count misses in a row the loop gives up, and the last Add yields a single
        // triangle for what is left.
        for (int i = 0, tried = 0; left.Count > 3 && tried < 4 * p.Count; i++, tried++)
        {
            int n = left.Count, a = left[i % n], b = left[(i + 1) % n], c = left[(i + 2) % n];
            if (Side(p[a], p[b], p[c]) <= 0 || left.Exists(k => k != a && k != b && k != c && IsInside(p[k], p[a], p[b], p[c]))) continue;
            o.Add((a, b, c));
            left.RemoveAt((i + 1) % n);
            tried = 0;
        }
        o.Add((left[0], left[1], left[2]));
        return o;
    }

    static bool IsInside(Vector2 p, Vector2 a, Vector2 b, Vector2 c) => Side(a, b, p) >= 0 && Side(b, c, p) >= 0 && Side(c, a, p) >= 0;
    static float Side(Vector2 a, Vector2 b, Vector2 c) => Cross(b - a, c - a);
    static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;
}
