namespace Models;

/// <summary>
/// Long tracks that go from one edge of the view to the other. What they bring rides on the joints "1" to "4", which follow each other at
/// an even distance; beyond the edges nobody sees them return.
/// </summary>
static class Lines
{
    const int Carriers = 4;
    const float Half = 3.4f;                // of the track, beyond both edges
    const string Shade = "#5fa8a6", Dark = "#42627a";

    /// <summary>A packer's belt with trays on it, placed by the floor of its trays.</summary>
    public static Toy Belt()
    {
        var belt = Box(2 * Half, .1f, .46f, .04f).Move(0, -.13f, 0).Gloss(Dark, .6f).Add(
            Box(2 * Half, .24f, .04f, .015f).Move(0, -.36f, .22f).Paint("#8fc7c1"),
            Box(2 * Half, .13f, .04f, .015f).Move(0, -.15f, .25f).Paint("#d9b56c"),
            Box(2 * Half, .13f, .04f, .015f).Move(0, -.15f, -.25f).Paint("#d9b56c"));
        for (int i = 0; i < 9; i++)
        {
            float x = (i - 4) * Half / 4.2f;
            belt.Add(Limb(P(x, -.2f, .18f), P(x, -4, .18f), .04f, .05f, 8).Paint(Shade),
                Disc(.07f, .03f, .01f, 16).Move(x, -.15f, .28f).Metal(Brass));
            if (i > 0) belt.Add(Brace(x, x - Half / 4.2f, -.75f, -1.5f, .18f).Paint(Shade));
        }
        var tray = Box(1.2f, .05f, .42f, .015f).Move(0, -.03f, 0).Wood(Oak)
            .Add(Box(1.16f, .05f, .03f, .01f).Move(0, -.035f, .215f).Paint(Cream));
        return Along(belt, tray);
    }

    /// <summary>A run of snow on trestles that falls from the left to the right, with sledges. It is placed by its middle.</summary>
    public static Toy SledgeRun()
    {
        var edge = Box(2 * Half, .16f, .07f, .03f).Felt("#dbe6f5");
        var run = Box(2 * Half, .12f, .62f, .05f).Move(0, -.3f, 0).Felt(Snow).Add(
            edge.Copy().Move(0, -.23f, .3f), edge.Move(0, -.23f, -.3f),
            Box(2 * Half, .1f, .5f, .02f).Move(0, -.4f, 0).Wood("#b98d5e"));
        var runner = Tube(.022f, .022f, 6, 1,
            P(-.52f, -.22f, .16f), P(.4f, -.22f, .16f), P(.56f, -.16f, .16f), P(.6f, -.04f, .16f)).Wood(Walnut);
        var sledge = Box(1.1f, .05f, .42f, .02f).Move(0, -.03f, 0).Paint(Shade).Add(runner.Copy().Move(0, 0, -.32f), runner,
            Box(.05f, .16f, .36f, .01f).Move(.3f, -.13f, 0).Add(Box(.05f, .16f, .36f, .01f).Move(-.35f, -.13f, 0)).Wood(Oak));
        var toy = Along(run, sledge);
        for (int i = 0; i < 7; i++)
        {
            float x = (i - 3) * Half / 3.2f;
            toy.On("line", Limb(P(x, -.4f, .2f), P(x + .62f, -4, .34f), .05f, .06f, 8).Wood("#b98d5e"),
                Limb(P(x, -.4f, -.2f), P(x + .62f, -4, -.34f), .05f, .06f, 8).Wood("#b98d5e"));
            if (i > 0) toy.On("line", Brace(x, x - Half / 3.2f, -.5f, -1.7f, .2f).Wood("#b98d5e"));
        }
        return toy;
    }

    /// <summary>Two thin beams crossed between the legs at <paramref name="a"/> and <paramref name="b"/>.</summary>
    static Solid Brace(float a, float b, float top, float bottom, float z) =>
        Limb(P(a, top, z), P(b, bottom, z), .025f, .025f, 6).Add(Limb(P(b, top, z), P(a, bottom, z), .025f, .025f, 6));

    static Toy Along(Solid track, Solid carrier)
    {
        var toy = new Toy().Part("line", "", P(0, 0, 0), track);
        for (int i = 1; i <= Carriers; i++)
            toy.Part($"carrier{i}", "line", P(0, 0, 0), carrier.Copy()).Part($"{i}", $"carrier{i}", P(0, 0, 0));
        return toy;
    }
}
