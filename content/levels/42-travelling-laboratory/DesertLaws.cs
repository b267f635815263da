using static System.MathF;

namespace Models;

/// <summary>Levels 412 to 414: lamps behind rows of bottles, lizards in the shade, and a magnifying glass.</summary>
public sealed class DesertLaws : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("lamp-row", Kind.Thing, LampRow) { Finest = .66f },
        new("shade-lizards", Kind.Thing, Lizards) { Finest = .6f },
        new("lens-bench", Kind.Thing, LensBench) { Finest = .6f },
        new("sun-lounger", Kind.Thing, static () => Lounger()) { Finest = .7f },
    ];

    const string Sand = "#dec59c", Clay = "#c8a078", Shadow = "#7d93b8", Lizard = "#a3bd93", Belly = "#e3e2c0";

    // ---------------------------------------------------------------- 412: light travels in straight lines

    /// <summary>
    /// A desk lamp shines along a bench that turns under it, 1.7 long: four places, "1" to "4", lead from it to the player, and "v1" and
    /// "v2" are on its shade. Its "glare" can be seen past whatever stands there. It is placed by the top of the bench.
    /// </summary>
    static Toy LampRow()
    {
        var toy = new Toy().Part("stand", "", P(0, 0, 0), Limb(P(0, -.1f, 0), P(0, -6, 0), .13f, .16f, 12).Wood(Walnut),
            Lid(.34f, .1f, 24).Move(0, -.08f, 0).Metal(Brass));
        var bench = Box(.5f, .07f, 2.1f, .02f).Move(0, -.035f, .86f).Wood(Plank)
            .Add(Box(.56f, .05f, .06f, .01f).Move(0, -.03f, 1.92f).Paint(Shade),
            Disc(.22f, .12f, .03f, 22).Turn(0, -90).Move(0, .02f, 0).Paint(Clay));
        toy.Part("bench", "stand", P(0, 0, 0), bench);
        // A desk lamp: a hood that is open towards the player, with a bulb in it, on an arm with two springs.
        var shade = Lathe(36, .02f, (0, -.12f), (.15f, -.12f), (.17f, .04f), (.46f, .4f), (.43f, .4f), (.14f, .08f), (0, .08f)).Turn(0, 90)
            .Gloss(Coral, .3f).Add(Lathe(36, .01f, (0, .1f), (.14f, .1f), (.42f, .39f), (.4f, .39f), (.12f, .12f), (0, .12f))
                .Turn(0, 90).Paint("#4a6678"),
            Limb(P(0, -.06f, .12f), P(0, -.06f, .24f), .06f, .06f, 14).Metal(Brass)).Size(1.4f).Move(0, .14f, 0);
        foreach (float aside in new[] { -.05f, .05f })
            shade.Add(Limb(P(.1f + aside, .1f, -.2f), P(.86f + aside, .06f, -.3f), .03f, .03f, 8)
                .Add(Limb(P(.86f + aside, .06f, -.3f), P(.1f + aside, -.46f, -.1f), .03f, .03f, 8)).Metal(Steel));
        toy.Part("lamp", "bench", P(0, .46f, 0), shade, Ball(.09f, 12).Move(.86f, .06f, -.3f).Metal(Brass),
            Box(.8f, .04f, .3f, .015f).Move(0, .78f, .1f).Paint("#8fb0b5"));
        // its light falls past the row to the ground
        var glare = Ball(.24f, 24).Move(0, .14f, .1f).Glow("#fff6c8");
        for (int i = 0; i < 7; i++) glare.Add(Limb(P(-.1f - i * .03f, .1f - i * .03f, .1f), P(-1.3f + i * .17f, -1.5f, .2f), .03f, .11f, 8)
            .Glow("#ffe27a"));
        toy.Part("glare", "lamp", P(0, -.06f, .38f), glare).Part("v1", "lamp", P(-.22f, .8f, .1f)).Part("v2", "lamp", P(.22f, .8f, .1f));
        for (int i = 1; i <= 4; i++) toy.Part($"{i}", "bench", P(0, 0, .58f + (i - 1) * .38f));
        return toy;
    }

    // ---------------------------------------------------------------- 413: lizards are cold in the shade

    /// <summary>
    /// A sandstone ledge, 6 wide, below a parasol as large as a house. Four lizards go along it with trays on their heads, "1" to "4", 1.06 above it; "shadow" lies on it, and the parasol is "canopy". It is placed by the top of the ledge.
    /// </summary>
    static Toy Lizards()
    {
        var rock = Box(6.6f, 2.4f, 1.3f, .12f).Move(0, -1.2f, 0).Paint(Sand, roughness: .9f);
        for (int i = 0; i < 3; i++) rock.Add(Box(6.66f, .06f, 1.36f, .02f).Move(0, -.5f - i * .5f, 0).Paint("#cfb083", roughness: .9f));
        var toy = new Toy().Part("ledge", "", P(0, 0, 0), rock);
        var shade = Lid(1.6f, .03f, 40).Size(1, 1, .43f).Move(0, .02f, 0).Add(Box(3.2f, 2.36f, .04f, .01f).Move(0, -1.18f, .66f))
            .Paint(Shadow, roughness: .95f);
        // It is so cold there that it snows.
        foreach (var (x, y) in new[] { (-1.5f, 1.9f), (-.9f, 2.12f), (-.3f, 1.86f), (.34f, 2.1f), (.95f, 1.84f), (1.5f, 2.06f) })
            for (int i = 0; i < 3; i++) shade.Add(Limb(P(-.13f, 0, 0), P(.13f, 0, 0), .026f, .026f, 6).Turn(0, 0, i * 60).Move(x, y, -.3f)
                .Glow("#eaf8ff"));
        toy.Part("shadow", "ledge", P(0, 0, 0), shade);
        // a parasol with a sleepy face
        toy.Part("canopy", "ledge", P(0, 2.5f, -.9f), Canopy(), Limb(P(0, .8f, -.1f), P(0, -4, -.1f), .08f, .09f, 12).Wood(Walnut));
        for (int i = 1; i <= 4; i++) AddLizard(toy, i);
        return toy;
    }

    static Solid Canopy()
    {
        var s = Lathe(36, .02f, (0, -.12f), (1.86f, -.16f), (1.9f, -.08f), (1.66f, .34f), (1.1f, .76f), (.4f, .98f), (0, 1.02f))
            .Paint("#e6dcc6", roughness: .8f);
        s.Where(static p => p.Y > -.1f && ((int)((Atan2(p.X, p.Z) + PI) / Tau * 12) & 1) == 0, "#a9bccb");
        for (int i = 0; i < 18; i++) s.Add(Ball(.11f, 10).Move(Sin(i * Tau / 18) * 1.86f, -.16f, Cos(i * Tau / 18) * 1.86f)
            .Paint(i % 2 == 0 ? "#a9bccb" : "#e6dcc6", roughness: .8f));
        for (int i = -8; i <= 8; i++) s.Add(Limb(P(0, 0, 0), P(0, -.3f - i * i * 5 % 7 * .05f, 0), .085f, .012f, 8)
            .Move(Sin(i * .17f) * 1.84f, -.18f, Cos(i * .17f) * 1.84f).Gloss("#d9f1fb", .1f));
        return s.Add(Ball(.12f, 14).Move(0, 1.06f, 0).Metal(Brass));
    }

    static void AddLizard(Toy toy, int number)
    {
        var s = Egg(.19f, .36f, .17f, 20).Move(0, .44f, 0).Felt(Lizard, .3f)
            .Add(Egg(.13f, .28f, .06f, 16).Move(0, .42f, .13f).Felt(Belly, .3f),
            Egg(.2f, .15f, .2f, 20).Move(0, .83f, .05f).Felt(Lizard, .3f), Eyes(.1f, .06f).Move(0, .88f, .2f),
            // teeth that chatter, and a scarf
            Box(.17f, .075f, .03f, .01f).Move(0, .765f, .24f).Paint(Snow), Tube(.01f, .01f, 5, 1, P(-.08f, .765f, .26f),
                P(-.04f, .785f, .26f), P(0, .745f, .26f), P(.04f, .785f, .26f), P(.08f, .765f, .26f)).Paint(Ink),
            Band(.13f, .21f, .62f, .7f).Felt(Coral, .6f), Box(.09f, .24f, .05f, .02f).Move(-.1f, .54f, .19f).Felt(Coral, .6f),
            Limb(P(.09f, .18f, 0), P(.13f, .03f, .05f), .06f, .05f, 8).Mirror().Felt(Lizard, .3f),
            Egg(.08f, .035f, .12f, 10).Move(.14f, .035f, .09f).Mirror().Felt(Lizard, .3f),
            Limb(P(.17f, .6f, .04f), P(.24f, .98f, .06f), .045f, .04f, 8).Mirror().Felt(Lizard, .3f),
            Tube(.09f, .015f, 8, 1, P(0, .24f, -.12f), P(.1f, .08f, -.34f), P(.34f, .06f, -.42f), P(.46f, .14f, -.36f)).Felt(Lizard, .3f),
            Box(.72f, .05f, .5f, .015f).Move(0, 1.03f, .02f).Wood(Plank));
        for (int i = 0; i < 3; i++) s.Add(Ball(.035f, 8).Move(.15f, .36f + i * .12f, .1f).Mirror().Paint("#7f9c76"));
        toy.Part($"{number}", "ledge", P((number - 2.5f) * 1.2f, 0, 0), s);
    }

    // ---------------------------------------------------------------- 414: a magnifying glass

    /// <summary>
    /// A bench, 5.2 wide, with thirteen tiny places: "1" to "6" are ants that carry something along its front, "7" to "13" rest behind them. A "lens" on wheels goes along it, with the professor's eye in it. It is placed by the top of the bench.
    /// </summary>
    static Toy LensBench()
    {
        var bench = Box(5.2f, .1f, .8f, .02f).Move(0, -.05f, 0).Wood(Plank)
            .Add(Box(5.2f, .34f, .06f, .02f).Move(0, -.27f, .36f).Paint(Pale), Box(5.3f, .07f, .1f, .02f).Move(0, -.47f, .37f).Wood(Oak));
        for (int i = 0; i < 25; i++) bench.Add(Box(.02f, i % 5 == 0 ? .2f : .11f, .02f, .004f)
            .Move((i - 12) * .2f, i % 5 == 0 ? -.2f : -.155f, .395f).Paint(Walnut));
        for (int i = -1; i <= 1; i++) bench.Add(Limb(P(i * 2.3f, -.1f, 0), P(i * 2.4f, -5, .1f), .08f, .09f, 8).Wood(Walnut));
        bench.Add(Box(5.2f, .2f, .36f, .02f).Move(0, .1f, -.22f).Wood("#b78f5e"));
        var toy = new Toy().Part("bench", "", P(0, 0, 0), bench);
        // Behind the glass one sees nothing of him but his eye.
        toy.Part("lens", "bench", P(0, .56f, 0), Ringlet(.74f, .07f, 48, 10).Move(0, .06f, .5f).Metal(Brass, .2f),
            Limb(P(0, -.68f, .5f), P(0, -1.25f, .5f), .07f, .09f, 12).Wood(Walnut), Box(1, .1f, .4f, .03f).Move(0, -1.3f, .5f).Wood(Oak),
            Disc(.16f, .08f, .02f, 22).Move(.36f, -1.42f, .68f).Mirror().Paint(Shade),
            Egg(.66f, .66f, .1f, 40).Move(0, .06f, -.62f).Paint(Snow), Ringlet(.3f, .06f, 36, 8).Move(.04f, .14f, -.53f).Paint("#8fa9b8"),
            Egg(.28f, .3f, .05f, 30).Move(.04f, .14f, -.53f).Paint("#b9cbd4"),
            Egg(.15f, .17f, .05f, 24).Move(.04f, .14f, -.5f).Paint(Ink), Ball(.05f, 10).Move(.12f, .26f, -.46f).Paint(Snow));
        TravellingLaboratory.AddProfessor(toy, "lens", P(0, -1.9f, -1.05f), 1.72f, P(-.46f, .2f, .2f), P(.46f, .2f, .2f));
        for (int i = 1; i <= 6; i++) toy.Part($"{i}", "bench", P((i - 3.5f) * .8f, 0, .2f), Ant());
        for (int i = 7; i <= 13; i++) toy.Part($"{i}", "bench", P((i - 10) * .72f, .4f, -.2f));
        return toy;
    }

    /// <summary>An ant below whatever it carries, .3 long. Its back is at 0, and its feet are in front of the bench's edge.</summary>
    static Solid Ant() => Egg(.07f, .05f, .06f, 10).Move(-.1f, .05f, 0).Add(Egg(.05f, .04f, .05f, 10).Move(0, .05f, 0),
        Egg(.06f, .055f, .055f, 10).Move(.1f, .06f, 0)).Gloss("#8b6257",
        .3f).Add(Lid(.15f, .02f, 14).Move(0, .12f, 0).Paint(TravellingLaboratory.Honey));

    /// <summary>A lounger for whoever sunbathes on his back, .8 wide.</summary>
    static Solid Lounger()
    {
        // As steep as they lie.
        Vector3 At(float x, float along) => P(x, .04f + along * .47f, -.06f - along * .88f);
        var s = new Solid();
        for (int i = 0; i < 6; i++) s.Add(Limb(At(-.3f, i * .16f), At(.3f, i * .16f), .05f, .05f, 8)
            .Paint(i % 2 == 0 ? TravellingLaboratory.Coat : "#a9bccb"));
        return s.Add(Limb(At(.36f, -.06f), At(.36f, .98f), .035f, .035f, 8).Mirror().Wood(Oak),
            Limb(At(.36f, .7f), P(.36f, -.4f, -.5f), .03f, .03f, 8).Mirror().Wood(Oak),
            Limb(At(.36f, .1f), P(.36f, -.4f, .1f), .03f, .03f, 8).Mirror().Wood(Oak));
    }
}
