using System.Numerics;
using Engine;
using QVCore;
using vettle;

/// <summary>The card of the weapon on the stand: how strong it is, what its next step brings and costs, and whether it is in use.</summary>
public sealed class WeaponLarge : Component
{
    public enum WeaponState { Unlock, CanEquipped, Equipped }
    public enum GuideType { LeftArrow, RightArrow, UpdateButton, EquipButton }

    const float Runs = .5f, Swells = 1.06f;
    const float Line = 34;                      // the height of the line above the steps

    static readonly Vector3 BelowName = new(0, 262, 0);
    static readonly Color tooHigh = new(1, 0, 0);

    public Node card = null!;                   // all of it
    public Label weaponName = null!, attributeValue = null!, m_cost = null!, word = null!, lockTips = null!;
    public Label why = null!;                   // says of another weapon how many points the one in use has
    public Label payable = null!;               // says how many coins are missing
    public Label brings = null!;                // on the button: what it is good for
    public Node facts = null!;                  // in which ways this weapon differs from others, besides its points
    public Label grade = null!;                 // says what the disc is
    public Label pieces = null!;                // that he has of a weapon for shows
    public Label gain = null!;                  // flies from the weapon to its points
    public Node feast = null!;                  // leaps from them
    public Image m_levelImage = null!;
    public Button m_updateAttribute = null!, m_equipmentButton = null!, m_goto_Button = null!, m_leftArrow_Button = null!, m_rightArrow_Button = null!;
    public SpotButton adIcon = null!;           // in place of the price, when a show pays the step
    public Node equipedObj = null!, attributeInfo = null!, progressList = null!, m_guideHand = null!;
    public Slider attributeSlider = null!;
    public StartBar startBar = null!;

    float left, right;                          // where buttons stand that are not alone
    float height;                               // of the panel with all that it can show
    int points;                                 // that are shown
    Vector3 begins;                             // where what a step brings leaves the weapon
    Tween? tweenCor;

    /// <summary>Another weapon is shown, or this one has changed. Tells from which side it comes.</summary>
    public Action<WeaponDefine, int>? WeaponChangeEvent { get; set; }

    public IReadOnlyList<WeaponDefine>[] weaponDataArray { get; set; } = [];
    public int weaponType { get; private set; }
    public int weaponDataIndex { get; private set; }

    /// <summary>None until a list was opened.</summary>
    public WeaponDefine? CurrentData => card.Shown ? weaponDataArray[weaponType][weaponDataIndex] : null;

    /// <summary>Something can be paid.</summary>
    public bool IsCanUpdate => m_updateAttribute.Node.Shown;

    static Player Player => Player.instance;

    public static WeaponState StateOf(WeaponDefine weapon) =>
        Player.IsWeaponInUse(weapon.id) ? WeaponState.Equipped : Player.IsWeaponOwn(weapon.id) ? WeaponState.CanEquipped : WeaponState.Unlock;

    protected override void Created()
    {
        (left, right) = (equipedObj.LocalPosition.X, m_updateAttribute.Node.LocalPosition.X);
        (height, begins) = (attributeInfo.Rect!.Height, gain.Node.LocalPosition);
        m_leftArrow_Button.Clicked += () => Page(-1);
        m_rightArrow_Button.Clicked += () => Page(1);
        grade.Node.Parent!.Get<Button>()!.Clicked += () => AlertTips.ShowTips(Words.Of("Class {0} of 6: the higher, the stronger", CurrentData!.grade + 1), BelowName, "UI_TURN_OUT");
    }

    void Page(int by)
    {
        Core.Sound.Play("UI_BUTTON");
        FastSwitching(weaponType, weaponDataIndex + by, by);
    }

    /// <summary>Shows a weapon of a list.</summary>
    public void FastSwitching(int list, int index, int side = 1)
    {
        (weaponType, weaponDataIndex) = (list, Math.Clamp(index, 0, weaponDataArray[list].Count - 1));
        card.Shown = true;
        UpdateShow(side);
    }

