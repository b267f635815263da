using static System.MathF;

namespace Models;

/// <summary>Something soft with a hole in it, such as a hill that yawns: it bulges towards the player between the hole and its edge, and is flat behind.</summary>
sealed record HoleRim(Vector2 Hole, Vector2 HoleSize, Vector2 Edge, Vector2 EdgeSize, float Thick, float Square = 1)
{
    const float Crest = .2f;
    static readonly float[] rows = [0, .012f, .05f, .11f, .2f, .36f, .53f, .7f, .84f, .94f, 1];

    /// <summary>A place on it, so many degrees clockwise from the top: 0 is at the hole, 1 at the edge.</summary>
    public Vector3 At(float degrees, float outwards)
    {
        float a = degrees * Angles.Degree, rise = outwards < Crest ? Sin(outwards / Crest * PI / 2)
            : Cos((outwards - Crest) / (1 - Crest) * PI / 2);
        var way = new Vector2(Sin(a), Cos(a));
        var at = Vector2.Lerp(Hole + HoleSize * new Vector2(Bulge(way.X), Bulge(way.Y)), Edge + EdgeSize * way, outwards);
        return new(at, Thick * Pow(Max(0, rise), .65f));
    }

    public Solid Skin(int steps = 60)
    {
        int around = Detail.Steps(steps);
        return Grid(around, rows.Length, (i, j) => (At(i % around * 360f / around, rows[j % rows.Length]), new(j * .2f, i * .2f)))
            .Smooth(60);
    }

    /// <summary>A roll along the hole: lips, gums, a frame.</summary>
    public Solid Lips(float thick, float outwards = .03f, int steps = 48) => Tube(thick, thick, 10, 1, [.. Enumerable.Range(0, steps + 1)
        .Select(i => At(i * 360f / steps, outwards))]);

    float Bulge(float v) => Sign(v) * Pow(Abs(v), Square);
}
