namespace Engine;

/// <summary>Values that move by themselves.</summary>
public static class Tween
{
    internal static void Step() { }
}
