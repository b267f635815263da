using Engine;
using QVCore;
using vettle;

/// <summary>
/// The card with a machine that lends something better, and with things to take along. Only one of them asks for a click: what is new to him, an
/// upgrade that he can pay, or else the machine. The others wait in a quiet row until he looks for them.
/// </summary>
public sealed class EnterViewPanelForUseItem : LevelCard
{
    const float GapOfTwo = 50;                  // between two items; more of them lie closer
    const int Gift = 2;                         // so many of the first item come with the level that explains them

    public RandomDrawManager randomManager = null!;
    public Node items = null!, itemUseList = null!, mGuideHand = null!;
    public Label why = null!;
    public Node others = null!;                 // the quiet row
    public Button spins = null!, takes = null!;

    readonly List<EnterLevelSelectItemCellCtrl> mItemCtrlList = [];
    Node? wanted;                               // the part that he has looked for, or is taught
    bool canSpin;

    protected override LevelPrize Prize => randomManager;
    protected override int getAwardLevel => RandomDrawManager.Opens;
    protected override bool MayAskForUpgrade => base.MayAskForUpgrade && wanted == null;

    /// <summary>A lost level once more: he has asked for his items.</summary>
    public static void OfferItems(int level)
    {
        Open(new() { challengeData = TableData.Now.GetChallengeDataByID(level) }, StageWrapperData.Enter);
        if (Current is EnterViewPanelForUseItem card) card.Open(card.items);
    }

    protected override void Prepare()
    {
        RewardRandomInfo.Reset(ID);                     // what was drawn before and not used is offered anew
        randomManager.SetExhibitionInfo(ID);
    }

    protected override void ShowRest()
    {
        canSpin = Prize.Node.Shown;
        spins.Clicked += () => Open(Prize.Node);
        takes.Clicked += () => Open(items);
        ShowItems();
        if (mGuideHand.Shown) wanted = items;
    }

    void Open(Node part)
    {
        Stay();
        Core.Sound.Play("UI_BUTTON");
        wanted = part;
        ShowRecommandInfo();
    }

    protected override void ShowOthers()
    {
        bool takesItems = mItemCtrlList.Exists(static c => c.selectItemID > 0);
        var asks = wanted ?? (m_stateNoImage.Node.Shown || takesItems ? null : Prize.Node);
        Prize.Node.Shown = canSpin && (asks == Prize.Node || Prize.IsRunning || Prize.Won != 0);
        items.Shown = mItemCtrlList.Count > 0 && (asks == items || takesItems);
        (spins.Node.Shown, takes.Node.Shown) = (canSpin && !Prize.Node.Shown, mItemCtrlList.Count > 0 && !items.Shown);
        others.Shown = spins.Node.Shown || takes.Node.Shown;
    }

    void ShowItems()
    {
        var offered = UIManager.ItemsFor(Row);
        if (offered.Count == 0) return;
        mGuideHand.Shown = ID == Openings.Items && Core.Player.maxlevel < Openings.Items;
        if (mGuideHand.Shown && Player.instance.GetLevelItemCountByID(offered[0]) == 0) Player.instance.AddLevelItem(offered[0], Gift);
        if (Resources.Load<Node>("UnPack/ItemCell") is not { } template) return;
        foreach (int id in offered)
        {
            if (TableData.Now.GetLevelItemByID(id) is not { } item) continue;
            var cell = template.Instantiate(itemUseList).Get<EnterLevelSelectItemCellCtrl>()!;
            cell.InitData(item);
            cell.Pointed = Explain;
            cell.Wanted = wanted =>
            {
                Stay();
                AdBuyItemPanel.Open(wanted, ID);
            };
            cell.Chosen = () =>
            {
                Explain(item);
                if (!mGuideHand.Shown) return;
                mGuideHand.Shown = false;
                wanted = null;                  // he has learnt it: an upgrade may ask now
                ShowRecommandInfo();
            };
            mItemCtrlList.Add(cell);
        }
        Explain(mItemCtrlList.FirstOrDefault()?.Item);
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
        if (mItemCtrlList.Count == 0) return taken;
        if (mItemCtrlList.TrueForAll(static c => Player.instance.GetLevelItemCountByID(c.Item.ID) == 0)) GMSExt.OnNoItemEnterLevel(ID);
        if (taken.Count == 0) GMSExt.OnUnuseItemEnterLevel(ID);
        return taken;
    }
}
