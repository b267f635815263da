using static System.MathF;

namespace Models;

/// <summary>Level 310: the curtain smiles when it is shut, and nobody wants to leave.</summary>
public sealed class CurtainCall : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("curtain-call", Kind.Thing, Curtain) { Finest = .52f, Look = Look.Revue },
        new("duck-ruff", Kind.Hanging, Ruff) { Finest = .34f },
    ];

    /// <summary>
    /// A "left" and a "right" curtain, each with an eye and half a smile, and "1" to "4" before them, who run to the middle. It is placed by the boards of its stage, as wide as the view and 23 high; closed, the
    /// halves meet 12 farther in.
    /// </summary>
    static Toy Curtain()
    {
        var s = Limb(P(-3.4f, 4.5f, 0), P(3.4f, 4.5f, 0), .05f, .05f, 10).Metal(Brass)
            .Add(Box(6.6f, .16f, 1.6f, .03f).Move(0, .02f, .5f).Wood("#a9764f"),
            Box(6, .3f, .34f, .03f).Move(0, .25f, .6f).Wood("#b98a5f"), Box(6.6f, 1, .1f, .03f).Move(0, -.5f, 1.22f).Wood("#8a5f44"));
        for (int i = 0; i < 17; i++) s.Add(Disc(.09f, .05f, .01f, 16).Move(-2.8f + i * .35f, .05f, 1.28f)
            .Glow(i % 2 == 0 ? Lamp : "#f3cf86"));
        for (int i = 0; i < 11; i++) s.Add(Egg(.34f, .3f, .1f, 18).Move(-3 + i * .6f, 4.5f, .22f).Felt(i % 2 == 0 ? OperaCast.Velvet
            : OperaCast.Fold, .6f), Egg(.06f, .1f, .05f, 10).Move(-3 + i * .6f, 4.17f, .26f).Felt(Plank, .6f));
        // the last picture of the opera: a rising sun behind a castle
        s.Add(Box(3.8f, 4.4f, .04f, .01f).Move(0, 2.2f, -.6f).Paint("#8fc4dd"), Disc(.85f, .04f, .01f, 40).Move(0, 2, -.54f).Paint("#ffd257"));
        for (int i = 0; i < 13; i++) s.Add(Cut([new(-.09f, .95f), new(.09f, .95f), new(.2f, 1.9f), new(-.2f, 1.9f)], .02f, .004f, .01f)
            .Turn(0, 0, (i - 6) * 18).Move(0, 2, -.56f).Paint("#fbe3a0"));
        s.Add(Egg(1.7f, .9f, .05f, 30).Move(-.9f, .1f, -.5f).Paint("#7fb86e"), Egg(1.7f, .7f, .05f, 30).Move(1, .1f, -.46f).Paint("#93c97c"));
        var toy = new Toy().Part("stage", "", P(0, 0, 0), s);
        foreach (int x in new[] { -1, 1 })
        {
            const int folds = 9;
            const float wide = 2.5f;
            var cloth = new Solid();
            // folds hang from the inner edge, x = 0, to the outside
            for (int i = 0; i < folds; i++) cloth.Add(Lathe(14, 0, (0, 0), (.19f, 0), (.16f, 4.45f), (0, 4.45f)).Size(1, 1, .6f)
                .Move(.15f + i * (wide / folds), .08f, 0).Felt(i % 2 == 0 ? OperaCast.Velvet : OperaCast.Fold, .6f));
            cloth.Add(Box(wide, .1f, .06f, .02f).Move(wide / 2, .24f, .12f).Metal(Brass),
                Egg(.42f, .52f, .08f, 30).Move(1, 3, .14f).Paint(Snow), Egg(.2f, .28f, .06f, 22).Move(.84f, 2.94f, .2f).Paint(Ink),
                Ball(.07f, 12).Move(.9f, 3.08f, .25f).Paint(Snow),
                Egg(.44f, .08f, .06f, 18).Turn(0, 0, -12).Move(1.04f, 3.74f, .14f).Felt("#6f2f3b", .6f),
                Egg(.26f, .18f, .05f, 18).Move(1.9f, 2.2f, .13f).Felt("#d98a84", .6f),
                Tube(.1f, .06f, 12, 1, [.. Enumerable.Range(0, 9).Select(i => i / 8f).Select(t => P(t * 1.6f, 1.44f + .66f * t * t, .16f))])
                .Paint(Cream));
            toy.Part(x < 0 ? "left" : "right", "stage", P(x * 1.5f, 0, .05f), cloth.Size(x, 1, 1));
        }
        for (int i = 0; i < 4; i++) toy.Part($"{i + 1}", "stage", P(-1.65f + i * 1.1f, .12f, .9f));
        return toy;
    }

    /// <summary>A ruff for a duck.</summary>
    static Toy Ruff()
    {
        var s = new Solid();
        for (int i = 0; i < 12; i++) s.Add(Egg(.09f, .045f, .07f, 8).Turn(i * 30)
            .Move(.15f * Sin(i * PI / 6), .02f * (i % 2), .15f * Cos(i * PI / 6)).Felt(Snow, .5f));
        return s;
    }
}
