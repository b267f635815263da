namespace Models;

/// <summary>
/// How finely shapes are built at the moment: recipes stay the same, curves get fewer steps. It belongs to the thread, so
/// that models can be built side by side.
/// </summary>
public static class Detail
{
    [ThreadStatic] static float taken;      // 0: nothing is left out; below that, curves get more steps
    [ThreadStatic] static int pieces;       // made since the model began; each has a grain of its own

    /// <summary>1 close to the eye; .7 from about 10 m; below .55, from about 20 m, even bevels go.</summary>
    public static float Level => 1 - taken;

    /// <summary>Whether a rounding of that size can still be seen.</summary>
    internal static bool Shows(float radius) => Level > .55f || radius * Level > .02f;

    /// <summary>Builds something coarser, never finer than what it is part of.</summary>
    public static T Far<T>(float level, Func<T> make)
    {
        float before = taken;
        taken = Math.Max(taken, 1 - level);
        try { return make(); }
        finally { taken = before; }
    }

    /// <summary>Builds a whole model, the same one at every call.</summary>
    public static T Begin<T>(float level, Func<T> make)
    {
        (taken, pieces) = (1 - level, 0);
        try { return make(); }
        finally { taken = 0; }
    }

    /// <summary>Steps of a curve that has <paramref name="full"/> of them close to the eye.</summary>
    internal static int Steps(int full) => Math.Max(Math.Min(full, full < 12 ? 5 : 8), (int)MathF.Round(full * Level));

    /// <summary>
    /// Steps of a rounding that turns by so many degrees, 0 to leave the corner. Smooth normals hide the kinks of small ones.
    /// </summary>
    internal static int Arc(float radius, float degrees)
    {
        if (!Shows(radius)) return 0;
        float kink = Math.Clamp(.64f / radius, 13, 45) / MathF.Pow(Level, 1.5f);
        return (int)MathF.Ceiling(degrees / kink - .01f) - 1;
    }

    /// <summary>Where in the grain the next piece is sawn from, in sizes of the piece.</summary>
    internal static Vector2 NextGrain()
    {
        pieces++;
        return new Vector2(pieces * .37f % 1, pieces * .61f % 1) * 2;
    }
}
