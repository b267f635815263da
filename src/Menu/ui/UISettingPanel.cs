using Engine;
using QVCore;

/// <summary>The sheet below the menu's gear: music, effects, and the way out.</summary>
public sealed class UISettingPanel : Component
{
    const float Open = 170, Seconds = .25f;

    public Button btnSetting = null!, btnQuit = null!;
    public Rect rect = null!;                   // a mask; what it shows stands still
    public Node notch = null!;                  // of the sheet, below the gear
    public Skin gear = null!;

    bool isOpen;

    protected override void Created()
    {
        rect.Node.Shown = false;
        btnSetting.Clicked += Fold;
        notch.Get<Button>()!.Clicked += Fold;           // by Escape
        btnQuit.Clicked += static () => EngineFacade.Instance.SendNotification(Notices.Quit);
    }

    void Fold()
    {
        isOpen = !isOpen;
        UIManager.CancelCurrCoroutine();
        Core.Sound.Play(isOpen ? "UI_BUTTON" : "UI_SETTINGMISS");
        notch.Shown = isOpen;
        gear.Paint = isOpen ? Kit.Gold : Kit.Blue;
        Tween.CancelAll(rect.Node);
        if (!rect.Node.Shown) rect.Height = 0;
        rect.Node.Shown = true;
        rect.SizeTo(new(rect.Width, isOpen ? Open : 0), Seconds).With(Easing.OutCubic).Then(() => rect.Node.Shown = isOpen);
    }
}
