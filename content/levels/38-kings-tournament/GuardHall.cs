using static System.MathF;
using static Models.KingsTournament;

namespace Models;

/// <summary>Levels 376 and 377: the guard comes out of a giant helmet, and the heaviest knight is lowered onto his horse.</summary>
public sealed class GuardHall : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("guard-helmet", Kind.Thing, GiantHelmet) { Finest = .36f, Look = Look.Assembly },
        new("crockery-hooks", Kind.Hanging, CrockeryHooks) { Finest = .3f, Look = Look.Assembly },
        new("helmet-rack", Kind.Thing, Rack) { Finest = .24f, Look = Look.Assembly },
        new("guard-helmet-small", Kind.Hanging, GuardHat) { Finest = .3f },
        new("knight-crane", Kind.Thing, Crane) { Finest = .55f, Look = Look.Assembly },
    ];

    public override IEnumerable<Movement> Movements =>
    [
        new("guard-helmet/opens", GiantHelmet, 5, true, static (_, t) => HelmetAt(t)),
        new("crockery-hooks/carry", CrockeryHooks, HookRound, true, static (_, t) => HooksAt(t)),
        new("knight-crane/lowers", Crane, Tries * Try, true, static (_, t) => CraneAt(t)),
    ];

    // ---------------------------------------------------------------- 376: out of the helmet, in files

    /// <summary>A helmet like a barn, 2.8 wide and 3.4 high with its plume. Its visor is a gate. It lies on the ground.</summary>
    static Toy GiantHelmet()
    {
        const float r = 1.42f;
        var s = Lathe(44, .06f, (0, 0), (.98f * r, 0), (r, .8f * r), (.9f * r, 1.5f * r), (.34f * r, 1.86f * r), (0, 1.9f * r))
            .Metal(Armour)
            .Add(Box(1.62f, .95f, .5f, .03f).Move(0, .47f, 1.16f).Paint("#39424f"),
            Box(1.9f, .5f, .3f, .08f).Move(0, 1.52f, 1.24f).Paint(Ink),
            Ringlet(r + .01f, .06f, 44, 6).Turn(0, 90).Move(0, 1.86f, 0).Size(.985f, 1, .985f).Metal(Brass),
                Eyes(.42f, .2f).Move(0, 1.52f, 1.34f),
                Limb(P(.16f, 1.86f, 1.42f), P(.68f, 1.96f, 1.24f), .06f, .05f, 8).Mirror().Metal(Brass),
                Box(.12f, .62f, .1f, .03f).Move(0, 1.5f, 1.48f).Metal(Brass));
        for (int i = 0; i < 5; i++) s.Add(Tube(.22f, .07f, 10, 1, P(0, 1.86f * r, 0), P((i - 2) * .28f, 2.2f * r, 0),
            P((i - 2) * .66f, 2.28f * r - Abs(i - 2) * .22f, 0)).Felt(i % 2 == 0 ? Blush : Cream, .6f));
        var visor = Box(2, 1.04f, .1f, .05f).Move(0, -.52f, 0).Metal("#c3ccd6")
            .Add(Box(2.06f, .1f, .14f, .03f).Move(0, -.06f, 0).Metal(Brass), Box(2.06f, .1f, .14f, .03f).Move(0, -1, 0).Metal(Brass));
        for (int i = 0; i < 8; i++) visor.Add(Disc(.06f, .12f, .01f, 12).Move((i % 4 - 1.5f) * .4f, -.36f - i / 4 * .3f, 0).Paint(Ink));
        return new Toy().Part("helmet", "", P(0, 0, 0), s).Part("visor", "helmet", P(0, 1.12f, 1.52f), visor);
    }

    /// <summary>What each of the guard wears, around the head.</summary>
    static Toy GuardHat() => Lathe(14, .01f, (0, -.2f), (.19f, -.2f), (.2f, -.02f), (.17f, .12f), (0, .19f)).Metal(Armour)
        .Add(Box(.3f, .09f, .1f, .01f).Move(0, .01f, .14f).Paint(Ink),
        Egg(.035f, .04f, .02f, 6).Move(.065f, .01f, .195f).Mirror().Paint(Snow),
        Egg(.05f, .13f, .07f, 6).Move(0, .27f, 0).Felt(Blush, .6f));

    /// <summary>Open as long as the guard marches in the first seconds.</summary>
    static Pose HelmetAt(float t)
    {
        t = (t + 2.4f) % 5;
        return new Pose().Turn("visor", 0, -82 * Curves.Soft(0, .3f, t) * (1 - Curves.Soft(4.4f, 4.6f, t))
            - 7 * Curves.Ring(t - 4.6f, 2.5f, 5), 0);
    }

    const float HookRound = 9.6f;

    /// <summary>Two trays, "1" and "2", on hooks of a rail that runs from wall to wall, 6 above them. It is placed by their floor.</summary>
    static Toy CrockeryHooks()
    {
        var rail = Box(7, .1f, .1f, .02f).Move(0, 1.24f, 0).Paint(Shade);
        for (int i = 0; i < 6; i++) rail.Add(Limb(P((i - 2.5f) * 1.2f, 1.24f, 0), P((i - 2.5f) * 1.2f, 4, 0), .022f, .022f, 6).Paint(Dark));
        var toy = new Toy().Part("rail", "", P(0, 0, 0), rail);
        for (int i = 1; i <= 2; i++)
            toy.Part($"hook{i}", "rail", P(0, 1.2f, 0), Disc(.09f, .05f, .01f, 18).Move(0, 0, .08f).Metal(Brass),
                Box(1.3f, .05f, .08f, .02f).Wood(Walnut), Limb(P(.62f, 0, 0), P(.62f, -1.2f, 0), .02f, .02f, 6).Mirror().Metal(Brass),
                Box(1.3f, .06f, .5f, .02f).Move(0, -1.23f, 0).Wood(Oak),
                Box(1.34f, .1f, .03f, .01f).Move(0, -1.21f, .26f).Felt(Blush, .5f)).Part($"{i}", $"hook{i}", P(0, -1.2f, 0));
        return toy;
    }

    /// <summary>They pass each other in the middle, and wait at the walls.</summary>
    static Pose HooksAt(float t)
    {
        const float half = HookRound / 2, waits = 3.2f;
        t = Staged(t, HookRound, 0);
        var pose = new Pose();
        float into = t % half, way = Curves.Soft(waits, half, into), swing = 6 * Curves.Ring(into, .8f, 2);
        for (int i = 0; i < 2; i++)
        {
            int side = t < half == (i == 0) ? 1 : -1;
            pose.Shift($"hook{i + 1}", 1.5f * side * (1 - 2 * way), i * .02f, i * -.6f)
                .Turn($"hook{i + 1}", 0, 0, side * (swing - 12 * Sin(way * PI) * Sin(way * PI)));
        }
        return pose;
    }

    /// <summary>Eleven helmets on three boards, and a hat that nobody of the guard wears.</summary>
    static Toy Rack()
    {
        var s = Box(.08f, 2.3f, .34f, .02f).Move(.86f, 1.15f, 0).Mirror().Wood(Walnut);
        for (int row = 0; row < 3; row++)
        {
            s.Add(Box(1.76f, .06f, .4f, .015f).Move(0, .3f + row * .68f, 0).Wood(Oak));
            for (int i = 0; i < 4; i++)
            {
                var at = P((i - 1.5f) * .42f, .33f + row * .68f, 0);
                s.Add(row == 2 && i == 2 ? Stands.TopHat().Size(.58f)
                    .Move(at) : Lathe(16, .01f, (0, 0), (.16f, 0), (.17f, .16f), (.14f, .3f), (0, .36f)).Metal(Armour)
                    .Add(Box(.24f, .05f, .06f, .01f).Move(0, .19f, .145f).Paint(Ink),
                    Egg(.05f, .09f, .05f, 10).Move(0, .4f, 0).Felt(i % 2 == 0 ? Blush : Shade, .6f)).Move(at));
            }
        }
        return s;
    }

    // ---------------------------------------------------------------- 377: the heaviest knight

    /// <summary>Seconds of a try, and how much of it he dangles.</summary>
    const float Try = 11, Dangles = 5.4f;
    const int Tries = 2;
    const float Top = 4.5f, Lift = 1.2f, Mill = .62f;

    /// <summary>
    /// A crane with a knight like a barrel: bottles hang from his belt, "1" to "6", vases stand on his shoulders and his helmet, "7" to "9", and discs sit on the sails that drive it, "10" to "13".
    /// A "horse" waits below him, "pig" runs round it, and "friend" holds the bridle. It stands on the ground.
    /// </summary>
    static Toy Crane()
    {
        var mast = Limb(P(1.92f, 0, -.5f), P(1.92f, Top + .1f, -.5f), .13f, .1f, 12).Wood(Oak)
            .Add(Limb(P(2.1f, Top, -.5f), P(-.3f, Top, -.1f), .09f, .07f, 10).Wood(Walnut),
            Limb(P(1.92f, Top - 1, -.5f), P(1, Top - .08f, -.3f), .06f, .06f, 8).Wood(Oak),
            Box(.9f, .12f, .9f, .03f).Move(1.92f, .06f, -.5f).Wood(Walnut), Disc(.16f, .12f, .02f, 22).Move(0, Top, .04f).Metal(Brass));
        var toy = new Toy().Part("crane", "", P(0, 0, 0), mast).Part("sails", "crane", P(1.92f, 3.3f, -.2f),
            Disc(.12f, .14f, .03f, 18).Paint(Oak));
        for (int i = 0; i < 4; i++) toy.On("sails", Shows.OneSail(i % 2 == 0 ? Pale : Cream).Size(.62f).Turn(0, 0, -90 * i))
            .Part($"{i + 10}", "sails", P(Mill * Sin(i * PI / 2), Mill * Cos(i * PI / 2), .1f));
        toy.Part("rope", "crane", P(0, Top, 0), Limb(P(0, 0, 0), P(0, -1.1f, 0), .03f, .03f, 8).Paint(Cream))
            .Part("knight", "rope", P(0, -Top, 0), Barrel());
        for (int i = 0; i < 6; i++)
        {
            float x = (i - 2.5f) * .27f;
            toy.Part($"{i + 1}", "knight", P(x, .86f, Sqrt(.7f * .7f - x * x) + .04f),
                Limb(P(0, .02f, 0), P(0, -.1f, 0), .016f, .016f, 6).Paint(Ink));
        }
        toy.Part("7", "knight", P(-.56f, 1.3f, .02f)).Part("8", "knight", P(0, 1.86f, .02f)).Part("9", "knight", P(.56f, 1.3f, .02f));
        toy.Part("horse", "crane", P(0, 0, -.2f), Steed());
        foreach (int x in new[] { -1, 1 }) toy.Part(x < 0 ? "fore" : "hind", "horse", P(x * .38f, .62f, .2f), Leg(x * .02f));
        return toy.Part("pig", "crane", P(0, 0, 0))
            .Part("friend", "crane", P(-2.2f, 0, .3f));
    }

    /// <summary>He is 1.86 high without what stands on him, and the ring above him is at 2.4.</summary>
    static Solid Barrel()
    {
        var s = Lathe(34, .05f, (0, .24f), (.44f, .24f), (.68f, .7f), (.62f, 1.08f), (.34f, 1.26f), (0, 1.26f)).Metal(Armour)
            .Add(Ringlet(.69f, .05f, 36, 6).Turn(0, 90).Move(0, .86f, 0).Felt(Robe),
            Ringlet(.57f, .03f, 34, 6).Turn(0, 90).Move(0, .46f, 0).Metal(Brass),
            Egg(.2f, .13f, .2f, 18).Move(.56f, 1.17f, 0).Mirror().Metal("#c3ccd6"),
            Limb(P(.24f, .3f, 0), P(.26f, .08f, .02f), .14f, .12f, 10).Mirror().Metal(Steel),
            Egg(.16f, .08f, .24f, 14).Move(.26f, .08f, .1f).Mirror().Metal(Armour),
            Tube(.12f, .1f, 10, 1, P(.62f, 1.1f, .04f), P(.84f, .94f, .16f), P(.86f, .76f, .28f)).Mirror().Metal(Armour));
        s.Add(Lathe(26, .02f, (0, 1.22f), (.32f, 1.22f), (.34f, 1.52f), (.3f, 1.84f), (0, 1.85f)).Metal(Armour),
            Box(.48f, .15f, .14f, .03f).Move(0, 1.58f, .26f).Paint(Ink), Eyes(.1f, .065f).Move(0, 1.58f, .33f),
            Box(.045f, .36f, .04f, .01f).Move(0, 1.52f, .37f).Metal(Brass));
        foreach (int x in new[] { -1, 1 }) s.Add(Limb(P(x * .42f, 1.24f, -.2f), P(0, 2.36f, 0), .022f, .022f, 6).Paint(Cream));
        return s.Add(Limb(P(0, 2.3f, 0), P(0, 3.4f, 0), .03f, .03f, 8).Paint(Cream),
            Ringlet(.08f, .025f, 16, 6).Move(0, 2.38f, 0).Metal(Brass));
    }

    const string Coat = "#b98e6c";

    /// <summary>A horse that looks to the left, 1.6 high. It has seen who is coming.</summary>
    static Solid Steed()
    {
        var s = Egg(.62f, .3f, .28f, 24).Move(0, .72f, 0).Felt(Coat, .5f).Add(HorseHead(Coat, Cream).Move(.4f, .78f, 0),
            Egg(.3f, .28f, .3f, 20).Move(0, .76f, 0).Felt(Robe, .5f), Egg(.26f, .1f, .22f, 18).Move(0, 1.02f, 0).Felt(Blush, .4f),
            Egg(.06f, .14f, .2f, 14).Move(.26f, 1.08f, 0).Felt(Blush, .4f), Egg(.06f, .18f, .2f, 14).Move(-.26f, 1.1f, 0).Felt(Blush, .4f), Tube(.07f, .03f, 8, 1, P(-.58f, .8f, 0),
            P(-.8f, .7f, 0), P(-.84f, .4f, 0)).Felt(Cream, .6f));
        foreach (int x in new[] { -1, 1 })
            s.Add(Leg(x * .02f).Move(x * .38f, .62f, -.14f));
        return s.Size(-1, 1, 1);
    }

    /// <summary>It hangs from the hip.</summary>
    static Solid Leg(float aside) => Limb(P(0, 0, 0), P(aside, -.54f, 0), .09f, .06f, 10).Felt(Coat, .5f)
        .Add(Lathe(12, .01f, (0, 0), (.08f, 0), (.065f, .1f), (0, .1f)).Move(aside, -.62f, 0).Felt(Walnut));

    static Pose CraneAt(float t)
    {
        t = Staged(t, Tries * Try, 5.7f);
        float into = t % Try, down = Curves.Soft(Dangles, Dangles + .9f, into) * (1 - Curves.Soft(Try - .9f, Try, into));
        // he swings while he hangs, and stands like a tower
        float wide = (1 - Curves.Soft(Dangles - .3f, Dangles + .9f, into)) * Curves.Soft(0, .5f, into + .5f)
            + Curves.Soft(Try - .7f, Try, into), swing = 6f * Min(1, wide) * Sin((into + .9f) / 2.75f * Tau);
        float turned = 360 * Worked(into) / Worked(Try);
        var pose = new Pose().Turn("rope", 0, 0, swing).Shift("knight", 0, Lift * (1 - down), 0).Turn("sails", 0, 0, -turned * 2);
        for (int i = 1; i <= 6; i++) pose.Turn($"{i}", 0, 0, Min(1, wide) * 9 * Sin((into + .5f) / 1.375f * Tau + i * .4f));
        float aside = Curves.Soft(Dangles - .3f, Dangles + .7f, into) * (1 - Curves.Soft(Try - .6f, Try, into));
        return pose.Shift("horse", -1.42f * aside, .12f * Sin(aside * PI), 0).Turn("horse", 0, 0, 5 * Sin(aside * Tau))
            .Turn("fore", 0, 0, -52 * Sin(aside * PI)).Turn("hind", 0, 0, 30 * Sin(aside * PI))
            .Shift("pig", 1.1f * Sin(t / Try * Tau), 0, 1.45f + .3f * Cos(t / Try * Tau));
    }

    /// <summary>Seconds that the sails have turned.</summary>
    static float Worked(float into) => Min(into, Dangles + .9f) + Max(0, into - Try + .9f);
}
