/*
 * Builds small solids for other models to place: a striped awning, a gear wheel, a carton, and a
 * sign with a tortoise or a hare. The builders share no state, and each returns a Solid with its
 * colours already on. The origins differ, which matters when placing them: the awning reaches
 * forward and down from its upper back edge, the carton stands on y 0, and gear and sign lie
 * around their middles.
 */
namespace Models;

/// <summary>Parts that toys and places have in common.</summary>
static class Fittings
{
    public static IEnumerable<Model> All =>
    [
        new("carton", Kind.Thing, () => Carton(.62f, .55f, .5f)),
    ];

    /// <summary>A striped awning with a scalloped edge.</summary>
    public static Solid Awning(float width, float depth, float drop, int stripes, string a, string b)
    {
        var s = new Solid();
        float q = width / stripes;
        for (int i = 0; i < stripes; i++)
        {
            // Middle of stripe i: a width of 2 in 4 stripes gives q = .5 and middles at -.75,
            // -.25, .25 and .75.
            float x = -width / 2 + q * (i + .5f);
            var edge = Cut([new(-q / 2, 0), new(-q / 2, -.16f), new(-q * .3f, -.25f), new(q * .3f, -.25f), new(q / 2, -.16f),
                new(q / 2, 0)], .035f, .01f, .07f);
            // The sway is 0 at the seam and .0175 at the tip, .25 below it, so the edge stays
            // joined to the cloth. Sways comes before Move, while y still counts from the seam.
            s.Add(Box(q, .035f, depth, .012f).Turn(0, MathF.Atan2(drop, depth) / Angles.Degree).Move(x, -drop / 2, depth / 2)
                .Felt(i % 2 == 0 ? a : b),
                edge.Sways(p => -p.Y * .07f).Move(x, -drop + .01f, depth).Felt(i % 2 == 0 ? a : b));
        }
        return s;
    }

    public static Solid Gear(float radius, string colour, string hub = Cream) => Cut(Enumerable.Range(0, 32).Select(i =>
    {
        // Points go in pairs: 0 and 1 lie on the full radius, 2 and 3 on .78 of it, 4 and 5 on the
        // full one again. So 32 points make eight teeth with flat ends.
        float a = i * MathF.Tau / 32, r = i / 2 % 2 == 0 ? radius : radius * .78f;
        return new Vector2(r * MathF.Sin(a), r * MathF.Cos(a));
    }), .09f, .02f).Paint(colour).Add(Disc(radius * .36f, .13f, .02f, 16).Paint(hub));

    /// <summary>
    /// Tape and label stand out from the box, by .006 and .01 at the front, since faces in one
    /// plane would flicker.
    /// </summary>
    public static Solid Carton(float width, float height, float depth, string colour = "#d9ab72") => Box(width, height, depth, .025f)
        .Move(0, height / 2, 0).Felt(colour, .5f).Add(
        Box(width * .16f, height + .01f, depth + .012f, .01f).Move(0, height / 2, 0).Gloss("#efd9a8", .5f),
        Box(width * .3f, height * .22f, .012f, .004f).Move(width * .27f, height * .28f, depth / 2 + .004f).Paint(Cream));

    /// <summary>A sign that tells how quick somebody is: a tortoise, or a hare.</summary>
    public static Solid Pace(bool slow)
    {
        var sign = Box(1, .74f, .05f, .03f).Paint(Cream);
        // Keep leaves the upper half of the egg as the shell. Parts that are joined before a Paint
        // share its colour, so the brackets decide what is coloured together.
        return slow ? sign.Add(Egg(.34f, .4f, .03f, 24).Keep(static p => p.Y > -.01f).Move(-.1f, -.14f, .04f).Paint("#2f8f45"),
            Disc(.1f, .03f, .005f, 6).Move(-.1f, .06f, .06f).Add(Disc(.07f, .03f, .005f, 6).Move(-.29f, -.04f, .05f),
            Disc(.07f, .03f, .005f, 6).Move(.09f, -.04f, .05f)).Paint("#f2c53a"),
            Limb(P(.2f, -.14f, .04f), P(.34f, .06f, .04f), .07f, .06f, 10).Add(Egg(.12f, .1f, .04f, 16).Move(.37f, .1f, .04f),
            Egg(.09f, .1f, .04f, 12).Move(.1f, -.22f, .04f), Egg(.09f, .1f, .04f, 12).Move(-.32f, -.22f, .04f)).Paint("#c98a3c"),
            Ball(.026f, 8).Move(.4f, .13f, .08f).Paint(Ink))
            : sign.Add(Egg(.25f, .12f, .03f, 18).Turn(0, 0, 12).Move(-.05f, -.04f, .04f)
            .Add(Ball(.1f, 14).Size(1.1f, 1, .3f).Move(.24f, .09f, .04f), Egg(.035f, .15f, .02f, 12).Turn(0, 0, 50).Move(.08f, .22f, .04f),
            Egg(.035f, .15f, .02f, 12).Turn(0, 0, 30).Move(.15f, .26f, .04f),
                Limb(P(.14f, -.06f, .04f), P(.38f, -.16f, .04f), .035f, .03f, 8),
                Limb(P(-.2f, -.1f, .04f), P(-.42f, -.2f, .04f), .045f, .03f, 8)).Paint("#a9683c"),
                // how the wind whistles past it
                Limb(P(-.46f, .26f, .04f), P(-.02f, .26f, .04f), .014f, .022f, 6)
                .Add(Limb(P(-.46f, .14f, .04f), P(-.2f, .14f, .04f), .014f, .022f, 6),
                Limb(P(-.46f, .02f, .04f), P(-.34f, .02f, .04f), .014f, .022f, 6)).Paint("#e0201c"));
    }
}
