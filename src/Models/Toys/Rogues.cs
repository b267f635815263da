/*
 * Builds flat painted figures and a dark silhouette of each. Stand makes what they share: one
 * board cut in outline from the legs up to the hat, with a coat and a face laid on it. Robber,
 * Sailor, Pirate and Magician hand it colours and the right half of a hat, then add their own
 * pieces at heights that must agree with that outline. Shadow repaints a finished figure in one
 * colour, so it follows changes in the shape.
 */
namespace Models;

/// <summary>Painted rogues, sawn from one board each. Coat, face and hat are boards of their own, and sit alike with all of them.</summary>
static class Rogues
{
    /// <summary>
    /// Each entry holds a function that builds its figure anew. The shadows depend on this, as
    /// Paint changes the solid it is called on: a figure shared with its shadow would turn dark
    /// too.
    /// </summary>
    public static IEnumerable<Model> All =>
    [
        new("rogue", Kind.Thing, () => Robber()),
        new("rogue-sailor", Kind.Thing, () => Sailor()),
        new("rogue-pirate", Kind.Thing, () => Pirate()),
        new("rogue-magician", Kind.Thing, () => Magician()),
        new("shadow", Kind.Thing, () => Shadow(Robber())) { Look = Look.Night },
        new("shadow-sailor", Kind.Thing, () => Shadow(Sailor())) { Look = Look.Night },
        new("shadow-pirate", Kind.Thing, () => Shadow(Pirate())) { Look = Look.Night },
        new("shadow-magician", Kind.Thing, () => Shadow(Magician())) { Look = Look.Night },
    ];

    const string Skin = "#f3c493";
    const float Front = .05f;               // of the coat

    /// <summary>From the legs to the ears; hats differ.</summary>
    static readonly Vector2[] body =
        [new(0, .3f), new(.03f, 0), new(.15f, 0), new(.17f, .45f), new(.29f, .62f), new(.27f, .95f), new(.12f, 1.03f), new(.15f, 1.2f)];

    /// <summary>He has a mask, and a hat with a red ribbon.</summary>
    public static Solid Robber() => Stand(Navy, Coral, new(.28f, 1.22f), new(.27f, 1.28f), new(.14f, 1.3f), new(.11f, 1.5f)).Add(
        Box(.2f, .045f, .095f, .012f).Move(0, 1.165f, 0).Paint(Ink),
        Star(.08f, .02f).Move(0, .72f, Front).Paint(Sun),
        Box(.24f, .04f, .08f, .01f).Move(0, 1.33f, 0).Paint(Red), Eyes(1.165f, Cream));

    /// <summary>Stripes, a scarf and a cap with a tuft.</summary>
    public static Solid Sailor()
    {
        var s = Stand("#2f6fb0", Snow, new(.17f, 1.25f), new(.21f, 1.3f), new(.2f, 1.38f), new(.09f, 1.43f));
        // A little narrower than the hat given to Stand, .2 against .21 at the widest, so that a
        // blue rim of the board frames the white.
        Vector2[] cap =
            [new(-.165f, 1.245f), new(.165f, 1.245f), new(.2f, 1.3f), new(.19f, 1.375f), new(-.19f, 1.375f), new(-.2f, 1.3f)];
        // The stripes widen with the coat but stay inside it: the lowest is .41 where the coat is
        // .414 wide, the highest .446 where it is .48.
        for (int i = 0; i < 4; i++) s.Add(Box(.41f + i * .012f, .038f, .098f, .01f).Move(0, .53f + i * .095f, 0).Paint("#2f6fb0"));
        return s.Add(
            Cut([new(-.19f, .97f), new(.19f, .97f), new(.03f, .8f), new(-.03f, .8f)], .115f, .02f, .02f).Paint(Red),
            Cut(cap, .09f, .02f, .02f).Paint(Snow),
            Ball(.05f, 12).Move(0, 1.45f, 0).Felt(Red), Eyes(1.17f, Ink), Smile(1.105f));
    }

