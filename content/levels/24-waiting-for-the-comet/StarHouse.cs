using static System.MathF;

namespace Models;

/// <summary>Levels 235 to 237: whoever waits indoors for the comet yawns, dines, or turns in circles.</summary>
public sealed class StarHouse : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("clock-beds", Kind.Thing, ClockBeds) { Finest = .56f },
        new("night-cap", Kind.Hanging, NightCap),
        new("clock-yawn", Kind.Hanging, ClockYawn),
        new("clock-eyes", Kind.Hanging, static () => Eyes(.17f, .13f)),
        new("moon-cart", Kind.Hanging, MoonCart) { Finest = .56f },
        new("ends-sign", Kind.Thing, () => Placards.Held(1.05f, (Orbit(0).Put(Placards.Cross(), .5f, -.28f, .6f), 1.6f),
            (Orbit(1).Put(Placards.Tick(), .5f, -.32f, .6f), 1.7f))) { Finest = .56f },
        new("sun-orrery", Kind.Hanging, SunOrrery) { Finest = .56f },
        new("saturn-hoop", Kind.Hanging, static () => Ringlet(.34f, .03f, 34, 8).Turn(0, 90).Size(1, .5f, 1).Metal(Brass)),
        new("crank-box", Kind.Thing, CrankBox) { Finest = .56f },
        new("night-lever", Kind.Thing, Lever) { Finest = .56f },
    ];

    /// <summary>A cap that hangs to one side, placed by its rim.</summary>
    static Toy NightCap() => Lathe(26, .02f, (0, 0), (.3f, 0), (.32f, .05f), (.28f, .1f), (0, .12f)).Size(1, 1, .8f).Felt(Cream)
        .Add(Tube(.26f, .05f, 16, .6f, P(0, .08f, 0), P(.05f, .26f, 0), P(.22f, .36f, .02f), P(.38f, .2f, .05f)).Felt("#6f8fc9"),
        Ball(.075f, 12).Move(.4f, .15f, .06f).Felt(Cream));

    /// <summary>
    /// What a clock has only while it yawns: shut eyes, a mouth, and two arms to stretch. It is placed by the middle of its face.
    /// </summary>
    static Toy ClockYawn() => Tube(.026f, .026f, 6, 1, P(.08f, .24f, .05f), P(.17f, .3f, .05f), P(.26f, .24f, .05f)).Mirror().Paint(Ink)
        .Add(Egg(.2f, .23f, .05f, 24).Move(0, -.08f, 0).Paint("#5b2f40"), Egg(.12f, .09f, .03f, 16).Move(0, -.2f, .04f).Paint("#ee8f92"),
        Tube(.055f, .05f, 10, .8f, P(.33f, 0, -.1f), P(.6f, .12f, -.08f), P(.66f, .5f, -.06f)).Mirror().Felt("#6f8fc9"),
        Ball(.1f, 14).Move(.66f, .56f, -.06f).Mirror().Felt(Cream));

    // ---------------------------------------------------------------- 235: yawning

    static readonly (float X, float Y)[] beds = [(-2.42f, 1.72f), (-1.46f, 2.06f), (-.49f, 2.24f), (.49f, 2.24f), (1.46f, 2.06f),
        (2.42f, 1.72f)];

    /// <summary>
    /// Six little beds side by side, "1" to "6", above a table with a "snack". Whoever is asleep has a "sleep" of its own, and a "yawn"
    /// goes from bed to bed. They stand on the ground.
    /// </summary>
    static Toy ClockBeds()
    {
        // the table with the midnight snack
        var toy = new Toy().Part("room", "", P(0, 0, 0), Box(2.7f, .09f, .56f, .03f).Move(0, .96f, 1.35f).Wood(Plank),
            Box(2.74f, .2f, .03f, .01f).Move(0, .85f, 1.63f).Felt("#6f86b8"),
            Limb(P(1.2f, .9f, 1.2f), P(1.24f, 0, 1.2f), .06f, .05f, 10).Mirror().Wood(Oak));
        for (int i = 0; i < 9; i++) toy.On("room", Egg(.155f, .07f, .02f, 14).Move((i - 4) * .3f, .75f, 1.63f).Felt("#6f86b8"));
        toy.Part("snack", "room", P(0, 1.01f, 1.35f));
        for (int i = 0; i < 6; i++)
        {
            var (x, y) = beds[i];
            string cloth = i % 2 == 0 ? "#6f86b8" : "#8a7fb0";
            toy.On("room", Box(.84f, .64f, .06f, .03f).Move(x, y, .37f).Wood(Plank),
                Box(.84f, .9f, .06f, .05f).Move(x, y + .13f, -.24f).Wood(Plank),
                Egg(.28f, .1f, .09f, 16).Move(x, y + .4f, -.17f).Felt(Cream), Egg(.4f, .08f, .06f, 18).Move(x, y + .3f, .38f).Felt(cloth),
                Cut([new(-.36f, 0), new(.36f, 0), new(.33f, -.32f), new(.1f, -.27f), new(-.08f, -.34f), new(-.34f, -.28f)], .02f, .006f, .03f)
                .Move(x, y + .28f, .415f).Felt(cloth), Star(.07f, .02f).Move(x + .02f, y + .13f, .432f).Paint(Cream),
                Limb(P(x, y - .2f, -.26f), P(x, 0, -.26f), .06f, .07f, 10).Wood(Oak));
            toy.Part($"{i + 1}", "room", P(x, y + .33f, -.04f)).Part($"sleep{i + 1}", "room", P(x, y + .42f, .1f), Snores(),
                NightCap().Body.Copy().Turn(0, 0, -74)
                .Move(-.1f, .02f, 0));
        }
        // a yawn on its way to the next one
        return toy.Part("yawn", "room", P(-1.7f, 1.6f, .5f), Egg(.17f, .13f, .1f, 20).Glow("#dcecff"),
            Ball(.1f, 14).Move(-.17f, -.03f, 0).Glow("#c8dcf6"), Ball(.045f, 10).Move(-.32f, -.08f, 0).Glow("#c8dcf6"),
            Ball(.03f, 10).Move(-.42f, -.12f, 0).Glow("#c8dcf6"));
    }

    /// <summary>Three letters, each larger than the one before.</summary>
    static Solid Snores()
    {
        var s = new Solid();
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(.04f, .26f, .16f), (.16f, .5f, .23f), (.02f, .84f, .32f)])
            s.Add(Placards.Line(.16f, "#dcecff", (-.5f, .5f), (.5f, .5f), (-.5f, -.5f), (.5f, -.5f)).Size(size).Move(x, y, 0));
        return s.Glow("#dcecff");
    }

    // ---------------------------------------------------------------- 236: the moon rides past

    /// <summary>
    /// The moon on a cart, in three sizes that a clip chooses between: "thin", "half" and "full". She carries "1" to "3", and waves. She is placed by the cart's floor, on a rail
    /// from edge to edge.
    /// </summary>
    static Toy MoonCart()
    {
        const string silver = "#dfe6f3", gold = "#ffc94a";
        var rail = Box(12.6f, .1f, .4f, .03f).Move(0, -.5f, 0).Wood(Oak)
            .Add(Limb(P(-6.3f, -.42f, .16f), P(6.3f, -.42f, .16f), .03f, .03f, 8).Metal(Brass));
        for (int i = -4; i <= 4; i++) rail.Add(Limb(P(i * 1.5f, -.5f, 0), P(i * 1.5f, -4, 0), .05f, .07f, 10).Wood(Oak));
        for (int i = -4; i < 4; i++)
        {
            rail.Add(Tube(.02f, .02f, 6, 1, [.. Enumerable.Range(0, 7)
                .Select(k => P((i + k / 6f) * 1.5f, -.62f - .5f * Sin(k * PI / 6), .08f))])
                .Felt(Cream));
            for (int k = 1; k < 4; k++) rail.Add(k == 2 ? Ball(.16f, 16).Move((i + .5f) * 1.5f, -1.26f, .08f).Glow("#ffd98a")
                : Star(.12f, .04f).Move((i + k * .25f) * 1.5f, -1.1f, .08f).Glow("#9fc4f4"));
        }
        var toy = new Toy().Part("rail", "", P(0, 0, 0), rail);
        var bed = Box(2.5f, .12f, .8f, .05f).Move(0, -.06f, 0).Paint("#4a5c92")
            .Add(Box(2.5f, .16f, .06f, .03f).Move(0, .02f, .4f).Wood(Plank),
            Limb(P(1.25f, 0, .3f), P(1.5f, .34f, .3f), .04f, .04f, 8).Mirror().Metal(Brass),
            Ball(.07f, 12).Move(1.52f, .36f, .3f).Mirror().Glow(Lamp));
        for (int i = 0; i < 5; i++) bed.Add(Star(.065f, .02f).Move((i - 2) * .48f, .02f, .44f).Paint(Cream));
        toy.Part("cart", "rail", P(0, 0, 0), bed);
        foreach (int x in new[] { -1, 1 }) toy.Part(x < 0 ? "wheel1" : "wheel2", "cart", P(x * .8f, -.24f, .34f),
            Detail.Far(.7f, static () => Ringlet(.19f, .035f, 26, 8).Wood(Walnut).Add(Box(.36f, .04f, .03f, .01f).Wood(Walnut),
            Box(.04f, .36f, .03f, .01f).Wood(Walnut), Disc(.06f, .06f, .01f, 14).Metal(Brass))));

        // thin: a sickle on her back, with her nose in the air
        var crescent = Enumerable.Range(0, 23).Select(static i => (i / 22f - .5f) * 3.3f);
        Vector2[] sickle = [.. crescent.Select(static a => new Vector2(1.18f * Sin(a), -1.18f * Cos(a))),
            .. crescent.Reverse().Skip(1).SkipLast(1).Select(static a => new Vector2(1.04f * Sin(a), .42f - 1.16f * Cos(a)))];
        toy.Part("thin", "cart", P(0, 0, 0), Cut(sickle, .34f, .07f).Move(0, 1.2f, 0).Felt(silver), Face(.34f, .5f).Move(0, .42f, .19f),
            Egg(.09f, .08f, .12f, 16).Move(.02f, .3f, .24f).Felt(silver));
        // half: she has eaten, and sits
        var bowl = Ball(1.2f, 46).Keep(static p => p.Y < .02f).Size(1, 1, .56f).Move(0, 1.24f, 0).Felt("#ebe3c6")
            .Add(Lid(1.2f, .1f, 40).Size(1, 1, .56f).Move(0, 1.3f, 0).Felt("#f7efd4"), Face(.44f).Move(0, .98f, .655f),
            Egg(.11f, .09f, .12f, 16).Move(0, .82f, .7f).Felt("#ebe3c6"));
        toy.Part("half", "cart", P(0, 0, 0), bowl);
        // full: two chins, and a napkin
        var full = Ball(1.3f, 60).Size(1, .96f, .7f).Move(0, 1.3f, 0).Felt(gold)
            .Add(Egg(.62f, .16f, .2f, 24).Move(0, .56f, .72f).Felt("#f2b83a"), Egg(.42f, .13f, .18f, 22).Move(0, .74f, .84f).Felt(gold),
            Face(.58f).Move(0, 1.52f, .87f), Egg(.14f, .11f, .13f, 18).Move(0, 1.34f, .94f).Felt("#f2b83a"),
            Cut([new(-.3f, 0), new(.3f, 0), new(.22f, -.3f), new(0, -.42f), new(-.22f, -.3f)], .03f, .01f, .04f).Turn(0, -8)
            .Move(0, .52f, .9f).Felt(Snow));
        // a little crown, for the queen that she is
        for (int i = 0; i < 5; i++) full.Add(Lathe(10, .005f, (0, 0), (.07f, 0), (0, .24f)).Move((i - 2) * .15f, 2.5f - .02f * (i - 2)
            * (i - 2), .12f).Metal(Brass), Ball(.035f, 10).Move((i - 2) * .15f, 2.76f - .02f * (i - 2) * (i - 2),
            .12f).Gloss("#7a6ab0", .2f));
        toy.Part("full", "cart", P(0, 0, 0), full.Add(Band(.3f, .36f, 0, .09f).Move(0, 2.46f, .1f).Size(1, 1, 1).Metal(Brass)));
        toy.Part("hand", "cart", P(1.5f, 1.2f, .5f), Egg(.2f, .22f, .1f, 18).Felt(Cream),
            Limb(P(-.1f, .14f, 0), P(-.13f, .32f, 0), .05f, .045f, 8).Felt(Cream),
            Limb(P(0, .16f, 0), P(0, .36f, 0), .05f, .045f, 8).Felt(Cream),
            Limb(P(.1f, .14f, 0), P(.13f, .31f, 0), .05f, .045f, 8).Felt(Cream), Band(.11f, .16f, -.28f, -.18f).Felt("#4a5c92"));
        // who comes after her: the half one, and the full one with twice the gold
        toy.Part("next", "cart", P(0, 0, 0), Train(-2.44f, 2.1f, 1), Train(-4.86f, 2.4f, 2), bowl.Copy().Size(.84f).Move(-2.44f, 0, 0),
            full.Copy().Size(.9f).Move(-4.86f, 0, 0));
        return toy.Part("1", "cart", P(0, 0, .1f)).Part("2", "cart", P(0, 0, .1f)).Part("3", "cart", P(0, 0, .1f));
    }

    /// <summary>A cart behind hers, with as many coins on it as its moon is worth.</summary>
    static Solid Train(float x, float wide, int coins)
    {
        var cart = Box(wide, .12f, .8f, .05f).Move(x, -.06f, 0).Paint("#4a5c92")
            .Add(Box(wide, .16f, .06f, .03f).Move(x, .02f, .4f).Wood(Plank));
        foreach (int side in new[] { -1, 1 })
            cart.Add(Ringlet(.19f, .035f, 26, 8).Move(x + side * wide * .36f, -.24f, .34f).Wood(Walnut));
        for (int i = 0; i < coins; i++) cart.Add(Disc(.2f, .07f, .015f, 26).Move(x + (i - (coins - 1) * .5f) * .46f, .04f, .5f)
            .Metal("#ffc93c"));
        return cart;
    }

    // ---------------------------------------------------------------- 237: the orrery

    /// <summary>On a board: a planet with its plate before the sun, where it hurries, or at the end of its way.</summary>
    static Solid Orbit(int end)
    {
        var s = Disc(.26f, .05f, .01f, 30).Move(0, .08f, 0).Paint("#f0b63a").Add(Placards.Line(.022f, Ink, [.. Enumerable.Range(0, 25)
            .Select(static i => (.58f * Sin(i * PI / 12), .06f + .11f * Cos(i * PI / 12)))]));
        if (end == 0) for (int i = -1; i <= 1; i++) s.Add(Placards.Line(.028f, "#3f7fc4", (-.56f + .06f * i * i, -.06f + i * .13f),
            (-.28f, -.06f + i * .13f)));
        return s.Put(end == 0 ? Placards.Plate("#3f7fc4") : Placards.Plate("#3f7fc4").Put(Placards.Sight(), 0, 0, 1.25f), end * .56f,
            end == 0 ? -.06f : .06f, .62f + end * .12f);
    }

    /// <summary>How wide and how deep the ways of the planets are, and how high above the middle of the sun.</summary>
    static readonly (float Wide, float Deep, float High)[] rails = [(2.2f, .95f, 1.02f), (2.2f, .95f, -.3f), (1.5f, .8f, -1.62f)];

    /// <summary>
    /// A sun of brass who would rather sleep, with three rails round her: "1" to "6" are planets on the upper two, "7" and "8" are on the lowest. "9" to "12" are at the ends of
    /// her longest rays. She is placed by her middle.
    /// </summary>
    static Toy SunOrrery()
    {
        var sun = Ball(.92f, 56).Size(1, 1, .8f).Metal("#e7b758");
        for (int i = 0; i < 16; i++)
        {
            float a = i * PI / 8, r = i % 2 == 0 ? 1.34f : 1.14f;
            sun.Add(Cut([new(-.13f, .84f), new(.13f, .84f), new(.05f, r), new(0, r + .06f), new(-.05f, r)], .07f, .02f, .02f)
                .Turn(0, 0, i * 22.5f).Metal(i % 2 == 0 ? Brass : "#f0cf86"));
        }
        sun.Add(Egg(.15f, .11f, .05f, 18).Move(.5f, -.2f, .6f).Mirror().Paint("#de9a72"),
            Egg(.1f, .085f, .1f, 16).Move(0, .02f, .76f).Metal("#f0cf86"), Tube(.024f, .024f, 8, 1, P(-.2f, -.36f, .67f),
            P(-.08f, -.42f, .69f), P(.08f, -.42f, .69f), P(.2f, -.36f, .67f)).Paint("#6b3f3a"), Eyes(.3f, .15f).Move(0, .26f, .66f));
        foreach (int x in new[] { -1, 1 }) sun.Add(Tube(.025f, .018f, 8, 1, P(x * .16f, .54f, .62f), P(x * .3f, .6f, .59f),
            P(x * .46f, .53f, .55f)).Paint("#9a5f44"));
        var toy = new Toy().Part("sun", "", P(0, 0, 0), sun)
            .Part("lids", "sun", P(0, .45f, .66f), Egg(.165f, .195f, .115f, 22).Move(.3f, -.19f, .005f).Mirror().Metal("#dba94e"),
            Tube(.018f, .018f, 6, 1, P(.18f, -.24f, .115f), P(.3f, -.29f, .13f), P(.42f, -.24f, .115f)).Mirror().Paint(Ink));
        toy.On("sun", Limb(P(0, -.8f, -.1f), P(0, -4, -.1f), .09f, .13f, 14).Metal("#8a97ad"),
            Band(.1f, .16f, -1.58f, -1.42f).Move(0, 0, -.1f).Metal(Brass));
        string[] metals = ["#f3d998", "#e2bd6a", "#f3d998"];
        for (int i = 0; i < 3; i++)
        {
            var (wide, deep, high) = rails[i];
            toy.On("sun", Tube(.04f, .04f, 8, 0,
                [.. Enumerable.Range(0, 49).Select(k =>
                P(wide * Sin(k * PI / 24), high - .055f, deep
                * Cos(k * PI / 24)))]).Metal(metals[i]), Limb(P(-wide, high - .055f, 0), P(-.1f, high * .5f - .3f, -.2f), .02f, .025f, 6).Mirror().Metal("#8a97ad"));
        }
        string[] colours = ["#8fb7c9", "#b7a1c6", "#9cbf9a", "#c9a58f", "#7f9fcb", "#c7bd8c", "#a7c6c0", "#cfa9b4"];
        for (int i = 1; i <= 8; i++)
        {
            string colour = colours[i - 1];
            toy.Part($"{i}", "sun", P(rails[i > 6 ? 2 : (i + 1) % 2].Wide * Sin(i), rails[i > 6 ? 2 : (i + 1) % 2].High, .4f),
                Detail.Far(.6f, () => Ball(.17f, 20).Move(0, .02f, 0).Felt(colour).Add(Ringlet(.16f, .022f, 22, 6).Turn(0, 84)
                .Move(0, .03f, 0).Paint(Cream))));
        }
        foreach (var (x, y, i) in (ReadOnlySpan<(float, float, int)>)[(-1.7f, 1.9f, 9), (1.2f, 2.06f, 10),
            (-2.6f, .5f, 11), (2.6f, .5f, 12)])
            toy.On("sun", Limb(P(x * .5f, y * .5f, -.3f), P(x, y, -1.9f), .03f, .02f, 8).Metal(Brass)).Part($"{i}", "sun", P(x, y, -1.86f));
        return toy;
    }

    /// <summary>What turns the planets: a box with a crank, "crank", and room for two on its lid. It stands on the ground.</summary>
    static Toy CrankBox()
    {
        var box = Box(1.5f, .96f, .6f, .05f).Move(0, .5f, 0).Wood(Plank).Add(Box(1.6f, .08f, .7f, .03f).Move(0, 1.02f, 0).Wood(Oak),
            Box(1.54f, .08f, .64f, .02f).Move(0, .04f, 0).Wood(Oak), Fittings.Gear(.26f, Brass).Move(-.36f, .54f, .33f),
            Fittings.Gear(.17f, "#8a97ad").Move(.04f, .7f, .33f));
        return new Toy().Part("box", "", P(0, 0, 0), box)
            .Part("crank", "box", P(.48f, .52f, .32f), Limb(P(0, 0, 0), P(0, 0, .12f), .04f, .04f, 8).Metal(Brass),
            Limb(P(0, 0, .12f), P(0, .28f, .12f), .035f, .035f, 8).Metal(Brass),
            Limb(P(0, .28f, .12f), P(0, .28f, .3f), .05f, .05f, 10).Gloss("#7a4f60", .3f));
    }

    /// <summary>A lever as high as a man, and a sign with a hand on it that says no. It stands on the ground.</summary>
    internal static Toy Lever()
    {
        var foot = Box(.8f, .34f, .5f, .06f).Move(0, .17f, 0).Metal("#76829c").Add(Box(.1f, .05f, .4f, .01f).Move(0, .35f, 0).Paint(Ink),
            Tube(.045f, .045f, 10, .5f, P(-.3f, .1f, .1f), P(-.7f, .05f, .2f), P(-1.4f, .05f, .1f), P(-2.2f, .05f, .2f))
            .Gloss("#2a3354", .4f),
            Limb(P(.62f, 0, .1f), P(.62f, .8f, .1f), .03f, .03f, 8).Wood(Oak),
            Box(.5f, .5f, .04f, .03f).Turn(0, 0, -5).Move(.62f, .98f, .12f).Paint(Cream),
            Egg(.1f, .11f, .015f, 18).Move(.62f, .93f, .145f).Paint("#42527f"));
        for (int i = 0; i < 4; i++) foot.Add(Limb(P(.56f + i * .042f, 1, .145f),
            P(.545f + i * .05f, 1.13f - Abs(i - 1.5f) * .02f, .145f), .018f, .018f, 6).Paint("#42527f"));
        return new Toy().Part("foot", "", P(0, 0, 0),
            foot.Add(Limb(P(.5f, .93f, .145f), P(.46f, 1, .145f), .018f, .018f, 6).Paint("#42527f")))
            .Part("lever", "foot", P(0, .34f, 0), Limb(P(0, 0, 0), P(0, 1.3f, 0), .05f, .04f, 10).Metal(Tin),
            Ball(.13f, 20).Move(0, 1.36f, 0).Gloss("#a8505c", .2f));
    }
}
