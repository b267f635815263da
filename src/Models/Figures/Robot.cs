/*
 * Builds the robot as a toy of named joints and lists it as a model. Make lets Person.Skeleton lay
 * out the joints, then hangs solids on them by name with On, which changes the toy in place, so
 * its result can be dropped. Part adds one more joint at the end and hands the toy back. Positions
 * count from the joint that a solid hangs on, so its solids follow when a number in the skeleton
 * changes.
 */
namespace Models;

/// <summary>The tin robot. The bright spring in its shoulder only shows when the arm has gone.</summary>
static class Robot
{
    public static IEnumerable<Model> All =>
    [
        new("robot", Kind.Thing, Make) { Open = Person.Open },
    ];

    const string Shell = "#e0573f";

    static Solid Sheet(Solid s, string colour = Shell) => s.Metal(colour, .28f);

    public static Toy Make()
    {
        var r = Person.Skeleton(new(.62f, .13f, .26f, .235f, .04f, .50f, .315f, .34f, .24f, .20f, .17f));
        r.On("hips", Sheet(Box(.34f, .14f, .24f, .04f), Steel));
        r.On("chest",
            Sheet(Box(.52f, .44f, .34f, .06f).Move(0, .25f, 0)),
            Box(.36f, .2f, .03f, .012f).Move(0, .28f, .17f).Paint(Cream),
            Disc(.068f, .03f, .008f, 18).Move(-.085f, .28f, .19f).Paint(Sun),
            Box(.012f, .06f, .01f, .003f).Turn(0, 0, -35).Move(-.07f, .295f, .21f).Paint(Ink),
            Person.Pin(.06f).Move(0, .49f, 0));
        // The loop below counts to 3 by itself, so this list and that bound must change together.
        string[] lamps = [Red, Sun, Leaf];
        for (int i = 0; i < 3; i++)
        {
            r.On("chest", Ball(.024f, 8).Move(.04f + i * .055f, .32f, .188f).Glow(lamps[i]),
                Box(.13f, .014f, .012f, .004f).Move(.095f, .265f - i * .026f, .188f).Paint(Steel));
        }
        // Whole-number division puts two bolts in a row: i % 2 picks the side, x -.225 or .225,
        // and i / 2 the height, so i = 5 lands at x .225, y .08 + 2 * .113 = .306.
        for (int i = 0; i < 8; i++) r.On("chest", Ball(.012f, 5).Move((i % 2 * 2 - 1) * .225f, .08f + i / 2 * .113f, .17f).Metal(Brass));
        foreach (var (side, s) in Person.Sides)
        {
            // The coils hang on the chest, so they stay behind when an arm goes. Each lies .026
            // further out: .265, .291, .317, times s.
            r.On("chest", Ringlet(.045f, .012f, 12, 6).Repeat(3, (q, i) => q.Turn(90).Move(s * (.265f + i * .026f), .34f, 0)).Metal(Brass));
            r.On("arm" + side, Sheet(Ball(.085f, 12), Sun), Sheet(Limb(P(0, -.06f, 0), P(0, -.20f, 0), .05f, .05f, 10), Steel));
            r.On("fore" + side, Person.Pin(.055f), Sheet(Lathe(12, .02f, (0, -.17f), (.085f, -.17f), (.06f, -.03f), (0, -.03f))));
            r.On("hand" + side, Sheet(Ringlet(.06f, .02f, 14, 6), Coral).Move(0, -.06f, 0).Size(1, 1.1f, 1.2f));
            r.On("thigh" + side, Sheet(Limb(P(0, -.03f, 0), P(0, -.22f, 0), .055f, .055f, 10), Steel));
            r.On("shin" + side, Person.Pin(.06f), Sheet(Box(.15f, .17f, .16f, .03f).Move(0, -.13f, 0)));
            r.On("foot" + side, Sheet(Box(.19f, .075f, .27f, .03f).Move(0, -.06f, .04f), Coral));
        }
        r.On("head",
            Sheet(Box(.36f, .27f, .28f, .06f).Move(0, .17f, 0)),
            Box(.28f, .12f, .03f, .02f).Move(0, .2f, .14f).Gloss(Ink, .1f),
            Ball(.034f, 10).Move(.07f, .2f, .155f).Glow("#ffe08a").Mirror(),
            Box(.16f, .022f, .02f, .008f).Move(0, .085f, .142f).Paint(Steel),
            Sheet(Lathe(12, .01f, (0, 0), (.05f, 0), (.05f, .04f), (0, .04f)).Turn(0, 0, -90).Move(.175f, .18f, 0), Coral).Mirror());
        return r.Part("tail", "head", P(0, .30f, 0), Sheet(Limb(P(0, 0, 0), P(0, .13f, 0), .01f, .01f, 6), Steel),
            Ball(.036f, 10).Move(0, .15f, 0).Glow(Red));
    }
}
