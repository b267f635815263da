/*
 * Builds four crank-driven guns and the four small pieces they spit out, and lists them as models.
 * Each gun method shapes a body and a front piece in the gun's own coordinates, where -Z is
 * forward and -X is left, and hands both to one shared assembler with a wheel and colours. The
 * assembler adds the grip, the shaft and the handle, and ties the parts into a tree. The axle's
 * place and the handle's reach are fixed there for the four guns, so a new body has to be shaped
 * around them.
 */
using static Models.Growth;

namespace Models;

/// <summary>
/// Guns that fire as long as somebody turns their crank. All have the grip where rifles have it and the crank on the left, so that one
/// pair of hands and one set of clips serves them; a gun is a body, what turns or shakes before it, and a wheel.
/// </summary>
static class Cranks
{
    /// <summary>
    /// The list is made anew on each read. A lambda's result may go through a user-defined
    /// conversion, which a method group does not allow; the four small pieces return Solid instead
    /// of Toy and are passed as lambdas.
    /// </summary>
    public static IEnumerable<Model> All =>
    [
        new("gun-pepper-mill", Kind.Held, PepperMill),
        new("gun-barrel-organ", Kind.Held, BarrelOrgan),
        new("gun-sewing-machine", Kind.Held, SewingMachine),
        new("gun-fire-pump", Kind.Held, FirePump),
        new("peppercorn", Kind.Held, () => Peppercorn()),
        new("note", Kind.Held, () => Note()),
        new("button", Kind.Held, () => Button()),
        new("bottle-cap", Kind.Held, () => Cap()),
    ];

    /// <summary>Where the wheel turns, and how far from there the left hand holds its knob.</summary>
    public static readonly Vector3 Axle = P(-.088f, .004f, -.13f);
    /// <summary>
    /// Measured from Axle, along the crank's own +Y when it is not turned: the knob is then at y
    /// .064 on the gun. It has to stay larger than the wheels, whose radius goes up to .044 plus
    /// the rim, or the handle would end inside them.
    /// </summary>
    public const float Reach = .060f;

    const string Gold = "#f0b93a";

    /// <summary>
    /// Body and barrels have their origin at the gun's, so their solids come in gun coordinates.
    /// The crank's origin is Axle, so the wheel and handle are built around zero and would be
    /// shifted twice if they came in gun coordinates. The shaft runs inwards to x -.038 on the gun.
    /// The arm is Reach + .024 long and centred on Reach / 2, which leaves .012 beyond the axle and
    /// beyond the knob.
    /// </summary>
    static Toy Make(string wood, Solid body, Solid barrels, Solid wheel, string knob) => new Toy()
        .Part("crank-gun", "", P(0, 0, 0), Grip(wood))
        .Part("body", "crank-gun", P(0, 0, 0), body)
        .Part("barrels", "body", P(0, 0, 0), barrels)
        .Part("crank", "body", Axle, wheel, Limb(P(.05f, 0, 0), P(-.008f, 0, 0), .010f, .010f, 12).Metal(Tin, .2f),
            Box(.010f, Reach + .024f, .020f, .004f).Move(-.010f, Reach / 2, 0).Metal(Gold, .2f),
            Limb(P(-.012f, Reach, 0), P(-.030f, Reach, 0), .006f, .006f, 8).Metal(Tin, .2f),
            Limb(P(-.028f, Reach, 0), P(-.072f, Reach, 0), .0135f, .0155f, 14).Gloss(knob, .12f));

    /// <summary>Grip, guard and trigger, and a plate for the shoulder.</summary>
    static Solid Grip(string wood) => Skin(
        [
            new(P(0, -.050f, .080f), Vector3.UnitX, P(0, .35f, .93f), .023f, .034f, .85f),
            new(P(0, -.11f, .108f), Vector3.UnitX, P(0, .3f, .95f), .023f, .030f, .85f),
            new(P(0, -.165f, .130f), Vector3.UnitX, P(0, .3f, .95f), .026f, .034f, .85f),
        ], 20, .5f).Add(Loft(3, (.30f, -.052f, .024f, .050f, .75f), (.20f, -.042f, .022f, .030f, .8f), (.10f, -.030f, .026f, .030f, .8f),
            (.03f, -.022f, .034f, .036f, .65f))).Wood(wood, .28f).Add(
            Loft(2, (.335f, -.053f, .025f, .056f, .7f), (.298f, -.052f, .0255f, .0545f, .7f)).Gloss(Ink, .6f),
            Tube(.006f, .006f, 8, 1, P(0, -.055f, -.055f), P(0, -.092f, -.055f), P(0, -.112f, -.035f), P(0, -.114f, .01f),
                P(0, -.108f, .045f),
                P(0, -.08f, .065f)).Metal(Brass, .25f), Tube(.006f, .005f, 8, 1, P(0, -.055f, .012f), P(0, -.080f, .003f),
                    P(0, -.096f, -.006f)).Metal(Tin, .2f));

