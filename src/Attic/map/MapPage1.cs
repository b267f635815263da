using Engine;

/// <summary>A page of the printed park: its levels, and its picture on the paper behind them.</summary>
public sealed class MapPage1 : MapPage
{
    public new sealed record PageData(List<ItemData> ItemsData, Sprite Bg, int BgIndex, bool ShowRoad) : MapPage.PageData(ItemsData);

    public Image Bg = null!;
    public Node Road = null!;                   // where the way comes from the page below; the first page of all has none
    public Node life = null!;                   // what moves in each picture

    public override void ConfigureCellData()
    {
        base.ConfigureCellData();
        Bg.Node.SetParent(Node.GetAbove<MapView1>()!.sheets, keepWorld: false);
        Bg.Node.Shown = DataObject is PageData;
        if (DataObject is not PageData page) return;
        (Bg.Sprite, Road.Shown, Bg.Rect.At) = (page.Bg, page.ShowRoad, Node.Rect!.At);
        for (int i = 0; i < life.Children.Count; i++) life.Children[i].Shown = i == page.BgIndex;
    }
}
