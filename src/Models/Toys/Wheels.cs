using static System.MathF;

namespace Models;

/// <summary>Two wheels that turn against each other. What they carry meets where their rims cross, and one shot takes both.</summary>
static class Wheels
{
    public static IEnumerable<Model> All =>
    [
        new("two-wheels", Kind.Hanging, Fairground) { Finest = .56f },
    ];

    /// <summary>So many radii apart, two wheels with four places each meet above and below at every rest. At 0, two or four places all meet.</summary>
    public const float Crossing = 1.4142f;

    /// <summary>How much nearer the right wheel is, so that boards pass each other.</summary>
    const float Gap = .28f;

    /// <summary>
    /// Hangs "left-wheel" and "right-wheel" onto a part of any machine. Places are counted from "1" on, first those of the left one; a place and its twin on the right wheel are
    /// at first where the rims cross above. The clip "two-wheels" turns them, or one of the machine's own.
    /// </summary>
    public static Toy Pair(Toy toy, string on, Vector3 at, float radius, float apart, int places, Solid left, Solid right)
    {
        float half = radius * apart / 2, first = Acos(apart / 2);
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            string wheel = side < 0 ? "left-wheel" : "right-wheel";
            toy.Part(wheel, on, at + P(side * half, 0, side * Gap / 2), side < 0 ? left : right);
            for (int i = 0; i < places; i++)
            {
                float a = first + i * Tau / places;
                toy.Part($"{(side < 0 ? 1 : places + 1) + i}", wheel, P(-side * radius * Cos(a), radius * Sin(a), .05f));
            }
        }
        return toy;
    }

    /// <summary>A wheel that hides nothing: a hoop, thin spokes with lights, and a hub.</summary>
    public static Solid Thin(float radius, string colour, string spokes = Cream, int count = 8)
    {
        var wheel = Ringlet(radius, .03f, 52, 6).Paint(colour).Add(Ringlet(radius * .5f, .016f, 36, 6).Paint(spokes),
            Disc(.12f, .1f, .02f, 24).Wood(Oak), Ball(.055f, 12).Move(0, 0, .06f).Metal(Brass));
        for (int i = 0; i < count; i++)
        {
            float a = (i + .5f) * Tau / count;
            var way = P(Sin(a), Cos(a), 0);
            wheel.Add(Limb(way * .1f, way * radius, .018f, .014f, 6).Paint(spokes),
                Ball(.032f, 8).Move(way * radius * .76f + P(0, 0, .02f)).Glow(Lamp));
        }
        return wheel;
    }

    /// <summary>A small ride for two, placed by the middle between its hubs. Its legs go on below the ground.</summary>
    static Toy Fairground()
    {
        const float radius = .72f, half = radius * Crossing / 2;
        var stand = Box(2 * half + .3f, .1f, .1f, .025f).Move(0, 0, -.36f).Wood(Oak);
        foreach (int x in new[] { -1, 1 })
            stand.Add(Limb(P(x * half, 0, -.36f), P(x * half, 0, x * Gap / 2), .035f, .035f, 8).Metal(Brass),
                Limb(P(x * half, .02f, -.36f), P(x * (half + .5f), -5, -.4f), .045f, .07f, 8).Paint("#5fa8a6"),
                Limb(P(x * half, .02f, -.36f), P(x * (half - .3f), -5, -.4f), .045f, .07f, 8).Paint("#5fa8a6"));
        return Pair(new Toy().Part("wheels", "", P(0, 0, 0), stand), "wheels", P(0, 0, 0), radius, Crossing, 4, Thin(radius, "#8fc7c1"),
            Thin(radius, "#d8bd8a"));
    }
}