    /// <summary>A wheel with spokes, flat on the left side.</summary>
    static Solid Wheel(float radius, string rim, string spokes, int count)
    {
        // Built upright in the XY plane, facing Z. The hub's radius is .016, so a wheel needs a
        // radius well above that to show its spokes.
        var s = Ringlet(radius, .0068f, 36).Paint(rim, roughness: .2f).Add(Disc(.016f, .016f, .004f, 20).Metal(Gold, .2f));
        // Each spoke is made pointing up and then rolled into place. It starts at .012, inside the
        // hub, and ends .004 short of the rim's centre line, inside the rim, so no gap shows. With
        // five spokes the step is 72 degrees; 360f keeps the division from cutting off fractions
        // for other counts.
        for (int i = 0; i < count; i++) s.Add(Limb(P(0, .012f, 0), P(0, radius - .004f, 0), .0042f, .0042f, 8).Turn(0, 0, i * 360f / count)
            .Paint(spokes));
        // The yaw comes last and turns the whole wheel to face sideways, so that it spins around
        // the X axis like the shaft.
        return s.Turn(90);
    }

    /// <summary>
    /// A dark disc .002 thick, set across the axis at the distance given. It only looks like the
    /// depth of a bore: nothing is cut out, so whatever surrounds it has to be hollow in front of
    /// it.
    /// </summary>
    static Solid Bore(float radius, float at) => Turned((0, at), (radius, at), (radius, at + .002f), (0, at + .002f)).Gloss(Ink, .6f);

    /// <summary>A turned pepper mill that lies on its side. Its crown grinds.</summary>
    public static Toy PepperMill()
    {
        // In a turned profile each pair is a radius and a distance forward, so .345 means z -.345
        // and a negative distance lies towards the player. Radius 0 at both ends closes the solid.
        // The rings that follow start inside the wood and stand out of it, which hides their inner
        // edge.
        var body = Turned((0, -.050f), (.030f, -.048f), (.054f, -.022f), (.060f, .020f), (.055f, .062f), (.038f, .088f), (.036f, .100f),
            (.050f, .130f), (.063f, .190f),
            (.062f, .250f), (.050f, .305f), (.036f, .330f), (.036f, .345f), (0, .345f)).Wood("#c9793a", .22f).Add(
            Turned((.036f, .086f), (.0425f, .086f), (.0425f, .102f), (.036f, .102f)).Metal(Gold, .18f),
            Turned((.060f, .205f), (.0655f, .205f), (.0655f, .235f), (.060f, .235f)).Paint(Red),
            Turned((0, -.092f), (.014f, -.090f), (.023f, -.074f), (.014f, -.056f), (.020f, -.050f), (.020f, -.040f), (0, -.040f))
                .Metal(Gold, .15f),
            Tube(.006f, .006f, 8, 1, P(0, .060f, -.20f), P(0, .086f, -.20f)).Metal(Brass, .2f), Ball(.0105f, 14).Move(0, .092f, -.20f)
                .Gloss(Red, .1f));
        // Flattened beads around the red band. The first yaw spreads them in steps of 40 degrees
        // around the Y axis, the pitch tips that circle to stand around the barrel's axis, and the
        // move brings it to z -.22, the middle of the band. In another order the circle would lie
        // flat or swing away.
        for (int i = 0; i < 9; i++) body.Add(Ball(.0058f, 8).Size(1, 1, .5f).Move(0, 0, .0655f).Turn(i * 40, 0).Turn(0, 90)
            .Move(0, 0, -.22f).Gloss(Ink, .4f));
        // The crown starts at .342, just inside the body's end at .345, so the joint stays closed
        // while it turns. The profile runs out to .458 and comes back inside to .420, which leaves
        // an open mouth with the dark disc at .418 behind it. The six pegs end at .452 and stay
        // within the rim.
        var crown = Turned((.030f, .342f), (.050f, .346f), (.056f, .372f), (.046f, .402f), (.052f, .440f), (.058f, .450f), (.052f, .458f),
            (.036f, .456f), (.030f, .420f))
            .Metal(Gold, .16f).Add(Bore(.034f, .418f), Around(8, _ => Box(.010f, .012f, .030f, .003f).Move(0, .052f, -.385f))
                .Metal(Tin, .2f),
                Around(6, _ => Turned((0, .40f), (.0085f, .40f), (.0085f, .452f), (.005f, .452f), (.005f, .43f), (0, .43f))
                    .Move(0, .020f, 0)).Metal(Steel, .25f));
        return Make("#8a4f2b", body, crown, Wheel(.034f, Red, Cream, 4), Red);
    }

