using static System.MathF;
using static Models.HouseForSale;

namespace Models;

/// <summary>Levels 367 to 369, in the hall: great-uncle's wheel, washing day, and a ghost who is vain about his hem.</summary>
public sealed class CorridorNights : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("uncle-wheel", Kind.Thing, Uncle) { Finest = .5f },
        new("night-corridor", Kind.Thing, static () => Corridor()) { Finest = .5f },
        new("ghost-washing", Kind.Thing, Washing) { Finest = .5f },
        new("walking-sheet", Kind.Thing, WalkingSheet) { Finest = .5f },
        new("vain-ghost", Kind.Thing, Vain) { Finest = .5f },
    ];

    // ---------------------------------------------------------------- 367: the penny-farthing

    const float Tall = 1.22f;

    /// <summary>Great-uncle's ghost on a wheel as high as a door, with rings "1" to "6" between its spokes. It rides away and back, and stands
    /// on the ground where it is nearest.</summary>
    static Toy Uncle()
    {
        var wheel = Ringlet(Tall, .045f, 56, 8).Paint(Ink).Add(Ringlet(Tall - .05f, .02f, 50, 6).Metal(Brass),
            Disc(.12f, .2f, .02f, 22).Metal(Brass));
        for (int i = 0; i < 12; i++) wheel.Add(Box(.014f, Tall, .014f, .003f).Move(0, Tall / 2, 0).Turn(0, 0, i * 30).Metal(Tin));
        var toy = new Toy().Part("uncle", "", P(0, 0, 0)).Part("wheel", "uncle", P(0, Tall + .05f, 0), wheel);
        for (int i = 0; i < 6; i++) toy.Part($"{i + 1}", "wheel", P(.84f * Sin(i * Tau / 6), .84f * Cos(i * Tau / 6), .08f));
        var little = Ringlet(.3f, .035f, 30, 6).Paint(Ink);
        for (int i = 0; i < 6; i++) little.Add(Box(.014f, .3f, .014f, .003f).Move(0, .15f, 0).Turn(0, 0, i * 60).Metal(Tin));
        toy.Part("little", "uncle", P(-1.72f, .33f, 0), little);
        toy.On("uncle", Tube(.045f, .04f, 10, 1, P(0, Tall + .05f, -.1f), P(.04f, 2.56f, -.1f), P(-.3f, 2.62f, -.08f),
            P(-1.05f, 2.1f, -.06f),
            P(-1.56f, 1.2f, -.06f), P(-1.72f, .33f, -.06f)).Paint("#a84e52"),
            Limb(P(.1f, 2.74f, -.36f), P(.1f, 2.74f, .36f), .03f, .03f, 8).Metal(Brass),
            Egg(.24f, .06f, .15f, 18).Move(-.3f, 2.68f, 0).Paint(Walnut));
        var body = Sheet(.96f, 1.16f, 7, 36)
            .Add(Tube(.09f, .06f, 10, 1, P(.2f, .6f, .2f), P(.36f, .4f, .3f), P(.42f, .14f, .32f)).Felt(Cloth,
            .5f), Holes(.13f, .085f).Move(.04f, .88f, .24f),
            Tube(.07f, .012f, 10, 1, P(.04f, .7f, .32f), P(.2f, .67f, .31f), P(.36f, .72f, .26f),
                P(.45f, .84f, .22f)).Add(Tube(.07f, .012f, 10, 1, P(.04f, .7f, .32f), P(-.12f, .67f, .31f), P(-.28f, .72f, .26f),
                P(-.37f, .84f, .22f))).Felt("#8b7f86", .6f),
            Lathe(26, .02f, (0, 0), (.3f, 0), (.3f, .03f), (.19f, .04f), (.21f, .3f), (0, .31f)).Turn(0, 0, -8).Move(.02f, 1.08f, 0)
            .Felt(Ink,
                .4f), Band(.2f, .225f, .05f, .11f).Turn(0, 0, -8).Move(.02f, 1.08f, 0).Felt("#b4566a", .4f));
        return toy.Part("body", "uncle", P(-.3f, 2.6f, 0), body).Part("lamp", "uncle", P(.9f, 2.75f, .1f));
    }

    /// <summary>A carpet that leads away, and three frames over it, 26 wide and 24 high. It stands on the ground.</summary>
    static Solid Corridor()
    {
        var s = Box(2.7f, .03f, 8.4f, .01f).Move(0, .015f, -2.6f).Felt("#8c4a5c",
            .6f).Add(Box(.1f, .035f, 8.4f, .01f).Move(1.2f, .018f, -2.6f).Mirror().Felt("#d9b25f", .6f));
        for (int i = 0; i < 9; i++) s.Add(Lid(.34f, .008f, 4).Turn(45).Size(1.3f, 1, 1).Move(0, .038f, 1 - i * .9f).Felt("#d9b25f", .6f));
        foreach (float z in new[] { -.6f, -3.4f, -6.2f })
            s.Add(Box(.2f, 4.5f, .24f, .03f).Move(2.5f, 2.25f, z).Mirror().Paint(Paper),
                Box(5.3f, .24f, .3f, .04f).Move(0, 4.6f, z).Paint(Beam),
                Box(.34f, .2f, .34f, .04f).Move(2.5f, .1f, z).Mirror().Paint(Beam));
        return s;
    }

    // ---------------------------------------------------------------- 368: washing day

    /// <summary>A rope, 28 wide, with three sad sheets on it and trays "1" and "2" between them. All of it runs along on its "line". It stands
    /// on the ground.</summary>
    static Toy Washing()
    {
        const float rope = 2;
        var toy = new Toy().Part("yard", "", P(0, 0, 0), Limb(P(2.75f, 0, 0), P(2.75f, rope + .2f, 0), .06f, .05f, 10).Mirror().Wood(Oak),
            Disc(.14f, .08f, .02f, 24).Move(2.75f, rope, .06f).Mirror().Metal(Brass),
            Limb(P(-2.75f, rope + .13f, .06f), P(2.75f, rope + .13f, .06f), .014f, .014f, 6).Paint(Cream));
        toy.Part("line", "yard", P(0, rope, .06f));
        foreach (var (i, x) in new[] { -1.62f, 0, 1.62f }.Index())
            toy.Part($"sheet{i + 1}", "line", P(x, .1f, 0), Hung(1.04f, 1.38f));
        foreach (int side in new[] { -1, 1 })
            toy.Part(side < 0 ? "1" : "2", "line", P(side * .81f, -.95f, -.16f), Box(.66f, .04f, .3f, .012f).Move(0, -.02f, 0).Wood(Oak),
                Limb(P(.31f, 0, 0), P(.2f, 1.06f, .1f), .01f, .01f, 6).Mirror().Paint(Cream));
        return toy;
    }

    /// <summary>A sheet on two pegs, with a sad look.</summary>
    static Solid Hung(float width, float height)
    {
        var cloth = new Solid();
        const int folds = 6;
        for (int i = 0; i < folds; i++) cloth.Add(Box(width / folds + .012f, height + .05f * (i % 2), .04f,
            .018f).Move((i + .5f - folds / 2f) * width / folds, -height / 2, i % 2 * .018f));
        return cloth.Felt(Cloth, .5f).Add(Box(width, .1f, .02f, .004f).Move(0, -height + .2f, .036f).Felt("#9fb3d9", .5f),
            Holes(.2f, .1f).Move(0, -.56f, .04f), Tube(.022f, .022f, 6, 1, P(-.16f, -.93f, .05f), P(0, -.84f, .05f),
            P(.16f, -.93f, .05f)).Paint(Ink),
            Tube(.016f, .016f, 6, 1, P(-.34f, -.36f, .05f), P(-.14f, -.29f, .05f)).Mirror().Paint(Ink),
                Box(.05f, .17f, .08f, .012f).Move(width * .4f, .02f, 0).Mirror().Wood("#d9a765"));
    }

    /// <summary>One who has had enough, and leaves on three pairs of feet. He stands on the ground, and carries a tray, "1".</summary>
    static Toy WalkingSheet()
    {
        var toy = new Toy().Part("sheet", "", P(0, 0, 0), Sheet(1.7f, 1.9f, 9, 44).Move(0, .3f, 0), Holes(.2f, .12f).Move(0, 1.6f, .42f),
            Tube(.024f, .024f, 6, 1, P(-.16f, 1.3f, .5f), P(0, 1.24f, .52f), P(.16f, 1.3f, .5f)).Paint(Ink),
            Lid(.42f, .04f, 24).Move(0, 2.24f, 0).Wood(Oak));
        for (int i = 0; i < 6; i++)
            toy.Part($"foot{i + 1}", "sheet", P((i - 2.5f) * .24f, .4f, i % 2 * .16f),
                Limb(P(0, 0, 0), P(0, -.32f, 0), .05f, .045f, 8).Felt("#8fae7a", .4f),
                Egg(.09f, .055f, .15f, 14).Move(0, -.35f, .06f).Paint(i / 2 == 0 ? "#b4566a" : i / 2 == 1 ? "#4b5f8c" : "#c08a45"));
        return toy.Part("1", "sheet", P(0, 2.24f, 0));
    }

    // ---------------------------------------------------------------- 369: the hem

    /// <summary>
    /// A ghost up to the roof, 26 wide with his arms, who lifts his "hem" off "1" to "4". His eyes are wheels with "5" to "8" and "9" to "11",
    /// and "12" to "14" stand on his arms. He stands on
    /// the ground.
    /// </summary>
    static Toy Vain()
    {
        const float hem = 1.12f;
        var body = Lathe(52, .02f, (0, hem), (1.62f, hem - .04f), (1.55f, 1.7f), (1.46f, 2.5f), (1.32f, 3.3f), (1.08f, 4), (.68f, 4.5f),
            (.3f, 4.7f), (0, 4.74f)).Bend(static p =>
        {
            float low = Math.Clamp((3.4f - p.Y) / 3.4f, 0, 1), wide = 1 + .05f * low * Cos(Atan2(p.X, p.Z) * 11);
            return P(p.X * wide, p.Y, p.Z * wide * .42f);
        }).Felt(Cloth, .5f);
        body.Add(Tube(.3f, .15f, 16, 1, P(1.2f, 2.3f, .1f), P(1.7f, 2.2f, .2f), P(2.2f, 2.16f, .24f), P(2.55f, 2.26f, .24f)).Mirror()
            .Felt(Cloth,
            .5f), Egg(.3f, .13f, .05f, 24).Move(0, 2.62f, .6f).Paint(Ink), Egg(.2f, .06f, .04f, 16).Move(0, 2.57f,
            .63f).Felt("#d9707c", .5f),
            Egg(.16f, .09f, .05f, 16).Move(.98f, 2.86f, .48f).Mirror().Felt("#e9b9bd", .5f));
        // a bow, for he is vain
        body.Add(Cut([new(.04f, 0), new(.44f, .2f), new(.4f, -.2f)], .1f, .03f, .04f).Mirror().Add(Ball(.1f, 16)).Move(0, 2.22f,
            .68f).Felt("#b4566a", .5f));
        var toy = new Toy().Part("ghost", "", P(0, 0, 0), body);
        foreach (int side in new[] { -1, 1 })
        {
            string eye = side < 0 ? "eye1" : "eye2";
            toy.On("ghost", Disc(.64f, .08f, .02f, 44).Move(side * .72f, 3.52f, .5f).Paint(Ink));
            toy.Part(eye, "ghost", P(side * .72f, 3.52f, .6f), Ringlet(.52f, .03f, 44, 6).Metal(Brass),
                Disc(.13f, .08f, .02f, 22).Paint(Snow));
            int count = side < 0 ? 4 : 3, first = side < 0 ? 5 : 9;
            for (int i = 0; i < count; i++)
            {
                toy.On(eye, Box(.03f, .52f, .02f, .005f).Move(0, .26f, 0).Turn(0, 0, -i * 360f / count).Metal(Brass));
                toy.Part($"{first + i}", eye, P(.46f * Sin(i * Tau / count), .46f * Cos(i * Tau / count), .06f));
            }
        }
        // it gathers upwards when it is lifted
        var skirt = Lathe(52, .01f, (0, -hem), (1.78f, -hem), (1.7f, -.4f), (1.63f, .02f), (0, .02f)).Bend(static p =>
        {
            float wide = 1 + (.05f - .03f * p.Y) * Cos(Atan2(p.X, p.Z) * 11);
            return P(p.X * wide, p.Y, p.Z * wide * .44f);
        }).Felt(Cloth, .5f);
        toy.Part("hem", "ghost", P(0, hem, 0),
            skirt.Add(Band(1.74f, 1.85f, -hem + .02f, -hem + .12f).Size(1.01f, 1, .46f).Felt("#9fb3d9", .5f)));
        for (int i = 0; i < 4; i++) toy.Part($"{i + 1}", "ghost", P((i - 1.5f) * .74f, .02f, .3f));
        return toy.Part("12", "ghost", P(-1.72f, 2.46f, .22f)).Part("13", "ghost", P(-2.25f, 2.34f, .24f)).Part("14", "ghost",
            P(2, 2.36f, .24f)).Part("seat", "ghost", P(0, 0, 1.4f));
    }
}
