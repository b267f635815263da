using Engine;
using QV.Data;
using QVCore;
using vettle;

/// <summary>The card of a level: what gold takes, a tip, with how many points he begins, something that helps for a little show, and the way in.</summary>
public abstract class LevelCard : Component
{
    const int Soon = 2;                         // levels before its prize opens, the card says so
    const float Frame = 77;                     // what the panel has above and below its rows
    const float Highest = 62, Below = 77;       // where the panel may begin; from its end to the middle of PLAY
    const float Glance = 1.5f;                  // seconds in which one sees what was won

    public Rect bg = null!;
    public Arrange rows = null!, facts = null!;
    public Label StageNum = null!, goal = null!, ownVal = null!;
    public Label crown = null!;                 // what turns gold into one
    public Image medal = null!;                 // the best that he has here: a tick for gold
    public Node crowned = null!;
    public Label? tip;                          // as long as nothing below needs the room
    public Image weaponType = null!;
    public Node? brings, later;                 // what his weapon does for him, and what it would do
    public Node recommandPanel = null!;
    public Button btnPlay = null!, btnClose = null!, goUnlock = null!;
    public Button beside = null!;               // closes it, too
    public Button m_stateNoImage = null!;       // leads to the workshop, for who has the coins
    public SpotButton btnAD = null!;

    StageWrapperData level = null!;
    Action<StageWrapperData> worker = null!;
    bool mDisplayEnterPop, hasBegun;
    bool isHurried;                             // he wants to play at once, and sees his prize before that
    float ends = 846;                           // where the panel ends
    int known;                                  // the prize that it has counted in
    string? told;                               // what the card advises
    string missing = "";                        // points at the start

    /// <summary>The one that is open, or was last.</summary>
    protected static LevelCard? Current { get; private set; }

    protected int ID => level.challengeData!.ID;
    protected LevelDefine Row { get; private set; } = null!;
    protected ChallengeDataDefine Rules => level.challengeData!;
    /// <summary>He has a prize for nothing.</summary>
    protected bool IsGift { get; private set; }
    /// <summary>Nothing else on the card asks for a click, besides PLAY.</summary>
    protected virtual bool MayAskForUpgrade => !IsGift;

    /// <summary>What helps, and the level that brings it for nothing; before that one it is closed.</summary>
    protected abstract LevelPrize Prize { get; }
    protected abstract int getAwardLevel { get; }

    /// <summary>Somebody may know a card that takes the place of the usual one: its path, or nothing.</summary>
    public static Func<string?>? Other { get; set; }

    /// <summary>Opens the card. There is only one; without its template the level starts at once.</summary>
    public static void Open(StageWrapperData level, Action<StageWrapperData> worker)
    {
        if (Current.Exists()) return;
        if (Resources.Load<Node>(Other?.Invoke() ?? "UnPack/LeveLEnterInfoForUseItem")?.Instantiate().Get<LevelCard>() is { } card) card.showEnterView(level, worker);
        else worker(level);
    }

    protected override void Created()
    {
        Current = this;
        btnPlay.Clicked += OnClickEnter;
        btnClose.Clicked += CloseSelf;
        beside.Clicked += () =>
        {
            if (btnClose.IsReady) btnClose.Fire();
        };
        m_stateNoImage.Clicked += GoUpgrade;
        recommandPanel.Get<Button>()?.Clicked += GoUpgrade;
    }

    void GoUpgrade()
    {
        if (btnClose.Usable && LeveLEnterInfo_Pop.GoUpgrade(Row.fittedWeapon, OpenAnew)) CloseSelf();
    }

    void OpenAnew() => Open(new() { challengeData = Rules }, worker);

    public void showEnterView(StageWrapperData level, Action<StageWrapperData> worker)
    {
        (this.level, this.worker) = (level, worker);
        Row = TableData.Now.GetLevelByID(ID)!;
        Player.instance.SetShotgunRangeRatio(1);
        StageNum.Text = Words.Of("LEVEL {0}", ID);
        ShowGoals();
        Prepare();
        ShowPrize();
        ShowRest();
        if (tip != null && Row.tip != "" && !Prize.Node.Shown) (tip.Text, tip.Node.Parent!.Shown) = (told = Words.Of(Row.tip), true);
        ShowRecommandInfo();
    }

