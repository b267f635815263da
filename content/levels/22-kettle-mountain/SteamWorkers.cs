/*
 * Builds five scenes and figures as trees of named parts, one method for each, and lists them for
 * the chapter with their settings. A method shapes solids in local coordinates, makes a root part
 * whose parent is the empty name, and hangs the rest on it with Part; On lays more solids on a
 * part that is already there. A part's position is measured from its parent, and parents are made
 * before the parts that name them. Parts given no solid are bare places for others to stand. The
 * class has no fields, so nothing is carried from one method to the next.
 */
namespace Models;

/// <summary>Levels 213 to 216: animals that know something about heat, and the lost property office for arms.</summary>
public sealed class SteamWorkers : Chapter
{
    /// <summary>
    /// The makers are passed as methods and not called here, so reading the list builds no solid.
    /// The list itself is made anew at each reading.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("geyser-boar", Kind.Hanging, GeyserBoar) { Finest = .48f },
        new("lost-arms", Kind.Hanging, LostArms) { Finest = .5f, Look = Look.Warehouse },
        new("blue-robot", Kind.Thing, BlueRobot) { Open = Person.Open, Finest = .62f },
        new("shy-armadillo", Kind.Hanging, Armadillo) { Finest = .48f, Look = Look.Warehouse },
        new("salamander-oven", Kind.Hanging, Salamander) { Finest = .56f, Look = Look.Warehouse },
    ];

    // ---------------------------------------------------------------- 213: the geyser is a lift

    /// <summary>
    /// A boar on one of three geysers, with trays on his trotters, "1" and "2", and a place on his cap, "3". What boils over is the
    /// next one, and the one that rests has a lid on. He is placed by the rims.
    /// </summary>
    static Toy GeyserBoar()
    {
        // The water and foam colours are shared by the jets, the boiling heads and the suds round
        // his feet, so a change here recolours them together.
        const string fur = "#b58a73", dark = "#94705d", belly = "#e2c0a4", water = "#9fd2e0", foam = "#eef8fa";
        var toy = new Toy().Part("rocks", "", P(0, 0, 0), Lathe(44, .05f, (0, -5), (2.4f, -5), (2.75f, -.6f), (2.75f, -.34f),
            (2.5f, -.22f), (0, -.2f)).Size(1.02f, 1, .46f).Felt("#d0a67c", .7f));
        // Each of the three geysers gets a jet, a boil and a lid, numbered 1 to 3. Nothing is
        // chosen here: all nine parts are in the toy at once, and it is their names that let them
        // be told apart.
        for (int i = 0; i < 3; i++)
        {
            // Gives -1.05, 0 and 1.05. The boar's own position further down repeats the -1.05 of
            // the first geyser, so a new spacing must be carried over there.
            float x = (i - 1) * 1.05f;
            toy.On("rocks", Lathe(30, .04f, (.34f, -.4f), (.62f, -.3f), (.5f, .04f),
                (.42f, .08f), (.34f, .02f)).Size(1, 1, .85f).Move(x, 0, 0).Felt(i == 1 ? "#c0735a" : "#b9694f", .7f), Band(.46f, .545f,
                -.12f, -.04f).Size(1, 1, .86f).Move(x, 0, 0).Felt("#e4c59c"));
            // The angles run from -2.5 to 2.5 radians with 0 at the front, so the stones leave
            // their widest gap at the back, where the rim hides it.
            for (int k = 0; k < 5; k++) toy.On("rocks",
                Egg(.1f + .03f * (k % 2), .08f, .1f, 12).Move(x + .66f * MathF.Sin(k * 1.25f - 2.5f), -.2f,
                .56f * MathF.Cos(k * 1.25f - 2.5f)).Felt(k % 2 == 0 ? "#c99572" : "#b57a5e", .7f));
            // The column ends 4 above the rims, which is also the height at which the cloud is
            // hung.
            var column = Lathe(22, .03f, (0, -.3f), (.3f, -.3f), (.25f, .5f), (.28f, 1.1f), (.23f, 1.8f), (.27f, 2.5f),
                (.24f, 3.2f), (.3f, 4), (0, 4)).Gloss(water, .1f);
            // Five strands start 1.26 radians apart, about a fifth of a turn, and each winds 2.8
            // radians on its way up. Their radius of .26 lies between the column's narrowest .23
            // and widest .3, so they dip in and out of the water.
            for (int k = 0; k < 5; k++) column.Add(Tube(.035f, .03f, 6, 1, [.. Enumerable.Range(0, 9)
                .Select(n => P(.26f * MathF.Sin(k * 1.26f + n * .35f), n * .5f - .1f,
                .26f * MathF.Cos(k * 1.26f + n * .35f)))]).Gloss(foam, .15f));
            toy.Part($"jet{i + 1}", "rocks", P(x, 0, 0), column);
            var boil = new Solid();
            // A step of 2.4 radians is close to the golden angle, so nine balls spread over the
            // opening without forming rows. Three sizes and two heights take turns.
            for (int k = 0; k < 9; k++) boil.Add(Ball(.1f + .05f * (k % 3), 26).Move(.27f * MathF.Sin(k * 2.4f), .05f + .05f * (k % 2),
                .24f * MathF.Cos(k * 2.4f)).Gloss(foam, .15f));
            for (int k = -2; k <= 2; k++)
            {
                // it rises, and falls over
                float high = .8f - .1f * k * k, far = k * .3f + .06f;
                // With t from 0 to 1, t * (1.45 - t) is highest at about .73 and falls again,
                // which makes the jet tip over. For k = 0, high is .8: the arc climbs to about
                // 1.03 and ends at .89. The outer arcs have high = .4 and stay lower. Dividing by
                // 8f matters, as whole numbers would give 0 for all points but the last.
                boil.Add(Tube(.11f, .05f, 12, 1, [.. Enumerable.Range(0, 9).Select(n => n / 8f)
                    .Select(t => P(far * t * 1.25f, .1f + high * 2.2f * t * (1.45f - t), .12f + .1f * t))])
                    .Gloss(k % 2 == 0 ? water : foam, .1f), Ball(.055f, 12).Move(far * 1.5f, high * .75f, .3f).Gloss(water, .1f));
            }
            // A lid of radius .5 widens to .525 at its rim and so covers the crest of the crater,
            // which is .42 wide. Its underside hangs .05 below its origin, hence the lift of .1.
            toy.Part($"boil{i + 1}", "rocks", P(x, .02f, 0), boil).Part($"lid{i + 1}", "rocks", P(x, .1f, 0), KettleMountain.Lid(.5f));
        }
        var body = Egg(.58f, .62f, .46f, 52).Move(0, .74f, 0).Felt(fur, .7f)
            .Add(Egg(.42f, .46f, .2f, 44).Move(0, .74f, .33f).Felt(belly, .5f),
            Egg(.585f, .3f, .47f, 32).Move(0, .42f, 0).Felt("#5f8fa8", .5f));
        // The root keeps the stripes on the round of the trunks: z is .465 in the middle and about
        // .3 at i = 3. More stripes need another factor, for at i = 4 the value under the root is
        // -.056 and the result is not a number.
        for (int i = -3; i <= 3; i++) body.Add(Egg(.05f, .25f, .03f, 12).Move(i * .155f, .42f, .465f * MathF.Sqrt(1 - i * i * .066f))
            .Felt(Cream, .5f));
        // x is the side, -1 or 1, and multiplies the sideways coordinates to mirror the limbs. The
        // trays end at a height of 1.25, and places "1" and "2" rely on that.
        foreach (int x in new[] { -1, 1 })
            body.Add(Limb(P(x * .24f, .2f, .06f), P(x * .27f, 0, .1f), .15f, .12f, 12).Felt(fur, .7f),
                Egg(.13f, .07f, .15f, 12).Move(x * .27f, -.06f, .12f).Gloss(Walnut, .4f), Tube(.15f, .1f, 12, 1, P(x * .46f, .96f, 0),
                P(x * .8f, .86f, .04f), P(x * 1.08f, 1.04f, .08f)).Felt(fur, .7f), Egg(.13f, .09f, .13f, 14).Move(x * 1.12f, 1.12f,
                .08f).Gloss(Walnut, .4f),
                Lathe(32, .015f, (0, 1.2f), (.44f, 1.2f), (.5f, 1.25f), (.44f, 1.25f), (0, 1.24f)).Size(1, 1, .8f).Move(x * 1.14f, 0, .08f)
                .Metal(Tin, .25f));
        // The suds belong to the boar and not to a geyser, so they travel with him. They run round
        // from -2.8 to 2.8 radians and leave a small gap behind him.
        for (int i = 0; i < 9; i++) body.Add(Ball(.15f + .05f * (i % 3), 28).Move(.46f * MathF.Sin(i * .7f - 2.8f), -.16f + .04f * (i % 2),
            .4f * MathF.Cos(i * .7f - 2.8f)).Gloss(foam, .15f));
        // He begins on the first geyser, .4 above its rim.
        toy.Part("boar", "rocks", P(-1.05f, .4f, 0), body);
        var head = Egg(.42f, .38f, .36f, 48).Felt(fur, .7f)
            .Add(Lathe(26, .04f, (0, 0), (.21f, 0), (.25f, .06f), (.24f, .3f), (0, .3f)).Turn(0, 90).Size(1, .82f, 1).Move(0, -.1f, .2f)
            .Felt("#d79e8c", .5f), Egg(.045f, .06f, .02f, 12).Move(.09f, -.1f, .505f).Mirror().Paint("#7a4c40"),
            Tube(.055f, .012f, 10, 1, P(.19f, -.26f, .3f), P(.31f, -.24f, .38f), P(.34f, -.08f, .4f)).Mirror().Paint(Cream),
            Eyes(.16f, .09f).Move(0, .1f, .3f), Smile(.14f, .06f, .018f).Move(0, -.3f, .35f),
            Ball(.07f, 12).Size(1, .7f, .4f).Move(.33f, -.06f, .2f).Mirror().Paint(Cheek),
            Egg(.1f, .16f, .05f, 14).Turn(0, 0, -38).Move(.36f, .24f, -.02f).Mirror().Felt(dark, .7f));
        // a bathing cap with a daisy
        head.Add(Egg(.4f, .28f, .36f, 46).Keep(static p => p.Y > -.02f).Move(0, .22f, -.02f).Gloss("#efe3c6", .3f),
            Ringlet(.385f, .04f, 32, 8).Turn(0, 90).Size(1, 1, .9f).Move(0, .21f, -.02f).Gloss("#7fb1b3", .3f),
            Ball(.05f, 12).Move(.24f, .36f, .24f).Paint("#d9a765"));
        // Six steps of 1.05 radians close the circle almost exactly. The petals lie at z = .225, a
        // little behind the middle of the daisy at .24, so that it stays visible on top of them.
        for (int i = 0; i < 6; i++) head.Add(Egg(.06f, .06f, .025f, 12)
            .Move(.24f + .09f * MathF.Sin(i * 1.05f), .36f + .09f * MathF.Cos(i * 1.05f), .225f).Paint(Snow));
        // This flat plate on the cap gives "3" level ground: it ends at .53, and the place is at
        // .535.
        head.Add(Lathe(24, .01f, (0, .47f), (.3f, .47f), (.33f, .53f), (0, .53f)).Gloss("#7fb1b3", .3f));
        toy.Part("head", "boar", P(0, 1.42f, .1f), head);
        // The first two sit .005 above the trays. "3" hangs on the head, so whoever stands there
        // follows a nod, while the trays follow the body alone.
        toy.Part("1", "boar", P(-1.14f, 1.255f, .08f)).Part("2", "boar", P(1.14f, 1.255f, .08f)).Part("3", "head", P(0, .535f, 0));
        var cloud = new Solid();
        for (int i = 0; i < 8; i++) cloud.Add(Egg(.3f + .09f * (i % 3), .24f + .05f * (i % 2), .26f, 18)
            .Move(-.85f + i * .24f, .05f * MathF.Sin(i * 1.9f), .03f * (i % 2)).Felt(Snow, .5f));
        return toy.Part("cloud", "rocks", P(0, 4, -.1f), cloud, Eyes(.14f, .085f).Move(0, .02f, .28f),
            Smile(.1f, -.05f, .018f).Move(0, -.2f, .27f));
    }

    // ---------------------------------------------------------------- 214: lost arms

    /// <summary>
    /// Arms hurry along a rail, "1" to "6" with something in their hands and "7", who has a pig by its tail. Below them is the counter of
    /// the lost property office: "red" and "blue" wait for theirs in booths of their colour, "8" and "9" are in the middle, and somebody
    /// looks out at "friend". It is placed by the rail.
    /// </summary>
    static Toy LostArms()
    {
        // The upper face of the counter, measured down from the rail. The board is .13 thick and
        // its middle lies .065 lower, so its face is exactly here; booths, drawers and places are
        // all reckoned from it.
        const float top = -1.46f;
        var s = Box(5.6f, .07f, .1f, .02f).Metal(Steel).Add(Box(5.6f, .03f, .16f, .01f).Move(0, .05f, 0).Metal(Brass),
            Box(5.2f, .13f, .9f, .03f).Move(0, top - .065f, .1f).Wood(Plank),
            Box(5.24f, .16f, .05f, .015f).Move(0, top - .08f, .57f).Paint(Shade),
            Box(5, 3, .7f, .04f).Move(0, top - 1.62f, .1f).Paint("#9fb9b4"));
        foreach (float x in new[] { -2.5f, 2.5f }) s.Add(Limb(P(x, .1f, -.2f), P(x, -5, -.2f), .06f, .07f, 10).Paint(Dark),
            Ball(.09f, 12).Move(x, .16f, -.2f).Metal(Brass));
        // Nine drawers, .55 apart and .46 wide, leave gaps of .09 and run evenly from -2.2 to 2.2.
        // Those with i = 1, 4 and 7 also get a forgotten arm.
        for (int i = 0; i < 9; i++)
        {
            float x = -2.2f + i * .55f;
            s.Add(Box(.46f, .5f, .05f, .02f).Move(x, top - .5f, .47f).Paint(i % 2 == 0 ? "#c9d5c4" : "#b4c6bd"),
                Ball(.035f, 10).Move(x, top - .42f, .51f).Metal(Brass), Box(.2f, .09f, .02f, .005f).Move(x, top - .6f, .5f).Felt(Cream));
            // what nobody has asked for yet
            if (i % 3 == 1) s.Add(Limb(P(x, top - .3f, .5f), P(x + .08f, top - .02f, .58f), .035f, .03f, 8).Metal(Tin),
                Ringlet(.045f, .016f, 12, 6).Move(x + .1f, top + .05f, .6f).Metal(Tin));
        }
        // The wall is smaller than the frame and its front lies .02 further forward (-.37 against
        // -.39), so the frame shows as a border and the two faces don't flicker into each other.
        foreach (var (side, frame, wall) in new[] { (-1, "#d8402c", "#f7d3c8"), (1, "#2f6fc4", "#cfe0f4") })
            s.Add(Box(1.5f, 2.3f, .06f, .03f).Move(side * 1.98f, top + 1.15f, -.42f).Paint(frame),
                Box(1.22f, 1.96f, .08f, .03f).Move(side * 1.98f, top + 1.04f, -.41f).Paint(wall),
                Box(1.6f, .07f, 1, .02f).Move(side * 1.98f, top + .02f, .12f).Paint(frame));
        var toy = new Toy().Part("rail", "", P(0, 0, 0), s);
        // A plinth is placed by its top and is .3 tall, so top + .3 sets its foot on the counter.
        // The other three places are on the counter itself.
        toy.Part("red", "rail", P(-2.22f, top + .3f, .1f), Plinth("#d8402c"))
            .Part("blue", "rail", P(2.24f, top + .3f, .1f), Plinth("#2f6fc4"))
            .Part("friend", "rail", P(-.3f, top, -.1f)).Part("8", "rail", P(.24f, top, .1f)).Part("9", "rail", P(.78f, top, .1f));
        for (int i = 1; i <= 7; i++)
        {
            // The seventh arm is grey; of the others, the odd ones are red and the even ones blue.
            // The wake takes the same shell colour.
            string shell = i == 7 ? "#b9c0c4" : i % 2 == 1 ? "#d9604a" : "#4f7fbd", cuff = i == 7 ? Tin : i % 2 == 1 ? "#e98a6e"
                : "#8ab0dc";
            // The arm is built from the wheel upwards: shoulder, elbow, wrist, palm. The elbow is
            // bent towards negative x, the side on which the wake trails, so the arm seems to
            // hurry to the right.
            var arm = Disc(.09f, .06f, .015f, 18).Move(0, .1f, .08f).Metal(Brass).Add(Ball(.14f, 16).Move(0, .22f, .04f).Metal(Sun, .28f));
            arm.Add(Limb(P(0, .24f, .04f), P(-.2f, .46f, .04f), .07f, .07f, 10).Metal(Steel, .28f),
                Ball(.1f, 14).Move(-.22f, .48f, .04f).Metal(Brass),
                Tube(.085f, .13f, 14, .3f, P(-.2f, .5f, .04f), P(0, .8f, .04f)).Metal(shell, .28f),
                Ringlet(.12f, .03f, 18, 6).Turn(0, 90, 0).Move(.01f, .83f, .04f).Metal(cuff),
                    Lathe(24, .012f, (0, .86f), (.2f, .86f), (.22f, .91f), (0, .91f)).Move(.02f, 0, .04f).Metal(cuff, .28f),
                    Limb(P(.16f, .88f, .16f), P(.2f, .98f, .18f), .03f, .025f, 8).Metal(cuff, .28f),
                    Limb(P(-.13f, .88f, .16f), P(-.17f, .98f, .18f), .03f, .025f, 8).Metal(cuff, .28f));
            // The arm must be there before its place, which names it as parent. For "1" to "6" the
            // place is the face of the palm at .91; for "7" it is at the height of the fingertips
            // and further forward.
            toy.Part($"arm{i}", "rail", P((i - 4) * .75f, 0, .04f), arm).Part($"{i}", $"arm{i}", i < 7 ? P(.02f, .91f, .04f)
                : P(.02f, .98f, .32f));
            if (i < 7) toy.Part($"wake{i}", $"arm{i}", P(-.2f, .62f, 0), Wake(shell));
        }
        return toy;
    }

    /// <summary>What one sees behind an arm that doesn't stop.</summary>
    static Solid Wake(string colour) => Limb(P(0, .42f, 0), P(-.7f, .42f, 0), .045f, .006f, 8)
        .Add(Limb(P(-.1f, .16f, 0), P(-1, .16f, 0), .045f, .006f, 8), Limb(P(-.1f, -.12f, 0), P(-.75f, -.12f, 0), .045f, .006f, 8))
        .Paint(colour);

    /// <summary>Whoever stands on it can reach the arms. It is placed by its top.</summary>
    static Solid Plinth(string colour) => Lathe(26, .01f, (0, -.3f), (.36f, -.3f), (.3f, -.2f), (.3f, 0), (0, 0)).Paint(colour);

    /// <summary>The same robot from another box of paint.</summary>
    static Toy BlueRobot()
    {
        var toy = Robot.Make();
        // The corner comes by reference, so setting its colour changes the robot's body itself and
        // no second body is made.
        toy.Body.Each((ref Corner q) =>
        {
            // Only metal that is strongly red is touched, so eyes, rubber and pale metal keep
            // their colours. X and Z change places and Y gains .1: (.85, .25, .17) becomes (.17,
            // .35, .85). As Y was below .5, it can't pass 1.
            if (q.Surface == Surface.Metal && q.Colour.X > .7f && q.Colour.Y < .5f) q.Colour =
                new(q.Colour.Z, q.Colour.Y + .1f, q.Colour.X);
        });
        return toy;
    }

    // ---------------------------------------------------------------- 215: the armadillo

    /// <summary>
    /// An armadillo who has rolled himself up, with rings on his plates, "1" to "6". A spiral of wire winds round him, with places "7" to "11". He is placed by his
    /// middle.
    /// </summary>
    static Toy Armadillo()
    {
        // Outer and inner radius of the ring of plates. The disc, the edge ring and the rivets are
        // reckoned from the rim, but the bend, the wire and the cradle have numbers of their own
        // that must fit it.
        const float rim = 1.62f, skirt = .62f;
        string[] bronze = ["#b98a5c", "#96704c", "#cda374"];
        var stand = new Solid();
        // The wedge is drawn for the right side and mirrored by a width of -1, whereas the leg
        // gets its side from x in its coordinates.
        foreach (int x in new[] { -1, 1 })
            stand.Add(Cut([new(.35f, -1.76f), new(1.5f, -1.02f), new(1.62f, -1.1f), new(1.62f, -2), new(.35f, -2)], .9f, .04f, .05f)
                .Size(x, 1, 1).Wood(Plank), Limb(P(x * 1.3f, -2, 0), P(x * 1.36f, -6, 0), .09f, .1f, 8).Wood(Oak));
        stand.Add(Box(3.6f, .12f, 1.2f, .03f).Move(0, -2.02f, 0).Wood(Oak),
            Box(3.62f, .16f, .05f, .015f).Move(0, -2.04f, .62f).Paint(Shade));
        // the wire, outwards and up
        static Vector3 Wire(float t) { float a = (226 - 226 * t) * Angles.Degree, r = 1.84f + .36f * t; return P(r * MathF.Cos(a), r * MathF.Sin(a), .1f); }
        // As t goes from 0 to 1, the angle falls from 226 degrees to 0 and the radius grows from
        // 1.84 to 2.2. So the wire starts at the lower left, passes over the top and ends at the
        // right.
        stand.Add(Tube(.04f, .03f, 8, 1, [.. Enumerable.Range(0, 41).Select(static i => Wire(i / 40f))]).Metal(Brass));
        var toy = new Toy().Part("stand", "", P(0, 0, 0), stand);
        // These are shares of the way along the wire, not angles, and must stay between 0 and 1 to
        // lie on it. For example, .42 gives about 131 degrees, at the upper left.
        float[] places = [.05f, .24f, .42f, .7f, .98f];
        foreach (var (i, t) in places.Index())
        {
            var at = Wire(t);
            // Dish and place are both set from the same point of the wire. The dish ends .05 above
            // it, just where the place begins.
            toy.On("stand", Lathe(24, .01f, (0, -.02f), (.22f, -.02f), (.25f, .03f), (0, .03f)).Move(at + P(0, .02f, .16f)).Paint(Shade),
                Ball(.06f, 10).Move(at).Metal(Brass)).Part($"{i + 7}", "stand", at + P(0, .05f, .16f));
        }

        var ball = new Solid();
        // Twelve plates stand 30 degrees apart. Three colours go round in turn, so the count
        // should remain a multiple of three, or two plates of one colour meet where the circle
        // closes.
        const int plates = 12;
        for (int i = 0; i < plates; i++)
        {
            // Each plate lies over the next one, like roof tiles.
            List<Vector2> line = [];
            // The outer edge spans 34 degrees, 4 more than the distance between plates, which
            // gives the overlap. Every second point is pushed out a little for a wavy rim.
            for (int k = 0; k <= 6; k++) { float a = (-17 + k * 34 / 6f) * Angles.Degree; line.Add(new(rim * MathF.Sin(a), rim * MathF.Cos(a) * (1 + .014f * (k % 2)))); }
            // The inner edge is walked backwards, from 15 degrees to -15, so that both arcs make
            // one outline that doesn't cross itself.
            for (int k = 4; k >= 0; k--) { float a = (-15 + k * 30 / 4f) * Angles.Degree; line.Add(new(skirt * MathF.Sin(a), skirt * MathF.Cos(a))); }
            var plate = Cut(line, .34f, .05f, .04f).Turn(-7).Move(0, 0, .14f).Metal(bronze[i % 3], .34f);
            for (int k = 0; k < 3; k++) plate.Add(Ball(.035f, 10).Move(.28f, rim - .14f - k * .3f, .34f).Metal("#e3b678", .3f));
            // Range takes a start and a count, so k runs from -3 to 3. Both ribs reach about 13
            // degrees to either side and stay within their plate.
            foreach (float r in new[] { .88f, 1.42f })
                plate.Add(Tube(.035f, .035f, 8, .6f, [.. Enumerable.Range(-3, 7).Select(k => k * (4.2f + r * .1f) * Angles.Degree)
                    .Select(a => P(r * MathF.Sin(a), r * MathF.Cos(a), .3f))]).Metal(bronze[(i + 1) % 3], .3f));
            // The roll comes last, after the slant and the trimmings, so that each plate lies
            // against its neighbour in the same way.
            ball.Add(plate.Turn(0, 0, i * 360f / plates));
        }
        ball.Add(Disc(rim - .06f, .3f, .08f, 48).Metal("#8f663c", .4f), Ringlet(rim - .03f, .07f, 52, 8).Metal("#d9aa6c", .3f));
        // Only what lies in front of z = -.05 moves, so the back stays flat. The push is .42 in
        // the middle and about .04 at the rim of 1.62. Max guards the root for points further out
        // than about 1.76, where it would otherwise yield no number.
        static Vector3 Dome(Vector3 p) => p + P(0, 0, p.Z < -.05f ? 0
            : .62f * MathF.Sqrt(MathF.Max(0, 1 - (p.X * p.X + p.Y * p.Y) / 3.1f)) - .2f);
        toy.Part("ball", "stand", P(0, 0, 0), ball.Refine(.42f).Bend(Dome));
        // his tail has found no room
        var tail = new Solid();
        // Each piece is smaller, further right and turned 11 degrees more than the last, while the
        // square term lifts the tip. The width shrinks by .02 a piece and would reach zero at i =
        // 12.
        for (int i = 0; i < 9; i++) tail.Add(Egg(.24f - i * .02f, .17f - i * .012f, .2f - i * .016f, 22).Turn(0, 0, -38 + i * 11)
            .Move(1.02f + i * .13f, -1.44f + .012f * i * i - .03f * i, .5f).Metal(bronze[i % 3], .34f));
        // The tail lies on the stand and not on the ball, so it stays behind when the ball turns.
        toy.On("stand", tail);
        for (int i = 0; i < 6; i++)
        {
            // Plates are centred on multiples of 30 degrees, so an offset of 15 puts each ring on
            // the seam between two. The radius of 1.16 falls between the ribs at .88 and 1.42.
            float a = (i * 60 + 15) * Angles.Degree;
            toy.Part($"{i + 1}", "ball", P(1.16f * MathF.Sin(a), 1.16f * MathF.Cos(a), .78f),
                Disc(.2f, .1f, .02f, 20).Move(0, 0, -.06f).Paint(Dark));
        }
        // where he has tucked himself in
        toy.Part("belly", "stand", P(0, 0, .66f), Lathe(40, .05f, (0, -.1f), (.66f, -.1f), (.7f, .04f), (.6f, .14f),
            (.5f, .08f), (0, .02f)).Turn(0, 90).Felt("#dcb99a", .6f), Disc(.5f, .05f, .01f, 36).Move(0, 0, .06f).Paint("#5b4038"));
        // The side x also turns the sign of each angle, so that ears and paws lean in opposite
        // directions left and right.
        foreach (int x in new[] { -1, 1 })
        {
            // ears that have not quite fitted in, and paws that hold on
            toy.On("belly", Egg(.13f, .3f, .06f, 26).Turn(0, 0, -x * 24).Move(x * .34f, .72f, .12f).Felt("#c99a7c", .6f),
                Egg(.07f, .2f, .03f, 20).Turn(0, 0, -x * 24).Move(x * .34f, .7f, .17f).Felt(Cheek, .6f),
                Egg(.2f, .14f, .13f, 24).Turn(0, 0, x * 40).Move(x * .42f, -.46f, .17f).Felt("#c99a7c", .6f));
            for (int k = -1; k <= 1; k++) toy.On("belly",
                Egg(.05f, .07f, .05f, 14).Move(x * (.36f + k * .09f), -.36f - (k + 1) * .03f, .27f).Felt("#b5866a", .6f));
        }
        var head = Egg(.36f, .34f, .3f, 30).Felt("#dcb194", .6f)
            .Add(Tube(.2f, .1f, 18, .9f, P(0, -.06f, .16f), P(0, -.12f, .42f), P(0, -.1f, .62f)).Felt("#e6c2a6", .6f),
            Ball(.09f, 16).Move(0, -.07f, .7f).Gloss("#7a4c40", .3f), Eyes(.17f, .115f).Move(0, .1f, .24f),
            Egg(.1f, .24f, .06f, 18).Turn(0, 0, -24).Move(.24f, .4f, -.02f).Mirror().Felt("#c99a7c", .6f),
            Egg(.055f, .16f, .03f, 14).Turn(0, 0, -24).Move(.24f, .39f, .04f).Mirror().Felt(Cheek, .6f),
            Egg(.25f, .13f, .2f, 22).Move(0, .28f, .1f).Metal("#bf8a52", .34f),
            Ball(.07f, 12).Size(1, .7f, .4f).Move(.28f, -.06f, .2f).Mirror().Paint(Cheek));
        // The eyes are mirrored, but their glints are not: both sit .02 to the right of their eye,
        // as if lit from one side.
        toy.Part("eyes", "belly", P(0, .04f, .12f), Egg(.125f, .145f, .05f, 24).Move(.17f, 0, 0).Mirror().Paint(Snow),
            Egg(.065f, .08f, .03f, 16).Move(.17f, -.02f, .04f).Mirror().Paint(Ink), Ball(.02f, 8).Move(.19f, .02f, .065f).Paint(Snow),
            Ball(.02f, 8).Move(-.15f, .02f, .065f).Paint(Snow));
        // The head is placed over the separate eyes and encloses them. Both parts are in the toy
        // from the start, under the belly.
        return toy.Part("head", "belly", P(0, 0, .2f), head);
    }

    // ---------------------------------------------------------------- 216: the salamander

    /// <summary>
    /// A fire salamander is the oven: "1" rides into her mouth at the left, and "2" and "3" come out at her tail and wait there for a while.
    /// She is placed by the belt on which she lies.
    /// </summary>
    static Toy Salamander()
    {
        const string skin = "#2d3036", spot = "#f0bb3c", glow = "#ff9d4d";
        // The belt is .12 thick and its middle lies .06 down, so its upper face is at 0 and things
        // on it need no lift.
        var s = Box(6.4f, .12f, 1, .03f).Move(0, -.06f, 0).Metal(Steel).Add(Box(6.4f, .2f, .05f, .015f).Move(0, -.13f, .52f).Paint(Shade));
        for (int i = 0; i < 12; i++) s.Add(Disc(.07f, .05f, .012f, 16).Move(-2.7f + i * .49f, -.12f, .56f).Metal(Brass));
        foreach (float x in new[] { -2.2f, -.7f, .8f, 2.2f }) s.Add(Limb(P(x, -.2f, 0), P(x, -6, 0), .07f, .08f, 8).Paint(Dark));
        var toy = new Toy().Part("belt", "", P(0, 0, 0), s);

        // from her neck to the end of her tail, which is open
        (float X, float Y, float R)[] spine = [(-1.15f, .6f, .4f), (-.85f, .58f, .46f), (-.4f, .58f, .56f), (.05f, .58f, .56f),
            (.45f, .55f, .47f), (.8f, .5f, .38f), (1.1f, .47f, .34f), (1.34f, .47f, .36f)];
        var body = Skin([.. spine.Select((q, i) =>
        {
            // The direction at a point runs from the one before to the one after. Min and Max hold
            // the index inside the list, so the two ends use themselves and their only neighbour.
            var ahead = Vector3.Normalize(P(spine[Math.Min(i + 1, spine.Length - 1)].X - spine[Math.Max(i - 1, 0)].X,
                spine[Math.Min(i + 1, spine.Length - 1)].Y - spine[Math.Max(i - 1, 0)].Y, 0));
            // Turning that direction by a quarter gives the ring's upward axis, so rings stand
            // square to the spine. Depth is .85 of the height, and the spots below use the same
            // factor to find the skin.
            return new Ring(P(q.X, q.Y, 0), Vector3.UnitZ, P(-ahead.Y, ahead.X, 0), q.R * .85f, q.R, .95f);
        })], 48, .5f).Gloss(skin, .3f).Add(Ringlet(.33f, .07f, 30, 10).Turn(90).Move(1.38f, .47f, 0).Gloss(spot, .3f),
            Disc(.3f, .06f, .01f, 30).Turn(90).Move(1.44f, .47f, 0).Glow(glow));
        (float X, float Y, float R)[] spots = [(-.95f, .86f, .13f), (-.72f, .48f, .1f), (-.5f, .92f, .16f), (.06f, 1.03f, .17f),
            (.5f, .86f, .12f), (.72f, .55f, .1f), (1.02f, .66f, .09f)];
        foreach (var (x, y, r) in spots)
        {
            // Finds the stretch of spine that holds x. This needs the points in rising order of X;
            // the bound keeps k + 1 inside the list.
            int k = 0;
            while (k < spine.Length - 2 && spine[k + 1].X < x) k++;
            // Middle and radius are blended between both ends of the stretch. For the spot at
            // (-.5, .92), k is 1 and t about .78, so wide is about .54 and up about .63. Holding
            // up within .9 keeps the root below away from zero.
            float t = Math.Clamp((x - spine[k].X) / (spine[k + 1].X - spine[k].X), 0, 1), mid = float.Lerp(spine[k].Y, spine[k + 1].Y, t),
                wide = float.Lerp(spine[k].R, spine[k + 1].R, t), up = Math.Clamp((y - mid) / wide, -.9f, .9f);
            // The root gives the depth of the skin at that height, about .35 for the same spot,
            // and the turn of up to 55 degrees lays the spot flat against the curve.
            body.Add(Egg(r * 1.2f, r * .85f, .05f, 26).Turn(0, -up * 55).Move(x, y, wide * .85f * MathF.Sqrt(1 - up * up))
                .Gloss(spot, .3f));
        }
        foreach (float x in new[] { -.85f, .75f }) body.Add(Tube(.14f, .1f, 12, 1, P(x, .4f, .34f), P(x - .08f, .26f, .56f),
            P(x - .16f, .08f, .6f)).Gloss(skin, .3f), Egg(.2f, .06f, .12f, 14).Move(x - .24f, .05f, .62f).Gloss(spot, .3f));
        // the oven door in her side
        body.Add(Box(.86f, .56f, .14f, .1f).Move(.14f, .5f, .46f).Metal("#8b5f43", .35f),
            Limb(P(-.14f, .86f, .56f), P(.42f, .86f, .56f), .03f, .03f, 8).Metal(Brass));
        // The bars belong to the body and stand at z = .575, in front of the fire, whose flames
        // end at .57. So the fire can change as a part of its own behind them.
        for (int i = -1; i <= 1; i++) body.Add(Box(.03f, .4f, .03f, .01f).Move(.14f + i * .2f, .48f, .575f).Metal("#6d4a36"));
        // The bulge has a radius of .54 where the body has about .47, so it shows as a swelling.
        // Being a separate part, it can be moved without bending the body.
        toy.Part("body", "belt", P(0, 0, 0), body).Part("fire", "body", P(.14f, .48f, .53f), Box(.66f, .38f, .04f, .02f).Glow(glow),
            Egg(.1f, .14f, .02f, 12).Move(-.1f, -.06f, .02f).Glow("#ffd27a"),
            Egg(.08f, .12f, .02f, 12).Move(.12f, -.07f, .02f).Glow("#ffd27a"))
            .Part("bulge", "body", P(-.8f, .62f, 0), Ball(.54f, 26).Gloss(skin, .3f),
            Egg(.16f, .1f, .05f, 14).Move(0, .26f, .46f).Gloss(spot, .3f));
        // Head and jaw are modelled looking to the left, along negative x; they are turned towards
        // the viewer only when they are hung on.
        var head = Egg(.5f, .3f, .46f, 52).Move(-.12f, .16f, 0).Gloss(skin, .3f)
            .Add(Egg(.1f, .035f, .07f, 14).Move(-.42f, .36f, .14f).Gloss(spot, .3f),
            Egg(.12f, .04f, .09f, 14).Move(-.2f, .44f, 0).Gloss(spot, .3f));
        foreach (int z in new[] { -1, 1 })
            head.Add(Ball(.21f, 30).Move(-.02f, .44f, z * .28f).Gloss(spot, .3f),
                Egg(.07f, .165f, .15f, 26).Move(-.17f, .47f, z * .29f).Paint(Snow),
                Egg(.04f, .095f, .08f, 18).Move(-.222f, .46f, z * .28f).Paint(Ink),
                Ball(.022f, 8).Move(-.255f, .5f, z * .28f + .02f).Paint(Snow),
                Ball(.05f, 12).Size(.5f, .7f, 1).Move(-.42f, .12f, z * .33f).Paint(Cheek),
                Egg(.02f, .02f, .03f, 8).Move(-.6f, .22f, z * .08f).Paint(Ink));
        head.Add(Lathe(30, .02f, (0, .42f), (.22f, .42f), (.22f, .6f), (0, .6f)).Move(.2f, .02f, 0).Felt(Snow, .4f));
        // Five puffs about a fifth of a turn apart ring the top of the hat, and the larger ball
        // after them fills the middle.
        for (int i = 0; i < 5; i++) head.Add(Ball(.16f, 26).Move(.2f + .15f * MathF.Sin(i * 1.26f), .72f, .15f * MathF.Cos(i * 1.26f))
            .Felt(Snow, .5f));
        head.Add(Ball(.17f, 26).Move(.2f, .8f, 0).Felt(Snow, .5f));
        var jaw = Egg(.46f, .12f, .42f, 44).Move(-.26f, -.1f, 0).Gloss(skin, .3f)
            .Add(Egg(.38f, .06f, .33f, 36).Move(-.26f, -.02f, 0).Paint("#c9654f"),
            Egg(.2f, .04f, .13f, 22).Move(-.34f, .03f, 0).Paint("#e59a8d"));
        // The turn is applied to the solids and not to the parts, so the jaw's offset is given in
        // unturned axes. Both need the same 42 degrees, or the mouth no longer closes. "2" and "3"
        // begin at the very same spot, so one must be moved before both can be seen there.
        return toy.Part("head", "body", P(-1.3f, .6f, 0), head.Turn(42)).Part("jaw", "head", P(.16f, .02f, -.06f), jaw.Turn(42))
            .Part("1", "belt", P(-2.3f, 0, .1f)).Part("2", "belt", P(1.9f, 0, .1f)).Part("3", "belt", P(1.9f, 0, .1f));
    }
}
