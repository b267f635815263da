/*
 * Builds the nutcracker as a jointed toy, and his cork once more as a model of its own. Make hands
 * Build to Detail.Far. Build takes the bare joints from Person.Skeleton, hangs shapes on them by
 * name, then passes the same toy to Head, for face, jaw and hat, and to Arms, for gun, cork and
 * drum. The order matters: a new joint hangs on one that the skeleton or an earlier step has made.
 * Shapes are placed relative to their own joint, in metres.
 */
namespace Models;

/// <summary>
/// The nutcracker: one half of him is head and hat. The cork gun hangs on his right hand, the drum that shields him on his left one;
/// both have joints of their own and can fall.
/// </summary>
static class Nutcracker
{
    public static IEnumerable<Model> All =>
    [
        new("nutcracker", Kind.Thing, Make) { Open = Person.Open },
        new("flying-cork", Kind.Hanging, static () => new Toy().Part("cork", "", P(0, 0, 0), FlyingCork())),
    ];

    /// <summary>His cork alone, as it tumbles towards the player.</summary>
    static Solid FlyingCork() => Lathe(26, .012f, (0, -.19f), (.1f, -.19f), (.135f, .19f), (0, .19f)).Paint("#cf9658")
        .Add(Disc(.132f, .02f, .006f, 26).Turn(0, -90).Move(0, .19f, 0).Paint("#efc188"), Disc(.098f, .02f, .006f, 26).Turn(0, -90).Move(0, -.19f, 0).Paint("#efc188"),
            Disc(.014f, .01f, 0, 7).Repeat(14, static (pore, i) => pore.Move(0, -.15f + i * .023f, .1f + (i * .023f + .04f) * .092f).Turn(i * 137)).Paint("#8f5a2e"));

    const string Coat = "#2f62ad", Wool = "#fbf1dc", Face = "#f0bf90", Gold = "#f0b93a";

    /// <summary>He shoots from afar, so he is built coarser than those who come to the fence.</summary>
    public static Toy Make() => Detail.Far(.78f, Build);

    static Toy Build()
    {
        // The eleven lengths are positional, in the order of Person.Measures. Hip .56, thigh .24
        // and shin .225 leave the ankle .56 * .955 - .24 - .225 = .0698 above the floor, the
        // number that the shoes below repeat.
        var n = Person.Skeleton(new(.56f, .105f, .24f, .225f, .04f, .455f, .235f, .31f, .20f, .18f, .17f));
        n.On("hips", Trunk(.8f, (-.05f, .135f, .105f), (.04f, .145f, .115f)).Paint(Cream),
            Lathe(22, .008f, (0, -.055f), (.185f, -.055f), (.152f, .045f), (0, .045f)).Size(1, 1, .84f).Paint(Coat),
            Hoop(.15f, .194f, -.068f, -.035f).Size(1, 1, .84f).Metal(Gold, .25f));
        n.On("chest", Limb(P(0, .36f, 0), P(0, .47f, 0), .06f, .055f, 10).Paint(Face), Trunk(.75f, (0, .135f, .11f), (.10f, .14f, .115f),
            (.28f, .185f, .125f), (.37f, .15f, .10f)).Paint(Coat),
            Hoop(.13f, .152f, -.005f, .05f).Size(1, 1, .82f).Paint(Cream),
            Cut([new(-.085f, .35f), new(.085f, .35f), new(.055f, .07f), new(-.055f, .07f)], .03f, .01f, .02f).Move(0, 0, .112f).Paint(Red));
        for (int i = 0; i < 3; i++)
        {
            // The three cords sit at heights .12, .205 and .29 with half widths of .055, .067 and
            // .079, which keeps their ends near the edges of the red front, itself wider towards
            // the top.
            float y = .12f + i * .085f, wide = .055f + i * .012f;
            n.On("chest", Tube(.012f, .012f, 6, .3f, P(-wide, y, .132f), P(wide, y, .132f)).Add(Ball(.022f, 8).Move(wide, y, .132f)
                .Mirror())
                .Metal(Gold, .22f));
        }
        foreach (var (side, s) in Person.Sides)
        {
            n.On("arm" + side, Person.Pin(.055f), Limb(P(0, -.04f, 0), P(0, -.165f, 0), .062f, .055f, 10).Paint(Coat),
                Egg(.092f, .045f, .088f, 11).Move(s * .012f, .035f, 0).Metal(Gold, .22f),
                Lathe(11, 0, (.06f, -.035f), (.094f, -.04f), (.09f, .035f), (.06f, .035f)).Move(s * .012f, 0, 0).Felt(Sun));
            n.On("fore" + side, Person.Pin(.05f), Limb(P(0, -.04f, 0), P(0, -.13f, 0), .052f, .05f, 10).Paint(Coat),
                Hoop(.04f, .066f, -.165f, -.105f).Paint(Red));
            n.On("hand" + side, Person.Hand(s, .95f, 11).Paint(Cream));
            n.On("thigh" + side, Limb(P(0, -.03f, 0), P(0, -.21f, 0), .078f, .07f, 10).Paint(Cream));
            n.On("shin" + side, Person.Pin(.062f), Limb(P(0, -.05f, 0), P(0, -.20f, 0), .07f, .06f, 11).Gloss(Ink, .25f),
                Hoop(.055f, .082f, -.05f, -.015f).Metal(Gold, .25f));
            // The last number must equal the ankle height that Skeleton derives from the measures;
            // if only the legs change, the sole no longer meets the floor.
            n.On("foot" + side, Person.Shoe(.225f, .072f, .045f, .0698f).Gloss(Ink, .25f));
        }
        Head(n);
        return Arms(n);
    }

