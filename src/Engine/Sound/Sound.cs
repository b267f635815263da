namespace Engine;

/// <summary>What the game asks to be heard.</summary>
public static class Sound
{
    internal static void Step() { }
}
