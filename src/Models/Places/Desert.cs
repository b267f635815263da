/*
 * Builds a desert scene and some single props from simple solids, with random details drawn from
 * fixed seeds. Make drives it: it hands the height function Ground to a Site, lays the dunes and
 * ruts, lets Rocks, Oasis and Settlement plant things through that site, and returns the collected
 * Solid, which converts to a Toy. Ground ties it all together, because the dune mesh, the ruts and
 * the pond also call it directly, so a change there moves them too. Distance from the counter runs
 * along negative z.
 */
namespace Models;

/// <summary>Two in the afternoon: warm sand, banded rocks in the haze, a well with palms, a wind pump at work.</summary>
static class Desert
{
    public static IEnumerable<Model> All =>
    [
        new("cactus", Kind.Thing, () => Cactus(3)),
        new("desert", Kind.Scenery, Make) { Look = Look.Desert },
        new("wind-pump", Kind.Thing, Pump),
    ];

    const string Sand = "#d3ac7c", Trunk = "#a97c55";

    /// <summary>
    /// Height of the sand. Up to t = 1 the first term is a smooth rise, reaching 2.3 at z -34;
    /// beyond that Min holds the bracket at 1 and t squared carries on to 5.175 at z -46. Ripples
    /// of up to .2 fade in between z -9 and -17, and banks of up to .4 where x is more than 2.6 to
    /// either side. Nearer than z -5 the result is 0.
    /// </summary>
    static float Ground(float x, float z)
    {
        float t = Math.Clamp((-z - 10) / 24, 0, 1.5f), far = Math.Clamp((-z - 9) / 8, 0, 1),
            side = Math.Clamp((MathF.Abs(x) - 2.6f) / 2.5f, 0, 1);
        return t * t * (3 - 2 * MathF.Min(t, 1)) * 2.3f + .2f * MathF.Sin(x * .55f + z * .37f) * far
            + .4f * side * Math.Clamp((-z - 5) / 5, 0, 1);
    }

    public static Toy Make()
    {
        var f = new Site(Ground);
        f.Solid.Add(Dunes(), Track(-.16f), Track(.56f));
        Rocks(f);
        Oasis(f);
        Settlement(f);
        f.Counter("#a97750", "#c2855a", "#ead9bb");
        // Turned before it is moved, so that it spins on its own spot instead of swinging round
        // the origin.
        f.Solid.Add(Canteen().Turn(24).Move(-.5f, 1.335f, -2.2f));
        return f.Solid;
    }

    static Solid Dunes()
    {
        // Columns and rows lie closest where props stand and widen outwards. Both lists must stay
        // in order, or the sheet folds over itself.
        float[] xs = [-26, -16, -11, -8, .. Enumerable.Range(0, 13).Select(i => -6f + i), 8, 11, 16, 26];
        // The generated rows start .66 apart and end about 1.38 apart, the last of them at z
        // -33.7.
        float[] zs = [4, 0, .. Enumerable.Range(0, 32).Select(i => -2f - i * (.65f + i * .012f)), -42, -50, -62, -80];
        return Grid(xs.Length - 1, zs.Length - 1, (i, j) => (P(xs[i], Ground(xs[i], zs[j]), zs[j]), new(xs[i], zs[j]))).Smooth().Felt(Sand);
    }

    /// <summary>The rut of a wheel, from the player to the settlement.</summary>
    static Solid Track(float aside)
    {
        var middle = Enumerable.Range(0, 31).Select(i => i / 30f)
            .Select(t => new Vector2(aside + 1.1f * MathF.Sin(t * 5.2f + .3f) - .9f * t, 3 + t * 27)).ToArray();
        var half = new Vector2(.09f, 0);
        // One edge runs out and the other comes back, which closes the outline. The turn lays it
        // flat, so that distances 3 to 30 become z -3 to -30; it has to precede Bend, which looks
        // up the ground by Z. Refine also comes first, to give Bend points between the edges that
        // it can lift.
        return Cut([.. middle.Select(p => p + half), .. middle.Reverse().Select(p => p - half)], .1f, .02f, .05f).Turn(0, -90)
            .Refine(p => p.Z > -12 ? 1 : .8f).Bend(p => P(p.X, p.Y + Ground(p.X, p.Z) - .036f, p.Z)).Felt("#b98f66");
    }

