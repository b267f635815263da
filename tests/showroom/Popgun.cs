using Engine;

namespace Showroom;

/// <summary>Aims where the finger is, and shoots when it is lifted, unless a screen is there.</summary>
public sealed class Popgun : Component
{
    public float Range = 500;
    public Node? Flash;
    public float Push = 5, Knock = 100;     // the speed that pieces take along, and the force on a figure

    /// <summary>The last toy that was hit.</summary>
    public Toy? Prey { get; private set; }

    protected override void Update()
    {
        if (Input.Touches is not [{ Phase: TouchPhase.Ended } touch, ..] || Pointer.Under(touch.Position).Count > 0) return;
        Get<SoundSource>()?.Play();
        Flash?.PlayEffects();
        var (from, direction) = Get<Camera>()!.Ray(touch.Position);
        Prey = null;
        if (!Physics.Ray(from, direction, Range, out var hit)) return;
        var node = hit.Collider.Node;
        Prey = node.GetAbove<Toy>();
        Prey?.Hit(hit.Point, -direction);
        node.GetAbove<Breakable>()?.Break(hit.Point, direction * Push);
        if (node.GetAbove<Ragdoll>() is { } figure) figure.Fall([figure.PartOf(hit.Collider) ?? 0], direction * Knock, hit.Point);
    }
}
