using static System.MathF;
using static Models.Jungle;

namespace Models;

/// <summary>Levels 223 to 225: lemurs who ape each other, ants who say hello, and a plant that can't bite.</summary>
public sealed class DesertJungle : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("mouthful-sign", Kind.Thing, () => Placards.Held(.95f, (Mouthful(false), 1.15f), (Placards.Arrow(), .65f),
            (Mouthful(true), 1.15f))) { Finest = .56f },
        new("lemur-vine", Kind.Hanging, LemurVine) { Finest = .56f },
        new("ant-branches", Kind.Hanging, AntBranches) { Finest = .56f },
        new("crumb-ants", Kind.Hanging, CrumbAnts) { Finest = .56f },
        new("picnic-cloth", Kind.Hanging, PicnicCloth) { Finest = .56f },
        new("one-bud", Kind.Hanging, OneBud) { Finest = .36f },
        new("four-mouths", Kind.Hanging, FourMouths) { Finest = .56f },
        new("falling-jugs", Kind.Hanging, FallingJugs) { Finest = .56f },
        new("sun-helmet", Kind.Hanging, () => Helmet(.2f)) { Finest = .56f },
    ];

    const string Grey = "#8e8c93", Black = "#47424a", White = "#eee8dc";

    /// <summary>On a board: the middle one of three jugs is aimed at, and all three fall.</summary>
    static Solid Mouthful(bool fall)
    {
        var s = new Solid();
        for (int i = -1; i <= 1; i++)
        {
            s.Put(Placards.Jug(i == 0 ? "#2f7fc4" : "#d9774a").Turn(0, 0, fall ? i * -24 : 0), i * .36f, fall ? -.2f : -.04f, .62f);
            if (fall) s.Put(Placards.Arrow(Placards.RedPen).Turn(0, 0, -90), i * .36f, .28f, .42f);
        }
        return fall ? s : s.Put(Placards.Sight(), 0, -.04f, .9f);
    }

    // ---------------------------------------------------------------- 223: lemurs

    /// <summary>
    /// Three lemurs hang by their tails from a vine between two palms. The second and the third one have trays, "1" and "2"; "gold" flies
    /// behind them. They are placed by the ground; the vine hangs 16 above it, and clips lift it.
    /// </summary>
    static Toy LemurVine()
    {
        var palms = new Solid();
        foreach (int side in new[] { -1, 1 })
        {
            var way = Growth.Curve(4, P(side * 2.62f, -.2f, -.3f), P(side * 2.5f, 1.4f, -.3f), P(side * 2.56f, 3, -.3f),
                P(side * 2.3f, 4.5f, -.3f));
            palms.Add(Tube(.2f, .13f, 14, 1, way).Felt(Bark, .9f));
            for (int i = 1; i + 1 < way.Length; i++) palms.Add(Ringlet(.19f - .004f * i, .035f, 18, 6).Turn(0, 90).Move(way[i])
                .Felt(Bole, .8f));
            for (int i = 0; i < 9; i++) palms.Add(Leaf(1.25f, .34f, i % 2 == 0 ? Moss : Fern, .3f).Turn(0, 0, -112 + i * 28)
                .Move(way[^1] + P(0, 0, i % 2 * .05f)));
            for (int i = 0; i < 3; i++) palms.Add(Ball(.12f, 14).Move(way[^1] + P((i - 1) * .16f, -.14f, .12f)).Felt("#8c6a4f", .9f));
            palms.Add(Tuft(6, .8f, 150).Move(side * 2.5f, -.05f, .1f));
        }
        var toy = new Toy().Part("palms", "", P(0, 0, 0), palms);
        toy.Part("vine", "palms", P(0, 3.2f, 0), Liana(P(-3.4f, .1f, -.02f), P(3.4f, .1f, -.02f), .1f, .05f, 17));
        for (int i = 1; i <= 3; i++)
        {
            string lemur = $"lemur{i}";
            toy.Part(lemur, "vine", P(-3.1f + i * 1.3f, 0, 0), Detail.Far(.8f, static () => Lemur()))
                .Part($"head{i}", lemur, P(0, -.68f, .08f), Detail.Far(.85f, static () => LemurHead()))
                .Part($"arm{i}", lemur, P(.19f, -1.03f, .1f), Tube(.085f, .075f, 12, 1, P(0, 0, 0), P(.28f, .08f, .06f), P(.4f, .34f, .06f),
                P(.16f, .6f, .06f)).Felt(Grey, .8f), Ball(.11f, 14).Move(.1f, .61f, .08f).Felt(Black, .8f))
                .Part($"itch{i}", lemur, P(.2f, -.36f, .2f));
            for (int k = 0; k < 3; k++) toy.On($"itch{i}", Tube(.022f, .022f, 6, 1, P(.2f + k * .02f, .14f - k * .12f, 0),
                P(.3f + k * .02f, .17f - k * .1f, 0),
                P(.38f + k * .02f, .2f - k * .06f, 0)).Move(.02f * k, .1f, 0).Paint(Ink));
            // whoever comes after the first one has a tray in his feet
            if (i > 1) toy.On(lemur, Box(.92f, .045f, .42f, .02f).Move(0, Tray, .3f).Wood(Plank),
                Box(.94f, .07f, .03f, .01f).Move(0, Tray + .01f, .51f)
                .Wood(Oak)).Part($"{i - 1}", lemur, P(0, Tray + .025f, .3f));
        }
        // only the first one has a reason
        var fly = Egg(.09f, .07f, .07f, 14).Felt(Black).Add(Egg(.05f, .1f, .02f, 12).Turn(0, 0, -24).Move(.04f, .1f, 0).Mirror().Felt(White));
        for (int k = 0; k < 7; k++) fly.Add(Ball(.018f, 6).Move(.16f + k * .08f, .09f * Sin(k * 1.3f), 0).Paint(Ink));
        return toy.Part("fly", "lemur1", P(-.5f, -.1f, .3f), fly.Size(-1.7f, 1.7f, 1.7f)).Part("gold", "palms", P(-3.6f, 4.3f, -.6f));
    }

    /// <summary>How far below the vine they hold their trays.</summary>
    const float Tray = -2.06f;

    static Solid Lemur()
    {
        var tail = new Solid();
        var way = Growth.Curve(6, P(.06f, -.1f, .12f), P(.14f, .05f, .06f), P(.04f, .12f, -.08f), P(-.03f, -.1f, -.16f),
            P(.07f, -.7f, -.24f), P(0, -1.3f, -.24f), P(0, -1.5f, -.1f));
        for (int i = 0; i + 2 < way.Length; i += 2) tail.Add(Tube(.095f, .095f, 12, .4f, way[i], way[i + 1], way[i + 2])
            .Felt(i / 2 % 2 == 0 ? Black : White, .8f));
        return tail.Add(Egg(.25f, .37f, .2f, 26).Move(0, -1.24f, 0).Felt(Grey, .8f),
            Egg(.17f, .27f, .08f, 20).Move(0, -1.24f, .15f).Felt(White, .8f),
            Tube(.075f, .06f, 10, 1, P(-.2f, -1.04f, .05f), P(-.4f, -1.26f, .12f), P(-.32f, -1.5f, .2f)).Felt(Grey, .8f),
            Ball(.08f, 12).Move(-.31f, -1.53f, .22f).Felt(Black, .8f),
            Tube(.09f, .07f, 10, 1, P(.15f, -1.46f, .06f), P(.28f, -1.66f, .16f), P(.24f, -1.94f, .24f)).Mirror().Felt(Grey, .8f),
            Egg(.08f, .06f, .14f, 14).Move(.24f, -2, .28f).Mirror().Felt(Black, .8f));
    }

    static Solid LemurHead() => Egg(.29f, .26f, .24f, 30).Felt(Grey, .8f)
        .Add(Egg(.23f, .19f, .1f, 24).Move(0, -.02f, .17f).Felt(White, .6f),
        Egg(.1f, .1f, .05f, 18).Move(.115f, .03f, .235f).Mirror().Felt(Black, .6f),
        Ball(.066f, 16).Size(1, 1, .6f).Move(.11f, .03f, .275f).Mirror().Gloss("#d8a04e", .15f),
        Ball(.034f, 12).Size(1, 1, .5f).Move(.105f, .03f, .312f).Mirror().Paint(Ink),
        Ball(.012f, 6).Move(.12f, .05f, .328f).Mirror().Paint(Snow),
        Egg(.1f, .075f, .13f, 18).Move(0, -.1f, .26f).Felt(White, .6f), Egg(.045f, .035f, .03f, 12).Move(0, -.08f, .385f).Paint(Ink),
        Egg(.11f, .13f, .06f, 16).Turn(0, 0, -34).Move(.24f, .2f, 0).Mirror().Felt(White, .8f),
        Egg(.06f, .08f, .04f, 12).Turn(0, 0, -34).Move(.24f, .2f, .045f).Mirror().Felt("#c5a79b", .6f));

    // ---------------------------------------------------------------- 224: ants

    const string AntRed = "#8d5a48", AntDark = "#6d4438";

    /// <summary>
    /// A tree with a door for ants at the right, and two branches close together, 14 and 11 above the ground on which it stands. Six ants
    /// walk on them, with "1" to "6" on their backs; a bell hangs on the trunk.
    /// </summary>
    static Toy AntBranches()
    {
        var tree = Tube(.46f, .62f, 20, .2f, Growth.Curve(4, P(2.6f, -.1f, -.2f), P(2.52f, 1.6f, -.25f),
            P(2.62f, 3.2f, -.25f), P(2.5f, 5.2f, -.3f))).Felt(Bark, .9f)
            .Add(Egg(.44f, .68f, .1f, 26).Move(2.36f, 3, .26f).Felt("#5b4436", .8f),
            Ringlet(.44f, .06f, 28, 8).Size(1, 1.54f, 1).Move(2.36f, 3, .3f).Felt(Bole, .8f));
        foreach (var (y, z) in new[] { (2.3f, .1f), (2.6f, -.55f) })
        {
            tree.Add(Tube(.2f, .15f, 16, 1, Growth.Curve(4, P(2.7f, y - .2f, z), P(1.2f, y - .18f, z), P(-1, y - .17f, z),
                P(-3.8f, y - .16f, z)))
                .Felt(z < 0 ? Bole : Bark, .9f));
            if (z > 0) for (int i = 0; i < 9; i++) tree.Add(Tuft(i % 3 + 2, .42f, 90).Turn(0, 0, 180)
                .Move(-2.5f + i * .52f, y - .28f, z + .04f));
        }
        for (int i = 0; i < 6; i++) tree.Add(Leaf(1.3f, .7f, i % 2 == 0 ? Moss : Fern, .3f).Turn(0, 0, 20 + i * 24)
            .Move(2.4f, 4.5f, .1f + i % 2 * .06f));
        for (int i = 0; i < 3; i++) tree.Add(Tube(.24f, .06f, 12, 1, P(2.55f, .3f, -.1f), P(2.2f - i * .2f, .1f, .2f + i * .1f),
            P(1.85f - i * .3f, -.05f, .5f)).Felt(Bole, .9f));
        tree.Add(Tuft(7, .8f, 160).Move(1.7f, -.05f, .5f), Tuft(5, .6f, 140, Deep, Moss).Move(-2.4f, -.05f, .2f));
        var toy = new Toy().Part("tree", "", P(0, 0, 0), tree)
            .Part("bell", "tree", P(1.86f, 4.3f, .1f), Limb(P(.6f, .06f, 0), P(-.06f, .06f, 0), .03f, .03f, 8).Metal(Steel),
            Lathe(26, .015f, (0, -.5f), (.26f, -.52f), (.27f, -.47f), (.17f, -.3f), (.14f, -.06f), (0, -.02f)).Metal(Brass),
            Ball(.06f, 12).Move(0, -.54f, 0).Metal(Steel));
        for (int i = 1; i <= 6; i++)
        {
            toy.Part($"ant{i}", "tree", P(-2 + (i - 1) % 3 * 1.4f, 2.3f, 0), Detail.Far(.8f, static () => Ant().Size(Fat)))
                .Part($"head{i}", $"ant{i}", P(.2f, .33f, 0) * Fat, Detail.Far(.8f, static () => AntHead().Size(Fat)))
                .Part($"hand{i}", $"ant{i}", P(.1f, .3f, 0) * Fat, Detail.Far(.8f, static () => AntHands().Size(Fat)))
                .Part($"{i}", $"ant{i}", P(-.16f, .52f, 0) * Fat);
        }
        return toy;
    }

    /// <summary>How much larger they are than those who carry crumbs.</summary>
    const float Fat = 1.3f;

    /// <summary>A fat ant who walks to the right, placed by its soles. Its head is a part of its own, placed by the neck.</summary>
    static Solid Ant()
    {
        var ant = Egg(.29f, .23f, .22f, 24).Move(-.3f, .31f, 0).Felt(AntRed, .6f)
            .Add(Egg(.15f, .13f, .13f, 18).Move(.08f, .26f, 0).Felt(AntDark, .6f),
            Band(.19f, .235f, -.05f, .05f).Turn(0, 0, 90).Move(-.32f, .31f, 0).Felt("#c78f6c", .6f),
            Cut([new(-.09f, 0), new(.09f, 0), new(.06f, .06f), new(-.06f, .06f)], .2f, .01f).Move(-.18f, .5f, 0).Wood(Plank));
        foreach (int z in new[] { -1, 1 })
            for (int k = 0; k < 3; k++) ant.Add(Tube(.032f, .026f, 7, 1, P(.02f + k * .06f, .22f, z * .1f),
                P(-.2f + k * .2f, .2f, z * .2f), P(-.26f + k * .24f, .01f, z * .2f)).Felt(AntDark));
        return ant;
    }

    static Solid AntHead()
    {
        var head = Egg(.23f, .21f, .19f, 24).Move(.18f, .07f, 0).Felt(AntRed, .6f);
        foreach (int z in new[] { -1, 1 })
            head.Add(Egg(.06f, .075f, .03f, 14).Move(.26f, .12f, z * .165f).Paint(Snow),
                Ball(.036f, 10).Size(1, 1.2f, .5f).Move(.285f, .115f, z * .192f).Paint(Ink),
                Tube(.02f, .016f, 6, 1, P(.24f, .24f, z * .05f), P(.3f, .42f, z * .09f), P(.44f, .46f, z * .1f)).Felt(AntDark),
                Ball(.04f, 8).Move(.45f, .465f, z * .1f).Felt(AntRed), Tube(.014f, .014f, 5, 1, P(.23f, -.02f, z * .175f),
                P(.29f, -.05f, z * .165f), P(.35f, -.01f, z * .12f)).Paint(Ink));
        return head;
    }

    /// <summary>Two arms that hang down, with white gloves.</summary>
    static Solid AntHands()
    {
        var hands = new Solid();
        foreach (int z in new[] { -1, 1 }) hands.Add(Tube(.04f, .034f, 8, 1, P(0, 0, z * .12f), P(.02f, -.3f, z * .28f),
            P(0, -.64f, z * .26f)).Felt(AntDark),
            Egg(.1f, .11f, .07f, 16).Move(0, -.74f, z * .26f).Paint(Snow),
            Egg(.035f, .07f, .035f, 10).Turn(0, 0, 50).Move(.1f, -.7f, z * .26f).Paint(Snow));
        return hands;
    }

    /// <summary>Six little ants in two rows carry something, "1". They stand on the ground.</summary>
    static Toy CrumbAnts()
    {
        var toy = new Toy().Part("ants", "", P(0, 0, 0));
        for (int i = 0; i < 6; i++) toy.On("ants", Detail.Far(.6f, static () => Ant().Add(AntHead().Move(.2f, .33f, 0))).Size(.62f)
            .Move((i % 3 - 1) * .52f, 0, i < 3 ? .22f
            : -.22f));
        return toy.On("ants", Egg(.72f, .05f, .36f, 22).Move(-.08f, .36f, 0).Felt(Moss, .6f)).Part("1", "ants", P(-.08f, .4f, 0));
    }

    /// <summary>A cloth with squares on the sand, 21 wide, with four pots and a basket to sit on.</summary>
    static Toy PicnicCloth()
    {
        var cloth = Box(4.3f, .05f, 1.15f, .02f).Move(0, .02f, 0).Felt(Cream, .6f);
        for (int i = 0; i < 13; i++)
            for (int k = 0; k < 4; k++) if ((i + k) % 2 == 0) cloth.Add(Box(.3f, .02f, .26f, .005f)
                .Move(-1.91f + i * .318f, .045f, -.42f + k * .28f).Felt("#b9cdc3", .6f));
        for (int i = 0; i < 4; i++) cloth.Add(Pot(.21f, .3f, "#b89a78").Move(-.7f + i * .86f, .04f, .1f));
        cloth.Add(Box(.74f, .34f, .52f, .06f).Move(-1.72f, .2f, 0).Wood("#b98d5c"),
            Box(.8f, .07f, .58f, .03f).Move(-1.72f, .38f, 0).Wood("#cfa56f"));
        for (int i = 0; i < 5; i++) cloth.Add(Box(.05f, .32f, .54f, .02f).Move(-2 + i * .14f, .2f, 0).Wood("#a67b4d"));
        return cloth;
    }

    /// <summary>The first of the magician's buds, which is as large as a tent. It is placed by its foot.</summary>
    static Toy OneBud() => Closed(1.1f).Move(0, .2f, 0).Add(Tuft(9, 1.7f, 170, Deep, Moss).Move(0, 0, .7f),
        Egg(2, .3f, 1.2f, 24).Felt("#b39a74", .9f), Limb(P(0, 0, 0), P(0, -5, 0), .5f, .5f, 10).Felt("#b39a74"));

    // ---------------------------------------------------------------- 225: the plant

    /// <summary>Where its mouths are, how wide, and whether the eyes look up.</summary>
    static readonly (float X, float Y, float Size)[] mouths = [(-1.88f, 3.66f, 1), (.05f, 2.92f, 1),
        (1.9f, 3.72f, 1), (1.72f, 1.74f, .72f)];
    static readonly (float X, float Y)[] pads = [(-2.4f, 1.94f), (-1.66f, 1.1f), (-.95f, 1.66f), (-.72f, .72f), (.72f, .82f),
        (2.4f, .66f), (-2.36f, .56f)];

    /// <summary>
    /// A plant with four mouths in a pot on the ground, from the left to the baby below at the right. Jugs hang 2.4 above the middle of each mouth and 1.7 beside it; leaves hold "1"
    /// to "7".
    /// </summary>
    static Toy FourMouths()
    {
        var pot = Pot(.78f, .82f).Add(Face(.36f).Move(0, .36f, .7f), Tuft(8, .8f, 170).Move(0, .74f, .3f),
            Band(.8f, .86f, .62f, .8f).Felt("#a96e58", .5f));
        foreach (var (x, y) in pads)
            pot.Add(Tube(.075f, .05f, 10, 1, Growth.Curve(4, P(Sign(x) * .2f, .76f, .1f),
                P(x * .5f, .95f + .2f * y, .3f),
                P(x, y - .05f, .42f))).Felt(Deep, .6f), Lid(.32f, .05f, 28).Size(1.15f, 1, .8f).Move(x, y, .45f).Felt(Fern, .6f), Leaf(.5f, .36f, Moss, 0).Turn(0, 82).Turn(Sign(x) * 62).Move(x, y - .045f, .45f));
        var toy = new Toy().Part("pot", "", P(0, 0, 0), pot);
        foreach (var (i, (x, y, size)) in mouths.Index())
        {
            toy.On("pot", Tube(.17f * size, .13f * size, 16, 1, Growth.Curve(5, P((i - 1.5f) * .2f, .7f, -.1f), P(x * .25f, 1.3f, -.3f),
                P(x * .8f, y - 1, -.38f), P(x, y
                - .1f, -.34f))).Felt(Deep, .6f), Leaf(.7f, .36f, Moss).Turn(0, 0, x < 0 ? 70 : -70).Move(x * .5f, 1.5f + i * .1f, -.26f));
            toy.Part($"mouth{i + 1}", "pot", P(x, y, 0), Mouth(size, i == 3)).Part($"eyes{i + 1}", $"mouth{i + 1}", P(0, .76f * size, .1f),
                Eyes(.2f * size, .13f * (i == 3 ? .9f : 1)).Move(0, .06f, .16f * size))
                .Part($"brows{i + 1}", $"mouth{i + 1}", P(0, .93f * size, .26f), Egg(.15f, .045f, .05f, 12).Turn(0, 0, -26).Move(.21f * size, .04f, 0).Mirror().Felt(Deep, .6f));
        }
        // whose turn is next
        foreach (var (x, y, turn) in new[] { (-.9f, 3.42f, -24), (.97f, 3.44f, 26), (1.84f, 2.72f, -94) })
            toy.On("pot", Cut([new(-.3f, -.09f), new(.02f, -.09f), new(.02f, -.24f), new(.32f, 0), new(.02f, .24f), new(.02f, .09f),
                new(-.3f, .09f)],
                .08f, .02f, .02f).Turn(0, 0, turn).Move(x, y, .34f).Felt("#f2a63a", .4f));
        for (int i = 0; i < 7; i++) toy.Part($"{i + 1}", "pot", P(pads[i].X, pads[i].Y, .45f));
        return toy;
    }

    /// <summary>Three jugs on their way down, as somebody has hit one of them. They are placed by the middle of their mouth.</summary>
    static Toy FallingJugs()
    {
        var toy = new Toy().Part("jugs", "", P(0, 0, 0));
        foreach (var (i, colour) in new[] { "#d9774a", "#3fa3e0", "#f6b52e" }.Index())
        {
            toy.Part($"jug{i + 1}", "jugs", P((i - 1) * .36f, -.3f, .2f), Jugs.Jug().Size(.56f).Turn(0, 0, 34 - i * 34).Paint(colour));
            for (int k = -1; k <= 1; k++) toy.On($"jug{i + 1}", Limb(P(k * .08f, .42f, 0), P(k * .08f, .76f - .14f * k * k, 0), .02f, .008f,
                6).Paint(Snow));
        }
        return toy;
    }

    /// <summary>A wide open mouth, around its middle, with soft teeth and a forehead.</summary>
    static Solid Mouth(float size, bool isBaby)
    {
        string skin = isBaby ? "#a9c987" : "#86a96b";
        var s = Egg(.76f, .63f, .3f, 34).Move(0, 0, -.22f).Felt(skin, .6f)
            .Add(Egg(.64f, .5f, .12f, 30).Move(0, 0, -.01f).Felt("#9a6470", .6f),
            Egg(.3f, .12f, .08f, 18).Move(0, -.36f, .08f).Felt("#c58d90", .5f),
            Egg(.48f, .3f, .3f, 26).Move(0, .66f, -.06f).Felt(skin, .6f));
        Vector3 Rim(float a) => P(.7f * Sin(a), .57f * Cos(a), .08f);
        s.Add(Tube(.1f, .1f, 12, 0, [.. Enumerable.Range(0, 33).Select(i => Rim(i * PI / 16))]).Felt(isBaby ? "#bcd79a" : "#9cbd7e", .6f));
        if (!isBaby)
            for (int i = 0; i < 14; i++) s.Add(Lathe(10, .006f, (0, 0), (.06f, 0), (.035f, .11f), (0, .17f))
                .Turn(0, 0, 180 - i * 360f / 14 - 12).Move(Rim((i + .5f) * Tau / 14) * .9f + P(0, 0, .08f)).Paint(Cream));
        else s.Add(Lathe(10, .006f, (0, 0), (.07f, 0), (.06f, .12f), (0, .14f)).Move(0, -.53f, .15f).Paint(Cream),
            Egg(.1f, .06f, .04f, 12).Move(.62f, -.28f, .14f).Mirror().Paint(Cheek),
            Leaf(.34f, .16f, Moss, -.2f).Turn(0, 0, 20).Move(0, .9f, 0), Leaf(.34f, .16f, Fern, -.2f).Turn(0, 0, -30).Move(0, .9f, 0));
        return s.Size(size);
    }
}
