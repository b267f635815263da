/*
 * Builds a harbour scene and its loose props out of simple solids. Make creates one Site, and Sea,
 * Pier, Landmarks and Stages fill it in turn; the finished shape is read from f.Solid, so whatever
 * a step makes has to end up there. The sea lies near y -.62, the pier deck near 0, and the view
 * runs towards negative z. Crane, Buoy and the other public builders return a new Solid per call,
 * so the scene and the model list can share them.
 */
namespace Models;

/// <summary>Nine in the morning: turquoise water, a pier of cream boards, a red lighthouse.</summary>
static class Harbour
{
    /// <summary>
    /// The entries pass functions, and a read of the property makes a new list. The crane listed
    /// here has sizes of its own, apart from the one that Landmarks places.
    /// </summary>
    public static IEnumerable<Model> All =>
    [
        new("harbour", Kind.Scenery, Make) { Look = Look.Harbour },
        new("crane", Kind.Thing, () => Crane(5.5f, 4.5f, "#e9b653")),
        new("buoy", Kind.Thing, () => Buoy("#4a9a62")),
        new("boat", Kind.Thing, () => Boat(Red, Coral)),
        new("sailing-boat", Kind.Thing, () => Boat("#3f7fa6", "#a9cfdd")),
    ];

    const string Rope = "#e6d2a8";

    public static Toy Make()
    {
        var f = new Site();
        f.Solid.Add(Sea());
        Pier(f);
        Landmarks(f);
        Stages(f);
        f.Counter("#8a5f3f", "#27507a", Cream);
        // Turn(0, 90) lays the rings flat, so the second, .01 smaller, can rest .05 higher as a
        // coil.
        f.Solid.Add(Ringlet(.16f, .03f, 20, 6).Turn(0, 90).Add(Ringlet(.15f, .03f, 20, 6).Turn(0, 90).Move(.01f, .05f, 0)).Felt(Rope)
            .Move(-.62f, 1.36f, -2.02f));
        return f.Solid;
    }

    static Solid Sea()
    {
        // Columns are 1 apart from -10 to 10 and rows .9 apart down to z -30.7, so the waves have
        // enough points near the pier; further out a few wide cells will do.
        float[] xs = [-60, -30, -16, .. Enumerable.Range(0, 21).Select(i => -10f + i), 16, 30, 60];
        float[] zs = [3, .. Enumerable.Range(0, 34).Select(i => -1f - i * .9f), -36, -44, -56, -75, -100];
        return Grid(xs.Length - 1, zs.Length - 1, (i, j) =>
        {
            // Waves stop at z -34, before the sparse rows begin at -36, where so few points would
            // show them as jagged folds. The surface stays within .07 of -.62.
            float wave = zs[j] > -34 ? .07f * MathF.Sin(xs[i] * 1.3f + zs[j] * 1.9f) : 0;
            return (P(xs[i], -.62f + wave, zs[j]), new(xs[i], zs[j]));
        }).Smooth(80).Gloss("#2497b4", .2f);
    }

    static void Pier(Site f)
    {
        // The fixed seed gives the same pier on each build. Another draw, or a new order of the
        // draws, shifts all the boards after it.
        var random = new Random(2);
        string[] boards = ["#d3b48a", "#b8946a", "#e2c8a2"];
        f.Solid.Add(Box(3.3f, .04f, 11.4f, 0).Move(.05f, -.05f, -8).Paint(Walnut));      // dark between the boards
        for (int i = 0; i < 36; i++)
        {
            float width = 3.5f + .12f * random.NextSingle(), x = .1f * random.NextSingle(), yaw = random.Next(-1, 2) * .5f;
            // Boards are .27 deep and .32 apart, which leaves gaps of .05 over the dark box. They
            // run from z -2.4 to -13.6, so a change in their number needs a new length for that
            // box.
            f.At(x, 0, -2.4f - i * .32f, () => Box(width, .09f, .27f, .02f).Paint(boards[i % 3], roughness: .55f), yaw);
        }
        for (int i = 0; i < 5; i++)
        {
            float z = -3.2f - i * 2.5f;
            foreach (int s in new[] { -1, 1 })
            {
                f.At(s * 1.78f, 0, z, () => Limb(P(0, -1.4f, 0), P(0, .62f, 0), .10f, .09f, 10).Wood("#8c6a4c")
                    .Add(Band(.05f, .115f, .42f, .52f).Paint(Cream)));
                // Five posts on a side have four gaps between them, so the last post starts no
                // rope.
                if (i < 4) f.Solid.Add(Slack(P(s * 1.78f, .5f, z), P(s * 1.78f, .5f, z - 2.5f), .16f, .025f));
            }
        }
    }

