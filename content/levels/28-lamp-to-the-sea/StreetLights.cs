using static System.MathF;

namespace Models;

/// <summary>Levels 271 to 273: the moon kisses the sun, a kaleidoscope makes a flower, and street lamps march off to the sea.</summary>
public sealed class StreetLights : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("moon-kiss", Kind.Hanging, MoonKiss) { Finest = .5f, Look = Look.Garage },
        new("eclipse-glasses", Kind.Hanging,
            static () => Disc(.15f, .04f, .012f, 26).Gloss(Ink, .1f).Add(Ringlet(.15f, .025f, 26, 6).Gloss("#3c4870", .2f)).Move(.16f, 0, 0)
            .Mirror().Add(Box(.08f, .03f, .03f, .008f).Gloss("#3c4870", .2f))) { Finest = .5f },
        new("kaleidoscope", Kind.Hanging, Kaleidoscope) { Finest = .5f, Look = Look.Garage },
        new("kaleido-eyepiece", Kind.Thing, Eyepiece) { Finest = .5f, Look = Look.Garage },
        new("marching-lamp", Kind.Thing, MarchingLamp) { Finest = .5f, Look = Look.Garage },
        new("sea-sign", Kind.Thing, SeaSign) { Finest = .5f, Look = Look.Garage },
    ];

    internal const string Iron = "#4f7a70", Cast = "#3c5d57";

    // ---------------------------------------------------------------- 271: the kiss

    /// <summary>
    /// A golden wheel with "1" to "6", and a silver one with "7" to "11" that a clip takes round her and once a turn right before her. "12" to "17" are trays on two street lamps,
    /// and "lit" is what those do then. It is placed by the sun's middle.
    /// </summary>
    static Toy MoonKiss()
    {
        const float r = .82f;
        const string gold = "#e6b24a", silver = "#c6cfda";
        var lamps = new Solid();
        var lit = new Solid();
        foreach (int x in new[] { -1, 1 })
        {
            lamps.Add(StreetLamp().Move(x * 1.98f, 0, 0), Box(.98f, .05f, .24f, .015f).Move(x * 1.98f, -.66f, .02f).Wood(Plank),
                Tube(.022f, .022f, 6, 1, P(x * 1.98f - .4f, -.68f, 0), P(x * 1.98f - .2f, -.9f, 0), P(x * 1.98f, -.96f, 0),
                P(x * 1.98f + .2f, -.9f, 0), P(x * 1.98f + .4f, -.68f, 0)).Paint(Cast));
            lit.Add(Lathe(8, .01f, (0, -.21f), (.125f, -.21f), (.2f, .11f), (0, .11f)).Move(x * 1.98f, 0, 0).Glow("#ffdf94"),
                Egg(.05f, .035f, .02f, 12).Move(.1f, -.07f, .175f).Mirror().Move(x * 1.98f, 0, 0).Paint("#ee8f83"));
        }
        for (int i = 0; i < 9; i++) lit.Add(Star(.05f + .02f * (i % 3), .02f).Move(-1.8f + i * .45f, 1.3f + .2f * (i * 5 % 7), -.8f)
            .Glow("#fff0c0"));
        var toy = new Toy().Part("sky", "", P(0, 0, 0), lamps).Part("lit", "sky", P(0, 0, 0), lit);

        // the sun
        var rim = Ringlet(r, .035f, 54, 8).Metal(gold).Add(Ringlet(r * .8f, .02f, 46, 6).Metal("#f1cd77"));
        for (int i = 0; i < 12; i++) rim.Add(Cut([new(-.075f, 0), new(.075f, 0), new(0, i % 2 == 0 ? .2f : .14f)], .04f, .01f, .015f)
            .Move(0, r + .02f, -.02f).Turn(0, 0, 15 + i * 30).Metal(i % 2 == 0 ? gold : "#f1cd77"));
        toy.Part("sun-wheel", "sky", P(0, 0, 0), rim);
        var face = Disc(.47f, .14f, .05f, 56).Gloss("#f6cf69", .3f)
            .Add(Egg(.06f, .05f, .07f, 16).Move(0, -.04f, .1f).Gloss("#efbd57", .3f),
            Egg(.085f, .055f, .03f, 18).Move(.28f, -.1f, .065f).Mirror().Paint("#ee9d7c"),
            Egg(.075f, .03f, .03f, 16).Move(0, -.19f, .075f).Paint("#cf5f57"), Tube(.012f, .012f, 6, 1, P(-.1f, -.175f, .07f),
            P(0, -.19f, .1f), P(.1f, -.175f, .07f)).Paint("#9c4440"));
        foreach (int x in new[] { -1, 1 })
        {
            face.Add(Egg(.095f, .11f, .045f, 24).Move(x * .17f, .1f, .065f).Paint(Snow),
                Egg(.05f, .065f, .025f, 18).Move(x * .17f + .03f, .1f, .1f).Paint("#6b4a2a"),
                Ball(.017f, 8).Move(x * .17f + .045f, .13f, .122f).Paint(Snow));
            for (int k = -2; k <= 2; k++) face.Add(Limb(P(x * .17f + k * .042f, .2f - .012f * k * k, .08f),
                P(x * .17f + k * .085f, .33f - .026f * k * k, .11f), .011f, .005f, 6).Paint("#5a3a22"));
        }
        face.Size(1.24f);
        toy.Part("sun-face", "sky", P(0, 0, 0), face).Part("sun-lids", "sun-face", P(0, .266f, .087f),
            Egg(.105f, .12f, .055f, 22).Move(.17f, -.115f, 0).Mirror().Size(1.24f).Gloss("#ecbd55", .3f));

        // the moon, in profile, so that there is room for a cheek
        toy.Part("moon", "sky", P(0, 0, .34f)).Part("moon-wheel", "moon", P(0, 0, 0), Ringlet(r, .032f, 54, 8).Metal(silver),
            Ringlet(r * .88f, .014f, 46, 6).Metal("#e4e9ef"));
        Vector2[] profile = [new(-.14f, .52f), new(.1f, .44f), new(.2f, .3f), new(.21f, .17f), new(.19f, .11f), new(.07f, .035f),
            new(.17f, .005f), new(.175f, -.1f), new(.13f, -.155f), new(.19f, -.2f), new(.17f, -.3f), new(.06f, -.4f), new(-.14f, -.52f)];
        var moon = Cut([.. Enumerable.Range(0, 25).Select(static i => (i * 8.75f - 105) * Angles.Degree).Select(static a =>
            new Vector2(.54f * Cos(a), .54f * Sin(a))), .. profile], .12f, .035f, .02f).Gloss("#dbe2ea", .3f);
        moon.Add(Egg(.055f, .026f, .05f, 14).Turn(0, 0, 12).Move(.1f, -.085f, .01f).Paint("#cf8090"),
            Egg(.05f, .024f, .05f, 14).Turn(0, 0, -10).Move(.105f, -.13f, .01f).Paint("#cf8090"),
            Egg(.06f, .045f, .02f, 14).Move(.29f, -.05f, .06f).Paint("#e3b3bd"),
            Tube(.013f, .013f, 6, 1, P(.24f, .13f, .065f), P(.3f, .1f, .07f), P(.37f, .13f, .065f)).Paint("#4c5a78"),
            Ball(.03f, 12).Move(.36f, -.16f, .07f).Metal(Brass));
        for (int k = 0; k < 4; k++) moon.Add(Limb(P(.25f + k * .035f, .11f, .068f), P(.22f + k * .05f, .05f, .085f), .008f, .004f, 5)
            .Paint("#4c5a78"));
        toy.On("moon", moon.Size(1.24f));
        for (int i = 0; i < 6; i++) toy.Part($"{i + 1}", "sun-wheel", Spoke(i));
        for (int i = 0; i < 5; i++) toy.Part($"{i + 7}", "moon-wheel", Spoke(i));
        foreach (int x in new[] { -1, 1 })
            foreach (var (i, at) in new[] {
                P(-.32f, -.635f, .02f), P(.32f, -.635f, .02f),
                P(0, .24f, 0) }.Index()) toy.Part($"{12 + i + (x < 0 ? 0 : 3)}", "sky", at + P(x * 1.98f, 0, 0));
        return toy;

        static Vector3 Spoke(int i) => P(r * Sin(i * Tau / 6), r * Cos(i * Tau / 6), .05f);
    }

    /// <summary>An iron lamp that looks aside. It is placed by the middle of its lantern, and its post goes on below the ground.</summary>
    static Solid StreetLamp()
    {
        var s = Limb(P(0, -3, 0), P(0, -.25f, 0), .06f, .045f, 12).Paint(Iron)
            .Add(Lathe(8, .01f, (0, -.2f), (.11f, -.2f), (.185f, .1f), (0, .1f)).Gloss("#cfcab2", .2f),
            Lathe(8, .02f, (0, .09f), (.25f, .09f), (.2f, .17f), (.06f, .25f), (0, .25f)).Paint(Cast),
            Ball(.045f, 12).Move(0, .28f, 0).Metal(Brass),
            Lathe(16, .015f, (0, -.28f), (.09f, -.28f), (.13f, -.2f), (0, -.2f)).Paint(Cast), Eyes(.065f, .045f).Move(0, .01f, .175f),
            Tube(.01f, .01f, 6, 1, P(-.04f, -.11f, .165f), P(0, -.1f, .17f), P(.04f, -.11f, .165f)).Paint(Ink));
        for (int i = 0; i < 3; i++) s.Add(Ringlet(.06f, .02f, 20, 6).Turn(0, 90).Move(0, -.45f - i * .75f, 0).Paint(Cast));
        return s;
    }

    // ---------------------------------------------------------------- 272: a flower once a turn

    /// <summary>
    /// A tube as high as the picture, and two wheels of coloured glass in it, "1" to "4" and "5" to "8", that make a flower whenever they rest. "9" to "16" lead away on its floor,
    /// at the left and at the right in turn. It is placed by its middle.
    /// </summary>
    static Toy Kaleidoscope()
    {
        const float r = .98f;
        string[] glass = ["#8ab7c4", "#d0a0ad", "#e2c684", "#9cbf9c"], bright = ["#3fa7d6", "#e2557f", "#f4b93a", "#59b567"];
        var tube = Ringlet(2.16f, .16f, 84, 10).Size(1, 1, 1.3f).Paint("#6b5c8c")
            .Add(Ringlet(2.02f, .05f, 80, 8).Move(0, 0, .14f).Metal(Brass), Ringlet(2.3f, .05f, 84, 8).Move(0, 0, .1f).Metal(Brass));
        for (int i = 0; i < 20; i++) tube.Add((i % 2 == 0 ? Star(.07f, .04f) : Disc(.045f, .04f, .012f, 14)).Move(0, 2.16f, .23f)
            .Turn(0, 0, 9 + i * 18).Paint(i % 2 == 0 ? "#e7cf8e" : "#a897c6"));
        foreach (int x in new[] { -1, 1 }) tube.Add(Limb(P(x * 1.3f, -1.7f, -.1f), P(x * 1.5f, -4, -.1f), .09f, .12f, 12).Wood(Oak));
        // its floor: two mirrors that lead away
        foreach (int x in new[] { -1, 1 })
            tube.Add(Cut([new(0, 0), new(x * 1.62f, 0), new(x * .7f, 5.2f), new(0, 5.2f)], .06f, .015f).Turn(0, -87.5f)
                .Move(0, -1.62f, -.1f).Metal(x < 0 ? "#aebccf" : "#bcaecb"));
        for (int i = 0; i < 8; i++) tube.Add(Box(2.9f - i * .2f, .03f, .06f, .01f).Move(0, -1.58f + i * .0284f, -.35f - i * .65f)
            .Paint(glass[i % 4]));
        var toy = new Toy().Part("tube", "", P(0, 0, 0), tube);

        // uneven steps, so that all of them meet only once a turn
        for (int which = 0; which < 2; which++)
        {
            toy.Part(which == 0 ? "left-wheel" : "right-wheel", "tube", P(0, .56f, which * .28f - .14f), Petals(which));
            foreach (var (i, a) in new[] { 90f, 165, 255, 372 }.Index()) toy.Part($"{which * 4 + i + 1}", which == 0 ? "left-wheel"
                : "right-wheel", P(r * Cos(a * Angles.Degree), r * Sin(a * Angles.Degree), .05f));
        }
        for (int i = 0; i < 8; i++) toy.Part($"{i + 9}", "tube", P((i % 2 == 0 ? -1 : 1) * (1.14f - i * .105f),
            -1.55f + i * .0284f, -.3f - i * .65f));
        // what isn't part of a flower yet
        var pieces = new Solid();
        for (int i = 0; i < 22; i++) pieces.Add(Cut(i % 3 == 0 ? [new(0, -.2f), new(.13f, 0), new(0, .2f), new(-.13f, 0)]
            : i % 3 == 1 ? [new(-.15f, -.1f), new(.16f, -.06f), new(0, .17f)] : [new(0, -.24f), new(.09f, .02f), new(0, .14f), new(-.09f,
                .02f)], .03f, .008f)
            .Turn(0, 0, i * 67).Move(0, 1.12f + .19f * (i * 5 % 4), -.3f).Turn(0, 0, i * 360 / 22f).Gloss(bright[i % 4], .12f));
        toy.Part("pieces", "tube", P(0, .56f, 0), pieces);
        toy.Part("flower-face", "tube", P(0, .56f, .24f), Disc(.27f, .09f, .035f, 40).Gloss("#f0d590", .3f),
            Eyes(.1f, .07f).Move(0, .05f, .05f), Egg(.05f, .035f, .02f, 14).Move(.17f, -.05f, .045f).Mirror().Paint(Cheek),
            Smile(.1f, .05f, .013f).Move(0, -.08f, .06f));
        return toy.Part("flower-lid", "flower-face", P(.1f, .125f, .06f),
            Egg(.078f, .09f, .05f, 18).Move(0, -.075f, 0).Gloss("#e6c67c", .3f), Tube(.01f, .01f, 6, 1, P(-.06f, -.1f, .045f),
            P(0, -.125f, .05f), P(.06f, -.1f, .045f)).Paint(Ink));

        // petals between the places, so that both wheels together are one flower
        Solid Petals(int which)
        {
            var wheel = Ringlet(r, .022f, 60, 6).Metal(which == 0 ? "#c9b073" : "#b7bfcb").Add(Disc(.16f, .07f, .02f, 28).Metal(Brass));
            for (int i = 0; i < 8; i++) wheel.Add(Cut([new(0, .6f), new(.07f, .7f), new(0, .82f), new(-.07f, .7f)], .026f, .006f, .012f)
                .Turn(0, 0, i * 45 + which * 22.5f).Gloss(glass[(i + which) % 4], .12f));
            for (int i = 0; i < 4; i++)
                wheel.Add(Cut([new(0, .16f), new(.17f, .42f), new(.12f, .66f), new(0, .78f),
                    new(-.12f, .66f), new(-.17f, .42f)], .03f, .008f, .06f).Turn(0, 0, 45 + i * 90 + (which == 0 ? -17
                    : 17)).Gloss(glass[(i + which) % 4], .12f),
                    Cut([new(0, .26f), new(.07f, .46f), new(0, .68f), new(-.07f, .46f)], .036f, .008f, .02f).Turn(0, 0, 45 + i * 90
                    + (which == 0 ? -17 : 17)).Move(0, 0, .006f).Gloss(glass[(i + which + 2) % 4], .12f), Limb(P(0, .1f, 0), P(0, r, 0),
                    .012f, .01f, 6).Turn(0, 0, i * 90 + 45).Metal(Brass));
            return wheel;
        }
    }

    /// <summary>Where one looks in: a short tube with a rubber cup, on three legs. It stands on the ground.</summary>
    static Toy Eyepiece()
    {
        var s = Lathe(34, .02f, (0, -.5f), (.26f, -.5f), (.26f, .1f), (.32f, .12f), (.32f, .5f), (.22f, .52f), (.2f, .4f), (0, .4f))
            .Turn(0, 62, 0).Move(0, 1.02f, 0).Paint("#6b5c8c")
            .Add(Ringlet(.3f, .05f, 34, 8).Turn(0, -28).Move(0, 1.26f, .44f).Gloss(Ink, .4f),
            Ringlet(.265f, .03f, 34, 6).Turn(0, -28).Move(0, 1, 0).Metal(Brass));
        foreach (var (x, z) in new[] { (-.4f, .2f), (.4f, .2f), (0, -.4f) }) s.Add(Limb(P(x * .2f, .8f, z
            * .2f), P(x, 0, z), .045f, .05f, 10).Wood(Oak));
        return s;
    }

    // ---------------------------------------------------------------- 273: off to the sea

    /// <summary>
    /// A lamp on the march, with a tray on each arm, "1" and "2". It bows from its "hip", and trays that turn back stay level. It is placed by its feet.
    /// </summary>
    static Toy MarchingLamp()
    {
        var toy = new Toy().Part("lamp", "", P(0, 0, 0));
        foreach (int x in new[] { -1, 1 })
            toy.Part(x < 0 ? "foot1" : "foot2", "lamp", P(x * .17f, .44f, 0),
                Limb(P(0, 0, 0), P(0, -.32f, 0), .055f, .06f, 10).Paint(Iron), Lathe(22, .03f, (0, -.44f), (.17f, -.44f), (.15f, -.34f),
                (.07f, -.27f), (0, -.27f)).Size(1, 1, 1.35f).Move(0, 0, .05f).Paint(Cast), Ball(.03f, 10).Move(0, -.33f,
                .22f).Metal(Brass));
        var body = Lathe(24, .03f, (0, -.06f), (.24f, -.06f), (.22f, .08f), (.09f, .24f), (.075f, 1.2f), (.11f, 1.28f), (0, 1.28f))
            .Paint(Iron).Add(Ringlet(.09f, .03f, 24, 8).Turn(0, 90).Move(0, .34f, 0).Paint(Cast),
            Ringlet(.082f, .03f, 24, 8).Turn(0, 90).Move(0, 1.02f, 0).Metal(Brass));
        foreach (int x in new[] { -1, 1 })
            body.Add(Tube(.045f, .035f, 10, 1, P(0, 1.08f, 0), P(x * .3f, 1.2f, 0),
                P(x * .6f, 1.14f, .03f), P(x * .68f, 1, .06f)).Paint(Iron), Ringlet(.08f, .022f, 22, 6).Move(x * .34f, 1.06f,
                0).Paint(Cast));
        toy.Part("hip", "lamp", P(0, .46f, 0), body);
        toy.Part("lantern", "hip", P(0, 1.32f, 0), Lathe(8, .02f, (0, 0), (.2f, 0), (.38f, .62f), (0, .62f)).Glow("#ffd86b"),
            Lathe(8, .02f, (0, .6f), (.43f, .6f), (.3f, .7f), (.1f, .78f), (0, .78f)).Paint(Cast),
            Ball(.06f, 14).Move(0, .82f, 0).Metal(Brass), Lathe(20, .02f, (0, -.06f), (.12f, -.06f), (.2f, .03f), (0, .03f)).Paint(Cast),
            Eyes(.13f, .09f).Move(0, .36f, .29f), Egg(.06f, .04f, .02f, 14).Move(.2f, .22f, .24f).Mirror().Paint("#f0a08a"),
            Smile(.08f, .04f, .016f).Move(0, .2f, .255f));
        foreach (int x in new[] { -1, 1 })
            toy.Part(x < 0 ? "1" : "2", "hip", P(x * .68f, .54f, .06f),
                Lathe(30, .015f, (0, 0), (.42f, 0), (.46f, .05f), (.42f, .05f), (0, .03f)).Move(0, -.04f, 0).Wood(Plank),
                Limb(P(0, 0, 0), P(0, .48f, 0), .02f, .02f, 6).Metal(Brass));
        return toy;
    }

    /// <summary>Where it goes to the sea. It stands on the ground.</summary>
    static Toy SeaSign()
    {
        var s = Limb(P(0, 0, 0), P(0, 1.5f, 0), .055f, .05f, 10).Wood(Oak)
            .Add(Cut([new(-.62f, -.2f), new(.42f, -.2f), new(.68f, 0), new(.42f, .2f), new(-.62f, .2f)], .07f, .02f, .03f)
            .Move(.06f, 1.28f, .07f).Paint("#7fa9b8"), Ball(.07f, 14).Move(0, 1.57f, 0).Metal(Brass),
            Lathe(18, .03f, (0, 0), (.2f, 0), (.12f, .12f), (0, .12f)).Paint("#a59a8c"));
        for (int i = 0; i < 2; i++) s.Add(Tube(.022f, .022f, 6, 1, [.. Enumerable.Range(0, 13)
            .Select(k => P(-.44f + k * .06f, 1.34f - i * .12f + .03f * Sin(k * 1.05f), .115f))]).Paint(Cream));
        return s;
    }
}
