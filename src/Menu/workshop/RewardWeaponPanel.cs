using System.Numerics;
using Engine;
using QVCore;
using vettle;

/// <summary>A new weapon: on its own stage, or first as a card that is whole now and can be paid.</summary>
public sealed class RewardWeaponPanel : Component
{
    const float Rests = .2f, BelowLater = 98;
    const string Waits = "It waits for you in the workshop.";

    public AdBlockItem card = null!;
    public Label weaponNameModel = null!, price = null!;
    public Node pair = null!, pairModel = null!;        // it and the one that he has used until now
    public Node facts = null!;
    public Label included = null!;                      // says why it is stronger than the workshop has told
    public Label tried = null!, triedModel = null!;     // where it is from now on
    public Node both = null!;                           // says that he loses nothing
    public Label back = null!;                          // coins that only this button brings
    public Button btn = null!, btnLater = null!, btnGet = null!, btnKeep = null!;
    public Node go_Next = null!, go_Buy = null!;
    public Node point_Card = null!, point_Model = null!, stage = null!, goWeapon = null!;
    public Node go_fx_left = null!, go_fx_right = null!;

    WeaponDefine weapon = null!;
    Action closed = null!;
    int mine;                                   // what he has used until now
    bool isTaken;                               // the new one isn't weaker
    bool mayKeep;                               // and he has improved his own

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
        tried.Text = Words.Of(IsTried ? "Try it out. You can buy it in the workshop." : Waits);
        if (canPay) tried.Node.LocalPosition -= new Vector3(0, BelowLater, 0);          // it tells what "Not now" means
        btn.Clicked += canPay ? OnClickBuy : Leave;
        btnLater.Clicked += Leave;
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
        mine = before ?? WeaponAttributeData.InUseFor(weapon);
        pair.ShowPair(mine, weapon);
        facts.ShowFacts(weapon);
        ShowPoints();
        isTaken = WeaponAttributeData.IsWorthTaking(weapon);
        if (!isTaken) (triedModel.Text, btnGet.Get<Label>()!.Text) = (Words.Of(Waits), Words.Of("NEXT"));
        mayKeep = isTaken && mine != weapon.id && Player.instance.GetWeaponAttributeSumLevel(mine) > 0;
        btnGet.Clicked += () => Close(isTaken ? weapon.id : mine);
        if (!mayKeep) return;
        int paid = Payment.PaidFor(mine);
        triedModel.Text = Words.Of(paid > 0 ? "The bonus waits for you in the workshop, too." : Waits);
        both.Shown = true;
        (back.Node.Shown, back.Text) = (paid > 0, Words.Of("Bonus for changing: +{0}", Global.CurrencyScaleConversion(paid)));
        btnGet.Node.Rect!.Width = btnKeep.Node.Rect!.Width;
        btnKeep.Node.Shown = true;
        btnGet.Get<BackKey>()!.On = false;              // Escape changes nothing
        btnKeep.Clicked += () => Close(mine);
    }

    void ShowPoints()
    {
        pairModel.ShowPair(mine, weapon);
        int steps = Player.instance.GetWeaponAttributeSumLevel(weapon.id);
        (included.Node.Shown, included.Text) = (steps > 0, Words.Of("Upgrades included: {0}", steps));
    }

    void OnClickBuy()
    {
        btn.Usable = btnLater.Usable = false;
        Payment.Buy(weapon);
        ShowPoints();                                   // it may begin some steps ahead
        Core.Sound.Play("buy");
        Tween.After(Get<ClipPlayer>()!.Play("OnReceiveRewardModelAni") + Rests, () =>
        {
            (point_Card.Shown, point_Model.Shown, stage.Shown) = (false, true, true);
            ShowModel();
        }, Node);
    }

    void ShowModel() => NewWeapon.Show(weapon, goWeapon, go_fx_left, go_fx_right);

    /// <summary>What he hasn't paid can be tried, unless that would take something out of his hands that he has paid for.</summary>
    bool IsTried => isTaken && !mayKeep;

    void Leave() => Close(IsTried ? weapon.id : mine);

    void Close(int used)
    {
        btn.Usable = btnLater.Usable = btnGet.Usable = btnKeep.Usable = false;
        Core.Sound.Play(used == weapon.id ? weapon.Taken : "UI_BUTTON");
        Payment.GoOnWith(used, mine);
        Get<Entrance>()!.Close(closed);
    }
}