    /// <summary>
    /// Nine points along a straight line are lowered by a parabola. 4t(1 - t) is 0 at both ends and
    /// 1 in the middle, so the ends stay on a and b and the middle hangs exactly sag lower: .12 at
    /// t = .25 for a sag of .16.
    /// </summary>
    static Solid Slack(Vector3 a, Vector3 b, float sag, float radius) =>
        Tube(radius, radius, 5, .5f, [.. Enumerable.Range(0, 9).Select(i => i / 8f)
            .Select(t => Vector3.Lerp(a, b, t) - P(0, sag * 4 * t * (1 - t), 0))]).Felt(Rope);

    static void Landmarks(Site f)
    {
        f.At(6.5f, -.3f, -31, () => Lighthouse("#cf8578").Size(3.7f).Add(Ball(2.6f, 14).Size(1.5f, .35f, 1).Felt("#8f948f"),
            Ball(1.5f, 12).Size(1, .5f, 1).Move(2.4f, 0, .6f).Felt("#a0a59d"), Town.House(Cream, Coral, 1.7f, 1.3f).Move(-2.1f, .5f, .4f)));
        f.At(-4.1f, -.3f, -21.5f, () => Crane(5.6f, 4.2f, "#d9b878"), 4);
        // The block's top is at -.95 + .65 = -.3, the height at which the crane stands; move the
        // two together.
        f.At(-4.6f, -.95f, -21.7f, () => Box(3.4f, 1.3f, 3, .08f).Felt("#a9a498")
            .Add(Fair.Crate(.9f, .6f, .7f, "#c9a57c").Move(.9f, .65f, .6f)));
        string[] walls = [Coral, Cream, "#7fc0c4", "#f0c46a", "#e9a2a0", "#a9cfa0", Cream];
        string[] roofs = ["#7f4a43", "#b65a45", "#8a5145", "#b65a45", "#6f5a6a", "#a9553f", "#7f4a43"];
        // The remainder spreads the heights without a random source: i * 37 % 10 gives 0, 7, 4, 1,
        // 8, 5, 2, so walls are 2.5 to 3.46 high. The lambda captures the loop's one i, which ends
        // at 7, so it must run inside At: run later, walls[i] would be out of range.
        for (int i = 0; i < 7; i++) f.At(-16.5f + i * 2.95f, .1f, -37 - i % 2,
            () => Town.House(walls[i], roofs[i], 2.3f, 2.5f + i * 37 % 10 * .12f), 6, 1.25f);
        // The quay's top is at -.5 + .6 = .1, where the houses and the onlookers before them
        // stand.
        f.At(-9, -.5f, -37, () => Box(24, 1.2f, 4, .1f).Felt("#b5ad9c"));
        for (int i = 0; i < 13; i++)
            f.At(7.5f + i * 1.25f, -.6f, -29 + i * .25f,
                () => Ball(.8f + i * 13 % 5 * .1f, 12).Size(1.2f, .7f, 1).Felt(i % 2 == 0 ? "#9a9d98" : "#87908f"));
        f.At(3.6f, -.6f, -14.5f, () => Buoy("#4a9a62"));
        f.At(-1, -.6f, -24, () => Buoy("#4a9a62"));
        string[] coats = ["#7f9fb8", "#e0cdb0", "#9fb9a9", "#c9aebc"];
        for (int i = 0; i < 4; i++) f.At(-6.6f + i * 3.3f, .1f, -35.2f, () => Life.Onlookers(3 + i % 2, i, coats), 8 - i * 5);
        f.At(3.9f, .12f, -27.6f, () => Life.Onlookers(3, 6, coats).Add(Box(2.2f, .9f, 1.2f, .08f).Move(0, -.46f, 0).Felt("#a9a498")), -14);
        f.At(0, 0, -58, () => Garden.Hill(100, 4.6f, "#7fae8a", 3));
        f.At(0, 0, -72, () => Garden.Hill(100, 8, "#86b3b4", 6));
    }