    /// <summary>A plain band without any rounding: he has a dozen.</summary>
    static Solid Hoop(float inside, float outside, float bottom, float top) =>
        Lathe(outside > .1f ? 16 : 11, 0, (inside, bottom), (outside, bottom), (outside, top), (inside, top));

    /// <summary>Hair and beard: three balls of wool.</summary>
    static Solid Curls(float radius) => Ball(radius * .74f, 11)
        .Repeat(3, (b, i) => b.Size(1 - i % 2 * .12f).Move((i - 1) * radius * .6f, radius * (.30f + i % 2 * .2f), i % 2 * radius * .15f))
            .Felt(Wool);

    /// <summary>
    /// Centres the four teeth on x = 0: i - 1.5 gives -1.5, -.5, .5 and 1.5, hence x from -.0645 to
    /// .0645. The outer two stand .009 back and the inner two .003, which bends the row round the
    /// mouth.
    /// </summary>
    static Solid Teeth(float y, float z, float tall) =>
        Box(.037f, tall, .03f, .007f).Repeat(4, (t, i) => t.Move((i - 1.5f) * .043f, y, z - MathF.Abs(i - 1.5f) * .006f)).Paint("#fffdf4");

    static void Head(Toy n)
    {
        n.On("head", Trunk(.72f, (.125f, .152f, .125f), (.2f, .162f, .138f), (.33f, .15f, .13f)).Paint(Face, roughness: .3f),
            Box(.205f, .17f, .15f, .02f).Move(0, .055f, .03f).Paint("#7a2a26"), Teeth(.112f, .138f, .042f),
            Egg(.032f, .036f, .05f, 11).Move(0, .212f, .15f).Paint(Coral),
            Tube(.034f, .010f, 8, 1, P(.006f, .168f, .150f), P(.05f, .150f, .166f), P(.105f, .158f, .155f), P(.145f, .196f, .135f),
                P(.148f, .228f, .13f))
                .Mirror().Felt(Wool),
            Curls(.085f).Size(.8f, 1.5f, 1).Move(.172f, .17f, -.035f).Mirror(),
            Curls(.12f).Size(1.2f, 1.3f, .5f).Move(0, .17f, -.14f));
        foreach (int s in new[] { -1, 1 })
        {
            n.On("head", Disc(.047f, .05f, .012f, 16).Move(s * .07f, .262f, .122f).Paint(Cream, roughness: .15f),
                Disc(.020f, .02f, .005f, 11).Move(s * .060f, .258f, .150f).Paint(Ink),
                Box(.10f, .028f, .03f, .01f).Turn(0, 0, s * 15).Move(s * .072f, .322f, .138f).Felt(Wool),
                Disc(.026f, .02f, .006f, 11).Move(s * .118f, .20f, .120f).Paint(Pink));
        }
        // Positions here count from the hinge, not from the head. The lower teeth at z .184 come
        // to .184 - .05 = .134 in the head, just behind the upper row at .138, and their height of
        // .098 - .004 = .094 lies below the upper row's .112. Moving the hinge moves everything on
        // it.
        n.Part("jaw", "head", P(0, .098f, -.05f),
            Box(.235f, .112f, .185f, .03f).Move(0, -.062f, .105f).Paint(Face, roughness: .3f), Teeth(-.004f, .184f, .036f),
            Curls(.095f).Size(1.12f, 1.1f, .55f).Move(0, -.125f, .135f),
            Box(.075f, .27f, .028f, .01f).Turn(0, -9).Move(0, -.13f, -.14f).Paint(Red));          // the lever at his back
        n.Part("hat", "head", P(0, .318f, 0),
            Lathe(26, .010f, (0, 0), (.168f, 0), (.166f, .05f), (.182f, .225f), (.19f, .25f), (0, .258f)).Paint(Red, roughness: .3f),
            Hoop(.15f, .178f, .012f, .052f).Metal(Gold, .22f), Hoop(.17f, .199f, .218f, .255f).Metal(Gold, .22f),
            Egg(.155f, .014f, .10f, 16).Turn(0, 11).Move(0, .004f, .125f).Gloss(Ink, .2f),
            Star(.062f, .022f).Turn(0, -5).Move(0, .138f, .180f).Metal(Gold, .2f),
            Egg(.046f, .085f, .046f, 11).Move(0, .315f, .09f).Felt(Wool));
    }

