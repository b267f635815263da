using System.Numerics;
using Engine;
using QVCore;
using vettle;

/// <summary>The card of a level: what it asks for, something that helps for a little show, and the way in.</summary>
public abstract class LevelCard : Component
{
    const int PopOpenLevel = 20;                // from here on who is too weak is warned
    const float PrizeRises = 30, Shorter = 130, Apart = 16;
    const string Met = "<color=#16F317>+{0}</color>", Unmet = "<color=#ff0309>+{0}</color>";

    public Rect bg = null!;
    public Label StageNum = null!, recommandVal = null!, ownVal = null!, anyWeapon = null!, unlockTip = null!;
    public Image weaponType = null!;
    public Node recommandPanel = null!, m_stateImage = null!;
    public Button btnPlay = null!, btnClose = null!, m_stateNoImage = null!;
    public SpotButton btnAD = null!;

    StageWrapperData level = null!;
    Action<StageWrapperData> worker = null!;
    bool mDisplayEnterPop, hasBegun;

    static LevelCard? open;

    protected int ID => level.challengeData!.ID;
    protected LevelDefine Row { get; private set; } = null!;
    protected ChallengeDataDefine Rules => level.challengeData!;

    /// <summary>What helps, and the level that brings it for nothing; before that one it is closed.</summary>
    protected abstract LevelPrize Prize { get; }
    protected abstract int getAwardLevel { get; }

    /// <summary>How much room the power leaves when none is asked for.</summary>
    float Risen => recommandPanel.Shown ? 0 : PrizeRises;

