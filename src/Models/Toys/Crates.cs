namespace Models;

/// <summary>Boxes to break, of wood, of cardboard and of ice.</summary>
static class Crates
{
    public static IEnumerable<Model> All =>
    [
        new("crate-small", Kind.Thing, () => Wooden()),
        new("crate-small.pieces", Kind.Thing, WoodenPieces),
        new("ice-block", Kind.Thing, () => Frozen()),
        new("ice-block.pieces", Kind.Thing, FrozenPieces),
        new("carton.pieces", Kind.Thing, CartonPieces),
    ];

    const float Width = .8f, Height = .55f, Depth = .55f, Wall = .05f;
    const string Board = "#d69a58";

    /// <summary>Boards with gaps, two posts in front, and a stencil.</summary>
    public static Solid Wooden() => Places(static (x, y, z) => Box(x, y, z, .012f).Wood(Board, .5f))
        .Aggregate(new Solid(), static (s, b) => s.Add(b))
        .Add(Box(Width - .12f, Height - .04f, Depth - .12f, .01f).Move(0, Height / 2, 0).Wood(Walnut),
            Stencil());

    static Solid Stencil() => Star(.13f, .02f).Move(0, Height / 2, Depth / 2 + .01f).Paint(Red);

    /// <summary>Its boards; the one in the middle of the front has the stencil.</summary>
    public static Toy WoodenPieces() => Drinks.Pieces(Places(static (x, y, z) => Box(x, y, z, .012f).Wood(Board, .5f))
        .Select(static (b, i) => i == 1 ? b.Add(Stencil()) : b));

    /// <summary>Three boards in front and behind, a wall at each side, the lid.</summary>
    static IEnumerable<Solid> Places(Func<float, float, float, Solid> board)
    {
        const float row = Height / 3;
        foreach (int side in new[] { 1, -1 })
        {
            for (int i = 0; i < 3; i++) yield return board(Width, row - .014f, Wall).Move(0, row * (i + .5f), side * (Depth - Wall) / 2);
            yield return board(Wall, Height - .03f, Depth - 2 * Wall).Move(side * (Width - Wall) / 2, Height / 2, 0);
        }
        yield return board(Width + .03f, Wall, Depth + .03f).Move(0, Height, 0);
    }

    const string Brown = "#d9ab72";

    public static Toy CartonPieces()
    {
        const float x = .62f, y = .55f, z = .5f, thin = .02f;
        Solid Side(float a, float b, float c) => Box(a, b, c, .006f).Felt(Brown, .5f);
        Solid front = Side(x, y, thin), side = Side(thin, y, z - thin * 2), flap = Side(x / 2 - .01f, thin, z);
        var tape = Box(x * .16f, y, thin + .008f, .004f).Gloss("#efd9a8", .5f);
        return Drinks.Pieces(
        [
            front.Copy().Add(tape).Move(0, y / 2, z / 2), front.Move(0, y / 2, -z / 2),
            side.Copy().Move(x / 2, y / 2, 0), side.Move(-x / 2, y / 2, 0),
            flap.Copy().Move(x / 4, y, 0), flap.Move(-x / 4, y, 0), Side(x, thin, z).Move(0, thin / 2, 0),
        ]);
    }

    const float Ice = .6f;

    /// <summary>A block of ice with a red star in it.</summary>
    public static Solid Frozen() => Frost(Box(Ice, Ice, Ice, .05f)).Move(0, Ice / 2, 0).Add(Core(),
        Box(Ice * .9f, .07f, Ice * .9f, .03f).Move(0, Ice, 0).Felt(Snow, .6f));

    /// <summary>Eight lumps, and the star.</summary>
    public static Toy FrozenPieces()
    {
        var toy = Drinks.Pieces(Enumerable.Range(0, 8).Select(static i =>
        {
            Vector3 corner = P(i % 2 - .5f, i / 2 % 2 - .5f, i / 4 - .5f), size = P(.5f + .05f * (i % 3), .5f, .5f) * Ice;
            return Frost(Box(size.X, size.Y, size.Z, .05f)).Move(corner * Ice * .5f + P(0, Ice / 2, 0));
        }));
        return Drinks.Piece(toy, Core());
    }

    /// <summary>It glows a little, for the ice keeps the light from it.</summary>
    static Solid Core() => Star(.17f, .08f).Glow("#d8453a").Move(0, Ice / 2, 0);

    static Solid Frost(Solid s) => s.Paint("#a5dcf2", Surface.Glass, .1f);
}
