/*
 * Builds the yard of a toy works by day or by night. Make gives Ground to one Site, which Yard,
 * Halls and Edges then fill: f.Put takes no height and follows the ground, while f.At is given
 * one. The night flag goes to Halls, where it changes panes and hill colours and adds the moon and
 * stars. Gears is a separate toy; its two centres lie about 1.29 apart, close to the sum of the
 * sizes, 1.30, so moving or resizing one wheel affects the fit.
 */
namespace Models;

/// <summary>The yard of the toy works: early in the morning, or at night, when only its windows are awake.</summary>
static class Works
{
    public static IEnumerable<Model> All =>
    [
        new("works", Kind.Scenery, () => Make(night: false)) { Look = Look.Works },
        new("works-night", Kind.Scenery, () => Make(night: true)) { Look = Look.Night },
        new("works-gears", Kind.Hanging, Gears),
    ];

    const string Wall = "#8fa3a8", Slate = "#5f7484", Stone = "#d9cdb8", Iron = "#6d8088";

    /// <summary>
    /// The height depends on z alone, which is why Yard can ask for Ground(0, z) at each x of its
    /// grid.
    /// </summary>
    static float Ground(float x, float z) => Site.Rise(z, 8, 22) * 2.1f;

    public static Toy Make(bool night)
    {
        var f = new Site(Ground);
        Yard(f);
        Halls(f, night);
        Edges(f);
        f.Counter("#8f6f55", "#5f8a86", "#e3d8c0");
        f.Solid.Add(PaintPot("#7fb0a6").Move(-.55f, 1.335f, -2.26f), PaintPot("#d8b27a").Move(-.38f, 1.335f, -2.36f));
        return f.Solid;
    }

    static void Yard(Site f)
    {
        float[] xs = [-26, -16, -11, -8, -6, -4, -2, 0, 2, 4, 6, 8, 11, 16, 26];
        float[] zs = [4, 0, .. Enumerable.Range(0, 24).Select(i => -2f - i * 1.4f), -42, -50, -62, -80];
        f.Solid.Add(Grid(xs.Length - 1, zs.Length - 1, (i, j) => (P(xs[i], Ground(0, zs[j]) - .02f, zs[j]), new(xs[i], zs[j]))).Smooth()
            .Felt("#a5a294", .4f));
        // slabs with grass between them, and a track to the gate
        var random = new Random(3);
        for (int i = 0; i < 15; i++)
        {
            float z = -3.4f - i * 1.42f;
            for (int k = -3; k <= 3; k++)
            {
                // The paving widens with distance. Row 0 has a limit of 3.4 * .27 + 1.4 = 2.32 and
                // keeps three slabs, row 2 has five, and from row 6 on there are seven. A skipped
                // slab draws no random number, so a new limit also changes later colours and the
                // places of the flowers.
                if (MathF.Abs(k * 1.42f) > -z * .27f + 1.4f) continue;
                string colour = random.Next(3) switch { 0 => "#939b98", 1 => "#9ca29b", _ => "#8b9494" };
                f.Put(k * 1.42f, z, () => Box(1.37f, .05f, 1.37f, .02f).Turn(0, f.Slope(z)).Felt(colour, .4f), up: -.015f);
            }
        }
        for (int i = 0; i < 34; i++)
        {
            float z = -2.8f - i * .66f, x = RailAt(z);
            f.Put(x, z, () => Box(1.15f, .05f, .16f, .015f).Turn(0, f.Slope(z)).Wood("#9a7454"), up: .03f);
            // Rail pieces are .68 long on a pitch of .66, so they overlap by .02 and look
            // continuous. Their undersides at .05 meet the sleepers, whose tops are at .055.
            f.Put(x, z, () => Box(.05f, .07f, .68f, .01f).Turn(0, f.Slope(z)).Move(.4f, 0, 0).Mirror().Metal("#9fb0b5"), up: .085f);
        }
        for (int i = 0; i < 14; i++) f.Put((random.NextSingle() - .5f) * 5, -5.6f - i * .9f, () =>
            Garden.Flower(i % 2 == 0 ? Cream : "#f0dca0"), i * 40);
    }

    /// <summary>
    /// Brings the track from x = -.85 at the first sleeper to about -.09 at the last, so that it
    /// heads for the gate of the hall at x = 0.
    /// </summary>
    static float RailAt(float z) => -.95f - z * .035f;

