namespace Models;

/// <summary>
/// Long ways from one edge of the view to the other. What they bring rides on the joints "1" to "4", which follow each other at an even
/// distance, out of a house at one end and into another one at the other: nobody sees them return.
/// </summary>
static class Lines
{
    public static IEnumerable<Model> All =>
    [
        new("packing-belt", Kind.Hanging, Belt) { Look = Look.Warehouse },
        new("sledge-run", Kind.Hanging, SledgeRun) { Look = Look.Snow },
        new("hook-line", Kind.Hanging, Hooks),
    ];

    const int Carriers = 4;
    const float Half = 3.4f;                // of the way; the houses stand at its ends
    const float Long = 2 * Half + 1.5f;     // the track under both
    const string Shade = "#5fa8a6", Dark = "#42627a";

    /// <summary>A packer's belt with trays on it, placed by the floor of its trays.</summary>
    public static Toy Belt()
    {
        var belt = Box(Long, .1f, .46f, .04f).Move(0, -.13f, 0).Gloss(Dark, .6f).Add(
            Box(Long, .24f, .04f, .015f).Move(0, -.36f, .22f).Paint("#8fc7c1"),
            Box(Long, .13f, .04f, .015f).Move(0, -.15f, .25f).Paint("#d9b56c"),
            Box(Long, .13f, .04f, .015f).Move(0, -.15f, -.25f).Paint("#d9b56c"));
        const float apart = (Half + .6f) / 4;
        for (int i = 0; i < 9; i++)
        {
            float x = (i - 4) * apart;
            belt.Add(Limb(P(x, -.2f, .18f), P(x, -4, .18f), .04f, .05f, 8).Paint(Shade),
                Disc(.07f, .03f, .01f, 16).Move(x, -.15f, .28f).Metal(Brass));
            if (i > 0) belt.Add(Brace(x, x - apart, -.75f, -1.5f, .18f).Paint(Shade));
        }
        var tray = Box(1.2f, .05f, .42f, .015f).Move(0, -.03f, 0).Wood(Oak)
            .Add(Box(1.16f, .05f, .03f, .01f).Move(0, -.035f, .215f).Paint(Cream));
        var house = House(1.6f).Paint(Shade).Add(Box(1.6f, .1f, .94f, .03f).Move(Half, 1.5f, 0).Paint("#d9b56c"),
            Disc(.3f, .04f, .01f, 28).Move(Half, .8f, .42f).Paint(Dark), Fittings.Gear(.24f, "#8fc7c1", Brass).Move(Half, .8f, .45f),
            Ball(.08f, 12).Move(Half, 1.6f, .3f).Glow(Lamp));
        return Along(belt, house, tray);
    }

    /// <summary>A run of snow on trestles that falls from the left to the right, with sledges. It is placed by its middle.</summary>
    public static Toy SledgeRun()
    {
        var edge = Box(Long, .16f, .07f, .03f).Felt("#dbe6f5");
        var run = Box(Long, .12f, .62f, .05f).Move(0, -.3f, 0).Felt(Snow).Add(
            edge.Copy().Move(0, -.23f, .3f), edge.Move(0, -.23f, -.3f),
            Box(Long, .1f, .5f, .02f).Move(0, -.4f, 0).Wood("#b98d5e"));
        var runner = Tube(.022f, .022f, 6, 1,
            P(-.52f, -.22f, .16f), P(.4f, -.22f, .16f), P(.56f, -.16f, .16f), P(.6f, -.04f, .16f)).Wood(Walnut);
        var sledge = Box(1.1f, .05f, .42f, .02f).Move(0, -.03f, 0).Paint(Shade).Add(runner.Copy().Move(0, 0, -.32f), runner,
            Box(.05f, .16f, .36f, .01f).Move(.3f, -.13f, 0).Add(Box(.05f, .16f, .36f, .01f).Move(-.35f, -.13f, 0)).Wood(Oak));
        var roof = Box(1.75f, .14f, .66f, .05f).Felt(Snow);
        var house = House(1.3f).Wood("#b98d5e").Add(
            roof.Copy().Turn(0, 32).Move(Half, 1.32f, .27f), roof.Turn(0, -32).Move(Half, 1.32f, -.27f),
            Box(.34f, .4f, .04f, .02f).Move(Half, .62f, .42f).Wood(Walnut),
            Box(.26f, .32f, .06f, .02f).Move(Half, .62f, .42f).Glow("#ffcb73"));
        var toy = Along(run, house, sledge);
        const float apart = (Half + .6f) / 3;
        for (int i = 0; i < 7; i++)
        {
            float x = (i - 3) * apart;
            toy.On("line", Limb(P(x, -.4f, .2f), P(x + .62f, -4, .34f), .05f, .06f, 8).Wood("#b98d5e"),
                Limb(P(x, -.4f, -.2f), P(x + .62f, -4, -.34f), .05f, .06f, 8).Wood("#b98d5e"));
            if (i > 0) toy.On("line", Brace(x, x - apart, -.5f, -1.7f, .2f).Wood("#b98d5e"));
        }
        return toy;
    }

    /// <summary>A rail under the roof, with trays on hooks. It is placed by the floor of its trays.</summary>
    public static Toy Hooks()
    {
        const float high = 1.3f;
        var rail = Box(Long, .1f, .1f, .02f).Move(0, high, 0).Paint(Shade);
        for (int i = 0; i < 9; i++)
        {
            float x = (i - 4) * .95f;
            rail.Add(Limb(P(x, high, 0), P(x, high + 4, 0), .022f, .022f, 8).Paint(Dark));
        }
        var tray = Box(1.2f, .05f, .42f, .015f).Move(0, -.03f, 0).Wood(Oak).Add(
            Limb(P(.57f, -.03f, 0), P(.08f, high - .14f, 0), .014f, .014f, 6).Mirror().Metal(Brass),
            Disc(.09f, .05f, .01f, 20).Move(0, high - .06f, .08f).Metal(Brass));
        return Along(rail, House(1.6f).Paint(Shade), tray);
    }

    /// <summary>Two thin beams crossed between the legs at <paramref name="a"/> and <paramref name="b"/>.</summary>
    static Solid Brace(float a, float b, float top, float bottom, float z) =>
        Limb(P(a, top, z), P(b, bottom, z), .025f, .025f, 6).Add(Limb(P(b, top, z), P(a, bottom, z), .025f, .025f, 6));

    /// <summary>At the right end, as long as a carrier.</summary>
    static Solid House(float height) => Box(1.5f, height, .82f, .03f).Move(Half, height / 2 - .15f, 0);

    static Toy Along(Solid track, Solid house, Solid carrier)
    {
        var mouth = Box(.04f, .95f, .6f, .01f).Move(Half - .75f, .46f, 0).Paint(Dark);
        var toy = new Toy().Part("line", "", P(0, 0, 0), track, house.Add(mouth).Mirror());
        for (int i = 1; i <= Carriers; i++)
            toy.Part($"carrier{i}", "line", P(0, 0, 0), carrier.Copy()).Part($"{i}", $"carrier{i}", P(0, 0, 0));
        return toy;
    }
}
