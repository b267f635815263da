using System.Numerics;
using Engine;
using QVCore;
using vettle;

/// <summary>A new weapon: on its own stage, or first as a card that is whole now and can be paid. Whoever goes on has it in his hands.</summary>
public sealed class RewardWeaponPanel : Component
{
    const float Rests = .2f, BelowLater = 98;

    public AdBlockItem card = null!;
    public Label weaponNameModel = null!, price = null!;
    public Node pair = null!, pairModel = null!;        // it and the one that he has used until now
    public Node facts = null!;
    public Node tried = null!;                          // says what becomes of one that he doesn't pay
    public Button btn = null!, btnLater = null!, btnGet = null!;
    public Node go_Next = null!, go_Buy = null!;
    public Node point_Card = null!, point_Model = null!, stage = null!, goWeapon = null!;
    public Node go_fx_left = null!, go_fx_right = null!;

    WeaponDefine weapon = null!;
    Action closed = null!;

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
        Begin(weaponId, then, null);
        UIManager.shownWeapons.Add(weaponId);
        (point_Card.Shown, point_Model.Shown, stage.Shown) = (true, false, false);
        card.SetItemInfo(weaponId);
        bool canPay = Payment.CanBuy(weapon);
        (go_Buy.Shown, btnLater.Node.Shown, go_Next.Shown, price.Text) = (canPay, canPay, !canPay, Global.CurrencyScaleConversion(weapon.price));
        price.Icon = Things.MoneyOf(weapon);
        if (canPay) tried.LocalPosition -= new Vector3(0, BelowLater, 0);               // it tells what "Not now" means
        btn.Clicked += canPay ? OnClickBuy : Close;
        btnLater.Clicked += Close;
        Core.Sound.Play("SE_RESULT_WIN");
        Get<ClipPlayer>()!.Play("WeaponCompoundAni");
    }

    /// <summary>A weapon that is the player's already. If it is in use by now, somebody says what was before.</summary>
    public void OnInitDirect(int weaponId, Action then, int? before = null)
    {
        Begin(weaponId, then, before);
        (point_Card.Shown, point_Model.Shown) = (false, true);
        Core.Sound.Play("UI_LEVELUP");
        Tween.After(Get<ClipPlayer>()!.Play("GIveWeaponDirectAni") / 2, ShowModel, Node);
    }

    void Begin(int weaponId, Action then, int? before)
    {
        (weapon, closed) = (TableData.Now.GetWeaponByid(weaponId)!, then);
        weaponNameModel.Text = Words.Of(weapon.name);
        int mine = before ?? WeaponAttributeData.InUseFor(weapon);
        pair.ShowPair(mine, weapon);
        pairModel.ShowPair(mine, weapon);
        facts.ShowFacts(weapon);
        btnGet.Clicked += Close;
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

    void Close()
    {
        btn.Usable = btnLater.Usable = btnGet.Usable = false;
        Core.Sound.Play(weapon.Taken);
        Player.instance.SetWeaponInUse(weapon.id);
        Get<Entrance>()!.Close(closed);
    }
}
