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

/// <summary>Levels 211 and 212: robots come to a mountain that sleeps, and climb it. Far back, it grows a handle and a spout.</summary>
public sealed class KettleMountain : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("own-arm-sign", Kind.Thing, () => Placards.Held(1.05f,
            (Fitting("#d8402c", "#d8402c").Put(Placards.Tick(), .4f, -.3f, .66f), 1.2f),
            (Fitting("#2f6fd0", "#d8402c").Put(Placards.Cross(), .4f, -.28f, .6f), 1.2f))) { Finest = .56f },
        new("oven-sign", Kind.Thing, () => Placards.Held(.95f, (Served((-.2f, 0), (.2f, 0)).Put(Placards.Cross(), .3f, -.26f, .62f), .95f),
            (Salamander(), 1.3f), (Served((-.32f, -.2f), (0, -.2f), (.32f, -.2f), (-.16f, .26f), (.16f, .26f))
            .Put(Placards.Tick(), .36f, -.28f, .62f), 1.1f))) { Finest = .56f },
        new("sleeping-mountain", Kind.Hanging, Sleeper) { Finest = .48f },
        new("tin-spade", Kind.Hanging, () => Spade()) { Finest = .56f },
        new("arms-sign", Kind.Thing, () => Placards.Held(1.15f, (Costs(2), 1.35f), (Costs(1), 1.2f))) { Finest = .56f },
        new("step-sign", Kind.Thing, () => Placards.HeldByHare(1.25f, (StepsBack(), 1.35f))) { Finest = .56f },
        new("screw-box", Kind.Thing, ScrewBox) { Finest = .56f },
        new("bucket-mask", Kind.Hanging, Bucket) { Finest = .56f },
        new("stair-hill", Kind.Hanging, StairHill) { Finest = .56f },
        new("tin-sack", Kind.Hanging, Sack) { Finest = .56f },
        new("kettle-site-handle", Kind.Hanging, () => Site(false)) { Finest = .36f },
        new("kettle-site-spout", Kind.Hanging, () => Site(true)) { Finest = .36f },
    ];

    const string Enamel = "#7fb1b3", Sand = "#d3ab80";

    /// <summary>On a board: an arm with a vase stops before a door of its own colour.</summary>
    static Solid Fitting(string arm, string door) => Box(.6f, .92f, .04f, .01f).Move(-.18f, 0, 0).Paint(door)
        .Add(Box(.44f, .8f, .06f, .01f).Move(-.18f, -.02f, 0).Paint(Snow),
        Placards.Line(.09f, arm, (-.3f, -.34f), (-.06f, -.14f), (-.18f, .04f)),
        Placards.Line(.05f, arm, (-.3f, .12f), (-.18f, .04f), (-.06f, .12f))).Put(Placards.Vase(arm), -.18f, .25f, .4f);

    /// <summary>On a board: what goes into the oven, the oven, and what comes out of it.</summary>
    static Solid Served(params ReadOnlySpan<(float X, float Y)> vases)
    {
        var s = new Solid();
        foreach (var (x, y) in vases) s.Put(Placards.Vase(y > 0 ? "#1f9e9a" : "#cc3a2b"), x, y, .46f);
        return s;
    }

    static Solid Salamander() => Egg(.4f, .17f, .05f, 26).Move(.04f, 0, 0).Add(Egg(.18f, .14f, .06f, 20).Move(-.38f, .07f, 0)).Paint(Ink)
        .Add(Placards.Line(.09f, Ink, (.34f, 0), (.58f, -.04f)), Placards.Line(.06f, Ink, (-.18f, -.1f), (-.22f, -.26f)),
        Placards.Line(.06f, Ink, (.24f, -.1f), (.28f, -.26f)), Box(.26f, .16f, .13f, .01f).Move(.06f, 0, 0).Paint("#f08a2a"),
        Disc(.045f, .14f, .01f, 14).Move(-.42f, .12f, 0).Paint("#f5b53a"));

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

    /// <summary>A robot, as a mouse paints him.</summary>
    static Solid Painted(int arms)
    {
        var robot = Cut([new(-.17f, -.2f), new(.17f, -.2f), new(.2f, .14f), new(-.2f, .14f)], .07f, .01f, .03f)
            .Add(Box(.26f, .2f, .07f, .02f).Move(0, .27f, 0), Box(.1f, .22f, .06f, .02f).Move(.1f, -.31f, 0).Mirror()).Paint("#d8402c")
            .Add(Ball(.035f, 10).Move(.06f, .28f, .035f).Mirror().Paint(Snow), Placards.Line(.022f, Ink, (0, .37f), (0, .44f)));
        for (int i = 0; i < arms; i++)
            robot.Add(Placards.Line(.05f, "#5d6872", (i * .5f - .25f, .08f), (i * .74f - .37f, -.16f)),
                Ball(.07f, 12).Size(1, 1, .5f).Move(i * .74f - .37f, -.2f, .06f).Paint("#e8a53a"));
        return robot;
    }

    /// <summary>Him, and as many cartridges as he has arms.</summary>
    static Solid Costs(int arms)
    {
        var costs = Painted(arms);
        for (int i = 0; i < arms; i++)
            costs.Add(Cut([new(-.06f, -.2f), new(.06f, -.2f), new(.06f, .08f), new(0, .22f), new(-.06f, .08f)], .08f, .008f)
                .Move(.5f + i * .16f, 0, .02f).Paint("#c8862c"), Box(.14f, .06f, .1f, .01f).Move(.5f + i * .16f, -.2f, .02f).Paint(Ink));
        costs.Move(arms > 1 ? -.15f : -.08f, 0, 0);
        return arms > 1 ? costs.Add(Box(.03f, 1, .03f, .005f).Move(.675f, 0, 0).Paint(Ink)) : costs;
    }

    /// <summary>
    /// A mountain below a quilt and a lid. "1" to "4" are places on a long board before it, and "5" to "8" ledges on its slopes. It is placed by
    /// its foot.
    /// </summary>
    static Toy Sleeper()
    {
        var hill = new Slopes(2.3f, 3.35f, .52f);
        var ground = Lathe(44, .05f, (0, -5), (2.3f, -5), (2.5f, -.5f), (2.62f, -.2f), (2.4f, 0), (0, .02f)).Size(1, 1, .62f)
            .Felt(Sand, .7f);
        for (int i = 0; i < 9; i++) ground.Add(Egg(.16f + .05f * (i % 3), .1f + .03f * (i % 2), .14f, 14)
            .Move(-2.3f + i * .57f, -.06f, 1.2f - .05f * (i - 4) * (i - 4)).Felt(i % 2 == 0 ? "#c08a68" : "#b97a5e", .7f));
        var toy = new Toy().Part("foot", "", P(0, 0, 0), ground);

        var body = hill.Layers().Add(Ringlet(.53f, .1f, 34, 10).Turn(0, 90).Size(1, 1, .75f).Move(0, 3.33f, 0).Felt("#b9654f", .7f));
        toy.Part("body", "foot", P(0, 0, 0), body).Part("lid", "body", P(0, 3.44f, 0), Lid(.72f));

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
                Egg(.2f, .11f, .16f, 14).Move(x + (x < 0 ? .34f : -.34f), y + .03f, z).Felt("#b9654f", .7f)).Part($"{i + 5}", "foot",
                P(x, y, z));
        toy.On("foot", Box(4.1f, .08f, .5f, .02f).Move(0, .35f, 1.72f).Wood(Plank),
            Box(4.12f, .12f, .04f, .012f).Move(0, .33f, 1.98f).Paint(Shade),
            Limb(P(1.7f, .33f, 1.72f), P(1.7f, -3, 1.72f), .045f, .05f, 8).Mirror().Wood(Oak));
        for (int i = 1; i <= 4; i++) toy.Part($"{i}", "foot", P(i * 1.02f - 2.55f, .39f, 1.74f));
        return toy;
    }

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

    // ---------------------------------------------------------------- 212: two forward, one back

    /// <summary>Somebody falls back by a step, and there the sight waits for him.</summary>
    static Solid StepsBack()
    {
        var steps = new Solid();
        for (int i = 0; i < 3; i++) steps.Add(Box(.42f, .2f + i * .22f, .05f, .006f).Move(-.42f + i * .42f, -.4f + i * .11f, 0)
            .Paint(i == 1 ? "#f2b71f" : "#a9917c"));
        return steps.Put(Painted(2).Turn(0, 0, 14), .44f, .26f, .5f).Put(Placards.Sight(), 0, .02f, .7f)
            .Add(Placards.Line(.035f, "#2f9a46", (.26f, .42f), (.12f, .45f), (.02f, .38f), (-.01f, .3f)),
            Cut([new(-.09f, 0), new(.09f, 0), new(0, -.13f)], .1f, .006f).Move(-.01f, .31f, .04f).Paint("#2f9a46"));
    }

    /// <summary>The middle of a step.</summary>
    static Vector3 Step(int i) => P(-2.15f + i * .56f, .2f + i * .4f, .4f);

    /// <summary>
    /// Seven steps up a hill, and a slide beside them. "1" to "3" march on them, and "left1" to "left3" shine on the steps to which those will
    /// fall back. "4" to "6" are on a shelf below, and somebody waves on the "top". It is placed by the foot of the stairs.
    /// </summary>
    static Toy StairHill()
    {
        var hill = new Slopes(2.3f, 3, .5f);
        var s = Lathe(44, .05f, (0, -5), (2.5f, -5), (2.6f, -.3f), (2.55f, -.03f), (0, -.02f)).Size(1, 1, .63f).Felt(Sand, .7f)
            .Add(hill.Layers(8).Move(.5f, 0, -.75f), Lid(.6f).Move(.5f, 3.02f, -.75f));
        for (int i = 0; i < 7; i++)
            s.Add(Box(.56f, .34f, .6f, .02f).Move(Step(i) + P(0, -.17f, 0)).Wood(i % 2 == 0 ? Plank : "#b98a58"),
                Limb(Step(i) + P(0, -.3f, .2f), P(Step(i).X, -.05f, .62f), .035f, .04f, 8).Wood(Oak));
        // how they come down again
        s.Add(Limb(Step(0) + P(-.3f, -.4f, .62f), Step(6) + P(.3f, -.3f, .62f), .05f, .05f, 8).Paint(Shade),
            Box(.9f, .09f, .7f, .02f).Move(1.9f, 2.86f, .3f).Wood(Plank), Box(.92f, .12f, .04f, .012f).Move(1.9f, 2.84f, .66f).Paint(Shade),
            Limb(P(2.25f, 2.8f, .5f), P(2.25f, -.1f, .55f), .04f, .045f, 8).Wood(Oak),
            Box(2, .08f, .4f, .02f).Move(1.4f, .26f, 1.25f).Wood(Plank), Box(2.02f, .1f, .04f, .012f).Move(1.4f, .24f, 1.46f).Paint(Shade),
            Limb(P(2.2f, .2f, 1.25f), P(2.2f, -.3f, 1.25f), .04f, .04f, 8).Wood(Oak),
            Limb(P(.6f, .2f, 1.25f), P(.6f, -.3f, 1.25f), .04f, .04f, 8).Wood(Oak));
        var toy = new Toy().Part("stairs", "", P(0, 0, 0), s);
        for (int i = 1; i <= 3; i++)
            toy.Part($"{i}", "stairs", Step(i * 2 - 2))
                .Part($"left{i}", "stairs", Step(i * 2 - 1), Box(.6f, .38f, .64f, .03f).Move(0, -.17f, 0).Paint("#ffcb2e"))
                .Part($"{i + 3}", "stairs", P(.1f + i * .65f, .3f, 1.26f));
        return toy.On("stairs", Limb(P(2.28f, 2.9f, .3f), P(2.28f, 4, .3f), .03f, .025f, 8).Wood(Oak),
            Ball(.05f, 10).Move(2.28f, 4.04f, .3f).Metal(Brass)).Part("flag", "stairs", P(2.28f, 3.76f, .3f),
            Cut([new(0, .2f), new(-.62f, .02f), new(0, -.22f)], .02f, .005f, .02f).Felt(Cream).Sways(static p => -.06f * p.X))
            .Part("top", "stairs", P(1.85f, 2.91f, .3f));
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
