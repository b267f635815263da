using Engine;
using QVCore;
using vettle;

/// <summary>All weapons that a level has unlocked, side by side on a stage. He buys what he can pay; the others wait in the workshop.</summary>
public sealed class UnlockPanel : Component
{
    public UnlockPanel3D strip = null!;
    public Node front = null!, pair = null!;            // pair: the weapon, and the one that he uses
    public Label weaponName = null!, price = null!;
    public Button btn_left = null!, btn_right = null!, btnPurchase = null!, btnNext = null!;

    List<WeaponDefine> weapons = [];
    Action closed = null!;

    /// <summary>False when there is no such screen; then nobody is called back.</summary>
    public static bool Open(List<WeaponDefine> unlocked, Action closed)
    {
        if (Resources.Load<Node>("UnPack/UnlockPanel")?.Instantiate().Get<UnlockPanel>() is not { } panel) return false;
        (panel.weapons, panel.closed) = (unlocked, closed);
        return true;
    }

    protected override void Started()
    {
        btn_left.Clicked += strip.scrollView3D.MoveLeft;
        btn_right.Clicked += strip.scrollView3D.MoveRight;
        btnPurchase.Clicked += OnclickPurchase;
        btnNext.Clicked += Close;
        strip.scrollView3D.OnPageChange += SetWeaponInfo;
        foreach (var weapon in weapons) UIManager.shownWeapons.Add(weapon.id);
        Core.Sound.Play("UI_TURN_OUT");
        BatchActive();
    }

    void BatchActive()
    {
        btn_left.Node.Shown = btn_right.Node.Shown = weapons.Count > 1;
        strip.BatchActive([.. weapons.Select(static w => w.id)]);
    }

    void SetWeaponInfo(int index)
    {
        var weapon = weapons[index];
        (weaponName.Text, price.Text) = (Words.Of(weapon.name), Global.CurrencyScaleConversion(weapon.price));
        pair.ShowPair(WeaponAttributeData.InUseFor(weapon), weapon);
        btnPurchase.Node.Shown = Payment.CanBuy(weapon);
        (btn_left.Usable, btn_right.Usable) = (index > 0, index < weapons.Count - 1);
    }

    void OnclickPurchase()
    {
        if (!strip.scrollView3D.canMove) return;        // another one is on its way
        var weapon = weapons[strip.scrollView3D.CurIndex];
        Payment.Buy(weapon);
        weapons.Remove(weapon);
        GMSExt.LogWeaponPurchase(weapon.id);
        if (PurchaseSuccess.Open(weapon, OnPurchaseClose)) front.Shown = strip.scrollView3D.transContent.Shown = false;
        else OnPurchaseClose();
    }

    /// <summary>What he can pay, too, is shown once more.</summary>
    void OnPurchaseClose()
    {
        front.Shown = strip.scrollView3D.transContent.Shown = true;
        if (weapons.Exists(Payment.CanBuy)) BatchActive();
        else Close();
    }

    void Close()
    {
        btnPurchase.Usable = btnNext.Usable = false;
        Core.Sound.Play("UI_BUTTON");
        Get<Entrance>()!.Close(closed);
    }
}
