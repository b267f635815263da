/*
 * Builds fairground pieces that stand alone as models or serve as parts of larger scenes. Most are
 * Solids put together from boxes, lathed shapes and sawn outlines; the big wheel is a Toy with
 * named, jointed parts. Rope gives the curve of a hanging cord, and both Bunting and Lights place
 * their cord and everything on it by that one function, so the things stay on the line whatever
 * the sag. Tent builds its wall and roof with Gores, using the same count and colours so that the
 * stripes meet.
 */
namespace Models;

/// <summary>What a fairground is built of.</summary>
static class Fair
{
    public static IEnumerable<Model> All =>
    [
        new("big-wheel", Kind.Thing, BigWheel),
        new("crate", Kind.Thing, () => Crate(1, .55f, .6f)),
        new("waves", Kind.Hanging, () => Waves(8, 1.2f, "#4f9fc4")),
        new("sea-waves", Kind.Hanging, () => Waves(17, 1, "#4f9fc4")),
        new("frame", Kind.Thing, Frame),
        new("prizes", Kind.Thing, Prizes),
    ];

    /// <summary>
    /// A dark core, slightly smaller than the crate, shows through the .02 gaps between the boards.
    /// Height .55 gives three boards at a pitch of .183; a low crate still gets two.
    /// </summary>
    public static Solid Crate(float width, float height, float depth, string colour = "#d69a58")
    {
        var s = Box(width - .05f, height - .01f, depth - .05f, .01f).Move(0, height / 2 - .005f, 0).Wood(Walnut);
        int n = (int)MathF.Max(2, height / .17f);
        for (int i = 0; i < n; i++) s.Add(Box(width, height / n - .02f, depth, .015f).Move(0, height / n * (i + .5f), 0).Wood(colour, .5f));
        return s.Add(Box(.08f, height, .03f, .01f).Move(width / 2 - .06f, height / 2, depth / 2 + .01f).Wood(colour).Mirror());
    }

    /// <summary>
    /// Stands on height zero, with its front towards positive z. Counter, boards, posts and awning
    /// follow the width, but the lamps and the sign keep their size: the lamps span 2 and the sign
    /// 1.9.
    /// </summary>
    public static Solid Stall(string a, string b, float width = 2.5f)
    {
        float w = width;
        var s = Box(w, .12f, 1.1f).Move(0, .9f, 0).Wood(Oak);
        // The count is rounded down and the width then shared out evenly, so the boards fill the
        // stall exactly; 2.5 gives ten of .25.
        int n = (int)(w / .25f);
        for (int i = 0; i < n; i++)
        {
            float x = -w / 2 + w / n * (i + .5f);
            s.Add(Box(w / n - .015f, .86f, .05f, .015f).Move(x, .43f, .46f).Paint(i % 2 == 0 ? "#d8a860" : "#dfb26d", roughness: .45f),
                Box(w / n - .01f, 2.3f, .05f, .012f).Move(x, 1.2f, -.5f).Paint(i % 2 == 0 ? "#f3d79a" : "#eccb86", roughness: .5f));
        }
        // Closes the narrow gaps between the boards of the back wall from behind.
        s.Add(Box(w, 2.3f, .03f, .01f).Move(0, 1.2f, -.54f).Wood("#c99a5c"));
        for (int i = 0; i < 5; i++) s.Add(Ball(.06f, 12).Move((i - 2) * .5f, 2.42f, .62f).Glow("#ffdc9a"));
        return s.Add(
            Box(.11f, 2.62f, .11f, .025f).Move(w / 2 - .02f, 1.31f, .5f).Add(Box(.11f, 3, .11f, .025f).Move(w / 2 - .02f, 1.5f, -.5f))
                .Paint(Cream).Mirror(),
            Box(w - .15f, .06f, .34f, .015f).Move(0, 1.68f, -.32f).Wood(Oak),
            Fittings.Awning(w + .35f, 1.55f, .55f, 9, a, b).Move(0, 3.1f, -.62f),
            Cut([new(-.85f, 0), new(.85f, 0), new(.95f, .2f), new(.7f, .42f), new(.3f, .5f), new(0, .62f), new(-.3f, .5f), new(-.7f, .42f),
                new(-.95f, .2f)],
                .08f, .025f, .1f).Move(0, 2.95f, -.35f).Paint(Sun),
            Star(.18f, .06f).Move(0, 3.25f, -.29f).Paint(Red));
    }

