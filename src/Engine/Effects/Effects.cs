namespace Engine;

/// <summary>Moves particles, trails and marks on.</summary>
static class Effects
{
    internal static void Step() { }
}
