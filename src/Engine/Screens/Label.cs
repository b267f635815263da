using System.Numerics;

namespace Engine;

/// <summary>Where a text stands in its rectangle.</summary>
public enum Align { UpperLeft, UpperCentre, UpperRight, MiddleLeft, MiddleCentre, MiddleRight, LowerLeft, LowerCentre, LowerRight }

/// <summary>A toy's letters have a dark outline. Those on paper are dark themselves, and plain ones have just their colour.</summary>
public enum LetterStyle { Toy, Ink, Plain }

/// <summary>
/// A text, with an icon before it if it has one. On a node with a <see cref="Skin"/> it keeps to the face of that piece.
/// </summary>
public sealed class Label : Graphic
{
    [Spoken] public string Text = "";
    public float Size = 26;
    public FontWeight Weight;                   // bold is for sentences
    public LetterStyle Style;
    public Align Align = Align.MiddleCentre;
    public Fit Fit = Fit.Shrink;
    public Sprite? Icon;
    public float IconSize;                      // 0: by the height of its room
    public Color? IconPaint;
    public bool Typed;                          // by a player: it is shown as it is, and colours nothing

    readonly TextBlock block = new();
    (string Text, float Size, FontWeight Weight, Align Align, Fit Fit, bool Icon, float IconSize, bool Typed, Vector2 Room) laid;

    public Label() => Touch = false;

    /// <summary>The text in its lines, as it is now.</summary>
    public TextBlock Block
    {
        get
        {
            var face = Face;
            var wanted = (Text, Size, Weight, Align, Fit, Icon != null, IconSide, Typed, new Vector2(face.Z, face.W));
            if (wanted == laid) return block;
            laid = wanted;
            float icon = IconRoom;
            block.Set(Text, Weight, Size, Fit, face.Z > 0 ? MathF.Max(face.Z - icon, 1) : 0, face.W, (int)Align % 3 / 2f, isPlain: Typed);
            return block;
        }
    }

    /// <summary>Width and height of the icon.</summary>
    public float IconSide => IconSize > 0 ? IconSize : Text == "" ? MathF.Min(Rect.Width, Rect.Height) * (IsOnTile ? .66f : .58f) : MathF.Min(Rect.Height * .54f, 46);

    /// <summary>What icon and text take together.</summary>
    public Vector2 Needs => new(Block.Width + IconRoom, MathF.Max(Block.Height, Icon == null ? 0 : IconSide));

    /// <summary>The upper left corner of the text in the node's own space.</summary>
    public Vector2 TextCorner => Corner + new Vector2(IconRoom, (Needs.Y - Block.Height) / -2);

    /// <summary>The middle of the icon in the node's own space.</summary>
    public Vector2 IconMiddle => Corner + new Vector2(IconSide / 2, Needs.Y / -2);

    bool IsOnTile => Node.Get<Skin>() is { Piece: KitPiece.Tile };
    float IconRoom => Icon == null ? 0 : IconSide + (Text == "" ? 0 : MathF.Max(8, Size * .44f));      // large letters have thick outlines

    Vector2 Corner
    {
        get
        {
            var (face, needs) = (Face, Needs);
            return new(face.X + (face.Z - needs.X) * ((int)Align % 3 / 2f), face.Y - (face.W - needs.Y) * ((int)Align / 3 / 2f));
        }
    }

    /// <summary>Its room in the node's own space: left, top, width, height.</summary>
    Vector4 Face
    {
        get
        {
            var (size, corner) = (Rect.Size, Rect.Corner);
            var margin = Node.Get<Skin>()?.Margins ?? default;
            return new(corner.X + margin.X, corner.Y + size.Y - margin.Y, size.X - margin.X - margin.Z, size.Y - margin.Y - margin.W);
        }
    }

    /// <summary>The box of a character in the node's own space: lower left and upper right corner; none when the text is shorter.</summary>
    public (Vector2 Low, Vector2 High)? BoxOf(int character) =>
        Block.Box(character) is var (left, top, right, bottom)
            ? (TextCorner + new Vector2(left, -bottom), TextCorner + new Vector2(right, -top))
            : null;
}
