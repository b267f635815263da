using System.Numerics;
using Engine;

/// <summary>
/// Walks to a place, always the way it looks, and turns so slowly that its feet stand firm. It knows no way around anything: the ways of the
/// night shift are laid accordingly.
/// </summary>
public sealed class NavAgent : Component
{
    const float TurnsIn = .25f, Fastest = 36 * Angles.Degree;        // a second
    const float GathersIn = .2f;                // seconds until it is at its speed, and until it stands

    float pace;                                 // share of its speed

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
        pace = Math.Clamp(pace + (isStopped ? -Time.Delta : Time.Delta) / GathersIn, 0, 1);
        if (pace == 0) return;
        var way = (destination - Node.Position) with { Y = 0 };
        float far = way.Length(), step = speed * pace * Time.Delta;
        if (!isStopped && far > step) Turn(way, speed / far);
        else if (!isStopped) (step, pace) = (0, 0);
        Node.Position += Node.Forward * -step;
    }

    /// <summary>Turns a little towards a point.</summary>
    public void Face(Vector3 point) => Turn((point - Node.Position) with { Y = 0 }, 0);

    /// <summary>Looks at a point at once, before anybody sees it.</summary>
    public void Begin(Vector3 point) => Node.Rotation = Angles.Look((Node.Position - point) with { Y = 0 });

    // Models look along -Z. Who is under way turns quicker where a wider curve would lead past his goal.
    void Turn(Vector3 way, float nears)
    {
        if (way.LengthSquared() < 1e-4f) return;
        var ahead = -Node.Forward;
        float angle = MathF.Atan2(ahead.Z * way.X - ahead.X * way.Z, ahead.X * way.X + ahead.Z * way.Z);
        float most = MathF.Max(Fastest, 2 * nears * MathF.Sin(MathF.Min(MathF.Abs(angle), MathF.PI / 2))) * Time.Delta;
        float turn = Math.Clamp(angle * MathF.Min(1, Time.Delta / TurnsIn), -most, most);
        Node.Rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, turn) * Node.Rotation;
    }
}
