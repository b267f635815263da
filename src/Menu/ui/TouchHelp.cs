using System.Numerics;
using Engine;

/// <summary>Turns a model on show: slowly by itself, and quickly under the player's hand, from which it runs on.</summary>
public sealed class TouchHelp : Component
{
    const float maxSpeed = 130, autoroatationSpeed = 8, Push = 10, Friction = 1;        // degrees a second, and what a step adds or takes

    float tempSpeed = autoroatationSpeed;
    int touchDiversion;                         // of the last push: -1 to the right, 1 to the left

    public bool canRotate { get; set; } = true;

    protected override void PhysicsStep()
    {
        if (!canRotate) return;
        if (Input.Touches.Count == 0)
        {
            if (touchDiversion != 0) Brake(-touchDiversion * autoroatationSpeed);
        }
        else if (Input.Touches[0] is { Phase: TouchPhase.Moved, Movement.X: var way })
        {
            if (way != 0) touchDiversion = -MathF.Sign(way);
            tempSpeed = Math.Clamp(tempSpeed + Push * MathF.Sign(way), -maxSpeed, maxSpeed);
        }
        else if (Input.Touches[0].Phase == TouchPhase.Resting) Brake(0);
        else return;
        Node.LocalAngles -= new Vector3(0, tempSpeed * Time.Step, 0);
    }

    void Brake(float to) => tempSpeed = tempSpeed < to ? MathF.Min(tempSpeed + Friction, to) : MathF.Max(tempSpeed - Friction, to);
}
