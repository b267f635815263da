/*
 * Builds the moving stands of a fair: a wheel, two duck rails, a rink, a road, a lift and a gull
 * with a tray. Each is a toy with one root part, and its numbered joints are children of whatever
 * should carry them, so a target moves along with its wheel, truck or cage. The names count from
 * 1, while the loops count from 0. The public numbers give others the counts and measures they
 * need to place targets, so they must agree with what is built here. Some joints start at the
 * origin and get their places only from outside.
 */
namespace Models;

/// <summary>What carries targets about. Those ride on joints named "1", "2" and so on, which show nothing themselves.</summary>
static class Rides
{
    public static IEnumerable<Model> All =>
    [
        new("little-wheel", Kind.Hanging, LittleWheel),
        new("duck-rail", Kind.Hanging, DuckRail),
        new("duck-waves", Kind.Hanging, Waves),
        new("rink", Kind.Hanging, Rink) { Look = Look.Snow },
        new("toy-road", Kind.Hanging, Road),
        new("lift", Kind.Thing, Lift),
        new("gull-thief", Kind.Hanging, Thief),
    ];

    // ---------------------------------------------------------------- the little wheel

    public const int Spokes = 9;
    /// <summary>
    /// The joints sit at exactly this distance from the hub, and both rings are sized from it.
    /// </summary>
    const float Radius = 1.5f;

    /// <summary>A wheel as tall as a man; what hangs at its spokes stays upright. Its legs go on below the ground, so that it fits every height.</summary>
    public static Toy LittleWheel()
    {
        // One leg is built and mirrored. The crossbar at -1.15 meets it where it has spread to
        // about .31.
        var stand = Limb(P(0, 0, -.22f), P(1.17f, -4.35f, -.34f), .055f, .078f)
            .Add(Limb(P(.3f, -1.15f, -.25f), P(-.3f, -1.15f, -.25f), .04f, .04f))
            .Paint(Teal).Mirror();
        var toy = new Toy().Part("stand", "", P(0, 0, 0), stand).Part("wheel", "stand", P(0, 0, 0),
            Ringlet(Radius * .62f, .035f, 40, 6).Paint(Cream).Add(Ringlet(Radius * .98f, .03f, 48, 6).Paint("#8fc7c1")).Move(0, 0, -.13f),
            Lathe(24, .03f, (0, -.25f), (.17f, -.25f), (.17f, .05f), (0, .05f)).Turn(0, 90).Paint(Teal));
        for (int i = 0; i < Spokes; i++)
        {
            // Sine for x and cosine for y make the first joint the one at the top, and the next
            // ones follow towards +X, 40 degrees apart.
            float a = i * MathF.Tau / Spokes;
            var way = P(MathF.Sin(a), MathF.Cos(a), 0);
            // The spokes run behind the joints, at z = -.13, so what hangs there has room in front
            // of them.
            toy.On("wheel", Limb(way * .12f + P(0, 0, -.13f), way * Radius + P(0, 0, -.13f), .028f, .022f, 6).Paint(Cream),
                Ball(.035f, 8).Move(way * Radius * .8f + P(0, 0, -.1f)).Glow(Lamp));
            // The pin leads from the plane of the spokes forward to the target. It belongs to the
            // joint, so it turns with it.
            toy.Part($"{i + 1}", "wheel", way * Radius, Limb(P(0, 0, -.15f), P(0, 0, -.03f), .03f, .03f, 8).Metal(Brass));
        }
        return toy;
    }

    // ---------------------------------------------------------------- the duck rail

    public const int Ducks = 8;
    /// <summary>Half of the way between the curtains, and how high above and how far behind the first lane the second one runs.</summary>
    public const float Half = 1.42f, Upper = .5f, Behind = .34f;

    const string Foam = "#5fb4cf", Deep = "#24658c";

