using Engine;

namespace Desktop;

/// <summary>Something to draw on beside the window: colour, depth or both, and both can be read as textures.</summary>
sealed unsafe class Framebuffer
{
    readonly int id = Gl.One(Gl.GenFramebuffers);
    readonly int colourFormat, depthFormat;
    readonly bool isShade;

    /// <param name="colourFormat">Like GL_RGBA16F, 0 for none.</param>
    /// <param name="depth">With a depth buffer.</param>
    /// <param name="isRead">Its depths are read as they are, as those beside colours always are. Others are compared, for shadows.</param>
    public Framebuffer(int colourFormat, bool depth = false, bool isRead = false)
    {
        isShade = colourFormat == 0 && !isRead;
        this.colourFormat = colourFormat;
        depthFormat = depth ? GL_DEPTH_COMPONENT24 : 0;
    }

    public int Colour { get; private set; }
    public int Depth { get; private set; }
    public int Width { get; private set; }
    public int Height { get; private set; }

    /// <summary>Draws on it from now on, the whole of it, after giving it this size.</summary>
    public void Use(int width, int height)
    {
        if (width != Width || height != Height) Resize(width, height);
        Gl.BindFramebuffer(GL_FRAMEBUFFER, id);
        Gl.Viewport(0, 0, width, height);
    }

    void Resize(int width, int height)
    {
        (Width, Height) = (width, height);
        Gl.BindFramebuffer(GL_FRAMEBUFFER, id);
        if (colourFormat != 0) Colour = Attach(Colour, GL_COLOR_ATTACHMENT0, colourFormat, GL_RGBA);
        else
        {
            Gl.DrawBuffer(0);
            Gl.ReadBuffer(0);
        }
        if (depthFormat != 0) Depth = Attach(Depth, GL_DEPTH_ATTACHMENT, depthFormat, GL_DEPTH_COMPONENT);
        int status = Gl.CheckFramebufferStatus(GL_FRAMEBUFFER);
        if (status != GL_FRAMEBUFFER_COMPLETE)
            throw new InvalidOperationException($"The driver can't draw on {width} x {height} pixels ({status:x}).");
    }

    int Attach(int old, int place, int format, int parts)
    {
        if (old != 0) Gl.DeleteTextures(1, &old);
        int texture = Gl.One(Gl.GenTextures);
        Gl.BindTexture(GL_TEXTURE_2D, texture);
        Gl.TexImage2D(GL_TEXTURE_2D, 0, format, Width, Height, 0, parts, GL_FLOAT, null);
        Gl.TexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, GL_LINEAR);
        Gl.TexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MAG_FILTER, GL_LINEAR);
        Gl.TexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_S, GL_CLAMP_TO_EDGE);
        Gl.TexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_T, GL_CLAMP_TO_EDGE);
        if (parts == GL_DEPTH_COMPONENT && isShade) Gl.TexParameteri(GL_TEXTURE_2D, GL_TEXTURE_COMPARE_MODE, GL_COMPARE_REF_TO_TEXTURE);
        Gl.FramebufferTexture2D(GL_FRAMEBUFFER, place, GL_TEXTURE_2D, texture, 0);
        return texture;
    }

    /// <summary>Copies the depths of some places to another one of the same size, which is drawn on from now on.</summary>
    public void CopyDepth(Framebuffer to, ReadOnlySpan<Area> places)
    {
        Gl.BindFramebuffer(GL_READ_FRAMEBUFFER, id);
        Gl.BindFramebuffer(GL_DRAW_FRAMEBUFFER, to.id);
        foreach (var (x, y, width, height) in places)
            Gl.BlitFramebuffer(x, y, x + width, y + height, x, y, x + width, y + height, GL_DEPTH_BUFFER_BIT, GL_NEAREST);
        Gl.BindFramebuffer(GL_FRAMEBUFFER, to.id);
    }
}
