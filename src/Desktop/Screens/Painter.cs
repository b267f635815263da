using System.Numerics;
using Engine;

namespace Desktop;

/// <summary>
/// Draws screens. Every picture, surface and text is drawn once at its real size in pixels; from then on the card moves, turns
/// and fades it. What rests stands on whole pixels.
/// </summary>
sealed unsafe class Painter
{
    const int Patience = 300;                   // pictures that a text keeps its room without being shown

    /// <summary>How a part of a screen is drawn because of what is above it.</summary>
    readonly record struct Mood(float Alpha, bool IsOff, Cut Cut);

    /// <summary>What the painter keeps of a graphic.</summary>
    sealed class Seen
    {
        public float Detail;                    // pixels that one of its units was drawn with
        public Matrix4x4 Now, Before;           // its place in the canvas at the last two steps
        public int Step = -1;
        public bool Rests;
        public Patch? Own;                      // of a text
        public (int Version, Color Colour, LetterStyle Style, float Detail) Drawn;
        public int Picture;
    }

    readonly Sheet sheet = new();
    readonly Frost frost = new();
    readonly List<Seen> owners = [];
    int picture;
    float width, height;                        // of the picture, in pixels
    Matrix4x4 toPicture;                        // from the canvas
    float unit;                                 // pixels that a unit of the canvas takes
    float share;                                // of the way from the last step to this one
    bool isFlat;                                // the canvas lies in the picture's plane, so its pictures can stand on whole pixels

    /// <summary>What the last picture took.</summary>
    public (int Draws, int Quads) Cost => (sheet.Draws, sheet.Quads);

    /// <summary>Begins a picture, k of the way from the last step to this one.</summary>
    public void Begin(float k)
    {
        picture++;
        share = k;
        sheet.Begin();
        if (picture % Patience == 0) Tidy();
    }

    /// <summary>
    /// Paints a canvas and all in it that doesn't stack by itself, over what is there. Blending is off afterwards, and faces
    /// are culled again.
    /// </summary>
    /// <param name="toPicture">From the world to the picture.</param>
    /// <param name="lines">Height of the whole picture in pixels, for sharp letters.</param>
    /// <param name="isLight">The canvas stands in a scene, and what it leaves there is light.</param>
    public void Paint(Canvas canvas, in Matrix4x4 toPicture, int lines, bool isLight)
    {
        isFlat = !canvas.Top.InScene;
        (width, height) = (MathF.Round(lines * Camera.ScreenWidth / Camera.ScreenHeight), lines);
        this.toPicture = canvas.Node.ToWorld * (canvas.Eye == null ? Flat() : toPicture);
        var (a, b, c) = (OnPicture(default), OnPicture(Vector3.UnitX), OnPicture(Vector3.UnitY));
        unit = MathF.Max(Vector2.Distance(a, b), Vector2.Distance(a, c));
        if (unit is <= 0 or > 100) return;
        if (isFlat) Gl.Disable(GL_DEPTH_TEST);
        else Gl.Enable(GL_DEPTH_TEST);
        Gl.DepthMask(0);
        Gl.Disable(GL_CULL_FACE);
        Gl.Enable(GL_BLEND);
        Gl.BlendFuncSeparate(GL_ONE, GL_ONE_MINUS_SRC_ALPHA, isLight ? GL_ZERO : GL_ONE, GL_ONE_MINUS_SRC_ALPHA);
        sheet.Use(this.toPicture, isLight);
        Walk(canvas.Node, Matrix4x4.Identity, new(1, false, Cut.None), isTop: true);
        sheet.Flush();
        Gl.Disable(GL_BLEND);
        Gl.Enable(GL_CULL_FACE);
        Gl.DepthMask(1);
    }

    /// <summary>The screen's pixels on the picture, square whatever the rounding of its sides.</summary>
    Matrix4x4 Flat() =>
        Matrix4x4.CreateTranslation(Camera.ScreenWidth / -2, Camera.ScreenHeight / -2, 0)
        * Matrix4x4.CreateScale(2 * height / Camera.ScreenHeight / width, 2 / Camera.ScreenHeight, 0);

    /// <summary>Pixels from the middle of the picture.</summary>
    Vector2 OnPicture(Vector3 place)
    {
        var p = Vector4.Transform(place, toPicture);
        return p.W <= 0 ? default : new(p.X / p.W * width / 2, p.Y / p.W * height / 2);
    }

    /// <summary>Texts that nobody has shown for a while give up their room.</summary>
    void Tidy()
    {
        for (int i = owners.Count - 1; i >= 0; i--)
        {
            var seen = owners[i];
            if (seen.Picture > picture - Patience) continue;
            sheet.Free(seen.Own!);
            seen.Own = null;
            owners.RemoveAt(i);
        }
    }

