namespace Models;

/// <summary>What people take along in fog.</summary>
static class Mist
{
    public static IEnumerable<Model> All =>
    [
        new("storm-lantern", Kind.Thing, () => Post()),
        new("guests-fog", Kind.Thing, Guests),
    ];

    const string Iron = "#4f5f6a";

    /// <summary>A lantern on a post, 1.3 metres above the ground.</summary>
    static Solid Post() => Limb(P(0, 0, 0), P(0, 1.5f, 0), .045f, .035f, 8).Add(Limb(P(0, 1.46f, 0), P(.26f, 1.52f, 0), .022f, .02f, 6))
        .Wood(Walnut)
        .Add(Lantern().Move(.26f, 1.12f, 0));

    static Solid Lantern() => Lathe(12, .008f, (0, 0), (.11f, 0), (.1f, .04f), (0, .04f)).Metal(Iron).Add(
        Lathe(12, .01f, (0, .04f), (.08f, .04f), (.095f, .14f), (.07f, .25f), (0, .25f)).Glow(Lamp),
        Lathe(12, .008f, (0, .25f), (.11f, .25f), (.04f, .33f), (0, .34f)).Metal(Iron),
        Ringlet(.05f, .01f, 12, 5).Move(0, .37f, 0).Metal(Iron));

    /// <summary>Three who know the way, each with a light.</summary>
    static Toy Guests()
    {
        var s = Life.Onlookers(3, 5, ["#93a3b4", "#c9b8a6", "#a3afa4"]);
        for (int i = 0; i < 3; i++) s.Add(Lantern().Size(.8f).Move((i - 1) * .5f + .2f, .22f, .22f));
        return s;
    }
}
