namespace Models;

/// <summary>What sails down from the sky.</summary>
static class Chutes
{
    const int Gores = 8;

    /// <summary>A crate below a striped parachute. It stands on the crate.</summary>
    public static Solid Parachute()
    {
        const float wide = .62f, edge = 1.18f, top = 1.62f;
        (float, float)[] dome = [(wide, edge), (wide * .93f, edge + .15f), (wide * .72f, edge + .31f), (wide * .4f, edge + .41f), (.06f, top), (0, top)];
        (float, float)[] lining = [.. dome.Select(p => (p.Item1 * .97f, p.Item2 - .012f)).Reverse()];
        var s = Lathe(Gores * 4, 0, [.. lining, .. dome]).Felt(Cream, .3f);
        s.Where(p => (int)MathF.Floor((MathF.Atan2(p.X, p.Z) / MathF.Tau + 1) * Gores) % 2 == 0, Red).Add(Ball(.05f, 10).Move(0, top, 0).Metal(Brass));
        for (int i = 0; i < Gores; i++)
        {
            float a = i * MathF.Tau / Gores;
            s.Add(Tube(.007f, .007f, 4, 0, P(wide * MathF.Sin(a) * .97f, edge, wide * MathF.Cos(a) * .97f), P(.12f * MathF.Sin(a), .44f, .12f * MathF.Cos(a))).Paint(Cream));
        }
        var box = Box(.42f, .38f, .42f, .03f).Move(0, .19f, 0).Wood(Oak)
            .Add(Box(.44f, .07f, .44f, .02f).Move(0, .2f, 0).Paint(Teal), Star(.1f, .03f).Move(0, .2f, .22f).Paint(Sun));
        return s.Add(box);
    }
}
