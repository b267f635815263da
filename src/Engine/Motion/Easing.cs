namespace Engine;

/// <summary>How a value gets from its start to its end.</summary>
public enum Easing
{
    Linear, Smooth, Hold, InQuad, OutQuad, InCubic, OutCubic, InOutCubic, InQuint, OutQuint, InBack, OutBack, OutBounce, InOutBounce,
}

/// <summary>The formulas behind <see cref="Easing"/>, and smoothing for goals that move.</summary>
public static class Easings
{
    const float Overshoot = 1.70158f;       // a tenth of the way

    /// <summary>The share of the way that is done after a share of the time; exactly 0 and 1 at the ends.</summary>
    public static float At(this Easing easing, float k) => easing switch
    {
        Easing.Smooth => k * k * (3 - 2 * k),
        Easing.Hold => k < 1 ? 0 : 1,
        Easing.InQuad => k * k,
        Easing.OutQuad => 1 - (1 - k) * (1 - k),
        Easing.InCubic => k * k * k,
        Easing.OutCubic => 1 - Power(1 - k, 3),
        Easing.InOutCubic => Both(k, Easing.InCubic),
        Easing.InQuint => Power(k, 5),
        Easing.OutQuint => 1 - Power(1 - k, 5),
        Easing.InBack => k * k * ((Overshoot + 1) * k - Overshoot),
        Easing.OutBack => 1 - Easing.InBack.At(1 - k),
        Easing.OutBounce => Bounce(k),
        Easing.InOutBounce => k < .5f ? (1 - Bounce(1 - 2 * k)) / 2 : (1 + Bounce(2 * k - 1)) / 2,
        _ => k,
    };

    static float Power(float k, int times)
    {
        float all = k;
        while (--times > 0) all *= k;
        return all;
    }

    static float Both(float k, Easing first) => k < .5f ? first.At(2 * k) / 2 : 1 - first.At(2 - 2 * k) / 2;

    /// <summary>A ball dropped on its goal: four parabolas, each half as long as the one before.</summary>
    static float Bounce(float k)
    {
        const float Steepness = 7.5625f, Length = 2.75f;
        (float middle, float floor) = k switch
        {
            < 1 / Length => (0, 0),
            < 2 / Length => (1.5f / Length, .75f),
            < 2.5f / Length => (2.25f / Length, .9375f),
            _ => (2.625f / Length, .984375f),
        };
        return k >= 1 ? 1 : Steepness * (k - middle) * (k - middle) + floor;
    }

    /// <summary>
    /// Follows a goal like a well damped spring, without swinging over. The caller keeps the speed; time is about how long it takes.
    /// </summary>
    public static float Follow(float now, float goal, ref float speed, float time, float delta)
    {
        float stiffness = 2 / MathF.Max(time, 1e-4f), decay = MathF.Exp(-stiffness * delta);
        float away = now - goal, push = (speed + stiffness * away) * delta;
        speed = (speed - stiffness * push) * decay;
        return goal + (away + push) * decay;
    }
}
