/*
 * Builds the models for a hound at a hedge, a trail of boot prints with its hiding places, and two
 * painted boards that differ. Models pairs each name with its builder. BootTrail walks along the
 * points in trail and asks Ground, which reads rises, how high each print lies. TwinPictures calls
 * Party once for each board and puts numbered parts where clues says, and Waiter serves both as a
 * model of his own and as a figure on the right board. The tables are in field units or board
 * units, so the builders convert or shift them.
 */
using static System.MathF;

namespace Models;

/// <summary>Levels 316 to 318: a nose, a trail of boots, and two pictures of one party.</summary>
public sealed class MeadowCase : Chapter
{
    /// <summary>
    /// Waiter returns a Solid where the other builders return a Toy. The lambda lets the compiler
    /// convert the result, which it does not do for a bare method name.
    /// </summary>
    public override IEnumerable<Model> Models =>
    [
        new("scent-hound", Kind.Thing, ScentHound) { Finest = .5f },
        new("boot-trail", Kind.Thing, BootTrail) { Finest = .4f },
        new("trail-well", Kind.Thing, Well) { Finest = .5f },
        new("trail-kennel", Kind.Thing, Kennel) { Finest = .5f },
        new("trail-stack", Kind.Thing, Haystack) { Finest = .5f },
        new("trail-tree", Kind.Thing, Tree) { Finest = .5f },
        new("trail-sign", Kind.Thing, Signpost) { Finest = .5f },
        new("twin-pictures", Kind.Thing, TwinPictures) { Finest = .45f },
        new("plain-clue", Kind.Hanging, PlainClue) { Finest = .5f },
        new("painted-waiter", Kind.Thing, () => Waiter()) { Finest = .5f },
    ];

    // ---------------------------------------------------------------- 316: the nose

    /// <summary>
    /// A long hedge, and a long bloodhound who runs along it with his nose on the ground, or stops and wags his "tail". "1" to "3" jump out of the hedge. It stands on the ground.
    /// </summary>
    static Toy ScentHound()
    {
        string[] leaves = ["#7c9a63", "#8aa86d", "#6f8d5b"];
        var hedge = Box(5.6f, .8f, .5f, .16f).Move(0, .4f, -.8f).Felt(leaves[0], .9f);
        // Two rows of 22 leaves share one loop. The first 22 lie along the top at .82, the rest on
        // the front at three heights: i = 25 is the fourth from the left, at height .54 and depth
        // -.56. As i * 5 % 3 runs 0, 2, 1, neighbours in a row differ in colour.
        for (int i = 0; i < 44; i++) hedge.Add(Egg(.24f, .17f, .2f, 10)
            .Move(-2.75f + i % 22 * .262f, i < 22 ? .82f : .42f + .12f * (i % 3), -.8f + (i < 22 ? .02f * (i % 4) : .24f))
            .Felt(leaves[i * 5 % 3], .9f));
        // what the thief has lost on the way
        for (int i = 0; i < 9; i++) hedge.Add(Egg(.13f, .02f, .045f, 10).Turn(i * 53).Move(-2.5f + i * .62f, .05f, .34f + .1f * (i % 3))
            .Felt(Snow, .5f));
        var toy = new Toy().Part("meadow", "", P(0, 0, 0), hedge);
        // The dog runs towards +x, so the coat's profile is laid on its side by a roll of 90. The
        // head is first swung 62 towards +x, short of a full profile, and then rolled by -22 to
        // bring the nose down. The ear has the same swing, and there is one only, on the near
        // side.
        toy.Part("dog", "meadow", P(0, .62f, -.1f), Tube(.3f, .27f, 24, 1, P(.72f, .04f, 0), P(.2f, .06f, 0),
            P(-.4f, .03f, 0), P(-.95f, .06f, 0)).Felt(MissingHat.Fur, .7f), Tube(.2f, .17f, 16, .8f, P(.8f, .06f, 0),
            P(1.05f, -.02f, .05f), P(1.24f, -.16f, .08f)).Felt(MissingHat.Fur, .7f),
                Lathe(30, .02f, (0, -.36f), (.33f, -.36f), (.345f, 0), (.33f, .36f), (0, .36f)).Turn(0, 0, 90).Move(.12f, .03f, 0)
                .Felt(MissingHat.Tweed, .6f), Ringlet(.345f, .02f, 30, 6).Turn(90).Move(.12f, .03f, 0).Felt(MissingHat.Check, .6f),
                Ringlet(.34f, .02f, 30, 6).Turn(90).Move(.34f, .03f, 0).Felt(MissingHat.Check, .6f),
                Ringlet(.34f, .02f, 30, 6).Turn(90).Move(-.1f, .03f, 0).Felt(MissingHat.Check, .6f))
            .Part("head", "dog", P(1.3f, -.14f, .1f), MissingHat.Head().Size(.8f).Turn(62, 0).Turn(0, 0, -22))
            .Part("ear1", "head", P(-.02f, .1f, .33f), MissingHat.HoundEar(1).Size(.85f).Turn(62))
            .Part("tail", "dog", P(-1.18f, .14f, 0), Tube(.075f, .03f, 12, 1, P(0, 0, 0), P(-.22f, .22f, 0),
            P(-.3f, .52f, 0), P(-.18f, .78f, 0)).Felt(MissingHat.Fur, .7f));
        // Each leg starts at its own origin, the hip, so that turning the part swings the paw. The
        // lengths fit the body's height: .62 - .12 - .44 - .07 puts the sole at -.01, just in the
        // ground. A longer leg needs a higher dog.
        foreach (var (i, (x, z)) in new[] { (.72f, .16f), (.56f, -.16f), (-.72f, .16f), (-.88f, -.16f) }.Index())
            toy.Part($"leg{i + 1}", "dog", P(x, -.12f, z), Limb(P(0, 0, 0), P(0, -.4f, 0), .11f, .085f, 12).Felt(MissingHat.Fur, .7f),
                Egg(.14f, .07f, .1f, 14).Move(.05f, -.44f, 0).Felt(MissingHat.Chops, .7f));
        // Each burst takes one of the hedge's colours by its index, so leaves must keep at least
        // three entries.
        for (int i = 0; i < 3; i++) toy.Part($"{i + 1}", "meadow", P((i - 1) * 1.55f, 1.9f, -.8f),
            Burst(leaves[i]));
        return toy;
    }

