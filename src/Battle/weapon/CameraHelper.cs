using System.Numerics;
using Engine;
using QV.Util;

/// <summary>What a camera has to know of the ground.</summary>
public static class CameraHelper
{
    const int Samples = 50;
    const float Deepest = 1000;

    /// <summary>
    /// The highest thing below a way from one point to another, or below the curve that a point between them bends it to. Negative
    /// infinity when there is nothing below it, and 0 for what is no way.
    /// </summary>
    public static float GetMaxHeight(params ReadOnlySpan<Vector3> pos)
    {
        if (pos.Length < 2) return 0;
        float highest = float.NegativeInfinity;
        for (int i = 1; i <= Samples; i++)
        {
            float k = (float)i / Samples;
            var at = pos.Length == 2 ? Vector3.Lerp(pos[0], pos[1], k) : new Bezier(pos[0], pos[1], pos[2]).GetPointAtTime(k);
            if (Physics.Ray(at, -Vector3.UnitY, Deepest, out var hit)) highest = MathF.Max(highest, hit.Point.Y);
        }
        return highest;
    }
}
