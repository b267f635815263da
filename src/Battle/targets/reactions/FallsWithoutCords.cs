using Engine;
using vettle;

/// <summary>Whom balloons carry on cords sinks a little with each that bursts, and falls with the last one: onto the ground, and on his bottom. Clips "falls" and "lands" beside this tell how he takes it.</summary>
public sealed class FallsWithoutCords : Component
{
    const float Gravity = 26, Hangs = .25f;     // for a moment he doesn't notice
    const float Sits = 82;                      // degrees that his legs are turned ahead
    const float Looks = 1;                      // seconds, at whoever did it
    const float Sinks = .22f, Dips = .6f;       // with each balloon, within so many seconds

    public float Bottom;                        // below his own place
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
        float way = MathF.Max(Node.Position.Y - Bottom * Node.WorldScale.Y - ground.Point.Y, 0), seconds = MathF.Sqrt(2 * way / Gravity);
        IsFalling = true;
        foreach (var leg in body.Children.Where(static c => c.Name.StartsWith("leg", StringComparison.Ordinal)))
            leg.TurnTo(Angles.Turn(Sits, 0, 0), Hangs);             // out of his way, however he has kicked
        Tween.After(Hangs + seconds + Looks, () => IsFalling = false, Node);
        Tween.After(Hangs, () =>
        {
            Node.Get<ClipPlayer>()?.Play("falls", Hangs);
            Node.RiseTo(Node.Position.Y - way, seconds).With(Easing.InQuad).Then(() =>
            {
                Node.Get<ClipPlayer>()?.Play("lands");
                body.Get<Face>()?.Laugh();
            });
        }, Node);
    }
}
