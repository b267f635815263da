using System.Globalization;
using System.Numerics;

namespace Engine;

/// <summary>A colour as people write it (sRGB), each part from 0 to 1.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1), Black = new(0, 0, 0), Clear = new(1, 1, 1, 0);

    /// <summary>"#rrggbb" or "#rrggbbaa", with or without the sign, or the name of a colour of the kit.</summary>
    public static Color Parse(string text)
    {
        if (Kit.Named(text) is { } named) return named;
        var hex = text.AsSpan().TrimStart('#');
        if (hex.Length is not (6 or 8) || !uint.TryParse(hex, NumberStyles.HexNumber, CultureInfo.InvariantCulture, out uint v))
            throw new FormatException($"{text} is no colour like #rrggbb");
        if (hex.Length == 6) v = v << 8 | 255;
        return new((v >> 24) / 255f, (v >> 16 & 255) / 255f, (v >> 8 & 255) / 255f, (v & 255) / 255f);
    }

    public static Color Lerp(Color a, Color b, float k) =>
        new(float.Lerp(a.R, b.R, k), float.Lerp(a.G, b.G, k), float.Lerp(a.B, b.B, k), float.Lerp(a.A, b.A, k));

    public Color WithAlpha(float a) => this with { A = a };
    public Vector4 ToVector() => new(R, G, B, A);
}
