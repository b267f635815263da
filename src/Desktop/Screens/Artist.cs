/*
 * Paints the parts of the interface, from boxes and rings to lettering, straight onto a Skia
 * canvas. The public methods start at the canvas's origin, with y growing downwards, and build
 * most shapes from Box, Frame and Slope. A raised piece comes from Body, then Face, then Gloss,
 * given the same size and radius. All of them share three static paints and change them as they
 * go, so each step sets its colour before it draws, two threads must not draw at once, and a
 * gradient has to be taken off again after use.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

namespace Desktop;

/// <summary>Draws the surfaces of the kit and its letters. All lengths are units of the piece; the canvas scales them to pixels.</summary>
static class Artist
{
    /// <summary>Room around a raised piece for its outline, and below it for its shadow.</summary>
    public const float Rim = 3, Shade = 10;

    static readonly SKColor line = Of(Kit.Line), night = SKColor.Parse("#101a3a"), white = SKColors.White;
    static readonly SKPaint fill = new() { IsAntialias = true };
    static readonly SKPaint pen = new() { IsAntialias = true, IsStroke = true, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round };
    static readonly SKPaint ink = new() { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round };

    /// <summary>
    /// The added half rounds instead of cutting off: .5 gives 127.5 + .5 = 128. Parts have to lie
    /// within 0 to 1. The colour's own alpha is ignored; only the second argument counts.
    /// </summary>
    static SKColor Of(Color c, float alpha = 1) => new((byte)(c.R * 255 + .5f), (byte)(c.G * 255 + .5f), (byte)(c.B * 255 + .5f), (byte)(alpha * 255 + .5f));

    /// <summary>Lighter above 0, darker below.</summary>
    public static Color Tone(Color c, float k) => k > 0 ? Color.Lerp(c, Color.White, k) : Color.Lerp(c, Color.Black, -k);

    static void Box(SKCanvas to, float x, float y, float width, float height, float radius, SKColor colour)
    {
        fill.Color = colour;
        to.DrawRoundRect(x, y, width, height, radius, radius, fill);
    }

    static void Frame(SKCanvas to, float x, float y, float width, float height, float radius, SKColor colour, float thickness)
    {
        (pen.Color, pen.StrokeWidth) = (colour, thickness);
        // The stroke lies astride the edge, half of it outside: the 4 units of Body reach 2 beyond
        // the piece, which Rim has room for.
        to.DrawRoundRect(x, y, width, height, radius, radius, pen);
    }

    /// <summary>
    /// The gradient runs from one height to another on the canvas, whatever the box covers; beyond
    /// them the end colours go on. There must be as many stops as colours.
    /// </summary>
    static void Slope(SKCanvas to, float x, float y, float width, float height, float radius, float from, float until, ReadOnlySpan<SKColor> colours, float[] stops)
    {
        using var slope = SKShader.CreateLinearGradient(new(0, from), new(0, until), colours.ToArray(), stops, SKShaderTileMode.Clamp);
        (fill.Color, fill.Shader) = (white, slope);
        to.DrawRoundRect(x, y, width, height, radius, radius, fill);
        // The paint is shared: with the gradient left on it, the next Box would show that instead
        // of its colour.
        fill.Shader = null;
    }

    // ---------------------------------------------------------------- raised pieces

    /// <summary>What a raised piece stands on: shadow, darker body, outline. Its middle is even, so it stretches both ways.</summary>
    public static void Body(SKCanvas to, float width, float height, float radius, Color colour)
    {
        // Reaches down to height + 9, just within Shade.
        Box(to, -1, 5, width + 2, height + 4, radius + 2, night.WithAlpha(71));
        Box(to, 0, 0, width, height, radius, Of(Tone(colour, -.34f)));
        Frame(to, 0, 0, width, height, radius, line, 4);
    }

    /// <summary>The face of a piece of some height, which ends above the lip.</summary>
    public static void Face(SKCanvas to, float width, float height, float radius, float lip, Color colour)
    {
        // The gradient spans the whole height although the face ends a lip earlier, so the darkest
        // tone isn't quite reached. With a height of 60 the plain colour lies at 33.
        Slope(to, 1.8f, 1.8f, width - 3.6f, height - 3.6f - lip, radius - 2, 0, height,
            [Of(Tone(colour, .28f)), Of(colour), Of(Tone(colour, -.1f))], [0, .55f, 1]);
        Frame(to, 3.6f, 3.6f, width - 7.2f, height - 7.2f - lip, radius - 3.6f, white.WithAlpha(115), 2.2f);
    }

    public static void Gloss(SKCanvas to, float width, float height, float radius, float lip) =>
        Box(to, 7, 6, width - 14, (height - lip) * .36f, MathF.Min(radius - 6, (height - lip) * .18f), white.WithAlpha(61));

    public static void RibbonTail(SKCanvas to, Color colour)
    {
        (pen.Color, pen.StrokeWidth) = (line, 4);
        using var tail = SKPath.ParseSvgPathData("M42 18H2L20 47L2 76H64V18Z");
        using var fold = SKPath.ParseSvgPathData("M42 62L64 76V62Z");
        foreach (var (path, tone) in new[] { (tail, -.22f), (fold, -.5f) })
        {
            fill.Color = Of(Tone(colour, tone));
            to.DrawPath(path, fill);
            to.DrawPath(path, pen);
        }
    }

    // ---------------------------------------------------------------- flat pieces

    public static void Well(SKCanvas to, float width, float height, float radius, Color colour)
    {
        Box(to, 0, 0, width, height, radius, Of(colour));
        Frame(to, 0, 0, width, height, radius, line, 2.7f);
        // The shade under the upper edge is a quarter of the height, but at most 7: 5 for a height
        // of 20, 7 for 40. It is drawn in by part of the radius to keep clear of the round
        // corners.
        Box(to, 3 + radius * .4f, 3, width - 6 - radius * .8f, MathF.Min(height * .25f, 7), 3.5f, SKColors.Black.WithAlpha(33));
    }

    /// <summary>What fills a bar; the height is that of the whole bar.</summary>
    public static void Filling(SKCanvas to, float width, float height, Color colour)
    {
        Slope(to, 3, 3, width - 6, height - 6, height / 2 - 3, 0, height, [Of(Tone(colour, .45f)), Of(Tone(colour, -.06f))], [0, 1]);
        // The root is how far the gleam's round end may move out into the bar's round end and
        // still stay a unit inside it. A height of 40 gives round 4, inner 13 and a start at 16 -
        // 4.8 = 11.2; a height of 20 would give 5.4, so 8 holds. The inner Max keeps the root of
        // low bars from going negative.
        float round = height * .1f, inner = height / 2 - 3 - round, from = MathF.Max(8, 3 + inner - MathF.Sqrt(MathF.Max(0, 2 * inner - 3)));   // within round ends
        Box(to, from, 5, width - 2 * from, 2 * round, round, white.WithAlpha(140));
    }

    public static void Mark(SKCanvas to, float radius, Color colour)
    {
        fill.Color = line;
        // Being larger and 1.5 lower than the disc above it, this leaves a line of 1.5 units at
        // the top and 4.5 at the bottom.
        to.DrawCircle(radius, radius + 1.5f, radius + 2, fill);
        fill.Color = Of(colour);
        to.DrawCircle(radius, radius, radius - 1, fill);
        fill.Color = white.WithAlpha(153);
        to.DrawCircle(radius * .7f, radius * .6f, radius * .25f, fill);
    }

    public static void Ring(SKCanvas to, float size, float thickness, float value, Color colour, Color ground)
    {
        // Half of the widest stroke, so that the outline just touches the borders of the square: a
        // thickness of 9 gives 8.
        float edge = (thickness + 7) / 2;
        var box = new SKRect(edge, edge, size - edge, size - edge);
        void Arc(float share, SKColor c, float width)
        {
            (pen.Color, pen.StrokeWidth) = (c, width);
            // A whole round has no ends. A part starts at the top and runs clockwise: .25 ends at
            // the right.
            if (share >= 1) to.DrawOval(box, pen);
            else if (share > 0) to.DrawArc(box, -90, 360 * share, false, pen);
        }
        Arc(1, line, thickness + 7);
        Arc(1, Of(ground), thickness);
        Arc(value, Of(colour), thickness);
        // This shift stays on the canvas when the method returns, so the gleam comes last.
        to.Translate(0, thickness * -.18f);
        Arc(value, white.WithAlpha(128), thickness * .2f);
    }

    /// <summary>Slow rays behind something won.</summary>
    public static void Rays(SKCanvas to, float size, Color colour)
    {
        float r = size / 2;
        SKShader Glow(float reach, params ReadOnlySpan<(float Light, float Alpha)> steps)
        {
            var colours = steps.ToArray().Select(s => Of(Tone(colour, s.Light), s.Alpha)).ToArray();
            // Stops are made for two or three steps only.
            return SKShader.CreateRadialGradient(new(r, r), reach, colours, steps.Length == 3 ? [0, .45f, 1] : [0, 1], SKShaderTileMode.Clamp);
        }
        using var halo = Glow(r * .7f, (.6f, .55f), (0, 0));
        using var beam = Glow(r, (.4f, .55f), (0, .25f), (0, 0));
        (fill.Color, fill.Shader) = (white, halo);
        to.DrawCircle(r, r, r * .7f, fill);
        fill.Shader = beam;
        for (int i = 0; i < 12; i++)
        {
            SKPoint At(float angle) => new(r + r * MathF.Sin(angle), r - r * MathF.Cos(angle));
            // Twelve beams stand 30 degrees apart, each about half as wide as that, so gaps of
            // nearly the same width remain.
            float middle = i * MathF.Tau / 12 + .1f;
            using var beams = new SKPathBuilder();
            beams.AddPoly([new(r, r), At(middle - .13f), At(middle + .13f)], true);
            using var path = beams.Detach();
            to.DrawPath(path, fill);
        }
        fill.Shader = null;
    }

    // ---------------------------------------------------------------- letters

    /// <summary>Room around a text for its outline.</summary>
    public static float Border(TextBlock block, LetterStyle style) => 2 + block.Size * (style == LetterStyle.Toy ? .2f : .1f);

    /// <summary>
    /// Plain letters become a toy's: a thick dark line around all of them, once more a little lower, and the face with a thin
    /// line of its own colour. On paper they have neither.
    /// </summary>
    public static void Letters(SKCanvas to, TextBlock block, Color colour, LetterStyle style, FontWeight weight)
    {
        if (style == LetterStyle.Toy)
        {
            (ink.Style, ink.StrokeWidth, ink.Color) = (SKPaintStyle.StrokeAndFill, block.Size * .24f, line);
            // The line reaches .12 of the size beyond the letters, and .19 with this shift, which
            // the .2 in Border has room for. The shift is taken back before the upper pass, so the
            // face lands in its place.
            to.Translate(0, block.Size * .07f);
            Letters(to, block, null);
            to.Translate(0, block.Size * -.07f);
            Letters(to, block, null);
        }
        (ink.Style, ink.StrokeWidth) = weight == FontWeight.Bold ? (SKPaintStyle.Fill, 0) : (SKPaintStyle.StrokeAndFill, block.Size * .035f);
        Letters(to, block, colour);
    }

    /// <summary>
    /// Without a colour the ink stays as the caller set it, even for letters that have their own;
    /// so the outline is dark throughout.
    /// </summary>
    static void Letters(SKCanvas to, TextBlock block, Color? colour)
    {
        var letters = block.Letters;
        for (int i = 0, end; i < letters.Length; i = end)
        {
            // A run ends where face or colour changes, since one blob takes one font and one ink.
            // Two letters alike and a third in another colour make runs of 2 and 1.
            for (end = i + 1; end < letters.Length && letters[end].Face == letters[i].Face && letters[end].Colour == letters[i].Colour;) end++;
            using var font = new SKFont(letters[i].Face.Typeface, block.Size) { Subpixel = true, Hinting = SKFontHinting.None, Edging = SKFontEdging.Antialias };
            using var builder = new SKTextBlobBuilder();
            var run = builder.AllocatePositionedRun(font, end - i);
            for (int n = i; n < end; n++)
            {
                run.Glyphs[n - i] = letters[n].Glyph;
                run.Positions[n - i] = new(letters[n].X, letters[n].Y);
            }
            using var blob = builder.Build();
            if (colour is { } plain) ink.Color = Of(letters[i].Colour ?? plain);
            // An empty run may build no blob. The positions already hold each letter's place,
            // hence 0, 0.
            if (blob != null) to.DrawText(blob, 0, 0, ink);
        }
    }
}