    /// <summary>The old booth: ducks come out of one curtain, cross the waves, and swim home in the row behind.</summary>
    public static Toy DuckRail()
    {
        const float opening = Half - .22f, top = 1.2f;
        // Four folds stand on the right, from x = 1.255 to 1.585, and are mirrored later. The
        // second Select counts anew from 0, which gives the alternating colours.
        var curtain = new Solid().Add([.. Enumerable.Range(0, 4).Select(i => opening + .055f + i * .11f)
            .Select((x, i) => Limb(P(x, -.42f, .25f), P(x, top, .25f), .07f, .06f, 10).Felt(i % 2 == 0 ? Plum : Cream))]);
        // The board above reaches .28 beyond Half on either side and so covers the tops of the
        // curtains.
        var pelmet = Cut([new(-Half - .28f, 0), new(Half + .28f, 0), new(Half + .2f, .18f), new(Half * .5f, .2f), new(.35f, .36f),
            new(-.35f, .36f), new(-Half * .5f, .2f), new(-Half - .2f, .18f)], .09f, .025f, .08f);
        // Rail brings the waves and the joints, so only the booth itself is handed over. The lamps
        // can be added afterwards because the part "rail" exists by then.
        var toy = Rail(
            Box(2 * Half + .3f, 1.7f, .05f, .02f).Move(0, top - .85f, -Behind - .2f).Paint("#3f8fb5"), curtain.Mirror(),
            Box(.07f, 4.6f, .7f, .02f).Move(Half + .2f, top - 2.3f, -.06f).Wood(Oak).Mirror(),
            Box(2 * Half + .5f, .08f, .12f, .02f).Move(0, -.42f, .28f).Wood(Oak),
            pelmet.Move(0, top - .06f, .3f).Paint(Cream), Star(.12f, .05f).Move(0, top + .12f, .36f).Paint(Plum));
        for (int i = 0; i < 9; i++) toy.On("rail", Ball(.035f, 10).Move((i - 4) * Half / 4.4f, top - .02f, .38f).Glow(Lamp));
        return toy;
    }

    /// <summary>The same without a booth: whoever has come to the end turns round for all to see.</summary>
    public static Toy Waves() => Rail(Box(.09f, 4, .09f, .02f).Move(Half - .12f, -2.05f, .04f).Add(Box(.09f, 4.5f, .09f, .02f)
        .Move(Half - .12f, -1.8f, -Behind + .04f)).Wood(Oak).Mirror());

    /// <summary>
    /// Both duck toys come from here and differ only in what stands around the water.
    /// </summary>
    static Toy Rail(params ReadOnlySpan<Solid> around)
    {
        var toy = new Toy().Part("rail", "", P(0, 0, 0), around);
        // The first lane is at z = .13 and the second at .13 - .34 = -.21, and half a metre
        // higher. The different phase keeps their crests from lining up.
        foreach (var (z, y, phase, colour) in new[] { (.13f, .03f, 0f, Foam), (.13f - Behind, Upper + .03f, 2f, Deep) })
        {
            // The crest runs from right to left, since the two lower corners run from left to
            // right; in the other direction the outline would cross itself. Sixty steps of .82
            // make nearly eight waves.
            var crest = Enumerable.Range(0, 61).Select(k => new Vector2(Half - k * 2 * Half / 60, .035f * MathF.Sin(k * .82f + phase)));
            toy.On("rail", Cut([new(-Half, -.5f), new(Half, -.5f), .. crest], .05f, .015f).Move(0, y, z).Paint(colour));
        }
        // All of them start at the rail's origin, one in the other, until something moves them.
        for (int i = 0; i < Ducks; i++) toy.Part($"{i + 1}", "rail", P(0, 0, 0));
        return toy;
    }

    // ---------------------------------------------------------------- on the ice

    public const int Skaters = 10;
    public const float IceWidth = 1.75f, IceDepth = .8f;

