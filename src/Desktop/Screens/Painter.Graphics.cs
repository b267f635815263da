/*
 * Turns one graphic, whose place and pixel detail Draw has already settled, into quads for the
 * sheet. Surfaces and sprites share one path: a PatchKey names what the picture depends on, the
 * sheet is asked for it, and when it is missing it is drawn and kept under that key; then the pen
 * places it. Texts keep their patch in Seen instead, and camera pictures and veils bring a texture
 * of their own. Y runs upwards, so the pen mostly gets the upper left corner. Transparency is
 * mostly left to the pen and out of the keys, so that fading needs no new picture.
 */
using System.Numerics;
using Engine;

namespace Desktop;

sealed partial class Painter
{
    // ---------------------------------------------------------------- surfaces

    void DrawSkin(Skin skin, in Pen pen, float alpha, bool isOff, Button? button)
    {
        var (size, corner) = (skin.Rect.Size, skin.Rect.Corner);
        float top = corner.Y + size.Y, press = button?.Press ?? 0;
        // Off wins over lit, and a lit button loses its lighter tone once it is pressed half way.
        var colour = isOff ? Kit.Grey : button is { IsLit: true, Press: < .5f } ? Artist.Tone(skin.Paint, .16f) : skin.Paint;
        // The radius is held to half the shorter side, so that two corners can't overlap.
        float radius = MathF.Min(skin.Corners(size.Y), MathF.Min(size.X, size.Y) / 2), detail = pen.Detail;
        // Well, mark and rays are complete after their own call. A ribbon goes on, so that its
        // body and face cover the inner ends of the tails.
        switch (skin.Piece)
        {
            case KitPiece.Well: DrawWell(pen, corner.X, top, size, radius, colour, alpha); return;
            case KitPiece.Mark: DrawWhole(pen, skin, colour, corner.X + size.X / 2 - size.Y / 2, top, new(size.Y), 4, alpha); return;
            case KitPiece.Rays: DrawWhole(pen, skin, colour, corner.X, top, size, 0, alpha); return;
            case KitPiece.Ribbon: DrawTails(pen, corner.X, top, size.X, colour, alpha); break;
        }
        // A press lowers the upper edge by up to 5 units while the lower edge stays: 60 units high
        // and fully pressed, the body is 55 high.
        top -= 5 * press;
        float lip = skin.Edge, tall = size.Y - 5 * press;
        DrawBody(pen, corner.X, top, new(size.X, tall), radius, colour, alpha);

        // The key has the full height and not the pressed one, so a press moves the same picture
        // and needn't draw one for each step. The width is missing because Row stretches the
        // picture to it.
        var face = new PatchKey("face", colour, size.Y, radius, lip, detail);
        if (!sheet.Has(face, out var patch))
        {
            var to = Begin(radius + 1, size.Y, detail, out float wide);
            Artist.Face(to, wide, size.Y, radius, lip, colour);
            patch = sheet.Keep(face);
        }
        pen.Row(patch, corner.X, top, size.X, alpha);
        if (isOff || !skin.Gloss || skin.Piece is not (KitPiece.Button or KitPiece.Tile or KitPiece.Tab) || press > .99f) return;
        // The gloss has no colour in its key, so surfaces of different colours share it. It lies
        // over the face and fades as the button goes down.
        var gloss = new PatchKey("gloss", default, size.Y, radius, lip, detail);
        if (!sheet.Has(gloss, out patch))
        {
            var to = Begin(radius + 1, size.Y, detail, out float wide);
            Artist.Gloss(to, wide, size.Y, radius, lip);
            patch = sheet.Keep(gloss);
        }
        pen.Row(patch, corner.X, top, size.X, alpha * Math.Clamp(1 - press, 0, 1));
    }

    /// <summary>Starts a picture that can be stretched in its middle column: two ends of some width, and the whole height.</summary>
    SkiaSharp.SKCanvas Begin(float end, float tall, float detail, out float wide)
    {
        // Two ends of whole pixels and one column between them, which makes the number odd. An end
        // of 13 units at a detail of 1.5 takes 20 pixels, so the picture has 41, and wide is 41 /
        // 1.5 = 27.33 units. The caller must draw to that width, not to twice the end.
        int pixels = 2 * (int)MathF.Ceiling(end * detail) + 1;
        wide = pixels / detail;
        var to = sheet.Draw(pixels, (int)MathF.Ceiling(tall * detail));
        to.Scale(detail);
        return to;
    }

