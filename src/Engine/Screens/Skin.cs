using System.Numerics;

namespace Engine;

/// <summary>The surfaces of the kit.</summary>
public enum KitPiece
{
    Panel, Button, Tile, Chip, Card, Tab,       // raised ones, which differ in their corners, lip and gloss
    Well,                                       // the ground of bars and counters
    Ribbon, Mark, Rays,
}

/// <summary>A surface of the kit in any size and colour. Buttons move its face; what lies on it moves along.</summary>
public sealed class Skin : Graphic
{
    public KitPiece Piece;
    public Color Paint = Kit.Paper;
    public float? Radius, Lip;                  // other than those of the piece
    public bool Gloss = true;                   // where the piece has one

    public bool IsRaised => Piece <= KitPiece.Tab;

    /// <summary>Radius of the corners of a piece of some height.</summary>
    public float Corners(float height) => Radius ?? Piece switch
    {
        KitPiece.Panel => 26,
        KitPiece.Button => MathF.Min(20, height * .34f),
        KitPiece.Tile => height * .24f,
        KitPiece.Chip => 16,
        KitPiece.Card => 18,
        KitPiece.Tab => 22,
        KitPiece.Ribbon => 14,
        _ => height / 2,
    };

    /// <summary>Height of the darker edge below the face.</summary>
    public float Edge => Lip ?? Piece switch
    {
        KitPiece.Panel or KitPiece.Button or KitPiece.Card => 7,
        KitPiece.Tile or KitPiece.Ribbon => 5,
        KitPiece.Chip or KitPiece.Tab => 4,
        _ => 0,
    };

    /// <summary>Where its label has to keep out: left, top, right, bottom.</summary>
    public Vector4 Margins => Piece switch
    {
        KitPiece.Ribbon => new(22, 0, 22, Edge),
        KitPiece.Mark or KitPiece.Rays => default,
        KitPiece.Well => new(8, 0, 8, 0),
        _ => new(16, 0, 16, Edge),
    };
}

/// <summary>Makes all that lies behind it soft and dark, and takes the pointer from it: for the ground of a panel that opens over others.</summary>
public sealed class Veil : Graphic
{
    public float Blur = 5;                      // units that a point spreads
    public float Dark = .42f;                   // 0 to 1
    public Color Tint = new(.235f, .333f, .659f);
}
