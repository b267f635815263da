using Engine;
using QVCore;
using vettle;

/// <summary>
/// The toymaker's hat is full of cards. Three or ten of them leap out for coins, and ten for a little show every twelve hours. Each brings
/// pieces of something that isn't whole yet. A list tells how likely each thing is.
/// </summary>
public sealed partial class LotteryPanelContrl : Component, IMenuScreen
{
    public enum LotteryType { None, Lottery_3, Lottery_10 }

    const string Result = "Prefabs/UI/UIGetLotteryReward";

    public Button btnLottery3 = null!, btnLottery10 = null!, btnClose = null!;
    public Button btnTip = null!, btnTipClose = null!;
    public Label price3 = null!, price10 = null!, textDollars = null!, textTalents = null!;
    public LotteryBtnContrl lotteryBtnContrl = null!;
    public Node goTip = null!, goTipItem = null!;       // the list, and a line of it
    public Node hat = null!;

    public UIBookMarkPanel? uiBookMarkPanel { get; set; }

    protected override void Created() => Messenger.AddListener(MsgType.REFRESH_LOTTERY_PANEL_INFO, RefreshDollarAndTalent);
    protected override void Destroyed() => Messenger.RemoveListener(MsgType.REFRESH_LOTTERY_PANEL_INFO, RefreshDollarAndTalent);

    protected override void Started()
    {
        (price3.Text, price10.Text) = (Global.CurrencyScaleConversion(lottery3Gold), Global.CurrencyScaleConversion(lottery10Gold));
        goTip.Shown = goTipItem.Shown = false;
        btnLottery3.Clicked += () => OnClickLottery(LotteryType.Lottery_3);
        btnLottery10.Clicked += () => OnClickLottery(LotteryType.Lottery_10);
        btnTip.Clicked += OnClickTip;
        btnTipClose.Clicked += () => goTip.Get<Entrance>()!.Leave();
        btnClose.Clicked += OnClickClose;
        RefreshDollarAndTalent();
    }

    public void RefreshDollarAndTalent()
    {
        textDollars.Text = Global.CurrencyScaleConversion(Player.instance.dollars);
        textTalents.Text = $"{Player.instance.GetTalentPoint()}";
        textTalents.Node.Parent!.Shown = ContrastTest.AddDungeonExpedition;
    }

    /// <summary>A draw for coins.</summary>
    public void OnClickLottery(LotteryType type)
    {
        lotteryBtnContrl.CanelAdRequset();
        if (Player.instance.dollars < PriceOf(type))
        {
            PurchaseTip.OnCoinInsufficient();
            return;
        }
        Open(type, Draw(type, isAd: false));
        if (type == LotteryType.Lottery_3) GMSExt.OnLottery3();
        else GMSExt.OnLottery10();
        GMSExt.OnLottery();
    }

    /// <summary>Ten cards for a show that was seen.</summary>
    public void OnFreeDraw() => Open(LotteryType.Lottery_10, Draw(LotteryType.Lottery_10, isAd: true));

    /// <summary>All of it is the player's already; without the screen he just sees his purse change.</summary>
    void Open(LotteryType type, List<Won> won)
    {
        RefreshDollarAndTalent();
        hat.Bump(1.08f);
        if (Resources.Load<Node>(Result)?.Instantiate().Get<UIGetLotteryReward>() is { } cards) cards.OnInit(type, won);
    }

    /// <summary>The list is made anew each time: what is whole by now is no longer in the hat.</summary>
    void OnClickTip()
    {
        foreach (var line in goTipItem.Parent!.Children.Where(line => line != goTipItem).ToArray()) line.Destroy();
        var rows = GetValidRewardDatas();
        float all = GetAllWeight(rows);
        foreach (var row in rows) AddLine(row.RewardCount, row.Name, row.RewardWeights * 100 / all);
        if (rows.Count == 0) AddLine(Consolation, "Coins", 100);
        goTip.Shown = true;
    }

    void AddLine(int count, string name, float share)
    {
        var line = goTipItem.Instantiate(goTipItem.Parent);
        line.Find("name")!.Get<Label>()!.Text = $"{count} x {Words.Of(name)}";
        line.Find("share")!.Get<Label>()!.Text = Words.Of("{0}%", Words.Number(share, "0.00"));
        line.Shown = true;
    }

    void OnClickClose()
    {
        UIManager.UIGetItems.Clear();           // the cards have shown them
        Node.Destroy();
        UIBookMarkPanel.ComeBack();
    }
}

/// <summary>What the lottery tells.</summary>
public static class LotteryMessages
{
    extension(MsgType)
    {
        /// <summary>The cards are taken, and the purse may hold something else.</summary>
        public static Message REFRESH_LOTTERY_PANEL_INFO => new("REFRESH_LOTTERY_PANEL_INFO");
    }
}
