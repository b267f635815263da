/*
 * Checks the physics queries: rays, sweeps of a capsule, overlaps and bounds. Colliders are placed
 * by At and then asked about, for the most part without a World.Step in between, since queries
 * have to see changes at once. Results land in one buffer of 30 hits, of which the returned count
 * is valid. Two tests compare the answers for hundreds of random placements with a slower,
 * independent check; their seeds are fixed, so a failure can be repeated.
 */
using System.Numerics;
using Engine;
using Showroom;
using Xunit;

namespace Unit;

public sealed class QueryTests : FreshWorld
{
    readonly Hit[] hits = new Hit[30];

    public QueryTests()
    {
        Models.Know();
    }

    /// <summary>
    /// Gives each collider a node of its own, and returns the collider so that a test can change it
    /// later or compare it with a hit.
    /// </summary>
    static T At<T>(Vector3 at, T collider, Node? parent = null) where T : Collider
    {
        new Node(collider.GetType().Name, parent) { LocalPosition = at }.Add(collider);
        return collider;
    }

    static void Near(Vector3 expected, Vector3 actual, float by = .002f) =>
        Assert.True(Vector3.Distance(expected, actual) <= by, $"expected {expected}, got {actual}");

    // ---------------------------------------------------------------- rays

    [Theory]
    [InlineData(0, 0, 1, 8, 0, 0, -1)]          // straight at the near face of a box from 8 to 12
    [InlineData(.1f, 0, 1, 8, 0, 0, -1)]        // any length of direction will do
    [InlineData(0, 0, 0, 0, 0, 0, 0)]           // no direction hits nothing
    [InlineData(0, 1, 0, 0, 0, 0, 0)]
    [InlineData(0, 0, -1, 0, 0, 0, 0)]
    public void ARayHitsTheNearFace(float x, float y, float z, float depth, float nx, float ny, float nz)
    {
        At(new(0, 0, 10), new BoxCollider { Size = new(4) });
        bool met = Physics.Ray(Vector3.Zero, new(x, y, z), 100, out var hit);
        Assert.Equal(depth > 0, met);
        // For the slanted ray this expects x = .1 / 1 * 8 = .8. Math.Max keeps a z of 0 from
        // dividing by zero; where nothing is met depth is 0, so the point must be zero as well.
        Near(new(x / Math.Max(z, 1) * depth, 0, depth), hit.Point);
        Near(new(nx, ny, nz), hit.Normal);
    }

    /// <summary>
    /// The first ray starts inside drum, box and sphere and must report none of them, just the wall
    /// behind.
    /// </summary>
    [Fact]
    public void ARayPassesWhatItStartsIn()
    {
        var drum = At(new(0, 0, 0), new CapsuleCollider { Radius = 2, Height = 8 });
        At(new(0, 0, 1), new BoxCollider { Size = new(3) });
        At(new(1, 0, 0), new SphereCollider { Radius = 3 });
        var wall = At(new(0, 0, 20), new BoxCollider { Size = new(9, 9, 1) });
        Assert.True(Physics.Ray(Vector3.Zero, Vector3.UnitZ, 100, out var hit));
        Assert.Same(wall, hit.Collider);
        Assert.True(Physics.Ray(new(0, 0, -50), Vector3.UnitZ, float.PositiveInfinity, out hit));
        // At a height of 3.5 the ray passes over the box, which ends at 1.5, and the sphere, which
        // ends at 3, but meets the round top of the drum. Its 60 units end at z = 10, before the
        // wall.
        Assert.Same(drum, Assert.Single(hits[..Physics.RayAll(new(0, 3.5f, -50), Vector3.UnitZ, 60, hits)]).Collider);
    }

    /// <summary>
    /// The spheres stand at z = 61 to 100 and were added farthest first, so the order can't come
    /// from the order of adding. With room for 30, those from 61 to 90 must stay. A length of 68
    /// reaches the front of the sphere at 68, which is at 67.8, but not the next: 8 hits.
    /// </summary>
    [Fact]
    public void AllHitsComeNearestFirstAndTheNearestStay()
    {
        var all = Enumerable.Range(0, 40).Select(i => At(new(0, 0, 100 - i), new SphereCollider { Radius = .2f })).ToArray();
        int count = Physics.RayAll(Vector3.Zero, Vector3.UnitZ, 500, hits);
        Assert.Equal(30, count);
        Assert.Equal(all.Reverse().Take(30), hits.Select(h => h.Collider));
        Assert.Equal(8, Physics.RayAll(Vector3.Zero, Vector3.UnitZ, 68, hits));
    }