    static void Rocks(Site f)
    {
        (float X, float Z, float Radius, float Height, int Seed)[] tables =
            [(-12.5f, -64, 5, 13, 1), (-18, -60, 6, 8.5f, 7), (14, -66, 5.5f, 11.5f, 2), (-1.5f, -80, 3.4f, 11, 3),
                (-26, -72, 12, 11, 4), (27, -70, 10, 14, 5), (-4.5f, -82, 5.5f, 6, 6)];
        foreach (var t in tables) f.At(t.X, 1, t.Z, () => Table(t.Radius, t.Height, t.Seed));
        (float X, float Z, float Size)[] stones =
            [(-2.3f, -11.2f, .55f), (-2.75f, -11.5f, .36f), (2.25f, -13.4f, .6f), (2.8f, -13.2f, .34f), (-1.9f, -17.4f, .5f),
                (3.6f, -18.6f, .7f), (-2.2f, -7.6f, .22f)];
        // The seed comes from the position, z -11.2 giving -78, so moving a stone in depth can
        // also change its shape.
        foreach (var s in stones) f.Put(s.X, s.Z, () => Stone(s.Size, (int)(s.Z * 7)), s.X * 70);
        (float X, float Z, float Height)[] plants =
            [(-3.05f, -13.6f, 1.9f), (3.35f, -12.2f, 1.5f), (3.9f, -17, 2.2f), (-4.2f, -18.8f, 2.4f), (2.4f, -22.6f, 1.6f),
                (-1.2f, -27.5f, 1.8f), (6.2f, -24, 2.5f)];
        foreach (var p in plants) f.Put(p.X, p.Z, () => Cactus(p.Height), p.X * 40);
        var random = new Random(4);
        for (int i = 0; i < 26; i++)
        {
            // Draws z first, then x; an extra draw would shift all later tufts. x stays within a
            // quarter of the distance to either side, so the tufts fill a wedge, about 1.45 each
            // way at z -5.8 and 4.2 at z -16.8.
            float z = -5.8f - random.NextSingle() * 11, x = (random.NextSingle() - .5f) * .5f * -z;
            // The maker reads the loop's own i, not a copy, so it has to run before the loop moves
            // on for each tuft to get its own seed.
            f.Put(x, z, () => Tuft(i), i * 50);
        }
        foreach (var (x, size) in new[] { (-8.6f, 1.1f), (-6.6f, 1f), (-4.7f, 1.15f) }) f.Put(x, -36, () => Camel().Size(size), -8);
    }

    /// <summary>A rock with a flat top: each of its bands is a ring of its own.</summary>
    public static Solid Table(float radius, float height, int seed, params string[] colours)
    {
        const int around = 16;
        // There are six bands, so a caller that passes colours must pass at least six.
        if (colours.Length == 0) colours = ["#c58f78", "#dbb198", "#b9806c", "#e2c0a6", "#c9957e", "#deb59b"];
        (float Up, float Width)[] steps = [(0, 1.5f), (.22f, 1.12f), (.3f, 1), (.46f, .97f), (.58f, .9f), (.78f, .88f), (1, .82f)];
        var random = new Random(seed);
        // One reach per corner, from .78 to 1.18, shared by all rings, so that a bulge runs up the
        // whole rock.
        float[] reach = [.. Enumerable.Range(0, around).Select(_ => .78f + .4f * random.NextSingle())];
        Vector3 At(int i, (float Up, float Width) step)
        {
            // The remainder brings corner 16 back to corner 0 and closes the ring. With radius 5
            // the foot reaches 5.85 to 8.85 and the top edge 3.2 to 4.84.
            float a = i % around * MathF.Tau / around, r = radius * reach[i % around] * step.Width;
            return P(r * MathF.Sin(a), step.Up * height, r * MathF.Cos(a));
        }
        var s = new Solid();
        for (int k = 0; k + 1 < steps.Length; k++)
        {
            var (low, high) = (steps[k], steps[k + 1]);
            s.Add(Grid(around, 1, (i, j) => (At(i, j == 0 ? low : high), new(i, j * 2))).Felt(colours[k]));
        }
        s.Add(Grid(around, 1, (i, j) => (j == 0 ? At(i, steps[^1]) : P(0, height * 1.01f, 0), new(i, j))).Felt("#e8cbb0"));
        return s.Smooth(25);
    }

