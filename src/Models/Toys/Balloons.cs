/*
 * Builds a balloon and a barrel as solids turned on a lathe, and the barrel a second time as a toy
 * of loose pieces. The list at the top pairs names with builders that run when called, so reading
 * it makes no shapes. Whole barrel and staves share one profile, so a change to it reshapes both,
 * while the hoops have radii of their own that must follow by hand.
 */
namespace Models;

/// <summary>What floats and what rolls.</summary>
static class Balloons
{
    public static IEnumerable<Model> All =>
    [
        new("balloon", Kind.Hanging, () => Balloon()),
        new("barrel", Kind.Thing, () => Barrel()),
        new("barrel.pieces", Kind.Thing, BarrelPieces),
    ];

    /// <summary>On a string of its own, unless somebody holds it by another one.</summary>
    public static Solid Balloon(bool isHeld = false)
    {
        var skin = Lathe(24, 0, [.. Enumerable.Range(0, 13).Select(i =>
        {
            // The angle runs from 0 at the bottom to half a turn at the top. The cosine term makes
            // the lower half slimmer: the radius is about .23 at i = 3 but .28 at i = 9. Both ends
            // are set to 0 outright, as the sine of a rounded pi is not quite 0.
            float a = i * MathF.PI / 12;
            return (i is 0 or 12 ? 0 : .36f * MathF.Sin(a) * (1 - .16f * MathF.Cos(a)), -.45f * MathF.Cos(a));
        })]).Gloss(Red, .16f).Tinted();
        var knot = Lathe(10, .01f, (0, -.44f), (.02f, -.455f), (.055f, -.51f), (0, -.49f)).Flip().Smooth().Paint(Red).Tinted();
        if (isHeld) return skin.Add(knot);
        var cord = Tube(.013f, .013f, 5, .3f, P(0, -.48f, 0), P(.04f, -.8f, 0), P(-.03f, -1.1f, .03f), P(.02f, -1.5f, 0)).Paint(Cream);
        // The sway is 0 down to y = -.5, so the cord stays at the knot, and grows to .15 at its
        // lower end, y = -1.5.
        return skin.Add(knot, cord.Sways(p => Math.Clamp(-.5f - p.Y, 0, 1) * .15f));
    }

    /// <summary>
    /// Pairs of radius and height, from the floor up; widest at half height.
    /// </summary>
    static readonly (float, float)[] barrel = [(.31f, 0), (.345f, .2f), (.36f, .45f), (.345f, .7f), (.31f, .9f)];

    public static Solid Barrel(string colour = Red)
    {
        var s = Lathe(28, .012f, [(0, .03f), (.27f, .03f), (.28f, 0), .. barrel, (.28f, .9f), (.27f, .86f), (.26f, .86f)])
            .Paint(colour, roughness: .4f).Tinted();
        s.Add(Lid(.275f, .02f).Move(0, .862f, 0).Wood(Oak));
        // The radii follow the bulge. At y = .12 the wall is about .331 wide, so a hoop with r =
        // .337 starts inside it at .325 and stands out to .345.
        foreach (var (y, r) in new[] { (.12f, .337f), (.29f, .357f), (.61f, .357f), (.78f, .337f) })
            s.Add(Lathe(28, 0, (r - .012f, y - .03f), (r + .008f, y - .022f), (r + .008f, y + .022f), (r - .012f, y + .03f))
                .Metal(Brass, .3f));
        // Refine comes before Wrap, since a flat star needs points between its corners to bend.
        // The .362 lies just outside the widest radius, .36.
        return s.Add(Star(.13f, .02f).Refine(.07f).Move(0, .45f, 0).Wrap(.362f).Paint(Cream));
    }

    /// <summary>Its staves, its lid and two hoops.</summary>
    public static Toy BarrelPieces()
    {
        // The inside of the staves is the same profile with x and z cut to nine tenths, so .36
        // becomes .324 and heights stay.
        var toy = Drinks.Pieces(Shards.Of(barrel, 8, [0, 1], p => p * P(.9f, 1, .9f), 0, s => s.Paint(Red, roughness: .4f).Tinted(),
            s => s.Wood(Oak)));
        Drinks.Piece(toy, Lid(.27f, .04f).Move(0, .87f, 0).Wood(Oak));
        foreach (float y in new[] { .29f, .61f })
            Drinks.Piece(toy, Lathe(24, .006f, (.34f, y - .03f), (.365f, y - .03f), (.365f, y + .03f), (.34f, y + .03f), (.34f, y - .03f))
                .Metal(Brass, .3f));
        return toy;
    }
}