    /// <summary>
    /// The wall stands behind the zone as a witness: hitting it shows that the ray works and that
    /// the zone is really out of the way.
    /// </summary>
    [Fact]
    public void QueriesSeeWhatTheSameCallHasDone()
    {
        var target = new Node("target") { LocalPosition = new(0, 0, 10) };
        var zone = At(Vector3.Zero, new BoxCollider(), target);
        var wall = At(new(0, 0, 30), new BoxCollider { Size = new(20, 20, 1) });
        Collider? Seen() => Physics.Ray(Vector3.Zero, Vector3.UnitZ, 500, out var hit) ? hit.Collider : null;

        Assert.Same(zone, Seen());
        zone.On = false;
        Assert.Same(wall, Seen());
        zone.On = true;
        Assert.Same(zone, Seen());
        target.LocalPosition = new(5, 0, 10);           // a moving parent takes its colliders along
        Assert.Same(wall, Seen());
        target.LocalPosition = new(5, 0, 10);
        // Still at x = 5, the box becomes wide enough to reach back across the ray at x = 0.
        target.LocalScale = new(15, 1, 1);
        Assert.Same(zone, Seen());
        target.Shown = false;
        Assert.Same(wall, Seen());
        target.Shown = true;
        Assert.Same(zone, Seen());
        target.DestroyNow();
        Assert.Same(wall, Seen());
        wall.Destroy();
        // Destroy, unlike DestroyNow above, is given a step before its effect is checked.
        World.Step();
        Assert.Null(Seen());
    }

    [Fact]
    public void LayersAndTheSwitchForTriggersChoose()
    {
        var cloud = At(new(0, 0, 5), new SphereCollider { Trigger = true });
        var target = At(new(0, 0, 10), new SphereCollider());
        target.Node.Layer = Layers.Number("Target");
        Collider? Seen(int layers = Layers.All) => Physics.Ray(Vector3.Zero, Vector3.UnitZ, 500, out var hit, layers) ? hit.Collider : null;

        Assert.Same(cloud, Seen());
        Assert.Same(target, Seen(Layers.Mask("Target")));
        // A switch for the whole of Physics: it makes sweeps pass over triggers as well as rays,
        // so the count goes from 2 to 1.
        Physics.HitsTriggers = false;
        Assert.Same(target, Seen());
        Assert.Equal(1, Physics.Sweep(Vector3.Zero, Vector3.UnitZ, 1, Vector3.UnitZ, 20, hits));
        Physics.HitsTriggers = true;
        Assert.Equal(2, Physics.Sweep(Vector3.Zero, Vector3.UnitZ, 1, Vector3.UnitZ, 20, hits));
        Assert.Null(Seen(Layers.Mask("Nobody")));
    }

    /// <summary>Parents turned, unevenly scaled, mirrored: a ray enters on the surface, and nothing of the box lies before that.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void RaysFollowScaledAndMirroredParents(float mirror)
    {
        var random = new Random(3);
        float Any(float from, float to) => from + random.NextSingle() * (to - from);
        int met = 0;
        for (int i = 0; i < 300; i++)
        {
            var parent = new Node { LocalPosition = new(Any(-3, 3), Any(-3, 3), 20), LocalAngles = new(Any(0, 360), Any(0, 360), 0) };
            parent.LocalScale = new(mirror * Any(.5f, 3), 2, 1);
            var box = At(new(Any(-1, 1), 0, 0), new BoxCollider { Size = new(2, 3, 4), Centre = new(.5f, 0, 0) }, parent);
            // A turned box under an unevenly scaled parent is sheared, so its faces need not be at
            // right angles in the world.
            box.Node.LocalAngles = new(Any(0, 360), Any(0, 360), Any(0, 360));
            var way = Vector3.Normalize(new(Any(-.1f, .1f), Any(-.1f, .1f), 1));
            if (Physics.Ray(Vector3.Zero, way, 100, out var hit))
            {
                met++;
                // Takes a point of the ray into the box's own space and measures it in half sizes.
                // The largest component is then 1 on the surface, more outside and less within.
                Vector3 Inside(float at) => Vector3.Abs(box.Node.ToLocal(way * at) - box.Centre) / (box.Size / 2);
                static float Most(Vector3 v) => MathF.Max(v.X, MathF.Max(v.Y, v.Z));
                Assert.Equal(1, Most(Inside(hit.Distance)), .001f);
                for (float at = 0; at < hit.Distance - .01f; at += .05f) Assert.True(Most(Inside(at)) > 1);
                Assert.True(Vector3.Dot(hit.Normal, way) < 0);
            }
            else for (float at = 0; at < 40; at += .1f) Assert.False((box.Node.ToLocal(way * at) - box.Centre).Length() < .9f);
            parent.DestroyNow();
        }
        // Both outcomes must occur, or one of the two checks above would have tested nothing.
        Assert.InRange(met, 100, 299);
    }