    // ---------------------------------------------------------------- what it asks for

    /// <summary>What gold and a crown take, and which of them he has; or what a payday is.</summary>
    void ShowGoals()
    {
        if (Rules.IsTimed)
        {
            (goal.Text, goal.Icon) = (Words.Of("PAYDAY!"), Resources.Load<Sprite>("clock"));
            (crown.Text, crown.Icon) = (Words.Of("Every hit pays"), Resources.Load<Sprite>("coin"));
            return;
        }
        var (kind, best) = (WeaponKind.Of(Row), Core.Player.getMedal(ID));
        (goal.Text, goal.Icon) = (Words.Of("Score {0} for gold", Rules.Condition[^1]), Resources.Load<Sprite>("award"));
        crown.Node.Parent!.Shown = ID >= Openings.Crowns && !UIManager.isNewCrownSettle && (kind.CrownTakesFriend || kind.CrownTakesDoubles);
        crown.Text = kind.CrownTakesDoubles ? Words.Of("Two with one shot x{0}", Row.crownPower) : Words.Of("Spare your friend");
        (medal.Node.Shown, crowned.Shown) = (best >= ShootPhase.Copper, best == ShootPhase.Crown);
        if (best is ShootPhase.Copper or ShootPhase.Silver) (medal.Sprite, medal.Paint) = (goal.Icon, best == ShootPhase.Copper ? Kit.Copper : Kit.Silver);
    }

    protected void ShowRecommandInfo()
    {
        int wanted = Row is { AttributeTypeData: [_, ..], AttributeValueData: [var value, ..] } ? value : 0;
        mDisplayEnterPop = ContrastTest.IsWeaponLevelUp && wanted > 0 && Prize.Lent == 0 && WeaponAttributeData.IsTooWeakFor(Row);
        bool canImprove = MayAskForUpgrade && (wanted > 0 || !Row.IsForShotgun) && Prize.Lent == 0 && Payment.CanImprove((Global.WeaponType)Row.fittedWeapon);
        m_stateNoImage.Node.Shown = canImprove;
        ShowOthers();
        int inHand = Prize.Lent > 0 ? Prize.Lent : Player.instance.GetWeaponInUse((Global.WeaponType)Row.fittedWeapon);
        var weapon = TableData.Now.GetWeaponByid(inHand);
        int points = weapon != null ? RewardRandomInfo.PointsAtStart(weapon, ID) : 0;
        weaponType.Sprite = weapon?.Picture ?? Resources.Load<Sprite>(Row.IsForShotgun ? "shotgun" : "rifle");
        ownVal.Text = $"{points}";
        recommandPanel.Shown = wanted > 0 && (points > 0 || ContrastTest.IsWeaponLevelUp && !canImprove);       // the button says the same
        if (later != null) (brings!.Shown, later.Shown) = (points > 0, points == 0);
        missing = Words.Of("{0} more points would help", wanted - points);
        Fit();
    }

    /// <summary>
    /// The panel is as high as its rows. PLAY lies where it lay on the last card, unless this one needs more room, and stays there while the prize
    /// unfolds.
    /// </summary>
    void Fit()
    {
        facts.Now();
        rows.Now();
        float height = rows.Node.Rect!.Height + Frame;
        ends = MathF.Max(ends, Highest + height + (Prize.Node.Shown ? Prize.Grows : 0));
        bg.Height = height;
        bg.At = bg.At with { Y = height - ends };
        btnPlay.Node.Rect!.At = btnPlay.Node.Rect.At with { Y = -ends - Below };
    }

    // ---------------------------------------------------------------- what helps

    /// <summary>Decides what can be won.</summary>
    protected abstract void Prepare();

    /// <summary>What stands below it.</summary>
    protected virtual void ShowRest() { }

    /// <summary>What the card has besides an upgrade, which is shown or not by now.</summary>
    protected virtual void ShowOthers() { }