    /// <summary>
    /// Dents a ball by a factor of .84 to 1.14. Dividing by size keeps the pattern in proportion,
    /// so a large stone has as many lumps as a small one. It is raised by only .3 of its size, less
    /// than its half height, so its underside stays in the ground.
    /// </summary>
    public static Solid Stone(float size, int seed)
    {
        var random = new Random(seed);
        return Ball(size, 10).Bend(p => p * (.84f + .3f * MathF.Abs(MathF.Sin(p.X * 7 / size + seed) * MathF.Cos(p.Z * 5 / size))))
            .Size(1.15f, .72f + .2f * random.NextSingle(), .9f).Move(0, size * .3f, 0).Felt("#c99a78");
    }

    /// <summary>
    /// Everything scales with the height: at 3 the trunk is about .26 thick in radius, and the
    /// right arm leaves it at 1.26 and ends at 2.22. The blossom joins after the green is applied
    /// and so keeps its own colour.
    /// </summary>
    public static Solid Cactus(float height)
    {
        float h = height, r = h * .085f;
        return Limb(P(0, 0, 0), P(0, h, 0), r * 1.1f, r, 10).Add(
            Tube(r * .7f, r * .65f, 8, 1, P(0, h * .42f, 0), P(h * .2f, h * .42f, 0), P(h * .25f, h * .5f, 0), P(h * .25f, h * .74f, 0)),
            Tube(r * .65f, r * .6f, 8, 1, P(0, h * .3f, 0), P(-h * .16f, h * .31f, 0), P(-h * .2f, h * .37f, 0), P(-h * .2f, h * .58f, 0)))
            .Felt("#7f9c66").Add(Ball(r * .6f, 8).Size(1, .6f, 1).Move(0, h + r * .9f, 0).Felt("#f2cdd0"));
    }

    /// <summary>
    /// The seed turns the tuft and picks its colour, with multiples of 3 getting the first one.
    /// Sway grows with height, so the roots stay put.
    /// </summary>
    static Solid Tuft(int seed) => Limb(P(0, 0, 0), P(.05f, .2f, 0), .012f, .003f, 5).Repeat(5, (s, i) => s.Turn(i * 72 + seed, 14))
        .Felt(seed % 3 == 0 ? "#b9b071" : "#a8a868").Sways(p => p.Y * .25f);

    /// <summary>A board camel with a rug.</summary>
    public static Solid Camel() => Cut([new(-.75f, 0), new(-.66f, 0), new(-.6f, .7f), new(.1f, .7f), new(.16f, 0), new(.25f, 0),
        new(.3f, .85f), new(.5f, .95f),
        new(.6f, 1.5f), new(.9f, 1.48f), new(.92f, 1.62f), new(.62f, 1.75f), new(.46f, 1.66f), new(.36f, 1.2f), new(.2f, 1.15f),
            new(.08f, 1.38f), new(-.06f, 1.15f),
        new(-.24f, 1.15f), new(-.38f, 1.38f), new(-.55f, 1.12f), new(-.74f, .95f)], .16f, .03f, .05f).Felt("#c79c70")
        .Add(Box(.3f, .42f, .2f, .03f).Move(-.15f, .95f, 0).Felt("#7fa39a"));

