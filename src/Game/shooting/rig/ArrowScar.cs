using Engine;

/// <summary>The mark that a shot leaves.</summary>
public sealed class ArrowScar : Component
{
    /// <summary>Lets all cameras see it.</summary>
    public void ChangeChildLayer() => Node.SetLayer(0);
}
