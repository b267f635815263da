/*
 * Assembles a snowy village around a frozen pond, with mountains, moon and stars behind it, and
 * supplies its snow wall, sledge and snowman as models of their own. Make opens a Site on the
 * Ground function here, lays the terrain, pond and path, and then lets Mountains, Homes, Edges and
 * Stages add to the same Solid. Ground is the one source of heights: the snow mesh samples it, the
 * path is bent onto it, and Put stands things on it. The pond, the skate tracks and what lies on
 * the counter have fixed heights instead, so they rely on Ground being flat near the player.
 */
namespace Models;

/// <summary>The blue hour in a village under snow: last rose light on the slopes, warm windows.</summary>
static class Village
{
    public static IEnumerable<Model> All =>
    [
        new("village", Kind.Scenery, Make) { Look = Look.Snow },
        new("snow-wall", Kind.Thing, () => Wall(1.9f, 1)),
        new("sledge", Kind.Thing, () => Sledge()),
        new("snowman", Kind.Thing, () => Snowman()),
    ];

    /// <summary>
    /// Sum of three parts: a climb to 3.4 between z = -11.8 and -33.8, ripples of .10 that fade in
    /// from z = -11 to -17, and side banks of .35 that grow from 2.4 to 4.4 off the middle. Before
    /// z = -11 and within 2.4 of the middle all are 0, which keeps the pond level.
    /// </summary>
    static float Ground(float x, float z) =>
        Site.Rise(z, 11.8f, 22) * 3.4f + .10f * MathF.Sin(x * .9f + z * .6f) * Math.Clamp((-z - 11) / 6, 0, 1)
        + .35f * Math.Clamp((MathF.Abs(x) - 2.4f) / 2, 0, 1) * Math.Clamp((-z - 3) / 4, 0, 1);

    public static Toy Make()
    {
        var f = new Site(Ground);
        // The same pond shape is used twice: a snow rim .16 wider with its top at .06, and the ice
        // with its top at .075. The lift of .025 keeps the ice above the rim's slab, which also
        // fills the middle.
        f.Solid.Add(Slope(), Way(), Pond(.16f, .12f).Felt(Snow), Pond(0, .1f).Move(0, .025f, 0).Gloss("#8fc3dc", .1f),
            Tracks());
        Mountains(f);
        Homes(f);
        Edges(f);
        Stages(f);
        f.Counter("#5d4a58", "#3d6a8f", "#dde7f4");
        // The lantern's base is at 1.335, the top face of the counter; a change of the counter's
        // height has to be followed here.
        f.Solid.Add(SnowOnRail(), Lantern().Move(-.53f, 1.335f, -2.28f));
        return f.Solid;
    }

    static Solid Slope()
    {
        float[] xs = [-26, -16, -11, -8, .. Enumerable.Range(0, 13).Select(i => -6f + i), 8, 11, 16, 26];
        // The steps grow with distance, from about .66 to 1.38, and reach z = -33.7, where the
        // climb is all but over. Few rows are needed beyond.
        float[] zs = [4, 0, .. Enumerable.Range(0, 32).Select(i => -2f - i * (.65f + i * .012f)), -42, -50, -62, -80];
        return Grid(xs.Length - 1, zs.Length - 1, (i, j) => (P(xs[i], Ground(xs[i], zs[j]), zs[j]), new(xs[i], zs[j]))).Smooth()
            .Felt("#dde7f4");
    }

    static Solid Pond(float rim, float thickness) => Cut(Enumerable.Range(0, 36).Select(i =>
    {
        // The waves use whole multiples of a, so the outline closes without a jump at a full turn.
        // It is drawn upright with y as the distance ahead; Turn lays it down, and y = 10 becomes
        // z = -10.
        float a = i * MathF.Tau / 36;
        return new Vector2(-.25f + (2.05f + rim + .2f * MathF.Sin(a * 3)) * MathF.Cos(a), 10 + (1.75f + rim + .15f * MathF.Sin(a * 2 + 1))
            * MathF.Sin(a));
    }), thickness, .03f).Turn(0, -90);

