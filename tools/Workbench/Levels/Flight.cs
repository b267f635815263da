using System.Numerics;
using Engine;

namespace Workbench;

/// <summary>Flies the eye through a field, as far above the ground as the player's. One key acts at a time, the first of this order.</summary>
sealed class Flight : Component
{
    const float Speed = 20;                     // units and degrees a second
    const float Sky = 100, Deep = 1000;

    static readonly (Key Key, Vector3 Way, Vector3 Turn)[] keys =
    [
        (Key.W, Vector3.UnitZ, default), (Key.S, -Vector3.UnitZ, default), (Key.A, -Vector3.UnitX, default), (Key.D, Vector3.UnitX, default),
        (Key.Up, default, -Vector3.UnitX), (Key.Down, default, Vector3.UnitX), (Key.Left, default, -Vector3.UnitY), (Key.Right, default, Vector3.UnitY),
    ];

    Node? eye;
    (Vector3 At, Vector3 Angles) home, now;
    float tall;

    /// <summary>The picture isn't the player's.</summary>
    public bool IsAway => now != home;

    /// <summary>Takes the eye of a new stage, and brings it back to where the last one was.</summary>
    public void Take(Node fresh)
    {
        (eye, bool wasAway) = (fresh, IsAway);
        home = (eye.LocalPosition, eye.LocalAngles);
        tall = home.At.Y - (GroundBelow(home.At) ?? 0);
        if (wasAway) Stand(now);
        else now = home;
    }

    public void Return() => Stand(home);

    /// <summary>This is the player's picture from now on.</summary>
    public (Vector3 At, Vector3 Angles) Stay() => home = now;

    public override string ToString() => $"eye {Text(now.At)}  looks {Text(now.Angles)}";

    static string Text(Vector3 v) => FormattableString.Invariant($"{v.X:0.0} {v.Y:0.0} {v.Z:0.0}");

    void Stand((Vector3 At, Vector3 Angles) place) => (eye!.LocalPosition, eye.LocalAngles) = now = place;

    protected override void Update()
    {
        if (!eye.Exists() || Input.IsHeld(Key.LeftControl) || Pointer.IsWriting) return;
        foreach (var (key, way, turn) in keys)
        {
            if (!Input.IsHeld(key)) continue;
            float step = Speed * Time.Step;
            var at = now.At + Vector3.Transform(way * step, eye.LocalRotation);
            Stand((at with { Y = GroundBelow(at) + tall ?? at.Y }, (now.Angles + turn * step) with { Z = 0 }));
            return;
        }
    }

    static float? GroundBelow(Vector3 at) =>
        Physics.Ray(at + new Vector3(0, Sky, 0), -Vector3.UnitY, Deep, out var ground, Layers.Mask("Ground")) ? ground.Point.Y : null;
}
