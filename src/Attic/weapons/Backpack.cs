using Engine;
using QVCore;
using vettle;

/// <summary>The backpack: a wall with all weapons, and the pieces that are still missing of each. A little show a day brings one of them nearer.</summary>
public sealed class BackpackPanelMgr : WeaponWall
{
    public SpotButton btn_RnadomAd = null!;
    public Label fragmentCount = null!;

    int adWeapon = -1;

    protected override string Reason => "backpack gold";

    protected override void Started()
    {
        adWeapon = DayWeapon.CheckRandomAd();
        btn_RnadomAd.Earned += OnPlayAdComplete;
        base.Started();
    }

    protected override void ShowChosen(WeaponCell chosen)
    {
        base.ShowChosen(chosen);
        bool isOfToday = chosen.weaponItem.id == adWeapon;
        btn_RnadomAd.Node.Shown = isOfToday;
        if (!isOfToday) return;
        lockTips.Node.Shown = false;
        fragmentCount.Text = $"+{DayWeapon.PiecesOf(chosen.weaponItem)}";
    }

    public override void Refresh()
    {
        base.Refresh();
        foreach (var cell in Shown) ((BackpackItemUI)cell).go_randomAd.Shown = cell.weaponItem.id == adWeapon;
    }

    void OnPlayAdComplete()
    {
        DayWeapon.Take(curItemUI!.weaponItem);
        adWeapon = -1;
        Refresh();
        curItemUI.state.Node.Bump();
    }
}

/// <summary>Shows how many pieces there are of how many.</summary>
public sealed class BackpackItemUI : WeaponCell
{
    public Node go_randomAd = null!;            // a show brings it nearer today

    protected override string Missing => $"{Player.instance.GetFragmentCounts(weaponItem.id)}/{weaponItem.maxFragmentCount}";
}

/// <summary>The backpack as it was before: one long strip, on which the chosen weapon grows. It shows bullets, too.</summary>
public sealed class BackPackPanelView : WeaponWall
{
    const float Spacing = 10, Padding = 20, Rest = 50;

    public Label textTalentPoint = null!;
    public UIWeaponBulletInfo bullets = null!;
    public Scroll strip = null!;

    int? seenType;                              // of the weapons on the strip

    protected override string Reason => "buy weapon";

    public override void Refresh()
    {
        base.Refresh();
        textTalentPoint.Text = $"{Player.instance.GetTalentPoint()}";
        float perWidth = cell.Rect!.Width, x = Padding;
        foreach (var shown in Shown)
        {
            shown.Node.Rect!.At = new(x + perWidth / 2, 0);
            x += perWidth + Spacing;
        }
        content.Rect!.Width = x + Rest;
        if (curItemUI is not { } chosen || chosen.weaponItem.weaponType == seenType) return;
        seenType = chosen.weaponItem.weaponType;
        float window = strip.Node.Rect!.Width;
        strip.Place = new(Math.Clamp((chosen.Node.Rect!.At.X - window / 2) / (content.Rect.Width - window), 0, 1), 0);
    }

    protected override void ShowChosen(WeaponCell chosen)
    {
        base.ShowChosen(chosen);
        bullets.OnWeaponChange(chosen.weaponItem);
    }
}

/// <summary>Grows when it is chosen, and rises a little.</summary>
public sealed class BackPackItemView : WeaponCell
{
    const float multiple = 1.3f, Grows = .12f;

    public Node mPoint = null!;

    protected override string Missing => $"{Player.instance.GetFragmentCounts(weaponItem.id)}/{weaponItem.maxFragmentCount}";

    public override void Choose(bool isChosen)
    {
        base.Choose(isChosen);
        mPoint.ScaleTo(isChosen ? multiple : 1, Grows).With(Easing.OutBack);
        mPoint.Rect!.SlideTo(new(0, isChosen ? (multiple - 1) * Node.Rect!.Height / 2 : 0), Grows);
        if (isChosen) Node.Order = Node.Parent!.Children.Count - 1;
    }
}
