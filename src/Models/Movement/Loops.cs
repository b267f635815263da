using static System.MathF;
using static Models.Curves;

namespace Models;

/// <summary>Small movements that never end. All of them close after <see cref="Length"/> seconds.</summary>
static class Loops
{
    public const float Length = 4;

    /// <summary>So many full swings in one loop, from -1 to 1.</summary>
    static float Swing(float t, int times, float ahead = 0) => Sin(t / Length * times * Tau + ahead);

    public static Pose Duck(float t) => new Pose().Turn("duck", 0, 0, 5 * Swing(t, 2)).Shift("duck", 0, .02f * Swing(t, 4), 0)
        .Turn("head", 0, 0, -9 * Swing(t, 2, -.7f) - 4).Turn("wing", 0, 0, -7 - 9 * Max(0, Swing(t, 4)));

    public static Pose Butterfly(float t)
    {
        float wings = 38 + 34 * Sin(t / Length * 10 * Tau + Swing(t, 1));
        return new Pose().Shift("body", .10f * Swing(t, 1) + .04f * Swing(t, 3), .06f * Swing(t, 10, 1.5f) + .08f * Swing(t, 2, 1), 0)
            .Turn("body", 14 * Swing(t, 1, 2), 12, 8 * Swing(t, 1)).Turn("wingL", -wings).Turn("wingR", wings);
    }

    const float Bow = 22;           // so that its four rings can be seen from below

    public static Pose Drone(float t)
    {
        float x = .7f * Swing(t, 1) + .3f * Swing(t, 2, 1), ahead = .7f * Swing(t, 1, .15f) + .3f * Swing(t, 2, 1.3f) - x;
        var pose = new Pose().Shift("drone", .12f * x, .06f * Swing(t, 2), 0).Turn("drone", 10 * x, Bow, -60 * ahead)
            .Turn("eye", 22 * Swing(t, 1, 2.5f), 10).Turn("disc", 0, -Bow, 60 * ahead + 5 * Swing(t, 2, 2));
        for (int i = 0; i < 4; i++) pose.Turn("rotor" + i, 360 * 13 * t / Length * (i % 2 * 2 - 1) + i * 40);
        return pose;
    }

    /// <summary>It turns on its thread and treads the air.</summary>
    public static Pose Spider(float t)
    {
        var pose = new Pose().Turn("spider", 16 * Swing(t, 1), 5 * Swing(t, 2, 1)).Turn("head", 18 * Swing(t, 2, .6f), 8 * Swing(t, 3));
        for (int i = 0; i < 4; i++)
            pose.Turn("legL" + i, 0, 0, 13 * Swing(t, 8, i * 1.6f)).Turn("legR" + i, 0, 0, 13 * Swing(t, 8, i * 1.6f + 2));
        return pose;
    }

    /// <summary>Seconds in which the hand of a toy clock goes around.</summary>
    public const float Round = 10;

    /// <summary>It ticks, and rocks a little with every tick.</summary>
    public static Pose Clock(float t) => new Pose().Turn("clock", 0, 0, 2.5f * Sin(PI * t)).Turn("hour", 0, 0, 60)
        .Turn("minute", 0, 0, -(Floor(t) + Soft(0, .12f, t % 1)) * 360 / Round);

    /// <summary>A few strokes, then it glides.</summary>
    public static Pose Gull(float t)
    {
        float strokes = Max(0, Min(1, 1.5f - Abs(t - 1.5f))) * Sin(t * 4 * PI), glide = 8 + 3 * Swing(t, 1);
        return new Pose().Shift("gull", 0, -.04f * strokes, 0)
            .Turn("left", 0, 0, -glide - 30 * strokes).Turn("right", 0, 0, glide + 30 * strokes);
    }

    /// <summary>The hive swings on its bough.</summary>
    public static Pose Hive(float t) => new Pose().Turn("hive", 0, 2 * Swing(t, 1), 3.5f * Swing(t, 1, .4f));

    /// <summary>One turn of the big wheel; its cabins stay upright and swing a little.</summary>
    public static Pose BigWheel(float t)
    {
        float turned = t / Wheel * 360;
        var pose = new Pose().Turn("wheel", 0, 0, turned);
        for (int i = 0; i < Fair.Cabins; i++) pose.Turn("cabin" + i, 0, 0, -turned + 4 * Sin(t / Wheel * 6 * Tau + i));
        return pose;
    }

    /// <summary>Seconds of a turn of the big wheel, of a windmill's sails, and of two of the larger gear of the toy works.</summary>
    public const float Wheel = 40, Sails = 14, Gears = 24;
}
