using Engine;

namespace Desktop;

/// <summary>What a camera draws to be shown elsewhere, as finely as it appears there.</summary>
sealed class CameraPicture(PictureTexture texture)
{
    public const float Glass = .57f;            // its share of the ball around an eyepiece

    readonly Framebuffer picture = new(GL_RGBA8);
    float seen;                                 // lines that it takes in this picture

    readonly Lens light = new(direct: false), plain = new(direct: true);

    /// <summary>What never moves in it, for when the hand rests.</summary>
    public readonly StillPicture Still = new();

    /// <summary>The one that draws it. A plain one is for a place that fills it, at the lowest grade.</summary>
    public Lens Lens(bool isPlain) => isPlain ? plain : light;

    public int Texture => picture.Colour;

    public static CameraPicture Of(PictureTexture texture) => (CameraPicture)(texture.Drawn ??= new CameraPicture(texture));

    /// <summary>Notes that a picture shows it in so many lines.</summary>
    public void See(float lines) => seen = MathF.Max(seen, lines);

    /// <summary>A model in view shows it, or an image on a screen.</summary>
    public bool IsShown()
    {
        if (seen > 0) return true;
        foreach (var canvas in Canvas.Stack()) if (Shows(canvas.Node)) return true;
        return false;
    }

    bool Shows(Node node)
    {
        for (int i = 0; i < node.Components.Count; i++)
            if (node.Components[i] is Image { On: true } image && image.Picture == texture) return true;
        for (int i = 0; i < node.Children.Count; i++)
            if (node.Children[i].Shown && Shows(node.Children[i])) return true;
        return false;
    }

    /// <summary>How finely to draw it: as it was seen, or by its own size when it is part of a screen of so many lines.</summary>
    public (int Width, int Height) Size(int screen)
    {
        float lines = seen > 0 ? seen : texture.Height * screen / Camera.ScreenHeight;
        int height = Math.Clamp((int)lines, 32, screen);
        return (height * texture.Width / texture.Height, height);
    }

    public void Finish(Lens lens, Daylight light, int width, int height)
    {
        lens.Finish(light, picture, new(0, 0, width, height));
        seen = 0;
    }
}
