using static System.MathF;

namespace Models;

/// <summary>The few curves that movements are made of.</summary>
static class Curves
{
    /// <summary>A curve through keys that never swings over: it rests at turning points and flows through the others.</summary>
    public static float Through(float t, ReadOnlySpan<float> times, ReadOnlySpan<float> values)
    {
        int last = values.Length - 1;
        if (t <= times[0]) return values[0];
        if (t >= times[last]) return values[last];
        int i = 0;
        while (t > times[i + 1]) i++;
        float length = times[i + 1] - times[i], u = (t - times[i]) / length;
        return float.Lerp(values[i], values[i + 1], u * u * (3 - 2 * u))
            + length * u * (1 - u) * ((1 - u) * Slope(times, values, i) - u * Slope(times, values, i + 1));
    }

    static float Slope(ReadOnlySpan<float> times, ReadOnlySpan<float> values, int i)
    {
        if (i == 0 || i == values.Length - 1) return 0;
        float before = (values[i] - values[i - 1]) / (times[i] - times[i - 1]),
            after = (values[i + 1] - values[i]) / (times[i + 1] - times[i]);
        return before * after <= 0 ? 0 : 2 * before * after / (before + after);
    }

    /// <summary>The same for one number, written as time, value, time, value.</summary>
    public static float Keys(float t, params ReadOnlySpan<float> keys)
    {
        Span<float> times = stackalloc float[keys.Length / 2], values = stackalloc float[keys.Length / 2];
        for (int i = 0; i < times.Length; i++) (times[i], values[i]) = (keys[i * 2], keys[i * 2 + 1]);
        return Through(t, times, values);
    }

    /// <summary>From 0 to 1 between two times, gently at both ends.</summary>
    public static float Soft(float from, float to, float t)
    {
        t = Math.Clamp((t - from) / (to - from), 0, 1);
        return t * t * (3 - 2 * t);
    }

    /// <summary>Smooth noise between about -1 and 1; no two figures share a seed.</summary>
    public static float Noise(float t, float seed) =>
        (Sin(t * 1.13f + seed * 7.1f) + Sin(t * 2.37f + seed * 3.3f) * .6f + Sin(t * 4.71f + seed * 5.9f) * .3f) / 1.6f;

    /// <summary>What a knocked spring does: away from rest, back through it, ringing out. It starts at 0, so that nothing pops.</summary>
    public static float Ring(float t, float hertz, float damping) => t < 0 ? 0 : Exp(-t * damping) * Sin(t * hertz * Tau);

    /// <summary>How far the lids are shut.</summary>
    public static float Blink(float t, float seed)
    {
        static float Once(float x) => x is < 0 or > .16f ? 0 : Sin(x / .16f * PI);
        return Max(Once((t + seed * 1.7f) % 3.1f), Once((t + seed) % 7.3f - .3f));
    }
}
