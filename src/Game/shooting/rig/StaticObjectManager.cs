using Engine;

/// <summary>Starts levels, and keeps what they share.</summary>
public static class StaticObjectManager
{
    /// <summary>The place that is shot in.</summary>
    public static Node? goField;
}
