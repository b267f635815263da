using System.Numerics;
using Jitter2.Dynamics;

namespace Engine;

/// <summary>Ways to move and axes to turn about, all along the world's axes.</summary>
[Flags]
public enum Axes { None = 0, MoveX = 1, MoveY = 2, MoveZ = 4, TurnX = 8, TurnY = 16, TurnZ = 32, Move = 7, Turn = 56, All = 63 }

/// <summary>
/// Lets a node fall, fly and collide with the shape of all colliders here and below. The node stays where it hangs; a moving
/// parent does not drag it along. While it is kinematic its node alone moves it. Turning speeds are radians a second.
/// </summary>
public sealed class Body : Component
{
    public bool Kinematic, Gravity = true;
    public float Mass = 1;
    public float MaxSpin = 10;
    public float Friction = .5f, Bounce = .2f;
    public Axes Fixed;                          // what it can't do

    internal readonly List<Collider> Colliders = [];        // here and below, hidden ones too, but not those of bodies below
    internal bool HasAllColliders;
    internal RigidBody? Solid;                  // while it is not kinematic
    internal Vector3 Middle;                    // centre of mass, as the node sees it
    internal (Vector3, Quaternion) Written;     // what its node was given last; something else there was written by the game
    internal int MovesSeen;                     // of its node, when it was held in place last
    internal object? Group = null;              // of bodies that belong together
    internal ulong InGroup, Passes;             // its bit there, and those whom it passes through
    internal bool IsHeld = false;                       // what others write into the node doesn't count
    internal bool IsPushed;                     // something below is new
    internal bool IsAwake;                      // moves in this step
    internal Vector3 Impulse, Twist;            // gathered for the next physics step
    Vector3 velocity, spin;

    /// <summary>Units a second.</summary>
    public Vector3 Velocity
    {
        get => velocity;
        set => (velocity, IsPushed) = (value, true);
    }

    /// <summary>Turning speed about the world's axes.</summary>
    public Vector3 Spin
    {
        get => spin;
        set => (spin, IsPushed) = (value, true);
    }

    /// <summary>It lies still, or its node carries it.</summary>
    public bool IsResting => Solid is not { IsActive: true };

    /// <summary>A force that acts through the next physics step; forces add up, whatever is written in between.</summary>
    public void AddForce(Vector3 force) => AddImpulse(force * Time.Step);

    /// <summary>A push at once: the velocity changes by impulse / mass.</summary>
    public void AddImpulse(Vector3 impulse) => (Impulse, IsPushed) = (Impulse + impulse, true);

    /// <summary>A torque about the world's axes that acts through the next physics step.</summary>
    public void AddTorque(Vector3 torque) => (Twist, IsPushed) = (Twist + torque * Time.Step, true);

    /// <summary>The same about the node's own axes.</summary>
    public void AddOwnTorque(Vector3 torque) => AddTorque(Vector3.Transform(torque, Node.Rotation));

    /// <summary>A force away from a point, weaker with the distance; lift sets that point lower, so that things fly up.</summary>
    public void AddBlast(float force, Vector3 centre, float radius, float lift = 0)
    {
        var middle = Node.Position + Vector3.Transform(Middle, Node.Rotation);
        float near = 1 - Vector3.Distance(middle, centre) / radius;
        var way = middle - centre + Vector3.UnitY * lift;
        if (near > 0) AddForce((way.LengthSquared() > 1e-8f ? Vector3.Normalize(way) : Vector3.UnitY) * force * near);
    }

    protected internal override void Enabled() => Simulation.Add(this);
    protected internal override void Disabled() => Simulation.Drop(this);

    internal void SetMotion(Vector3 newVelocity, Vector3 newSpin) => (velocity, spin) = (newVelocity, newSpin);
}

/// <summary>
/// For components that want to know who touches them: told once when a touch begins, on the node of the collider and on that
/// of its body. A touch takes a body on one side at least, and a trigger or a body that is not kinematic.
/// </summary>
public interface ITouched
{
    void Touched(Collider own, Collider other);
}
