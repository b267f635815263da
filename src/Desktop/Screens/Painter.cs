using System.Numerics;
using Engine;

namespace Desktop;

/// <summary>
/// Draws screens. Every picture, surface and text is drawn once at its real size in pixels; from then on the card moves, turns
/// and fades it. What rests stands on whole pixels.
/// </summary>
sealed unsafe partial class Painter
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
    int picture, finest;                        // lines of the screen's canvases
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

    /// <summary>From here on nothing is painted: it only looks at what would be.</summary>
    public void BeginLooking() => sheet.IsOnlySeen = true;

    /// <summary>Tells a number that is the same for the same screens.</summary>
    public int EndLooking()
    {
        sheet.IsOnlySeen = false;
        return sheet.Mark;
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
        if (isFlat && lines != finest) sheet.Forget();      // the window has another size
        if (isFlat) finest = lines;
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
            if (c is Mask mask && node.Rect is { } rect)
                mood = mood with { Cut = Narrow(mood.Cut, rect.Corner, rect.Corner + rect.Size, mask.Radius, place) };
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

    /// <summary>What a mask and a rectangle leave together, as long as they aren't turned against each other.</summary>
    static Cut Narrow(in Cut outer, Vector2 low, Vector2 high, float radius, in Matrix4x4 place)
    {
        if (!Matrix4x4.Invert(place, out var back)) return outer;
        if (!outer.IsNone && Matrix4x4.Invert(outer.ToMask, out var there))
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
}
