using System.Numerics;
using Engine;

namespace Desktop;

/// <summary>Paints canvases.</summary>
sealed class Painter
{
    /// <summary>
    /// Paints a canvas and all in it that doesn't stack by itself, over what is there. It may use any program and blending;
    /// blending is off afterwards, and faces are culled again.
    /// </summary>
    /// <param name="toPicture">From the world to the picture.</param>
    /// <param name="lines">Height of the whole picture in pixels, for sharp letters.</param>
    /// <param name="isLight">The canvas stands in a scene: what it leaves there is light ("undevelop" of common.glsl), and depth counts.</param>
    public void Paint(Canvas canvas, in Matrix4x4 toPicture, int lines, bool isLight)
    {
    }
}
