/*
 * Runs the physics step on small scenes and checks where bodies come to rest, what pushes do to
 * them and who is told of a touch. Tests build nodes with Ground and Thing, let time pass with
 * Steps or World.Step, and compare places by Near, which allows for the small errors of a
 * simulation. The expected numbers follow from a step of a sixtieth of a second, gravity of 30
 * units/s² and a default box of size 1. Feeler and Lander sit on the nodes and record touches as
 * they are told.
 */
using System.Numerics;
using Engine;
using Showroom;
using Xunit;

namespace Unit;

/// <summary>Writes down who touches it.</summary>
public sealed class Feeler : Component, ITouched
{
    public readonly List<string> Felt = [];
    public void Touched(Collider own, Collider other) => Felt.Add($"{own.Node.Name}-{other.Node.Name}@{Layers.Name(other.Node.Layer)}");
}

/// <summary>Several write down together in which order they land.</summary>
public sealed class Lander : Component, ITouched
{
    /// <summary>
    /// Can be replaced, because the test puts one shared list into its Landers; that list then
    /// shows the order across bodies.
    /// </summary>
    public List<string> All = [];
    public void Touched(Collider own, Collider other) => All.Add(own.Node.Name);
}

public sealed class BodyTests : FreshWorld
{
    public BodyTests()
    {
        Models.Know();
    }

    /// <summary>
    /// The box is 2 high with its middle at -1, so the surface lies at height 0 and a cube of 1
    /// rests on it at .5.
    /// </summary>
    static Node Ground(float width = 100)
    {
        var ground = new Node("ground") { LocalPosition = new(0, -1, 0), Layer = Layers.Number("Ground") };
        ground.Add(new BoxCollider { Size = new(width, 2, width) });
        return ground;
    }

    /// <summary>
    /// The place is local: under a parent it is scaled and turned with it. Without a shape the
    /// thing is a cube of 1.
    /// </summary>
    static Body Thing(Vector3 at, Collider? shape = null, Node? parent = null)
    {
        var node = new Node("thing", parent) { LocalPosition = at };
        node.Add(shape ?? new BoxCollider());
        return node.Add<Body>();
    }

    static void Near(Vector3 expected, Vector3 actual, float by = .03f) =>
        Assert.True(Vector3.Distance(expected, actual) <= by, $"expected {expected}, got {actual}");

    // ---------------------------------------------------------------- falling and resting

    /// <summary>Or a round would go on differently on each machine.</summary>
    [Fact]
    public void WhoLandsInTheSameStepIsToldInTheOrderInWhichTheyWereMade()
    {
        Ground();
        List<string> landed = [];
        for (int i = 0; i < 20; i++)
        {
            // 7 and 20 share no factor, so the 20 places differ and lie 3 apart: 0 stands at -30,
            // 1 at -9, 2 at 12, 3 at -27. The order of making is thus not the order along x, and
            // the test can tell them apart.
            var body = Thing(new(i * 7 % 20 * 3 - 30, 2, 0));
            (body.Node.Name, body.Node.Add<Lander>().All) = ($"{i}", landed);
        }
        // Stops after the first step in which anything lands. They fall from the same height, so a
        // thing that landed a step later would be missing from the list.
        for (int i = 0; i < 60 && landed.Count == 0; i++) World.Step();
        Assert.Equal(Enumerable.Range(0, 20).Select(static i => $"{i}"), landed);
    }

    [Theory]
    [InlineData("box", .5f)]
    [InlineData("ball", .5f)]
    [InlineData("hull", 0)]             // stands on its foot, though its origin is not its middle
    public void ThingsFallRestAndSleep(string kind, float height)
    {
        Ground();
        var body = Thing(new(0, 3, 0), kind switch
        {
            "box" => new BoxCollider(),
            "ball" => new SphereCollider(),
            _ => new MeshCollider { Model = "wedge", Convex = true },
        });
        // Even the shortest fall here, 2.5 units, takes about 24 steps, so after 20 the thing is
        // still in the air.
        Steps(20);
        Assert.InRange(body.Velocity.Y, -11, -9);       // a third of a second at 30 units/s²
        Steps(200);
        Near(new(0, height, 0), body.Node.Position);
        Assert.True(body.IsResting);
    }

