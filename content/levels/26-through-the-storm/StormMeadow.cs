using static System.MathF;

namespace Models;

/// <summary>Levels 253 to 255: kites with tails, a mill that knocks at its own windows, and the eye of the storm.</summary>
public sealed class StormMeadow : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("storm-kites", Kind.Hanging, Kites) { Finest = .56f },
        new("knocking-mill", Kind.Thing, Mill) { Finest = .48f },
        new("storm-eye", Kind.Hanging, Eye) { Finest = .48f },
        new("eye-tea", Kind.Thing, Tea) { Finest = .56f },
        new("line-stage", Kind.Hanging, Stage) { Finest = .34f },
    ];

    // ---------------------------------------------------------------- 253: kites

    /// <summary>A kite of four cloths with a cross of sticks behind it.</summary>
    static Solid Kite(string a, string b)
    {
        var kite = Limb(P(0, 1, -.05f), P(0, -1.2f, -.05f), .025f, .025f, 8).Wood(Oak)
            .Add(Limb(P(-.8f, .2f, -.05f), P(.8f, .2f, -.05f), .025f, .025f, 8).Wood(Oak));
        Vector2 top = new(0, 1), low = new(0, -1.2f), mid = new(0, .2f);
        foreach (int x in new[] { -1, 1 })
            kite.Add(Cut([top, mid, new(x * .8f, .2f)], .05f, .015f).Felt(x < 0 ? a : b),
                Cut([low, mid, new(x * .8f, .2f)], .05f, .015f).Felt(x < 0 ? b : a));
        Vector3[] rim = [P(0, 1, 0), P(.8f, .2f, 0), P(0, -1.2f, 0), P(-.8f, .2f, 0), P(0, 1, 0)];
        for (int i = 0; i < 4; i++) kite.Add(Limb(rim[i], rim[i + 1], .035f, .035f, 8).Paint(Cream));
        return kite;
    }

    /// <summary>
    /// A wild little kite with a stump for a tail, which carries "1", and a calm one whose ribbon goes all across the view, with "2" to
    /// "4"; a "hen" holds on to its end. They are placed by the middle between them.
    /// </summary>
    static Toy Kites()
    {
        const string blue = "#4f86b8", pale = "#8fb8d6", coral = "#d9785f", sand = "#ecc08a", ribbon = "#6a3f96";
        var wild = Kite(coral, sand).Size(.62f).Add(Egg(.1f, .12f, .04f, 18).Move(.14f, .22f, .03f).Mirror().Paint(Snow),
            Ball(.045f, 12).Size(1, 1.1f, .5f).Move(.1f, .2f, .07f).Mirror().Paint(Ink),
                Egg(.1f, .08f, .03f, 16).Move(0, 0, .03f).Paint("#6d3440"),
            Tube(.04f, .03f, 6, 1, P(0, -.72f, 0), P(.06f, -.86f, 0), P(-.02f, -.98f, 0)).Felt(ribbon));
        var calm = Kite(blue, pale).Size(.85f).Add(Tube(.022f, .022f, 8, 1, P(.12f, .26f, .045f), P(.22f, .19f, .05f), P(.32f, .26f, .045f))
            .Mirror().Paint(Ink),
            Smile(.12f, .05f, .02f).Move(0, .02f, .045f));
        var toy = new Toy().Part("sky", "", P(0, 0, 0)).Part("wild", "sky", P(1.5f, 1.3f, 0), wild)
            .Part("1", "wild", P(0, -1.3f, 0), Tray());
        // where it has been in the last second
        toy.Part("dizzy", "sky", P(1.5f, 1.3f, -.2f), Tube(.03f, .012f, 6, 1, [.. Enumerable.Range(0, 44).Select(static k => k * .36f)
            .Select(static t => P(-.72f * Sin(t) - .05f * t + .3f, .6f * Cos(t) + .02f * t, -.01f * t))]).Paint("#5d667b"));
        toy.Part("calm", "sky", P(-1.55f, 1.05f, 0), calm);
        Vector3[] ways = [P(0, -1, 0), P(.35f, -.9f, 0), P(1.2f, .3f, 0), P(1.15f, -.4f, 0), P(.9f, .7f, 0)];
        string parent = "calm";
        for (int i = 0; i < 4; i++)
        {
            toy.Part($"tail{i + 1}", parent, ways[i]);
            parent = $"tail{i + 1}";
            var next = ways[i + 1];
            Vector3 On(float t) => next * t + P(0, .09f * Sin(t * Tau), 0);
            toy.On(parent, Tube(.08f, .08f, 8, 1, [.. Enumerable.Range(0, 13).Select(k => On(k / 12f))]).Felt(ribbon));
            for (int k = 1; k <= 2; k++) toy.On(parent, Detail.Far(.5f, static () => Cut([new(0, 0), new(-.2f, .13f), new(-.2f, -.13f)],
                .04f, .01f, .02f).Mirror())
                .Turn(0, 0, 20).Move(On(k / 3f) + P(0, 0, .06f)).Felt(k == 1 ? Sun : Cream));
            if (i > 0) toy.Part($"{i + 1}", parent, P(0, -.34f, 0), Tray());
        }
        return toy.Part("hen", "tail4", P(.9f, .7f, 0), Hen());
    }

    /// <summary>A little board on two strings.</summary>
    static Solid Tray() => Detail.Far(.6f,
        static () => Lid(.4f, .05f, 24).Size(1, 1, .62f).Wood(Plank)
        .Add(Limb(P(.36f, 0, 0), P(0, .36f, 0), .01f, .01f, 5).Mirror().Paint(Cream)));

    static Solid Hen() => Egg(.34f, .3f, .26f, 24).Felt("#f3ead8").Add(Egg(.17f, .18f, .16f, 20).Move(-.2f, .3f, .04f).Felt("#f3ead8"),
        Eyes(.07f, .05f).Move(-.2f, .34f, .18f), Egg(.05f, .035f, .08f, 12).Move(-.2f, .26f, .22f).Paint("#eda93c"),
        Egg(.05f, .07f, .03f, 12).Move(-.27f, .48f, .03f).Paint(Plum), Egg(.05f, .08f, .03f, 12).Move(-.2f, .51f, .03f).Paint(Plum),
        Egg(.05f, .07f, .03f, 12).Move(-.13f, .48f, .03f).Paint(Plum),
        Egg(.3f, .1f, .06f, 14).Turn(0, 0, 24).Move(.3f, .2f, .12f).Felt("#d8c6a4"),
        Egg(.3f, .1f, .06f, 14).Turn(0, 0, 40).Move(.26f, .28f, -.12f).Felt("#d8c6a4"),
        Limb(P(-.06f, -.26f, .05f), P(-.3f, -.1f, .1f), .025f, .025f, 6).Paint("#eda93c"));

    // ---------------------------------------------------------------- 254: the mill

    /// <summary>
    /// A broad mill whose three sails end in fists and knock at its windows, for which there is room at all four corners, 13 apart. Each
    /// sail has a place near its end and one halfway, "1" to "6". The pig runs round it on "7". It stands on the ground.
    /// </summary>
    static Toy Mill()
    {
        const string wall = "#d9cfbb", roof = "#c9573f", glove = "#fdf8ec";
        var mill = Trunk(.45f, (0, 2.05f, 1), (.2f, 2.02f, 1), (4.3f, 1.8f, .8f)).Move(0, 0, -.3f).Paint(wall, roughness: .8f)
            .Add(Trunk(.6f, (0, 1.98f, .95f), (.12f, 1.98f, .95f), (.42f, 1.2f, .7f), (.66f, .3f, .3f)).Move(0, 4.3f, -.3f)
                .Paint(roof, roughness: .8f),
            Box(.9f, 1.1f, .1f, .04f).Move(0, .5f, .68f).Wood(Walnut), Box(.72f, .98f, .08f, .03f).Move(0, .46f, .72f).Paint("#3a3340"),
            Box(1.2f, .1f, .4f, .03f).Move(0, .05f, .8f).Paint("#b9b2a5"));
        for (int i = 0; i < 16; i++) mill.Add(Detail.Far(.3f, static () => Box(.26f, .1f, .04f, .02f))
            .Move((i * 5 % 13 - 6) * .27f, .4f + i * .23f, .68f - i * .012f).Paint(i % 2 == 0 ? "#c9bea9" : "#e3dac8"));
        var toy = new Toy().Part("mill", "", P(0, 0, 0), mill)
            .Part("sails", "mill", P(0, Hub, 1.2f), Ball(.2f, 22).Size(1, 1, 1.2f).Wood(Walnut),
                Limb(P(0, 0, -.8f), P(0, 0, 0), .13f, .11f, 14).Wood(Oak));
        for (int i = 0; i < 3; i++)
        {
            var sail = Limb(P(0, 0, -.04f), P(0, 1.3f, -.04f), .045f, .04f, 8).Wood(Oak)
                .Add(Box(.36f, .86f, .03f, .01f).Move(.18f, .72f, -.07f).Felt(Cream));
            for (int k = 0; k < 4; k++) sail.Add(Limb(P(-.04f, .32f + k * .27f, -.04f), P(.37f, .32f + k * .27f, -.04f), .018f, .018f, 6)
                .Wood(Oak));
            // a fist, with its knuckles ahead
            sail.Add(Lathe(20, .02f, (0, 1.18f), (.17f, 1.18f), (.13f, 1.34f), (0, 1.34f)).Felt(glove),
                Egg(.24f, .2f, .17f, 26).Move(0, 1.5f, 0).Felt(glove),
                Tube(.075f, .07f, 10, 1, P(-.2f, 1.42f, .1f), P(-.06f, 1.5f, .19f), P(.08f, 1.5f, .18f)).Felt(glove));
            for (int k = -1; k <= 2; k++) sail.Add(Egg(.07f, .1f, .12f, 14).Move(k * .11f - .05f, 1.66f, .03f).Felt(glove));
            toy.On("sails", sail.Size(.96f, .93f, 1).Turn(0, 0, -i * 120));
        }
        for (int i = 0; i < 6; i++)
        {
            float a = i % 3 * Tau / 3, far = i < 3 ? .98f : .5f;
            toy.Part($"{i + 1}", "sails", P(far * Sin(a), far * Cos(a), .06f));
        }
        // a bang at each window: above on the left, below on the left, below on the right, above on the right
        foreach (var (i, (x, y)) in new[] { (-1, 1), (-1, -1), (1, -1), (1, 1) }.Index())
            toy.Part($"bang{i + 1}", "mill", P(x * .9f, Hub + y * .9f, .9f), Cut(Outline.Star(10, .38f, .23f), .05f, .006f)
                .Paint("#e8823a"),
                Cut(Outline.Star(10, .27f, .17f), .08f, .006f).Paint("#ffd65a"));
        return toy.Part("7", "mill", P(-1.6f, .2f, .6f));
    }

    const float Hub = 2.35f;

    // ---------------------------------------------------------------- 255: the eye

    /// <summary>
    /// A ring of dark clouds with a bright edge, and one large calm eye in it, whose "lid" comes down from above. It is placed by its
    /// middle.
    /// </summary>
    static Toy Eye()
    {
        var ring = new Solid();
        for (int i = 0; i < 13; i++)
        {
            float a = i * Tau / 13, size = .74f + .12f * Sin(i * 2.6f);
            ring.Add(Detail.Far(.8f, () => StormStreet.Cloud(i % 2 == 0 ? StormStreet.Thunder : "#78839b", StormStreet.Grey))
                .Size(size, size, size * .8f).Move(1.95f * Sin(a), 1.3f * Cos(a), .12f * Sin(i * 1.7f)));
        }
        ring.Add(Egg(1.5f, .98f, .2f, 40).Move(0, 0, -.34f).Paint(StormStreet.Edge),
            Egg(1.32f, .82f, .26f, 40).Move(0, 0, -.2f).Paint(Snow));
        var iris = Disc(.54f, .1f, .04f, 40).Gloss("#3f86b8", .12f).Add(Disc(.43f, .1f, .03f, 36).Move(0, 0, .02f).Gloss("#62abd6", .12f),
            Disc(.23f, .1f, .03f, 30).Move(0, 0, .05f).Gloss(Ink, .1f), Ball(.1f, 14).Size(1, 1, .4f).Move(.14f, .2f, .11f).Paint(Snow),
            Ball(.05f, 12).Size(1, 1, .4f).Move(-.14f, -.16f, .11f).Paint(Snow));
        for (int i = 0; i < 16; i++) iris.Add(Detail.Far(.4f, static () => Box(.02f, .13f, .02f, .006f)).Move(0, .34f, .075f)
            .Turn(0, 0, i * 22.5f).Paint("#8cc6e6"));
        return new Toy().Part("ring", "", P(0, 0, 0), ring).Part("iris", "ring", P(0, -.02f, .06f), iris)
            .Part("lid", "ring", P(0, .84f, .02f), Egg(1.36f, .86f, .3f, 36).Move(0, -.84f, 0).Felt("#9aa5b8"),
            Tube(.04f, .04f, 8, 1, [.. Enumerable.Range(0, 15).Select(static i => (i / 7f - 1) * 1.2f)
            .Select(static x => P(x, -.84f - .8f * Sqrt(1 - x * x / 1.9f), .12f))]).Paint("#5d667b"));
    }

    /// <summary>A round table with a pot of tea, and a chair on its left side, whose seat is 2.4 high. They stand on the ground.</summary>
    static Toy Tea()
    {
        var tea = Lid(.5f, .06f, 30).Move(0, .78f, 0).Felt(Cream).Add(Band(.46f, .52f, .62f, .77f).Felt(Pale),
            Limb(P(0, .74f, 0), P(0, .04f, 0), .05f, .07f, 10).Wood(Oak), Lid(.28f, .05f, 22).Move(0, .05f, 0).Wood(Oak),
            Egg(.17f, .14f, .15f, 22).Move(.12f, .92f, 0).Gloss(Shade, .2f), Tube(.035f, .025f, 8, 1, P(.26f, .9f, 0),
            P(.34f, .96f, 0), P(.38f, 1.06f, 0)).Gloss(Shade, .2f), Ball(.03f, 10).Move(.12f, 1.07f, 0).Metal(Brass),
            Lathe(18, .006f, (0, 0), (.05f, 0), (.08f, .1f), (.07f, .1f), (0, .03f)).Move(-.2f, .78f, .1f).Gloss(Cream, .2f));
        tea.Add(Lid(.3f, .06f, 24).Move(-.86f, .48f, 0).Wood(Plank),
            Limb(P(.18f, .44f, .14f), P(.22f, 0, .18f), .03f, .03f, 8).Mirror().Move(-.86f, 0, 0).Wood(Oak),
            Limb(P(.18f, .44f, -.14f), P(.22f, 0, -.18f), .03f, .03f, 8).Mirror().Move(-.86f, 0, 0).Wood(Oak));
        return tea;
    }

    /// <summary>
    /// A narrow stage that leads away from the player, for bottles in a line: 4 wide and 9 deep, placed by the middle of its planks.
    /// </summary>
    static Toy Stage()
    {
        var stage = new Solid();
        for (int i = 0; i < 7; i++) stage.Add(Detail.Far(.6f, static () => Box(.8f, .08f, .235f, .02f)).Turn(i % 3 - 1)
            .Move(0, -.04f, .78f - i * .26f).Wood(i % 2 == 0 ? Plank : "#cb9a60"));
        stage.Add(Limb(P(.34f, -.12f, .8f), P(.34f, -.12f, -.85f), .04f, .04f, 8).Mirror().Wood(Oak));
        foreach (float z in new[] { .74f, -.78f }) stage.Add(Limb(P(.36f, .02f, z), P(.4f, -6, z), .055f, .07f, 10).Mirror().Wood(Oak));
        return stage.Add(Ringlet(.07f, .022f, 18, 6).Turn(0, 90).Move(.36f, -.2f, .74f).Mirror().Felt(Cream));
    }
}
