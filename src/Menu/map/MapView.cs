using System.Numerics;
using Engine;
using QVCore;
using vettle;

/// <summary>The levels as a way over islands, with clouds behind the last one.</summary>
public sealed class MapView : LevelMap
{
    const float Beyond = 230, AtHome = 440;     // of the clouds behind the last page, or of the sea behind the toymaker's home
    const float Falls = .62f;                   // until the sign is heard

    public Rect site = null!;                   // says that more levels are being built
    public Label mLevelText = null!;
    public MapSea sea = null!;

    protected override float Begin(int next, bool isCovered)
    {
        mLevelText.Text = Words.Of("PLAY {0}", next);
        sea.Begin(Pages, next, hasWalk: !isCovered);
        site.Node.Shown = PlaceOf(next) == null && !sea.HasHome;
        if (site.Node.Shown) site.At = End;
        return sea.HasHome ? AtHome : Beyond;
    }

    /// <summary>Where the level behind the last one will stand, or the toymaker's home.</summary>
    protected override Vector2 End =>
        Pages.Count > 0 && sea.HasHome ? PlacesOf(Pages.Count - 1)[MapSea.HomeStop] + new Vector2(0, (Pages.Count - 1) * PAGE_HEIGHT) : PlaceBehindLast;

    protected override void ShowSign(Vector2 place, int next, bool isCovered)
    {
        base.ShowSign(place, next, isCovered);
        if (!isCovered) Tween.After(Falls, static () => Core.Sound.Play("sign_drops"), CurLevelSign);
    }

    /// <summary>The islands rise meanwhile.</summary>
    public override void Enter()
    {
        sea.Rise();
        base.Enter();
    }
}