    /// <summary>Little that hides the pier: pots and rope at its edge, a chest; flags along the far quay.</summary>
    static void Stages(Site f)
    {
        f.At(-1.5f, .04f, -6.6f, () => Ringlet(.2f, .035f, 20, 6).Turn(0, 90)
            .Repeat(3, (q, i) => q.Move(i % 2 * .02f, .035f + i * .06f, 0)).Felt(Rope));
        f.At(-1.5f, .04f, -7.5f, Pail, 30);
        f.At(1.72f, .04f, -10.2f, () => Fair.Crate(.9f, .45f, .7f, "#c98f58"), 12);
        f.At(1.45f, .04f, -12.5f, Bollard);
        // The rope starts at the neck of the bollard just placed, so both must move together.
        f.Solid.Add(Slack(P(1.45f, .15f, -12.5f), P(1.95f, .4f, -12.5f), .1f, .03f));
        f.Solid.Add(Fair.Bunting(P(-8.6f, 6.6f, -34.5f), P(-1.2f, 6.2f, -34.5f), 17, .5f, "#f4ead6", "#8fc3d6", "#f4ead6", "#e8cf9a"),
            Fair.Bunting(P(-1.2f, 6.2f, -34.5f), P(6.1f, 6.4f, -31), 17, .6f, "#f4ead6", "#8fc3d6", "#f4ead6", "#e8cf9a"));
    }

    /// <summary>
    /// The profile climbs the outside and comes down the inside, which leaves the pail hollow. The
    /// lid at .25 is its water: .168 lies between the inner wall, about .157 there, and the outer,
    /// about .172, so no gap shows at the edge.
    /// </summary>
    public static Solid Pail() => Lathe(18, .01f, (0, 0), (.13f, 0), (.18f, .3f), (.165f, .3f), (.12f, .02f)).Metal("#9fb4bd")
        .Add(Lid(.168f, .02f).Move(0, .25f, 0).Gloss("#6fb9cf", .1f), Band(.15f, .168f, .16f, .2f).Metal("#6d8793"),
            Tube(.01f, .01f, 6, 1, P(-.18f, .29f, 0), P(-.15f, .4f, .05f), P(0, .46f, .07f), P(.15f, .4f, .05f), P(.18f, .29f, 0))
                .Metal("#6d8793"));

    public static Solid Bollard() => Lathe(16, .02f, (0, 0), (.13f, 0), (.10f, .1f), (.10f, .3f), (.16f, .36f), (.15f, .42f), (0, .45f))
        .Metal(Navy, .35f);

    /// <summary>
    /// The profile begins at -.3, so the origin is about the waterline, and a buoy is placed at y
    /// -.6 to float in the sea.
    /// </summary>
    public static Solid Buoy(string colour) => Lathe(18, .04f, (0, -.3f), (.32f, -.3f), (.36f, 0), (.16f, .5f), (.06f, .9f), (0, .9f))
        .Paint(colour)
        .Add(Band(.2f, .31f, .12f, .26f).Paint(Cream), Ball(.09f, 10).Move(0, .96f, 0).Glow("#ffe0a0"));