    [Theory]
    [InlineData("box")]
    [InlineData("capsule")]
    [InlineData("hull")]
    public void ThingsRestOnBoxesCapsulesAndHulls(string kind)
    {
        // The capsule has to lie on its side: then the top is at height 1 for the three kinds
        // alike, and a thing 1 high rests at 1.5.
        var shelf = new Node("shelf") { LocalAngles = kind == "capsule" ? new(0, 0, 90) : default };
        shelf.Add(kind switch
        {
            "box" => new BoxCollider { Size = new(4, 2, 4) },
            "capsule" => new CapsuleCollider { Radius = 1, Height = 9 },
            _ => new MeshCollider { Model = "table", Convex = true },
        });
        var body = Thing(new(0, 2, 0), new BoxCollider { Size = new(3, 1, 3) });
        Steps(150);
        Near(new(0, 1.5f, 0), body.Node.Position);
    }

    [Fact]
    public void ASleeperFallsWhenItsGroundLeaves()
    {
        Ground();
        var table = new Node("table") { LocalPosition = new(0, 1, 0) };
        table.Add(new BoxCollider { Size = new(4, 2, 4) });
        // Destroying comes last, since the table is used again after the other two. Its top is at
        // 2, so the thing sleeps at 2.5 and ends on the ground at .5.
        foreach (var leave in (Action[])[() => table.LocalPosition += new Vector3(9, 0, 0), () => table.Shown = false, table.DestroyNow])
        {
            (table.LocalPosition, table.Shown) = (new(0, 1, 0), true);
            var body = Thing(new(0, 2.6f, 0));
            Steps(150);
            Assert.True(body.IsResting);
            table.LocalPosition = table.LocalPosition;  // written, but not moved
            Steps(1);
            Assert.True(body.IsResting);
            leave();
            Steps(120);
            Near(new(0, .5f, 0), body.Node.Position);
            // Left there, it would lie inside the table when that is put back.
            body.Node.DestroyNow();
        }
    }

    [Fact]
    public void SleepersNoticeWhatChangesUnderThem()
    {
        Ground();
        // Without gravity and with its axes fixed this body stays where it is, yet it can be let
        // go later. Its top is at 2.5, so the thing rests at 3.
        var shelf = Thing(new(0, 2, 0), new BoxCollider { Size = new(4, 1, 4) });
        (shelf.Gravity, shelf.Fixed) = (false, Axes.All);
        var body = Thing(new(0, 3, 0));
        Steps(100);
        Assert.True(body.IsResting);
        // The top sinks from 2.5 to 2.1, and the sleeper has to wake and follow to 2.6.
        shelf.Get<BoxCollider>()!.Size = new(4, .2f, 4);
        shelf.Kinematic = true;                             // carried by its node from now on
        Steps(100);
        Near(new(0, 2.6f, 0), body.Node.Position);
        Assert.Equal(default, body.Velocity);
        shelf.Get<BoxCollider>()!.Size = new(4, 1, 4);      // grows under it
        Steps(100);
        Near(new(0, 3, 0), body.Node.Position, .06f);
        (shelf.Kinematic, shelf.Gravity, shelf.Fixed) = (false, true, Axes.None);
        // The shelf, let go, drops to .5 with its top at 1, and the thing comes down with it to
        // 1.5.
        Steps(150);
        Near(new(0, 1.5f, 0), body.Node.Position, .06f);
    }

    [Fact]
    public void AMovingShelfCarriesWhatLiesOnIt()
    {
        var shelf = new Node("shelf") { LocalPosition = new(0, -1, 0) };
        shelf.Add(new BoxCollider { Size = new(6, 2, 6) });
        var body = Thing(new(0, .5f, 0));
        Steps(60);
        for (int i = 0; i < 120; i++)
        {
            // The shelf has no body, its node is just written. 120 steps of .05 make 6; the
            // tolerance of .4 leaves room for slipping while the thing takes up speed.
            shelf.LocalPosition += new Vector3(.05f, 0, 0);
            World.Step();
        }
        Near(new(6, .5f, 0), body.Node.Position, .4f);
    }

    [Fact]
    public void TwoRunsAreAlikeAndASteadyStepAllocatesNothing()
    {
        string Run()
        {
            World.Reset();
            Ground();
            // ToList is needed: Select is lazy, and going through it again below would make 30
            // more things.
            var all = Enumerable.Range(0, 30).Select(i =>
            {
                var body = Thing(new(i % 3 * .7f, 1 + i, i % 2 * .3f), (i % 3) switch
                {
                    0 => new BoxCollider(),
                    1 => new CapsuleCollider { Radius = .3f },
                    _ => new MeshCollider { Model = "wedge", Convex = true },
                });
                body.AddForce(new(i * 10, 0, 100));
                body.AddOwnTorque(new(0, i, 30));
                return body;
            }).ToList();
            Steps(150);
            // Floats print with enough digits to tell them apart, so the texts compare the runs
            // exactly.
            string end = string.Join('|', all.Select(b => $"{b.Node.Position} {b.Node.Rotation}"));
            // Something must still move when the places are noted, so that the runs are compared
            // in the midst of the tumble and not in a settled heap.
            Assert.Contains(all, b => !b.IsResting);
            Steps(150);
            Assert.Equal(0, Heap.BytesOf(() => Steps(10)));
            return end;
        }
        Assert.Equal(Run(), Run());
    }

