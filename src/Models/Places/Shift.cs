using static System.MathF;
using static Models.Curves;

namespace Models;

/// <summary>
/// The assembly hall during the night shift, shorter than by day. Those who still work there come through two doors between the benches;
/// the roller gate at the end is the way on. Gates, doors and the fence are models of their own, since they move.
/// </summary>
static class Shift
{
    public static IEnumerable<Model> All =>
    [
        new("shift-dusk", Kind.Scenery, Dusk) { Look = Look.ShiftDusk },
        new("shift-night", Kind.Scenery, Night) { Look = Look.ShiftNight },
        new("shift-late", Kind.Scenery, Late) { Look = Look.ShiftNight },
        new("shift-morning", Kind.Hanging, Morning),
        new("shift-gate", Kind.Thing, Gate),
        new("shift-door", Kind.Thing, Door),
        new("shift-fence", Kind.Thing, Fence),
    ];

    /// <summary>Where doors and gate stand, in metres. The doors are turned towards the player.</summary>
    public const float GateZ = -18.6f, DoorX = 3.05f, DoorZ = -13.4f, DoorYaw = 34;

    const float GateWide = 3.7f, GateHigh = 3.75f;
    const int Slats = 15;

    /// <summary>One hall, three hours: the colour of the sky in its panes, above and over the roofs, how high the moon stands, the light of lamps on
    /// the floor, the floor, the room behind the gate, and the paint that drips from the toys on the line.</summary>
    sealed record Hour(string Sky, string Low, float Moon, string Pool, string Floor, string Behind, string[] Paints);

    static readonly Hour
        atDusk = new("#5b4a8c", "#ff9a52", -1, "#f0c078", "#9a8c84", "#3a3f63", [Oak, Oak, "#d8b05a"]),
        atNight = new("#23346e", "#6f62a8", .5f, "#e0b070", "#8a8688", "#26315a", ["#d8b05a", "#c9806a", "#7fb0a8"]),
        late = new("#0e1838", "#223a70", 1.15f, "#d8a060", "#7d7c86", "#182244", ["#c9806a", "#7fb0a8", "#a48ab8"]);

    public static Toy Dusk() => Make(atDusk);
    public static Toy Night() => Make(atNight);
    public static Toy Late() => Make(late);

    static Toy Make(Hour hour)
    {
        var f = new Site();
        f.Solid.Add(Grid(12, 20, (i, j) => (P(-6 + i, 0, 2 - j * 1.4f), new(i, j * 1.4f))).Smooth().Gloss(hour.Floor, .8f));
        foreach (int side in new[] { -1, 1 })
        {
            for (int i = 0; i < 11; i++) f.At(side * 1.75f, .006f, -4 - i * 1.3f, () => Box(.10f, .012f, 1, .004f).Felt("#e3b84e"));
            for (int i = 0; i < 7; i++)
            {
                float z = -1.5f - i * Assembly.Bay;
                string paint = i % 2 == 0 ? Assembly.Wall : "#9b9f92";
                f.At(side * Assembly.Half, 0, z, () => Assembly.Pane(paint, hour.Sky));
                f.At(side * 4.1f, Assembly.High + .3f, z, () => Box(1.5f, .1f, Assembly.Bay - .04f, .02f).Turn(0, 0, -side * 28)
                    .Paint("#7b8a85"));
            }
            for (int i = 0; i < 4; i++) f.At(side * 2.2f, 4.05f, -6.4f - i * 3.6f, () => Warehouse.HangingLamp(1.35f, Assembly.Moss));
            f.At(side * 3.35f, 0, -9.6f, () => Assembly.Bench(side + 3));
            f.At(side * DoorX, 0, DoorZ, () => Porch(hour), -side * DoorYaw);
        }
        for (int i = 0; i < 8; i++) f.At(i % 2 * 4.4f - 2.2f, .004f, -6.4f - i / 2 * 3.6f, () => Pool(hour));
        for (int i = 0; i < 6; i++) f.At(0, 0, -3 - i * Assembly.Bay, Assembly.Girder);
        Line(f, hour);
        End(f, hour);
        return f.Solid;
    }

