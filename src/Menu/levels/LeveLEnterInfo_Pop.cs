using Engine;
using QVCore;
using vettle;

/// <summary>Warns of a level that asks for more than the weapon in use can do. The player makes it better, plays anyway, or goes back to the card.</summary>
public sealed class LeveLEnterInfo_Pop : Component
{
    public Image weapon = null!;
    public Label m_attributeValue = null!, why = null!;
    public Button m_updateButton = null!, m_enterButton = null!, m_closeButton = null!;

    /// <summary>Opens in place of a card. False when there is no such panel.</summary>
    public static bool Open(LevelDefine level, string points, string missing, Action enter, Action back)
    {
        if (Resources.Load<Node>("Prefabs/WeaponUpdate/LeveLEnterInfo_Pop")?.Instantiate().Get<LeveLEnterInfo_Pop>() is not { } panel) return false;
        panel.weapon.Sprite = TableData.Now.GetWeaponByid(Player.instance.GetWeaponInUse((Global.WeaponType)level.fittedWeapon))?.Picture;
        (panel.m_attributeValue.Text, panel.why.Text) = ($"{points}/{level.AttributeValueData[0]}", missing);
        panel.m_closeButton.Clicked += () => panel.Leave(back);
        panel.m_enterButton.Clicked += enter;
        panel.m_updateButton.Clicked += () =>
        {
            if (GoUpgrade(level.fittedWeapon, back)) panel.Leave(null);
        };
        return true;
    }

    /// <summary>To the workshop, which says what an upgrade is good for, and from there back to the card. False when it doesn't open.</summary>
    public static bool GoUpgrade(int weaponType, Action card)
    {
        UIBookMarkPanel.Current?.OnClickBtnWeapon(weaponType, card);
        if (UIBookMarkPanel.Current is not { IsOpenWeaponShop: true }) return false;
        if (ContrastTest.IsWeaponLevelUp && !Payment.CanImprove((Global.WeaponType)weaponType)) AlertTips.ShowTips(Global.GetLanguage(60011));       // or he is about to do it
        return true;
    }

    void Leave(Action? then)
    {
        Core.Sound.Play("UI_BUTTON");
        Get<Entrance>()!.Close(then);
    }
}
