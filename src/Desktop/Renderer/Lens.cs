using System.Numerics;
using Engine;

namespace Desktop;

/// <summary>Turns the light of a scene into a picture: soft copies for what is out of focus and for glow, then exposure and colour.</summary>
sealed unsafe class Lens
{
    readonly Framebuffer light = new(GL_RGBA16F, depth: true);
    readonly Framebuffer soft = new(GL_RGBA16F, depth: false), glow = new(GL_RGBA16F, depth: false);
    readonly Framebuffer halfSoft = new(GL_RGBA16F, depth: false), halfGlow = new(GL_RGBA16F, depth: false);
    readonly Shader blur = new("full.vert", "blur.frag"), last = new("full.vert", "lens.frag"), fine = new("full.vert", "lens.frag", "FINE");

    /// <summary>From here on everything is drawn as light, on a sheet of this size.</summary>
    public void Begin(int width, int height) => light.Use(width, height);

    /// <summary>Brings the finished picture to its place in the window.</summary>
    public void Finish(Daylight daylight, int x, int y, int width, int height)
    {
        Gl.Disable(GL_DEPTH_TEST);
        Soften(light, halfSoft, soft, width / 2, height / 2, 1, 0);
        Soften(soft, halfGlow, glow, width / 8, height / 8, 1, 1);
        Soften(glow, halfGlow, glow, width / 8, height / 8, 2, 0);
        Gl.BindFramebuffer(GL_FRAMEBUFFER, 0);
        Gl.Viewport(x, y, width, height);
        var shader = light.Width > width * 1.2f ? fine : last;
        shader.Use();
        shader.Set("grade", new Vector4(daylight.Exposure, daylight.Vignette, width, height));
        shader.Set("corner", new Vector2(x, y));
        shader.SetTexture("picture", light.Colour);
        shader.SetTexture("softMap", soft.Colour);
        shader.SetTexture("glowMap", glow.Colour);
        Gl.DrawArrays(GL_TRIANGLES, 0, 3);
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
