/*
 * Builds the models for three railway levels out of simple solids and offers them as a list of
 * names, kinds and factories. The larger factories fill a Toy: a root part with the parent ""
 * comes first, and later parts name the part they hang from and their place on it. Shapes are
 * written around the origin of their own part, so a place can change without touching the shape.
 * Parts without a shape mark spots where something else can stand. Add, Move, Part and On change
 * their object in place, which is why many loops drop the result.
 */
namespace Models;

/// <summary>Levels 145 to 147: the little railway crosses the street.</summary>
public sealed class StreetLine : Chapter
{
    /// <summary>
    /// An entry holds a factory, either a lambda or the name of a method below, so reading this
    /// list builds no model yet. The list is made anew at each reading.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("late-sign", Kind.Thing, () => Placards.Held(.95f, (Runner(), 1.3f), (Placards.Line(.04f, Ink, (-.12f, .07f), (.12f, .07f))
            .Add(Placards.Line(.04f, Ink, (-.12f, -.07f), (.12f, -.07f))), .4f),
            (Cables.Halt().Size(.72f, .72f, 1).Put(Placards.Tick(), .3f, -.26f, .7f), 1.05f))) { Finest = .56f },
        new("cart-sign", Kind.Thing, () => Placards.HeldChoice(Mirrored(), Placards.VaseCart().Move(.12f, 0, 0), 1.25f)) { Finest = .56f },
        new("mirror-corner", Kind.Hanging, MirrorCorner) { Finest = .56f },
        new("tram-stop", Kind.Thing, TramStop) { Finest = .56f },
        new("mother-engine", Kind.Hanging, MotherEngine) { Finest = .56f },
        new("late-stairs", Kind.Hanging, LateStairs) { Finest = .56f },
        new("luggage", Kind.Hanging, Luggage) { Finest = .56f },
    ];

    /// <summary>On a board: a robot runs up, and the stairs run down.</summary>
    static Solid Runner() => Box(.34f, .32f, .07f, .02f).Move(0, -.02f, 0).Add(Box(.26f, .2f, .07f, .02f).Move(0, .28f, 0),
        Placards.Line(.05f, Placards.RedPen, (-.08f, -.18f), (-.2f, -.4f)),
        Placards.Line(.05f, Placards.RedPen, (.08f, -.18f), (.2f, -.32f)))
        .Paint(Placards.RedPen).Add(Disc(.03f, .1f, .004f, 12).Move(.06f, .29f, 0).Mirror().Paint(Snow))
        .Put(Placards.Arrow(Placards.RedPen).Turn(0, 0, 90), -.44f, 0, .8f).Put(Placards.Arrow("#e0961e").Turn(0, 0, -90), .44f, 0, .8f);

    /// <summary>On a board: a vase that is only in the mirror.</summary>
    static Solid Mirrored() => Disc(.44f, .04f, .01f, 40).Paint("#d9a03c").Add(Disc(.37f, .06f, .01f, 40).Paint(Sky)).Move(.12f, 0, 0)
        .Put(Placards.VaseCart(), .12f, 0, .7f);

    // ---------------------------------------------------------------- 145: the mirror at the corner

    /// <summary>Half of a car's way at the back, and how far apart the two rows of the road are.</summary>
    const float Row = 1.02f;

    /// <summary>The road comes out behind the house, turns round at the left and leaves at the right, before everything else.</summary>
    static readonly Vector3[] road =
    [
        P(1.9f, 0, -.5f), P(.9f, 0, -.5f), P(-.2f, 0, -.5f), P(-1.3f, -.02f, -.45f), P(-2.05f, -.14f, -.28f), P(-2.42f, -.4f, .02f),
        P(-2.34f, -.68f, .34f), P(-1.9f, -.88f, .58f), P(-1.2f, -.99f, .7f),
        P(-.2f, -Row, .72f), P(1, -Row, .72f), P(2.4f, -Row, .72f), P(3.4f, -Row, .72f),
    ];

    /// <summary>
    /// A round mirror with a policeman's cap looks round the corner of a house. Cars with "1" to "6" come from there; what it shows is "image" or "joker". "robot" stands
    /// on a ladder beside the glass, and plates hang from the wires at "7" to "9". It is placed by the road at the back.
    /// </summary>
    static Toy MirrorCorner()
    {
        const string asphalt = "#6d7688", wall = "#d9b48f";
        // Turns the points of the road into cross-sections for the skin. The middle of a section
        // lies .05 below its point, and the cream lines further down add the same .05 again, so
        // the two numbers belong together.
        Ring[] lane = [.. road.Select((p, i) =>
        {
            // The direction at a point runs from its neighbour before to its neighbour after,
            // which keeps the bends smooth. Min and Max hold the index inside the array, so the
            // first point looks from itself to the second: from 1.9 to .9 along x gives (-1, 0,
            // 0). The two points compared must differ, since normalizing a zero vector gives NaN.
            var way = Vector3.Normalize(road[Math.Min(i + 1, road.Length - 1)] - road[Math.Max(i - 1, 0)]);
            // Up crossed with the direction points to the left of the way. At the start, where the
            // road runs to -x, that is +z; on the front row, where it runs to +x, it is -z. So a
            // side stays the same side of the road through the whole turn.
            var side = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, way));
            return new Ring(p + P(0, -.05f, 0), side, Vector3.UnitY, .27f, .05f, .4f);
        })];
        var street = Skin(lane, 12, .1f).Paint(asphalt, roughness: .6f);
        // Two cream lines, .26 to the left and right of the middle, follow the same sections as
        // the asphalt, so they bend with it when the points change.
        foreach (int side in new[] { -1, 1 }) street.Add(Tube(.028f, .028f, 6, 1,
            [.. lane.Select(r => r.Middle + r.X * side * .26f + P(0, .05f, 0))]).Paint(Cream));
        // These are indices into the table of road points, so a point added or removed there also
        // shifts the posts. A post reaches 5 below its own point, wherever that lies: from the
        // back row down to -5, from the front row down to -6.02.
        foreach (int i in new[] { 2, 4, 6, 8, 10, 11 }) street.Add(Limb(road[i] + P(0, -.1f, 0), road[i] + P(0, -5, 0), .045f, .055f, 8)
            .Wood(Oak));
        var toy = new Toy().Part("road", "", P(0, 0, 0), street);

        // the house that nobody can look round
        var house = Box(1.5f, 2.2f, .9f, .05f).Move(1.95f, .62f, .1f).Paint(wall)
            .Add(Box(1.66f, .1f, 1.06f, .03f).Move(1.95f, .5f, .1f).Paint(Cream),
            Box(1.7f, .12f, 1.1f, .03f).Move(1.95f, 1.74f, .1f).Paint(Dark),
            Box(1.62f, .9f, .08f, .03f).Turn(0, -28).Move(1.95f, 2.06f, .34f).Paint("#8a8494"),
            Box(.16f, .5f, .16f, .02f).Move(2.35f, 2.4f, 0).Paint(wall),
            Limb(P(2.5f, -5, .3f), P(2.5f, -.4f, .26f), .07f, .07f, 10).Wood(Oak),
            Limb(P(1.4f, -5, .3f), P(1.4f, -.4f, .26f), .07f, .07f, 10).Wood(Oak),
            Limb(P(2.5f, -5, -.4f), P(2.5f, -.4f, -.3f), .07f, .07f, 10).Wood(Oak),
            Limb(P(1.4f, -5, -.4f), P(1.4f, -.4f, -.3f), .07f, .07f, 10).Wood(Oak),
            Fittings.Awning(1.3f, .34f, .16f, 7, Shade, Cream).Move(1.95f, .42f, .56f),
            Box(.36f, .62f, .04f, .02f).Move(1.6f, -.1f, .56f).Wood(Walnut),
            Box(.5f, .4f, .04f, .02f).Move(2.2f, .02f, .56f).Gloss("#c9e4ea", .15f));
        // Three windows at x = 1.5, 1.95 and 2.4. The glass is deeper than its frame and sits .005
        // further out, so its front is at .595 against .585 and is not swallowed by the frame.
        for (int i = 0; i < 3; i++) house.Add(Box(.28f, .42f, .05f, .02f).Move(1.5f + i * .45f, 1.12f, .56f).Paint(Cream),
            Box(.21f, .34f, .06f, .015f).Move(1.5f + i * .45f, 1.12f, .565f).Gloss("#a9cbd6", .15f),
            Box(.36f, .09f, .14f, .02f).Move(1.5f + i * .45f, .87f, .6f).Felt("#7f9f74"));
        toy.On("road", house);

        // the mirror
        const float eye = .8f;
        // The profile is turned about the upright axis and then tipped by 90 degrees, so that its
        // upper side faces the player. All radii come from eye: the rim reaches .9 and the glass
        // .75. The last box has the colour of the asphalt, a strip of road across the lower part
        // of the glass for the car to stand on.
        var mirror = Lathe(44, .03f, (0, -.1f), (eye + .04f, -.1f), (eye + .1f, 0), (eye, .06f), (eye - .06f, .03f), (0, .03f)).Turn(0, 90)
            .Paint("#d9b56c").Add(Disc(eye - .05f, .04f, .01f, 44).Move(0, 0, .02f).Gloss("#bfe0ea", .06f),
            Cut([new(-.6f, .2f), new(.2f, .62f), new(.34f, .56f), new(-.62f, .05f)], .01f, .002f).Move(0, -.02f, .042f)
            .Gloss("#dff1f5", .06f), LittleRailway.Cap(Dark).Size(1.9f).Turn(0, 4).Move(0, eye - .14f, -.04f),
            Box(1.26f, .09f, .03f, .01f).Move(0, -.37f, .045f).Paint(asphalt));
        // Six short spikes fan out below the rim, .3 radians apart, with the angle counted from
        // straight down. For i = 3 the angle is .9, and the spike starts at about (.72, -.57).
        // Zero is left out, for there the post comes up to the mirror.
        for (int i = -3; i <= 3; i++)
            if (i != 0) mirror.Add(Limb(P(.92f * MathF.Sin(i * .3f), -.92f * MathF.Cos(i * .3f), 0),
                P(1.06f * MathF.Sin(i * .3f), -1.06f * MathF.Cos(i * .3f), .06f), .03f, .012f, 8).Paint(Walnut));
        // The post stands behind the road at z = -.95 and bends forward at the top. It ends at y =
        // .9, above the lowest point of the rim (1.62 - .9 = .72), so its end is covered by the
        // mirror.
        toy.On("road", Tube(.07f, .06f, 12, 1, P(-.35f, -5, -.95f), P(-.35f, .2f, -.95f),
            P(-.35f, .62f, -.86f), P(-.35f, .9f, -.62f)).Paint(Shade));
        // The brow is a part of its own so that it can move apart from the glass. Its curve falls
        // with the square of i: at i = 4 or -4 it is .4 from the middle and .144 lower.
        toy.Part("mirror", "road", P(-.35f, 1.62f, -.5f), mirror)
            .Part("brow", "mirror", P(0, .66f, .1f),
            Tube(.05f, .05f, 10, 1, [.. Enumerable.Range(-4, 9).Select(static i => P(i * .1f, -.009f * i * i, 0))]).Paint(Walnut));
        // Both arms come from one description, with x as the sign of the side. The origin of the
        // part is the shoulder, so a turn of the part swings the whole arm from there.
        foreach (int x in new[] { -1, 1 })
            toy.Part(x < 0 ? "arm1" : "arm2", "mirror", P(x * .86f, -.14f, 0),
                Limb(P(0, 0, 0), P(x * .5f, -.1f, .04f), .07f, .06f, 12).Felt(Dark),
                Band(.06f, .09f, -.06f, .06f).Turn(0, 0, 80).Move(x * .5f, -.1f, .04f).Felt(Cream),
                Egg(.13f, .11f, .08f, 16).Move(x * .64f, -.12f, .05f).Felt(Snow),
                Limb(P(x * .7f, -.1f, .05f), P(x * .9f, -.08f, .05f), .04f, .035f, 10).Felt(Snow));
        var small = Rides.Truck("#7fb8c9").Size(.62f)
            .Add(Lathe(20, .01f, (0, 0), (.07f, 0), (.12f, .12f), (.06f, .24f), (.08f, .3f), (0, .3f)).Move(-.06f, .16f, .02f)
            .Paint(Coral));
        // Pressed to .3 of its depth, the car looks like a picture on the glass. The joker stands
        // at almost the same place, so the two would run into one another if both were to be seen
        // at once.
        toy.Part("image", "mirror", P(0, -.33f, .1f), small.Size(1.25f, 1.25f, .3f));
        // Eyes, pupils and wings are moved to the right first and mirrored afterwards. Mirror
        // works across x = 0, so the other order would leave both copies at the middle before the
        // move.
        var duck = Egg(.24f, .19f, .1f, 20).Move(0, .2f, 0).Paint(Sun).Add(Ball(.17f, 20).Size(1, 1, .6f).Move(0, .46f, .02f).Paint(Sun),
            Egg(.12f, .05f, .07f, 14).Move(0, .42f, .13f).Gloss(Coral, .3f), Egg(.05f, .1f, .02f, 12).Move(0, .33f, .15f).Paint("#d0707a"),
            Ball(.05f, 12).Move(.075f, .54f, .09f).Mirror().Paint(Snow), Ball(.024f, 8).Move(.06f, .55f, .135f).Mirror().Paint(Ink),
            Egg(.08f, .13f, .03f, 12).Turn(0, 0, -40).Move(.25f, .5f, .02f).Mirror().Paint("#e9c36a"));
        toy.Part("joker", "mirror", P(0, -.34f, .07f), duck.Size(1.3f, 1.3f, .5f));
        // the ladder of whoever polishes it, and the wires of the tram
        var ladder = Limb(P(-.15f, 0, 0), P(-.15f, -6, .06f), .026f, .03f, 8).Mirror().Wood(Oak)
            .Add(Box(.44f, .05f, .34f, .015f).Move(0, -.02f, 0).Wood(Plank));
        // Twelve rungs, .24 apart, end 2.88 below the top, while the rails run on to 6.
        for (int i = 1; i < 13; i++) ladder.Add(Limb(P(-.15f, -i * .24f, .01f), P(.15f, -i * .24f, .01f), .016f, .016f, 6).Wood(Oak));
        // The ladder and the "robot" part use the same three numbers. The upper face of the little
        // board is at y = .005 of the ladder, so whoever stands at "robot" has his feet on it;
        // move both together.
        toy.On("road", ladder.Move(-1.42f, .92f, -.3f)).Part("robot", "road", P(-1.42f, .92f, -.3f));
        // The height of the wire at x, used both for drawing it and for hanging the plates, so
        // that the plates can't leave the wire. It sags to 2.82 at x = 0; at x = .62 it gives
        // about 2.86.
        Vector3 Wire(float x) => P(x, 2.98f - .16f * MathF.Cos(x * 1.1f), -1);
        toy.On("road", Tube(.014f, .014f, 6, 1, [.. Enumerable.Range(-18, 37).Select(i => Wire(i * .2f))]).Paint(Dark));
        // The position in the array gives the name: index 0 becomes "7" at x = -2.15, and index 2
        // becomes "9" at x = .62.
        foreach (var (i, x) in new[] { -2.15f, -1.5f, .62f }.Index()) toy.Part($"{i + 7}", "road", Wire(x));
        // All six cars start at one place, behind the house, whose back wall is at z = -.35. The
        // numbered part hangs from its car at the height Rides gives for it, so a load placed
        // there is counted from the car and not from the road.
        for (int i = 1; i <= 6; i++) toy.Part($"car{i}", "road", P(2, 0, -.5f), Rides.Truck(i % 2 == 0 ? "#e8cf9a" : "#8fae8a"))
            .Part($"{i}", $"car{i}", P(-.1f, Rides.CarHeight, 0));
        return toy;
    }

    /// <summary>A shelter with a bench whose seat is .42 high.</summary>
    static Toy TramStop()
    {
        // The seat is a board .07 thick with its middle at .385, so its upper face lies at .385 +
        // .035 = .42. Keep that sum when the thickness changes. The legs end at .36, a little
        // inside the board.
        var stop = Box(1.5f, .07f, .5f, .02f).Move(0, .385f, 0).Wood(Plank)
            .Add(Limb(P(.6f, 0, 0), P(.6f, .36f, 0), .045f, .04f, 8).Mirror().Paint(Dark),
            Limb(P(.78f, 0, -.32f), P(.78f, 2, -.32f), .035f, .035f, 8).Mirror().Paint(Shade),
            Box(1.8f, .07f, .8f, .03f).Turn(0, 8).Move(0, 2.04f, -.1f).Paint(Shade),
            Box(1.5f, .9f, .03f, .01f).Move(0, 1.2f, -.34f).Gloss("#cfe5e6", .2f),
            Limb(P(1.1f, 0, 0), P(1.1f, 2.3f, 0), .03f, .03f, 8).Paint(Dark),
            Box(.5f, .34f, .05f, .02f).Move(1.1f, 2.2f, .02f).Paint(Cream));
        // The tram on the sign stands out in front of it: the sign ends at z = .045, the body at
        // .06, and the wheels bulge further. The result is a plain solid that becomes a Toy on
        // return, so it has no named parts.
        return stop.Add(Box(.3f, .14f, .06f, .03f).Move(1.1f, 2.2f, .03f).Paint(Dark), Ball(.03f, 8).Move(1.02f, 2.11f, .06f).Paint(Ink),
            Ball(.03f, 8).Move(1.18f, 2.11f, .06f).Paint(Ink));
    }

    // ---------------------------------------------------------------- 146: the mother and her little one

    /// <summary>
    /// A broad engine on a bridge pulls "1" and "2"; her little one, "little", pulls "3" and "4" along below, between the posts. The bridge is placed by its rail.
    /// </summary>
    static Toy MotherEngine()
    {
        // Height of the lower track. Its rails and its bed, the little engine and the trucks
        // behind it all count from this number, so the lower train moves as one when it changes.
        const float low = -1.75f;
        var bridge = LittleRailway.Rails(.24f, P(-3.6f, 0, -.1f), P(3.6f, 0, -.1f))
            .Add(Box(7.2f, .16f, .8f, .03f).Move(0, -.26f, -.1f).Paint(Pale),
            LittleRailway.Rails(.17f, P(-3.6f, low, .25f), P(3.6f, low, .25f)),
            Box(7.2f, .12f, .6f, .03f).Move(0, low - .2f, .2f).Wood(Oak));
        // Posts stand at x = -2.85, -.95, .95 and 2.85. An arch springs from each post to the
        // right, with its middle .95 away and a radius of .85. Its foot is thus .1 from the middle
        // of the post, inside the half width of .13, so no gap is seen.
        for (int i = -1; i <= 2; i++)
        {
            float x = i * 1.9f - .95f;
            bridge.Add(Box(.26f, 5, .3f, .04f).Move(x, -2.8f, -.32f).Paint(Shade),
                Box(.4f, .12f, .46f, .03f).Move(x, -.42f, -.3f).Paint(Cream),
                Tube(.035f, .035f, 8, 1, [.. Enumerable.Range(0, 13)
                .Select(k => P(x + .95f + .85f * MathF.Cos(k * MathF.PI / 12),
                -.95f + .58f * MathF.Sin(k * MathF.PI / 12), -.3f))]).Paint(Shade),
                Lathe(14, .02f, (0, 0), (.05f, 0), (.04f, .2f), (0, .2f)).Move(x, -.18f, .3f).Paint(Cream));
        }
        var toy = new Toy().Part("bridge", "", P(0, 0, 0), bridge);

        const string skin = "#7d92b5";
        // she has lashes, and a bow on her chimney
        var front = LittleRailway.Front(skin, -.4f).Size(1.75f);
        // The lashes are added after the face has been enlarged by 1.75, so their numbers are in
        // the final size. A higher i lies further out and lower and leans more to the side.
        foreach (int x in new[] { -1, 1 })
            for (int i = 0; i < 3; i++) front.Add(Limb(P(x * (.36f + i * .09f), .86f - i * .05f, .16f),
                P(x * (.4f + i * .13f), .97f - i * .07f, .2f), .02f, .01f, 6).Paint(Walnut));
        // The boiler is turned upright and then laid down towards +x, which is forward. With the
        // move by .1 its front comes to .1 + .72 = .82, just behind the face at .9. The bow is
        // mirrored about its own middle first and only then moved to the chimney; mirrored last,
        // it would appear at both ends of the engine.
        var mother = Lathe(34, .04f, (0, -.5f), (.52f, -.5f), (.52f, .72f), (0, .72f)).Turn(0, 0, -90).Move(.1f, .86f, 0).Gloss(skin, .3f)
            .Add(Box(.78f, 1.1f, .96f, .07f).Move(-.72f, .98f, 0).Gloss(skin, .3f),
            Box(.94f, .1f, 1.12f, .04f).Move(-.72f, 1.58f, 0).Paint(Dark),
            Box(.4f, .4f, 1, .04f).Move(-.72f, 1.2f, 0).Gloss("#f3dfae", .2f), Box(2.1f, .13f, .9f, .03f).Move(-.06f, .36f, 0).Paint(Dark),
            Lathe(26, .03f, (0, 0), (.17f, 0), (.14f, .24f), (.26f, .42f), (.24f, .47f), (0, .44f)).Move(.5f, 1.32f, 0).Paint(Dark),
            Egg(.2f, .12f, .06f, 16).Turn(0, 0, 24).Move(.16f, 0, 0).Mirror().Move(.5f, 1.5f, .2f).Felt(Cream),
            Ball(.06f, 12).Move(.5f, 1.5f, .24f).Felt(Shade),
            Lathe(22, .04f, (0, 0), (.17f, 0), (.15f, .16f), (0, .24f)).Move(.02f, 1.34f, 0).Metal(Brass));
        // The wheels have a radius of .27 and their middle at .27, so they touch y = 0, where the
        // part stands on the bridge. They are set on the player's side alone.
        foreach (float x in new[] { -.66f, 0, .62f }) mother.Add(LittleRailway.Wheel(.27f, Dark).Move(x, .27f, .46f));
        mother.Add(Limb(P(-.6f, .22f, .55f), P(.6f, .22f, .55f), .035f, .035f, 8).Metal(Tin),
            Band(.51f, .54f, -.035f, .035f).Turn(0, 0, 90).Move(-.16f, .86f, 0).Metal(Brass));
        toy.Part("mother", "bridge", P(0, 0, -.1f), mother).Part("face", "mother", P(.9f, .9f, .14f), front.Turn(36));
        // The trucks follow to the left, at x = -1.96 and -3.32. What they carry stands on "1" and
        // "2", .5 above the foot of the truck.
        for (int i = 1; i <= 2; i++) toy.Part($"heap{i}", "bridge", P(-.6f - i * 1.36f, 0, -.1f),
            LittleRailway.Truck(Plank).Size(1.28f, 1.1f, 1.3f)).Part($"{i}", $"heap{i}", P(0, .5f, 0));

        // The face is added before the whole engine is reduced to .6, so it shrinks along with it,
        // from 1.12 to about .67.
        var small = LittleRailway.Engine("#dba94c").Add(LittleRailway.Front("#dba94c", -.2f).Size(1.12f).Turn(34).Move(.58f, .57f, .1f))
            .Size(.6f);
        toy.Part("little", "bridge", P(0, low, .25f), small, Tube(.018f, .018f, 6, 1, P(-.42f, .2f, 0),
            P(-.56f, .14f, 0), P(-.72f, .2f, 0)).Felt("#d8c7a2"));
        // Counting from i - 2 puts "3" directly behind the little engine, at x = -.75, and "4" at
        // -1.7. The rope on the engine ends at -.72, close to the first truck.
        for (int i = 3; i <= 4; i++) toy.Part($"gold{i}", "bridge", P(.2f - (i - 2) * .95f, low, .25f),
            LittleRailway.Truck(Sun).Size(.8f, .56f, .8f)).Part($"{i}", $"gold{i}", P(0, .25f, 0));
        // Both clouds start just above their chimneys. The mother's chimney ends at 1.32 + .47 =
        // 1.79, and the lowest ball reaches down to 1.95 - .13 = 1.82.
        return toy.Part("puff", "mother", P(.5f, 1.95f, 0), Ball(.13f, 14).Felt(Snow), Ball(.17f, 14).Move(-.14f, .2f, 0).Felt(Snow))
            .Part("steam", "little", P(.22f, .82f, 0), Ball(.07f, 12).Felt(Snow), Ball(.09f, 12).Move(-.08f, .11f, 0).Felt(Snow));
    }

    // ---------------------------------------------------------------- 147: the stairs that go down

    /// <summary>How high and how deep the stairs are, and how high one of them is.</summary>
    const float High = 2.7f, Deep = 1.7f, Step = .18f;

    /// <summary>
    /// Stairs run down out of a sleepy station. Three run up with briefcases at "1" to "3"; "4" to "7" go up one handrail and down the other; there is a
    /// "balcony". It is placed by the foot of the stairs.
    /// </summary>
    static Toy LateStairs()
    {
        const string skin = "#c9a98c", lip = "#a97f6d", tongue = "#c98d88";
        var toy = new Toy().Part("station", "", P(0, 0, 0));
        var steps = new Solid();
        // High / Step is 15, so there are 18 steps. Three more than fit: one at the top edge
        // itself, one below the foot and one beyond the top, so that the ends stay filled if the
        // part is shifted by up to a step.
        int count = (int)(High / Step) + 3;
        for (int i = 0; i < count; i++)
        {
            // How far up a step is, from 0 at the foot (i = 1) to 1 at the top (i = 16). The spare
            // ones come to -1/15 and 16/15. Height and depth both follow from t, which keeps the
            // steps on one slope, .18 up and about .113 back each time.
            float t = (i - 1) * Step / High;
            steps.Add(Box(1.9f, Step, .3f, .02f).Move(0, t * High - Step / 2, -t * Deep).Paint(tongue),
                Box(1.9f, .035f, .05f, .01f).Move(0, t * High - .012f, -t * Deep + .14f).Paint("#e8c9b4"),
                // which way they run
                Cut([new(-.2f, .075f), new(-.2f, .01f), new(0, -.085f), new(.2f, .01f), new(.2f, .075f), new(0, -.01f)], .03f, .006f)
                    .Move(.68f, t * High - .1f, -t * Deep + .155f).Mirror().Paint(Dark));
        }
        // The steps are a part of their own, while rails and side walls belong to the station, so
        // the stairs can run without taking these along.
        toy.Part("steps", "station", P(0, 0, 0), steps);
        var sides = new Solid();
        foreach (int x in new[] { -1, 1 })
            sides.Add(Skin([new(P(x * 1.14f, -.1f, .3f), Vector3.UnitX, Vector3.UnitY, .13f, .5f, .4f),
                new(P(x * 1.14f, High - .1f, -Deep - .1f), Vector3.UnitX, Vector3.UnitY, .13f, .5f, .4f)], 12, .1f).Paint(Shade),
                Tube(.07f, .07f, 10, 1, P(x * 1.14f, .36f, .42f), P(x * 1.14f, High + .3f, -Deep - .1f)).Gloss(Dark, .4f),
                Lathe(22, .03f, (0, -.9f), (.28f, -.9f), (.28f, .42f), (.34f, .46f), (.3f, .56f), (0, .6f)).Move(x * 1.16f, 0, .44f)
                .Paint(Pale),
                Ball(.09f, 14).Move(x * 1.16f, .66f, .44f).Metal(Brass));
        sides.Add(Box(2.3f, 1.6f, .3f, .05f).Move(0, -.85f, .42f).Paint(Pale), Box(2.1f, .07f, .34f, .02f).Move(0, -.04f, .36f).Metal(Tin));
        for (int i = -9; i <= 9; i++) sides.Add(Box(.03f, .05f, .3f, .008f).Move(i * .1f, 0, .36f).Metal(Brass));
        // The second arrow has the points of the first with both signs changed. That is a half
        // turn and not a flip, so its outline still runs round in the same direction.
        sides.Add(Cut([new(-.14f, .34f), new(.14f, .34f), new(.14f, 0), new(.38f, 0), new(0, -.34f),
            new(-.38f, 0), new(-.14f, 0)], .06f, .015f, .02f).Move(-.46f, -.46f, .58f).Glow("#ffc23d"),
            // as quick as the feet that run up
            Cut([new(.14f, -.34f), new(-.14f, -.34f), new(-.14f, 0), new(-.38f, 0), new(0, .34f),
                new(.38f, 0), new(.14f, 0)], .06f, .015f, .02f).Move(.46f, -.46f, .58f).Glow("#e2513c"));
        toy.On("station", sides);

        // the face: the mouth is the way in
        const float z = -Deep - .3f, mouth = High - .35f;
        // The outline is a horseshoe: up round the outside of the head from right to left, then
        // back along the inner edge of the mouth. It is open below, where the stairs come through.
        // The inner edge is about 2.3 wide and the steps are 1.9. Nearly all heights count from
        // mouth, so the face can be raised by one number.
        var head = new Solid().Add(Cut([new(1.15f, mouth), new(1.72f, mouth - .3f), new(1.86f, mouth + .7f), new(1.7f, mouth + 1.65f),
            new(1.15f, mouth + 2.15f), new(0, mouth + 2.34f), new(-1.15f, mouth + 2.15f), new(-1.7f, mouth + 1.65f),
            new(-1.86f, mouth + .7f), new(-1.72f, mouth - .3f), new(-1.15f, mouth),
            new(-1.12f, mouth + .7f), new(-.8f, mouth + .98f), new(0, mouth + 1.08f), new(.8f, mouth + .98f),
                new(1.12f, mouth + .7f)], .6f, .08f, .12f).Move(0, 0, z).Paint(skin),
            Tube(.09f, .09f, 10, 1, P(-1.14f, mouth - .1f, z + .32f), P(-1.1f, mouth + .7f, z + .34f), P(-.8f, mouth + .98f, z + .35f),
            P(0, mouth + 1.08f, z + .36f), P(.8f, mouth + .98f, z + .35f), P(1.1f, mouth + .7f, z + .34f),
            P(1.14f, mouth - .1f, z + .32f)).Paint(lip),
            Box(2.3f, 1.7f, .05f, .01f).Move(0, mouth + .3f, z - .6f).Paint("#e9d3a2"),
            Disc(.34f, .07f, .015f, 32).Move(0, mouth + .62f, z - .5f).Metal(Brass, .25f),
            Disc(.29f, .08f, .01f, 32).Move(0, mouth + .62f, z - .49f).Paint(Snow),
                Limb(P(0, 0, 0), P(0, .22f, 0), .022f, .018f, 6).Move(0, mouth + .62f, z - .43f).Paint(Ink),
                Limb(P(0, 0, 0), P(-.1f, .12f, 0), .028f, .022f, 6).Move(0, mouth + .62f, z - .43f).Paint(Ink),
                Box(3.1f, 5, .5f, .05f).Move(0, mouth - 2.7f, z - .3f).Paint("#b89a80"),
                Egg(.2f, .17f, .2f, 20).Move(0, mouth + 1.3f, z + .4f).Paint(Cheek));
        foreach (int x in new[] { -1, 1 }) head.Add(Egg(.33f, .3f, .12f, 28).Move(x * .62f, mouth + 1.58f, z + .31f).Paint(Snow),
            Ball(.17f, 16).Size(1, .7f, .35f).Move(x * 1.3f, mouth + 1.14f, z + .3f).Paint(Cheek),
            Egg(.2f, .045f, .04f, 14).Move(x * .62f, mouth + 1.2f, z + .33f).Paint(lip));
        head.Add(Lathe(30, .04f, (0, 0), (.62f, 0), (.56f, .2f), (.4f, .3f), (0, .3f)).Size(1, 1, .6f).Move(0, mouth + 2.24f, z)
            .Paint(Dark));
        // The pupils are mirrored, but the points of light are written out one by one: both sit
        // .03 to the right of their pupil, as from one lamp. Mirrored, they would look apart.
        toy.On("station", head).Part("pupils", "station", P(0, mouth + 1.5f, z + .43f),
            Ball(.12f, 16).Size(1, 1.1f, .35f).Move(.6f, 0, 0).Mirror().Paint(Ink), Ball(.034f, 8).Move(.63f, .05f, .035f).Paint(Snow),
            Ball(.034f, 8).Move(-.57f, .05f, .035f).Paint(Snow))
            .Part("lids", "station", P(0, mouth + 1.9f, z + .38f), Egg(.35f, .2f, .13f, 24).Move(.62f, -.16f, 0).Mirror().Paint("#b8957a"));
        // The three stand in a slanting row, at x = -.56, 0 and .56. They go back .3 for .5 of
        // height, which is close to the slope of the stairs (1.7 to 2.7), so their feet stay near
        // the steps.
        for (int i = 1; i <= 3; i++) toy.Part($"{i}", "station", P((i - 2) * .56f, .5f * i, -.3f * i),
            Briefcase().Size(.62f).Move(.27f, .36f, .06f), Hurry());
        // All four plates start at the origin, one in the other, and need places along the
        // handrails from whoever moves them. The upper face of a plate is at y = 0 of its part.
        for (int i = 4; i <= 7; i++) toy.Part($"{i}", "station", P(0, 0, 0), Box(.3f, .05f, .3f, .02f).Move(0, -.025f, 0).Metal(Brass));
        toy.On("station", Box(.9f, .1f, .6f, .03f).Move(1.95f, mouth - .28f, z + .5f).Wood(Plank),
            Limb(P(2.2f, mouth - .3f, z + .5f), P(2.2f, -5, z + .5f), .06f, .07f, 8).Paint(Shade));
        // The height is the upper face of the plank: its middle is at mouth - .28, and half of its
        // thickness is .05.
        return toy.Part("balcony", "station", P(1.98f, mouth - .23f, z + .5f));
    }

    /// <summary>Feet so quick that they are a wheel, the dust behind them, and drops of sweat.</summary>
    static Solid Hurry()
    {
        var feet = Ringlet(.17f, .022f, 26, 6).Paint(Snow);
        // A shoe is moved out from the middle first and then turned about it, which spreads the
        // six round the wheel, 60 degrees apart. Turned first, they would lie on one spot.
        for (int i = 0; i < 6; i++) feet.Add(Egg(.085f, .045f, .05f, 10).Move(.03f, -.17f, .02f).Turn(0, 0, i * 60).Gloss(Ink, .3f));
        // The wheel is shifted before the dust is added, so the numbers of the dust and the drops
        // are not shifted with it.
        feet.Move(0, .06f, .12f).Add(Ball(.1f, 10).Move(-.24f, -.06f, .1f).Felt(Snow), Ball(.075f, 10).Move(-.36f, 0, .1f).Felt(Snow),
            Ball(.055f, 10).Move(-.43f, .1f, .1f).Felt(Snow));
        foreach (var (x, y) in new[] { (-.2f, .62f), (-.27f, .5f), (.22f, .64f) }) feet.Add(Egg(.03f, .055f, .03f, 10).Turn(0, 0, x * 150)
            .Move(x, y, .08f).Glow("#7cc8ee"));
        return feet;
    }

    /// <summary>Three suitcases, one on the other, placed by the top one.</summary>
    static Toy Luggage()
    {
        var all = new Solid();
        float top = 0;
        // The stack is built downwards from y = 0, so the smallest case must come first. After the
        // three, top is at -.26, -.6 and -1. The width also gives the twist: wide * 20 - 20 is -4,
        // 0 and 3.2 degrees, so the cases lie a little askew.
        foreach (var (wide, high, colour) in new[] { (.8f, .26f, "#a9805a"), (1, .34f, Shade), (1.16f, .4f, "#8a6a5c") })
        {
            all.Add(Box(wide, high, .5f, .05f).Turn(wide * 20 - 20).Move(0, top - high / 2, 0).Felt(colour),
                Box(wide + .02f, .03f, .52f, .01f).Turn(wide * 20 - 20).Move(0, top - high * .45f, 0).Metal(Brass),
                Tube(.02f, .02f, 8, 1, P(-.12f, 0, 0), P(-.1f, .07f, .04f), P(.1f, .07f, .04f), P(.12f, 0, 0)).Move(0, top - high
                * .7f, .26f).Paint(Walnut), Disc(.07f, .02f, .005f, 16).Move(wide * .3f, top - high * .7f, .265f).Paint(Cream));
            top -= high;
        }
        // The post is 5 high, and its middle is 2.5 below the lowest case, so it begins exactly
        // where the stack ends, at -1.
        return all.Add(Box(1.1f, 5, .44f, .04f).Move(0, top - 2.5f, 0).Wood(Oak));
    }

    /// <summary>A briefcase with a loose tie in it, placed by its handle.</summary>
    static Solid Briefcase() => Box(.52f, .36f, .13f, .04f).Move(0, -.22f, 0).Felt(Walnut)
        .Add(Tube(.022f, .022f, 8, 1, P(-.1f, -.04f, 0), P(-.08f, .02f, 0), P(.08f, .02f, 0), P(.1f, -.04f, 0)).Paint(Ink),
        Box(.07f, .08f, .15f, .015f).Move(0, -.13f, 0).Metal(Brass),
        Box(.08f, .2f, .012f, .004f).Turn(0, 0, 14).Move(.16f, -.36f, .07f).Felt(Shade));
}
