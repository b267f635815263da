/*
 * Builds the rewards: a heap of coins, three medals, a crown and a heart, each as one solid. The
 * medals are one shape in three pairs of colours, and a coin repeats that shape more coarsely,
 * with the same Radius. The heap draws its places from a seeded Random, while the crown and the
 * heart are computed outlines.
 */
namespace Models;

/// <summary>What a good shot brings, to be shown before a screen: coins, medals, the crown, a heart.</summary>
static class Prizes
{
    public static IEnumerable<Model> All =>
    [
        new("coin-heap", Kind.Thing, () => Heap()),
        new("medal-copper", Kind.Hanging, () => Copper()),
        new("medal-silver", Kind.Hanging, () => Silver()),
        new("medal-gold", Kind.Hanging, () => Golden()),
        new("crown", Kind.Hanging, () => Crown()),
        new("heart", Kind.Hanging, () => Heart()),
    ];

    const float Radius = .4f;
    const string Gold = "#f0ae2c", Bright = "#ffd766";

    public static Solid Copper() => Medal("#c9703a", "#eda26c");
    public static Solid Silver() => Medal("#aebccb", "#eef4fa");
    public static Solid Golden() => Medal(Gold, "#fff4c8");

    /// <summary>A round piece of metal with a rim and a star, on a ribbon that tells it from a coin. It hangs and looks at the player.</summary>
    static Solid Medal(string metal, string star) =>
        Lathe(48, .018f, (0, -.05f), (Radius, -.05f), (Radius, .05f), (.34f, .05f), (.32f, .02f), (0, .02f)).Turn(0, 90)
        .Metal(metal, .24f)
            .Add(Star(.24f, .07f).Move(0, 0, .035f).Gloss(star, .2f))
            .Add(Strap(1, .02f).Felt(Teal), Strap(-1, -.02f).Felt(Red));

    /// <summary>
    /// The side mirrors only x. Both straps cover the middle at their lower end, so they need
    /// different depths, or their faces would flicker through each other.
    /// </summary>
    static Solid Strap(int side, float z) =>
        Cut([new(.34f * side, .72f), new(.08f * side, .72f), new(-.16f * side, .3f), new(.1f * side, .3f)], .03f, .008f).Move(0, 0, z);

    /// <summary>A heap of coins, with some that lean at its front.</summary>
    public static Solid Heap()
    {
        const int lying = 110, leaning = 7;
        const float wide = 1.7f, high = .9f;
        // The fixed seed gives the same heap every time. One more or one less draw changes every
        // coin after it.
        var chance = new Random(5);
        var coin = Lathe(18, 0, (0, -.05f), (Radius, -.05f), (Radius, .05f), (.33f, .05f), (.32f, .02f), (0, .02f)).Turn(0, 90)
            .Metal("#f3b73a", .24f)
            .Add(Star(.24f, .07f).Move(0, 0, .035f).Metal(Bright, .2f));
        // This solid core fills the gaps between the coins.
        var heap = Lathe(24, .05f, (wide * .9f, -.05f), (wide * .55f, .3f), (.2f, high * .9f), (0, high * .92f)).Metal("#c98a1e", .4f);
        for (int i = 0; i < lying; i++)
        {
            // The root spreads the coins evenly over the area; without it they would crowd in the
            // middle. A draw of .25 gives .5 * 1.7 = .85, where the heap is half as high.
            float from = MathF.Sqrt(chance.NextSingle()) * wide, around = chance.NextSingle() * MathF.Tau;
            // Next leaves out its upper bound, so the tilt runs from -116 to -61 degrees.
            heap.Add(coin.Copy().Turn(chance.Next(360)).Turn(0, -90 + chance.Next(-26, 30)).Turn(chance.Next(360))
                .Move(from * MathF.Sin(around), high * (1 - from / wide) + .1f * chance.NextSingle(), from * MathF.Cos(around)));
        }
        // These are placed without chance, in a bow whose middle coin is furthest in front, at
        // 1.25 + .35 = 1.6.
        for (int i = 0; i < leaning; i++)
            heap.Add(coin.Copy().Turn(i * 23 - 70, -18 + i % 3 * 8).Move(-1.45f + i * .48f, .34f + i % 2 * .16f,
                1.25f + .35f * MathF.Sin(i * .52f)));
        return heap;
    }

    /// <summary>Six points with a ball on each, and felt inside.</summary>
    public static Solid Crown()
    {
        const int points = 6;
        const float around = .94f, radius = .3f, spread = .42f;
        // The outline runs along the bottom to the right and comes back in a zigzag. Its length,
        // 1.88, must match the circle it is wrapped on, 2π * .3 = 1.885, or the ends gape or
        // overlap.
        var line = new List<Vector2> { new(-around, 0), new(around, 0) };
        for (int i = 0; i <= 2 * points; i++) line.Add(new(around - i * around / points, i % 2 == 0 ? .22f : .5f));
        // Refine has to come first, as a long flat face has no points inside that could follow the
        // curve. The bend then widens the crown upwards: a tip at .5 gets .3 * 1.21 = .363, where
        // the balls sit.
        var s = Cut(line, .05f, .012f, .03f).Refine(.05f).Wrap(radius)
            .Bend(p => p with { X = p.X * (1 + p.Y * spread), Z = p.Z * (1 + p.Y * spread) })
            .Metal("#f6bd3c", .2f);
        for (int i = 0; i < points; i++)
        {
            // The tips are 60 degrees apart, from -150 to 150.
            float angle = (i - 2.5f) * MathF.Tau / points;
            s.Add(Ball(.05f, 14).Move(.365f * MathF.Sin(angle), .52f, .365f * MathF.Cos(angle)).Gloss(i % 2 == 0 ? Red : Teal, .1f));
        }
        return s.Add(Lathe(40, .02f, (.29f, -.02f), (.345f, -.02f), (.355f, .08f), (.3f, .08f), (.29f, -.02f)).Metal(Bright, .2f),
            Lathe(32, .05f, (0, .1f), (.27f, .1f), (.3f, .24f), (.18f, .36f), (0, .4f)).Felt(Red));
    }

    /// <summary>A heart as thick as a cushion.</summary>
    public static Solid Heart() => Cut(Enumerable.Range(0, 48).Select(i =>
    {
        // One turn of t goes once round the heart, from the notch at y = .14 to the point at -.476
        // and back.
        float t = i * MathF.Tau / 48;
        return .028f * new Vector2(16 * MathF.Pow(MathF.Sin(t), 3), 13 * MathF.Cos(t) - 5 * MathF.Cos(2 * t) - 2 * MathF.Cos(3 * t)
            - MathF.Cos(4 * t));
    }), .24f, .09f).Smooth(70).Gloss("#e2382f", .12f);
}
