using System.Numerics;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;

namespace Engine;

/// <summary>
/// What bodies rest on and bounce off: all colliders that no force moves. Only those beside an awake body are brought along.
/// </summary>
static partial class Simulation
{
    const float Reach = .5f;            // how far around a body its surroundings are looked up
    const float Leap = 3;               // who gets farther in one step has not pushed anybody on the way

    static readonly List<Collider> moving = [];
    static readonly List<Arbiter> ghosts = [];      // contacts with what has gone elsewhere

    static void LookAround(Body body)
    {
        foreach (var shape in body.Solid!.Shapes)
        {
            var box = shape.WorldBoundingBox;
            var margin = new Vector3(Reach) + Vector3.Abs(body.Solid.Velocity.Plain()) * Time.Step * 2;
            var near = Physics.Within(new(box.Min.Plain() - margin, box.Max.Plain() + margin));
            for (int i = 0; i < near.Count; i++)
                if (near[i] is { Carrier: null, CanRest: true } c && c.NearAt != step) Bring(c);
        }
        foreach (var contact in body.Solid.Contacts)
        {
            if (Other(contact, body.Solid) is not Collider c) continue;
            if (c.NearAt != step || Passes(body.Colliders[0], c.Fixture!)) ghosts.Add(contact);
        }
    }

    /// <summary>Pieces of broken things pass whatever moves: between it and the ground, they would be pressed into the ground.</summary>
    static bool Passes(Collider? piece, RigidBody other) => piece is { IsScrap: true } && other.MotionType == MotionType.Kinematic;

    /// <summary>Puts a collider that no force moves where its node is, or on the way there.</summary>
    static void Bring(Collider c)
    {
        bool wasNear = c.NearAt == step - 1 && c.FixtureMoves != Collider.Reshaped;
        c.NearAt = step;
        if (c.Fixture != null && c.FixtureMoves == c.Node.Moves) return;
        c.Refresh();
        var (at, turn) = (c.Solid.Centre, c.Node.Rotation);
        var local = c.Solid.From(at, turn);
        if (c.Fixture == null)
        {
            c.Fixture = world!.CreateRigidBody();
            c.Fixture.MotionType = MotionType.Static;
            c.Fixture.Tag = c;
            c.Fixture.AddShape(new Shape(c) { Solid = local }, MassInertiaUpdateMode.Preserve);
            wasNear = false;
        }
        var solid = c.Fixture;
        ((Shape)solid.Shapes[0]).Solid = local;
        var way = at - solid.Position.Plain();
        if (!wasNear || way.Length() > Leap)
        {
            (solid.Orientation, solid.Position) = (turn.ForBodies(), at.ForBodies());
            c.FixtureMoves = c.Node.Moves;
            return;
        }
        if (solid.MotionType == MotionType.Static) solid.MotionType = MotionType.Kinematic;
        var by = turn * Quaternion.Conjugate(solid.Orientation.Plain());
        if (by.W < 0) by = -by;
        solid.Velocity = (way / Time.Step).ForBodies();
        solid.AngularVelocity = (new Vector3(by.X, by.Y, by.Z) * 2 / Time.Step).ForBodies();
        if (way.LengthSquared() < 1e-10f && by.W > .9999999f) c.FixtureMoves = c.Node.Moves;
        else moving.Add(c);
    }

    /// <summary>Whether something under a resting body has moved or gone.</summary>
    static bool HasLostGround(RigidBody solid)
    {
        foreach (var contact in solid.Contacts)
            if (Other(contact, solid) is Collider c && !(c.CanRest && StandsStill(c))) return true;
        return false;
    }

    /// <summary>The body or collider on the other side of a contact.</summary>
    static object? Other(Arbiter contact, RigidBody one) => (contact.Body1 == one ? contact.Body2 : contact.Body1).Tag;

    static bool StandsStill(Collider c)
    {
        if (c.FixtureMoves == c.Node.Moves) return true;
        c.Refresh();
        if (c.FixtureMoves == Collider.Reshaped) return false;
        if (Vector3.DistanceSquared(c.Solid.Centre, c.Fixture!.Position.Plain()) > 1e-8f) return false;
        if (MathF.Abs(Quaternion.Dot(c.Node.Rotation, c.Fixture.Orientation.Plain())) < .9999999f) return false;
        c.FixtureMoves = c.Node.Moves;      // written, but to where it was
        return true;
    }

    /// <summary>Wakes whatever touches something that will not be there as it was.</summary>
    static void Rouse(RigidBody solid)
    {
        foreach (var contact in solid.Contacts) if (Other(contact, solid) is Body body) body.IsPushed = true;
    }

    /// <summary>A collider is gone for good; what rested on it falls.</summary>
    public static void Forget(Collider c)
    {
        if (c.Fixture == null) return;
        Rouse(c.Fixture);
        world!.Remove(c.Fixture);
        c.Fixture = null;
    }
}