    /// <summary>A trodden way leads the eye from the pond to the church.</summary>
    static Solid Way()
    {
        // The middle line winds from 12.2 to 32.2 ahead, ending at x = -.87, near the church at
        // -1.2.
        var middle = Enumerable.Range(0, 31).Select(i => i / 30f)
            .Select(t => new Vector2(1.1f - 1.5f * t + .75f * MathF.Sin(t * 5.6f), 12.2f + t * 20)).ToArray();
        var half = new Vector2(.42f, 0);
        // Right edge forwards, then left edge backwards, makes one closed outline. Refine has to
        // come before Bend, because bending only moves points that exist, and the large flat
        // triangles would cut through the hills. The slab is .1 thick and lowered by .028, so its
        // top shows .022 above the snow.
        return Cut([.. middle.Select(p => p + half), .. middle.Reverse().Select(p => p - half)], .1f, .03f, .1f).Turn(0, -90)
            .Refine(p => p.Z > -12 ? 1.2f : .8f).Bend(p => P(p.X, p.Y + Ground(p.X, p.Z) - .028f, p.Z)).Felt("#b3c2e2");
    }

    /// <summary>What skates have drawn on the ice.</summary>
    static Solid Tracks()
    {
        var s = new Solid();
        // Each entry is a centre, a radius, a start angle and the angle travelled, in radians: 4.6
        // is about 264 degrees. The lines lie at .072, half sunk into the ice at .075, and are
        // flattened in depth to .7.
        foreach (var (x, z, radius, from, way) in new[] { (-.9f, -9.8f, .8f, 0f, 4.6f), (.5f, -10.3f, .65f, 2f, 5f),
            (-.2f, -8.9f, 1.3f, .5f, 2.1f), (-.3f, -11.6f, 1.5f, 3.6f, 2f) })
            s.Add(Tube(.012f, .012f, 4, .1f, [.. Enumerable.Range(0, 17).Select(i => from + way * i / 16)
                .Select(a => P(x + radius * MathF.Sin(a) * 1.2f, .072f, z + radius * MathF.Cos(a) * .7f))]));
        return s.Felt("#dcebf7");
    }

    static void Mountains(Site f)
    {
        (float X, float Z, float Radius, float Height, int Seed)[] peaks =
        [
            (-12, -66, 13, 17.5f, 1), (12.5f, -68, 13, 15.5f, 2), (3, -80, 14, 11.5f, 3), (-3, -84, 15, 13, 4), (-27, -72, 15, 17, 5),
            (27, -74, 15, 19, 6), (-19, -56, 9, 8, 7), (20, -56, 9, 7.5f, 8),
        ];
        // The foot is sunk by 1 and the height raised by 1, so the summit stays at the listed
        // height while the uneven foot is hidden.
        foreach (var p in peaks) f.At(p.X, -1, p.Z, () => Peak(p.Radius, p.Height + 1, p.Seed));
        f.At(4.2f, 16.4f, -95, Moon);
        f.Stars(40, -97, 60, 15, 49);
    }

    static void Homes(Site f)
    {
        f.Put(-1.2f, -33, Church, 4, -.2f, .80f);
        (float X, float Z, float Yaw, string Colour)[] homes =
            [(4.1f, -20.5f, -22, "#a9605c"), (-4.7f, -19.5f, 24, "#5f87a8"), (3.4f, -27.5f, -10, "#d9a55a"),
                (-5.6f, -27.5f, 16, "#a9705f"), (7.2f, -28, -18, "#6f9a8f"), (-8.6f, -34, 14, "#8a86ad"), (8.8f, -37, -14, "#c98f6a")];
        // Put samples the ground at a single point, so the house is sunk by .1 to keep its corners
        // from hanging free where the snow falls away. The yaws turn houses on both sides towards
        // the middle.
        foreach (var h in homes) f.Put(h.X, h.Z, () => Town.House(h.Colour, Snow, 2.3f, 1.9f, lit: true, snow: true), h.Yaw, -.1f);
        foreach (var (x, z) in new[] { (-2.45f, -7.4f), (2.35f, -13.6f), (-1.95f, -17.6f), (1.6f, -21f) })
            f.Put(x, z, () => Town.StreetLamp(2.1f, "#2f4468", snow: true));
        f.Solid.Add(Fair.Lights(P(-4, 3.7f, -14.6f), P(3.75f, 3.9f, -11.4f), 13, .42f));
    }

