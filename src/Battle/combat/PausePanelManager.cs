using Engine;

/// <summary>The face that a pause has in the night shift. It tells what waits at the end of the night, and what hats have brought: they are paid even if he leaves.</summary>
public sealed class PausePanelManager : Component
{
    public Button btnMain = null!, btnReplay = null!, btnClose = null!;
    public ClipPlayer mAnimation = null!;
    public Label hats = null!, pays = null!;

    public void OnPause()
    {
        pays.Text = $"+{Words.Number(NightShift.Gold)}";
        OpenGoldBoxCtrl.ShowHats(hats, World.FindAny<Shooter>()?.mCurPlayer?.headShot ?? 0);
    }
}
