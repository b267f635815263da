using static System.MathF;

namespace Models;

/// <summary>
/// A museum of all that was ever hit. Two red drums behind a rope may not be touched, a tortoise watches over them and knits, and far
/// behind the museum grows from one glass case to a house.
/// </summary>
public sealed class Museum : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("museum-guard", Kind.Thing, Guard) { Finest = .6f },
        .. Enumerable.Range(1, 10).Select(static day => new Model($"museum-scarf-{day}", Kind.Thing,
            () => day == 10 ? LastScarf() : Scarf(day)) { Finest = .6f }),
        .. Enumerable.Range(1, 9).Select(static day => new Model($"museum-far-{day}", Kind.Thing, () => Far(day)) { Finest = .4f }),
        new("museum-rope", Kind.Thing, static () => Rope(1.9f, .46f)) { Finest = .6f },
        new("museum-rope-long", Kind.Thing, static () => Rope(5, 1.5f)) { Finest = .6f },
        new("old-plate", Kind.Hanging, OldPlate) { Finest = .6f },
        new("gold-plate", Kind.Hanging, GoldPlate) { Finest = .6f },
    ];

    internal const string Marble = "#cdc8d6", Vein = "#a9a3ba", Slate = "#56657f", Velvet = "#b23a48", Wool = "#b9768a", Sage = "#8fa98f",
        Linen = "#e9dcc0", Gilt = "#d9a441";

    // ---------------------------------------------------------------- what may not be touched

    /// <summary>
    /// A red rope on brass posts, .8 high, and a hand that is crossed out, 1.6 high. Two drums belong behind it, on "1" and "2", so far from its
    /// middle.
    /// </summary>
    static Toy Rope(float wide, float drums)
    {
        int posts = (int)Round(wide / 1.25f);
        float step = wide / posts;
        var s = new Solid();
        for (int i = 0; i <= posts; i++)
        {
            float x = i * step - wide / 2;
            s.Add(Pole().Move(x, 0, .5f));
            if (i < posts) s.Add(Cord(P(x, .68f, .5f), P(x + step, .68f, .5f), .2f));
        }
        s.Add(Cord(P(-wide / 2, .68f, .5f), P(-wide / 2 - .1f, .68f, -.5f), .14f),
            Cord(P(wide / 2, .68f, .5f), P(wide / 2 + .1f, .68f, -.5f), .14f),
            Pole().Move(-wide / 2 - .1f, 0, -.5f), Pole().Move(wide / 2 + .1f, 0, -.5f),
            Limb(P(0, 0, -.3f), P(0, 1, -.3f), .04f, .04f, 8).Metal(Brass), Hand().Move(0, 1.26f, -.24f));
        foreach (int x in new[] { -1, 1 })
            s.Add(Lathe(24, .02f, (0, 0), (.33f, 0), (.33f, .06f), (.28f, .1f), (0, .1f)).Move(x * drums, 0, 0).Paint(Slate),
                Niche().Move(x * drums, 0, -.42f));
        return new Toy().Part("rope", "", P(0, 0, 0), s).Part("1", "rope", P(-drums, .1f, 0)).Part("2", "rope", P(drums, .1f, 0));
    }

    /// <summary>A piece of wall with a round top, .84 wide and 1 high. What lies low behind it is safe.</summary>
    static Solid Niche() => Cut([new(-.42f, 0), new(.42f, 0), new(.42f, .74f), new(.3f, .94f), new(0, 1.02f),
        new(-.3f, .94f), new(-.42f, .74f)],
        .1f, .02f, .02f)
        .Paint(Marble).Add(Cut([new(-.34f, .08f), new(.34f, .08f), new(.34f, .7f), new(.24f, .85f), new(0, .92f), new(-.24f, .85f),
            new(-.34f, .7f)], .12f, .01f, .02f).Paint("#8e97ad"));

    static Solid Pole() => Lathe(18, .01f, (0, 0), (.15f, 0), (.14f, .04f), (.035f, .08f), (.035f, .7f), (0, .7f)).Metal(Brass, .25f)
        .Add(Ball(.065f, 12).Move(0, .74f, 0).Metal(Brass, .25f));

    /// <summary>A thick cord of velvet that sags between two hooks.</summary>
    internal static Solid Cord(Vector3 a, Vector3 b, float sags, float thick = .045f, string paint = Velvet) => Tube(thick, thick, 8, 1,
        [.. Enumerable.Range(0, 9).Select(i => i / 8f)
        .Select(k => Vector3.Lerp(a, b, k) - P(0, sags * 4 * k * (1 - k), 0))]).Felt(paint, .5f);

    /// <summary>A round sign, .7 wide: a hand, crossed out.</summary>
    static Solid Hand()
    {
        var s = Disc(.36f, .06f, .015f, 34).Paint(Cream).Add(Ringlet(.34f, .05f, 34, 8).Move(0, 0, .02f).Paint(Red),
            Egg(.11f, .12f, .03f, 16).Move(0, -.08f, .04f).Paint(Ink), Limb(P(-.07f, -.08f, .045f), P(-.18f, .04f, .045f), .032f, .028f,
                8).Paint(Ink));
        for (int i = 0; i < 4; i++)
            s.Add(Limb(P(-.07f + i * .048f, 0, .045f), P(-.085f + i * .058f, .17f - Abs(i - 1.4f) * .03f, .045f), .026f, .024f, 8)
                .Paint(Ink));
        return s.Add(Box(.64f, .06f, .03f, .01f).Turn(0, 0, -45).Move(0, 0, .075f).Paint(Red));
    }

    /// <summary>The rim and the picture of an old plate, .36 in radius: somebody with a long nose and a helmet against the sun.</summary>
    static Toy OldPlate() => Ringlet(.2f, .022f, 30, 6).Metal(Gilt, .2f)
        .Add(Egg(.06f, .055f, .014f, 12).Move(.03f, 0, .02f).Paint(Slate), Limb(P(-.01f, -.01f, .02f), P(-.12f, -.06f, .02f), .024f, .012f,
            6).Paint(Slate),
        Egg(.075f, .03f, .014f, 12).Move(.03f, .055f, .022f).Paint(Gilt), Egg(.05f, .05f, .014f, 12).Move(.05f, -.08f, .018f).Paint(Slate));

    /// <summary>What makes a plate a treasure: a golden face with a star, and rays behind it, 1 wide.</summary>
    static Toy GoldPlate()
    {
        var s = Disc(.235f, .03f, .01f, 30).Glow("#ffc22e").Add(Ringlet(.2f, .025f, 30, 6).Move(0, 0, .02f).Gloss("#d98f1c", .3f),
            Star(.13f, .03f).Move(0, 0, .03f).Glow("#fff3c0"));
        for (int i = 0; i < 12; i++)
            s.Add(Cut([new(-.05f, .27f), new(.05f, .27f), new(0, i % 2 == 0 ? .62f : .46f)], .02f, .004f)
                .Turn(0, 0, i * 30).Move(0, 0, -.08f).Glow("#ffd95a"));
        return s;
    }

    // ---------------------------------------------------------------- the guard

    /// <summary>
    /// A tortoise with the cap of a guard, 1.6 high, on a stool. It knits one more piece of the same scarf every day, and folds it beside itself.
    /// </summary>
    static Toy Guard()
    {
        var s = Lathe(20, .02f, (0, 0), (.3f, 0), (.3f, .05f), (.26f, .34f), (.34f, .4f), (0, .42f)).Wood(Oak)
            .Add(Egg(.5f, .52f, .36f, 28).Move(0, .86f, -.16f).Felt("#7c8f6a", .5f),
            Egg(.35f, .42f, .24f, 26).Move(0, .82f, .06f).Felt(Linen, .5f),
            Ringlet(.43f, .05f, 34, 8).Size(1, 1.06f, 1).Move(0, .86f, 0).Felt("#a9825a", .5f),
            Egg(.13f, .09f, .2f, 14).Move(.2f, .4f, .3f).Mirror().Felt("#a9bf8c", .5f));
        for (int i = 0; i < 3; i++) s.Add(Limb(P(-.2f, .68f + i * .14f, .255f - .04f * Abs(i - 1)),
            P(.2f, .68f + i * .14f, .255f - .04f * Abs(i - 1)), .01f, .01f, 5).Paint("#cbb98f"));
        var head = Egg(.28f, .26f, .27f, 28).Felt("#a9bf8c", .5f)
            .Add(Eyes(.11f, .075f).Move(0, .05f, .2f), Smile(.09f, .035f, .014f).Move(0, -.1f, .265f),
                Egg(.045f, .03f, .02f, 10).Move(.19f, -.06f, .2f).Mirror().Paint(Cheek),
            Ringlet(.095f, .014f, 20, 5).Move(.11f, .04f, .27f).Mirror().Metal(Brass),
                Limb(P(-.02f, .04f, .28f), P(.02f, .04f, .28f), .012f, .012f, 5).Metal(Brass),
            Lathe(24, .02f, (0, 0), (.25f, 0), (.31f, .13f), (.27f, .19f), (0, .2f)).Move(0, .17f, 0).Felt(Slate, .5f),
            Egg(.22f, .02f, .14f, 18).Move(0, .18f, .22f).Gloss(Ink, .4f), Star(.07f, .03f).Move(0, .29f, .29f).Metal(Brass, .2f));
        var toy = new Toy().Part("guard", "", P(0, 0, 0), s).Part("guard-head", "guard", P(0, 1.44f, .1f), head.Size(1.12f));
        foreach (int x in new[] { -1, 1 })
            toy.Part(x < 0 ? "needle1" : "needle2", "guard", P(x * .36f, .96f, .1f),
                Limb(P(0, 0, 0), P(-x * .2f, -.12f, .32f), .1f, .075f, 12).Felt("#a9bf8c", .5f),
                Limb(P(-x * .12f, -.14f, .38f), P(-x * .5f, .14f, .42f), .016f, .01f, 6).Wood(Oak),
                    Ball(.03f, 8).Move(-x * .12f, -.14f, .38f).Gloss(Slate, .4f));
        return toy;
    }

    /// <summary>On the tenth day the scarf hangs between two posts, in place of a rope.</summary>
    static Solid LastScarf()
    {
        var s = Pole().Size(1.2f).Move(.75f, 0, .3f).Add(Pole().Size(1.2f).Move(2.5f, 0, .3f));
        for (int i = 0; i < 14; i++)
        {
            float k = (i + .5f) / 14, slope = 1.6f * (2 * k - 1);
            s.Add(Box(.145f, .36f, .05f, .012f).Turn(0, 0, Atan(slope * .5f) / Angles.Degree)
                .Move(.75f + 1.75f * k, .78f - 1.6f * k * (1 - k), .3f)
                .Felt(i % 2 == 0 ? Wool : Linen, .8f));
        }
        return s;
    }

    /// <summary>From the needles over the lap to a pile with a fold for every day.</summary>
    static Solid Scarf(int day)
    {
        var s = new Solid();
        float top = day * .125f + .03f;
        for (int i = 0; i < 5; i++) s.Add(Box(.3f, .1f, .05f, .012f).Move(0, .86f - i * .09f, .43f + i * .012f)
            .Felt(i % 2 == 0 ? Wool : Linen,
            .8f));
        Vector3[] way = [P(.02f, .44f, .5f), P(.3f, .3f, .5f), P(.5f, Max(.16f, top * .6f), .46f),
            P(.74f, top + .02f, .4f), P(1, top, .36f)];
        for (int i = 1; i < way.Length; i++) s.Add(Limb(way[i - 1], way[i], .07f, .07f, 10).Felt(i % 2 == 0 ? Linen : Wool, .8f));
        for (int i = 0; i < day; i++)
        {
            float x = 1.12f + .03f * Sin(i * 2.3f), y = .07f + i * .125f;
            s.Add(Box(.84f, .11f, .5f, .04f).Move(x, y, .3f).Felt(i % 2 == 0 ? Wool : Linen, .8f),
                Limb(P(x + (i % 2 == 0 ? .42f : -.42f), y + .06f, .07f),
                P(x + (i % 2 == 0 ? .42f : -.42f), y + .06f, .53f), .075f, .075f, 10).Felt(i % 2 == 0 ? Linen : Wool, .8f));
        }
        return s;
    }

    // ---------------------------------------------------------------- the museum far behind

    /// <summary>One glass case, then six, then columns, a staircase and a roof: 4 wide, 3.6 high, and seen from far away.</summary>
    static Toy Far(int day)
    {
        int[] cases = [1, 2, 4, 6, 6, 6, 6, 6, 6];
        float floor = day >= 7 ? .6f : .12f;
        var s = Box(4, .12f, 1, .03f).Move(0, floor - .06f, 0).Paint(Marble);
        for (int i = 0; i < cases[day - 1]; i++) s.Add(Case(i).Move((i - (cases[day - 1] - 1) / 2f) * .62f, floor, 0));
        if (day >= 5)
            for (int i = 0; i < Math.Min(day - 3, 5); i++)
                s.Add(Lathe(12, .01f, (0, 0), (.15f, 0), (.11f, .08f), (.1f, 2), (.16f, 2.1f), (0, 2.1f)).Move(-1.85f + i * .925f, floor,
                    -.36f).Paint(Marble));
        if (day >= 7)
            for (int i = 0; i < 5; i++) s.Add(Box(2.2f + i * .2f, .12f, .3f, .02f).Move(0, floor - .06f - i * .12f,
                .5f + i * .2f).Paint(i % 2 == 0 ? Marble : "#dcd8e2"));
        if (day >= 8) s.Add(Box(4.2f, .2f, 1, .03f).Move(0, floor + 2.2f, -.2f).Paint(Marble));
        if (day >= 9) s.Add(Cut([new(-2.2f, 0), new(2.2f, 0), new(0, .8f)], .9f, .03f).Move(0, floor + 2.3f, -.2f).Paint(Vein),
            Egg(.3f, .2f, .06f, 12).Move(0, floor + 2.6f, .28f).Metal(Brass));
        return s;
    }

    /// <summary>A case on four legs with something pale in it, .5 wide and 1.4 high.</summary>
    static Solid Case(int what)
    {
        var s = Box(.5f, .5f, .4f, .02f).Move(0, .25f, 0).Paint(Slate).Add(Box(.54f, .05f, .44f, .01f).Move(0, 1.34f, 0).Metal(Brass),
            Box(.5f, .8f, .02f, .005f).Move(0, .9f, -.2f).Paint("#dbe8ee"));
        foreach (int z in new[] { -1, 1 }) s.Add(Box(.03f, .84f, .03f, .005f).Move(.24f, .9f, z * .19f).Mirror().Metal(Brass));
        return s.Add(what % 3 == 0 ? Egg(.12f, .2f, .1f, 10).Move(0, .72f, 0).Paint(Wool) : what % 3 == 1 ? Disc(.17f, .04f, .01f, 14)
            .Move(0,
            .72f, 0).Paint(Sage)
            : Ball(.14f, 10).Move(0, .66f, 0).Paint(Gilt));
    }
}