    // ---------------------------------------------------------------- sweeps

    [Fact]
    public void ASweepReportsWhatItStartsInWithANearPoint()
    {
        var beside = At(new(2, 0, 15), new SphereCollider());                   // overlaps the start, beside the line
        var across = At(new(0, 0, 18), new BoxCollider { Size = new(20, 20, 1) });      // the line runs through it
        var around = At(new(0, 0, 10), new BoxCollider { Size = new(1) });      // the line begins in it
        var ahead = At(new(0, 0, 27), new BoxCollider { Size = new(20, 20, 2) });
        At(new(0, 0, 60), new BoxCollider { Size = new(20, 20, 2) });
        int count = Physics.Sweep(new(0, 0, 10), new(0, 0, 20), 2, Vector3.UnitZ, 10, hits);
        // The three hits at distance 0 have no order among themselves, so they are looked up by
        // collider. A collider reported twice would make this throw.
        var found = hits[..count].ToDictionary(h => h.Collider);
        Assert.Equal(4, count);
        Near(new(1.5f, 0, 15), found[beside].Point);
        Near(new(0, 0, 17.5f), found[across].Point);
        Near(new(0, 0, 10), found[around].Point);
        Near(new(0, 0, 26), found[ahead].Point with { X = 0, Y = 0 });
        Assert.Equal([0, 0, 0, 4], hits[..count].Select(h => MathF.Round(h.Distance, 2)));
        Assert.Equal(0, Physics.Sweep(new(0, 0, 10), new(0, 0, 20), 2, Vector3.Zero, 10, hits));
    }

    /// <summary>A capsule pushed on in small steps, with another way to test for overlaps, touches first where the sweep says.</summary>
    [Fact]
    public void SweepsAgreeWithPushingACapsule()
    {
        var random = new Random(8);
        float Any(float from, float to) => from + random.NextSingle() * (to - from);
        Vector3 Some(float size) => new(Any(-size, size), Any(-size, size), Any(-size, size));
        int met = 0, missed = 0;
        for (int i = 0; i < 400; i++)
        {
            Collider target = (i % 4) switch
            {
                0 => new BoxCollider { Size = new(Any(1, 4), Any(1, 4), Any(.1f, 4)) },
                1 => new SphereCollider { Radius = Any(.2f, 2) },
                2 => new CapsuleCollider { Radius = Any(.2f, 1), Height = Any(2, 5) },
                _ => new MeshCollider { Model = "wedge", Convex = true },
            };
            At(Some(2), target).Node.LocalAngles = Some(180);
            var pushed = At(new(0, 0, -12), new CapsuleCollider { Radius = Any(.1f, 1.5f), Height = 6 });
            pushed.Node.LocalAngles = Some(180);
            // Sweep takes the ends of the inner line, not of the capsule. Height 6 includes both
            // caps, so each end lies 3 less the radius from the middle. The node must be turned
            // before Up is read.
            var half = pushed.Node.Up * (3 - pushed.Radius);
            var way = Vector3.Normalize(Some(.4f) with { Z = 1 });
            // Switched off, the capsule isn't found by its own sweep; Overlap is still asked about
            // it below.
            pushed.On = false;
            int count = Physics.Sweep(pushed.Node.Position - half, pushed.Node.Position + half, pushed.Radius, way, 24, hits);
            // Where nothing is met, the whole way of 24 has to be free of overlaps.
            float distance = count == 0 ? 24 : hits[0].Distance;
            (met, missed) = count > 0 ? (met + 1, missed) : (met, missed + 1);
            for (float at = 0; at < distance - .02f; at += .25f)
            {
                pushed.Node.Position = new Vector3(0, 0, -12) + way * at;
                Assert.False(Physics.Overlap(pushed, target), $"{target.GetType().Name} {i}: touches at {at} before {distance}");
            }
            pushed.Node.Position = new Vector3(0, 0, -12) + way * (distance + .02f);
            // A grazing touch is left out, because .02 farther on hardly goes deeper: at a slope
            // of -.2 it is just .02 * .2 = .004.
            if (count > 0 && Vector3.Dot(way, hits[0].Normal) < -.2f)
                Assert.True(Physics.Overlap(pushed, target), $"{target.GetType().Name} {i}: nothing at {distance}");
            target.Node.DestroyNow();
            pushed.Node.DestroyNow();
        }
        Assert.True(met > 100 && missed > 50, $"{met} met, {missed} missed");
    }

