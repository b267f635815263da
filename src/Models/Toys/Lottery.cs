namespace Models;

/// <summary>The toymaker's hat, turned over and full of cards.</summary>
static class Lottery
{
    public static IEnumerable<Model> All =>
    [
        new("lucky-hat", Kind.Thing, () => Hat()),
        new("lucky-card", Kind.Thing, () => Card()),
    ];

    /// <summary>It stands on its crown, 8 wide and 4.5 high.</summary>
    static Solid Hat() => Lathe(56, .05f, (0, 0), (2.3f, 0), (2.6f, .2f), (2.45f, 2.1f), (2.62f, 3.9f), (3.1f, 4.1f), (4, 4.32f), (4.02f, 4.5f),
        (3, 4.36f), (2.4f, 4.1f), (2.2f, 2.1f), (2.2f, 1.2f), (0, 1.2f)).Felt("#5d4a73", .5f)
        .Add(Lathe(56, .03f, (2.5f, 2.75f), (2.66f, 2.75f), (2.74f, 3.75f), (2.58f, 3.75f), (2.5f, 2.75f)).Felt("#d9a765", .5f),
        Star(.62f, .16f).Turn(0, 0).Move(0, 3.25f, 2.78f).Metal("#f6bd3c", .2f));

    /// <summary>Its back is striped and has a star; the ground can be painted.</summary>
    static Solid Card() => Box(2.1f, 2.9f, .12f, .05f).Paint(Snow)
        .Add(Box(1.8f, 2.6f, .16f, .04f).Paint(Snow).Tinted(), Star(.6f, .1f).Move(0, 0, .1f).Gloss("#fff4dc", .2f));
}
