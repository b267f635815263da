namespace Models;

/// <summary>What upgrades add to a weapon, from the first to the last. All fit every rifle and shotgun, for they are built alike.</summary>
static class Parts
{
    public static IEnumerable<Model> All =>
    [
        new("part-cheek", Kind.Held, () => Cheek()),
        new("part-drum", Kind.Held, () => Drum()),
        new("part-muzzle", Kind.Held, () => Muzzle()),
        new("part-hood", Kind.Held, () => Hood()),
        new("part-pennant", Kind.Held, () => Pennant()),
    ];

    /// <summary>A pad for the cheek, laced around the stock.</summary>
    public static Solid Cheek()
    {
        var s = Loft(2, (.345f, -.060f, .031f, .060f, .7f), (.20f, -.048f, .032f, .044f, .75f)).Felt("#8a4f2d", 1);
        for (int i = 0; i < 4; i++) s.Add(Loft(1, (.225f + i * .035f, -.051f - i * .0035f, .0335f, .049f + i * .004f, .72f),
            (.217f + i * .035f, -.051f - i * .0035f, .0335f, .049f + i * .004f, .72f)).Felt(Cream, 1));
        return s;
    }

    /// <summary>A drum full of cartridges, below the body.</summary>
    public static Solid Drum() => Along(Lathe(30, .006f, (0, -.04f), (.052f, -.04f), (.052f, .04f), (0, .04f))).Metal(Tin, .22f)
        .Add(Along(Lathe(30, .003f, (.0515f, -.012f), (.0545f, -.012f), (.0545f, .012f), (.0515f, .012f))).Paint(Sun),
            Star(.026f, .008f).Move(0, 0, .042f).Metal(Brass, .2f), Box(.032f, .05f, .06f, .006f).Move(0, .05f, 0).Metal(Steel, .3f))
                .Move(0, -.125f, -.125f);

    /// <summary>Another hand's width of muzzle, with holes. It begins at 0.</summary>
    public static Solid Muzzle()
    {
        var s = Along(Lathe(26, .004f, (.012f, 0), (.031f, 0), (.031f, .02f), (.027f, .03f), (.027f, .15f), (.032f, .16f), (.032f, .18f),
            (.013f, .18f), (.012f, 0))).Metal(Brass, .18f);
        for (int i = 0; i < 12; i++) s.Add(Disc(.006f, .003f).Turn(0, -90).Move(0, .0272f, -.055f - i / 4 * .035f)
            .Turn(0, 0, i % 4 * 90 + i / 4 * 45).Gloss(Ink, .5f));
        return s;
    }

    /// <summary>A hood for the scope, or for the sight of a shotgun. Its axis is at 0.</summary>
    public static Solid Hood() => Along(Lathe(36, .003f, (.0385f, .27f), (.042f, .27f), (.046f, .37f), (.042f, .37f), (.0385f, .28f)))
        .Paint(Red, roughness: .2f)
        .Add(Along(Lathe(36, .002f, (.043f, .355f), (.0485f, .355f), (.0485f, .372f), (.043f, .372f))).Metal(Brass, .2f));

    /// <summary>A pennant below the barrel.</summary>
    public static Solid Pennant() => Cut([new(.30f, -.025f), new(.30f, -.105f), new(.42f, -.06f), new(.54f, -.085f), new(.54f, -.025f)],
        .006f, .001f, .004f).Turn(90).Felt(Teal, 1)
        .Add(Star(.020f, .005f).Turn(90).Move(.005f, -.055f, -.36f).Paint(Sun).Mirror(),
            Limb(P(0, -.024f, -.29f), P(0, -.024f, -.55f), .004f, .004f, 8).Metal(Brass));
}
