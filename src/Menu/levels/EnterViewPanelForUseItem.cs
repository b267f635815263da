using System.Numerics;
using Engine;
using QVCore;
using vettle;

/// <summary>The card of a level: what it asks for, a machine that lends something better, things to take along, and the way in.</summary>
public sealed class EnterViewPanelForUseItem : Component
{
    const float GapOfTwo = 50;                  // between two items; more of them lie closer
    const string Path = "UnPack/LeveLEnterInfoForUseItem";
    const int useItemGuideLevel = 17, Gift = 2;         // the level that explains items, and how many of the first one it brings
    const int getAwardLevel = 13, PopOpenLevel = 20;    // the machine opens, once for nothing; who is too weak is warned
    const float MachineRises = 30, Shorter = 130, Apart = 16;
    const string Met = "<color=#16F317>+{0}</color>", Unmet = "<color=#ff0309>+{0}</color>";

    public Rect bg = null!;
    public Label StageNum = null!, recommandVal = null!, ownVal = null!, anyWeapon = null!, unlockTip = null!, why = null!;
    public Image weaponType = null!;
    public Node recommandPanel = null!, m_stateImage = null!;
    public Button btnPlay = null!, btnClose = null!, m_stateNoImage = null!;
    public SpotButton btnAD = null!;
    public RandomDrawManager randomManager = null!;
    public Rect items = null!;
    public Node itemUseList = null!, mGuideHand = null!;

    readonly List<EnterLevelSelectItemCellCtrl> mItemCtrlList = [];
    StageWrapperData level = null!;
    LevelDefine row = null!;
    Action<StageWrapperData> worker = null!;
    bool mDisplayEnterPop, hasBegun;

    static EnterViewPanelForUseItem? open;

    int ID => level.challengeData!.ID;

    /// <summary>How much room the power leaves when none is asked for.</summary>
    float Risen => recommandPanel.Shown ? 0 : MachineRises;

    static Vector3 Up(float way) => new(0, way, 0);

    /// <summary>Opens the card. There is only one; without its template the level starts at once.</summary>
    public static void Open(StageWrapperData level, Action<StageWrapperData> worker)
    {
        if (open.Exists()) return;
        if (Resources.Load<Node>(Path)?.Instantiate().Get<EnterViewPanelForUseItem>() is { } card) card.showEnterView(level, worker);
        else worker(level);
    }

    protected override void Created()
    {
        open = this;
        btnPlay.Clicked += OnClickEnter;
        btnClose.Clicked += Leave;
        m_stateNoImage.Clicked += static () => AlertTips.ShowTips(Global.GetLanguage(60011));
    }

    public void showEnterView(StageWrapperData level, Action<StageWrapperData> worker)
    {
        (this.level, this.worker) = (level, worker);
        row = DataManager.Instance.csvData!.GetLevelByID(ID)!;
        RewardRandomInfo.Reset(ID);                     // what was drawn before and not used is offered anew
        Player.instance.SetShotgunRangeRatio(1);
        StageNum.Text = Words.Of("LEVEL {0}", ID);
        ShowRecommandInfo(isStronger: false);
        ShowMachine();
        ShowUseItem();
    }

    // ---------------------------------------------------------------- what it asks for

    void ShowRecommandInfo(bool isStronger)
    {
        bool isShotgun = row.fittedWeapon == (int)Global.WeaponType.Shotgun;
        int wanted = row is { AttributeTypeData: [_, ..], AttributeValueData: [var value, ..] } ? value : 0;
        var picture = Resources.Load<Sprite>(isShotgun ? "shotgun" : "rifle");
        (weaponType.Sprite, anyWeapon.Icon) = (picture, picture);
        (recommandPanel.Shown, anyWeapon.Node.Shown) = (wanted > 0, wanted <= 0);
        if (wanted <= 0)
        {
            anyWeapon.Text = Words.Of(isShotgun ? "Any shotgun will do" : "Any rifle will do");
            return;
        }
        mDisplayEnterPop = !isStronger && WeaponAttributeData.IsTooWeakFor(row);
        recommandVal.Text = string.Format(mDisplayEnterPop ? Unmet : Met, wanted);
        int inHand = isStronger ? randomManager.Won : Player.instance.GetWeaponInUse((Global.WeaponType)row.fittedWeapon);
        ownVal.Text = $"+{(DataManager.Instance.csvData!.GetWeaponByid(inHand) is { } weapon ? RewardRandomInfo.PointsAtStart(weapon, ID) : 0)}";
        recommandVal.Style = mDisplayEnterPop ? LetterStyle.Ink : LetterStyle.Toy;
        (m_stateNoImage.Node.Shown, m_stateImage.Shown) = (mDisplayEnterPop, !mDisplayEnterPop);
    }

    // ---------------------------------------------------------------- the machine

    void ShowMachine()
    {
        randomManager.SetExhibitionInfo(ID);
        randomManager.Node.LocalPosition += Up(Risen);
        if (ID > getAwardLevel)
        {
            btnAD.Earned += Spin;
            btnAD.Answered += static () => GMSExt.LogInterstitialAd(InterstitialAdType.ROLLER);
            return;
        }
        btnAD.On = false;                               // nothing to be seen for it
        var (button, label) = (btnAD.Get<Button>()!, btnAD.Get<Label>()!);
        if (ID == getAwardLevel)
        {
            (label.Text, label.Icon) = (Words.Of("FREE SPIN"), null);
            randomManager.go_Hand.Shown = true;
            btnPlay.Node.Shown = false;
            button.Clicked += Spin;
            return;
        }
        (randomManager.goUnlock.Shown, randomManager.heading.Node.Shown, randomManager.litA.Alpha) = (true, false, 0);
        (label.Text, label.Icon, label.Size) = (Words.Of("Opens at level {0}", getAwardLevel), null, 27);
        btnAD.Get<Skin>()!.Paint = randomManager.Get<Skin>()!.Paint = Kit.Locked;
        button.Clicked += () =>
        {
            Core.Sound.Play("refuse");
            randomManager.goUnlock.Find("padlock")!.Bump();
        };
    }

