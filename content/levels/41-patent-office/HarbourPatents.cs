using static System.MathF;

namespace Models;

/// <summary>Levels 406 to 408: a toaster for ducks, a helmet that blows bubbles, and a boat that comes back.</summary>
public sealed class HarbourPatents : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("duck-toaster", Kind.Thing, static () => Toaster(false)) { Finest = .55f },
        new("gold-toaster", Kind.Thing, static () => Toaster(true)) { Finest = .55f },
        new("butter-dish", Kind.Thing, Butter) { Finest = .5f },
        new("jam-jar", Kind.Hanging, Jam) { Finest = .5f },
        new("bubble-helmet", Kind.Thing, Helmet) { Finest = .55f },
        new("pig-bubble", Kind.Hanging, static () => Bubble(.62f)) { Finest = .6f },
        new("suds-tub", Kind.Thing, Tub) { Finest = .5f },
        new("bent-boat", Kind.Hanging, static () => Boat(false)) { Finest = .55f },
        new("nest-boat", Kind.Hanging, static () => Boat(true)) { Finest = .55f },
        new("boat-thrower", Kind.Thing, Thrower) { Finest = .6f },
    ];

    const string Enamel = PatentOffice.Enamel, Linen = PatentOffice.Linen, Slate = PatentOffice.Slate,
        Lilac = PatentOffice.Lilac;

    // ---------------------------------------------------------------- 406: the toaster

    /// <summary>
    /// A toaster with full cheeks above three lanes of water, 5.2 wide and 4.7 high. A "slice" flies out of it, and ducks swim at "1" to "7": two
    /// in the lowest lane, three in the middle and two in the highest one. The red tag hangs on the lever; the last slice is golden.
    /// </summary>
    static Toy Toaster(bool gold)
    {
        var s = Trunk(.5f, (.3f, .8f, .46f), (.6f, .88f, .5f), (1.1f, .88f, .5f), (1.36f, .8f, .44f)).Gloss(Enamel, .35f)
            .Add(Box(1.5f, .1f, .9f, .04f).Move(0, .12f, 0).Metal(Steel), Box(1.2f, .05f, .2f, .02f).Move(0, 1.56f, .14f).Paint(Ink),
            Box(1.2f, .05f, .2f, .02f).Move(0, 1.56f, -.2f).Paint(Ink), Eyes(.3f, .18f).Move(0, 1.14f, .5f),
            Ringlet(.1f, .05f, 20, 8).Move(0, .68f, .53f).Gloss("#b9656a", .3f),
            Limb(P(.86f, .9f, 0), P(1.08f, .9f, 0), .06f, .06f, 8).Metal(Steel), Ball(.11f, 14).Move(1.1f, .9f, 0).Gloss(Slate, .4f),
            PatentOffice.RedTag().Size(.78f).Move(1.24f, .9f, .14f));
        var toy = new Toy().Part("lanes", "", P(0, 0, 0), Box(2.2f, .12f, 1.2f, .03f).Move(0, LaneHigh(3) + .1f, -.9f).Wood(Plank),
            Box(.16f, 3, .2f, .03f).Move(1, 1.4f, -1.2f).Mirror().Wood(Oak));
        for (int i = 0; i < 3; i++) toy.On("lanes", Lane().Move(0, LaneHigh(i), .8f - i * .32f));
        toy.Part("toaster", "lanes", P(0, LaneHigh(3) + .16f, -.9f), s);
        foreach (int x in new[] { -1, 1 })
            toy.Part(x < 0 ? "cheek1" : "cheek2", "toaster", P(x * .56f, .74f, .42f),
                Ball(.34f, 24).Size(1, .95f, .8f).Gloss("#a8c9c1", .35f)
                .Add(Egg(.14f, .09f, .04f, 14).Move(x * .06f, .06f, .25f).Paint(Cheek)));
        toy.Part("slice", "lanes", P(0, LaneHigh(3) + 1.8f, -.7f), Slice(gold));
        for (int i = 0; i < 7; i++)
        {
            int lane = i < 2 ? 0 : i < 5 ? 1 : 2;
            toy.Part($"{i + 1}", "lanes", P(0, LaneHigh(lane) + .04f, .72f - lane * .32f - (i is 1 or 3 or 6 ? .15f : 0)));
        }
        return toy;
    }

    static float LaneHigh(int lane) => .5f + lane * .42f;

    /// <summary>Waves of wood, 5.2 wide, behind which ducks swim.</summary>
    static Solid Lane()
    {
        Vector2[] waves = [.. Enumerable.Range(0, 27).Select(static i => new Vector2(-2.6f + i * .2f, .04f + .045f * Cos(i * PI / 2)))];
        var deep = waves.Select(static p => p + new Vector2(0, -.075f));
        return Cut([.. waves, new(2.6f, -.1f), new(-2.6f, -.1f)], .06f, .015f).Paint("#6fa3bd")
            .Add(Cut([.. deep, new(2.6f, -.13f), new(-2.6f, -.13f)], .05f, .01f).Move(0, 0, .05f).Paint("#4f86a6"));
    }

    /// <summary>A slice of toast, 1 wide and .9 high.</summary>
    static Solid Slice(bool gold)
    {
        Vector2[] crust = [new(-.42f, -.4f), new(.42f, -.4f), new(.42f, .1f), new(.52f, .26f), new(.4f, .46f),
            new(-.4f, .46f), new(-.52f, .26f),
            new(-.42f, .1f)];
        var s = Cut(crust, .12f, .03f, .09f).Felt("#b57c42", .7f);
        if (gold) return Cut(crust, .12f, .03f, .09f).Metal("#ffc93c", .15f)
            .Add(Cut(crust.Select(static p => p * .8f), .14f, .03f, .07f).Metal("#ffe08a", .15f), Star(.2f, .16f).Metal("#fff3c4", .15f));
        return s.Add(Cut(crust.Select(static p => p * .84f), .14f, .03f, .07f).Felt("#f0cd90", .7f),
            Box(.26f, .22f, .17f, .03f).Turn(0, 0, 12).Move(.04f, .04f, 0).Gloss("#ffe27a", .3f));
    }

    /// <summary>A dish with butter, 1.1 wide, for the strings of balloons.</summary>
    static Toy Butter() => Lid(.58f, .06f, 30).Size(1.1f, 1, .8f).Move(0, .08f, 0).Paint(Snow)
        .Add(Box(.62f, .24f, .36f, .04f).Move(0, .2f, 0).Gloss("#ffe27a", .3f),
        Limb(P(0, .3f, 0), P(0, 1.6f, 0), .012f, .012f, 5).Paint(Linen),
        Limb(P(.1f, .3f, 0), P(.42f, 1.6f, 0), .012f, .012f, 5).Mirror().Paint(Linen));

    /// <summary>A jar of jam on a string, .34 wide and .9 high, placed by the knot.</summary>
    static Toy Jam() => Limb(P(0, 0, 0), P(0, -.4f, 0), .014f, .014f, 5).Paint(Ink)
        .Add(Lathe(20, .03f, (0, 0), (.17f, 0), (.17f, .3f), (.13f, .36f), (0, .36f)).Move(0, -.84f, 0).Gloss("#a94a55", .2f),
        Lathe(20, .01f, (0, 0), (.17f, 0), (.15f, .08f), (0, .09f)).Move(0, -.49f, 0).Felt(Linen, .6f),
        Box(.2f, .14f, .03f, .01f).Move(0, -.68f, .165f).Paint(Cream));

    // ---------------------------------------------------------------- 407: the helmet

    /// <summary>A soap bubble: a thin ring with a spark of light, and nothing in between.</summary>
    static Solid Bubble(float radius) => Ringlet(radius, .024f, 40, 6).Gloss("#e3f3fa", .2f)
        .Add(Ringlet(radius * .94f, .012f, 36, 5).Gloss("#e7c8ea", .2f),
        Tube(.03f, .03f, 7, 1, P(-.72f * radius, .3f * radius, .03f), P(-.6f * radius, .52f * radius, .03f),
        P(-.4f * radius, .68f * radius, .03f)).Paint(Snow), Ball(.035f, 8).Move(-.78f * radius, .08f * radius, .03f).Paint(Snow));

    /// <summary>
    /// A diver's helmet with a round face, 2.2 wide and 2.3 high, and a pipe on its top at 2.4. Butterflies belong on "1" to "6", each in its
    /// "bubble1" to "bubble5", of which the last one holds two.
    /// </summary>
    static Toy Helmet()
    {
        var s = Lathe(38, .04f, (0, 0), (1.1f, 0), (1.12f, .12f), (.86f, .34f), (.62f, .44f), (0, .46f)).Metal(Brass, .3f)
            .Add(Ball(.86f, 36).Move(0, 1.16f, 0).Metal("#dcae5c", .3f), Ringlet(.56f, .1f, 40, 10).Move(0, 1.2f, .74f).Metal(Brass, .25f),
            Disc(.55f, .3f, .02f, 36).Move(0, 1.2f, .74f).Paint("#cfe6ea"), Eyes(.21f, .15f).Move(0, 1.34f, .9f),
            Ringlet(.1f, .045f, 18, 8).Move(0, .97f, .92f).Gloss("#b9656a", .3f),
            Egg(.11f, .07f, .03f, 12).Move(.35f, 1.08f, .89f).Mirror().Paint(Cheek),
            Ringlet(.26f, .06f, 24, 8).Turn(90).Move(.86f, 1.2f, 0).Mirror().Metal(Steel),
            Lathe(20, .02f, (0, 0), (.14f, 0), (.13f, .3f), (.24f, .44f), (.2f, .44f), (0, .3f)).Move(0, 1.96f, 0).Metal(Steel));
        for (int i = 0; i < 10; i++) s.Add(Ball(.05f, 8).Move(.98f * Sin(i * Tau / 10), .24f, .98f * Cos(i * Tau / 10)).Metal(Steel));
        var toy = new Toy().Part("helmet", "", P(0, 0, 0), s);
        for (int i = 1; i <= 5; i++) toy.Part($"bubble{i}", "helmet", P((i - 3) * .9f, 2.8f + i * .3f, .2f), Bubble(i == 5 ? .72f : .48f));
        for (int i = 1; i <= 6; i++) toy.Part($"{i}", "helmet", P((Math.Min(i, 5) - 3) * .9f, 2.8f + i * .3f, .2f));
        return toy;
    }

    /// <summary>A tub full of suds, 1.5 wide and .8 high.</summary>
    static Toy Tub()
    {
        var s = Lathe(30, .03f, (0, 0), (.62f, 0), (.76f, .62f), (.7f, .62f), (.6f, .5f), (0, .5f)).Size(1, 1, .7f).Wood(Plank)
            .Add(Band(.655f, .7f, .14f, .2f).Size(1, 1, .7f).Metal(Steel), Band(.7f, .755f, .42f, .48f).Size(1, 1, .7f).Metal(Steel));
        for (int i = 0; i < 13; i++) s.Add(Ball(.09f + i % 3 * .03f, 12).Move(-.6f + i * .1f, .6f + i % 2 * .05f,
            i % 3 * .1f - .12f).Paint(Snow));
        return s;
    }

    // ---------------------------------------------------------------- 408: the boat

    /// <summary>
    /// A boat like a boomerang with a proud face, 3.6 wide, for bunches on "1" and "2", something at its tips, "3" and "4", and on "5" above its
    /// middle, where a nest can be. It is placed by the water.
    /// </summary>
    static Toy Boat(bool nest)
    {
        var hull = Boomerang().Add(
            Eyes(.22f, .14f).Move(0, .06f, .4f), Smile(.2f, .08f, .025f).Move(.02f, -.18f, .42f),
            Egg(.1f, .07f, .03f, 12).Move(.4f, -.06f, .4f).Mirror().Paint(Cheek),
            Tube(.03f, .03f, 8, 1, P(.1f, .26f, .42f), P(.24f, .3f, .42f), P(.36f, .22f, .42f)).Mirror().Paint(Slate));
        if (nest)
            for (int i = 0; i < 14; i++) hull.Add(Limb(P(.42f * Sin(i * .9f), .5f + i % 3 * .06f, .3f * Cos(i * .9f)),
                P(.42f * Sin(i * .9f + 1.5f), .54f + i % 4 * .05f, .3f * Cos(i * .9f + 1.5f)), .04f, .03f, 6).Wood(i % 2 == 0 ? "#b08a55"
                : "#8f6f45"));
        var toy = new Toy().Part("boat", "", P(0, 0, 0), hull);
        foreach (int x in new[] { -1, 1 })
            toy.Part(x < 0 ? "1" : "2", "boat", P(x * .92f, .74f, 0), Box(1.24f, .06f, .6f, .02f).Move(0, -.03f, 0).Wood(Plank),
                Box(1.24f, .05f, .34f, .02f).Move(0, .435f, -.16f).Wood(Plank),
                Limb(P(0, -.3f, -.2f), P(0, .42f, -.2f), .04f, .04f, 8).Metal(Steel)).Part(x < 0 ? "3" : "4", "boat", P(x * 1.9f, .9f, 0));
        return toy.Part("5", "boat", P(0, .62f, 0));
    }

    /// <summary>What the boat is made like: bent in its middle, with rings round both ends, 4 wide.</summary>
    static Solid Boomerang()
    {
        Vector2[] half = [new(0, .34f), new(.5f, .3f), new(1.84f, .86f), new(1.98f, .7f), new(1.7f, .3f), new(.7f, -.3f), new(0, -.46f)];
        return Cut([.. half, .. half.Reverse().Skip(1).SkipLast(1).Select(static p => new Vector2(-p.X, p.Y))], .8f, .1f, .12f)
            .Paint(Enamel).Mark(static p => Abs(p.X) is > 1.1f and < 1.3f or > 1.5f, "#e2694f")
            .Add(Tube(.05f, .05f, 8, 1, P(0, .3f, .4f), P(.5f, .28f, .4f), P(1.84f, .84f, .4f)).Mirror().Metal(Brass));
    }

    /// <summary>
    /// The inventor on his pier, 1.6 high. He has drawn back his arm with a boomerang like his boat, and dots in the air show where that
    /// one flies: out, round, and back to him.
    /// </summary>
    static Toy Thrower()
    {
        const string skin = "#efc6a4";
        var s = Lathe(26, .03f, (0, 0), (.3f, 0), (.34f, .5f), (.22f, .92f), (0, .96f)).Felt(Slate, .5f)
            .Add(Ball(.27f, 22).Move(0, 1.16f, 0).Paint(skin), Eyes(.1f, .06f).Move(0, 1.2f, .23f),
            Egg(.12f, .05f, .05f, 12).Move(.08f, 1.07f, .25f).Mirror().Felt(Linen, .5f),
            Lathe(22, .02f, (0, 0), (.32f, 0), (.3f, .05f), (.18f, .08f), (.16f, .34f), (0, .36f)).Move(0, 1.34f, 0).Felt(Lilac, .5f),
            Limb(P(.2f, .8f, 0), P(.62f, .96f, .1f), .1f, .08f, 10).Felt(Slate, .5f), Ball(.1f, 10).Move(.68f, .98f, .1f).Paint(skin),
            Limb(P(-.2f, .8f, 0), P(-.56f, .9f, 0), .1f, .09f, 10).Add(Limb(P(-.56f, .9f, 0), P(-.62f, 1.3f, .06f), .09f, .08f, 10))
                .Felt(Slate, .5f), Ball(.11f, 10).Move(-.62f, 1.38f, .08f).Paint(skin)).Turn(0, 0, 12);
        s.Add(Boomerang().Size(.27f, .27f, .16f).Turn(0, 0, 62).Move(-.42f, 1.72f, .14f));
        Vector3[] way = [P(.9f, 1.5f, 0), P(1.5f, 2.6f, -1), P(2.5f, 3.5f, -3), P(3.5f, 3.3f, -4), P(3.7f, 2.5f, -3.4f), P(3, 1.6f, -1),
            P(2, 1.1f, .3f), P(1.1f, .7f, .6f)];
        var curve = Growth.Curve(5, way);
        for (int i = 0; i < curve.Length; i++) s.Add(Ball(.05f + .05f * i / curve.Length, 8).Move(curve[i]).Paint(Snow));
        return s;
    }
}