    static void Oasis(Site f)
    {
        // The water shares the centre of the green patch but is smaller, leaving a rim of about
        // .5, and lies .015 higher so that the two surfaces don't fight.
        f.Solid.Add(Spot(-3.4f, -20.9f, 2.3f, 1.6f, .02f).Felt("#a3ad68"), Spot(-3.4f, -20.9f, 1.75f, 1.15f, .035f).Gloss("#4fa9b8", .1f));
        foreach (var (x, z, height, lean) in new[] { (-4.6f, -23.4f, 3.4f, .5f), (-3.4f, -24, 2.9f, -.3f), (-2.2f, -23.2f, 2.4f, .35f),
            (-5.4f, -21.6f, 2.6f, -.4f) })
            f.Put(x, z, () => Palm(height, lean), x * 60);
    }

    /// <summary>A round patch that lies on the sand.</summary>
    static Solid Spot(float x, float z, float width, float depth, float up) => Grid(24, 4, (i, j) =>
    {
        // The rim has three soft lobes, .92 to 1.08 of the given size. Rows run from the centre
        // outwards, against the inward rows of the lid in Table, hence the flip to make the patch
        // face up.
        float a = i * MathF.Tau / 24, r = j / 4f * (1 + .08f * MathF.Sin(a * 3));
        var (px, pz) = (x + width * r * MathF.Sin(a), z + depth * r * MathF.Cos(a));
        return (P(px, Ground(px, pz) + up, pz), new(px, pz));
    }, flip: true).Smooth();

    public static Solid Palm(float height, float lean)
    {
        var top = P(lean, height, 0);
        var leaf = Grid(8, 2, (i, j) =>
        {
            // Half the width of the leaf. Min stops the sine at its zero, so the width stays at
            // nothing from t = .77 to the tip instead of turning negative.
            float t = i / 8f, half = .24f * MathF.Sin(MathF.Min(1, t * 1.15f + .12f) * MathF.PI);
            // The midrib rises and then droops, from .115 at half length to -.475 at the tip; both
            // edges hang below it.
            return (P(t * 1.35f, .34f * MathF.Sin(t * 2.2f) - t * t * .75f - MathF.Abs(j - 1) * half * .45f, (j - 1) * half), new(t, j));
        }).Smooth();
        // A sheet has one face, so a flipped copy supplies the underside.
        leaf.Add(leaf.Copy().Flip()).Felt("#6f9f58");
        // The crown sways after it has been moved to the top, because the formula measures height
        // from the foot of the trunk. Trunk and nuts get no sway.
        return Tube(.13f, .075f, 8, .3f, P(0, 0, 0), P(lean * .2f, height * .35f, 0), P(lean * .6f, height * .7f, 0), top).Wood(Trunk)
            .Add(leaf.Repeat(9, (s, i) => s.Turn(i * 40, 0, i % 2 * 14)).Move(top)
                .Sways(p => .035f * MathF.Max(0, p.Y - height * .6f) + .03f),
                Ball(.09f, 8).Move(top + P(.1f, -.08f, .1f)).Add(Ball(.09f, 8).Move(top + P(-.08f, -.1f, .12f))).Wood("#8a5f3f"));
    }

    static void Settlement(Site f)
    {
        Solid Badge(string colour) => Star(.22f, .06f).Paint(colour);
        f.Put(1.9f, -31, () => Town.Shop("#d9b48c", "#8fb0a6", Cream, "#c99a6d", Badge("#8a6a4c")), -8);
        f.Put(5f, -30, () => Town.Shop("#c9a0a0", "#d8b98a", Cream, "#b98a66", Badge("#7f6a8a")), -14);
        f.Put(-1.4f, -32.4f, () => Town.Shop("#a9b9b0", "#c9a58a", Cream, "#c99a6d", Badge("#6f8a8f"), 2.4f, 2.6f), 4);
        string[] coats = ["#b9a2c0", "#e2cfae", "#9fb5b0", "#d3a993"];
        f.Put(3.1f, -27.2f, () => Life.Onlookers(4, 1, coats), -10);
        f.Put(-1.35f, -22.6f, () => Life.Onlookers(3, 2, coats), 10);
        f.Put(3.4f, -15.6f, () => Rail(2.1f), -24);
        f.Put(-3.3f, -15.4f, () => Rail(2.1f), 26);
        // Added straight to the solid, so these heights count from zero and not from the sand,
        // which is already about 2.1 high at z -30.
        f.Solid.Add(Fair.Bunting(P(.6f, 6.1f, -30), P(6.4f, 6f, -29), 15, .4f, "#f4e6cc", "#9fc0b6", "#f4e6cc", "#dcae8a"));
    }