    /// <summary>A piece of the hedge, and its leaves fly in all directions.</summary>
    static Solid Burst(string leaf)
    {
        var s = Egg(.38f, .13f, .24f, 16).Move(0, -.1f, 0).Felt(leaf, .9f).Add(Lathe(10, 0, (0, -.75f), (.1f, -.5f), (.24f, -.12f), (0, -.1f)).Felt(leaf, .9f));
        for (int i = 0; i < 16; i++)
        {
            // The 16 leaves fan out from -112.5 to 112.5 degrees, 0 being straight up, at
            // distances of .58, .75 and .92 in turn. Height counts only half, which flattens the
            // fan: i = 8 gives 7.5 degrees and .92, so it lies at .12 across and about .11 up. The
            // turn by -a points a leaf outwards, and each second one is tilted by 30 more.
            float a = (i - 7.5f) * 15 * Angles.Degree, far = .58f + .17f * (i % 3);
            s.Add(Egg(.045f, .11f, .02f, 8).Turn(0, 0, -a / Angles.Degree + i % 2 * 30).Move(far * Sin(a), -.35f + far * .5f * Cos(a), .3f)
                .Felt(i % 2 == 0 ? "#5fae4a" : "#8fd05e", .7f));
        }
        return s;
    }

    // ---------------------------------------------------------------- 317: the trail

    /// <summary>Where it leads, as right and distance in the field, and how high the meadow lies by distance.</summary>
    static readonly Vector2[] trail = [new(1, 36), new(-3, 40), new(-6, 43), new(-2, 46), new(3, 47), new(7, 49), new(9, 53), new(4, 55),
        new(-2, 55.5f), new(-6, 58), new(-2, 61), new(4, 61), new(9, 62), new(12, 66), new(7, 69), new(3, 72), new(0, 73), new(-4, 73),
        new(-4, 76), new(0, 78), new(4, 79)];
    /// <summary>
    /// X is the distance and Y the height, both in field units. Ground needs them sorted by X, and
    /// the last X must not be less than the farthest distance asked for, which is a little under 80
    /// for the trail.
    /// </summary>
    static readonly Vector2[] rises = [new(30, 0), new(50, 0), new(60, .1f), new(70, .6f), new(80, 1.5f), new(90, 3)];

