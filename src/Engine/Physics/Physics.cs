using System.Numerics;

namespace Engine;

public static partial class Physics
{
    /// <summary>Throws all bodies away from a point, the near ones farthest; lift makes them fly up.</summary>
    public static void Blast(Vector3 centre, float radius, float force, float lift = 0)
    {
        foreach (var body in Simulation.Bodies) if (!body.Kinematic) body.AddBlast(force, centre, radius, lift);
    }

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
