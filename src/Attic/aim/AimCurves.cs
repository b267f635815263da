using Engine;

public enum AimParamType { Linear, InOutCubic }

/// <summary>Says how much of a help somebody gets who aims so far beside a thing.</summary>
public interface IAiming
{
    /// <summary>From the least one, within the radius, to the greatest, so many radii away.</summary>
    float getRadio(float minradio, float maxradio, float clamp, float radius, float distance);
}

/// <summary>It grows evenly, from the edge on.</summary>
public sealed class LinearAiming : IAiming
{
    public float getRadio(float minradio, float maxradio, float clamp, float radius, float distance)
    {
        float away = distance / radius;
        if (away < 1) return minradio;
        if (away > clamp) return maxradio;
        return MathF.Abs(clamp - 1) < 1e-6f ? 1 : float.Lerp(minradio, maxradio, (away - 1) / (clamp - 1));
    }
}

/// <summary>It grows from the middle on, slowly at first and at the end.</summary>
public sealed class InOutCubicAiming : IAiming
{
    public float getRadio(float minradio, float maxradio, float clamp, float radius, float distance) =>
        float.Lerp(minradio, maxradio, Easing.InOutCubic.At(Math.Clamp(distance / (clamp * radius), 0, 1)));
}

/// <summary>Has one of each.</summary>
public static class AimParamMgr
{
    static readonly IAiming[] all = [new LinearAiming(), new InOutCubicAiming()];

    public static IAiming? getParam(AimParamType type) => all.ElementAtOrDefault((int)type);
}
