/*
 * Fills one page with level cells from its PageData and keeps the cells it has made for the next
 * time it is configured.
 */
using System.Numerics;
using Engine;
using vettle;

/// <summary>A page of the map: the cells of its levels. Its islands lie in the sea behind them.</summary>
public class MapPage : ScrollableCell
{
    public readonly record struct ItemData(Vector2 Pos, StageWrapperData Cfg);
    public record PageData(List<ItemData> ItemsData);

    public Node itemPrefab = null!;

    readonly List<ChallengeItem> items = [];

    public override void ConfigureCellData()
    {
        if (DataObject is not PageData { ItemsData: var data }) return;
        // Runs to the larger count: with 9 cells and 7 levels, cells 7 and 8 are hidden but kept.
        for (int i = 0; i < Math.Max(data.Count, items.Count); i++)
        {
            if (i == items.Count) items.Add(itemPrefab.Instantiate(Node).Get<ChallengeItem>()!);
            items[i].Node.Shown = i < data.Count;
            if (i >= data.Count) continue;
            items[i].Node.Rect!.At = data[i].Pos;
            items[i].itemworker = controller.itemworker;
            items[i].ConfigureCellData(data[i].Cfg);
        }
    }

    /// <summary>
    /// Hidden cells are skipped because they weren't configured for the current page.
    /// </summary>
    public ChallengeItem? CellOf(int level) => Node.IsShown ? items.Find(cell => cell.Node.IsShown && cell.id == level) : null;
}
