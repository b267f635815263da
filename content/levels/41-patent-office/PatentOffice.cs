using static System.MathF;

namespace Models;

/// <summary>
/// Inventors bring machines with one fault each, which has a red tag. Beside them a hamster builds a bed for itself, day by day, and on
/// the tenth it has to work in it.
/// </summary>
public sealed class PatentOffice : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        .. Enumerable.Range(1, 9).Select(static day => new Model($"patent-hamster-{day}", Kind.Thing, () => Day(day)) { Finest = .7f }),
        new("patent-lamp", Kind.Thing, Lamp) { Finest = .6f },
        new("patent-cushion", Kind.Thing, static () => Cushion()) { Finest = .6f },
        new("bathing-cap", Kind.Thing, BathingCap) { Finest = .6f },
        new("half-coat", Kind.Hanging, HalfCoat) { Finest = .6f },
        new("paper-collar", Kind.Hanging, Collar) { Finest = .6f },
    ];

    internal const string Enamel = "#8fb5ae", Deep = "#557f80", Linen = "#e9dcc0", Slate = "#55627a", Lilac = "#a59bbd", Tag = "#c8382c";
    const string Fur = "#dba766", Belly = "#f8efdf", Rose = "#e9a99b";

    // ---------------------------------------------------------------- what all machines have

    /// <summary>A red tag on a string, which hangs on the part that fails: .5 wide, 1.1 high and placed by its knot.</summary>
    internal static Solid RedTag()
    {
        Vector2[] card = [new(-.25f, -1.1f), new(.25f, -1.1f), new(.25f, -.46f), new(.1f, -.28f), new(-.1f, -.28f), new(-.25f, -.46f)];
        return Cut(card, .05f, .015f, .04f).Gloss(Tag, .3f)
            .Add(Box(.075f, .3f, .07f, .02f).Move(0, -.66f, 0).Paint(Cream), Ball(.048f, 12).Size(1, 1, .8f).Move(0, -.93f, 0).Paint(Cream),
            Ringlet(.045f, .018f, 16, 6).Move(0, -.38f, .02f).Metal(Brass),
            Limb(P(0, 0, 0), P(0, -.36f, .03f), .014f, .014f, 6).Paint(Ink));
    }

    /// <summary>A pillow, .8 wide and .26 high.</summary>
    internal static Solid Cushion() => Egg(.42f, .14f, .32f, 26).Move(0, .14f, 0).Felt(Lilac, .6f)
        .Add(Egg(.43f, .03f, .33f, 26).Move(0, .14f, 0).Felt(Cream, .6f),
        Ball(.04f, 10).Size(1, .5f, 1).Move(0, .275f, 0).Felt(Cream, .6f));

    // ---------------------------------------------------------------- the hamster

    /// <summary>A hamster, 1.3 high, whose joints are "hamster", "hamster-head", "paw1", "paw2", "foot1" and "foot2".</summary>
    internal static Toy AddHamster(Toy toy, string parent, Vector3 at, float size = 1, bool sleeps = false)
    {
        var body = Egg(.4f, .45f, .34f, 28).Move(0, .46f, 0).Felt(Fur, .5f)
            .Add(Egg(.3f, .34f, .12f, 22).Move(0, .42f, .25f).Felt(Belly, .5f), Ball(.07f, 12).Move(0, .2f, -.36f).Felt(Belly, .5f));
        var head = Egg(.38f, .31f, .32f, 30).Felt(Fur, .5f)
            .Add(Ball(.19f, 18).Size(1, .9f, .8f).Move(.2f, -.09f, .16f).Mirror().Felt(Belly, .5f),
            Ball(.045f, 10).Move(0, -.02f, .33f).Paint("#c9776c"), Egg(.05f, .03f, .02f, 10).Move(.29f, -.07f, .27f).Mirror().Paint(Rose),
            Box(.09f, .08f, .03f, .01f).Move(0, -.15f, .3f).Paint(Snow),
            Egg(.11f, .12f, .05f, 16).Move(.27f, .27f, -.03f).Mirror().Felt(Fur, .5f),
            Egg(.07f, .08f, .03f, 14).Move(.27f, .27f, .01f).Mirror().Paint(Rose));
        head.Add(sleeps ? Tube(.018f, .018f, 6, 1, P(.08f, .09f, .3f), P(.15f, .05f, .3f), P(.22f, .09f, .27f)).Mirror().Paint(Ink)
            : Eyes(.15f, .075f).Move(0, .09f, .27f));
        toy.Part("hamster", parent, at, body.Size(size)).Part("hamster-head", "hamster", P(0, .98f, .06f) * size, head.Size(size));
        foreach (int x in new[] { -1, 1 })
            toy.Part(x < 0 ? "paw1" : "paw2", "hamster", P(x * .32f, .62f, .1f) * size,
                Limb(P(0, 0, 0), P(x * .08f, -.16f, .2f), .09f, .065f, 12).Felt(Fur, .5f)
                .Add(Ball(.065f, 10).Move(x * .08f, -.17f, .23f).Paint(Rose)).Size(size))
                .Part(x < 0 ? "foot1" : "foot2", "hamster", P(x * .18f, .14f, .05f) * size,
                Egg(.11f, .07f, .2f, 14).Move(0, -.07f, .14f).Paint(Rose).Size(size));
        return toy;
    }

    /// <summary>A wheel for a hamster, which looks at the player, around its middle. With fewer rungs it isn't ready.</summary>
    internal static Solid Wheel(float radius, float deep, int rungs, int ready, string paint = Enamel)
    {
        var s = Ringlet(radius, .06f * radius, 52, 8).Move(0, 0, deep / 2).Paint(paint);
        s.Add(Ringlet(radius, .06f * radius, 52, 8).Move(0, 0, -deep / 2).Paint(paint));
        for (int i = 0; i < ready; i++)
        {
            float a = i * Tau / rungs + PI, x = Sin(a) * radius, y = Cos(a) * radius;
            s.Add(Limb(P(x, y, -deep / 2), P(x, y, deep / 2), .04f * radius, .04f * radius, 8).Wood(Oak));
        }
        for (int i = 0; i < 3 && ready > 1; i++)
            s.Add(Box(radius * 2, .09f * radius, .05f, .015f).Turn(0, 0, i * 60 + 30).Move(0, 0, -deep / 2).Wood(Plank));
        return s;
    }

    /// <summary>
    /// A hamster and what it has built by that day: a ring, then a wheel with more and more rungs, a cushion, a curtain and a lunch box. On
    /// the seventh it sleeps in there, on the eighth somebody brings a hooter, and on the ninth a belt.
    /// </summary>
    static Toy Day(int day)
    {
        var toy = new Toy().Part("bed", "", P(0, 0, 0), Lid(1.35f, .08f, 36).Size(1.1f, 1, .62f).Move(.25f, .06f, 0).Felt("#cfc3a8", .6f));
        if (day == 1)
            toy.On("bed", Wheel(.7f, .3f, 12, 1).Turn(0, 90).Move(.75f, .26f, .05f), RedTag().Size(.5f).Turn(0, -60).Move(.75f, .46f, .6f));
        else
        {
            float lean = day == 2 ? 14 : 0;
            toy.On("bed", Wheel(.82f, .5f, 12, Math.Min(12, day * 3 - 2)).Turn(0, 0, lean).Move(.72f, .96f, -.12f));
            if (day > 2) toy.On("bed", Limb(P(.72f, .96f, -.46f), P(.3f, .06f, -.5f), .05f, .06f, 8)
                .Add(Limb(P(.72f, .96f, -.46f), P(1.14f, .06f, -.5f), .05f, .06f, 8)).Wood(Oak));
        }
        if (day >= 4) toy.On("bed", Cushion().Size(1.2f).Move(.72f, .18f, 0));
        if (day >= 5) toy.On("bed", Curtain().Move(.72f, .96f, .16f));
        if (day >= 6) toy.On("bed", LunchBox().Move(1.62f, .04f, .34f));
        if (day >= 8) toy.On("bed", Hooter().Size(.8f).Move(.72f, 1.8f, -.1f));
        if (day == 9)
            toy.On("bed", Tube(.04f, .04f, 8, 1, P(.72f, 1.84f, .18f), P(1.6f, 1.96f, .18f), P(2.5f, 1.9f, .18f)).Gloss(Ink, .5f),
                Tube(.04f, .04f, 8, 1, P(.72f, .1f, .18f), P(1.6f, .2f, .18f), P(2.5f, .3f, .18f)).Gloss(Ink, .5f));
        bool sleeps = day is 7 or 8;
        AddHamster(toy, "bed", sleeps ? P(.72f, .42f, .02f) : P(-.62f, .06f, .12f), sleeps ? .62f : .95f, sleeps);
        if (sleeps) return toy;
        return day switch
        {
            1 => toy.On("paw1", Tube(.09f, .09f, 12, .2f, P(-.2f, -.12f, .3f), P(.2f, -.02f, .34f)).Felt("#9fc0d8", .5f)),
            2 or 3 or 5 => toy.On("paw1", Limb(P(-.1f, -.2f, .26f), P(-.2f, .3f, .34f), .03f, .03f, 8).Wood(Oak),
                Box(.3f, .14f, .14f, .03f).Turn(0, 0, 12).Move(-.2f, .34f, .34f).Metal(Steel)),
            9 => toy.On("hamster-head", Limb(P(-.04f, .38f, .1f), P(.06f, .62f, .1f), .03f, .03f, 8)
                .Add(Ball(.045f, 10).Move(-.06f, .28f, .14f)).Paint(Ink)),
            _ => toy.On("paw1", Limb(P(-.08f, -.1f, .3f), P(-.1f, .2f, .4f), .03f, .03f, 8).Wood("#f0c04a")),
        };
    }

    static Solid Curtain()
    {
        var s = Limb(P(-.8f, 0, 0), P(.8f, 0, 0), .025f, .025f, 8).Move(0, .5f, .1f).Metal(Brass);
        for (int i = 0; i < 5; i++) s.Add(Egg(.07f, .34f, .05f, 12).Move(-.62f + i * .085f, .2f, .12f)
            .Felt(i % 2 == 0 ? Lilac : Linen, .6f));
        return s;
    }

    /// <summary>A tin box with a handle and a carrot, .5 wide and .4 high.</summary>
    internal static Solid LunchBox() => Box(.5f, .32f, .3f, .05f).Move(0, .16f, 0).Gloss("#c98f7f", .4f)
        .Add(Box(.52f, .04f, .32f, .015f).Move(0, .24f, 0).Paint(Cream),
        Tube(.025f, .025f, 8, 1, P(-.12f, .32f, 0), P(-.08f, .44f, 0), P(.08f, .44f, 0), P(.12f, .32f, 0)).Metal(Brass));

    /// <summary>A horn that points to the right, .9 wide, around its foot.</summary>
    internal static Solid Hooter() => Lathe(26, .01f, (0, 0), (.08f, 0), (.1f, .3f), (.18f, .55f), (.34f, .72f), (.3f, .72f), (.14f, .52f),
        (0, .4f)).Turn(0, 0, -90).Move(-.3f, .26f, 0).Metal(Brass, .2f)
        .Add(Ball(.17f, 16).Move(-.42f, .26f, 0).Gloss(Slate, .4f), Limb(P(-.1f, 0, 0), P(-.1f, .2f, 0), .04f, .04f, 8).Metal(Steel));

    // ---------------------------------------------------------------- what inventors and others wear

    /// <summary>Whoever has ideas has a bulb on his hat, .5 high.</summary>
    static Toy Lamp() => Lathe(20, .01f, (0, 0), (.09f, 0), (.09f, .12f), (0, .12f)).Metal(Steel)
        .Add(Ball(.17f, 18).Move(0, .27f, 0).Glow("#ffe9a8"), Ringlet(.17f, .012f, 20, 5).Move(0, .27f, 0).Metal(Brass),
        Tube(.012f, .012f, 5, 1, P(-.06f, .2f, .17f), P(-.03f, .3f, .17f), P(.03f, .3f, .17f), P(.06f, .2f, .17f)).Paint(Coral));

    /// <summary>A rubber cap with a flower, for a head of .34, placed by its rim.</summary>
    static Toy BathingCap()
    {
        var s = Lathe(26, .02f, (0, 0), (.2f, 0), (.2f, .07f), (.16f, .2f), (.07f, .27f), (0, .28f)).Gloss("#f3f0e4", .4f)
            .Add(Band(.185f, .215f, 0, .045f).Gloss(Coral, .4f));
        for (int i = 0; i < 5; i++) s.Add(Egg(.045f, .045f, .02f, 10).Move(.1f + .055f * Sin(i * Tau / 5), .15f + .055f * Cos(i * Tau / 5),
            .17f).Gloss(Pink, .4f));
        return s.Add(Ball(.03f, 8).Move(.1f, .15f, .19f).Paint(Sun));
    }

    /// <summary>The left half of a tailcoat with its white stitches, .36 wide and .8 high, placed by its hem.</summary>
    static Toy HalfCoat()
    {
        var s = Cut([new(-.02f, 0), new(.34f, -.06f), new(.33f, .42f), new(.31f, .82f), new(.1f, .86f), new(-.01f, .5f)], .05f, .015f,
            .03f).Felt(Slate, .5f).Add(Cut([new(.0f, .48f), new(.1f, .87f), new(.2f, .86f), new(.13f, .6f)], .07f, .015f, .01f)
            .Felt(Lilac, .5f));
        for (int i = 0; i < 5; i++) s.Add(Limb(P(.28f, .04f + i * .15f, .03f), P(.28f, .11f + i * .15f, .03f), .012f, .012f, 5)
            .Paint(Cream));
        return s.Add(Ball(.03f, 10).Move(.06f, .28f, .035f).Mirror().Keep(static p => p.X > 0).Metal(Brass),
            Ball(.03f, 10).Move(.06f, .44f, .035f).Metal(Brass));
    }

    /// <summary>A stiff collar with a bow tie for a vase, around its neck.</summary>
    static Toy Collar() => Band(.15f, .175f, -.03f, .05f).Paint(Snow)
        .Add(Cut([new(0, .015f), new(.1f, .06f), new(.1f, -.06f), new(0, -.015f)], .04f, .01f, .01f).Mirror().Move(0, 0, .19f)
        .Gloss(Slate, .4f),
        Ball(.025f, 8).Move(0, 0, .205f).Gloss(Ink, .4f));
}
