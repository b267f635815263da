/*
 * Builds a shotgun made of fireworks: First bundles six small rockets around the barrels, and the
 * methods named in Growth each return a Solid that adds to it. The table large ties two stages
 * together, since Rockets places a rocket at each entry and Stars sets a burst of that entry's
 * colour before its nose. Way and Ray serve both Sparklers and Stars, the one giving a direction
 * and the other a spike along it, while Fire makes the flames for Tail and Matches. Lengths are in
 * gun coordinates with -z ahead.
 */
using static Models.Growth;

namespace Models;

/// <summary>Six plain rockets. It gets a tail, matches, larger rockets and wheels of sparks, and then everything goes up.</summary>
static class GrandFinale
{
    const string Gold = "#f0b93a", Violet = "#5a3d7a";
    const float Eye = .132f;                        // where one looks over it

    /// <summary>The larger rockets. They leave the top free.</summary>
    static readonly (Vector3 At, string Body, string Nose, string Star)[] large =
    [
        (P(.096f, .036f, 0), "#2f8fd6", Sun, "#6fd0ff"),
        (P(.088f, -.062f, 0), "#e2402f", Cream, "#ff7a6a"),
        (P(0, -.110f, 0), Sun, "#e2402f", "#ffd75a"),
        (P(-.088f, -.062f, 0), "#35a86a", Cream, "#7dffa8"),
        (P(-.096f, .036f, 0), "#e8588a", Sun, "#ff9ad0"),
    ];

    /// <summary>
    /// The table large stands above this line and is therefore filled first, as static initialisers
    /// run in textual order.
    /// </summary>
    public static Growth Growth { get; } = new("gun-grand-finale", First,
        ("stock", Tail), ("body", Matches), ("barrel", Rockets), ("barrel", Sparklers), ("barrel", Wheels), ("barrel", Stars));

    /// <summary>
    /// Each small rocket has a radius of .0185 and sits .057 from the axis, so it reaches out to
    /// .0755. The golden band at the end, with an outer radius of .0785, encloses all six. An even
    /// number lets red and navy noses alternate without a clash.
    /// </summary>
    static Toy First() => Shotgun.Make(Red, Violet, Shotgun.Barrels(.50f).Add(
        Loft(3, (-.150f, -.034f, .046f, .034f, .6f), (-.245f, -.040f, .037f, .032f, .65f), (-.352f, -.034f, .036f, .030f, .7f))
            .Wood(Violet, .28f),
        Around(6, i => Turned((0, .368f), (.0185f, .368f), (.0185f, .535f), (0, .535f)).Paint(Cream, roughness: .5f).Add(
            Along(Lathe(18, .002f, (0, .533f), (.0235f, .533f), (0, .585f))).Paint(i % 2 == 0 ? Red : Navy)).Move(0, .057f, 0)),
        Turned((.060f, .440f), (.0785f, .440f), (.0785f, .456f), (.060f, .456f)).Metal(Gold, .2f)));

    /// <summary>Fins and a flame: the whole weapon is a rocket now.</summary>
    static Solid Tail()
    {
        var s = Loft(2, (.474f, -.087f, .028f, .060f, .85f), (.444f, -.087f, .036f, .081f, .8f), (.406f, -.087f, .034f, .083f, .78f))
            .Paint("#e2402f", roughness: .25f).Add(
            Loft(1, (.420f, -.087f, .0380f, .0870f, .78f), (.404f, -.087f, .0380f, .0870f, .78f)).Metal(Gold, .16f));
        // Rolls of -42 and -138 degrees give an upper and a lower fin on the right, and Mirror
        // adds the left pair. The roll comes before the move down to y -.087, so the fins spread
        // around the stock's own axis.
        foreach (int up in new[] { 1, -1 })
            s.Add(Cut([new(-.416f, .050f), new(-.478f, .036f), new(-.500f, .076f), new(-.536f, .112f), new(-.496f, .114f),
                new(-.448f, .100f)], .010f, .003f, .004f).Turn(90)
                .Turn(0, 0, up > 0 ? -42 : -138).Move(0, -.087f, 0).Paint("#fff0d2", roughness: .25f).Mirror());
        // Fire stands upright, and a pitch of 90 degrees lays it straight back. The flames with 72
        // and 108 lean 18 degrees up and down from that.
        return s.Add(Fire(.027f, .120f).Turn(0, 90).Size(1, 1.5f, 1).Move(0, -.087f, .468f),
            Fire(.018f, .085f).Turn(0, 72).Size(1, 1.3f, 1).Move(0, -.062f, .468f),
            Fire(.018f, .085f).Turn(0, 108).Size(1, 1.3f, 1).Move(0, -.112f, .468f));
    }

