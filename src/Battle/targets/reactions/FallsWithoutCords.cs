using Engine;
using vettle;

/// <summary>Whom balloons carry on cords sinks a little with each that bursts, and falls with the last one: onto the ground, and on his feet.</summary>
public sealed class FallsWithoutCords : Component
{
    const float Gravity = 26, Hangs = .25f, Springs = .5f;          // for a moment he doesn't notice
    const float Looks = 1;                      // seconds, at whoever did it
    const float Sinks = .22f, Dips = .6f;       // with each balloon, within so many seconds

    public float Feet;                         // below his own place
    public Node body = null!;                   // which the cords hang on

    Node[] cords = [];
    float height;                               // with all of them
    int held;
    Tween? sinking;

    /// <summary>He is on his way down, or has just landed.</summary>
    public bool IsFalling { get; private set; }

    protected override void Update()
    {
        var whole = Node.Parent!;               // clips move his own node
        if (cords.Length == 0)
        {
            cords = [.. body.Children.Where(static c => c.Name.StartsWith("cord", StringComparison.Ordinal))];
            (held, height) = (cords.Length, whole.Position.Y);
        }
        int hold = 0;
        foreach (var cord in cords) if (cord.IsShown) hold++;
        if (hold == held) return;
        held = hold;
        sinking?.Cancel();
        if (hold > 0)
        {
            sinking = whole.RiseTo(height - Sinks * (cords.Length - hold), Dips).With(Easing.OutBack);
            return;
        }
        On = false;
        Node.Get<ClipPlayer>()?.Stop();
        if (!Physics.Ray(Node.Position, -System.Numerics.Vector3.UnitY, 99, out var ground, Layers.Mask("Ground"))) return;
        float way = MathF.Max(Node.Position.Y - Feet * Node.WorldScale.Y - ground.Point.Y, 0), seconds = MathF.Sqrt(2 * way / Gravity);
        IsFalling = true;
        foreach (var leg in body.Children.Where(static c => c.Name.StartsWith("leg", StringComparison.Ordinal)))
            leg.TurnTo(System.Numerics.Quaternion.Identity, Hangs);           // he stands on them, however he has kicked
        Tween.After(Hangs + seconds + Looks, () => IsFalling = false, Node);
        Tween.After(Hangs, () => Node.RiseTo(Node.Position.Y - way, seconds).With(Easing.InQuad).Then(() =>
        {
            Tween.Number(0, 1, Springs, k =>
            {
                float flat = .22f * MathF.Exp(-4 * k) * MathF.Cos(3 * MathF.PI * k) * (1 - k);
                Node.LocalScale = new(1 + flat / 2, 1 - flat, 1 + flat / 2);
            }, Node);
            body.Get<Face>()?.Laugh();
        }), Node);
    }
}
