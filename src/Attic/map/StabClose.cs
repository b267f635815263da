using Engine;

/// <summary>
/// Over the map the bar hides itself, and two buttons in the corners do what its tabs do. All other screens have the bar.
/// </summary>
public sealed class StabClose : Component
{
    static readonly string[] marks = ["icon/new", "lock", "hand"];

    public GameView gameView = null!;
    public Button m_btnWeapon = null!, m_btnMate = null!;

    UIBookMarkPanel? Bar => gameView.uiBookMarkPanel;

    protected override void Started()
    {
        m_btnWeapon.Clicked += () => Bar?.OnClickBtnWeapon();
        m_btnMate.Clicked += () => Bar?.OnClickBtnMate();
    }

    protected override void LateUpdate()
    {
        if (Bar is not { } bar) return;
        bar.Node.Shown = false;
        Follow(m_btnWeapon, bar.BtnWeapon);
        Follow(m_btnMate, bar.BtnMate);
    }

    static void Follow(Button button, Node tab)
    {
        foreach (string mark in marks) button.Node.Find(mark)!.Shown = tab.Find(mark)?.Shown == true;
        button.Node.Find("icon")!.Get<Image>()!.Colour = tab.Find("icon")!.Get<Image>()!.Colour;
    }

    protected override void Destroyed()
    {
        if (Bar is { } bar && bar.Exists()) bar.Node.Shown = true;
    }
}
