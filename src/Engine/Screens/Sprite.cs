using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// A picture as lines and colours, sharp at any size. Some leave a part to be painted in a colour that each user gives.
/// </summary>
public sealed class Sprite
{
    readonly SKPicture dark;
    readonly SKPicture? light;                  // with white where the other one has black: any colour lies between the two

    public string Name { get; }
    /// <summary>Its own size in units of a canvas.</summary>
    public Vector2 Size { get; }
    /// <summary>The colour of what is left to be painted; none: nothing is.</summary>
    public Color? Paint { get; }

    /// <summary>Lines may stand out of its size by so much on each side; a drawn bitmap has room for them.</summary>
    public float Margin => MarginOf(Size);

    /// <summary>The margin of a sprite of some size.</summary>
    public static float MarginOf(Vector2 size) => MathF.Max(size.X, size.Y) / 16;

    Sprite(string name, Vector2 size, Color? paint, SKPicture dark, SKPicture? light) =>
        (Name, Size, Paint, this.dark, this.light) = (name, size, paint, dark, light);

    /// <summary>Shows nothing, for one that can't be read: an image without any would be a white board.</summary>
    internal static Sprite Blank(string name)
    {
        using var recorder = new SKPictureRecorder();
        recorder.BeginRecording(SKRect.Create(1, 1));
        return new(name, Vector2.One, null, recorder.EndRecording(), null);
    }

    /// <summary>Draws it with its margins into a bitmap (premultiplied RGBA), as large as that is.</summary>
    public void Draw(SKBitmap bitmap, Color? paint = null) => Draw(bitmap, bitmap.Width, bitmap.Height, paint);

    /// <summary>The same, in the upper left part of the bitmap.</summary>
    public unsafe void Draw(SKBitmap bitmap, int width, int height, Color? paint)
    {
        Draw(bitmap, dark, width, height);
        if (light == null) return;
        using var other = new SKBitmap(bitmap.Info);
        Draw(other, light, width, height);
        var colour = paint ?? Paint ?? Color.White;
        int red = (int)(colour.R * 256), green = (int)(colour.G * 256), blue = (int)(colour.B * 256);
        byte* to = (byte*)bitmap.GetPixels(), from = (byte*)other.GetPixels();
        for (int end = bitmap.ByteCount, i = 0; i < end; i += 4)
        {
            to[i] += (byte)((from[i] - to[i]) * red >> 8);
            to[i + 1] += (byte)((from[i + 1] - to[i + 1]) * green >> 8);
            to[i + 2] += (byte)((from[i + 2] - to[i + 2]) * blue >> 8);
        }
    }

    void Draw(SKBitmap bitmap, SKPicture picture, int width, int height)
    {
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        canvas.Scale(width / (Size.X + 2 * Margin), height / (Size.Y + 2 * Margin));
        canvas.DrawPicture(picture);
    }

    /// <summary>How opaque it is at a place, as shares of its size from the lower left.</summary>
    public float AlphaAt(Vector2 at)
    {
        using var point = new SKBitmap(new SKImageInfo(1, 1, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(point);
        canvas.Translate(.5f - at.X * Size.X - Margin, .5f - (1 - at.Y) * Size.Y - Margin);
        canvas.DrawPicture(dark);
        return point.GetPixel(0, 0).Alpha / 255f;
    }

    // ---------------------------------------------------------------- packs

    /// <summary>The bytes of a sprite for a pack: its size, its paint, and one picture or two, drawn with margins.</summary>
    public static byte[] ToBytes(Vector2 size, Color? paint, SKPicture dark, SKPicture? light)
    {
        var stream = new MemoryStream();
        var w = new BinaryWriter(stream);
        var p = paint ?? default;
        foreach (float v in (ReadOnlySpan<float>)[size.X, size.Y, p.R, p.G, p.B]) w.Write(v);
        foreach (var picture in new[] { dark, light })
        {
            using var data = picture?.Serialize();
            w.Write((int)(data?.Size ?? 0));
            if (data != null) w.Write(data.Span);
        }
        return stream.ToArray();
    }

    public static Sprite FromBytes(string name, ReadOnlySpan<byte> bytes)
    {
        float Float(ReadOnlySpan<byte> bytes, int at) => BitConverter.ToSingle(bytes[(at * 4)..]);
        int length = BitConverter.ToInt32(bytes[20..]);
        var dark = bytes.Slice(24, length);
        var rest = bytes[(28 + length)..];
        Color? paint = rest.IsEmpty ? null : new Color(Float(bytes, 2), Float(bytes, 3), Float(bytes, 4));
        return new(name, new(Float(bytes, 0), Float(bytes, 1)), paint, Read(dark)!, Read(rest));
    }

    static SKPicture? Read(ReadOnlySpan<byte> bytes) => bytes.IsEmpty ? null : SKPicture.Deserialize(bytes);
}