    /// <summary>The gun points where the forearm points; its cork is on a string. The drum covers the forearm's outer side.</summary>
    static Toy Arms(Toy n)
    {
        n.Part("gun", "handR", P(-.012f, -.05f, .035f),
            Lathe(20, .006f, (0, -.50f), (.062f, -.50f), (.066f, -.46f), (.036f, -.38f), (.034f, -.10f), (.04f, -.08f), (0, -.08f))
                .Metal(Gold, .22f),
            Limb(P(0, -.10f, 0), P(0, .10f, -.012f), .036f, .045f, 11).Wood(Oak), Box(.05f, .13f, .10f, .02f).Move(0, .15f, -.03f)
                .Wood(Oak),
            Hoop(.03f, .043f, -.22f, -.19f).Paint(Red));
        // Hangs on the gun at the end of the barrel (-.50), so it follows the gun until its own
        // joint is moved. Its top .03 reaches into the barrel.
        n.Part("cork", "gun", P(0, -.50f, 0), Lathe(11, 0, (0, -.045f), (.052f, -.045f), (.046f, .03f), (0, .03f))
            .Wood("#d8a86c", .6f));
        // The rim is used twice, at .068 and -.068. The first use takes a copy, so that each gets
        // a shift of its own.
        Solid rim = Hoop(.165f, .20f, -.018f, .018f).Paint(Red), body = Lathe(26, .004f, (0, -.07f), (.178f, -.07f), (.178f, .07f),
            (0, .07f)).Paint(Sun);
        var drum = body.Add(rim.Copy().Move(0, .068f, 0), rim.Move(0, -.068f, 0),
            Lathe(26, 0, (0, .074f), (.166f, .074f), (.166f, .08f), (0, .08f)).Paint("#fff8e6"),
            Lathe(26, 0, (0, -.08f), (.166f, -.08f), (.166f, -.074f), (0, -.074f)).Paint("#fff8e6"),
            Star(.10f, .012f).Turn(0, -90).Move(0, .084f, 0).Paint(Coat));
        for (int i = 0; i < 7; i++)
        {
            // One V of the lacing: low at a, high at b half a step on, low again at c, where the
            // next V starts. For i = 0 that is 0, 25.7 and 51.4 degrees; the last c is a full turn
            // and closes the ring. The radius of .181 keeps the cord just outside the body's .178.
            float a = i * MathF.Tau / 7, b = a + MathF.Tau / 14, c = a + MathF.Tau / 7;
            Vector3 On(float angle, float y) => P(.181f * MathF.Sin(angle), y, .181f * MathF.Cos(angle));
            drum.Add(Tube(.006f, .006f, 4, .2f, On(a, -.05f), On(b, .05f), On(c, -.05f)).Paint(Cream));
        }
        // The drum was built standing on its Y axis; the turn of -90 degrees lays that axis along
        // +X, so the star on its top faces away from his left side.
        return n.Part("drum", "handL", P(.11f, .04f, 0), drum.Turn(0, 0, -90));
    }
}