    /// <summary>Trees, fences and people frame the snow, which stays free.</summary>
    static void Edges(Site f)
    {
        (float X, float Z, float Height)[] pines =
        [
            (3.85f, -11.4f, 3.5f), (-4.1f, -14.6f, 3.8f), (5.3f, -15.5f, 3.4f), (-2.6f, -24.5f, 2.6f), (1.3f, -25, 2.4f), (6, -23, 3),
            (-7.6f, -23, 3.4f), (-8.2f, -31, 3.6f), (5.6f, -33, 3.2f), (9.8f, -32, 3.6f), (2.2f, -35, 2.8f), (-4.6f, -36, 3),
                (-3.4f, -38, 2.4f),
            (3.9f, -39, 3), (-6.9f, -40, 3.4f), (6.9f, -42, 3.4f), (-3.6f, -17.2f, 1.5f), (4.5f, -17.8f, 1.7f),
        ];
        foreach (var p in pines) f.Put(p.X, p.Z, () => Pine(p.Height), p.X * 50);
        f.Put(-3.05f, -13, () => Fence(2.2f), 34);
        f.Put(3.2f, -15.2f, () => Fence(2f), -28);
        string[] coats = ["#7c8fb8", "#c7b3c9", "#6f9aa3", "#d8c3a5"];
        f.Put(-2.75f, -20.6f, () => Life.Onlookers(3, 1, coats, winter: true), 20);
        f.Put(-.4f, -29.4f, () => Life.Onlookers(4, 3, coats, winter: true), 4);
    }

    /// <summary>Walls of snow blocks, and a sledge that waits.</summary>
    static void Stages(Site f)
    {
        f.Put(-1.75f, -12.3f, () => Wall(1.9f, 1), 6);
        f.Put(1.1f, -13.2f, () => Wall(1.9f, 4), -5);
        f.Put(2.5f, -11.3f, Sledge, -20);
    }

    static Solid Pine(float height)
    {
        float h = height;
        var s = Limb(P(0, 0, 0), P(0, h * .4f, 0), h * .05f, h * .04f, 8).Wood(Walnut);
        for (int i = 0; i < 3; i++)
        {
            // Everything scales with h. Tiers start .24 h apart but are .36 h high, so each
            // overlaps the next; their radii shrink from .30 h to .15 h. The topmost snow ends at
            // 1.08 h, a little above the given height.
            float y = h * (.2f + i * .24f), r = h * (.30f - i * .075f);
            s.Add(Lathe(16, h * .03f, (0, y), (r, y), (r * .2f, y + h * .34f), (0, y + h * .36f)).Felt("#3f7f7c"),
                Lathe(16, h * .02f, (r * .78f, y + h * .055f), (r * .82f, y + h * .075f), (r * .16f, y + h * .38f), (0, y + h * .40f))
                    .Felt(Snow));
        }
        return s;
    }

    /// <summary>A wall of snow blocks: what hides behind it appears above it.</summary>
    public static Solid Wall(float width, int seed)
    {
        var random = new Random(seed);
        var s = new Solid();
        // Only whole blocks fit: 1.9 / .45 gives 4, so the wall is really 1.8 wide. A width below
        // .45 gives none.
        int n = (int)(width / .45f);
        for (int row = 0; row < 2; row++)
        {
            // The upper row has one block less and is centred again, which shifts it by half a
            // block: four at -.675 to .675, then three at -.45 to .45. Next excludes its upper
            // bound, so the turn is -4 to 4 degrees.
            for (int i = 0; i < n - row; i++)
                s.Add(Box(.45f, .3f, .34f, .1f).Turn(random.Next(-4, 5)).Move((i - (n - 1 - row) / 2f) * .45f, .14f + row * .28f, 0)
                    .Felt(row == 0 ? "#dde8f5" : Snow));
        }
        return s;
    }