    /// <summary>A red box with golden pipes of every length. They shake in turn.</summary>
    public static Toy BarrelOrgan()
    {
        // Height of the case's centre. The two gold plates lie .052 above and below it, half the
        // height of the case, so they cover its top and bottom edges.
        const float high = -.004f;
        var body = Box(.132f, .104f, .25f, .012f).Move(0, high, -.105f).Paint("#c22f2b", roughness: .2f).Add(
            Box(.140f, .012f, .262f, .005f).Move(0, high + .052f, -.105f).Add(Box(.140f, .012f, .262f, .005f).Move(0, high - .052f, -.105f))
                .Metal(Gold, .2f),
            Box(.142f, .066f, .15f, .008f).Move(0, high, -.105f).Paint(Cream), Ringlet(.025f, .0035f, 28, 6).Turn(90)
                .Move(.0715f, high, -.105f).Metal(Gold, .2f),
            Star(.020f, .006f).Turn(90).Move(.0715f, high, -.105f).Paint(Teal),
            // the music runs over the lid on a roll
            Limb(P(-.052f, .072f, .004f), P(.052f, .072f, .004f), .019f, .019f, 16).Paint("#fff3d6", roughness: .6f),
            Limb(P(-.064f, .072f, .004f), P(.064f, .072f, .004f), .007f, .007f, 10).Metal(Gold, .2f));
        // i * 5 % 7 gives the columns 0, 5, 3, 1, 6, 4, 2, 0, 5 and i % 3 the row. Columns 0 and 5
        // come twice, but in different rows, so no two marks fall on one spot.
        for (int i = 0; i < 9; i++) body.Add(Box(.010f, .003f, .010f, .001f).Move(-.036f + i * 5 % 7 * .012f, .0905f - i % 3 * .0012f,
            .004f + (i % 3 - 1) * .008f).Paint(Ink));
        var pipes = new Solid();
        for (int i = 0; i < 5; i++)
        {
            // The pipes end at .43, .488, .546, .488 and .43, longest in the middle. Their mouths
            // are .030 across on a spacing of .0262, so two side by side at one length would cut
            // into each other; the .058 between neighbours keeps the mouths apart.
            float x = (i - 2) * .0262f, to = .43f + (2 - MathF.Abs(i - 2)) * .058f;
            pipes.Add(Turned((0, .10f), (.0118f, .10f), (.0118f, to - .030f), (.0150f, to), (.0098f, to), (.0098f, to - .03f),
                (0, to - .03f)).Move(x, .064f, 0).Metal(Gold, .13f),
                Box(.013f, .006f, .012f, .002f).Move(x, .0745f, -.27f).Gloss(Ink, .5f));
        }
        // The cross bar and the big horn go into the same solid as the pipes. They have no part of
        // their own and so move together with the barrels part.
        pipes.Add(Box(.140f, .016f, .022f, .005f).Move(0, .062f, -.34f).Paint(Teal), Turned((0, .22f), (.032f, .22f), (.032f, .30f),
            (.021f, .42f), (.030f, .47f), (.022f, .47f), (.016f, .43f), (0, .43f))
            .Move(0, .010f, 0).Paint(Teal, roughness: .2f), Turned((.026f, .455f), (.0325f, .455f), (.0325f, .472f), (.022f, .472f))
                .Move(0, .010f, 0).Metal(Gold, .16f));
        return Make("#7a4326", body, pipes, Wheel(.040f, Gold, Cream, 6), Cream);
    }

