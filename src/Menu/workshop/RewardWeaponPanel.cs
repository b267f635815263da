using System.Numerics;
using Engine;
using QVCore;
using vettle;

/// <summary>A new weapon: on its own stage, or first as a card that is whole now and can be paid.</summary>
public sealed class RewardWeaponPanel : Component
{
    const float Rests = .2f, BelowLater = 274;
    const string Waits = "It waits for you in the workshop.";

    public Label weaponName = null!, weaponNameModel = null!, fragmentCount = null!, price = null!, grade = null!;
    public Label power = null!, powerModel = null!;     // beside that of the best he had
    public Label tried = null!, triedModel = null!;     // where it is from now on
    public Button btn = null!, btnLater = null!, btnGet = null!;
    public Node go_Next = null!, go_Buy = null!;
    public Node point_Card = null!, point_Model = null!, stage = null!, goWeapon = null!;
    public Node go_fx_left = null!, go_fx_right = null!;
    public Image mImageList = null!;

    WeaponDefine weapon = null!;
    Action closed = null!;
    bool isTaken;                               // nothing that he has is stronger

    /// <summary>Weapons that were for sale here in this run.</summary>
    public static HashSet<int> Offered { get; } = [];

    /// <summary>False when there is no such screen; then nobody is called back.</summary>
    public static bool Open(Action<RewardWeaponPanel> begin)
    {
        if (Resources.Load<Node>("UnPack/ModelShowPanel")?.Instantiate().Get<RewardWeaponPanel>() is not { } panel) return false;
        begin(panel);
        return true;
    }

    /// <summary>A weapon that has all its pieces now. Who can pay it may; else it stays for sale.</summary>
    public void OnInit(int weaponId, Action then)
    {
        Begin(weaponId, then);
        Offered.Add(weaponId);
        (point_Card.Shown, point_Model.Shown, stage.Shown) = (true, false, false);
        fragmentCount.Text = $"{weapon.maxFragmentCount}/{weapon.maxFragmentCount}";
        grade.ShowGrade(weapon);
        mImageList.Sprite = weapon.Picture;
        bool canPay = Payment.CanBuy(weapon);
        (go_Buy.Shown, btnLater.Node.Shown, go_Next.Shown, price.Text) = (canPay, canPay, !canPay, Global.CurrencyScaleConversion(weapon.price));
        tried.Text = Words.Of(isTaken ? "Try it out. You can buy it in the workshop." : Waits);
        if (canPay) tried.Node.LocalPosition -= new Vector3(0, BelowLater, 0);          // it tells what "Later" means
        btn.Clicked += canPay ? OnClickBuy : OnClickClose;
        btnLater.Clicked += OnClickClose;
        Core.Sound.Play("SE_RESULT_WIN");
        Get<ClipPlayer>()!.Play("WeaponCompoundAni");
    }

    /// <summary>A weapon that is the player's already.</summary>
    public void OnInitDirect(int weaponId, Action then)
    {
        Begin(weaponId, then);
        (point_Card.Shown, point_Model.Shown) = (false, true);
        Core.Sound.Play("UI_LEVELUP");
        Tween.After(Get<ClipPlayer>()!.Play("GIveWeaponDirectAni") / 2, ShowModel, Node);
    }

    void Begin(int weaponId, Action then)
    {
        (weapon, closed) = (DataManager.Instance.csvData!.GetWeaponByid(weaponId)!, then);
        weaponName.Text = weaponNameModel.Text = Words.Of(weapon.name);
        power.ComparePower(weapon);
        powerModel.ComparePower(weapon);
        isTaken = WeaponAttributeData.IsWorthTaking(weapon);
        if (!isTaken) (triedModel.Text, btnGet.Get<Label>()!.Text) = (Words.Of(Waits), Words.Of("NEXT"));
        btnGet.Clicked += OnClickClose;
    }

    void OnClickBuy()
    {
        btn.Usable = btnLater.Usable = false;
        Payment.Buy(weapon);
        Core.Sound.Play("buy");
        Tween.After(Get<ClipPlayer>()!.Play("OnReceiveRewardModelAni") + Rests, () =>
        {
            (point_Card.Shown, point_Model.Shown, stage.Shown) = (false, true, true);
            ShowModel();
        }, Node);
    }

    void ShowModel() => NewWeapon.Show(weapon, goWeapon, go_fx_left, go_fx_right);

    /// <summary>It is in use from now on, paid or not, or it waits because he has a stronger one.</summary>
    void OnClickClose()
    {
        btn.Usable = btnLater.Usable = btnGet.Usable = false;
        Core.Sound.Play(isTaken ? weapon.Taken : "UI_BUTTON");
        if (isTaken) Player.instance.SetWeaponInUse(weapon.id);
        Get<Entrance>()!.Close(closed);
    }
}
