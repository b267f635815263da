using System.Numerics;
using Engine;

namespace Drive;

// Aims as a hand does.
public sealed partial class Script
{
    const float PadX = 320, PadY = 420;         // where the finger goes down
    const float Reach = 300;                    // pixels that it moves from there
    const float Close = .01f;                   // degrees between crosshair and target that a hand is content with
    const int CalmSteps = 4, MostSteps = 900;

    /// <summary>Drags until the crosshair in the picture stands on a node. <see cref="Release"/> shoots.</summary>
    public void Aim(string path) => Aim(Find(path) ?? throw new Failure($"{path} is missing or hidden"));

    /// <summary>The same for a node that shares its name with others.</summary>
    public void Aim(Node node)
    {
        if (World.FindAny<Shooter>() is not { } shooter) throw new Failure("nobody holds a weapon");
        var target = node.Get<TargetData>()?.shape.center ?? node;
        if (Input.Touches.Count == 0) Press(PadX, PadY);
        Until(() => shooter is { Status: Shooter.Shoot_Status.Aiming, aimStatus: Shooter.Aiming_Status.Aim_End }, 5, "the weapon is up");

        // The weapon turns the faster the farther the finger has gone, and slows down by itself.
        const float Share = .1f, Goes = .993f;
        var ratio = GamePredata.Instance.HumanRotRatio;
        var speedAPixel = new Vector2(ratio.Y, ratio.X) * .3f;
        Vector2 pad = Input.Pointer, finger = pad, aim = Seen(shooter.m_transScopePos!), goal = Seen(target);
        for (int steps = 0, calm = 0; calm < CalmSteps; steps++)
        {
            if (steps == MostSteps) throw new Failure($"the crosshair does not reach {node}: {goal - aim} degrees are left");
            var (aimNow, goalNow) = (Seen(shooter.m_transScopePos!), Seen(target));
            var wanted = (goalNow - aimNow) * Share + (goalNow - goal);
            finger += (wanted - (aimNow - aim) * Goes) / speedAPixel;
            finger = Vector2.Clamp(finger, pad - new Vector2(Reach), pad + new Vector2(Reach));
            (aim, goal) = (aimNow, goalNow);
            calm = Vector2.Distance(aim, goal) < Close ? calm + 1 : 0;
            Move(finger.X, finger.Y);
        }

        // degrees to the right and up, as the eye sees it
        Vector2 Seen(Node node)
        {
            var way = node.Position - shooter.eyeCamera.Node.Position;
            return new Vector2(MathF.Atan2(way.X, way.Z), MathF.Atan2(way.Y, new Vector2(way.X, way.Z).Length())) / Angles.Degree;
        }
    }
}
