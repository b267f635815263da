using Engine;

namespace vettle;

/// <summary>A short word that stands on the screen while something could not be saved, and goes as soon as it is.</summary>
public sealed class NotSaved : Component
{
    public Node tip = null!;

    protected override void Update() => tip.Shown = Storage.IsOwing;
}