    static Solid Church()
    {
        // Middle of the tower, which spans -2.85 to -1.35 and so bites .25 into the house, whose
        // wall is at -1.6. The spire is a lathe of four sides; turned by 45 degrees, its edges run
        // parallel to the tower.
        const float x = -2.1f;
        return Town.House("#f3e2c4", Snow, 3.2f, 2.8f, lit: true, snow: true).Add(
            Box(1.5f, 6.2f, 1.5f, .06f).Move(x, 3.1f, .1f).Paint("#f3e2c4"),
            Lathe(4, .02f, (0, 6.2f), (1.25f, 6.2f), (.05f, 8.9f), (0, 8.9f)).Turn(45).Move(x, 0, .1f).Paint("#4b7f9a"),
            Lathe(4, .02f, (.85f, 7), (.9f, 7.05f), (.05f, 9), (0, 9)).Turn(45).Move(x, 0, .1f).Felt(Snow),
            Disc(.52f, .1f, .03f, 24).Move(x, 5.1f, .88f).Glow("#ffe6ad"),
            Box(.07f, .4f, .05f, .01f).Move(x, 5.28f, .95f).Add(Box(.3f, .07f, .05f, .01f).Move(x + .13f, 5.1f, .95f)).Paint(Ink),
            Box(.5f, .9f, .1f, .03f).Move(x, 3.5f, .86f).Glow("#ffcf70"),
            Ball(.13f, 8).Move(x, 9, .1f).Metal(Sun));
    }

    /// <summary>A mountain folded from paper: ridges of rock, and snow that reaches down between them.</summary>
    static Solid Peak(float radius, float height, int seed)
    {
        // Must stay even: even columns are ridges and odd ones hollows, and an odd count would set
        // two ridges side by side where the ring closes.
        const int around = 14;
        var random = new Random(seed);
        float[] reach = [.. Enumerable.Range(0, around).Select(i => (i % 2 == 0 ? 1.12f : .74f) + .24f * random.NextSingle())];
        // Height at which the snow begins, as a share of the whole: .62 or more on ridges, but .38
        // or more in hollows, where it therefore reaches lower. It is drawn after reach from the
        // same random sequence, so swapping the two would change the mountains.
        float[] rim = [.. Enumerable.Range(0, around).Select(i => (i % 2 == 0 ? .62f : .38f) + .12f * random.NextSingle())];
        Vector3 At(int i, float up, float more)
        {
            // The modulo makes column 14 equal to column 0, which closes the ring. The radius
            // shrinks to 0 at the summit, and the sine makes the flank bulge and narrow on the
            // way.
            float a = i % around * MathF.Tau / around,
                r = radius * reach[i % around] * (1 - up) * (1 + .22f * MathF.Sin(up * 9 + seed)) + more;
            return P(r * MathF.Sin(a), up * height, r * MathF.Cos(a));
        }
        var rock = Grid(around, 4, (i, j) => (At(i, j / 4f, 0), new(i, j * 3))).Smooth(10).Felt("#6673a8");
        // Snow follows the rock's own shape, pushed out by .14 at its lower edge and by nothing at
        // the summit; without that and the lift of .1 the two surfaces would coincide.
        var snow = Grid(around, 4, (i, j) => (At(i, float.Lerp(rim[i % around], 1, j / 4f), .14f * (4 - j) / 4f), new(i, j * 3)))
            .Smooth(10).Felt("#e9e6f4");
        return rock.Add(snow.Move(0, .1f, 0));
    }

    /// <summary>
    /// The outer arc runs from about -90 to 90 degrees and the inner one back, squeezed to .55 in
    /// x. The inner arc leaves out both end angles, since the tips are already there.
    /// </summary>
    public static Solid Moon() => Cut([.. Enumerable.Range(0, 21).Select(i => (i - 10) * .157f)
        .Select(a => new Vector2(MathF.Cos(a), MathF.Sin(a))),
        .. Enumerable.Range(1, 19).Select(i => (10 - i) * .157f).Select(a => new Vector2(.55f * MathF.Cos(a), MathF.Sin(a)))], .05f, 0)
        .Turn(0, 0, 28).Size(1.5f).Glow("#fff1cf");

