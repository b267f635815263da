using System.Numerics;
using Engine;

/// <summary>Stands behind all targets, so that a shot that misses them ends somewhere. There is one for all battles.</summary>
public sealed class MissCollider : Component
{
    static MissCollider? _go;

    Vector3 home;

    public static MissCollider? ctorOne() =>
        _go.Exists() ? _go : _go = Resources.Load<Node>("UnPack/MissingFire")?.Instantiate().Get<MissCollider>();

    protected override void Created() => home = Node.LocalPosition;

    /// <summary>Puts it so far behind a distance.</summary>
    public void SetEnvs(float distace, float add_value, Node parent)
    {
        Node.SetParent(parent, keepWorld: false);
        (Node.LocalPosition, Node.LocalAngles) = (home with { Z = distace + add_value }, Vector3.Zero);
    }
}

/// <summary>Keeps a shadow lying as it lay, however the target above it turns.</summary>
public sealed class TargetShadow : Component
{
    Quaternion original_Rot;

    protected override void Started() => original_Rot = Node.Rotation;
    protected override void LateUpdate() => Node.Rotation = original_Rot;
}
