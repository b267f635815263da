using Engine;

namespace Showroom;

/// <summary>Aims where the finger is, and shoots when it is lifted.</summary>
public sealed class Popgun : Component
{
    public float Range = 500;
    public float Push = 5, Knock = 100;     // the speed that pieces take along, and the force on a figure

    /// <summary>The last toy that was hit.</summary>
    public Toy? Prey { get; private set; }

    protected override void Update()
    {
        if (Input.Touches is not [{ Phase: TouchPhase.Ended } touch, ..] || Camera.Main is not { } eye) return;
        Get<SoundSource>()?.Play();
        var (from, direction) = eye.Ray(touch.Position);
        Prey = null;
        if (!Physics.Ray(from, direction, Range, out var hit)) return;
        var node = hit.Collider.Node;
        Prey = node.GetAbove<Toy>();
        Prey?.Hit();
        node.GetAbove<Breakable>()?.Break(hit.Point, direction * Push);
        if (node.GetAbove<Ragdoll>() is { } figure) figure.Fall([figure.PartOf(hit.Collider) ?? 0], direction * Knock, hit.Point);
    }
}
