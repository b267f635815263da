/*
 * Builds the solid shapes of one chapter in code and lists them under the names by which they are
 * known. A builder shapes each piece around its own origin, turns, moves and colours it, then adds
 * it to a Solid. Where something has to move on its own, the solids go into a Toy, a tree of named
 * parts whose positions are relative to their parent. Add, Part and On change the object they are
 * called on, which is why the loops ignore what they return. HighNoon assembles House, Clock and
 * Glove with the tables Rows and Fronts, while House and Clock also serve as models by themselves.
 */
namespace Models;

/// <summary>Levels 148 to 150: the end of the line in the desert, and how its last station grows.</summary>
public sealed class LastStation : Chapter
{
    /// <summary>
    /// The list is made anew at each read, but the builders are only handed over as delegates and
    /// not called here. Clock and House take arguments, so they need a lambda around them; House(1)
    /// and House(5) give fronts .6 and 3 wide.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("noon-sign", Kind.Thing, () => Placards.Held(.95f,
            (Placards.Door(Placards.Somebody("#2f8f8c", waves: true, hair: "#c8662c").Size(.86f, .86f, 1)), .75f),
            (Placards.Door(Placards.Somebody("#2b2f3d")).Put(Placards.Sight(), 0, .02f, 1.15f), 1))) { Finest = .56f },
        new("gap-bridge", Kind.Hanging, GapBridge) { Finest = .56f },
        new("last-platform", Kind.Hanging, LastPlatform) { Finest = .56f },
        new("luggage-net", Kind.Hanging, LuggageNet) { Finest = .56f },
        new("lemonade", Kind.Hanging, Lemonade) { Finest = .56f },
        new("platform-bench", Kind.Hanging, Bench) { Finest = .56f },
        new("high-noon", Kind.Hanging, HighNoon) { Finest = .56f },
        new("noon-site-clock", Kind.Hanging, () => Clock(false)) { Finest = .5f },
        new("noon-site-1", Kind.Hanging, () => House(1)) { Finest = .5f, Look = Look.Snow },
        new("noon-site-5", Kind.Hanging, () => House(5)) { Finest = .5f },
    ];

    /// <summary>
    /// Dust colours the platform hall and is also the default front of House, so a change shows in
    /// both. It has to stay a const, because a default argument must be known at compile time.
    /// </summary>
    const string Dust = "#cfae86", Timber = "#b98d63", Lizard = "#9fae86", Belly = "#dfd6ae", Feather = "#6f6470";

    // ---------------------------------------------------------------- 148: the gap in the bridge

    /// <summary>
    /// A wooden bridge without its middle, and the vulture who has the missing plank. Carts carry "1" to "3" towards the gap, and "4" is for those who swim across. It is
    /// placed by its boards.
    /// </summary>
    static Toy GapBridge()
    {
        // Half the width of the gap, measured from the middle at x = 0. Only the right side is
        // built, from here outwards, and later mirrored, so the gap is 2 * .82 = 1.64 wide and the
        // plank of 1.62 just fits it.
        const float half = .82f;
        var (side, dashes) = (new Solid(), new Solid());
        // The boards are .07 thick and lie .035 below zero, so y = 0 is the surface that is walked
        // on. The sine turns each by at most 2 degrees, irregular to the eye but the same at every
        // build: board 0 gets 0 and board 1 about 1.7.
        for (int i = 0; i < 15; i++) side.Add(Box(.17f, .07f, .86f, .015f).Turn(2 * MathF.Sin(i * 2.1f))
            .Move(half + .1f + i * .19f, -.035f, 0).Wood(i % 3 == 1 ? "#c99a68" : Timber));
        side.Add(Box(2.9f, .14f, .1f, .025f).Move(half + 1.4f, -.14f, .3f).Wood(Oak),
            Box(2.9f, .14f, .1f, .025f).Move(half + 1.4f, -.14f, -.3f).Wood(Oak),
            Box(.3f, .06f, .16f, .01f).Turn(0, 0, -24).Move(half - .08f, -.08f, .2f).Wood("#c99a68"));
        // The three posts stand at x = .96, 2.02 and 3.12. The rope below repeats these offsets
        // from half, so both have to change together.
        foreach (float x in new[] { half + .14f, half + 1.2f, half + 2.3f })
        {
            side.Add(Limb(P(x, .42f, -.4f), P(x + .04f, -5, -.44f), .05f, .07f, 8).Wood(Oak),
                Limb(P(x, -.1f, .36f), P(x + .04f, -5, .42f), .05f, .07f, 8).Wood(Oak));
            // A pair of crossed braces runs from a post to the next one, 1.06 further on. The last
            // post has no neighbour, and the test leaves it out: 3.12 is not below 2.82.
            if (x < half + 2) side.Add(Limb(P(x, -.3f, .38f), P(x + 1.06f, -1.5f, .39f), .03f, .03f, 8).Wood(Oak),
                Limb(P(x + 1.06f, -.3f, .38f), P(x, -1.5f, .39f), .03f, .03f, 8).Wood(Oak));
        }
        // The rope passes each post at .38, just under its top of .42, and sags to .3 halfway
        // between.
        side.Add(Tube(.025f, .025f, 6, 1, P(half + .14f, .38f, -.4f), P(half + .7f, .3f, -.4f), P(half + 1.2f, .38f, -.4f),
            P(half + 1.75f, .3f, -.4f), P(half + 2.3f, .38f, -.4f)).Felt("#d8c7a2"));
        // over the gap, the way of those who dare is dashed
        static Vector3 Leap(float x) => P(x, 1.25f - 1.1f * x * x, .6f);
        // Ten marks follow the parabola from x = -1 to x = .8, and the last one is the arrow head.
        for (int i = -5; i <= 4; i++)
        {
            // The direction of a mark is the chord to the point .1 further along the curve. At i =
            // 4 that is from y = .546 to .359, so the head points down at about 62 degrees. The
            // turn comes before the move, so that each mark turns about its own middle.
            var (at, way) = (Leap(i * .2f), Leap(i * .2f + .1f) - Leap(i * .2f));
            bool isHead = i == 4;
            dashes.Add((isHead ? Cut([new(-.08f, -.21f), new(.24f, 0), new(-.08f, .21f)], .04f, .01f) : Box(.17f, .1f, .05f, .015f))
                .Turn(0, 0, MathF.Atan2(way.Y, way.X) / Angles.Degree).Move(at));
        }
        // The dashes are kept apart from the side and join it only after Mirror; otherwise a
        // second row with its own head would point the other way.
        var toy = new Toy().Part("bridge", "", P(0, 0, 0), side.Mirror().Add(dashes.Paint(Dark)));
        // what the third cart does
        toy.On("bridge", Box(2.1f, .82f, .06f, .04f).Move(-1.66f, -.68f, .56f).Paint(Dark),
            Box(2, .72f, .08f, .03f).Move(-1.66f, -.68f, .56f).Paint(Snow), Cables.Halt().Size(.62f).Move(-1.62f, -.68f, .62f),
            Placards.Sight().Size(.75f, .75f, .6f).Move(-1, -.68f, .6f));

        // the builder stands in the gap, and reads a plan that is upside down
        var body = Egg(.74f, .98f, .58f, 34).Move(0, -.5f, 0).Felt(Feather, .6f)
            .Add(Egg(.5f, .68f, .2f, 26).Move(0, -.56f, .44f).Felt("#8d8089", .6f),
            Limb(P(.36f, -1.2f, .1f), P(.42f, -1.64f, .2f), .11f, .09f, 10).Mirror().Paint("#e0a04e"));
        // Three toes spread from the ankle where the leg ends, and Mirror gives the other foot its
        // own. Moving the leg's lower end means moving the first point here as well.
        for (int i = -1; i <= 1; i++) body.Add(Limb(P(.42f, -1.64f, .2f), P(.42f + i * .2f, -1.67f, .62f), .085f, .055f, 10).Mirror()
            .Paint("#e0a04e"));
        // The ruff is a ring of 13 tufts, flattened to .42 by .34. The cosine of three times the
        // angle lifts and lowers it in three waves of .04.
        for (int i = 0; i < 13; i++)
        {
            float a = i * MathF.Tau / 13;
            body.Add(Egg(.17f, .13f, .15f, 14).Move(.42f * MathF.Sin(a), .38f + .04f * MathF.Cos(a * 3), .34f * MathF.Cos(a))
                .Felt("#efe6dc"));
        }
        // The middle row is shifted by half a step, .09, so the breast feathers overlap like
        // tiles. The i * i term draws the outer ones back around the curve of the body: in the top
        // row z falls from .6 in the middle to .48 at the ends.
        for (int i = -2; i <= 2; i++)
            for (int k = 0; k < 3; k++) body.Add(Egg(.11f, .14f, .05f, 12).Move((i - k % 2 * .5f) * .18f, -.2f - k * .26f,
                k == 0 ? .6f - .03f * i * i : .645f - .035f * i * i).Felt(k % 2 == 0 ? "#7b6f79" : "#94868f", .6f));
        // Each part hangs on the one before, so a turn of the vulture carries neck and head along.
        // The neck's tube ends at (.02, .52, .2) and the head sits just above that point; a change
        // to the tube has to be followed there.
        toy.Part("vulture", "bridge", P(0, -.1f, -.75f), body)
            .Part("neck", "vulture", P(0, .42f, .1f), Tube(.15f, .12f, 16, 1, P(0, 0, 0),
            P(.08f, .26f, .12f), P(.02f, .52f, .2f)).Paint("#e0a99b"));
        var head = Egg(.34f, .3f, .33f, 30).Paint("#e3afa0")
            .Add(Tube(.13f, .035f, 16, .8f, P(0, -.04f, .26f), P(0, -.05f, .5f),
            P(0, -.16f, .64f), P(0, -.3f, .66f)).Gloss("#e0b25c", .3f), Egg(.12f, .14f, .05f, 20).Turn(14).Move(.17f, .08f,
            .27f).Mirror().Paint(Snow),
            Egg(.14f, .07f, .07f, 16).Turn(10, 0, -16).Move(.17f, .17f, .28f).Mirror().Paint("#cf9788"),
            Ball(.07f, 12).Size(1, .7f, .4f).Move(.29f, -.08f, .19f).Mirror().Paint(Cheek),
            Lathe(30, .03f, (0, .12f), (.37f, .12f), (.36f, .3f), (.22f, .46f), (0, .5f)).Size(1, 1, 1.05f).Gloss("#d9b56c", .3f),
            Egg(.4f, .035f, .2f, 20).Move(0, .14f, .26f).Gloss("#d9b56c", .3f),
            Box(.1f, .1f, .7f, .04f).Move(0, .46f, 0).Gloss("#c7a25a", .3f));
        // The two glints are placed one by one instead of mirrored. Both sit .02 to the right of
        // their pupil, at .18 and -.14, as if one light shone on both eyes.
        toy.Part("head", "neck", P(.02f, .66f, .24f), head)
            .Part("pupils", "head", P(0, .07f, .315f), Ball(.055f, 12).Size(1, 1, .5f).Move(.16f, 0, 0).Mirror().Paint(Ink),
            Ball(.018f, 8).Move(.18f, .02f, .025f).Paint(Snow), Ball(.018f, 8).Move(-.14f, .02f, .025f).Paint(Snow));
        // what is missing
        var plank = Box(1.62f, .2f, .12f, .025f).Wood("#d8ad74").Add(Box(.06f, .21f, .125f, .01f).Move(.6f, 0, 0).Mirror().Metal(Steel));
        // The hands belong to the plank and the arms to the vulture. They meet only while the
        // plank keeps its place near the arms' ends at y = -.72, so moving the plank alone pulls
        // the hands off the arms.
        foreach (int x in new[] { -1, 1 })
        {
            plank.Add(Egg(.16f, .2f, .1f, 16).Move(x * .5f, -.02f, .06f).Felt("#5f5560", .6f));
            // The fingers lie at .42, .5 and .58, centred on the hand at .5.
            for (int i = 0; i < 3; i++) plank.Add(Egg(.045f, .15f, .045f, 10).Move(x * (.42f + i * .08f), .02f, .11f).Felt("#7b6f79", .6f));
            toy.On("vulture", Tube(.22f, .14f, 16, 1, P(x * .6f, .1f, .05f), P(x * .82f, -.36f, .24f),
                P(x * .56f, -.72f, .56f)).Felt("#5f5560", .6f));
        }
        toy.Part("plank", "vulture", P(0, -.74f, .66f), plank);

        // All three carts start at the same point, x = -3, and coincide until they are moved
        // apart.
        for (int i = 1; i <= 3; i++)
        {
            var cart = LittleRailway.Truck(i == 3 ? "#d3b78f" : Timber).Add(Face(.2f, .5f).Move(0, .4f, .27f));
            // The numbered part has no shape of its own. It marks a point .46 above the cart's
            // origin and rides along with the cart, whereas "4" hangs on the bridge and follows no
            // cart.
            toy.Part($"cart{i}", "bridge", P(-3, 0, 0), cart).Part($"{i}", $"cart{i}", P(0, .46f, 0));
        }
        return toy.Part("4", "bridge", P(-3, .5f, .1f));
    }

    // ---------------------------------------------------------------- 149: the last platform

    /// <summary>
    /// A hall at the end of the rails, with a lizard asleep on its roof. Behind its shutter stands an engine out of breath, with "1" and "2" at the windows. It is placed by
    /// the platform.
    /// </summary>
    static Toy LastPlatform()
    {
        // door is half the width of the opening, so whatever fills it is 2 * door = 1.96 wide. The
        // walls, .62 wide and centred at door + .31, begin exactly at its edge. high sets the
        // walls, the roof, the shutter and the lizard's place together.
        const float door = .98f, high = 1.86f;
        var hall = new Solid();
        foreach (int x in new[] { -1, 1 })
        {
            hall.Add(Box(.62f, high + .5f, .3f, .04f).Move(x * (door + .31f), high / 2 + .05f, 0).Paint(Dust),
                Box(.12f, high, .12f, .03f).Move(x * (door + .02f), high / 2 - .1f, .16f).Wood(Timber),
                Box(.34f, .5f, .04f, .02f).Move(x * (door + .33f), 1.1f, .15f).Paint("#8a715f"),
                Box(.26f, .42f, .05f, .015f).Move(x * (door + .33f), 1.1f, .15f).Gloss("#b9d3d6", .2f),
                Box(.44f, .07f, .14f, .02f).Move(x * (door + .33f), .82f, .2f).Wood(Timber));
            hall.Add(Tube(.035f, .035f, 6, 1, P(x * .46f, -.2f, 0), P(x * .46f, -.22f, .5f), P(x * .46f, -1.5f, 4.4f)).Metal(Tin));
        }
        // the rails come down to the player
        hall.Add(Box(1.5f, .2f, .14f, .04f).Move(0, -1.12f, 4.5f).Paint(Cream),
            Limb(P(.46f, -2.2f, 4.4f), P(.46f, -1.1f, 4.4f), .07f, .07f, 10).Mirror().Wood(Oak),
            Limb(P(.46f, -1.5f, 3.9f), P(.46f, -1.14f, 4.4f), .05f, .05f, 8).Mirror().Wood(Oak),
            Disc(.13f, .1f, .03f, 22).Move(.46f, -1.12f, 4.62f).Mirror().Metal(Brass));
        // The stripes sit at z = 4.505, a little in front of the middle of the buffer beam at 4.5
        // and slightly thicker than it, so they show on its face.
        for (int i = -2; i <= 2; i++) hall.Add(Cut([new(-.1f, -.1f), new(.02f, -.1f), new(.1f, .1f), new(-.02f, .1f)], .15f, .005f)
            .Move(i * .3f, -1.12f, 4.505f).Paint(Shade));
        // The sleepers follow the slope of the rails, which fall 1.28 over a depth of 3.9, about
        // 18 degrees. Each step goes down .075 and forward .228, the same slope, and keeps the
        // sleeper about .04 below the rail. A change to the rails has to be repeated in the steps
        // and in the tilt.
        for (int i = 0; i < 18; i++) hall.Add(Box(1.3f, .06f, .13f, .012f).Turn(0, 18).Move(0, -.28f - i * .075f, .56f + i * .228f)
            .Wood(Walnut));
        // The ground under the track falls along with it. The plate at z = -1.5 closes the hall
        // behind the engine, so that no hole shows once the shutter is up.
        hall.Add(Skin([new(P(0, -.44f, .3f), Vector3.UnitX, Vector3.UnitY, .86f, .12f, .4f),
            new(P(0, -1.76f, 4.4f), Vector3.UnitX, Vector3.UnitY, 1.1f, .12f, .4f)], 12, .1f).Paint("#d9c09a"), Box(2.1f, 5, 1, .04f).Move(0, -2.8f, -.3f).Wood(Timber), Box(3.5f, .16f, .6f, .03f).Move(0, high + .32f, .1f).Wood(Timber), Box(3.5f, .5f, .2f, .03f).Move(0, high + .08f, 0).Paint(Dust), Box(2.3f, .3f, .08f, .03f).Move(0, high + .1f, .13f).Paint(Dark),
            Box(2.04f, high, .05f, .01f).Move(0, high / 2 - .2f, -1.5f).Paint("#5a4a4c"));
        // Bulbs and pennants share one loop but not their spacing, .22 against .39. In C# the
        // remainder of an odd negative number is -1, so the colours are chosen by comparing with 0
        // and not with 1.
        for (int i = -4; i <= 4; i++) hall.Add(Disc(.06f, .03f, .01f, 14).Move(i * .22f, high + .1f, .17f).Paint(i % 2 == 0 ? Cream
            : Pale), Cut([new(-.19f, 0), new(.19f, 0), new(.19f, -.16f), new(0, -.25f), new(-.19f, -.16f)], .04f, .01f,
            .04f).Move(i * .39f, high + .27f, .39f).Felt(i % 2 == 0 ? Shade : Cream));
        var toy = new Toy().Part("hall", "", P(0, 0, 0), hall);

        var shutter = new Solid();
        // The shutter hangs from its origin at the top edge: the first slat reaches from 0 to
        // -.16, and each next one lies .17 lower, which leaves a groove of .01. Twelve of them end
        // at -2.03, where the brass bar closes the row.
        for (int i = 0; i < 12; i++) shutter.Add(Box(2 * door, .16f, .05f, .02f).Move(0, -.08f - i * .17f, 0)
            .Paint(i % 2 == 0 ? "#a9b9b4" : "#9aaca7"));
        shutter.Add(Box(2 * door, .1f, .08f, .02f).Move(0, -2.02f, .01f).Metal(Brass),
            Ringlet(.08f, .02f, 18, 6).Move(0, -1.9f, .06f).Metal(Brass));
        // Its clock needs a quarter of a minute for one round, and what to keep until then lies below it.
        shutter.Add(Disc(.62f, .08f, .02f, 44).Move(0, -.78f, .06f).Metal(Brass, .25f),
            Disc(.55f, .1f, .01f, 44).Move(0, -.78f, .06f).Paint(Cream));
        // Fifteen marks at 24 degrees make a full round, one for each second. A mark is moved out
        // to the rim, turned about the origin, and only then brought to the dial's middle; in
        // another order it would swing around the top of the shutter.
        for (int i = 0; i < 15; i++) shutter.Add(Box(.035f, i == 0 ? .16f : .09f, .03f, .006f).Move(0, .47f, 0).Turn(0, 0, i * 24)
            .Move(0, -.78f, .11f).Paint(i == 0 ? "#cf3f2c" : Ink));
        shutter.Add(Lathe(18, .01f, (0, 0), (.1f, 0), (.1f, .28f), (.07f, .34f), (0, .34f)).Metal("#e0a63c", .2f)
            .Add(Lathe(16, .01f, (0, .34f), (.068f, .34f), (.058f, .46f), (0, .58f)).Metal("#b9673f", .2f)).Move(.81f, -1.06f, .12f)
            .Mirror());
        // The hand's origin is its pivot and must stay on the dial's middle at y = -.78, a number
        // the discs and the marks repeat. As a child of the shutter it travels with it.
        toy.Part("shutter", "hall", P(0, high - .12f, .08f), shutter)
            .Part("hand", "shutter", P(0, -.78f, .14f),
            Cut([new(-.04f, -.1f), new(.04f, -.1f), new(.012f, .46f), new(-.012f, .46f)], .03f, .008f).Paint("#cf3f2c"),
            Disc(.06f, .05f, .01f, 16).Metal(Brass));

        // the engine
        var engine = LittleRailway.Front("#7f9aa3").Size(1.5f).Move(0, .56f, .06f)
            .Add(Egg(.1f, .2f, .04f, 16).Move(.04f, .16f, .4f).Paint("#d98a8a"),
            Box(1.84f, 1.5f, .4f, .06f).Move(0, .84f, -.7f).Paint("#7f9aa3"), Box(1.94f, .12f, .6f, .04f).Move(0, 1.58f, -.6f).Paint(Dark),
            Box(1.5f, .16f, .3f, .04f).Move(0, -.1f, .06f).Paint(Dark),
            Disc(.1f, .2f, .03f, 18).Move(.55f, -.08f, .24f).Mirror().Metal(Tin));
        // The panes lie at x = -.7 and .7 and, with the engine's own place added, at z = -.99 in
        // the hall.
        foreach (int x in new[] { -1, 1 }) engine.Add(Egg(.035f, .06f, .02f, 10).Move(x * .52f, 1.26f, .2f).Gloss("#a9d3ea", .1f),
            Box(.5f, .72f, .05f, .03f).Move(x * .7f, 1.1f, -.49f).Paint("#4b4a57"));
        toy.Part("engine", "hall", P(0, 0, -.5f), engine);
        // i * 2 - 3 turns 1 and 2 into -1 and 1, so the two places fall on the windows at -.7 and
        // .7, .13 in front of the panes. They hang on the hall and not on the engine, so moving
        // the engine does not take them along.
        for (int i = 1; i <= 2; i++) toy.Part($"{i}", "hall", P((i * 2 - 3) * .7f, .76f, -.86f));

        // whoever is in charge sleeps on the roof
        var lizard = Tube(.24f, .3f, 22, 1, P(-1, .2f, 0), P(-.5f, .27f, .04f), P(.1f, .27f, 0), P(.62f, .24f, .02f))
            .Paint(Lizard, roughness: .7f).Add(Tube(.2f, .03f, 16, 1, P(-1, .2f, 0), P(-1.4f, .12f, .1f), P(-1.66f, -.1f, .34f),
            P(-1.7f, -.5f, .4f), P(-1.5f, -.74f, .4f)).Paint(Lizard, roughness: .7f),
            Egg(.62f, .16f, .14f, 20).Move(-.2f, .12f, .19f).Paint(Belly));
        // The crest is highest at i = 6 and falls to both sides. The cube is negative towards the
        // tail, so the factor there is negative too, or the spines would rise. Spine 0 drops from
        // .49 to about .32, while spine 11, near the head, drops only to .45.
        for (int i = 0; i < 12; i++) lizard.Add(Along(Lathe(4, .01f, (0, -.04f), (.075f, -.04f), (0, .14f))).Turn(0, 90)
            .Move(-1.2f + i * .16f, .49f - .0016f * (i - 6) * (i - 6) * (i - 6) * (i > 6 ? .2f : -.5f), 0).Paint("#c9a37c"));
        foreach (float x in new[] { -.7f, .36f }) lizard.Add(Tube(.1f, .07f, 12, 1, P(x, .2f, .2f), P(x + .16f, .06f, .38f),
            P(x + .12f, -.22f, .42f)).Paint(Lizard, roughness: .7f), Egg(.1f, .05f, .07f, 12).Move(x + .13f, -.27f, .44f).Paint("#8c9c74"));
        toy.Part("lizard", "hall", P(0, high + .4f, .06f), lizard);
        var head = Egg(.42f, .27f, .34f, 28).Paint(Lizard, roughness: .7f)
            .Add(Egg(.34f, .13f, .28f, 22).Move(.05f, -.12f, .06f).Paint(Belly), Tube(.014f, .014f, 6, 1, P(-.2f, -.08f, .33f),
            P(0, -.12f, .37f), P(.26f, -.06f, .3f)).Paint("#6f7d58"), Ball(.02f, 8).Move(.05f, .03f, .36f).Mirror().Paint("#6f7d58"),
            Egg(.13f, .13f, .1f, 18).Move(.19f, .14f, .22f).Mirror().Paint(Snow),
            LittleRailway.Cap(Dark).Size(1.05f).Turn(0, -10, -12).Move(.06f, .24f, -.06f),
            Ball(.07f, 12).Size(1, .7f, .4f).Move(.28f, -.02f, .26f).Mirror().Paint(Cheek));
        // The lids share their middle with the whites of the eyes and are slightly larger, .14
        // against .13, so the eyes are shut as built. As a part of their own they can be moved
        // without the pupils.
        return toy.Part("head", "lizard", P(.98f, .26f, .12f), head)
            .Part("pupils", "head", P(0, .14f, .315f), Ball(.05f, 12).Size(1, 1.2f, .4f).Move(.19f, 0, 0).Mirror().Paint(Ink))
            .Part("lids", "head", P(0, .14f, .22f), Egg(.14f, .14f, .115f, 18).Move(.19f, 0, 0).Mirror().Paint("#8c9c74"),
            Tube(.012f, .012f, 6, 1, P(.1f, -.02f, .1f), P(.19f, -.05f, .12f), P(.28f, -.02f, .1f)).Mirror().Paint("#5f6d4a"))
            .Part("snore", "head", P(.5f, .06f, .2f), Ball(.09f, 16).Gloss("#d5e8ee", .08f));
    }

    /// <summary>A carriage window with a luggage net above it. A coat hangs in it; it is placed by its hook.</summary>
    static Toy LuggageNet()
    {
        // Each layer of the window reaches a little further forward than the one behind, the glass
        // to z = -.25 and its frame to -.26. With equal depths the surfaces would coincide.
        var net = Box(1.5f, 2, .1f, .04f).Move(0, -.9f, -.34f).Paint("#b58f74")
            .Add(Box(1.3f, 1, .06f, .03f).Move(0, -1.1f, -.29f).Paint(Cream),
            Box(1.16f, .86f, .07f, .02f).Move(0, -1.1f, -.285f).Gloss("#a9cbd6", .12f),
            Limb(P(-.74f, -.3f, .1f), P(.74f, -.3f, .1f), .024f, .024f, 8).Metal(Brass),
            Limb(P(.74f, -.3f, .1f), P(.74f, -.1f, -.3f), .02f, .02f, 8).Mirror().Metal(Brass),
            Box(1.3f, 5, .3f, .04f).Move(0, -4.3f, -.4f).Wood(Timber));
        // Thirteen cords run from the front bar back to the wall and dip to -.42 on the way. The
        // outer ones at .69 stay inside the bar's ends at .74.
        for (int i = -6; i <= 6; i++) net.Add(Tube(.01f, .01f, 5, 1, P(i * .115f, -.3f, .1f), P(i * .115f + .05f, -.42f, -.08f),
            P(i * .115f, -.36f, -.28f)).Felt("#d8c7a2"));
        return net;
    }

    /// <summary>A long bench for who waits, with a lamp that is out. It is placed by its seat.</summary>
    static Toy Bench()
    {
        // The seat is lowered by half its thickness, so that its upper side lies at y = 0 and
        // whoever sits there can be placed without an offset.
        var bench = Box(2.3f, .07f, .5f, .02f).Move(0, -.035f, 0).Wood(Plank)
            .Add(Box(2.3f, .1f, .05f, .02f).Move(0, .2f, -.27f).Wood(Plank), Box(2.3f, .1f, .05f, .02f).Move(0, .38f, -.29f).Wood(Plank),
            Limb(P(1, -5, .1f), P(1, -.05f, .1f), .055f, .05f, 8).Mirror().Paint(Dark),
            Limb(P(1, 0, -.26f), P(1, .46f, -.32f), .03f, .03f, 8).Mirror().Paint(Dark), Tube(.03f, .03f, 8, 1, P(1.12f, -.02f, .2f),
            P(1.14f, .2f, .22f), P(1.14f, .22f, -.1f), P(1.12f, .2f, -.28f)).Mirror().Paint(Dark));
        for (int i = -4; i <= 4; i++) bench.Add(Egg(.125f, .1f, .02f, 12).Move(i * .25f, -.12f, .25f).Felt(i % 2 == 0 ? Shade : Cream));
        return bench;
    }

    /// <summary>A tray with two glasses, carried before the chest.</summary>
    static Toy Lemonade()
    {
        var tray = Lid(.44f, .04f, 28).Wood(Timber).Add(Ringlet(.43f, .03f, 28, 6).Turn(0, 90).Metal(Brass));
        // x moves the glasses apart but does not mirror them: straw and slice are shifted by a
        // fixed .07 and -.09, so they point the same way on both.
        foreach (int x in new[] { -1, 1 }) tray.Add(Lathe(20, .01f, (0, .01f), (.08f, .01f), (.11f, .3f), (0, .28f)).Move(x * .17f, 0, 0)
            .Gloss("#efe09a", .1f), Limb(P(x * .17f, .1f, 0), P(x * .17f + .07f, .44f, 0), .012f, .012f, 6).Paint(Shade),
            Disc(.07f, .02f, .005f, 14).Move(x * .17f - .09f, .3f, .02f).Paint("#f0e6b0"));
        return tray;
    }

    // ---------------------------------------------------------------- 150: High Noon

    /// <summary>How wide a door is with its wall, how wide its opening, and how high it is.</summary>
    const float Apart = .6f, Open = .36f, Tall = .8f;

    /// <summary>A front with doorways between its walls; it is placed by the middle of its sill.</summary>
    static Solid House(int doors, string colour = Dust, bool isTop = true)
    {
        // The walls, roof, sign and awning take their width from this, so a house of any number of
        // doors keeps its proportions. Three doors give 1.8.
        float wide = doors * Apart;
        // Without a top, an empty solid takes the place of the gable, so the remaining pieces can
        // still go through one call.
        var house = Box(wide + .3f, .12f, .62f, .03f).Move(0, -.06f, -.1f).Wood(Timber)
            .Add(Box(wide + .12f, .5f, .12f, .03f).Move(0, Tall + .25f, 0).Paint(colour),
            Box(wide + .04f, Tall, .04f, .01f).Move(0, Tall / 2, -.42f).Paint("#58484a"),
            isTop ? Cut([new(-wide / 2 - .1f, 0), new(wide / 2 + .1f, 0), new(wide / 2 + .1f, .16f), new(wide * .24f, .2f),
            new(wide * .2f, .36f), new(-wide * .2f, .36f), new(-wide * .24f, .2f),
            new(-wide / 2 - .1f, .16f)], .14f, .03f, .04f).Move(0, Tall + .46f, 0).Paint(colour) : new(),
            Fittings.Awning(wide + .2f, .28f, .12f, doors * 2 + 1, Shade, Cream).Size(1, .7f, 1).Move(0, Tall + .22f, .05f));
        // There is one wall piece more than there are doors. With three doors they stand at -.9,
        // -.3, .3 and .9, each .24 wide, which leaves openings of .36 centred at -.6, 0 and .6.
        // HighNoon hangs its doors by the same sum.
        for (int i = 0; i <= doors; i++) house.Add(Box(Apart - Open, Tall + .02f, .12f, .02f).Move(i * Apart - wide / 2, Tall / 2, 0)
            .Paint(colour), Limb(P(i * Apart - wide / 2, -.1f, .14f), P(i * Apart - wide / 2, -5, .1f), .05f, .06f, 8).Wood(Oak));
        if (isTop) house.Add(Box(wide * .46f, .17f, .04f, .02f).Move(0, Tall + .6f, .08f).Paint(Dark));
        // The condition includes isTop, so a house without a gable gets no studs for a sign it
        // does not have.
        for (int i = 0; isTop && i < 3; i++) house.Add(Disc(.045f, .03f, .008f, 12).Move((i - 1) * wide * .15f, Tall + .6f, .1f)
            .Metal(Brass));
        return house;
    }

    /// <summary>The head of the tower: a clock with a moustache below a broad hat, placed by its middle. It is 2.4 wide.</summary>
    static Solid Clock(bool isReady)
    {
        const string wood = "#b5836a";
        var clock = Disc(1.08f, .3f, .06f, 48).Paint(wood).Add(Disc(.94f, .34f, .03f, 46).Paint(Cream),
            Ringlet(.98f, .05f, 46, 8).Move(0, 0, .15f).Metal(Brass), Box(1.7f, 6, .5f, .05f).Move(0, -3.6f, -.3f).Paint(wood));
        // The marks are moved out first and turned afterwards, which sends them around the dial.
        // Each third one is longer, at the quarters.
        for (int i = 0; i < 12; i++) clock.Add(Box(.05f, i % 3 == 0 ? .16f : .09f, .03f, .01f).Move(0, .8f, .17f).Turn(0, 0, i * 30)
            .Paint(Walnut));
        // The unfinished clock returns early, with its pupils fixed in place and poles around it.
        // The finished one has only the whites, since HighNoon adds the pupils as a part that can
        // move.
        if (!isReady) return clock.Add(Egg(.16f, .19f, .06f, 20).Move(.3f, .16f, .17f).Mirror().Paint(Snow),
            Ball(.07f, 12).Move(.28f, .14f, .21f).Mirror().Paint(Ink),
            Limb(P(1, -1.2f, .3f), P(1.1f, 1.6f, .3f), .04f, .04f, 8).Mirror().Wood(Oak),
            Limb(P(-1.2f, -1, .3f), P(1.2f, -1, .3f), .04f, .04f, 8).Wood(Oak));
        const string felt = "#9a7a58";
        // The brim rises with the square of the distance from the middle, .12 * x * x, so it stays
        // flat above the face and is about .29 higher at its ends, 1.56 to either side.
        var brim = Lathe(44, .03f, (0, 0), (1.5f, 0), (1.56f, .06f), (0, .09f)).Bend(static p => p + P(0, .2f * p.X * p.X * .6f, 0))
            .Size(1, 1, .52f);
        return clock.Add(Egg(.19f, .22f, .07f, 26).Move(.33f, .2f, .17f).Mirror().Paint(Snow),
            Limb(P(.14f, .46f, .2f), P(.54f, .54f, .2f), .05f, .04f, 10).Mirror().Paint(Walnut),
            Egg(.13f, .12f, .13f, 20).Move(0, -.06f, .24f).Paint(Cheek),
            Ball(.13f, 16).Size(1, .7f, .35f).Move(.62f, -.08f, .17f).Mirror().Paint(Cheek),
            brim.Move(0, .82f, .04f).Felt(felt), Lathe(34, .05f, (0, .84f), (.82f, .84f), (.74f, 1.3f), (.5f, 1.5f),
            (.2f, 1.4f), (0, 1.38f)).Size(1, 1, .6f).Felt(felt), Band(.8f, .86f, .9f, 1.02f).Size(1, 1, .62f).Felt(Walnut), Star(.19f,
            .05f).Move(0, 1.16f, .5f).Metal(Brass));
    }

    /// <summary>
    /// Three houses with three doors each, one behind the other, and a clock tower with a moustache. Behind the doors somebody waits, "1" to "14", and "friend", above whom
    /// a "glove" points to the door beside her. It is placed by the sill of the first house, whose middle is 6.8 left of it.
    /// </summary>
    static Toy HighNoon()
    {
        var toy = new Toy().Part("town", "", P(0, 0, 0));
        foreach (var (row, (at, size)) in Rows.Index())
        {
            // Only the first two houses get a gable. On the third it would reach y = 1.6 + 1.62 *
            // 1.5 = 4.03 and cover the lower edge of the clock behind it, which begins at 4.62 -
            // 1.08 = 3.54.
            toy.On("town", House(3, Fronts[row], row < 2).Size(size).Move(at));
            for (int i = 0; i < 3; i++)
            {
                // The doors are numbered through all the rows from left to right: the first row
                // has 1 to 3, and the last door of the last row is 2 * 3 + 2 + 1 = 9.
                int number = row * 3 + i + 1;
                // The middle of the doorway, scaled like its house. In the second row the left one
                // lies at 1.86 - .6 * 1.375 = 1.035.
                var sill = at + P((i - 1) * Apart * size, 0, 0);
                // The leaf starts at x = 0 and extends to the right, so its origin is the hinge
                // and a turn about the upright axis opens it.
                var leaf = Box(Open, Tall, .035f, .01f).Move(Open / 2, Tall / 2, 0).Wood("#a9765a")
                    .Add(Box(Open - .1f, .28f, .045f, .01f).Move(Open / 2, Tall * .74f, 0).Wood("#bd8a6a"),
                    Box(Open - .1f, .28f, .045f, .01f).Move(Open / 2, Tall * .28f, 0).Wood("#bd8a6a"),
                    Ball(.024f, 8).Move(Open - .05f, Tall * .5f, .03f).Metal(Brass));
                // The hinge goes to the left edge of the opening. Door 1 has its doorway at -1.96,
                // so it hangs at -2.14 and reaches to -1.78.
                toy.Part($"door{number}", "town", sill + P(-Open / 2 * size, 0, .03f * size), leaf.Size(size));
            }
        }
        // These parts have neither shape nor place yet. They all start at the town's origin, as do
        // "friend" and "glove", and have to be moved to the doors before they mean anything.
        for (int i = 1; i <= 14; i++) toy.Part($"{i}", "town", P(0, 0, 0));
        toy.Part("clock", "town", P(-.55f, 4.62f, -7.5f), Clock(true));
        // The outline is only the right half and begins and ends at x = 0, so that the mirrored
        // half joins it without a gap.
        Vector2[] whisker = [new(0, .1f), new(.26f, .16f), new(.6f, -.04f), new(.74f, .16f), new(.68f, -.2f),
            new(.32f, -.24f), new(0, -.1f)];
        // Both hands have their pivot at the origin, on the clock's middle, with a short tail
        // below it, and both point to twelve as built. The minute hand lies .02 further forward,
        // so it passes over the hour hand.
        return toy.Part("moustache", "clock", P(0, -.36f, .28f), Cut(whisker, .12f, .04f, .05f).Mirror().Paint(Walnut))
            .Part("pupils", "clock", P(0, .2f, .27f), Ball(.095f, 14).Size(1, 1.1f, .4f).Move(.37f, 0, 0).Mirror().Paint(Ink),
            Ball(.028f, 8).Move(.4f, .04f, .04f).Paint(Snow), Ball(.028f, 8).Move(-.34f, .04f, .04f).Paint(Snow))
            .Part("hour", "clock", P(0, 0, .24f), Cut([new(-.045f, -.1f), new(.045f, -.1f), new(.03f, .4f), new(.1f, .42f), new(0, .6f),
            new(-.1f, .42f), new(-.03f, .4f)], .03f, .01f).Paint(Dark))
            .Part("minute", "clock", P(0, 0, .26f),
            Cut([new(-.035f, -.14f), new(.035f, -.14f), new(.015f, .86f), new(-.015f, .86f)], .03f, .008f)
            .Paint(Dark)).Part("friend", "town", P(0, 0, 0)).Part("glove", "town", P(0, 0, 0), Glove());
    }

    /// <summary>A hand as large as a signboard that points to the right.</summary>
    static Solid Glove()
    {
        var hand = Box(.34f, .36f, .14f, .07f).Add(Limb(P(.1f, .1f, 0), P(.52f, .1f, .01f), .075f, .065f, 12),
            Limb(P(-.06f, .12f, .04f), P(.08f, .3f, .05f), .06f, .05f, 10));
        for (int i = 0; i < 3; i++) hand.Add(Egg(.09f, .06f, .09f, 12).Move(.15f, -.01f - i * .1f, .04f));
        // The white is applied before the cuff is added, so it goes on the hand alone. Size and
        // turn come last and take hold of both; the turn of -48 degrees makes the finger point
        // down to the right.
        return hand.Paint(Snow).Add(Box(.13f, .42f, .18f, .04f).Move(-.23f, 0, 0).Felt("#cf4a3a")).Size(1.15f).Turn(0, 0, -48);
    }

    /// <summary>Where the middle of each house's sill is, and how large it is.</summary>
    static readonly (Vector3 At, float Size)[] Rows = [(P(-1.36f, 0, 0), 1), (P(1.86f, .5f, -3.6f), 1.375f), (P(-.55f, 1.6f, -7.2f), 1.5f)];

    /// <summary>
    /// Fronts is read with the index of Rows, so a row without a colour here would throw when the
    /// town is built.
    /// </summary>
    static readonly string[] Fronts = ["#c48f78", "#93a98f", "#93a5b8"];
}
