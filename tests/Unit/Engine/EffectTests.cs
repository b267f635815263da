/*
 * Runs particles, surface marks and trails through counted steps and compares how many live, where
 * they are and what they allocate. Made puts a Particles component on a new node, and each test
 * then moves the node or the clock and reads Count, Live or Points. A step is a sixtieth of a
 * second, so a rate of 60 makes one particle a step, which lets the expected counts be worked out
 * by hand.
 */
using System.Numerics;
using Engine;
using Showroom;
using Xunit;

namespace Unit;

public sealed class EffectTests : FreshWorld
{
    static Particles Made(Particles particles, Node? parent = null) => (Particles)new Node("fx", parent).Add(particles);

    /// <summary>
    /// A life of .495 seconds is 29.7 steps, so at one a step 30 live at once, clear of rounding at
    /// the edge. The repeated burst comes every 30 steps and lives for 24, so the looks at 30, 60
    /// and 90 all fall into the gap before the next one.
    /// </summary>
    public static TheoryData<string, Func<Particles>, string> Runs => new()
    {
        // the numbers that live after 1, 15, 30, 60 and 90 steps
        { "burst", () => new() { Burst = 20, Seconds = .1f, Life = new(.4f) }, "20 20 0 0 0" },
        { "burst again and again", () => new() { Burst = 20, Seconds = .5f, Loop = true, Life = new(.4f) }, "20 20 0 0 0" },
        { "rate", () => new() { Rate = 60, Seconds = 1, Life = new(.495f) }, "1 15 30 30 0" },
        { "without end", () => new() { Rate = 60, Loop = true, Life = new(.495f) }, "1 15 30 30 30" },
        { "no more than fit", () => new() { Rate = 60, Burst = 99, Max = 10, Seconds = 9, Life = new(9) }, "10 10 10 10 10" },
        { "late", () => new() { Burst = 5, Delay = .45f, Seconds = .1f, Life = new(1) }, "0 0 5 5 0" },
        { "warm", () => new() { Rate = 60, Loop = true, Warm = true, Life = new(.495f) }, "30 30 30 30 30" },
        { "not by itself", () => new() { Burst = 5, Auto = false }, "0 0 0 0 0" },
    };

    [Theory]
    [MemberData(nameof(Runs))]
    public void ParticlesComeAndGo(string _, Func<Particles> make, string wanted)
    {
        var p = Made(make());
        var found = new List<int>();
        // These are the steps between the looks, which add up to 1, 15, 30, 60 and 90.
        foreach (int steps in (int[])[1, 14, 15, 30, 30])
        {
            Steps(steps);
            found.Add(p.Count);
        }
        Assert.Equal(wanted, string.Join(' ', found));
    }

    [Fact]
    public void TheyStartWhereTheNodeWasPutAndSpreadAlongTheWayOfAFastOne()
    {
        var p = Made(new() { Burst = 30, Rate = 600, Seconds = 9, Life = new(9), Speed = Vector2.Zero });
        // The node is moved after the particles were added but before the first step, and none may
        // be born at the old place.
        p.Node.Position = new(100, 0, 0);
        World.Step();
        Assert.All(p.Live.ToArray(), q => Assert.Equal(100, q.At.X, .001f));
        p.Node.Position = new(200, 0, 0);
        World.Step();
        // A rate of 600 makes ten a step, and new ones stand at the end of Live, so the last ten
        // were born during the move from 100 to 200.
        var places = p.Live[^10..].ToArray().Select(q => q.At.X).ToArray();
        Assert.True(places.Max() - places.Min() > 30 && places.Min() > 99 && places.Max() < 201);
    }

    [Fact]
    public void TheWindCanPushEachOfThem()
    {
        var p = Made(new() { Burst = 10, Seconds = .1f, Life = new(9), Speed = Vector2.Zero });
        World.Step();
        // Live gives access to the particles themselves, so the ref is needed to change them and
        // not copies. A speed of 60 over ten steps, a sixth of a second, gives 10.
        foreach (ref var q in p.Live) q.Speed.X = 60;
        Steps(10);
        Assert.All(p.Live.ToArray(), q => Assert.Equal((10, 60), (MathF.Round(q.At.X, 2), q.Speed.X)));
    }

    [Fact]
    public void TheyFallLikeBodiesAndRestOnAFloor()
    {
        var p = Made(new() { Burst = 5, Seconds = .1f, Life = new(9), Speed = Vector2.Zero, Gravity = 1, Floor = new Node() });
        p.Node.Position = new(0, 20, 0);
        Steps(61);
        // After the step of their birth they fall for one second, which is 15 units here. The
        // tolerance takes up the error of falling in steps.
        Assert.Equal(20 - 15, p.Live[0].At.Y, .5f);
        Steps(200);
        Assert.Equal(0, p.Live[0].At.Y, .1f);
    }

