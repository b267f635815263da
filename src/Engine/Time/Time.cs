namespace Engine;

/// <summary>
/// The four clocks. All but the wall clock are counted in steps, so the same input plays out the same on every machine.
/// </summary>
public static class Time
{
    /// <summary>Length of one step in seconds, whatever the display does.</summary>
    public const float Step = 1 / 60f;

    const int Made = 2026;

    static double game;
    static DateTime wallStart;
    static int wallFrame = -1;

    /// <summary>Number of the running step.</summary>
    public static int Frame { get; private set; }

    /// <summary>How fast game time runs: 0 holds it, 1 is normal.</summary>
    public static float Scale { get; set; } = 1;

    /// <summary>Game time that this step lasts.</summary>
    public static float Delta { get; internal set; }

    /// <summary>Game time since the start, in seconds.</summary>
    public static float Now => (float)game;

    /// <summary>Real time since the start, in seconds: goes on at scale 0, stands while the window is minimised.</summary>
    public static float Real => (float)(Frame * (double)Step);

    /// <summary>The only clock that asks the machine, unless a script set it; then it runs on with the steps.</summary>
    public static DateTime UtcNow => wallFrame < 0 ? DateTime.UtcNow : wallStart + TimeSpan.FromSeconds((Frame - wallFrame) * (double)Step);

    /// <summary>False while the wall clock shows a year before the game was made, most likely because a battery is empty.</summary>
    public static bool IsClockSet => UtcNow.Year >= Made;

    /// <summary>The wall clock in the player's time zone.</summary>
    public static DateTime LocalNow => UtcNow.ToLocalTime();

    /// <summary>Sets the wall clock; from now on it follows the steps.</summary>
    public static void SetClock(DateTime local) => (wallStart, wallFrame) = (local.ToUniversalTime(), Frame);

    internal static void Advance(bool covered)
    {
        Frame++;
        Delta = covered ? Step : Step * Scale;      // only what belongs to the cover runs, and it runs in real time
        if (!covered) game += Delta;
    }

    /// <summary>Sets all clocks back, for what shares a process.</summary>
    public static void Reset() => (game, Frame, Scale, Delta, wallFrame) = (0, 0, 1, 0, -1);
}
