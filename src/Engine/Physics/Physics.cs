namespace Engine;

/// <summary>Queries, bodies and contacts.</summary>
public static class Physics
{
    internal static void Step() { }
}
