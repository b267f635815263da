/*
 * Open is the way in: it makes the panel, hands it the target place and the callback, and has
 * OnInit write the labels once from BulletStock, while Started wires the buttons. A purchase runs
 * through OnClickBuy: stock and coins change first, the caller hears of it, and only then do the
 * bar, the closing and the flying bullets follow one another.
 */
using Engine;
using QVCore;
using vettle;

/// <summary>Fills an empty weapon for coins, and says when the next bullet comes for nothing.</summary>
public sealed class BuyBulletsPanel : Component
{
    const float Fills = .5f;

    public Image weapon = null!;
    public Label ammoCapacity = null!, bulletCountText = null!, priceText = null!, tipOfRestoreSpeed = null!, money = null!;
    public Slider bar = null!;
    public Button btnClose = null!, btnBuy = null!;

    WeaponDefine curWeapon = null!;
    Node endPos = null!;
    Action OnComplete = null!;

    /// <summary>Offers it. The bullets fly to the weapon's place, and then it can be used.</summary>
    public static void Open(WeaponDefine weapon, Node place, Action bought)
    {
        // Without the prefab or its component nothing opens, and bought is never called.
        if (Resources.Load<Node>("UnPack/BuyBulletsPanel")?.Instantiate().Get<BuyBulletsPanel>() is not { } panel) return;
        (panel.endPos, panel.OnComplete) = (place, bought);
        panel.OnInit(weapon);
    }

    public void OnInit(WeaponDefine row)
    {
        curWeapon = row;
        int count = BulletStock.Count(row);
        weapon.Sprite = row.Picture;
        ammoCapacity.Text = $"{count}/{row.bulletLimit}";
        // The cast keeps the fraction: 3 of 10 gives .3, where whole numbers would give 0.
        bar.Value = (float)count / row.bulletLimit;
        bulletCountText.Text = $"+{BulletStock.Missing(row)}";
        priceText.Text = Words.Number(BulletStock.Price(row));
        // Rounded up, so 12.2 seconds reads as 13.
        tipOfRestoreSpeed.Text = Words.Of("One free shot every {0} seconds", (int)MathF.Ceiling(BulletStock.Interval(row)));
        money.Text = Global.CurrencyScaleConversion(Player.instance.dollars);
    }

    protected override void Started()
    {
        btnClose.Clicked += OnClickClose;
        btnBuy.Clicked += OnClickBuy;
        Core.Sound.Play("UI_TURN_OUT");
    }

    /// <summary>A level that is decided meanwhile takes it with it.</summary>
    protected override void Update()
    {
        if (Shooter.Trigger.Has(QV.Util.Hold.Over)) Node.Destroy();
    }

    void OnClickBuy()
    {
        // Both are read before Buy changes them; the coin count and the flying bullets need the
        // old values.
        int before = Player.instance.dollars, missing = BulletStock.Missing(curWeapon);
        if (!BulletStock.Buy(curWeapon)) return;
        btnBuy.Usable = btnClose.Usable = false;
        Core.Sound.Play("gun_hinge_close");
        // Called before the animations, so the caller needn't wait for them.
        OnComplete();
        money.CountTo(before, Player.instance.dollars, Fills);
        ammoCapacity.Text = $"{curWeapon.bulletLimit}/{curWeapon.bulletLimit}";
        Tween.To(bar, static b => b.Value, static (b, v) => b.Value = v, 1, Fills).Then(() => Get<Entrance>()!.Close(() =>
        {
            // The place may be gone by the time the panel has closed; then no bullets fly, but the
            // purchase stands.
            if (endPos.Exists()) UIGetTips.Show([new(Resources.Load<Sprite>("bullet"), missing, endPos)]);
        }));
    }

    void OnClickClose()
    {
        Core.Sound.Play("UI_BUTTON");
        Get<Entrance>()!.Close();
    }
}