    [Fact]
    public void AWholeEffectIsPlayedAndMeasured()
    {
        var top = new Node();
        var a = Made(new() { Burst = 3, Auto = false, Seconds = .5f, Life = new(.1f, .2f) }, top);
        var b = Made(new() { Burst = 3, Auto = false, Delay = 1, Seconds = 1, Life = new(.5f, 1) }, a.Node);
        // The length is the latest end of all effects below the node, each counted as delay,
        // seconds and longest life: .7 for the first, 1 + 1 + 1 = 3 for the second. A node without
        // effects gives 0.
        Assert.Equal((3, 0), (top.EffectLength(), new Node().EffectLength()));
        Steps(3);
        top.PlayEffects();
        Assert.True(a.IsPlaying && b.IsPlaying);
        Steps(61);
        Assert.Equal((false, 0, 3), (a.IsPlaying, a.Count, b.Count));
        // Stopping ends the making of new particles but lets the living ones play out; only hiding
        // the node clears them.
        top.StopEffects();
        Steps(1);
        Assert.Equal((false, 3), (b.IsPlaying, b.Count));
        top.Shown = false;
        top.Shown = true;
        Assert.Equal(0, b.Count);
    }

    [Fact]
    public void TheyStandWhileTimeStandsOrSomethingCoversThem()
    {
        var p = Made(new() { Rate = 60, Seconds = 9, Life = new(9) });
        Steps(5);
        Time.Scale = 0;
        Steps(5);
        // Time runs again before the cover comes, so each cause is tested alone: five particles
        // from the first steps, none from the next ten.
        Time.Scale = 1;
        var cover = new Node { IsCover = true };
        Steps(5);
        Assert.Equal(5, p.Count);
        cover.DestroyNow();
        Steps(5);
        Assert.Equal(10, p.Count);
    }

    [Fact]
    public void TheyPlayOutTheSameAndLeaveTheGamesChanceAlone()
    {
        (Vector3, float) Run(bool shown)
        {
            World.Reset();
            Chance.Seed(7);
            var p = Made(new() { Burst = 10, Seconds = 1, Rate = 30, Life = new(1, 3), Speed = new(3, 9), Sway = 1 });
            p.Node.Shown = shown;
            Steps(30);
            return (p.Count > 0 ? p.Live[5].At : default, Chance.Between(0, 1));
        }
        var first = Run(true);
        Assert.Equal(first, Run(true));
        // The game's next chance number must be the same whether the effect was seen or hidden, so
        // particles can't draw from Chance while they run.
        Assert.Equal(first.Item2, Run(false).Item2);
    }

    [Fact]
    public void AMarkMovesWithItsSurface()
    {
        var plate = new Node { LocalPosition = new(0, 5, 0), LocalScale = new(2) };
        var mark = new Node { Position = new(1, 5, -.1f) };
        mark.Add<Mark>();
        mark.SetParent(plate);
        plate.LocalAngles = new(0, 90, 0);
        // The mark keeps its place and its size of 1 when it is hung on a plate of scale 2. The
        // quarter turn then takes its offset from (1, 0, -.1) to (-.1, 0, -1).
        Assert.Equal(1, mark.WorldScale.X, 1e-5f);
        Assert.True(Vector3.Distance(new(-.1f, 5, -1), mark.Position) < 1e-5f);
        Assert.Single(Picture.Marks);
        plate.DestroyNow();
        Assert.Empty(Picture.Marks);
    }

    [Fact]
    public void ATrailFollowsItsNodeButNoJump()
    {
        var trail = new Node().Add<Trail>();
        for (int i = 1; i <= 40; i++)
        {
            trail.Node.Position = new(i, 0, 0);
            World.Step();
        }
        // The newest point comes first. Nineteen are left, from 40 back to 22, so a point is
        // dropped once it is more than 18 steps, or .3 seconds, old.
        Assert.Equal((40, 22), (trail.Points[0].X, trail.Points[^1].X));
        World.Step();
        Delay.Call(0, () =>
        {
            // The move and the jump happen within one step, so the trail must start anew at 500
            // and not draw a line across the gap.
            trail.Node.Position = new(500, 0, 0);
            trail.Node.Jump();
        });
        World.Step();
        Assert.Equal(1, trail.Points.Length);
    }

    [Fact]
    public void ManyEffectsAllocateNothing()
    {
        var fade = Curve.Parse("0 #ffffff | 1 #ffffff00");
        var growth = Curve.Parse("0 0 | .3 1 | 1 .5");
        for (int i = 0; i < 50; i++)
        {
            var p = Made(new() { Rate = 60, Burst = 10, Seconds = .5f, Loop = true, Life = new(.5f, 2), Sway = 1, Drag = 1 });
            (p.Fade, p.Growth) = (fade, growth);
            p.Node.Add<Trail>();
        }
        Steps(10);
        Assert.Equal(0, Heap.BytesOf(() => Steps(100)));
    }
}
