using System.Numerics;
using Engine;
using QVCore;
using vettle;

/// <summary>
/// The levels as a way over islands. Level 1 stands at the bottom, and the list of pages grows upwards; what cannot be played yet goes on for
/// a while, and then there are clouds.
/// </summary>
public sealed class MapView : Component
{
    public const int SHOW_MORE_COUNT = 10;
    public const float CUR_LEVEL_IN_SCREEN_RATIO = 1f / 3;

    const float Above = .53f;                   // as high as a level and its sign are free of all that hangs at the edges
    const float Beyond = 230, AtHome = 440;     // of the clouds behind the last page, or of the sea behind the toymaker's home
    const float NextCell = .03f;
    const float Falls = .62f, Rests = .2f;      // until the sign is heard; between its fall and its first hop

    public ScrollableAreaController scroller = null!;
    public Node MapItsmsPosRoot = null!;        // the templates of pages, each with the places of its cells
    public Node CurLevelSign = null!;
    public Rect site = null!;                   // says that more levels are being built
    public Label mLevelText = null!;
    public MapSea sea = null!;

    readonly List<List<Vector2>> itemsPos = [];
    readonly List<MapPage.PageData> pages = [];

    public float PAGE_HEIGHT { get; private set; }

    /// <summary>Reads where the cells of each page stand, once.</summary>
    public void InitItemsPos()
    {
        if (!MapItsmsPosRoot.Exists()) return;
        PAGE_HEIGHT = MapItsmsPosRoot.Rect!.Height;
        foreach (var page in MapItsmsPosRoot.Children) itemsPos.Add([.. page.Children.Select(static place => place.Rect!.At)]);
        MapItsmsPosRoot.Destroy();
    }

    /// <summary>
    /// Shows the levels up to a little beyond the next one, and looks at the one that matters now. Under another screen nothing is heard of it.
    /// </summary>
    public void showChallenge(List<StageWrapperData> challenge, Action<StageWrapperData> worker, bool isCovered = false)
    {
        InitItemsPos();
        int next = Core.Player.maxlevel + 1;
        pages.Clear();
        for (int first = 0; first < challenge.Count && first < next - 1 + SHOW_MORE_COUNT; first += pages[^1].ItemsData.Count)
        {
            var items = new List<MapPage.ItemData>();
            foreach (var place in PlacesOf(pages.Count).Take(challenge.Count - first)) items.Add(new(place, challenge[first + items.Count]));
            pages.Add(new(items));
        }
        mLevelText.Text = Words.Of("PLAY {0}", next);
        sea.Begin(pages, next, hasWalk: !isCovered);
        scroller.itemworker = worker;
        scroller.Init();
        scroller.InitializeWithData(pages);
        scroller.SetContentSize(scroller.rect.Content.Width, pages.Count * PAGE_HEIGHT + (sea.HasHome ? AtHome : Beyond));
        var at = PlaceOf(next);
        (CurLevelSign.Shown, site.Node.Shown) = (at != null, at == null && !sea.HasHome);
        if (at == null) site.At = Site;
        else ShowSign(at.Value);
        if (!isCovered && at != null) Tween.After(Falls, static () => Core.Sound.Play("sign_drops"), CurLevelSign);
        LookAt(next);
    }

    void ShowSign(Vector2 place)
    {
        CurLevelSign.Order = CurLevelSign.Parent!.Children.Count - 1;       // above all cells
        CurLevelSign.Rect!.At = place;
        Tween.CancelAll(CurLevelSign);
        var clips = CurLevelSign.GetBelow<ClipPlayer>()!;
        Tween.After(clips.Play("CurLevelSignShow") + Rests, () => clips.Play("CurLevelSignJump"), CurLevelSign);
    }

    /// <summary>Where a level stands, from the lower left of the first page; none when it isn't there.</summary>
    Vector2? PlaceOf(int level)
    {
        for (int page = 0; page < pages.Count; page++)
            foreach (var item in pages[page].ItemsData)
                if (item.Cfg.challengeData?.ID == level) return item.Pos + new Vector2(0, page * PAGE_HEIGHT);
        return null;
    }

    /// <summary>Where the level behind the last one will stand, or the toymaker's home.</summary>
    Vector2 Site
    {
        get
        {
            if (pages.Count == 0) return default;
            if (sea.HasHome) return PlacesOf(pages.Count - 1)[MapSea.HomeStop] + new Vector2(0, (pages.Count - 1) * PAGE_HEIGHT);
            int built = pages[^1].ItemsData.Count, page = built < PlacesOf(pages.Count - 1).Count ? pages.Count - 1 : pages.Count;
            return PlacesOf(page)[page < pages.Count ? built : 0] + new Vector2(0, page * PAGE_HEIGHT);
        }
    }

    List<Vector2> PlacesOf(int page) => itemsPos[page % itemsPos.Count];

    /// <summary>The next level stands a third up the screen; after a battle the one that follows it stands higher, so that he sees where he comes from.</summary>
    void LookAt(int next)
    {
        float height = scroller.rect.Node.Rect!.Height, share = Global.currLevel == 0 ? CUR_LEVEL_IN_SCREEN_RATIO : Above;
        var place = PlaceOf(Global.currLevel is > 0 and var level && level < next - 1 ? level : next) ?? Site;      // the next one's sign has to be seen, too
        float most = scroller.GetContentSize().Y - height;
        scroller.setContentAnchoredPosition(0, -Math.Clamp(place.Y - height * share, 0, most));
    }

    /// <summary>Cells pop up one after the other, from below, while the islands rise.</summary>
    public void Enter()
    {
        sea.Rise();
        var seen = scroller.rect.Content.Node.GetAll<ChallengeItem>().FindAll(static cell => cell.Node.Position.Y is > 0 and < Camera.ScreenHeight);
        int first = seen.Select(static cell => cell.id).DefaultIfEmpty().Min();
        foreach (var cell in seen) cell.Enter((cell.id - first) * NextCell);
    }

    /// <summary>The cell of a level, if it is on one of the pages that can be seen.</summary>
    public ChallengeItem? CellOf(int level)
    {
        foreach (var page in scroller.rect.Content.Node.Children)
            if (page.Get<MapPage>()?.CellOf(level) is { } cell) return cell;
        return null;
    }
}
