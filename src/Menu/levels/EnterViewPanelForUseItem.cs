/*
 * Fills in the parts of LevelCard that differ here: a drawn weapon as the prize, and a row of
 * items to take along. The base class calls Prepare, then shows the prize, then calls ShowRest,
 * which builds the item cells. When the level starts it calls TakeAlong, which collects the chosen
 * IDs from those same cells.
 */
using Engine;
using QVCore;
using vettle;

/// <summary>The card with a machine that lends something better, and with things to take along.</summary>
public sealed class EnterViewPanelForUseItem : LevelCard
{
    const float GapOfTwo = 50;                  // between two items; more of them lie closer

    public RandomDrawManager randomManager = null!;
    public Node items = null!, itemUseList = null!, mGuideHand = null!;
    public Label why = null!;

    readonly List<EnterLevelSelectItemCellCtrl> mItemCtrlList = [];

    protected override LevelPrize Prize => randomManager;
    /// <summary>
    /// The prize is hidden below this level, free at exactly this level, and costs a show above it.
    /// </summary>
    protected override int getAwardLevel => Openings.Draw;

    protected override void Prepare()
    {
        RewardRandomInfo.Reset(ID);                     // what was drawn before and not used is offered anew
        randomManager.SetExhibitionInfo(ID);
    }

    protected override void ShowRest()
    {
        var offered = UIManager.ItemsFor(Row);
        items.Shown = offered.Count > 0;
        if (offered.Count == 0) return;
        mGuideHand.Shown = UIManager.ExplainItems(Row);
        if (Resources.Load<Node>("UnPack/ItemCell") is not { } template) return;
        foreach (int id in offered)
        {
            // An ID without a row in the table is passed over, so there may be fewer cells than
            // offers.
            if (TableData.Now.GetLevelItemByID(id) is not { } item) continue;
            var cell = template.Instantiate(itemUseList).Get<EnterLevelSelectItemCellCtrl>()!;
            cell.InitData(item);
            cell.Pointed = Explain;
            cell.Wanted = wanted => AdBuyItemPanel.Open(wanted, ID);
            cell.Chosen = () =>
            {
                Explain(item);
                mGuideHand.Shown = false;
            };
            mItemCtrlList.Add(cell);
        }
        Explain(mItemCtrlList.FirstOrDefault()?.Item);
        // Counts the cells built, not the IDs offered: three offers with one unknown also get the
        // wide gap.
        if (mItemCtrlList.Count == 2) itemUseList.Get<Arrange>()!.Gap = new(GapOfTwo, 0);
    }

    /// <summary>The first item, until he looks at another one.</summary>
    void Explain(LevelItemDefine? item)
    {
        if (item != null) why.Text = Words.Of("{0}: {1}", Global.GetLanguage(item.itemName), Global.GetLanguage(item.itemDesc));
    }

    protected override List<int> TakeAlong()
    {
        List<int> taken = [.. mItemCtrlList.Select(static c => c.selectItemID).Where(static id => id > 0)];
        // Without this, TrueForAll would hold for an empty list and log a lack of items where none
        // were offered.
        if (mItemCtrlList.Count == 0) return taken;
        if (mItemCtrlList.TrueForAll(static c => Player.instance.GetLevelItemCountByID(c.Item.ID) == 0)) GMSExt.OnNoItemEnterLevel(ID);
        // Both events are logged when he owns none of the items and has chosen none.
        if (taken.Count == 0) GMSExt.OnUnuseItemEnterLevel(ID);
        return taken;
    }
}