    /// <summary>A rink with painted boards around it; who skates on it follows the others round.</summary>
    public static Toy Rink()
    {
        // The fence stands .48 outside the measures that others use, which leaves skaters room
        // before the boards.
        const float width = IceWidth + .48f, depth = IceDepth + .48f;
        // A point on the oval: 0 is in front, a quarter turn is at +X, and more pushes it
        // outwards.
        Vector3 Edge(float a, float y, float more) => P((width + more) * MathF.Sin(a), y, (depth + more) * MathF.Cos(a));
        const int boards = 34;
        var fence = new Solid();
        for (int i = 0; i < boards; i++)                // the half that can be seen
        {
            // The boards go from about -89 to 89 degrees. A board must look along the oval's
            // normal, which isn't the direction of the angle: at 45 degrees it is atan(1.28 /
            // 2.23), about 30. With the plain angle they would stand askew.
            float a = (i - (boards - 1) / 2f) * .094f, yaw = MathF.Atan2(depth * MathF.Sin(a), width * MathF.Cos(a)) / Angles.Degree;
            fence.Add(Box(.205f, 2, .05f, .015f).Turn(yaw).Move(Edge(a, -1.04f, 0))
                .Paint(i % 2 == 0 ? "#6f93ad" : "#7d9fb6", roughness: .5f));
        }
        for (int i = 0; i < 7; i++)                     // bows of fir with lamps
        {
            // Each bow ends where the next one begins, .43 further on. In its middle it hangs 1.1
            // / 4 = .275 lower than at its ends.
            float from = (i - 3.5f) * .43f;
            Vector3 Bow(float t) => Edge(from + .43f * t, -.16f - 1.1f * t * (1 - t), .07f);
            fence.Add(Tube(.045f, .045f, 7, .5f, [.. Enumerable.Range(0, 9).Select(k => Bow(k / 8f))]).Felt("#4f8272"));
            for (int k = 0; k < 3; k++) fence.Add(Ball(.03f, 8).Move(Bow(.2f + k * .3f) + P(0, -.045f, .035f)).Glow(Lamp));
        }
        // The ring is laid flat first and then stretched, so that width and depth act along x and
        // z.
        fence.Add(Ringlet(1, .13f, 40, 8).Turn(0, 90).Size(width, 1.5f, depth).Move(0, -1.62f, 0).Felt(Snow));
        var toy = new Toy().Part("ice", "", P(0, 0, 0),
            Lid(1, .06f, 40).Size(width, 1, depth).Gloss("#a9d3ea", .12f),
            fence, Ringlet(1, .05f, 40, 6).Turn(0, 90).Size(width, 2, depth).Move(0, .01f, 0).Felt(Snow),
            Ringlet(.9f, .006f, 40, 5).Turn(0, 90).Size(IceWidth, .6f, IceDepth).Move(0, .001f, 0).Paint("#d9eefa"));
        // As on the rail, these joints wait at the origin for their places.
        for (int i = 0; i < Skaters; i++) toy.Part($"{i + 1}", "ice", P(0, 0, 0));
        return toy;
    }

    // ---------------------------------------------------------------- the toy road

    public const int Cars = 6;
    /// <summary>
    /// CarHeight is just above the sides of a truck's bed, which end at .24.
    /// </summary>
    public const float RoadWidth = 1.55f, RoadDepth = .62f, CarHeight = .25f;