    /// <summary>A flame that stands on its place: yellow below, red at its tip.</summary>
    static Solid Fire(float wide, float high)
    {
        Vector3 low = new(1, .93f, .45f), middle = new(1, .62f, .10f), tip = new(1, .25f, .08f);
        return Lathe(16, 0, (0, 0), (wide * .75f, high * .03f), (wide, high * .18f), (wide * .82f, high * .38f),
            (wide * .45f, high * .66f), (0, high)).Glow("#ffffff").Each((ref q) =>
        {
            // The height is read in the flame's own frame, so colouring has to happen here, before
            // a caller turns or moves it. At a quarter of the height t * 2 is .5, halfway between
            // low and middle; the clamp keeps both blends within 0 to 1.
            float t = Math.Clamp(q.At.Y / high, 0, 1);
            q.Colour = t < .5f ? Vector3.Lerp(low, middle, t * 2) : Vector3.Lerp(middle, tip, t * 2 - 1);
        });
    }

    /// <summary>A box on each side, and one match burns already.</summary>
    static Solid Matches()
    {
        var s = Box(.040f, .050f, .084f, .003f).Move(0, -.020f, 0).Paint(Sun, roughness: .5f).Add(
            Box(.036f, .020f, .078f, .002f).Move(0, .008f, 0).Paint(Cream),
            Box(.0415f, .030f, .004f, .001f).Move(0, -.020f, -.0415f).Paint("#5b3326", roughness: .9f),
            Disc(.020f, .004f).Turn(90).Move(.0205f, -.020f, 0).Paint("#2f6fc0"),
            Solid.Star(.015f, .004f).Turn(90).Move(.0230f, -.020f, 0).Paint(Cream),
            Box(.020f, .024f, .030f, .002f).Move(-.026f, -.022f, 0).Metal(Brass, .2f));
        for (int i = 0; i < 8; i++)
        {
            var foot = P(i % 2 * .016f - .008f, .010f, -.031f + i * .0088f);
            // The tips lean away from the middle in x and z, so the matches fan out. The factor i
            // * 5 % 3 runs 0, 2, 1 and repeats, which gives uneven rises of .036, .048 and .042.
            var tip = foot + P((i % 2 - .5f) * .010f, .036f + i * 5 % 3 * .006f, (i - 3.5f) * .0022f);
            s.Add(Limb(foot, tip, .0026f, .0026f, 6).Wood("#f0c98a", .5f), Egg(.0056f, .0078f, .0056f, 10).Move(tip).Gloss("#e2302a", .3f));
            // The flame starts .007 below the tip so that it wraps the match head. Mirror below
            // copies it, so one match burns in each box.
            if (i == 3) s.Add(Fire(.0125f, .054f).Move(tip - P(0, .007f, 0)));
        }
        return s.Move(.0785f, .006f, -.061f).Mirror();
    }

    /// <summary>Five large ones, around the first six.</summary>
    static Solid Rockets()
    {
        var s = new Solid();
        foreach (var (at, body, nose, _) in large)
        {
            var one = Turned((0, .480f), (.020f, .480f), (.029f, .490f), (.029f, .587f), (0, .587f)).Paint(body, roughness: .3f).Add(
                Turned((.020f, .503f), (.0305f, .503f), (.0305f, .518f), (.020f, .518f)).Paint(Cream),
                Turned((.020f, .560f), (.0305f, .560f), (.0305f, .575f), (.020f, .575f)).Paint(Cream),
                Along(Lathe(22, .003f, (0, .585f), (.036f, .585f), (.023f, .621f), (0, .653f))).Paint(nose, roughness: .3f));
            // The strut is cut from the line between the axis and the rocket. For the first entry,
            // about .1025 out, it runs from .046, among the small rockets, to .080, past the large
            // one's inner side at .0735. A rocket moved far out or in needs other factors.
            s.Add(one.Move(at), Limb(at * .45f - P(0, 0, .492f), at * .78f - P(0, 0, .492f), .0070f, .0070f, 8).Metal(Gold, .2f));
        }
        return s;
    }

    /// <summary>A thin ray from the middle, wider at its end or at its root.</summary>
    static Solid Ray(Vector3 way, float length, float root, float end) =>
        Lathe(5, 0, (0, .006f), (root, .009f), (end, length), (0, length + .002f))
            .Turn(MathF.Atan2(way.X, way.Z) / Angles.Degree, MathF.Acos(way.Y) / Angles.Degree);

