using System.Numerics;

namespace Engine;

/// <summary>The surfaces of the kit.</summary>
public enum Piece
{
    Panel, Button, Tile, Chip, Card, Tab,       // raised ones, which differ in their corners, lip and gloss
    Well,                                       // the ground of bars and counters
    Ribbon, Mark, Rays,
}

/// <summary>A surface of the kit in any size and colour. Buttons move its face; what lies on it moves along.</summary>
public sealed class Skin : Graphic
{
    public Piece Piece;
    public Color Paint = Kit.Paper;
    public float? Radius, Lip;                  // other than those of the piece
    public bool Gloss = true;                   // where the piece has one

    /// <summary>How far a raised face is pushed in: 0 to 1, and a little less than 0 as it springs back.</summary>
    public float Press { get; set; }

    /// <summary>Under the pointer, and ready for it.</summary>
    public bool IsLit { get; set; }

    /// <summary>Can't be used now, so it is grey.</summary>
    public bool IsOff { get; set; }

    public bool IsRaised => Piece <= Piece.Tab;

    /// <summary>Radius of the corners of a piece of some height.</summary>
    public float Corners(float height) => Radius ?? Piece switch
    {
        Piece.Panel => 26,
        Piece.Button => MathF.Min(20, height * .34f),
        Piece.Tile => height * .24f,
        Piece.Chip => 16,
        Piece.Card => 18,
        Piece.Tab => 22,
        Piece.Ribbon => 14,
        _ => height / 2,
    };

    /// <summary>Height of the darker edge below the face.</summary>
    public float Edge => Lip ?? Piece switch
    {
        Piece.Panel or Piece.Button or Piece.Card => 7,
        Piece.Tile or Piece.Ribbon => 5,
        Piece.Chip or Piece.Tab => 4,
        _ => 0,
    };

    /// <summary>Where its label has to keep out: left, top, right, bottom.</summary>
    public Vector4 Margins => Piece switch
    {
        Piece.Ribbon => new(22, 0, 22, Edge),
        Piece.Mark or Piece.Rays => default,
        Piece.Well => new(8, 0, 8, 0),
        _ => new(16, 0, 16, Edge),
    };
}
