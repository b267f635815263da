/*
 * Puts a copy of the crate at the place and size asked for, breaks it from its own position with
 * the given force and removes it after two seconds; without the prefab nothing happens.
 */
using System.Numerics;
using Engine;

/// <summary>Splinters of a crate that fly wherever somebody wants them.</summary>
public sealed class WoodBreakEffectController : Component
{
    const float Lies = 2;

    public static void WoodBreakEffect(float defaultForce, Vector3 position, float woodScale)
    {
        if (Resources.Load<Node>("Prefabs/Effect/WoodBreakEffect")?.Instantiate() is not { } wood) return;
        (wood.Position, wood.LocalScale) = (position, new(woodScale));
        wood.Get<WoodBreakEffectController>()!.Explode(defaultForce);
    }

    void Explode(float force)
    {
        var crate = Get<Breakable>()!;
        crate.Force = force;
        crate.Break(Node.Position);
        Node.Destroy(Lies);
    }
}
