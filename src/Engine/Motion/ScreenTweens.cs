using System.Numerics;

namespace Engine;

/// <summary>The tweens that things on screens take most often.</summary>
public static class ScreenTweens
{
    /// <summary>To a place counted from its anchors.</summary>
    public static Tween SlideTo(this Rect rect, Vector2 at, float seconds) =>
        Tween.To(rect, static r => r.At, static (r, at) => r.At = at, at, seconds);

    public static Tween SlideX(this Rect rect, float x, float seconds) =>
        Tween.To(rect, static r => r.At.X, static (r, x) => r.At = r.At with { X = x }, x, seconds);

    public static Tween SlideY(this Rect rect, float y, float seconds) =>
        Tween.To(rect, static r => r.At.Y, static (r, y) => r.At = r.At with { Y = y }, y, seconds);

    public static Tween SizeTo(this Rect rect, Vector2 size, float seconds) =>
        Tween.To(rect, static r => r.Size, static (r, size) => r.Size = size, size, seconds);

    public static Tween FadeTo(this Graphic graphic, float alpha, float seconds) =>
        Tween.To(graphic, static g => g.Colour.A, static (g, alpha) => g.Colour = g.Colour.WithAlpha(alpha), alpha, seconds);

    /// <summary>Fades everything below the group's node.</summary>
    public static Tween FadeTo(this Group group, float alpha, float seconds) =>
        Tween.To(group, static g => g.Alpha, static (g, alpha) => g.Alpha = alpha, alpha, seconds);

    /// <summary>To a share of the picture that is shown.</summary>
    public static Tween FillTo(this Image image, float amount, float seconds) =>
        Tween.To(image, static i => i.Amount, static (i, amount) => i.Amount = amount, amount, seconds);
}
