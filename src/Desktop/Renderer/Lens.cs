using System.Numerics;
using Engine;

namespace Desktop;

/// <summary>
/// Catches the light of a scene and makes the finished picture of it: soft copies for what is out of focus and for glow, then
/// exposure and colour. A direct one catches finished colours, with what they cover, and only lays them over the picture.
/// </summary>
sealed unsafe class Lens(bool direct)
{
    readonly Framebuffer light = new(direct ? GL_RGBA8 : GL_RGBA16F, depth: true);
    readonly Framebuffer soft = new(GL_RGBA16F), wide = new(GL_RGBA16F), glow = new(GL_RGBA16F);
    readonly Framebuffer halfSoft = new(GL_RGBA16F), halfGlow = new(GL_RGBA16F);
    readonly Shader blur = new("full.vert", "blur.frag"), copy = new("full.vert", "copy.frag", direct ? "DIRECT" : "LIGHT");
    readonly Shader last = new("full.vert", direct ? "sheet.frag" : "lens.frag");
    readonly Shader fine = new("full.vert", direct ? "sheet.frag" : "lens.frag", "FINE");

    public bool IsDirect => direct;
    public int Width => light.Width;
    public int Height => light.Height;

    /// <summary>From here on everything is drawn on a clear sheet of this size.</summary>
    public void Begin(int width, int height)
    {
        light.Use(width, height);
        Gl.ClearColor(0, 0, 0, 0);
        Gl.Clear(GL_COLOR_BUFFER_BIT);
    }

    /// <summary>Goes on drawing here.</summary>
    public void Continue() => light.Use(Width, Height);

    /// <summary>Lays a small sheet, softened once more, over all of this one, and goes on drawing here.</summary>
    public void Spread(Lens small)
    {
        small.Soften(small.light, small.halfSoft, small.soft, small.Width, small.Height, 1, 0);
        light.Use(Width, Height);
        copy.Use();
        copy.Set("grade", new Vector4(0, 0, Width, Height));
        copy.SetTexture("picture", small.soft.Colour);
        Gl.Disable(GL_DEPTH_TEST);
        Gl.DrawArrays(GL_TRIANGLES, 0, 3);
    }

    /// <summary>Brings the picture to its place. Far air can tremble in it.</summary>
    public void Finish(Daylight daylight, Framebuffer? to, Area at, bool shimmers = true)
    {
        Gl.Disable(GL_DEPTH_TEST);
        if (!direct) Soften(at.Width, at.Height);
        if (to != null) to.Use(at.Width, at.Height);
        else Gl.BindFramebuffer(GL_FRAMEBUFFER, 0);
        Gl.Viewport(at.X, at.Y, at.Width, at.Height);
        var shader = light.Width > at.Width * 1.2f ? fine : last;
        shader.Use();
        shader.Set("grade", new Vector4(daylight.Exposure, daylight.Vignette, at.Width, at.Height));
        shader.Set("corner", new Vector2(at.X, at.Y));
        shader.Set("shimmer", new Vector2(shimmers ? daylight.Shimmer : 0, Time.Now));
        shader.SetTexture("picture", light.Colour);
        shader.SetTexture("softMap", soft.Colour);
        shader.SetTexture("wideMap", wide.Colour);
        shader.SetTexture("glowMap", glow.Colour);
        if (direct)
        {
            Gl.Enable(GL_BLEND);
            Gl.BlendFuncSeparate(GL_ONE, GL_ONE_MINUS_SRC_ALPHA, GL_ONE, GL_ONE_MINUS_SRC_ALPHA);
        }
        Gl.DrawArrays(GL_TRIANGLES, 0, 3);
        Gl.Disable(GL_BLEND);
    }

    void Soften(int width, int height)
    {
        Soften(light, halfSoft, soft, width / 2, height / 2, 1, 0);
        Soften(soft, halfGlow, wide, width / 8, height / 8, 1, 0);
        Soften(wide, halfGlow, wide, width / 8, height / 8, 1, 0);
        Soften(soft, halfGlow, glow, width / 8, height / 8, 1, 1);
        Soften(glow, halfGlow, glow, width / 8, height / 8, 2, 0);
    }

    /// <summary>A soft copy of that size, made in two directions. With a cut only what is bright enough to glow remains.</summary>
    void Soften(Framebuffer from, Framebuffer between, Framebuffer to, int width, int height, float reach, float cut)
    {
        Soften(from, between, width, height, new(reach, 0), cut);
        Soften(between, to, width, height, new(0, reach), 0);
    }

    void Soften(Framebuffer from, Framebuffer to, int width, int height, Vector2 way, float cut)
    {
        to.Use(width, height);
        blur.Use();
        blur.Set("size", new Vector2(width, height));
        blur.Set("way", way);
        blur.Set("cut", cut);
        blur.SetTexture("picture", from.Colour);
        Gl.DrawArrays(GL_TRIANGLES, 0, 3);
    }
}
