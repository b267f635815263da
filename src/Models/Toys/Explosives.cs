namespace Models;

/// <summary>What goes off. All of it says so from afar: red, a yellow band with ink in it, and a flame.</summary>
static class Explosives
{
    const float Radius = .34f, Height = .94f;
    const string Fire = "#d8402c", Deep = "#a32a1f";

    static readonly (float, float)[] wall =
    [
        (.335f, .02f), (.335f, .27f), (.355f, .295f), (.335f, .32f), (.335f, .62f), (.355f, .645f), (.335f, .67f), (.335f, .92f),
    ];

    static readonly Vector2[] flame =
    [
        new(0, -.115f), new(.058f, -.1f), new(.088f, -.05f), new(.082f, .005f), new(.05f, .05f), new(.048f, .01f), new(.022f, .045f),
        new(.02f, .085f), new(-.012f, .135f), new(-.022f, .075f), new(-.062f, .03f), new(-.086f, -.03f), new(-.06f, -.1f),
    ];

    /// <summary>The red oil drum.</summary>
    public static Solid Drum()
    {
        var s = Lathe(30, .008f, [(0, .035f), (.32f, .035f), (.325f, 0), (.348f, 0), .. wall, (.348f, Height), (.325f, Height), (.32f, .91f)])
            .Paint(Fire, roughness: .28f);
        s.Add(Lid(.322f, .02f).Move(0, .915f, 0).Paint(Deep), Lathe(12, .006f, (.05f, .91f), (.05f, .945f), (0, .945f)).Move(.17f, 0, .1f).Metal(Brass));
        s.Add(Stripes(.335f, .475f, .2f));
        return s.Add(Sign(.34f).Move(0, .47f, 0).Wrap(.344f));
    }

    /// <summary>A band of yellow and ink that leans, all around.</summary>
    static Solid Stripes(float radius, float middle, float height)
    {
        const int count = 18;
        float wide = MathF.Tau * radius / count;
        var band = Lathe(30, 0, (radius - .01f, middle - height / 2), (radius + .005f, middle - height / 2),
            (radius + .005f, middle + height / 2), (radius - .01f, middle + height / 2)).Paint(Sun);
        var stripe = Cut([new(-wide * .75f, -height / 2), new(-wide * .25f, -height / 2), new(wide * .75f, height / 2), new(wide * .25f, height / 2)],
            .008f, 0).Refine(.05f);
        for (int i = 0; i < count; i++) band.Add(stripe.Copy().Move(i * wide, middle, 0).Wrap(radius + .004f).Paint(Ink));
        return band;
    }

    /// <summary>A flame on a yellow board that stands on its corner.</summary>
    static Solid Sign(float size)
    {
        float half = size * .7f;
        Solid Board(float r, float thick) => Cut([new(0, -r), new(r, 0), new(0, r), new(-r, 0)], thick, .004f, .03f).Refine(.07f);
        return Board(half, .014f).Paint(Ink).Add(Board(half * .86f, .022f).Paint(Sun), Cut(flame, .032f, .002f).Refine(.05f).Size(1.02f).Paint(Ink),
            Cut(flame, .036f, .002f).Size(.42f, .42f, 1).Move(0, -.055f, 0).Paint(Fire));
    }

    static readonly (float, float)[] shell = [.. Enumerable.Range(0, 9).Select(i => (.34f * MathF.Sin(i * MathF.PI / 8), .37f - .34f * MathF.Cos(i * MathF.PI / 8)))];

    /// <summary>A round bomb with a fuse and a clock. The clock's numbers are written on it later.</summary>
    public static Solid Bomb()
    {
        var s = Ball(.34f, 30).Move(0, .37f, 0).Gloss(Navy, .12f);
        return s.Add(Band(.16f, .25f, 0, .12f).Metal(Brass), Fuse(), Ball(.03f, 10).Move(.2f, .9f, 0).Glow("#ff9a3c"),
            Stripes(.258f, .6f, .07f), Clock());
    }

    static Solid Fuse() => Band(.1f, .125f, .68f, .76f).Metal(Brass).Add(Lid(.1f, .03f).Move(0, .76f, 0).Paint(Ink),
        Tube(.018f, .018f, 8, 1, P(0, .74f, 0), P(.02f, .88f, 0), P(.12f, .96f, 0), P(.2f, .9f, 0)).Felt(Cream));

    static Solid Clock() => Box(.5f, .27f, .1f, .03f).Move(0, .4f, .33f).Paint(Sun)
        .Add(Box(.42f, .19f, .03f, .012f).Move(0, .4f, .38f).Gloss(Ink, .2f), Ball(.035f, 10).Move(.2f, .55f, .33f).Metal(Brass).Mirror());

    public static Toy BombPieces()
    {
        var toy = Drinks.Pieces(Shards.Of(shell, 5, [.02f, .5f, .98f], p => Vector3.Lerp(p, P(0, .37f, 0), .1f), .6f,
            s => s.Gloss(Navy, .12f), s => s.Paint(Steel)));
        Drinks.Piece(toy, Clock());
        return Drinks.Piece(toy, Lathe(16, .006f, (0, .68f), (.12f, .68f), (.12f, .77f), (.02f, .77f), (.02f, .96f), (0, .96f)).Metal(Brass));
    }

    /// <summary>A lump of smoke, or of fire when it glows: explosions are made of many.</summary>
    public static Solid Puff(bool glows)
    {
        var s = Ball(.36f, 20);
        foreach (var (x, y, z, r) in new[] { (.26f, .1f, .1f, .25f), (-.24f, .16f, .06f, .24f), (.04f, .28f, -.05f, .24f), (.02f, -.2f, .2f, .25f), (-.08f, -.02f, -.28f, .26f) })
            s.Add(Ball(r, 16).Move(x, y, z));
        return (glows ? s.Glow(Snow) : s.Gloss(Snow, .9f)).Tinted();
    }

    public static Toy DrumPieces()
    {
        var toy = Drinks.Pieces(Shards.Of(wall, 5, [0, .5f, 1], p => p * P(.93f, 1, .93f), .5f,
            s => s.Paint(Fire, roughness: .28f), s => s.Paint(Ink, roughness: .6f)));
        Drinks.Piece(toy, Lid(.33f, .04f).Move(0, .93f, 0).Paint(Deep));
        return Drinks.Piece(toy, Sign(.34f).Move(0, .47f, .34f));
    }
}
