namespace Engine;

/// <summary>What the player's hand does.</summary>
public static class Input
{
    internal static void Step() { }
}
