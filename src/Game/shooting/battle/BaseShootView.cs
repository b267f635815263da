using Engine;

/// <summary>What a battle shows, whatever its rules.</summary>
public class BaseShootView : Component
{
    /// <summary>Carries all targets.</summary>
    public Node transTarget = null!;
}
