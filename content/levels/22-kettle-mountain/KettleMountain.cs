namespace Models;

/// <summary>The slopes of a little volcano of papier-mâché, flatter than they are wide. Faces, patches and ledges are laid on them.</summary>
readonly record struct Slopes(float Wide, float Tall, float Top)
{
    public const float Deep = .62f;
    static readonly string[] reds = ["#c58a70", "#b87b65", "#cf9b7e", "#bf826b", "#ca9276"];

    public float Reach(float y) => Top + (Wide - Top) * MathF.Pow(1 - Math.Clamp(y / Tall, 0, 1), 1.45f);

    public Solid Layers(int count = 10)
    {
        var s = new Solid();
        for (int i = 0; i < count; i++)
        {
            float from = Tall * i / count, to = Tall * (i + 1) / count;
            int layer = i;
            s.Add(Lathe(48, .03f, (0, from - .04f), (Reach(from) + .03f, from - .04f), (Reach(to) + .045f, to), (0, to))
                .Bend(p => P(p.X * (1 + .016f * MathF.Sin(p.X * 7 + layer * 2)), p.Y + .02f * MathF.Sin(p.X * 6 + layer * 1.7f), p.Z
                    * Deep)).Felt(reds[i % 5], .7f));
        }
        return s;
    }

    /// <summary>Lays a piece that looks at the player on the slope, so many degrees to the right.</summary>
    public Solid On(Solid piece, float degrees, float y, float off = 0)
    {
        float a = degrees * Angles.Degree, r = Reach(y), tilt = MathF.Atan((r - Reach(y + .1f)) / .1f);
        return piece.Turn(MathF.Atan2(Deep * MathF.Sin(a), MathF.Cos(a)) / Angles.Degree, -tilt / Angles.Degree * .8f)
            .Move((r + off) * MathF.Sin(a), y, (r * Deep + off) * MathF.Cos(a));
    }

    /// <summary>What it is made of: yesterday's paper shows here and there.</summary>
    public Solid Papers(params ReadOnlySpan<(float Degrees, float Y)> places)
    {
        var s = new Solid();
        foreach (var (i, (degrees, y)) in places.ToArray().Index())
        {
            var sheet = Box(.4f, .28f, .03f, .008f).Felt("#e9dcc2", .5f);
            for (int k = 0; k < 4; k++) sheet.Add(Box(k == 0 ? .26f : .32f, k == 0 ? .035f : .014f, .01f, .002f)
                .Move(k == 0 ? -.02f : 0, .08f - k * .055f, .018f).Paint("#8d8078"));
            s.Add(On(sheet.Turn(0, 0, i * 47 % 40 - 20), degrees, y, .05f));
        }
        return s;
    }
}

