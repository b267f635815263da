using static System.MathF;

namespace Models;

/// <summary>Level 460: the house of the magpie who has collected everything.</summary>
public sealed class CollectorHouse : Chapter
{
    public override IEnumerable<Model> Models =>
    [
        new("collector-house", Kind.Thing, House) { Finest = .5f },
        new("collector-magpie", Kind.Hanging, Magpie) { Finest = .6f },
        new("collector-duster", Kind.Hanging, Duster) { Finest = .6f },
    ];

    const string Marble = Museum.Marble, Vein = Museum.Vein, Slate = Museum.Slate, Linen = Museum.Linen, Gilt = Museum.Gilt,
        Wall = "#6c8f91";
    const float Inside = 1.17f;             // height of a case

    static Vector3 CaseAt(int i) => P(i % 2 == 0 ? -1.72f : 1.72f, .72f + i / 2 * 1.3f, .1f);

    /// <summary>
    /// A museum, 5.4 wide and 5.5 high. Its six cases, from below, at the left and at the right, are "1" to "6", behind "pane1" to "pane6". A frieze shows in which
    /// order they open, and a "star" goes along it. In the middle are three old plates, glued; somebody stands on the "stairs".
    /// </summary>
    static Toy House()
    {
        var s = Box(5.3f, 4.7f, .3f, .04f).Move(0, 2.35f, -.62f).Paint(Wall)
            .Add(Box(5.6f, .3f, 1.3f, .05f).Move(0, .15f, -.1f).Paint(Marble),
            Box(5.5f, .18f, .9f, .03f).Move(0, 4.62f, -.3f).Paint(Marble),
            Box(5.6f, .16f, 1, .03f).Move(0, 5.5f, -.3f).Paint(Marble), Box(5.3f, .8f, .3f, .02f).Move(0, 5.06f, -.34f).Paint(Linen),
                Box(5.5f, .08f, .9f, .03f).Move(0, 5.62f, -.3f).Felt(Snow, .6f));
        foreach (float x in new[] { .78f, 2.66f })
            s.Add(Lathe(20, .01f, (0, 0), (.2f, 0), (.2f, .1f), (.13f, .18f), (.115f, 4.05f), (.19f, 4.2f), (.19f, 4.26f), (0, 4.26f))
                .Move(x,
                .3f, .24f).Mirror().Paint(Marble));
        for (int i = 0; i < 6; i++) s.Add(Case().Move(CaseAt(i)));
        for (int i = 0; i < 6; i++) s.Add(Picture(i).Move(FriezeAt(i), 5.06f, -.16f));
        for (int i = 0; i < 5; i++) s.Add(Cut([new(.08f, 0), new(-.05f, .07f), new(-.05f, -.07f)], .03f,
            .005f).Move((FriezeAt(i) + FriezeAt(i + 1)) / 2, 5.06f, -.17f).Paint(Slate));
        // The stairs, and on the wall above them what isn't for sale.
        for (int i = 0; i < 5; i++) s.Add(Box(1.3f + i * .14f, .18f, .34f, .02f).Move(0, .8f - i * .18f,
            .5f + i * .26f).Paint(i % 2 == 0 ? "#dedae6" : Vein));
        s.Add(Box(1.3f, .9f, .8f, .03f).Move(0, .45f, 0).Paint(Vein), Box(.5f, .02f, 1.6f, .005f).Turn(0, 34).Move(0, .62f,
            1.02f).Felt(Museum.Velvet, .6f), Glued().Move(0, 3.26f, -.3f));
        var toy = new Toy().Part("house", "", P(0, 0, 0), s).Part("star", "house", P(FriezeAt(0), 4.66f, .18f),
            Star(.17f, .08f).Metal("#ffd35a", .15f));
        for (int i = 0; i < 6; i++) toy.Part($"{i + 1}", "house", CaseAt(i) + P(0, .04f, -.18f)).Part($"pane{i + 1}", "house",
            CaseAt(i) + P(0, .04f, .44f), Pane());
        return toy.Part("stairs", "house", P(0, .9f, .2f));
    }

    static float FriezeAt(int i) => (i - 2.5f) * .84f;

    /// <summary>A case with a golden frame, 1.5 wide, around the middle of its floor.</summary>
    static Solid Case() => Box(1.56f, Inside, .04f, .01f).Move(0, Inside / 2, -.38f).Felt("#e6dfcf", .6f)
        .Add(Box(1.66f, .09f, .8f, .02f).Metal(Gilt, .3f), Box(1.66f, .07f, .8f, .02f).Move(0, Inside + .05f, 0).Metal(Gilt, .3f),
            Box(.06f, Inside, .78f, .015f).Move(.8f, Inside / 2, 0).Mirror().Metal(Gilt, .3f),
        Box(.5f, .14f, .03f, .01f).Move(0, -.05f, .41f).Paint(Cream));