    /// <summary>Black, with golden scrolls. The needle is the barrel, the thread comes from a spool on top.</summary>
    public static Toy SewingMachine()
    {
        const string black = "#23283a";
        // Each loft entry begins with z and the height of the section's centre, then half its
        // width and half its height. The centre climbs from .018 to .050 and drops to .026 at the
        // front, which bends the arm over the base plate.
        var body = Loft(4, (.045f, .018f, .038f, .060f, .7f), (-.01f, .024f, .036f, .060f, .75f), (-.07f, .046f, .028f, .034f, .85f),
            (-.17f, .050f, .024f, .026f, .9f),
            (-.25f, .042f, .027f, .036f, .8f), (-.315f, .026f, .030f, .052f, .7f)).Gloss(black, .12f).Add(
            Box(.100f, .020f, .37f, .008f).Move(0, -.046f, -.13f).Wood("#a8622f", .25f), Box(.082f, .010f, .34f, .004f)
                .Move(0, -.034f, -.13f).Metal(Tin, .15f),
            Disc(.030f, .010f, .003f, 28).Move(0, .026f, -.332f).Metal(Gold, .16f),
            Disc(.024f, .008f, .003f, 24).Move(0, .030f, .056f).Metal(Gold, .16f), Star(.014f, .006f).Move(0, .030f, .062f)
                .Gloss(Red, .15f),
            // the spool
            Limb(P(0, .08f, -.14f), P(0, .142f, -.14f), .0035f, .0035f, 8).Metal(Tin, .15f),
            Lathe(20, .003f, (0, .076f), (.021f, .076f), (.021f, .082f), (.010f, .084f), (.010f, .122f), (.021f, .124f), (.021f, .130f),
                (0, .130f)).Move(0, 0, -.14f).Wood(Oak),
            Lathe(20, .003f, (0, .085f), (.0185f, .086f), (.0185f, .120f), (0, .121f)).Move(0, 0, -.14f).Felt(Red, 1),
            Tube(.0016f, .0016f, 5, 1, Curve(5, P(.017f, .108f, -.145f), P(.008f, .104f, -.21f), P(.004f, .090f, -.27f),
                P(0, .060f, -.335f), P(0, .022f, -.36f))).Felt(Red, 1));
        for (int i = 0; i < 4; i++)
        {
            var scroll = Tube(.0020f, .0020f, 6, 1, Curve(5, P(.001f, -.012f, 0), P(.001f, .006f, -.012f), P(.001f, .010f, .006f),
                P(.001f, -.002f, .010f), P(.001f, -.002f, .002f)));
            // The scrolls follow the arm: the first and last stand .003 further out, where it is
            // wider, and the last hangs .010 lower, where it drops towards the head. Each pass
            // makes a new scroll, which is placed on the right and then mirrored.
            body.Add(scroll.Move(.0255f + (i is 0 or 3 ? .003f : 0), .050f - (i == 3 ? .010f : 0), -.105f - i * .052f).Mirror()
                .Metal(Gold, .2f));
        }
        // Turned around y 0 and lifted by .022 as a whole at the end, so the thread ring given at
        // .022 finishes at .044. The needle starts at .31, inside the arm's end at .315.
        var needle = Turned((0, .31f), (.0150f, .31f), (.0150f, .35f), (.0105f, .362f), (.0100f, .53f), (.0165f, .545f), (.0190f, .575f),
            (.0105f, .578f), (.0080f, .55f), (0, .55f)).Metal(Tin, .1f)
            .Add(Turned((.009f, .40f), (.0165f, .40f), (.0165f, .418f), (.009f, .418f)).Metal(Gold, .18f),
                Turned((.009f, .47f), (.0140f, .47f), (.0140f, .480f), (.009f, .480f)).Paint(Red),
                Ringlet(.010f, .0028f, 16, 6).Move(0, .022f, -.45f).Metal(Gold, .2f)).Move(0, .022f, 0);
        return Make("#7a4326", body, needle, Wheel(.040f, black, Gold, 5), "#f7ead0");
    }

