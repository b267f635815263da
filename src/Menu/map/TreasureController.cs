using Engine;
using QVCore;
using vettle;

/// <summary>The next treasure box, beside the map: what it still asks for. One that can be opened glows and hops, and tells how many can be.</summary>
public sealed class TreasureController : Component
{
    const float TipStays = 2;
    static readonly Color[] woods = [Color.Parse("#d98a45"), Color.Parse("#4f93d8"), Color.Parse("#d8503f")];

    public Button box = null!;
    public Image chest = null!;
    public Label word = null!, ready = null!;   // what it asks for, and how many can be opened
    public Node glow = null!;
    public ClipPlayer hop = null!;
    public Node gunTips = null!;
    public Image gunIcon = null!;
    public Label fragmentNum = null!, gunLevels = null!;
    public GameView gv = null!;

    TreasureBoxDefine? treasure;
    int number;                                 // of the box, from 1 on
    Tween? tipGoes;

    protected override void Started()
    {
        box.Clicked += OnClick;
        RefreshBoxInfo();
    }

    /// <summary>Shows what is to be had next; without anything it is gone.</summary>
    public void RefreshBoxInfo()
    {
        (treasure, number) = Core.Player.maxlevel >= TreaseureManager.OpenFrom && ContrastTest.openTreasureBox ? TreaseureManager.Ahead.FirstOrDefault() : default;
        Node.Shown = treasure != null;
        if (treasure == null) return;
        int waiting = TreaseureManager.Ready;
        bool isReady = waiting > 0, isCrown = treasure.exchangeType == (int)Global.TreasureExchangeType.Crown;
        chest.Paint = woods[number - 1];
        (glow.Shown, ready.Node.Shown, gunTips.Shown) = (isReady, isReady, false);
        ready.Text = $"{waiting}";
        word.Text = isReady ? Words.Of("Open") : $"{TreaseureManager.CountOf(treasure)}/{TreaseureManager.CostOf(treasure, number)}";
        word.Icon = isReady ? null : Resources.Load<Sprite>(isCrown ? "crown" : "star");
        box.Node.Get<Skin>()!.Paint = isReady ? Kit.Gold : Kit.Navy;
        hop.Play();
        hop.Sample();
        if (!isReady) hop.Stop();               // on the ground
    }

    void OnClick()
    {
        UIManager.CancelCurrCoroutine();
        if (!TreaseureManager.CanOpen(treasure!, number)) ShowGunTip();
        else if (TreasureAwardController.OpenBox(treasure!, number, Closed))
        {
            Global.currLevel = 0;
            gv.Uncover(false);
        }
    }

    void Closed()
    {
        gv.Uncover(true);
        gv.bGView.ShowOffers();
        RefreshBoxInfo();
        gv.CheckGetItems();
    }

    /// <summary>Tells what is in a box that is still shut.</summary>
    void ShowGunTip()
    {
        var prize = TreaseureManager.PrizeOf(treasure!, number);
        gunIcon.Fit(prize.Picture, new(140, 60));
        gunLevels.Text = prize.Type == RewardItemType.WeaponFagments ? DataManager.Instance.csvData!.GetWeaponByid(prize.Id)!.GradeName : "";
        fragmentNum.Text = $"+{prize.Count}";
        gunTips.Pop();
        tipGoes?.Cancel();
        tipGoes = Tween.After(TipStays, () => gunTips.Shown = false, gunTips);
    }
}
