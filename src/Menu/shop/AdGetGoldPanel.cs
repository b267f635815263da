using Engine;
using QVCore;
using Tool;
using vettle;

/// <summary>Two heaps of gold on a pair of scales: the small one is the player's at once, the large one for a little show.</summary>
public sealed class AdGetGoldPanel : Component, IMenuScreen
{
    /// <summary>A heap's button, and what stands in its place until it is ready again.</summary>
    [Entry]
    public sealed class ChildData
    {
        public Button button = null!;
        public Label buttonText = null!;
        public Node image = null!, tip = null!;
    }

    const float Tips = .5f;

    public int ADMultiple = DailyGold.WithSpot;
    public Button m_closeButton = null!;
    public Label m_goldNumber = null!;
    public Label grows = null!;                 // says that there will be more
    public ChildData childFree = new(), childAD = new();
    public CurrencyAniCtrl m_aniCtrl01 = null!, m_aniCtrl02 = null!;        // for each heap, as both may be on their way
    public ClipPlayer scales = null!;

    string pose = "";

    /// <summary>The small heap.</summary>
    public int goldBaseNumber { get; private set; }

    public UIBookMarkPanel? uiBookMarkPanel { get; set; }

    protected override void Created()
    {
        goldBaseNumber = DailyGold.Amount;
        childFree.buttonText.Text = Words.Number(goldBaseNumber);
        childAD.buttonText.Text = Words.Number(goldBaseNumber * ADMultiple);
        m_goldNumber.Text = Global.GoldNumShow(Player.instance.dollars);
        m_aniCtrl01.Form = m_aniCtrl02.Form = Global.GoldNumShow;
        GMSExt.OnEnterADGetGold();
        m_closeButton.Clicked += Close;
        childFree.button.Clicked += () => Take(DayKey.GetGoldFree, goldBaseNumber, childFree, m_aniCtrl01);
        var film = childAD.button.Get<SpotButton>()!;
        film.PromiseCoins(goldBaseNumber * ADMultiple);
        film.Earned += () => Take(DayKey.GetGoldAD, goldBaseNumber * ADMultiple, childAD, m_aniCtrl02);
    }

    void Take(DayKey key, int coins, ChildData heap, CurrencyAniCtrl flight)
    {
        DailyGold.Take(key, coins);
        if (key == DayKey.GetGoldFree) GMSExt.OnClickFreeGold(DailyGold.TakenToday(key));
        else GMSExt.OnClickAdGold(DailyGold.TakenToday(key));
        flight.PlayCurrencyAni(heap.image.Position);
        heap.tip.Shown = true;
    }

    void Close()
    {
        Node.Destroy();
        UIBookMarkPanel.ComeBack();
    }

    /// <summary>The scales show what is left.</summary>
    protected override void Update()
    {
        string now = (childFree.button.Node.Shown, childAD.button.Node.Shown) switch { (true, true) => "both", (false, true) => "large", (true, false) => "small", _ => "none" };
        if (now == pose) return;
        bool areBoth = now == "both";
        grows.Text = Words.Of(areBoth ? "Take both! More coins soon." : "More coins soon.");
        scales.Play(now, pose == "" ? 0 : Tips);
        if (pose != "") Core.Sound.Play("scales");
        pose = now;
    }
}

/// <summary>Stands in the place of a button that has to wait, and gives it back when its time has come.</summary>
public sealed class GoldOpenTimeController : Component
{
    public DayKey timerType;
    public Label expiredTime = null!;
    public Node button = null!;

    int now;

    protected override void Enabled() => Show();

    protected override void Update()
    {
        if (Utils.timestamp != now) Show();
    }

    void Show()
    {
        now = Utils.timestamp;
        int left = DailyGold.SecondsLeft(timerType);
        expiredTime.Text = Utils.ParseTimeSeconds(left, hasSecond: true);
        (Node.Shown, button.Shown) = (left > 0, left == 0);
    }
}