    static void Halls(Site f, bool night)
    {
        f.Put(0, -28.5f, () => Hall(9.2f, 3.6f, 4, Wall, night, gate: true));
        f.Put(-6.6f, -23.5f, () => Hall(4.6f, 3, 2, "#b9a58f", night, gate: false), 26);
        f.Put(6.9f, -24, () => Hall(4.6f, 3.2f, 2, "#a9b3a2", night, gate: false), -26);
        foreach (var (x, z, height, colour) in new[] { (-3.4f, -33f, 9.4f, "#c58a78"), (-1.6f, -34f, 7.6f, "#b9907f"),
            (4.4f, -34f, 8.4f, "#c58a78") })
            f.Put(x, z, () => Chimney(height, colour));
        f.At(0, 1, -54, () => Garden.Hill(90, 6, night ? "#4f6a78" : "#8fb39a", 3));
        f.At(0, 1, -68, () => Garden.Hill(90, 9.5f, night ? "#5a7390" : "#9fbdb8", 7));
        if (!night) return;
        f.At(-8.5f, 19, -95, () => Ball(1.6f, 20).Size(1, 1, .1f).Glow("#fff0cc"));
        f.Stars(50, -97, 62, 13, 49);
    }

    /// <summary>A hall with a roof like a saw, and a tall window under each of its teeth.</summary>
    public static Solid Hall(float width, float height, int teeth, string wall, bool night, bool gate)
    {
        const float rise = 1.15f;
        float w = width, h = height, tooth = w / teeth, slant = MathF.Sqrt(tooth * tooth + rise * rise);
        var line = new List<Vector2> { new(-w / 2, 0), new(w / 2, 0) };
        // The outline must run round once without crossing itself: along the floor, up the right
        // wall, then tooth by tooth to the left. Width 9.2, height 3.6 and four teeth give (4.6,
        // 3.6), (4.6, 4.75), (2.3, 3.6), (2.3, 4.75) and so on: a steep face, then a slope down to
        // the foot of the next.
        for (int i = 0; i < teeth; i++) line.AddRange([new(w / 2 - i * tooth, h), new(w / 2 - i * tooth, h + rise)]);
        line.Add(new(-w / 2, h));
        var s = Cut(line, 2.4f, .05f, .02f).Paint(wall, roughness: .6f).Add(Box(w + .1f, .4f, 2.5f, .04f).Move(0, .2f, 0).Paint(Slate),
            Box(w + .12f, .16f, 2.5f, .04f).Move(0, h - .05f, 0).Paint(Stone));
        for (int i = 0; i < teeth; i++)
        {
            float x = w / 2 - (i + .5f) * tooth;
            // This slab lies on the tooth's slope: a tooth of 2.3 gives a slant of about 2.57 and
            // an angle of about 26.6 degrees. Turn takes degrees, hence the division.
            s.Add(Box(slant + .1f, .12f, 2.6f, .03f).Turn(0, 0, MathF.Atan2(rise, tooth) / Angles.Degree)
                .Move(x, h + rise / 2 + .05f, 0).Felt(Slate));
            // The inner windows would run into the gate, so a hall with one keeps the outer two.
            // The indices 0 and 3 assume four teeth.
            if (!gate || i is 0 or 3) s.Add(Window(night).Move(x, h * .52f, 1.2f));
        }
        return gate ? s.Add(Gate().Move(0, 0, 1.2f), Sign().Move(0, h + .35f, 1.2f)) : s;
    }

    /// <summary>
    /// Depth keeps the layers apart: the frame's face is at z = .04, the pane's at .06 and the
    /// bars' at .08. The pane joins after Paint, so it keeps its own finish.
    /// </summary>
    static Solid Window(bool night)
    {
        var pane = Box(1, 1.7f, .06f, .02f).Move(0, 0, .03f);
        var bars = Box(.05f, 1.7f, .1f, .01f).Add(Box(1, .05f, .1f, .01f).Move(0, .2f, 0)).Move(0, 0, .03f);
        return Box(1.2f, 1.9f, .08f, .03f).Add(bars).Paint(Stone).Add(night ? pane.Glow("#ffcb73") : pane.Gloss("#8fb9c4", .1f));
    }

    static Solid Gate() => Box(2.9f, 2.6f, .1f, .03f).Move(0, 1.3f, 0).Paint(Stone)
        .Add(Warehouse.Shutter(2.5f, 2.3f, .1f, "#7f9ba0").Move(0, 0, .06f));

    static Solid Sign() => Cut([new(-2.2f, 0), new(2.2f, 0), new(2, .55f), new(0, 1.05f), new(-2, .55f)], .2f, .05f, .1f).Felt("#5f7f86")
        .Add(Star(.2f, .08f).Move(1.5f, .27f, .14f).Mirror().Paint("#d8b27a"));

    public static Solid Chimney(float height, string colour)
    {
        var s = new Solid();
        // Each ring begins at the radius and height where the last one ended, narrowing from .62
        // to .38. The loop count and the divisor must both be 6, or the shaft no longer ends at
        // height.
        for (int i = 0; i < 6; i++)
        {
            float from = i / 6f, to = (i + 1) / 6f;
            s.Add(Lathe(16, 0, (.62f - .24f * from, from * height), (.62f - .24f * to, to * height)).Felt(i % 2 == 0 ? colour : Stone));
        }
        return s.Add(Lathe(16, .03f, (.3f, height - .1f), (.5f, height - .1f), (.5f, height + .12f), (.3f, height + .12f)).Paint(Slate));
    }

