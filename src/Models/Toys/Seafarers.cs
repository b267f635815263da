/*
 * Builds two dolls and an oar from rounded solids. Doll gives both figures a coat, head, nose,
 * arms, hands and one eye, at x = .065; Pirate puts a patch on the other side, Sailor a second
 * eye. What they add is placed by Doll's measures, so a change there has to be followed in both.
 */
using static System.MathF;

namespace Models;

/// <summary>Pirate and sailor in the round. They turn up in many chapters, from the hips up, .95 high.</summary>
static class Seafarers
{
    public static Solid Pirate()
    {
        var s = Doll("#7b5748", "#e0ad88").Add(Egg(.155f, .13f, .1f, 20).Move(0, .47f, .08f).Felt("#4a3932", .7f),
            Disc(.045f, .02f, .006f, 16).Move(-.065f, .625f, .165f).Paint(Ink), Tube(.012f, .012f, 6, 1, P(-.17f, .7f, .02f),
            P(-.05f, .67f, .165f), P(.13f, .58f, .11f)).Paint(Ink),
            Cut([new(-.33f, .7f), new(.33f, .7f), new(.24f, .84f), new(.08f, .93f), new(-.08f, .93f), new(-.24f, .84f)], .2f, .03f, .04f)
            .Move(0, 0, .02f).Felt("#343a4c", .5f), Star(.06f, .02f).Move(0, .81f, .13f).Paint(Cream));
        for (int i = 0; i < 3; i++) s.Add(Ball(.025f, 10).Move(0, .14f + i * .09f, .165f).Metal(Brass));
        return s;
    }

    public static Solid Sailor()
    {
        var s = Doll("#e9e6da", "#e8b793")
            .Add(Lathe(26, .02f, (0, .7f), (.17f, .7f), (.24f, .8f), (.2f, .87f), (0, .88f)).Felt("#f2f0e8", .5f),
            Band(.17f, .19f, .69f, .75f).Felt("#5a7ca3", .5f), Ball(.045f, 12).Move(0, .9f, 0).Felt("#5a7ca3", .5f),
            Egg(.03f, .042f, .02f, 12).Move(-.065f, .625f, .165f).Paint(Ink),
            Cut([new(-.14f, .43f), new(.14f, .43f), new(0, .28f)], .05f, .01f, .02f).Move(0, 0, .14f).Felt("#5a7ca3", .5f));
        // Each ring takes its radius from the coat, an egg that reaches .2 sideways and .28 up
        // from its middle at y = .22. The lowest ring lies .14 below that: .2 * sqrt(1 - .25) =
        // .173. Beyond .28 the root would be NaN. Size then fits the depth, .16 / .2 = .8.
        for (int i = 0; i < 4; i++) s.Add(Ringlet(.2f * Sqrt(1 - Pow((i * .09f - .14f) / .28f, 2)), .014f, 26, 5).Turn(0, 90)
            .Size(1, 1, .8f).Move(0, .08f + i * .09f, 0).Felt("#5a7ca3", .5f));
        return s;
    }

    static Solid Doll(string coat, string skin) => Egg(.2f, .28f, .16f, 26).Move(0, .22f, 0).Felt(coat, .5f)
        .Add(Ball(.18f, 26).Move(0, .6f, .01f).Felt(skin, .4f), Ball(.04f, 12).Move(0, .585f, .2f).Felt(skin, .4f),
        Egg(.03f, .042f, .02f, 12).Move(.065f, .625f, .165f).Paint(Ink),
        Tube(.06f, .05f, 8, .8f, P(.19f, .34f, 0), P(.25f, .2f, .1f), P(.16f, .18f, .24f)).Mirror().Felt(coat, .5f),
        Ball(.05f, 10).Move(.15f, .18f, .26f).Mirror().Felt(skin, .4f));

    /// <summary>
    /// The blade's -42 degrees follow the shaft, which runs .62 across and .56 down.
    /// </summary>
    public static Solid Oar() => Limb(P(-.12f, .14f, 0), P(.5f, -.42f, .12f), .022f, .022f, 8).Wood(Oak)
        .Add(Egg(.16f, .07f, .025f, 16).Turn(0, 0, -42).Move(.58f, -.49f, .14f).Paint(Cream));
}
