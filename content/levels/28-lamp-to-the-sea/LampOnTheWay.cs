/*
 * Builds a lamp on a cart, bare or under a cloth, and two racers on wheels. Models pairs names
 * with factories, and a shape is made when its factory is called. Cart sets either load on the
 * same cart, so the two lamps differ in the load alone. Bulb joins a glass ball to Socket and
 * ShyFace, which WarehouseTrials uses for its lamps too.
 */
using static System.MathF;

namespace Models;

/// <summary>Who travels through levels 271 to 280: the new lamp on its cart, and behind it pirate and sailor, who have bet on who is first at the lighthouse.</summary>
public sealed class LampOnTheWay : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("lamp-far", Kind.Thing, static () => Cart(Bulb(.6f).Move(0, 1.66f, 0))) { Finest = .42f },
        new("lamp-far-covered", Kind.Thing, static () => Cart(Covered())) { Finest = .42f },
        new("bet-runners", Kind.Thing, BetRunners) { Finest = .42f },
    ];

    /// <summary>A bulb with a shy face, placed by the middle of its glass.</summary>
    internal static Solid Bulb(float r, string glass = "#e4efe6") => Ball(r, 52).Gloss(glass, .14f).Add(Socket(r), ShyFace(r));

    /// <summary>
    /// Measured from the middle of the glass, with lengths as multiples of r. At the collar's upper
    /// edge, -.66r, a ball of radius r is only .75r wide, so the collar's .78r closes round it.
    /// </summary>
    internal static Solid Socket(float r)
    {
        var s = Lathe(40, .02f * r, (0, -1.24f * r), (.46f * r, -1.24f * r), (.78f * r, -.66f * r), (0, -.66f * r)).Gloss("#d5e2d8", .14f)
            .Add(Lathe(34, .03f * r, (0, -1.72f * r), (.24f * r, -1.72f * r), (.44f * r, -1.58f * r),
            (.44f * r, -1.16f * r), (0, -1.16f * r)).Metal(Brass));
        // Three turns of thread, at -1.24r, -1.36r and -1.48r. Add changes s itself, so its result
        // can be dropped.
        for (int i = 0; i < 3; i++) s.Add(Ringlet(.45f * r, .04f * r, 32, 6).Turn(0, 90).Move(0, (-1.24f - .12f * i) * r, 0)
            .Metal("#c28f3e"));
        return s;
    }

    /// <summary>It looks down to one side, and its cheeks are warm.</summary>
    internal static Solid ShyFace(float r)
    {
        var s = Tube(.026f * r, .026f * r, 8, 1, P(-.1f * r, -.2f * r, .985f * r), P(0, -.235f * r, .985f * r),
            P(.1f * r, -.2f * r, .985f * r)).Paint(Ink);
        // The places change sides with x, but the pupils' shift of -.035 stays outside that
        // product: they land at -.325r and .255r, both moved the same way. A mirrored half would
        // make it squint.
        foreach (int x in new[] { -1, 1 })
            s.Add(Egg(.15f * r, .19f * r, .07f * r, 24).Turn(x * 17).Move(x * .29f * r, .08f * r, .93f * r).Paint(Snow),
                Egg(.085f * r, .11f * r, .04f * r, 18).Turn(x * 17).Move((x * .29f - .035f) * r, .03f * r, .985f * r).Paint(Ink),
                Ball(.026f * r, 8).Move((x * .29f - .015f) * r, .08f * r, 1.025f * r).Paint(Snow),
                Egg(.13f * r, .085f * r, .05f * r, 18).Turn(x * 30).Move(x * .5f * r, -.17f * r, .84f * r).Paint("#eda596"),
                Tube(.02f * r, .016f * r, 6, 1, P(x * .17f * r, .36f * r, .925f * r), P(x * .29f * r, .37f * r, .9f * r),
                P(x * .4f * r, .31f * r, .87f * r)).Paint("#8a7a68"));
        return s;
    }

    // ---------------------------------------------------------------- far behind

    /// <summary>A flat cart with straw, and what rides on it.</summary>
    static Solid Cart(Solid load)
    {
        // The load isn't lifted here, so it must bring its height above the ground. The bulb's
        // 1.66 puts the foot of its socket at 1.66 - 1.72 * .6 = .63, sunk into straw that reaches
        // .76.
        var s = Box(1.7f, .12f, .9f, .03f).Move(0, .5f, 0).Wood(Plank).Add(Box(1.74f, .2f, .05f, .02f).Move(0, .58f, .46f).Paint(Shade),
            Limb(P(.8f, .5f, .2f), P(1.6f, .3f, .3f), .035f, .03f, 8).Wood(Oak),
            Lathe(26, .05f, (0, .54f), (.6f, .54f), (.5f, .74f), (0, .76f)).Felt("#dcb565", .7f));
        foreach (int x in new[] { -1, 1 })
            s.Add(Ringlet(.34f, .045f, 34, 8).Move(x * .52f, .38f, .52f).Wood(Walnut),
                Disc(.09f, .08f, .02f, 16).Move(x * .52f, .38f, .52f).Metal(Brass),
                Box(.05f, .64f, .03f, .008f).Move(x * .52f, .38f, .52f).Wood(Oak),
                Box(.64f, .05f, .03f, .008f).Move(x * .52f, .38f, .52f).Wood(Oak));
        return s.Add(load);
    }

    /// <summary>Somebody has put a cloth over it, and it glows below the hem.</summary>
    static Solid Covered()
    {
        const string cloth = "#8a86b0";
        var s = Lathe(40, .04f, (0, .8f), (.74f, .8f), (.7f, 1.1f), (.64f, 1.7f), (.42f, 2.18f), (0, 2.3f)).Felt(cloth, .6f)
            .Add(Band(.4f, .84f, .62f, .8f).Glow("#ffd98a"), Ringlet(.72f, .035f, 44, 6).Turn(0, 90).Move(0, .83f, 0).Felt("#d9b45c", .5f));
        // One fold is bent just outside the cloth's outline, then turned about the middle. 14
        // steps of 25.7 degrees make 359.8, and an even count keeps the two shades alternating
        // where the circle closes.
        for (int i = 0; i < 14; i++) s.Add(Tube(.05f, .03f, 6, 1, P(.73f, .84f, 0), P(.67f, 1.5f, 0), P(.46f, 2.1f, 0)).Turn(i * 25.7f)
            .Felt(i % 2 == 0 ? "#7c78a3" : "#9a96bd", .6f));
        return s;
    }

    /// <summary>Half a barrel and a boat, both on wheels, and both are rowed.</summary>
    static Toy BetRunners()
    {
        var barrel = Lathe(28, .03f, (0, .14f), (.3f, .14f), (.36f, .36f), (.34f, .56f), (0, .56f)).Wood("#a9784f")
            .Add(Ringlet(.335f, .02f, 30, 6).Turn(0, 90).Move(0, .24f, 0).Metal(Steel),
            Ringlet(.35f, .02f, 30, 6).Turn(0, 90).Move(0, .48f, 0).Metal(Steel), Castors(.2f, .3f), Seafarers.Pirate().Move(0, .5f, 0));
        var boat = Cut([new(-.66f, .5f), new(.72f, .56f), new(.46f, .16f), new(-.5f, .16f)], .5f, .05f, .05f).Paint("#86a9b8")
            .Add(Cut([new(-.67f, .44f), new(.71f, .5f), new(.7f, .57f), new(-.68f, .51f)], .53f, .015f).Paint(Cream), Castors(.36f, .27f),
            Seafarers.Sailor().Move(-.02f, .47f, 0));
        // Places count from the parent part: oar1 ends up at x = -.85 + .1 = -.75 and goes where
        // the pirate goes.
        return new Toy().Part("bet", "", P(0, 0, 0)).Part("pirate", "bet", P(-.85f, 0, .1f), barrel)
            .Part("oar1", "pirate", P(.1f, .74f, .3f), Seafarers.Oar()).Part("sailor", "bet", P(.75f, 0, -.2f), boat)
            .Part("oar2", "sailor", P(.1f, .72f, .3f), Seafarers.Oar());

        // Radius and height are both .13, so the wheels touch the ground. Mirror has to follow
        // Move, or both wheels would lie at x = 0.
        static Solid Castors(float x, float z) => Disc(.13f, .06f, .015f, 20).Wood(Walnut).Add(Disc(.04f, .08f, .01f, 10).Metal(Brass))
            .Move(x, .13f, z).Mirror();
    }
}
