using Engine;

/// <summary>Presses a button by itself when its node has been shown for a while: what only tells something closes so.</summary>
public sealed class LifeControl : Component
{
    public float lifeTime = 2;                  // seconds
    public Button closeButton = null!;

    Tween? ends;

    protected override void Enabled() => ends = Tween.After(lifeTime, () => closeButton.Clicked?.Invoke(), Node);
    protected override void Disabled() => ends?.Cancel();
}
