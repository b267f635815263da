using static System.MathF;

namespace Models;

/// <summary>Levels 441 to 444: a lobster's workshop beside the track, a bicycle for seven, sacks that hop, and a toad with
/// spectacles.</summary>
public sealed class MeadowRace : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("lobster-pit", Kind.Thing, Pit) { Finest = .55f },
        new("seven-bicycle", Kind.Thing, Bicycle) { Finest = .55f },
        new("race-lane", Kind.Thing, Lane) { Finest = .55f },
        new("hop-sack", Kind.Thing, static () => Sack(false)) { Finest = .6f },
        new("proud-sack", Kind.Thing, static () => Sack(true)) { Finest = .6f },
        new("race-toad", Kind.Thing, Toad) { Finest = .55f },
        new("race-stand", Kind.Thing, Stand) { Finest = .5f },
        new("duck-goggles", Kind.Hanging, Goggles) { Finest = .7f },
        new("cyclist-cap", Kind.Thing, static () => Cap()) { Finest = .6f },
        new("cyclist-knees", Kind.Thing, static () => Knees()) { Finest = .6f },
        new("cyclist-asleep", Kind.Thing, static () => Sleeper()) { Finest = .6f },
    ];

    const string Mint = GreatHouseholdRace.Mint, Linen = GreatHouseholdRace.Linen,
        Clay = GreatHouseholdRace.Clay,
        Mauve = GreatHouseholdRace.Mauve, Slate = GreatHouseholdRace.Slate, Straw = GreatHouseholdRace.Straw;

    // ---------------------------------------------------------------- 441: the lobster

    /// <summary>Two lanes, 6.4 long and .9 and 1.9 high, for ducks on "1" to "9", and a lobster with a "jack" behind them.</summary>
    static Toy Pit()
    {
        var toy = new Toy().Part("pit", "", P(0, 0, 0), Track(6.4f).Move(0, .9f, .3f), Track(6.4f).Move(0, Pitlane, 0),
            Box(.14f, 1.7f, .14f, .02f).Move(1.3f, .75f, -.1f).Mirror().Wood(Oak));
        for (int i = 1; i <= 9; i++) toy.Part($"{i}", "pit", i < 6 ? P(0, 1.98f, .04f) : P(0, .98f, .34f), i < 6 ? Soapbox(i) : Wagon(i));
        // Whoever limps has lost his front wheels, and his axle strikes sparks.
        for (int i = 1; i < 6; i++) toy.Part($"front{i}", $"{i}", P(.36f, -.11f, 0), Tyre().Move(0, 0, .17f), Tyre().Move(0, 0, -.17f))
            .Part($"sparks{i}", $"{i}", P(.4f, -.16f, 0), Sparks());
        toy.Part("square", "3", P(0, 0, 0), Box(.28f, .28f, .08f, .015f).Move(0, -.11f, .2f).Add(Box(.28f, .28f, .08f, .015f).Move(0,
            -.11f, -.2f)).Move(-.36f, 0, 0).Wood(Walnut));
        toy.Part("jack", "pit", P(0, 1.9f, .04f), Box(.5f, .05f, .3f, .015f).Move(0, -.06f, 0).Metal(Steel),
            Limb(P(0, -.1f, 0), P(0, -.9f, 0), .07f, .07f, 12).Metal(Tin),
            Limb(P(0, -.5f, 0), P(0, -1.2f, 0), .1f, .1f, 12).Gloss(Slate, .4f));
        return Lobster(toy);
    }

    /// <summary>A race track with a kerb of two colours, placed by its top.</summary>
    internal static Solid Track(float length)
    {
        var s = Box(length, .06f, .4f, .015f).Move(0, -.03f, 0).Felt("#8c8f96", .6f);
        int blocks = (int)(length / .32f);
        for (int i = 0; i < blocks; i++)
            s.Add(Box(.318f, .1f, .06f, .015f).Move((i - (blocks - 1) / 2f) * .32f, -.04f, .22f).Paint(i % 2 == 0 ? Cream : Mint));
        return s;
    }

    /// <summary>How high the upper lane is.</summary>
    const float Pitlane = 1.7f;

    /// <summary>A soapbox car, 1.1 long, that looks to the right and is the same from behind. Its front wheels are parts of their
    /// own.</summary>
    static Solid Soapbox(int number)
    {
        var s = Box(.94f, .13f, .26f, .05f).Move(-.04f, -.07f, 0).Add(Egg(.2f, .085f, .13f, 20).Move(.42f, -.06f, 0),
            Box(.07f, .26f, .26f, .03f).Turn(0, 0, 12).Move(-.42f, .08f, 0)).Gloss("#e2574c", .3f)
            .Add(Limb(P(.36f, -.11f, -.24f), P(.36f, -.11f, .24f), .035f, .035f, 10).Metal(Steel),
            Tyre().Move(-.36f, -.11f, .17f), Tyre().Move(-.36f, -.11f, -.17f));
        foreach (int side in new[] { 0, 1 }) s.Add(GreatHouseholdRace.Number(number).Size(.5f).Move(0, -.07f, .14f).Turn(side * 180));
        return s;
    }

    static Solid Tyre() => Disc(.17f, .08f, .025f, 24).Gloss("#3d4656", .5f).Add(Disc(.1f, .1f, .01f, 6).Metal(Brass));

    static Solid Sparks()
    {
        var s = new Solid();
        for (int i = 0; i < 7; i++)
        {
            float a = (8 + i * 23) * Angles.Degree, far = i % 2 == 0 ? .46f : .3f;
            s.Add(Limb(P(-.08f * Cos(a), .08f * Sin(a), .24f), P(-far * Cos(a), far * Sin(a), .26f), .03f, .006f, 6));
        }
        return s.Add(Star(.13f, .04f).Move(0, 0, -.26f), Star(.13f, .04f).Move(0, 0, .26f)).Glow("#ffd24a");
    }

    /// <summary>A roller skate for a duck, .4 long, placed by its board.</summary>
    static Solid Wagon(int number) => Skate().Add(GreatHouseholdRace.Number(number).Size(.26f).Move(0, 0, .13f));

    static Solid Skate()
    {
        var s = Box(.42f, .04f, .22f, .012f).Wood(Oak);
        foreach (float x in new[] { -.13f, .13f }) s.Add(Disc(.05f, .05f, .01f, 14).Move(x, -.045f, .12f).Paint(Slate));
        return s;
    }

    /// <summary>A lobster in dungarees, who looks over the upper lane with a spanner in each claw.</summary>
    static Toy Lobster(Toy toy)
    {
        const string shell = "#c97862", pale = "#e0a08a";
        var body = Trunk(.4f, (0, .5f, .3f), (.7f, .62f, .38f), (1.3f, .5f, .32f)).Gloss(shell, .4f)
            .Add(Trunk(.5f, (-.05f, .54f, .34f), (.62f, .66f, .42f), (.72f, .64f, .4f)).Felt(Slate, .5f),
            Box(.1f, .62f, .04f, .01f).Turn(0, 0, 9).Move(.33f, .98f, .35f).Mirror().Felt(Slate, .5f), Ball(.05f, 10).Move(.36f, .72f,
                .42f).Mirror().Metal(Brass),
            Box(.36f, .26f, .04f, .02f).Move(0, .44f, .42f).Felt("#6e7f98", .5f));
        toy.Part("lobster", "pit", P(0, 2.02f, -.62f), body);
        var head = Egg(.54f, .44f, .4f, 30).Gloss(shell, .4f).Add(Egg(.36f, .2f, .2f, 22).Move(0, -.16f, .26f).Gloss(pale, .4f),
            Smile(.2f, .12f, .02f).Move(0, -.06f, .46f), Egg(.09f, .06f, .03f, 12).Move(.34f, -.06f, .34f).Mirror().Paint(Cheek),
            Limb(P(.2f, .3f, .1f), P(.26f, .52f, .14f), .06f, .05f, 10).Mirror().Gloss(shell, .4f), Eyes(.27f, .17f).Move(0, .62f, .14f),
            Tube(.02f, .01f, 6, 1, P(.1f, .4f, .1f), P(.4f, .96f, 0), P(.9f, 1.05f, 0)).Mirror().Gloss(pale, .4f));
        toy.Part("lobster-head", "lobster", P(0, 1.55f, .1f), head);
        foreach (int x in new[] { -1, 1 })
            toy.Part(x < 0 ? "claw1" : "claw2", "lobster", P(x * .52f, 1.1f, .1f), Claw(shell, pale, x < 0).Size(x, 1, 1));
        return toy;
    }

    static Solid Claw(string shell, string pale, bool hasSpanner) => Tube(.13f, .11f, 14, .8f, P(0, 0, 0), P(.46f, -.06f, .1f), P(.8f, .3f,
        .14f))
        .Gloss(shell, .4f)
        .Add(Egg(.24f, .36f, .14f, 24).Turn(0, 0, -10).Move(.92f, .62f, .16f).Gloss(shell, .4f), Egg(.13f, .26f, .1f, 18).Turn(0, 0,
            28).Move(.66f, .66f, .18f).Gloss(pale, .4f),
        hasSpanner ? Spanner().Turn(0, 0, -24).Move(.86f, .82f, .32f)
            : Disc(.36f, .16f, .06f, 32).Gloss("#3d4656", .5f).Add(Disc(.2f, .19f, .02f, 6).Metal(Brass), Disc(.06f, .22f, .01f, 14)
                .Metal(Steel))
            .Move(.86f, .98f, .34f));

    /// <summary>An open-ended spanner, 1 high, around its grip.</summary>
    static Solid Spanner()
    {
        Vector2[] jaw = [new(-.06f, 0), new(.06f, 0), new(.19f, .13f), new(.19f, .32f), new(.08f, .38f), new(.07f, .18f), new(-.07f, .18f),
            new(-.08f, .38f),
            new(-.19f, .32f), new(-.19f, .13f)];
        return Box(.12f, .8f, .07f, .02f).Move(0, .1f, 0).Add(Cut(jaw, .08f, .015f).Move(0, .48f, 0),
            Ringlet(.1f, .045f, 20, 8).Move(0, -.36f,
            0)).Metal(Tin, .25f);
    }

    // ---------------------------------------------------------------- 442: the bicycle

    const string Frame = "#e2574c";

    /// <summary>A bicycle for seven, 5.2 long: "1" to "7" are its saddles, and a tired lamp leads it.</summary>
    static Toy Bicycle()
    {
        var toy = new Toy().Part("bicycle", "", P(0, 0, 0), Limb(P(-2.2f, 1.02f, 0), P(2.1f, 1.02f, 0), .11f, .11f, 12).Gloss(Frame, .35f),
            Limb(P(-2.2f, 1.02f, 0), P(-2.06f, .62f, 0), .085f, .085f, 10).Gloss(Frame, .35f), Limb(P(2.1f, 1.02f, 0), P(2.06f, .62f, 0),
                .06f,
                .06f, 10).Gloss(Frame, .35f),
            Tube(.05f, .05f, 10, 1, P(-2.2f, 1, 0), P(-2.34f, 1.7f, 0), P(-2.42f, 2.2f, 0)).Gloss(Frame, .35f),
            Tube(.045f, .045f, 10, 1, P(-2.7f, 2.28f, .3f), P(-2.42f, 2.22f, .1f), P(-2.1f, 2.28f, .3f)).Metal(Tin));
        foreach (var (name, x) in new[] { ("wheel1", -2.06f), ("wheel2", 0f), ("wheel3", 2.06f) }) toy.Part(name, "bicycle", P(x, .58f, 0),
            Wheel(x == 0 ? .4f : .58f));
        for (int i = 0; i < 7; i++)
        {
            float x = -1.83f + i * .61f;
            toy.On("bicycle", Limb(P(x, 1, 0), P(x, 1.36f, 0), .035f, .035f, 8).Metal(Tin));
            toy.Part($"pedal{i + 1}", "bicycle", P(x + .14f, .92f, .14f), Ringlet(.09f, .025f, 18, 6).Metal(Steel),
                Limb(P(0, .2f, .04f), P(0, -.2f, .04f), .022f, .022f, 6).Metal(Tin),
                Box(.16f, .05f, .12f, .015f).Move(0, .21f, .08f).Paint(Slate),
                Box(.16f, .05f, .12f, .015f).Move(0, -.21f, .08f).Paint(Slate));
            toy.Part($"{i + 1}", "bicycle", P(x, 1.42f, 0), i < 6 ? Saddle() : ChildSeat());
        }
        toy.On("bicycle", GreatHouseholdRace.Number(7).Size(1.2f).Move(1.32f, .62f, .12f));
        toy.On("bicycle", Limb(P(2.5f, 1, 0), P(2.5f, 2.62f, 0), .035f, .03f, 8).Metal(Tin),
            Limb(P(-2.4f, 2.6f, 0), P(2.5f, 2.6f, 0), .018f,
            .018f, 6).Wood(Oak));
        for (int i = 0; i < 7; i++) toy.On("bicycle", Bell().Move(-1.83f + i * .61f, 2.58f, 0));
        return toy.Part("lamp", "bicycle", P(-2.44f, 2.56f, .2f), TiredLamp());
    }

    /// <summary>A bell that a hat reaches when it is highest, .2 wide and placed by its ring.</summary>
    static Solid Bell() => Lathe(18, .01f, (0, -.2f), (.12f, -.2f), (.09f, -.13f), (.07f, -.05f), (0, -.02f)).Metal(Brass, .2f)
        .Add(Ball(.03f,
        8).Move(0, -.21f, 0).Metal(Steel));

    static Solid Wheel(float radius)
    {
        var s = Ringlet(radius - .05f, .05f, 44, 8).Gloss(Slate, .5f)
            .Add(Ringlet(radius - .11f, .025f, 44, 6).Paint(Cream), Disc(.08f, .12f,
            .02f, 18).Metal(Brass));
        for (int i = 0; i < 5; i++) s.Add(Box(radius * 2 - .2f, .018f, .018f, .004f).Turn(0, 0, i * 36).Metal(Tin));
        return s;
    }

    static Solid Saddle() => Egg(.2f, .06f, .14f, 20).Gloss("#8a5f4c", .4f);

    static Solid ChildSeat() => Egg(.2f, .06f, .14f, 20).Gloss(Clay, .4f)
        .Add(Box(.06f, .5f, .3f, .03f).Move(.24f, .2f, -.04f).Gloss(Clay, .4f),
        Tube(.02f, .02f, 6, 1, P(.22f, .3f, .16f), P(-.16f, .28f, .18f), P(-.2f, .1f, .14f)).Metal(Tin));

    /// <summary>A bicycle lamp with bags below its eyes, 1 wide.</summary>
    static Solid TiredLamp() => Disc(.46f, .3f, .08f, 36).Metal(Tin, .25f).Add(Disc(.39f, .06f, .02f, 36).Move(0, 0, .15f).Glow("#ffe7b0"),
        Ringlet(.41f, .045f, 36, 8).Move(0, 0, .15f).Metal(Brass), Eyes(.16f, .11f).Move(0, .07f, .19f),
        Egg(.14f, .09f, .05f, 16).Move(.16f, .16f, .2f).Mirror().Metal(Tin),
        Tube(.014f, .014f, 6, 1, P(.07f, -.08f, .2f), P(.16f, -.12f, .2f),
            P(.25f, -.08f, .2f)).Mirror().Paint("#b89a78"),
        Tube(.018f, .018f, 6, 1, P(-.1f, -.25f, .19f), P(0, -.21f, .2f), P(.1f, -.25f, .19f)).Paint(Ink));

    /// <summary>Two lanes, 6.4 long and 1 apart, on thin posts: "1" to "4" are skates on them. It is placed by the lower one.</summary>
    static Toy Lane()
    {
        var toy = new Toy().Part("lane", "", P(0, 0, 0), Track(6.4f), Track(6.4f).Move(0, 1, -.3f),
            Limb(P(1.6f, 1, -.34f), P(1.6f, -5, -.34f), .05f, .06f, 8).Mirror().Wood(Oak));
        for (int i = 1; i <= 4; i++) toy.Part($"{i}", "lane", i < 3 ? P(0, .08f, .04f) : P(0, 1.08f, -.26f), Wagon(i));
        return toy;
    }

    /// <summary>A cap with a peak, for a head of .34, placed by its rim.</summary>
    static Solid Cap() => Lathe(24, .02f, (0, 0), (.2f, 0), (.19f, .08f), (.12f, .17f), (0, .2f)).Felt(Mint, .5f)
        .Add(Egg(.15f, .02f, .16f, 16).Move(0, .02f, .18f).Felt(Slate, .5f), Ball(.03f, 8).Move(0, .2f, 0).Paint(Cream),
        Egg(.06f, .11f, .05f, 12).Turn(0, 0, -30).Move(.34f, -.06f, .1f).Add(Egg(.05f, .09f, .04f, 12).Turn(0, 0, -45).Move(.46f, .12f,
            .1f)).Mirror()
            .Gloss("#5cb4ea", .1f));

    /// <summary>Goggles and a scarf for a duck that looks to the right, around its eye.</summary>
    static Toy Goggles() => Ringlet(.075f, .024f, 22, 8).Metal(Brass, .2f).Add(Disc(.07f, .02f, .005f, 20).Gloss("#bfe0ea", .15f))
        .Move(0, 0, .1f)
        .Repeat(2, static (glass, side) => glass.Turn(side * 180)).Add(Box(.3f, .035f, .14f, .01f).Turn(0, 0, 10).Move(-.06f, .01f,
            0).Gloss(Slate, .4f), Box(.26f, .07f, .15f, .02f).Turn(0, 0, -14).Move(-.05f, -.25f, 0).Felt(Clay, .6f),
            Box(.24f, .06f, .04f, .015f).Turn(0, 0, 16).Move(-.26f, -.22f, .02f).Felt(Clay, .6f));

    /// <summary>The leg of the only one who pedals, around his feet: his knee is at his chin.</summary>
    static Solid Knees() => Tube(.13f, .115f, 14, .8f, P(.02f, .5f, .12f), P(-.18f, .72f, .24f),
        P(-.36f, .94f, .26f)).Add(Tube(.12f, .085f, 14, .8f,
        P(-.36f, .94f, .26f), P(-.42f, .66f, .26f), P(-.42f, .36f, .26f))).Paint("#2f6fb0")
        .Add(Egg(.2f, .09f, .12f, 16).Move(-.5f, .26f, .28f).Paint("#e2574c"), Ball(.1f, 14).Move(-.36f, .97f, .3f).Paint("#f3c493"),
            Box(.5f, .4f, .13f, .04f).Move(0, .73f, 0).Felt("#ffcf2e", .4f));

    /// <summary>Somebody who sleeps on his saddle, 1.2 wide: he leans back, his feet are up, and his nightcap hangs over his
    /// eyes.</summary>
    static Solid Sleeper() => Egg(.3f, .42f, .26f, 22).Turn(0, 0, -38).Move(.1f, .3f, 0).Felt("#a596c4", .5f)
        .Add(Ball(.25f, 20).Move(.4f, .68f, .06f).Felt("#f0cfa6", .4f),
            Tube(.1f, .08f, 10, .8f, P(-.08f, .14f, .1f), P(-.36f, .42f, .14f), P(-.62f, .5f, .14f)).Felt("#8676a8", .5f),
            Egg(.08f, .17f, .11f, 14).Move(-.7f, .58f, .14f).Paint(Cream),
            Lathe(20, .02f, (0, 0), (.27f, 0), (.2f, .16f), (.07f, .34f),
                (0, .36f)).Turn(0, 0, -52).Move(.48f, .78f, .05f).Felt("#f3f0e6", .5f),
            Ball(.08f, 12).Move(.8f, .98f, .06f).Felt(Mauve, .5f),
            Tube(.02f, .02f, 6, 1, P(.22f, .7f, .27f), P(.29f, .66f, .3f), P(.36f, .7f, .31f)).Paint(Ink),
            Egg(.05f, .06f, .03f, 12).Move(.26f, .55f, .26f).Paint("#7a3f3a"),
            Ball(.12f, 16).Move(.1f, .74f, .3f).Gloss("#cfeaf6", .1f));

    // ---------------------------------------------------------------- 443: sacks

    /// <summary>A sack with a face and two feet, 1.6 high. What it has in it hangs on "1", behind it and then above it.</summary>
    static Toy Sack(bool isProud)
    {
        float big = isProud ? .56f : 1;
        var s = Trunk(.35f, (.06f, .5f, .34f), (.3f, .66f, .44f), (.8f, .62f, .42f), (1.2f, .44f, .32f), (1.36f, .38f, .28f), (1.58f, .56f,
            .4f)).Felt("#cbb28a", .9f)
            .Add(Ringlet(.38f, .04f, 28, 8).Turn(0, 90).Size(1, 1, .76f).Move(0, 1.35f, 0).Felt(Slate, .6f),
            Egg(.5f, .03f, .35f, 24).Move(0,
                1.58f, 0).Paint("#6d5a42"),
            Face(.46f).Move(0, .92f, .43f), Box(.3f, .26f, .03f, .01f).Turn(0, 0, -12).Move(-.42f, .4f, .44f).Felt(Mauve, .6f),
            GreatHouseholdRace.Number(isProud ? 12 : 3).Size(.7f).Move(.34f, .36f, .46f));
        return new Toy().Part("sack", "", P(0, 0, 0), s.Size(big)).Part("feet", "sack", P(0, .08f, 0),
            Egg(.13f, .08f, .2f, 16).Move(.2f, -.08f, .2f).Mirror().Gloss("#a0694f", .4f).Size(big)).Part("1", "sack", P(0, 1, -.4f))
            .Part("gape", "sack", P(0, .62f * big, .47f * big), Egg(.17f, .2f, .04f, 22).Paint("#5a2f2c").Add(Egg(.1f, .07f, .03f, 14)
                .Move(0, -.1f, .025f)
            .Paint("#e07a72")).Size(big))
            .Part("stuffed", "sack", P(0, .62f * big, 0), Ball(.26f, 18).Move(.52f, .1f, .1f).Mirror().Add(Ball(.24f, 18).Move(.3f, -.3f,
                .3f).Mirror(),
            Ball(.2f, 16).Move(0, .74f, .22f)).Size(big).Felt("#cbb28a", .9f));
    }

    // ---------------------------------------------------------------- 444: the toad

    /// <summary>Half of the way between the spectacles' middles, their radius, and how high they are.</summary>
    const float Apart = 1.2f, Rim = .87f, High = 2.5f;

    /// <summary>
    /// A toad with spectacles, 5 wide and 4 high: "1" to "4" drive round the left glass and "5" to "7" round the right one. Marshals stand
    /// on its knees and shoulders,
    /// "8" to "11", plates on its brow, "12" to "14", and somebody sits on "seat".
    /// </summary>
    static Toy Toad()
    {
        const string skin = "#8fa873", belly = "#d9d7ae", dark = "#728c5c";
        var s = Trunk(.2f, (-.4f, 2, 1), (.5f, 2.25f, 1.2f), (1.4f, 2.2f, 1.1f), (2.1f, 1.9f, .95f), (2.6f, 1.45f, .8f), (2.86f, .9f,
            .6f)).Felt(skin, .5f)
            .Add(Egg(1.5f, .8f, .5f, 30).Move(0, .5f, .82f).Felt(belly, .5f), Egg(.8f, .78f, .62f, 34).Move(Apart, High + .12f,
                .3f).Mirror().Felt(skin, .5f),
            Tube(.05f, .05f, 10, 1, P(-1.5f, 1.42f, .92f), P(-.8f, 1.16f, 1.16f), P(0, 1.08f, 1.22f), P(.8f, 1.16f, 1.16f), P(1.5f, 1.42f,
                .92f)).Paint("#4d5f3d"),
            BigEyes(.42f).Move(0, High + .1f, .82f), Egg(.2f, .12f, .06f, 14).Move(1.74f, 1.5f, .84f).Mirror().Paint("#d9a58f"),
            Egg(.05f, .04f, .03f, 10).Move(.12f, 1.78f, 1.06f).Mirror().Paint("#4d5f3d"),
            Egg(.62f, .5f, .7f, 24).Move(1.95f, .1f, .6f).Mirror().Felt(dark, .5f), Egg(.7f, .16f, .5f, 20).Move(1.7f, -.3f,
                1.2f).Mirror().Felt(skin, .5f));
        foreach (var (x, y, z, size) in new[] { (.2f, 3.1f, .72f, .12f), (-.4f, 2.95f, .78f, .09f),
            (2.06f, 1.2f, .74f, .13f), (-2.02f, 1.8f,
            .6f, .12f), (-1.9f, .9f, .86f, .1f) })
            s.Add(Ball(size, 12).Size(1, .8f, .6f).Move(x, y, z).Felt(dark, .5f));
        var toy = new Toy().Part("toad", "", P(0, 0, 0), s);
        toy.Part("glasses", "toad", P(0, High, 1.16f), Glass().Move(Apart, 0, 0).Mirror(),
            Tube(.06f, .06f, 10, 1, P(-.2f, .1f, 0), P(0, .2f, .04f), P(.2f, .1f, 0)).Metal(Brass, .25f));
        for (int i = 1; i <= 7; i++) toy.Part($"{i}", "glasses", P(0, 0, .1f), Slider()).Part($"hold{i}", $"{i}", P(0, 0, 0), Hold());
        toy.Part("hand", "toad", P(0, High - .5f, 1.3f), Tube(.3f, .15f, 14, .8f, P(-2.1f, -.75f, -.62f), P(-1.75f, -1.5f, .1f),
            P(-.9f, -1.35f, .25f), P(0, -.1f, .05f)).Felt("#a5c07f", .5f)
            .Add(Ball(.2f, 16).Felt("#c9dba0", .5f), Ball(.15f, 14).Move(-.26f, .02f, .08f).Felt("#c9dba0", .5f),
            Ball(.15f, 14).Move(.22f, -.08f, .08f).Felt("#c9dba0", .5f)));
        toy.Part("fly", "glasses", P(Apart + .2f, .1f, .06f), Egg(.09f, .07f, .07f, 12).Paint(Ink).Add(Egg(.12f, .03f, .07f, 12).Turn(0, 0,
            35).Move(.1f, .09f, 0).Mirror().Paint("#dfeaf0")));
        Vector3[] places = [P(-1.42f, .1f, 1.3f), P(1.42f, .1f, 1.3f), P(-2.42f, 1.3f, .9f), P(2.42f, 1.3f, .9f), P(-.42f, 3.02f, .5f), P(0,
            3.06f, .5f), P(.42f, 3.02f, .5f)];
        for (int i = 0; i < 7; i++) toy.Part($"{i + 8}", "toad", places[i], i < 4 ? Lily() : new Solid());
        return toy.Part("seat", "toad", P(2.6f, 3.7f, -.3f),
            Lathe(26, .02f, (0, -.3f), (.42f, -.26f), (.36f, -.08f), (0, .02f)).Felt("#c9a3a0",
            .6f),
            Lathe(16, .02f, (0, -4), (.14f, -4), (.1f, -.26f), (0, -.26f)).Felt(Linen, .6f));
    }

    /// <summary>A duck's hands on the rim, as long as everything shakes, and its eyes shut. It is the same from behind.</summary>
    static Solid Hold()
    {
        var s = new Solid();
        foreach (int side in new[] { 0, 1 })
            s.Add(Egg(.05f, .1f, .04f, 12).Move(.1f, .01f, .14f).Paint("#ffd76a").Add(Ball(.075f, 14).Move(.1f, -.08f,
                .15f).Paint("#e2473c")).Mirror()
                .Add(Egg(.056f, .056f, .02f, 14).Move(.112f, .267f, .115f).Paint("#ffe9b0"), Tube(.012f, .012f, 6, 1, P(.07f, .275f, .14f),
                    P(.112f, .252f, .145f), P(.155f, .275f, .14f)).Paint(Ink)).Turn(side * 180));
        return s;
    }

    /// <summary>A board for a duck that drives on a rim, .3 long.</summary>
    static Solid Slider() => Box(.3f, .03f, .16f, .01f).Wood(Oak).Add(Disc(.04f, .03f, .01f, 12).Move(.09f, -.03f,
        .08f).Mirror().Paint(Slate));

    /// <summary>A leaf to stand on, .6 wide and placed by its top.</summary>
    static Solid Lily() => Lid(.3f, .05f, 22).Felt("#a9c08a", .5f)
        .Add(Ringlet(.3f, .025f, 22, 6).Turn(0, 90).Move(0, -.02f, 0).Felt("#7f9a63",
        .5f));

    /// <summary>A grandstand full of pegs, 2.6 wide and 4.4 high. One seat in its last row, "1", is free.</summary>
    static Toy Stand()
    {
        string[] colours = ["#c9a287", Straw, "#b7b58d", "#a9b7bd", "#c4a9b0"];
        var s = new Solid();
        for (int row = 0; row < 4; row++)
        {
            float y = 1.3f + row * .62f, z = -row * .42f;
            s.Add(Box(2.7f, .1f, .42f, .02f).Move(0, y, z).Wood(Oak), Box(2.7f, .56f, .06f, .02f).Move(0, y - .3f,
                z + .16f).Paint(row % 2 == 0 ? Mint : Linen));
            for (int i = 0; i < 5; i++)
                if (row < 3 || i != 2) s.Add(GreatHouseholdRace.Peg(colours[(row * 2 + i) % 5]).Size(.84f)
                    .Move((i - 2) * .5f + row % 2 * .08f,
                    y + .05f, z));
        }
        return new Toy().Part("stand", "", P(0, 0, 0), s, Box(.1f, 4, .1f, .02f).Move(1.25f, 1, -1.4f).Mirror().Wood(Oak))
            .Part("1", "stand",
            P(.08f, 3.25f, -1.2f));
    }

    /// <summary>Two eyes that are looked at from near, so they are rounder than those of others.</summary>
    static Solid BigEyes(float size) => Egg(size, size * 1.15f, size * .5f, 44).Gloss(Snow, .3f)
        .Add(Egg(size * .5f, size * .62f, size * .3f, 36).Move(-size * .18f, -size * .06f, size * .36f).Gloss(Ink, .2f),
            Ball(size * .17f, 16).Move(-size * .05f, size * .26f, size * .6f).Paint(Snow)).Move(Apart, 0, 0).Mirror();

    static Solid Glass() => Ringlet(Rim, .075f, 56, 10).Metal(Brass, .25f)
        .Add(Tube(.02f, .02f, 6, 1, P(-.6f, .3f, .02f), P(-.46f, .5f, .02f), P(-.3f, .62f, .02f)).Paint(Snow));
}
