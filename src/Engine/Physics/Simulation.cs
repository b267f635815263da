using System.Numerics;
using Jitter2;
using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;
using Jitter2.Dynamics.Constraints;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>
/// Moves the bodies. Only they live in the library's world all the time; of everything that stands still or is moved by its
/// node, just what lies next to a body is brought there. When all bodies rest, a step is a look at each.
/// </summary>
static class Simulation
{
    const float Gravity = 30;           // five units are a metre: a little slow, so that a break can be seen
    const float Reach = .5f;            // how far around a body its surroundings are looked up

    static readonly List<Body> bodies = [];
    static readonly List<Collider> moving = [];
    static readonly List<Arbiter> ghosts = [];          // contacts with what has gone elsewhere
    static readonly List<Joint> joints = [];            // not made yet
    static Jitter2.World? world;
    static int step;
    static bool isWarm;

    /// <summary>All bodies that are shown and switched on, kinematic ones too.</summary>
    public static List<Body> Bodies => bodies;

    public static Collider ColliderOf(RigidBodyShape shape) => ((Shape)shape).Collider;

    /// <summary>The shape of a collider, as its body sees it.</summary>
    sealed class Shape(Collider collider) : RigidBodyShape
    {
        public readonly Collider Collider = collider;
        public Solid Solid;

        public override void SupportMap(in JVector direction, out JVector result) => Solid.SupportMap(direction, out result);
        public override void GetCenter(out JVector point) => Solid.GetCenter(out point);

        public override void CalculateBoundingBox(in JQuaternion turn, in JVector at, out JBoundingBox box)
        {
            var (low, high) = Solid.From(Vector3.Zero, Quaternion.Conjugate(turn.Plain())).Bounds();
            box = new(low.ForBodies() + at, high.ForBodies() + at);
        }
    }

    sealed class Pairs : IBroadPhaseFilter
    {
        public bool Filter(IDynamicTreeProxy a, IDynamicTreeProxy b)
        {
            if (a is not Shape { RigidBody: { } one } first || b is not Shape { RigidBody: { } other } second || one == other) return false;
            if (one.Tag is Body { Group: { } group } && other.Tag is Body && ((Body)other.Tag).Group == group) return false;
            return IsThere(first) && IsThere(second);
        }

        /// <summary>A surrounding that was not looked up in this step may have gone elsewhere.</summary>
        static bool IsThere(Shape s) => s.RigidBody.Tag is Body || s.Collider.NearAt == step;
    }

    static Jitter2.World Fresh() => new() { Gravity = new(0, -Gravity, 0), SolveMode = SolveMode.Deterministic };

    /// <summary>
    /// Lets the library try itself out beside the main thread, or the first thing that falls would hold the game up for a tenth
    /// of a second while its code is made ready.
    /// </summary>
    public static void WarmUp()
    {
        if (isWarm) return;
        isWarm = true;
        Loading.Beside<object>(() =>
        {
            using var trial = Fresh();
            RigidBody Box(float height, MotionType motion)
            {
                var body = trial.CreateRigidBody();
                body.AddShape(new Shape(null!) { Solid = new() { X = Vector3.UnitX, Y = Vector3.UnitY, Z = Vector3.UnitZ } });
                (body.Position, body.MotionType) = (new(0, height, 0), motion);
                return body;
            }
            Box(0, MotionType.Static);
            Tie(trial, Box(2.1f, MotionType.Dynamic), Box(4.2f, MotionType.Dynamic), Vector3.UnitY * 3, Vector3.UnitY, Vector3.UnitY, 30);
            for (int i = 0; i < 40; i++) trial.Step(Time.Step, false);
            return null;
        });
    }

    public static void Add(Body body)
    {
        WarmUp();
        bodies.Add(body);
        body.HasAllColliders = false;
    }

    public static void Drop(Body body)
    {
        bodies.Remove(body);
        Release(body);
    }

    public static void Step()
    {
        step++;
        bool awake = false;
        for (int i = 0; i < bodies.Count; i++) awake |= bodies[i].IsAwake = Prepare(bodies[i]);
        foreach (var joint in joints) Tie(joint);
        joints.Clear();
        if (!awake) return;
        foreach (var body in bodies) if (body.IsAwake) LookAround(body);
        foreach (var contact in ghosts) world!.Remove(contact);
        ghosts.Clear();
        world!.Step(Time.Step, false);
        foreach (var c in moving) (c.Fixture!.Velocity, c.Fixture.AngularVelocity) = (default, default);
        moving.Clear();
        foreach (var body in bodies) if (body.Solid is { IsActive: true }) Read(body);
    }

    // ---------------------------------------------------------------- bodies

    /// <summary>Brings a body in line with what the game has written; true when it is awake.</summary>
    static bool Prepare(Body body)
    {
        if (!body.HasAllColliders) Gather(body);
        if (body.Kinematic)
        {
            Release(body);
            (body.Impulse, body.Twist, body.IsPushed) = (default, default, false);
            return false;
        }
        var solid = body.Solid ?? Make(body);
        foreach (var c in body.Colliders)
            if (c.CanRest != (c.Carrier == body))
            {
                Form(body, solid);
                body.IsPushed = true;
                break;
            }
        var node = body.Node;
        if (!body.IsHeld && (node.LocalPosition, node.LocalRotation) != body.Written) Place(body, solid);
        if (!solid.IsActive && HasLostGround(solid)) body.IsPushed = true;
        if (!body.IsPushed) return solid.IsActive;
        Push(body, solid);
        return true;
    }

