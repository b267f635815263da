namespace Models;

/// <summary>What stands on shelves and breaks or tumbles: bottles, cans, vases.</summary>
static class Drinks
{
    public static IEnumerable<Model> All =>
    [
        new("bottle", Kind.Thing, () => Bottle()),
        new("bottle.pieces", Kind.Thing, BottlePieces),
        new("can", Kind.Thing, LooseCan),
        new("vase", Kind.Thing, () => Vase()),
        new("vase.pieces", Kind.Thing, VasePieces),
    ];

    static readonly (float, float)[] shell =
    [
        (0, .02f), (.05f, 0), (.115f, 0), (.125f, .05f), (.125f, .36f), (.10f, .45f), (.048f, .55f), (.042f, .70f), (.055f, .705f),
            (.055f, .745f), (0, .745f),
    ];

    static readonly (float, float)[] belly =
    [
        (0, 0), (.075f, 0), (.08f, .02f), (.15f, .16f), (.14f, .25f), (.06f, .36f), (.055f, .39f), (.09f, .44f),
    ];

    /// <summary>
    /// The first worked example: a glass shell, the drink inside, a paper label, a star bent around it and a cap. Four lathes and
    /// a board. Whoever places a bottle may paint the glass and what is in it.
    /// </summary>
    public static Solid Bottle(string mark = Red)
    {
        const string green = "#3f9b57";
        var glass = Lathe(24, .03f, shell).Paint(green, Surface.Glass).Tinted();
        var drink = Lathe(20, .03f, (0, .03f), (.108f, .03f), (.110f, .34f), (.101f, .395f), (0, .398f)).Gloss(green, .15f).Tinted();
        var label = Lathe(24, .004f, (.126f, .115f), (.130f, .12f), (.130f, .28f), (.126f, .285f)).Gloss(Cream, .7f);
        var rims = Band(.124f, .1315f, .10f, .116f).Add(Band(.124f, .1315f, .284f, .30f)).Gloss(mark, .6f);
        var star = Star(.062f, .012f).Refine(.04f).Move(0, .20f, 0).Wrap(.131f).Paint(mark);
        var cap = Lathe(16, .012f, (0, .74f), (.058f, .735f), (.062f, .75f), (.056f, .80f), (0, .80f)).Metal(Brass, .28f);
        return glass.Add(drink, label, rims, star, cap);
    }

    /// <summary>Its shards; the neck stays whole.</summary>
    public static Toy BottlePieces()
    {
        Solid Glass(Solid s) => s.Paint("#3f9b57", Surface.Glass).Tinted();
        var toy = Pieces(Shards.Of(shell[..7], 5, [0, .42f, 1], p => Vector3.Lerp(p, P(0, .25f, 0), .07f), .8f,
            Shards.Like(Bottle()), Glass));
        var neck = Lathe(14, .01f, (.04f, .55f), (.048f, .55f), (.042f, .70f), (.055f, .705f), (.055f, .745f), (0, .745f), (0, .73f),
            (.035f, .70f), (.04f, .55f));
        return Piece(toy, Glass(neck).Add(Lathe(14, .012f, (0, .74f), (.058f, .735f), (.062f, .75f), (.056f, .80f), (0, .80f))
            .Metal(Brass, .28f)));
    }

    public static Solid Can() => Lathe(24, .008f, (0, .012f), (.135f, .012f), (.14f, 0), (.15f, .01f), (.15f, .035f), (.142f, .045f),
        (.142f, .325f), (.15f, .335f), (.15f, .36f), (.14f, .37f), (.135f, .355f), (0, .355f)).Metal(Tin, .26f)
        .Add(
            Lathe(24, .002f, (.14f, .054f), (.1445f, .056f), (.1445f, .314f), (.14f, .316f)).Paint(Red).Tinted(),
            Lathe(24, .002f, (.14f, .10f), (.1465f, .102f), (.1465f, .258f), (.14f, .26f)).Gloss(Cream, .6f),
            Disc(.055f, .014f, .004f, 16).Refine(.04f).Move(0, .18f, 0).Wrap(.145f).Paint(Red).Tinted());

    /// <summary>A can as one part, so that it can be knocked off whatever it stands on.</summary>
    public static Toy LooseCan() => new Toy().Part("can", "", P(0, .185f, 0), Can().Move(0, -.185f, 0));

    public static Solid Vase() => Lathe(22, .02f, [.. belly, (.07f, .44f), (.04f, .38f), (0, .3f)]).Gloss(Red, .14f).Tinted()
        .Add(Lathe(22, .004f, (.13f, .135f), (.153f, .135f), (.158f, .19f), (.154f, .22f), (.13f, .22f)).Gloss(Cream, .2f));

    public static Toy VasePieces() => Pieces(Shards.Of(belly, 5, [0, .5f, 1], p => Vector3.Lerp(p, P(0, .22f, 0), .12f), .8f,
        Shards.Like(Vase(), isClean: false), s => s.Paint("#e8b89a", Surface.Paint, .7f)));

    /// <summary>One part for each piece, with its middle as the joint, so that it spins as a loose thing does.</summary>
    internal static Toy Pieces(IEnumerable<Solid> pieces)
    {
        var toy = new Toy();
        foreach (var s in pieces) Piece(toy, s);
        return toy;
    }

    internal static Toy Piece(Toy toy, Solid s)
    {
        var (low, high) = s.Bounds();
        var middle = (low + high) / 2;
        return toy.Part($"piece{toy.Joints.Count}", "", middle, s.Move(-middle));
    }
}
