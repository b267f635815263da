/*
 * Builds a clay jug, its shards and the rope. Jug and JugPieces share the outline belly, so whole
 * and broken jug keep one shape. The jug rises from y 0, while the rope hangs down from there.
 */
namespace Models;

/// <summary>Clay jugs that hang by their necks, each with what it hangs on. They are placed by the knot.</summary>
static class Jugs
{
    public static IEnumerable<Model> All =>
    [
        new("jug", Kind.Hanging, () => Jug()),
        new("jug.pieces", Kind.Hanging, JugPieces),
        new("rope", Kind.Hanging, () => Rope()),
    ];

    const string Clay = "#d9774a";

    /// <summary>
    /// Radius and height of the outside, from the foot to the lip. Jug adds three points that lead
    /// back down inside the neck, so that the mouth looks hollow.
    /// </summary>
    static readonly (float, float)[] belly =
    [
        (0, 0), (.1f, 0), (.12f, .02f), (.21f, .17f), (.215f, .26f), (.16f, .38f), (.085f, .44f), (.08f, .49f), (.115f, .54f),
    ];

    public static Solid Jug()
    {
        var wall = Lathe(24, .02f, [.. belly, (.095f, .54f), (.06f, .48f), (0, .4f)]).Gloss(Clay, .25f).Tinted();
        var band = Lathe(24, .004f, (.18f, .185f), (.2165f, .19f), (.219f, .235f), (.216f, .265f), (.18f, .27f)).Gloss(Cream, .3f);
        var ear = Tube(.024f, .024f, 8, 1, P(.1f, .47f, 0), P(.2f, .48f, 0), P(.225f, .4f, 0), P(.18f, .33f, 0)).Gloss(Clay, .25f).Tinted();
        var dots = new Solid();
        // Seven dots, 360 / 7 or about 51.4 degrees apart, half sunk into the cream band.
        for (int i = 0; i < 7; i++) dots.Add(Ball(.014f, 6).Move(0, .228f, .217f).Turn(i * 360f / 7).Paint(Navy));
        return wall.Add(band, ear.Mirror(), dots, Band(.082f, .1f, .44f, .49f).Felt("#a8794a"));
    }

    /// <summary>
    /// Inner points move only .12 of the way to the middle, which leaves thin walls: .215 at the
    /// widest becomes about .19.
    /// </summary>
    public static Toy JugPieces() => Drinks.Pieces(Shards.Of(belly, 5, [0, .5f, 1], p => Vector3.Lerp(p, P(0, .25f, 0), .12f), .8f,
        Shards.Like(Jug()), s => s.Paint("#f0b48c", Surface.Paint, .7f)));

    /// <summary>A metre of rope below a ring.</summary>
    public static Solid Rope() => Ringlet(.035f, .01f, 14, 6).Move(0, -.02f, 0).Metal(Brass)
        .Add(Tube(.011f, .011f, 6, .3f, P(0, -.05f, 0), P(0, -1, 0)).Felt("#a8794a"));
}
