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

    public Label descriptionText = null!, value = null!;
    public Slider bar = null!;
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
        var tables = DataManager.Instance.csvData!;
        WeaponPropertyDefine? Of(WeaponDefine gun) => gun.properties.Count > side ? tables.GetWeaponPropertyByID(gun.properties[side]) : null;
        if (btnAd != null) btnAd.Node.Shown = CSAdManager.CanPlayUpgradeAD() && NightShift.Offered == properOrder;
        if (Of(curWeapon) is not { } row) return;
        descriptionText.Text = Global.GetLanguage(row.propertyName);
        string number = $"{MathF.Ceiling(row.baseValue * times)}";
        value.Text = times > 1 ? $"<color=#9cf27a>{number}</color>" : number;
        bar.Value = row.baseValue * times / (float)Player.instance.GetWeaponList().Max(gun => Of(gun)?.baseValue ?? 1);
    }
}
