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
        var type = (Global.WeaponType)level.fittedWeapon;
        panel.weapon.Sprite = TableData.Now.GetWeaponByid(Player.instance.GetWeaponInUse(type))?.Picture;
        if (!Payment.CanImprove(type)) panel.AdviseToPlay();
        (panel.m_attributeValue.Text, panel.why.Text) = ($"{points}/{level.AttributeValueData[0]}", missing);
        panel.m_closeButton.Clicked += () => panel.Leave(back);
        panel.m_enterButton.Clicked += enter;
        panel.m_updateButton.Clicked += () =>
        {
            if (GoUpgrade(level.fittedWeapon)) panel.Leave(null);
        };
        return true;
    }

    /// <summary>To the workshop, which says what an upgrade is good for. False when it doesn't open.</summary>
    public static bool GoUpgrade(int weaponType)
    {
        UIBookMarkPanel.Current?.OnClickBtnWeapon(weaponType);
        if (UIBookMarkPanel.Current is not { IsOpenWeaponShop: true }) return false;
        if (ContrastTest.IsWeaponLevelUp && !Payment.CanImproveRifle) AlertTips.ShowTips(Global.GetLanguage(60011));       // or he is about to do it
        return true;
    }

    /// <summary>Who can't pay a step finds the way into the level where the others find the one to the workshop.</summary>
    void AdviseToPlay()
    {
        var (play, update) = (m_enterButton.Node, m_updateButton.Node);
        (play.Rect!.At, play.Rect.Size, update.Rect!.At, update.Rect.Size) = (update.Rect.At, update.Rect.Size, play.Rect.At, play.Rect.Size);
        (play.Get<Skin>()!.Paint, update.Get<Skin>()!.Paint) = (Kit.Green, Kit.Blue);
        var (large, small) = (play.Get<Label>()!, update.Get<Label>()!);
        (large.Size, small.Size, small.IconSize) = (small.Size, large.Size, 0);
        Get<Entrance>()!.Main = play;
    }

    void Leave(Action? then)
    {
        Core.Sound.Play("UI_BUTTON");
        Get<Entrance>()!.Close(then);
    }
}
