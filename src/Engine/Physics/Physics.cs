namespace Engine;

public static partial class Physics
{
    /// <summary>Moves all bodies by 1/60 s, then tells who has begun to touch whom.</summary>
    internal static void Step()
    {
        Simulation.Step();
        Touches.Step();
    }

    /// <summary>Called when tweens and clips have moved everything: parents do not drag their bodies along.</summary>
    internal static void Hold() => Simulation.Hold();

    internal static void Reset()
    {
        (HitsTriggers, checkedAt) = (true, -1);
        Touches.Reset();
        Simulation.Reset();
        Debris.Reset();
    }
}