    /// <summary>Ducks on hooks under the roof, as the last shift has left them: some are painted, some only half.</summary>
    static void Line(Site f, Hour hour)
    {
        foreach (int side in new[] { -1, 1 })
        {
            f.At(side * 1.36f, 5.02f, -11, () => Box(.1f, .13f, 15, .03f).Paint("#c9a86c"));
            for (int i = 0; i < 4; i++)
            {
                string paint = hour.Paints[(i + side + 3) % 3];
                f.At(side * 1.36f, 4.02f + .1f * (i % 2), -7.2f - i * 2.9f,
                    () => Limb(P(.02f, .62f, 0), P(.02f, 1, 0), .012f, .012f, 5).Metal(Steel).Add(
                    Ringlet(.06f, .014f, 12, 6).Move(.02f, .6f, 0).Metal(Brass), Duck(paint)), side * 24, 1.2f);
            }
        }
    }

    /// <summary>The dark booth behind a side door, which somebody can step out of.</summary>
    static Solid Porch(Hour hour) => Box(1.6f, 2.5f, .06f, .02f).Move(0, 1.25f, -1.15f).Add(Box(.06f, 2.5f, 1.1f, .02f)
        .Move(.72f, 1.25f, -.62f).Mirror()).Paint(hour.Behind)
        .Add(Box(.1f, 2.62f, 1.2f, .03f).Move(.82f, 1.31f, -.66f).Mirror().Paint(Assembly.Moss), Box(1.9f, .14f, 1.34f, .04f)
            .Move(0, 2.66f, -.62f).Paint(Assembly.Steel));

    /// <summary>What a lamp paints on the floor.</summary>
    static Solid Pool(Hour hour)
    {
        const float radius = 1.7f;
        Vector3 rim = Tone(hour.Floor), middle = Tone(hour.Pool);
        return Grid(28, 6, (i, j) => (P(radius * (1 - j / 6f) * Sin(i % 28 * Tau / 28), 0, radius * (1 - j / 6f) * Cos(i % 28 * Tau / 28)),
            new(i, j))).Smooth().Gloss(hour.Floor, .8f)
            .Each((ref q) => q.Colour = Vector3.Lerp(rim, middle, Soft(0, 1, 1 - MathF.Sqrt(q.At.X * q.At.X + q.At.Z * q.At.Z) / radius)));
    }

    static Vector3 Tone(string colour) => Color.Parse(colour) is var c ? new(c.R, c.G, c.B) : default;

    /// <summary>The wall with the gate's opening, half a rose of panes above it, and what can be seen of the next room.</summary>
    static void End(Site f, Hour hour)
    {
        const float radius = 1.85f, sill = 4.3f, w = GateWide / 2 + .12f;
        f.At(0, 0, GateZ, () =>
        {
            var s = Cut([new(-6, 0), new(-w, 0), new(-w, GateHigh + .2f), new(w, GateHigh + .2f), new(w, 0), new(6, 0),
                new(6, Assembly.High), new(3.4f, Assembly.High + 1.2f),
                new(-3.4f, Assembly.High + 1.2f), new(-6, Assembly.High)], .2f, .04f).Move(0, 0, -.2f).Felt(Assembly.Wall).Add(
                Cut([.. Enumerable.Range(0, 21).Select(i => i * PI / 20).Select(a => new Vector2(radius * Cos(a), sill + radius * Sin(a)))],
                    .1f, .02f).Move(0, 0, -.06f).Refine(.3f).Glow(hour.Sky).Each((ref q) =>
                    q.Colour = Vector3.Lerp(Tone(hour.Low), Tone(hour.Sky), Soft(0, 1.25f, q.At.Y - sill))),
                Roofs(radius).Move(0, sill, .005f).Paint("#1c2344"),
                Box(radius * 2.14f, .14f, .34f, .04f).Move(0, sill - .04f, 0).Paint(Assembly.Steel));
            for (int i = 0; i <= 6; i++)
            {
                float a = i * PI / 6;
                s.Add(Limb(P(.5f * Cos(a), sill + .5f * Sin(a), .02f), P(radius * Cos(a), sill + radius * Sin(a), .02f), .04f, .04f, 6)
                    .Paint(Assembly.Steel));
            }
            foreach (float r in new[] { .5f, 1.2f, radius })
                s.Add(Tube(.05f, .05f, 6, .2f, [.. Enumerable.Range(0, 15).Select(i => i * PI / 14)
                    .Select(a => P(r * Cos(a), sill + r * Sin(a), .02f))]).Paint(Assembly.Steel));
            if (hour.Moon > 0)
            {
                s.Add(Disc(.26f, .02f, .005f, 28).Move(-.62f + hour.Moon * .5f, sill + hour.Moon, .01f).Glow("#fff3c8"));
                foreach (var (x, y) in new[] { (-1.2f, .8f), (-.9f, 1.25f), (.55f, .62f), (.95f, 1.1f), (1.3f, .75f),
                    (.35f, 1.6f), (-.3f, 1.5f) })
                    s.Add(Ball(.025f, 6).Move(x, sill + y, .01f).Glow("#dfe4ff"));
            }
            return s;
        });
        f.At(0, 0, GateZ - 4.2f, () => Box(9, 5, .1f, .02f).Move(0, 2.5f, 0).Paint(hour.Behind).Add(
            Box(.1f, 4.4f, 3.6f, .02f).Move(2.5f, 2.2f, 1.95f).Mirror().Paint(hour.Behind), Box(5.2f, .1f, 3.6f, .02f).Move(0, 4.2f, 1.95f)
                .Paint(hour.Behind)));
        for (int i = 0; i < 7; i++) f.At((i - 3) * .62f, 3.1f - .12f * Abs(i - 3), GateZ - 4, () => Ball(.07f, 8).Glow("#ffd98a"));
    }

