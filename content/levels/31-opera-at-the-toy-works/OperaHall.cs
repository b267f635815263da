using static System.MathF;

namespace Models;

/// <summary>Levels 304 to 306: the knight rides through painted scenery, finds wigs for his soldiers, and marches off with them.</summary>
public sealed class OperaHall : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("scene-walls", Kind.Thing, Walls) { Finest = .5f, Look = Look.Assembly },
        new("wig-table", Kind.Thing, WigTable) { Finest = .5f, Look = Look.Assembly },
        new("card-elephant", Kind.Thing, Elephant) { Finest = .3f, Look = Look.Assembly },
        new("costume-rail", Kind.Thing, Rail) { Finest = .3f, Look = Look.Assembly },
        new("opera-helmet", Kind.Hanging, Helmet) { Finest = .24f },
        new("opera-breath", Kind.Hanging, Breath) { Finest = .2f },
    ];

    // ---------------------------------------------------------------- 304: the scenery changes

    /// <summary>
    /// A tall ladder with "1" to "6" on its sides, from below, "7" to "10" beside it, and "11" and "12" at the edges. "waves", "forest" and "clouds" hide a third of it each, and come from a
    /// side; whoever stands on "stowaway" comes with the waves. In front, the "rider" crosses the stage. It stands on the ground, 25 wide and 24 high.
    /// </summary>
    static Toy Walls()
    {
        var s = Limb(P(-.34f, 0, 0), P(-.22f, 4.8f, -.1f), .06f, .05f, 10).Mirror().Wood(Oak);
        for (int i = 0; i < 13; i++) s.Add(Limb(P(-.34f, .3f + i * .35f, 0), P(.34f, .3f + i * .35f, 0), .035f, .035f, 8).Wood(Plank));
        for (int i = 0; i < 6; i++)
        {
            float x = i % 2 == 0 ? -1 : 1, y = 1.08f + i * .64f;
            s.Add(Box(.5f, .06f, .4f, .02f).Move(x * .58f, y - .03f, .06f).Wood(Plank),
                Limb(P(x * .28f, y - .3f, 0), P(x * .7f, y - .04f, .04f), .03f, .03f, 8).Wood(Oak));
        }
        foreach (int x in new[] { -1, 1 }) s.Add(Box(.6f, .07f, .5f, .02f).Move(x * 2.3f, 2.36f, 0).Wood(Plank),
            Limb(P(x * 2.36f, 2.34f, -.1f), P(x * 2.36f, -.1f, -.1f), .07f, .09f, 10).Wood(Oak));
        var toy = new Toy().Part("ladder", "", P(0, 0, 0), s);
        for (int i = 0; i < 6; i++) toy.Part($"{i + 1}", "ladder", P(i % 2 == 0 ? -.6f : .6f, 1.08f + i * .64f, .06f));
        (float X, float Y)[] air = [(1.4f, 1.66f), (-1.42f, 2.86f), (1.42f, 2.92f), (-1.4f, 4.2f)];
        for (int i = 0; i < 4; i++) toy.Part($"{i + 7}", "ladder", P(air[i].X, air[i].Y, .05f));
        toy.Part("11", "ladder", P(-2.3f, 2.4f, 0)).Part("12", "ladder", P(2.3f, 2.4f, 0));

        const float half = 1.96f;
        // the sea: three rows of crests, and a surprised one in the middle
        var sea = Cut([new(-half, -.62f), new(half, -.62f),
            .. Enumerable.Range(0, 41).Select(k =>
            new Vector2(half - k * half / 20, .6f + .07f * Sin(k * .94f)))], .07f, .015f).Paint("#5b93bb");
        for (int row = 0; row < 2; row++)
            sea.Add(Cut([new(-half, -.62f), new(half, -.62f), .. Enumerable.Range(0, 41).Select(k => new Vector2(half - k * half / 20,
                .14f - row * .4f + .08f * Sin(k * .94f + row
                * 2)))], .05f, .012f).Move(0, 0, .06f + .05f * row).Paint(row == 0 ? "#76aacd" : "#97c2dc"));
        sea.Add(Face(.5f).Move(-.3f, .3f, .1f), Piglet().Move(-1.4f, .34f, .1f));
        toy.Part("waves", "ladder", P(0, 1.5f, .92f), sea.Add(Wagon(1.5f, half, -1))).Part("stowaway", "waves", P(1.2f, -.3f, .36f),
            Box(.6f, .05f, .4f, .015f).Move(0, -.025f, 0).Wood(Plank));
        // the forest, painted on canvas
        var wood = Box(half * 2, 1.28f, .05f, .015f).Paint("#d3e0c8")
            .Add(Box(half * 2, .3f, .03f, .01f).Move(0, -.48f, .03f).Paint("#8fae7c"));
        for (int i = 0; i < 7; i++)
        {
            float x = (i - 3) * .53f, tall = .1f * (i % 2);
            wood.Add(Box(.09f, .24f, .02f, .005f).Move(x, -.4f, .05f).Paint("#8a6248"));
            for (int k = 0; k < 3; k++) wood.Add(Cut([new(-.27f + k * .05f, 0), new(.27f - k * .05f, 0), new(0, .36f)], .02f, .005f)
                .Move(x, -.3f + k * .2f + tall, .05f + .012f * k).Paint((i + k) % 2 == 0 ? "#4f8259" : "#659a69"));
        }
        foreach (int x in new[] { -1, 1 }) wood.Add(Box(half * 2 + .06f, .07f, .06f, .012f).Move(0, x * .63f, .05f).Wood(Plank),
            Box(.07f, 1.3f, .06f, .012f).Move(x * half, 0, .05f).Wood(Plank));
        toy.Part("forest", "ladder", P(0, 2.84f, .92f), wood.Add(Piglet().Move(1.62f, -.4f, .1f), Wagon(2.84f, half, 1)));
        // the sky, on two ropes
        var sky = Box(half * 2, .9f, .06f, .015f).Move(0, -.06f, 0).Paint("#c3d3e6");
        for (int i = 0; i < 9; i++) sky.Add(Egg(.36f, .3f + .1f * (i % 3 / 2f), .08f, 24)
            .Move((i - 4) * .42f, i % 2 == 0 ? .18f : -.24f, .05f + .02f * (i % 2)).Felt(i % 2 == 0 ? "#f0eff3" : "#dfe3ee", .5f));
        foreach (int x in new[] { -1, 1 }) sky.Add(Limb(P(x * 1.6f, .3f, -.02f), P(x * 1.6f, 6, -.02f), .025f, .025f, 6).Felt("#b59a78"));
        sky.Add(Face(.46f).Move(.2f, .12f, .16f), Piglet().Move(-1.3f, .1f, .15f));
        toy.Part("clouds", "ladder", P(0, 4.16f, .92f), sky);

        // A broom has become a horse.
        var ride = OperaCast.Knight().Add(Limb(P(-.1f, .34f, -.5f), P(-.3f, .62f, .78f), .04f, .04f, 8).Wood(Oak),
            Egg(.15f, .26f, .2f, 20).Turn(0, 24).Move(-.31f, .86f, .8f).Felt("#b98a63", .6f),
            Egg(.12f, .12f, .22f, 18).Move(-.32f, .78f, 1).Felt("#d9b895", .6f), Eyes(.09f, .06f).Move(-.31f, .96f, .96f));
        for (int i = 0; i < 5; i++) ride.Add(Ball(.07f, 12).Move(-.3f, 1.14f - i * .1f, .68f - i * .05f).Felt(Walnut, .7f));
        return toy.Part("rider", "ladder", P(0, 0, 1.9f), ride.Turn(34).Size(.56f));
    }

    /// <summary>What painted walls stand on, "up" above the ground: two posts, a plank on wheels, and a mole who pushes them off to one side.</summary>
    static Solid Wagon(float up, float half, int side)
    {
        var s = Box(half * 2 + .3f, .1f, .4f, .02f).Move(0, .26f, 0).Wood(Oak);
        foreach (int x in new[] { -1, 1 })
        {
            s.Add(Box(.09f, up - .8f, .07f, .015f).Move(x * half, (up - .4f) / 2, -.05f).Wood(Plank),
                Limb(P(x * half, .74f, 0), P(x * (half - .36f), .3f, 0), .035f, .035f, 8).Wood(Plank));
            foreach (float at in new[] { .7f, 1.7f }) s.Add(Disc(.17f, .07f, .02f, 22).Move(x * at, .17f, .22f).Paint("#b5503f"),
                Disc(.06f, .1f, .01f, 12).Move(x * at, .17f, .22f).Metal(Brass));
        }
        var mole = Egg(.2f, .3f, .19f, 22).Turn(0, 0, -24).Move(0, .4f, 0).Felt("#4d78a8", .5f)
            .Add(Ball(.18f, 22).Move(.18f, .76f, 0).Felt("#77666a", .6f),
            Egg(.12f, .07f, .08f, 14).Move(.34f, .72f, .02f).Felt("#77666a", .6f), Ball(.045f, 12).Move(.46f, .73f, .02f).Paint("#e29a9a"),
            Ball(.03f, 10).Move(.28f, .82f, .14f).Paint(Ink),
            Lathe(18, .02f, (0, .04f), (.18f, .04f), (.15f, .13f), (0, .16f)).Move(.16f, .82f, 0).Felt("#d98f3c", .5f),
            Limb(P(.1f, .54f, .12f), P(.46f, .58f, .08f), .055f, .045f, 8).Felt("#77666a", .6f),
            Limb(P(-.1f, .2f, .06f), P(-.3f, .03f, .08f), .07f, .06f, 8).Felt("#4d78a8", .5f),
            Limb(P(.02f, .18f, -.06f), P(.1f, .03f, -.06f), .07f, .06f, 8).Felt("#4d78a8", .5f));
        return s.Add(mole.Size(side, 1, 1).Move(side * (half - .5f), 0, .3f)).Move(0, -up, 0);
    }

    /// <summary>A pig that somebody has painted, and not somebody who can.</summary>
    static Solid Piglet() => Egg(.17f, .13f, .015f, 20).Paint("#e6a0aa")
        .Add(Disc(.05f, .015f, .004f, 14).Move(.06f, .01f, .015f).Paint("#d4838f"), Ball(.015f, 8).Move(0, .05f, .015f).Paint(Ink),
        Ball(.015f, 8).Move(.11f, .05f, .015f).Paint(Ink), Box(.03f, .08f, .01f, .003f).Move(.07f, -.14f, 0).Mirror().Paint("#d4838f"));

    // ---------------------------------------------------------------- 305: six wigs for seven heads

    /// <summary>
    /// Seven wooden heads before a mirror, "head1" to "head7", and "1" to "6" above them, who bring wigs. "7" to "10" stand on a shelf below, "11" and "12" at its ends. It stands on the ground,
    /// 25 wide and 22 high.
    /// </summary>
    static Toy WigTable()
    {
        var s = Box(4.9f, .1f, 1, .03f).Move(0, 1.7f, 0).Wood(Plank).Add(Box(4.7f, .08f, .5f, .02f).Move(0, .92f, .7f).Wood(Plank),
            Box(4.9f, .2f, .05f, .015f).Move(0, 1.58f, .5f).Paint("#e9d8b4"),
            Box(4.3f, .66f, .04f, .01f).Move(0, 1.26f, .4f).Felt("#6f8796", .5f));
        foreach (float x in new[] { -2.2f, -.8f, .8f, 2.2f }) s.Add(Limb(P(x, 1.7f, -.1f), P(x, -.1f, -.1f), .09f, .07f, 10).Wood(Walnut),
            Limb(P(x, .9f, .66f), P(x, -.1f, .66f), .05f, .05f, 8).Wood(Walnut));
        // the mirror, and its lamps
        Vector2[] frame = [new(-2.3f, 0), new(2.3f, 0),
            .. Enumerable.Range(0, 21).Select(i => new Vector2(2.3f * Cos(i * PI / 20), 1.5f + 1.1f * Sin(i * PI / 20)))];
        s.Add(Cut(frame, .08f, .02f).Move(0, 1.76f, -.62f).Metal(Brass),
            Cut([.. frame.Select(p => p * .94f + new Vector2(0, .05f))], .03f, .005f).Move(0, 1.76f, -.56f).Gloss("#aebfca", .12f));
        for (int i = 0; i < 15; i++) s.Add(Ball(.085f, 12).Move(2.28f * Cos(i * PI / 14), 3.3f + 1.08f * Sin(i * PI / 14), -.5f)
            .Glow(Lamp));
        var toy = new Toy().Part("table", "", P(0, 0, 0), s);
        // a comb, a brush and scissors
        var tools = Box(.46f, .12f, .04f, .012f).Move(0, .4f, 0).Paint("#c9584f");
        for (int i = 0; i < 8; i++) tools.Add(Box(.03f, .36f, .03f, .008f).Move(-.2f + i * .057f, .2f, 0).Paint("#c9584f"));
        toy.On("table", tools.Turn(0, -10, 8).Move(-.8f, 1, .62f),
            Egg(.15f, .22f, .05f, 20).Move(.8f, 1.4f, .62f).Wood(Walnut).Add(Egg(.11f, .17f, .05f, 16).Move(.8f, 1.4f, .65f).Paint(Cream),
            Limb(P(.8f, 1.2f, .62f), P(.8f, .98f, .62f), .045f, .035f, 10).Wood(Walnut)),
            Limb(P(-.07f, 1.2f, .64f), P(.08f, 1.6f, .64f), .03f, .012f, 8).Mirror().Metal(Steel),
            Ringlet(.075f, .024f, 18, 6).Move(.1f, 1.1f, .64f).Mirror().Paint("#4d78a8"));
        string[] skins = ["#f0cfb4", "#e8bf9f", "#f5dcc6", "#dcae8c", "#f0cfb4", "#f5dcc6", "#e3b795"];
        for (int i = 0; i < 7; i++)
        {
            float x = (i - 3) * .66f, y = 1.76f + (i % 2) * .34f;
            var head = Egg(.22f, .28f, .22f, 28).Move(0, .34f, 0).Add(Egg(.15f, .12f, .15f, 20).Move(0, .14f, .04f),
                Limb(P(0, -.1f, 0), P(0, .14f, 0), .1f, .09f, 14), Egg(.045f, .08f, .04f, 14).Move(.23f, .3f, 0).Mirror(),
                Egg(.04f, .06f, .06f, 14).Move(0, .27f, .23f)).Paint(skins[i])
                .Add(Eyes(.09f, .05f).Move(0, .37f, .19f), Egg(.045f, .03f, .02f, 12).Move(.13f, .23f, .17f).Mirror().Paint("#e79c8e"));
            head.Add(i switch
            {
                1 or 5 => Egg(.085f, .03f, .03f, 12).Turn(0, 0, -18).Move(.07f, .185f, .21f).Mirror().Felt(Walnut),
                3 => Egg(.06f, .016f, .02f, 10).Turn(0, 0, -16).Move(.09f, .48f, .19f).Mirror().Felt(Walnut),
                _ => Egg(.06f, .016f, .02f, 10).Turn(0, 0, 8).Move(.09f, .47f, .19f).Mirror().Felt(Walnut),
            }, Smile(.06f, i == 3 ? -.03f : .03f, .012f).Move(0, .13f, .2f));
            // a collar with brass buttons: they are to be soldiers
            toy.On("table", Lathe(22, .02f, (0, 0), (.27f, 0), (.3f, .05f), (.12f, .14f), (0, .14f)).Move(x, y - .22f, 0)
                .Felt(OperaCast.Cape, .5f), Egg(.09f, .04f, .1f, 12).Move(x + .25f, y - .12f, 0).Metal(Brass),
                Egg(.09f, .04f, .1f, 12).Move(x - .25f, y - .12f, 0).Metal(Brass), Ball(.025f, 8).Move(x, y - .12f, .24f).Metal(Brass));
            if (i % 2 == 1) toy.On("table", Lathe(18, .01f, (0, 0), (.26f, 0), (.26f, .14f), (0, .14f)).Move(x, 1.74f, 0).Wood(Oak));
            toy.Part($"head{i + 1}", "table", P(x, y, .02f), head);
        }
        for (int i = 0; i < 6; i++) toy.Part($"{i + 1}", "table", P((i - 3 + (i > 2 ? 1 : 0)) * .66f, 2.7f, .1f));
        for (int i = 0; i < 4; i++) toy.Part($"{i + 7}", "table", P(-1.2f + i * .8f, .96f, .72f));
        return toy.Part("11", "table", P(-1.9f, .96f, .72f)).Part("12", "table", P(1.9f, .96f, .72f));
    }

    // ---------------------------------------------------------------- 306: an army of seven

    /// <summary>A cardboard elephant on wheels, with the knight beside him, and hooks that ride to and fro in front of him, "1" to "3". 15 wide and 20 high.</summary>
    static Toy Elephant()
    {
        const string card = "#c9a67c", dark = "#a98760";
        var s = Box(1, 1.4f, .5f, .04f).Move(0, 1.2f, -.1f).Felt(card, .5f).Add(Box(1.2f, .1f, .9f, .03f).Move(0, .24f, 0).Wood(Oak));
        foreach (int x in new[] { -1, 1 })
            s.Add(Box(.34f, .9f, .36f, .03f).Move(x * .32f, .7f, .16f).Felt(dark, .5f),
                Disc(.2f, .08f, .02f, 24).Move(x * .52f, .2f, .42f).Paint(Dark),
                Disc(.07f, .1f, .01f, 12).Move(x * .52f, .2f, .42f).Metal(Brass));
        for (int i = 0; i < 3; i++) s.Add(Egg(.045f, .04f, .02f, 8).Move(-.42f + i * .1f, .29f, .35f).Mirror().Paint(Cream));
        // where it was taped
        s.Add(Box(.12f, .9f, .01f, .002f).Turn(0, 0, 8).Move(.3f, 1.5f, .16f).Felt("#e6d3ad", .4f));
        var toy = new Toy().Part("elephant", "", P(0, 0, 0), s);
        // who has marched off runs round behind it: the floor shows that
        toy.On("elephant", Ringlet(1, .07f, 40, 4).Turn(0, 90).Size(2.1f, .2f, 1.35f).Move(0, .02f, .1f).Paint("#fbf1d6"));
        toy.Part("head", "elephant", P(0, 2.15f, .3f), Egg(.58f, .6f, .16f, 34).Felt(card, .5f).Add(Eyes(.26f, .12f).Move(0, .12f, .14f),
            Egg(.1f, .06f, .02f, 12).Move(.42f, -.12f, .12f).Mirror().Paint(Cheek),
            Box(.06f, .5f, .02f, .004f).Turn(0, 0, -60).Move(-.12f, .42f, .15f).Felt("#e6d3ad", .4f),
            Tube(.06f, .02f, 10, 1, P(.3f, -.34f, .12f), P(.42f, -.62f, .3f), P(.36f, -.7f, .56f)).Mirror().Gloss(Cream, .3f)));
        var trunk = new Solid();
        for (int i = 0; i < 6; i++) trunk.Add(Lathe(20, .01f, (0, -.2f), (.17f - .016f * i, -.2f), (.19f - .016f * i, 0), (0, 0))
            .Move(0, -.2f * i, .02f * i).Felt(i % 2 == 0 ? card : dark, .5f));
        toy.Part("trunk", "head", P(0, -.1f, .2f), trunk);
        foreach (int x in new[] { -1, 1 })
            toy.Part(x < 0 ? "earL" : "earR", "head", P(x * .46f, .2f, -.02f),
                Cut([new(0, .3f), new(.4f, .5f), new(.9f, .4f), new(1.04f, -.05f), new(.8f, -.5f),
                new(.36f, -.62f), new(0, -.3f)], .05f, .012f, .14f).Felt(dark, .5f).Add(Cut([new(.08f, .2f), new(.42f, .34f),
                new(.8f, .28f), new(.88f, -.05f), new(.7f, -.36f), new(.36f, -.44f),
                new(.08f, -.2f)], .02f, .005f, .1f).Move(0, 0, .03f).Felt("#dcb4a4", .5f)).Size(x, 1, 1));
        for (int i = 1; i <= 3; i++)
            toy.Part($"{i}", "elephant", P((i - 2) * 1.5f, 3.16f, 3), Lid(.42f, .05f, 26).Size(1, 1, .7f).Wood(Plank),
                Lid(.42f, .05f, 26).Size(1, 1, .7f).Move(0, .44f, 0).Wood(Plank),
                Limb(P(.4f, 0, 0), P(.4f, .44f, 0), .018f, .018f, 5).Mirror().Metal(Brass),
                Limb(P(.4f, .44f, 0), P(0, 1.2f, 0), .016f, .016f, 5).Mirror().Metal(Brass),
                Limb(P(0, 1.2f, 0), P(0, 3, 0), .02f, .02f, 5).Metal(Steel));
        return toy.Part("knight", "elephant", P(-2.1f, 0, .3f), Detail.Far(.2f, OperaCast.Knight).Size(.92f));
    }

    /// <summary>A rail with costumes on wheels, 9 wide and 11 high, and a free place with ticket 471 for one more.</summary>
    static Toy Rail()
    {
        var s = Limb(P(-.9f, 2.2f, 0), P(.9f, 2.2f, 0), .035f, .035f, 10).Metal(Brass)
            .Add(Limb(P(.9f, 2.2f, 0), P(.9f, .1f, 0), .035f, .035f, 10).Mirror().Metal(Brass),
            Limb(P(.9f, .12f, -.3f), P(.9f, .12f, .3f), .03f, .03f, 8).Mirror().Metal(Brass),
            Ball(.06f, 10).Move(.9f, .06f, .3f).Mirror().Paint(Dark), Ball(.06f, 10).Move(.9f, .06f, -.3f).Mirror().Paint(Dark));
        string[] cloth = [OperaCast.Gown, "#8fa8a0", "#c9b07c"];
        for (int i = 0; i < 3; i++) s.Add(Cut([new(-.1f, 0), new(.1f, 0), new(.2f, -.3f), new(.26f, -1.3f),
            new(-.26f, -1.3f), new(-.2f, -.3f)], .16f, .03f, .05f).Turn(28).Move(-.7f + i * .28f, 2.06f, 0).Felt(cloth[i], .5f), Ringlet(.05f, .014f, 12, 5).Move(-.7f + i * .28f, 2.14f, 0).Metal(Steel));
        // 4, 7 and 1, of strips of paper
        s.Add(Box(.62f, .36f, .025f, .01f).Move(.46f, 1.62f, .36f).Paint("#f7e9c4"),
            Ringlet(.04f, .012f, 12, 5).Move(.46f, 1.83f, .36f).Metal(Brass),
            Limb(P(.46f, 1.86f, .36f), P(.48f, 2.18f, .1f), .008f, .008f, 5).Felt(Walnut));
        (float X, float Y, float Wide, float Tall)[] strokes = [(-.25f, .06f, .03f, .13f), (-.18f, 0, .16f, .03f), (-.12f, 0, .03f, .25f),
            (0, .11f, .15f, .03f), (.06f, 0, .03f, .25f), (.2f, 0, .035f, .25f)];
        foreach (var (x, y, wide, tall) in strokes) s.Add(Box(wide, tall, .012f, .003f).Move(.46f + x, 1.62f + y, .378f).Paint(Ink));
        return s;
    }

    /// <summary>A tongue and drops of sweat, for whoever has run too far.</summary>
    static Toy Breath()
    {
        var s = Egg(.07f, .13f, .03f, 6).Move(0, -.2f, .3f).Paint("#e8748a");
        foreach (var (x, y, tilt) in new[] { (.66f, .1f, 70), (.54f, .46f, 30) })
            s.Add(Lathe(5, 0, (0, -.07f), (.065f, -.02f), (0, .15f)).Turn(0, 0, 180 - tilt).Move(x, y, .05f).Mirror().Paint("#58b7ee"));
        return s;
    }

    /// <summary>A golden helmet for whoever already wears a wig.</summary>
    static Toy Helmet()
    {
        var s = Lathe(14, 0, (0, 0), (.34f, 0), (.32f, .14f), (.2f, .28f), (0, .32f)).Metal("#f0b93a", .22f)
            .Add(Band(.32f, .37f, 0, .05f).Metal("#f7d372", .22f));
        for (int i = 0; i < 3; i++) s.Add(Egg(.045f, .13f, .1f, 6).Turn(0, 40 - i * 40).Move(0, .38f + .05f * Sin(.5f + i), .12f - i * .11f)
            .Felt("#c9584f", .6f));
        return s;
    }
}
