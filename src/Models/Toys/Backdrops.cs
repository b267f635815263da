namespace Models;

/// <summary>Large and quiet things that set off what stands before them: a painted cloth, and a rug for a bare floor.</summary>
static class Backdrops
{
    public static IEnumerable<Model> All =>
    [
        new("painted-rays", Kind.Hanging, () => Cloth()),
        new("rug", Kind.Hanging, () => Rug()),
        new("front-row", Kind.Thing, () => Detail.Far(.5f, FrontRow)),
    ];

    /// <summary>A sky of rays on a cloth between two poles, 7.6 wide and 4.6 high. Every second ray can be painted. It is placed by its lower edge.</summary>
    static Solid Cloth()
    {
        const float half = 3.8f, high = 4.6f;
        const int rays = 15;
        static Vector2 Edge(float turn)
        {
            var to = new Vector2(MathF.Cos(turn), MathF.Sin(turn));
            return to * MathF.Min(half / MathF.Max(MathF.Abs(to.X), .001f), high / MathF.Max(to.Y, .001f));
        }
        float corner = MathF.Atan2(high, half);
        var s = Box(half * 2, high, .03f, .01f).Move(0, high / 2, -.03f).Felt("#d9b47c", .5f);
        for (int i = 0; i < rays; i += 2)
        {
            float from = i * MathF.PI / rays, to = (i + 1) * MathF.PI / rays;
            List<Vector2> ray = [default, Edge(from)];
            foreach (float at in new[] { corner, MathF.PI - corner })
                if (at > from && at < to) ray.Add(Edge(at));
            s.Add(Cut([.. ray, Edge(to)], .02f, 0).Felt(Snow, .5f).Tinted());
        }
        return s.Add(Limb(P(half + .06f, -1, 0), P(half + .06f, high + .16f, 0), .05f, .05f, 8).Mirror().Wood(Oak),
            Limb(P(-half - .2f, high, .02f), P(half + .2f, high, .02f), .05f, .05f, 8).Wood(Oak),
            Ball(.09f, 12).Move(half + .06f, high + .2f, 0).Mirror().Metal(Brass));
    }

    /// <summary>It lies on the ground, 5.2 wide and 2.4 deep, and its middle can be painted.</summary>
    static Solid Rug()
    {
        const float wide = 5.2f, deep = 2.4f;
        static Solid Flat(float x, float z, float thick) =>
            Cut([new(-x / 2, -z / 2), new(x / 2, -z / 2), new(x / 2, z / 2), new(-x / 2, z / 2)], thick, .005f, .12f).Turn(0, 90);
        var s = Flat(wide, deep, .03f).Felt("#f2e2bf", .6f).Add(Flat(wide - .24f, deep - .24f, .042f).Felt(Snow, .6f).Tinted(),
            Flat(wide - .62f, deep - .62f, .05f).Felt("#f2e2bf", .6f), Flat(wide - .72f, deep - .72f, .058f).Felt(Snow, .6f).Tinted());
        for (int i = -3; i <= 3; i++)
            s.Add(Cut([new(-.27f, 0), new(0, -.52f), new(.27f, 0), new(0, .52f)], .066f, .004f).Turn(0, 90).Move(i * .6f, 0, 0)
                .Felt("#f2e2bf", .6f), Cut([new(-.13f, 0), new(0, -.26f), new(.13f, 0), new(0, .26f)], .074f, .004f).Turn(0, 90).Move(i
                * .6f, 0, 0).Felt(Snow, .6f).Tinted());
        for (int i = 0; i < 16; i++) s.Add(Limb(P(wide / 2 - .02f, 0, (i - 7.5f) * .15f),
            P(wide / 2 + .16f, 0, (i - 7.5f) * .15f), .025f, .012f, 5).Mirror().Felt("#f2e2bf"));
        return s.Turn(0, 1.2f);
    }

    /// <summary>Three spectators from behind, in hats. They stand on the ground.</summary>
    static Solid FrontRow()
    {
        var s = new Solid();
        foreach (var (x, high, coat, hat) in new[] { (-1.25f, 1f, "#7f93b3", "#d9c9a8"), (0, .86f, "#a98a9c", "#8fa98f"),
            (1.25f, 1.06f, "#8fa98f", "#b58a7c") })
            s.Add(Lathe(24, .04f, (0, 0), (.46f, 0), (.42f, .5f), (.24f, .92f), (0, .96f)).Paint(coat)
            .Add(Ball(.3f, 22).Move(0, 1.12f, 0).Paint("#e8c9a4"), Lathe(26, .02f, (0, 1.24f), (.48f, 1.24f), (.47f, 1.29f), (.29f, 1.32f),
            (.25f, 1.52f), (0, 1.56f)).Felt(hat), Band(.24f, .3f, 1.31f, 1.38f).Felt(Cream)).Size(1, high, 1).Move(x, 0, 0));
        return s;
    }
}
