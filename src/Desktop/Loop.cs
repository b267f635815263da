using System.Diagnostics;
using Engine;

namespace Desktop;

/// <summary>
/// Plays at real speed. On a display of 58 to 62 Hz a picture is a step; on any other, pictures lie between the last two
/// steps. A slow machine takes up to four steps a picture, and then time itself slows down.
/// </summary>
public static class Loop
{
    const int MostSteps = 4;

    /// <param name="rests">Without the player's eyes on it. Whoever makes something looks at an editor, too.</param>
    public static void Run(Window window, bool rests = true)
    {
        long last = Stopwatch.GetTimestamp();
        Action draw = () => window.Draw(), remember = window.Remember;
        double owed = Time.Step;                // seconds that have passed without their steps; the first picture needs one
        for (; !App.IsOver; window.Listen())
        {
            App.IsPaused = rests && !window.HasPlayer;
            double passed = Stopwatch.GetElapsedTime(last).TotalSeconds;
            last = Stopwatch.GetTimestamp();
            if (App.IsPaused)
            {
                Storage.Step();                 // perhaps the player is making room on the disk
                window.Rest();
                continue;
            }
            float rate = window.Rate;
            bool isStep = rate is >= 58 and <= 62;
            owed = Math.Min(owed + passed, MostSteps * Time.Step);
            int steps = isStep ? Math.Clamp((int)Math.Round(passed / Time.Step), 1, MostSteps) : (int)(owed / Time.Step);
            owed -= steps * Time.Step;
            Input.ShareOver(steps);
            World.Draw = isStep ? draw : remember;
            for (int i = 1; i <= steps && !App.IsOver; i++) World.Step(draw: !isStep || i == steps);
            if (!isStep) window.Draw((float)(owed / Time.Step));
            Pace(last, rate);
        }
        World.Draw = null;
    }

    /// <summary>Waits for the rest of a picture's time where the driver doesn't. A display without a known rate gets 60 a second.</summary>
    static void Pace(long since, float rate)
    {
        double left = 1.0 / (rate > 0 ? Math.Max(rate, 30) : 60) - Stopwatch.GetElapsedTime(since).TotalSeconds;
        if (left > .002) Thread.Sleep((int)(left * 1000));
    }
}
