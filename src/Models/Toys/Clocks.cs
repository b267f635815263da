/*
 * Builds an alarm clock as a toy whose joints hang on one body, with the origin in the middle of
 * the dial. Hands, hammer and bells are joints of their own, placed at the points about which they
 * turn, so they can move while the body stays. Hand cuts the outline for both hands.
 */
namespace Models;

/// <summary>An alarm clock with two bells, a hammer between them, and all that it is made of.</summary>
static class Clocks
{
    public static IEnumerable<Model> All =>
    [
        new("alarm-clock", Kind.Thing, Make),
    ];

    public static Toy Make()
    {
        // Height of the dial's middle: the feet reach .38 down and are .04 thick at the end, so
        // they just touch the floor.
        const float middle = .42f;
        var c = new Toy().Part("clock", "", P(0, middle, 0),
            Disc(.33f, .2f, .05f, 32).Gloss(Red, .14f).Tinted(), Ringlet(.285f, .022f, 30, 6).Move(0, 0, .1f).Metal(Brass, .2f),
            Disc(.275f, .03f, .006f, 30).Move(0, 0, .095f).Paint(Cream, roughness: .2f),
            Limb(P(.17f, -.26f, 0), P(.24f, -.38f, 0), .03f, .04f, 8).Metal(Brass, .25f).Mirror(),
            Ringlet(.07f, .014f, 16, 6).Move(0, .5f, 0).Metal(Brass, .25f),
                Limb(P(0, .31f, 0), P(0, .44f, 0), .014f, .014f, 6).Metal(Steel));
        // A mark is first moved up to the rim and then turned about the middle, 30 degrees a step;
        // the other order would leave them in one spot. Those at 0, 3, 6 and 9 are larger.
        for (int i = 0; i < 12; i++)
        {
            bool isQuarter = i % 3 == 0;
            c.On("clock", Box(isQuarter ? .03f : .016f, isQuarter ? .06f : .035f, .01f, .003f).Move(0, .22f, .113f).Turn(0, 0, i
                * 30).Paint(Ink));
        }
        // Depths are stacked so that the hands pass freely: the hour hand ends at .127, and the
        // minute hand begins at .131.
        c.Part("hour", "clock", P(0, 0, .122f), Hand(.018f, .15f));
        c.Part("minute", "clock", P(0, 0, .136f), Hand(.013f, .21f), Disc(.022f, .02f, .005f, 12).Metal(Brass));
        var hammer = Limb(P(0, 0, 0), P(0, .1f, 0), .01f, .01f, 6).Add(Ball(.032f, 10).Move(0, .11f, 0));
        c.Part("hammer", "clock", P(0, .33f, .04f), hammer.Metal(Steel, .2f));
        // The sign s puts a bell on its side and tilts it. The knob isn't tilted with it, so its
        // place is worked out by hand to meet the leaning crown.
        foreach (var (side, s) in Person.Sides)
            c.Part("bell" + side, "clock", P(s * .2f, .3f, 0),
                Lathe(20, .006f, (0, .0f), (.12f, 0), (.12f, .02f), (.1f, .08f), (.05f, .12f), (0, .13f)).Turn(0, 0, -s * 32)
                    .Metal(Brass, .16f),
                Ball(.018f, 8).Move(s * .075f, .115f, 0).Paint(Red));
        return c;
    }

    /// <summary>
    /// The pivot is at 0, with a short tail of .035 behind it. The taper ends at four fifths of the
    /// length, then comes the point.
    /// </summary>
    static Solid Hand(float width, float length)
    {
        float tip = length * .8f, narrow = width * .65f;
        Vector2[] outline = [new(-width, -.035f), new(width, -.035f), new(narrow, tip), new(0, length), new(-narrow, tip)];
        return Cut(outline, .01f, .003f).Paint(Ink);
    }
}
