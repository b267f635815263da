/*
 * Turns vases and plates into solids, and builds a broken twin of each as a toy of loose parts.
 * The twins share a profile or measures, or use matching ones, so that the shards fill the place
 * of the whole. Shards cuts and colours the bits, and Drinks.Pieces gives each its own joint;
 * handles, lid and foot follow through Drinks.Piece and stay unbroken. Change a profile, shift or
 * scale in one twin and the other must follow.
 */
namespace Models;

/// <summary>Fired clay: vases and plates that each have a ware of their own.</summary>
static class Crockery
{
    public static IEnumerable<Model> All =>
    [
        new("amphora", Kind.Thing, () => Amphora()),
        new("amphora.pieces", Kind.Thing, AmphoraPieces),
        new("jar", Kind.Thing, () => Jar()),
        new("jar.pieces", Kind.Thing, JarPieces),
        new("plate-scalloped", Kind.Thing, () => Scalloped()),
        new("plate-scalloped.pieces", Kind.Thing, ScallopedPieces),
        new("plate-sunny", Kind.Thing, () => Sunny()),
        new("plate-sunny.pieces", Kind.Thing, SunnyPieces),
    ];

    const string Clay = "#d98a52", Blue = "#2f6fb0";

    /// <summary>
    /// Pairs of radius and height, from the middle of the foot up the outside to the lip. The whole
    /// vase appends points that lead back to the axis and close it; the shards take the outer wall
    /// alone.
    /// </summary>
    static readonly (float, float)[]
        amphora = [(0, 0), (.075f, 0), (.07f, .03f), (.13f, .16f), (.165f, .32f), (.15f, .44f), (.06f, .54f), (.055f, .6f), (.095f, .66f)],
        jar = [(0, 0), (.1f, 0), (.105f, .02f), (.19f, .13f), (.2f, .24f), (.15f, .34f), (.1f, .365f), (.1f, .4f)];

    // ---------------------------------------------------------------- vases

    /// <summary>Slim, with two handles and a dark band.</summary>
    public static Solid Amphora()
    {
        var s = Lathe(26, .02f, [.. amphora, (.075f, .66f), (.04f, .58f), (0, .5f)]).Paint(Clay, roughness: .5f);
        var stars = Star(.034f, .012f).Turn(0, 0, 36).Repeat(9, static (p, i) => p.Copy().Move(0, .325f, .166f).Turn(i * 40));
        return s.Add(Lathe(26, .004f, (.14f, .25f), (.1605f, .25f), (.168f, .32f), (.1635f, .4f), (.14f, .4f)).Paint(Ink, roughness: .4f),
            Band(.05f, .068f, .555f, .58f).Paint(Ink), stars.Paint(Clay), Handle().Mirror());
    }

    static Solid Handle() => Tube(.016f, .016f, 7, .6f, P(.055f, .6f, 0), P(.13f, .625f, 0), P(.165f, .55f, 0), P(.13f, .44f, 0))
        .Paint(Clay, roughness: .5f);

    public static Toy AmphoraPieces()
    {
        // The lambda makes the inner face by drawing a point 12% towards the middle: radius .165
        // at height .32 becomes about .145, which leaves a wall some .02 thick.
        var toy = Drinks.Pieces(Shards.Of(amphora, 5, [0, .5f, 1], static p => Vector3.Lerp(p, P(0, .3f, 0), .12f), .7f,
            Shards.Like(Amphora()), static s => s.Paint("#efb98c", roughness: .8f)));
        // The handles go in singly, not as a mirrored pair, because Piece sets the joint at the
        // middle of the bounds: a pair would spin as one part about the vase's axis.
        Drinks.Piece(toy, Handle());
        return Drinks.Piece(toy, Handle().Size(-1, 1, 1));
    }

    /// <summary>Round and white with blue flowers, and a lid.</summary>
    public static Solid Jar()
    {
        var flower = Cut(Outline.Star(6, .058f, .02f), .012f, .003f, .03f).Refine(.05f).Wrap(.2f).Paint(Blue);
        return Lathe(28, .015f, [.. jar, (0, .4f)]).Gloss(Snow, .12f).Add(
            Band(.185f, .1965f, .12f, .137f).Add(Band(.16f, .174f, .3f, .317f)).Gloss(Blue, .15f),
            flower.Repeat(6, static (f, i) => f.Move(0, .215f, 0).Turn(i * 60)), Top());
    }

    static Solid Top() => Lathe(24, .012f, (0, .395f), (.12f, .395f), (.115f, .43f), (.03f, .46f), (0, .46f)).Gloss(Blue, .15f)
        .Add(Ball(.032f, 12).Move(0, .48f, 0).Gloss(Snow, .12f));