    /// <summary>A track on trestles with a gate, and little trucks with an open bed.</summary>
    public static Toy Road()
    {
        const string asphalt = "#5b6478", kerb = "#e9dcc0";
        var board = Lid(1, .07f, 44).Size(RoadWidth + .36f, 1, RoadDepth + .34f).Paint(asphalt, roughness: .6f);
        // The green in the middle leaves a lane between 1.13 and 1.91 in width, and RoadWidth lies
        // close to the middle of that. Its depth works the same way, so the three should change
        // together.
        var toy = new Toy().Part("road", "", P(0, 0, 0), board,
            Ringlet(1, .035f, 44, 6).Turn(0, 90).Size(RoadWidth + .36f, 1, RoadDepth + .34f).Paint(kerb),
            Lid(1, .05f, 28).Size(RoadWidth - .42f, 1, RoadDepth - .36f).Move(0, .05f, 0).Felt("#7fa65a"),
            Limb(P(1.1f, -.05f, .4f), P(1.35f, -3.4f, .55f), .05f, .05f, 8)
                .Add(Limb(P(1.1f, -.05f, -.4f), P(1.35f, -3.4f, -.55f), .05f, .05f, 8))
                .Wood(Oak).Mirror());
        string[] colours = ["#7fb8c9", "#e8cf9a", "#8fae8a"];
        for (int i = 0; i < Cars; i++)
        {
            // There are two levels here: the truck is moved along the road, and the numbered joint
            // hangs on it and comes along. The joint is .1 behind the truck's middle, over the
            // bed. Six trucks share three colours, so the first and the fourth look alike.
            string truck = $"truck{i + 1}";
            toy.Part(truck, "road", P(0, 0, 0), Truck(colours[i % 3]));
            toy.Part($"{i + 1}", truck, P(-.1f, CarHeight, 0));
        }
        return toy;
    }

    /// <summary>It drives towards +X. Its load stands behind the cab.</summary>
    public static Solid Truck(string colour)
    {
        // The hub is thicker than the tyre and so shows on both sides, which lets one wheel be
        // copied to all four places.
        var wheel = Disc(.075f, .06f, .015f, 16).Paint(Ink).Add(Disc(.04f, .075f, .01f, 10).Paint(Cream));
        return Box(.66f, .06f, .27f, .02f).Move(0, .14f, 0).Wood(Oak).Add(
            Box(.18f, .26f, .25f, .05f).Move(.24f, .29f, 0).Gloss(colour, .16f),
            Box(.02f, .1f, .19f, .01f).Move(.332f, .34f, 0).Gloss("#33566f", .08f),
            Box(.42f, .08f, .025f, .01f).Gloss(colour, .2f).Repeat(2, (side, i) => side.Move(-.1f, .2f, .125f - i * .25f)),
            new Solid().Add([.. new[] { P(.2f, .075f, .14f), P(-.2f, .075f, .14f), P(.2f, .075f, -.14f), P(-.2f, .075f, -.14f) }
                .Select(p => wheel.Copy().Move(p))]));
    }

    // ---------------------------------------------------------------- the lift

    public const float Floors = 2.3f;

    /// <summary>A tower of two rails; its platform is the joint "cage" and carries three.</summary>
    public static Toy Lift()
    {
        // The rails end 1.35 above Floors, which leaves room for the cage's railing of .85.
        const float half = .95f, height = Floors + 1.35f;
        var tower = Box(.1f, height, .1f, .02f).Move(half + .12f, height / 2, -.2f).Paint(Teal).Mirror();
        // The four bars are spread from .25 to .25 + 3.25 = 3.5, a little below the top at 3.65.
        for (int i = 0; i < 4; i++)
            tower.Add(Box(2 * half + .2f, .05f, .05f, .01f).Move(0, .25f + i * (height - .4f) / 3, -.26f).Paint("#8fc7c1"));
        tower.Add(Lathe(24, .02f, (0, -.05f), (.2f, -.05f), (.2f, .05f), (0, .05f)).Turn(0, 90).Move(0, height, -.2f).Paint(Oak),
            Box(2 * half + .45f, .09f, .16f, .03f).Move(0, height, -.24f).Wood(Oak));
        // The platform is moved down by half its thickness, so y = 0 of the cage is the surface
        // that its three joints stand on.
        var toy = new Toy().Part("tower", "", P(0, 0, 0), tower).Part("cage", "tower", P(0, .1f, 0),
            Box(2 * half, .07f, .42f, .02f).Move(0, -.035f, 0).Wood(Oak),
            Box(2 * half, .05f, .03f, .01f).Move(0, -.03f, .215f).Paint(Cream),
            Limb(P(half - .04f, 0, -.17f), P(half - .04f, .85f, -.17f), .02f, .02f, 6).Mirror().Add(Limb(P(half - .04f, .85f, -.17f),
                P(-half + .04f, .85f, -.17f), .02f, .02f, 6)).Metal(Steel));
        for (int i = 0; i < 3; i++) toy.Part($"{i + 1}", "cage", P((i - 1) * .62f, 0, 0));
        return toy;
    }