    /// <summary>Evenly in all directions.</summary>
    static Vector3 Way(int i, int count)
    {
        // Heights step evenly from just below 1 to just above -1, and r completes a vector of
        // length 1, which Ray needs for its Acos. With a count of 30 they run from .967 to -.967.
        // An i equal to count would give the root of a negative number, so i must stay below it.
        float up = 1 - (i + .5f) * 2 / count, r = MathF.Sqrt(1 - up * up);
        return P(r * MathF.Sin(i * 2.4f), up, r * MathF.Cos(i * 2.4f));
    }

    /// <summary>A fork of wire with two that burn. One aims between them.</summary>
    static Solid Sparklers()
    {
        var s = Tube(.0048f, .0038f, 8, 1, Curve(5, P(0, .066f, 0), P(.026f, .076f, 0), P(.044f, .100f, 0), P(.046f, Eye + .006f, 0)))
            .Metal(Tin, .15f);
        var fire = Ball(.0115f, 12).Glow("#fff2b8");
        for (int i = 0; i < 28; i++)
            fire.Add(Ray(Way(i, 28), i % 2 == 0 ? .034f : .024f, .0030f, .0006f)
                .Glow(i % 3 == 0 ? "#ffffff" : i % 3 == 1 ? "#ffb52e" : "#ffe28a"));
        // The longest sparks reach .034 from x .046, which leaves .012 free on either side of the
        // line of sight. Post and foot stand in the middle and so are added after Mirror.
        return s.Add(fire.Move(.046f, Eye + .012f, 0)).Mirror().Add(
            Limb(P(0, .020f, 0), P(0, .068f, 0), .0085f, .0060f, 12).Metal(Gold, .16f),
            Box(.050f, .010f, .030f, .003f).Move(0, .024f, 0).Paint(Navy)).Move(0, 0, -.235f);
    }

    /// <summary>They turn on nails at both sides and throw sparks.</summary>
    static Solid Wheels()
    {
        Solid Coil(float from, string colour)
        {
            var way = new Vector3[30];
            for (int i = 0; i < way.Length; i++)
            {
                // The radius grows from .010 to about .046 over some 1.7 turns. A second coil
                // begins half a turn later and fills the space between: their centres lie about
                // .011 apart, less than the tube's width of .0124, so they close up into a disc.
                float a = from + i * .36f, r = .010f + i * .00125f;
                way[i] = P(r * MathF.Sin(a), r * MathF.Cos(a), 0);
            }
            return Tube(.0062f, .0062f, 8, 1, way).Paint(colour, roughness: .35f);
        }
        var s = Coil(0, "#18b5b0").Add(Coil(MathF.PI, "#fff2dc"), Ball(.0115f, 14).Metal(Gold, .14f),
            Ringlet(.0490f, .0042f, 30, 6).Metal(Gold, .16f));
        for (int i = 0; i < 8; i++)
            s.Add(Tube(.0080f, .0010f, 6, 1, P(0, .047f, 0), P(.014f, .057f, 0), P(.029f, .061f, 0), P(.046f, .058f, 0))
                .Turn(0, 0, i * 45).Glow(i % 2 == 0 ? "#ffd23f" : "#ff8a2a"));
        // The wheel is turned to face sideways and moved out first; the nail is then given
        // directly in gun coordinates. Mirror comes last to make the other side from both.
        return s.Turn(90).Move(.094f, 0, -.405f).Add(Limb(P(.036f, 0, -.405f), P(.092f, 0, -.405f), .0050f, .0050f, 10).Metal(Tin, .2f))
            .Mirror();
    }

    /// <summary>Each large rocket bursts in its own colour.</summary>
    static Solid Stars()
    {
        var s = new Solid();
        foreach (var (at, _, _, colour) in large)
        {
            var burst = Ball(.013f, 12).Glow("#fffbe0");
            for (int i = 0; i < 30; i++)
            {
                var way = Way(i, 30);
                float length = i % 2 == 0 ? .058f : .041f;
                burst.Add(Ray(way, length, .0014f, .0028f).Glow(colour),
                    Ball(i % 2 == 0 ? .0066f : .0050f, 8).Move(way * length).Glow(i % 2 == 0 ? colour : "#fff6d0"));
            }
            // The core has a radius of .013, so at z -.666 it just touches the rocket's nose,
            // which ends at -.653.
            s.Add(burst.Move(at - P(0, 0, .666f)));
        }
        return s;
    }
}
