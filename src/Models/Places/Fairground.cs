/*
 * Puts together the fairground scene. Make creates a Site from the height function Ground, lays
 * the lawn and the path, and passes the site to Middle, Behind and Flowers, which plant things on
 * it by x and z; ropes and objects on the counter are added at absolute heights instead. Lawn and
 * Path call Ground themselves, so mesh, path and planted things follow the same slope. The pieces
 * come mostly from Fair and Garden.
 */
namespace Models;

/// <summary>The fairground: a rising lawn, a stall, a sandy path, tents and hills behind.</summary>
static class Fairground
{
    public static IEnumerable<Model> All =>
    [
        new("fairground", Kind.Scenery, Make),
    ];

    /// <summary>
    /// Flat as far as z -11, then a smooth rise to 2.6 at z -33; beyond that t squared takes over
    /// and ends near 6.66 at z -46. The ripple is multiplied by t, so it vanishes on the flat part
    /// and reaches .15 at t = 1.
    /// </summary>
    public static float Ground(float x, float z)
    {
        float t = Math.Clamp((-z - 11) / 22, 0, 1.6f);
        return t * t * (3 - 2 * MathF.Min(t, 1)) * 2.6f + .05f * MathF.Sin(x * .9f + z * .5f) * t * 3;
    }

    public static Toy Make()
    {
        var f = new Site(Ground);
        f.Solid.Add(Lawn(), Path());
        f.Put(-2.35f, -13.6f, () => Fair.Stall("#3f9c95", Cream), 16);
        Middle(f);
        Behind(f);
        Flowers(f);
        // Two of the ropes end at x 3.55, z -13.6, on the pole planted in Behind, whose top is a
        // little above 4.3. Move the pole and these ends must move with it.
        f.Solid.Add(
            Fair.Bunting(P(-1.05f, 3.45f, -12.9f), P(3.55f, 4.3f, -13.6f), 11, .22f),
            Fair.Bunting(P(-3.4f, 3.5f, -13.3f), P(-6, 4.4f, -16), 7, .2f),
            Detail.Far(.6f, () => Fair.Lights(P(3.55f, 4.3f, -13.6f), P(.2f, 4.6f, -25), 14, .5f)));
        f.Counter("#b9763f", Red, Cream);
        for (int i = 0; i < 4; i++) f.Solid.Add(Rifle.Cartridge().Size(2.6f).Move(-.50f + i * .075f, 1.335f, -2.26f + i % 2 * .05f));
        return f.Solid;
    }

    static Solid Lawn()
    {
        // One unit apart where things stand, wider outside. Keep both lists in order, since
        // neighbouring entries become neighbouring edges of the mesh.
        float[] xs = [-26, -18, -13, -10, .. Enumerable.Range(0, 17).Select(i => -8f + i), 10, 13, 18, 26];
        float[] zs = [4, 1, -1, .. Enumerable.Range(0, 27).Select(i => -3f - i), -31, -34, -39, -46, -56, -70];
        return Grid(xs.Length - 1, zs.Length - 1, (i, j) => (P(xs[i], Ground(xs[i], zs[j]), zs[j]), new(xs[i], zs[j]))).Smooth()
            .Paint("#86a24c", Surface.Lawn);
    }

    static Solid Path()
    {
        var middle = Enumerable.Range(0, 25).Select(i => i / 24f)
            .Select(t => new Vector2(1.2f * MathF.Sin(t * 6) + .9f - .8f * t, 3 + t * 29)).ToArray();
        var half = new Vector2(.75f, 0);
        // The edges lie .75 to each side along x, joined into one loop. Laying it down must come
        // before Bend, which needs z to find the ground; the finer .8 beyond z -12 is for the part
        // that climbs.
        return Cut([.. middle.Select(p => p + half), .. middle.Reverse().Select(p => p - half)], .12f, .03f, .1f).Turn(0, -90)
            .Refine(p => p.Z > -12 ? 1.5f : .8f).Bend(p => P(p.X, p.Y + Ground(p.X, p.Z) - .035f, p.Z)).Felt("#e9c58d");
    }

