using System.Numerics;
using Engine;
using QVCore;
using vettle;

/// <summary>
/// The levels as a list of pages. Level 1 stands at the bottom, and the list grows upwards; what cannot be played yet goes on for a while. What
/// lies behind the levels is a matter of each map.
/// </summary>
public abstract class LevelMap : Component
{
    public const int SHOW_MORE_COUNT = 10;
    public const float CUR_LEVEL_IN_SCREEN_RATIO = 1f / 3;

    const float Above = .53f;                   // as high as a level and its sign are free of all that hangs at the edges
    const float NextCell = .03f;
    const float Rests = .2f;                    // between the sign's fall and its first hop

    public ScrollableAreaController scroller = null!;
    public Node MapItsmsPosRoot = null!;        // the templates of pages, each with the places of its cells
    public Node CurLevelSign = null!;

    readonly List<List<Vector2>> itemsPos = [];

    protected List<MapPage.PageData> Pages { get; } = [];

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
        Pages.Clear();
        for (int first = 0; first < challenge.Count && first < next - 1 + SHOW_MORE_COUNT; first += Pages[^1].ItemsData.Count)
        {
            var items = new List<MapPage.ItemData>();
            foreach (var place in PlacesOf(Pages.Count).Take(challenge.Count - first)) items.Add(new(place, challenge[first + items.Count]));
            Pages.Add(NewPage(items));
        }
        float beyond = Begin(next, isCovered);
        scroller.itemworker = worker;
        scroller.Init();
        scroller.InitializeWithData(Pages);
        scroller.SetContentSize(scroller.rect.Content.Width, Pages.Count * PAGE_HEIGHT + beyond);
        var at = PlaceOf(next);
        CurLevelSign.Shown = at != null;
        if (at != null) ShowSign(at.Value, next, isCovered);
        LookAt(next);
    }

    protected virtual MapPage.PageData NewPage(List<MapPage.ItemData> items) => new(items);

    /// <summary>All pages are known. Answers how far the list goes on behind the last one.</summary>
    protected abstract float Begin(int next, bool isCovered);

    /// <summary>What is looked at when no level is left.</summary>
    protected abstract Vector2 End { get; }

    protected virtual void ShowSign(Vector2 place, int next, bool isCovered)
    {
        CurLevelSign.Order = CurLevelSign.Parent!.Children.Count - 1;       // above all cells
        CurLevelSign.Rect!.At = place;
        Tween.CancelAll(CurLevelSign);
        var clips = CurLevelSign.GetBelow<ClipPlayer>()!;
        clips.Stop();                                                       // it may have begun to fall under another screen
        Tween.After(clips.Play("CurLevelSignShow") + Rests, Call, CurLevelSign);
    }

    /// <summary>The sign hops, unless a chest or a new friend calls him: one thing at a time.</summary>
    public void Call()
    {
        if (!TreaseureManager.IsWaiting && !UIManager.IsMateNew) CurLevelSign.GetBelow<ClipPlayer>()!.Play("CurLevelSignJump");
    }

    /// <summary>A click on the sign is one on its level.</summary>
    public void EnterNext() => CellOf(Core.Player.maxlevel + 1)?.btn.Fire();

    /// <summary>Where a level stands, from the lower left of the first page; none when it isn't there.</summary>
    protected Vector2? PlaceOf(int level)
    {
        for (int page = 0; page < Pages.Count; page++)
            foreach (var item in Pages[page].ItemsData)
                if (item.Cfg.challengeData?.ID == level) return item.Pos + new Vector2(0, page * PAGE_HEIGHT);
        return null;
    }

    /// <summary>Where the next level would stand that somebody builds.</summary>
    protected Vector2 PlaceBehindLast
    {
        get
        {
            if (Pages.Count == 0) return default;
            int built = Pages[^1].ItemsData.Count, page = built < PlacesOf(Pages.Count - 1).Count ? Pages.Count - 1 : Pages.Count;
            return PlacesOf(page)[page < Pages.Count ? built : 0] + new Vector2(0, page * PAGE_HEIGHT);
        }
    }

    protected List<Vector2> PlacesOf(int page) => itemsPos[page % itemsPos.Count];

    /// <summary>The next level stands a third up the screen; after a battle the one that follows it stands higher, so that he sees where he comes from.</summary>
    void LookAt(int next)
    {
        float height = scroller.rect.Node.Rect!.Height, share = Global.currLevel == 0 ? CUR_LEVEL_IN_SCREEN_RATIO : Above;
        var place = PlaceOf(Global.currLevel is > 0 and var level && level < next - 1 ? level : next) ?? End;       // the next one's sign has to be seen, too
        float most = scroller.GetContentSize().Y - height;
        scroller.setContentAnchoredPosition(0, -Math.Clamp(place.Y - height * share, 0, most));
    }

    /// <summary>Cells pop up one after the other, from below.</summary>
    public virtual void Enter()
    {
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
