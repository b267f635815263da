using static System.MathF;

namespace Models;

/// <summary>Levels 241 to 243: three lanes lead south, a fox hunts shadows, and swallows teach walkers to fly. Far back, something of steel hatches.</summary>
public sealed class BirdsOfPassage : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("south-wind", Kind.Hanging, SouthWind) { Finest = .28f, Look = Look.Assembly },
        new("travel-case", Kind.Hanging, TravelCase) { Finest = .26f },
        new("departure-trunk", Kind.Thing, DepartureTrunk) { Finest = .3f, Look = Look.Assembly },
        new("shadow-fox", Kind.Hanging, ShadowFox) { Finest = .52f, Look = Look.Assembly },
        new("swallow-school", Kind.Hanging, SwallowSchool) { Finest = .32f, Look = Look.Assembly },
        new("paper-wings", Kind.Hanging, PaperWings) { Finest = .5f },
        new("runway", Kind.Thing, Runway) { Finest = .36f, Look = Look.Assembly },
        new("crane-egg", Kind.Hanging, CraneEgg) { Finest = .28f, Look = Look.Assembly },
    ];

    internal const string Dusk = "#8d98b4";

    // ---------------------------------------------------------------- 241: three ways south

    /// <summary>
    /// The south wind puffs along the middle one of three wires, 4.75 apart: "1" to "3" ride above, "4" and "5" quickly in the middle, "6" to "8" below. "9" to "13" stand on
    /// the departure counter. It is placed by the middle wire.
    /// </summary>
    static Toy SouthWind()
    {
        const string air = "#7ea4e0", curl = "#eef3f8", leather = "#96705a";
        var s = new Solid();
        for (int i = -1; i <= 1; i++)
        {
            s.Add(Tube(.022f, .022f, 8, 1, P(-3.3f, i * .95f + .02f, 0), P(0, i * .95f - .02f, 0), P(3.3f, i * .95f + .02f, 0))
                .Metal(i == 0 ? Brass : Steel));
            foreach (int x in new[] { -1, 1 }) s.Add(Lathe(18, .015f, (0, -.1f), (.09f, -.1f), (.06f, -.03f), (.1f, .02f),
                (.05f, .08f), (0, .08f)).Move(x * 2.5f, i * .95f - .08f, -.02f).Gloss(Cream, .2f), Box(.5f, .08f, .1f,
                .02f).Move(x * 2.56f, i * .95f - .2f, -.12f).Wood(Oak));
        }
        foreach (int x in new[] { -1, 1 })
            s.Add(Limb(P(x * 2.56f, 1.35f, -.16f), P(x * 2.56f, -6, -.16f), .08f, .1f, 12).Wood("#a47a55"),
                Lathe(20, .02f, (0, 1.34f), (.16f, 1.34f), (.1f, 1.44f), (0, 1.46f)).Move(x * 2.56f, 0, -.16f).Paint(Dark));
        // three lanes of cloth behind the wires: only the middle one has wind
        foreach (var (y, half, colour) in (ReadOnlySpan<(float, float, string)>)[(.93f, .42f, "#5d8a72"), (0, .5f, "#2f78bd"),
            (-.93f, .42f, "#5d8a72")])
            s.Add(Box(5.1f, half * 2, .04f, .01f).Move(0, y + .08f, -.5f).Felt(colour, .5f));
        // the departure counter, whose drawers are suitcases
        s.Add(Box(3.3f, .1f, .66f, .03f).Move(.72f, -1.76f, .4f).Wood(Plank),
            Box(3.34f, .13f, .05f, .015f).Move(.72f, -1.78f, .74f).Paint(Shade));
        string[] cases = ["#b79374", "#8fa8a0", "#c7b08a", "#a58d9c", "#9db0bd"];
        for (int i = 0; i < 5; i++)
        {
            float x = -.6f + i * .66f;
            s.Add(Box(.6f, .46f, .5f, .06f).Move(x, -2.08f, .42f).Felt(cases[i], .6f),
                Box(.62f, .05f, .52f, .015f).Move(x, -1.98f, .42f).Felt(leather, .6f), Tube(.022f, .022f, 8, 1, P(x - .1f, -2, .7f),
                P(x - .07f, -1.93f, .75f), P(x + .07f, -1.93f, .75f), P(x + .1f, -2, .7f)).Gloss(Walnut),
                Disc(.07f, .02f, .005f, 16).Move(x + .17f, -2.17f, .685f).Paint(Cream),
                Box(.05f, .07f, .03f, .01f).Move(x - .18f, -1.99f, .69f).Metal(Brass),
                Limb(P(x, -2.3f, .4f), P(x, -6, .4f), .05f, .05f, 8).Wood(Oak));
        }
        var toy = new Toy().Part("wires", "", P(0, 0, 0), s);
        for (int i = 0; i < 8; i++)
        {
            float y = i < 3 ? .95f : i < 5 ? 0 : -.95f;
            var cart = Box(.34f, .05f, .2f, .02f).Move(0, .09f, 0).Paint(Shade)
                .Add(Disc(.055f, .05f, .01f, 14).Move(-.1f, .03f, .05f).Metal(Brass),
                Disc(.055f, .05f, .01f, 14).Move(.1f, .03f, .05f).Metal(Brass));
            // the wind takes their scarves along, too
            if (i is 3 or 4) cart.Add(Tube(.05f, .07f, 6, .5f, P(.08f, .36f, -.14f), P(.32f, .43f, -.14f), P(.54f, .35f, -.14f),
                P(.76f, .44f, -.14f),
                P(1, .38f, -.14f)).Felt("#e23b3b"), Tube(.045f, .06f, 6, .5f, P(.08f, .3f, -.16f), P(.32f, .27f, -.16f),
                    P(.54f, .21f, -.16f),
                P(.8f, .26f, -.16f)).Felt("#c92f38"));
            toy.Part($"{i + 1}", "wires", P(-2 + i * .7f, y, 0), cart);
        }
        for (int i = 0; i < 5; i++) toy.Part($"{i + 9}", "wires", P(-.6f + i * .66f, -1.71f, .4f));

        // He looks along the wire.
        var head = Egg(.8f, .82f, .72f, 52).Felt(air, .6f);
        for (int i = 0; i < 13; i++)
        {
            float a = (i * 17 - 12) * Angles.Degree;
            head.Add(Ball(.2f + .06f * (i % 3), 20).Move(.78f * Cos(a), .74f * Sin(a) + .08f, -.12f + .05f * (i % 2)).Felt(curl, .6f));
        }
        head.Add(Egg(.66f, .26f, .5f, 34).Move(0, .62f, .12f).Felt(leather, .6f), Tube(.045f, .045f, 8, 1, P(-.7f, .5f, .2f),
            P(-.4f, .52f, .58f), P(0, .54f, .68f), P(.4f, .52f, .58f), P(.7f, .5f, .2f)).Felt(Walnut, .6f));
        foreach (int x in new[] { -1, 1 })
            head.Add(Ringlet(.17f, .045f, 28, 8).Turn(x * 12, -26).Move(x * .21f, .62f, .6f).Metal(Brass),
                Egg(.16f, .16f, .04f, 20).Turn(x * 12, -26).Move(x * .21f, .62f, .59f).Gloss("#cfe3ea", .1f),
                Egg(.15f, .045f, .06f, 14).Turn(0, 0, x * -14).Move(x * .25f, .36f, .62f).Felt(curl, .5f));
        head.Add(Eyes(.24f, .115f).Move(0, .17f, .65f), Egg(.11f, .1f, .12f, 16).Move(0, .02f, .74f).Felt("#a9b9da", .5f));
        toy.Part("head", "wires", P(-1.78f, .06f, .62f), head.Turn(34))
            .Part("cheeks", "head", P(.3f, -.24f, .42f), Ball(.31f, 30).Move(.36f, 0, .16f).Mirror().Turn(34).Felt("#dfb3bd", .5f))
            .Part("lips", "head", P(.44f, -.32f, .66f), Ringlet(.1f, .06f, 24, 10).Move(0, 0, .1f).Turn(46).Gloss("#c98492", .4f),
            Egg(.08f, .08f, .03f, 14).Move(0, 0, .08f).Turn(46).Paint("#6d3440"));
        // what he drives along
        var gust = new Solid();
        for (int i = 0; i < 4; i++)
            gust.Add(Tube(.02f, .055f, 8, 1,
                [.. Enumerable.Range(0, 12).Select(k => P(-1.1f + k * .17f + i % 2 * .3f,
                (i - 1.5f) * .16f + .05f * Sin(k * .8f + i * 2), .1f + .03f * i)), .. Enumerable.Range(0, 6).Select(k => P(.9f + i % 2
                * .3f + .11f * Sin(k * .9f), (i - 1.5f) * .16f + .1f - .1f * Cos(k * .9f), .1f + .03f * i))]).Felt(curl, .5f));
        var leaves = new Solid();
        for (int i = 0; i < 9; i++) leaves.Add(Egg(.1f, .05f, .015f, 10).Turn(i * 40, i * 25, i * 50)
            .Move(-1.2f + i * .3f, .26f * Sin(i * 2.1f), .25f).Felt(i % 3 == 0 ? "#c98a4e" : i % 3 == 1 ? "#b5694a" : "#d6b268", .6f));
        return toy.Part("gust", "wires", P(0, 0, -.3f), gust).Part("leaves", "wires", P(0, 0, .15f), leaves);
    }

    /// <summary>A little suitcase with a sticker, for whoever travels.</summary>
    static Toy TravelCase() => Box(.34f, .25f, .12f, .035f).Felt("#a4694a", .5f)
        .Add(Box(.35f, .03f, .13f, .01f).Move(0, .06f, 0).Felt("#6f4634", .5f), Tube(.014f, .014f, 6, 1, P(-.06f, .12f, 0),
        P(-.05f, .18f, 0), P(.05f, .18f, 0), P(.06f, .12f, 0)).Gloss(Walnut), Disc(.04f, .01f, .003f, 12).Move(.08f, -.04f,
        .065f).Paint(Sun));

    /// <summary>Trunks on the ground, to queue behind.</summary>
    static Toy DepartureTrunk()
    {
        var s = new Solid();
        foreach (var (i, (x, y, wide, tall, colour)) in new[] { (0f, .02f, .9f, .62f, "#96a9a3"), (.04f, .66f, .74f, .4f, "#b79374"),
            (-.05f, 1.08f, .56f, .3f, "#c7b08a") }.Index())
            s.Add(Box(wide, tall, .5f, .07f).Move(x, y + tall / 2, 0).Felt(colour, .6f),
            Box(.07f, tall + .02f, .52f, .015f).Move(x - wide * .28f, y + tall / 2, 0).Felt("#7d5a48", .6f),
            Box(.07f, tall + .02f, .52f, .015f).Move(x + wide * .28f, y + tall / 2, 0).Felt("#7d5a48", .6f),
                Box(.09f, .1f, .04f, .012f).Move(x, y + tall * .7f, .26f).Metal(Brass),
                Disc(.08f, .02f, .005f, 16).Move(x + .12f * (i - 1), y + tall * .3f, .255f).Paint(Cream));
        return s.Add(Lathe(22, .015f, (0, 1.38f), (.26f, 1.38f), (.24f, 1.42f), (.16f, 1.44f), (.15f, 1.6f), (0, 1.62f)).Felt(Dark));
    }

    // ---------------------------------------------------------------- 242: shadows come first

    /// <summary>
    /// A fox before a white cloth, over which shadows run ahead of whoever throws them: "1" and "2" above, "3" and "4" quickly in the middle, "5" and "6" below. "7" to "10"
    /// are brackets at the sides, "11" and "12" on top. It is placed by the middle of the cloth.
    /// </summary>
    static Toy ShadowFox()
    {
        const string coat = "#cf7d4c", dark = "#a95f3c", chest = "#f6e9d6";
        var s = Cut([.. Enumerable.Range(0, 25).Select(i => new Vector2(2.36f - i * .1967f, 1.42f - .05f * Abs(Sin(i * .79f)))),
            new(-2.36f, -1.25f), new(2.36f, -1.25f)], .05f, .012f).Move(0, 0, -.5f).Felt("#fbf6ea", .5f);
        s.Add(Limb(P(-2.5f, 1.47f, -.5f), P(2.5f, 1.47f, -.5f), .02f, .02f, 6).Felt(Oak));
        for (int i = 0; i < 7; i++) s.Add(Box(.05f, .17f, .06f, .012f).Move(-2.25f + i * .75f, 1.42f, -.46f)
            .Wood(i % 2 == 0 ? Plank : "#c9a27a"));
        for (int i = -1; i <= 1; i++) s.Add(Limb(P(-3.3f, i * .8f - .1f, 0), P(3.3f, i * .8f - .1f, 0), .022f, .022f, 6).Metal(Brass));
        foreach (int x in new[] { -1, 1 })
        {
            s.Add(Limb(P(x * 2.5f, 1.6f, -.4f), P(x * 2.5f, -6, -.4f), .07f, .09f, 10).Wood(Oak),
                Box(.5f, .07f, .5f, .02f).Move(x * 2.42f, 1.62f, -.3f).Wood(Plank));
            foreach (float y in new[] { -.5f, .5f }) s.Add(Box(.44f, .06f, .4f, .02f).Move(x * 2.4f, y, .3f).Wood(Plank),
                Limb(P(x * 2.48f, y - .32f, -.3f), P(x * 2.42f, y - .03f, .3f), .03f, .03f, 8).Wood(Oak));
        }
        // his hill of cushions
        s.Add(Box(3.7f, .2f, 1.1f, .09f).Move(0, -2.02f, .7f).Felt("#7f9c97", .6f),
            Box(3.5f, .12f, .9f, .04f).Move(0, -2.2f, .7f).Wood(Oak));
        for (int i = 0; i < 8; i++) s.Add(Egg(.05f, .11f, .05f, 10).Move(-1.72f + i * .49f, -2.16f, 1.25f).Felt("#d9c69a", .6f));
        foreach (int x in new[] { -1, 1 }) s.Add(Limb(P(x * 1.5f, -2.2f, .7f), P(x * 1.5f, -6, .7f), .08f, .08f, 10).Wood(Oak));
        var toy = new Toy().Part("cloth", "", P(0, 0, 0), s);
        for (int i = 0; i < 6; i++)
        {
            float y = (1 - i / 2) * .8f - .1f;
            int ahead = i / 2 == 1 ? -1 : 1;
            toy.Part($"{i + 1}", "cloth", P(-1.6f + i * .6f, y, 0), Box(.32f, .05f, .2f, .02f).Move(0, .06f, 0).Paint(Shade));
            toy.Part($"shade{i + 1}", "cloth", P(-1 + i * .6f, y + .02f, -.45f),
                Egg(.34f, .19f, .012f, 22).Move(0, .24f, 0).Add(Egg(.14f, .14f, .012f, 16).Move(ahead * .24f, .5f, 0),
                Egg(.12f, .04f, .012f, 12).Move(ahead * .42f, .47f, 0),
                Egg(.12f, .07f, .012f, 12).Turn(0, 0, ahead * -35).Move(ahead * -.35f, .33f, 0)).Size(.82f).Paint("#55618a"));
        }
        (float X, float Y, float Z)[] frame = [(-2.4f, -.47f, .3f), (-2.4f, .53f, .3f), (2.4f, -.47f, .3f), (2.4f, .53f, .3f),
            (-2.42f, 1.655f, -.2f), (2.42f, 1.655f, -.2f)];
        foreach (var (i, (x, y, z)) in frame.Index()) toy.Part($"{i + 7}", "cloth", P(x, y, z));
        toy.Part("tailshade", "cloth", P(1.3f, -1.1f, -.45f), Egg(.2f, .6f, .012f, 22).Turn(0, 0, -12).Move(.1f, .5f, 0).Paint(Dusk),
            Egg(.1f, .22f, .013f, 14).Turn(0, 0, 14).Move(.16f, 1.05f, 0).Paint(Dusk));

        // flat on his belly
        var body = Egg(1.16f, .32f, .42f, 46).Move(-.1f, .2f, -.1f).Felt(coat, .7f)
            .Add(Egg(.44f, .36f, .4f, 26).Move(-.95f, .24f, -.06f).Felt(coat, .7f),
            Egg(.34f, .12f, .3f, 18).Move(-1.1f, .04f, .26f).Felt(dark, .7f));
        foreach (int x in new[] { -1, 1 }) body.Add(Tube(.15f, .12f, 14, 1, P(.5f + x * .42f, .18f, .1f), P(.5f + x * .52f, .08f, .45f),
            P(.5f + x * .5f, .07f, .72f)).Felt(coat, .7f), Egg(.15f, .09f, .18f, 16).Move(.5f + x * .5f, .07f, .78f).Felt("#5f4038", .6f));
        toy.Part("fox", "cloth", P(0, -1.92f, .65f), body);
        toy.Part("tail", "fox", P(-1.25f, .3f, -.05f), Tube(.12f, .27f, 20, 1, P(0, 0, 0), P(-.3f, .12f, 0),
            P(-.5f, .42f, 0), P(-.5f, .74f, 0)).Felt(coat, .8f), Egg(.25f, .3f, .24f, 24).Move(-.47f, .9f, 0).Felt(chest, .8f), Egg(.11f,
            .2f, .11f, 14).Turn(0, 0, -18).Move(-.4f, 1.18f, 0).Felt(chest, .8f));
        // he looks up, so his nose is the highest
        var head = Egg(.46f, .38f, .38f, 44).Felt(coat, .7f);
        foreach (int x in new[] { -1, 1 })
            head.Add(Egg(.24f, .19f, .2f, 22).Move(x * .3f, -.12f, .18f).Felt(chest, .8f),
                Cut([new(-.15f, 0), new(.15f, 0), new(.05f, .4f)], .1f, .03f, .05f).Size(x, 1, 1).Move(x * .3f, .26f, -.05f)
                .Felt(coat, .7f), Cut([new(-.08f, .03f), new(.08f, .03f), new(.03f, .26f)], .04f, .012f, .02f).Size(x, 1, 1).Move(x
                * .3f, .28f, .01f).Felt("#5f4038", .6f), Egg(.11f, .04f, .05f, 12).Turn(0, 0, x * 12).Move(x * .2f, .25f,
                .32f).Felt(dark, .7f));
        head.Add(Eyes(.19f, .1f).Move(0, .09f, .32f), Tube(.2f, .1f, 18, 1, P(0, -.06f, .24f),
            P(0, .02f, .5f), P(0, .12f, .68f)).Felt(chest, .6f), Egg(.1f, .075f, .08f, 16).Move(0, .2f, .74f).Gloss(Ink, .2f));
        // a paw for what flies over him
        head.Add(Tube(.1f, .12f, 12, 1, P(.42f, -.3f, .05f), P(.62f, .15f, .1f), P(.5f, .62f, .12f)).Felt(coat, .7f),
            Egg(.16f, .15f, .12f, 18).Move(.46f, .74f, .14f).Felt("#5f4038", .6f));
        return toy.Part("head", "fox", P(.5f, .58f, .25f), head)
            .Part("jaw", "head", P(0, -.12f, .24f), Egg(.13f, .06f, .24f, 18).Move(0, -.02f, .18f).Felt(chest, .6f),
            Egg(.08f, .03f, .16f, 14).Move(0, .03f, .2f).Paint("#c9726d"));
    }

    // ---------------------------------------------------------------- 243: flying lessons

    /// <summary>Three swallows with trays on hooks, "1" to "3", fly to the left. They are placed by the middle of their way.</summary>
    static Toy SwallowSchool()
    {
        const string back = "#4f6f9f", deep = "#3d5680", belly = "#f6ead4", throat = "#c4704f";
        var toy = new Toy().Part("flight", "", P(0, 0, 0));
        for (int i = 1; i <= 3; i++)
        {
            var s = Egg(.74f, .34f, .34f, 40).Felt(back, .6f).Add(Egg(.6f, .24f, .3f, 34).Move(-.04f, -.13f, .04f).Felt(belly, .6f),
                Egg(.33f, .3f, .3f, 32).Move(-.68f, .15f, .04f).Felt(back, .6f),
                Egg(.2f, .15f, .2f, 22).Move(-.78f, 0, .12f).Felt(throat, .6f),
                Plumage.Beak(.2f, .07f, "#e0a94e").Turn(-66).Move(-.93f, .13f, .14f), Eyes(.13f, .085f).Turn(-38).Move(-.79f, .23f, .24f),
                Egg(.06f, .04f, .02f, 12).Turn(-20).Move(-.62f, .08f, .33f).Paint(Cheek));
            // the forked tail
            foreach (int k in new[] { -1, 1 }) s.Add(Tube(.1f, .02f, 10, 1, P(.55f, .05f, k * .05f), P(1.05f, .12f + k * .1f, k * .07f),
                P(1.52f, .2f + k * .27f, k * .08f)).Felt(deep, .6f));
            // goggles on the first, a whistle for the second, a hat for the third
            if (i == 1) s.Add(Tube(.035f, .035f, 8, 1, P(-.98f, .32f, .1f), P(-.7f, .42f, .24f), P(-.42f, .3f, .2f)).Felt(Walnut),
                Ringlet(.1f, .03f, 18, 6).Turn(-38, -30).Move(-.82f, .42f, .18f).Metal(Brass));
            if (i == 2) s.Add(Lathe(20, .01f, (0, 0), (.24f, 0), (.22f, .04f), (.15f, .05f), (.14f, .2f), (0, .21f)).Turn(0, 0, 10)
                .Move(-.68f, .42f, .04f).Felt("#7c8f6c"));
            if (i == 3) s.Add(Tube(.07f, .05f, 10, 1, P(-.46f, -.08f, .26f), P(-.2f, .06f, .36f), P(.2f, .14f, .38f), P(.5f, .08f, .36f))
                .Felt("#d0a35a", .5f));
            // hook and tray
            s.Add(Limb(P(0, -.3f, 0), P(0, -.62f, 0), .022f, .022f, 6).Metal(Steel),
                Ringlet(.08f, .02f, 16, 6).Move(0, -.68f, 0).Metal(Brass));
            foreach (int x in new[] { -1, 1 }) s.Add(Limb(P(0, -.74f, 0), P(x * .42f, -1.42f, 0), .014f, .014f, 5).Metal(Steel));
            s.Add(Lathe(30, .012f, (0, -1.46f), (.48f, -1.46f), (.54f, -1.4f), (.5f, -1.39f), (0, -1.42f)).Size(1, 1, .7f).Wood(Plank));
            toy.Part($"bird{i}", "flight", P((i - 2) * 2.2f, 0, 0), s).Part($"{i}", $"bird{i}", P(0, -1.41f, 0))
                .Part($"wing{i}", $"bird{i}", P(-.14f, .16f, .2f),
                Plumage.Wing(1.25f, back, deep, "#6886b3").Turn(0, 0, 42)
                .Add(Plumage.Wing(1.2f, deep, deep, back).Turn(0, 0, 62).Move(-.06f, 0, -.4f)));
        }
        // The second one has thought of its luggage, and the third one has not.
        return toy.On("bird2", TravelCase().Body.Copy().Size(2.1f).Move(0, -1.13f, 0),
            Box(.5f, .3f, .26f, .05f).Move(.02f, -.7f, 0).Felt("#8fa8a0", .6f));
    }

    /// <summary>Wings of paper with tape, much too small.</summary>
    static Toy PaperWings()
    {
        var s = new Solid();
        for (int i = 0; i < 4; i++) s.Add(Egg(.32f - .035f * i, .075f, .016f, 14).Move(.3f, 0, 0).Turn(0, 0, 30 - i * 26)
            .Move(0, 0, .012f * i).Felt(i % 2 == 0 ? "#fdf8ec" : "#e9e1cd", .4f));
        return s.Add(Box(.16f, .06f, .03f, .008f).Turn(0, 0, 40).Move(.08f, .02f, .05f).Paint("#d9c28c")).Mirror();
    }

    /// <summary>A runway on the floor, 15 wide and 60 long, between two windsocks. It begins at its place.</summary>
    static Toy Runway()
    {
        var s = Box(3.3f, .04f, 12, .015f).Move(0, .01f, -6).Felt("#8f979b", .6f);
        for (int i = 0; i < 10; i++) s.Add(Box(.12f, .02f, .66f, .006f).Move(0, .035f, -.7f - i * 1.18f).Felt(Cream, .5f));
        foreach (int x in new[] { -1, 1 })
        {
            s.Add(Box(.09f, .02f, 11.9f, .006f).Move(x * 1.5f, .035f, -6).Felt(Cream, .5f));
            for (int i = 0; i < 8; i++) s.Add(Lathe(14, .01f, (0, 0), (.11f, 0), (.08f, .12f), (0, .12f)).Move(x * 1.75f, .01f, -.4f - i
                * 1.5f).Paint(Dark), Ball(.085f, 12).Move(x * 1.75f, .18f, -.4f - i * 1.5f).Glow(Lamp));
        }
        // glue for wings, and what is left of them
        s.Add(Lathe(30, .03f, (0, 0), (.42f, 0), (.46f, .7f), (.5f, .7f), (.5f, .78f), (.4f, .78f), (.38f, .66f), (0, .66f))
            .Move(1.62f, 0, .1f)
            .Paint("#3f7fb4"), Lid(.41f, .06f, 30).Move(1.62f, .74f, .1f).Gloss("#fff6d8", .1f),
                Tube(.07f, .05f, 10, 1, P(1.32f, .76f, .5f),
            P(1.31f, .5f, .57f), P(1.32f, .3f, .56f)).Gloss("#fff6d8", .1f),
                Limb(P(1.72f, .7f, .1f), P(2.02f, 1.5f, .1f), .05f, .06f, 10).Wood(Oak),
            PaperWings().Body.Copy().Size(.62f).Move(1.62f, .33f, .56f));
        for (int i = 0; i < 7; i++) s.Add(Egg(.2f, .02f, .07f, 12).Turn(i * 52).Move(1 + i * .24f, .05f, .6f + .22f * Sin(i * 2.3f))
            .Felt("#fdf8ec"));
        var toy = new Toy().Part("strip", "", P(0, 0, 0), s);
        foreach (int x in new[] { -1, 1 })
        {
            toy.On("strip", Limb(P(x * 2.35f, 0, -3), P(x * 2.35f, 3.1f, -3), .05f, .04f, 10).Paint(Cream),
                Lathe(20, .02f, (0, 0), (.3f, 0), (.24f, .08f), (0, .1f)).Move(x * 2.35f, 0, -3).Paint(Dark));
            var sock = new Solid();
            for (int i = 0; i < 5; i++) sock.Add(Lathe(22, .012f, (0, i * .26f), (.27f - i * .03f, i * .26f),
                (.27f - (i + 1) * .03f, i * .26f + .26f), (0, i * .26f + .26f)).Turn(0, 0, 90).Felt(i % 2 == 0 ? "#c98a6c" : Cream, .6f));
            toy.Part(x < 0 ? "sockL" : "sockR", "strip", P(x * 2.35f, 2.95f, -3), sock.Sways(static p => .06f * Abs(p.X)),
                Eyes(.1f, .07f).Move(-.3f, .06f, .24f));
        }
        return toy;
    }

    // ---------------------------------------------------------------- far back

    /// <summary>A nest of girders, an egg with rivets, and who looks out of it: "egg" and "chick" are hidden until their time. It is placed by the rim of the nest.</summary>
    static Toy CraneEgg()
    {
        var s = new Solid();
        for (int i = 0; i < 6; i++)
        {
            float a = i * 2.4f, b = a + 1.1f, y = -.16f * (i % 4);
            s.Add(CraneYard.Girder(P(1.5f * Cos(a), y, .9f * Sin(a)), P(1.55f * Cos(b), y + .08f, .95f * Sin(b)), .3f, i % 2 == 0
                ? "#9fb0b6" : "#c0a878"));
        }
        foreach (int x in new[] { -1, 1 }) s.Add(Limb(P(x * .9f, -.5f, 0), P(x * 1.2f, -6, 0), .1f, .12f, 8).Metal("#8d9ea6"));
        var egg = Egg(.86f, 1.12f, .8f, 34).Metal("#d6cfbf", .35f);
        for (int i = 0; i < 3; i++)
            for (int k = -2; k <= 2; k++) egg.Add(Ball(.045f, 6)
                .Move(P(.9f * Sqrt(1 - .2f * (i - 1) * (i - 1)) * Sin(k * .524f), (i - 1) * .5f, .83f * Sqrt(1 - .2f * (i - 1) * (i - 1))
                * Cos(k * .524f))).Metal(Brass));
        var chick = Egg(.5f, .42f, .3f, 24).Move(0, .22f, .62f).Paint("#3d4650").Add(Ball(.17f, 20).Move(-.14f, .34f, .84f).Glow(Lamp),
            Ball(.07f, 12).Move(-.12f, .34f, 1).Paint(Ink), Plumage.Beak(.85f, .17f, "#d9a653").Turn(22).Move(.16f, .2f, .8f));
        for (int i = 0; i < 7; i++) chick.Add(Cut([new(-.12f, -.08f), new(.12f, -.08f), new(0, .14f)], .05f, .01f).Turn(0, 0, i * 51)
            .Move(.5f * Sin(i * -.9f), .22f + .42f * Cos(i * .9f), .72f).Metal("#d6cfbf", .35f));
        return new Toy().Part("nest", "", P(0, 0, 0), s).Part("egg", "nest", P(0, .75f, 0), egg).Part("chick", "egg", P(0, 0, 0), chick);
    }
}
