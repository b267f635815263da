using Engine;
using vettle;

/// <summary>
/// What helps in a battle besides items: what the machine before the level has brought, more coins, and once a level a bonus for a little show.
/// </summary>
public sealed class RewardInfoContrl : Component
{
    const float flag = .5f;                     // seconds between two looks whether there is one

    public int rewardLevel = Openings.BonusShows;   // the first one with a bonus
    public ShootView view = null!;
    public SpotButton btnAD = null!;

    EnterLevelSelectItemCellCtrl? goldCell;
    int totalGoldRate = 1;
    float mUseItemAttackRange = 1;
    bool isLoadedReward = true, mReceiveADAttackRange;
    float t;
    BonusPanel? bonus;
    Action? decide;                             // what the last shot has brought about, as soon as he has his bonus
    int left;

    PlayerInfo CurPlayer => view.mMediator.CurPlayer;

    /// <summary>A bonus is on its way, and the battle is about to stand still.</summary>
    public bool IsBusy => btnAD.IsWaiting || bonus.Exists();

    // ---------------------------------------------------------------- a bonus

    public Enum_RewardItemType Type => Bonus.For(TableData.Now.GetLevelByID(CurPlayer.choosenFieldID)!, CurPlayer.IsTimed, hasWaves: view.mMediator.MaxRound > 0);

    protected override void Created()
    {
        btnAD.Earned += OnEarned;
        btnAD.Answered += static () => GMSExt.LogInterstitialAd(InterstitialAdType.IN_BATTLE);
        Messenger.MarkAsPermanent(MsgType.AIM_CANCEL_HIDE_BUFF_ICON.Name);
        Messenger.AddListener(MsgType.AIM_CANCEL_HIDE_BUFF_ICON, AimCancelHideBuff);
    }

    protected override void Destroyed() => Messenger.RemoveListener(MsgType.AIM_CANCEL_HIDE_BUFF_ICON, AimCancelHideBuff);

    /// <summary>Badges and the bonus make room for who aims; only the hourglass still says how long time stays slow.</summary>
    void AimCancelHideBuff(bool show)
    {
        btnAD.Get<Group>()!.Alpha = show ? 1 : 0;
        foreach (var item in view.useItemListTran.Children) item.Get<Group>()!.Alpha = show || item.Get<EnterLevelSelectItemCellCtrl>()!.IsCounting ? 1 : 0;
    }

    /// <summary>Who has asked for a bonus while a shot was in the air gets it before that shot decides anything.</summary>
    public void Decide(Action then)
    {
        if (IsBusy) decide = then;
        else then();
    }

    /// <summary>Offers it once, as soon as there is a little show, and reminds him of it before his last shot.</summary>
    protected override void Update()
    {
        if (decide is { } then && !IsBusy)
        {
            decide = null;
            then();
        }
        if (Shooter.Trigger.Has(QV.Util.Hold.Over)) isLoadedReward = btnAD.Node.Shown = false;
        if (left != CurPlayer.ShotsLeft && (left = CurPlayer.ShotsLeft) == 1 && btnAD.Node.Shown) btnAD.Node.Bump();
        if (!isLoadedReward || (t += Time.Delta) < flag) return;
        t = 0;
        if (CurPlayer.choosenFieldID < rewardLevel || CurPlayer.way.HasOwnBullets || !AdManager.instance.HasLoadedRewardedAd) return;
        if (Shooter.Trigger.Has(QV.Util.Hold.Loading) || CurPlayer.IsTimed && !view.timerEnable || Type == Enum_RewardItemType.None) return;
        isLoadedReward = false;
        btnAD.promise = BonusPanel.Say(Type);
        var face = btnAD.Get<Label>()!;
        face.Text = BonusPanel.Amount(Type);
        btnAD.gain = face.Icon = Resources.Load<Sprite>(Type switch
        {
            Enum_RewardItemType.Time => "alarm",
            Enum_RewardItemType.Bullet => "shells",
            _ => "spread",
        });
        btnAD.Node.Shown = true;
    }

    void OnEarned()
    {
        btnAD.Node.Shown = false;
        bonus = Resources.Load<Node>("UnPack/Bonus")?.Instantiate().Get<BonusPanel>();
        bonus?.Open(view, Type, OnReceive);
    }

    void OnReceive()
    {
        if (Type == Enum_RewardItemType.Time) view.OnRewardTime(Bonus.Seconds);
        else if (Type == Enum_RewardItemType.Bullet) view.OnRewardBulltes(Bonus.Shots);
        else
        {
            mReceiveADAttackRange = true;
            Widen();
        }
    }

    // ---------------------------------------------------------------- the machine's prize

    /// <summary>A drawn weapon lies in the player's hands from now on. Coins count by themselves.</summary>
    public void OnObtainsTheReward()
    {
        int drawn = RewardRandomInfo.GetRewardItemID(view.mMediator.CurPlayer.choosenFieldID);
        if (RewardRandomInfo.IsCoins(drawn)) OnRewardBuff(drawn == RewardRandomInfo.Twice ? 2 : 3);
        else if (drawn > 0) view.TakeDrawnWeapon(drawn);
    }

    /// <summary>Drawn coins are told where the player looks first, and then by a badge like that of the item which does the same.</summary>
    void OnRewardBuff(int rate)
    {
        AlertTips.ShowTips(Words.Of("Coins x{0}", rate), sound: "UI_TURN_OUT");
        if (TableData.Now.LevelItem.Find(static i => i.itemType == (int)Constants.LevelItemType.DoubleGold) is not { } coins) return;
        if (Resources.Load<Node>("UnPack/ItemCell")?.Instantiate(view.useItemListTran).Get<EnterLevelSelectItemCellCtrl>() is not { } cell) return;
        cell.InitDataInBattle(coins, _ => LevelItemGoldDouble(rate, cell));
    }

    /// <summary>Coins count more. A second factor joins the badge of the first one, which then shows both.</summary>
    public void LevelItemGoldDouble(int rate, EnterLevelSelectItemCellCtrl cell)
    {
        totalGoldRate *= rate;
        if (goldCell == null) (goldCell = cell).ShowPower(rate);
        else cell.Node.FlyTo(goldCell.Node, () => goldCell.ShowPower(totalGoldRate));
    }

    /// <summary>An item makes the pattern of a shotgun wider.</summary>
    public void UseItemAddAttackRange(float range)
    {
        mUseItemAttackRange = range;
        Widen();
    }

    void Widen() => Player.instance.SetShotgunRangeRatio(mUseItemAttackRange * (mReceiveADAttackRange ? Bonus.Wider : 1));
}