    static Solid Rail(float width) => Limb(P(-width / 2, .5f, 0), P(width / 2, .46f, 0), .045f, .04f, 8)
        .Add(Limb(P(0, 0, 0), P(0, .66f, 0), .055f, .05f, 8).Repeat(3, (s, i) => s.Move((i - 1) * width * .45f, 0, 0))).Wood(Trunk);

    /// <summary>A pump that the wind drives.</summary>
    public static Toy Pump()
    {
        const float height = 4.4f;
        var leg = Limb(P(.62f, 0, .62f), P(.1f, height, .1f), .05f, .04f, 6);
        var stand = leg.Repeat(4, (s, i) => s.Turn(i * 90));
        for (int i = 1; i < 4; i++)
        {
            // Follows the slope of the legs, which lean in by .52 over 4.4, or .13 for each 1.1.
            // The braces thus end on the legs; change the height or the lean and these numbers
            // must follow.
            float half = .62f - i * .13f, y = i * 1.1f;
            stand.Add(Limb(P(-half, y, half), P(half, y, half), .025f, .025f, 5).Repeat(4, (s, k) => s.Turn(k * 90)));
        }
        stand.Wood(Trunk).Add(Lathe(16, .03f, (0, 0), (.55f, 0), (.6f, .5f), (0, .5f)).Move(1.1f, 0, .4f).Wood("#b98a5c"));
        // The pitch of 18 degrees is set while the blade stands upright; only then is it repeated
        // around the hub, so all twelve are twisted alike.
        var blade = Cut([new(-.05f, .3f), new(.05f, .3f), new(.17f, 1.15f), new(-.17f, 1.15f)], .02f, .006f, .03f).Turn(18)
            .Metal("#d5dcd9", .4f);
        // The wheel is a part of its own with its joint at the front of the shaft, so its shapes
        // are built around that joint and can spin while the stand keeps still.
        return new Toy().Part("stand", "", P(0, 0, 0), stand, Limb(P(0, height, .4f), P(0, height, -1.1f), .04f, .03f, 6).Metal(Tin),
                Cut([new(0, -.28f), new(.7f, -.4f), new(.7f, .4f), new(0, .28f)], .03f, .01f, .04f).Turn(90).Move(0, height, -.9f)
                    .Felt("#d8b08a"))
            .Part("wheel", "stand", P(0, height, .45f), blade.Repeat(12, (s, i) => s.Turn(0, 0, i * 30)), Ringlet(.95f, .02f, 28, 5)
                .Metal(Tin),
                Disc(.12f, .14f, .03f, 12).Paint("#8a6a5c"));
    }

    /// <summary>
    /// A disc set on edge and raised by its radius, .085, so that it rests on height zero. The neck
    /// starts at .16, just inside the top of the disc.
    /// </summary>
    static Solid Canteen() => Lathe(20, .02f, (0, -.035f), (.085f, -.035f), (.085f, .035f), (0, .035f)).Turn(0, 90).Move(0, .085f, 0)
        .Felt("#8f9f8a", 1.1f)
        .Add(Lathe(12, .004f, (0, .16f), (.022f, .16f), (.022f, .2f), (0, .2f)).Metal(Tin), Ringlet(.086f, .008f, 24, 6)
            .Move(0, .085f, .03f).Wood(Walnut));
}
