using Engine;
using QV.Data;
using QVCore;
using vettle;

/// <summary>The card of a level: what it asks for, what the player has won there, what he may take along, and the way in.</summary>
public sealed class EnterViewPanelForUseItem : Component
{
    const string Path = "UnPack/LeveLEnterInfoForUseItem";
    const int useItemGuideLevel = 17, Gift = 2;         // the level that explains items, and how many of the first one it brings

    public Label StageNum = null!, goal = null!;
    public List<Node> won = [];                 // copper, silver and gold of the level, and its crown
    public Button btnPlay = null!, btnClose = null!;
    public Node items = null!, itemUseList = null!;         // the panel of items, and their row
    public Label itemName = null!, itemDesc = null!;        // of the one that the pointer rests on
    public Node mGuideHand = null!;

    readonly List<EnterLevelSelectItemCellCtrl> mItemCtrlList = [];
    StageWrapperData level = null!;
    Action<StageWrapperData> worker = null!;

    static EnterViewPanelForUseItem? open;

    /// <summary>Opens the card. There is only one; without its template the level starts at once.</summary>
    public static void Open(StageWrapperData level, Action<StageWrapperData> worker)
    {
        if (open.Exists()) return;
        if (Resources.Load<Node>(Path)?.Instantiate().Get<EnterViewPanelForUseItem>() is { } card) card.showEnterView(level, worker);
        else worker(level);
    }

    protected override void Created()
    {
        open = this;
        btnPlay.Clicked += OnClickEnter;
        btnClose.Clicked += () => Leave();
    }

    public void showEnterView(StageWrapperData level, Action<StageWrapperData> worker)
    {
        (this.level, this.worker) = (level, worker);
        var rules = level.challengeData!;
        StageNum.Text = $"Level {rules.ID}";
        if (rules.Condition is [_, _, var gold, ..])
            goal.Text = rules.ConstraintType == (int)Global.Enum_ConstraintType.Time ? $"{rules.ConstraintValue} seconds for coins" : $"Gold at {gold} points";
        for (int i = 0; i < won.Count; i++) won[i].Shown = Core.Player.getMedal(rules.ID) >= ShootPhase.Copper + i;
        ShowUseItem(rules.ID);
    }

    void ShowUseItem(int levelID)
    {
        var tables = DataManager.Instance.csvData!;
        var offered = tables.GetLevelByID(levelID)?.requireItems ?? [];
        items.Shown = ContrastTest.IsUseLevelItem && offered.Count > 0;
        bool isGuide = levelID == useItemGuideLevel && Core.Player.maxlevel < useItemGuideLevel;
        mGuideHand.Shown = isGuide;
        if (!items.Shown || Resources.Load<Node>("UnPack/ItemCell") is not { } template) return;
        if (isGuide && Player.instance.GetLevelItemCountByID(offered[0]) == 0) Player.instance.AddLevelItem(offered[0], Gift);
        foreach (int id in offered)
        {
            if (tables.GetLevelItemByID(id) is not { } item) continue;
            var cell = template.Instantiate(itemUseList).Get<EnterLevelSelectItemCellCtrl>()!;
            cell.InitData(item);
            cell.Pointed = Explain;
            cell.Chosen = () => mGuideHand.Shown = false;
            mItemCtrlList.Add(cell);
        }
        Explain(null);
    }

    void Explain(LevelItemDefine? item) => (itemName.Text, itemDesc.Text) = item == null
        ? ("Take with you", "")
        : (Global.GetLanguage(item.itemName), Global.GetLanguage(item.itemDesc));

    void OnClickEnter()
    {
        if (!StrengthGainPanel.MayEnter()) return;
        btnPlay.Usable = btnClose.Usable = false;
        level.levelItemList = [.. mItemCtrlList.Select(static c => c.selectItemID).Where(static id => id > 0)];
        worker(level);
    }

    void Leave() => Get<Entrance>()!.Leave(Node.Destroy);
}
