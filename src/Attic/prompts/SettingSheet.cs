using Engine;
using QVCore;

/// <summary>Music, effects and the way out, on something that comes and goes. While it moves it can't be turned round.</summary>
public abstract class SettingSheet : Component
{
    protected enum SettingAnimStatus { Hide, Showing, Show, Hiding }

    public Node sheet = null!;

    protected SettingAnimStatus Status { get; private set; }

    /// <summary>Begins to come or to go, and tells how long that lasts.</summary>
    protected abstract float Move(bool isComing);

    /// <summary>Opens it, or closes it when it is open.</summary>
    public void switchFullSetting()
    {
        if (Status is SettingAnimStatus.Showing or SettingAnimStatus.Hiding) return;
        bool isComing = Status == SettingAnimStatus.Hide;
        Status = isComing ? SettingAnimStatus.Showing : SettingAnimStatus.Hiding;
        Core.Sound.Play(isComing ? "UI_BUTTON" : "UI_SETTINGMISS");
        sheet.Shown = true;
        Later(Move(isComing), () =>
        {
            Status = isComing ? SettingAnimStatus.Show : SettingAnimStatus.Hide;
            sheet.Shown = isComing;
        });
    }
}

/// <summary>A drawer at the foot of the screen. A press beside it closes it.</summary>
public sealed class SettingPanel : SettingSheet
{
    public Machine animator = null!;

    protected override float Move(bool isComing)
    {
        animator.Play(isComing ? "UI_Setting_Show" : "UI_Setting_Hide");
        return animator.Length;
    }

    protected override void Update()
    {
        if (Status == SettingAnimStatus.Show && Input.Touches.Count > 0 && !Pointer.IsOver("miss")) switchFullSetting();
    }
}

/// <summary>A board that comes down on ropes. One can rate the game there, too.</summary>
public sealed class SettingView : SettingSheet
{
    public Button btn = null!, btn_evaluate = null!;
    public ClipPlayer ani = null!;

    protected override void Created()
    {
        btn.Clicked += switchFullSetting;
        btn_evaluate.Clicked += ToEvaluate;
    }

    protected override float Move(bool isComing) => ani.Play(isComing ? "SettingAniEnter" : "SeetingAniOut");

    static void ToEvaluate() => Resources.Load<Node>("UnPack/EvaluationPanel")?.Instantiate();
}
