using Engine;

/// <summary>The face that a pause has in the night shift. It tells how many hats have flown so far.</summary>
public sealed class PausePanelManager : Component
{
    public Button btnMain = null!, btnReplay = null!, btnClose = null!;
    public ClipPlayer mAnimation = null!;
    public Label hats = null!;

    public void OnPause()
    {
        int count = World.FindAny<Shooter>()?.mCurPlayer?.headShot ?? 0;
        (hats.Node.Shown, hats.Text) = (count > 0, $"x{count}");
    }
}
