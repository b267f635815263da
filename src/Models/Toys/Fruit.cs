/*
 * Turns profiles, lists of radius and height from the bottom up, into whole fruit and into the
 * pieces of the same fruit. A whole one is a Lathe of its profile, bent and coloured, with a stem
 * or leaves added. For the pieces, Slices hands the same profile, the finished whole and a
 * function for the flesh to Shards, and Drinks.Pieces makes a Toy of the result. The star fruit
 * alone goes another way and is cut into stars. Change a profile and both forms follow, but
 * heights written into stems, scales and slices don't.
 */
namespace Models;

/// <summary>Fruit: whole, and the slices it bursts into.</summary>
static class Fruit
{
    public static IEnumerable<Model> All =>
    [
        new("melon", Kind.Thing, () => Melon()),
        new("melon.pieces", Kind.Thing, MelonPieces),
        new("pumpkin", Kind.Thing, () => Pumpkin()),
        new("pumpkin.pieces", Kind.Thing, PumpkinPieces),
        new("apple", Kind.Thing, () => Apple()),
        new("apple.pieces", Kind.Thing, ApplePieces),
        new("carambola", Kind.Thing, () => Carambola()),
        new("carambola.pieces", Kind.Thing, CarambolaPieces),
        new("dragon-fruit", Kind.Thing, () => Dragon()),
        new("dragon-fruit.pieces", Kind.Thing, DragonPieces),
    ];

    static readonly (float, float)[]
        melon = Round(.27f, .25f, 1),
        pumpkin = Round(.27f, .2f, .8f),
        apple = [(0, .03f), (.06f, 0), (.11f, .04f), (.14f, .11f), (.135f, .17f), (.10f, .215f), (.05f, .22f), (0, .19f)],
        carambola = Round(Wide, .32f, .55f),
        dragon = Round(.22f, .25f, .85f);

    const float Wide = .31f;                // from the middle of a star fruit to the edge of a rib

    /// <summary>A ball that stands on the ground; a lower power makes it fuller.</summary>
    static (float, float)[] Round(float radius, float half, float power) => [.. Enumerable.Range(0, 13).Select(i =>
    {
        float a = i * MathF.PI / 12;
        // The last radius is set to 0 because the sine of MathF.PI comes out slightly below zero,
        // and a broken power of a negative number is NaN. Point 6 has the full radius at height
        // half; the top is at twice half.
        return (i == 12 ? 0 : radius * MathF.Pow(MathF.Sin(a), power), half - half * MathF.Cos(a));
    })];

    /// <summary>
    /// The angle is counted in 36 sectors of 10 degrees, and one in four is dark, which makes nine
    /// stripes. Adding 36 keeps the number positive, since % would give negative remainders for the
    /// left half.
    /// </summary>
    public static Solid Melon() => Lathe(36, 0, melon).Gloss("#4d9a3c", .3f)
        .Where(p => (int)MathF.Floor(MathF.Atan2(p.X, p.Z) * 36 / MathF.Tau + 36) % 4 == 0, "#1f5a30")
        .Add(Tube(.022f, .014f, 6, 1, P(0, .48f, 0), P(.02f, .55f, 0), P(.07f, .58f, 0)).Wood(Walnut));

    public static Solid Pumpkin() => Lathe(48, 0, pumpkin).Bend(Ribs).Gloss("#ef8a2b", .32f).Tinted()
        .Add(Tube(.035f, .02f, 7, .5f, P(0, .36f, 0), P(.01f, .44f, 0), P(.06f, .5f, 0)).Paint(Pine));

    static Vector3 Ribs(Vector3 p)
    {
        // Eight ribs: the factor is 1 at 0 degrees, .9 at 22.5 and 1 again at 45. PumpkinPieces
        // bends its slices by the same rule, as the profile they come from is still round.
        float out1 = .9f + .1f * MathF.Abs(MathF.Cos(MathF.Atan2(p.X, p.Z) * 4));
        return P(p.X * out1, p.Y, p.Z * out1);
    }

