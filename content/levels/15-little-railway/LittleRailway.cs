/*
 * Builds the signs, toys and scenery for the railway levels out of code-made shapes. The Models
 * list pairs a name with a builder and display settings. A builder either assembles a single Solid
 * or a Toy, which is a tree of named parts, where a part names its parent and sits at an offset
 * from it. Parents are added before their children, and On adds shapes to a part that is already
 * there. Wheels, engine, front, rails and trucks are shared helpers, so a change to one shows in
 * several scenes. Empty parts, often named by a number, serve as places where something else can
 * be put.
 */
namespace Models;

/// <summary>Levels 141 to 144: the little railway from the harbour up into the snow.</summary>
public sealed class LittleRailway : Chapter
{
    /// <summary>
    /// The builders are passed as lambdas or method groups, so reading this list constructs no
    /// shapes. A new list is made on each read. Engine() without arguments picks the flat sign
    /// version, because the other overload needs a colour.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("loop-sign", Kind.Thing, () => Placards.HeldWhenStill(1.05f, Engine().Size(1.15f, 1.15f, 1).Move(.04f, 0, 0))) { Finest = .56f },
        new("fuller-sign", Kind.Thing, () => Placards.Held(.95f, (Heap(1), .9f), (Placards.Again("#d8402c"), .8f),
            (Heap(6).Put(Placards.Sight(), 0, .1f, 1.2f), 1.05f))) { Finest = .56f },
        new("barred-sign", Kind.Thing, () => Placards.Held(1.05f, (Placards.Hive().Put(Bars(), 0, 0), 1.05f), (Placards.Arrow(), .7f),
            (Apple().Put(Placards.Sight(), 0, -.03f, 1.1f).Put(Placards.Tick(), .34f, -.3f, .66f), 1))) { Finest = .56f },
        new("passing-loop", Kind.Hanging, PassingLoop) { Finest = .56f },
        new("flag-gull", Kind.Hanging, FlagGull) { Finest = .56f },
        new("handcar", Kind.Hanging, Handcar) { Finest = .56f },
        new("old-mountain", Kind.Hanging, OldMountain) { Finest = .56f, Look = Look.Snow },
        new("runaway-train", Kind.Hanging, Runaway) { Finest = .56f, Look = Look.Snow },
        new("crossing-bear", Kind.Hanging, CrossingBear) { Finest = .56f, Look = Look.Snow },
        new("toy-sledge", Kind.Thing, Sledge) { Finest = .56f, Look = Look.Snow },
        new("pig-skis", Kind.Hanging, Skis) { Finest = .56f, Look = Look.Snow },
    ];

    /// <summary>
    /// Green and Blue paint the two engines of the loop and Red the runaway one, while Fur and
    /// Light belong to the bear. Changing one therefore recolours both an engine's body and its
    /// front, which are given the same colour.
    /// </summary>
    internal const string Green = "#7fa283", Blue = "#7796b8", Red = "#c4705c", Fur = "#a97a4e", Light = "#e0bf94";

    /// <summary>On a board: a little engine from the side.</summary>
    static Solid Engine() => Box(.5f, .22f, .06f, .02f).Move(.06f, -.02f, 0).Add(Box(.24f, .4f, .07f, .02f).Move(-.2f, .07f, 0),
        Box(.08f, .16f, .06f, .01f).Move(.2f, .16f, 0)).Paint("#3f8a58").Add(Box(.13f, .14f, .09f, .01f).Move(-.2f, .13f, 0).Paint(Lamp),
        Disc(.085f, .1f, .01f, 20).Move(-.2f, -.17f, 0).Add(Disc(.085f, .1f, .01f, 20).Move(.02f, -.17f, 0),
        Disc(.085f, .1f, .01f, 20).Move(.22f, -.17f, 0)).Paint(Ink));

    // ---------------------------------------------------------------- what the whole line shares

    static Solid Apple() => Disc(.27f, .07f, .01f, 30).Move(0, -.04f, 0).Paint("#e03a2c")
        .Add(Placards.Line(.03f, Walnut, (0, .2f), (.05f, .38f)),
        Egg(.1f, .045f, .03f, 14).Turn(0, 0, 25).Move(.15f, .32f, .03f).Paint(Leaf));

    /// <summary>On a board: what keeps a hive safe.</summary>
    static Solid Bars()
    {
        // One top bar spans -.46 to .46, and the uprights hang from it at x = -.4, -.2, 0, .2 and
        // .4, down to -.44.
        var s = Placards.Line(.045f, "#d8432f", (-.46f, .44f), (.46f, .44f));
        for (int i = -2; i <= 2; i++) s.Add(Placards.Line(.03f, "#d8432f", (i * .2f, .44f), (i * .2f, -.44f)));
        return s;
    }

    /// <summary>On a board: a wagon and what it has taken along so far.</summary>
    static Solid Heap(int loads)
    {
        // The wheel is made at x = .22 and Mirror adds its twin at -.22, so the wagon stands
        // evenly.
        var s = Box(.74f, .12f, .06f, .01f).Move(0, -.22f, 0).Paint("#c4503c")
            .Add(Disc(.09f, .07f, .01f, 20).Move(.22f, -.34f, 0).Mirror().Paint(Ink));
        // The order of the array is the order of loading: three on the floor starting with the
        // middle one, then two in the gaps above, then one on top. The slice takes the first
        // entries, so Heap(1) shows just the middle load and Heap(6) the full pyramid. A count
        // below 0 or above 6 throws, because the range leaves the array.
        foreach (var (x, y, colour) in new[] { (0, -.04f, Sun), (-.25f, -.04f, Teal), (.25f, -.04f, Plum), (-.13f, .17f, Sky),
            (.13f, .17f, Coral), (0, .38f, Leaf) }[..loads]) s.Add(Disc(.115f, .07f, .01f, 22).Move(x, y, 0).Paint(colour));
        return s;
    }

    /// <summary>A wheel with spokes that looks at the player.</summary>
    internal static Solid Wheel(float radius, string colour) => Detail.Far(.4f, () =>
    {
        // Sizes across the face are fractions of the radius, so a handcar wheel of .08 and an
        // engine wheel of .19 keep the same look. The hub's depth of .07 is fixed.
        var wheel = Ringlet(radius * .86f, radius * .16f, 26, 6).Paint(colour).Add(Disc(radius * .26f, .07f, .012f, 14).Metal(Brass));
        // A limb crosses the whole wheel from rim to rim, so four of them, turned by 0, 45, 90 and
        // 135 degrees, give eight spokes.
        for (int i = 0; i < 4; i++) wheel.Add(Limb(P(-radius * .8f, 0, 0), P(radius * .8f, 0, 0), radius * .07f, radius * .07f, 6)
            .Turn(0, 0, i * 45).Paint(colour));
        return wheel;
    });

    /// <summary>
    /// The front of an engine, which looks at the player out of two lamps on top, with a cow-catcher like a row of teeth. Its radius is .34; who <paramref name="isShut"/> has the
    /// lids of the lamps down.
    /// </summary>
    internal static Solid Front(string colour, float look = 0, bool isShut = false)
    {
        // The face is built around the origin looking along +z, and Ahead later turns it and
        // brings it to the engine's nose. The brass parts sit at a higher z than the disc's middle
        // so that they stand out from it.
        var front = Disc(.33f, .14f, .04f, 34).Gloss(colour, .3f).Add(Ringlet(.31f, .03f, 34, 8).Move(0, 0, .06f).Metal(Brass),
            Box(.3f, .05f, .04f, .015f).Move(-.2f, .05f, .08f).Metal(Brass),
            Ball(.05f, 12).Move(.06f, .05f, .09f).Metal(Brass));
        // The teeth fan out: their upper ends are .075 apart and their lower ends .105, so the row
        // widens from .225 to .315 on either side while it leans forward from z = .1 to .24.
        for (int i = -3; i <= 3; i++) front.Add(Limb(P(i * .075f, -.14f, .1f), P(i * .105f, -.36f, .24f), .03f, .026f, 8).Paint(Cream));
        // Two bars close the row of teeth, and they reach a little past the outermost teeth, .25
        // against .225 above and .34 against .315 below. Change them together with the spacing of
        // the teeth.
        front.Add(Limb(P(-.25f, -.13f, .1f), P(.25f, -.13f, .1f), .035f, .035f, 8).Paint(Dark),
            Limb(P(-.34f, -.37f, .24f), P(.34f, -.37f, .24f), .035f, .035f, 8).Paint(Dark));
        // The lamps are built one by one and not with Mirror, since both pupils must shift the
        // same way when the engine looks aside. A reflected pair would squint.
        foreach (int x in new[] { -1, 1 })
        {
            // The lamp's profile is turned around the upright axis, so the turn by 90 degrees is
            // what points it forward. The white of the eye then sits in its mouth.
            front.Add(Lathe(24, .02f, (0, -.1f), (.13f, -.1f), (.165f, .06f), (0, .06f)).Turn(0, 90).Move(x * .175f, .36f, .02f)
                .Metal(Brass), Egg(.145f, .145f, .06f, 22).Move(x * .175f, .36f, .08f).Paint(Snow));
            // A lid is slightly larger than the white, .155 against .145, and sits further
            // forward, so it hides it; look has no effect then. With open eyes, look moves pupil
            // and glint by .06 per unit: at .4 the shift is .024, which puts the pupils at -.151
            // and .199.
            if (isShut)
                front.Add(Egg(.155f, .155f, .07f, 22).Move(x * .175f, .37f, .085f).Gloss(colour, .3f),
                    Tube(.016f, .016f, 6, 1, P(x * .06f, .31f, .13f), P(x * .175f, .27f, .15f), P(x * .29f, .31f, .13f)).Paint(Ink));
            else front.Add(Ball(.068f, 14).Size(1, 1.1f, .5f).Move(x * .175f + look * .06f, .35f, .135f).Paint(Ink),
                Ball(.02f, 8).Move(x * .175f + look * .06f + .02f, .38f, .165f).Paint(Snow));
        }
        return front;
    }

    /// <summary>An engine that drives to the right without its front, placed by the rail below its middle. It is 1.5 long.</summary>
    internal static Solid Engine(string colour, float wheels = .19f)
    {
        // The boiler is turned upright from -.42 to .56 and then laid on its side by the -90
        // degree turn, which takes its upper end to x = .56. Ahead puts the front at .58, just
        // before that end, so the two must be moved together.
        var body = Lathe(30, .03f, (0, -.42f), (.29f, -.42f), (.29f, .56f), (0, .56f)).Turn(0, 0, -90).Move(0, .56f, 0)
            .Gloss(colour, .3f).Add(
            Box(.5f, .62f, .62f, .05f).Move(-.5f, .68f, 0).Gloss(colour, .3f),
            Box(.62f, .07f, .76f, .03f).Move(-.5f, 1.03f, 0).Paint(Dark),
            Box(.26f, .25f, .65f, .03f).Move(-.5f, .8f, 0).Gloss("#f3dfae", .2f),
            Box(1.5f, .09f, .6f, .025f).Move(-.05f, .25f, 0).Paint(Dark), Lathe(22, .02f, (0, 0), (.1f, 0), (.085f, .2f), (.16f, .34f),
            (.15f, .38f), (0, .36f)).Move(.36f, .8f, 0).Paint(Dark),
            Lathe(20, .03f, (0, 0), (.11f, 0), (.1f, .1f), (0, .16f)).Move(.02f, .82f, 0).Metal(Brass),
            Ball(.07f, 12).Size(1, .8f, 1).Move(.7f, .26f, .2f).Metal(Tin),
            Ball(.07f, 12).Size(1, .8f, 1).Move(.7f, .26f, -.2f).Metal(Tin));
        // The bands run from radius .285 to .305 around a boiler of .29, so they bite into it and
        // still stand out by .015.
        foreach (float x in new[] { -.26f, .2f }) body.Add(Band(.285f, .305f, -.025f, .025f).Turn(0, 0, 90).Move(x + .05f, .56f, 0)
            .Metal(Brass));
        // A wheel is raised by its own radius, so its rim rests on y = 0 whatever size is asked
        // for. The wheels are on the side towards the player, at z = .32.
        foreach (float x in new[] { -.5f, -.04f, .42f }) body.Add(Wheel(wheels, Dark).Move(x, wheels, .32f));
        // The rod joins the wheels at .8 of their radius and follows their size. Its z of .39
        // keeps it in front of them.
        return body.Add(Limb(P(-.46f, wheels * .8f, .39f), P(.46f, wheels * .8f, .39f), .026f, .026f, 8).Metal(Tin));
    }

    /// <summary>An engine's front at the place where it belongs, turned to the player.</summary>
    internal static Solid Ahead(Solid front) => front.Turn(34).Move(.58f, .57f, .1f);

    /// <summary>Two rails on sleepers along a line, with a beam below.</summary>
    internal static Solid Rails(float every, params Vector3[] line) => Detail.Far(.36f, () =>
    {
        // The points given are the height of the rails; the beam follows the same points .13
        // lower.
        var track = Tube(.05f, .05f, 8, 1, [.. line.Select(static p => p + P(0, -.13f, 0))]).Wood(Oak);
        // The two rails are the same line shifted to z = -.13 and .13, so the gauge is .26 for
        // whatever path is given.
        foreach (float z in new[] { -.13f, .13f }) track.Add(Tube(.018f, .018f, 6, 1, [.. line.Select(p => p + P(0, 0, z))]).Metal(Tin));
        // This is the distance from the start of the present stretch to the next sleeper. It is
        // carried over corners so that the spacing does not start afresh at a bend, and it never
        // falls below 0 as long as the spacing is positive.
        float left = 0;
        for (int i = 1; i < line.Length; i++)
        {
            // A stretch without length places no sleeper, because the inner loop's test fails at
            // once. That also keeps the division by length away from zero.
            var way = line[i] - line[i - 1];
            float length = way.Length();
            // Sleepers are tilted to the slope, with Atan2's radians turned into the degrees that
            // Turn takes. The spacing must be greater than 0, or this loop would not end.
            for (; left < length; left += every)
                track.Add(Box(.09f, .035f, .42f, .01f).Turn(0, 0, MathF.Atan2(way.Y, way.X) / Angles.Degree)
                    .Move(line[i - 1] + way * (left / length) + P(0, -.035f, 0)).Wood(Walnut));
            // What is left over passes to the next stretch. With a spacing of .24 and a stretch of
            // .5, sleepers stand at 0, .24 and .48, left reaches .72, and the next one comes .22
            // after the corner.
            left -= length;
        }
        return track;
    });

    /// <summary>A stationmaster's cap, placed by its brim, for a head half a metre wide.</summary>
    internal static Solid Cap(string colour) => Lathe(28, .02f, (0, 0), (.25f, 0), (.26f, .1f), (.33f, .17f), (.3f, .23f), (0, .25f))
        .Felt(colour).Add(
        Band(.24f, .275f, .02f, .08f).Felt(Cream), Egg(.2f, .025f, .14f, 18).Move(0, .01f, .2f).Gloss(Ink, .3f),
        Disc(.055f, .03f, .01f, 16).Move(0, .14f, .3f).Metal(Brass));

    // ---------------------------------------------------------------- 141: the passing loop

    /// <summary>Where the two tracks of the loop run: above it is 1, below it -1.</summary>
    static Vector3 Loop(float x, int lane)
    {
        // The share of the full distance between the tracks: 1 up to 1.7 from the middle, 0 from
        // 2.5 outwards, and a straight ramp between.
        float apart = Math.Clamp((2.5f - MathF.Abs(x)) / .8f, 0, 1);
        // Smooths the ramp so that it starts and ends level, and the track leaves the single line
        // without a kink. At x = 2.1 the ramp gives .5, which stays .5, so the upper track is at y
        // = .27 and z = -.07.
        apart *= apart * (3 - 2 * apart);
        // The upper track also goes back and the lower one comes forward, so they part in depth as
        // well as in height. A lane of 0 counts as the lower track.
        return P(x, lane > 0 ? .54f * apart : -.62f * apart, lane > 0 ? -.14f * apart : .16f * apart);
    }

    /// <summary>
    /// One track that parts and meets again, before a signal box that watches it with one eye. A green engine comes from the left with "1" to "4", a blue one from
    /// the right with "5" to "8"; there is a roof for bottles, "roof". It is placed by the single track.
    /// </summary>
    static Toy PassingLoop()
    {
        // Range takes a start and a count, so this gives the 35 steps from -17 to 17, or x from
        // -3.4 to 3.4. Beyond 2.5 on either side the points of both lanes are the same.
        Vector3[] Line(int lane) => [.. Enumerable.Range(-17, 35).Select(i => Loop(i * .2f, lane))];
        // Both tracks belong to one part, the root of the toy, and house, engines and wagons hang
        // from it.
        var toy = new Toy().Part("track", "", P(0, 0, 0), Rails(.2f, Line(1)), Rails(.2f, Line(-1)));
        // The posts ask Loop for their upper ends, so they stay under the lower track if its curve
        // is changed. They start .12 below the rail, at the beam.
        for (int i = -3; i <= 3; i++) toy.On("track", Limb(Loop(i * .9f, -1) + P(0, -.12f, 0),
            P(i * .9f, -5, .16f), .04f, .05f, 8).Wood(Oak));

        // The top of the house above the track. Walls, roof slab and the "roof" part follow it,
        // but eyes, mouth, arms and legs have heights of their own and must be moved by hand.
        const float roof = 2.5f;
        // The wall is 3.2 high and centred 1.6 below the roof, so its top meets that height
        // exactly.
        var house = Box(2.1f, 3.2f, .9f, .06f).Move(0, roof - 1.6f, 0).Paint(Shade)
            .Add(Box(2.5f, .12f, 1.2f, .04f).Move(0, roof - .06f, .05f).Paint(Dark), Box(2.24f, .1f, 1, .03f).Move(0, .74f, 0).Paint(Pale),
            Box(2.24f, .14f, 1, .03f).Move(0, -.72f, 0).Paint(Pale), Box(.12f, 4.4f, .12f, .03f).Move(.9f, -2.8f, .3f).Mirror().Wood(Oak),
            Box(.5f, 1, .05f, .02f).Move(0, -.16f, .46f).Wood(Walnut), Ball(.035f, 8).Move(.17f, -.18f, .5f).Metal(Brass));
        // The middle strip is left out because the door stands there, from -.25 to .25. The
        // nearest strips are at -.32 and .32.
        for (int i = -3; i <= 3; i++) if (i != 0) house.Add(Box(.03f, 1.2f, .03f, .008f).Move(i * .32f, 0, .455f).Paint(Pale));
        foreach (int x in new[] { -1, 1 })
            house.Add(Egg(.34f, .36f, .1f, 30).Move(x * .46f, 1.8f, .44f).Paint(Snow),
                Ringlet(.36f, .045f, 32, 8).Size(1, 1.05f, 1).Move(x * .46f, 1.8f, .46f).Metal(Brass),
                Ball(.12f, 16).Size(1, .7f, .35f).Move(x * .84f, 1.42f, .46f).Paint(Cheek));
        // Just the right half of the moustache is drawn. Its outline begins and ends at x = 0, so
        // the mirrored half joins it without a gap.
        house.Add(Cut([new(0, .05f), new(.16f, .1f), new(.42f, -.02f), new(.5f, .12f), new(.46f, -.12f),
            new(.2f, -.14f), new(0, -.06f)], .1f, .03f, .04f).Mirror().Move(0, 1.32f, .5f).Paint(Walnut), Egg(.12f, .1f, .12f, 18).Move(0, 1.47f, .52f).Paint(Cheek));
        // The house stands .95 behind the track, so the trains pass in front of it.
        toy.Part("house", "track", P(0, 0, -.95f), house);
        foreach (int x in new[] { -1, 1 })
        {
            // "1" is the left side as the player sees it and "2" the right one; pupil, lid and arm
            // share the number.
            string side = x < 0 ? "1" : "2";
            // A pupil is a part of its own so that it can move without the eye. The lid's origin
            // is near the upper edge of the eye, at 2.14 against 2.16, and its shell hangs .36
            // below that. As placed here it covers white and pupil, so the eye is closed until the
            // lid is moved.
            toy.Part("pupil" + side, "house", P(x * .46f, 1.78f, .53f), Ball(.15f, 18).Size(1, 1.1f, .4f).Paint(Ink),
                Ball(.045f, 10).Move(.04f, .06f, .05f).Paint(Snow))
                .Part("lid" + side, "house", P(x * .46f, 2.14f, .5f), Egg(.35f, .37f, .13f, 26).Move(0, -.36f, 0).Paint(Pale),
                Tube(.022f, .022f, 8, 1, P(-.28f, -.5f, .1f), P(0, -.6f, .13f), P(.28f, -.5f, .1f)).Paint(Dark));
            // The shoulder is fixed to the house, while the arm is a part with its origin at the
            // brass joint. Its board runs outwards from there, from about .02 inside the joint to
            // .7 beyond it, so a turn swings it like a signal.
            toy.On("house", Limb(P(x, 1.9f, .14f), P(x * 1.24f, 1.9f, .14f), .13f, .11f, 16).Paint(Dark))
                .Part("arm" + side, "house", P(x * 1.22f, 1.9f, .2f), Box(.72f, .17f, .05f, .03f).Move(x * .34f, 0, 0).Paint(Cream),
                Box(.12f, .175f, .055f, .02f).Move(x * .56f, 0, 0).Paint(Dark), Disc(.075f, .09f, .015f, 16).Metal(Brass));
        }
        // A part without a shape, which marks the place on top of the house.
        toy.Part("roof", "house", P(0, roof, .1f));
        // The last two arguments are the first wagon's number and the direction of travel, so
        // green gets "1" to "4" and drives right, and blue gets "5" to "8" and drives left. The
        // toy must exist by now, because Train adds to it.
        Train("green", Green, 1, 1);
        Train("blue", Blue, 5, -1);
        return toy;

        void Train(string name, string colour, int first, int way)
        {
            // The engine is built facing right. A way of -1 scales x by -1 and so reflects it,
            // face and glance included, so both engines look where they drive.
            var engine = Detail.Far(.7f, () => Engine(colour).Add(Ahead(Front(colour, .4f)))).Size(.62f).Size(way, 1, 1);
            // The sign is turned round here: driving right starts at x = -2.9, driving left at
            // 2.9.
            toy.Part(name, "track", P(way * -2.9f, 0, 0), engine);
            // The four wagons of a train start at one and the same place, .3 behind the engine's
            // origin. Nothing here spreads them along the track.
            for (int i = first; i < first + 4; i++) toy.Part($"{i}", "track", P(way * -3.2f, 0, 0),
                Lanes.Wagon().Size(.86f).Move(0, .02f, 0));
        }
    }

    /// <summary>A flag on its staff, and a gull who takes the flag away. It is placed a metre below its top.</summary>
    static Toy FlagGull()
    {
        // The cloth is centred at .37 and .7 wide, so it begins .02 from its origin, which is
        // where the staff stands.
        var cloth = Box(.7f, .46f, .025f, .008f).Move(.37f, 0, 0).Felt("#4f8f8d")
            .Add(Disc(.13f, .04f, .008f, 20).Move(.37f, 0, 0).Felt(Cream));
        // The gull faces right, and its wings are left out here because they are parts of their
        // own.
        var gull = Egg(.3f, .17f, .17f, 20).Turn(0, 0, 12).Felt(Snow).Add(Ball(.13f, 18).Move(.28f, .13f, 0).Felt(Snow),
            Limb(P(.38f, .12f, 0), P(.54f, .06f, 0), .04f, .012f, 8).Gloss(Sun, .3f),
            Ball(.026f, 8).Move(.34f, .17f, .1f).Paint(Ink), Limb(P(0, -.14f, .04f), P(.02f, -.3f, .04f), .016f, .016f, 6).Paint(Sun));
        // Side is 1 for the near wing and -1 for the far one. The wing is moved before it is
        // coloured, so the test on z counts from the shoulder: it reaches .68, and what lies
        // beyond .5 becomes the dark tip.
        static Solid Wing(int side) => Egg(.15f, .03f, .36f, 16).Move(0, 0, side * .32f).Felt("#dfe6ea")
            .Where(p => MathF.Abs(p.Z) > .5f, "#7d8a99");
        // The sway grows with the distance from the staff, from almost nothing at the hoist to
        // about .043 at the free end, so the cloth stays attached. The wings hang from the gull
        // and travel with it.
        return new Toy().Part("staff", "", P(0, 0, 0), Limb(P(0, -1.6f, 0), P(0, 1.1f, 0), .03f, .024f, 8).Wood(Oak),
            Ball(.04f, 10).Move(0, 1.12f, 0).Metal(Brass))
            .Part("flag", "staff", P(0, .86f, 0), cloth.Sways(p => .06f * p.X)).Part("gull", "staff", P(2.6f, 2.6f, 0), gull)
            .Part("wing1", "gull", P(0, .08f, .08f), Wing(1)).Part("wing2", "gull", P(0, .08f, -.08f), Wing(-1));
    }

    /// <summary>A handcar on a siding of its own. It carries "1", and is placed by its floor.</summary>
    static Toy Handcar()
    {
        // The rail lies at -.2 so that the floor of the car above it can be at 0. Stops and posts
        // are made at the right end and mirrored to the left.
        var siding = Rails(.2f, P(-.95f, -.2f, 0), P(.95f, -.2f, 0)).Add(Box(.1f, .34f, .46f, .03f).Move(1, -.1f, 0).Mirror().Paint(Cream),
            Box(.11f, .1f, .47f, .02f).Move(1, -.1f, 0).Mirror().Paint(Dark),
            Limb(P(.7f, -.3f, 0), P(.74f, -5, 0), .05f, .06f, 8).Mirror().Wood(Oak));
        // The wheels have a radius of .08 and hubs at -.1, so they reach down to -.18, which is
        // the top of the rails. Change wheel size, hub height and siding together.
        var car = Box(.8f, .05f, .4f, .02f).Move(0, -.025f, 0).Wood(Plank).Add(Wheel(.08f, Dark).Move(.24f, -.1f, .17f).Mirror(),
            Cut([new(-.1f, 0), new(.1f, 0), new(.03f, .4f), new(-.03f, .4f)], .06f, .01f).Move(0, 0, -.17f).Paint(Shade));
        // The lever's origin is the top of the stand, at .4, and its bar reaches equally far to
        // both sides, so it rocks around its middle. Lever and load belong to the car and move
        // along with it.
        return new Toy().Part("siding", "", P(0, 0, 0), siding).Part("car", "siding", P(0, 0, 0), car)
            .Part("lever", "car", P(0, .4f, -.17f), Limb(P(-.36f, 0, 0), P(.36f, 0, 0), .022f, .022f, 8).Metal(Brass),
            Limb(P(.36f, 0, -.1f), P(.36f, 0, .12f), .026f, .026f, 8).Mirror().Wood(Oak)).Part("1", "car", P(0, 0, .02f));
    }

    // ---------------------------------------------------------------- 142: the old mountain

    /// <summary>
    /// A mountain in a coat, with a beard of snow. A rail leads out of one of his pockets up to his beard and down into the other one, for "1" to "6"; three buttons are
    /// at "7" to "9", and "hat" is the top of his hat. He is placed by his foot.
    /// </summary>
    static Toy OldMountain()
    {
        const string rock = "#93a0b6", coat = "#6a7ea3", hem = "#50658c", fir = "#5f8a78";
        // The turned shape is flattened in depth first and then rippled. The ripple scales x and z
        // by at most 6.5 percent, while the last term puts the height back unchanged. The factors
        // 5 and 11 before the angle must stay whole numbers, or the folds would not meet where the
        // angle jumps from one end of its range to the other.
        var body = Lathe(44, .06f, (0, -1), (3.05f, -1), (2.95f, .1f), (2.72f, .7f), (2.1f, 1.5f), (1.3f, 2.2f), (.7f, 2.66f), (0, 2.8f))
            .Size(1, 1, .46f).Bend(static p =>
            p * (1 + .035f * MathF.Sin(5 * MathF.Atan2(p.X, p.Z) + p.Y * 2.2f) + .03f * MathF.Sin(11 * MathF.Atan2(p.X, p.Z) - p.Y * 5))
            * P(1, 0, 1) + P(0, p.Y, 0)).Paint(coat, roughness: .85f).Add(
            Tube(.1f, .1f, 10, 1, [.. Enumerable.Range(0, 12).Select(static i => i / 11f)
            .Select(static t => P(.1f + .04f * MathF.Sin(t * 9), 2.3f - 2.1f * t, .5f + .72f * t))]).Felt(Snow));
        // Puffs of snow follow the oval of the foot: the middle one is at z = 1.42 and the
        // outermost at about .61. The loop must not go beyond 8 with this factor, because at 9 the
        // root would be taken of a negative number and give NaN.
        for (int i = -8; i <= 8; i++) body.Add(Egg(.3f, .24f, .26f, 16).Move(i * .34f, -.05f + .05f * MathF.Sin(i * 2),
            1.42f * MathF.Sqrt(1 - .0127f * i * i)).Felt(Snow));
        foreach (int x in new[] { -1, 1 })
        {
            // The front of the pocket is at 1.11 + .36 = 1.47, which is where the seams lie. Move
            // the seams too if the depth or place of the pocket changes.
            body.Add(Box(1.02f, .9f, .72f, .12f).Move(x * 2.08f, .6f, 1.11f).Paint(hem, roughness: .85f),
                Box(.84f, .025f, .03f, .01f).Move(x * 2.08f, .24f, 1.47f).Paint(Cream),
                Box(.025f, .64f, .03f, .01f).Move(x * 2.08f + .42f, .55f, 1.47f).Paint(Cream),
                Box(.025f, .64f, .03f, .01f).Move(x * 2.08f - .42f, .55f, 1.47f).Paint(Cream),
                Box(1.1f, .2f, .16f, .05f).Move(x * 2.08f, 1.06f, 1.42f).Felt(Snow),
                Disc(.07f, .05f, .015f, 18).Move(x * 2.08f, 1.04f, 1.52f).Wood(Walnut),
                Tube(.34f, .26f, 18, .8f, P(x * 1.15f, 2.1f, .1f), P(x * 1.95f, 1.75f, .35f),
                P(x * 2.3f, 1.2f, .9f)).Paint(coat, roughness: .85f), Ringlet(.27f, .09f, 24, 8).Turn(0, 60).Move(x * 2.28f, 1.28f,
                .84f).Felt(Snow));
        }
        // firs on his shoulders, and snow that the heat has left
        foreach (var (x, y, z, size) in new[] { (1.3f, 2.3f, .1f, 1f), (1.62f, 2.16f, .3f, .8f), (1.9f, 1.98f, .2f, 1.1f),
            (2.16f, 1.72f, .46f, .75f) })
            body.Add(Fir(fir).Size(size).Move(x, y, z).Mirror());
        // The depth falls by .28 for each unit of height, so the patches follow the slope of the
        // coat: .515 at a height of 1.66 and about .78 at .72.
        foreach (var (x, y, wide) in new[] { (1.5f, 1.66f, .3f), (1.05f, .72f, .24f), (.8f, 1.2f, .2f) }) body.Add(Egg(wide, .07f, .1f, 14)
            .Turn(0, 0, -34).Move(x, y, .98f - .28f * y).Mirror().Felt(Snow));
        var toy = new Toy().Part("body", "", P(0, 0, 0), body);
        // Both ends lie inside the pockets, which reach from 1.57 to 2.59 sideways and from .15 to
        // 1.05 in height, so the rail seems to come out of one and vanish into the other.
        Vector3[] up = [P(-2.4f, .62f, 1.08f), P(-.42f, 1.98f, 1.08f), P(.42f, 1.98f, 1.08f), P(2.4f, .62f, 1.08f)];
        toy.On("body", Rails(.19f, up));
        // slow on the way up, quick on the way down
        toy.On("body", Fittings.Pace(true).Put(Placards.Tick(), .3f, .28f, .9f).Size(.95f).Move(-2.08f, .56f, 1.52f),
            Fittings.Pace(false).Put(Placards.Cross(), .3f, .28f, .8f).Size(.95f).Move(2.08f, .56f, 1.52f));
        // The .687 is the slope of the rail's outer stretches, 1.36 of height over 1.98 of width,
        // and .12 takes the post down to the beam. At x = 1.2 the post ends at about 1.32. Change
        // this line whenever the points of the rail change.
        foreach (float x in new[] { .42f, 1.2f }) toy.On("body", Limb(P(x, 1.98f - (x - .42f) * .687f - .12f, 1.06f),
            P(x, .1f, 1.2f), .04f, .05f, 8).Mirror().Wood(Oak));

        // The bend shifts the surface by at most 3 percent, which makes it look like stone. It is
        // applied before nose, eyes and brows are added, so those stay smooth.
        var head = Egg(.82f, .74f, .5f, 34).Bend(static p => p * (1 + .03f * MathF.Sin(p.X * 9) * MathF.Cos(p.Y * 8)))
            .Paint(rock, roughness: .8f).Add(
            Egg(.2f, .24f, .24f, 22).Move(0, -.02f, .5f).Paint("#b9a7a6", roughness: .8f),
            Ball(.14f, 16).Size(1.2f, .8f, .4f).Move(.5f, -.1f, .38f).Mirror().Paint(Cheek),
            Egg(.17f, .19f, .07f, 22).Move(.29f, .2f, .42f).Mirror().Paint(Snow),
            Egg(.34f, .12f, .13f, 18).Turn(0, 0, -14).Move(.34f, .44f, .42f).Mirror().Felt(Snow));
        // The beard has three rows of nine tufts, and the test drops the two outer tufts of the
        // lowest row. The squares of i lift the sides and set them back around the face: at i = 4
        // by .352 up and .192 back. The middle row is tinted to set the rows apart.
        for (int i = -4; i <= 4; i++)
            for (int k = 0; k < 3; k++)
                if (Math.Abs(i) + k < 6) head.Add(Egg(.2f, .3f, .16f, 14).Turn(0, 0, -i * 6)
                    .Move(i * .17f, -.36f - k * .17f + .022f * i * i, .34f + .05f * k - .012f * i * i).Felt(k == 1 ? "#e3ebf4" : Snow));
        // Half a moustache starts just right of the middle, and its mirrored twin overlaps it
        // there.
        head.Add(Tube(.1f, .03f, 12, .8f, P(.04f, -.2f, .56f), P(.26f, -.21f, .56f), P(.5f, -.32f, .48f), P(.66f, -.2f, .4f)).Mirror()
            .Felt(Snow));
        const string felt = "#8a7a66";
        // Both pupils are one part and move together. Their glints are placed singly, at .29 and
        // -.25, so that both sit .02 to the right of their pupil; Mirror would put them on
        // opposite sides. "top" marks the place on the hat and moves with hat and head.
        toy.Part("head", "body", P(0, 3.02f, .12f), head)
            .Part("pupils", "head", P(0, .18f, .47f), Ball(.085f, 14).Size(1, 1.15f, .45f).Move(.27f, 0, 0).Mirror().Paint(Ink),
            Ball(.026f, 8).Move(.29f, .04f, .035f).Paint(Snow), Ball(.026f, 8).Move(-.25f, .04f, .035f).Paint(Snow))
            .Part("hat", "head", P(0, .54f, 0), Lathe(34, .03f, (0, 0), (.95f, 0), (1, .07f), (.6f, .12f), (.5f, .48f),
            (.42f, .54f), (0, .5f)).Size(1, 1, .72f).Felt(felt), Band(.535f, .6f, .12f, .24f).Size(1, 1, .73f).Felt(Shade),
                Egg(.08f, .34f, .03f, 16).Turn(0, 0, -26).Move(.62f, .46f, .14f).Felt(Cream),
                Egg(.5f, .06f, .34f, 18).Move(0, .52f, 0).Felt(Snow))
            .Part("top", "hat", P(0, .56f, .12f));
        // The six wagons start at one place inside the left pocket. Puffs and streaks carry the
        // wagon's number and are its children, so they travel with it: the puffs rise ahead of it
        // and the streaks trail behind, thinning to .004.
        for (int i = 1; i <= 6; i++)
            toy.Part($"{i}", "body", P(-2.2f, .8f, 1.08f), Lanes.Wagon().Size(.8f).Move(0, .02f, 0))
                .Part($"pant{i}", $"{i}", P(.3f, .4f, .06f), Ball(.075f, 10).Move(.05f, 0, 0).Felt(Snow),
                Ball(.055f, 10).Move(.16f, .08f, 0).Felt(Snow), Ball(.035f, 8).Move(.22f, .17f, 0).Felt(Snow))
                .Part($"rush{i}", $"{i}", P(-.26f, .2f, .06f), Limb(P(0, .2f, 0), P(-.5f, .2f, 0), .022f, .004f, 6).Felt(Snow),
                Limb(P(-.06f, .06f, 0), P(-.72f, .06f, 0), .026f, .004f, 6).Felt(Snow),
                Limb(P(0, -.08f, 0), P(-.46f, -.08f, 0), .022f, .004f, 6).Felt(Snow));
        // Numbering goes on after the wagons, with "7" on top. The buttons go down by .43 and
        // forward by .08 at a time, since the coat bulges towards its foot. The disc lies .06
        // behind the origin, so what is placed there sits in front of it.
        for (int i = 0; i < 3; i++) toy.Part($"{i + 7}", "body", P(0, 1.42f - i * .43f, 1.22f + i * .08f),
            Disc(.2f, .05f, .015f, 26).Move(0, 0, -.06f).Wood(Walnut));
        return toy;
    }

    /// <summary>
    /// The tiers overlap by .04, so no gap shows between them. The tree is .5 high above its
    /// origin, and the trunk goes on .1 below to sink into the ground.
    /// </summary>
    static Solid Fir(string colour) => Lathe(14, .015f, (0, -.1f), (.04f, -.1f), (.04f, .06f), (0, .06f)).Wood(Walnut)
        .Add(Lathe(16, .02f, (0, .04f), (.19f, .04f), (.09f, .22f), (0, .22f)).Felt(colour),
        Lathe(16, .02f, (0, .18f), (.15f, .18f), (.06f, .34f), (0, .34f)).Felt(colour),
        Lathe(14, .02f, (0, .3f), (.11f, .3f), (0, .5f)).Felt(Snow));

    // ---------------------------------------------------------------- 143: the runaway train

    /// <summary>
    /// A high bridge from edge to edge, and an engine that keeps its eyes shut. Behind it come two wagons, "1" and "2", and what it has torn away: a washing-line with a
    /// snowman, "3", a bench with a penguin, "4", and the station, "5"; the "master" flies behind all. It is placed by the rail.
    /// </summary>
    static Toy Runaway()
    {
        const string brick = "#b9aeb4";
        // The deck is as long as the rails, 7.2 in all, so both must change together for a wider
        // bridge.
        var bridge = Rails(.24f, P(-3.6f, 0, 0), P(3.6f, 0, 0)).Add(Box(7.2f, .2f, .8f, .04f).Move(0, -.27f, 0).Paint(brick),
            Box(7.2f, .12f, .12f, .04f).Move(0, -.12f, .38f).Felt(Snow));
        for (int i = -2; i <= 2; i++)
        {
            // Five piers stand at x = -3, -1.5, 0, 1.5 and 3. Their faces are mirrored around 0
            // first and moved to the pier afterwards; the other way round, the second eye would
            // land on the opposite side of the bridge. Every other pier has a wide-open mouth,
            // starting with the first.
            float x = i * 1.5f;
            // the piers have seen it coming
            bridge.Add(Egg(.085f, .1f, .04f, 16).Move(.095f, 0, 0).Mirror().Move(x, -1.42f, .31f).Paint(Snow),
                Ball(.045f, 10).Size(1, 1.1f, .4f).Move(.095f, .045f, .035f).Mirror().Move(x, -1.42f, .31f).Paint(Ink),
                Limb(P(.04f, .17f, 0), P(.17f, .11f, 0), .016f, .016f, 6).Mirror().Move(x, -1.42f, .31f).Paint(Walnut),
                Egg(.045f, i % 2 == 0 ? .06f : .025f, .02f, 14).Move(x, -1.64f, .305f).Paint("#6d4650"));
            // The pier is 5 high and centred at -2.8, so its top at -.3 sits within the deck.
            bridge.Add(Box(.36f, 5, .6f, .04f).Move(x, -2.8f, 0).Paint(brick),
                Box(.48f, .12f, .72f, .03f).Move(x, -1.06f, 0).Paint("#d0c6c9"), Egg(.25f, .06f, .34f, 14).Move(x, -.98f, .06f).Felt(Snow));
            // Five piers leave four gaps, so the last pier adds no arch. The angle runs down from
            // pi to 0, which draws the arch from left to right, from -.56 over the crown at -.08
            // to .56. That order carries the outline on to its right side without crossing itself.
            if (i < 2) bridge.Add(Cut([new(-.58f, 0), new(-.58f, -.66f),
                .. Enumerable.Range(0, 11).Select(static k => (10 - k) * MathF.PI / 10).Select(static a =>
                new Vector2(.56f * MathF.Cos(a), -.66f + .58f * MathF.Sin(a))), new(.58f, -.66f), new(.58f,
                0)], .5f, .02f).Move(x + .75f, -.34f, 0).Paint("#c7bcc0"));
        }
        // "train" has no shape of its own. It carries engine, wagons and loot, so moving it moves
        // them together, while the bridge stays.
        var toy = new Toy().Part("bridge", "", P(0, 0, 0), bridge).Part("train", "bridge", P(0, 0, 0))
            .Part("engine", "train", P(0, 0, 0), Engine(Red, .21f), Ahead(Front(Red, isShut: true).Size(1.08f)), TornAway())
            .Part("smoke", "engine", P(.36f, 1.2f, 0), Ball(.14f, 14).Felt(Snow), Ball(.2f, 14).Move(-.24f, .16f, 0).Felt(Snow),
            Ball(.26f, 16).Move(-.6f, .28f, 0).Felt("#e3ebf4"));
        // The wagons follow at steps of 1.2, at -1.36 and -2.56. A truck is 1 long, which leaves a
        // gap of .2 for the coupling. The places "1" and "2" are at .46, the height at which a
        // truck's load stands.
        for (int i = 1; i <= 2; i++)
            toy.Part($"wagon{i}", "train", P(-.16f - i * 1.2f, 0, 0), Truck(Plank)).Part($"{i}", $"wagon{i}", P(0, .46f, 0));
        // what it takes along: first he stands in its way, and next time he is a passenger
        var snowman = Ball(.2f, 20).Move(0, .16f, 0).Felt(Snow).Add(Ball(.14f, 18).Move(0, .44f, 0).Felt(Snow),
            Limb(P(0, .44f, .12f), P(.06f, .43f, .28f), .03f, .006f, 8).Paint("#d98f55"),
            Ball(.02f, 8).Move(.05f, .49f, .125f).Mirror().Paint(Ink), Lathe(20, .01f, (0, .55f), (.15f, .55f), (.1f, .58f),
            (.1f, .74f), (0, .74f)).Felt(Dark));
        // This big snowman belongs to the bridge and not to the train, so he stays put while the
        // train comes. A copy is enlarged, because the small one is still needed as a passenger
        // below.
        toy.Part("in-the-way", "bridge", P(2.1f, 0, 0), snowman.Copy().Size(1.9f).Turn(-30),
            Limb(P(-.3f, .6f, .05f), P(-.66f, .98f, .1f), .035f, .025f, 8).Wood(Walnut),
            Limb(P(.3f, .6f, .05f), P(.62f, 1.02f, .1f), .035f, .025f, 8).Wood(Walnut),
            Ringlet(.27f, .05f, 22, 8).Turn(0, 90).Move(0, .62f, 0).Felt(Shade));
        // The clothes hang between two poles on the truck. The line sags from 1.46 at the poles to
        // 1.36 in the middle, and the pieces are placed to match.
        var line = Truck(Pale).Add(Limb(P(.46f, .3f, 0), P(.46f, 1.5f, 0), .025f, .025f, 8).Mirror().Wood(Oak),
            Tube(.01f, .01f, 5, 1, P(-.46f, 1.46f, 0), P(0, 1.36f, 0), P(.46f, 1.46f, 0)).Paint(Cream),
            Box(.2f, .26f, .02f, .008f).Turn(0, 0, 8).Move(-.26f, 1.26f, 0).Felt(Cream),
            Cut([new(-.12f, 0), new(.12f, 0), new(.13f, -.3f), new(.03f, -.3f), new(0, -.14f),
            new(-.03f, -.3f), new(-.13f, -.3f)], .03f, .008f).Move(.06f, 1.39f, 0).Felt(Shade), Box(.08f, .2f, .02f, .008f).Move(.32f, 1.3f, 0).Felt(Plank));
        // The truck takes the next step of 1.2, to -3.76. The snowman stands back and to the left,
        // which leaves room for "3" on the same floor.
        toy.Part("line", "train", P(-3.76f, 0, 0), line).Part("snowman", "line", P(-.3f, .44f, -.1f), snowman)
            .Part("3", "line", P(.1f, .46f, .1f));
        // The seat is centred at .66 and .05 thick, so its top is at .685. Penguin and "4" are
        // placed at about that height.
        var bench = Truck(Plank).Add(Box(.8f, .05f, .24f, .015f).Move(0, .66f, -.1f).Wood(Oak),
            Box(.8f, .22f, .04f, .015f).Move(0, .88f, -.22f).Wood(Oak),
            Limb(P(.3f, .44f, -.1f), P(.3f, .66f, -.1f), .025f, .025f, 6).Mirror().Wood(Walnut));
        // The penguin sits on the left half of the bench, and "4" is the free place at his side.
        toy.Part("bench", "train", P(-4.96f, 0, 0), bench).Part("penguin", "bench", P(-.24f, .68f, -.06f),
            Egg(.17f, .25f, .15f, 22).Move(0, .22f, 0).Gloss("#3f4f66", .4f), Egg(.12f, .18f, .06f, 18).Move(0, .2f, .11f).Felt(Snow),
            Ball(.13f, 18).Move(0, .52f, 0).Gloss("#3f4f66", .4f),
            Egg(.1f, .08f, .05f, 14).Move(0, .51f, .09f).Felt(Snow),
            Limb(P(0, .49f, .12f), P(0, .47f, .22f), .03f, .008f, 8).Paint("#d98f55"),
            Ball(.018f, 8).Move(.045f, .54f, .14f).Mirror().Paint(Ink),
            Box(.24f, .17f, .01f, .004f).Move(.12f, .26f, .2f).Paint(Cream)).Part("4", "bench", P(.16f, .69f, 0));
        // The two halves of the roof are tilted by 32 degrees and set .27 to either side, so their
        // upper edges meet over the middle at about 1.57.
        var station = Truck(Pale).Add(Box(.9f, .8f, .5f, .04f).Move(0, .84f, -.06f).Paint("#d8c3a0"),
            Box(.24f, .44f, .03f, .015f).Move(0, .68f, .2f).Wood(Walnut),
            Box(.18f, .2f, .03f, .01f).Move(.29f, .86f, .2f).Mirror().Glow("#ffd58a"),
            Box(.64f, .07f, .66f, .025f).Turn(0, 0, 32).Move(-.27f, 1.4f, 0).Felt(Snow),
            Box(.64f, .07f, .66f, .025f).Turn(0, 0, -32).Move(.27f, 1.4f, 0).Felt(Snow),
            Disc(.12f, .05f, .01f, 22).Move(0, 1.2f, .2f).Paint(Cream),
            Limb(P(0, 1.2f, .235f), P(.05f, 1.26f, .235f), .008f, .008f, 5).Paint(Ink));
        // "5" stands at 1.58, on the ridge of that roof. Change it along with the slope or width
        // of the roof.
        toy.Part("station", "train", P(-6.2f, 0, 0), station).Part("5", "station", P(0, 1.58f, 0));
        // he holds on with both hands, and lies in the wind
        var master = Egg(.3f, .17f, .17f, 20).Move(-.42f, 0, 0).Felt(Dark).Add(Ball(.16f, 20).Move(-.02f, .12f, .04f).Paint("#e8bf98"),
            Face(.12f).Move(-.02f, .15f, .19f), Cap(Dark).Size(.55f).Move(-.04f, .21f, .03f),
            Limb(P(-.2f, .02f, .1f), P(.3f, -.02f, .1f), .05f, .045f, 10).Felt(Dark),
            Ball(.055f, 10).Move(.33f, -.02f, .1f).Paint("#e8bf98"),
            Limb(P(-.66f, .04f, .08f), P(-1.12f, .12f, .1f), .07f, .05f, 10).Felt(Walnut),
            Limb(P(-.66f, -.02f, -.06f), P(-1.1f, -.08f, -.06f), .07f, .05f, 10).Felt(Walnut),
            Egg(.1f, .07f, .06f, 12).Move(-1.18f, .15f, .1f).Gloss(Ink, .3f),
            Egg(.1f, .07f, .06f, 12).Move(-1.16f, -.06f, -.06f).Gloss(Ink, .3f));
        return toy.Part("master", "train", P(-3.5f, .6f, 0), master);
    }

    /// <summary>What the cow-catcher has taken along before anybody looked: a piece of fence, a signpost, and somebody's washing.</summary>
    static Solid TornAway()
    {
        // The fence is built level around its own middle, and tilted as a whole at the end.
        var fence = Box(.92f, .07f, .04f, .01f).Move(0, .2f, 0).Add(Box(.92f, .07f, .04f, .01f).Move(0, .46f, 0));
        // The outline with its peak at .74 makes a pointed picket, and five of them stand .2
        // apart, slightly in front of the crossbars.
        for (int i = -2; i <= 2; i++) fence.Add(Cut([new(-.07f, 0), new(.07f, 0), new(.07f, .62f),
            new(0, .74f), new(-.07f, .62f)], .05f, .012f).Move(i * .2f, -.03f, .03f));
        var post = Limb(P(0, -.2f, 0), P(0, 1.1f, 0), .04f, .035f, 8).Wood(Oak)
            .Add(Cut([new(-.2f, -.12f), new(.26f, -.12f), new(.4f, 0), new(.26f, .12f), new(-.2f, .12f)], .06f, .015f).Move(0, .92f, .04f)
            .Paint(Sun));
        // The line starts at the origin and runs back to x = -1.4, so it trails behind the point
        // where it is caught.
        var washing = Tube(.018f, .018f, 6, 1, P(0, 0, 0), P(-.4f, .12f, .02f), P(-.9f, .02f, .02f), P(-1.4f, .16f, 0)).Paint(Cream)
            .Add(Cut([new(-.13f, 0), new(.13f, 0), new(.26f, -.12f), new(.18f, -.2f), new(.12f, -.14f), new(.12f, -.42f),
            new(-.12f, -.42f), new(-.12f, -.14f), new(-.18f, -.2f),
            new(-.26f, -.12f)], .04f, .01f).Turn(0, 0, 24).Move(-.42f, .14f, .05f).Felt("#e9a23f"),
            Cut([new(-.12f, 0), new(.12f, 0), new(.15f, -.42f), new(.04f, -.42f), new(0, -.16f),
            new(-.04f, -.42f), new(-.15f, -.42f)], .04f, .01f).Turn(0, 0, 30).Move(-.95f, .06f, .05f).Felt("#4f8f8d"));
        // The fence is painted before post and washing join it, because painting afterwards would
        // cover their colours too. Turning and moving it first likewise keeps its tilt from
        // applying to them.
        return fence.Paint(Snow).Turn(-8, 0, -17).Move(1.25f, .06f, .34f).Add(post.Turn(0, 0, -38).Move(1, .2f, .2f),
            washing.Move(.86f, 1.28f, .3f));
    }

    /// <summary>An open wagon as long as a metre, placed by the rail; its load stands at .46.</summary>
    internal static Solid Truck(string colour) => Box(1, .1f, .56f, .025f).Move(0, .28f, 0).Paint(Dark)
        .Add(Box(1, .14f, .5f, .03f).Move(0, .38f, 0).Wood(colour), Wheel(.13f, Dark).Move(.28f, .14f, .26f).Mirror(),
        Limb(P(.5f, .26f, 0), P(.64f, .26f, 0), .03f, .03f, 8).Metal(Tin));

    // ---------------------------------------------------------------- 144: the bear at the crossing

    /// <summary>
    /// A bear in a railway cap cranks a barrier before two shelves of fruit, "1" to "6", and the hive beside them, "hive". He is placed by the lower shelf, and
    /// sits at its left.
    /// </summary>
    static Toy CrossingBear()
    {
        // The lower board's top is at y = 0, the height from which the whole toy is placed. The
        // upper shelf reaches from .6 to 2.32, over the fruit but not over the hive.
        var stall = Box(3.1f, .08f, .5f, .025f).Move(.75f, -.04f, 0).Wood(Plank)
            .Add(Box(3.14f, .1f, .05f, .015f).Move(.75f, -.06f, .26f).Paint(Shade),
            Limb(P(.74f, 0, -.16f), P(.74f, 1.3f, -.16f), .06f, .05f, 10).Wood(Oak),
            Limb(P(2.16f, -5, -.1f), P(2.16f, 1.3f, -.1f), .06f, .05f, 10).Wood(Oak),
            Limb(P(-.4f, -5, -.1f), P(-.4f, 0, -.1f), .06f, .05f, 10).Wood(Oak),
            Box(1.72f, .07f, .44f, .02f).Move(1.46f, 1.3f, -.12f).Wood(Plank),
            Box(1.74f, .08f, .05f, .015f).Move(1.46f, 1.28f, .11f).Paint(Shade));
        // The sine gives the leaves uneven tilts within 60 degrees to either side. They look
        // random but come out the same on every build.
        for (int i = 0; i < 8; i++) stall.Add(Egg(.085f, .035f, .05f, 10).Turn(0, 0, 60 * MathF.Sin(i * 2.3f))
            .Move(.7f + i * .22f, 1.2f, .1f).Felt("#7f9f74"));
        // The jacket is a slightly wider shell than the body. Keep drops its points that are both
        // further forward than .42 and within .3 of the middle, which opens it over the chest.
        var body = Egg(.72f, .82f, .55f, 34).Move(0, .72f, 0).Felt(Fur)
            .Add(Egg(.74f, .62f, .57f, 34).Move(0, .78f, -.01f).Keep(static p => p.Z < .42f || MathF.Abs(p.X) > .3f).Felt(Dark),
            Egg(.42f, .5f, .12f, 24).Move(0, .72f, .46f).Felt(Light),
            Limb(P(.34f, .16f, .3f), P(.52f, .1f, .72f), .22f, .21f, 18).Mirror().Felt(Fur),
            Egg(.21f, .25f, .08f, 20).Move(.54f, .16f, .9f).Mirror().Felt(Light), Box(1.5f, .2f, 1, .06f).Move(0, -.14f, .1f).Wood(Oak),
            Box(1.3f, 5, .7f, .05f).Move(0, -2.7f, .1f).Wood("#b98d5e"));
        // The buttons sit at .36, just beside the opening that ends at .3. They move back by .03
        // at a time as the belly curves away.
        for (int i = 0; i < 3; i++) body.Add(Ball(.045f, 10).Move(.36f, .54f + i * .22f, .53f - .03f * i).Metal(Brass));
        // The bear hangs from the stall, .16 below the shelf, so moving the stall takes him along.
        var toy = new Toy().Part("stall", "", P(0, 0, 0), stall).Part("bear", "stall", P(-1.6f, -.16f, .32f), body);
        // The head's origin is at the neck, with the skull centred .34 above it, so a tilt looks
        // like a nod and not like a spin around the nose.
        var head = Egg(.56f, .5f, .47f, 34).Move(0, .34f, 0).Felt(Fur)
            .Add(Egg(.17f, .17f, .09f, 20).Move(.47f, .68f, -.04f).Mirror().Felt(Fur),
            Egg(.1f, .1f, .05f, 16).Move(.47f, .68f, .03f).Mirror().Felt(Light),
            Egg(.26f, .19f, .18f, 24).Move(0, .17f, .4f).Felt(Light), Egg(.09f, .065f, .06f, 18).Move(0, .27f, .56f).Gloss(Ink, .2f),
            Tube(.014f, .014f, 8, 1, P(-.13f, .12f, .55f), P(0, .06f, .585f), P(.13f, .12f, .55f)).Paint(Ink),
            Egg(.05f, .07f, .02f, 12).Move(.05f, .03f, .57f).Paint("#d0707a"),
            Egg(.11f, .135f, .05f, 22).Turn(20, -8).Move(.19f, .42f, .41f).Mirror().Paint(Snow),
            Ball(.085f, 14).Size(1, .7f, .4f).Move(.38f, .22f, .36f).Mirror().Paint(Cheek),
            Cap(Dark).Size(1.5f).Turn(0, -8, 6).Move(0, .64f, .04f));
        // The arms have their origins at the shoulders, so they swing from there. The crank's
        // handle is .28 off the wheel's centre and belongs to the wheel, so it goes round as the
        // wheel turns.
        toy.Part("head", "bear", P(0, 1.36f, .06f), head)
            .Part("pupils", "head", P(0, .41f, .45f), Ball(.06f, 14).Size(1, 1.15f, .5f).Move(.19f, 0, 0).Mirror().Paint(Ink),
            Ball(.02f, 8).Move(.21f, .03f, .032f).Paint(Snow), Ball(.02f, 8).Move(-.17f, .03f, .032f).Paint(Snow))
            .Part("arm1", "bear", P(-.6f, 1.1f, .06f), Limb(P(0, 0, 0), P(-.14f, -.5f, .3f), .18f, .18f, 18).Felt(Dark),
            Ball(.19f, 18).Move(-.14f, -.56f, .36f).Felt(Fur))
            .Part("wheel", "bear", P(.82f, .8f, .36f), Ringlet(.3f, .045f, 28, 8).Metal(Brass),
            Limb(P(-.3f, 0, 0), P(.3f, 0, 0), .025f, .025f, 8).Metal(Brass),
            Limb(P(0, -.3f, 0), P(0, .3f, 0), .025f, .025f, 8).Metal(Brass),
            Limb(P(.28f, 0, 0), P(.28f, 0, .2f), .04f, .04f, 10).Wood(Walnut))
            .Part("arm2", "bear", P(.56f, 1.12f, .12f), Limb(P(0, 0, 0), P(.26f, -.34f, .42f), .18f, .16f, 18).Felt(Dark),
            Ball(.17f, 18).Move(.29f, -.38f, .5f).Felt(Fur));
        // The post of the crank belongs to the bear's own part, so it stands still while the wheel
        // turns.
        toy.On("bear", Limb(P(.82f, -.1f, .3f), P(.82f, .8f, .3f), .07f, .07f, 12).Paint(Shade));

        // The origin is the brass pivot. The beam reaches from -.08 to 2.92 and the steel weight
        // lies on the other side, so a turn of the part lifts the long end.
        var barrier = Box(3, .13f, .09f, .03f).Move(1.42f, 0, 0).Paint(Cream).Add(Box(.5f, .26f, .2f, .05f).Move(-.24f, 0, 0).Metal(Steel),
            Disc(.12f, .2f, .02f, 20).Metal(Brass));
        // The stripes are .005 thicker than the beam in height and depth. With equal sizes their
        // faces would coincide with the beam's and flicker.
        for (int i = 0; i < 6; i++) barrier.Add(Box(.22f, .135f, .095f, .03f).Move(.32f + i * .47f, 0, 0).Paint(Shade));
        // bars hang on it, behind which the hive can be seen, but not reached
        for (int i = 0; i < 5; i++) barrier.Add(Limb(P(.47f + i * .25f, .34f, .09f), P(.47f + i * .25f, -.62f, .09f), .026f, .026f, 8)
            .Paint(i % 2 == 0 ? "#d8432f" : Snow));
        // Two crossbars close the cage exactly at the ends of the upright bars, .34 and -.62, so
        // those numbers must match.
        foreach (float y in new[] { .34f, -.62f }) barrier.Add(Limb(P(.42f, y, .09f), P(1.52f, y, .09f), .04f, .04f, 8).Paint("#d8432f"));
        // The cage's middle is at about .97 along the beam, which from here comes to x = .35. That
        // is right before the hive at .33.
        toy.Part("barrier", "stall", P(-.62f, .86f, .52f), barrier);
        // The first three places are on the lower shelf and the rest on the upper one, with
        // columns at .96, 1.46 and 1.96. For i = 4 the name is "5", the column 1 and so x = 1.46,
        // at a height of 1.34, just on the upper board.
        for (int i = 0; i < 6; i++) toy.Part($"{i + 1}", "stall", P(.96f + i % 3 * .5f, i < 3 ? 0 : 1.34f, i < 3 ? .04f : -.1f));
        return toy.Part("hive", "stall", P(.33f, 0, -.02f));
    }

    /// <summary>A sledge that is parked in the snow, placed by the ground; one sits .34 above it.</summary>
    static Toy Sledge()
    {
        // One runner with its two struts is built at z = .22, and its front end curls up to .42.
        var sledge = Tube(.035f, .035f, 8, 1, P(-.6f, .05f, .22f), P(.5f, .05f, .22f), P(.72f, .14f, .22f),
            P(.74f, .34f, .22f), P(.62f, .42f, .22f)).Paint(Shade).Add(Box(.05f, .26f, .04f, .01f).Move(.3f, .17f, .22f).Wood(Oak),
            Box(.05f, .26f, .04f, .01f).Move(-.4f, .17f, .22f).Wood(Oak));
        // The copy puts the second runner at -.22. This must come before the slats are added, or
        // they would be doubled as well.
        sledge.Add(sledge.Copy().Move(0, 0, -.44f));
        // The slats are centred at .32 and .04 thick, so their top is the seat at .34.
        for (int i = -1; i <= 1; i++) sledge.Add(Box(1.2f, .04f, .14f, .012f).Move(0, .32f, i * .17f).Wood(Plank));
        // A Solid is converted to a Toy on return, so this model has no named parts that could be
        // moved singly.
        return sledge;
    }

    /// <summary>Two little skis and their sticks, placed by the soles.</summary>
    static Toy Skis() => Tube(.035f, .035f, 8, 1, P(.13f, 0, -.46f), P(.13f, 0, .4f), P(.13f, .1f, .56f)).Size(1, .6f, 1).Wood(Plank)
        .Add(Limb(P(.36f, -.14f, .1f), P(.3f, .5f, .16f), .014f, .014f, 6).Metal(Tin),
        Disc(.05f, .01f, .003f, 12).Turn(0, 90).Move(.355f, -.08f, .1f).Paint(Dark)).Mirror();
}
