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
        new("flower-sign", Kind.Thing, () => Placards.Held(1.05f, (Flower(false).Put(Placards.Cross(), .34f, -.3f, .55f), 1.1f),
            (Flower(true).Put(Placards.Tick(), .4f, -.3f, .6f), 1.2f))) { Finest = .56f },
        new("kaleido-eyepiece", Kind.Thing, Eyepiece) { Finest = .5f, Look = Look.Garage },
        new("bow-down-sign", Kind.Thing, () => Placards.Held(1.05f, (Bearer(false).Put(Placards.Cross(), .36f, .28f, .5f), 1.1f),
            (Bearer(true).Put(Placards.Tick(), .36f, .28f, .55f), 1.1f))) { Finest = .56f },
        new("marching-lamp", Kind.Thing, MarchingLamp) { Finest = .5f, Look = Look.Garage },
        new("sea-sign", Kind.Thing, SeaSign) { Finest = .5f, Look = Look.Garage },
    ];

    internal const string Iron = "#4f7a70", Cast = "#3c5d57";

    // ---------------------------------------------------------------- 271: the kiss

    /// <summary>
    /// The sun in a golden wheel with "1" to "6", and the moon in a silver one with "7" to "11", whom a clip brings to her for a kiss. Then their rims cross above and below
    /// their lips, and two pairs are in line. "heart" is what one sees then, and "12" to "17" stand on two benches. They are placed by their lips.
    /// </summary>
    static Toy MoonKiss()
    {
        const float r = .8f, half = r * .866f;
        const string gold = "#f0a92c", silver = "#b9c6d8";
        var street = new Solid();
        foreach (int x in new[] { -1, 1 })
            street.Add(Box(1.16f, .07f, .3f, .02f).Move(x * 1.78f, -1.3f, .1f).Wood(Plank),
                Limb(P(x * 1.78f - .44f, -1.34f, .1f), P(x * 1.78f - .5f, -3, .1f), .04f, .05f, 8).Paint(Iron),
                Limb(P(x * 1.78f + .44f, -1.34f, .1f), P(x * 1.78f + .5f, -3, .1f), .04f, .05f, 8).Paint(Iron));
        street.Add(Limb(P(-half, -r, -.12f), P(-half, -4, -.12f), .05f, .07f, 10).Paint(Cast));
        var toy = new Toy().Part("street", "", P(0, 0, 0), street);

        // the sun, who closes her eyes and turns her cheek
        var rim = Ringlet(r, .035f, 60, 8).Metal(gold);
        for (int i = 0; i < 12; i++) rim.Add(Cut([new(-.12f, 0), new(.12f, 0), new(0, i % 2 == 0 ? .3f : .2f)], .04f, .01f, .015f)
            .Move(0, r, -.03f).Turn(0, 0, 15 + i * 30).Paint(i % 2 == 0 ? gold : "#ffd04d"));
        toy.Part("sun-wheel", "street", P(-half, 0, 0), rim);
        var face = Disc(.58f, .14f, .05f, 60).Paint("#ffc93a").Add(Egg(.11f, .075f, .03f, 20).Move(.12f, -.14f, .07f).Paint("#f08a5c"),
            Egg(.11f, .06f, .06f, 18).Turn(0, 0, -14).Move(.56f, -.04f, .05f).Paint("#d8352f"),
            Egg(.11f, .06f, .06f, 18).Turn(0, 0, 14).Move(.56f, -.12f, .05f).Paint("#d8352f"));
        foreach (float x in new[] { -.02f, .32f })
        {
            face.Add(Tube(.02f, .02f, 8, 1, P(x - .1f, .14f, .08f), P(x, .08f, .09f), P(x + .1f, .14f, .08f)).Paint("#5a3a22"));
            for (int k = -1; k <= 1; k++) face.Add(Limb(P(x + k * .06f, .1f, .09f), P(x + k * .1f, .02f, .1f), .014f, .008f, 6)
                .Paint("#5a3a22"));
        }
        toy.On("street", face.Move(-half, 0, 0));

        // the moon, in profile, so that there is room for a cheek
        toy.Part("moon", "street", P(half, 0, .24f)).Part("moon-wheel", "moon", P(0, 0, 0), Ringlet(r, .032f, 60, 8).Metal(silver));
        Vector2[] profile = [new(-.14f, .52f), new(.1f, .44f), new(.2f, .3f), new(.21f, .17f), new(.19f, .11f), new(.07f, .035f),
            new(.17f, .005f), new(.175f, -.1f), new(.13f, -.155f), new(.19f, -.2f), new(.17f, -.3f), new(.06f, -.4f), new(-.14f, -.52f)];
        var moon = Cut([.. Enumerable.Range(0, 25).Select(static i => (i * 8.75f - 105) * Angles.Degree).Select(static a =>
            new Vector2(.54f * Cos(a), .54f * Sin(a))), .. profile], .12f, .035f, .02f).Paint("#dfe8f4");
        moon.Add(Egg(.085f, .04f, .05f, 14).Turn(0, 0, 12).Move(.08f, -.07f, .01f).Paint("#d8355a"),
            Egg(.085f, .04f, .05f, 14).Turn(0, 0, -12).Move(.08f, -.13f, .01f).Paint("#d8355a"),
            Egg(.07f, .05f, .02f, 14).Move(.31f, -.07f, .06f).Paint("#e9a0b4"),
            Tube(.018f, .018f, 6, 1, P(.24f, .15f, .065f), P(.31f, .1f, .07f), P(.39f, .14f, .065f)).Paint("#3c4a68"));
        for (int k = 0; k < 3; k++) moon.Add(Limb(P(.26f + k * .045f, .12f, .068f), P(.23f + k * .06f, .05f, .085f), .012f, .006f, 5)
            .Paint("#3c4a68"));
        toy.On("moon", moon.Size(1.2f).Move(-half - .02f, .02f, 0));
        Vector2[] heart = [new(0, -.2f), new(.2f, .02f), new(.19f, .14f), new(.1f, .18f), new(0, .1f), new(-.1f, .18f), new(-.19f, .14f),
            new(-.2f, .02f)];
        toy.Part("heart", "street", P(0, 1.02f, .2f), Cut(heart, .06f, .015f, .03f).Paint("#e8344f"));
        for (int i = 0; i < 6; i++) toy.Part($"{i + 1}", "sun-wheel", Spoke(i, 1));
        for (int i = 0; i < 5; i++) toy.Part($"{i + 7}", "moon-wheel", Spoke(i < 3 ? i : i + 1, -1));
        for (int i = 0; i < 6; i++) toy.Part($"{i + 12}", "street", P((i < 3 ? -1.78f : 1.78f) + (i % 3 - 1) * .36f, -1.265f, .1f));
        return toy;

        // counted from where the rims cross above
        static Vector3 Spoke(int i, int side) => P(side * r * Cos(i * Tau / 6 + PI / 6), r * Sin(i * Tau / 6 + PI / 6), .05f);
    }

    // ---------------------------------------------------------------- 272: a flower once a turn

    /// <summary>
    /// A tube as high as the picture, and two wheels of coloured glass in it, "1" to "4" and "5" to "8", that make a flower whenever they rest. "9" to "16" lead away on its floor,
    /// at the left and at the right in turn. It is placed by its middle.
    /// </summary>
    static Toy Kaleidoscope()
    {
        const float r = .98f;
        string[] glass = ["#3fa7d6", "#e2557f", "#f4b93a", "#59b567"];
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
        for (int i = 0; i < 8; i++) pieces.Add(Cut(i % 3 == 0 ? [new(0, -.2f), new(.13f, 0), new(0, .2f), new(-.13f, 0)]
            : i % 3 == 1 ? [new(-.15f, -.1f), new(.16f, -.06f), new(0, .17f)] : [new(0, -.24f), new(.09f, .02f), new(0, .14f), new(-.09f,
                .02f)], .03f, .008f)
            .Turn(0, 0, i * 67).Move(0, 1.5f + .16f * (i % 2), -.3f).Turn(0, 0, i * 45).Gloss(glass[i % 4], .12f));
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

    /// <summary>A board's flower: in pieces, with its rings apart, or complete, with one on the other.</summary>
    static Solid Flower(bool isWhole)
    {
        string[] colours = ["#3fa7d6", "#e2557f", "#f4b93a", "#59b567"];
        var s = new Solid();
        for (int i = 0; i < 6; i++) s.Add(Egg(.085f, .15f, .05f, 18).Turn(0, 0, isWhole ? 0 : 50 + i * 40).Move(0, isWhole ? .25f : .36f, 0)
            .Turn(0, 0, i * 60).Paint(colours[i % 4]));
        float apart = isWhole ? .04f : .19f;
        return s.Put(Placards.Plate(), -apart, 0, .42f).Put(Placards.Plate(), apart, 0, .42f);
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
    /// A lamp on the march, with a tray on each arm, "1" and "2". It bows from its "hip", and brings both together before it. It is placed by its feet.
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
        toy.Part("hip", "lamp", P(0, .46f, 0), body);
        toy.Part("lantern", "hip", P(0, 1.32f, 0), Lathe(8, .02f, (0, 0), (.2f, 0), (.38f, .62f), (0, .62f)).Glow("#ffd86b"),
            Lathe(8, .02f, (0, .6f), (.43f, .6f), (.3f, .7f), (.1f, .78f), (0, .78f)).Paint(Cast),
            Ball(.06f, 14).Move(0, .82f, 0).Metal(Brass), Lathe(20, .02f, (0, -.06f), (.12f, -.06f), (.2f, .03f), (0, .03f)).Paint(Cast),
            Eyes(.13f, .09f).Move(0, .36f, .29f), Egg(.06f, .04f, .02f, 14).Move(.2f, .22f, .24f).Mirror().Paint("#f0a08a"),
            Smile(.08f, .04f, .016f).Move(0, .2f, .255f));
        foreach (int x in new[] { -1, 1 })
            toy.Part(x < 0 ? "arm1" : "arm2", "hip", P(0, 1.06f, 0), Tube(.05f, .04f, 10, 1, P(0, 0, 0), P(x * .3f, .16f, 0),
                P(x * .62f, .1f, .03f), P(x * .74f, -.1f, .05f)).Paint(Iron))
                .Part(x < 0 ? "1" : "2", "lamp", P(x * .74f, 1, .06f),
                Lathe(30, .015f, (0, 0), (.42f, 0), (.46f, .05f), (.42f, .05f), (0, .03f)).Move(0, -.04f, 0).Wood(Plank),
                Limb(P(0, 0, 0), P(0, .44f, 0), .02f, .02f, 6).Metal(Brass));
        return toy;
    }

    /// <summary>A board's lamp: upright, with a bunch far out on each arm, or in its bow, with both together.</summary>
    static Solid Bearer(bool bows)
    {
        float head = bows ? .1f : .3f, reach = bows ? .15f : .34f, low = bows ? -.2f : .02f;
        var lantern = Cut([new(-.08f, -.1f), new(.08f, -.1f), new(.13f, .08f), new(-.13f, .08f)], .09f, .01f).Paint("#ffc93a")
            .Add(Cut([new(-.17f, .07f), new(.17f, .07f), new(0, .19f)], .1f, .01f).Paint(Cast));
        var s = Placards.Line(.06f, Iron, (0, -.44f), (0, head - .08f)).Put(lantern, 0, head)
            .Add(Placards.Line(.045f, Iron, (-reach, low + .1f), (0, head - .16f), (reach, low + .1f)));
        foreach (int x in new[] { -1, 1 }) s.Put(Placards.Plate(), x * reach, low, .38f);
        return s;
    }

    /// <summary>Where they are going: a lighthouse that is dark. It stands on the ground.</summary>
    static Toy SeaSign()
    {
        var s = Limb(P(0, 0, 0), P(0, 1.5f, 0), .055f, .05f, 10).Wood(Oak)
            .Add(Cut([new(-.72f, -.42f), new(.42f, -.42f), new(.86f, 0), new(.42f, .42f), new(-.72f, .42f)], .07f, .02f, .03f)
            .Move(.06f, 1.5f, .07f).Paint("#2f7fa8"), Lathe(18, .03f, (0, 0), (.2f, 0), (.12f, .12f), (0, .12f)).Paint("#a59a8c"));
        for (int i = 0; i < 4; i++)
        {
            float wide = .17f - i * .018f;
            s.Add(Cut([new(-wide, 0), new(wide, 0), new(wide - .018f, .14f), new(.018f - wide, .14f)], .04f, .006f)
                .Move(-.24f, 1.16f + i * .14f, .12f).Paint(i % 2 == 0 ? "#d8453c" : Snow));
        }
        s.Add(Cut([new(-.15f, 0), new(.15f, 0), new(0, .13f)], .04f, .006f).Move(-.24f, 1.74f, .12f).Paint(Ink));
        return s.Add(Placards.Arrow(Snow).Size(.95f, .95f, .5f).Move(.4f, 1.5f, .1f));
    }
}