    void ShowPrize()
    {
        int away = getAwardLevel - ID;
        (Prize.Node.Shown, goUnlock.Node.Shown) = (away <= 0, away is > 0 and <= Soon);
        if (Prize.Won != 0) return;                     // and not used yet
        if (away < 0)
        {
            btnAD.Earned += Win;
            btnAD.Answered += static () => GMSExt.LogInterstitialAd(InterstitialAdType.ROLLER);
            return;
        }
        btnAD.On = false;                               // nothing to be seen for it
        var (button, label) = (btnAD.Get<Button>()!, btnAD.Get<Label>()!);
        if (away == 0)
        {
            (label.Text, label.Icon) = (Prize.Free, null);
            Prize.go_Hand.Shown = IsGift = true;
            button.Clicked += Win;
            return;
        }
        goUnlock.Get<Label>()!.Text = Prize.Locked;
        goUnlock.Clicked += () =>
        {
            Core.Sound.Play("refuse");
            goUnlock.Node.Bump();
        };
    }

    void Win()
    {
        if (!Prize.IsRunning && Prize.Won == 0) Prize.PlayRandomAni();
    }

    /// <summary>
    /// While the prize is drawn or a spot is on its way, nobody leaves. PLAY ends the draw, and begins as soon as the player has seen what it is. For
    /// his first one it waits: he has yet to learn where a prize comes from.
    /// </summary>
    protected override void Update()
    {
        if (hasBegun) return;
        btnPlay.Usable = !btnAD.IsWaiting && !(IsGift && Prize.IsRunning);
        btnClose.Usable = m_stateNoImage.Usable = !btnAD.IsWaiting && !Prize.IsRunning;
        btnAD.Node.Shown &= !Prize.IsRunning && Prize.Won == 0;         // the prize's name comes there
        if (isHurried && Prize.IsRunning) Tween.Hurry(Prize.Node);
        if (Prize.IsRunning) Fit();                     // it may grow for that
        if (Prize.Won == known) return;
        known = Prize.Won;
        ShowRecommandInfo();
        if (isHurried) Tween.After(Glance, () =>
        {
            if (!isHurried) return;
            isHurried = false;
            OnClickEnter();
        }, Node);
    }

    /// <summary>He looks for something else before he plays, though he has pressed PLAY while the prize was drawn.</summary>
    protected void Stay() => isHurried = false;

    // ---------------------------------------------------------------- the way in

    protected virtual void LogStart() => GMSExt.LogClickRollerStartButton(ID);

    void OnClickEnter()
    {
        if (hasBegun || isHurried) return;
        if (IsGift && Prize.Won == 0)
        {
            Win();
            return;
        }
        isHurried = Prize.IsRunning;
        if (isHurried) return;
        LogStart();
        if (mDisplayEnterPop && Openings.IsWon(Openings.Warnings) && Payment.CanImprove((Global.WeaponType)Row.fittedWeapon) &&        // or he could only say no
            LeveLEnterInfo_Pop.Open(Row, ownVal.Text, missing, NoPopEnterLevel, OpenAnew)) Node.Destroy();
        else NoPopEnterLevel();
    }

    /// <summary>Starts the level. The warning calls it when the card is gone already.</summary>
    public void NoPopEnterLevel()
    {
        if (hasBegun || !StrengthGainPanel.MayEnter()) return;
        level.levelItemList = TakeAlong();
        LoadingView.HasRead(ID, told);
        ShootView.IsOpenWindEnter = false;
        hasBegun = true;
        if (this.Exists()) btnPlay.Usable = btnClose.Usable = m_stateNoImage.Usable = false;
        if (ID > getAwardLevel && Prize.Won != 0) worker(level);         // he has just seen a spot
        else AdManager.instance.TryPlayInterstitialAd(() => worker(level), InterstitialAdType.LEVEL_BEGIN);
        Messenger.Broadcast(MsgType.UI_OPEN, UIEnum.Battle);
    }

    /// <summary>The items that come along.</summary>
    protected virtual List<int> TakeAlong() => [];

    public void CloseSelf() => Get<Entrance>()!.Close();
}
