using Engine;

namespace Showroom;

/// <summary>Aims where the finger is, and shoots when it is lifted.</summary>
public sealed class Popgun : Component
{
    public float Range = 500;

    /// <summary>The last toy that was hit.</summary>
    public Toy? Prey { get; private set; }

    protected override void Update()
    {
        if (Input.Touches is not [{ Phase: TouchPhase.Ended } touch, ..] || Camera.Main is not { } eye) return;
        var (from, direction) = eye.Ray(touch.Position);
        Prey = Physics.Ray(from, direction, Range, out var hit) ? hit.Collider.Node.GetAbove<Toy>() : null;
        Prey?.Hit();
    }
}
