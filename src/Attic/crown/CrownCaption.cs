using Engine;
using vettle;

/// <summary>Says below a crown that a target has brought it. What else it takes says the panel itself.</summary>
public sealed class CrownCaption : Component
{
    public Label how = null!;

    protected override void Started()
    {
        if (World.FindAny<ShootView>() is not { isGetCrown: true }) return;
        (how.Text, how.Icon) = (Words.Of("Hit in time!"), Resources.Load<Sprite>("target"));
    }
}
