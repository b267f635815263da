namespace Models;

/// <summary>Targets that are sawn from boards or turned flat: rings and plates.</summary>
static class Boards
{
    public static IEnumerable<Model> All =>
    [
        new("bullseye", Kind.Thing, () => Bullseye()),
        new("bullseye-small", Kind.Thing, () => Small()),
        new("distance-sign", Kind.Thing, () => Sign()),
        new("rings-hanging", Kind.Hanging, HangingRings),
        new("plate", Kind.Hanging, () => Plate()),
        new("plate-hanging", Kind.Hanging, HangingPlate),
        new("plate-standing", Kind.Thing, () => StandingPlate()),
        new("plate.pieces", Kind.Hanging, PlatePieces),
        new("plate-standing.pieces", Kind.Thing, StandingPieces),
        new("rings", Kind.Hanging, MountedRings),
        new("disc", Kind.Hanging, () => Rings(.15f, Red, Cream, Sun)),
        new("splinter", Kind.Hanging, static () => Chip(.6f, .5f)) { Finest = .36f },
        new("crumb", Kind.Hanging, static () => Chip(1.3f, .12f)) { Finest = .36f },
    ];

    static readonly (float, float)[] plate = [(0, 0), (.12f, -.005f), (.15f, .01f), (.265f, .045f)];

    /// <summary>
    /// Rings of colour from outside to the middle; each stands out a little more, so that its edge catches light. Red ones can be painted.
    /// </summary>
    public static Solid Rings(float radius, params string[] colours) => new Solid().Add([.. colours.Select((c, i) =>
    {
        var ring = Disc(radius * (colours.Length - i) / colours.Length, .05f + i * .012f, .01f, 56 - i * 8).Paint(c, roughness: .3f);
        return c == Red ? ring.Tinted() : ring;
    })]);

    /// <summary>What flies off a thing that was hit: a splinter of wood, or a crumb of china, glass or ice, as long as a unit and in the colour of that thing.</summary>
    static Solid Chip(float slim, float rough) => Cut([new(-.1f, -.03f), new(.02f, -.05f), new(.1f, -.005f), new(.03f, .045f), new(-.08f, .035f)], .03f, 0)
        .Size(1, slim, 1).Paint(Cream, roughness: rough).Tinted();

    public static Solid Bullseye() => Rings(.42f, Red, Cream, Red, Cream, Sun).Move(0, 1.05f, 0)
        .Add(Box(.09f, 1.0f, .06f).Move(0, .5f, -.06f).Add(Box(.5f, .07f, .3f).Move(0, .035f, -.06f)).Wood(Oak));

    /// <summary>A small ring on a thin post.</summary>
    public static Solid Small() => Rings(.15f, Red, Cream, Sun).Move(0, 1.5f, 0)
        .Add(Limb(P(0, 0, -.03f), P(0, 1.5f, -.03f), .018f, .018f, 6).Wood(Walnut));

    /// <summary>Stands beside a field; a number is written on it later.</summary>
    public static Solid Sign() => Box(.09f, 1, .06f, .015f).Move(0, .5f, -.05f).Wood(Walnut)
        .Add(Box(.66f, .42f, .05f, .02f).Move(0, 1, 0).Paint(Red).Tinted(), Box(.58f, .34f, .06f, .015f).Move(0, 1, 0).Paint(Cream));

    /// <summary>Rings without a post, for whatever carries them.</summary>
    public static Toy MountedRings() => Rings(.33f, Red, Cream, Red, Sun);

    public static Toy HangingRings() => Hung(Rings(.33f, Red, Cream, Red, Sun), .3f);

    /// <summary>Colliders of round things have the shape of the plain one; what stands close by is rounder.</summary>
    public static Solid Plate(int steps = 32) => Lathe(steps, .01f, (0, -.02f), (.12f, -.02f), (.15f, 0), (.26f, .035f), (.265f, .05f), (.15f, .02f),
        (0, .012f))
        .Paint(Cream, roughness: .12f)
        .Add(Lathe(steps, .003f, (.168f, .004f), (.262f, .038f), (.2665f, .0555f), (.168f, .031f)).Paint(Red, roughness: .12f).Tinted())
        .Turn(0, 90).Add(Disc(.07f, .012f, .003f, steps * 5 / 8).Move(0, 0, .016f).Paint(Red).Tinted());

    public static Toy HangingPlate() => Hung(Plate().Size(1.15f), .28f);

    public static Solid StandingPlate() => Plate(48).Size(1.1f).Move(0, .29f, 0).Add(Foot());

    public static Toy PlatePieces() => Drinks.Pieces(PlateShards());

    public static Toy StandingPieces() =>
        Drinks.Piece(Drinks.Pieces(PlateShards().Select(s => s.Size(1.1f).Move(0, .29f, 0))), Foot());

    /// <summary>Holds a plate upright.</summary>
    public static Solid Foot() => Box(.26f, .05f, .16f, .015f).Move(0, .025f, -.03f).Wood(Walnut);

    static IEnumerable<Solid> PlateShards()
    {
        // The profile is the underside; what the player sees is its inside.
        var pieces = Shards.Of(plate, 5, [0, .45f, 1], p => p + P(0, .018f, 0), .7f, s => s.Paint(Cream, roughness: .12f),
            s => s.Paint(Cream, roughness: .12f).Where(p => p.X * p.X + p.Z * p.Z is > .028f or < .004f, Red, tinted: true));
        return pieces.Select(s => s.Turn(0, 90));
    }

    /// <summary>On a rope of one metre: whoever hangs it up gives the joint "rope" the height that it needs.</summary>
    static Toy Hung(Solid s, float from) => new Toy().Part("target", "", P(0, 0, 0), s)
        .Part("rope", "target", P(0, from, 0), Tube(.009f, .009f, 5, .5f, P(0, 0, 0), P(0, 1, 0)).Paint(Cream));
}
