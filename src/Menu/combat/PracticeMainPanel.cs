using System.Numerics;
using Engine;
using QVCore;
using vettle;
using vettle.data;

/// <summary>The lobby of the night shift: guns to turn and to buy, and the button that leads into the night.</summary>
public sealed class PracticeMainPanel : Component, IMenuScreen
{
    /// <summary>What the player is told of a night before it.</summary>
    [Entry]
    public sealed class Night
    {
        [Spoken] public string Name = "";
    }

    const float clearanceDistance = .22f, offset = .03f, Small = .5f, Turns = .1f;
    const float HandComes = .6f, GunComes = .6f;

    const string Lobby = "UnPack/Dungeon/PracticeMainPanelVertical";

    static readonly Vector3 besideWord = new(150, -14, 0);

    public Button btnPurchase = null!, btnEquip = null!, btnEnter = null!, btn_Back = null!, btn_DailyGold = null!, btn_Shop = null!, btn_left = null!, btn_right = null!;
    public Node btnLock = null!, goBtn = null!, goProperty = null!, topRight = null!, dailyParent = null!, fingerGuide = null!;
    public Node facts = null!;                  // of a gun that isn't in use, in short
    public Node task = null!;                   // what a night is about, in place of the sides of the first gun: there is nothing to compare yet
    public Label coins = null!, curLevel = null!, weaponName = null!, curWepaonPrice = null!, suits = null!, pays = null!, tonight = null!, comes = null!;
    public Label takes = null!;                 // on START: the gun that comes along when it isn't the one in front
    public List<WeaponAttributeItem> attributeItemArray = [], factArray = [];
    public List<Night> nights = [];
    public ScrollView3DUtil scrollView3D = null!;

    IReadOnlyList<WeaponDefine> weaponList = [];
    TouchHelp?[] weaponModelList = [];
    int preIndex = -1;
    int lent;                                   // 1 while the gun that he borrows stands before those for sale

    public UIBookMarkPanel? uiBookMarkPanel { get; set; }

    static Player Player => Player.instance;

    WeaponDefine? curWeapon => weaponList.ElementAtOrDefault(scrollView3D.CurIndex);

    /// <summary>The place of the gun in use; -1 for none.</summary>
    int InUse => weaponList.ToList().FindIndex(static gun => gun.id == Player.CombatGun);

    /// <summary>After a night the lobby stands before the menu. False when there is none.</summary>
    public static bool ComeBack() => Resources.Load<Node>(Lobby)?.Instantiate().Get<PracticeMainPanel>() != null;

    /// <summary>Who has won a level may work at night.</summary>
    public static bool IsOpen => ContrastTest.IsOpenCombat && Openings.IsWon(Openings.Nights) && UIBookMarkPanel.HasScreen(Lobby);

    /// <summary>Opens it in place of the menu.</summary>
    public static void Open() => UIBookMarkPanel.Current?.LeaveFor(Lobby);

    protected override void Started()
    {
        NightShift.Prepare();
        weaponList = Player.GetWeaponList();
        if (Player.CombatGun == Arsenal.PepperMill && TableData.Now.GetWeaponByid(Arsenal.PepperMill) is { } borrowed)
            (weaponList, lent) = ([borrowed, .. weaponList], 1);
        curLevel.Text = $"{Core.Player.maxLevelPractice + 1}";
        pays.Text = $"+{Words.Number(NightShift.Gold)}";
        tonight.Text = nights.ElementAtOrDefault(NightShift.Number)?.Name ?? "";
        btnEnter.Clicked += OnClickBtnEnter;
        btnEquip.Clicked += OnClickBtnEquip;
        btnPurchase.Clicked += OnClickBtnPurchase;
        btn_Back.Clicked += OnClickBack;
        btn_left.Clicked += scrollView3D.MoveLeft;
        btn_right.Clicked += scrollView3D.MoveRight;
        btn_DailyGold.Clicked += OpenDailyGold;
        btn_Shop.Clicked += OnClickShopBtn;
        btn_Shop.Node.Shown = CSAdManager.CanShowShop() && !CSAdManager.IsIapOver();
        if (!CSAdManager.CanPlayTodayGoldAD()) HideDailyGold();
        SetCoins();
        InitWeaponModel();
        Tween.After(HandComes, HandleGuide, Node);
        Core.Sound.PlayBGM(QV.Sound.SoundEnum.BGM_LOBBY);
    }

