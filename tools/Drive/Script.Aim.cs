using System.Numerics;
using Engine;

namespace Drive;

// Aims as a hand does.
public sealed partial class Script
{
    const float PadX = 320, PadY = 420;         // where the finger goes down
    const float Beyond = 200;                   // a held mouse may leave the window so far
    const float Close = .01f;                   // degrees between crosshair and target that a hand is content with
    const int CalmSteps = 4, MostSteps = 900;

    /// <summary>Drags until the crosshair in the picture stands on a node. <see cref="Release"/> shoots.</summary>
    public void Aim(string path) => Aim(Find(path) ?? throw new Failure($"{path} is missing or hidden"));

    /// <summary>The same for a node that shares its name with others, to so many degrees: less for what never rests. Who lets go follows nothing that has left.</summary>
    public void Aim(Node node, float within = Close, bool letsGo = false)
    {
        if (World.FindAny<Shooter>() is not { } shooter) throw new Failure("nobody holds a weapon");
        var target = node.Get<TargetData>()?.shape.center ?? node;
        if (Input.Touches.Count == 0) Press(PadX, PadY);
        bool isShotgun = shooter.mCurPlayer?.weaponType == Global.WeaponType.Shotgun;       // stays up between shots
        Until(() => shooter.Status == Shooter.Shoot_Status.Aiming && (isShotgun || shooter.aimStatus == Shooter.Aiming_Status.Aim_End), 5, "the weapon is up");

        // A rifle has weight: of its last movement, a part goes on. A shotgun follows the finger.
        const float Share = .2f, GoesOn = 1 - Engine.Time.Step / AimController.Resistance_Time;
        bool follows = AimController.Follows(shooter.mCurPlayer!.weaponType);
        Vector2 finger = Input.Pointer, aim = Seen(shooter.m_transScopePos!), goal = Seen(target);
        for (int steps = 0, calm = 0; calm < CalmSteps; steps++)
        {
            if (!QV.Util.DragProcessor.IsActivated) throw new Failure("the weapon can't be aimed any more");
            if (letsGo && !node.IsShown) throw new Failure($"{node} is gone");
            if (steps == MostSteps) throw new Failure($"the crosshair does not reach {node}: {goal - aim} degrees are left");
            var (aimNow, goalNow) = (Seen(shooter.m_transScopePos!), Seen(target));
            var wanted = (goalNow - aimNow) * Share + (goalNow - goal);
            finger += Push(follows ? wanted : wanted - (aimNow - aim) * GoesOn);
            finger = Vector2.Clamp(finger, new(-Beyond), new(Camera.ScreenWidth + Beyond, Camera.ScreenHeight + Beyond));
            (aim, goal) = (aimNow, goalNow);
            calm = Vector2.Distance(aim, goal) < within ? calm + 1 : 0;
            Move(finger.X, finger.Y);
        }

        // the movement that makes the weapon turn by so much, or turn so much faster
        Vector2 Push(Vector2 turn) => turn == Vector2.Zero ? turn : turn * (turn.Length() / AimController.Push(turn, shooter.mCurPlayer!.weaponType).Length());

        // degrees to the right and up, as the eye sees it
        Vector2 Seen(Node node)
        {
            var way = node.Position - shooter.eyeCamera.Node.Position;
            return new Vector2(MathF.Atan2(way.X, way.Z), MathF.Atan2(way.Y, new Vector2(way.X, way.Z).Length())) / Angles.Degree;
        }
    }
}