    /// <summary>
    /// Finds the first point at or beyond z and interpolates from the one before it. For 75 these
    /// are 70 and 80, so the result is halfway from .6 to 1.5, 1.05. Below 30 it stays 0, because
    /// the first stretch is flat. The search has no other end than the table's, so z must be at
    /// most 90.
    /// </summary>
    static float Ground(float z)
    {
        // Starts at 1 so that there is a point before it, even for the nearest z.
        int i = 1;
        while (rises[i].X < z) i++;
        return float.Lerp(rises[i - 1].Y, rises[i].Y, (z - rises[i - 1].X) / (rises[i].X - rises[i - 1].X));
    }

    /// <summary>Prints of boots from one hiding place to the next. Behind the pond the heels go first. It is placed at 0 0 60.</summary>
    static Toy BootTrail()
    {
        // These are field units; five of them make one unit of the model, hence each division by 5
        // below.
        const float stride = 2.7f, apart = .7f, pond = 70;
        // The rim is tipped flat before it is stretched, so that the factors 1.25 and .55 act on
        // the same axes as for the water. It lies .01 lower than the water.
        var s = Lid(1, .03f, 44).Size(1.25f, 1, .55f).Move(.2f, Ground(pond) / 5 + .05f, -2).Gloss("#8fb6c2", .1f)
            .Add(Ringlet(1, .05f, 44, 6).Turn(0, 90).Size(1.25f, 1, .55f).Move(.2f, Ground(pond) / 5 + .04f, -2).Felt("#b6ab86", .6f));
        // How far into the current stretch the next print falls. What is left over at a corner is
        // carried on, so the stride stays even along the whole path: the first stretch is 5.66
        // long and takes prints at 0, 2.7 and 5.4, and the next one then starts at 8.1 - 5.66 =
        // 2.44.
        float left = 0;
        // Counts across all stretches, so left and right still alternate after a corner.
        int steps = 0;
        for (int i = 1; i < trail.Length; i++)
        {
            Vector2 way = trail[i] - trail[i - 1], ahead = Vector2.Normalize(way);
            for (; left < way.Length(); left += stride)
            {
                var at = trail[i - 1] + ahead * left;
                // A print is modelled with its toe towards +z, and distance grows towards -z,
                // hence the minus before ahead.Y: walking straight away gives a yaw of 180. From
                // the stretch that begins at trail[14] another 180 turns the toes back. Inserting
                // a point earlier in trail means raising this 14.
                float side = steps++ % 2 == 0 ? apart : -apart, yaw = Atan2(ahead.X, -ahead.Y) / Angles.Degree + (i > 14 ? 180 : 0);
                // Steps aside at a right angle to the way; positive is the walker's right. The
                // height is read after this, so it fits the print and not the middle of the path.
                at += new Vector2(ahead.Y, -ahead.X) * side;
                s.Add(Egg(.12f, .02f, .25f, 16).Move(0, 0, .12f).Add(Egg(.09f, .02f, .1f, 12).Move(0, 0, -.28f)).Turn(yaw)
                    .Move(at.X / 5, Ground(at.Y) / 5 + .04f, (60 - at.Y) / 5).Felt(Snow, .5f));
            }
            left -= way.Length();
        }
        return s;
    }

    /// <summary>A well with a roof, on which "1" and "2" stand, 8 above the ground.</summary>
    static Toy Well()
    {
        var s = Lathe(34, .04f, (0, 0), (.72f, 0), (.68f, .74f), (.5f, .74f), (0, .5f)).Paint("#b5b2ac");
        // 13 stones at 27.7 degrees close the ring, and row * .5 shifts the middle row by half a
        // stone as in masonry. Each stone is moved out to the wall first and turned after, which
        // carries it around the well; the other order would leave all of a row in one place.
        for (int row = 0; row < 3; row++) for (int i = 0; i < 13; i++) s.Add(Box(.28f, .19f, .06f, .04f).Move(0, .13f + row * .23f, .69f)
            .Turn((i + row * .5f) * 27.7f).Paint((i + row) % 3 == 0 ? "#c6c1b6" : "#a9a8a6"));
        s.Add(Limb(P(.62f, .6f, 0), P(.62f, 1.5f, 0), .05f, .05f, 10).Mirror().Wood(Oak),
            Limb(P(-.6f, 1.2f, 0), P(.6f, 1.2f, 0), .06f, .06f, 10).Wood(Plank),
            Box(1.7f, .09f, .7f, .02f).Move(0, 1.55f, 0).Wood("#a8646a"),
            Limb(P(0, 1.2f, .02f), P(0, .9f, .02f), .014f, .014f, 5).Paint(Cream),
            Lathe(18, .01f, (0, .7f), (.13f, .7f), (.16f, .9f), (0, .9f)).Wood(Plank));
        // "1" and "2" have no shape of their own. They mark places on the roof, whose upper side
        // is at 1.595.
        return new Toy().Part("well", "", P(0, 0, 0), s).Part("1", "well", P(-.42f, 1.6f, 0)).Part("2", "well", P(.42f, 1.6f, 0));
    }