    /// <summary>Beds, hedges and people along the path. What stands here stays low, so that nothing hides a target.</summary>
    static void Middle(Site f)
    {
        for (int i = 0; i < 7; i++) f.Put(1.9f + i * .42f, -20.2f - i * .34f, () => Garden.Bush("#5f9a58", .34f, i), i * 60);
        // The seeds start at 9 here, so that no bush repeats one of the row above.
        for (int i = 0; i < 6; i++) f.Put(-1.6f - i * .45f, -21.4f + i * .1f, () => Garden.Bush("#5f9a58", .34f, i + 9), i * 50);
        f.Put(2.75f, -17.2f, () => Garden.Fence(1.9f), -14);
        // Tilted to match the lawn, which climbs by about .164 per unit at z -19, or 9 degrees;
        // the next bed, at z -23.4, needs 10. Sinking it by .05 hides the rim's lower edge.
        f.Put(-1.5f, -19f, () => Garden.Bed(.95f, 3).Turn(0, 9), up: -.05f);
        f.Put(1.85f, -23.4f, () => Garden.Bed(1.1f, 4).Turn(0, 10), up: -.05f);
        string[] coats = ["#8fa9c4", "#d8bfae", "#a9bf9a", "#cdb6cf", "#e3d2ae"];
        f.Put(-2.7f, -25.2f, () => Life.Onlookers(4, 1, coats), 16);
        f.Put(.2f, -28.6f, () => Life.Onlookers(3, 2, coats), -6);
        f.Put(3.3f, -24.8f, () => Life.Onlookers(4, 3, coats), -16);
    }

    static void Behind(Site f)
    {
        f.Put(-5.2f, -31, () => Fair.Tent("#dc9a8c", Cream, 2.6f, 2.2f));
        f.Put(8.6f, -33, () => Fair.Tent(Teal, Cream, 1.5f, 1.4f), 10);
        (float X, float Z, string Colour, float Height)[] trees =
        [
            (-4.6f, -18, Pine, 2.6f), (-3.6f, -22, Leaf, 2), (5.6f, -22, Pine, 2.8f), (6.4f, -26, Leaf, 2.4f), (-6.4f, -25, Pine, 3),
            (2.2f, -30, Pine, 2.2f), (-2.6f, -29, Leaf, 1.9f), (4.6f, -16, Leaf, 1.7f), (7.6f, -30, Pine, 3), (-9, -32, Pine, 3),
        ];
        foreach (var t in trees) f.Put(t.X, t.Z, () => Garden.Tree(t.Colour, t.Height));
        f.Put(-3.5f, -10.6f, () => Garden.Bush(Pine, .5f, 3));
        f.Put(3.3f, -10.9f, () => Garden.Bush(Leaf, .42f, 5));
        f.Put(4.6f, -17.6f, () => Garden.Bush(Pine, .6f, 8));
        f.Put(-4.2f, -16.6f, () => Garden.Fence(2.2f), 20);
        f.Put(3.55f, -13.6f, () => Limb(P(0, 0, 0), P(0, 4.4f, 0), .07f, .05f).Paint(Cream).Add(Ball(.12f).Move(0, 4.45f, 0).Paint(Sun)));
        // Each hill stands further back and is taller than the last, so that its ridge shows above
        // the one in front.
        foreach (var (z, height, colour, seed) in new[] { (-50f, 5f, "#7fae58", 2), (-62f, 8.5f, "#6fa58a", 5),
            (-76f, 12.5f, "#7fa9b8", 9) })
            f.At(0, 2, z, () => Garden.Hill(90, height, colour, seed));
    }

    static void Flowers(Site f)
    {
        var random = new Random(7);
        string[] colours = [Cream, Pink, Coral, "#ffffff"];
        for (int i = 0; i < 52; i++)
        {
            float z = -5.5f - random.NextSingle() * 9, x = (random.NextSingle() - .5f) * .56f * -z;
            // Leaves out x from -.2 to 2, so fewer than 52 flowers may appear. Both numbers are
            // drawn before the test, so a skipped flower doesn't shift the others.
            if (MathF.Abs(x - .9f) > 1.1f) f.Put(x, z, () => Garden.Flower(colours[i % 4]), i * 40);
        }
    }
}
