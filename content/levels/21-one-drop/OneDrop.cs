using static System.MathF;

namespace Models;

/// <summary>Levels 201 to 204: a drop falls out of a cloud, and comes by river to the sea.</summary>
public sealed class OneDrop : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("calm-sign", Kind.Thing, () => Placards.Held(.95f, (Paced(false).Put(Placards.Cross(), .34f, -.28f, .62f), 1.1f),
            (Paced(true).Put(Placards.Tick(), .34f, -.28f, .7f), 1.1f))) { Finest = .56f },
        new("front-sign", Kind.Thing, () => Placards.Held(.95f, (Swimmer(true).Put(Placards.Tick(), .38f, -.28f, .7f), 1.2f),
            (Swimmer(false).Put(Placards.Cross(), .38f, -.28f, .62f), 1.2f))) { Finest = .56f },
        new("dry-sign", Kind.Thing, () => Placards.Held(.95f, (Under(true).Put(Placards.Cross(), .36f, -.26f, .62f), 1.15f),
            (Under(false).Put(Placards.Tick(), .36f, -.26f, .62f), 1.05f))) { Finest = .56f },
        new("cloud-river", Kind.Hanging, CloudRiver) { Finest = .56f },
        new("lily-pad", Kind.Hanging, LilyPad) { Finest = .56f },
        new("tea-boat", Kind.Thing, TeaBoat) { Finest = .56f },
        new("otter-river", Kind.Hanging, OtterRiver) { Finest = .56f },
        new("bottle-buoy", Kind.Hanging, Buoy) { Finest = .56f },
        new("long-eel", Kind.Hanging, LongEel) { Finest = .56f },
        new("umbrella-row", Kind.Hanging, UmbrellaRow) { Finest = .56f },
        new("rill", Kind.Hanging, Rill) { Finest = .56f },
        new("bailing-umbrella", Kind.Hanging, BailingUmbrella) { Finest = .56f },
        new("puddle", Kind.Thing, Puddle) { Finest = .56f },
    ];

    internal const string Water = "#62b8e6", Deep = "#3c8fc9", Foam = "#dff2fb", Otter = "#9c6d4a", Light = "#ecd3ae";

    /// <summary>On a board: a ring where the river is slow, or quick.</summary>
    static Solid Paced(bool slow) => Placards.Plate().Size(.62f, .62f, 1).Move(0, .24f, 0).Put(Fittings.Pace(slow), -.16f, -.22f, .56f);

    /// <summary>On a board: an otter sleeps in the water, or flies out of it.</summary>
    static Solid Swimmer(bool sleeps)
    {
        const string water = "#2f8fd0";
        var s = Egg(.36f, .17f, .05f, 24).Add(Disc(.15f, .07f, .01f, 24).Move(-.4f, .1f, 0),
            Disc(.05f, .05f, .01f, 14).Move(-.48f, .24f, 0)).Paint("#7a4a2c").Put(Placards.Plate(), .04f, .02f, .5f);
        if (!sleeps)
        {
            s.Turn(0, 0, -38).Move(.06f, .12f, 0);
            for (int i = 0; i < 3; i++) s.Add(Placards.Line(.035f, water, (i * .18f - .5f, -.42f), (i * .18f - .36f, -.26f)));
            return s;
        }
        foreach (var (x, y, z) in new[] { (-.3f, .3f, .06f), (-.06f, .38f, .08f) })
            s.Add(Placards.Line(.03f, Ink, (x - z, y + z), (x + z, y + z), (x - z, y - z), (x + z, y - z)));
        return s.Add(Box(1.1f, .18f, .1f, .01f).Move(0, -.2f, .02f).Paint(water));
    }

    /// <summary>On a board: a bottle below an umbrella, which is open over the friend, or shut.</summary>
    static Solid Under(bool isOpen)
    {
        const string silk = "#7a5aa8";
        if (!isOpen) return Placards.Bottle().Size(.95f, .8f, 1).Move(0, -.2f, 0).Put(Placards.Sight(), 0, -.18f, .85f)
            .Add(Cut([new(-.08f, .12f), new(.08f, .12f), new(0, .48f)], .08f, .01f).Paint(silk));
        return Placards.Friend().Size(.68f, .68f, 1).Move(0, -.16f, 0).Add(
            Cut([new(-.46f, .14f), new(.46f, .14f), new(.34f, .34f), new(.14f, .45f), new(-.14f, .45f), new(-.34f, .34f)], .08f, .01f, .03f)
            .Paint(silk), Cut([new(-.13f, .14f), new(.13f, .14f), new(.05f, .45f), new(-.05f, .45f)], .1f, .006f).Paint(Sun));
    }

    // ---------------------------------------------------------------- what flows through the whole chapter

    /// <summary>The drop itself, of blue glass, placed by its foot. It is as high as a hand is long, and nobody ever shoots at it.</summary>
    internal static Solid Drop() => Lathe(30, .02f, (0, 0), (.12f, .005f), (.215f, .09f), (.24f, .2f), (.2f, .33f), (.11f, .47f),
        (.03f, .62f), (0, .64f)).Gloss("#2f95da", .1f).Add(
        Egg(.026f, .07f, .02f, 12).Turn(0, 0, -24).Move(-.11f, .35f, .14f).Paint(Snow), Eyes(.085f, .058f).Move(0, .22f, .215f),
        Smile(.05f, .035f, .011f).Move(0, .125f, .228f),
        Egg(.035f, .022f, .012f, 12).Move(.15f, .14f, .18f).Mirror().Paint(Cheek),
        Egg(.05f, .035f, .035f, 12).Move(.235f, .17f, .06f).Mirror().Gloss("#2f95da", .1f));

    /// <summary>Water in a wooden gutter that follows a line.</summary>
    internal static Solid Stream(float radius, params Vector3[] way)
    {
        var stream = Tube(radius * 1.1f, radius * 1.1f, 12, .5f, [.. way.Select(p => p + P(0, -radius * .38f, 0))]).Wood(Plank)
            .Add(Tube(radius, radius, 14, .5f, way).Gloss(Water, .12f));
        for (int i = 2; i + 4 < way.Length; i += 7)
            stream.Add(Detail.Far(.4f, () => Tube(.012f, .012f, 6, 1, [.. way.Skip(i).Take(4)
                .Select((p, k) => p + P(0, radius * (.55f + .2f * Sin(i + k)), radius * .82f))])).Paint(Foam));
        return stream;
    }

    static Solid Cloud(string colour, string shade) => Egg(.7f, .42f, .42f, 28).Felt(colour)
        .Add(Egg(.4f, .3f, .34f, 22).Move(-.56f, -.06f, .02f).Felt(shade), Egg(.42f, .3f, .34f, 22).Move(.56f, -.06f, .02f).Felt(shade),
        Egg(.42f, .36f, .36f, 22).Move(-.26f, .28f, -.05f).Felt(colour), Egg(.36f, .32f, .32f, 20).Move(.28f, .24f, -.04f).Felt(colour),
        Egg(.6f, .16f, .36f, 22).Move(0, -.28f, 0).Felt(shade));

    // ---------------------------------------------------------------- 201: the river in the air

    /// <summary>How far a bend of the river is from its middle.</summary>
    const float Bends = 1.5f;

    /// <summary>Where the river is, from the cloud to the left edge: each half turn is a bend.</summary>
    static Vector3 River(float turn)
    {
        float last = 3.5f * PI, c = Min(turn, last), x = -Bends * Cos(c) - Bends * Max(0, turn - last);
        return P(x, 1.4f - 3.2f * (c / (3.75f * PI) + .034f * Sin(2 * c)) - .03f * Max(0, turn - last), -.28f * Cos(c));
    }

    /// <summary>
    /// A sleepy cloud with a tap for a nose pours a river into the air. It rushes down on stilts round three bends with "1" to "8" on corks,
    /// and leaves the view at the left. Only the third bend is calm: there the drop sleeps on a snail. It is placed by its middle.
    /// </summary>
    static Toy CloudRiver()
    {
        var toy = new Toy().Part("river", "", P(0, 0, 0),
            Stream(.125f, [.. Enumerable.Range(0, 112).Select(static i => River(i * .1275f))]),
            Tube(.15f, .15f, 14, .5f, [.. Enumerable.Range(0, 21).Select(static i => River((2.6f + i * .04f) * PI))])
            .Gloss("#c4ecf8", .1f));
        foreach (int x in new[] { -1, 1 })
            toy.On("river", Limb(P(x * 1.73f, x < 0 ? .6f : 1, -.1f), P(x * 1.81f, -6, -.1f), .045f, .06f, 10).Wood(Oak),
                Ball(.08f, 12).Move(x * 1.73f, x < 0 ? .64f : 1.04f, -.1f).Metal(Brass));
        for (int i = 1; i <= 3; i++)
        {
            var bend = River(i * PI);
            toy.On("river", Limb(bend + P(0, -.12f, 0), P(Sign(bend.X) * 1.75f, bend.Y - .22f, -.1f), .03f, .03f, 8).Wood(Oak));
        }
        var cloud = Cloud(Snow, "#dbe6f2").Add(Egg(.1f, .065f, .04f, 16).Move(.42f, -.1f, .37f).Mirror().Paint(Cheek),
            Tube(.018f, .018f, 8, 1, P(.14f, -.2f, .38f), P(.2f, -.225f, .385f), P(.27f, -.19f, .37f)).Paint(Ink));
        // his nose
        cloud.Add(Lathe(20, .015f, (0, 0), (.085f, 0), (.07f, .3f), (0, .3f)).Turn(0, 90).Move(0, -.02f, .36f).Metal(Brass),
            Tube(.07f, .06f, 12, .4f, P(0, -.02f, .62f), P(0, -.03f, .72f), P(0, -.16f, .75f)).Metal(Brass),
            Limb(P(0, .04f, .56f), P(0, .15f, .56f), .025f, .025f, 8).Metal(Brass),
            Limb(P(-.12f, .16f, .56f), P(.12f, .16f, .56f), .03f, .03f, 8).Gloss("#c4705c", .3f));
        foreach (int x in new[] { -1, 1 }) cloud.Add(Egg(.13f, .145f, .06f, 24).Move(x * .29f, .1f, .385f).Paint(Snow),
            Ball(.062f, 14).Size(1, 1.1f, .5f).Move(x * .275f, .055f, .435f).Paint(Ink),
            Ball(.018f, 8).Move(x * .275f + .02f, .085f, .465f).Paint(Snow));
        toy.Part("cloud", "river", P(-1.17f, 1.82f, .28f), cloud)
            .Part("lids", "cloud", P(0, .1f, .4f), Egg(.15f, .16f, .085f, 26).Keep(static p => p.Y > -.01f).Move(.29f, 0, 0).Mirror()
            .Felt("#c3d3e4"), Limb(P(.15f, 0, .03f), P(.43f, 0, .03f), .014f, .014f, 6).Mirror().Paint(Ink))
            .Part("cap", "cloud", P(-.1f, .56f, 0), Lathe(26, .03f, (0, 0), (.34f, 0), (.36f, .07f), (.3f, .1f), (0, .12f)).Felt(Cream),
            Tube(.29f, .05f, 18, .6f, P(0, .08f, 0), P(.06f, .3f, 0), P(.3f, .46f, .04f), P(.56f, .3f, .1f)).Felt("#7796b8"),
            Ball(.085f, 14).Move(.6f, .25f, .11f).Felt(Cream))
            .Part("pour", "cloud", P(0, -.15f, .75f), Tube(.05f, .07f, 10, .6f, P(0, 0, 0), P(-.02f, -.2f, -.06f),
            P(-.06f, -.44f, -.34f)).Gloss(Water, .12f));
        for (int i = 1; i <= 8; i++)
            toy.Part($"{i}", "river", River(i * 1.8f), Detail.Far(.5f, SwimmingTyre)).Part($"wake{i}", $"{i}", P(0, .3f, 0), Wake());
        toy.On("river", Snail().Size(1.8f).Move(2.14f, -1.2f, .1f), Box(.86f, .06f, .4f, .02f).Move(2.1f, -1.35f, .05f).Wood(Oak));
        return toy.Part("drop", "river", P(2.2f, -.6f, .12f), Drop(),
            Egg(.07f, .078f, .05f, 16).Move(.085f, .3f, .22f).Mirror().Gloss("#2f95da", .1f));
    }

    /// <summary>What one sees behind somebody who is in a hurry.</summary>
    static Solid Wake()
    {
        var wake = new Solid();
        foreach (var (y, far) in new[] { (.2f, .95f), (.02f, 1.3f), (-.16f, 1.05f) })
            wake.Add(Limb(P(-.28f, y, 0), P(-far, y, 0), .05f, .006f, 8).Paint(Snow),
                Limb(P(-.26f, y - .05f, -.03f), P(-far, y - .03f, -.03f), .05f, .006f, 8).Paint(Deep));
        return wake;
    }

    /// <summary>Who sits in it is in the water up to his waist, and makes a wave.</summary>
    static Solid SwimmingTyre()
    {
        var tyre = Ringlet(.3f, .016f, 26, 6).Turn(0, 90).Size(1, 1, .7f).Move(0, .1f, 0).Paint(Foam);
        for (int i = 0; i < 8; i++)
        {
            float from = i * PI / 4;
            tyre.Add(Tube(.068f, .068f, 8, 0, [.. Enumerable.Range(0, 4).Select(k => from + k * PI / 12)
                .Select(static a => P(.2f * Sin(a), .16f, .16f * Cos(a)))]).Gloss(i % 2 == 0 ? "#f2b43c" : Cream, .25f));
        }
        return tyre;
    }

    /// <summary>It lives in the third bend, where the river isn't in a hurry either.</summary>
    static Solid Snail() => Egg(.24f, .07f, .1f, 20).Felt("#d9b58a").Add(Ball(.17f, 22).Size(1, 1, .6f).Move(.03f, .2f, 0).Felt("#b06f86"),
        Tube(.028f, .02f, 8, 1, [.. Enumerable.Range(0, 22).Select(static i => P(.03f + (.14f - i * .006f) * Cos(i * .6f),
        .2f + (.14f - i * .006f) * Sin(i * .6f), .1f))]).Felt("#e6b9bf"), Limb(P(-.18f, .03f, 0), P(-.24f, .2f, .02f), .065f, .06f, 12)
        .Felt("#d9b58a"), Limb(P(-.22f, .22f, .02f), P(-.19f, .38f, .04f), .016f, .014f, 6).Felt("#d9b58a"),
        Limb(P(-.27f, .22f, .02f), P(-.32f, .37f, .04f), .016f, .014f, 6).Felt("#d9b58a"), Eyes(.065f, .048f).Move(-.255f, .38f, .05f));

    /// <summary>A leaf on a long stem, with a bud. It is placed by its top.</summary>
    static Toy LilyPad()
    {
        var leaf = Lid(.46f, .05f, 30).Move(0, -.05f, 0).Size(1, 1, .8f).Felt("#5f9a6a")
            .Add(Tube(.03f, .03f, 8, 1, [.. Enumerable.Range(0, 25)
            .Select(static i => P(.45f * Cos(i * PI / 12), -.015f, .36f * Sin(i * PI / 12)))]).Felt("#7fb283"),
            Tube(.035f, .05f, 8, 1, P(0, -.04f, 0), P(.08f, -1.2f, 0), P(0, -2.4f, 0), P(.05f, -5, 0)).Felt("#4f7a55"));
        for (int i = 0; i < 6; i++) leaf.Add(Egg(.045f, .14f, .03f, 10).Turn(0, 0, 24).Move(-.05f, .1f, 0).Turn(i * 60).Move(-.37f, 0, .14f)
            .Felt(i % 2 == 0 ? Cream : "#f3dccb"));
        return leaf;
    }

    /// <summary>A teacup goes along a brook, and a spoon paddles it. "1" sits in it. It stands on the ground.</summary>
    static Toy TeaBoat()
    {
        var brook = Cut([.. Enumerable.Range(0, 29).Select(static i => new Vector2(-1.9f + i * .1357f, .2f + .05f * Sin(i * 1.35f))),
            new(1.9f, -.4f), new(-1.9f, -.4f)], .06f, .015f).Gloss(Water, .12f);
        var cup = Lathe(34, .02f, (0, 0), (.2f, 0), (.22f, .05f), (.4f, .26f), (.46f, .52f), (.42f, .52f), (.36f, .3f), (0, .2f))
            .Gloss(Cream, .2f).Add(Band(.452f, .472f, .42f, .47f).Paint("#7796b8"),
            Tube(.035f, .035f, 10, 1, P(.42f, .42f, 0), P(.6f, .4f, 0), P(.6f, .22f, 0), P(.38f, .2f, 0)).Gloss(Cream, .2f));
        return new Toy().Part("brook", "", P(0, 0, 0), brook.Move(0, 0, .3f), brook.Copy().Move(.07f, .06f, -.35f))
            .Part("cup", "brook", P(0, .1f, 0), cup)
            .Part("spoon", "cup", P(-.44f, .56f, .1f), Limb(P(0, .45f, 0), P(0, -.3f, 0), .022f, .022f, 8).Metal(Tin),
            Egg(.09f, .14f, .03f, 16).Move(0, -.4f, 0).Metal(Tin)).Part("1", "cup", P(0, .24f, 0));
    }

    // ---------------------------------------------------------------- 202: otters

    static Vector3 Frame(float a)
    {
        static float Wide(float v) => Sign(v) * Pow(Abs(v), .62f);
        return P(1.56f * Wide(Cos(a)), 1.24f * Wide(Sin(a)), 0);
    }

    /// <summary>
    /// A river that runs round the whole view. Six otters float on it paw in paw, with "1" to "6" on their bellies: the first one sleeps, and
    /// the last one is thrown about. It is placed by its middle.
    /// </summary>
    static Toy OtterRiver()
    {
        Vector3[] way = [.. Enumerable.Range(0, 97).Select(static i => Frame(i * PI / 48))];
        var toy = new Toy().Part("river", "", P(0, 0, 0), Tube(.33f, .33f, 12, 0, way).Size(1, 1, .4f).Move(0, -.03f, -.16f).Wood(Plank),
            Tube(.275f, .275f, 12, 0, way).Size(1, 1, .4f).Move(0, 0, -.09f).Gloss(Water, .12f));
        for (int i = 0; i < 30; i++)
        {
            float a = i * PI / 15;
            var from = Frame(a) * (1 + .07f * Sin(i * 2.4f));
            toy.On("river", Detail.Far(.4f, () => Tube(.013f, .013f, 6, 1, from, Frame(a + .05f) * (1.015f + .07f * Sin(i * 2.4f)),
                Frame(a + .1f) * (1 + .07f * Sin(i * 2.4f)))).Move(0, 0, .03f).Paint(Foam));
        }
        foreach (int x in new[] { -1, 1 }) toy.On("river", Limb(P(x * 1.3f, -1.1f, -.3f), P(x * 1.4f, -6, -.3f), .06f, .07f, 10).Wood(Oak));
        for (int i = 1; i <= 6; i++)
        {
            int place = i;
            toy.Part($"otter{i}", "river", Frame(i), Detail.Far(.66f, () => OtterOnBack(place))).Part($"{i}", $"otter{i}", P(0, 0, .24f));
        }
        // the way that the last one has been flying
        var whirl = new Solid();
        foreach (float far in new[] { .9f, 1.2f, 1.5f }) whirl.Add(Tube(.06f, .012f, 8, 1, [.. Enumerable.Range(0, 9)
            .Select(k => (-20 - k * 9) * Angles.Degree).Select(a => P(far * Cos(a), far * Sin(a) + .5f, 0))]).Paint(Snow));
        return toy.Part("whirl", "otter6", P(0, 0, 0), whirl).Part("drop", "river", P(0, -1.2f, .1f), Drop().Size(.9f),
            Ringlet(.2f, .06f, 24, 8).Turn(0, 90).Move(0, .08f, 0).Gloss(Cream, .3f));
    }

    /// <summary>The first three sleep, and the first one means it. The last two would rather be somewhere else.</summary>
    static Solid OtterOnBack(int place)
    {
        bool isWild = place > 4;
        var otter = Egg(.25f, .34f, .16f, 24).Felt(Otter).Add(Egg(.18f, .26f, .06f, 20).Move(0, 0, .12f).Felt(Light),
            Egg(.22f, .2f, .18f, 24).Move(0, .44f, .05f).Felt(Otter), Egg(.14f, .1f, .08f, 18).Move(0, .39f, .19f).Felt(Light),
            Egg(.045f, .032f, .03f, 12).Move(0, .43f, .27f).Paint(Ink), Ball(.055f, 12).Move(.19f, .56f, 0).Mirror().Felt(Otter),
            Egg(.05f, .03f, .02f, 12).Move(.15f, .38f, .195f).Mirror().Paint(Cheek),
            Limb(P(.2f, .16f, .04f), P(.44f, .1f, .06f), .06f, .05f, 10).Mirror().Felt(Otter),
            Ball(.065f, 12).Move(.46f, .1f, .07f).Mirror().Felt("#7d5538"));
        if (isWild) otter.Add(Tube(.08f, .03f, 10, 1, P(0, -.3f, 0), P(-.06f, -.5f, .02f), P(.1f, -.74f, .04f)).Felt(Otter),
            Limb(P(.13f, -.26f, .06f), P(.34f, -.5f, .1f), .08f, .06f, 10).Mirror().Felt(Otter),
            Egg(.12f, .07f, .06f, 14).Turn(0, 0, -50).Move(.38f, -.55f, .12f).Mirror().Felt("#7d5538"),
            Egg(.085f, .1f, .03f, 18).Move(0, .33f, .25f).Paint("#6d3440"));
        else otter.Add(Tube(.08f, .03f, 10, 1, P(0, -.3f, 0), P(.05f, -.46f, .02f), P(-.03f, -.62f, .04f)).Felt(Otter),
            Egg(.08f, .05f, .06f, 14).Move(.13f, -.34f, .1f).Mirror().Felt("#7d5538"));
        if (place > 3) return otter.Add(Egg(.07f, .085f, .03f, 14).Move(.09f, .51f, .2f).Mirror().Paint(Snow),
            Ball(.028f, 10).Move(.085f, .505f, .23f).Mirror().Paint(Ink));
        otter.Add(Tube(.014f, .014f, 6, 1, P(.05f, .49f, .225f), P(.09f, .47f, .235f), P(.135f, .49f, .21f)).Mirror().Paint(Ink));
        if (place > 1) return otter;
        var cap = Lathe(22, .02f, (0, 0), (.24f, 0), (.25f, .06f), (.15f, .26f), (0, .5f)).Felt("#d2604c")
            .Add(Ringlet(.24f, .05f, 24, 8).Turn(0, 90).Move(0, .03f, 0).Felt(Cream), Ball(.09f, 12).Move(0, .53f, 0).Felt(Cream));
        return otter.Add(cap.Turn(0, 0, 14).Move(0, .54f, .05f));
    }

    /// <summary>A buoy with a board for two. It is placed by the board.</summary>
    static Toy Buoy() => Lathe(30, .04f, (0, -1.6f), (.5f, -1.5f), (.56f, -1.2f), (.4f, -1), (.22f, -.16f), (0, -.14f))
        .Gloss("#7796b8", .3f).Add(Band(.28f, .39f, -.78f, -.56f).Paint(Cream),
        Lid(.62f, .07f, 30).Move(0, -.07f, 0).Size(1, 1, .6f).Wood(Plank),
        Face(.2f).Move(0, -1.15f, .5f), Limb(P(0, -1.5f, 0), P(0, -5, 0), .1f, .1f, 8).Wood(Oak),
        Ringlet(.6f, .05f, 30, 8).Turn(0, 90).Move(0, -1.42f, 0).Paint(Foam));

    // ---------------------------------------------------------------- 203: the eel

    /// <summary>An eel in three hoops from tub to tub: "1" on his head, "2" on his tail, and "3" to "5" on top of his hoops. He is placed by the brims of the tubs.</summary>
    static Toy LongEel()
    {
        const int links = 22;
        const string skin = "#5d9488", band = "#86b5a2", belly = "#e3dcb8";
        var toy = new Toy().Part("tubs", "", P(0, 0, 0));
        for (int i = 0; i < 4; i++)
        {
            float x = -1.92f + i * 1.28f;
            toy.On("tubs", Lathe(26, .02f, (0, -.55f), (.3f, -.55f), (.38f, 0), (.34f, 0),
                (.33f, -.08f), (0, -.08f)).Wood(Plank).Move(x, 0, 0), Lid(.335f, .03f, 24).Move(x, -.09f, 0).Gloss(Water, .12f),
                Band(.345f, .375f, -.2f, -.13f).Move(x, 0, 0).Metal(Brass), Limb(P(x, -.5f, 0), P(x, -5, 0), .08f, .1f, 10).Wood(Oak));
        }
        for (int i = 0; i < links; i++)
        {
            float thick = .33f - .13f * Max(0, i - 9) / 12f, x = -1.92f + i * .183f;
            var at = P(x, .9f * Abs(Sin((x + 1.92f) / 1.28f * PI)), 0);
            if (i == 0) toy.Part("head", "tubs", at, EelHead(skin, band, belly));
            else
            {
                toy.Part($"link{i}", "tubs", at,
                    Detail.Far(.7f, () => Ball(thick, 26).Felt(i % 3 == 0 ? band
                    : skin).Add(Ball(thick * .24f, 12).Size(1, 1, .4f).Move(thick * .1f, thick * .2f, thick * .95f).Felt(belly))));
                if (i == links - 1) toy.On($"link{i}", Cut([new(.05f, -.12f), new(.22f, -.34f), new(.56f, -.28f), new(.46f, 0),
                    new(.56f, .28f), new(.22f, .34f), new(.05f, .12f)], .08f, .025f, .05f).Felt(band));
            }
        }
        toy.Part("1", "head", P(0, .42f, 0)).Part("2", $"link{links - 1}", P(0, .2f, 0)).Part("3", "link6", P(0, .3f, 0))
            .Part("4", "link11", P(0, .3f, 0)).Part("5", "link16", P(0, .3f, 0));
        return toy.Part("drop", "tubs", P(.64f, -.06f, .1f), Drop().Size(.8f));
    }

    static Solid EelHead(string skin, string band, string belly)
    {
        var head = Egg(.46f, .38f, .38f, 34).Felt(skin).Add(Egg(.32f, .2f, .22f, 24).Move(-.1f, -.12f, .22f).Felt(belly),
            Lid(.3f, .06f, 24).Move(0, .36f, 0).Felt(band), Limb(P(0, .2f, 0), P(0, .37f, 0), .12f, .14f, 12).Felt(band));
        foreach (int x in new[] { -1, 1 })
            head.Add(Egg(.12f, .14f, .06f, 20).Move(-.06f + x * .15f, .12f, .33f).Paint(Snow),
                Ball(.06f, 14).Size(1, 1.1f, .5f).Move(-.08f + x * .14f, .11f, .385f).Paint(Ink),
                Ball(.02f, 8).Move(-.06f + x * .14f, .14f, .415f).Paint(Snow),
                Egg(.07f, .045f, .03f, 14).Move(-.08f + x * .28f, -.04f, .32f).Paint(Cheek), Limb(P(-.06f + x * .1f, .3f, .3f),
                P(-.06f + x * .22f, .32f, .26f), .022f, .018f, 8).Felt("#3f6a62"));
        return head.Add(Egg(.075f, .085f, .04f, 18).Move(-.08f, -.13f, .42f).Paint("#6d3440"),
            Egg(.16f, .1f, .04f, 14).Turn(0, 0, -30).Move(.42f, .1f, .05f).Felt(band));
    }

    // ---------------------------------------------------------------- 204: umbrellas

    /// <summary>A canopy of eight cloths, with its stick below. It is placed by the tip of the stick.</summary>
    internal static Solid Canopy(string colour, float radius)
    {
        var cloth = new Solid();
        for (int i = 0; i < 8; i++)
        {
            int k = i;
            cloth.Add(Detail.Far(.6f, () => Lathe(32, .01f, (0, .3f), (radius, 0), (radius * .97f, .09f), (radius * .72f, .27f), (radius * .36f, .39f), (0, .43f)).Keep(p => { float a = (Atan2(p.Z, p.X) / Tau + 1) % 1 * 8; return a >= k && a < k + 1; })).Felt(i % 2 == 0 ? colour : Cream));
        }
        return cloth.Add(Limb(P(0, .4f, 0), P(0, .52f, 0), .02f, .012f, 8).Metal(Brass),
            Limb(P(0, .36f, 0), P(0, -.4f, 0), .018f, .018f, 8).Wood(Oak));
    }

    /// <summary>
    /// Six bollards in an arc, "1" to "6" from the left, each with an umbrella. A node "cloud" goes to and fro above them, and wherever it is the umbrellas open. They are
    /// placed by the top of the outer ones.
    /// </summary>
    static Toy UmbrellaRow()
    {
        var toy = new Toy().Part("row", "", P(0, 0, 0));
        string[] cloths = ["#7796b8", "#8a9a6c", "#b08a9a", "#8a9a6c", "#b08a9a", "#7796b8"];
        for (int i = 0; i < 6; i++)
        {
            float x = (i - 2.5f) * .8f, y = Arc(i);
            toy.On("row", Lid(.24f, .08f, 26).Move(x, y - .08f, 0).Wood(Plank),
                Lathe(24, .03f, (0, -6), (.16f, -6), (.13f, -.08f), (0, -.08f)).Move(x, y, 0).Wood(Oak),
                Band(.125f, .165f, -.36f, -.28f).Move(x, y, 0).Felt(Cream),
                Tube(.022f, .022f, 8, 1, P(x - .2f, y - .1f, -.14f), P(x - .24f, y + .5f, -.2f), P(x - .14f, y + .98f, -.16f),
                P(x, y + 1.02f, -.12f)).Metal(Brass), Detail.Far(.5f, static () => Eyes(.05f, .038f)).Move(x, y - .2f, .14f));
            toy.Part($"umbrella{i + 1}", "row", P(x, y + .98f, -.02f), Canopy(cloths[i], .46f)).Part($"{i + 1}", "row", P(x, y, 0));
        }
        for (int i = 0; i < 5; i++)
        {
            // a rope from one to the next, with a lifebelt on every other
            var (from, to) = (P((i - 2.5f) * .8f, Arc(i) - .5f, .12f), P((i - 1.5f) * .8f, Arc(i + 1) - .5f, .12f));
            toy.On("row", Tube(.03f, .03f, 8, .5f, [.. Enumerable.Range(0, 9).Select(k => k / 8f)
                .Select(k => Vector3.Lerp(from, to, k) + P(0, -1.1f * k * (1 - k), 0))]).Felt(Light));
            if (i % 2 == 1) continue;
            for (int k = 0; k < 8; k++)
                toy.On("row", Detail.Far(.5f, () => Tube(.055f, .055f, 8, 0, [.. Enumerable.Range(0, 4).Select(j => (k + j / 3f) * PI / 4)
                    .Select(static a => P(.17f * Sin(a), .17f
                    * Cos(a), 0))])).Move((from + to) / 2 + P(0, -.48f, .03f)).Paint(k % 2 == 0 ? Cream : "#7796b8"));
        }
        return toy.Part("cloud", "row", P(0, 2.3f, .5f));
    }

    static float Arc(int i) => .62f - .1f * (i - 2.5f) * (i - 2.5f);

    /// <summary>A little of the river comes in from the left edge and goes out again below, with "1" to "3". It is placed by its bend.</summary>
    static Toy Rill()
    {
        var toy = new Toy().Part("rill", "", P(0, 0, 0), Stream(.1f, [.. Enumerable.Range(0, 41).Select(static i => Bend(i / 40f))]),
            Limb(P(-.05f, .3f, -.14f), P(0, -6, -.14f), .04f, .05f, 10).Wood(Oak), Ball(.07f, 12).Move(-.05f, .34f, -.14f).Metal(Brass));
        for (int i = 1; i <= 3; i++) toy.Part($"{i}", "rill", Bend(i * .25f),
            Detail.Far(.5f, static () => Lathe(18, .02f, (0, .05f), (.13f, .05f), (.14f, .12f), (0, .12f)).Wood("#d2a777")));
        return toy;
    }

    /// <summary>From the edge, 0, round the bend and back to it, 1.</summary>
    static Vector3 Bend(float u)
    {
        float a = Clamp((u - .36f) / .28f, 0, 1) * PI, straight = Max(0, .36f - u) + Max(0, u - .64f);
        return P(-.36f + .36f * Sin(a) - straight * 3.9f, .36f * Cos(a) + (u < .5f ? 1 : -1) * straight * .16f, 0);

        static float Clamp(float v, float low, float high) => Max(low, Min(high, v));
    }

    /// <summary>An umbrella upside down below a drone, and a bucket that bails it out. "1" sits in it. It is placed by the brim.</summary>
    static Toy BailingUmbrella()
    {
        var toy = new Toy().Part("ropes", "", P(0, 0, 0), Canopy("#7796b8", .6f).Turn(0, 180).Move(0, 0, 0),
            Limb(P(.54f, 0, 0), P(.1f, 1.25f, 0), .012f, .012f, 6).Mirror().Paint(Cream),
            Egg(.26f, .12f, .2f, 22).Move(0, 1.34f, 0).Metal(Tin), Eyes(.07f, .05f).Move(0, 1.34f, .19f),
            Limb(P(-.46f, 1.42f, 0), P(.46f, 1.42f, 0), .03f, .03f, 8).Paint(Dark));
        foreach (int x in new[] { -1, 1 }) toy.Part(x < 0 ? "rotor1" : "rotor2", "ropes", P(x * .46f, 1.5f, 0),
            Box(.5f, .02f, .07f, .008f).Paint(Pale), Ball(.04f, 10).Metal(Brass));
        return toy.Part("bucket", "ropes", P(.5f, .3f, .12f), Lathe(20, .01f, (0, -.1f), (.08f, -.1f), (.11f, .08f),
            (.09f, .08f), (0, -.06f)).Metal(Tin)).Part("1", "ropes", P(0, -.25f, 0));
    }

    static Toy Puddle() => Lid(1, .04f, 36).Size(1, 1, .5f).Gloss(Water, .12f)
        .Add(Ringlet(.55f, .014f, 30, 6).Turn(0, 90).Size(1, 1, .5f).Move(0, .045f, 0).Paint(Foam),
        Ringlet(.8f, .01f, 30, 6).Turn(0, 90).Size(1, 1, .5f).Move(.05f, .045f, 0).Paint(Foam));
}