    /// <summary>
    /// One small picture serves bodies of all sizes, so the size isn't in its key; Frame gets the
    /// real size together with the margins that hold the corners.
    /// </summary>
    void DrawBody(in Pen pen, float left, float top, Vector2 size, float radius, Color colour, float alpha)
    {
        var key = new PatchKey("body", colour, radius, pen.Detail);
        if (!sheet.Has(key, out var patch))
        {
            float side = 2 * (radius + 2 + Artist.Rim), tall = 2 * (radius + 2) + Artist.Rim + Artist.Shade;
            int wide = (int)MathF.Ceiling(side * pen.Detail), high = (int)MathF.Ceiling(tall * pen.Detail);
            var to = sheet.Draw(wide, high);
            to.Scale(pen.Detail);
            to.Translate(Artist.Rim, Artist.Rim);
            // The sides were rounded up to whole pixels, so the body's size is worked out again
            // from them and fills the picture up to its rim and shade.
            Artist.Body(to, wide / pen.Detail - 2 * Artist.Rim, high / pen.Detail - Artist.Rim - Artist.Shade, radius, colour);
            patch = sheet.Keep(key);
        }
        // The rim lies left, right and above, the shade below. Before rounding, the two margins
        // leave one unit of the picture's height between them, which is the part that can stretch.
        pen.Frame(patch, left - Artist.Rim, top + Artist.Rim, size.X + 2 * Artist.Rim, size.Y + Artist.Rim + Artist.Shade,
            Artist.Rim + radius + 1.5f, Artist.Shade + radius + 1.5f, alpha);
    }

    void DrawWell(in Pen pen, float left, float top, Vector2 size, float radius, Color colour, float alpha)
    {
        const float Edge = 2;
        var key = new PatchKey("well", colour, size.Y, radius, pen.Detail);
        if (!sheet.Has(key, out var patch))
        {
            // Small radii need more room at the ends than the corner itself: a radius of 5 gives 9
            // units, one of 20 gives 20, and Edge is added to both.
            var to = Begin(MathF.Max(radius, 7 + radius * .4f) + Edge, size.Y + 2 * Edge, pen.Detail, out float wide);
            to.Translate(Edge, Edge);
            Artist.Well(to, wide - 2 * Edge, size.Y, radius, colour);
            patch = sheet.Keep(key);
        }
        pen.Row(patch, left - Edge, top + Edge, size.X + 2 * Edge, alpha);
    }

    /// <summary>A piece that is drawn as a whole, with some room around it.</summary>
    void DrawWhole(in Pen pen, Skin skin, Color colour, float left, float top, Vector2 size, float edge, float alpha)
    {
        // Rays get at most 512 pixels of width: 800 units wide, their detail is no more than .64.
        // The pen must be told this detail below, as it differs from its own.
        float detail = skin.Piece == KitPiece.Rays ? MathF.Min(pen.Detail, 512 / size.X) : pen.Detail;      // rays are soft
        var key = new PatchKey(skin.Piece == KitPiece.Rays ? "rays" : "mark", colour, size.X, detail);
        if (!sheet.Has(key, out var patch))
        {
            var to = sheet.Draw((int)MathF.Ceiling((size.X + 2 * edge) * detail), (int)MathF.Ceiling((size.Y + 2 * edge) * detail));
            to.Scale(detail);
            to.Translate(edge, edge);
            if (skin.Piece == KitPiece.Rays) Artist.Rays(to, size.X, colour);
            else Artist.Mark(to, size.X / 2, colour);
            patch = sheet.Keep(key);
        }
        pen.At(detail).Whole(patch, left - edge, top + edge, alpha);
    }

    void DrawTails(in Pen pen, float left, float top, float wide, Color colour, float alpha)
    {
        var key = new PatchKey("tail", colour, pen.Detail);
        if (!sheet.Has(key, out var patch))
        {
            var to = sheet.Draw((int)MathF.Ceiling(68 * pen.Detail), (int)MathF.Ceiling(80 * pen.Detail));
            to.Scale(pen.Detail);
            Artist.RibbonTail(to, colour);
            patch = sheet.Keep(key);
        }
        // A tail's picture is 68 units wide and starts 42 outside, so 26 units of it lie under the
        // body that is painted next.
        pen.Whole(patch, left - 42, top, alpha);
        pen.Whole(patch, left + wide + 42, top, alpha, isMirrored: true);
    }

    void DrawSlider(Slider slider, in Pen pen, float alpha)
    {
        var (size, corner) = (slider.Rect.Size, slider.Rect.Corner);
        float top = corner.Y + size.Y;
        if (slider.Ground.A > 0) DrawWell(pen, corner.X, top, size, size.Y / 2, slider.Ground, alpha);      // else it lies over another bar
        if (slider.Value <= 0) return;
        var key = new PatchKey("filling", slider.Paint, size.Y, pen.Detail);
        if (!sheet.Has(key, out var patch))
        {
            var to = Begin(MathF.Max(size.Y / 2, 8 + size.Y * .1f) + 1, size.Y, pen.Detail, out float wide);
            Artist.Filling(to, wide, size.Y, slider.Paint);
            patch = sheet.Keep(key);
        }
        // The filling is never narrower than it is high, which leaves room for its ends. In a bar
        // of 200 by 20, a value of .5 gives 103 units, and .05 gives 20 instead of 15.7.
        pen.Row(patch, corner.X, top, MathF.Max(size.Y, 6 + (size.X - 6) * slider.Value), alpha);
    }