    // ---------------------------------------------------------------- pushes

    [Fact]
    public void ForcesLastAStepImpulsesDoNotAndBothOutliveAWrittenVelocity()
    {
        var body = Thing(default);
        (body.Gravity, body.Mass) = (false, 2);
        Steps(2);
        body.AddForce(new(0, 0, 600));
        body.AddForce(new(0, 0, 600));
        body.AddImpulse(new(4, 0, 0));
        // Replaces the velocity at once but leaves the waiting pushes alone. In the step, 1200 of
        // force on a mass of 2 gives 600 / 60 = 10 along z, and the impulse 4 / 2 = 2 along x,
        // both on top of the written 3.
        body.Velocity = new(0, 3, 0);
        Assert.Equal(new(0, 3, 0), body.Velocity);
        Steps(1);
        Near(new(2, 3, 10), body.Velocity);
        // Were the force still acting, z would grow by 10 a step.
        Steps(5);
        Near(new(2, 3, 10), body.Velocity, .3f);
    }

    [Fact]
    public void TorqueActsAboutTheWorldsOrTheOwnAxes()
    {
        // Gives the spin after one step. A torque of 10 for a sixtieth of a second, over an
        // inertia of 1/6, makes 1.
        Vector3 Turned(Action<Body> push)
        {
            var body = Thing(default);
            (body.Gravity, body.MaxSpin) = (false, 5);
            body.Node.LocalAngles = new(0, 90, 0);          // its z looks along the world's x
            push(body);
            Steps(1);
            var spin = body.Spin;
            body.Node.DestroyNow();
            return spin;
        }
        Near(new(0, 0, 1), Turned(b => b.AddTorque(new(0, 0, 10))), .1f);        // a cube of mass 1: a sixth of inertia
        Near(new(1, 0, 0), Turned(b => b.AddOwnTorque(new(0, 0, 10))), .1f);
        // Uncut, this would be a spin of 100; MaxSpin holds it at 5.
        Assert.Equal(5, Turned(b => b.AddTorque(new(0, 1000, 0))).Length(), .1f);
    }

    [Fact]
    public void ABlastPushesAwayAndUpWithinItsRadius()
    {
        var (near, far, outside) = (Thing(new(1, 0, 0)), Thing(new(0, 0, 2)), Thing(new(4, 0, 0)));
        foreach (var body in (Body[])[near, far, outside])
        {
            body.Gravity = false;
            // The ranges below fit a push that fades evenly to nothing at radius 3: at distance 1
            // it is 200 * 2/3 / 60, about 2.2, at distance 2 about 1.1. The .05 adds a little
            // upward push. Gravity is off because one step of it would take .5 from the speed
            // upwards.
            body.AddBlast(200, Vector3.Zero, 3, .05f);
        }
        Steps(1);
        Assert.InRange(near.Velocity.X, 2, 2.3f);
        Assert.InRange(near.Velocity.Y, .05f, .2f);
        Assert.InRange(far.Velocity.Z, 1, 1.2f);
        Assert.Equal(default, outside.Velocity);
    }

    [Fact]
    public void FixedAxesHoldUntilTheyAreCleared()
    {
        var body = Thing(new(0, 9, 0));
        // Along x the impulse of 2 carries the thing 1 unit in 30 steps. Gravity, the 3 along z
        // and the torque must have no effect, and the rotation stays the identity exactly.
        body.Fixed = Axes.MoveY | Axes.MoveZ | Axes.Turn;
        body.AddImpulse(new(2, 0, 3));
        body.AddTorque(new(50, 50, 50));
        Steps(30);
        Near(new(1, 9, 0), body.Node.Position, .05f);
        Assert.Equal(Quaternion.Identity, body.Node.Rotation);
        body.Fixed = Axes.None;
        body.Velocity = default;
        // Half a second of free fall is nearly 4 units, from 9 to below 6.
        Steps(30);
        Assert.True(body.Node.Position.Y < 6);
    }

