using static System.MathF;
using static Models.Jungle;

namespace Models;

/// <summary>Levels 223 to 225: lemurs who ape each other, ants who say hello, and a plant that can't bite.</summary>
public sealed class DesertJungle : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("lemur-vine", Kind.Hanging, LemurVine) { Finest = .56f },
        new("ant-branches", Kind.Hanging, AntBranches) { Finest = .56f },
        new("crumb-ants", Kind.Hanging, CrumbAnts) { Finest = .56f },
        new("picnic-cloth", Kind.Hanging, PicnicCloth) { Finest = .56f },
        new("one-bud", Kind.Hanging, OneBud) { Finest = .36f },
        new("four-mouths", Kind.Hanging, FourMouths) { Finest = .56f },
        new("hammock", Kind.Hanging, Hammock) { Finest = .56f },
        new("sun-helmet", Kind.Hanging, () => Helmet(.2f)) { Finest = .56f },
    ];

    const string Grey = "#8e8c93", Black = "#47424a", White = "#eee8dc";

    // ---------------------------------------------------------------- 223: lemurs

    /// <summary>
    /// Three lemurs hang by their tails from a vine between two palms, with trays, "1" to "3"; "gold" flies behind them. They are placed by the ground; the vine hangs 16
    /// above it, and clips lift it.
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
            var body = Detail.Far(.8f, static () => Lemur());
            toy.Part($"lemur{i}", "vine", P(-3.1f + i * 1.3f, 0, 0), body).Part($"head{i}", $"lemur{i}", P(0, -.74f, .08f),
                Detail.Far(.85f, static () => LemurHead()))
                .Part($"leg{i}", $"lemur{i}", P(.17f, -1.5f, .06f), Tube(.085f, .07f, 10, 1, P(0, 0, 0),
                P(.05f, -.22f, .05f), P(.02f, -.46f, 0)).Felt(Grey, .8f), Egg(.075f, .13f, .07f, 14).Move(.03f, -.55f,
                .04f).Felt(Black, .8f))
                .Part($"{i}", $"lemur{i}", P(0, -1.32f, .5f));
        }
        return toy.Part("gold", "palms", P(-3.6f, 4.3f, -.6f));
    }

    static Solid Lemur()
    {
        var tail = new Solid();
        var way = Growth.Curve(6, P(.06f, -.1f, .12f), P(.14f, .05f, .06f), P(.04f, .12f, -.08f), P(-.03f, -.1f, -.16f),
            P(.07f, -.7f, -.24f), P(0, -1.3f, -.24f), P(0, -1.5f, -.1f));
        for (int i = 0; i + 2 < way.Length; i += 2) tail.Add(Tube(.095f, .095f, 12, .4f, way[i], way[i + 1], way[i + 2])
            .Felt(i / 2 % 2 == 0 ? Black : White, .8f));
        return tail.Add(Egg(.25f, .37f, .2f, 26).Move(0, -1.24f, 0).Felt(Grey, .8f),
            Egg(.17f, .27f, .08f, 20).Move(0, -1.24f, .15f).Felt(White, .8f),
            Tube(.07f, .06f, 10, 1, P(.2f, -1.06f, .05f), P(.42f, -1.2f, .22f), P(.4f, -1.34f, .42f)).Mirror().Felt(Grey, .8f),
            Ball(.075f, 12).Move(.41f, -1.34f, .46f).Mirror().Felt(Black, .8f),
            Tube(.085f, .07f, 10, 1, P(-.17f, -1.5f, .06f), P(-.22f, -1.72f, .11f), P(-.19f, -1.96f, .06f)).Felt(Grey, .8f),
            Egg(.075f, .13f, .07f, 14).Move(-.2f, -2.05f, .1f).Felt(Black, .8f),
            Box(.92f, .045f, .42f, .02f).Move(0, -1.345f, .5f).Wood(Plank), Box(.94f, .07f, .03f, .01f).Move(0, -1.335f, .71f).Wood(Oak));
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
    /// A tree with a door for ants at the right, and two branches, 15 and 8 above the ground on which it stands. Six ants walk on them, with "1" to "6" on their backs; a bell
    /// hangs on the trunk.
    /// </summary>
    static Toy AntBranches()
    {
        var tree = Tube(.46f, .62f, 20, .2f, Growth.Curve(4, P(2.6f, -.1f, -.2f), P(2.52f, 1.6f, -.25f),
            P(2.62f, 3.2f, -.25f), P(2.5f, 5.2f, -.3f))).Felt(Bark, .9f);
        foreach (float y in new[] { 1.6f, 3 })
        {
            tree.Add(Tube(.21f, .15f, 16, 1, Growth.Curve(4, P(2.7f, y - .2f, 0), P(1.2f, y - .18f, 0),
                P(-1, y - .17f, 0), P(-3.8f, y
                - .16f, 0))).Felt(Bark, .9f), Egg(.4f, .44f, .1f, 26).Move(2.34f, y + .3f, .26f).Felt("#5b4436", .8f), Ringlet(.4f, .06f, 28, 8).Size(1, 1.1f, 1).Move(2.34f, y + .3f, .3f).Felt(Bole, .8f));
            for (int i = 0; i < 9; i++) tree.Add(Tuft(i % 3 + 2, .42f, 90).Turn(0, 0, 180).Move(-2.5f + i * .52f, y - .28f, .04f),
                Egg(.1f, .035f, .09f, 10).Move(-2.3f + i * .5f, y - .02f, -.08f).Felt(i % 2 == 0 ? Moss : Sprout));
        }
        for (int i = 0; i < 6; i++) tree.Add(Leaf(1.3f, .7f, i % 2 == 0 ? Moss : Fern, .3f).Turn(0, 0, 20 + i * 24)
            .Move(2.4f, 4.5f, .1f + i % 2 * .06f));
        for (int i = 0; i < 3; i++) tree.Add(Tube(.24f, .06f, 12, 1, P(2.55f, .3f, -.1f), P(2.2f - i * .2f, .1f, .2f + i * .1f),
            P(1.85f - i * .3f, -.05f, .5f)).Felt(Bole, .9f));
        tree.Add(Eyes(.17f, .11f).Turn(-14).Move(2.4f, 2.5f, .4f), Smile(.13f, .06f, .02f).Turn(-14).Move(2.36f, 2.26f, .43f),
            Tuft(7, .8f, 160).Move(1.7f, -.05f, .5f), Tuft(5, .6f, 140, Deep, Moss).Move(-2.4f, -.05f, .2f));
        var toy = new Toy().Part("tree", "", P(0, 0, 0), tree)
            .Part("bell", "tree", P(1.86f, 4.3f, .1f), Limb(P(.6f, .06f, 0), P(-.06f, .06f, 0), .03f, .03f, 8).Metal(Steel),
            Lathe(26, .015f, (0, -.5f), (.26f, -.52f), (.27f, -.47f), (.17f, -.3f), (.14f, -.06f), (0, -.02f)).Metal(Brass),
            Ball(.06f, 12).Move(0, -.54f, 0).Metal(Steel));
        for (int i = 1; i <= 6; i++)
        {
            bool isUp = i <= 3;
            toy.Part($"ant{i}", "tree", P(-2 + (i - 1) % 3 * 1.4f, isUp ? 3 : 1.6f, 0), Detail.Far(.8f, static () => Ant()))
                .Part($"hand{i}", $"ant{i}", P(.4f, .26f, .14f), Tube(.03f, .026f, 7, 1, P(0, 0, 0),
                P(.1f, -.12f, .04f), P(.1f, -.27f, .03f)).Felt(AntDark))
                .Part($"{i}", $"ant{i}", P(-.16f, .52f, 0));
        }
        return toy;
    }

    /// <summary>A fat ant who walks to the right, placed by its soles.</summary>
    static Solid Ant()
    {
        var ant = Egg(.29f, .23f, .22f, 24).Move(-.3f, .31f, 0).Felt(AntRed, .6f)
            .Add(Egg(.15f, .13f, .13f, 18).Move(.08f, .26f, 0).Felt(AntDark, .6f),
            Egg(.2f, .19f, .18f, 24).Move(.36f, .38f, 0).Felt(AntRed, .6f),
            Egg(.055f, .07f, .03f, 14).Move(.43f, .43f, .155f).Paint(Snow),
            Ball(.033f, 10).Size(1, 1.2f, .5f).Move(.45f, .42f, .182f).Paint(Ink),
            Egg(.05f, .06f, .03f, 12).Move(.5f, .43f, -.12f).Paint(Snow), Tube(.012f, .012f, 5, 1, P(.41f, .29f, .165f),
            P(.46f, .265f, .16f), P(.515f, .29f, .12f)).Paint(Ink),
            Band(.19f, .235f, -.05f, .05f).Turn(0, 0, 90).Move(-.32f, .31f, 0).Felt("#c78f6c", .6f),
            Cut([new(-.09f, 0), new(.09f, 0), new(.06f, .06f), new(-.06f, .06f)], .2f, .01f).Move(-.18f, .5f, 0).Wood(Plank));
        foreach (int z in new[] { -1, 1 })
        {
            ant.Add(Tube(.018f, .015f, 6, 1, P(.42f, .54f, z * .05f), P(.48f, .7f, z * .09f), P(.6f, .74f, z * .1f)).Felt(AntDark),
                Ball(.032f, 8).Move(.61f, .745f, z * .1f).Felt(AntRed));
            for (int k = 0; k < 3; k++) ant.Add(Tube(.032f, .026f, 7, 1, P(.02f + k * .06f, .22f, z * .1f),
                P(-.2f + k * .2f, .2f, z * .2f), P(-.26f + k * .24f, .01f, z * .2f)).Felt(AntDark));
        }
        return ant;
    }

    /// <summary>Six little ants in two rows carry something, "1". They stand on the ground.</summary>
    static Toy CrumbAnts()
    {
        var toy = new Toy().Part("ants", "", P(0, 0, 0));
        for (int i = 0; i < 6; i++) toy.On("ants", Detail.Far(.6f, static () => Ant()).Size(.62f).Move((i % 3 - 1) * .52f, 0, i < 3 ? .22f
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
            toy.Part($"mouth{i + 1}", "pot", P(x, y, 0), Mouth(size, i == 3).Add(i == 0 ? new Solid() : Gag().Size(size))).Part($"eyes{i + 1}", $"mouth{i + 1}", P(0, .76f * size, .1f),
                Eyes(.2f * size, .13f * (i == 3 ? .9f : 1)).Move(0, .06f, .16f * size))
                .Part($"brows{i + 1}", $"mouth{i + 1}", P(0, .93f * size, .26f), Egg(.15f, .045f, .05f, 12).Turn(0, 0, -26).Move(.21f * size, .04f, 0).Mirror().Felt(Deep, .6f));
        }
        for (int i = 0; i < 7; i++) toy.Part($"{i + 1}", "pot", P(pads[i].X, pads[i].Y, .45f));
        return toy;
    }

    /// <summary>A stick between the jaws, for as long as no jugs hang there, and three hooks for those.</summary>
    static Solid Gag()
    {
        var s = Limb(P(-.05f, -.5f, .1f), P(.05f, .5f, .1f), .065f, .065f, 12).Wood("#d9a566")
            .Add(Box(.4f, .08f, .16f, .03f).Move(-.05f, -.5f, .12f).Wood("#b98548"), Box(.4f, .08f, .16f, .03f).Move(.05f, .5f, .12f).Wood("#b98548"));
        foreach (float x in new[] { -.36f, .36f }) s.Add(Tube(.024f, .02f, 8, 1, P(x, .5f, .16f), P(x, .32f, .18f), P(x + .06f, .25f, .18f),
            P(x + .12f, .31f, .18f)).Metal("#f0c04a"));
        return s;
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

    /// <summary>A hammock between two sticks, for somebody who stands in it. It is placed by its cloth, 7 wide.</summary>
    static Toy Hammock()
    {
        var s = new Solid();
        foreach (int x in new[] { -1, 1 }) s.Add(Limb(P(x * .74f, .7f, 0), P(x * .78f, -5, 0), .05f, .06f, 10).Wood(Bark),
            Tube(.016f, .016f, 6, 1, P(x * .74f, .6f, 0), P(x * .5f, .2f, .06f)).Felt(Cream),
            Ball(.08f, 12).Move(x * .74f, .72f, 0).Felt(Moss));
        for (int i = 0; i < 7; i++)
        {
            float x = (i - 3) * .165f;
            s.Add(Egg(.1f, .1f, .25f, 14).Move(x, -.04f + .9f * x * x, 0).Felt(i % 2 == 0 ? "#b9cdc3" : Cream, .6f));
        }
        return s;
    }
}
