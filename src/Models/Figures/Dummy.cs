/*
 * Builds a dummy from the foot up: post, body, head, hat, and then an arm with its hand for each
 * side. Hat, arms and hands are joints that can be taken away by themselves. Their pegs are solids
 * on the part that carries them, so head, body and arm keep the pegs when the clothes or limbs are
 * gone.
 */
namespace Models;

/// <summary>The practice dummy on its sprung post. Hat, arms and hands are pegged on; the pegs stay behind.</summary>
static class Dummy
{
    public static IEnumerable<Model> All =>
    [
        new("dummy", Kind.Thing, Make),
    ];

    const string Sack = "#dfbd83";

    public static Toy Make()
    {
        // The second beam lies .005 higher, so the tops of the crossing beams are not in one
        // plane.
        var foot = Box(.75f, .07f, .13f, .02f).Move(0, .035f, 0).Add(Box(.13f, .07f, .6f, .02f).Move(0, .04f, 0)).Wood(Oak);
        var d = new Toy().Part("base", "", P(0, 0, 0), foot, Limb(P(0, .05f, 0), P(0, .6f, 0), .045f, .045f, 10).Wood(Walnut));
        // Size flattens the sack to .78 of its depth: the widest radius, .235, reaches just .183
        // forward. The target at .178 therefore lies on the belly; change both together.
        d.Part("body", "base", P(0, .58f, 0),
            Lathe(22, .04f, (0, 0), (.13f, 0), (.215f, .12f), (.235f, .30f), (.20f, .48f), (.09f, .55f), (0, .55f)).Size(1, 1, .78f)
                .Felt(Sack),
            Boards.Rings(.14f, Red, Cream, Red).Move(0, .28f, .178f),
            Ringlet(.172f, .022f, 20, 6).Turn(0, 90).Size(1, 1, .8f).Move(0, .065f, 0).Felt(Walnut));
        var cross = Box(.075f, .018f, .02f, .006f).Turn(0, 0, 45).Add(Box(.075f, .018f, .02f, .006f).Turn(0, 0, -45));
        d.Part("head", "body", P(0, .55f, 0),
            Egg(.165f, .18f, .16f, 18).Move(0, .16f, 0).Felt(Sack),
            Ringlet(.085f, .02f, 16, 6).Turn(0, 90).Felt(Red),
            Disc(.034f, .03f, .008f, 14).Move(.062f, .19f, .15f).Paint(Ink),
            cross.Move(-.062f, .19f, .152f).Paint(Ink),
            Tube(.008f, .008f, 6, 1, P(-.07f, .10f, .143f), P(0, .075f, .152f), P(.07f, .10f, .143f)).Paint(Ink),
            Limb(P(0, .32f, 0), P(0, .37f, 0), .02f, .02f, 6).Wood(Oak));
        var hat = Lathe(22, .02f, (0, -.01f), (.30f, -.03f), (.31f, -.01f), (.16f, .03f), (.135f, .14f), (0, .165f)).Felt(Sun, .4f)
            .Add(Band(.1f, .166f, .03f, .07f).Felt(Red));
        // The tilt is given to the solid and not to the joint, which starts without a turn.
        d.Part("hat", "head", P(0, .27f, 0), hat.Turn(0, -5, -7));
        foreach (var (side, s) in Person.Sides) AddArm(d, side, s);
        return d;
    }

    static void AddArm(Toy d, string side, int s)
    {
        // The peg reaches from .16 to .25, past the arm's joint at .225, but belongs to the body.
        d.On("body", Limb(P(s * .16f, .44f, 0), P(s * .25f, .44f, 0), .025f, .022f, 6).Wood(Oak));
        d.Part("arm" + side, "body", P(s * .225f, .44f, 0),
            Limb(P(s * .03f, 0, 0), P(s * .30f, 0, 0), .07f, .062f, 10).Felt(Teal),
            Lathe(10, .01f, (.06f, 0), (.082f, 0), (.082f, .05f), (.06f, .05f)).Turn(0, 0, -s * 90).Move(s * .29f, 0, 0).Felt(Cream),
            Limb(P(s * .3f, 0, 0), P(s * .40f, 0, 0), .02f, .018f, 6).Wood(Oak));
        // i - 1 is -1, 0 and 1, which spreads the fingers by 22 degrees around the middle one.
        // Turning before moving pivots each about its own root.
        var fingers = Limb(P(0, 0, 0), P(s * .07f, 0, 0), .027f, .024f, 6)
            .Repeat(3, (q, i) => q.Turn(0, 0, s * (i - 1) * 22).Move(s * .11f, (i - 1) * .042f, 0));
        d.Part("hand" + side, "arm" + side, P(s * .37f, 0, 0),
            Egg(.075f, .07f, .045f, 12).Move(s * .06f, 0, 0).Add(fingers, Limb(P(s * .04f, .04f, 0), P(s * .06f, .12f, 0), .027f, .024f, 6))
                .Felt(Cream));
    }
}
