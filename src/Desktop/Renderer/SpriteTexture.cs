/*
 * Paints sprites into bitmaps with Skia, uploads them as OpenGL textures with mipmaps, and hands
 * out the texture numbers. A name is painted when first asked for, by Of or ahead of time by
 * Prepare, and then answered from a shared dictionary. Two fixed shapes are painted when the class
 * is initialised, so a GL context must be current by then.
 */
using Engine;
using SkiaSharp;

namespace Desktop;

/// <summary>Sprites as textures for what flies or sticks in a scene. The empty name is a soft round spot.</summary>
static unsafe class SpriteTexture
{
    const int Longest = 256, Spot = 64;

    /// <summary>
    /// White without alpha rather than transparent black, so a gradient towards it fades without
    /// turning grey. It must stay above Band, whose painter reads it while the static initialisers
    /// run in text order.
    /// </summary>
    static readonly SKColor Clear = new(255, 255, 255, 0);

    static readonly Dictionary<string, int> known = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>Soft on both sides, all the way along.</summary>
    public static int Band { get; } = Make(64, 1, static canvas =>
    {
        using var shader = SKShader.CreateLinearGradient(default, new(64, 0), [Clear, SKColors.White, Clear], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawPaint(paint);
    });

    /// <summary>A plain sheet, a little soft at its edges so that they don't flicker.</summary>
    public static int Card { get; } = Make(32, 32, static canvas =>
    {
        using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
        // Covers 1.5 to 30.5 of 32 pixels: pixels 1 and 30 are half covered, and the outermost
        // stay clear, so clamping repeats nothing visible.
        canvas.DrawRect(1.5f, 1.5f, 29, 29, paint);
    });

    public static int Of(string name)
    {
        if (!known.TryGetValue(name, out int texture)) known[name] = texture = Make(name);
        return texture;
    }

    /// <summary>Paints a sprite before something shows it; false when that is done.</summary>
    public static bool Prepare(string name)
    {
        if (known.ContainsKey(name)) return false;
        Of(name);
        return true;
    }

    /// <summary>The pixels that one takes; none is the spot.</summary>
    public static (int Width, int Height) SizeOf(Sprite? sprite)
    {
        if (sprite == null) return (Spot, Spot);
        // The longer side becomes 256, so 512 by 128 gives 256 by 64, and smaller sprites are
        // enlarged.
        float scale = Longest / MathF.Max(sprite.Size.X, sprite.Size.Y);
        return ((int)(sprite.Size.X * scale), (int)(sprite.Size.Y * scale));
    }

    static int Make(string name)
    {
        if (name == "") return Make(Spot, Spot, DrawSpot);
        if (Resources.Load<Sprite>(name) is not { } sprite)
        {
            Log.Once($"There is no sprite {name}.");
            // Of keeps this pixel under the name too, so a missing sprite is looked for once.
            return Make(1, 1, static canvas => canvas.Clear(SKColors.Magenta));
        }
        var (width, height) = SizeOf(sprite);
        using var bitmap = Blank(width, height);
        sprite.Draw(bitmap);
        return Upload(bitmap);
    }

    static int Make(int width, int height, Action<SKCanvas> draw)
    {
        using var bitmap = Blank(width, height);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        draw(canvas);
        return Upload(bitmap);
    }

    /// <summary>
    /// Four bytes a pixel in RGBA order, as Upload tells OpenGL; colours are already multiplied by
    /// alpha.
    /// </summary>
    static SKBitmap Blank(int width, int height) => new(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));

    static void DrawSpot(SKCanvas canvas)
    {
        // Centre and radius are half of Spot and must change with it. Alpha is 150 at 16 pixels
        // out and 0 from 32 on, corners included.
        using var shader = SKShader.CreateRadialGradient(new(32, 32), 32, [SKColors.White, new(255, 255, 255, 150), Clear], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawPaint(paint);
    }

    static int Upload(SKBitmap bitmap)
    {
        int texture = Gl.One(Gl.GenTextures);
        Gl.BindTexture(GL_TEXTURE_2D, texture);
        // OpenGL copies the pixels during this call, so callers may dispose of the bitmap
        // afterwards.
        Gl.TexImage2D(GL_TEXTURE_2D, 0, GL_RGBA8, bitmap.Width, bitmap.Height, 0, GL_RGBA, GL_UNSIGNED_BYTE, (void*)bitmap.GetPixels());
        Gl.GenerateMipmap(GL_TEXTURE_2D);
        Gl.TexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, GL_LINEAR_MIPMAP_LINEAR);
        Gl.TexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MAG_FILTER, GL_LINEAR);
        Gl.TexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_S, GL_CLAMP_TO_EDGE);
        Gl.TexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_T, GL_CLAMP_TO_EDGE);
        return texture;
    }
}