    // ---------------------------------------------------------------- the gull

    /// <summary>A masked gull carries off a tray, "1", by two strings. It is placed by the floor of that.</summary>
    static Toy Thief()
    {
        // The bird is built about its own joint and looks towards +X.
        var bird = Egg(.5f, .25f, .27f, 26).Turn(0, 0, 8).Felt(Snow).Add(
            Ball(.21f, 22).Move(.5f, .2f, 0).Felt(Snow), Along(Lathe(12, .01f, (0, -.16f), (.07f, -.14f), (.015f, .2f), (0, .2f))).Turn(-90)
            .Move(.82f, .15f, 0).Gloss(Sun, .3f),
            Band(.18f, .222f, -.055f, .065f).Move(.5f, .25f, 0).Felt(Ink), Eye(.185f), Eye(-.185f),
            Cut([new(-.4f, -.08f), new(-.4f, .08f), new(-.85f, .16f), new(-.8f, 0), new(-.85f, -.16f)], .04f, .01f, .03f).Turn(0, 90)
            .Felt("#8e9aa8"),
            Limb(P(.02f, -.2f, .1f), P(.05f, -.48f, .04f), .025f, .025f, 8)
            .Add(Limb(P(.02f, -.2f, -.1f), P(.05f, -.48f, -.04f), .025f, .025f, 8)).Paint(Sun));
        // The sign of z chooses the side, and the factor 1.27 pushes the pupil out through the
        // white.
        static Solid Eye(float z) => Ball(.06f, 10).Move(.6f, .255f, z).Paint(Snow)
            .Add(Ball(.03f, 8).Move(.625f, .255f, z * 1.27f).Paint(Ink));
        // The wing starts at its joint, so turning that makes it flap. The grey tip is chosen
        // while the wing still points one way; the absolute value holds for either side. A side of
        // -1 then flips it.
        static Solid Wing(int side) => Cut([new(-.2f, 0), new(.26f, 0), new(.2f, .5f), new(-.1f, 1.05f), new(-.34f, .5f)], .05f, .02f, .08f)
            .Turn(0, 90).Felt("#eef1f3").Where(p => MathF.Abs(p.Z) > .78f, "#7d8a99").Size(1, 1, side);
        // The top of the tray is at y = 0. The strings meet at 1.02, right at the feet, which end
        // at 1.48 - .48 = 1.
        var tray = Box(1.5f, .06f, .46f, .02f).Move(0, -.03f, 0).Wood("#d9a765")
            .Add(Box(1.5f, .08f, .03f, .01f).Move(0, -.03f, .235f).Paint("#5fa8a6"),
            Limb(P(.72f, 0, -.16f), P(0, 1.02f, -.02f), .014f, .014f, 6).Mirror().Wood(Oak));
        // The target's joint and the bird both hang on the tray, so the bird can bob without
        // shaking the target, while the wings follow the bird.
        return new Toy().Part("tray", "", P(0, 0, 0), tray).Part("1", "tray", P(0, 0, 0))
            .Part("bird", "tray", P(0, 1.48f, 0), bird)
            .Part("near", "bird", P(0, .12f, .16f), Wing(1)).Part("far", "bird", P(0, .12f, -.16f), Wing(-1));
    }
}