    static Solid Fence(float width)
    {
        var s = Box(width, .09f, .05f, .02f).Move(0, .42f, 0).Wood("#86705f").Add(Box(width, .05f, .09f, .02f).Move(0, .48f, 0).Felt(Snow));
        // Counts the gaps, so there is one post more: 2.2 gives 3 gaps and 4 posts, spread over
        // the full width. The width must be at least .7, as 0 gaps would make the position 0 / 0.
        int posts = (int)(width / .7f);
        for (int i = 0; i <= posts; i++)
            s.Add(Box(.12f, .62f, .12f, .02f).Move((i / (float)posts - .5f) * width, .28f, 0).Wood("#86705f")
                .Add(Ball(.1f, 8).Size(1, .6f, 1).Move((i / (float)posts - .5f) * width, .6f, 0).Felt(Snow)));
        return s;
    }

    static Solid SnowOnRail()
    {
        var random = new Random(3);
        // A tube of 33 rings from x = -1.6 to 1.6, centred just above the rail's top at 1.35. Its
        // half height varies between about .03 and .08, so the snow looks uneven, and its lower
        // half disappears in the rail.
        return Skin([.. Enumerable.Range(0, 33).Select(i => new Ring(P(-1.6f + i * .1f, 1.355f, -2.46f), Vector3.UnitZ, Vector3.UnitY,
            .07f + .03f * random.NextSingle(), .05f + .022f * MathF.Sin(i * 1.1f) + .012f * random.NextSingle()))], 12).Felt(Snow, 1.1f);
    }

    /// <summary>
    /// The four bars stand at .06, outside the glass at .052, so they show against the glow.
    /// </summary>
    static Solid Lantern() => Lathe(8, .006f, (0, 0), (.075f, 0), (.07f, .02f), (0, .02f)).Metal("#39496d").Add(
        Lathe(8, .004f, (0, .02f), (.052f, .02f), (.052f, .15f), (0, .15f)).Glow("#ffcf78"),
        Limb(P(.06f, .02f, 0), P(.06f, .15f, 0), .006f, .006f, 6).Metal("#39496d").Repeat(4, (s, i) => s.Turn(i * 90)),
        Lathe(8, .006f, (0, .15f), (.078f, .15f), (.02f, .2f), (0, .205f)).Metal("#39496d"),
        Ringlet(.03f, .006f, 14, 6).Move(0, .235f, 0).Metal(Brass));

    /// <summary>
    /// The runners curl up at +Z, which makes that end the front, and their lowest point just
    /// touches y = 0.
    /// </summary>
    public static Solid Sledge() => Box(.62f, .05f, .95f, .02f).Move(0, .26f, 0).Paint("#4f7f95").Add(
        Tube(.03f, .03f, 6, 1, P(.24f, .04f, -.5f), P(.24f, .03f, .42f), P(.24f, .12f, .58f), P(.24f, .28f, .56f)).Wood(Oak).Mirror(),
        Box(.04f, .2f, .04f, .01f).Move(.24f, .14f, -.3f).Add(Box(.04f, .2f, .04f, .01f).Move(.24f, .14f, .3f)).Wood(Oak).Mirror());

    /// <summary>
    /// The lower ball has radius .3 but its centre at .26, so it sinks .04 into the snow and rests
    /// on a broad foot. The hat begins at .80, below the head's top at .86, so it sits on the head
    /// without a gap.
    /// </summary>
    public static Solid Snowman() => Ball(.3f, 20).Move(0, .26f, 0).Add(Ball(.2f, 20).Move(0, .66f, 0)).Felt("#fbfdff").Add(
        Limb(P(0, .67f, .18f), P(0, .65f, .38f), .035f, .01f, 8).Paint("#f08a2c"),
        Lathe(20, .01f, (0, .80f), (.2f, .80f), (.2f, .83f), (.12f, .84f), (.12f, 1), (0, 1)).Paint(Ink),
        Ball(.028f, 8).Move(.07f, .72f, .18f).Paint(Ink).Mirror(),
        Ringlet(.17f, .045f, 20).Turn(0, 90).Move(0, .5f, 0).Felt(Red));
}
