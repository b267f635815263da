/*
 * Cuts the levels into pages and shows them in a PageView, which the two buttons turn. Whoever
 * creates the view calls showChallenge, which hands over the pages and the worker for a chosen
 * level. Each ChallengePage fills its grid from one chunk and passes that worker on to its items.
 */
using Engine;
using QVCore;
using vettle;

/// <summary>All levels in pages, for who wants to go far back: it lies over the map, and opens where he is.</summary>
public sealed class ChallengeView : Component
{
    public Button BtnRight = null!, BtnLeft = null!, close = null!;
    public PageView scrollMgr = null!;
    public Label levels = null!;                // from the first to the last on the page

    public void showChallenge(List<StageWrapperData> challenge, Action<StageWrapperData> worker)
    {
        int size = ((ChallengePage)scrollMgr.cellPrefab).Size;
        var pages = challenge.Chunk(size).ToList();
        scrollMgr.itemworker = worker;
        // Must be set before SetPage below, which calls it for the opening page and so fills the
        // label and locks the buttons at either end.
        scrollMgr.OnPageChanged = page =>
        {
            levels.Text = $"{pages[page][0].Number} – {pages[page][^1].Number}";
            (BtnLeft.Usable, BtnRight.Usable) = (page > 0, page < pages.Count - 1);
        };
        scrollMgr.Init();
        scrollMgr.InitializeWithData(pages);
        // Past the last level the index is held back: with 45 levels, 20 to a page and maxlevel
        // 60, 44 / 20 opens page 2, while 60 / 20 would name a page that SetPage ignores.
        scrollMgr.SetPage(Math.Min(Core.Player.maxlevel, challenge.Count - 1) / size);
    }

    protected override void Started()
    {
        BtnRight.Clicked += goToNext;
        BtnLeft.Clicked += goToPrev;
        close.Clicked += () => Get<Entrance>()!.Close();
    }

    public void goToNext() => scrollMgr.PageTo(scrollMgr.currentPageIndex + 1);
    public void goToPrev() => scrollMgr.PageTo(scrollMgr.currentPageIndex - 1);
}

/// <summary>A page of them.</summary>
public sealed class ChallengePage : ScrollableCell
{
    public int NUMBER_OF_COLUMNS = 1, NUMBER_OF_ROWS = 1;
    public Node ItemPrefab = null!, Content = null!;

    readonly List<ChallengeItem> items = [];

    public int Size => NUMBER_OF_COLUMNS * NUMBER_OF_ROWS;

    public override void ConfigureCellData()
    {
        if (DataObject is not StageWrapperData[] levels) return;
        for (int i = 0; i < Size; i++)
        {
            // Items are made on first use and kept for later data; a short last page only hides
            // the surplus.
            if (i == items.Count) items.Add(ItemPrefab.Instantiate(Content).Get<ChallengeItem>()!);
            items[i].Node.Shown = i < levels.Length;
            if (i >= levels.Length) continue;
            items[i].itemworker = controller.itemworker;
            items[i].ConfigureCellData(levels[i]);
        }
    }
}
