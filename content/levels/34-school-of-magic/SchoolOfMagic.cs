using static System.MathF;

namespace Models;

/// <summary>The first term at a school of magic. An owl teaches, a mouse wants to become an elephant, and each lesson brings it a little closer.</summary>
public sealed class SchoolOfMagic : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        .. Enumerable.Range(1, 10).Select(static lesson => new Model($"mouse-pupil-{lesson}", Kind.Thing, () => Pupil(lesson)) {
        Finest = .7f }),
        new("school-owl", Kind.Thing, static () => AddOwl(new Toy().Part("perch", "", P(0, 0, 0)), "perch", P(0, 0, 0))) { Finest = .66f },
        .. new[] { (1, true), (4, true), (8, false) }.Select(static c => new Model($"scale-cabinet-{c.Item1}", Kind.Thing,
        () => Cabinet(c.Item1, c.Item2)) { Finest = .5f }),
    ];

    internal const string Night = "#56608f", Gown = "#6f6796", Fur = "#a3adc2", Light = "#d5dbe6", Feather = "#8d7868", Down = "#ecdfc8",
        Rose = "#d9a3a8", Slate = "#46615c", Chalk = "#f3efe2";

    // ---------------------------------------------------------------- the pupil

    /// <summary>
    /// A mouse, 1 high without its hat. It gets a trunk in the second lesson, one ear in the third and the other one in the fifth, legs in the seventh and tusks in the eighth. In the
    /// fourth only its clothes can be seen, and the sixth goes wrong: those are a rabbit's ears. In the ninth its carpet stays on the ground, and in the tenth it has a square cap. In the eighth and tenth
    /// it shows its notes.
    /// </summary>
    static Toy Pupil(int lesson)
    {
        bool isSeen = lesson != 4, hasLegs = lesson >= 7, hasRabbitEars = lesson == 6;
        var toy = new Toy().Part("pupil", "", P(0, 0, 0),
            Ringlet(.2f, .085f, 30, 8).Turn(0, 90).Size(1, 1, .9f).Move(0, .78f, .02f).Felt(Gown, .5f),
            Box(.13f, .36f, .05f, .02f).Turn(0, -6, 8).Move(.13f, .58f, .29f).Felt(Gown, .5f),
            Box(.135f, .07f, .055f, .01f).Turn(0, -6, 8).Move(.145f, .47f, .3f).Felt(Cream, .5f));
        if (isSeen)
        {
            float arm = hasLegs ? .1f : .055f;
            toy.On("pupil", Egg(hasLegs ? .36f : .3f, .38f, .29f, 26).Move(0, .44f, 0).Felt(Fur, .5f),
                Egg(.22f, .27f, .1f, 20).Move(0, .42f, .22f).Felt(Light, .5f),
                Limb(P(.26f, .6f, .04f), P(.46f, .42f, .2f), arm, arm, 12).Mirror().Felt(Fur, .5f),
                Tube(.025f, .014f, 8, 1, P(-.2f, .14f, -.18f), P(-.5f, .08f, -.16f), P(-.72f, .24f, -.1f), P(-.66f, .42f, -.1f))
                .Felt(Rose, .5f));
            if (hasLegs)
            {
                toy.On("pupil", Lathe(22, .04f, (0, 0), (.19f, 0), (.16f, .32f), (0, .34f)).Move(.2f, 0, .05f).Mirror().Felt(Fur, .5f));
                for (int i = -1; i <= 1; i++) toy.On("pupil",
                    Egg(.045f, .05f, .03f, 10).Move(.2f + i * .09f, .05f, .225f - .03f * Abs(i)).Mirror().Paint(Cream));
            }
            else toy.On("pupil", Egg(.11f, .06f, .2f, 16).Move(.16f, .06f, .1f).Mirror().Felt(Rose, .5f));
        }
        else toy.On("pupil", Lathe(18, .02f, (0, 0), (.1f, 0), (.09f, .24f), (0, .24f)).Move(.16f, 0, .02f).Mirror().Felt(Gown, .5f),
            Egg(.1f, .07f, .18f, 14).Move(.16f, .07f, .1f).Mirror().Felt(Gown, .5f));

        // whoever cannot be seen has an outline of dots
        if (!isSeen) toy.On("pupil", Dots((0, 1.02f, .36f, .33f), (.38f, 1.2f, .24f, .24f),
            (-.38f, 1.2f, .24f, .24f), (0, .42f, .35f, .4f)));
        toy.Part("head", "pupil", P(0, 1.02f, .04f), Eyes(.13f, .085f).Move(0, .06f, .24f), lesson == 10 ? SquareCap().Move(0, -.03f, 0)
            : WizardHat().Turn(0, -6, hasRabbitEars ? 0 : -9).Size(hasRabbitEars ? .6f : 1).Move(0, .22f, 0));
        if (isSeen) toy.On("head", Egg(.33f, .29f, .27f, 28).Felt(Fur, .5f),
            Egg(.06f, .035f, .03f, 12).Move(.22f, -.06f, .2f).Mirror().Paint(Cheek));
        foreach (int x in new[] { -1, 1 })
        {
            var ear = new Solid();
            if (hasRabbitEars) ear.Add(Egg(.09f, .46f, .05f, 18).Turn(0, 0, -x * 12).Move(x * .02f, .42f, 0).Felt(Fur, .5f),
                Egg(.05f, .36f, .03f, 14).Turn(0, 0, -x * 12).Move(x * .02f, .42f, .035f).Felt(Rose, .5f));
            else if (isSeen && (lesson >= 5 || lesson == 3 && x > 0)) ear.Add(Egg(.36f, .38f, .05f, 24).Move(x * .26f, -.06f, 0)
                .Felt(Fur, .5f), Egg(.26f, .28f, .04f, 20).Move(x * .25f, -.07f, .025f).Felt(Rose, .5f));
            else if (isSeen) ear.Add(Egg(.2f, .2f, .05f, 20).Move(x * .08f, .1f, 0).Felt(Fur, .5f),
                Egg(.13f, .13f, .04f, 16).Move(x * .08f, .1f, .025f).Felt(Rose, .5f));
            toy.Part(x < 0 ? "ear1" : "ear2", "head", P(x * (hasRabbitEars ? .17f : .25f), hasRabbitEars ? .16f : .08f, -.04f), ear);
        }
        if (lesson == 1) return toy.Part("nose", "head", P(0, -.08f, .22f), Egg(.13f, .1f, .17f, 18).Felt(Fur, .5f),
            Ball(.05f, 12).Move(0, .03f, .17f).Gloss(Rose, .3f));
        toy.Part("nose", "head", P(0, -.04f, .2f), Tube(.11f, .06f, 14, 1, P(0, 0, 0), P(0, -.1f, .16f), P(.03f, -.32f, .2f),
            P(.12f, -.46f, .22f), P(.26f, -.44f, .24f), P(.32f, -.32f, .25f)).Felt(isSeen ? Fur : Gown, .5f));
        if (lesson == 9) toy.On("pupil", Box(1.7f, .04f, 1.1f, .015f).Felt(Night, .6f), Box(1.5f, .05f, .9f, .01f).Felt("#d9c48e", .6f),
            Box(1.4f, .06f, .8f, .01f).Felt("#9d7f9c", .6f));
        if (lesson == 10) toy.On("pupil", Limb(P(.34f, .36f, .34f), P(.74f, .52f, .3f), .07f, .07f, 14).Felt(Cream, .5f),
            Ringlet(.075f, .025f, 18, 6).Turn(66).Move(.54f, .44f, .32f).Gloss("#a2586a", .4f));
        if (Notes(lesson) is { } notes)
        {
            var corner = notes.Move(0, .46f, .62f).Bounds().High;
            toy.On("pupil", notes, Egg(.09f, .06f, .06f, 12).Move(corner.X - .2f, corner.Y, .62f).Mirror().Felt(Fur, .5f));
        }
        if (lesson >= 8) toy.On("head", Tube(.045f, .014f, 10, 1, P(0, 0, 0),
            P(.04f, -.12f, .12f), P(.07f, -.12f, .26f)).Move(.13f, -.12f, .2f).Mirror().Gloss(Cream, .3f));
        return toy;
    }

    /// <summary>What it has written down in a lesson, and holds before itself.</summary>
    static Solid? Notes(int lesson) => lesson switch
    {
        8 => Placards.Board(.8f, (Row(-1), 1.36f), (Row(1), 1.36f)),
        10 => Placards.Board(.8f, (Weighed(), 2.3f)),
        _ => null,
    };

    /// <summary>Three plates, and the end at which one begins. From the left, something soon stands before the next one.</summary>
    static Solid Row(int end)
    {
        var s = Box(1.16f, .05f, .08f, .01f).Move(0, -.02f, 0).Wood(Walnut);
        for (int i = -1; i <= 1; i++) s.Put(Placards.Plate(), i * .36f, .16f, .44f);
        if (end < 0) s.Add(Placards.Vase().Size(.7f, .7f, 1).Move(0, .23f, .1f));
        return s.Put(Placards.Sight(), end * .36f, .16f, .6f).Put(end < 0 ? Placards.Cross() : Placards.Tick(), 0, -.27f, .55f);
    }

    /// <summary>Scales: who is up is aimed at, and who is down hides.</summary>
    static Solid Weighed() => Cut([new(-.18f, -.46f), new(.18f, -.46f), new(0, -.08f)], .06f, .01f).Paint(Night)
        .Add(Placards.Line(.05f, Night, (-.62f, .1f), (.62f, -.28f))).Put(Placards.Plate(), -.5f, .28f, .55f)
        .Put(Placards.Sight(), -.5f, .28f, .75f).Put(Placards.Tick(), -.92f, .1f, .8f)
        .Put(Placards.Plate("#9aa3b5"), .52f, -.06f, .55f).Put(Placards.Cross(), .94f, -.02f, .75f);

    /// <summary>Dots along the outline of what these ovals cover together.</summary>
    static Solid Dots(params (float X, float Y, float Wide, float High)[] ovals)
    {
        var s = new Solid();
        foreach (var oval in ovals)
        {
            int count = (int)(oval.Wide * 54);
            for (int i = 0; i < count; i++)
            {
                float x = oval.X + oval.Wide * Sin(i * Tau / count), y = oval.Y + oval.High * Cos(i * Tau / count);
                if (!ovals.Any(o => o != oval && Pow((x - o.X) / o.Wide, 2) + Pow((y - o.Y) / o.High, 2) < 1)) s.Add(Ball(.036f, 8)
                    .Move(x, y, 0).Paint("#3f4378"));
            }
        }
        return s;
    }

    /// <summary>A tall hat with a bend and stars, .74 wide and placed by its brim.</summary>
    internal static Solid WizardHat()
    {
        var s = Lathe(28, .02f, (0, 0), (.37f, 0), (.37f, .035f), (.235f, .05f), (.14f, .32f), (.04f, .56f), (0, .58f)).Felt(Night, .5f)
            .Add(Band(.2f, .245f, .05f, .12f).Felt(Gown, .5f));
        s.Bend(static p => P(p.X + .5f * Max(0, p.Y - .25f) * Max(0, p.Y - .25f), p.Y, p.Z));
        foreach (var (x, y) in new[] { (-.07f, .2f), (.08f, .27f), (.02f, .42f) }) s.Add(Star(.045f, .02f).Turn(0, -22)
            .Move(x, y, .235f - .36f * (y - .05f)).Metal(Brass));
        return s;
    }

    // ---------------------------------------------------------------- the headmistress

    /// <summary>What she wears, and whoever has passed: .86 wide, for a head around its middle.</summary>
    static Solid SquareCap() => Lathe(24, .02f, (0, 0), (.33f, 0), (.31f, .14f), (0, .16f)).Move(0, .26f, 0).Felt(Night, .5f)
        .Add(Box(.86f, .05f, .86f, .015f).Turn(45).Turn(0, 14).Move(0, .45f, 0).Felt(Night, .5f),
        Ball(.045f, 10).Move(0, .5f, 0).Metal(Brass),
        Tube(.018f, .018f, 6, 1, P(0, .5f, 0), P(.32f, .46f, .14f), P(.5f, .36f, .16f), P(.52f, .16f, .16f)).Metal(Brass),
        Egg(.045f, .1f, .045f, 10).Move(.52f, .1f, .16f).Metal(Brass));

    /// <summary>An owl in a square cap, 1.9 high, with a pointer under her wing. Her joints are "owl", "owl-head", "owl-wing1" and "owl-wing2".</summary>
    internal static Toy AddOwl(Toy toy, string parent, Vector3 at, float size = 1, bool pointer = true)
    {
        var body = Egg(.5f, .62f, .42f, 30).Move(0, .64f, 0).Felt(Feather, .7f)
            .Add(Egg(.37f, .48f, .2f, 24).Move(0, .58f, .27f).Felt(Down, .7f));
        for (int i = 0; i < 9; i++) body.Add(Egg(.06f, .035f, .02f, 10).Move((i % 3 - 1) * .17f + i / 3 % 2 * .05f, .42f + i / 3 * .15f,
            .47f - .06f * Abs(i % 3 - 1)).Felt(Feather, .7f));
        for (int i = -1; i <= 1; i++) body.Add(Limb(P(.18f + i * .06f, .05f, .14f), P(.18f + i * .09f, .03f, .32f), .035f, .025f, 8)
            .Mirror().Gloss("#e3a457", .4f));
        var head = Egg(.47f, .38f, .39f, 30).Felt(Feather, .7f)
            .Add(Egg(.21f, .22f, .08f, 24).Move(.18f, .02f, .31f).Mirror().Felt(Down, .7f), Eyes(.18f, .125f).Move(0, .03f, .36f),
            Ringlet(.165f, .022f, 28, 6).Move(.18f, .03f, .43f).Mirror().Metal(Brass, .2f),
            Limb(P(-.03f, .04f, .44f), P(.03f, .04f, .44f), .018f, .018f, 6).Metal(Brass, .2f),
            Lathe(12, .01f, (0, 0), (.065f, 0), (.03f, .12f), (0, .14f)).Turn(0, 150).Move(0, -.04f, .42f).Gloss("#e3a457", .3f),
            Egg(.09f, .17f, .06f, 12).Turn(0, 0, -30).Move(.35f, .3f, 0).Mirror().Felt(Feather, .7f),
            SquareCap());
        toy.Part("owl", parent, at, body.Size(size)).Part("owl-head", "owl", P(0, 1.34f, .06f) * size, head.Size(size));
        foreach (int x in new[] { -1, 1 }) toy.Part(x < 0 ? "owl-wing1" : "owl-wing2", "owl", P(x * .44f, .98f, .04f) * size,
            Egg(.12f, .42f, .26f, 20).Turn(0, 0, x * 14).Move(x * .05f, -.34f, 0).Felt("#77645a", .7f).Size(size));
        return pointer ? toy.On("owl-wing1", Limb(P(-.08f, -.5f, .2f), P(-.7f, .44f, .3f), .022f, .014f, 8).Size(size).Wood(Oak)) : toy;
    }

    // ---------------------------------------------------------------- the cabinet of scales

    /// <summary>A pair of scales, .6 wide and .42 high, with or without weights.</summary>
    internal static Solid Scales(bool weights)
    {
        var s = Lathe(14, .01f, (0, 0), (.12f, 0), (.03f, .06f), (.025f, .38f), (0, .42f))
            .Add(Limb(P(-.27f, .36f, 0), P(.27f, .36f, 0), .018f, .018f, 6), Lid(.11f, .025f, 16).Move(.25f, .12f, 0).Mirror(),
            Limb(P(.25f, .35f, 0), P(.17f, .12f, 0), .007f, .007f, 4).Mirror(),
            Limb(P(.25f, .35f, 0), P(.33f, .12f, 0), .007f, .007f, 4).Mirror()).Metal(Brass, .2f);
        return weights ? s.Add(Lathe(12, .01f, (0, 0), (.06f, 0), (.05f, .1f), (0, .13f)).Move(.25f, .12f, 0).Mirror().Metal(Steel)) : s;
    }

    /// <summary>A cabinet, 2 wide and 3.2 high, with room for eight pairs of scales; so many stand in it.</summary>
    static Solid Cabinet(int scales, bool weights)
    {
        var s = Box(1.9f, 2.6f, .06f, .02f).Move(0, 1.4f, -.22f).Paint("#5d5266")
            .Add(Box(.1f, 2.8f, .5f, .02f).Move(.95f, 1.4f, 0).Mirror().Wood(Walnut),
            Box(.06f, 2.6f, .46f, .01f).Move(0, 1.4f, 0).Wood(Walnut),
            Cut([new(-1.1f, 0), new(1.1f, 0), new(.9f, .16f), new(.3f, .28f), new(0, .5f),
            new(-.3f, .28f), new(-.9f, .16f)], .5f, .03f, .03f).Move(0, 2.76f, 0).Wood(Walnut), Disc(.13f, .04f, .01f, 20).Move(0, 2.98f, .26f).Metal(Brass));
        for (int i = 0; i < 5; i++) s.Add(Box(1.9f, .07f, .5f, .015f).Move(0, .12f + i * .65f, 0).Wood(Walnut));
        for (int i = 0; i < scales; i++) s.Add(Scales(weights).Size(1.25f)
            .Move(i % 2 == 0 ? .48f : -.48f, .16f + (3 - i / 2) * .65f, .06f));
        return s;
    }
}
