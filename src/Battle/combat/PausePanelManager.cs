using Engine;

/// <summary>The face that a pause has in the night shift. It tells what waits at the end of the night, and what hats and cleared halls have brought: they are paid even if he leaves.</summary>
public sealed class PausePanelManager : Component
{
    public Button btnMain = null!, btnReplay = null!, btnClose = null!;
    public ClipPlayer mAnimation = null!;
    public Label hats = null!, halls = null!, pays = null!;

    public void OnPause()
    {
        pays.Text = $"+{Words.Number(NightShift.Gold)}";
        var player = World.FindAny<Shooter>()?.mCurPlayer;
        OpenGoldBoxCtrl.ShowHats(hats, player?.headShot ?? 0);
        int cleared = (int)(player?.halls ?? 0);
        halls.Node.Shown = cleared > 0;
        halls.Text = Words.Of("Halls x{0}: +{1} coins", cleared, cleared * NightShift.PerHall);
    }
}