    /// <summary>It has its first coat; beak and eyes come tomorrow.</summary>
    static Solid Duck(string paint) => Detail.Far(.45f, Creatures.Duck).Posed().Each((ref q) => q.Colour = q.Tint > 0 ? Tone(paint)
        : q.Colour);

    /// <summary>The fair outside, as far as the panes show it: roofs, tents and the big wheel.</summary>
    static Solid Roofs(float radius)
    {
        var s = Cut([new(-radius + .1f, 0), new(radius - .1f, 0), new(1.4f, .24f), new(1.2f, .4f), new(.98f, .2f), new(.8f, .2f),
            new(.72f, .34f), new(.5f, .34f), new(.44f, .16f),
            new(-.2f, .16f), new(-.5f, .2f), new(-.8f, .5f), new(-1.1f, .2f), new(-1.4f, .3f)], .01f, .002f);
        s.Add(Ringlet(.34f, .018f, 28, 5).Move(.1f, .48f, 0), Box(.03f, .5f, .01f, .002f).Move(.1f, .24f, 0));
        for (int i = 0; i < 4; i++) s.Add(Box(.68f, .014f, .008f, .002f).Turn(0, 0, i * 45).Move(.1f, .48f, 0));
        return s;
    }

    /// <summary>What stands behind the gate when the night is over: the sun comes up behind the fair. It is placed by the gate's sill.</summary>
    static Toy Morning()
    {
        var s = Grid(1, 8, static (i, j) => (P(i * 4.4f - 2.2f, j * .55f, 0), new(i, j))).Smooth().Glow(Cream)
            .Each(static (ref q) => q.Colour = Vector3.Lerp(Tone("#f0a04a"), Tone("#6aaede"), Soft(.6f, 3.8f, q.At.Y)));
        for (int i = 0; i < 14; i++)
            s.Add(Cut([new(-.11f, .84f), new(.11f, .84f), new(0, 1.35f - i % 2 * .2f)], .02f, .004f).Turn(0, 0, i * 360f / 14)
                .Move(0, 1.25f, .04f).Glow("#f4c04e"));
        return s.Add(Disc(.74f, .03f, .01f, 36).Move(0, 1.25f, .06f).Glow("#ffe080"),
            Cut([new(-2.2f, 0), new(2.2f, 0), new(2.2f, .9f), new(1.3f, .62f), new(.3f, .8f),
            new(-.9f, .58f), new(-2.2f, .98f)], .02f, .004f).Move(0, 0, .1f).Glow("#6f8f6a"),
            Cut([new(-2.2f, 0), new(2.2f, 0), new(2.2f, .3f), new(1.5f, .44f), new(1.1f, 1.06f), new(.7f, .44f), new(-.5f, .36f),
            new(-.9f, .44f), new(-1.35f, 1.22f), new(-1.8f, .44f),
                new(-2.2f, .5f)], .02f, .004f).Move(0, 0, .14f).Glow("#3f6a5c"));
    }

