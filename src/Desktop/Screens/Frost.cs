using System.Numerics;

namespace Desktop;

/// <summary>Soft copies of what has been drawn in the window so far.</summary>
sealed unsafe class Frost
{
    readonly Framebuffer half = new(GL_RGBA8), between = new(GL_RGBA8), soft = new(GL_RGBA8);
    readonly Shader blur = new("full.vert", "blur.frag");
    readonly int nothing = Gl.One(Gl.GenVertexArrays);

    /// <summary>Takes a copy in which each point spreads over some pixels, and gives the texture. Blending stays on.</summary>
    public int Take(float spread)
    {
        int* at = stackalloc int[4];
        Gl.GetIntegerv(GL_VIEWPORT, at);
        int width = at[2], height = at[3];
        half.Use(width / 2, height / 2);
        Gl.BindFramebuffer(GL_READ_FRAMEBUFFER, 0);
        Gl.BlitFramebuffer(at[0], at[1], at[0] + width, at[1] + height, 0, 0, width / 2, height / 2, GL_COLOR_BUFFER_BIT, GL_LINEAR);
        Gl.Disable(GL_BLEND);
        Gl.BindVertexArray(nothing);
        float reach = spread / 4 / 1.87f;       // the shader's own spread is 1.87 of its steps
        Soften(half, between, width / 4, height / 4, new(reach, 0));
        Soften(between, soft, width / 4, height / 4, new(0, reach));
        Gl.Enable(GL_BLEND);
        Gl.BindFramebuffer(GL_FRAMEBUFFER, 0);
        Gl.Viewport(at[0], at[1], width, height);
        return soft.Colour;
    }

    void Soften(Framebuffer from, Framebuffer to, int width, int height, Vector2 way)
    {
        to.Use(width, height);
        blur.Use();
        blur.Set("size", new Vector2(width, height));
        blur.Set("way", way);
        blur.Set("cut", 0f);
        blur.SetTexture("picture", from.Colour);
        Gl.DrawArrays(GL_TRIANGLES, 0, 3);
    }
}
