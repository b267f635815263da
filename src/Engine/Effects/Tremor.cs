using System.Numerics;

namespace Engine;

/// <summary>Shakes the picture of the world for a moment when it is shown. The game itself never feels it.</summary>
public sealed class Tremor : Component
{
    public float Strength = .8f;                // degrees, for an ordinary angle of view
    public float Seconds = .5f;

    float time;

    protected internal override void Enabled() => time = 0;
    protected internal override void Disabled() => Picture.Tremor = default;

    protected internal override void Update()
    {
        if (time > Seconds) return;
        time += Time.Delta;
        float left = MathF.Max(1 - time / Seconds, 0);
        Picture.Tremor = new Vector2(MathF.Sin(time * 71), MathF.Cos(time * 53)) * Strength * left * left;
    }
}