    // ---------------------------------------------------------------- the tree

    void Walk(Node node, in Matrix4x4 place, Mood mood, bool isTop = false)
    {
        Button? button = null;
        for (int i = 0; i < node.Components.Count; i++)
        {
            var c = node.Components[i];
            if (!c.On) continue;
            if (c is Canvas { OwnOrder: true } && !isTop) return;
            if (c is Button b) button = b;
            if (c is Group group) mood = mood with { Alpha = mood.Alpha * Math.Clamp(group.Alpha, 0, 1) };
        }
        if (mood.Alpha <= .002f) return;
        if (button is { Usable: false }) mood = mood with { IsOff = true };
        var inner = place;
        for (int i = 0; i < node.Components.Count; i++)
        {
            var c = node.Components[i];
            if (!c.On) continue;
            if (c is Mask mask) mood = mood with { Cut = Narrow(mood.Cut, mask, place) };
            if (c is Skin { IsRaised: true }) inner = Matrix4x4.CreateTranslation(0, -5 * (button?.Press ?? 0), 0) * place;
            if (c is Graphic graphic) Draw(graphic, c is Skin ? place : inner, mood, button);
        }
        if (button != null && inner == place) inner = Matrix4x4.CreateTranslation(0, -4 * button.Press, 0) * place;
        for (int i = 0; i < node.Children.Count; i++)
        {
            var child = node.Children[i];
            if (child.Shown) Walk(child, Pose(child) * inner, mood);
        }
    }

    static Matrix4x4 Pose(Node node)
    {
        var m = node.LocalRotation.IsIdentity ? Matrix4x4.Identity : Matrix4x4.CreateFromQuaternion(node.LocalRotation);
        var s = node.LocalScale;
        if (s != Vector3.One) m = Matrix4x4.CreateScale(s) * m;
        m.Translation = node.LocalPosition;
        return m;
    }

    /// <summary>What two masks leave together, as long as they aren't turned against each other.</summary>
    static Cut Narrow(in Cut outer, Mask mask, in Matrix4x4 place)
    {
        var rect = mask.Node.Rect!;
        if (!Matrix4x4.Invert(place, out var back)) return outer;
        Vector2 low = rect.Corner, high = low + rect.Size;
        float radius = mask.Radius;
        if (outer.Half.X < 1e6f && Matrix4x4.Invert(outer.ToMask, out var there))
        {
            there *= back;
            var a = Vector3.Transform(new(-outer.Half, 0), there).AsVector2();
            var b = Vector3.Transform(new(outer.Half, 0), there).AsVector2();
            var (l, h) = (Vector2.Max(low, Vector2.Min(a, b)), Vector2.Min(high, Vector2.Max(a, b)));
            if (l != low || h != high) radius = 0;
            (low, high) = (l, Vector2.Max(l, h));
        }
        return new(back * Matrix4x4.CreateTranslation(-(low.X + high.X) / 2, -(low.Y + high.Y) / 2, 0), (high - low) / 2, radius);
    }

    // ---------------------------------------------------------------- graphics

    void Draw(Graphic graphic, in Matrix4x4 place, in Mood mood, Button? button)
    {
        float alpha = mood.Alpha * graphic.Colour.A;
        if (alpha <= .002f || graphic is TouchArea || MathF.Abs(place.M11) + MathF.Abs(place.M12) + MathF.Abs(place.M13) < .02f) return;
        var seen = (Seen)(graphic.Drawn ??= new Seen());
        var there = Follow(seen, place, graphic.Node.JumpedAt >= Time.Frame - 1);
        var pen = new Pen(sheet, there, seen.Detail, isFlat && seen.Rests ? unit : 0, new(width / 2, height / 2), mood.Cut);
        switch (graphic)
        {
            case Skin skin: DrawSkin(skin, pen, alpha, mood.IsOff, button); break;
            case Label label: DrawLabel(label, seen, pen, alpha, mood.IsOff); break;
            case Image image: DrawImage(image, pen, mood.IsOff && graphic.Get<Skin>() == null ? alpha * .6f : alpha); break;
            case Slider slider: DrawSlider(slider, pen, alpha); break;
            case Veil veil: DrawVeil(veil, there, alpha, mood.Cut); break;
            case Ring ring: DrawRing(ring, pen, alpha); break;
        }
    }

