using Engine;
using QVCore;

/// <summary>The sheet below the menu's gear: music, effects, and the way out.</summary>
public sealed class UISettingPanel : Component
{
    const float Open = 170, Seconds = .25f, Apart = .1f, Small = .5f;

    public Button btnSetting = null!, btnQuit = null!;
    public Button beside = null!;               // folds it, as Escape does
    public Rect rect = null!;                   // a mask; what it shows stands still
    public Node notch = null!;                  // of the sheet, below the gear
    public Skin gear = null!;
    public List<Node> btnList = [];

    bool isOpen;

    protected override void Created()
    {
        rect.Node.Shown = false;
        btnSetting.Clicked += Fold;
        beside.Clicked += Fold;
        btnQuit.Clicked += static () => EngineFacade.Instance.SendNotification(Notices.Quit);
    }

    void Fold()
    {
        isOpen = !isOpen;
        UIManager.CancelCurrCoroutine();
        Core.Sound.Play(isOpen ? "UI_BUTTON" : "UI_SETTINGMISS");
        beside.Node.Shown = notch.Shown = isOpen;
        gear.Paint = isOpen ? Kit.Gold : Kit.Blue;
        if (isOpen) Unfold();
        Tween.CancelAll(rect.Node);
        if (!rect.Node.Shown) rect.Height = 0;
        rect.Node.Shown = true;
        rect.SizeTo(new(rect.Width, isOpen ? Open : 0), Seconds).With(Easing.OutCubic).Then(() => rect.Node.Shown = isOpen);
    }

    /// <summary>The buttons pop up one after another.</summary>
    void Unfold()
    {
        for (int i = 0; i < btnList.Count; i++)
        {
            var button = btnList[i];
            button.Shown = false;
            Later(i * Apart, () =>
            {
                (button.Shown, button.LocalScale) = (true, new(Small));
                button.ScaleTo(1, Seconds).With(Easing.OutCubic);
            });
        }
    }
}
