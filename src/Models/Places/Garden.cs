/*
 * Builds plants, fences and backdrops as Solids that other scenes place on their ground. Each
 * method makes one piece around its own origin, with the ground at height zero. Where shapes vary,
 * a seed passed by the caller feeds a new Random, so the same seed gives the same numbers; the
 * order of the draws is part of the result, and adding one changes what follows.
 */
namespace Models;

/// <summary>What grows, and what lies behind it: trees, bushes, flowers, fences, hills, clouds.</summary>
static class Garden
{
    public static IEnumerable<Model> All =>
    [
        new("cloud", Kind.Hanging, () => Cloud(4, 3)),
    ];

    /// <summary>
    /// The trunk runs up to half the height and ends inside the crown, which begins at .3. Sway
    /// starts at that same height and reaches .0375 at the tip, so the crown doesn't slide off the
    /// trunk.
    /// </summary>
    public static Solid Tree(string colour, float height)
    {
        float h = height;
        var crown = Lathe(20, .1f, (0, h * .3f), (h * .36f, h * .34f), (h * .30f, h * .58f), (h * .20f, h * .62f), (h * .24f, h * .66f),
            (h * .12f, h), (0, h * 1.05f));
        return Limb(P(0, 0, 0), P(0, h * .5f, 0), .11f, .08f).Wood(Walnut)
            .Add(crown.Felt(colour).Sways(p => .05f * Math.Max(0, p.Y / h - .3f)));
    }

    /// <summary>
    /// Six balls in an overlapping row, with centres from -1.05 to 1.05 times the radius; the whole
    /// bush is therefore wider than twice the radius.
    /// </summary>
    public static Solid Bush(string colour, float radius, int seed)
    {
        var random = new Random(seed);
        var s = new Solid();
        for (int i = 0; i < 6; i++)
        {
            s.Add(Ball(radius * (.5f + random.NextSingle() * .35f), 14)
                .Move((i - 2.5f) * radius * .42f, radius * (.25f + .3f * random.NextSingle()), (random.NextSingle() - .5f) * radius * .6f));
        }
        return s.Felt(colour);
    }

    /// <summary>
    /// The petals are turned around the origin and then shifted by .01, because the stem leans that
    /// far and the heart sits at its end.
    /// </summary>
    public static Solid Flower(string colour) => Tube(.012f, .01f, 5, .5f, P(0, 0, 0), P(.01f, .16f, 0)).Paint(Pine)
        .Add(Ball(.035f, 8).Size(1, .7f, 1).Move(.01f, .17f, 0).Paint(Sun),
            Ball(.035f, 6).Size(1, .45f, .7f).Move(.05f, .165f, 0).Felt(colour).Repeat(5, (s, i) => s.Turn(i * 72).Move(.01f, 0, 0)))
        .Sways(p => p.Y * .2f);

    /// <summary>A round bed of flowers.</summary>
    public static Solid Bed(float radius, int seed)
    {
        var random = new Random(seed);
        var s = Lathe(20, .03f, (0, 0), (radius, 0), (radius * .9f, .1f), (0, .16f)).Felt("#8a6a4c")
            .Add(Ringlet(radius, .07f, 24, 6).Turn(0, 90).Move(0, .03f, 0).Felt("#7fae4f"));
        string[] colours = [Cream, "#f2c9d4", "#f6dfa0", "#c9b3e0"];
        for (int i = 0; i < 26; i++)
        {
            // A turn of 2.4 radians per flower, with the root of i for the distance, spreads them
            // evenly instead of crowding the middle. The outermost lies at about .82 of the
            // radius, within the soil.
            float a = i * 2.4f, r = radius * .84f * MathF.Sqrt(i / 26f), x = r * MathF.Sin(a), z = r * MathF.Cos(a);
            s.Add(Ball(.07f + .03f * random.NextSingle(), 8).Size(1, .7f, 1).Move(x, .27f + .06f * random.NextSingle(), z)
                .Felt(colours[i % 4]),
                Ball(.11f, 6).Size(1, .8f, 1).Move(x, .16f, z).Felt("#5f9a48"));
        }
        return s.Sways(p => p.Y * .1f);
    }

    public static Solid Fence(float width, string colour = Cream)
    {
        var s = Box(width, .07f, .05f, .015f).Move(0, .2f, 0).Add(Box(width, .07f, .05f, .015f).Move(0, .42f, 0));
        // Rounded down, then spread over the whole width: 1.9 gives nine pales at a pitch of .211,
        // each .12 wide.
        int n = (int)(width / .2f);
        for (int i = 0; i < n; i++)
        {
            s.Add(Cut([new(-.06f, 0), new(.06f, 0), new(.06f, .52f), new(0, .62f), new(-.06f, .52f)], .04f, .012f, .015f)
                .Move(-width / 2 + width / n * (i + .5f), 0, .04f));
        }
        return s.Paint(colour);
    }

    /// <summary>
    /// A hill sawn from board, like a stage flat. Layers of these with haze between them give depth for almost nothing. Its ends sink into
    /// the ground: whoever rides along with a shot looks past them.
    /// </summary>
    public static Solid Hill(float width, float height, string colour, int seed)
    {
        var random = new Random(seed);
        float a = random.NextSingle() * 6, b = random.NextSingle() * 6;
        // Starts with the two lower corners, left then right, so the ridge below has to run from
        // right to left to keep the outline from crossing itself.
        var line = new List<Vector2> { new(-width / 2, -2), new(width / 2, -2) };
        for (int i = 0; i <= 40; i++)
        {
            float t = 1 - i / 40f;
            float top = height * (.62f + .35f * MathF.Sin(t * 7 + a) + .14f * MathF.Sin(t * 17 + b));
            // Is 1 at both ends and 0 from .22 of the width inwards; on a hill 90 wide, the outer
            // 19.8 on each side slopes down.
            float sinks = 1 - Math.Min(1, Math.Min(t, 1 - t) / .22f);
            // The ends stop at -1.9, just above the base at -2, so the board keeps some height
            // there.
            line.Add(new((t - .5f) * width, float.Lerp(top, -1.9f, sinks * sinks * (3 - 2 * sinks))));
        }
        return Cut(line, .4f, .12f).Felt(colour);
    }

    public static Solid Cloud(float width, int seed, string colour = "#fffaf2")
    {
        var random = new Random(seed);
        var s = new Solid();
        for (int i = 0; i < 11; i++)
        {
            // t runs from -1 to 1. The balls have a radius of .13 of the width at the ends and .22
            // to .31 in the middle, which makes the cloud swell. The end balls reach past the
            // given width.
            float t = i / 10f * 2 - 1, r = width * (.13f + .15f * (1 - t * t) * (.6f + .6f * random.NextSingle()));
            s.Add(Ball(r, 20).Move(t * width * .5f, r * .55f, (random.NextSingle() - .5f) * width * .2f));
        }
        return s.Size(1, .8f, 1).Felt(colour).Tinted();
    }
}
