using Engine;
using QVCore;
using vettle;

/// <summary>Warns of a level that asks for more than the weapon in use can do. The player makes it better, plays anyway, or goes back to the card.</summary>
public sealed class LeveLEnterInfo_Pop : Component
{
    public Image weapon = null!;
    public Label m_attributeValue = null!;
    public Button m_updateButton = null!, m_enterButton = null!, m_closeButton = null!;

    /// <summary>Opens in place of a card. False when there is no such panel.</summary>
    public static bool Open(int type, string wanted, Action enter, Action back)
    {
        if (Resources.Load<Node>("Prefabs/WeaponUpdate/LeveLEnterInfo_Pop")?.Instantiate().Get<LeveLEnterInfo_Pop>() is not { } panel) return false;
        panel.weapon.Sprite = DataManager.Instance.csvData!.GetWeaponByid(Player.instance.GetWeaponInUse((Global.WeaponType)type))?.Picture;
        panel.m_attributeValue.Text = wanted;
        panel.m_closeButton.Clicked += () => panel.Leave(back);
        panel.m_enterButton.Clicked += enter;
        panel.m_updateButton.Clicked += () =>
        {
            if (UIBookMarkPanel.Current is not { } tabs) return;
            tabs.OnClickBtnWeapon(type);
            if (tabs.IsOpenWeaponShop) panel.Leave(null);
        };
        return true;
    }

    void Leave(Action? then)
    {
        Core.Sound.Play("UI_BUTTON");
        Get<Entrance>()!.Close(then);
    }
}
