using static System.MathF;

namespace Models;

/// <summary>Levels 277 to 279: vain mirrors, spectacles for a lamp, and who comes when it is tried out.</summary>
public sealed class WarehouseTrials : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("vain-mirrors", Kind.Hanging, VainMirrors) { Finest = .5f, Look = Look.Warehouse },
        new("round-reflection", Kind.Hanging, RoundReflection) { Finest = .5f },
        new("balloon-legs", Kind.Hanging, BalloonLegs) { Finest = .5f },
        new("mirror-sign", Kind.Thing, () => Placards.Held(1, (Placards.Vase("#cc3a2b").Put(Placards.Sight(), 0, 0, 1.15f), .9f),
            (Placards.Arrow(), .7f), (StepsOut(), 1.05f))) { Finest = .56f },
        new("pig-reflection", Kind.Thing, PigReflection) { Finest = .5f },
        new("mirror-wheels", Kind.Hanging, MirrorWheels) { Finest = .5f },
        new("lamp-spectacles", Kind.Hanging, LampSpectacles) { Finest = .5f, Look = Look.Warehouse },
        new("trial-lamp", Kind.Hanging, TrialLamp) { Finest = .38f, Look = Look.Warehouse },
    ];

    // ---------------------------------------------------------------- 277: vain mirrors

    /// <summary>Where each mirror stands: two rows of three.</summary>
    static readonly Vector2[] mirrors = [new(-1.64f, 0), new(0, 0), new(1.64f, 0), new(-1.64f, 1.66f), new(0, 1.66f), new(1.64f, 1.66f)];

    /// <summary>
    /// Six mirrors, 8.2 apart and 8.3 above each other, and a board at both sides of each, 2.9 from its middle. The first and the last are misted over, and before the second one
    /// lie the pieces of a vase. They are placed by the lower boards, and "seat" is a cushion before them.
    /// </summary>
    static Toy VainMirrors()
    {
        const string frame = "#c9973f";
        var toy = new Toy().Part("mirrors", "", P(0, 0, 0));
        foreach (int x in new[] { -1, 1 }) toy.On("mirrors", Limb(P(x * 2.52f, 3, -.5f), P(x * 2.52f, -4, -.5f), .06f, .07f, 10).Wood(Oak),
            Limb(P(x * .82f, 3, -.5f), P(x * .82f, -4, -.5f), .05f, .06f, 10).Wood(Oak));
        foreach (float y in new[] { 0, 1.66f }) toy.On("mirrors", Box(5.2f, .08f, .6f, .02f).Move(0, y - .04f, -.08f).Wood(Plank),
            Box(5.24f, .12f, .04f, .015f).Move(0, y - .06f, .23f).Paint(Pale));
        for (int i = 0; i < 6; i++)
        {
            var (x, y) = (mirrors[i].X, mirrors[i].Y);
            // as crooked as a jelly
            Vector2[] line = [.. Enumerable.Range(0, 40).Select(static k => k * Tau / 40)
                .Select(a => new Vector2((.46f + .03f * Sin(3 * a + i)) * Cos(a), .68f + .64f * Sin(a)))];
            bool isMisted = i is 0 or 5;
            toy.On("mirrors", Cut(line, .1f, .03f).Metal(frame, .35f)
                .Add(Cut([.. line.Select(static p => new Vector2(p.X * .84f, .68f + (p.Y - .68f) * .88f))], .03f, .01f).Move(0, 0, .045f)
                .Paint(isMisted ? "#dfe3e0" : "#8fd0e6"), Ball(.07f, 14).Move(0, 1.35f, 0).Metal(Brass)).Move(x, y, -.12f));
        }
        foreach (var (x, turn) in new[] { (-.16f, 20), (-.04f, 110), (.09f, 200), (.19f, 320) })
            toy.On("mirrors", Cut([new(-.08f, -.06f), new(.09f, -.03f), new(0, .09f)], .03f, .006f).Paint("#cc3a2b")
                .Turn(0, -60, turn).Move(x - .58f, .05f, .14f));
        return toy.On("mirrors", Lathe(26, .07f, (0, -.98f), (.4f, -.98f), (.44f, -.78f),
            (.36f, -.56f), (0, -.56f)).Move(0, 0, 1.3f).Felt("#a58bb0", .6f), Ringlet(.42f, .025f, 30, 6).Turn(0, 90).Move(0, -.78f,
            1.3f).Felt(Cream, .5f)).Part("seat", "mirrors", P(0, -.56f, 1.34f));
    }

    /// <summary>A vase, as a mirror sees it: a balloon. It is placed by its middle.</summary>
    static Toy RoundReflection() => Egg(.25f, .3f, .03f, 36).Add(Cut([new(-.06f, -.36f), new(.06f, -.36f), new(0, -.27f)], .04f, .008f))
        .Gloss("#cc3a2b", .2f).Add(Egg(.05f, .09f, .02f, 12).Turn(0, 0, -30).Move(-.12f, .13f, .025f).Paint("#f8dcd5"),
        Placards.Line(.014f, Ink, (0, -.36f), (.04f, -.46f), (-.02f, -.56f)));

    /// <summary>Legs for a balloon that steps out of its frame, placed by its knot.</summary>
    static Toy BalloonLegs()
    {
        var legs = Limb(P(-.05f, 0, 0), P(-.3f, -.2f, .04f), .035f, .03f, 10)
            .Add(Limb(P(-.3f, -.2f, .04f), P(-.42f, -.52f, .06f), .03f, .03f, 10),
            Limb(P(.05f, 0, 0), P(.12f, -.6f, .02f), .035f, .03f, 10)).Paint("#3b2d2a");
        foreach (var (x, y) in new[] { (-.5f, -.55f), (.19f, -.64f) }) legs.Add(Egg(.15f, .075f, .1f, 16).Move(x, y, .06f)
            .Gloss("#2f6fb0", .3f));
        return legs;
    }

    /// <summary>The same on a board.</summary>
    static Solid StepsOut() => Ringlet(.33f, .05f, 40, 8).Size(.8f, 1.3f, .5f).Move(.14f, 0, 0).Paint("#c9973f")
        .Put(Egg(.19f, .23f, .05f, 30).Paint("#cc3a2b")
        .Add(Placards.Line(.035f, Ink, (-.06f, -.22f), (-.22f, -.3f), (-.28f, -.44f), (-.36f, -.44f)),
        Placards.Line(.035f, Ink, (.05f, -.22f), (.07f, -.46f), (0, -.46f))), -.12f, .06f);

    /// <summary>What a mirror makes of the pig: long legs, and no doubt.</summary>
    static Toy PigReflection() => Egg(.34f, .25f, .05f, 30).Move(0, .5f, 0).Gloss("#c9b3cd", .3f)
        .Add(Egg(.12f, .12f, .05f, 18).Move(.33f, .54f, 0).Gloss("#b79fbe", .3f),
        Egg(.04f, .09f, .03f, 10).Turn(0, 0, 20).Move(.14f, .76f, 0).Gloss("#b79fbe", .3f), Ball(.022f, 8).Move(.22f, .6f, .05f).Paint(Ink),
        Disc(.11f, .04f, .01f, 20).Move(.16f, .12f, 0).Mirror().Paint("#a892ad"),
        Limb(P(.16f, .3f, 0), P(.16f, .14f, 0), .03f, .03f, 6).Mirror().Paint("#a892ad"));

    /// <summary>Two hoops on ropes, as "two-wheels".</summary>
    static Toy MirrorWheels()
    {
        const float r = .52f, half = r * Wheels.Crossing / 2;
        var ropes = Limb(P(half, 0, -.2f), P(half, 5, -.2f), .014f, .014f, 6).Mirror().Felt(Cream);
        return Wheels.Pair(new Toy().Part("wheels", "", P(0, 0, 0), ropes), "wheels", P(0, 0, 0), r, Wheels.Crossing, 4,
            Wheels.Thin(r, "#a58bb0", "#d8cfe0", 6), Wheels.Thin(r, "#8fae9d", "#d8cfe0", 6));
    }

    // ---------------------------------------------------------------- 278: green means go

    /// <summary>
    /// The lamp behind a yellow glass and a blue one, which turn against each other, with "1" to "4" and "5" to "8" on their rims and "9" on the bridge. Where they overlap it is
    /// green. Its "pupils" and "brows" move. It is placed by its nose.
    /// </summary>
    static Toy LampSpectacles()
    {
        const float r = .92f, half = r * Wheels.Crossing / 2;
        const string frame = "#4a2238";
        var lamp = Ball(1.66f, 60).Gloss("#f3ecd0", .16f).Move(0, .02f, -1.86f).Add(LampOnTheWay.Socket(1.3f).Move(0, -.4f, -1.7f));
        var pupils = new Solid();
        var brows = new Solid();
        foreach (int x in new[] { -1, 1 })
        {
            lamp.Add(Egg(.27f, .34f, .08f, 28).Move(x * .7f, .04f, -.28f).Paint(Snow),
                // the arms of its spectacles, and the ears that they lie on
                Tube(.1f, .1f, 12, 1, P(x * (half + r - .02f), .24f, -.02f), P(x * 1.82f, .3f, -.1f), P(x * 1.96f, .3f, -.6f),
                P(x * 1.9f, .24f, -1.7f)).Gloss(frame, .3f),
                Egg(.26f, .4f, .2f, 22).Turn(0, 0, x * -14).Move(x * 1.84f, -.06f, -1.5f).Paint("#eda596"));
            pupils.Add(Egg(.14f, .19f, .05f, 20).Move(x * .7f, 0, 0).Paint(Ink), Ball(.05f, 10).Move(x * .7f + .05f, .08f, .05f).Paint(Snow));
            brows.Add(Tube(.06f, .045f, 8, 1, P(x * .5f, 0, 0), P(x * .74f, .07f, -.03f), P(x * .98f, -.04f, -.1f)).Paint("#6b4a30"));
        }
        lamp.Add(Tube(.06f, .06f, 10, 1, P(-.4f, -1.1f, -.52f), P(-.2f, -1.23f, -.5f), P(0, -1.27f, -.48f), P(.2f, -1.23f, -.5f),
            P(.4f, -1.1f, -.52f)).Paint(Ink),
            Tube(.11f, .11f, 12, 1, P(-.5f, .84f, -.02f), P(-.24f, 1, .02f), P(0, 1.05f, .04f), P(.24f, 1, .02f),
            P(.5f, .84f, -.02f)).Gloss(frame, .3f),
            Limb(P(0, -2.2f, -1.5f), P(0, -5, -1.5f), .34f, .4f, 20).Wood(Oak));
        var toy = new Toy().Part("lamp", "", P(0, 0, 0), lamp).Part("pupils", "lamp", P(0, 0, -.2f), pupils)
            .Part("brows", "lamp", P(0, .52f, -.24f), brows);
        // two arcs make the field on its nose
        Vector2[] field = [.. Enumerable.Range(0, 15).Select(static i => (i - 7) * 45f / 7 * Angles.Degree).Select(static a =>
            new Vector2(r * Cos(a) - half, r * Sin(a))), .. Enumerable.Range(1, 13).Select(static i =>
            (i - 7) * 45f / 7 * Angles.Degree).Select(static a => new Vector2(half - r * Cos(a), -r * Sin(a)))];
        toy.On("lamp", Cut([.. field.Select(static p => p * .9f)], .03f, .008f).Move(0, 0, .18f).Gloss("#3fae3c", .2f));
        foreach (int y in new[] { -1, 1 }) toy.On("lamp",
            Cut([new(-.09f, .1f), new(.09f, .1f), new(0, .27f)], .05f, .01f, .015f).Size(1, y, 1).Move(0, 0, .19f).Paint(Cream));
        Wheels.Pair(toy, "lamp", P(0, 0, 0), r, Wheels.Crossing, 4, Lens("#ffc21f"), Lens("#2f86ff"));
        // cushions in an arc, and the case on the last one
        foreach (float x in new[] { -2.02f, -1.56f, -1.1f, -.64f, .64f, 1.1f, 1.56f, 2.02f })
        {
            float y = .225f * x * x - 2.08f;
            toy.On("lamp", Lathe(22, .04f, (0, -.14f), (.17f, -.14f), (.2f, -.07f), (.17f, 0), (0, 0)).Move(x, y, .8f).Felt(x > 2
                ? "#8b7fa6" : "#a9b7c6", .6f), Limb(P(x, y - .12f, .8f), P(x, -5, .8f), .035f, .045f, 8).Wood(Oak));
        }
        toy.On("lamp", Egg(.2f, .09f, .11f, 22).Move(2.02f, -1.08f, .8f).Felt("#7a5b6e", .6f),
            Ball(.025f, 10).Move(2.02f, -1.08f, .915f).Metal(Brass));
        return toy.Part("9", "lamp", P(0, 1.22f, .1f));

        static Solid Lens(string glass)
        {
            var lens = Ringlet(r, .075f, 60, 10).Gloss(frame, .3f).Add(Disc(r - .02f, .02f, .004f, 60).Paint(glass, Surface.Glass, .1f));
            for (int i = 0; i < 8; i++) lens.Add(Ball(.035f, 10).Move(0, r, .045f).Turn(0, 0, 22.5f + i * 45).Metal(Brass));
            return lens;
        }
    }

    // ---------------------------------------------------------------- 279: the lamp is tried out

    /// <summary>
    /// The lamp on a stand with a switch. A clip shows "light" while it burns, and "off" while it doesn't. It is placed by the middle of its glass.
    /// </summary>
    static Toy TrialLamp()
    {
        const float r = .86f;
        var stand = Lathe(34, .04f, (0, -2.62f), (1.1f, -2.62f), (1, -2.42f), (.5f, -2.3f), (.42f, -1.44f), (0, -1.44f)).Paint("#7f97a3")
            .Add(Ringlet(.5f, .05f, 36, 8).Turn(0, 90).Move(0, -2.26f, 0).Metal(Brass), LampOnTheWay.Socket(r),
            Limb(P(0, -2.6f, 0), P(0, -6, 0), .5f, .5f, 20).Wood(Oak), Lid(1.3f, .1f, 36).Move(0, -2.6f, 0).Wood(Plank),
            Box(.34f, .44f, .12f, .03f).Move(0, -1.92f, .44f).Paint(Cream), Tube(.03f, .03f, 8, 1, P(.4f, -2.3f, .2f), P(.9f, -2.5f, .6f),
            P(1.2f, -2.55f, .3f), P(1.3f, -3.4f, .2f), P(1.2f, -5, .2f)).Gloss("#4a4f63", .4f));
        var light = Ball(r * 1.005f, 56).Glow("#fff0b8");
        for (int i = 0; i < 18; i++) light.Add(Egg(.035f, i % 2 == 0 ? .2f : .12f, .02f, 10).Move(0, r * 1.42f, -.1f).Turn(0, 0, i * 20)
            .Glow("#ffdc84"));
        return new Toy().Part("stand", "", P(0, 0, 0), stand).Part("light", "stand", P(0, 0, 0), light)
            .Part("off", "stand", P(0, 0, 0), Ball(r, 56).Gloss("#a9bcc4", .12f),
            Egg(.05f, .2f, .02f, 12).Turn(0, 0, -34).Move(-.46f, .42f, .6f).Paint("#d5e2e6"))
            .Part("face", "stand", P(0, 0, 0), LampOnTheWay.ShyFace(r * 1.01f))
            .Part("switch", "stand", P(0, -1.92f, .52f), Limb(P(0, 0, 0), P(0, .12f, .12f), .035f, .045f, 10).Gloss("#c96a58", .3f));
    }
}