    /// <summary>A kennel, 1.5 wide and 1.3 high.</summary>
    static Toy Kennel() => Box(1.3f, .8f, .9f, .03f).Move(0, .4f, 0).Wood("#c99a66")
        .Add(Cut([new(-.65f, .78f), new(.65f, .78f), new(0, 1.2f)], .9f, .02f).Wood("#c99a66"),
        Box(.95f, .07f, 1.1f, .02f).Turn(0, 0, -33).Move(.37f, 1.02f, 0).Mirror().Wood("#8d5f55"),
        Disc(.3f, .05f, .01f, 30).Move(0, .42f, .45f).Paint("#3b3442"), Box(.6f, .42f, .05f, .01f).Move(0, .2f, .45f).Paint("#3b3442"),
        Limb(P(-.14f, .93f, .48f), P(.14f, .93f, .48f), .035f, .035f, 8).Paint(Cream),
        Ball(.05f, 10).Move(.16f, .96f, .48f).Mirror().Paint(Cream), Ball(.05f, 10).Move(.16f, .9f, .48f).Mirror().Paint(Cream));

    /// <summary>A haystack with a fork in it, 1.8 wide and 1.1 high.</summary>
    static Toy Haystack()
    {
        var s = Lathe(34, .1f, (0, 0), (.9f, 0), (.92f, .3f), (.68f, .75f), (.3f, 1.04f), (0, 1.1f)).Felt("#d8b968", .9f);
        // i % 4 picks one of four layers, each .22 higher and closer to the axis, to follow the
        // narrowing stack. Steps of 41 degrees do not repeat a direction within 40 straws.
        for (int i = 0; i < 40; i++) s.Add(Limb(P(0, .1f, .93f - i % 4 * .09f),
            P(.05f - i % 3 * .05f, .34f, .9f - i % 4 * .14f), .018f, .01f, 5).Move(0, i % 4 * .22f, 0).Turn(i * 41).Felt(i % 2 == 0
            ? "#ecd18a" : "#bf9d52", .9f));
        return s.Add(Limb(P(.35f, .5f, .3f), P(.85f, 1.5f, .5f), .03f, .03f, 8).Wood(Walnut));
    }

    /// <summary>A tree with a bush at its foot, 1.6 wide and .9 high.</summary>
    static Toy Tree()
    {
        var s = Limb(P(0, 0, -.4f), P(.05f, 2, -.45f), .2f, .14f, 14).Wood("#8a6a52");
        string[] leaves = ["#7c9a63", "#8fae72", "#6d8c5c"];
        // Sine and cosine with unlike steps scatter the crown unevenly but the same way at each
        // build, with no random numbers.
        for (int i = 0; i < 7; i++) s.Add(Egg(.62f, .48f, .5f, 18).Move(.62f * Sin(i * 1.1f), 2.3f + .28f * (i % 3),
            -.45f + .35f * Cos(i * 1.7f)).Felt(leaves[i % 3], .9f));
        for (int i = 0; i < 7; i++) s.Add(Egg(.34f, .3f + .05f * (i % 2), .28f, 16)
            .Move((i - 3) * .22f, .4f + .16f * (i % 2), .05f * (i % 3)).Felt(leaves[(i + 1) % 3], .9f));
        return s;
    }

    /// <summary>A post with an arrow, and room for "1" on its top, .92 high.</summary>
    static Toy Signpost() => new Toy().Part("post", "", P(0, 0, 0), Limb(P(0, -.4f, 0), P(0, .92f, 0), .045f, .04f, 8).Wood(Walnut),
        Cut([new(-.38f, .1f), new(.22f, .1f), new(.4f, 0), new(.22f, -.1f), new(-.38f, -.1f)], .05f, .012f, .02f).Move(0, .55f, .05f)
        .Wood(Plank)).Part("1", "post", P(0, 1.05f, 0));