    /// <summary>Shows the weapon as it is now; whatever was still moving is over.</summary>
    public void UpdateShow(int side = 0)
    {
        if (CurrentData is not { } weapon) return;
        tweenCor?.Cancel();
        gain.Node.Shown = false;
        attributeInfo.LocalScale = Vector3.One;
        weaponName.Text = Words.Of(weapon.name);
        (m_levelImage.Sprite, grade.Text) = (weapon.GradePicture, Words.Of("Class {0}/6", weapon.grade + 1));
        facts.ShowFacts(weapon);
        m_leftArrow_Button.Node.Shown = weaponDataIndex > 0;
        m_rightArrow_Button.Node.Shown = weaponDataIndex < weaponDataArray[weaponType].Count - 1;
        bool isOwn = Player.IsWeaponOwn(weapon.id), isForSale = Payment.IsForSale(weapon);
        ShowAttribute(weapon, isOwn);
        attributeInfo.Shown = StateOf(weapon) != WeaponState.Unlock && weapon.properties.Count > 0;         // also of one that he tries out
        ShowButtons(weapon, isOwn, isForSale);
        WeaponChangeEvent?.Invoke(weapon, side);
    }

    // ---------------------------------------------------------------- how strong it is

    static AttributeInfo StrengthOf(WeaponDefine weapon) =>
        Player.GetAttributeInfo(weapon.properties[0], Player.GetAttributeUpdateInfo(weapon.id, weapon.properties[0]));

    void ShowAttribute(WeaponDefine weapon, bool isOwn)
    {
        if (weapon.properties.Count == 0) return;
        var now = StrengthOf(weapon);
        attributeSlider.Value = now.maxLevel > 0 ? (float)now.level / now.maxLevel : 0;
        int next = isOwn ? Player.GetAttributeInfo(weapon.properties[0], Math.Min(now.level + 1, now.maxLevel)).value : now.value;
        attributeValue.Text = next == now.value ? $"{now.value}" : $"{now.value}<color=#00ff00> [+{next - now.value}]</color>";
        startBar.Show(points = now.value, next, weapon.weaponType);
        bool isInUse = Player.IsWeaponInUse(weapon.id);
        (why.Node.Shown, why.Text) = (!isInUse, Words.Of("With the weapon you use now: {0}", WeaponAttributeData.PowerOf(WeaponAttributeData.InUseFor(weapon))));
        int gains = next - (isOwn ? now.value : WeaponAttributeData.PowerOf(WeaponAttributeData.InUseFor(weapon)));
        (brings.Node.Shown, brings.Text) = (gains > 0, Words.Of("{0} points closer to gold", gains));
        attributeInfo.Rect!.SizeFrom(new(.5f, 0), new(attributeInfo.Rect.Width, height - (why.Node.Shown ? 0 : Line)));
        var parts = TableData.Now.WeaponPart.FindAll(p => p.weaponID == weapon.id);
        for (int i = 0; i < progressList.Children.Count; i++)
        {
            var cell = progressList.Children[i];
            cell.Shown = i < parts.Count;
            if (cell.Shown) cell.Get<propertyProgressCellCtrl>()!.InitData(i, now.level, parts.Find(p => p.equipLevel == i + 1), parts.Count, attributeSlider.Rect.Width);
        }
    }