    static void Gather(Body body)
    {
        body.HasAllColliders = true;
        body.Colliders.Clear();
        body.Node.GetAll(body.Colliders, hidden: true);
        body.Colliders.RemoveAll(c => c.Body != body);
    }

    static RigidBody Make(Body body)
    {
        world ??= Fresh();
        world.BroadPhaseFilter ??= new Pairs();
        var solid = world.CreateRigidBody();
        solid.Tag = body;
        solid.DeactivationTime = TimeSpan.FromSeconds(.5);
        solid.DeactivationThreshold = body.IsHeld ? (1, 1) : (.4f, .6f);
        solid.Damping = body.IsHeld ? (.01f, .1f) : (0, .02f);      // round things and jointed figures come to rest, too
        solid.BeginCollide += Touches.Begin;
        body.Solid = solid;
        Form(body, solid);
        Place(body, solid);
        body.IsPushed = true;
        return solid;
    }

    static void Release(Body body)
    {
        if (body.Solid == null) return;
        world!.Remove(body.Solid);
        body.Solid = null;
        foreach (var c in body.Colliders) if (c.Carrier == body) c.Carrier = null;
        body.SetMotion(default, default);
    }

    /// <summary>Gives a body the shape of its colliders, its mass and its centre.</summary>
    static void Form(Body body, RigidBody solid)
    {
        solid.ClearShapes(MassInertiaUpdateMode.Preserve);
        var (at, turn) = (body.Node.Position, body.Node.Rotation);
        var whole = new Weight();
        foreach (var c in body.Colliders)
        {
            c.Carrier = c.CanRest ? body : null;
            if (c.Carrier == null) continue;
            c.Refresh();
            whole.Add(c.Solid.From(at, turn));
        }
        body.Middle = whole.Middle;
        foreach (var c in body.Colliders)
            if (c.Carrier == body)
                solid.AddShape(new Shape(c) { Solid = c.Solid.From(at + Vector3.Transform(body.Middle, turn), turn) }, MassInertiaUpdateMode.Preserve);
        solid.SetMassInertia(whole.Inertia(body.Mass), body.Mass);
        Place(body, solid);
    }

    static void Place(Body body, RigidBody solid)
    {
        var node = body.Node;
        solid.Orientation = node.Rotation.ForBodies();
        solid.Position = (node.Position + Vector3.Transform(body.Middle, node.Rotation)).ForBodies();
        body.Written = (node.LocalPosition, node.LocalRotation);
    }

    static void Push(Body body, RigidBody solid)
    {
        solid.AffectedByGravity = body.Gravity;
        solid.AllowedMotion = (MotionAxes)(int)(Axes.All & ~body.Fixed);
        (solid.Friction, solid.Restitution) = (body.Friction, body.Bounce);
        if (MathF.Abs(solid.Mass - body.Mass) > 1e-6f) Form(body, solid);
        var twist = Vector3.Transform(body.Twist, Quaternion.Conjugate(body.Node.Rotation));
        var spin = Vector3.Transform(JVector.Transform(twist.ForBodies(), solid.InverseInertia).Plain(), body.Node.Rotation);
        solid.Velocity = (body.Velocity + body.Impulse / body.Mass).ForBodies();
        solid.AngularVelocity = Slow(body.Spin + spin, body.MaxSpin).ForBodies();
        solid.SetActivationState(true);
        (body.Impulse, body.Twist, body.IsPushed) = (default, default, false);
    }

    static Vector3 Slow(Vector3 spin, float most) => spin.LengthSquared() > most * most ? Vector3.Normalize(spin) * most : spin;

    /// <summary>Takes over what the step has made of a body.</summary>
    static void Read(Body body)
    {
        var solid = body.Solid!;
        var spin = solid.AngularVelocity.Plain();
        if (spin.LengthSquared() > body.MaxSpin * body.MaxSpin) solid.AngularVelocity = (spin = Slow(spin, body.MaxSpin)).ForBodies();
        body.SetMotion(solid.Velocity.Plain(), spin);
        Write(body);
    }

    static void Write(Body body)
    {
        var (node, turn) = (body.Node, body.Solid!.Orientation.Plain());
        node.Rotation = turn;
        node.Position = body.Solid.Position.Plain() - Vector3.Transform(body.Middle, turn);
        body.Written = (node.LocalPosition, node.LocalRotation);
    }

    /// <summary>Called when everything else has moved: bodies stay where they are in the world, whatever their parents did.</summary>
    public static void Hold()
    {
        foreach (var body in bodies)
        {
            if (body.Solid == null || body.Kinematic) continue;
            var node = body.Node;
            if (body.IsHeld || (node.LocalPosition, node.LocalRotation) == body.Written && node.Moves != body.MovesSeen) Write(body);
            _ = node.Position;
            body.MovesSeen = node.Moves;
        }
    }