    // ---------------------------------------------------------------- what moves

    /// <summary>The roller gate, one joint a slat.</summary>
    public static Toy Gate()
    {
        const float slat = GateHigh / Slats;
        var g = new Toy().Part("frame", "", P(0, 0, 0),
            Box(.26f, GateHigh + .1f, .34f, .04f).Move(GateWide / 2 + .08f, GateHigh / 2, 0).Mirror().Paint(Sun),
            Box(GateWide + .5f, .5f, .5f, .06f).Move(0, GateHigh + .22f, 0).Paint(Sun), Star(.2f, .05f).Move(0, GateHigh + .22f, .27f)
                .Paint(Red));
        for (int i = 0; i < 6; i++)
            g.On("frame", Cut([new(-.09f, -.21f), new(.06f, -.21f), new(.22f, .21f), new(.07f, .21f)], .02f, .004f)
                .Move((i < 3 ? -1.95f : .62f) + i % 3 * .5f, GateHigh + .22f, .25f).Paint(Ink),
                Box(.27f, .16f, .35f, .02f).Turn(0, 0, 0).Move(i < 3 ? -GateWide / 2 - .08f : GateWide / 2 + .08f, .35f + i % 3 * 1.1f, 0)
                    .Paint(Ink));
        for (int i = 0; i < Slats; i++)
            g.Part("s" + i, "frame", P(0, slat * (i + .5f), 0), Box(GateWide - .06f, slat - .012f, .07f, .03f)
                .Metal(i % 2 == 0 ? "#8fa9ae" : "#7d989e", .35f));
        g.On("s0", Box(GateWide - .06f, .09f, .13f, .03f).Move(0, -slat / 2 + .05f, 0).Paint(Red), Ringlet(.09f, .02f, 16, 6)
            .Move(0, .04f, .07f).Metal(Steel));
        return g;
    }

    public const float GateTime = 1.5f;

    /// <summary>It jerks, rattles, and rolls up slat by slat.</summary>
    public static Pose GateOpens(float t)
    {
        const float slat = GateHigh / Slats;
        var pose = new Pose();
        float up = GateHigh * (Soft(.12f, 1.34f, t) * .98f + .02f * Soft(0, .08f, t)), shake = Keys(t, 0, 0, .06f, 1, 1.2f, 1, 1.42f, 0);
        for (int i = 0; i < Slats; i++)
        {
            float most = GateHigh + .16f - slat * (i + .5f);           // then it is behind the board above the gate
            pose.Shift("s" + i, .008f * shake * Sin(t * 83 + i * 2.3f), Min(up, most), .012f * shake * Sin(t * 71 + i * 1.7f));
        }
        return pose.Turn("frame", 0, 0, .25f * shake * Sin(t * 60));
    }

    /// <summary>A side door with two leaves; the lamp above it is lit.</summary>
    public static Toy Door()
    {
        const float wide = 1.3f, high = 2.3f;
        var d = new Toy().Part("frame", "", P(0, 0, 0),
            Box(.14f, high + .1f, .22f, .03f).Move(wide / 2 + .07f, high / 2, 0).Mirror().Paint(Cream), Box(wide + .42f, .2f, .26f, .04f)
                .Move(0, high + .12f, 0).Paint(Cream),
            Ball(.10f, 14).Move(0, high + .32f, .02f).Glow("#ff9a5c"), Lathe(14, .01f, (0, 0), (.12f, 0), (.12f, .05f), (0, .05f))
                .Move(0, high + .21f, .02f).Metal(Brass, .3f));
        foreach (var (side, s) in Person.Sides)
            d.Part("leaf" + side, "frame", P(s * wide / 2, 0, 0), Box(wide / 2 - .02f, high - .04f, .07f, .02f)
                .Move(-s * wide / 4, high / 2, 0).Paint(Teal),
                Box(wide / 2 - .2f, .62f, .09f, .02f).Move(-s * wide / 4, .5f, 0).Paint("#2bb3ad"),
                Disc(.17f, .1f, .015f, 24).Move(-s * wide / 4, 1.62f, 0).Metal(Brass, .25f), Disc(.13f, .11f, .01f, 24)
                    .Move(-s * wide / 4, 1.62f, 0).Gloss("#24304e", .1f),
                Box(.05f, .3f, .12f, .015f).Move(-s * (wide / 2 - .08f), 1.08f, 0).Metal(Brass, .25f));
        return d;
    }