    void DrawRing(Ring ring, in Pen pen, float alpha)
    {
        // Steps of 1/120 limit a running ring to 121 pictures for the same look; without them
        // nearly each new value would draw another.
        float value = MathF.Round(Math.Clamp(ring.Value, 0, 1) * 120) / 120, size = ring.Rect.Width;
        var key = new PatchKey("ring", ring.Paint, size, ring.Thickness, value, pen.Detail);
        if (!sheet.Has(key, out var patch))
        {
            int side = (int)MathF.Ceiling(size * pen.Detail);
            var to = sheet.Draw(side, side);
            to.Scale(pen.Detail);
            Artist.Ring(to, size, ring.Thickness, value, ring.Paint, ring.Ground);
            patch = sheet.Keep(key);
        }
        pen.Whole(patch, ring.Rect.Corner.X, ring.Rect.Corner.Y + ring.Rect.Height, alpha);
    }

    void DrawVeil(Veil veil, in Matrix4x4 place, float alpha, in Cut cut)
    {
        if (!isFlat) return;
        // What is still waiting in the sheet must reach the window first, or the copy would lack
        // it. While only looking, no copy is taken.
        sheet.Flush();
        int texture = sheet.IsOnlySeen ? 0 : frost.Take(veil.Blur * unit);
        Vector2 low = veil.Rect.Corner, high = low + veil.Rect.Size;
        Span<Vector3> places = [new(low.X, high.Y, 0), new(high, 0), new(high.X, low.Y, 0), new(low, 0)];
        Span<Vector2> spots = stackalloc Vector2[4];
        for (int i = 0; i < 4; i++)
        {
            places[i] = Vector3.Transform(places[i], place);
            // OnPicture counts pixels from the middle, so this gives 0 to 1 across the picture,
            // and the soft copy lines up with what is behind the veil. In a width of 1920, x = 480
            // becomes .75.
            spots[i] = OnPicture(places[i]) / new Vector2(width, height) + new Vector2(.5f);
        }
        // The tint is reached in full at a Dark of .8.
        var shade = Color.Lerp(Color.White, veil.Tint, Math.Clamp(veil.Dark * 1.25f, 0, 1));
        sheet.Add(texture, places, spots, Pen.Pack(shade, alpha), cut);
    }

    // ---------------------------------------------------------------- texts and pictures

    void DrawLabel(Label label, Seen seen, in Pen pen, float alpha, bool isOff)
    {
        var block = label.Block;
        if (label.Icon is { } icon)
            DrawSprite(icon, label.IconPaint, pen, label.IconMiddle - new Vector2(label.IconSide / 2), new(label.IconSide), Color.White.WithAlpha(isOff ? alpha * .6f : alpha));
        if (block.Letters.IsEmpty) return;
        // Alpha is left out of the comparison and the picture, because Draw has already put the
        // label's own into alpha.
        bool isWhite = label.Colour with { A = 1 } == Color.White;
        var colour = isWhite && label.Style == LetterStyle.Ink ? Kit.Line : isWhite && isOff ? Kit.Off : label.Colour with { A = 1 };
        var wanted = (block.Version, colour, label.Style, pen.Detail);
        float border = Artist.Border(block, label.Style);
        // The letters are drawn again only when text version, colour, style or detail differ from
        // the last time.
        if (seen.Own == null || wanted != seen.Drawn)
        {
            var to = sheet.Draw((int)MathF.Ceiling((block.Width + 2 * border) * pen.Detail), (int)MathF.Ceiling((block.Height + 2 * border) * pen.Detail));
            to.Scale(pen.Detail);
            to.Translate(border, border);
            Artist.Letters(to, block, colour, label.Style, label.Weight);
            // Added only while it has no patch, so a text stands in the list once; Tidy clears Own
            // when it takes it out.
            if (seen.Own == null) owners.Add(seen);
            seen.Own = sheet.Keep(seen.Own);
            seen.Drawn = wanted;
        }
        pen.Whole(seen.Own, label.TextCorner.X - border, label.TextCorner.Y + border, alpha);
    }