    /// <summary>A step was paid: what it brings flies to the points while both bars run, and only then everything else follows.</summary>
    public void DelayUpdateShow(Action arrived)
    {
        var now = StrengthOf(CurrentData!);
        tweenCor?.Cancel();
        UpdateInsufficientGold();
        Tween.CancelAll(gain.Node);
        gain.Text = $"+{now.value - points}";
        (gain.Node.LocalPosition, gain.Node.LocalScale, gain.Node.Shown) = (begins, Vector3.One, true);
        gain.Node.FlyTo(attributeValue.Node);
        var (steps, start, better) = (attributeSlider.Value, startBar.now.Value, startBar.next.Value);
        tweenCor = Tween.Number(0, 1, Runs, share =>
        {
            attributeSlider.Value = float.Lerp(steps, (float)now.level / now.maxLevel, share);
            startBar.now.Value = float.Lerp(start, better, share);
        }, Node).Then(() =>
        {
            UpdateShow();
            attributeInfo.Bump(Swells);
            feast.Burst();
            arrived();
        });
    }

    // ---------------------------------------------------------------- what can be done with it

    void ShowButtons(WeaponDefine weapon, bool isOwn, bool isForSale)
    {
        bool isInUse = Player.IsWeaponInUse(weapon.id), isLocked = !isOwn && !isForSale, isForShows = isLocked && UIManager.IsAdRewardWeapon(weapon.id);
        (equipedObj.Shown, m_equipmentButton.Node.Shown) = (isInUse && !isLocked, isOwn && !isInUse);
        (m_goto_Button.Node.Shown, lockTips.Node.Shown) = (isForShows, isLocked && !isForShows);
        bool needsPieces = weapon.rewardFragmentCount > 0;
        pieces.Text = $"{Player.GetFragmentCounts(weapon.id)}/{weapon.maxFragmentCount}";
        lockTips.Text = needsPieces ? pieces.Text : Words.Of("Lv.{0} Unlock", UIManager.LevelOf(weapon));
        lockTips.Icon = needsPieces ? Resources.Load<Sprite>("mate/fragment") : null;
        m_cost.Text = Global.CurrencyScaleConversion(weapon.price);
        word.Text = Words.Of(isForSale ? "Buy" : "Upgrade");
        bool canPay = isForSale || Player.CanImprove(weapon.id), hasOther = equipedObj.Shown || m_equipmentButton.Node.Shown;
        m_updateAttribute.Node.Shown = canPay;
        PutAt(m_updateAttribute.Node, hasOther ? right : 0);
        PutAt(equipedObj, canPay ? left : 0);
        PutAt(m_equipmentButton.Node, canPay ? left : 0);
        UpdateInsufficientGold();
    }

    static void PutAt(Node button, float x) => button.LocalPosition = button.LocalPosition with { X = x };

    /// <summary>A price that is too high is red, on a pale button where it can be read, and says how much is missing. Now and then a show pays the step instead.</summary>
    public void UpdateInsufficientGold()
    {
        bool isShort = !Payment.CanBuy(CurrentData!);
        adIcon.Node.Shown = isShort && IsCanUpdate && Payment.CanImproveForShow(CurrentData!);
        if (!adIcon.Node.Shown) m_cost.Colour = isShort ? tooHigh : Color.White;
        m_updateAttribute.Get<Skin>()!.Paint = isShort ? Kit.Cream : Kit.Green;
        payable.Text = Words.Of("{0} to go", Global.CurrencyScaleConversion(CurrentData!.price - Player.dollars));
        payable.Node.Shown = isShort && !adIcon.Node.Shown;
    }

    // ---------------------------------------------------------------- the hand that shows the way

    public void OpenGuide(GuideType type)
    {
        var goal = (type switch
        {
            GuideType.LeftArrow => m_leftArrow_Button,
            GuideType.RightArrow => m_rightArrow_Button,
            GuideType.UpdateButton => m_updateAttribute,
            _ => m_equipmentButton,
        }).Node.Rect!;
        float side = type == GuideType.RightArrow ? -1 : 1;
        m_guideHand.Shown = true;
        m_guideHand.Position = goal.Node.ToWorldPoint(new(goal.Middle + goal.Size * new Vector2(.45f * side, -.42f), 0));
        m_guideHand.LocalScale = new(side, 1, 1);
    }

    public void CloseGuide() => m_guideHand.Shown = false;
}
