using Engine;
using vettle;

/// <summary>The bullets that a weapon has for the tower, in ten lights, and the time until the next one comes back.</summary>
public sealed class UIWeaponBulletInfo : Component
{
    public Label curBullets = null!, countDownText = null!;
    public PropertyBar mTransPoint = null!;
    public Button btnAdd = null!;
    public WeaponWall backPackView = null!;

    WeaponDefine? mWeapon;
    int now;

    protected override void Started() => btnAdd.Clicked += OnClickBtnAdd;

    /// <summary>A weapon without a stock has nothing to show.</summary>
    public void OnWeaponChange(WeaponDefine weapon)
    {
        mWeapon = weapon;
        Node.Shown = weapon.bulletLimit > 0 && weapon.restoreSpeed > 0 && Player.instance.IsWeaponOwn(weapon.id);
        if (Node.Shown) OnCountDown();
    }

    protected override void Update()
    {
        if (Utils.timestamp != now) OnCountDown();
    }

    void OnCountDown()
    {
        if (mWeapon is not { } weapon) return;
        now = Utils.timestamp;
        int count = BulletStock.Count(weapon), left = BulletStock.SecondsLeft(weapon);
        bool isFull = count >= weapon.bulletLimit;
        curBullets.Text = $"{count}/{weapon.bulletLimit}";
        mTransPoint.SetPropertyVaule((int)((float)count / weapon.bulletLimit * 10));
        countDownText.Text = isFull ? Words.Of("Full") : $"{left / 60 % 60:00}:{left % 60:00}";
        btnAdd.Node.Shown = !isFull;
    }

    public void OnClickBtnAdd() => BuyBulletsPanel.Open(mWeapon!, curBullets.Node, backPackView.Refresh);
}
