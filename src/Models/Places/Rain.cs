namespace Models;

/// <summary>What people put up when it rains.</summary>
static class Rain
{
    public static IEnumerable<Model> All =>
    [
        new("umbrella", Kind.Thing, () => Umbrella("#b9c9d3").Turn(0, -52).Move(0, .62f, 0)),
        new("bucket", Kind.Thing, () => Harbour.Pail().Size(1.3f)),
        new("guests-rain", Kind.Thing, Guests),
    ];

    /// <summary>An open umbrella with its handle at the origin; every other gore takes the colour of the place where it stands.</summary>
    static Solid Umbrella(string colour)
    {
        const float top = .95f;
        (float, float)[] dome = [(.78f, top - .3f), (.7f, top - .16f), (.42f, top - .04f), (.02f, top)];
        var cloth = Fair.Gores(8, dome, colour, Cream);
        return cloth.Add(cloth.Copy().Flip()).Add(Limb(P(0, .1f, 0), P(0, top + .08f, 0), .014f, .012f, 6).Metal(Steel),
            Tube(.022f, .022f, 6, 1, P(0, .14f, 0), P(0, .02f, 0), P(.04f, -.02f, 0), P(.08f, .02f, 0)).Wood(Walnut));
    }

    /// <summary>Three who have come all the same.</summary>
    static Toy Guests()
    {
        string[] coats = ["#8fa3b8", "#c9b98a", "#9fb0a4"], cloths = ["#a9bccb", "#cdbb93", "#b5a5bd"];
        var s = Life.Onlookers(3, 2, coats);
        for (int i = 0; i < 3; i++) s.Add(Umbrella(cloths[i]).Size(.85f).Turn(i * 40, 6)
            .Move((i - 1) * .5f + .1f, .42f + i % 2 * .16f, .1f));
        return s;
    }
}
