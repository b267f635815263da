using Engine;
using QVCore;
using vettle;

/// <summary>Tells the player that a file of his could not be read, and what begins anew because of that.</summary>
public sealed class LostNotice : Component
{
    public Label words = null!;
    public Button goOn = null!;

    /// <summary>Opens when there is something to tell; false when there isn't.</summary>
    public static bool Open() =>
        (Player.instance.IsLost || Core.Player.IsLost || Settings.IsLost) && Resources.Load<Node>("UnPack/LostNotice")?.Instantiate() != null;

    protected override void Created()
    {
        words.Text = (Player.instance.IsLost, Core.Player.IsLost) switch
        {
            (true, false) => Words.Of("Your coins and weapons can't be read any more, so they begin anew. The old file is kept in Plinkfield's folder."),
            (false, true) => Words.Of("Your levels and medals can't be read any more, so they begin anew. The old file is kept in Plinkfield's folder."),
            (false, false) => Words.Of("Your settings can't be read any more, so they begin anew. Prizes that were still on their way are lost. The old file is kept in Plinkfield's folder."),
            _ => Words.Of("Your old game can't be read any more, so a new one begins. The old files are kept in Plinkfield's folder."),
        };
        goOn.Clicked += Node.Destroy;
    }
}
