using Engine;
using QVCore;
using vettle;

/// <summary>The race: twenty stages, a clock that runs on, who is next to the player, and the way to the list. A round that has run out ends here.</summary>
public sealed class RankingPanel : Component, IMenuScreen
{
    const float BeforeScreens = 90;             // of the eye: models stand between it and the tabs
    const float Alone = 194, BesidePlace = 134, Height = 58, AbovePrize = 34;     // room for the player's name

    public Camera glass = null!;                // the eye of the screen
    public Node goLvItem = null!, content = null!, places = null!;
    public Label textTimeConsuming = null!, runsOn = null!, textEndTime = null!, playerID = null!, textTalentPoint = null!, textGolds = null!, hearts = null!;
    public Image imgNationalFlag = null!;
    public Button btnLeaderboard = null!, btnUserInfo = null!, toMap = null!;
    public Node done = null!, place = null!;
    public Label placeNumber = null!, prize = null!, firstPrize = null!;

    readonly List<RankingLvItem> RankingItemLvs = [];
    Top50Controller? mTop50Controller;
    RankingLevelEnter? rankingLevelEnter;
    RankingRewardPanel? paid;
    (int Trial, int Left, int Hearts, int Wait) shown = (-1, -1, -1, -1);
    UIBookMarkPanel? tabs;

    static int seen = -1;                       // stages won when he last looked

    static Player Player => Player.instance;

    /// <summary>The tabs are seen by the same eye, so that a prize covers them.</summary>
    public UIBookMarkPanel? uiBookMarkPanel
    {
        get => tabs;
        set
        {
            tabs = value;
            if (tabs?.Get<Canvas>() is { } bar) (bar.Camera, bar.Distance) = (glass, BeforeScreens);
        }
    }

    protected override void Created()
    {
        Messenger.AddListener(MsgType.REFRESH_RANK_PANEL_CURRENCY, SetCurrency);
        btnLeaderboard.Clicked += OnClickBtnLeaderBoard;
        btnUserInfo.Clicked += OnClickChangeUserInfo;
        toMap.Clicked += () => tabs?.OnClickBtnTargetPractice();
        textTalentPoint.Node.Parent!.Get<Button>()!.Clicked += () => tabs?.OnClickBtnTalent();
    }

    protected override void Destroyed()
    {
        if (mTop50Controller.Exists()) mTop50Controller.Node.Destroy();
        Messenger.RemoveListener(MsgType.REFRESH_RANK_PANEL_CURRENCY, SetCurrency);
    }

    protected override void Started()
    {
        GMSExt.OnEnterRankingPanel();
        RankingManager.Instance.Prepare();
        RankingManager.Instance.BuildRanking();         // before he reads a time, so that none changes under his eyes
        SetCurrency();
        SetRankPlayerInfo();
        BuildStages();
        if (RankingManager.OwesPrize) ShowRewardPanel();
        Update();
    }

    void BuildStages()
    {
        for (int stage = 1; stage <= RankingManager.Stages; stage++)
        {
            var node = goLvItem.Instantiate(content);
            node.Rect!.Anchors = (new(0, 1), new(0, 1));
            node.Position = places.Children[stage - 1].Position;
            var item = node.Get<RankingLvItem>()!;
            item.mRankingPanel = this;
            item.OnInit(stage);
            RankingItemLvs.Add(item);
        }
        int won = Player.RankingLv;
        if (seen >= 0 && won > seen)
        {
            Core.Sound.Play("stage_won");
            RankingItemLvs[Math.Min(won, RankingManager.Stages - 1)].Node.Bump();
        }
        seen = won;
    }

    protected override void Update()
    {
        if (RankingManager.SecondsLeft == 0 && !paid.Exists()) OnNextRoundStart();
        (int Trial, int Left, int Hearts, int Wait) now =
            (RankingManager.TrialSeconds, (RankingManager.SecondsLeft + 59) / 60, PhysicalContrl.physicalVaule, PhysicalContrl.SecondsLeft);
        if (now == shown) return;
        runsOn.Text = !Player.IsStartCurRank ? Words.Of("Your clock runs day and night until your 20th win.")
            : !RankingManager.IsFinished ? Words.Of("Runs on while you're away")
            : RankingManager.PrizeOf(Player.RankingOrder) > 0 ? Words.Of("Your prize comes when the race ends") : "";
        if (now.Trial != shown.Trial) textTimeConsuming.Text = RankingManager.ParseTimeSeconds(now.Trial, hasSec: true);
        if (now.Left != shown.Left) textEndTime.Text = RankingManager.ParseTimeSeconds(RankingManager.SecondsLeft, hasSec: false);
        if ((now.Hearts, now.Wait) != (shown.Hearts, shown.Wait)) hearts.Text = now.Wait > 0 ? $"{now.Hearts}  {Words.Of("+1 in {0}", PhysicalContrl.countDown_text)}" : $"{now.Hearts}";
        shown = now;
    }