    public void SetCoins() => coins.Text = Global.CurrencyScaleConversion(Player.dollars);

    // ---------------------------------------------------------------- the guns

    void InitWeaponModel()
    {
        scrollView3D.SingleItemWidth = clearanceDistance;
        weaponModelList = [.. weaponList.Select(CreatWeapons)];
        scrollView3D.SetMaxIndex(weaponList.Count);
        scrollView3D.OnPageChange += OnPageChanged;
        scrollView3D.SetIndex(Math.Max(0, InUse));
    }

    TouchHelp? CreatWeapons(WeaponDefine gun, int place)
    {
        if (Resources.Load<Node>($"Weapon/DungeonWeapon/{gun.name}")?.Instantiate(scrollView3D.transContent) is not { } model)
        {
            Log.Error($"can not found weapon model{gun.id}");
            return null;
        }
        (model.LocalPosition, model.LocalScale) = (new(clearanceDistance * place, -offset, 0), new(Small));
        var touch = model.Add<TouchHelp>();
        touch.canRotate = false;
        return touch;
    }

    public void OnPageChanged(int index)
    {
        SetWeaponState(preIndex, Small, canRotate: false);
        SetWeaponState(preIndex = index, 1, canRotate: true);
        (btn_left.Usable, btn_right.Usable) = (index > 0, index < weaponList.Count - 1);
        if (fingerGuide.Parent == btn_right.Node) fingerGuide.Shown = false;        // he has followed it
        OnSwitchWepaon();
    }

    void SetWeaponState(int index, float ratio, bool canRotate)
    {
        if (weaponModelList.ElementAtOrDefault(index) is not { } gun) return;
        gun.canRotate = canRotate;
        gun.Node.LocalAngles = default;
        gun.Node.LocalPosition = gun.Node.LocalPosition with { Y = canRotate ? 0 : -offset };
        gun.Node.ScaleTo(ratio, Turns);
    }

    public void SetWeaonShowOrHide(bool isShow) => scrollView3D.transContent.Shown = isShow;

    /// <summary>What can be done with the gun in front: wait, buy it, take it, or nothing, because it is in use.</summary>
    void OnSwitchWepaon()
    {
        if (curWeapon is not { } gun) return;
        bool isInUse = gun.id == Player.CombatGun, isLocked = scrollView3D.CurIndex - lent >= Player.GetMaxOrderId, isForSale = NightShift.IsForSale(gun);
        weaponName.Text = Words.Of(gun.name);
        suits.Text = weaponModelList.ElementAtOrDefault(scrollView3D.CurIndex)?.Get<GunCharacter>()?.Suits ?? "";
        curWepaonPrice.Text = Global.CurrencyScaleConversion(gun.price);
        task.Shown = isInUse && NightShift.IsFirst && gun.id == Arsenal.PepperMill;
        goProperty.Shown = topRight.Shown = isInUse && !task.Shown;
        goBtn.Shown = facts.Shown = !isInUse;
        (btnLock.Shown, btnPurchase.Node.Shown, btnEquip.Node.Shown) = (isLocked, !isLocked && isForSale, !isLocked && !isForSale);
        comes.Text = isLocked ? WhenItComes(scrollView3D.CurIndex) : "";
        takes.Node.Shown = !isInUse && !btnEquip.Node.Shown && InUse >= 0;
        if (takes.Node.Shown) takes.Text = Words.Of(weaponList[InUse].name);
        foreach (var rows in (ReadOnlySpan<List<WeaponAttributeItem>>)[attributeItemArray, factArray])
            for (int i = 0; i < rows.Count; i++) rows[i].SetAttributeState(gun, (PropertyOrder)i);
    }

    /// <summary>A gun is for sale after the first win with the one before it.</summary>
    string WhenItComes(int place) => place - lent == Player.GetMaxOrderId && Player.GetWeaponState == WeaponState.Own
        ? Words.Of("After your next win") : Words.Of("Get {0} first", Words.Of(weaponList[place - 1].name));

