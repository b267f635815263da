namespace Engine;

/// <summary>Moves all clips and state machines on.</summary>
static class Clips
{
    internal static void Step() { }
}
