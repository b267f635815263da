using Engine;
using QVCore;
using vettle;

/// <summary>The workshop: two lists of weapons, and one button that makes the one on the stand stronger.</summary>
public sealed class WeaponLarge_DataInjection : Component, IMenuScreen, IWeaponList
{
    public const int ShotgunOpenLevl = Openings.Shotguns;

    const int Rifles = 0, Shotguns = 1;
    const float Counts = .5f;

    public WeaponLarge m_weaponLarge = null!;
    public WeaponStand stand = null!;
    public ToggleSimulation m_btn_rifle = null!, m_btn_shotGun = null!;
    public Label m_goldText = null!;

    int shownGold;

    public UIBookMarkPanel? uiBookMarkPanel { get; set; }
    public int initType { get; set; }

    static Player Player => Player.instance;

    IReadOnlyList<WeaponDefine> List => m_weaponLarge.weaponDataArray[m_weaponLarge.weaponType];

    protected override void Started()
    {
        m_weaponLarge.weaponDataArray = [ListOf(Global.WeaponType.Riflt), ListOf(Global.WeaponType.Shotgun)];
        NoteStates();
        m_weaponLarge.WeaponChangeEvent = OnWeaponChange;
        m_weaponLarge.m_equipmentButton.Clicked += OnClickEquipment;
        m_weaponLarge.m_updateAttribute.Clicked += OnClickUpdate;
        m_weaponLarge.m_goto_Button.Clicked += OnClickGoto;
        m_weaponLarge.adIcon.Earned += OnShowSeen;
        m_btn_rifle.ClickEvent = () => OnClickList(Rifles);
        m_btn_shotGun.ClickEvent = () => OnClickList(Shotguns);
        if (HasNoShotguns) m_btn_shotGun.m_noselect.Get<Label>()!.Icon = Resources.Load<Sprite>("lock");
        ShowGold(Player.dollars);
        UpdateWeaponCanUnlockState();
        switch ((Global.WeaponType)initType)
        {
            case Global.WeaponType.Riflt or Global.WeaponType.Sniper or Global.WeaponType.Bow or Global.WeaponType.Crossbow: Open(Rifles); break;
            case Global.WeaponType.Shotgun or Global.WeaponType.Machinegun: Open(Shotguns); break;
        }
    }

    static List<WeaponDefine> ListOf(Global.WeaponType type) =>
        [.. TableData.Now.Weapon.Where(w => w is { isCommon: 1, grade: >= 0 } && w.weaponType == (int)type).OrderBy(static w => w.orderNum)];

    /// <summary>What the save says of the cards.</summary>
    void NoteStates() => Storage.Together(() =>
    {
        foreach (var list in m_weaponLarge.weaponDataArray)
            foreach (var weapon in list)
                if ((int)WeaponLarge.StateOf(weapon) is var state && Player.GetWeaponSaveInfo(weapon.id).State != state) Player.SetWeaponInfo(weapon.id, state);
    });

    void UpdateWeaponCanUnlockState()
    {
        m_btn_rifle.ShowPoint(Player.CanUnlocked(Global.WeaponType.Riflt));
        m_btn_shotGun.ShowPoint(Player.CanUnlocked(Global.WeaponType.Shotgun));
    }

    // ---------------------------------------------------------------- the lists

    static bool HasNoShotguns => !Openings.IsWon(Openings.Shotguns);

    void OnClickList(int list)
    {
        Core.Sound.Play("UI_BUTTON");
        Open(list);
    }

    /// <summary>Opens a list at the weapon in use. Who is asked for shotguns too early says so, and stays as he is.</summary>
    void Open(int list)
    {
        if (list == Shotguns && HasNoShotguns)
        {
            AlertTips.ShowTips(string.Format(Global.GetLanguage(60004), ShotgunOpenLevl));
            return;
        }
        m_btn_rifle.SetIsSelect(list == Rifles);
        m_btn_shotGun.SetIsSelect(list == Shotguns);
        m_weaponLarge.FastSwitching(list, InUse(m_weaponLarge.weaponDataArray[list]));
    }

    /// <summary>The place of the weapon in use in a list, or -1.</summary>
    static int InUse(IReadOnlyList<WeaponDefine> list)
    {
        for (int i = 0; i < list.Count; i++) if (Player.IsWeaponInUse(list[i].id)) return i;
        return -1;
    }

