using Engine;
using vettle;
using vettle.data;

/// <summary>Beside the model of a gun: whose hand it suits.</summary>
public sealed class GunCharacter : Component
{
    [Spoken] public string Suits = "";
}

/// <summary>One of the four sides of a gun. None can be improved, so there is no button for it.</summary>
public sealed class WeaponAttributeItem : Component
{
    public Label descriptionText = null!, value = null!;
    public Slider bar = null!;
    public Button btnUpgrade = null!;

    public void SetAttributeState(WeaponDefine curWeapon, PropertyOrder properOrder)
    {
        int side = (int)properOrder;
        var tables = DataManager.Instance.csvData!;
        WeaponPropertyDefine? Of(WeaponDefine gun) => gun.properties.Count > side ? tables.GetWeaponPropertyByID(gun.properties[side]) : null;
        btnUpgrade.Node.Shown = false;
        if (Of(curWeapon) is not { } row) return;
        descriptionText.Text = Global.GetLanguage(row.propertyName);
        value.Text = $"{row.baseValue}";
        bar.Value = row.baseValue / (float)Player.instance.GetWeaponList().Max(gun => Of(gun)?.baseValue ?? 1);
    }
}