    /// <summary>One eye, one hat as wide as his coat, and a beard.</summary>
    public static Solid Pirate()
    {
        // The three points given to Stand below, with their mirror images, so the dark hat covers
        // the board's outline exactly. Change both together.
        Vector2[] hat = [new(-.3f, 1.22f), new(.3f, 1.22f), new(.27f, 1.36f), new(.1f, 1.47f), new(-.1f, 1.47f), new(-.27f, 1.36f)];
        // Eyes would mirror its ball, so the one eye is placed by hand at x = .05, and the patch
        // takes the other side.
        return Stand(Walnut, Red, new(.3f, 1.22f), new(.27f, 1.36f), new(.1f, 1.47f)).Add(
            Cut(hat, .1f, .02f, .04f).Paint(Ink), Star(.07f, .02f).Move(0, 1.34f, .055f).Paint(Cream),
            Cut([new(-.115f, 1.1f), new(.115f, 1.1f), new(.08f, .99f), new(0, .93f), new(-.08f, .99f)], .115f, .02f, .03f).Paint(Ink),
            Box(.46f, .055f, .1f, .012f).Move(0, .6f, 0).Paint(Ink), Box(.09f, .085f, .11f, .015f).Move(0, .6f, 0).Paint(Sun),
            Disc(.034f, .02f, .006f, 14).Move(-.052f, 1.17f, .05f).Paint(Ink),
                Box(.22f, .014f, .09f, .004f).Turn(0, 0, -14).Move(0, 1.185f, 0).Paint(Ink),
            Ball(.02f, 8).Move(.05f, 1.165f, .05f).Paint(Ink),
            Ball(.022f, 8).Repeat(3, static (b, i) => b.Move(.075f, .7f + i * .09f, Front)).Paint(Sun));
    }

    /// <summary>A tall hat, a cape and a moustache.</summary>
    public static Solid Magician()
    {
        Vector2[] bow = [new(-.1f, .99f), new(-.1f, .89f), new(0, .925f), new(.1f, .89f), new(.1f, .99f), new(0, .955f)],
            moustache =
            [
                new(0, 1.12f), new(.1f, 1.15f), new(.12f, 1.12f), new(.05f, 1.085f), new(0, 1.1f), new(-.05f, 1.085f), new(-.12f, 1.12f),
                new(-.1f, 1.15f),
            ];
        // Thickness decides what is seen: coat .085, shirt .1, bow .125, so each shows before the
        // one beneath without being moved forward.
        return Stand(Ink, Plum, new(.24f, 1.215f), new(.24f, 1.25f), new(.135f, 1.26f), new(.15f, 1.52f)).Add(
            Cut([new(-.09f, .5f), new(.09f, .5f), new(.12f, .97f), new(-.12f, .97f)], .1f, .02f, .02f).Paint(Cream),
            Cut(bow, .125f, .015f, .01f).Paint(Red),
            Ball(.018f, 8).Repeat(3, static (b, i) => b.Move(0, .6f + i * .09f, Front)).Paint(Ink),
            Box(.28f, .05f, .08f, .01f).Move(0, 1.29f, 0).Paint(Sun),
            Cut(moustache, .11f, .01f, .01f).Paint(Ink), Eyes(1.18f, Ink));
    }

    /// <summary>What is left of one of them before a bright window.</summary>
    public static Solid Shadow(Solid rogue) => rogue.Paint("#0d111c", roughness: .8f);

    /// <summary>
    /// The hat is its right half only, from the brim upwards and with X above 0. It continues the
    /// body, which ends at the ear, (.15, 1.2).
    /// </summary>
    static Solid Stand(string colour, string coat, params Vector2[] hat)
    {
        Vector2[] half = [.. body, .. hat];
        // Up the right side, then down the left with X negated. The first point, (0, .3) between
        // the legs, lies on the axis and is skipped, or it would come twice.
        var whole = half.Concat(half.Skip(1).Reverse().Select(static p => new Vector2(-p.X, p.Y)));
        return Cut(whole, .06f, .018f, .03f).Paint(colour).Add(
            Cut([new(-.2f, .47f), new(.2f, .47f), new(.25f, .9f), new(0, .99f), new(-.25f, .9f)], .085f, .02f, .05f).Paint(coat),
            Cut([new(-.115f, 1.06f), new(.115f, 1.06f), new(.12f, 1.2f), new(-.12f, 1.2f)], .085f, .02f, .04f).Paint(Skin));
    }

    static Solid Eyes(float height, string colour) => Ball(.02f, 8).Move(.05f, height, .05f).Paint(colour).Mirror();

    /// <summary>
    /// The middle lies .018 below the ends and bends the mouth: a height of 1.105 gives ends at
    /// 1.115 and a middle at 1.097.
    /// </summary>
    static Solid Smile(float height) =>
        Tube(.008f, .008f, 6, 1, P(-.05f, height + .01f, .047f), P(0, height - .008f, .047f), P(.05f, height + .01f, .047f)).Paint(Ink);
}
