using System.Numerics;
using Engine;
using QVCore;
using vettle;

/// <summary>The weapons that the player may change to. The battle stands still as long as it is open.</summary>
public sealed class WeaponSysBattle : Component
{
    const float Slides = .25f, Frame = 26, Away = 270;

    public Button bg = null!;
    public Rect bar = null!;
    public Scroll scroll = null!;
    public RowList list = null!;

    WeaponSystermEnter weaponSys = null!;

    /// <summary>It comes or goes: the battle isn't held, so nothing may be chosen.</summary>
    public bool IsMoving { get; private set; } = true;

    public ShootView view => weaponSys.view;
    public List<int> owendWeaponList => weaponSys.owendWeaponList;

    /// <summary>Comes from the right with the weapon in use in the middle. It can't be closed before it is there.</summary>
    public void Open(WeaponSystermEnter from)
    {
        weaponSys = from;
        bg.Clicked += OnClose;
        int count = owendWeaponList.Count, inUse = owendWeaponList.IndexOf(view.mMediator.CurPlayer.weapon?.id ?? 0);
        bar.Height = MathF.Min(bar.Height, count * list.RowHeight + Frame);
        list.Fill = (row, cell) => cell.GetBelow<DynamicWeaponItem>(hidden: true)!.onUpdateItem(this, row);
        list.Count = count;
        float hidden = count * list.RowHeight - scroll.Node.Rect!.Height, above = (inUse + .5f) * list.RowHeight - scroll.Node.Rect.Height / 2;
        if (hidden > 0) scroll.Place = new(0, 1 - Math.Clamp(above / hidden, 0, 1));
        float x = bar.At.X;
        bar.At += new Vector2(Away, 0);
        bar.SlideX(x, Slides).With(Easing.OutCubic).Then(() =>
        {
            IsMoving = false;
            view.pauseCtrl.PauseOrStart(true);
        });
    }

    /// <summary>A level that is decided meanwhile takes everything with it.</summary>
    protected override void Update()
    {
        if (Shooter.Trigger.Has(QV.Util.Hold.Over)) Leave();
    }

    /// <summary>A click beside it: the battle goes on.</summary>
    void OnClose()
    {
        if (IsMoving) return;
        Core.Sound.Play("UI_BUTTON");
        IsMoving = true;
        view.pauseCtrl.PauseOrStart(false);
        bar.SlideX(bar.At.X + Away, Slides).With(Easing.InCubic).Then(Leave);
    }

    void Leave()
    {
        view.pauseCtrl.PauseOrStart(false);
        weaponSys.Return();
        Node.Destroy();
    }

    /// <summary>Puts a weapon into the player's hands, and shows which one he has now. What is refused changes nothing.</summary>
    public void Choose(int weapon) => view.TakeOtherWeapon(weapon, () =>
    {
        if (this.Exists()) list.Count = list.Count;
    });
}

/// <summary>A weapon of the bar, with the bullets that it has in stock.</summary>
public sealed class DynamicWeaponItem : Component
{
    public Image weaponIcon = null!;
    public Label weaponName = null!, weaponLevel = null!, bulletCounts = null!, countDownText = null!;
    public Node selectedImg = null!, tick = null!, mask = null!;
    public Node endTrans = null!, wait = null!;         // the groups of the two texts
    public Button btn = null!;

    WeaponSysBattle panel = null!;
    WeaponDefine? mWeapon;
    int remainingBullets, seconds;

    bool IsInHand => panel.view.mMediator.CurPlayer.weapon == mWeapon;

    protected override void Created() => btn.Clicked += OnBtnClick;

    public void onUpdateItem(WeaponSysBattle bar, int index)
    {
        panel = bar;
        var before = mWeapon;
        mWeapon = TableData.Now.GetWeaponByid(bar.owendWeaponList[index])!;
        weaponIcon.Sprite = mWeapon.Picture;
        weaponName.Text = Words.Of(mWeapon.name);
        weaponLevel.ShowGrade(mWeapon);
        bool isNew = IsInHand && !tick.Shown && before == mWeapon;
        (selectedImg.Shown, tick.Shown, mask.Shown) = (IsInHand, IsInHand, false);
        if (isNew) tick.Pop();
        (remainingBullets, seconds) = (-1, -1);
        OnCountDown();
    }

    protected override void Update() => OnCountDown();

    /// <summary>An empty weapon tells when the next bullet comes.</summary>
    void OnCountDown()
    {
        if (mWeapon == null) return;
        bool hasOwn = panel.view.mMediator.CurPlayer.way.HasOwnBullets;
        int count = hasOwn ? DungonManager.BulletsOf(mWeapon.id) : BulletStock.Count(mWeapon);
        int left = count > 0 || hasOwn ? 0 : BulletStock.SecondsLeft(mWeapon);
        if (count == remainingBullets && left == seconds) return;
        (remainingBullets, seconds) = (count, left);
        (endTrans.Shown, wait.Shown) = (hasOwn || count > 0, count <= 0 && !hasOwn);
        if (count > 0 || hasOwn) bulletCounts.Text = $"{count}";
        else countDownText.Text = $"{left / 60 % 60:00}:{left % 60:00}";
    }

    void OnBtnClick()
    {
        if (panel.IsMoving || StaticObjectManager.isSwaping || mWeapon == null) return;
        if (remainingBullets <= 0 && panel.view.mMediator.CurPlayer.way.HasOwnBullets) DungonBulletsPanel.OnInitGetByAD(mWeapon, endTrans, Switch, static () => { });
        else if (remainingBullets <= 0) BuyBulletsPanel.Open(mWeapon, Node, Switch);
        else Switch();
    }

    void Switch()
    {
        if (IsInHand) return;
        mask.Shown = true;
        panel.Choose(mWeapon!.id);
    }
}
