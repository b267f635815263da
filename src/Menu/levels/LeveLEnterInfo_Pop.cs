using Engine;
using QVCore;
using vettle;

/// <summary>Warns of a level that asks for more than the weapon in use can do. The player makes it better, plays anyway, or goes back to the card.</summary>
public sealed class LeveLEnterInfo_Pop : Component
{
    const float CardComes = .66f;               // when this panel has gone

    public Image weapon = null!;
    public Label m_attributeValue = null!, why = null!;
    public Button m_updateButton = null!, m_enterButton = null!, m_closeButton = null!;

    /// <summary>Opens in place of a card. False when there is no such panel.</summary>
    public static bool Open(LevelDefine level, Action enter, Action back)
    {
        if (Resources.Load<Node>("Prefabs/WeaponUpdate/LeveLEnterInfo_Pop")?.Instantiate().Get<LeveLEnterInfo_Pop>() is not { } panel) return false;
        int wanted = level.AttributeValueData[0], points = 0;
        if (TableData.Now.GetWeaponByid(Player.instance.GetWeaponInUse((Global.WeaponType)level.fittedWeapon)) is { } mine)
            (panel.weapon.Sprite, points) = (mine.Picture, RewardRandomInfo.PointsAtStart(mine, level.ID));
        (panel.m_attributeValue.Text, panel.why.Text) = ($"{points}/{wanted}", Words.Of("{0} more points would help", wanted - points));
        panel.m_closeButton.Clicked += () => panel.Leave(() => UIManager.cor = Delay.Call(CardComes, back));
        panel.m_enterButton.Clicked += () =>
        {
            GMSExt.LogClickNoUpStartButton(level.ID);
            enter();
        };
        panel.m_updateButton.Clicked += () =>
        {
            UIBookMarkPanel.Current?.OnClickBtnWeapon(level.fittedWeapon, back);
            if (UIBookMarkPanel.Current is { IsOpenWeaponShop: true }) panel.Leave(null);
        };
        return true;
    }

    void Leave(Action? then)
    {
        Core.Sound.Play("UI_BUTTON");
        Get<Entrance>()!.Close(then);
    }
}