    // ---------------------------------------------------------------- in the tree

    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void PiecesStayInTheTreeButNotInTheGripOfAMovingParent(float mirror)
    {
        Ground();
        var target = new Node("target") { LocalPosition = new(0, 2, 0), LocalScale = new(mirror * 3, 3, 3), LocalAngles = new(0, 40, 0) };
        var body = Thing(new(.5f, 1, 0), parent: target);       // a cube of 1, three times as large in the world
        body.Kinematic = true;
        Steps(5);
        Near(target.ToWorldPoint(new(.5f, 1, 0)), body.Node.Position);
        // From here on the body keeps its own course in the world: it must fall straight down
        // although its parent moves .1 and turns 3 degrees a step. The cube is 3 wide in the world
        // and so rests at 1.5.
        body.Kinematic = false;
        Steps(1);
        var at = body.Node.Position;
        for (int i = 0; i < 150; i++)
        {
            target.LocalPosition += new Vector3(.1f, 0, 0);
            target.LocalAngles += new Vector3(0, 3, 0);
            World.Step();
        }
        Near(at with { Y = 1.5f }, body.Node.Position, .05f);
        Assert.Same(target, body.Node.Parent);
        body.Node.Position = new(0, 20, 0);                     // written by the game: taken as it is
        Steps(1);
        Assert.InRange(body.Node.Position.Y, 19.9f, 20.01f);
    }

    [Fact]
    public void PartsMadeSolidAtRunTimeFallWithoutAHole()
    {
        Ground();
        var piece = new Node("piece") { LocalPosition = new(0, 3, 0) };
        // Without a collider it falls through the ground. The test doesn't make it kinematic; the
        // engine must do so by itself somewhere below -500.
        var empty = new Node("shell") { LocalPosition = new(9, 3, 0) }.Add<Body>();     // nothing to touch with
        var body = piece.Add<Body>();
        // The push comes before there is a shape, and the mesh turns convex after it was added;
        // the piece must land on its foot all the same. The blast is straight below it, so x and z
        // stay 0.
        body.AddBlast(200, new(0, 2, 0), 3, .05f);
        var mesh = piece.Add(new MeshCollider { Model = "wedge" });
        ((MeshCollider)mesh).Convex = true;
        Steps(200);
        Near(new(0, 0, 0), piece.Position, .1f);
        Steps(200);
        Assert.True(empty.Kinematic && empty.Node.Position.Y < -500);       // nothing falls for ever
    }

    [Fact]
    public void ABodyTakesTheShapeOfWhatIsSwitchedOnBelow()
    {
        Ground();
        var body = Thing(new(0, 5, 0));
        // The foot ends 2.5 below the middle of the body and carries it at that height. Switched
        // off, it leaves the body its own cube, which sinks to .5.
        var foot = new Node("foot", body.Node) { LocalPosition = new(0, -2, 0) }.Add<BoxCollider>();
        foot.Size = new(3, 1, 3);
        Steps(150);
        Near(new(0, 2.5f, 0), body.Node.Position, .05f);
        foot.On = false;
        Steps(100);
        Near(new(0, .5f, 0), body.Node.Position, .05f);
    }

    // ---------------------------------------------------------------- touches

    [Fact]
    public void ATouchIsToldOnceToBothSides()
    {
        var ground = Ground().Add<Feeler>();
        var body = Thing(new(0, 3, 0));
        var feeler = body.Node.Add<Feeler>();
        // With a bounce the thing could leave the ground and touch it anew.
        body.Bounce = 0;
        Steps(120);
        Assert.Equal(["thing-ground@Ground"], feeler.Felt);
        Assert.Equal(["ground-thing@Default"], ground.Felt);
    }

    [Fact]
    public void ATriggerFeelsThoughItsNodeIsOnlyWritten()
    {
        var target = new Node("target") { LocalPosition = new(0, 0, 10), Layer = Layers.Number("Target") };
        target.Add(new BoxCollider());
        var grenade = new Node("grenade");
        // Sits on the node of the body while the collider sits on a child, so a touch must reach
        // the body's node and still name the fuse as its own collider.
        var feeler = grenade.Add<Feeler>();
        grenade.Add<Body>().Kinematic = true;
        new Node("fuse", grenade).Add(new SphereCollider { Trigger = true });
        // The target reaches from 9.5 to 10.5 and the fuse .5 around its middle, so they meet for
        // several steps of a round but are told once. The jump back from 19 to 0 leads across the
        // target and must not count as a touch.
        for (int round = 0; round < 2; round++)
            for (int z = 0; z < 20; z++)
            {
                grenade.Position = new(0, 0, z);
                World.Step();
            }
        Assert.Equal(["fuse-target@Target", "fuse-target@Target"], feeler.Felt);
    }
}
