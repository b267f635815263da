using System.Numerics;
using Engine;

/// <summary>
/// Walks straight to a place, looking where it goes. It knows no way around anything: the ways of the night shift are laid accordingly.
/// </summary>
public sealed class NavAgent : Component
{
    const float TurnsIn = .25f;

    public float speed = 3;                     // units a second

    /// <summary>Where it goes. A new one lets it set out.</summary>
    public Vector3 destination
    {
        get;
        set => (field, isStopped) = (value, false);
    }

    public bool isStopped { get; set; } = true;

    public bool IsMoving => !isStopped && Distance > 0;

    /// <summary>What is left of its way on the ground.</summary>
    public float Distance => ((destination - Node.Position) with { Y = 0 }).Length();

    protected override void Update()
    {
        if (isStopped) return;
        var way = (destination - Node.Position) with { Y = 0 };
        float far = way.Length(), step = speed * Time.Delta;
        if (far < 1e-3f) return;
        Node.Position += far > step ? way / far * step : way;
        Face(destination);
    }

    /// <summary>Turns a little towards a point. Models look along -Z.</summary>
    public void Face(Vector3 point)
    {
        var away = (Node.Position - point) with { Y = 0 };
        if (away.LengthSquared() > 1e-4f) Node.Rotation = Quaternion.Slerp(Node.Rotation, Angles.Look(away), MathF.Min(1, Time.Delta / TurnsIn));
    }
}
