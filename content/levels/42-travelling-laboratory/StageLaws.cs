using static System.MathF;

namespace Models;

/// <summary>Levels 419 and 420: a cup that is stirred, and the knife thrower's board.</summary>
public sealed class StageLaws : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("storm-cup", Kind.Thing, StormCup) { Finest = .6f },
        new("tea-bag", Kind.Thing, static () => TeaBag()) { Finest = .7f },
        new("sugar-tongs", Kind.Hanging, static () => SugarTongs()) { Finest = .7f },
        new("knife-board", Kind.Thing, KnifeBoard) { Finest = .6f },
        new("knife-magician", Kind.Thing, KnifeMagician) { Finest = .66f },
        new("tremble-easel", Kind.Thing, TrembleEasel) { Finest = .66f },
    ];

    const string China = "#e9e2d2", Blue = "#9db4c8", Tea = "#b07a4e";

    // ---------------------------------------------------------------- 419: a storm in a teacup

    /// <summary>
    /// A cup, 5 wide and 1.7 high, with a dizzy face. "1" to "4" whirl above its rim, the professor stirs with a "spoon" from a ladder behind it. It stands on the ground.
    /// </summary>
    static Toy StormCup()
    {
        var s = Lathe(44, .03f, (0, .1f), (.9f, .1f), (1, .2f), (1.9f, .7f), (2.3f, 1.5f), (2.36f, 1.66f), (2.26f, 1.66f),
            (2.1f, 1.4f), (0, 1.4f)).Size(1, 1, .5f).Gloss(China, .2f).Add(
            Lathe(40, .02f, (0, 1.4f), (2.2f, 1.4f), (2.22f, 1.54f), (0, 1.56f)).Size(1, 1, .5f).Gloss(Tea, .15f),
            Lathe(40, .03f, (0, -.2f), (1.2f, -.2f), (2.3f, .02f), (2.26f, .1f), (0, .06f)).Size(1, 1, .6f).Gloss(Blue, .2f),
            Ringlet(2.31f, .05f, 50, 8).Turn(0, 90).Size(1, 1, .5f).Move(0, 1.65f, 0).Gloss(Blue, .2f),
            Egg(.24f, .16f, .08f, 22).Move(0, .62f, .98f).Paint("#7d5560"),
            Egg(.13f, .07f, .05f, 14).Move(.86f, .74f, .9f).Mirror().Paint(Cheek));
        // Its eyes are spirals.
        foreach (int x in new[] { -1, 1 })
            s.Add(Egg(.3f, .32f, .08f, 26).Move(x * .5f, 1.12f, 1).Paint(Snow),
                Tube(.026f, .026f, 6, 1, [.. Enumerable.Range(0, 34).Select(i => (i * .42f, i * .0072f))
                .Select(t => P(x * .5f + Sin(t.Item1) * t.Item2, 1.12f + Cos(t.Item1) * t.Item2, 1.09f))]).Paint(Ink));
        for (int i = -1; i <= 1; i += 2) s.Add(Limb(P(i * .22f, 0, -1.5f), P(i * .2f, 2.5f, -1.4f), .045f, .045f, 8).Wood(Oak));
        for (int i = 0; i < 6; i++) s.Add(Limb(P(-.2f, .5f + i * .38f, -1.46f), P(.2f, .5f + i * .38f, -1.46f), .03f, .03f, 6).Wood(Plank));
        var toy = new Toy().Part("cup", "", P(0, 0, 0), s);
        TravellingLaboratory.AddProfessor(toy, "cup", P(0, 2.3f, -1.36f), .94f, P(-.16f, -.1f, .46f), P(.16f, -.02f, .46f));
        toy.Part("spoon", "cup", P(0, 2.9f, -.86f), Limb(P(0, .3f, -.04f), P(0, -1.2f, .3f), .05f, .045f, 10).Metal(Tin, .2f),
            Egg(.22f, .3f, .06f, 18).Turn(0, -14).Move(0, -1.4f, .36f).Metal(Tin, .2f));
        for (int i = 1; i <= 4; i++) toy.Part($"{i}", "cup", P((i - 2.5f) * 1.1f, 2.1f, 0),
            Limb(P(.16f, .2f, 0), P(0, -.62f, 0), .014f, .014f, 5).Mirror().Paint(Cream), Ball(.05f, 10).Move(0, -.64f, 0).Paint(Coral));
        return toy;
    }

    /// <summary>A tea bag below a little parachute of paper, .42 wide and .84 high.</summary>
    static Solid TeaBag()
    {
        var s = Cut([new(-.15f, 0), new(.15f, 0), new(.17f, .3f), new(.07f, .4f), new(-.07f, .4f), new(-.17f, .3f)], .1f, .03f, .03f)
            .Paint("#e4cfa4", roughness: .9f)
            .Add(Cut([new(-.1f, .04f), new(.1f, .04f), new(.11f, .2f), new(-.11f, .2f)], .115f, .03f, .02f).Paint(Tea, roughness: .9f),
            Box(.13f, .1f, .02f, .006f).Move(0, .29f, .06f).Paint(Coral), Lathe(22, .01f, (0, .78f), (.19f, .72f), (.26f, .6f),
            (.25f, .59f), (0, .74f)).Paint(Coral));
        return s.Where(static p => p.Y > .58f && ((int)((Atan2(p.X, p.Z) + PI) / Tau * 8) & 1) == 0, Cream)
            .Add(Limb(P(.05f, .4f, 0), P(.24f, .6f, 0), .008f, .008f, 5).Mirror().Paint(Cream));
    }

    /// <summary>Sugar tongs with a lump, .4 long, placed by their upper end.</summary>
    static Solid SugarTongs() => Tube(.022f, .018f, 7, 1, P(0, 0, 0), P(.1f, -.06f, 0), P(.12f, -.22f, 0), P(.08f, -.36f, 0)).Mirror()
        .Metal(Tin, .2f).Add(Box(.15f, .13f, .13f, .02f).Move(0, -.39f, 0).Paint(Snow));

    // ---------------------------------------------------------------- 420: the knife thrower

    /// <summary>
    /// A round board, 5 wide, with knives close along somebody's outline. It turns a little, as "board", and before it are a seat and a tea table. It stands on the ground, and the board's middle is at 2.8.
    /// </summary>
    static Toy KnifeBoard()
    {
        var frame = Limb(P(1.5f, 1.4f, -.3f), P(2.3f, 0, -.1f), .1f, .12f, 10).Mirror().Wood(Walnut)
            .Add(Box(4.8f, .2f, .7f, .04f).Move(0, .1f, 0).Wood(Oak));
        var toy = new Toy().Part("stand", "", P(0, 0, 0), frame);
        var board = Disc(2.5f, .16f, .04f, 56).Wood(TravellingLaboratory.Round)
            .Add(Ringlet(2.46f, .09f, 60, 10).Move(0, 0, .06f).Paint(Shade), Ringlet(1.62f, .02f, 48, 6).Move(0, 0, .08f).Paint("#d9bd8c"),
            Ringlet(.86f, .02f, 40, 6).Move(0, 0, .08f).Paint("#d9bd8c"));
        for (int i = 0; i < 24; i++) board.Add(Ball(.05f, 10).Move(Sin(i * Tau / 24) * 2.46f, Cos(i * Tau / 24) * 2.46f, .14f).Glow(Lamp));
        toy.Part("board", "stand", P(0, 2.8f, -.1f), board);
        // They stick out to both sides, so close that her hair is in the way.
        (float X, float Y, float Roll)[] knives = [(-.5f, .5f, 60), (.5f, .5f, -60), (-.3f, .86f, 25), (.3f, .86f, -25), (-.56f, .1f, 80),
            (.56f, .1f, -80), (-.58f, -.3f, 95), (.58f, -.3f, -95), (0, 1, 0)];
        foreach (var (x, y, roll) in knives) toy.On("board",
            TravellingLaboratory.Knife().Size(1.7f, 1.7f, 1.2f).Turn(0, -50, 0).Turn(0, 0, roll).Move(x, y, .08f));
        toy.On("stand", Lid(.56f, .12f, 28).Move(0, 1.86f, .44f).Felt("#b9aecb", .5f),
            Box(.2f, .2f, .6f, .02f).Move(0, 1.66f, .2f).Wood(Oak));
        return toy.On("stand", TravellingLaboratory.TeaTable().Size(1.1f).Move(-1, 1.1f, .7f),
            Limb(P(-1, 1.12f, .7f), P(-1, 0, .7f), .06f, .1f, 10).Wood(Walnut));
    }

    /// <summary>The magician has thrown his last knife, and covers his eyes with his hat. 1.6 high; his "arm" waves.</summary>
    static Toy KnifeMagician() => new Toy().Part("magician", "", P(0, 0, 0), Rogues.Magician(), Lid(.3f, .08f, 20).Wood(Oak))
        .Part("arm", "magician", P(.26f, .84f, .06f), Limb(P(0, 0, 0), P(.32f, .2f, .08f), .06f, .05f, 8).Paint(Ink),
        Ball(.075f, 12).Move(.34f, .22f, .09f).Paint(Snow), TravellingLaboratory.Knife().Turn(90).Move(.36f, .24f, .1f));

    /// <summary>The professor draws how somebody trembles, on an easel beside him. 2.2 wide and 2.1 high, on the ground.</summary>
    static Toy TrembleEasel()
    {
        var s = Box(1.1f, 1.1f, .05f, .02f).Move(.62f, 1.3f, .1f).Paint(Snow)
            .Add(Box(1.2f, .07f, .12f, .02f).Move(.62f, .72f, .12f).Wood(Oak),
            Limb(P(.3f, 1.9f, .04f), P(.05f, 0, .2f), .035f, .035f, 8).Wood(Oak),
            Limb(P(.94f, 1.9f, .04f), P(1.2f, 0, .2f), .035f, .035f, 8).Wood(Oak));
        s.Add(Tube(.022f, .022f, 6, 1,
            [.. Enumerable.Range(0, 41).Select(i => i / 40f).Select(t =>
            P(.18f + t * .88f, 1.3f + Sin(t * 46) * .3f
            * (1 - t * .92f), .14f))]).Paint(Coral), Limb(P(.16f, .86f, .135f), P(1.08f, .86f, .135f), .012f, .012f, 5).Paint(Ink));
        var toy = new Toy().Part("easel", "", P(0, 0, 0), s);
        return TravellingLaboratory.AddProfessor(toy, "easel", P(-.5f, 0, 0), 1, P(-.14f, -.34f, .2f), P(.5f, .36f, .24f));
    }
}
