using Engine;
using QVCore;
using vettle;

/// <summary>The card of a stage: its number, what it asks for, and GO. Who has no heart left can have five for a little show.</summary>
public sealed class RankingLevelEnter : Component
{
    public Image gunImg = null!;
    public Sprite sprit_rifle = null!, sprite_shotGun = null!;
    public Button btnClose = null!, btnEnter = null!;
    public SpotButton btnAd = null!;
    public Label targetScore = null!, textTime = null!, lvSerNum = null!;
    public Node goEnterInfo = null!, goPowerInfo = null!;

    int stageId, serNum, curConsumeTime = -1;

    protected override void Created()
    {
        Messenger.AddListener(MsgType.RANKING_REFRESH_ENTER_PANEL, OnActRefresh);
        btnEnter.Clicked += OnClickEnter;
        btnClose.Clicked += () =>
        {
            Core.Sound.Play("UI_BUTTON");
            OnClose(null);
        };
        btnAd.Earned += () =>
        {
            PhysicalContrl.Refill();
            OnClose(null);
        };
    }

    protected override void Destroyed() => Messenger.RemoveListener(MsgType.RANKING_REFRESH_ENTER_PANEL, OnActRefresh);

    /// <summary>It waits for him: behind GO his clock runs.</summary>
    public void OnInit(int serNum, int lvId)
    {
        (this.serNum, stageId) = (serNum, lvId);
        Core.Sound.Play("UI_TURN_OUT");
        var tables = TableData.Now;
        var level = tables.GetLevelByID(lvId);
        gunImg.Sprite = level is { fittedWeapon: not 0 } ? sprite_shotGun : sprit_rifle;
        lvSerNum.Text = $"{serNum}";
        targetScore.Text = Words.Of("Score {0} to win", level?.rankTargetScore ?? 0);
        bool hasHeart = PhysicalContrl.physicalVaule > 0;
        (goEnterInfo.Shown, goPowerInfo.Shown) = (hasHeart, !hasHeart);
        if (!hasHeart) GMSExt.OnPopAddPowerPanel();
    }

    protected override void Update()
    {
        if (RankingManager.TrialSeconds == curConsumeTime) return;
        curConsumeTime = RankingManager.TrialSeconds;
        textTime.Text = RankingManager.ParseTimeSeconds(curConsumeTime, hasSec: true);
    }

    public void OnClickEnter()
    {
        Core.Sound.Play("UI_BUTTON");
        LoadingView.HasRead(stageId, null);     // and needn't read it again while his clock runs
        if (!LevelEntry.EnterRace(stageId)) return;
        Shut();
        RankingManager.Enter();
        GMSExt.OnEnterRankLevel(Player.instance.RankActRound, serNum);
    }

    /// <summary>Nothing on it can be pressed any more.</summary>
    void Shut()
    {
        btnEnter.Usable = btnClose.Usable = false;
        btnEnter.Get<Group>()!.Alpha = .6f;
    }

    /// <summary>The round has changed: this stage belongs to the one before.</summary>
    public void OnActRefresh(Action action)
    {
        Shut();
        OnClose(action);
    }

    public void OnClose(Action? action) => Get<Entrance>()!.Close(action);
}