    void DrawImage(Image image, in Pen pen, float alpha)
    {
        var (size, corner) = (image.Rect.Size, image.Rect.Corner);
        var shade = (image.Material?.Value("_Color", Vector4.One) ?? Vector4.One) * image.Colour.ToVector();
        // The image's own alpha is already in alpha, so only the material's is multiplied in.
        // Taking shade.W would count it twice: .5 would become .25.
        var tint = new Color(shade.X, shade.Y, shade.Z, alpha * (image.Material?.Value("_Color", Vector4.One).W ?? 1));
        if (image.Picture is { } camera)
        {
            var view = CameraPicture.Of(camera);
            view.See(size.Y * pen.Detail);
            if (view.Texture != 0) pen.Picture(view.Texture, corner, size, tint);
        }
        else if (image.Sprite is { } sprite) DrawSprite(sprite, image.Paint, pen, corner, size, tint, image);
        else pen.Even(sheet.White, corner, Share(size, image), tint);
    }

    static Vector2 Share(Vector2 size, Image image) => image.Fill switch
    {
        ImageFill.Right => new(size.X * Math.Clamp(image.Amount, 0, 1), size.Y),
        ImageFill.Up => new(size.X, size.Y * Math.Clamp(image.Amount, 0, 1)),
        _ => size,
    };

    void DrawSprite(Sprite sprite, Color? paint, in Pen pen, Vector2 corner, Vector2 size, Color tint, Image? image = null)
    {
        // The margin grows with the picture: 10 on a sprite 100 wide becomes 5 when it is shown 50
        // wide.
        var edge = size / sprite.Size * sprite.Margin;
        int wide = (int)MathF.Ceiling((size.X + 2 * edge.X) * pen.Detail), high = (int)MathF.Ceiling((size.Y + 2 * edge.Y) * pen.Detail);
        if (wide is < 1 or > 8192 || high is < 1 or > 8192) return;
        // The key counts pixels, not units, so a sprite is drawn anew for each size in pixels and
        // shared between images that agree in it.
        var key = new PatchKey(sprite, paint ?? sprite.Paint ?? default, wide, high);
        if (!sheet.Has(key, out var patch)) patch = sheet.Keep(key, sprite, wide, high, paint);
        var (low, whole) = (corner - edge, size + 2 * edge);
        switch (image?.Fill)
        {
            case ImageFill.Right or ImageFill.Up when image.Amount < 1:
                // The amount applies to the sprite without its margin, and the margin at the start
                // is added: 100 wide with an edge of 5, half filled, shows 55 of 110.
                var share = Share(size, image) + edge;
                pen.Part(patch, low, whole, image.Fill == ImageFill.Right ? new(share.X, whole.Y) : new(whole.X, share.Y), tint);
                break;
            case ImageFill.Round when image.Amount < 1: pen.Turn(patch, low, whole, Math.Clamp(image.Amount, 0, 1), tint); break;
            default: pen.Part(patch, low, whole, whole, tint); break;
        }
        // The cut is narrowed to the picture's rectangle, so that slanted strips end at its sides.
        if (image?.Material is { } material && material.Value("_LightPower").X > 0)
            Shine(material, pen with { Cut = Narrow(pen.Cut, low, low + whole, 0, pen.Place) }, patch, low, whole, tint.A);
    }

    /// <summary>A band of light that runs over a picture now and then.</summary>
    static void Shine(Material material, in Pen pen, Patch patch, Vector2 low, Vector2 whole, float alpha)
    {
        const int Strips = 8;
        float Number(string name, float otherwise) => material.Value(name, new(otherwise)).X;
        // The interval is at least the duration. With 1 and 3, the band runs during the first
        // second of every three, and at is 1 or more for the rest.
        float duration = Number("_LightDuration", 1), at = Time.Real % MathF.Max(Number("_LightInterval", 3), duration) / duration;
        if (at >= 1) return;
        // Widths are shares of the picture's width. The slant is how far the band leans over the
        // whole height: at 45 degrees on 200 by 100 it is .5. The limit of 80 keeps the tangent
        // from running away.
        float wide = .3f * Number("_LightScale", 1), slant = MathF.Tan(Math.Clamp(90 - Number("_LightAngle", 45), -80, 80) * Angles.Degree) * whole.Y / whole.X;
        // Without an offset the band starts and ends wholly outside: with the values above from
        // -.55 to 1.55.
        float middle = float.Lerp(-wide - MathF.Abs(slant) / 2, 1 + wide + MathF.Abs(slant) / 2, at) + Number("_LightOffSetX", 0);
        var light = material.Value("_LightColor", Vector4.One) * Number("_LightPower", 1) * alpha * .6f;
        for (int i = 0; i < Strips; i++)
        {
            // Eight strips cover the band from middle - wide to middle + wide, and the sine makes
            // it soft: about .2 in the outer strips and .98 in the two middle ones.
            float from = middle + wide * (i / (Strips / 2f) - 1), until = from + wide * 2 / Strips, k = MathF.Sin((i + .5f) / Strips * MathF.PI);
            pen.Band(patch, low, whole, from, until, slant, new(light.X * k, light.Y * k, light.Z * k));
        }
    }
}