    /// <summary>A striped tent: each of its stripes is a gore of its own, so that their seams are straight.</summary>
    public static Solid Tent(string a, string b, float radius, float height)
    {
        // The profiles are pairs of radius and height, from the bottom up. The roof starts .3
        // below the top of the wall and further out, so it hangs over like an eave. Its rise of
        // 2.7 is fixed and doesn't grow with the radius.
        float r = radius, h = height;
        (float, float)[] wall = [(r * .93f, 0), (r * .93f, h)],
            roof = [(r * 1.04f, h - .3f), (r * 1.06f, h), (r * .62f, h + .95f), (r * .28f, h + 1.75f), (.06f, h + 2.7f)];
        var s = Gores(16, wall, a, b).Add(Gores(16, roof, a, b));
        // The pole starts inside the tip of the roof and plugs its opening. The pennant gets its
        // sway before it is moved, while x still measures the distance from the pole.
        return s.Add(Limb(P(0, h + 2.6f, 0), P(0, h + 3.5f, 0), .05f, .04f).Wood(Oak),
            Cut([new(0, 0), new(.9f, -.25f), new(0, -.5f)], .05f, .015f, .03f).Sways(p => p.X * .2f).Move(.03f, h + 3.45f, 0).Felt(Sun));
    }

    /// <summary>
    /// Turns a profile around the upright axis in separate wedges, alternating the two colours. The
    /// count should be even, or the first and last wedge meet in the same colour.
    /// </summary>
    public static Solid Gores(int count, (float Radius, float Height)[] profile, string a, string b)
    {
        int steps = Detail.Level > .7f ? 3 : 2;
        var whole = new Solid();
        for (int k = 0; k < count; k++)
        {
            int gore = k;
            whole.Add(Grid(steps, profile.Length - 1, (i, j) =>
            {
                // The last column of one wedge has the angle of the first column of the next, so
                // no gap opens: with 16 wedges, both are a sixteenth of a turn. The cast keeps i /
                // steps from being cut to a whole number.
                float angle = (gore + (float)i / steps) * MathF.Tau / count;
                return (P(profile[j].Radius * MathF.Sin(angle), profile[j].Height, profile[j].Radius * MathF.Cos(angle)),
                    new(angle * profile[0].Radius, profile[j].Height));
            }).Felt(k % 2 == 0 ? a : b));
        }
        return whole.Smooth();
    }

    /// <summary>
    /// The colour list in BigWheel is indexed by cabin and needs at least this many entries.
    /// </summary>
    public const int Cabins = 10;

    /// <summary>The big wheel; its cabins hang on joints of their own and stay upright when it turns.</summary>
    public static Toy BigWheel()
    {
        // The hub lies high enough for the lowest cabin to clear the ground: its joint comes to
        // 5.6 - 4.2 = 1.4, and its floor hangs .95 below that, at .45.
        const float radius = 4.2f, hub = radius + 1.4f;
        var stand = Limb(P(0, hub, .8f), P(2.3f, 0, 1.3f), .13f, .17f).Add(Limb(P(0, hub, -.8f), P(2.3f, 0, -1.3f), .13f, .17f)).Paint(Teal)
            .Mirror();
        var rims = Ringlet(radius, .10f, 48, 6).Paint(Cream).Add(Ringlet(radius * .80f, .06f, 40, 6).Paint(Coral))
            .Repeat(2, (q, i) => q.Move(0, 0, i * .9f - .45f));
        var axle = Lathe(24, .08f, (0, -.7f), (.5f, -.7f), (.5f, .7f), (0, .7f)).Turn(0, 90).Paint(Sun);
        var toy = new Toy().Part("stand", "", P(0, 0, 0), stand)
            .Part("wheel", "stand", P(0, hub, 0), rims, axle, Star(.42f, .1f).Move(0, 0, .73f).Paint(Red));
        string[] colours = [Red, Sun, Teal, Sky, Pink, Leaf, Coral, Plum, Sun, Sky];
        for (int i = 0; i < Cabins; i++)
        {
            // Measured from the top of the wheel, with a small offset so that no cabin starts
            // exactly there.
            float a = i * MathF.Tau / Cabins + .12f;
            var way = P(MathF.Sin(a), MathF.Cos(a), 0);
            foreach (float z in new[] { -.45f, .45f })
            {
                // Spokes and lamps join the wheel part and turn with it. Their places are relative
                // to the hub, not to the ground.
                toy.On("wheel", Tube(.05f, .05f, 5, .1f, way * .3f + P(0, 0, z), way * radius + P(0, 0, z)).Paint(Cream),
                    Ball(.10f, 6).Move(way * (radius + .08f) + P(0, 0, z)).Glow("#ffe9a8"));
            }
            // Each cabin has its joint on the rim and hangs below it, so a counter-turn about the
            // joint keeps it level. Parents are given by name, so "wheel" must match the part
            // above.
            toy.Part("cabin" + i, "wheel", way * radius,
                Lathe(12, .08f, (0, -.95f), (.36f, -.95f), (.52f, -.55f), (.52f, -.42f), (0, -.42f)).Paint(colours[i]),
                Lathe(12, .05f, (.58f, .02f), (.5f, .16f), (0, .42f)).Paint(colours[(i + 3) % Cabins]),
                Limb(P(.42f, -.5f, 0), P(.42f, .1f, 0), .035f, .035f, 5).Paint(Cream).Mirror());
        }
        return toy;
    }