    public void SetCurrency()
    {
        (textTalentPoint.Text, textTalentPoint.Node.Parent!.Shown) = ($"{Player.GetTalentPoint()}", UIBookMarkPanel.KnowsTalents);
        textGolds.Text = Global.CurrencyScaleConversion(Player.dollars);
        done.Shown = RankingManager.IsFinished;
        int order = Player.RankingOrder, wins = RankingManager.PrizeOf(order);
        (place.Shown, placeNumber.Text) = (order > 0, $"{order}");
        (prize.Node.Shown, prize.Text, firstPrize.Text) = (wins > 0, Global.CurrencyScaleConversion(wins), Global.CurrencyScaleConversion(RankingManager.Top1_AwardGold));
        playerID.Node.Parent!.Rect!.SizeFrom(new(0, 1), new(order > 0 ? BesidePlace : Alone, wins > 0 ? AbovePrize : Height));
    }

    /// <summary>Shows who races. Until he has chosen a flag, the fair's pennant stands there.</summary>
    public void SetRankPlayerInfo()
    {
        if (Player.MRankData is not { } own) return;
        playerID.Text = own.RankingSerNum;
        if (own.Country != "") imgNationalFlag.Sprite = RankingManager.FlagOf(own.Country);
    }

    // ---------------------------------------------------------------- a new beginning

    /// <summary>All stages are ahead again.</summary>
    public void ResetLvItemState()
    {
        foreach (var item in RankingItemLvs) item.ResetItemState();
        Messenger.Broadcast(MsgType.REFRESH_RANK_MAP);
        SetCurrency();
    }

    /// <summary>The round has run out. Its prize waits until whatever lies over the race is gone.</summary>
    public void OnNextRoundStart()
    {
        GMSExt.OnCurRankRoundComplete(Player.RankActRound, Player.MRankData?.ConsumeTime ?? 0);
        RankingManager.Instance.BeginNextRound();
        ResetLvItemState();
        if (mTop50Controller is { Node.Shown: true }) Messenger.Broadcast(MsgType.RANKING_REFRESH_RANKING_PANEL, ShowRewardPanel);
        else if (rankingLevelEnter.Exists()) Messenger.Broadcast(MsgType.RANKING_REFRESH_ENTER_PANEL, ShowRewardPanel);
        else ShowRewardPanel();
    }

    public void ShowRewardPanel()
    {
        paid = Resources.Load<Node>("Prefabs/UI/RankingRewardPanel")?.Instantiate().Get<RankingRewardPanel>();
        paid?.OnInit();
    }

    // ---------------------------------------------------------------- what lies over it

    /// <summary>Opens the card of a stage. Nothing happens when the stage has no level.</summary>
    public void OpenStage(int stage)
    {
        if (rankingLevelEnter.Exists() || RankingManager.Instance.DrawLevel(stage) is not (> 0 and var level)) return;
        Core.Sound.Play("UI_BUTTON");
        rankingLevelEnter = Resources.Load<Node>("Prefabs/UI/RankingLeveLEnter")?.Instantiate().Get<RankingLevelEnter>();
        rankingLevelEnter?.OnInit(stage, level);
    }

    public void OnClickBtnLeaderBoard()
    {
        Core.Sound.Play("UI_BUTTON");
        mTop50Controller ??= Resources.Load<Node>("Prefabs/UI/Top50Canvas")?.Instantiate().Get<Top50Controller>();
        if (mTop50Controller == null) return;
        mTop50Controller.mRankingPanel = this;
        mTop50Controller.OpenRanking();
        mTop50Controller.Node.Shown = true;
        GMSExt.OnClickTop50Btn();
    }

    public void OnClickChangeUserInfo()
    {
        Core.Sound.Play("UI_BUTTON");
        if (Resources.Load<Node>("Prefabs/UI/UserRankInfoPanel")?.Instantiate().Get<UserRankInfoPanel>() is { } profile) profile.rankingPanel = this;
    }
}

/// <summary>One stage of the race: won, next, or later.</summary>
public sealed class RankingLvItem : Component
{
    public Button mBtn = null!;
    public Node goBefore = null!, goAfter = null!;
    public Label lvText = null!;

    int curLv;

    public RankingPanel mRankingPanel { get; set; } = null!;

    protected override void Created() => mBtn.Clicked += OnClick;

    public void OnInit(int lv)
    {
        curLv = lv;
        lvText.Text = $"{lv}";
        Show(Player.instance.RankingLv);
        Node.Shown = true;
    }

    /// <summary>Nothing is won.</summary>
    public void ResetItemState() => Show(0);

    void Show(int won)
    {
        (goBefore.Shown, mBtn.Node.Shown, goAfter.Shown) = (curLv <= won, curLv == won + 1, curLv > won + 1);
        if (mBtn.Node.Shown) Node.Order = Node.Parent!.Children.Count - 1;      // its sign lies over its neighbours
    }

    public void OnClick() => mRankingPanel.OpenStage(curLv);
}

/// <summary>The way from the map to the race. It needs tabs of its own: none of the three leads there, and so none of them may stay chosen.</summary>
public sealed class RankingDoor : Component
{
    const string Entered = "RACE_ENTERED";

    public Node hint = null!;                   // until he has been there

    protected override void Created()
    {
        Node.Shown = UIBookMarkPanel.Current is { IsOpenLeaderboard: true };
        hint.Shown = !Settings.Has(Entered) && !TreaseureManager.IsWaiting && !UIBookMarkPanel.HasTower;       // one hand at a time
        Get<Button>()!.Clicked += static () =>
        {
            Settings.Set(Entered, 1);
            UIBookMarkPanel.Current?.Leave();
            UIBookMarkPanel.ComeBack(UIBtnType.BtnLeaderboard);
        };
    }
}
