using System.Numerics;

namespace Engine;

/// <summary>How much of a picture is shown: all of it, a share that grows from the left or from below, or a clockwise turn from the top.</summary>
public enum ImageFill { Whole, Right, Up, Round }

/// <summary>A picture, or an even colour when it has none.</summary>
public class Image : Graphic
{
    public Sprite? Sprite;
    public Color? Paint;                        // for what the sprite leaves to be painted
    public PictureTexture? Picture;             // what a camera draws, in place of a sprite
    public ImageFill Fill;
    public float Amount = 1;                    // 0 to 1
    public float MetAbove;                      // the pointer meets only what is more opaque than this
    public Material? Material;                  // a colour by the name "_Color", or a sweep of light

    /// <summary>Gives its rectangle the picture's own size.</summary>
    public void FitSprite()
    {
        if (Sprite != null) Rect.Size = Sprite.Size;
    }

    public override bool IsMet(Vector2 local) =>
        MetAbove <= 0 || Sprite == null || Sprite.AlphaAt((local - Rect.Corner) / Rect.Size) > MetAbove;
}

/// <summary>A picture that the pointer meets only inside a polygon, given in the node's own space.</summary>
public sealed class PolygonImage : Image
{
    public List<Vector2> Corners = [];

    public override bool IsMet(Vector2 local)
    {
        bool isIn = false;
        for (int i = 0, j = Corners.Count - 1; i < Corners.Count; j = i++)
        {
            var (a, b) = (Corners[i], Corners[j]);
            if (a.Y > local.Y != b.Y > local.Y && local.X < (b.X - a.X) * (local.Y - a.Y) / (b.Y - a.Y) + a.X) isIn = !isIn;
        }
        return isIn;
    }
}
