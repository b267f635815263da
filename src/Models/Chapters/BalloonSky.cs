namespace Models;

/// <summary>Levels 91 to 95: counters that lead away from the player, with a line painted along them.</summary>
public sealed class BalloonSky : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("dachshund", Kind.Hanging, Dachshund),
    ];

    const string Shade = "#5fa8a6", Pale = "#8fc7c1", Dark = "#42627a", Plank = "#d9a765";

    // ---------------------------------------------------------------- the dachshund

    /// <summary>
    /// A long dog on a pole, whose back is a counter: "1" to "3" stand on its line, from the head to the tail, and "4" sits behind them.
    /// Where its tail stands above its nose, all of them are in line. It is placed by the floor of its counter.
    /// </summary>
    static Toy Dachshund()
    {
        const string coat = "#a9693f", tan = "#dca86e", ears = "#7c4a2c";
        var pole = Limb(P(0, -.5f, 0), P(0, -5, 0), .045f, .055f, 10).Metal(Brass).Add(Ball(.085f, 14).Move(0, -.52f, 0).Metal(Brass));
        var dog = Tube(.21f, .19f, 20, 1, P(0, -.25f, .5f), P(0, -.27f, .1f), P(0, -.27f, -.4f), P(0, -.24f, -.86f)).Paint(coat).Where(p => p.Y < -.38f, tan);
        foreach (float z in new[] { .46f, -.78f })
            dog.Add(Limb(P(.13f, -.32f, z), P(.15f, -.55f, z), .075f, .055f, 10).Mirror().Paint(coat), Egg(.07f, .045f, .1f, 12).Move(.15f, -.59f, z + .03f).Mirror().Paint(tan));
        dog.Add(Box(.46f, .05f, 1.66f, .015f).Move(0, -.028f, -.16f).Paint(Dark), Box(.15f, .012f, 1.66f, .003f).Move(0, 0, -.16f).Paint(Snow),
            Box(.5f, .09f, .03f, .01f).Move(0, -.03f, .68f).Paint(Shade), Box(.15f, .1f, .032f, .008f).Move(0, -.03f, .684f).Paint(Snow),
            Box(.03f, .09f, 1.66f, .01f).Move(.24f, -.03f, -.16f).Mirror().Paint(Shade));
        var head = Egg(.2f, .18f, .2f, 22).Paint(coat).Add(Loft(5, (.08f, -.03f, .14f, .11f, 1), (.26f, -.06f, .09f, .075f, 1), (.4f, -.07f, .065f, .055f, 1)).Paint(tan),
            Ball(.055f, 14).Move(0, -.03f, .46f).Paint(Ink), Tube(.03f, .02f, 8, 1, P(0, .165f, .08f), P(0, .12f, .17f), P(0, .05f, .25f)).Paint(Snow));
        foreach (int x in new[] { -1, 1 })
            head.Add(Egg(.055f, .065f, .04f, 14).Move(x * .085f, .075f, .165f).Paint(Snow), Ball(.032f, 12).Move(x * .08f, .075f, .195f).Paint(Ink),
                Egg(.05f, .2f, .11f, 16).Turn(0, 0, x * 14).Move(x * .21f, -.09f, -.01f).Paint(ears));
        var tail = Tube(.05f, .022f, 10, 1, P(0, 0, 0), P(0, .16f, -.13f), P(0, .5f, -.17f), P(0, .92f, -.1f)).Paint(coat)
            .Add(Ball(.075f, 14).Move(0, .96f, -.1f).Paint(Snow));
        var toy = new Toy().Part("pole", "", P(0, 0, 0), pole).Part("dog", "pole", P(0, 0, 0), dog)
            .Part("head", "dog", P(0, -.16f, .78f), head).Part("tail", "dog", P(0, -.14f, -1), tail);
        for (int i = 0; i < 4; i++) toy.Part($"{i + 1}", "dog", P(0, 0, .42f - i * .38f));
        return toy;
    }
}
