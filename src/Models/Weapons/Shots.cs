namespace Models;

/// <summary>What flies from weapons. Forward is -Z, and the middle lies at 0.</summary>
static class Shots
{
    public static IEnumerable<Model> All =>
    [
        new("bullet", Kind.Held, () => Bullet()),
        new("dart", Kind.Thing, () => Dart()),
    ];

    /// <summary>A cork with a brass nose.</summary>
    public static Solid Bullet() => Lathe(20, .004f, (0, -.05f), (.026f, -.05f), (.03f, -.02f), (.03f, .02f), (0, .02f))
        .Wood("#c99a63", .6f)
        .Add(Lathe(20, .006f, (.031f, .018f), (.031f, .034f), (.024f, .062f), (0, .078f)).Metal(Brass, .2f)).Turn(0, -90);

    /// <summary>An arrow with a round tip and three feathers.</summary>
    public static Solid Dart()
    {
        var s = Lathe(10, 0, (0, -.42f), (.009f, -.42f), (.009f, .4f), (0, .4f)).Wood(Oak, .4f)
            .Add(Lathe(18, .008f, (0, .39f), (.026f, .40f), (.030f, .43f), (.018f, .47f), (0, .49f)).Metal(Brass, .2f),
                Band(.008f, .0115f, -.24f, -.22f).Paint(Red), Band(.008f, .0115f, -.40f, -.38f).Paint(Red));
        for (int i = 0; i < 3; i++)
            s.Add(Cut([new(.008f, -.38f), new(.055f, -.40f), new(.05f, -.30f), new(.008f, -.24f)], .005f, .001f, .01f).Turn(i * 120)
                .Paint(i == 0 ? Red : Cream));
        return s.Turn(0, -90);
    }
}
