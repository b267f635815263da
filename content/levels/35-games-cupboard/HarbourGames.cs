/*
 * Builds three scenes, a beaver who skims ducks over the sea, a crab with a slate of noughts and
 * crosses, and a jigsaw by the water, with some small models that go with them. Each scene first
 * gathers its fixed shapes in one Solid, which becomes the root part of a Toy, and then hangs
 * named parts on it or on one another. Waves makes the water for the first and third scene, and
 * Jig cuts whole and loose pieces alike. Colours, painted lids and some pictures come from
 * GamesCupboard and Placards.
 */
using static System.MathF;

namespace Models;

/// <summary>Levels 343 to 345: a beaver skims ducks, a crab plays against itself, and a jigsaw stands before what it shows.</summary>
public sealed class HarbourGames : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("skimming-beaver", Kind.Hanging, SkimmingBeaver) { Finest = .5f },
        new("cupboard-row", Kind.Thing, () => GamesCupboard.Rules((Row(false).Not(1.3f), 1.3f), (Row(true).Add(Placards.Sight(Placards.RedPen).Size(1.25f, 1.25f, 1).Move(0, 0, .15f)).Put(Placards.Tick(), .36f, .36f, .55f), 1.1f))) { Finest = .56f },
        new("noughts-crab", Kind.Hanging, NoughtsCrab) { Finest = .5f },
        new("harbour-jigsaw", Kind.Hanging, HarbourJigsaw) { Finest = .45f },
        new("jigsaw-piece", Kind.Hanging,
            () => Jig(.62f, .6f, 1, 1, 1, 1, Sky).Add(Egg(.17f, .06f, .02f, 12).Move(0, .06f, .035f).Paint(Snow))) { Finest = .45f },
        new("jigsaw-last", Kind.Hanging, LastPiece) { Finest = .6f },
    ];

    const string Fur = "#a8714a", Belly = "#e2b98a", Tail = "#6d5348", Sea = "#8cbfd0", Deep = "#6aa5bd", Foam = "#eef6f6";

    /// <summary>A wavy board of water.</summary>
    static Solid Waves(float wide, float high, float phase, string colour)
    {
        // The points run from right to left, so the two lower corners close the outline without
        // crossing it. A hundred steps of .5 are 50 radians, about eight waves at any width. Keep
        // high above -.83, or the troughs would dip below the lower edge at -.9.
        Vector2[] top = [.. Enumerable.Range(0, 101)
            .Select(i => new Vector2(wide / 2 - i * wide / 100, high + .07f * Sin(i * .5f + phase)))];
        // The foam follows the same points as the cut edge, so the two can't drift apart when the
        // wave is changed.
        return Cut([.. top, new(-wide / 2, -.9f), new(wide / 2, -.9f)], .07f, .012f).Paint(colour)
            .Add(Tube(.028f, .028f, 6, 1, [.. top.Select(static p => P(p.X, p.Y, .03f))]).Paint(Foam));
    }

    // ---------------------------------------------------------------- 343: skimming ducks

    /// <summary>
    /// A beaver on a jetty at the left, who bats with his "tail", and a sea, 6.4 wide. "1" to "3" are stones that hop over it, and drops
    /// hang in the air where they have gone. A "gull" catches a "decoy". He is placed by the water.
    /// </summary>
    static Toy SkimmingBeaver()
    {
        // Small is applied to the shapes of body, head and tail only. The places of these parts
        // are given in final size, so another value here also needs new places for head and tail.
        const float Small = .8f;
        // Each nearer layer is lower, .14, .02 and then -.14, so the ones behind it stay in view.
        // Their phases differ, so the crests don't line up.
        var s = Waves(6.6f, .14f, 0, Deep).Move(0, 0, -.75f).Add(Waves(6.6f, .02f, 2, Sea).Move(0, 0, -.2f),
            Waves(6.6f, -.14f, 4, "#a5d2dc").Move(0, 0, .35f));
        // The planks' upper faces are at .36 + .04 = .4, which is the height at which the beaver
        // is placed.
        for (int i = 0; i < 5; i++) s.Add(Box(1.2f, .08f, .2f, .02f).Move(-2.1f, .36f, -.42f + i * .21f).Wood(i % 2 == 0 ? Oak : Plank));
        foreach (int x in new[] { -1, 1 }) foreach (int z in new[] { -1, 1 }) s.Add(Limb(P(-2.1f + x * .5f, .4f, z * .4f),
            P(-2.1f + x * .54f, -1.2f, z * .42f), .075f, .08f, 10).Wood(Walnut));
        var toy = new Toy().Part("sea", "", P(0, 0, 0), s);
        var body = Egg(.62f, .8f, .56f, 40).Move(0, .72f, 0).Felt(Fur, .6f)
            .Add(Egg(.44f, .6f, .3f, 30).Move(.14f, .66f, .31f).Felt(Belly, .6f));
        foreach (int x in new[] { -1, 1 }) body.Add(Egg(.27f, .1f, .3f, 18).Move(x * .3f + .06f, .08f, .26f).Felt(Tail, .6f));
        body.Add(Tube(.15f, .1f, 12, 1, P(.42f, 1.06f, .2f), P(.72f, .96f, .42f), P(.9f, 1.16f, .5f)).Felt(Fur, .6f),
            Egg(.12f, .1f, .1f, 12).Move(.93f, 1.22f, .5f).Felt(Tail, .6f), Tube(.15f, .1f, 12, 1, P(-.4f, 1.06f, .26f),
            P(-.5f, .8f, .52f), P(-.24f, .66f, .6f)).Felt(Fur, .6f));
        body.Add(Tube(.09f, .09f, 12, 1, P(-.42f, 1.3f, .16f), P(-.1f, 1.2f, .44f),
            P(.28f, 1.22f, .42f), P(.46f, 1.32f, .1f)).Felt(GamesCupboard.Rose, .6f), Box(.17f, .42f, .06f, .02f).Turn(0, 0,
            -12).Move(.16f, 1, .53f).Felt(GamesCupboard.Rose, .6f));
        toy.Part("beaver", "sea", P(-2, .4f, .05f), body.Size(Small));
        // The head is made around its own middle, which becomes the origin of its part. Placed at
        // 1.33 with a half height of .38, it sinks into the body, whose top is at about 1.22, and
        // leaves no gap.
        var head = Egg(.52f, .47f, .46f, 40).Felt(Fur, .6f).Add(Egg(.3f, .2f, .22f, 24).Move(.16f, -.14f, .34f).Felt(Belly, .6f),
            Egg(.1f, .075f, .08f, 16).Move(.2f, .02f, .55f).Gloss(Ink, .2f),
            Box(.1f, .16f, .04f, .012f).Move(.13f, -.34f, .5f).Add(Box(.1f, .16f, .04f, .012f).Move(.25f, -.34f, .5f)).Gloss(Cream, .2f));
        foreach (int x in new[] { -1, 1 }) head.Add(Egg(.14f, .14f, .07f, 16).Move(x * .38f, .4f, -.02f).Felt(Tail, .6f));
        head.Add(Eyes(.18f, .1f).Move(.12f, .13f, .4f), Tube(.03f, .03f, 6, 1, P(-.17f, .26f, .42f),
            P(-.07f, .33f, .44f), P(.04f, .33f, .45f)).Add(Tube(.03f, .03f, 6, 1, P(.44f, .3f, .37f),
            P(.34f, .37f, .39f), P(.23f, .37f, .42f))).Felt(Tail, .6f));
        toy.Part("head", "beaver", P(.05f, 1.33f, .06f), head.Size(Small));
        // his bat, which reaches back and up
        var tail = Egg(.34f, .74f, .09f, 30).Move(0, .92f, 0).Felt(Tail, .5f)
            .Add(Limb(P(0, 0, 0), P(0, .4f, 0), .14f, .13f, 12).Felt(Fur, .6f));
        // Nine slanting lines mark the tail. Those farther from its middle are drawn in by .02 for
        // each step, from .3 to .22 on either side, as the oval narrows towards its ends.
        for (int i = -4; i <= 4; i++) tail.Add(Tube(.013f, .013f, 5, 1, P(-.3f + .02f * Abs(i), .84f + i * .13f, .08f),
            P(0, .94f + i * .13f, .1f), P(.3f - .02f * Abs(i), 1.04f + i * .13f, .08f)).Paint("#8c7060"));
        // The tail was made from its root at 0 upwards, so the part's origin is where it joins the
        // body and a turn of the part swings it like a bat.
        toy.Part("tail", "beaver", P(-.29f, .4f, -.27f), tail.Size(Small));
        // The stones are 1.3 apart, at x 0, 1.3 and 2.6. The upper face of each is at the part's
        // own y 0, so a rider can be placed there without an offset.
        for (int i = 1; i <= 3; i++)
            toy.Part($"{i}", "sea", P(i * 1.3f - 1.3f, .5f, .1f),
                Lathe(26, .02f, (0, -.12f), (.3f, -.1f), (.4f, -.03f), (.36f, 0), (0, 0)).Size(1, 1, .7f).Paint(GamesCupboard.Card),
                Egg(.5f, .03f, .34f, 20).Move(0, -.14f, 0).Paint(Foam));
        var decoy = Egg(.34f, .22f, .1f, 18).Paint(Sun).Add(Ball(.15f, 16).Size(1, 1, .7f).Move(.25f, .28f, 0).Paint(Sun),
            Egg(.12f, .05f, .06f, 10).Move(.44f, .25f, 0).Paint(Coral), Ball(.025f, 8).Move(.28f, .32f, .1f).Paint(Ink));
        var gull = Egg(.6f, .25f, .26f, 28).Felt(Snow, .6f).Add(Ball(.24f, 24).Move(-.5f, .22f, .04f).Felt(Snow, .6f),
            Plumage.Beak(.3f, .08f, "#e0a94e").Turn(-70).Move(-.68f, .2f, .06f), Eyes(.08f, .06f).Turn(-40).Move(-.6f, .28f, .2f),
            Egg(.36f, .06f, .12f, 14).Move(.6f, .06f, 0).Felt("#9fb0c0", .6f));
        // Both wings are in one part and so move together. The far one is set back by .3 and
        // turned to 76 degrees instead of 50, which lets it show behind the near one.
        toy.Part("gull", "sea", P(4.4f, 3.2f, -.3f), gull)
            .Part("wings", "gull", P(0, .16f, .1f), Plumage.Wing(1, "#dfe7ee", "#8797a8", "#b7c4d0").Turn(0, 0, 50),
            Plumage.Wing(1, "#c7d2dc", "#8797a8", "#b7c4d0").Turn(0, 0, 76).Move(-.05f, 0, -.3f));
        // long hops first, then shorter and shorter
        var hops = new Solid();
        (float X, float High)[] landings = [(-1.3f, 0), (.14f, 1.5f), (1.06f, .85f), (1.62f, .48f), (1.98f, .26f)];
        // Entry 0 is only where the first hop starts, so the loop begins at 1 and each hop runs
        // from the entry before. The hops cover 1.44, .92, .56 and .36.
        for (int i = 1; i < landings.Length; i++)
        {
            var ((from, _), (to, high)) = (landings[i - 1], landings[i]);
            // Higher hops get more drops, so the spacing stays similar: the cast cuts 13.5 to 13
            // and gives 16 for the first, then come 10, 7 and 5.
            int drops = 3 + (int)(high * 9);
            // The first hop leaves out two more drops, those nearest to the bat. No hop draws its
            // last point, as the ring marks the landing.
            for (int k = i == 1 ? 3 : 1; k < drops; k++)
            {
                // With t from 0 to 1, 4 * high * t * (1 - t) reaches high at halfway. The first
                // hop adds 1 - t because it comes down from the bat and not from the water:
                // halfway it is at .1 + 1.5 + .5 = 2.1.
                float t = k / (float)drops;
                hops.Add(Ball(.07f, 12).Move(from + (to - from) * t, .1f + 4 * high * t * (1 - t) + (i == 1 ? 1 - t : 0), -.1f));
            }
            // The rings shrink with the hops, from .29 to about .17. Pressed to .3 of their
            // height, they look like circles that lie on the water.
            hops.Add(Ringlet(.14f + .1f * high, .025f, 30, 6).Size(1, .3f, 1).Move(to, -.02f, 0));
        }
        toy.On("sea", hops.Paint("#2a78cc"));
        // The decoy is .2 below the gull, but its parent is "sea", so it doesn't follow when the
        // gull moves.
        return toy.Part("decoy", "sea", P(4.4f, 3, -.3f), decoy);
    }

    // ---------------------------------------------------------------- 344: left claw against right claw

    /// <summary>On a board: three rings, side by side on a bar or one behind the other.</summary>
    static Solid Row(bool isTurned)
    {
        // Only the row seen from the front has a bar under its rings. Turned, it starts from an
        // empty solid.
        var s = isTurned ? new Solid() : Placards.Line(.05f, "#b98a3a", (-.6f, .3f), (.6f, .3f));
        foreach (var (i, colour) in new[] { "#3f7fc4", "#f0a020", Red }.Index())
        {
            int at = i - 1;
            // Taking 1 from the index centres the three. Turned, each next ring goes .19 right and
            // down and .05 nearer, so the red one covers part of the second and that one part of
            // the first.
            s.Add(isTurned ? Placards.Plate(colour).Size(.7f, .7f, 1).Move(at * .19f, at * -.19f, i * .05f)
                : Placards.Plate(colour).Size(.52f, .52f, 1).Move(at * .42f, 0, .03f));
        }
        return s;
    }

    /// <summary>
    /// Cell is the distance between columns and Line between rows. Rows are farther apart than
    /// columns.
    /// </summary>
    internal const float Cell = .84f, Line = 1.02f;

    /// <summary>
    /// The crab of the fourth level with a slate, placed by the ground: three rows, "row1" to "row3", turn with their squares "1" to "9", the middle one 2.86 high. "pig" is a tenth square at the upper right corner, and "left"
    /// and "right" claw hold chalk. "10" to "12" are seats.
    /// </summary>
    static Toy NoughtsCrab()
    {
        const string shell = "#c9a3c4", light = "#ecd9e4", joint = "#a57fa6", slate = "#52646c";
        const float middle = 2.86f;
        var s = Box(2.9f, 3.24f, .08f, .03f).Move(0, middle, -1.1f).Paint(slate)
            .Add(Box(3.1f, .14f, .14f, .03f).Move(0, middle + 1.66f, -1.08f)
            .Add(Box(3.1f, .14f, .14f, .03f).Move(0, middle - 1.66f, -1.08f),
            Box(.14f, 3.4f, .14f, .03f).Move(1.48f, middle, -1.08f).Mirror()).Wood(Oak));
        // One pass draws a line on each side of the middle, both upright and across, at .54 of
        // Cell and .52 of Line: about .45 and .53 away. It also adds the leg of the slate on that
        // side.
        foreach (int k in new[] { -1, 1 })
            s.Add(Box(.05f, 3, .03f, .01f).Move(k * Cell * .54f, middle, -1.04f).Paint(Cream),
                Box(2.7f, .05f, .03f, .01f).Move(0, middle + k * Line * .52f, -1.04f).Paint(Cream),
                Limb(P(k * 1.2f, 1, -1.2f), P(k * 1.3f, -1.5f, -1.3f), .07f, .07f, 10).Wood(Walnut));
        // the crab, below its slate
        var body = Egg(1.12f, .56f, .52f, 40).Move(0, .62f, .5f).Paint(shell)
            .Add(Egg(.96f, .34f, .5f, 32).Move(0, .42f, .56f).Paint(light));
        // The spots must follow the curve of the shell: the farther from the middle, the farther
        // back. At x .2 the z is .93, at x .84 only .71.
        foreach (var (x, y) in new[] { (.6f, .86f), (-.66f, .82f), (.84f, .7f), (-.2f, 1.02f) }) body.Add(Egg(.09f, .06f, .04f, 12)
            .Move(x, y, .94f - x * x * .32f).Paint(light));
        foreach (int x in new[] { -1, 1 })
        {
            // The stalks end at x .42 and y 1.22, just below the part "eyes" at 1.28. Move them
            // together, as the eyes are not fixed to the stalks.
            body.Add(Limb(P(x * .36f, .98f, .64f), P(x * .42f, 1.22f, .8f), .065f, .055f, 10).Paint(shell),
                Egg(.1f, .06f, .03f, 12).Move(x * .62f, .5f, .97f).Paint("#e58fa6"));
            // Each leg has two limbs and a ball that hides their joint, so the place of the knee
            // is written three times and must stay the same in each. The knees go out and back: x
            // 1.3, 1.42 and 1.54, with z .5, .25 and 0.
            for (int i = 0; i < 3; i++) body.Add(Limb(P(x * .8f, .44f, .5f),
                P(x * (1.3f + .12f * i), .56f - .1f * i, .5f - .25f * i), .07f, .06f,
                10).Add(Limb(P(x * (1.3f + .12f * i), .56f - .1f * i, .5f - .25f * i),
                P(x * (1.46f + .16f * i), -.2f, .5f - .25f * i), .06f, .03f, 10)).Paint(shell), Ball(.08f, 12).Move(x * (1.3f + .12f
                * i), .56f - .1f * i, .5f - .25f * i).Paint(joint));
        }
        body.Add(Smile(.34f, .17f, .03f).Move(0, .56f, 1.08f));
        // The crab hangs on the slate and its eyes on the crab, so moving the crab takes the eyes
        // along, while the slate stays.
        var toy = new Toy().Part("slate", "", P(0, 0, 0), s).Part("crab", "slate", P(0, 0, .3f), body)
            .Part("eyes", "crab", P(0, 1.28f, .84f), Eyes(.42f, .17f));
        foreach (int x in new[] { -1, 1 })
        {
            // The arm starts at 0, the shoulder, so the part turns there. Multiplying by x mirrors
            // each point for the other claw, and the chalk belongs to the claw and goes where it
            // goes.
            var claw = Limb(P(0, 0, 0), P(x * .34f, .5f, .02f), .1f, .09f, 12).Paint(shell)
                .Add(Ball(.11f, 14).Move(x * .34f, .5f, .02f).Paint(joint),
                Limb(P(x * .34f, .5f, .02f), P(x * .22f, 1.02f, .06f), .09f, .1f, 12).Paint(shell),
                Egg(.23f, .2f, .14f, 22).Move(x * .2f, 1.2f, .06f).Paint(shell),
                Tube(.11f, .025f, 12, 1, P(x * .36f, 1.2f, .06f), P(x * .46f, 1.42f, .06f), P(x * .34f, 1.68f, .06f)).Add(Tube(.09f, .02f,
                12, 1, P(x * .08f, 1.26f, .06f), P(x * .02f, 1.46f, .06f), P(x * .14f, 1.62f, .06f))).Paint(shell), Limb(P(x * .24f, 1.4f,
                .1f), P(x * .22f, 1.78f, .12f), .05f, .045f, 10).Paint(Cream));
            toy.Part(x < 0 ? "left" : "right", "crab", P(x * 1.04f, .66f, .4f), claw);
        }
        for (int row = 0; row < 3; row++)
        {
            // Counting down from 1 puts "row1" on top: the rows are at 3.88, 2.86 and 1.84. Each
            // has a brass rod, at .14 above its origin.
            toy.Part($"row{row + 1}", "slate", P(0, middle + (1 - row) * Line, -.1f),
                Limb(P(-Cell - .3f, .14f, 0), P(Cell + .3f, .14f, 0), .04f, .04f, 8).Metal(Brass));
            // A square's parent is its row, so turning the row carries all three. Row 1 and column
            // 2 give "6", with the letter at index 5, an O. The string needs nine letters, and its
            // crosses stand on the diagonal "1", "5", "9".
            for (int column = 0; column < 3; column++) toy.Part($"{row * 3 + column + 1}", $"row{row + 1}", P((column - 1) * Cell, 0, 0),
                Mark(isCross: "XOXOXOOXX"[row * 3 + column] == 'X').Move(0, -.12f, -.3f));
        }
        toy.Part("pig", "slate", P(1.98f, middle + 1.3f, -.5f), Box(.86f, .86f, .05f, .02f).Move(0, .36f, -.2f).Paint(slate),
            Box(.96f, .06f, .5f, .02f).Move(0, -.06f, 0).Wood(Oak), Box(.96f, .07f, .08f, .02f).Move(0, .82f, -.18f).Wood(Oak));
        (float X, float Y, float Z)[] seats = [(-2.35f, .6f, .1f), (2.55f, 1, -.4f), (2.1f, 2.4f, -.4f)];
        // Numbers go on from 10, so they don't clash with the squares. A seat's top is at y 0 of
        // its part, and its post goes down 4, whatever the height of the seat.
        foreach (var (i, (x, y, z)) in seats.Index()) toy.Part($"{i + 10}", "slate", P(x, y, z),
            Lathe(22, .015f, (0, -.12f), (.24f, -.12f), (.26f, -.04f), (.24f, 0), (0, 0)).Wood(Plank),
            Limb(P(0, -.1f, 0), P(0, -4, 0), .1f, .12f, 10).Wood(Walnut));
        return toy;
    }

    /// <summary>What the crab has chalked into a square, .7 wide.</summary>
    static Solid Mark(bool isCross) => isCross ? Limb(P(-.28f, -.34f, 0), P(.28f, .34f, 0), .06f, .06f, 8).Mirror().Paint("#ffd166")
        : Ringlet(.3f, .055f, 32, 8).Size(1, 1.15f, 1).Paint("#9fe3ff");

    // ---------------------------------------------------------------- 345: a jigsaw of what is behind it

    /// <summary>A piece of a jigsaw, placed by its middle. Its sides have a knob (1), a hole (-1) or nothing, from below and on to the left.</summary>
    static Solid Jig(float wide, float tall, int below, int right, int above, int left, string colour)
    {
        var line = new List<Vector2>();
        Vector2[] corners = [new(-wide / 2, -tall / 2), new(wide / 2, -tall / 2), new(wide / 2, tall / 2), new(-wide / 2, tall / 2)];
        int[] sides = [below, right, above, left];
        for (int i = 0; i < 4; i++)
        {
            // The corners go round anticlockwise from the lower left, so the outside is to the
            // right of the way. Below, way is (1, 0) and outward (0, -1). Multiplied by the side's
            // number, outward points into the piece for a hole.
            Vector2 a = corners[i], b = corners[(i + 1) % 4], way = Vector2.Normalize(b - a),
                outward = new Vector2(way.Y, -way.X) * sides[i];
            line.Add(a);
            // A straight side needs only its first corner, since the next side adds the other end.
            if (sides[i] == 0) continue;
            var m = (a + b) / 2;
            const float r = .1f;
            line.Add(m - way * .05f);
            for (int k = 0; k <= 6; k++)
            {
                // Seven points go from -150 to 150 degrees. At -150 the circle is .05 beside the
                // middle and .013 out, where the neck's first point leads, and at 0 it is .2 out,
                // the full reach of a knob. Sides must leave room for a hole of that depth.
                float angle = (-150 + 50 * k) * Angles.Degree;
                line.Add(m + outward * (.1f + r * Cos(angle)) + way * (r * Sin(angle)));
            }
            line.Add(m + way * .05f);
        }
        return Cut(line, .06f, .014f).Paint(colour);
    }

    const int Columns = 7, Rows = 4;
    const float Wide = .74f, Tall = .76f;
    /// <summary>
    /// Columns count from the left and rows from below, both from 0. The order here sets the names
    /// "1" to "6". Column 3 is left out, as the lighthouse stands there.
    /// </summary>
    static readonly (int Column, int Row)[] gaps = [(0, 2), (1, 1), (2, 3), (4, 1), (5, 3), (6, 2)];

    /// <summary>
    /// A jigsaw, 5.2 wide and 3 high, with a lighthouse that smiles. "1" to "6" stand in its gaps, "7" to "9" swim along its foot, and it is placed by its lower edge.
    /// </summary>
    static Toy HarbourJigsaw()
    {
        string[] colours = ["#9fcbd6", "#bfe0e2", "#d3e8ec", "#e5f0f2"];
        var s = new Solid();
        for (int row = 0; row < Rows; row++)
            for (int column = 0; column < Columns; column++)
            {
                // A gap is only a piece that isn't made. Its neighbours keep their knobs and
                // holes, so the opening has the shape of what is missing.
                if (gaps.Contains((column, row))) continue;
                // Two neighbours ask for the same pair of numbers and one of them negates the
                // answer, so each knob meets a hole. Column 2 in row 1 has Knob(2, 2) = 1 on its
                // right, and column 3 has -1 on its left. The outer edges get 0 and stay straight.
                int Knob(int a, int b) => (a + b) % 2 == 0 ? 1 : -1;
                string colour = row == 0 ? "#7fb4c6" : row == 1 && column is < 2 or > 4 ? "#bcd3b0" : colours[row];
                // Each piece is .02 smaller than its place, which leaves a fine seam. The half in
                // row + .5 is there because Jig is placed by its middle, while the jigsaw starts
                // at y 0.
                s.Add(Jig(Wide - .02f, Tall - .02f, row == 0 ? 0 : -Knob(column, row - 1), column == Columns - 1 ? 0
                    : Knob(column, row + 1), row == Rows - 1 ? 0 : Knob(column, row), column == 0 ? 0 : -Knob(column - 1, row + 1),
                    colour).Move((column - 3) * Wide, (row + .5f) * Tall, 0));
            }
        // the lighthouse over the third column, as flat as a picture
        for (int i = 0; i < 6; i++)
        {
            // Each band ends .028 narrower than it began, where the next one starts, so the
            // tower's sides run on evenly. The bands are .3 high at every .31, with a thin line
            // between. The tower stands at x 0, the middle of column 3.
            float w = .42f - i * .028f, y = .52f + i * .31f;
            s.Add(Cut([new(-w, y), new(w, y), new(w - .028f, y + .3f), new(-w + .028f, y + .3f)], .05f, .008f).Move(0, 0, .04f)
                .Paint(i % 2 == 0 ? "#d9827a" : Card));
        }
        s.Add(Box(.78f, .07f, .07f, .015f).Move(0, 2.41f, .05f).Paint(GamesCupboard.Shadow),
            Box(.44f, .26f, .05f, .015f).Move(0, 2.57f, .04f).Glow(Lamp),
            Cut([new(-.34f, 2.7f), new(.34f, 2.7f), new(0, 2.98f)], .06f, .012f).Move(0, 0, .045f).Paint(GamesCupboard.Shadow));
        s.Add(Egg(.8f, .2f, .03f, 24).Move(0, .52f, .03f).Paint("#a99f92"), Eyes(.17f, .12f).Move(0, 1.86f, .09f),
            Smile(.22f, .14f, .03f).Move(0, 1.52f, .1f), Egg(.07f, .045f, .02f, 12).Move(.27f, 1.56f, .075f).Mirror().Paint(Cheek));
        // a picture's houses, boat and cloud
        foreach (var (x, wall) in new[] { (-2.3f, "#e8c98e"), (-1.05f, "#d9a49a"), (2.2f, "#b7c79a") })
            s.Add(Box(.46f, .4f, .04f, .01f).Move(x, 1.06f, .04f).Paint(wall),
                Cut([new(-.3f, 1.26f), new(.3f, 1.26f), new(0, 1.48f)], .05f, .01f).Move(x, 0, .045f).Paint("#b5746a"),
                Box(.1f, .13f, .05f, .01f).Move(x, 1.06f, .045f).Paint(Cream));
        s.Add(Cut([new(-.5f, .42f), new(.5f, .42f), new(.34f, .2f), new(-.34f, .2f)], .05f, .012f).Move(1.6f, 0, .05f)
            .Paint(GamesCupboard.Blue), Cut([new(0, .48f), new(.34f, .5f), new(0, .72f)], .04f, .01f).Move(1.55f, 0, .05f).Paint(Card),
            Egg(.36f, .11f, .03f, 18).Move(-1.7f, 2.76f, .04f).Paint(Snow), Egg(.3f, .1f, .03f, 18).Move(.98f, 2.3f, .04f).Paint(Snow));
        // The frame's posts begin at 2.615 and the pieces end at 2.59, so the frame surrounds the
        // picture and covers none of it.
        s.Add(Box(5.5f, .12f, .5f, .03f).Move(0, -.06f, -.1f).Wood(Oak),
            Box(.13f, 3.14f, .16f, .03f).Move(2.68f, 1.5f, 0).Mirror().Wood(Oak), Box(5.5f, .13f, .16f, .03f).Move(0, 3.1f, 0).Wood(Oak),
            Limb(P(2.4f, -.1f, -.1f), P(2.5f, -4, -.1f), .1f, .12f, 10).Mirror().Wood(Walnut));
        var toy = new Toy().Part("jigsaw", "", P(0, 0, 0), s);
        // These places are .03 above the lower edge of each gap, not in its middle, so that
        // somebody can stand in it. For (0, 2) that is x -2.22 and y 1.55.
        foreach (var (i, (column, row)) in gaps.Index()) toy.Part($"{i + 1}", "jigsaw", P((column - 3) * Wide, row * Tall + .03f, -.02f));
        // The nearer wave is lower than the farther one, so both can be seen.
        toy.On("jigsaw", Waves(6.2f, -.42f, 1, Deep).Move(0, 0, .35f), Waves(6.2f, -.6f, 3, Sea).Move(0, 0, .75f));
        // The swimmers are at z .55, between the waves at .35 and .75, so the nearer wave hides
        // what is below its crests.
        for (int i = 0; i < 3; i++) toy.Part($"{i + 7}", "jigsaw", P(-1.8f + i * 1.8f, -.44f, .55f));
        return toy;
    }

    /// <summary>The last piece, which shows somebody before a jigsaw.</summary>
    static Toy LastPiece() => Jig(.5f, .5f, 1, -1, 1, -1, "#d3e8ec").Add(Box(.36f, .22f, .02f, .005f).Move(0, .1f, .035f).Paint("#9fcbd6"),
        Box(.05f, .2f, .03f, .005f).Move(0, .1f, .04f).Paint("#d9827a"), Egg(.07f, .1f, .02f, 14).Move(.02f, -.1f, .045f).Paint(Teal),
        Ball(.055f, 14).Size(1, 1, .4f).Move(.02f, .04f, .05f).Paint("#c9693a"),
        Box(.06f, .05f, .02f, .005f).Move(-.06f, -.12f, .06f).Paint(Cream));
    /// <summary>
    /// A short name for the same colour, which keeps the pale bands and the sail in step with the
    /// cards.
    /// </summary>
    const string Card = GamesCupboard.Card;
}
