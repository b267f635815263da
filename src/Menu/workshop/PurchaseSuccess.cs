using Engine;
using QVCore;
using vettle;

/// <summary>A weapon was paid and is the player's own: first its card, then the weapon itself, which he can take in use at once.</summary>
public sealed class PurchaseSuccess : Component
{
    static readonly (float Time, string Sound)[] sounds =
        [(0, "SE_CLASSIC_RESULT_WIN"), (.15f, "SE_OPEN_BOX"), (.55f, "UI_TIMERACE_ENTRYFEE"), (1.75f, "enemy_slide_07s_05"), (2.3f, "UI_TURN_OUT")];

    public Node RewardRoot = null!, gained = null!;             // the card, and what comes after it
    public AdBlockItem card = null!;
    public Label weaponName = null!;
    public Image mLevel = null!;
    public Node facts = null!;
    public Button purchase = null!, btnClose = null!, hurry = null!;
    public Node pair = null!;                   // it and the one that he uses
    public Node currWeapon = null!, go_fx_left = null!, go_fx_right = null!;

    readonly List<Tween> steps = [];
    WeaponDefine mWeapon = null!;

    /// <summary>Called once, when the popup has gone.</summary>
    public Action? OnPurchaseClose { get; set; }

    /// <summary>False when there is no such popup.</summary>
    public static bool Open(WeaponDefine weapon, Action closed)
    {
        if (Resources.Load<Node>("UnPack/Gain_weaponNew")?.Instantiate().Get<PurchaseSuccess>() is not { } popup) return false;
        popup.OnPurchaseClose = closed;
        popup.OnShow(weapon);
        return true;
    }

    public void OnShow(WeaponDefine weapon)
    {
        mWeapon = weapon;
        card.SetItemInfo(weapon.id);
        weaponName.Text = Words.Of(weapon.name);
        mLevel.Sprite = weapon.GradePicture;
        facts.ShowFacts(weapon);
        pair.ShowPair(WeaponAttributeData.InUseFor(weapon), weapon);
        hurry.Clicked += ShowGained;
        purchase.Clicked += OnGetWeapon;
        btnClose.Clicked += Close;
        foreach (var (time, sound) in sounds) steps.Add(Tween.After(time, () => Core.Sound.Play(sound), Node));
        steps.Add(Tween.After(Get<ClipPlayer>()!.Play("GainWeaponClipAni"), ShowGained, Node));
    }

    /// <summary>The card has turned, or the player has tapped because he can't wait.</summary>
    void ShowGained()
    {
        if (gained.Shown) return;
        foreach (var step in steps) step.Cancel();
        (RewardRoot.Shown, gained.Shown) = (false, true);
        Core.Sound.Play("UI_LEVELUP");
        Get<ClipPlayer>()!.Play("GainWeaponAni");
        NewWeapon.Show(mWeapon, currWeapon, go_fx_left, go_fx_right);
    }

    void OnGetWeapon()
    {
        Player.instance.SetWeaponInUse(mWeapon.id);
        Core.Sound.Play(mWeapon.Taken);
        Close();
    }

    void Close()
    {
        purchase.Usable = btnClose.Usable = false;
        Get<Entrance>()!.Close(OnPurchaseClose);
    }
}