    /// <summary>
    /// Takes t from 0 to 1. The parabola is zero at both ends and equals sag in the middle; at a
    /// quarter of the way it is .75 of the sag. The drop is vertical, below the straight line from
    /// a to b.
    /// </summary>
    public static Func<float, Vector3> Rope(Vector3 a, Vector3 b, float sag) => t => Vector3.Lerp(a, b, t) - P(0, sag * 4 * t * (1 - t), 0);

    /// <summary>A rope of flags that the wind moves.</summary>
    public static Solid Bunting(Vector3 a, Vector3 b, int flags, float sag, params string[] colours)
    {
        if (colours.Length == 0) colours = [Red, Sun, Teal, Cream, Coral, Sky];
        var at = Rope(a, b, sag);
        // The direction of the rope in plan, in degrees, so that the flags hang along it.
        float yaw = -MathF.Atan2(b.Z - a.Z, b.X - a.X) / Angles.Degree;
        var s = Tube(.014f, .014f, 5, .5f, [.. Enumerable.Range(0, 17).Select(i => at(i / 16f))]).Paint(Cream);
        for (int i = 0; i < flags; i++)
        {
            // The sway is set before turning and moving, while y is still zero at the cord: the
            // upper edge stays fixed and the tip moves by .108. The remainders scatter the angles
            // without random numbers, by -15 to 14 and -8 to 15 degrees. Half a step is left free
            // at each end of the rope.
            s.Add(Cut([new(-.16f, 0), new(0, -.36f), new(.16f, 0)], .025f, .008f, .02f).Sways(p => -p.Y * .3f)
                .Turn(yaw + i * 37 % 30 - 15, i * 53 % 24 - 8).Move(at((i + .5f) / flags)).Felt(colours[i % colours.Length]));
        }
        return s;
    }

    /// <summary>Waves sawn from a board, as on a stage.</summary>
    public static Solid Waves(float width, float height, string colour)
    {
        int steps = (int)(width * 8);
        // Runs from right to left, because the outline arrives from the lower right corner. Eight
        // steps of .785 make about one full turn, so there is roughly one wave per unit of width,
        // .12 above and below zero.
        var crest = Enumerable.Range(0, steps + 1).Select(i => new Vector2(width * (.5f - i / (float)steps), .12f * MathF.Sin(i * .785f)));
        return Cut([new(-width / 2, -height), new(width / 2, -height), .. crest], .1f, .03f).Paint(colour).Tinted();
    }

    /// <summary>A frame to hang things from.</summary>
    public static Toy Frame() => Limb(P(-1.25f, 0, 0), P(-1.1f, 1.85f, 0), .06f, .05f).Mirror()
        .Add(Limb(P(-1.3f, 1.8f, 0), P(1.3f, 1.8f, 0), .055f, .055f)).Paint(Coral);

    /// <summary>What can be won: soft bears and parcels in a row, paler than anything that is shot at.</summary>
    public static Toy Prizes()
    {
        string[] furs = ["#d9c3a0", "#cfc4d6", "#b9cdbf"];
        var s = new Solid();
        for (int i = 0; i < 5; i++)
        {
            string fur = furs[i % 3];
            // Odd places get parcels and even ones bears, so three bears and two parcels. The
            // ribbon is .01 deeper than its parcel and so shows on the outside. Ink for the eyes
            // is added after the fur has been applied.
            s.Add((i % 2 == 1 ? Box(.3f, .24f, .24f, .02f).Move(0, .12f, 0).Paint(furs[(i + 1) % 3])
                .Add(Box(.06f, .25f, .25f, .01f).Move(0, .125f, 0).Paint(Cream))
                : Egg(.13f, .15f, .11f).Move(0, .14f, 0).Add(Ball(.11f, 14).Move(0, .36f, 0), Ball(.045f, 10).Move(.085f, .45f, 0).Mirror(),
                    Egg(.05f, .05f, .09f).Move(.09f, .04f, .07f).Mirror()).Felt(fur)
                    .Add(Ball(.016f, 6).Move(.04f, .38f, .1f).Paint(Ink).Mirror())).Turn(i * 17 % 30 - 15).Move((i - 2) * .43f, 0, 0));
        }
        return s;
    }

    /// <summary>A rope of lamps.</summary>
    public static Solid Lights(Vector3 a, Vector3 b, int lamps, float sag)
    {
        var at = Rope(a, b, sag);
        var s = Tube(.014f, .014f, 5, .5f, [.. Enumerable.Range(0, 17).Select(i => at(i / 16f))]).Paint(Ink);
        for (int i = 0; i < lamps; i++)
        {
            var p = at((i + .5f) / lamps);
            // The lamp hangs .08 below the rope, and its cap reaches from inside the lamp to just
            // above the rope, joining the two.
            s.Add(Ball(.055f, 10).Move(p - P(0, .08f, 0)).Glow(Lamp),
                Lathe(8, 0, (.03f, 0), (.03f, .05f), (0, .06f)).Move(p - P(0, .045f, 0)).Paint(Ink));
        }
        return s;
    }
}
