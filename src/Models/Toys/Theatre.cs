namespace Models;

/// <summary>The little theatre in which toys play advice: a floor with footlights and a cloth before it, and rays for the sky behind it.</summary>
static class Theatre
{
    public static IEnumerable<Model> All =>
    [
        new("show-floor", Kind.Thing, () => Floor()),
        new("show-rays", Kind.Hanging, () => Rays()),
    ];

    /// <summary>Its upper edge is the ground.</summary>
    public static Solid Floor()
    {
        const float wide = 5, deep = 2.6f, front = -.62f;
        const int boards = 9, lights = 9, folds = 32;
        var s = new Solid();
        for (int i = 0; i < boards; i++)
            s.Add(Box(wide, .08f, deep / boards - .006f, .012f).Move(0, -.04f, -front - (i + .5f) * deep / boards)
                .Wood(i % 2 == 0 ? "#d99a5b" : "#cf8e4f", .5f));
        for (int i = 0; i < folds; i++)
            s.Add(Lathe(12, .01f, (0, -2.6f), (.1f, -2.6f), (.085f, 0), (0, 0))
                .Move((i + .5f) * wide / folds - wide / 2, -.02f, -front - .05f)
                .Paint(i % 2 == 0 ? "#9a2a33" : "#86222e", roughness: .6f));
        s.Add(Box(wide, .04f, .13f, .015f).Move(0, 0, -front + .03f).Metal("#ffbe3a", .3f));
        for (int i = 0; i < lights; i++)
        {
            float x = (i - (lights - 1) / 2f) * .36f;
            s.Add(Ball(.045f, 12).Move(x, .03f, -front + .03f).Glow(i % 2 == 0 ? "#ffe9ae" : "#ffd066"));
        }
        return s;
    }

    /// <summary>
    /// Every second ray around its middle, a little too wide and without a dark edge. A second one, turned by 15 degrees and a little behind, fills the
    /// gaps in another colour.
    /// </summary>
    public static Solid Rays()
    {
        const float far = 3.6f;
        const int rays = 12;
        static Vector2 At(float turn) => new(far * MathF.Cos(turn * Angles.Degree), far * MathF.Sin(turn * Angles.Degree));
        var s = new Solid();
        for (int i = 0; i < rays; i++) s.Add(Cut([default, At(i * 30 - .5f), At(i * 30 + 15.5f)], .02f, 0).Keep(static p => p.Z > .005f));
        return s.Paint("#bfe6ff", roughness: .9f).Tinted();
    }
}