    public static Solid Lighthouse(string colour = Red)
    {
        var s = new Solid();
        for (int i = 0; i < 5; i++)       // bands of their own: their rims are straight
        {
            // A band ends with the radius at which the next begins, since both come from Radius;
            // the tower narrows from .42 to about .25 without a step.
            float from = Radius(i * .3f), to = Radius(i * .3f + .3f);
            s.Add(Lathe(28, 0, (from, i * .3f), (to, i * .3f + .3f)).Paint(i % 2 == 0 ? colour : Cream));
        }
        return s.Add(Lathe(28, .02f, (0, 1.48f), (.34f, 1.5f), (.34f, 1.57f), (0, 1.57f)).Paint(Navy),
            Lathe(20, .02f, (0, 1.55f), (.17f, 1.56f), (.17f, 1.82f), (0, 1.82f)).Glow("#ffe08a"),
            Lathe(24, .02f, (0, 1.8f), (.27f, 1.8f), (.05f, 2.05f), (0, 2.12f)).Paint(colour));
        static float Radius(float y) => .42f - y * .113f;
    }

    public static Solid Boat(string hull, string sail)
    {
        var s = Loft(5, (-.75f, .30f, .06f, .12f, .9f), (-.4f, .22f, .24f, .20f, .8f), (.1f, .2f, .30f, .20f, .7f),
            (.6f, .22f, .24f, .20f, .6f));
        // The sails are drawn on either side of x = 0, .06 clear of it, then turned to lie along
        // the hull and moved to the mast at z -.1. Only the smaller one takes the sail colour; the
        // larger stays cream.
        return s.Paint(hull).Add(
            Loft(5, (-.77f, .37f, .10f, .035f, .9f), (-.4f, .40f, .25f, .04f, .8f), (.1f, .41f, .31f, .04f, .7f),
                (.62f, .41f, .25f, .04f, .6f)).Paint(Cream),
            Limb(P(0, .3f, -.1f), P(0, 1.7f, -.1f), .035f, .025f).Wood(Oak),
            Cut([new(.06f, .5f), new(.75f, .5f), new(.06f, 1.6f)], .04f, .015f, .06f).Turn(-90).Move(0, 0, -.1f).Felt(Cream),
            Cut([new(-.06f, .5f), new(-.06f, 1.45f), new(-.5f, .5f)], .04f, .015f, .06f).Turn(-90).Move(0, 0, -.1f).Felt(sail));
    }

    /// <summary>A jib crane: its arm hangs targets over the water.</summary>
    public static Solid Crane(float height, float reach, string colour)
    {
        float h = height;
        static Solid Bar(float x0, float y0, float x1, float y1, float radius, int steps = 8) =>
            Limb(P(x0, y0, 0), P(x1, y1, 0), radius, radius, steps);
        // The arm rises from h - .1 behind the mast to h + .35 at its tip. At four fifths of the
        // reach it is about h + .27 high, which is why the front cable ends at h + .28 there.
        var frame = Bar(0, .4f, 0, h, .11f).Add(Bar(-.7f, h - .1f, reach, h + .35f, .075f), Bar(0, h, 0, h + .95f, .06f));
        var cables = Bar(0, h + .9f, reach * .8f, h + .28f, .02f, 5).Add(Bar(0, h + .9f, -.65f, h, .02f, 5));
        var s = Box(.7f, .5f, .7f, .05f).Move(0, .25f, 0).Paint(Steel)
            .Add(frame.Paint(colour), cables.Paint(Ink), Box(.45f, .45f, .45f, .05f).Move(-.7f, h - .25f, 0).Paint(Navy));
        for (int i = 0; i < 4; i++) s.Add(Limb(P(0, .7f + i * h * .22f, .16f), P(0, .95f + i * h * .22f, .16f), .025f, .025f, 5)
            .Paint(Cream));
        // The cab's front is at .15 + .375 = .525, so a pane centred at .53 just stands out of it.
        return s.Add(Box(.75f, .7f, .75f, .06f).Move(0, h * .44f, .15f).Paint(Navy),
            Box(.5f, .35f, .05f, .02f).Move(0, h * .48f, .53f).Gloss("#bfe6ef", .08f));
    }
}