    /// <summary>
    /// Finds the place between two steps, and the pixels of a unit: exact for what rests; what moves or grows keeps those it
    /// has, as long as they will do.
    /// </summary>
    Matrix4x4 Follow(Seen seen, in Matrix4x4 place, bool jumps)
    {
        seen.Picture = picture;
        if (seen.Step != Time.Frame)
        {
            seen.Before = seen.Step == Time.Frame - 1 && !jumps ? seen.Now : place;
            seen.Rests = seen.Before == place;
            (seen.Now, seen.Step) = (place, Time.Frame);
        }
        float scale = MathF.Max(new Vector3(place.M11, place.M12, place.M13).Length(), new Vector3(place.M21, place.M22, place.M23).Length());
        float wanted = unit * scale, k = wanted / seen.Detail;
        if (!isFlat) wanted = MathF.Pow(2, MathF.Ceiling(MathF.Log2(wanted)));       // in the scene everything moves all the time
        if (seen.Detail == 0) seen.Detail = scale is > .1f and < 1.3f && isFlat ? unit : wanted;
        else if (k is > 1.3f or < .4f || seen.Rests && isFlat && MathF.Abs(k - 1) > .01f) seen.Detail = wanted;
        return seen.Rests || share >= 1 ? place : Matrix4x4.Lerp(seen.Before, seen.Now, share);
    }

