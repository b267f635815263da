using System.Numerics;
using Engine;

/// <summary>A dark spot on the ground below something that flies, however high. A clip beside it or below may move that.</summary>
public sealed class ShadowPlane : Component
{
    const float High = 100, Ahead = 4, Deep = 10000, Over = .02f;

    Node? shadow, followed;
    Mesh? mesh;                                 // without it there is no shadow
    float ground;

    protected override void Started() => Initialize();

    /// <summary>Looks for the ground.</summary>
    public void Initialize()
    {
        if (!Physics.Ray(Node.Position + new Vector3(0, High, Ahead), -Vector3.UnitY, Deep, out var hit, Layers.Mask("Ground"))) return;
        (ground, followed, mesh) = (hit.Point.Y, Node.GetBelow<ClipPlayer>()?.Node ?? Node, Get<Mesh>());
        shadow ??= Resources.Load<Node>("UnPack/ShadowPlane")?.Instantiate(followed);
    }

    protected override void LateUpdate()
    {
        if (!shadow.Exists() || !followed.Exists()) return;
        (shadow.Position, shadow.Rotation) = (followed.Position with { Y = ground + Over }, Quaternion.Identity);
        shadow.Shown = mesh is not { On: false };
    }
}
