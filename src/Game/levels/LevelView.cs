using Engine;
using QVCore;
using vettle;

/// <summary>
/// The way from the menu into the next level: the player's coins and hearts, the level that comes, and the button that starts it.
/// Whoever comes back from a battle is paid here, and his medal is noted.
/// </summary>
public sealed class LevelView : Component
{
    public Label coins = null!, hearts = null!, medals = null!, title = null!, goal = null!;
    public Button play = null!;
    public Node items = null!, itemUseList = null!;         // the panel of items that may come along, and their row

    const int ItemGuide = 17, Gift = 2;         // the level that explains items, and how many of the first one it brings

    readonly List<EnterLevelSelectItemCellCtrl> mItemCtrlList = [];
    int next;

    protected override void Created()
    {
        var player = Core.Player;
        player.changeParam(player.param.gameType);
        UIManager.HandleTempCurrency();

        var tables = DataManager.Instance.csvData;
        next = player.maxlevel + 1;
        if (tables?.GetLevelByID(next, new()) is not { ID: > 0 }) next = Math.Max(player.maxlevel, 1);      // the last one again
        coins.Text = Global.CurrencyScaleConversion(Player.instance.dollars);
        medals.Text = $"{player.levelMedalHelper.Values.Sum(static m => Math.Clamp((int)m.Medal - 1, 0, 3))}";
        title.Text = $"{Global.GetLanguage(50001, "Stage")} {next}";
        if (tables?.GetChallengeDataByID(next) is { Condition: [_, _, var gold, ..] } challenge)
            goal.Text = challenge.ConstraintType == (int)Global.Enum_ConstraintType.Time ? $"{challenge.ConstraintValue} seconds" : $"Gold at {gold} points";
        ShowUseItem();
        play.Clicked += () =>
        {
            play.Usable = false;
            UIManager.ChosenItems.Clear();
            UIManager.ChosenItems.AddRange(mItemCtrlList.Select(static c => c.selectItemID).Where(static id => id > 0));
            Messenger.Broadcast("ENTER_LEVEL", next);
        };
    }

    /// <summary>Offers the items of the level.</summary>
    void ShowUseItem()
    {
        var offered = DataManager.Instance.csvData?.GetLevelByID(next)?.requireItems ?? [];
        items.Shown = ContrastTest.IsUseLevelItem && offered.Count > 0;
        if (!items.Shown || Resources.Load<Node>("UnPack/ItemCell") is not { } template) return;
        if (next == ItemGuide && Core.Player.maxlevel < ItemGuide && Player.instance.GetLevelItemCountByID(offered[0]) == 0)
            Player.instance.AddLevelItem(offered[0], Gift);
        foreach (int id in offered)
        {
            if (DataManager.Instance.csvData!.GetLevelItemByID(id) is not { } item) continue;
            var cell = template.Instantiate(itemUseList).Get<EnterLevelSelectItemCellCtrl>()!;
            cell.InitData(item);
            mItemCtrlList.Add(cell);
        }
    }

    protected override void Update()
    {
        string text = $"{PhysicalContrl.physicalVaule}";
        if (hearts.Text != text) hearts.Text = text;
    }
}
