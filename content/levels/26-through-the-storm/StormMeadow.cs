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
    /// A laughing kite that darts about with "1", and a sleepy one with a ribbon that carries "2" to "4"; a "hen" holds on to its end. They are placed by the middle between them.
    /// </summary>
    static Toy Kites()
    {
        const string lilac = "#9a8fb5", mist = "#bcb4d0", blue = "#7d9db5", pale = "#a9c3d4";
        var wild = Kite(lilac, mist).Add(Egg(.13f, .16f, .05f, 20).Move(.22f, .36f, .04f).Mirror().Paint(Snow),
            Ball(.065f, 12).Size(1, 1.1f, .5f).Move(.19f, .38f, .09f).Mirror().Paint(Ink),
            Cut([new(-.34f, 0), new(.34f, 0),
            .. Enumerable.Range(1, 11).Select(static k =>
            new Vector2(.34f * Cos(k * PI / 12), -.3f
            * Sin(k * PI / 12)))], .05f, .015f).Move(0, .06f, .04f).Paint("#6d3440"), Box(.5f, .06f, .04f, .015f).Move(0, .03f, .07f).Paint(Snow),
            Egg(.12f, .05f, .03f, 14).Move(0, -.15f, .065f).Paint("#d98b86"),
            Limb(P(.14f, .6f, .05f), P(.32f, .56f, .05f), .025f, .02f, 6).Mirror().Paint(Ink));
        // he tumbles so much that one sees the air
        for (int i = 0; i < 4; i++) wild.Add(Tube(.035f, .008f, 6, .6f,
            [.. Enumerable.Range(0, 10).Select(k => (i % 2 * 180 + 18 + k * 7) * Angles.Degree)
            .Select(a => P((1.12f + i / 2 * .16f) * Cos(a), (1.12f + i / 2 * .16f) * Sin(a), 0))]).Paint(Snow));
        var sleepy = Kite(blue, pale).Add(Tube(.022f, .022f, 8, 1, P(.12f, .3f, .045f), P(.24f, .22f, .05f), P(.36f, .3f, .045f)).Mirror()
            .Paint(Ink), Egg(.07f, .08f, .03f, 16).Move(.02f, 0, .04f).Paint("#6d3440"),
            Egg(.1f, .06f, .03f, 14).Move(.36f, .08f, .03f).Mirror().Paint(Cheek),
            Lathe(24, .02f, (0, 0), (.28f, 0), (.3f, .07f), (0, .08f)).Size(1, 1, .5f).Move(0, .84f, 0).Felt(Cream),
            Tube(.2f, .03f, 14, .6f, P(0, .9f, 0), P(-.1f, 1.12f, 0), P(-.36f, 1.2f, 0), P(-.52f, 1, 0)).Felt(Dark),
            Ball(.07f, 12).Move(-.53f, .95f, 0).Felt(Cream));
        var toy = new Toy().Part("sky", "", P(0, 0, 0)).Part("wild", "sky", P(1.25f, .95f, 0), wild)
            .Part("1", "wild", P(0, -1.5f, 0), Tray()).Part("sleepy", "sky", P(-1.35f, .95f, 0), sleepy);
        Vector3[] ways = [P(0, -1.2f, 0), P(.95f, -.75f, 0), P(1.15f, -.1f, 0), P(1, .1f, 0)];
        string parent = "sleepy";
        for (int i = 0; i < 4; i++)
        {
            toy.Part($"tail{i + 1}", parent, ways[i]);
            parent = $"tail{i + 1}";
            if (i < 3)
            {
                var next = ways[i + 1];
                toy.On(parent, Tube(.03f, .03f, 8, 1, [.. Enumerable.Range(0, 13).Select(k => k / 12f)
                    .Select(k => next * k + P(0, .1f * Sin(k * Tau), 0))]).Paint(Cream));
                for (int k = 1; k <= 2; k++) toy.On(parent,
                    Detail.Far(.5f, static () => Cut([new(0, 0), new(-.15f, .09f), new(-.15f, -.09f)], .03f, .01f, .02f).Mirror())
                    .Turn(0, 0, 20).Move(next * (k / 3f) + P(0, .1f * Sin(k / 3f * Tau), .02f)).Felt(k == 1 ? blue : Cream));
            }
            if (i > 0) toy.Part($"{i + 1}", parent, P(0, -.34f, 0), Tray());
        }
        return toy.Part("hen", "tail4", P(.5f, -.1f, 0), Hen());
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
    /// A stout mill that is annoyed by its own knocking: the hub is its nose. Each of its three sails has a place near the end and one halfway, "1" to "6". The pig runs round
    /// its gallery on "7". It stands on the ground, 24 high, and has room for four shutters.
    /// </summary>
    static Toy Mill()
    {
        const string wall = "#d9cfbb", roof = "#7f7a90";
        var mill = Trunk(.62f, (0, 1.75f, 1), (.2f, 1.75f, 1), (1.55f, 1.42f, .86f), (3.1f, 1.12f, .74f)).Move(0, 0, -.3f)
            .Paint(wall, roughness: .8f).Add(Trunk(.7f, (0, 1.84f, 1.08f), (.3f, 1.8f, 1.05f)).Move(0, -.08f, -.3f)
            .Paint("#a49c90", roughness: .8f),
            Trunk(.7f, (0, 1.36f, .92f), (.14f, 1.36f, .92f), (.6f, 1.12f, .8f), (1.05f, .62f, .5f), (1.2f, .2f, .2f)).Move(0, 3.1f, -.3f)
            .Paint(roof, roughness: .8f), Lid(1.34f, .08f, 30).Size(1.34f, 1, .94f).Move(0, 1.62f, -.3f).Wood(Plank));
        for (int i = 0; i < 16; i++)
        {
            float a = i * Tau / 16;
            mill.Add(Detail.Far(.4f, static () => Limb(P(0, 0, 0), P(0, .26f, 0), .025f, .025f, 6))
                .Move(1.72f * Sin(a), 1.6f, -.3f + 1.2f * Cos(a)).Wood(Oak));
        }
        mill.Add(Tube(.025f, .025f, 8, 0, [.. Enumerable.Range(0, 33)
            .Select(static i => P(1.72f * Sin(i * Tau / 32), 1.86f, -.3f + 1.2f * Cos(i * Tau / 32)))]).Wood(Oak));
        for (int i = 0; i < 14; i++) mill.Add(Detail.Far(.3f, static () => Box(.26f, .1f, .04f, .02f))
            .Move((i * 5 % 11 - 5) * .21f, .5f + i * .17f, .58f - i * .014f).Paint(i % 2 == 0 ? "#c9bea9" : "#e3dac8"));
        // the door
        mill.Add(Box(.8f, 1.2f, .1f, .04f).Move(0, .6f, .68f).Wood(Walnut),
            Box(.64f, 1.08f, .08f, .03f).Move(0, .56f, .72f).Paint("#3a3340"),
            Box(1.1f, .1f, .4f, .03f).Move(0, .05f, .8f).Paint("#b9b2a5"));
        // a face that has heard enough
        mill.Add(Egg(.24f, .2f, .08f, 22).Move(.42f, 3.62f, .5f).Mirror().Paint(Snow),
            Ball(.1f, 14).Size(1, 1.1f, .5f).Move(.36f, 3.58f, .57f).Mirror().Paint(Ink),
            Limb(P(.18f, 3.68f, .64f), P(.68f, 3.92f, .5f), .055f, .05f, 10).Mirror().Paint("#5f5870"),
            Tube(.04f, .04f, 8, 1, P(-.36f, 2.38f, .52f), P(-.14f, 2.5f, .55f), P(.14f, 2.5f, .55f), P(.36f, 2.38f, .52f)).Paint(Ink),
            Egg(.13f, .08f, .04f, 14).Move(.76f, 2.78f, .42f).Mirror().Paint(Cheek),
            Lathe(20, .01f, (0, 0), (.16f, 0), (.12f, .1f), (.08f, .24f), (0, .26f)).Move(0, 4.36f, -.3f).Metal(Brass));
        var toy = new Toy().Part("mill", "", P(0, 0, 0), mill)
            .Part("sails", "mill", P(0, 3.05f, 1.3f), Ball(.24f, 24).Size(1, 1, 1.2f).Gloss("#b9796c", .3f),
            Limb(P(0, 0, -.8f), P(0, 0, 0), .13f, .11f, 14).Wood(Oak));
        for (int i = 0; i < 3; i++)
        {
            var sail = Limb(P(0, 0, -.04f), P(0, 1.66f, -.04f), .045f, .035f, 8).Wood(Oak)
                .Add(Box(.44f, 1.1f, .03f, .01f).Move(.2f, 1.06f, -.07f).Felt(Cream));
            for (int k = 0; k < 5; k++) sail.Add(Limb(P(-.04f, .54f + k * .26f, -.04f), P(.44f, .54f + k * .26f, -.04f), .018f, .018f, 6)
                .Wood(Oak));
            toy.On("sails", sail.Turn(0, 0, -i * 120));
        }
        for (int i = 0; i < 6; i++)
        {
            float a = i % 3 * Tau / 3, far = i < 3 ? 1.6f : .9f;
            toy.Part($"{i + 1}", "sails", P(far * Sin(a), far * Cos(a), .06f));
        }
        return toy.Part("7", "mill", P(-1.6f, 1.64f, .6f)).Part("door", "mill", P(0, .1f, .84f));
    }

    // ---------------------------------------------------------------- 255: the eye

    /// <summary>A ring of dark clouds with a bright edge, and one large calm eye in it, whose "lid" comes down from above. It is placed by its middle.</summary>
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

    /// <summary>A narrow stage that leads away from the player, for bottles in a line: 4 wide and 9 deep, placed by the middle of its planks.</summary>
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
