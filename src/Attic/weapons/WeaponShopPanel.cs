using Engine;
using QVCore;
using vettle;

/// <summary>The shop: weapons by type. They cost coins, diamonds or little shows. It opens with the type that his last level was for.</summary>
public sealed class WeaponShopPanel : WeaponWall
{
    const float Unlocks = 1 / 1.2f;             // of the clip, until the price comes
    const int Far = 400;                        // a weapon from such a level on has no date

    public Button btn_Back = null!;
    public SpotButton film = null!;             // for a weapon that costs shows
    public Label adCountDown = null!;           // stands in its place for a moment after each
    public Node unlocking = null!;              // a lock that springs

    bool isCooling;

    protected override string Reason => "weapon shop";

    protected override void Started()
    {
        btn_Back.Clicked += OnClickBack;
        film.Earned += OnShowSeen;
        isCooling = UIManager.IsAdCountDown;
        initType = TableData.Now.GetLevelByID(Math.Max(Core.Player.maxlevel, 1))?.fittedWeapon ?? initType;
        base.Started();
    }

    /// <summary>Who has seen enough shows has the weapon as soon as he chooses it.</summary>
    protected override void OnSelectWeapon(WeaponCell chosen)
    {
        base.OnSelectWeapon(chosen);
        ((WeaponItemUI)chosen).SetRewardWeapon();
        if (IsForShows(chosen) && Till.CanPay(chosen.weaponItem)) OnPurchase();
    }

    protected override void ShowChosen(WeaponCell chosen)
    {
        base.ShowChosen(chosen);
        if (UIManager.LevelOf(chosen.weaponItem) >= Far) lockTips.Text = Words.Of("Coming soon!");
        bool lacksShows = btn_Purchase.Node.Shown && IsForShows(chosen) && !Till.CanPay(chosen.weaponItem);
        (film.Node.Shown, adCountDown.Node.Shown) = (lacksShows && !UIManager.IsAdCountDown, lacksShows && UIManager.IsAdCountDown);
        if (((WeaponItemUI)chosen).Meet()) Unlock();
    }

    static bool IsForShows(WeaponCell cell) => cell.weaponItem.currentcyType == (int)Global.CurrencyType.RewardAdView;

    void Unlock()
    {
        (unlocking.Shown, btn_Purchase.Node.Shown) = (true, false);
        Core.Sound.Play("UI_TURN_OUT");
        Tween.After(Get<ClipPlayer>()!.Play("Unlock_New") * Unlocks, () =>
        {
            unlocking.Shown = false;
            Refresh();
        }, Node);
    }

    /// <summary>One count for all weapons that cost shows. The last one brings the weapon.</summary>
    void OnShowSeen()
    {
        Player.instance.SetRewardAdViews(Player.instance.rewardAdViews + 1);
        UIManager.IsAdCountDown = isCooling = true;
        Refresh();
        if (Till.CanPay(curItemUI!.weaponItem)) OnPurchase();
    }

    protected override void Update()
    {
        if (!isCooling) return;
        float left = UIManager.CoolingTime;
        isCooling = left > 0;
        adCountDown.Text = $"{(int)left:00}:{(int)(left % 1 * 100):00}";
        foreach (var cell in Shown) ((WeaponItemUI)cell).OnADCooling(left);
        if (!isCooling) Refresh();
    }

    void OnClickBack()
    {
        Node.Destroy();
        UIBookMarkPanel.ComeBack();
    }
}

/// <summary>Shows from which level on it can be had, and whether it is new in the shop.</summary>
public sealed class WeaponItemUI : WeaponCell
{
    const int Announced = 300;                  // the last level that is told

    public Node newSign = null!;
    public Image mask = null!;                  // opens like a clock until the next show

    protected override string Missing => UIManager.LevelOf(weaponItem) is <= Announced and var level ? Words.Of("Lv.{0}", level) : Words.Of("SOON");

    bool IsForShows => weaponItem.currentcyType == (int)Global.CurrencyType.RewardAdView;

    public override void InitState()
    {
        base.InitState();
        newSign.Shown = IsForShows ? Till.CanPay(weaponItem) : IsNew;
    }

    bool IsNew => Payment.IsForSale(weaponItem) && Settings.GetInt(weaponItem.name) != 1;

    /// <summary>True once for each weapon that can be bought.</summary>
    public bool Meet()
    {
        if (!IsNew) return false;
        Settings.Set(weaponItem.name, 1);
        newSign.Shown = false;
        return true;
    }

    /// <summary>With enough shows, and the prize of its level, it can be had.</summary>
    public void SetRewardWeapon()
    {
        if (!IsForShows || Player.instance.weapons.GetValueOrDefault(weaponItem.id) != vettle.data.WeaponState.Inactive) return;
        if (Player.instance.rewardAdViews >= weaponItem.price && Player.instance.GetLevelRewardGainCount(weaponItem.unlockLevel) > 0) Player.instance.SetWeaponInStock(weaponItem.id);
    }

    public void OnADCooling(float left)
    {
        mask.Node.Shown = left > 0 && IsForShows && Payment.IsForSale(weaponItem);
        mask.Amount = left / ShopPause.mFT;
    }
}
