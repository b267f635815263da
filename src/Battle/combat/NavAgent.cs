using System.Numerics;
using Engine;

/// <summary>
/// Walks to a place, always the way it looks, and the slower the more it still has to turn. It knows no way around anything: the ways of the
/// night shift are laid accordingly.
/// </summary>
public sealed class NavAgent : Component
{
    const float TurnsIn = .25f, Fastest = 90 * Angles.Degree;        // a second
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
    public float Distance => Way.Length();

    Vector3 Way => (destination - Node.Position) with { Y = 0 };

    protected override void Update()
    {
        pace = Math.Clamp(pace + (isStopped ? -Time.Delta : Time.Delta) / GathersIn, 0, 1);
        if (pace == 0) return;
        float step = speed * pace * Time.Delta;
        if (!isStopped)
        {
            if (Distance <= step) (step, pace) = (0, 0);
            else step *= MathF.Max(0, MathF.Cos(Turn(Way)));
        }
        Node.Position -= Node.Forward * step;
    }

    /// <summary>Turns a little towards a point.</summary>
    public void Face(Vector3 point) => Turn((point - Node.Position) with { Y = 0 });

    /// <summary>Looks at a point at once, before anybody sees it.</summary>
    public void Begin(Vector3 point) => Node.Rotation = Angles.Look((Node.Position - point) with { Y = 0 });

    /// <summary>Turns a little, and tells the angle that it had to turn. Models look along -Z.</summary>
    float Turn(Vector3 way)
    {
        if (way.LengthSquared() < 1e-4f) return 0;
        var ahead = -Node.Forward;
        float angle = MathF.Atan2(ahead.Z * way.X - ahead.X * way.Z, ahead.X * way.X + ahead.Z * way.Z), most = Fastest * Time.Delta;
        float turn = Math.Clamp(angle * MathF.Min(1, Time.Delta / TurnsIn), -most, most);
        Node.Rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, turn) * Node.Rotation;
        return angle;
    }
}