    void Spin()
    {
        if (!randomManager.IsRunning && randomManager.Won == 0) randomManager.PlayRandomAni();
    }

    /// <summary>While the machine runs or a spot is on its way, nobody leaves.</summary>
    protected override void Update()
    {
        if (hasBegun) return;
        bool isBusy = randomManager.IsRunning || btnAD.IsWaiting;
        btnPlay.Usable = btnClose.Usable = !isBusy;
        btnAD.Get<Button>()!.Usable = !randomManager.IsRunning;
        if (randomManager.Won == 0 || !btnAD.Node.Shown) return;
        btnAD.Node.Shown = false;                       // the prize's name stands there now
        if (!btnPlay.Node.Shown) btnPlay.Node.Pop();
        if (!RewardRandomInfo.IsCoins(randomManager.Won)) ShowRecommandInfo(isStronger: true);
    }

    // ---------------------------------------------------------------- things to take along

    void ShowUseItem()
    {
        var offered = ContrastTest.IsUseLevelItem ? row.requireItems : [];
        bool isGuide = ID == useItemGuideLevel && Core.Player.maxlevel < useItemGuideLevel;
        (items.Node.Shown, unlockTip.Node.Shown, mGuideHand.Shown) = (offered.Count > 0, offered.Count == 0, isGuide);
        foreach (var box in (ReadOnlySpan<Rect>)[items, unlockTip.Node.Rect!])
        {
            box.Height += Risen;
            box.Node.LocalPosition += Up(Risen / 2);
        }
        if (offered.Count == 0)
        {
            bg.Height -= Shorter;
            btnPlay.Node.LocalPosition += Up(Shorter);
            if (ID < getAwardLevel) ShowGoal();
            return;
        }
        if (isGuide && Player.instance.GetLevelItemCountByID(offered[0]) == 0) Player.instance.AddLevelItem(offered[0], Gift);
        if (Resources.Load<Node>("UnPack/ItemCell") is not { } template) return;
        foreach (int id in offered)
        {
            if (DataManager.Instance.csvData!.GetLevelItemByID(id) is not { } item) continue;
            var cell = template.Instantiate(itemUseList).Get<EnterLevelSelectItemCellCtrl>()!;
            cell.InitData(item);
            cell.Pointed = Explain;
            cell.Wanted = wanted => AdBuyItemPanel.Open(wanted, ID);
            cell.Chosen = () =>
            {
                mGuideHand.Shown = false;
                Explain(item);
            };
            mItemCtrlList.Add(cell);
        }
        if (mItemCtrlList.Count == 2) itemUseList.Get<Arrange>()!.Gap = new(GapOfTwo, 0);
    }

    /// <summary>While the machine is closed, it stands below what counts.</summary>
    void ShowGoal()
    {
        var rules = DataManager.Instance.csvData!.GetChallengeDataByID(ID)!;
        (unlockTip.Text, unlockTip.Icon) = rules.IsTimed ? (Words.Of("Every hit pays"), Resources.Load<Sprite>("clock"))
            : (Words.Of("Score {0} for gold", rules.Condition[^1]), Resources.Load<Sprite>("award"));
        var (goal, machine) = (unlockTip.Node.Rect!, randomManager.Node.Rect!);
        goal.Node.LocalPosition += Up(machine.Height + Apart);
        machine.Node.LocalPosition -= Up(goal.Height + Apart);
    }

    /// <summary>The item under the pointer, or else the one chosen last.</summary>
    void Explain(LevelItemDefine? item)
    {
        if (item != null) why.Text = Global.GetLanguage(item.itemDesc);
    }

    // ---------------------------------------------------------------- the way in

    void OnClickEnter()
    {
        GMSExt.LogClickRollerStartButton(ID);
        level.levelItemList = [.. mItemCtrlList.Select(static c => c.selectItemID).Where(static id => id > 0)];
        if (!mDisplayEnterPop || Core.Player.maxlevel < PopOpenLevel) OnEnterLevel();
        else if (LeveLEnterInfo_Pop.Open(row.fittedWeapon, recommandVal.Text, OnEnterLevel, () => Open(new() { challengeData = level.challengeData }, worker))) Node.Destroy();
        else OnEnterLevel();
    }

    /// <summary>Starts the level. The warning calls it when the card is gone already.</summary>
    void OnEnterLevel()
    {
        if (!StrengthGainPanel.MayEnter()) return;
        if (mItemCtrlList.Count > 0)
        {
            if (mItemCtrlList.TrueForAll(static c => Player.instance.GetLevelItemCountByID(c.Item.ID) == 0)) GMSExt.OnNoItemEnterLevel(ID);
            if (level.levelItemList is not [_, ..]) GMSExt.OnUnuseItemEnterLevel(ID);
        }
        ShootView.IsOpenWindEnter = false;
        hasBegun = true;
        if (this.Exists()) btnPlay.Usable = btnClose.Usable = false;
        if (ID > getAwardLevel && randomManager.Won != 0) worker(level);         // he has just seen a spot
        else AdManager.instance.TryPlayInterstitialAd(() => worker(level), InterstitialAdType.LEVEL_BEGIN);
        Messenger.Broadcast(MsgType.UI_OPEN, UIEnum.Battle);
    }

    void Leave() => Get<Entrance>()!.Close();
}
