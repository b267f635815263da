using Engine;
using QV.Data;
using QVCore;
using vettle;

/// <summary>The card of a level: what gold takes, a tip, how strong a weapon should be, something that helps for a little show, and the way in.</summary>
public abstract class LevelCard : Component
{
    const string Met = "<color=#16F317>+{0}</color>", Unmet = "<color=#ff0309>+{0}</color>";
    const float Frame = 77;                     // what the panel has above and below its rows
    const float Highest = 62, Below = 77;       // where the panel may begin; from its end to the middle of PLAY

    public Rect bg = null!;
    public Arrange rows = null!, facts = null!;
    public Label StageNum = null!, goal = null!, recommandVal = null!;
    public Label crown = null!;                 // what turns gold into one
    public Image medal = null!;                 // the best that he has here: a tick for gold
    public Node crowned = null!;
    public Label? tip;                          // as long as nothing below needs the room
    public Image weaponType = null!;
    public Node recommandPanel = null!, m_stateImage = null!;       // the tick says that his weapon is good enough
    public Button btnPlay = null!, btnClose = null!, goUnlock = null!;
    public Button beside = null!;               // closes it, too
    public Button m_stateNoImage = null!;       // tells who lacks power what to do
    public SpotButton btnAD = null!;

    StageWrapperData level = null!;
    Action<StageWrapperData> worker = null!;
    bool mDisplayEnterPop, hasBegun;
    float ends = 846;                           // where the panel ends
    int known;                                  // the prize that it has counted in
    string? told;                               // what the card advises

    static LevelCard? open;

    protected int ID => level.challengeData!.ID;
    protected LevelDefine Row { get; private set; } = null!;
    protected ChallengeDataDefine Rules => level.challengeData!;

    /// <summary>What helps, and the level that brings it for nothing; before that one it is closed.</summary>
    protected abstract LevelPrize Prize { get; }
    protected abstract int getAwardLevel { get; }

    /// <summary>Somebody may know a card that takes the place of the usual one: its path, or nothing.</summary>
    public static Func<string?>? Other { get; set; }

    /// <summary>Opens the card. There is only one; without its template the level starts at once.</summary>
    public static void Open(StageWrapperData level, Action<StageWrapperData> worker)
    {
        if (open.Exists()) return;
        if (Resources.Load<Node>(Other?.Invoke() ?? "UnPack/LeveLEnterInfoForUseItem")?.Instantiate().Get<LevelCard>() is { } card) card.showEnterView(level, worker);
        else worker(level);
    }

    protected override void Created()
    {
        open = this;
        btnPlay.Clicked += OnClickEnter;
        btnClose.Clicked += CloseSelf;
        beside.Clicked += () =>
        {
            if (btnClose.IsReady) btnClose.Fire();
        };
        m_stateNoImage.Clicked += static () => AlertTips.ShowTips(Global.GetLanguage(60011));
    }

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

    /// <summary>A weapon that is lent is always good enough.</summary>
    void ShowRecommandInfo()
    {
        weaponType.Sprite = Resources.Load<Sprite>(Row.IsForShotgun ? "shotgun" : "rifle");
        int wanted = ContrastTest.IsWeaponLevelUp && Row is { AttributeTypeData: [_, ..], AttributeValueData: [var value, ..] } ? value : 0;
        recommandPanel.Shown = wanted > 0;
        mDisplayEnterPop = wanted > 0 && Prize.Lent == 0 && WeaponAttributeData.IsTooWeakFor(Row);
        (recommandVal.Text, recommandVal.Style) = mDisplayEnterPop ? (string.Format(Unmet, wanted), LetterStyle.Ink) : (string.Format(Met, wanted), LetterStyle.Toy);
        (m_stateNoImage.Node.Shown, m_stateImage.Shown) = (mDisplayEnterPop, !mDisplayEnterPop);
        Fit();
    }

    /// <summary>The panel is as high as its rows. PLAY lies where it lay on the last card, unless this one needs more room.</summary>
    void Fit()
    {
        facts.Now();
        rows.Now();
        float height = rows.Node.Rect!.Height + Frame;
        ends = MathF.Max(ends, Highest + height);
        bg.Height = height;
        bg.At = bg.At with { Y = height - ends };
        btnPlay.Node.Rect!.At = btnPlay.Node.Rect.At with { Y = -ends - Below };
    }

    // ---------------------------------------------------------------- what helps

    /// <summary>Decides what can be won.</summary>
    protected abstract void Prepare();

    /// <summary>What stands below it.</summary>
    protected virtual void ShowRest() { }

    void ShowPrize()
    {
        int away = getAwardLevel - ID;
        (Prize.Node.Shown, goUnlock.Node.Shown) = (away <= 0, away >= 0);
        if (Prize.Won != 0) return;                     // and not used yet
        if (away < 0)
        {
            btnAD.Earned += Win;
            btnAD.Answered += static () => GMSExt.LogInterstitialAd(InterstitialAdType.ROLLER);
            return;
        }
        btnAD.On = false;                               // nothing to be seen for it
        goUnlock.Get<Label>()!.Text = Prize.Locked;
        if (away == 0)
        {
            var (button, label) = (btnAD.Get<Button>()!, btnAD.Get<Label>()!);
            (label.Text, label.Icon) = (Prize.Free, null);
            goUnlock.Get<Label>()!.Icon = Resources.Load<Sprite>("check");
            (Prize.go_Hand.Shown, btnPlay.Node.Shown) = (true, false);
            button.Clicked += Win;
            return;
        }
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

    /// <summary>While the prize is drawn or a spot is on its way, nobody leaves. PLAY comes back with a gift.</summary>
    protected override void Update()
    {
        if (hasBegun) return;
        btnPlay.Usable = btnClose.Usable = !btnAD.IsWaiting && !Prize.IsRunning;
        btnAD.Node.Shown &= !Prize.IsRunning && Prize.Won == 0;         // the prize's name comes there
        if (Prize.Won == known) return;
        known = Prize.Won;
        if (!btnPlay.Node.Shown) btnPlay.Node.Pop();
        ShowRecommandInfo();
    }

    // ---------------------------------------------------------------- the way in

    protected virtual void LogStart() => GMSExt.LogClickRollerStartButton(ID);

    void OnClickEnter()
    {
        if (hasBegun) return;
        LogStart();
        if (mDisplayEnterPop && Openings.IsWon(Openings.Warnings) &&
            LeveLEnterInfo_Pop.Open(Row, NoPopEnterLevel, () => Open(new() { challengeData = Rules }, worker))) Node.Destroy();
        else NoPopEnterLevel();
    }

    /// <summary>Starts the level. The warning calls it when the card is gone already.</summary>
    public void NoPopEnterLevel()
    {
        if (hasBegun) return;
        if (!StrengthGainPanel.MayEnter())
        {
            if (this.Exists()) Node.Destroy();          // the offer of new hearts takes its place
            return;
        }
        level.levelItemList = TakeAlong();
        LoadingView.HasRead(ID, told);
        ShootView.IsOpenWindEnter = false;
        hasBegun = true;
        if (this.Exists()) btnPlay.Usable = btnClose.Usable = false;
        if (Prize.Won != 0) worker(level);      // nothing interrupts who has just spun
        else AdManager.instance.TryPlayInterstitialAd(() => worker(level), InterstitialAdType.LEVEL_BEGIN);
        Messenger.Broadcast(MsgType.UI_OPEN, UIEnum.Battle);
    }

    /// <summary>The items that come along.</summary>
    protected virtual List<int> TakeAlong() => [];

    public void CloseSelf() => Get<Entrance>()!.Close();
}