    // ---------------------------------------------------------------- joints

    /// <summary>A ball joint where the child's node stands. The child's axis swings up to some degrees away from the parent's.</summary>
    public readonly record struct Joint(Body Parent, Body Child, Vector3 Axis, float Swing);

    /// <summary>Ties two bodies together before the next step, for as long as neither is carried by its node.</summary>
    public static void Join(in Joint joint) => joints.Add(joint);

    static void Tie(in Joint joint)
    {
        if (joint.Parent.Solid is not { } parent || joint.Child.Solid is not { } child) return;
        var (onParent, onChild) = (Vector3.Transform(joint.Axis, joint.Parent.Node.Rotation), Vector3.Transform(joint.Axis, joint.Child.Node.Rotation));
        Tie(world!, parent, child, joint.Child.Node.Position, onParent, onChild, joint.Swing);
    }

    static void Tie(Jitter2.World into, RigidBody parent, RigidBody child, Vector3 at, Vector3 onParent, Vector3 onChild, float swing)
    {
        into.CreateConstraint<BallSocket>(parent, child).Initialize(at.ForBodies());
        float now = MathF.Acos(Math.Clamp(Vector3.Dot(onParent, onChild), -1, 1)) / Angles.Degree;
        if (MathF.Max(now + 5, swing) is < 175 and var most)        // who is bent farther already is not thrown back
            into.CreateConstraint<ConeLimit>(parent, child).Initialize(onParent.ForBodies(), onChild.ForBodies(), AngularLimit.FromDegree(0, most));
        into.CreateConstraint<TwistAngle>(parent, child).Initialize(onParent.ForBodies(), onChild.ForBodies(), AngularLimit.FromDegree(-35, 35));
    }

    // ---------------------------------------------------------------- what bodies rest on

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
            if (Other(contact, body.Solid) is Collider c && c.NearAt != step) ghosts.Add(contact);
    }

    /// <summary>Puts a collider that no force moves where its node is, or on the way there.</summary>
    static void Bring(Collider c)
    {
        bool wasNear = c.NearAt == step - 1;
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
        if (!wasNear || way.Length() > 3)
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
        if (Vector3.DistanceSquared(c.Solid.Centre, c.Fixture!.Position.Plain()) > 1e-8f) return false;
        if (MathF.Abs(Quaternion.Dot(c.Node.Rotation, c.Fixture.Orientation.Plain())) < .9999999f) return false;
        c.FixtureMoves = c.Node.Moves;      // written, but to where it was
        return true;
    }

    /// <summary>A collider is gone for good; what rested on it falls.</summary>
    public static void Forget(Collider c)
    {
        if (c.Fixture == null) return;
        foreach (var contact in c.Fixture.Contacts)
            if (Other(contact, c.Fixture) is Body body) body.IsPushed = true;
        world!.Remove(c.Fixture);
        c.Fixture = null;
    }

    public static void Reset()
    {
        world?.Dispose();
        world = null;
        step = 0;
    }
}

/// <summary>Sums up where the mass of some solids lies and how it resists turning.</summary>
struct Weight
{
    float volume;
    Vector3 sum, squares, products;         // of all places: x y z; xx yy zz; xy xz yz

    public readonly Vector3 Middle => volume > 0 ? sum / volume : default;

    public void Add(in Solid solid)
    {
        var (x, y, z, centre) = (solid.X, solid.Y, solid.Z, solid.Centre);
        if (solid.Corners is { } corners)
        {
            var (low, high) = (corners[0], corners[0]);
            foreach (var c in corners) (low, high) = (Vector3.Min(low, c), Vector3.Max(high, c));
            var half = (high - low) / 2;
            (x, y, z, centre) = (x * half.X, y * half.Y, z * half.Z, solid.Out((low + high) / 2));
        }
        float r = solid.Radius;
        float v = r > 0 ? MathF.PI * r * r * (y.Length() * 2 + r * 4 / 3) : 8 * MathF.Abs(Vector3.Dot(x, Vector3.Cross(y, z)));
        volume += v;
        sum += centre * v;
        squares += (centre * centre + (x * x + y * y + z * z) / 3 + new Vector3(r * r / 5)) * v;
        products += (Products(centre) + (Products(x) + Products(y) + Products(z)) / 3) * v;
    }

    public readonly JSymmetricMatrix Inertia(float mass)
    {
        if (volume <= 0) return new(mass * .1f, 0, 0, mass * .1f, 0, mass * .1f);
        var middle = Middle;
        Vector3 s = squares / volume - middle * middle, p = (products / volume - Products(middle)) * -mass;
        s = Vector3.Max(s, new Vector3((s.X + s.Y + s.Z) * .02f));      // needles and sheets would spin up wildly
        return new(mass * (s.Y + s.Z), p.X, p.Y, mass * (s.X + s.Z), p.Z, mass * (s.X + s.Y));
    }

    static Vector3 Products(Vector3 v) => new(v.X * v.Y, v.X * v.Z, v.Y * v.Z);
}