    public static Toy JarPieces() => Drinks.Piece(Drinks.Pieces(Shards.Of(jar, 5, [0, .5f, 1],
        static p => Vector3.Lerp(p, P(0, .2f, 0), .1f), .8f,
        Shards.Like(Jar()), static s => s.Gloss(Blue, .3f))), Top());

    // ---------------------------------------------------------------- plates

    static readonly (float, float)[]
        dish = [(0, -.02f), (.13f, -.02f), (.16f, 0), (.275f, .035f), (.28f, .05f), (.16f, .02f), (0, .012f)],
        rim = [(.19f, .007f), (.276f, .033f), (.281f, .0515f), (.19f, .0315f)],
        underside = [(0, 0), (.13f, -.005f), (.16f, .01f), (.28f, .045f)];

    /// <summary>A rim of eight scallops around a flower.</summary>
    public static Solid Scalloped() => China(Lathe(72, .01f, dish).Bend(Scallops))
        .Add(China(Lathe(72, .003f, rim).Bend(Scallops), Blue).Tinted()).Turn(0, 90)
        .Add(Cut(Outline.Star(8, .1f, .05f), .012f, .003f, .02f).Move(0, 0, .016f).Paint(Blue).Tinted(),
            Disc(.032f, .014f, .003f, 14).Move(0, 0, .02f).Paint(Sun)).Size(1.1f).Move(0, .34f, 0).Add(Boards.Foot());

    static Solid China(Solid s, string colour = Snow) => s.Paint(colour, roughness: .12f);

    /// <summary>
    /// Pushes the edge in and out eight times around. Nothing moves within radius .2, so the middle
    /// stays round; from there the push grows, and at .28 a crest reaches about .30 and a hollow
    /// .26. Dish and rim must share this bend, or the blue leaves the edge.
    /// </summary>
    static Vector3 Scallops(Vector3 p)
    {
        float r = MathF.Sqrt(p.X * p.X + p.Z * p.Z), outside = MathF.Max(0, (r - .2f) / .08f);
        float wave = 1 + .07f * MathF.Cos(MathF.Atan2(p.X, p.Z) * 8) * outside;
        return P(p.X * wave, p.Y, p.Z * wave);
    }

    public static Toy ScallopedPieces()
    {
        // Rim and flower are colour here, not added solids: blue lies beyond a radius of about
        // .187 and within about .077. The marks come before the turn and scale below, so these
        // limits count in the unscaled plate.
        var pieces = Shards.Of(underside, 5, [0, .45f, 1], static p => p + P(0, .018f, 0), .7f, static s => China(s),
            static s => China(s).Mark(static p => p.X * p.X + p.Z * p.Z is > .035f or < .006f, Blue, tinted: true));
        return Drinks.Piece(Drinks.Pieces(pieces.Select(static s => s.Turn(0, 90).Size(1.1f).Move(0, .34f, 0))), Boards.Foot());
    }

    const float Tile = .5f, Thickness = .03f;

    /// <summary>A square tile with a sun on it.</summary>
    public static Solid Sunny()
    {
        var rays = Cut(Outline.Star(12, .17f, .105f), .012f, .003f, .01f).Paint(Coral);
        return Box(Tile, Tile, Thickness, .012f).Paint(Teal, roughness: .15f).Tinted()
            .Add(Box(Tile - .07f, Tile - .07f, Thickness + .006f, .008f).Paint(Cream, roughness: .15f), rays.Move(0, 0, .02f),
                Disc(.1f, .014f, .003f, 24).Move(0, 0, .024f).Paint(Sun)).Move(0, .29f, 0).Add(Boards.Foot());
    }

    public static Toy SunnyPieces()
    {
        // Later marks paint over earlier ones, so the sun comes last: its disc lies wholly inside
        // the rays. The border at .215 is half of the cream board's .43 in Sunny. Marking precedes
        // the move, while the tile's middle is still at zero.
        var pieces = Shards.OfBoard(Tile, Tile, Thickness).Select(static s => s.Paint(Cream, roughness: .15f)
            .Mark(static p => MathF.Max(MathF.Abs(p.X), MathF.Abs(p.Y)) > .215f, Teal, tinted: true)
            .Mark(IsSun, Coral).Mark(static p => p.Length() < .1f, Sun).Move(0, .29f, 0));
        return Drinks.Piece(Drinks.Pieces(pieces), Boards.Foot());

        // Gives the star of Sunny as a radius for each direction. The remainder tells how far the
        // angle is from the nearest of twelve points: straight up it is 0 and the limit .17, 15
        // degrees on it is a half and the limit .105.
        static bool IsSun(Vector3 p) => new Vector2(p.X, p.Y).Length() <
            float.Lerp(.17f, .105f, 2 * MathF.Abs(MathF.IEEERemainder(MathF.Atan2(p.X, p.Y) * 12 / MathF.Tau, 1)));
    }
}
