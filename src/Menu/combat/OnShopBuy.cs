/*
 * Celebrates a bought gun: OnInit keeps the lobby panel, puts the gun's model on display and
 * starts the effects, and either button then destroys the popup and hands back to the lobby.
 */
using Engine;
using QVCore;
using vettle;

/// <summary>A gun of the night shift was paid, and is in the player's hands from now on.</summary>
public sealed class OnShopBuy : Component
{
    const float SecondPopper = 1;

    public Button btnContinue = null!, btnClose = null!;
    public Label weaponName = null!;
    public Node goWeapon = null!, goFx = null!;

    PracticeMainPanel mainPanel = null!;

    public void OnInit(PracticeMainPanel panel, WeaponDefine curWeapon)
    {
        mainPanel = panel;
        weaponName.Text = Words.Of(curWeapon.name);
        Core.Sound.Play("SE_CLASSIC_RESULT_WIN");
        // Without a model the popup still opens, and both buttons still lead out.
        if (Resources.Load<Node>($"Weapon/DungeonWeapon/{curWeapon.name}")?.Instantiate(goWeapon) is { } gun)
        {
            gun.SetLayer(Layers.Number("Weapon"));
            gun.Add<TouchHelp>();
        }
        PlaySettleFx();
        btnContinue.Clicked += OnPurchaseSucc;
        btnClose.Clicked += OnPurchaseSucc;
    }

    void PlaySettleFx()
    {
        goFx.Shown = true;
        var right = goFx.Instantiate(Node);
        right.Shown = false;
        // Mirrors the copy across the gun's X: gun at 10 and effect at -40 give 20 + 40 = 60.
        right.LocalPosition = right.LocalPosition with { X = 2 * goWeapon.LocalPosition.X - right.LocalPosition.X };
        right.LocalAngles = right.LocalAngles with { Y = -right.LocalAngles.Y };
        Tween.After(SecondPopper, () => right.Shown = true, Node);
    }

    void OnPurchaseSucc()
    {
        Core.Sound.Play("UI_BUTTON");
        Node.Destroy();
        // The lobby hid its guns and its pointing hand before this popup opened; both come back
        // here.
        mainPanel.SetWeaonShowOrHide(true);
        mainPanel.ChangeGuide();
    }
}
