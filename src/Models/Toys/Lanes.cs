namespace Models;

/// <summary>
/// Two tracks, one above the other: wagons roll to the right on the lower one, change over in a tower, and come back on the upper one.
/// </summary>
static class Lanes
{
    public static IEnumerable<Model> All =>
    [
        new("double-lane", Kind.Hanging, Make) { Finest = .56f },
    ];

    /// <summary>How many wagons there are, half of the way between the towers' middles, and how far the upper track is above the lower one.</summary>
    public const int Wagons = 8;
    public const float Half = 2.05f, Upper = .98f;

    const string Shade = "#5fa8a6", Pale = "#8fc7c1", Dark = "#42627a", Roof = "#5b7f98", Plank = "#d9a765";

    /// <summary>It carries "1" to "8", and is placed by the floor of the lower wagons.</summary>
    public static Toy Make()
    {
        var toy = new Toy().Part("lanes", "", P(0, 0, 0), Track(1), Track(-1).Move(0, Upper, 0), Tower().Mirror());
        foreach (float x in new[] { -1.1f, 0, 1.1f })
            toy.On("lanes", Limb(P(x, Upper - .2f, -.2f), P(x, -5, -.2f), .035f, .05f, 8).Wood(Oak),
                Limb(P(x, -.2f, .12f), P(x, -5, .12f), .045f, .06f, 8).Wood(Oak));
        for (int i = 1; i <= Wagons; i++) toy.Part($"{i}", "lanes", P(0, 0, 0), Wagon());
        return toy;
    }

    /// <summary>A flat wagon, placed by its floor.</summary>
    public static Solid Wagon()
    {
        var wheel = Disc(.06f, .04f, .01f, 16).Paint(Dark).Add(Disc(.025f, .055f, .005f, 10).Metal(Brass));
        return Box(.56f, .045f, .3f, .015f).Move(0, -.0225f, 0).Wood(Plank)
            .Add(Box(.57f, .035f, .03f, .008f).Move(0, -.03f, .15f).Paint(Cream),
            wheel.Copy().Move(.17f, -.085f, .13f).Mirror(), wheel.Move(.17f, -.085f, -.13f).Mirror(),
            Ball(.028f, 8).Move(.3f, -.03f, 0).Mirror().Metal(Brass));
    }

    /// <summary>Rails on sleepers, with arrows below them that tell where it goes.</summary>
    static Solid Track(int way)
    {
        var track = Box(2 * Half, .09f, .1f, .02f).Move(0, -.25f, 0).Wood(Oak)
            .Add(Box(2 * Half, .03f, .025f, .006f).Move(0, -.16f, .13f).Metal(Tin),
            Box(2 * Half, .03f, .025f, .006f).Move(0, -.16f, -.13f).Metal(Tin));
        for (int i = -8; i <= 8; i++) track.Add(Box(.09f, .035f, .4f, .01f).Move(i * .2f, -.19f, 0).Wood(Walnut));
        Vector2[] arrow = [new(-.09f, -.05f), new(0, -.05f), new(0, -.09f), new(.12f, 0), new(0, .09f), new(0, .05f), new(-.09f, .05f)];
        for (int i = -1; i <= 1; i++) track.Add(Disc(.13f, .03f, .01f, 24).Move(i * .75f, -.3f, .2f).Paint(Dark),
            Cut(arrow, .05f, .01f).Turn(0, 0, way < 0 ? 180 : 0).Move(i * .75f, -.3f, .2f).Paint(Cream));
        return track;
    }

    /// <summary>The right tower, high enough for both tracks.</summary>
    static Solid Tower()
    {
        const float top = Upper + .98f;
        var tower = Box(.8f, top + .34f, .86f, .05f).Move(0, top / 2 - .17f, 0).Paint(Shade)
            .Add(Box(.88f, .08f, .94f, .02f).Move(0, Upper - .3f, 0).Paint(Pale), Box(.88f, .1f, .94f, .025f).Move(0, -.32f, 0).Paint(Pale),
            Box(.96f, .08f, 1.02f, .025f).Move(0, top, 0).Paint(Pale),
            Limb(P(0, top + .5f, 0), P(0, top + .74f, 0), .018f, .014f, 8).Metal(Brass),
            Ball(.045f, 12).Move(0, top + .76f, 0).Metal(Brass),
            Lathe(4, .02f, (0, 0), (.7f, 0), (.6f, .1f), (.2f, .42f), (0, .54f)).Turn(45).Move(0, top + .03f, 0).Paint(Roof),
            Limb(P(.27f, -.3f, .27f), P(.33f, -5, .33f), .05f, .06f, 8).Mirror().Wood(Oak),
            Limb(P(.27f, -.3f, -.27f), P(.33f, -5, -.33f), .05f, .06f, 8).Mirror().Wood(Oak));
        foreach (float y in new[] { 0, Upper })
            tower.Add(Cut(Arch(.28f, .8f), .03f, .008f).Turn(-90).Move(-.4f, y - .16f, 0).Paint(Ink),
                Disc(.17f, .03f, .01f, 26).Move(0, y + .34f, .435f).Paint(Pale),
                Disc(.125f, .045f, .01f, 24).Move(0, y + .34f, .435f).Glow("#ffd58a"),
                Box(.02f, .25f, .06f, .005f).Move(0, y + .34f, .435f).Paint(Pale),
                Box(.25f, .02f, .06f, .005f).Move(0, y + .34f, .435f).Paint(Pale));
        return tower.Move(Half, 0, 0);
    }

    /// <summary>The outline of a doorway with a round top.</summary>
    static IEnumerable<Vector2> Arch(float half, float high) =>
        [new(-half, 0), new(half, 0), .. Enumerable.Range(0, 13).Select(i => i * MathF.PI / 12).Select(a =>
        new Vector2(half * MathF.Cos(a), high - half + half * MathF.Sin(a)))];
}
