using static System.MathF;

namespace Models;

/// <summary>An old house is for sale, night after night. In levels 361 to 370 a small ghost holds its price, which loses a coin each
/// time.</summary>
public sealed class HouseForSale : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        .. Enumerable.Range(1, 10).Select(static night => new Model($"price-ghost-{night}", Kind.Thing, () => Seller(night)) {
        Finest = .6f }),
        new("house-candle", Kind.Hanging, static () => Candle()),
    ];

    internal const string Cloth = "#e6ebf7", Fold = "#b9c4de", Paper = "#8d7fa6", Wall = "#6f688f", Beam = "#463f60", Roof = "#39344f",
        Light = "#ffbd55", Black = "#15131f";

    // ---------------------------------------------------------------- ghosts

    /// <summary>A sheet with folds, which stands on its hem.</summary>
    internal static Solid Sheet(float width, float height, int folds = 7, int steps = 40) =>
        Lathe(steps, .01f, (0, .05f * height), (.5f * width, 0), (.46f * width, .22f * height), (.42f * width, .45f * height),
            (.37f * width, .66f * height), (.3f * width, .82f * height),
            (.19f * width, .94f * height), (0, height)).Bend(p =>
        {
            float low = 1 - Math.Clamp(p.Y / height, 0, 1), wide = 1 + .16f * low * Cos(Atan2(p.X, p.Z) * folds);
            return P(p.X * wide, p.Y, p.Z * wide * .8f);
        }).Felt(Cloth, .5f);

    /// <summary>The two holes to look through, with a spark in each.</summary>
    internal static Solid Holes(float apart, float size) => Egg(size, size * 1.4f, size * .4f,
        18).Paint(Ink).Add(Ball(size * .24f, 8).Move(size * .3f, size * .5f, size * .32f).Paint(Snow)).Move(apart, 0, 0).Mirror();

    // ---------------------------------------------------------------- openings

    /// <summary>An opening in a wall: its middle and its size.</summary>
    internal readonly record struct Opening(float X, float Y, float Width, float Height);

    /// <summary>A wall of boards around its openings.</summary>
    internal static Solid Pierced(float left, float low, float right, float high, float thickness, params ReadOnlySpan<Opening> openings)
    {
        var wall = new Solid();
        var holes = openings.ToArray();
        float[] levels = [.. holes.SelectMany(static h => new[] { h.Y - h.Height / 2,
            h.Y + h.Height / 2 }).Append(low).Append(high).Where(y => y >= low && y <= high).Distinct().Order()];
        for (int i = 1; i < levels.Length; i++)
        {
            float middle = (levels[i - 1] + levels[i]) / 2, from = left;
            foreach (var h in holes.Where(h => Abs(h.Y - middle) < h.Height / 2).OrderBy(static h => h.X).Append(new(right + .5f, 0, 1, 0)))
            {
                float to = h.X - h.Width / 2;
                if (to - from > .004f) wall.Add(Box(to - from, levels[i] - levels[i - 1], thickness, 0).Move((from + to) / 2, middle, 0));
                from = h.X + h.Width / 2;
            }
        }
        return wall;
    }

    /// <summary>A frame round an opening, with a sill.</summary>
    internal static Solid Frame(Opening o, string colour) => Box(.06f, o.Height + .1f, .1f, .015f).Move(o.Width / 2 + .02f, 0,
        0).Mirror().Add(Box(o.Width + .1f, .06f, .1f, .015f).Move(0, o.Height / 2 + .02f, 0),
        Box(o.Width + .2f, .07f, .18f, .02f).Move(0, -o.Height / 2 - .025f, .03f)).Move(o.X, o.Y, 0).Paint(colour);

    /// <summary>A blind that hangs from its joint, and rolls up when it gets lower.</summary>
    internal static Solid Blind(float width, float height)
    {
        const int slats = 6;
        var s = Box(width, height, .012f, .002f).Move(0, -height / 2, 0).Paint("#2c2840");
        for (int i = 0; i < slats; i++) s.Add(Box(width, height / slats - .015f, .03f, .008f).Move(0, -(i + .5f) * height / slats,
            .006f).Paint("#3d3857"));
        return s;
    }

    // ---------------------------------------------------------------- the price

    /// <summary>A small ghost with a board on a post: the house, and what it costs tonight. On the tenth night there is a heart in place of the
    /// last coin. It stands on the ground.</summary>
    static Solid Seller(int night)
    {
        bool isKept = night == 10;
        var s = Sheet(.78f, 1.12f, 6, 34).Move(-.6f, 0, 0).Add(Holes(.12f, .075f).Move(-.56f, .79f, .235f),
            Egg(.06f, isKept ? .035f : .055f, .03f, 12).Move(-.56f, .6f, .27f).Paint(Ink),
            Egg(.05f, .03f, .02f, 10).Move(.2f, 0, 0).Mirror().Move(-.56f, .66f, .235f).Paint(Cheek),
            Tube(.09f, .06f, 10, 1, P(-.38f, .62f, .12f), P(-.16f, .6f, .22f), P(.06f, .5f, .14f)).Felt(Cloth, .5f),
            Limb(P(.1f, 0, 0), P(.1f, .8f, 0), .04f, .035f, 8).Wood(Oak), Box(1.02f, 1.02f, .07f, .03f).Move(.2f, 1.16f, 0).Wood(Walnut),
                Box(.92f, .92f, .06f, .02f).Move(.2f, 1.16f, .02f).Paint("#f6e3b4"));
        // the house, a little askew
        s.Add(Box(.36f, .26f, .03f, .006f).Paint(Wall)
            .Add(Cut([new(-.25f, .12f), new(.25f, .12f), new(.03f, .36f)], .04f, .006f).Paint("#b4566a"),
            Box(.08f, .14f, .05f, .004f).Move(0, -.06f, 0).Paint(Ink), Box(.06f, .07f, .05f, .004f).Move(.11f, .04f,
            0).Mirror().Paint(Light)).Turn(0, 0, 4).Move(.2f, 1.29f, .06f));
        if (isKept) return s.Add(Ball(.075f, 16).Size(1, 1, .4f).Move(.055f, .04f,
            0).Mirror().Add(Cut([new(-.122f, .015f), new(0, -.14f), new(.122f, .015f)], .05f, .01f)).Size(1.15f).Move(.2f, .9f,
                .06f).Paint(Red));
        int coins = 10 - night;
        for (int i = 0; i < coins; i++)
            s.Add(Disc(.075f, .03f, .008f, 18).Move(.2f + (i % 5 - (Math.Min(coins - i / 5 * 5, 5) - 1) / 2f) * .165f,
                coins > 5 ? .98f - i / 5 * .165f : .9f, .06f).Metal(Brass, .25f));
        return s;
    }

    /// <summary>A candle in its dish, for a hand.</summary>
    static Solid Candle() => Lid(.11f, .03f, 18).Metal(Brass).Add(Lathe(12, .01f, (0, 0), (.035f, 0), (.033f, .2f), (0, .2f)).Paint(Cream),
        Egg(.035f, .075f, .035f, 12).Move(0, .28f, 0).Glow("#ffc24a"));
}
