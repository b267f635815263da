using System.Numerics;

namespace Engine;

/// <summary>Moves its node to and fro about its place, each at its own moment: a balloon in the air, a plate on its nail.</summary>
public sealed class Sway : Component
{
    public Vector3 Move, Turn;              // how far to each side, in units and degrees
    public float Seconds = 3;               // until it is back

    Vector3 place, angles;
    float phase;

    protected internal override void Started()
    {
        (place, angles) = (Node.LocalPosition, Node.LocalAngles);
        phase = Time.Now / Seconds + place.X * .13f;
    }

    protected internal override void Update()
    {
        phase = (phase + Time.Delta / Seconds) % 1;
        float wave = MathF.Sin(phase * MathF.Tau);
        Node.LocalPosition = place + Move * wave;
        if (Turn != Vector3.Zero) Node.LocalAngles = angles + Turn * wave;
    }
}
