using Engine;
using vettle;

/// <summary>A card that shows a gesture, again and again until it is closed.</summary>
public sealed class NewGuidance : Component
{
    const float Grows = .2f;

    public Button btnClose = null!;
    public ClipPlayer ani = null!;

    Action? then;

    /// <summary>Shows the card, and goes on when the player has closed it.</summary>
    public static void Open(Action then)
    {
        if (Resources.Load<Node>("UnPack/NewGuidance")?.Instantiate().Get<NewGuidance>() is { } card) card.then = then;
        else then();
    }

    protected override void Started()
    {
        btnClose.Clicked += Close;
        PlayAni();
    }

    void PlayAni()
    {
        btnClose.Node.LocalScale = default;
        Later(EngineAnimUtility.SafePlay(ani, "GuideStart"), () =>
        {
            btnClose.Node.ScaleTo(1, Grows).With(Easing.OutBack);
            ani.Play("GuideAnimation");
        });
    }

    void Close() => Get<Entrance>()!.Close(then);
}
