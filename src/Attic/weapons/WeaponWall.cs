using Engine;
using QVCore;
using vettle;

/// <summary>
/// All weapons of a type side by side, the chosen one on the stand, and one button for what can be done with it. Which cells there are
/// and where they hang is a matter of the layout.
/// </summary>
public abstract class WeaponWall : Component, IMenuScreen, IWeaponList
{
    const string Films = "UnPack/AdRewardPanel";

    public WeaponStand stand = null!;
    public ToggleSimulation btn_Riflt = null!, btn_Shotgun = null!;
    public Node content = null!, cell = null!;              // cell is copied for each weapon
    public Label text_Coins = null!, curWeaponName = null!, price = null!, lockTips = null!;
    public Image curWeaponGrade = null!;
    public Node facts = null!, equiped = null!, diamonds = null!;        // the last one is a purse
    public Button btn_Equip = null!, btn_Purchase = null!, btn_ByAd = null!, btn_Tip = null!;

    readonly Dictionary<Global.WeaponType, List<WeaponCell>> typeList = [];
    Global.WeaponType preType = Global.WeaponType.Bow;      // none

    public UIBookMarkPanel? uiBookMarkPanel { get; set; }
    public int initType { get; set; } = (int)Global.WeaponType.Riflt;

    protected WeaponCell? curItemUI { get; private set; }
    protected IEnumerable<WeaponCell> Shown => typeList.GetValueOrDefault(preType, []);
    static Player Player => Player.instance;

    /// <summary>What is told of a purchase.</summary>
    protected abstract string Reason { get; }

    protected override void Started()
    {
        cell.Shown = false;
        btn_Riflt.ClickEvent = () => SetWeaponType(Global.WeaponType.Riflt);
        btn_Shotgun.ClickEvent = () => SetWeaponType(Global.WeaponType.Shotgun);
        btn_Equip.Clicked += OnEquip;
        btn_Purchase.Clicked += OnPurchase;
        btn_ByAd.Clicked += OnAdRewardClick;
        btn_Tip.Clicked += Explain;
        SetWeaponType(initType == (int)Global.WeaponType.Shotgun ? Global.WeaponType.Shotgun : Global.WeaponType.Riflt);
    }

    /// <summary>Hangs up the weapons of a type, and chooses the one in use. Cells are made once.</summary>
    public void SetWeaponType(Global.WeaponType type)
    {
        if (type == preType) return;
        if (preType != Global.WeaponType.Bow) Core.Sound.Play("UI_BUTTON");
        foreach (var old in Shown) old.Node.Shown = false;
        preType = type;
        btn_Riflt.SetIsSelect(type == Global.WeaponType.Riflt);
        btn_Shotgun.SetIsSelect(type == Global.WeaponType.Shotgun);
        if (!typeList.TryGetValue(type, out var cells)) typeList[type] = cells = [.. WeaponShowContrl.Of(type).Select(Make)];
        foreach (var one in cells) one.Node.Shown = true;
        int inUse = Player.GetWeaponInUse(type);
        if ((cells.Find(c => c.weaponItem.id == inUse) ?? cells.FirstOrDefault()) is { } first) Choose(first);
        Refresh();
    }

    WeaponCell Make(WeaponDefine weapon)
    {
        var made = cell.Instantiate(content).Get<WeaponCell>()!;
        made.InitializeData(weapon);
        made.Button.Clicked += () => OnSelectWeapon(made);
        return made;
    }

    protected virtual void OnSelectWeapon(WeaponCell chosen)
    {
        if (chosen == curItemUI) return;
        Core.Sound.Play("SE_CHANGEWEAPON");
        Choose(chosen);
    }

    void Choose(WeaponCell chosen)
    {
        var cells = Shown.ToList();
        int side = curItemUI == null || !cells.Contains(curItemUI) ? 0 : Math.Sign(cells.IndexOf(chosen) - cells.IndexOf(curItemUI));
        curItemUI?.Choose(false);
        curItemUI = chosen;
        chosen.Choose(true);
        stand.ShowWeaponMode(chosen.weaponItem, side);
        ShowChosen(chosen);
    }