    // ---------------------------------------------------------------- boxes around, overlaps, models

    [Fact]
    public void BoundsAreThoseOfThisMoment()
    {
        var blast = At(new(3, 0, 0), new CapsuleCollider());
        blast.On = false;
        (blast.Radius, blast.Height, blast.Centre) = (.5f, 2, new(0, 0, .4f));
        blast.Node.Position = new(10, 1, 40);
        blast.On = true;
        Near(new(9.5f, 0, 39.9f), blast.Bounds.Low);
        Near(new(10.5f, 2, 40.9f), blast.Bounds.High);
        Assert.True(blast.Bounds.Contains(new(10.4f, 1.9f, 40)));
        Assert.False(blast.Bounds.Contains(new(3, 0, 0)));
        (blast.Height, blast.Radius) = (4, 2);
        Assert.Equal(3, blast.Bounds.High.Y, .001f);
        // At x = 11.5 the ray passes 1.5 from the middle: outside the old radius of .5, within the
        // new one of 2, and no step has been made since the change.
        Assert.True(Physics.Ray(new(11.5f, 1, 0), Vector3.UnitZ, 100, out _));
    }

    /// <summary>
    /// With both ends equal the capsule is a ball. Around x = 1 with radius 1.6 it reaches to 2.6
    /// and so touches the sphere, whose near side is at 2.5.
    /// </summary>
    [Fact]
    public void OverlapsFindWhoTouches()
    {
        var (a, b, c) = (At(new(0, 0, 0), new BoxCollider()), At(new(3, 0, 0), new SphereCollider()), At(new(9, 0, 0), new BoxCollider()));
        var found = new Collider[8];
        Assert.Equal([a, b], found[..Physics.Overlap(new(1, 0, 0), new(1, 0, 0), 1.6f, found)]);
        Assert.Equal([a, b, c], found[..Physics.Overlap(new(1, 0, 0), new(8, 0, 0), .6f, found)]);
        Assert.Equal(0, Physics.Overlap(new(1, 5, 0), new(8, 5, 0), .6f, found));
    }

    /// <summary>
    /// Scaled by 2 and moved to z = 10, the slope is y = z - 8, so a ray at height .5 meets it at z
    /// = 8.5. The negative x scale mirrors the triangles, yet the normal must still point outwards.
    /// </summary>
    [Fact]
    public void TrianglesAnswerRaysOnlyUnlessTheyAreConvex()
    {
        var wedge = new MeshCollider { Model = "wedge" };
        At(new(0, 0, 10), wedge).Node.LocalScale = new(-2, 2, 2);
        Assert.True(Physics.Ray(new(0, .5f, 0), Vector3.UnitZ, 100, out var hit));
        Near(new(0, .5f, 8.5f), hit.Point);             // the slope
        Near(Vector3.Normalize(new(0, 1, -1)), hit.Normal);
        // Starts within the wedge, .4 behind the slope, and meets that from its back, which
        // doesn't count as a hit.
        Assert.False(Physics.Ray(new(0, 1.5f, 9.9f), -Vector3.UnitZ, 1, out _));
        Assert.False(Physics.Ray(new(0, .2f, 10), Vector3.UnitZ, 100, out _));        // from within
        Assert.Equal(0, Physics.Sweep(new(0, .5f, 0), new(0, .5f, 1), .2f, Vector3.UnitZ, 100, hits));
        wedge.Convex = true;
        // Sweeps find the wedge once it is convex; the step comes between that change and the
        // question.
        World.Step();
        Assert.Equal(1, Physics.Sweep(new(0, .5f, 0), new(0, .5f, 1), .2f, Vector3.UnitZ, 100, hits));
    }

    [Fact]
    public void QueriesAllocateNothing()
    {
        for (int i = 0; i < 100; i++) At<Collider>(new(i % 10, i / 10, 10 + i % 3), i % 2 == 0 ? new BoxCollider() : new SphereCollider());
        void Shoot()
        {
            for (int i = 0; i < 50; i++)
            {
                Physics.Ray(new(i % 10, 0, 0), new(0, .1f, 1), 50, out _);
                Physics.Sweep(new(i % 10, 0, i), new(i % 10, 0, i + 1), 1, Vector3.UnitZ, 1, hits);
            }
        }
        // Runs once unmeasured, so that what is allocated at first use isn't counted.
        Shoot();
        Assert.Equal(0, Heap.BytesOf(Shoot));
    }
}
