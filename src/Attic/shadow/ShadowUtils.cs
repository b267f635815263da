using System.Numerics;
using Engine;

namespace Assets.Script.Utils;

/// <summary>Fits the eye of a light to what shall throw a shadow.</summary>
public static class ShadowUtils
{
    /// <summary>One of the eight of a box.</summary>
    internal static Vector3 Corner(Vector3 low, Vector3 high, int i) =>
        new((i & 1) == 0 ? low.X : high.X, (i & 2) == 0 ? low.Y : high.Y, (i & 4) == 0 ? low.Z : high.Z);

    /// <summary>To a box.</summary>
    public static void SetLightCamera(Bounds b, Camera lightCamera)
    {
        Span<Vector3> corners = stackalloc Vector3[8];
        for (int i = 0; i < corners.Length; i++)
            corners[i] = Corner(b.Low, b.High, i);
        Fit(lightCamera, b.Centre, corners);
    }

    /// <summary>To all that another camera sees.</summary>
    public static void SetLightCamera(Camera mainCamera, Camera lightCamera)
    {
        Span<Vector3> corners = stackalloc Vector3[8];
        var middle = Vector3.Zero;
        for (int i = 0; i < corners.Length; i++)
        {
            corners[i] = mainCamera.FromViewport(new(i & 1, i >> 1 & 1, (i & 4) == 0 ? mainCamera.Near : mainCamera.Far));
            middle += corners[i] / corners.Length;
        }
        Fit(lightCamera, middle, corners);
    }

    /// <summary>It keeps its direction, and steps back until all lies before it. Its picture has a shape of its own, so the longer side decides.</summary>
    static void Fit(Camera eye, Vector3 centre, ReadOnlySpan<Vector3> corners)
    {
        var node = eye.Node;
        node.Position = centre;
        var (low, high) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        foreach (var corner in corners)
        {
            var at = Vector3.Transform(corner - centre, Quaternion.Conjugate(node.Rotation));
            (low, high) = (Vector3.Min(low, at), Vector3.Max(high, at));
        }
        float wide = MathF.Max(-low.X, high.X), tall = MathF.Max(-low.Y, high.Y), back = MathF.Max(-low.Z, 0);
        node.Position -= node.Forward * back;
        (eye.Orthographic, eye.Size, eye.Near, eye.Far) = (true, MathF.Max(tall, wide / eye.Aspect), 0, high.Z + back);
    }
}
