/*
 * Builds the walker and supplies the face that the showman wears too. Make lays out the skeleton,
 * hangs clothes and limbs on its joints and ends with Head, which adds the face, a jaw and the hat
 * it is given. Head needs a toy that already has its head joint, and changes that toy, so a caller
 * may drop the result, as Showman.Make does.
 */
namespace Models;

/// <summary>The wooden walker: long, bent and a little foolish. Hat and jaw have joints of their own.</summary>
static class Walker
{
    public static IEnumerable<Model> All =>
    [
        new("walker", Kind.Thing, Make) { Open = Person.Open },
    ];

    public const string Skin = "#9cc069";
    const string Trousers = "#3c6480";

    public static Toy Make()
    {
        var w = Person.Skeleton(new(.84f, .10f, .37f, .345f, .05f, .52f, .265f, .40f, .29f, .25f, .2f));
        // Thirteen points, .5236 or 30 degrees apart: the last, at 360, falls on the first and
        // closes the rope. It runs .01 outside the top of the hips, .165 by .125 against .155 by
        // .115.
        var rope = Tube(.02f, .02f, 6, .5f,
            [.. Enumerable.Range(0, 13).Select(i => P(.165f * MathF.Sin(i * .5236f), .05f, .125f * MathF.Cos(i * .5236f)))]);
        w.On("hips", Trunk(.8f, (-.06f, .15f, .11f), (.04f, .155f, .115f)).Felt(Trousers), rope.Felt(Oak));
        w.On("chest",
            Trunk(.8f, (.0f, .15f, .11f), (.14f, .16f, .115f), (.32f, .205f, .125f), (.42f, .165f, .10f)).Felt(Plum),
            Person.Pin(.06f).Move(0, .49f, 0),
            Box(.13f, .13f, .02f, .008f).Turn(0, 0, 12).Move(.08f, .2f, .118f).Felt(Sun),
            Cut([new(-.11f, .42f), new(0, .22f), new(.11f, .42f)], .03f, .01f, .02f).Move(0, 0, .108f).Felt(Cream),
            Cut([new(-.03f, .40f), new(.03f, .40f), new(.035f, .16f), new(0, .11f), new(-.035f, .16f)], .03f, .01f, .01f)
                .Turn(0, 0, 7).Move(0, 0, .128f).Felt(Coral));
        foreach (var (side, s) in Person.Sides)
        {
            w.On("arm" + side, Person.Pin(.062f), Limb(P(0, -.06f, 0), P(0, -.23f, 0), .07f, .06f, 10).Felt(Plum));
            w.On("fore" + side, Person.Pin(.05f), Limb(P(0, -.05f, 0), P(0, -.20f, 0), .05f, .042f, 10).Paint(Skin));
            w.On("hand" + side, Person.Hand(s, 1, 17).Paint(Skin));
            w.On("thigh" + side, Limb(P(0, -.05f, 0), P(0, -.30f, 0), .086f, .072f, 10).Felt(Trousers));
            var shin = Limb(P(0, -.07f, 0), P(0, -.27f, 0), .068f, .052f, 10);
            w.On("shin" + side, Person.Pin(.066f), s > 0 ? shin.Paint(Skin) : shin.Felt(Trousers));       // one trouser leg is torn off
            // The shoes differ by the same test as the shins: the bare leg has the walnut one, the
            // trouser leg the coral one.
            w.On("foot" + side, Person.Shoe(.26f, s > 0 ? .075f : .08f, .05f, .087f).Paint(s > 0 ? Walnut : Coral), Person.Pin(.05f));
        }
        // Only this forearm gets a piece of sleeve; its inner radius, .05, is that of the arm at
        // the elbow.
        w.On("foreR", Lathe(10, .01f, (.05f, -.12f), (.068f, -.12f), (.06f, -.03f), (.05f, -.03f)).Felt(Plum));
        return Head(w, Lathe(20, .012f, (0, 0), (.22f, 0), (.22f, .026f), (.128f, .032f), (.118f, .15f),
            (.135f, .215f), (0, .22f)).Felt(Ink)
            .Add(Band(.10f, .134f, .03f, .08f).Felt(Red)));
    }

    /// <summary>The face that all walkers have, under a hat of their own.</summary>
    public static Toy Head(Toy w, Solid hat)
    {
        Solid Tooth(float x, float y, float z, float wide) => Box(wide, wide, .03f, .008f).Move(x, y, z).Paint(Cream);
        w.On("head", Lathe(22, 0, (0, .06f), (.13f, .07f), (.18f, .13f), (.195f, .22f), (.18f, .31f), (.115f, .385f), (0, .41f)).Smooth(80)
            .Paint(Skin, roughness: .3f));
        foreach (int s in new[] { -1, 1 })
        {
            // The .008 has no s, so both pupils shift the same way: to -.066 on the eye at -.082,
            // and to .082, dead centre, on the other. He squints with one eye. The brows tilt by
            // -19 and 9 degrees in the same manner.
            w.On("head",
                Disc(s > 0 ? .074f : .058f, .05f, .012f, 18).Move(s * .082f, .245f, .165f).Paint(Cream, roughness: .15f),
                Disc(.026f, .02f, .005f, 12).Move(s * .074f + .008f, .235f, .194f).Paint(Ink),
                Egg(.03f, .05f, .035f, 8).Move(s * .2f, .21f, 0).Paint(Skin),
                Box(.11f, .028f, .03f, .01f).Turn(0, 0, s * 14 - 5).Move(s * .08f, .335f, .155f).Paint("#5e7d3c"));
        }
        w.On("head", Egg(.026f, .035f, .035f, 8).Move(0, .185f, .195f).Paint("#86ab55"),
            Box(.20f, .05f, .05f, .02f).Move(0, .115f, .152f).Paint(Ink),
            Tooth(-.045f, .125f, .175f, .036f), Tooth(.05f, .128f, .175f, .03f));
        // The lower tooth hangs on the jaw and moves with it, while the upper two stay on the
        // head. Its y of .008 counts from the joint at .10, so it rests at .108.
        w.Part("jaw", "head", P(0, .10f, .02f),
            Lathe(20, .02f, (0, -.08f), (.10f, -.075f), (.15f, -.03f), (.155f, .0f), (0, .0f)).Paint(Skin, roughness: .3f),
                Tooth(.012f, .008f, .145f, .034f));
        // A hat must have its underside at y 0. The joint lies at .355 and the skull ends at .41,
        // so the top .055 of the head vanishes in the crown.
        return w.Part("hat", "head", P(0, .355f, 0), hat.Turn(0, -4, 11));
    }
}