    // ---------------------------------------------------------------- 318: the party

    static readonly (float X, float Y)[] clues = [(.58f, 2f), (-.62f, 1.86f), (.52f, .62f), (-.06f, 1.42f), (.9f, 1.34f), (-.14f, .34f)];

    /// <summary>
    /// Two painted boards, 2.2 wide, 2.5 high and 3 apart. Only the right one has "1" to "6", and a gull with a hat. They are placed by their lower edge.
    /// </summary>
    static Toy TwinPictures()
    {
        var s = Party(false).Move(-1.5f, 0, 0).Add(Party(true).Move(1.5f, 0, 0));
        // Each board gets two posts, 1.02 to either side of its middle. They reach 2 below the
        // lower edge, which is height 0 here.
        foreach (int x in new[] { -1, 1 }) foreach (int side in new[] { -1, 1 }) s.Add(Limb(P(x * 1.5f + side * 1.02f, 2.6f, -.1f),
            P(x * 1.5f + side * 1.02f, -2, -.1f), .07f, .08f, 10).Wood(Oak));
        var toy = new Toy().Part("hill", "", P(0, 0, 0), s);
        // clues counts from the middle of a board's lower edge, so 1.5 shifts it to the right
        // board: the first lands at 2.08, on the sun. Its numbers repeat positions drawn in Party,
        // and whoever moves the sun, the treetop, the gentleman or the dog there must change them
        // too.
        foreach (var (i, (x, y)) in clues.Index()) toy.Part($"{i + 1}", "hill", P(1.5f + x, y, .14f));
        return toy;
    }

