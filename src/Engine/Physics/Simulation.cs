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
static partial class Simulation
{
    const float Gravity = 30;           // five units are a metre: a little slow, so that a break can be seen

    const float Bottom = -500;          // nothing falls for ever
    const float Twist = 35;             // degrees that a joint turns about its axis, either way

    static readonly List<Body> bodies = [];
    static readonly List<Joint> joints = [];            // not made yet
    static readonly Stack<RigidBody> spare = [];        // without a shape; new ones would allocate with every touch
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
            if (one.Tag is Body { Group: { } group } limb && other.Tag is Body next && next.Group == group && (limb.Passes & next.InGroup) != 0) return false;
            return IsThere(first) && IsThere(second) && !Passes(first.Collider, other) && !Passes(second.Collider, one);
        }

        /// <summary>A surrounding that was not looked up in this step may have gone elsewhere.</summary>
        static bool IsThere(Shape s) => s.RigidBody.Tag is Body || s.Collider.NearAt == step;
    }

    static Jitter2.World Fresh() => new()
    {
        Gravity = new(0, -Gravity, 0),
        SolveMode = SolveMode.Deterministic,
        BroadPhaseFilter = new Pairs(),
    };

    /// <summary>
    /// Makes the game's code ready beside the main thread and lets a chain of boxes fall there, or the first hit and the first figure
    /// that goes limp would hold the game up for some hundredths of a second.
    /// </summary>
    public static void WarmUp()
    {
        if (isWarm || World.IsDriven) return;       // nobody minds waiting there
        isWarm = true;
        joints.EnsureCapacity(32);
        Loading.Beside<object>(static () =>
        {
            const int Links = 14;
            Code.MakeReady();
            using var trial = Fresh();
            Body Box(int number, MotionType motion)
            {
                var body = new Node("trial", isPrototype: true) { LocalPosition = new(number * .4f, number * 1.1f, 0) }.Add<Body>();
                Prepare(trial, body);
                body.Solid!.BeginCollide -= Touches.Begin;      // the game's list is the main thread's
                float width = number == 0 ? 20 : .5f;
                body.Solid.AddShape(new Shape(null!) { Solid = new() { X = Vector3.UnitX * width, Y = Vector3.UnitY / 2, Z = Vector3.UnitZ * width } });
                body.Solid.MotionType = motion;
                return body;
            }
            Box(0, MotionType.Static);
            var last = Box(1, MotionType.Dynamic);
            for (int i = 2; i < Links; i++)
            {
                var next = Box(i, MotionType.Dynamic);
                Tie(trial, new(last, next, Vector3.UnitY, 30));
                last = next;
            }
            for (int i = 0; i < 120; i++) trial.Step(Time.Step, false);
            Read(last);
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
        for (int i = 0; i < bodies.Count; i++) awake |= bodies[i].IsAwake = Prepare(world ??= Fresh(), bodies[i]);
        foreach (var joint in joints) Tie(world!, joint);
        joints.Clear();
        if (!awake) return;
        foreach (var body in bodies) if (body.IsAwake) LookAround(body);
        foreach (var contact in ghosts) world!.Remove(contact);
        ghosts.Clear();
        world!.Step(Time.Step, false);
        foreach (var c in moving) (c.Fixture!.Velocity, c.Fixture.AngularVelocity) = (default, default);
        moving.Clear();
        foreach (var body in bodies) if (body.IsAwake) Read(body);
    }

    // ---------------------------------------------------------------- bodies

    /// <summary>Brings a body in line with what the game has written; true when it is awake.</summary>
    static bool Prepare(Jitter2.World into, Body body)
    {
        if (!body.HasAllColliders) Gather(body);
        if (body.Kinematic)
        {
            Release(body);
            (body.Impulse, body.Twist, body.IsPushed) = (default, default, false);
            return false;
        }
        var solid = body.Solid ?? Make(into, body);
        foreach (var c in body.Colliders)
            if (c.CanRest != (c.Carrier == body))
            {
                Form(body, solid);
                body.IsPushed = true;
                break;
            }
        var node = body.Node;
        if (!body.IsHeld && (node.LocalPosition, node.LocalRotation) != body.Written) Place(body, solid);
        if (solid.AffectedByGravity != body.Gravity || solid.AllowedMotion != Allowed(body)) body.IsPushed = true;
        if (!solid.IsActive && HasLostGround(solid)) body.IsPushed = true;
        if (!body.IsPushed)
        {
            if (!solid.IsActive) body.SetMotion(default, default);
            return solid.IsActive;
        }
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

    static RigidBody Make(Jitter2.World into, Body body)
    {
        if (into != world || !spare.TryPop(out var solid))
        {
            solid = into.CreateRigidBody();
            solid.BeginCollide += Touches.Begin;
        }
        solid.MotionType = MotionType.Dynamic;
        solid.Tag = body;
        solid.DeactivationTime = TimeSpan.FromSeconds(.5);
        solid.DeactivationThreshold = body.IsHeld ? (1, 1) : (.4f, .6f);
        solid.Damping = body.IsHeld ? (.005f, .05f) : (0, .02f);      // round things and jointed figures come to rest, too
        body.Solid = solid;
        Form(body, solid);
        Place(body, solid);
        body.IsPushed = true;
        return solid;
    }

    static void Release(Body body)
    {
        if (body.Solid == null) return;
        Rouse(body.Solid);
        if (body.Solid.Constraints.Count > 0) world!.Remove(body.Solid);
        else
        {
            body.Solid.ClearShapes(MassInertiaUpdateMode.Preserve);
            body.Solid.MotionType = MotionType.Static;
            spare.Push(body.Solid);
        }
        body.Solid = null;
        foreach (var c in body.Colliders) if (c.Carrier == body) c.Carrier = null;
        body.SetMotion(default, default);
    }

    /// <summary>Gives a body the shape of its colliders, its mass and its centre.</summary>
    static void Form(Body body, RigidBody solid)
    {
        Rouse(solid);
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
        at += Vector3.Transform(body.Middle, turn);
        foreach (var c in body.Colliders)
            if (c.Carrier == body) solid.AddShape(new Shape(c) { Solid = c.Solid.From(at, turn) }, MassInertiaUpdateMode.Preserve);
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
        solid.AllowedMotion = Allowed(body);
        (solid.Friction, solid.Restitution) = (body.Friction, body.Bounce);
        if (MathF.Abs(solid.Mass - body.Mass) > 1e-6f) Form(body, solid);
        var twist = Vector3.Transform(body.Twist, Quaternion.Conjugate(body.Node.Rotation));
        var spin = Vector3.Transform(JVector.Transform(twist.ForBodies(), solid.InverseInertia).Plain(), body.Node.Rotation);
        solid.Velocity = (body.Velocity + body.Impulse / body.Mass).ForBodies();
        solid.AngularVelocity = Slow(body.Spin + spin, body.MaxSpin).ForBodies();
        solid.SetActivationState(true);
        (body.Impulse, body.Twist, body.IsPushed) = (default, default, false);
    }

    static MotionAxes Allowed(Body body) => (MotionAxes)(int)(Axes.All & ~body.Fixed);

    static Vector3 Slow(Vector3 spin, float most) => spin.LengthSquared() > most * most ? Vector3.Normalize(spin) * most : spin;

    /// <summary>Takes over what the step has made of a body.</summary>
    static void Read(Body body)
    {
        var solid = body.Solid!;
        var spin = solid.AngularVelocity.Plain();
        if (spin.LengthSquared() > body.MaxSpin * body.MaxSpin) solid.AngularVelocity = (spin = Slow(spin, body.MaxSpin)).ForBodies();
        body.SetMotion(solid.Velocity.Plain(), spin);
        Write(body);
        if (solid.Position.Y < Bottom) body.Kinematic = true;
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

    static void Tie(Jitter2.World into, in Joint joint)
    {
        var (a, b) = (joint.Parent, joint.Child);
        if (a.Solid == null || b.Solid == null) return;
        Vector3 onParent = Vector3.Transform(joint.Axis, a.Node.Rotation), onChild = Vector3.Transform(joint.Axis, b.Node.Rotation);
        into.CreateConstraint<BallSocket>(a.Solid, b.Solid).Initialize(b.Node.Position.ForBodies());
        float now = MathF.Acos(Math.Clamp(Vector3.Dot(onParent, onChild), -1, 1)) / Angles.Degree;
        float swing = MathF.Max(now + 5, joint.Swing);          // who is bent farther already is not thrown back
        var (one, other) = (onParent.ForBodies(), onChild.ForBodies());
        if (swing < 175) into.CreateConstraint<ConeLimit>(a.Solid, b.Solid).Initialize(one, other, AngularLimit.FromDegree(0, swing));
        into.CreateConstraint<TwistAngle>(a.Solid, b.Solid).Initialize(one, other, AngularLimit.FromDegree(-Twist, Twist));
    }

    public static void Reset()
    {
        world?.Dispose();
        world = null;
        spare.Clear();
        step = 0;
    }
}