    /// <summary>Everything that depends on the purse, on what is owned, and on what is in use.</summary>
    public virtual void Refresh()
    {
        text_Coins.Text = Global.CurrencyScaleConversion(Player.dollars);
        foreach (var one in typeList.Values.SelectMany(static c => c)) one.InitState();
        btn_Riflt.ShowPoint(CanBuyOne(Global.WeaponType.Riflt));
        btn_Shotgun.ShowPoint(CanBuyOne(Global.WeaponType.Shotgun));
        if (curItemUI != null) ShowChosen(curItemUI);
    }

    static bool CanBuyOne(Global.WeaponType type) => WeaponShowContrl.Of(type).Any(Till.CanPay);

    protected virtual void ShowChosen(WeaponCell chosen)
    {
        var weapon = chosen.weaponItem;
        curWeaponName.Text = Words.Of(weapon.name);
        curWeaponGrade.Sprite = weapon.GradePicture;
        facts.ShowFacts(weapon);
        foreach (var bar in facts.GetAll<PropertyBar>()) bar.Compare(weapon);
        bool isOwn = Player.IsWeaponOwn(weapon.id), isInUse = Player.IsWeaponInUse(weapon.id), isForSale = Payment.IsForSale(weapon);
        bool isForShows = !isOwn && !isForSale && UIManager.IsAdRewardWeapon(weapon.id);
        (btn_Equip.Node.Shown, equiped.Shown, btn_Purchase.Node.Shown) = (isOwn && !isInUse, isInUse, isForSale);
        (btn_ByAd.Node.Shown, lockTips.Node.Shown) = (isForShows, !isOwn && !isForSale && !isForShows);
        diamonds.Shown = isForSale && weapon.currentcyType == (int)Global.CurrencyType.Diamond;
        diamonds.Find("amount")!.Get<Label>()!.Text = $"{Player.diamonds}";
        (price.Text, price.Icon) = (chosen.Price, chosen.Icon);
        lockTips.Text = UIManager.LevelOf(weapon) is > 0 and var level ? Words.Of("Lv.{0} Unlock", level) : chosen.state.Text;
    }

    /// <summary>Says what the figures mean, for who asks, in place of the lights that compare them.</summary>
    void Explain()
    {
        foreach (var fact in facts.Children)
            if (fact.Find("what") is { } what) fact.Find("lights")!.Shown = !(what.Shown = !what.Shown);
    }

    void OnEquip()
    {
        Core.Sound.Play(curItemUI!.weaponItem.Taken);
        Player.SetWeaponInUse(curItemUI.weaponItem.id);
        Refresh();
    }

    protected void OnPurchase()
    {
        var weapon = curItemUI!.weaponItem;
        switch (Till.Buy(weapon, Reason))
        {
            case Till.Answer.Bought:
                Refresh();
                PurchaseSuccess.Open(weapon, Refresh);
                break;
            case Till.Answer.Short: PurchaseTip.OnCoinInsufficient((Global.CurrencyType)weapon.currentcyType); break;
        }
    }

    /// <summary>Some weapons come with little shows, on a stage of their own.</summary>
    void OnAdRewardClick()
    {
        int weapon = curItemUI!.weaponItem.id;
        if (uiBookMarkPanel != null) uiBookMarkPanel.LeaveFor(Films);
        else if (Resources.Load<Node>(Films)?.Instantiate() != null) Node.Destroy();
        World.FindAny<AdRewardPanel>()?.OnShow(weapon);
    }
}

/// <summary>In which order weapons hang on a wall.</summary>
public static class WeaponShowContrl
{
    public static readonly int[] rifleShowOrder = [1, 11, 14, 7, 31, 16, 17, 22, 32, 21, 33, 34, 30, 39], ShotGunShowOrder = [23, 27, 2, 28, 37, 25, 24, 36, 38, 29, 26];

    /// <summary>Those that the game has a row and a model for.</summary>
    public static IEnumerable<WeaponDefine> Of(Global.WeaponType type) => (type == Global.WeaponType.Shotgun ? ShotGunShowOrder : rifleShowOrder)
        .Select(static id => TableData.Now.GetWeaponByid(id)!).Where(static w => w is { isCommon: 1 });
}
