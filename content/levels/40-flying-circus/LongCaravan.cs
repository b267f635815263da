using static System.MathF;

namespace Models;

/// <summary>Level 400: each wagon of the caravan carries an old peak. The little wheel, the ship and the traffic light are the old ones; cabins and cars are as they were remembered.</summary>
public sealed class LongCaravan : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("caravan-wagon", Kind.Thing, static () => Wagon(1.3f, FlyingCircus.Sage)) { Finest = .5f },
        new("caravan-rush", Kind.Thing, Rush) { Finest = .5f },
        new("caravan-cabins", Kind.Thing, Cabins) { Finest = .5f },
        new("caravan-dune", Kind.Hanging, static () => Dune()) { Finest = .5f },
        new("caravan-coachmen", Kind.Thing, Coachmen) { Finest = .5f },
    ];

    /// <summary>A flat wagon with a garland of lamps, its floor .62 above the ground.</summary>
    static Toy Wagon(float half, string cloth)
    {
        var s = Box(half * 2, .12f, .9f, .03f).Move(0, .56f, 0).Wood(Oak)
            .Add(Box(half * 2 + .04f, .3f, .05f, .02f).Move(0, .44f, .46f).Paint(cloth),
            Limb(P(half, .4f, 0), P(half + .7f, .3f, 0), .03f, .03f, 6).Wood(Walnut));
        int lamps = (int)(half * 5);
        for (int i = 0; i < lamps; i++) s.Add(Ball(.05f, 8).Move(-half + (i + .5f) * half * 2 / lamps, .42f - .04f * (i % 2), .52f)
            .Glow(Lamp));
        foreach (int x in new[] { -1, 1 }) s.Add(FlyingCircus.Wheel(.34f).Move(x * half * .66f, .34f, .56f),
            FlyingCircus.Wheel(.34f).Move(x * half * .66f, .34f, -.4f));
        return new Toy().Part("wagon", "", P(0, 0, 0), s);
    }

    /// <summary>Three cars of the rush hour, "1" to "3".</summary>
    static Toy Rush()
    {
        var toy = Wagon(1.9f, FlyingCircus.Dusk);
        string[] paints = ["#8fc1cf", "#e6cf9f", "#c7b0cc"];
        for (int i = 0; i < 3; i++) toy.Part($"{i + 1}", "wagon", P((i - 1) * 1.24f, 1.22f, 0), Car(paints[i]));
        return toy;
    }

    /// <summary>A round car with a board on its roof, by which it is placed.</summary>
    static Solid Car(string paint)
    {
        var half = Disc(.14f, .1f, .02f, 18).Paint(Ink).Add(Disc(.07f, .12f, 0, 12).Paint(FlyingCircus.Canvas)).Move(.34f, -.48f, .23f)
            .Add(Ball(.055f, 8).Move(.57f, -.36f, .15f).Glow(Lamp), Box(.2f, .13f, .02f, 0).Move(.14f, -.16f, .22f).Gloss("#3c5a72", .1f));
        return half.Mirror().Add(Egg(.62f, .2f, .27f, 26).Move(0, -.36f, 0).Gloss(paint, .2f),
            Box(.68f, .28f, .43f, .1f).Move(0, -.19f, 0).Gloss(paint, .2f), Box(1, .05f, .5f, .015f).Move(0, -.025f, 0).Wood(Plank));
    }

    /// <summary>A cabin with an open window, 1.1 wide and placed by its floor.</summary>
    static Solid Cabin() => Box(1.1f, .4f, .05f, .02f).Move(0, 0, .24f).Paint(Shade)
        .Add(Box(1.16f, .05f, .09f, .015f).Move(0, .21f, .24f).Paint(FlyingCircus.Canvas),
        Box(1.1f, 1, .03f, .01f).Move(0, .42f, -.26f).Paint("#dfe9e2"),
        Box(.05f, .9f, .5f, .012f).Move(.54f, .42f, 0).Mirror().Paint(Pale),
        Lathe(24, .02f, (0, -.62f), (.36f, -.62f), (.36f, .62f), (0, .62f)).Turn(0, 0, 90).Size(1, .4f, 1).Move(0, .94f, 0).Paint(Dark),
        Limb(P(0, 1, 0), P(0, 1.26f, 0), .03f, .03f, 6).Metal(Steel));

    /// <summary>Three cabins of the cable car below a rope, with "1" to "3" in them, and a "roof" to dance on, 2.9 above the ground.</summary>
    static Toy Cabins()
    {
        const float rope = 2.56f;
        var toy = Wagon(1.95f, FlyingCircus.Rose);
        toy.On("wagon", Limb(P(2.02f, .6f, -.2f), P(2.02f, 2.84f, -.2f), .07f, .06f, 8).Mirror().Wood(Oak),
            Box(4.2f, .12f, 1, .03f).Move(0, 2.84f, 0).Wood(Plank),
            Box(4.26f, .22f, .05f, .02f).Move(0, 2.76f, .52f).Paint(FlyingCircus.Canvas));
        for (int i = 0; i < 9; i++) toy.On("wagon", Ball(.05f, 8).Move(-2 + i * .5f, 2.62f - .05f * (i % 2), .53f).Glow(Lamp));
        for (int i = 0; i < 3; i++)
            toy.Part($"cabin{i + 1}", "wagon", P((i - 1) * 1.32f, rope, .05f), Cabin().Move(0, -1.24f, 0),
                Box(1.1f, .62f, .05f, .02f).Move(0, -1.72f, .25f).Paint(FlyingCircus.Canvas)).Part($"{i + 1}", $"cabin{i + 1}",
                P(0, -1.24f, 0));
        return toy.Part("roof", "wagon", P(0, 2.9f, 0));
    }

    /// <summary>Pirate and sailor share the reins. The third seat is free.</summary>
    static Toy Coachmen() => new Toy()
        .Part("bench", "", P(0, 0, 0),
        Box(2, .1f, .5f, .03f).Move(0, .62f, 0).Wood(Oak).Add(Box(2.06f, 1.7f, .06f, .03f).Move(0, 1.4f, -.26f).Paint(FlyingCircus.Canvas),
        Box(1.9f, .4f, .5f, .03f).Move(0, .4f, 0).Paint(FlyingCircus.Rose),
            FlyingCircus.Wheel(.34f).Move(.6f, .34f, .4f).Mirror(),
            Egg(.24f, .07f, .2f, 16).Move(-.66f, .7f, .02f).Felt(FlyingCircus.Straw, .5f),
            Ball(.08f, 10).Move(1, 2.34f, -.2f).Mirror().Glow(Lamp)))
        .Part("pirate", "bench", P(.02f, .66f, 0), Seafarers.Pirate()).Part("sailor", "bench", P(.62f, .66f, 0), Seafarers.Sailor(),
        Tube(.016f, .016f, 6, 1, P(-.45f, .2f, .28f), P(.2f, .3f, .4f), P(1, .1f, .3f), P(1.5f, -.2f, .2f)).Felt(Walnut, .6f));

    /// <summary>The crest of a dune, 9 wide, with a road on it, which is at 0. It goes on below.</summary>
    static Solid Dune()
    {
        Vector2[] ridge = [.. Enumerable.Range(0, 41).Select(static i => 4.6f - i * .23f)
            .Select(static x => new Vector2(x, .05f * Sin(x * 1.9f) + .03f * Sin(x * 4.3f)))];
        var s = Cut([new(-4.6f, -3), new(4.6f, -3), .. ridge], .3f, .05f).Felt("#dcb98a", .6f);
        s.Add(Cut([new(-4.6f, -3), new(4.6f, -3),
            .. ridge.Select(static p => new Vector2(p.X, p.Y - .34f + .16f
            * Sin(p.X * 1.3f + 1)))], .34f, .05f).Move(0, 0, .06f).Felt("#cfa677", .6f));
        for (int i = 0; i < 9; i++) s.Add(Limb(P(-4 + i, -.1f, .2f), P(-4 + i, .3f, .2f), .02f, .02f, 5).Wood(Walnut),
            Ball(.06f, 8).Move(-4 + i, .34f, .2f).Glow(Lamp));
        return s;
    }
}
