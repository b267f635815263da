/*
 * Builds four winter pieces from simple solids: a snow heap, a laden sledge, a lit fir and a
 * string of paper stars. All names them and hands over the methods that build them. The methods
 * share no state and don't call each other, so one piece can be changed without touching the rest.
 */
namespace Models;

/// <summary>What lies and stands about in winter, and what hangs from beams.</summary>
static class Winter
{
    public static IEnumerable<Model> All =>
    [
        new("snow-heap", Kind.Thing, Heap),
        new("lit-fir", Kind.Thing, Fir),
        new("paper-stars", Kind.Hanging, Stars),
        new("parcels", Kind.Thing, Parcels),
    ];

    /// <summary>Swept together, and the shovel still in it.</summary>
    static Toy Heap()
    {
        var s = new Solid();
        // The flattened balls reach .52 of their radius below y = 0, so they show as mounds. The
        // shovel's shaft starts at y = .3, inside the largest one.
        foreach (var (x, z, r) in new[] { (0f, 0f, .5f), (.42f, .1f, .34f), (-.44f, .06f, .36f), (.1f, .3f, .3f), (-.2f, -.2f, .36f) })
            s.Add(Ball(r, 16).Size(1.15f, .72f, 1).Move(x, r * .2f, z));
        return s.Felt("#eaf1fa").Add(Limb(P(.16f, .3f, 0), P(.4f, 1.28f, -.1f), .024f, .024f, 8).Wood(Oak),
            Limb(P(.3f, 1.3f, -.1f), P(.5f, 1.26f, -.1f), .026f, .026f, 8).Wood(Oak));
    }

    /// <summary>A sledge that waits indoors, loaded with parcels.</summary>
    static Toy Parcels()
    {
        var s = Village.Sledge();
        (float X, float Y, float Z, float Size, string Paper)[] all =
            [(-.1f, .29f, -.2f, .42f, "#b9cbd8"), (.06f, .29f, .24f, .34f, "#dfd2c0"), (-.04f, .71f, -.14f, .26f, "#c9b9cf")];
        // The third parcel stands on the first, whose top is at .29 + .42 = .71, so its Y must
        // follow if that size changes.
        foreach (var p in all)
        {
            s.Add(Box(p.Size, p.Size, p.Size, .015f).Move(0, p.Size / 2, 0).Felt(p.Paper)
                .Add(Box(p.Size * .16f, p.Size + .012f, p.Size + .012f, .006f).Move(0, p.Size / 2, 0)
                .Add(Box(p.Size + .012f, p.Size + .012f, p.Size * .16f, .006f).Move(0, p.Size / 2, 0),
                Ringlet(p.Size * .12f, .016f, 12, 5).Turn(0, 0, 0).Move(.05f, p.Size + .05f, 0).Mirror())
                .Paint(Snow)).Turn(p.X * 160).Move(p.X, p.Y, p.Z));
        }
        return s.Turn(60);
    }

    /// <summary>A fir in a tub, with snow on its boughs and a few candles.</summary>
    static Toy Fir()
    {
        const float high = 2.3f;
        var s = Lathe(16, .02f, (0, 0), (.24f, 0), (.3f, .34f), (0, .34f)).Wood(Oak)
            .Add(Limb(P(0, .3f, 0), P(0, .7f, 0), .07f, .06f, 8).Wood(Walnut));
        for (int i = 0; i < 4; i++)
        {
            float y = .56f + i * .42f, r = .72f - i * .15f;
            // The snow's lower edge starts inside the green cone, at .66 r against about .71 r,
            // and then comes out through it, so the edge meets the bough without a gap.
            s.Add(Lathe(18, .03f, (0, y), (r, y - .04f), (r * .3f, y + .46f), (0, y + .5f)).Felt("#4f7f74"),
                Lathe(18, .03f, (r * .66f, y + .17f), (r * .72f, y + .21f), (r * .24f, y + .53f), (0, y + .55f)).Felt("#eaf1fa"));
            for (int k = 0; k < 5 - i; k++)
            {
                float a = k * MathF.Tau / (5 - i) + i * .9f;
                s.Add(Ball(.045f, 8).Size(1, 1.5f, 1).Move(r * .97f * MathF.Sin(a), y + .05f, r * .97f * MathF.Cos(a)).Glow(Lamp));
            }
        }
        // The height is set by hand: the top tier's snow ends at 1.82 + .55 = 2.37 and the star is
        // centred at 2.5. A change to the tiers must be carried over to high.
        return s.Add(Star(.17f, .05f).Move(0, high + .2f, 0).Glow(Lamp));
    }

    /// <summary>Ten metres of thread with stars of white paper, middle at the origin.</summary>
    static Toy Stars()
    {
        const int stars = 7;
        var at = Fair.Rope(P(-5, 0, 0), P(5, 0, 0), .6f);
        var s = Tube(.012f, .012f, 5, .5f, [.. Enumerable.Range(0, 17).Select(i => at(i / 16f))]).Paint("#c9d6e6");
        for (int i = 0; i < stars; i++)
        {
            // The term i * 5 % 3 runs 0, 2, 1 and repeats, so neighbouring threads are .3, .74 and
            // .52 long.
            float drop = .3f + i * 5 % 3 * .22f;
            var p = at((i + .5f) / stars);
            s.Add(Limb(p, p - P(0, drop, 0), .008f, .008f, 4).Paint("#c9d6e6"),
                Cut(Outline.Star(6, .2f + i % 2 * .06f, .09f), .04f, .012f).Turn(i * 37 % 50 - 25).Move(p - P(0, drop + .2f, 0))
                .Felt("#f4f8fd"));
        }
        return s.Sways(p => -p.Y * .08f);
    }
}
