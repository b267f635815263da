/*
 * Dresses the walker's skeleton as a showman. Make lays out the joints with the same numbers as
 * Walker.Make, hangs clothes on them by name, lets Walker.Head add face, jaw and hat, and puts a
 * cane in one hand. It works in the walker's measure up to the last call, where Grow brings the
 * toy to Size. If the skeleton changes here or there, the shared face has to fit two different
 * bodies.
 */
namespace Models;

/// <summary>The showman: a wooden walker, 1.6 times as tall, in his best clothes.</summary>
static class Showman
{
    public static IEnumerable<Model> All =>
    [
        new("showman", Kind.Thing, Make) { Open = Person.Open },
    ];

    public const float Size = 1.6f;
    /// <summary>
    /// Skin comes from Walker because Walker.Head paints the face with it; another colour here
    /// would change only the hands.
    /// </summary>
    const string Coat = "#cf2f27", Gold = "#f5bb33", Skin = Walker.Skin;

    public static Toy Make()
    {
        var w = Person.Skeleton(new(.84f, .10f, .37f, .345f, .05f, .52f, .265f, .40f, .29f, .25f, .2f));
        w.On("hips", Trunk(.8f, (-.06f, .15f, .11f), (.04f, .155f, .115f)).Felt(Ink), Band(.14f, .172f, .01f, .07f).Size(1, 1, .78f)
            .Metal(Gold, .2f));
        // One coat tail, drawn where x is above 0. It starts at x .02, so Mirror leaves a slit of
        // about .04 between the two.
        Solid tail = Cut([new(.02f, .06f), new(.175f, .06f), new(.185f, -.18f), new(.11f, -.47f), new(.05f, -.42f)], .035f, .012f, .03f);
        w.On("hips", tail.Turn(0, 9).Move(0, 0, -.145f).Mirror().Felt(Coat),
            Ball(.022f, 10).Move(.07f, .055f, -.165f).Mirror().Metal(Gold, .2f));
        // Flat pieces are layered by z: shirt front at .131, lapels at .137, bow tie at about
        // .155. On the tie Gloss follows Add and so colours knot and wings at once.
        w.On("chest",
            Trunk(.8f, (.0f, .165f, .125f), (.14f, .17f, .13f), (.32f, .225f, .14f), (.42f, .175f, .11f)).Felt(Coat),
            Person.Pin(.06f).Move(0, .49f, 0),
            Cut([new(-.085f, .43f), new(.085f, .43f), new(.10f, .30f), new(.045f, .02f), new(-.045f, .02f), new(-.10f, .30f)], .03f, .01f,
                .02f).Move(0, 0, .131f).Felt(Cream),
            Cut([new(.085f, .44f), new(.17f, .37f), new(.13f, .30f), new(.15f, .27f), new(.052f, .08f), new(.10f, .30f)], .035f, .01f, .01f)
                .Move(0, 0, .137f).Mirror().Felt("#8f1f2a"),
            Egg(.024f, .024f, .02f, 10).Move(0, .385f, .155f).Add(Egg(.06f, .036f, .02f, 12).Turn(0, 0, 12).Move(.055f, .385f, .150f)
                .Mirror()).Gloss(Ink, .3f));
        for (int i = 0; i < 3; i++) w.On("chest", Ball(.017f, 8).Move(0, .10f + i * .075f, .15f + i * .003f).Metal(Gold, .2f));
        foreach (var (side, s) in Person.Sides)
        {
            w.On("arm" + side, Person.Pin(.062f), Limb(P(0, -.06f, 0), P(0, -.23f, 0), .078f, .064f, 12).Felt(Coat),
                Egg(.095f, .04f, .09f, 14).Move(s * .01f, .04f, 0).Metal(Gold, .22f));
            w.On("fore" + side, Person.Pin(.05f), Limb(P(0, -.05f, 0), P(0, -.19f, 0), .06f, .056f, 12).Felt(Coat),
                Band(.045f, .074f, -.225f, -.15f).Felt(Cream), Ball(.015f, 8).Move(s * .074f, -.19f, 0).Metal(Gold, .2f));
            w.On("hand" + side, Person.Hand(s, 1.05f, 14).Paint(Skin));
            // The gold stripe runs from x .088 to .074, the trouser's own radii at these heights,
            // so it stays half sunk in the cloth all the way down.
            w.On("thigh" + side, Limb(P(0, -.05f, 0), P(0, -.30f, 0), .088f, .074f, 12).Felt(Ink),
                Limb(P(s * .088f, -.05f, 0), P(s * .074f, -.30f, 0), .008f, .008f, 5).Metal(Gold, .3f));
            w.On("shin" + side, Person.Pin(.066f), Limb(P(0, -.07f, 0), P(0, -.27f, 0), .07f, .058f, 12).Felt(Ink),
                Lathe(14, .01f, (.05f, -.33f), (.08f, -.33f), (.064f, -.22f), (.05f, -.22f)).Felt(Cream));
            w.On("foot" + side, Person.Shoe(.27f, .08f, .05f, .087f).Gloss(Ink, .15f), Person.Pin(.05f));
        }
        // Metal comes before Add, so that band and star keep the coat's colour.
        var hat = Lathe(28, .012f, (0, 0), (.245f, 0), (.25f, .026f), (.138f, .036f), (.130f, .20f), (.152f, .33f), (0, .335f))
            .Metal(Gold, .2f)
            .Add(Band(.11f, .142f, .035f, .105f).Felt(Coat), Star(.055f, .02f).Move(0, .20f, .138f).Paint(Coat));
        Walker.Head(w, hat);
        w.On("head", Tube(.022f, .006f, 8, 1, P(.004f, .166f, .196f), P(.05f, .150f, .200f), P(.115f, .168f, .180f), P(.155f, .215f, .16f),
            P(.135f, .245f, .165f))
            .Mirror().Gloss(Ink, .3f));
        return w.Part("cane", "handR", P(0, -.085f, .012f), Limb(P(0, .02f, 0), P(0, -.68f, 0), .017f, .014f, 10).Gloss(Ink, .2f),
            Ball(.044f, 16).Move(0, .05f, 0).Metal(Gold, .15f), Band(.01f, .022f, -.03f, 0).Metal(Gold, .2f),
            Lathe(12, .004f, (0, -.71f), (.02f, -.71f), (.018f, -.63f), (0, -.63f)).Metal(Gold, .2f)).Grow(Size);
    }
}
