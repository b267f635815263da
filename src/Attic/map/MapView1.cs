using System.Numerics;
using Engine;
using vettle;

/// <summary>The levels in a printed park: ten on a page, a river between two pages, and a sign that walks from the level just won to the next.</summary>
public sealed class MapView1 : LevelMap
{
    const float Beyond = 300;                   // of the page that comes next, until clouds hide it
    const float BeyondGoal = 272;               // the same from the finish on, where no page comes
    const float Walks = .5f;

    public List<Sprite> BgImages = [];          // one for each template of a page
    public Canvas paper = null!;                // all that is printed
    public Rect print = null!;                  // moves with the list
    public Node sheets = null!;                 // its pages
    public Image NextPageBg = null!;            // what comes behind the last page
    public Rect Cloud = null!;
    public Rect goal = null!;                   // behind the last level of all
    public Button all = null!;                  // opens the list of all levels

    /// <summary>The paper lies below all screens, where the sea is on the other map, and stays when one of them hides the levels.</summary>
    protected override void Created()
    {
        paper.Node.SetParent(null);
        paper.Camera = Camera.Main;
        all.Clicked += () =>
        {
            UIManager.CancelCurrCoroutine();
            Resources.Load<Node>("UnPack/ChallengeView")?.Instantiate().Get<ChallengeView>()?.showChallenge(StageWrapperData.All(), scroller.itemworker!);
        };
    }

    protected override void Destroyed() => paper.Node.Destroy();

    protected override MapPage.PageData NewPage(List<MapPage.ItemData> items)
    {
        int place = Pages.Count % BgImages.Count;
        return new MapPage1.PageData(items, BgImages[place], place, ShowRoad: place == 0 && Pages.Count > 0);
    }

    protected override float Begin(int next, bool isCovered)
    {
        float top = Pages.Count * PAGE_HEIGHT, beyond = Beyond;
        NextPageBg.Sprite = BgImages[Pages.Count % BgImages.Count];
        NextPageBg.Rect.At = new(0, top);
        goal.Node.Shown = PlaceOf(Global.MaxLevel) != null;
        if (goal.Node.Shown)
        {
            goal.At = PlaceBehindLast;
            beyond = Math.Min(Beyond, goal.At.Y + BeyondGoal - top);        // the road ends in the clouds behind it
        }
        Cloud.At = new(0, top + beyond - Cloud.Height);
        return beyond;
    }

    protected override Vector2 End => PlaceBehindLast;

    /// <summary>The new level lights up when the sign arrives.</summary>
    protected override void ShowSign(Vector2 place, int next, bool isCovered)
    {
        base.ShowSign(place, next, isCovered);
        if (Global.currLevel != next || PlaceOf(next - 1) is not { } before) return;
        CurLevelSign.Rect!.At = before;
        Tween.After(ChallengeItem.Opens - Walks, () => CurLevelSign.Rect.SlideTo(place, Walks), CurLevelSign);
    }

    protected override void LateUpdate() => print.At = scroller.rect.Content.At;
}
