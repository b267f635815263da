/*
 * Builds the tin pig in two forms, and a coin. Body makes what both share: a floor plate, two
 * shells with eyes and ears, snout, tail, key and coins. Rolling adds two wheel axles to that;
 * Flying adds legs, side arms and propellers. Eyes and ears belong to the shells, so they go along
 * when these open, while key and coins hang on the pig itself.
 */
namespace Models;

/// <summary>The tin pig that carries the key. Two shells close over coins and key; it rolls on wheels or hangs under propellers.</summary>
static class Pig
{
    public static IEnumerable<Model> All =>
    [
        new("coin", Kind.Hanging, () => Coin()),
        new("pig", Kind.Thing, Rolling),
        new("pig-flying", Kind.Hanging, Flying),
    ];

    const string Skin = "#f6a3ad", Dark = "#e8808c";
    public const int Coins = 6;
    const float KeySize = 1.6f;                 // large enough to be seen from where the player stands

    public static Toy Rolling()
    {
        // The height is the wheels' drop of .25 plus their radius of .12, so they just touch the
        // floor.
        var p = Body(.37f);
        foreach (var (name, z) in new[] { ("wheelF", .17f), ("wheelB", -.17f) })
        {
            var wheel = Disc(.12f, .055f, .015f, 20).Paint(Red)
                .Add(Disc(.05f, .075f, .01f, 10).Add(Box(.15f, .025f, .07f, .008f)).Paint(Sun));
            p.Part(name, "pig", P(0, -.25f, z), wheel.Turn(90).Move(.145f, 0, 0).Mirror(),
                Limb(P(-.13f, 0, 0), P(.13f, 0, 0), .015f, .015f, 6).Metal(Steel));
        }
        return p;
    }

    public static Toy Flying()
    {
        var p = Body(.34f);
        foreach (var (side, s) in Person.Sides)
        {
            p.On("pig",
                Limb(P(s * .2f, .06f, 0), P(s * .43f, .16f, 0), .024f, .02f, 8).Metal(Steel),
                Lathe(12, .015f, (0, -.04f), (.045f, -.04f), (.04f, .05f), (0, .05f)).Move(s * .43f, .16f, 0).Paint(Red));
            foreach (float z in new[] { -.13f, .13f }) p.On("pig",
                Limb(P(s * .1f, -.2f, z), P(s * .11f, -.29f, z), .04f, .045f, 8).Gloss(Dark, .16f));
            p.Part("prop" + side, "pig", P(s * .43f, .235f, 0),
                Box(.42f, .012f, .055f, .005f).Bend(q => P(q.X, q.Y + q.Z * .35f * MathF.Sign(q.X), q.Z)).Paint(Cream),
                    Ball(.03f, 8).Paint(Sun));
        }
        return p;
    }

    static Toy Body(float height)
    {
        var p = new Toy().Part("pig", "", P(0, height, 0), Box(.13f, .05f, .42f, .02f).Move(0, -.21f, 0).Metal(Steel));
        foreach (var (side, s) in Person.Sides)
        {
            // The joint lies .2 below the pig's middle and the shell is lifted by the same .2:
            // closed, it is centred on the pig, yet it opens about a point near its bottom.
            p.Part("shell" + side, "pig", P(0, -.2f, 0),
                Shell(s).Move(0, .2f, 0),
                Drop(.034f, .04f, .02f).Move(s * .09f, .28f, .272f).Gloss(Cream, .15f),
                Drop(.019f, .024f, .014f).Move(s * .088f, .277f, .288f).Gloss(Ink, .1f),
                Disc(.045f, .02f, .006f, 14).Turn(s * 90).Move(s * .25f, .20f, .03f).Paint(Cream));
            var ear = Cut([new(-.055f, 0), new(.055f, 0), new(.03f, .12f), new(-.01f, .13f)], .025f, .01f, .02f);
            p.Part("ear" + side, "shell" + side, P(s * .11f, .40f, .15f), ear.Size(s, 1, 1).Turn(0, 20, -s * 14).Gloss(Dark, .16f));
        }
        p.Part("snout", "pig", P(0, 0, .30f), Lathe(18, .015f, (0, 0), (.085f, 0), (.09f, .07f), (0, .075f)).Turn(0, 90).Gloss(Dark, .16f),
            Egg(.014f, .022f, .01f, 8).Move(.03f, 0, .075f).Paint(Ink).Mirror());
        p.Part("tail", "pig", P(0, .06f, -.32f), Tube(.016f, .010f, 6, 1,
            [.. Enumerable.Range(0, 12).Select(i => P(.04f * MathF.Sin(i * .9f), .04f * MathF.Cos(i * .9f) - .03f, -i * .012f))])
                .Gloss(Dark, .16f));
        p.Part("key", "pig", P(0, .22f, -.04f), Limb(P(0, -.04f, 0), P(0, .12f, 0), .018f, .018f, 8)
            .Add(Ringlet(.055f, .02f, 10, 5).Size(1, 1.1f, 1).Move(.062f, .17f, 0).Mirror()).Size(KeySize).Metal(Brass, .2f));
        // Three columns by i % 3, two layers by i / 3, and even and odd coins .07 behind and
        // before the middle: coin4 is at (0, .03, -.07).
        for (int i = 0; i < Coins; i++)
            p.Part("coin" + i, "pig", P((i % 3 - 1) * .07f, -.05f + i / 3 * .08f, (i % 2 - .5f) * .14f),
                Coin());
        return p;
    }

    public static Solid Coin() => Disc(.05f, .018f, .005f, 14).Metal(Sun, .2f);

    /// <summary>One half of the body, with a brass inside.</summary>
    static Solid Shell(int sign)
    {
        var s = Lathe(24, 0, [.. Enumerable.Range(0, 13).Select(i =>
        {
            // Thirteen points, 15 degrees apart, from one end of the body to the other. The two
            // ends are set to 0 outright, because the sine of a rounded pi can be slightly
            // negative, and Pow of a negative number with .85 gives NaN.
            float a = i * MathF.PI / 12;
            return (i is 0 or 12 ? 0 : .25f * MathF.Pow(MathF.Sin(a), .85f), -.33f * MathF.Cos(a));
        })]).Turn(0, 90).Gloss(Skin, .16f).Keep(p => p.X * sign > 0);
        // The lining is a copy taken before the add, shrunk to .96 and turned inside out so that
        // its surface faces the hollow.
        return s.Add(s.Copy().Size(.96f).Flip().Metal(Brass));
    }
}