    /// <summary>Both leaves fly open, knock and swing back a little.</summary>
    public static Pose DoorOpens(float t)
    {
        float open = 104 * Soft(.02f, .26f, t) + 16 * Ring(t - .22f, 3.2f, 7);
        return new Pose().Turn("leafR", -open).Turn("leafL", open + 5 * Ring(t - .3f, 3, 6)).Turn("frame", 0, 1.2f * Ring(t - .24f, 7, 12));
    }

    // ---------------------------------------------------------------- the fence

    const int Boards = 13;

    /// <summary>What the player hides behind: boards of every height, nailed to a rail.</summary>
    public static Toy Fence()
    {
        var random = new Random(4);
        string[] woods = ["#a37a56", "#94694a", "#b08a64"];
        var f = new Toy().Part("fence", "", P(0, 0, 0));
        f.Part("rail", "fence", P(0, 1.02f, 0), Box(5, .13f, .07f, .02f).Move(0, 0, .07f).Wood("#7d5a42"), Box(5, .13f, .07f, .02f)
            .Move(0, -.52f, .07f).Wood("#7d5a42"));
        for (int i = 0; i < Boards; i++)
        {
            float high = 1.26f + .10f * random.NextSingle(), lean = random.Next(-2, 3), half = .165f;
            var board = Cut([new(-half, 0), new(half, 0), new(half, high - .12f), new(.04f, high), new(-.04f, high),
                new(-half, high - .12f)], .055f, .014f, .02f).Wood(woods[random.Next(3)], .45f)
                .Add(Ball(.018f, 8).Move(-.07f, 1.02f, .03f).Add(Ball(.018f, 8).Move(.07f, 1.02f, .03f)).Metal(Steel));
            if (i == 3) board.Add(Box(.42f, .14f, .03f, .01f).Turn(0, 0, 24).Move(0, .98f, .04f).Wood("#d9a76c"));
            f.Part("b" + i, "fence", P((i - (Boards - 1) / 2f) * .365f, 0, 0), board.Turn(0, 0, lean));
        }
        return f;
    }

    /// <summary>A blow from outside runs through the boards from the middle.</summary>
    public static Pose FenceShakes(float t)
    {
        var pose = new Pose().Turn("rail", 0, 0, .8f * Ring(t, 6, 8)).Shift("rail", 0, 0, .05f * Ring(t, 5, 8));
        for (int i = 0; i < Boards; i++)
        {
            float late = Abs(i - 6) * .018f;
            pose.Turn("b" + i, 0, 9 * Ring(t - late, 4.6f, 7), 3 * Ring(t - late, 5.4f, 7) * (i % 2 * 2 - 1));
        }
        return pose;
    }

    /// <summary>Board after board goes down towards the player.</summary>
    public static Pose FenceFalls(float t)
    {
        var pose = new Pose().Turn("rail", 0, 0, -7 * Soft(.1f, .4f, t)).Shift("rail", 0, -.98f * Pow(Soft(.1f, .62f, t), 2),
            .25f * Soft(.1f, .6f, t));
        for (int i = 0; i < Boards; i++)
        {
            float from = .04f + Abs(i - 6) * .035f + i * 5 % 3 * .03f, u = Math.Clamp((t - from) / .5f, 0, 1);
            float angle = 88 * u * u * u - (u >= 1 ? 9 * Max(0, Ring(t - from - .5f, 3, 7)) : 0);
            pose.Turn("b" + i, (i * 7 % 5 - 2) * 5 * u, angle, (i * 3 % 5 - 2) * 6 * u);
        }
        return pose;
    }
}
