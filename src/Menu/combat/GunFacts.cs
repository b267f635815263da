using Engine;
using vettle;
using vettle.data;

/// <summary>Beside the model of a gun: whose hand it suits.</summary>
public sealed class GunCharacter : Component
{
    [Spoken] public string Suits = "";
}

/// <summary>One of the four sides of a gun. A little show makes it better for the next night, where there is a button for that.</summary>
public sealed class WeaponAttributeItem : Component
{
    const float timer = 3;                      // seconds until the button draws the eye again

    public Label descriptionText = null!;
    public Label? value;                        // how much better a show has made it
    public Slider bar = null!;
    public Slider? mine;                        // the same side of the gun in use
    public SpotButton? btnAd;

    float curTime;

    protected override void Started()
    {
        if (btnAd != null) btnAd.Earned += OnReceiveReward;
    }

    void OnReceiveReward()
    {
        NightShift.MakeBetter();
        Node.GetAbove<PracticeMainPanel>()!.OnUpgradeComPlete();
    }

    protected override void Update()
    {
        if (btnAd is not { Node.Shown: true, IsWaiting: false } || (curTime += Time.Delta) < timer) return;
        curTime = 0;
        btnAd.Node.Bump(1.1f);
    }

    public void SetAttributeState(WeaponDefine curWeapon, PropertyOrder properOrder)
    {
        float times = btnAd != null ? NightShift.TimesBetter(properOrder) : 1;
        int side = (int)properOrder;
        var tables = TableData.Now;
        WeaponPropertyDefine? Of(WeaponDefine gun) => gun.properties.Count > side ? tables.GetWeaponPropertyByID(gun.properties[side]) : null;
        if (btnAd != null) btnAd.Node.Shown = CSAdManager.CanPlayUpgradeAD() && NightShift.Offered == properOrder;
        if (Of(curWeapon) is not { } row) return;
        descriptionText.Text = Global.GetLanguage(row.propertyName);
        float best = Player.instance.GetWeaponList().Max(gun => Of(gun)?.baseValue ?? 1);
        bar.Value = row.baseValue * times / best;
        if (value != null) value.Text = times > 1 ? Words.Of("+{0}%", (int)MathF.Round(100 * (times - 1))) : "";
        if (mine != null) mine.Value = tables.GetWeaponByid(Player.instance.CombatGun) is { } held ? (Of(held)?.baseValue ?? 0) / best : 0;
    }
}