    void OnWeaponChange(WeaponDefine weapon, int side)
    {
        stand.ShowWeaponMode(weapon, side);
        stand.padlock.Shown = m_weaponLarge.lockTips.Node.Shown || m_weaponLarge.m_goto_Button.Node.Shown;
        stand.tag.Shown = Payment.IsForSale(weapon);
        GuideMode();
    }

    // ---------------------------------------------------------------- what the player does

    void OnClickEquipment()
    {
        var weapon = m_weaponLarge.CurrentData!;
        Core.Sound.Play(weapon.Taken);
        Storage.Together(() =>
        {
            Player.SetWeaponInUse(weapon.id);
            NoteStates();
        });
        m_weaponLarge.UpdateShow();
    }

    /// <summary>One step, or the weapon itself if it isn't paid. Who is short of money comes to a level that pays.</summary>
    void OnClickUpdate()
    {
        var weapon = m_weaponLarge.CurrentData!;
        bool isForSale = Payment.IsForSale(weapon);
        if (!isForSale && !Player.CanImprove(weapon.id)) return;        // the last step is still being shown
        Core.Sound.Play("UI_TIMERACE_ENTRYFEE");
        if (!Payment.CanBuy(weapon)) GotoLevel();
        else if (isForSale)
        {
            Payment.Buy(weapon);
            GMSExt.LogWeaponPurchase(weapon.id);
            CountGold();
            Uncover(!PurchaseSuccess.Open(weapon, OnPurchaseClose));
            m_weaponLarge.UpdateShow();
        }
        else if (Payment.Improve(weapon)) ShowStep(weapon);
    }

    void OnPurchaseClose()
    {
        Uncover(true);
        CountGold();
        NoteStates();
        m_weaponLarge.UpdateShow();
    }

    /// <summary>A popup shows the weapon itself, and the tabs would lie over it.</summary>
    void Uncover(bool isShown)
    {
        stand.m_mountRoot.Shown = isShown;
        if (uiBookMarkPanel != null) uiBookMarkPanel.Node.Shown = isShown;
    }

    void OnShowSeen()
    {
        if (m_weaponLarge.CurrentData is { } weapon && Payment.ImproveForShow(weapon)) ShowStep(weapon);
    }

    void ShowStep(WeaponDefine weapon)
    {
        CountGold();
        m_weaponLarge.DelayUpdateShow(() => stand.Celebrate(weapon));
        GuideMode();
    }

    /// <summary>The weapon that shows bring has a screen of its own.</summary>
    void OnClickGoto() => uiBookMarkPanel?.LeaveFor("UnPack/AdRewardPanel");

    /// <summary>To the card of the next level.</summary>
    void GotoLevel()
    {
        if (uiBookMarkPanel is not { } tabs || StageWrapperData.All().FindLast(static level => level.challengeData!.ID <= Core.Player.maxlevel + 1 && !level.IsSpent) is not { } next) return;
        tabs.CardBehind = () => LevelCard.Open(next, StageWrapperData.Enter);
        tabs.OnClickBtnTargetPractice();
    }

    // ---------------------------------------------------------------- money

    void CountGold() => Tween.Number(shownGold, Player.dollars, Counts, gold => ShowGold((int)MathF.Round(gold)), m_goldText.Node);

    void ShowGold(int gold)
    {
        shownGold = gold;
        m_goldText.Text = Global.GoldNumShow(gold);
    }

    // ---------------------------------------------------------------- the hand

    /// <summary>To the last weapon of his behind the one in use, or to the next step of that one.</summary>
    void GuideMode()
    {
        var card = m_weaponLarge;
        int inUse = InUse(List), last = List.Count - 1;
        while (last > inUse && !Player.IsWeaponOwn(List[last].id)) last--;
        if (last > inUse)
            card.OpenGuide(last.CompareTo(card.weaponDataIndex) switch
            {
                < 0 => WeaponLarge.GuideType.LeftArrow,
                > 0 => WeaponLarge.GuideType.RightArrow,
                _ => WeaponLarge.GuideType.EquipButton,
            });
        else if (card is { CurrentData: { } weapon, IsCanUpdate: true } && Player.IsWeaponInUse(weapon.id) && Payment.CanBuy(weapon))
            card.OpenGuide(WeaponLarge.GuideType.UpdateButton);
        else card.CloseGuide();
    }
}