    /// <summary>A boiler under steam with a long brass nozzle.</summary>
    public static Toy FirePump()
    {
        // The gauge's pointer is moved up by .006 before it is rolled, so it swings around a point
        // near its lower end. It then gets the dial's own pitch of 14 degrees, which tips the face
        // up, and is set slightly in front of the dial.
        var body = Turned((0, -.050f), (.034f, -.046f), (.060f, -.022f), (.066f, .010f), (.066f, .170f), (.058f, .205f), (.034f, .225f),
            (0, .225f)).Paint("#d5342a", roughness: .15f).Add(
            Turned((.060f, .008f), (.0705f, .008f), (.0705f, .026f), (.060f, .026f)).Metal(Gold, .16f),
                Turned((.060f, .150f), (.0705f, .150f), (.0705f, .168f), (.060f, .168f)).Metal(Gold, .16f),
            // its gauge looks at the player, its dome steams
            Limb(P(0, .058f, .006f), P(0, .088f, .012f), .008f, .008f, 10).Metal(Brass, .2f), Disc(.028f, .016f, .004f, 28).Turn(0, -14)
                .Move(0, .104f, .014f).Metal(Gold, .16f),
            Disc(.023f, .004f, .001f, 24).Turn(0, -14).Move(0, .1062f, .0228f).Paint("#fff8e6"), Box(.0035f, .019f, .003f, .001f)
                .Move(0, .006f, 0).Turn(0, 0, -38).Turn(0, -14).Move(0, .1066f, .0255f).Paint(Red),
            Lathe(22, .004f, (0, .050f), (.030f, .050f), (.031f, .072f), (.022f, .092f), (.010f, .098f), (.010f, .112f), (.015f, .116f),
                (0, .118f)).Move(0, 0, -.115f).Metal(Gold, .13f),
            Star(.030f, .008f).Turn(90).Move(.067f, 0, -.09f).Metal(Gold, .18f));
        // Three hose rings on the right, away from the crank. Their tube is .017 thick on a step
        // of .012, so they overlap, and the shrinking radius and the shift in x make them look
        // coiled.
        for (int i = 0; i < 3; i++) body.Add(Ringlet(.036f - i * .002f, .0085f, 30, 8).Turn(90).Move(.080f - i % 2 * .004f, -.012f,
            -.165f - i * .012f).Gloss("#efe0bd", .5f));
        // Starts at .215, within the boiler's end at .225, so no gap opens between the two parts.
        // The profile turns back from .592 to .555 and leaves a hollow mouth.
        var nozzle = Turned((0, .215f), (.036f, .215f), (.038f, .250f), (.030f, .262f), (.026f, .300f), (.0155f, .530f), (.0150f, .545f),
            (.0250f, .575f), (.0270f, .590f), (.0160f, .592f), (.0120f, .555f), (0, .555f))
            .Metal(Gold, .12f).Add(Turned((.024f, .300f), (.0325f, .300f), (.0325f, .322f), (.022f, .322f)).Paint(Red),
                Turned((.015f, .46f), (.0215f, .46f), (.0215f, .474f), (.015f, .474f)).Paint(Red),
                Limb(P(-.045f, .0f, -.285f), P(.045f, .0f, -.285f), .007f, .007f, 10).Metal(Tin, .15f), Ball(.0115f, 12)
                    .Move(.048f, 0, -.285f).Mirror().Gloss(Ink, .2f));
        return Make("#7a4326", body, nozzle, Wheel(.044f, "#d5342a", Gold, 6), Ink);
    }

    // ---------------------------------------------------------------- what they spit out

    public static Solid Peppercorn() => Ball(.012f, 12).Gloss("#3a3128", .6f);

    /// <summary>
    /// One closed outline walks around head, stem and flag, so the note is a single flat piece. The
    /// head's bottom lies at y -.018 and the flag's top at .026.
    /// </summary>
    public static Solid Note() => Cut([new(-.014f, -.018f), new(.004f, -.018f), new(.004f, .012f), new(.018f, .006f), new(.018f, .016f),
        new(-.002f, .026f), new(-.002f, -.004f), new(-.014f, -.004f)], .005f, .001f, .003f)
        .Gloss(Ink, .2f);

    public static Solid Button()
    {
        // The profile climbs the outer edge to .004 and comes back down to .001, which leaves a
        // dish .003 deep inside a raised rim.
        var s = Lathe(20, .003f, (0, -.003f), (.017f, -.003f), (.018f, .004f), (.013f, .004f), (.012f, .001f), (0, .001f))
            .Paint(Red, roughness: .15f);
        // Four dark beads take the place of holes. Each is moved .005 out before the yaw puts it
        // at 45, 135, 225 or 315 degrees.
        for (int i = 0; i < 4; i++) s.Add(Ball(.0026f, 6).Move(.005f, .0015f, 0).Turn(45 + i * 90).Gloss(Ink, .5f));
        return s;
    }

    /// <summary>
    /// The inside floor is at -.001 and the rim at .006, so the cap is a cup .007 deep that opens
    /// towards +Y.
    /// </summary>
    public static Solid Cap() => Lathe(12, .002f, (0, -.004f), (.015f, -.004f), (.016f, .006f), (.012f, .006f), (.011f, -.001f),
        (0, -.001f)).Metal(Brass, .15f);
}
