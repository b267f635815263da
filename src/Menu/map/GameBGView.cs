using Engine;
using QVCore;
using Tool;
using vettle;

/// <summary>
/// What stands around the map: the purse, and buttons for what can be had without a level. Each of them opens in place of the whole menu; a
/// button without a screen stays hidden.
/// </summary>
public sealed class GameBGView : Component
{
    const string Gold = "Prefabs/UI/AdGetGoldPanel", Reward = "UnPack/AdRewardPanel", Shop = "UnPack/AdBlockPanel", Lottery = "Prefabs/UI/LotteryPanel",
        Weapons = "UnPack/ShopPanel";
    const string LotteryUnlocked = "LOTTERY_UNLOCK";
    const float Hurry = .7f;

    static readonly HashSet<string> known = [];         // buttons that this visit has shown
    static Scene? visit;

    public UICurrencyTextChange dollarTxt = null!;
    public Label talentPointTxt = null!;
    public ClipPlayer ani = null!;
    public Button btnInPurchase = null!, btnAdReward = null!, btnAdGold = null!, btnLottery = null!, btnShop = null!;
    public GameView gameView = null!;

    protected override void Enabled()
    {
        Refresh();
        (talentPointTxt.Text, talentPointTxt.Node.Parent!.Shown) = ($"{Player.instance.GetTalentPoint()}", UIBookMarkPanel.KnowsTalents);
        ShowOffers();
    }

    static bool HasLottery => ContrastTest.AddLottery10 && Openings.IsWon(Openings.Lottery) && UIBookMarkPanel.HasScreen(Lottery);

    /// <summary>Shows a button for each thing that is still to be had.</summary>
    public void ShowOffers()
    {
        btnInPurchase.Node.Shown = Goods.AreThere && UIBookMarkPanel.HasScreen(Shop);
        btnInPurchase.Node.Find("new")!.Shown = Goods.IsBagWaiting;
        btnAdReward.Node.Shown = UIManager.IsOpenAdRewardFun() && UIBookMarkPanel.HasScreen(Reward);
        btnAdGold.Node.Shown = ContrastTest.IsWeaponLevelUp && Openings.IsWon(Openings.DailyCoins) && DailyGold.Amount > 0 && UIBookMarkPanel.HasScreen(Gold);
        btnAdGold.Node.Find("new")!.Shown = DailyGold.SecondsLeft(DayKey.GetGoldFree) == 0;
        btnShop.Node.Shown = ContrastTest.IsOpenShop && UIBookMarkPanel.HasScreen(Weapons);
        btnLottery.Node.Shown = HasLottery;
        if (!HasLottery || Settings.Has(LotteryUnlocked)) return;
        Settings.Set(LotteryUnlocked, 1);
        GMSExt.OnLottery10Unlock();
    }

    protected override void Started()
    {
        talentPointTxt.Node.Parent!.Get<Button>()!.Clicked += () => gameView.uiBookMarkPanel?.OnClickBtnTalent();
        btnInPurchase.Clicked += () => gameView.uiBookMarkPanel?.LeaveFor(Shop);
        btnAdReward.Clicked += () => gameView.uiBookMarkPanel?.LeaveFor(Reward);
        btnAdGold.Clicked += () => gameView.uiBookMarkPanel?.LeaveFor(Gold);
        btnShop.Clicked += () => gameView.uiBookMarkPanel?.LeaveFor(Weapons);
        btnLottery.Clicked += () =>
        {
            if (gameView.uiBookMarkPanel?.LeaveFor(Lottery) == true) GMSExt.OnEnterLottery10(Core.Player.maxlevel);
        };
        KeepPlaces();
        if (Global.preScene == SceneName.SplashScene) PlayAni();
    }

    /// <summary>
    /// Until the player has been elsewhere than in the menu, no button moves: a hand may be on its way to it. Whatever is had by now leaves a gap.
    /// </summary>
    void KeepPlaces()
    {
        if (visit != Scenes.Current) known.Clear();
        visit = Scenes.Current;
        var column = btnAdGold.Node.Parent!;
        var gone = column.Children.Where(static offer => !offer.Shown && known.Contains(offer.Name)).ToList();
        foreach (var offer in gone) offer.Shown = true;
        foreach (var offer in column.Children) if (offer.Shown) known.Add(offer.Name);
        column.Get<Arrange>()!.Now();
        column.Get<Arrange>()!.On = false;
        foreach (var offer in gone) offer.Shown = false;
    }

    /// <summary>Shows the purse.</summary>
    public void Refresh() => dollarTxt.RefreshCurrency(Player.instance.dollars);

    /// <summary>What is on its way becomes the player's, and the purse counts up to it.</summary>
    public void Collect()
    {
        UIManager.HandleTempCurrency();
        dollarTxt.RefreshCurrencyWithAnim(Player.instance.dollars);
    }

    /// <summary>Brings the map in.</summary>
    public void PlayAni()
    {
        if (ani.IsPlaying) return;
        ani.Play("EnterMapViewAni");
        ani["EnterMapViewAni"]!.Speed = Hurry;
        gameView.challengeView?.Enter();
    }
}