    static Vector3 Up(float way) => new(0, way, 0);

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
        m_stateNoImage.Clicked += static () => AlertTips.ShowTips(Global.GetLanguage(60011));
    }

    public void showEnterView(StageWrapperData level, Action<StageWrapperData> worker)
    {
        (this.level, this.worker) = (level, worker);
        Row = DataManager.Instance.csvData!.GetLevelByID(ID)!;
        Player.instance.SetShotgunRangeRatio(1);
        StageNum.Text = Words.Of("LEVEL {0}", ID);
        Prepare();
        ShowRecommandInfo();
        ShowPrize();
        ShowRest();
    }

    // ---------------------------------------------------------------- what it asks for

    void ShowRecommandInfo()
    {
        bool isShotgun = Row.fittedWeapon == (int)Global.WeaponType.Shotgun;
        int wanted = Row is { AttributeTypeData: [_, ..], AttributeValueData: [var value, ..] } ? value : 0;
        var picture = Resources.Load<Sprite>(isShotgun ? "shotgun" : "rifle");
        (weaponType.Sprite, anyWeapon.Icon) = (picture, picture);
        (recommandPanel.Shown, anyWeapon.Node.Shown) = (wanted > 0, wanted <= 0);
        if (wanted <= 0)
        {
            anyWeapon.Text = Words.Of(isShotgun ? "Any shotgun will do" : "Any rifle will do");
            return;
        }
        mDisplayEnterPop = Prize.Lent == 0 && WeaponAttributeData.IsTooWeakFor(Row);
        recommandVal.Text = string.Format(mDisplayEnterPop ? Unmet : Met, wanted);
        int inHand = Prize.Lent > 0 ? Prize.Lent : Player.instance.GetWeaponInUse((Global.WeaponType)Row.fittedWeapon);
        ownVal.Text = $"+{(DataManager.Instance.csvData!.GetWeaponByid(inHand) is { } weapon ? RewardRandomInfo.PointsAtStart(weapon, ID) : 0)}";
        recommandVal.Style = mDisplayEnterPop ? LetterStyle.Ink : LetterStyle.Toy;
        (m_stateNoImage.Node.Shown, m_stateImage.Shown) = (mDisplayEnterPop, !mDisplayEnterPop);
    }

    // ---------------------------------------------------------------- what helps

    /// <summary>Decides what can be won.</summary>
    protected abstract void Prepare();

    void ShowPrize()
    {
        Prize.Node.LocalPosition += Up(Risen);
        if (Prize.Won != 0) return;                     // and not used yet
        if (ID > getAwardLevel)
        {
            btnAD.Earned += Win;
            btnAD.Answered += static () => GMSExt.LogInterstitialAd(InterstitialAdType.ROLLER);
            return;
        }
        btnAD.On = false;                               // nothing to be seen for it
        var (button, label) = (btnAD.Get<Button>()!, btnAD.Get<Label>()!);
        if (ID == getAwardLevel)
        {
            (label.Text, label.Icon) = (Prize.Free, null);
            Prize.go_Hand.Shown = true;
            btnPlay.Node.Shown = false;
            button.Clicked += Win;
            return;
        }
        Prize.Lock();
        (label.Text, label.Icon, label.Size) = (Words.Of("Opens at level {0}", getAwardLevel), null, 27);
        btnAD.Get<Skin>()!.Paint = Kit.Locked;
        button.Clicked += () =>
        {
            Core.Sound.Play("refuse");
            Prize.goUnlock.Find("padlock")!.Bump();
        };
    }

    void Win()
    {
        if (!Prize.IsRunning && Prize.Won == 0) Prize.PlayRandomAni();
    }

    /// <summary>While the prize is drawn or a spot is on its way, nobody leaves.</summary>
    protected override void Update()
    {
        if (hasBegun) return;
        bool isBusy = Prize.IsRunning || btnAD.IsWaiting;
        btnPlay.Usable = btnClose.Usable = !isBusy;
        btnAD.Get<Button>()!.Usable = !Prize.IsRunning;
        if (Prize.Won == 0 || !btnAD.Node.Shown) return;
        btnAD.Node.Shown = false;                       // the prize's name stands there now
        if (!btnPlay.Node.Shown) btnPlay.Node.Pop();
        ShowRecommandInfo();
    }

    // ---------------------------------------------------------------- below it

    /// <summary>A word about the prize. While there is none, it stands below what counts.</summary>
    protected virtual void ShowRest()
    {
        unlockTip.Node.Shown = true;
        Raise(unlockTip.Node.Rect!);
        bg.Height -= Shorter;
        btnPlay.Node.LocalPosition += Up(Shorter);
        if (ID >= RandomDrawManager.Opens) return;
        (unlockTip.Text, unlockTip.Icon) = Rules.IsTimed ? (Words.Of("Every hit pays"), Resources.Load<Sprite>("clock"))
            : (Words.Of("Score {0} for gold", Rules.Condition[^1]), Resources.Load<Sprite>("award"));
        var (goal, prize) = (unlockTip.Node.Rect!, Prize.Node.Rect!);
        goal.Node.LocalPosition += Up(prize.Height + Apart);
        prize.Node.LocalPosition -= Up(goal.Height + Apart);
    }

    /// <summary>Gives a box the room that is left above it.</summary>
    protected void Raise(Rect box)
    {
        box.Height += Risen;
        box.Node.LocalPosition += Up(Risen / 2);
    }

    // ---------------------------------------------------------------- the way in

    protected virtual void LogStart() => GMSExt.LogClickRollerStartButton(ID);

    void OnClickEnter()
    {
        LogStart();
        if (mDisplayEnterPop && Core.Player.maxlevel >= PopOpenLevel &&
            LeveLEnterInfo_Pop.Open(Row.fittedWeapon, recommandVal.Text, NoPopEnterLevel, () => Open(new() { challengeData = Rules }, worker))) Node.Destroy();
        else NoPopEnterLevel();
    }

    /// <summary>Starts the level. The warning calls it when the card is gone already.</summary>
    public void NoPopEnterLevel()
    {
        if (hasBegun || !StrengthGainPanel.MayEnter()) return;
        level.levelItemList = TakeAlong();
        ShootView.IsOpenWindEnter = false;
        hasBegun = true;
        if (this.Exists()) btnPlay.Usable = btnClose.Usable = false;
        if (ID > getAwardLevel && Prize.Won != 0) worker(level);         // he has just seen a spot
        else AdManager.instance.TryPlayInterstitialAd(() => worker(level), InterstitialAdType.LEVEL_BEGIN);
        Messenger.Broadcast(MsgType.UI_OPEN, UIEnum.Battle);
    }

    /// <summary>The items that come along.</summary>
    protected virtual List<int> TakeAlong() => [];

    public void CloseSelf() => Get<Entrance>()!.Close();
}