    /// <summary>One side of the gun is better now: it sparkles.</summary>
    public void OnUpgradeComPlete()
    {
        Core.Sound.Play("SE_OPEN_BOX");
        if (weaponModelList.ElementAtOrDefault(preIndex) is { } gun) Resources.Load<Node>("UnPack/FX/fx_ui_weapon_light_lizi")?.Instantiate(gun.Node);
        OnSwitchWepaon();
    }

    public void OnClickBtnPurchase()
    {
        if (curWeapon is not { } gun) return;
        if (!NightShift.Buy(gun))
        {
            PurchaseTip.OnCoinInsufficient();
            return;
        }
        SetCoins();
        OnSwitchWepaon();
        EndGuide();
        SetWeaonShowOrHide(false);
        if (Resources.Load<Node>("UnPack/Dungeon/OnPurchaseSuccess")?.Instantiate().Get<OnShopBuy>() is { } popup) popup.OnInit(this, gun);
        else SetWeaonShowOrHide(true);
    }

    public void OnClickBtnEquip()
    {
        if (curWeapon is not { } gun) return;
        Core.Sound.Play(gun.Taken);
        Player.SetWeaponInUse(gun.id);
        OnSwitchWepaon();
        ChangeGuide();
    }

    // ---------------------------------------------------------------- ways out

    /// <summary>What he looks at comes along if it is his. Else his own gun comes back first, so that he sees what he will hold.</summary>
    void OnClickBtnEnter()
    {
        EndGuide();
        Core.Sound.Play("UI_BUTTON");
        if (btnEquip.Node.IsShown) Player.SetWeaponInUse(curWeapon!.id);
        bool isBeside = curWeapon?.id != Player.CombatGun && InUse >= 0;
        if (isBeside) scrollView3D.SetIndex(InUse);
        btnEnter.Usable = false;
        Tween.After(isBeside ? GunComes : 0, () => btnEnter.Usable = !LevelEntry.EnterCombat(NightShift.Stage), Node);
    }

    void OnClickBack()
    {
        Core.Sound.Play("UI_BUTTON");
        Node.Destroy();
        UIBookMarkPanel.ComeBack();
    }

    /// <summary>The fair's presents stand in place of the lobby, and lead back to it.</summary>
    void OnClickShopBtn()
    {
        Core.Sound.Play("UI_BUTTON");
        Node.Destroy();
        Resources.Load<Node>("UnPack/Dungeon/IapPanel")?.Instantiate();
    }

    void OpenDailyGold()
    {
        Core.Sound.Play("UI_BUTTON");
        if (Resources.Load<Node>("UnPack/Dungeon/DailyGoldPanel")?.Instantiate(dailyParent).Get<DailyGoldAdController>() is not { } panel) return;
        SetWeaonShowOrHide(false);
        panel.Show(this);
    }

    /// <summary>There is no more today, and START has the row for itself.</summary>
    public void HideDailyGold()
    {
        btn_DailyGold.Node.Shown = false;
        btnEnter.Node.LocalPosition = btnEnter.Node.LocalPosition with { X = 0 };
    }

    // ---------------------------------------------------------------- the hand

    /// <summary>Points to the button that leads on, or to the next gun when the player can pay it.</summary>
    void HandleGuide()
    {
        int next = InUse + 1;
        bool canBuy = next > (NightShift.IsFirst ? lent : 0) && next < weaponList.Count && btn_right.Usable && NightShift.IsForSale(weaponList[next]) && weaponList[next].price <= Player.dollars;
        fingerGuide.SetParent(canBuy ? btn_right.Node : btnEnter.Node, keepWorld: false);
        fingerGuide.LocalPosition = canBuy ? default : besideWord;
        fingerGuide.Shown = true;
    }

    void EndGuide()
    {
        Tween.CancelAll(Node);
        fingerGuide.Shown = false;
    }

    public void ChangeGuide()
    {
        EndGuide();
        HandleGuide();
    }
}

/// <summary>The way from the map to the lobby.</summary>
public sealed class NightDoor : Component
{
    protected override void Created()
    {
        Node.Shown = PracticeMainPanel.IsOpen;
        Get<Button>()!.Clicked += PracticeMainPanel.Open;
    }
}
