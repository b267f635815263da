using System.Numerics;
using Assets.Script.Utils;
using Engine;

/// <summary>Keeps a light's eye above something that moves, and fits it to what throws a shadow there. What it sees draws the renderer.</summary>
public sealed class ShadowProjector : Component
{
    const float FitsAfter = .5f;                // seconds: what has set out has its full size then

    public Camera? _lightCamera;
    public List<Mesh> CasterTarget = [];
    public Node? m_target;
    public float boundsOffset = 1;              // around the casters, to each side

    Vector3 m_localTargetPosition;
    bool m_followTarget;

    protected override void Created() => _lightCamera ??= Node.GetOrAdd<Camera>();

    /// <summary>From now on this is followed, and its mesh throws a shadow.</summary>
    public void addShadowCaster(Node trans)
    {
        if (trans.Get<Mesh>() is { } mesh) CasterTarget.Add(mesh);
        m_target = trans;
    }

    /// <summary>Stays where it is, as seen from its target.</summary>
    public void trackMoving()
    {
        if (!m_target.Exists()) return;
        (m_localTargetPosition, m_followTarget, Node.Shown) = (Node.ToLocal(m_target.Position), true, true);
        Later(FitsAfter, AdjustLightCamera);
    }

    protected override void LateUpdate()
    {
        if (m_followTarget && m_target.Exists()) Node.Position += m_target.Position - Node.ToWorldPoint(m_localTargetPosition);
    }

    public void AdjustLightCamera()
    {
        var (low, high) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        foreach (var mesh in CasterTarget)
        {
            if (!mesh.Exists() || mesh.Data?.Bounds() is not { } bounds) continue;
            for (int i = 0; i < 8; i++)
            {
                var corner = mesh.Node.ToWorldPoint(ShadowUtils.Corner(bounds.Low, bounds.High, i));
                (low, high) = (Vector3.Min(low, corner), Vector3.Max(high, corner));
            }
        }
        if (low.X > high.X) return;
        ShadowUtils.SetLightCamera(new Bounds(low - new Vector3(boundsOffset), high + new Vector3(boundsOffset)), _lightCamera!);
        if (m_target.Exists()) m_localTargetPosition = Node.ToLocal(m_target.Position);        // from here on it keeps this place
    }
}