/// <summary>Levels 211 and 212: robots come to a mountain that sleeps, and to one that only kneels. Far back, it grows a handle and a spout.</summary>
public sealed class KettleMountain : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("sleeping-mountain", Kind.Hanging, Sleeper) { Finest = .48f },
        new("tin-spade", Kind.Hanging, () => Spade()) { Finest = .56f },
        new("tin-arm", Kind.Hanging, () => Arm()) { Finest = .56f },
        new("screw-box", Kind.Thing, ScrewBox) { Finest = .56f },
        new("bucket-mask", Kind.Hanging, Bucket) { Finest = .56f },
        new("stair-camel", Kind.Hanging, StairCamel) { Finest = .48f },
        new("tin-sack", Kind.Hanging, Sack) { Finest = .56f },
        new("kettle-site-handle", Kind.Hanging, () => Site(false)) { Finest = .36f },
        new("kettle-site-spout", Kind.Hanging, () => Site(true)) { Finest = .36f },
    ];

    const string Enamel = "#7fb1b3", Sand = "#d3ab80";

    /// <summary>A lid of enamel with a brass knob, placed by its rim.</summary>
    internal static Solid Lid(float radius) => Lathe(40, .02f, (0, -.05f), (radius, -.05f), (radius * 1.05f, 0), (radius * .97f, .05f),
        (radius * .6f, .2f), (radius * .2f, .25f), (0, .25f)).Size(1, 1, .75f).Gloss(Enamel, .25f)
        .Add(Lathe(20, .015f, (0, .22f), (.07f, .22f), (.05f, .3f), (.12f, .38f), (.1f, .46f), (0, .48f)).Metal(Brass),
        Ringlet(radius * 1.02f, .025f, 40, 8).Turn(0, 90).Size(1, 1, .75f).Paint(Cream));

    internal static Solid Spade() => Limb(P(0, .5f, 0), P(0, -.32f, 0), .025f, .025f, 8).Wood(Oak)
        .Add(Box(.2f, .04f, .05f, .015f).Move(0, .52f, 0).Wood(Walnut),
        Cut([new(-.14f, 0), new(.14f, 0), new(.13f, -.24f), new(0, -.34f), new(-.13f, -.24f)], .03f, .01f, .03f).Move(0, -.28f, 0)
        .Metal(Tin));

    // ---------------------------------------------------------------- 211: it sleeps

    /// <summary>
    /// A mountain below a quilt and a lid. "1" to "4" are ledges for those who dig, "5" to "8" a shelf in its shade; an arm from yesterday goes on by itself. It is
    /// placed by its foot.
    /// </summary>
    static Toy Sleeper()
    {
        var hill = new Slopes(2.3f, 3.35f, .52f);
        var ground = Lathe(44, .05f, (0, -5), (2.3f, -5), (2.5f, -.5f), (2.62f, -.2f), (2.4f, 0), (0, .02f)).Size(1, 1, .62f)
            .Felt(Sand, .7f);
        for (int i = 0; i < 9; i++) ground.Add(Egg(.16f + .05f * (i % 3), .1f + .03f * (i % 2), .14f, 14)
            .Move(-2.3f + i * .57f, -.06f, 1.2f - .05f * (i - 4) * (i - 4)).Felt(i % 2 == 0 ? "#c08a68" : "#b97a5e", .7f));
        var toy = new Toy().Part("foot", "", P(0, 0, 0), ground);

        var body = hill.Layers().Add(hill.Papers((-38, 1.9f), (44, 1.6f), (-24, 2.75f), (30, 2.6f), (62, .95f), (-66, 1.1f)),
            Ringlet(.53f, .1f, 34, 10).Turn(0, 90).Size(1, 1, .75f).Move(0, 3.33f, 0).Felt("#b9654f", .7f));
        foreach (int x in new[] { -1, 1 })
        {
            body.Add(hill.On(Tube(.034f, .034f, 10, 1, P(-.24f, .05f, 0), P(-.13f, -.05f, .03f), P(0, -.08f, .04f),
                P(.13f, -.05f, .03f), P(.24f, .05f, 0)).Paint(Ink), x * 21, 1.98f, .05f), hill.On(Egg(.17f, .1f, .05f,
                16).Paint("#e39a84"), x * 30, 1.62f, .03f),
                hill.On(Egg(.26f, .07f, .08f, 16).Turn(0, 0, -x * 14).Felt("#a65643", .7f), x * 20, 2.28f, .05f));
            for (int i = -1; i <= 1; i++) body.Add(hill.On(Limb(P(i * .13f, -.05f, .03f), P(i * .18f, -.14f, .05f), .016f, .01f, 6)
                .Paint(Ink), x * 21, 1.98f, .05f));
        }
        body.Add(Egg(.2f, .17f, .2f, 22).Move(0, 1.78f, .9f).Felt("#d88f6f", .7f));
        toy.Part("body", "foot", P(0, 0, 0), body)
            .Part("mouth", "body", P(0, 1.46f, .98f), Egg(.15f, .12f, .06f, 20).Turn(0, -30).Paint("#6d3440"))
            .Part("bubble", "body", P(.14f, 1.74f, 1.04f), Ball(.26f, 24).Move(.16f, .14f, .08f).Gloss("#cfe6ea", .08f),
            Egg(.06f, .04f, .02f, 10).Turn(0, 0, 40).Move(.1f, .26f, .3f).Paint(Snow))
            .Part("lid", "body", P(0, 3.44f, 0), Lid(.72f));

        // the quilt
        string[] cloths = ["#a9c5bd", Cream, "#c2b7cf", "#d8cba6", "#9db9cb"];
        var quilt = new Solid();
        for (int row = 0; row < 3; row++)
            for (int i = -5; i <= 5; i++)
                quilt.Add(hill.On(Egg(.27f, .22f, .09f, 16).Felt(cloths[(i + 10 + row * 2) % 5], .6f), i * 14.5f, .16f + row * .3f, .09f),
                    i is > -5 and < 5 && row < 2 ? hill.On(Ball(.035f, 8).Paint(Walnut), i * 14.5f, .16f + row * .3f, .18f) : new Solid());
        for (int i = -11; i <= 11; i++) quilt.Add(hill.On(Egg(.14f, .1f, .1f, 12).Felt(Snow, .5f), i * 7, 1.04f, .07f));
        toy.Part("quilt", "body", P(0, 0, 0), quilt);

        (float X, float Y, float Z)[] ledges = [(-1.96f, 1.12f, .75f), (-1.16f, 2.5f, .42f), (1.2f, 2.5f, .42f), (1.98f, 1.12f, .75f)];
        foreach (var (i, (x, y, z)) in ledges.Index())
            toy.On("foot", Box(.92f, .08f, .56f, .025f).Move(x, y - .04f, z).Wood(Plank),
                Box(.94f, .1f, .04f, .012f).Move(x, y - .06f, z + .29f).Paint(Shade), Limb(P(x - .34f, y - .05f, z + .14f),
                P(x - .34f, -.1f, z + .2f), .03f, .035f, 8).Wood(Oak),
                Limb(P(x + .34f, y - .05f, z + .14f), P(x + .34f, -.1f, z + .2f), .03f, .035f, 8).Wood(Oak),
                Egg(.2f, .11f, .16f, 14).Move(x + (x < 0 ? .34f : -.34f), y + .03f, z).Felt("#b9654f", .7f)).Part($"{i + 1}", "foot",
                P(x, y, z));
        toy.On("foot", Box(2.5f, .07f, .4f, .02f).Move(0, .62f, 1.72f).Wood(Plank),
            Box(2.52f, .1f, .04f, .012f).Move(0, .6f, 1.93f).Paint(Shade),
            Limb(P(1.1f, .6f, 1.72f), P(1.1f, -3, 1.72f), .045f, .05f, 8).Mirror().Wood(Oak));
        for (int i = 0; i < 4; i++) toy.Part($"{i + 5}", "foot", P(-.96f + i * .64f, .655f, 1.74f));

        var arm = Arm().Add(Spade().Turn(0, 0, 24).Move(.52f, .62f, .04f));
        return toy.On("foot", Lathe(24, .05f, (0, -4), (.7f, -4), (.62f, -.42f),
            (.2f, -.26f), (0, -.25f)).Move(-1.9f, 0, 2).Felt(Sand, .7f)).Part("arm", "foot", P(-1.9f, -.3f, 2), arm);
    }

    /// <summary>What a robot loses first, from its shoulder up.</summary>
    static Solid Arm() => Ball(.13f, 14).Metal(Sun, .28f).Add(Limb(P(0, .05f, 0), P(.1f, .5f, 0), .075f, .075f, 10).Metal(Steel, .28f),
        Limb(P(.1f, .5f, 0), P(.42f, .72f, 0), .11f, .09f, 12).Metal("#e0573f", .28f),
        Ringlet(.08f, .03f, 14, 6).Move(.5f, .76f, 0).Metal("#e5664a", .28f));

    /// <summary>A box of screws on the ground; one sits 2.2 above it.</summary>
    static Toy ScrewBox()
    {
        var s = Box(.8f, .42f, .56f, .03f).Move(0, .21f, 0).Wood(Plank).Add(Box(.84f, .06f, .6f, .02f).Move(0, .41f, 0).Wood(Oak),
            Disc(.12f, .03f, .01f, 18).Move(0, .2f, .29f).Metal(Tin),
            Box(.17f, .03f, .02f, .004f).Turn(0, 0, 30).Move(0, .2f, .31f).Paint(Ink));
        for (int i = 0; i < 5; i++) s.Add(Limb(P(-.6f + i * .05f, .04f, .3f + .09f * (i % 3)),
            P(-.46f + i * .06f, .05f, .38f + .07f * (i % 2)), .02f, .012f, 6).Metal(Tin));
        return s;
    }

    /// <summary>A bucket with painted eyes, over whoever wants to be a robot.</summary>
    static Toy Bucket() => Lathe(28, .02f, (0, .02f), (.36f, 0), (.39f, .03f), (.29f, .56f), (0, .58f)).Metal("#e0705a", .3f)
        .Add(Eyes(.12f, .085f).Move(0, .3f, .33f), Box(.2f, .035f, .02f, .008f).Move(0, .14f, .365f).Paint(Steel),
        Limb(P(0, .56f, 0), P(0, .74f, 0), .015f, .015f, 6).Metal(Steel), Ball(.045f, 10).Move(0, .76f, 0).Glow(Red),
        Ringlet(.38f, .02f, 28, 6).Turn(0, 90).Move(0, .02f, 0).Metal(Tin));

    // ---------------------------------------------------------------- 212: it kneels

    /// <summary>
    /// A camel kneels with stairs up to its hump. "1" to "3" march on them, "4" to "6" are saddlebags, and somebody waves on the "top". It is placed by the foot of
    /// the stairs.
    /// </summary>
    static Toy StairCamel()
    {
        const string fur = "#d6a97c", dark = "#b98860", pale = "#ecd2ab";
        var s = Lathe(44, .05f, (0, -5), (2.5f, -5), (2.6f, -.3f), (2.55f, -.03f), (0, -.02f)).Size(1, 1, .63f).Felt(Sand, .7f);
        // Stairs on trestles, with a runner.
        for (int i = 0; i < 10; i++)
        {
            float x = -2.36f + i * .25f, y = .25f + i * .245f;
            s.Add(Box(.29f, .09f, .62f, .02f).Move(x, y - .045f, .72f).Wood(i % 2 == 0 ? Plank : "#cf9c5c"),
                Box(.3f, .1f, .34f, .02f).Move(x, y - .04f, .72f).Felt("#9c6f86", .6f),
                Box(.05f, .25f, .6f, .012f).Move(x + .12f, y + .05f, .72f).Wood(Oak));
            if (i % 3 == 2) s.Add(Limb(P(x, y - .08f, .95f), P(x, -.05f, .98f), .035f, .04f, 8).Wood(Oak));
        }
        s.Add(Limb(P(-2.42f, .1f, 1.02f), P(-.02f, 2.42f, 1.02f), .05f, .05f, 8).Paint(Shade),
            Box(1.2f, .09f, .7f, .02f).Move(.56f, 2.6f, .6f).Wood(Plank),
            Box(1.22f, .12f, .04f, .012f).Move(.56f, 2.58f, .96f).Paint(Shade),
            Limb(P(1.08f, 2.56f, .8f), P(1.08f, .4f, .82f), .04f, .045f, 8).Wood(Oak));
        // the carpet on which it kneels
        s.Add(Box(5.2f, .1f, 3, .04f).Move(0, .02f, .12f).Felt("#b58a9c", .6f),
            Box(4.9f, .03f, .3f, .01f).Move(0, .07f, 1.36f).Felt("#e3cfa8", .6f),
            Box(5.2f, .3f, .06f, .025f).Move(0, -.08f, 1.64f).Felt("#b58a9c", .6f));
        for (int i = 0; i < 16; i++)
        {
            float x = -2.45f + i * .327f;
            s.Add(Cut([new(0, .1f), new(.11f, 0), new(0, -.1f), new(-.11f, 0)], .03f, .006f).Move(x, -.07f, 1.68f).Felt(i % 2 == 0
                ? "#e3cfa8" : "#8fb4ae", .6f), Limb(P(x, -.22f, 1.64f), P(x, -.42f, 1.65f), .03f, .05f, 8).Felt("#e3cfa8", .6f));
        }
        var toy = new Toy().Part("stairs", "", P(0, 0, 0), s);

        var body = Egg(1.5f, .74f, .56f, 64).Move(.25f, .82f, -.1f).Felt(fur, .7f)
            .Add(Egg(.78f, 1.05f, .48f, 52).Move(.28f, 1.62f, -.16f).Felt(fur, .7f),
            Egg(.55f, .3f, .4f, 24).Move(.28f, 2.44f, -.16f).Felt(dark, .7f),
            Egg(.5f, .2f, .26f, 20).Move(1.1f, .2f, .42f).Felt(dark, .7f), Egg(.52f, .2f, .26f, 20).Move(-.7f, .2f, .36f).Felt(dark, .7f),
            Egg(.2f, .13f, .17f, 16).Move(1.6f, .14f, .56f).Felt(pale, .6f), Tube(.06f, .03f, 8, 1, P(-1.2f, 1, -.2f),
            P(-1.5f, .8f, -.1f), P(-1.54f, .5f, 0)).Felt(dark, .7f), Ball(.1f, 12).Move(-1.54f, .42f, 0).Felt("#8d5f45", .8f));
        for (int i = 0; i < 7; i++) body.Add(Egg(.16f, .2f, .1f, 14).Move(.28f + (i - 3) * .17f, 2.52f - .035f * (i - 3) * (i - 3), .12f)
            .Felt(i % 2 == 0 ? dark : "#c7976c", .8f));
        // a saddle cloth with tassels
        body.Add(Egg(1.02f, .72f, .5f, 56).Move(.4f, 1.06f, .04f).Felt("#8fb4ae", .6f));
        for (int i = 0; i < 8; i++) body.Add(Limb(P(-.38f + i * .22f, .62f - .1f * MathF.Sin(i * .45f), .49f),
            P(-.38f + i * .22f, .42f - .1f * MathF.Sin(i * .45f), .52f), .03f, .045f, 8).Felt(Cream, .6f));
        toy.Part("camel", "stairs", P(0, 0, -.1f), body);
        toy.Part("neck", "camel", P(1.5f, .95f, .05f),
            Tube(.32f, .2f, 34, .8f, Growth.Curve(4, [P(-.12f, 0, 0), P(.28f, -.14f, .1f), P(.58f, .1f, .2f),
            P(.64f, .5f, .26f), P(.6f, .86f, .3f)])).Felt(fur, .7f), Ringlet(.25f, .045f, 24, 8).Turn(0, 90).Move(.64f, .44f, .26f).Felt("#9c6f86"), Ball(.08f, 14).Move(.66f, .36f, .53f).Metal(Brass));
        var head = Egg(.3f, .29f, .3f, 44).Felt(fur, .7f).Add(Egg(.25f, .2f, .27f, 40).Move(0, -.15f, .22f).Felt(pale, .6f),
            Egg(.035f, .02f, .02f, 10).Turn(0, 0, 24).Move(.08f, -.06f, .47f).Mirror().Paint("#7a5547"),
            Eyes(.15f, .085f).Move(0, .09f, .255f),
            Egg(.12f, .065f, .07f, 16).Turn(0, 0, -12).Move(.15f, .165f, .28f).Mirror().Felt(dark, .7f),
            Egg(.07f, .14f, .05f, 14).Turn(0, 0, -50).Move(.32f, .2f, 0).Mirror().Felt(dark, .7f),
            Lathe(24, .015f, (0, .26f), (.19f, .26f), (.15f, .5f), (0, .52f)).Felt("#9c6f86"),
            Limb(P(.02f, .52f, 0), P(.2f, .42f, .1f), .012f, .012f, 6).Paint(Sun), Ball(.035f, 8).Move(.21f, .39f, .11f).Felt(Sun));
        toy.Part("head", "neck", P(.6f, 1.02f, .36f), head)
            .Part("jaw", "head", P(0, -.27f, .2f), Egg(.19f, .09f, .22f, 20).Felt("#dcb78c", .6f),
            Limb(P(.1f, .03f, .2f), P(.34f, .1f, .26f), .012f, .012f, 6).Paint(Sun));

        (float X, float Y)[] bags = [(-.42f, .3f), (.36f, .3f), (1.14f, .3f)];
        foreach (var (i, (x, y)) in bags.Index())
            toy.On("stairs", Lathe(24, .04f, (0, y - .36f), (.27f, y - .36f), (.34f, y - .12f),
                (.3f, y + .04f), (0, y + .05f)).Size(1, 1, .8f).Move(x, 0, 1.34f).Felt("#a9805a"), Band(.29f, .33f, y - .03f,
                y + .05f).Size(1, 1, .8f).Move(x, 0, 1.34f).Felt(Cream), Limb(P(x - .25f, y, 1.22f), P(x * .9f, y + 1.1f, .56f), .025f,
                .025f, 6).Felt(Walnut), Limb(P(x + .25f, y, 1.22f), P(x * .9f + .1f, y + 1.1f, .56f), .025f, .025f, 6).Felt(Walnut),
                Egg(.1f, .09f, .03f, 12).Move(x, y - .16f, 1.61f).Felt("#c9a27a")).Part($"{i + 4}", "stairs", P(x, y + .05f, 1.36f));
        for (int i = 1; i <= 3; i++) toy.Part($"{i}", "stairs", P(-2.36f + i * .5f, .25f + i * .49f, .72f));
        toy.On("stairs", Limb(P(1.16f, 2.6f, .6f), P(1.16f, 3.7f, .6f), .03f, .025f, 8).Wood(Oak),
            Ball(.05f, 10).Move(1.16f, 3.74f, .6f).Metal(Brass));
        return toy.Part("flag", "stairs", P(1.16f, 3.46f, .6f),
            Cut([new(0, .2f), new(.62f, .02f), new(0, -.22f)], .02f, .005f, .02f).Felt(Cream).Sways(static p => .06f * p.X),
            Cut([new(.05f, .08f), new(.3f, .01f), new(.05f, -.08f)], .03f, .004f).Felt("#9c6f86").Sways(static p =>
            .06f * p.X)).Part("top", "stairs", P(.82f, 2.64f, .56f));
    }

    /// <summary>A sack for the back of whoever marches.</summary>
    static Toy Sack() => Lathe(24, .05f, (0, -.32f), (.24f, -.32f), (.32f, -.08f), (.22f, .2f), (.09f, .28f), (.15f, .4f), (0, .42f))
        .Felt("#a9805a", .6f).Add(Ringlet(.1f, .025f, 18, 6).Turn(0, 90).Move(0, .28f, 0).Felt(Cream),
        Box(.18f, .16f, .02f, .005f).Turn(0, 0, 12).Move(0, -.06f, .31f).Felt("#c9a27a"));

    // ---------------------------------------------------------------- far back

    /// <summary>The mountain on its way to being a kettle: at first with a handle, then with a spout, too. It is placed by its foot.</summary>
    static Toy Site(bool hasSpout)
    {
        var hill = new Slopes(1.5f, 2, .6f);
        var s = hill.Layers(7).Add(Lid(.74f).Move(0, 2.04f, 0), hill.On(Eyes(.22f, .12f), 0, 1.15f, .03f),
            hill.On(Smile(.2f, .09f, .03f), 0, .86f, .05f),
            Tube(.09f, .09f, 12, 1, P(-.9f, .8f, 0), P(-1.2f, 1.9f, 0), P(-.7f, 3.1f, 0), P(0, 3.35f, 0), P(.7f, 3.1f, 0),
            P(1.2f, 1.9f, 0), P(.9f, .8f, 0)).Metal(Brass), Limb(P(-.4f, 3.28f, 0), P(.4f, 3.28f, 0), .14f, .14f, 12).Wood(Walnut),
            Box(3.4f, .12f, 1.6f, .04f).Move(0, -.06f, 0).Wood(Plank),
            Limb(P(1.4f, -.1f, .3f), P(1.4f, -5, .3f), .08f, .09f, 8).Mirror().Wood(Oak));
        if (hasSpout) s.Add(Tube(.34f, .15f, 16, .3f, P(.8f, .6f, .2f), P(1.5f, .9f, .25f),
            P(1.8f, 1.5f, .25f), P(2.2f, 1.9f, .25f)).Gloss(Enamel, .25f), Ringlet(.17f, .05f, 20, 8).Turn(0, 50, 0).Move(2.22f, 1.92f,
            .25f).Metal(Brass));
        return s;
    }
}