    /// <summary>A grille before a pane, placed by its lower edge, so that it sinks.</summary>
    static Solid Pane()
    {
        var s = Box(1.5f, .05f, .04f, .01f).Move(0, Inside - .07f, 0).Metal(Brass)
            .Add(Limb(P(-.5f, .3f, .02f), P(-.1f, .8f, .02f), .024f, .024f,
            6).Paint(Snow), Limb(P(-.36f, .24f, .02f), P(.06f, .78f, .02f), .014f, .014f, 6).Paint(Snow));
        for (int i = 0; i < 7; i++) s.Add(Limb(P((i - 3) * .235f, .02f, 0), P((i - 3) * .235f, Inside - .06f, 0), .022f, .022f, 6)
            .Metal(Brass));
        return s;
    }

    /// <summary>What the frieze shows, in the order of the opening: .5 wide.</summary>
    static Solid Picture(int i) => i switch
    {
        0 => Disc(.24f, .04f, .01f, 28).Paint("#5b94b8").Add(Ringlet(.16f, .02f, 26, 6).Move(0, 0, .02f).Paint(Snow)),
        1 => Cut([new(-.1f, -.28f), new(.1f, -.28f), new(.1f, .04f), new(.045f, .14f), new(.045f, .28f),
            new(-.045f, .28f), new(-.045f, .14f),
            new(-.1f, .04f)], .04f, .01f, .02f).Paint("#4f8a62"),
        2 => Egg(.12f, .2f, .03f, 16).Turn(0, 0, 38).Move(-.12f, .02f, 0).Mirror().Paint("#a86d9c")
            .Add(Limb(P(0, -.18f, .02f), P(0, .16f, .02f),
            .03f, .03f, 8).Paint(Ink)),
        3 => Disc(.23f, .04f, .01f, 28).Paint(Cream).Add(Ringlet(.19f, .035f, 28, 6).Paint("#b8514a"),
            Disc(.08f, .06f, .01f, 20).Paint("#b8514a")),
        4 => Ball(.2f, 18).Size(1.05f, .95f, .16f).Move(0, -.04f, 0).Paint("#c9584b").Add(Limb(P(0, .1f, 0), P(.04f, .25f, 0), .02f, .02f,
            6).Wood(Walnut), Egg(.09f, .04f, .02f, 10).Turn(0, 0, 20).Move(.12f, .21f, 0).Paint("#5f9a58")),
        _ => Box(.34f, .24f, .04f, .01f).Move(0, -.14f, 0).Paint("#d7a646")
            .Add(Disc(.11f, .04f, .01f, 20).Move(0, .12f, 0).Paint("#efc6a4"),
            Ball(.035f, 8).Move(0, .11f, .03f).Paint(Red), Cut([new(-.1f, 0), new(.1f, 0), new(.02f, .16f)], .03f, .005f).Move(0, .19f,
            0).Paint("#5b78b8")),
    };

    /// <summary>Three plates that somebody has glued, in a frame with a rope and a lock, 1.3 wide and 1.2 high.</summary>
    static Solid Glued()
    {
        var s = Box(1.26f, 1.16f, .06f, .02f).Felt("#7d4f62", .6f).Add(Box(1.4f, .1f, .2f, .03f).Move(0, .6f, .04f).Metal(Gilt, .2f),
            Box(1.4f, .1f, .2f, .03f).Move(0, -.6f, .04f).Metal(Gilt, .2f),
            Box(.1f, 1.24f, .2f, .03f).Move(.66f, 0, .04f).Mirror().Metal(Gilt, .2f),
                Box(.5f, .15f, .04f, .01f).Move(0, -.44f, .06f).Paint(Cream),
                Box(.34f, .02f, .05f, .003f).Move(0, -.44f, .065f).Paint(Ink));
        for (int i = 0; i < 3; i++)
        {
            var at = P((i - 1) * .39f, i == 1 ? .25f : -.04f, .06f);
            s.Add(Disc(.19f, .04f, .01f, 26).Move(at).Paint(i == 0 ? "#b8625a" : i == 1 ? "#7fa9c0" : "#9b84ad"),
                Ringlet(.12f, .014f, 22, 5).Move(at + P(0, 0, .025f)).Paint(Snow),
                Tube(.012f, .012f, 5, 1, at + P(-.15f, .08f, .035f), at + P(-.04f, .03f, .035f), at + P(.01f, -.06f, .035f),
                    at + P(.12f, -.12f, .035f)).Paint(Ink),
                Tube(.012f, .012f, 5, 1, at + P(-.04f, .03f, .035f), at + P(.06f, .15f, .035f)).Paint(Ink));
        }
        return s;
    }

    /// <summary>The magpie in her tailcoat, without the road on which she skated as a waiter.</summary>
    static Toy Magpie()
    {
        var toy = Hotel.Magpie();
        var kept = toy.Body.Corners.Where(static q => q.Part != 0).ToArray();
        toy.Body.Corners.Clear();
        toy.Body.Corners.AddRange(kept);
        return toy;
    }

    static Toy Duster()
    {
        var s = Limb(P(0, -.2f, 0), P(0, .4f, 0), .03f, .03f, 8).Wood(Oak);
        for (int i = 0; i < 9; i++) s.Add(Egg(.07f, .2f, .07f, 10).Turn(0, 0, (i - 4) * 14).Move((i - 4) * .035f, .58f - Abs(i - 4) * .02f,
            i % 3 * .04f - .04f).Felt(i % 2 == 0 ? "#c7a9c0" : "#e3cfdd", .8f));
        return s;
    }
}
