using System.Numerics;
using Engine;

/// <summary>Shakes the picture whenever somebody asks for it. A shake that is under way goes on.</summary>
public sealed class CameraShakeEffect : Component
{
    public Vector3 shakeDir = Vector3.One;      // degrees to the side and up, for an ordinary angle of view
    public float shakeTime = 1;

    float left;                                 // seconds

    public void Begin()
    {
        if (left <= 0) left = shakeTime;
    }

    public void Stop() => (left, Picture.Tremor) = (0, default);

    protected override void Update()
    {
        if (left <= 0) return;
        left -= Time.Delta;
        float part = MathF.Max(left / shakeTime, 0);
        Picture.Tremor = new Vector2(MathF.Sin(left * 71) * shakeDir.X, MathF.Cos(left * 53) * shakeDir.Y) * part * part;
    }

    protected override void Disabled() => Stop();
}