    static void Edges(Site f)
    {
        f.Put(-2.75f, -12.6f, () => Pile(1), 20);
        f.Put(3.1f, -13.8f, () => Pile(2), -24);
        f.Put(-3.5f, -17.4f, () => Pile(3), 12);
        f.Put(2.75f, -20.6f, () => Wagon("#7fa39f"), -10);
        foreach (var (x, z) in new[] { (-2.7f, -9.4f), (2.75f, -11.4f), (-2.9f, -20.6f), (3.3f, -24.4f) })
            f.Put(x, z, () => Town.StreetLamp(2.9f, "#4d6470"));
        f.Put(0, -21.6f, () => Limb(P(3.7f, 0, .5f), P(3.5f, 5.2f, 0), .09f, .07f, 8)
            .Add(Limb(P(3.7f, 0, -.5f), P(3.5f, 5.2f, 0), .09f, .07f, 8)).Mirror()
            .Add(Box(7.6f, .24f, .2f, .03f).Move(0, 5.25f, 0), Box(7.6f, .06f, .36f, .02f).Move(0, 5.4f, 0)).Paint("#d8b98a")
            .Add(Box(.6f, .34f, .4f, .05f).Move(-1.9f, 5.05f, 0).Paint(Iron)));
        string[] coats = ["#7f9fae", "#d3b48f", "#9fae8f", "#b59aa5"];
        f.Put(-2.5f, -22.9f, () => Life.Onlookers(4, 1, coats), 14);
        f.Put(2.3f, -24.8f, () => Life.Onlookers(3, 2, coats), -10);
        f.Put(3.5f, -16.6f, () => Life.Onlookers(3, 4, coats), -26);
    }

    /// <summary>Building blocks and parcels that wait for their train.</summary>
    public static Solid Pile(int seed)
    {
        // The seed sets both the turns and the colours. It must not be negative, since (i + seed)
        // % 5 could then be a negative index.
        var random = new Random(seed);
        string[] colours = ["#8fb0a8", "#d9bd92", "#b3a3bf", "#a9bf9f", "#d3a898"];
        Solid Block(float size, int i) => Box(size, size, size, .03f).Paint(colours[(i + seed) % 5])
            .Add(Box(size * .74f, size * .74f, size + .02f, .02f).Paint(Cream), Star(size * .25f, .03f).Move(0, 0, size / 2 + .015f)
                .Paint(colours[(i + seed) % 5]));
        // The third block's underside is at .98 - .27 = .71, so it rests on the first, whose top
        // is at .72.
        return Block(.72f, 0).Turn(random.Next(-12, 12)).Move(-.42f, .36f, 0)
            .Add(Block(.62f, 1).Turn(random.Next(-20, 20)).Move(.38f, .31f, .1f),
            Block(.54f, 2).Turn(random.Next(-30, 30)).Move(-.12f, .98f, 0));
    }

    public static Solid Wagon(string colour)
    {
        var side = Box(.06f, .5f, 2, .02f).Move(.52f, .7f, 0).Mirror();
        var end = Box(1.1f, .5f, .06f, .02f).Move(0, .7f, .97f);
        // This already holds a mirrored pair, so one copy moved back by 1.2 makes four wheels.
        var wheel = Disc(.2f, .08f, .02f, 16).Turn(90).Move(.45f, .2f, .6f).Mirror();
        return Box(1.1f, .12f, 2, .03f).Move(0, .42f, 0).Wood("#9a7454").Add(
            side.Add(end, end.Copy().Move(0, 0, -1.94f)).Paint(colour),
            wheel.Add(wheel.Copy().Move(0, 0, -1.2f)).Metal(Iron),
            Box(.5f, .5f, .5f, .03f).Turn(14).Move(-.15f, .74f, .5f).Paint("#d9bd92"));
    }

    static Solid PaintPot(string colour) => Lathe(18, .004f, (0, 0), (.07f, 0), (.07f, .13f), (.062f, .13f), (.06f, .11f)).Metal("#b9c4c6")
        .Add(Lid(.063f, .008f, 18).Move(0, .115f, 0).Gloss(colour, .1f), Band(.066f, .073f, .03f, .095f).Paint(colour));

    /// <summary>The wheels that drive it all, on the front of the great hall.</summary>
    public static Toy Gears() => new Toy()
        .Part("large", "", P(-.45f, 0, 0), Fittings.Gear(.78f, "#b9a37f", Steel))
        .Part("small", "", P(.82f, -.2f, 0), Fittings.Gear(.52f, "#7f9a9f", Steel));
}