    /// <summary>
    /// Draws one board around the middle of its lower edge. What covers what is decided by z and
    /// not by the order of the calls: the gentleman's belly is at .05, his face at .06, his hat at
    /// .065 and his eyes at .075. New shapes need a z between their neighbours.
    /// </summary>
    static Solid Party(bool isWhole)
    {
        var s = Box(2.34f, 2.64f, .08f, .02f).Move(0, 1.25f, -.04f).Wood("#a8744e")
            .Add(Box(2.2f, 2.5f, .04f, .004f).Move(0, 1.25f, .01f).Paint("#c3dbe4"),
            Cut([new(-1.1f, 0), new(1.1f, 0), new(1.1f, .95f), new(.5f, 1.12f), new(-.2f, .98f), new(-1.1f, 1.16f)], .05f, .004f, .1f)
            .Move(0, 0, .012f).Paint("#a9c083"));
        // the sun, a tree, bunting
        s.Add(Disc(.4f, .02f, .004f, 40).Move(.58f, 2, .035f).Paint("#f2d27e"),
            Ball(.045f, 10).Size(1, 1.2f, .3f).Move(.14f, .14f, 0).Mirror().Move(.58f, 2, .05f).Paint(Ink),
            Tube(.02f, .02f, 6, 1, P(-.22f, -.18f, 0), P(-.1f, -.28f, 0), P(.1f, -.28f, 0), P(.22f, -.18f, 0)).Move(.58f, 2, .05f)
            .Paint(Ink));
        // A ray is lifted by .48, turned about the origin and only then moved to the sun. It
        // reaches from .42 to .54, just clear of the disc of .4.
        for (int i = 0; i < 12; i++) s.Add(Box(.05f, .12f, .02f, .004f).Move(0, .48f, 0).Turn(0, 0, i * 30).Move(.58f, 2, .03f)
            .Paint("#f2d27e"));
        s.Add(Box(.12f, .9f, .02f, .004f).Move(-.62f, 1.2f, .035f).Paint("#9a7355"),
            Disc(.38f, .02f, .004f, 30).Move(-.62f, 1.86f, .045f).Paint("#7fa069"),
            Disc(.24f, .02f, .004f, 24).Move(-.88f, 1.66f, .05f).Paint("#8bad74"),
            Disc(.24f, .02f, .004f, 24).Move(-.36f, 1.68f, .05f).Paint("#8bad74"));
        // a fat gentleman with a string, a lady, and a dog before her
        s.Add(Egg(.4f, .46f, .02f, 34).Move(.52f, .62f, .05f).Paint("#7a86ad"),
            Disc(.2f, .02f, .004f, 26).Move(.52f, 1.2f, .06f).Paint("#efc6a2"),
            Box(.44f, .04f, .03f, .004f).Move(.52f, 1.35f, .065f).Paint("#4d5266"),
            Box(.28f, .2f, .03f, .004f).Move(.52f, 1.46f, .065f).Paint("#4d5266"),
            Box(.12f, .2f, .02f, .004f).Move(.14f, 0, 0).Mirror().Move(.52f, .12f, .045f).Paint("#4d5266"),
            Limb(P(.84f, .7f, .06f), P(.9f, 1.16f, .06f), .012f, .012f, 5).Paint(Cream),
            Ball(.02f, 8).Move(.07f, 0, 0).Mirror().Move(.52f, 1.22f, .075f).Paint(Ink), Tube(.016f, .016f, 6, 1, P(-.07f, -.08f, 0),
            P(0, -.11f, 0), P(.07f, -.08f, 0)).Move(.52f, 1.2f, .08f).Paint(Ink));
        s.Add(Cut([new(-.3f, .2f), new(.2f, .2f), new(.04f, .98f), new(-.16f, .98f)], .03f, .004f, .04f).Move(0, 0, .05f).Paint("#cfa0ae"),
            Disc(.15f, .02f, .004f, 24).Move(-.06f, 1.1f, .06f).Paint("#efc6a2"),
            Box(.44f, .04f, .03f, .004f).Move(-.06f, 1.21f, .065f).Paint("#e3c07c"),
            Ball(.018f, 8).Move(.05f, 0, 0).Mirror().Move(-.06f, 1.12f, .075f).Paint(Ink));
        s.Add(Egg(.3f, .24f, .02f, 28).Move(-.14f, .34f, .075f).Paint(MissingHat.Fur),
            Egg(.08f, .2f, .02f, 18).Move(.3f, 0, 0).Mirror().Move(-.14f, .3f, .085f).Paint(MissingHat.Ear),
            Ball(.025f, 8).Move(.11f, 0, 0).Mirror().Move(-.14f, .5f, .09f).Paint(Ink));
        // Up to here both boards are alike. What is added below appears on the right one only.
        if (!isWhole) return s;
        // the same waiter, who only here is of paint, and somebody in the tree
        s.Add(Waiter().Size(.97f, .97f, .3f).Move(-.76f, .08f, .07f));
        return s.Add(Egg(.15f, .09f, .02f, 18).Move(-.86f, 2.3f, .06f).Paint(Snow),
            Disc(.065f, .02f, .004f, 16).Move(-.74f, 2.38f, .07f).Paint(Snow),
            Cut([new(0, .03f), new(.1f, 0), new(0, -.03f)], .02f, .004f).Move(-.69f, 2.37f, .07f).Paint("#e0a040"),
            MissingHat.Wanted(MissingHat.Cloth, MissingHat.Cloth).Size(.26f, .26f, .3f).Move(-.74f, 2.42f, .08f));
    }

    /// <summary>A waiter, sawn and painted like the other suspects.</summary>
    static Solid Waiter()
    {
        // Everything of the sailor above 1.23 gets the skin colour of the painted faces, and the
        // clothes and tray are laid over the rest. Changes also show on the right board, where he
        // is pressed to .3 of his depth.
        var s = Rogues.Sailor().Where(static p => p.Y > 1.23f, "#efc6a2", Surface.Paint);
        return s.Add(Box(.42f, .5f, .1f, .02f).Move(0, .72f, 0).Paint("#3f4658"),
            Cut([new(-.1f, .95f), new(.1f, .95f), new(0, .6f)], .12f, .01f).Paint(Cream),
            Egg(.06f, .03f, .03f, 10).Move(.05f, .95f, .07f).Mirror().Paint("#a8646a"),
            Box(.5f, .03f, .14f, .008f).Move(.1f, 1.04f, .08f).Metal(Tin));
    }

    /// <summary>A round thing that could be painted, but for the groove around its middle.</summary>
    static Toy PlainClue() => Disc(.15f, .05f, .014f, 38).Paint(Coral).Tinted()
        .Add(Ringlet(.1f, .012f, 32, 6).Move(0, 0, .026f).Paint(Cream), Disc(.06f, .065f, .012f, 22).Paint(Coral).Tinted());
}
