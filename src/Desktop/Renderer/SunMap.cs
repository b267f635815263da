using System.Numerics;
using Engine;

namespace Desktop;

/// <summary>How far the sun reaches: the distances from it to what it meets first, seen as a flat picture of the place.</summary>
sealed class SunMap
{
    public readonly View View = new();
    public readonly Framebuffer Depths = new(0, depth: true);
    float width;

    /// <summary>Size of one of its points: in the map, in the world.</summary>
    public Vector2 Texel => new(1f / Depths.Width, width / Depths.Width);

    /// <summary>Looks along the sunlight at a ball of the world.</summary>
    public void Begin(Daylight light, Vector3 centre, float width, int points)
    {
        this.width = width;
        var turn = Angles.Look(-light.Sun);
        var view = Matrix4x4.CreateTranslation(-centre) * Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(turn));
        View.Begin(view, Matrix4x4.CreateScale(2 / width, 2 / width, 1 / width), centre, points);
    }
}
