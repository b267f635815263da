using Engine;
using QV.Data;
using QV.Sound;
using QVCore;
using vettle;

/// <summary>
/// The way from one level to the next: the coins of the last battle fly to the others, and one button leads on. Levels that were won can
/// be played again.
/// </summary>
public sealed class LevelView : Component
{
    const int ItemGuide = 17, Gift = 2;         // the level that explains items, and how many of the first one it brings
    const float CoinsGo = .7f;

    public UICurrencyTextChange coins = null!;
    public UIFlyCurrency flight = null!;
    public Node counter = null!;                // where coins fly to
    public Label title = null!, goal = null!;
    public List<Node> won = [];                 // copper, silver and gold of the level, and its crown
    public Button play = null!, earlier = null!, later = null!;
    public Node last = null!;                   // how the last battle went
    public Label lastTitle = null!, lastScore = null!, lastCoins = null!;
    public List<Node> lastWon = [];
    public Node items = null!, itemUseList = null!;         // the panel of items that may come along, and their row
    public Label itemName = null!, itemDesc = null!;        // of the one that the pointer rests on
    public Node guideHand = null!;              // points to the first item, until one is chosen

    readonly List<EnterLevelSelectItemCellCtrl> mItemCtrlList = [];
    int level, next;

    static TableData? Tables => DataManager.Instance.csvData;

    protected override void Created()
    {
        earlier.Clicked += () => Choose(level - 1);
        later.Clicked += () => Choose(level + 1);
        play.Clicked += Play;
    }

    /// <summary>Shows how the last battle went, if there was one, and offers the level after the highest one that was won.</summary>
    public void Show(PlayerShootParam? result)
    {
        Core.Sound.PlayBGM(SoundEnum.BGM_LOBBY);
        int paid = UIManager.TempCoins;
        UIManager.HandleTempCurrency();
        coins.RefreshCurrency(Player.instance.dollars - paid);
        last.Shown = result != null;
        if (result is { } r) ShowLast(r, paid);
        if (paid > 0) Later(CoinsGo, () => flight.FlyCurrency(counter.Position, () =>
        {
            counter.Bump();
            coins.RefreshCurrencyWithAnim(Player.instance.dollars);
        }));

        next = Core.Player.maxlevel + 1;
        if (Tables?.GetLevelByID(next, new()) is not { ID: > 0 }) next = Math.Max(Core.Player.maxlevel, 1);         // all are won
        Choose(next);
    }

    void ShowLast(PlayerShootParam result, int paid)
    {
        lastTitle.Text = $"LEVEL {Core.Player.param.choosenFieldID}";
        bool isWon = result.winLose == WinOrLose.Win;
        lastTitle.Get<Skin>()!.Paint = isWon ? Kit.Red : Kit.Navy;
        lastScore.Text = result.getCurrencies is { Count: > 0 } ? "Payday!" : $"{result.score}/{result.GoldScore}";
        lastCoins.Icon = Resources.Load<Sprite>(isWon ? "coin" : "heart");
        lastCoins.Text = isWon ? $"+{paid}" : "-1";
        ShowMedals(lastWon, result.phase);
    }

    static void ShowMedals(List<Node> medals, ShootPhase phase)
    {
        for (int i = 0; i < medals.Count; i++) medals[i].Shown = phase >= ShootPhase.Copper + i;
    }

    /// <summary>Offers a level.</summary>
    void Choose(int id)
    {
        level = id;
        (earlier.Node.Shown, later.Node.Shown) = (id > 1, id < next);
        title.Text = $"Level {id}";
        if (Tables?.GetChallengeDataByID(id) is { Condition: [_, _, var gold, ..] } rules)
            goal.Text = rules.ConstraintType == (int)Global.Enum_ConstraintType.Time ? $"{rules.ConstraintValue} seconds for coins" : $"Gold at {gold} points";
        ShowMedals(won, Core.Player.getMedal(id));
        ShowUseItem();
    }

    /// <summary>Offers the items of the level.</summary>
    void ShowUseItem()
    {
        foreach (var cell in mItemCtrlList) cell.Node.DestroyNow();
        mItemCtrlList.Clear();
        var offered = Tables?.GetLevelByID(level)?.requireItems ?? [];
        items.Shown = ContrastTest.IsUseLevelItem && offered.Count > 0;
        if (!items.Shown || Resources.Load<Node>("UnPack/ItemCell") is not { } template) return;
        if (level == ItemGuide && Core.Player.maxlevel < ItemGuide && Player.instance.GetLevelItemCountByID(offered[0]) == 0)
            Player.instance.AddLevelItem(offered[0], Gift);
        foreach (int id in offered)
        {
            if (Tables!.GetLevelItemByID(id) is not { } item) continue;
            var cell = template.Instantiate(itemUseList).Get<EnterLevelSelectItemCellCtrl>()!;
            cell.InitData(item);
            cell.Pointed = Explain;
            cell.Chosen = () => guideHand.Shown = false;
            mItemCtrlList.Add(cell);
        }
        guideHand.Shown = level == ItemGuide && Core.Player.maxlevel < ItemGuide;
        Explain(null);
    }

    void Explain(LevelItemDefine? item) => (itemName.Text, itemDesc.Text) = item == null
        ? ("Take with you", "")
        : (Global.GetLanguage(item.itemName), Global.GetLanguage(item.itemDesc));

    void Play()
    {
        if (!StrengthGainPanel.MayEnter()) return;
        play.Usable = false;
        UIManager.ChosenItems.Clear();
        UIManager.ChosenItems.AddRange(mItemCtrlList.Select(static c => c.selectItemID).Where(static id => id > 0));
        Messenger.Broadcast("ENTER_LEVEL", level);
    }
}