    /// <summary>More points on a smooth line through all of them: a scope brings the fruit close to the eye.</summary>
    static (float, float)[] Flow((float X, float Y)[] line)
    {
        var p = Array.ConvertAll(line, q => new Vector2(q.X, q.Y));
        var flow = new List<(float, float)>();
        for (int i = 0; i < p.Length - 1; i++)
            for (int k = 0; k < 3; k++)
            {
                // At both ends the missing neighbour is replaced by the end point itself.
                Vector2 a = p[Math.Max(0, i - 1)], b = p[i], c = p[i + 1], d = p[Math.Min(p.Length - 1, i + 2)];
                float t = k / 3f;
                // A Catmull-Rom curve from b to c: t = 0 gives b exactly, and a and d only shape
                // the bend.
                var q = b + .5f * t * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)));
                // The curve may swing past the axis near the ends, and a radius must not be
                // negative.
                flow.Add((MathF.Max(0, q.X), q.Y));
            }
        // Each stretch leaves out its end, which the next one starts with, so the last point is
        // added here. The 8 points of the apple become 22.
        return [.. flow, line[^1]];
    }

    public static Solid Apple() => Lathe(28, 0, Detail.Level > .9f ? Flow(apple) : apple).Smooth(80).Gloss(Red, .2f).Tinted()
        .Add(Tube(.01f, .008f, 5, 1, P(0, .19f, 0), P(.015f, .28f, 0)).Wood(Walnut),
            Cut([new(0, 0), new(.06f, .025f), new(.12f, 0), new(.06f, -.02f)], .012f, .004f, .02f).Turn(20, 0, 25).Move(.01f, .25f, 0)
                .Paint(Leaf));

    /// <summary>A star fruit lies on two of its five ribs and shows its star.</summary>
    public static Solid Carambola() => Lathe(50, 0, carambola).Bend(static p =>
    {
        // Five ribs, 72 degrees apart: the factor is 1 on a rib and .5 in the valley 36 degrees
        // on. The 50 sides of the lathe give ten to each rib.
        float out1 = 1 - .5f * MathF.Pow(MathF.Abs(MathF.Sin(MathF.Atan2(p.X, p.Z) * 2.5f)), .8f);
        return P(p.X * out1, p.Y, p.Z * out1);
    }).Smooth(35).Gloss("#f2c530", .2f).Tinted().Add(Limb(P(0, .62f, 0), P(.02f, .7f, 0), .02f, .014f, 6).Wood(Walnut))
        .Move(0, -.32f, 0).Turn(0, -90).Move(0, Lies, 0);

    /// <summary>
    /// Height of the axis when the fruit lies down, for the whole and its slices alike. Two ribs at
    /// 36 degrees from straight down reach Wide * cos 36 = .251, so this is just enough.
    /// </summary>
    const float Lies = .26f;

    /// <summary>Slices, one behind the other.</summary>
    public static Toy CarambolaPieces() => Drinks.Pieces(Enumerable.Range(0, 7).Select(static i =>
    {
        // Seven slices of .09 fill .63 of the length of .64. The radius swells as the whole does:
        // about .13 for the first slice and .31 for the middle one.
        float at = (i + .5f) * .09f, r = Wide * MathF.Pow(MathF.Sin(at / .64f * MathF.PI), .55f);
        // The paler star is smaller but .004 thicker, so it shows on both faces of the slice.
        return Cut(Outline.Star(5, r, r * .5f), .086f, .012f, .02f).Gloss("#f2c530", .2f).Tinted()
            .Add(Cut(Outline.Star(5, r * .8f, r * .4f), .09f, .004f, .02f).Gloss("#f9e58c", .4f)).Move(0, Lies, .32f - at);
    }));

    /// <summary>Pink, with leaves of scale that end in green.</summary>
    public static Solid Dragon()
    {
        var leaf = Scale().Gloss(Peel, .3f).Where(static p => p.Y > .075f, Leaf);
        var s = Lathe(28, 0, dragon).Gloss(Peel, .3f);
        for (int row = 0; row < 3; row++)
        {
            // Rows at .12, .235 and .35 lean by 24, 0 and -24 degrees. Taking .012 off the radius
            // sinks the roots of the scales into the skin.
            float height = .12f + row * .115f, r = Radius(dragon, height) - .012f, lean = 24 - row * 24;
            // Six scales stand 60 degrees apart, and each row is turned by 30 more, so that they
            // cover the gaps of the row below.
            s.Add(leaf.Copy().Turn(0, lean).Repeat(6, (l, i) => l.Move(0, height, r).Turn(i * 60 + row * 30)));
        }
        return s.Add(Tuft());
    }

    static Solid Scale() => Cut([new(-.055f, 0), new(.055f, 0), new(.04f, .07f), new(0, .17f), new(-.04f, .07f)], .016f, .005f, .02f)
        .Refine(.06f);
    static Solid Tuft() => Scale().Size(1.1f).Turn(0, 14).Repeat(5, static (l, i) => l.Move(0, .45f, .04f).Turn(i * 72)).Paint(Leaf);

    const string Peel = "#dc3f82";

    /// <summary>
    /// Finds the stretch of the profile around a height and interpolates: .235 on the dragon fruit
    /// gives about .219. Heights must rise from point to point, as equal ones would divide by zero.
    /// Beyond the ends, the nearest stretch is prolonged.
    /// </summary>
    static float Radius((float Radius, float Height)[] profile, float height)
    {
        int i = 1;
        while (i < profile.Length - 1 && profile[i].Height < height) i++;
        var (a, b) = (profile[i - 1], profile[i]);
        return float.Lerp(a.Radius, b.Radius, (height - a.Height) / (b.Height - a.Height));
    }

    /// <summary>White inside, full of black seeds.</summary>
    public static Toy DragonPieces() =>
        Drinks.Piece(Drinks.Pieces(Slices(dragon, 8, .25f, Dragon(), s => Seeds(s.Gloss(Snow, .4f), .72f, .045f))), Tuft());

    public static Toy MelonPieces() =>
        Drinks.Pieces(Slices(melon, 8, .25f, Melon(), static s => Seeds(s.Gloss("#e84f4a", .5f), .9f, .12f)));

    public static Toy PumpkinPieces() => Drinks.Pieces(Slices(pumpkin, 8, .2f, Pumpkin(), static s => s.Refine(.14f).Gloss("#f7c46a", .5f))
        .Select(static s => s.Bend(Ribs)));
    public static Toy ApplePieces() => Drinks.Pieces(Slices(apple, 6, .11f, Apple(), static s => s.Gloss("#f9ecc4", .5f)));

    /// <summary>
    /// The sine of large multiples of the place scatters the seeds without a random generator, so
    /// they fall alike each time. A higher limit means fewer: .9 passes about one value in seven,
    /// .72 one in four.
    /// </summary>
    static Solid Seeds(Solid flesh, float rare, float size) => flesh.Refine(size)
        .Where(p => MathF.Sin(p.X * 311 + p.Y * 197 + p.Z * 263) > rare, Ink);

    /// <summary>
    /// The inner points go .82 of the way to the middle, so pieces are thick: .27 from the axis
    /// becomes about .05. Middle is half the height of the fruit. Give an even count, since halving
    /// it drops the remainder.
    /// </summary>
    static List<Solid> Slices((float, float)[] profile, int count, float middle, Solid whole, Func<Solid, Solid> flesh) =>
        Shards.Of(profile, count / 2, [0, .5f, 1], p => Vector3.Lerp(p, P(0, middle, 0), .82f), .45f, Shards.Like(whole), flesh);
}