    void DrawSkin(Skin skin, in Pen pen, float alpha, bool isOff, Button? button)
    {
        var (size, corner) = (skin.Rect.Size, skin.Rect.Corner);
        float top = corner.Y + size.Y, press = button?.Press ?? 0;
        var colour = isOff ? Kit.Grey : button is { IsLit: true, Press: < .5f } ? Artist.Tone(skin.Paint, .16f) : skin.Paint;
        float radius = MathF.Min(skin.Corners(size.Y), MathF.Min(size.X, size.Y) / 2), detail = pen.Detail;
        switch (skin.Piece)
        {
            case KitPiece.Well: DrawWell(pen, corner.X, top, size, radius, colour, alpha); return;
            case KitPiece.Mark: DrawWhole(pen, skin, colour, corner.X + size.X / 2 - size.Y / 2, top, new(size.Y), 4, alpha); return;
            case KitPiece.Rays: DrawWhole(pen, skin, colour, corner.X, top, size, 0, alpha); return;
            case KitPiece.Ribbon: DrawTails(pen, corner.X, top, size.X, colour, alpha); break;
        }
        top -= 5 * press;
        float lip = skin.Edge, tall = size.Y - 5 * press;
        DrawBody(pen, corner.X, top, new(size.X, tall), radius, colour, alpha);

        var face = new PatchKey("face", colour, size.Y, radius, lip, detail);
        if (!sheet.Has(face, out var patch))
        {
            var to = Begin(radius + 1, size.Y, detail, out float wide);
            Artist.Face(to, wide, size.Y, radius, lip, colour);
            patch = sheet.Keep(face);
        }
        pen.Row(patch, corner.X, top, size.X, alpha);
        if (isOff || !skin.Gloss || skin.Piece is not (KitPiece.Button or KitPiece.Tile or KitPiece.Tab) || press > .99f) return;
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
        int pixels = 2 * (int)MathF.Ceiling(end * detail) + 1;
        wide = pixels / detail;
        var to = sheet.Draw(pixels, (int)MathF.Ceiling(tall * detail));
        to.Scale(detail);
        return to;
    }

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
            Artist.Body(to, wide / pen.Detail - 2 * Artist.Rim, high / pen.Detail - Artist.Rim - Artist.Shade, radius, colour);
            patch = sheet.Keep(key);
        }
        pen.Frame(patch, left - Artist.Rim, top + Artist.Rim, size.X + 2 * Artist.Rim, size.Y + Artist.Rim + Artist.Shade,
            Artist.Rim + radius + 1.5f, Artist.Shade + radius + 1.5f, alpha);
    }

    void DrawWell(in Pen pen, float left, float top, Vector2 size, float radius, Color colour, float alpha)
    {
        const float Edge = 2;
        var key = new PatchKey("well", colour, size.Y, radius, pen.Detail);
        if (!sheet.Has(key, out var patch))
        {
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
        pen.Whole(patch, left - 42, top, alpha);
        pen.Whole(patch, left + wide + 42, top, alpha, isMirrored: true);
    }

    void DrawSlider(Slider slider, in Pen pen, float alpha)
    {
        var (size, corner) = (slider.Rect.Size, slider.Rect.Corner);
        float top = corner.Y + size.Y;
        DrawWell(pen, corner.X, top, size, size.Y / 2, slider.Ground, alpha);
        if (slider.Value <= 0) return;
        var key = new PatchKey("filling", slider.Paint, size.Y, pen.Detail);
        if (!sheet.Has(key, out var patch))
        {
            var to = Begin(MathF.Max(size.Y / 2, 8 + size.Y * .1f) + 1, size.Y, pen.Detail, out float wide);
            Artist.Filling(to, wide, size.Y, slider.Paint);
            patch = sheet.Keep(key);
        }
        pen.Row(patch, corner.X, top, MathF.Max(size.Y, 6 + (size.X - 6) * slider.Value), alpha);
    }

    void DrawRing(Ring ring, in Pen pen, float alpha)
    {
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
        sheet.Flush();
        int texture = frost.Take(veil.Blur * unit);
        Vector2 low = veil.Rect.Corner, high = low + veil.Rect.Size;
        Span<Vector3> places = [new(low.X, high.Y, 0), new(high, 0), new(high.X, low.Y, 0), new(low, 0)];
        Span<Vector2> spots = stackalloc Vector2[4];
        for (int i = 0; i < 4; i++)
        {
            places[i] = Vector3.Transform(places[i], place);
            spots[i] = OnPicture(places[i]) / new Vector2(width, height) + new Vector2(.5f);
        }
        var shade = Color.Lerp(Color.White, veil.Tint, Math.Clamp(veil.Dark * 1.25f, 0, 1));
        sheet.Add(texture, places, spots, Pen.Pack(shade, alpha), cut);
    }

    // ---------------------------------------------------------------- texts and pictures

    void DrawLabel(Label label, Seen seen, in Pen pen, float alpha, bool isOff)
    {
        var block = label.Block;
        if (label.Icon is { } icon)
            DrawSprite(icon, label.IconPaint, pen, label.IconMiddle - new Vector2(label.IconSide / 2), new(label.IconSide), isOff ? alpha * .6f : alpha);
        if (block.Letters.IsEmpty) return;
        bool isWhite = label.Colour with { A = 1 } == Color.White;
        var colour = isWhite && label.Style == LetterStyle.Ink ? Kit.Line : isWhite && isOff ? Kit.Off : label.Colour with { A = 1 };
        var wanted = (block.Version, colour, label.Style, pen.Detail);
        float border = Artist.Border(block, label.Style);
        if (seen.Own == null || wanted != seen.Drawn)
        {
            var to = sheet.Draw((int)MathF.Ceiling((block.Width + 2 * border) * pen.Detail), (int)MathF.Ceiling((block.Height + 2 * border) * pen.Detail));
            to.Scale(pen.Detail);
            to.Translate(border, border);
            Artist.Letters(to, block, colour, label.Style, label.Weight);
            if (seen.Own == null) owners.Add(seen);
            seen.Own = sheet.Keep(seen.Own);
            seen.Drawn = wanted;
        }
        pen.Whole(seen.Own, label.TextCorner.X - border, label.TextCorner.Y + border, alpha);
    }

    void DrawImage(Image image, in Pen pen, float alpha)
    {
        var (size, corner) = (image.Rect.Size, image.Rect.Corner);
        var tint = image.Colour with { A = alpha };
        if (image.Picture is { } camera)
        {
            var view = CameraPicture.Of(camera);
            view.See(size.Y * pen.Detail);
            if (view.Texture != 0) pen.Picture(view.Texture, corner, size, tint);
        }
        else if (image.Sprite is { } sprite) DrawSprite(sprite, image.Paint, pen, corner, size, alpha, image);
        else pen.Even(sheet.White, corner, Share(size, image), tint);
    }

    static Vector2 Share(Vector2 size, Image image) => image.Fill switch
    {
        ImageFill.Right => new(size.X * Math.Clamp(image.Amount, 0, 1), size.Y),
        ImageFill.Up => new(size.X, size.Y * Math.Clamp(image.Amount, 0, 1)),
        _ => size,
    };

    void DrawSprite(Sprite sprite, Color? paint, in Pen pen, Vector2 corner, Vector2 size, float alpha, Image? image = null)
    {
        var edge = size / sprite.Size * sprite.Margin;
        int wide = (int)MathF.Ceiling((size.X + 2 * edge.X) * pen.Detail), high = (int)MathF.Ceiling((size.Y + 2 * edge.Y) * pen.Detail);
        if (wide is < 1 or > 8192 || high is < 1 or > 8192) return;
        var key = new PatchKey(sprite, paint ?? sprite.Paint ?? default, wide, high);
        if (!sheet.Has(key, out var patch)) patch = sheet.Keep(key, sprite, wide, high, paint);
        var tint = (image?.Colour ?? Color.White) with { A = alpha };
        var (low, whole) = (corner - edge, size + 2 * edge);
        switch (image?.Fill)
        {
            case ImageFill.Right or ImageFill.Up when image.Amount < 1:
                var share = Share(size, image) + edge;
                pen.Part(patch, low, whole, image.Fill == ImageFill.Right ? new(share.X, whole.Y) : new(whole.X, share.Y), tint);
                break;
            case ImageFill.Round when image.Amount < 1: pen.Turn(patch, low, whole, Math.Clamp(image.Amount, 0, 1), tint); break;
            default: pen.Part(patch, low, whole, whole, tint); break;
        }
    }
}
