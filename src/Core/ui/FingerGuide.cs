using Engine;

/// <summary>A place of a layout at which a hand taps, to show what to click.</summary>
public sealed class FingerGuide : Component
{
    protected override void Created() => Resources.Load<Node>("UnPack/FingerGuide")?.Instantiate(Node);
}
