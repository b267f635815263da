/*
 * Checks that tweens carry values from a start to a target over a counted number of world steps.
 * Tests start a tween on a node, a component or a bare number, advance the world with World.Step
 * and Steps, and compare the value partway or at the end. A step lasts a sixtieth of a second, so
 * .2 seconds are 12 steps and .05 are 3. Calls made by tweens and delays write into the list told,
 * whose content and order are then compared.
 */
using System.Numerics;
using Engine;
using Showroom;
using Xunit;

namespace Unit;

public sealed class TweenTests : FreshWorld
{
    readonly List<string> told = [];

    static void Near(Vector3 wanted, Vector3 found) => Assert.True(Vector3.Distance(wanted, found) < 1e-3f, $"{wanted} {found}");

    /// <summary>
    /// In the eased row half the time gives OutCubic 1 - .5³ = .875, so local x is 10 - 8.75 = 1.25
    /// and world x 2.25. With Repeat(2) the sixth of twelve steps already shows the start of the
    /// second pass, 11 and not 1.
    /// </summary>
    public static TheoryData<string, Func<Node, Tween>, Vector3, Vector3> Ways => new()
    {
        // what, how, place or angles after half the time, and at the end; the node hangs at 10 0 0 under a parent at 1 0 0
        { "world", n => n.MoveTo(new Vector3(1, 2, 3), .2f), new(6, 1, 1.5f), new(1, 2, 3) },
        { "parent", n => n.MoveLocalTo(new(0, 4, 0), .2f), new(6, 2, 0), new(1, 4, 0) },
        { "one coordinate", n => n.MoveLocalX(0, .2f), new(6, 0, 0), new(1, 0, 0) },
        { "height", n => n.RiseTo(3, .2f), new(11, 1.5f, 0), new(11, 3, 0) },
        { "another node", n => n.MoveTo(n.Parent!, .2f), new(6, 0, 0), new(1, 0, 0) },
        { "eased", n => n.MoveLocalX(0, .2f).With(Easing.OutCubic), new(2.25f, 0, 0), new(1, 0, 0) },
        { "there and back", n => n.MoveLocalX(0, .1f).PingPong(1), new(1, 0, 0), new(11, 0, 0) },
        { "twice", n => n.MoveLocalX(0, .1f).Repeat(2), new(11, 0, 0), new(1, 0, 0) },
    };

    [Theory]
    [MemberData(nameof(Ways))]
    public void NodesMove(string _, Func<Node, Tween> start, Vector3 half, Vector3 end)
    {
        var node = new Node("n", new Node("p") { LocalPosition = new(1, 0, 0) }) { LocalPosition = new(10, 0, 0) };
        var tween = start(node).Then(() => told.Add("end"));
        World.Step();                       // its first step takes the start
        Steps(5);
        Near(half, node.Position);
        Steps(5);
        Assert.Empty(told);
        World.Step();
        Assert.Equal(end, node.Position);
        Assert.Equal(["end"], told);
        Assert.True(tween.IsDone);
    }

    /// <summary>
    /// -36000 degrees in 100 seconds are -6 a step, so 360 steps give -2160. 360 degrees in 5
    /// seconds are 1.2 a step; the sixth second lies in the second pass and brings the sum to 432.
    /// </summary>
    [Theory]
    [InlineData(-36000, 100, 360, -2160)]   // the waiting signs of buttons: a hundred turns, beyond any shortest way
    [InlineData(360, 5, 360, 432)]          // without end
    public void TurnsCountInFull(float degrees, float seconds, int steps, float after)
    {
        var node = new Node { LocalAngles = new(0, 0, 30) };
        node.TurnBy(new(0, 0, degrees), seconds).Repeat();
        float turned = 0, last = 30;
        for (int i = 0; i < steps; i++)
        {
            World.Step();
            // The angle read back jumps by 360 where it wraps. The remainder folds each difference
            // into -180 to 180, so a step from 2 to 356 counts as -6.
            turned += MathF.IEEERemainder(node.LocalAngles.Z - last, 360);
            last = node.LocalAngles.Z;
        }
        Assert.Equal(after, turned, .1f);
    }

    [Fact]
    public void AnAttitudeIsReachedByTheShortestWay()
    {
        var node = new Node { LocalAngles = new(0, 350, 0) };
        // From 350 to 20 the short way is 30 degrees through 0, so half of it ends at 5; the long
        // way would stand at 185.
        node.TurnTo(Angles.Turn(0, 20), .1f);
        Steps(3);
        Assert.Equal(5, node.LocalAngles.Y, .01f);
    }

    [Fact]
    public void AnythingCanBeMoved()
    {
        var eye = new Node("eye").Add<Camera>();
        Tween.To(eye, static c => c.Colour, static (c, v) => c.Colour = v, Color.White, .1f);
        Tween.To(eye, static c => c.Fov, static (c, v) => c.Fov = v, 10, .1f);
        var numbers = new List<float>();
        Tween.Number(2, 5, .05f, numbers.Add);
        Steps(3);
        Near(new(.5f, 30, 1), new(eye.Colour.G, eye.Fov, eye.Colour.A));
        Assert.Equal([3, 4, 5], numbers);
        eye.DestroyNow();                   // ends its tweens, though its node lives on
        Steps(3);
        Assert.Equal(30, eye.Fov, 1e-3f);
    }

    [Fact]
    public void ThingsOnScreensMove()
    {
        var node = new Node("image", new Node("panel"));
        var (rect, image, group) = (node.Add<Rect>(), node.Add<Image>(), node.Add<Group>());
        (rect.At, rect.Size, image.Amount) = (new(10, 20), new(100), 0);
        // SlideX and SlideY run together on one rect, so each may change only its own coordinate,
        // or it would undo the other.
        rect.SlideX(30, .1f);
        rect.SlideY(40, .1f);
        rect.SizeTo(new(200, 300), .1f);
        image.FillTo(1, .1f);
        group.FadeTo(0, .1f);
        Steps(3);
        Assert.Equal((new Vector2(20, 30), new Vector2(150, 200)), (Vector2.Round(rect.At), Vector2.Round(rect.Size)));
        Near(new(.5f), new(.5f, image.Amount, group.Alpha));
        image.FadeTo(0, .1f);
        rect.SlideTo(default, .1f);
        Steps(10);
        Assert.Equal((Vector2.Zero, 0), (rect.At, image.Colour.A));
    }

    /// <summary>
    /// A start read when the tween was made would be 0 and give 10 at half time; read at the first
    /// step it is 10 and gives 15.
    /// </summary>
    [Fact]
    public void AStartIsTakenWhenTheTweenStarts()
    {
        var node = new Node();
        node.MoveLocalX(20, .1f);
        node.LocalPosition = new(10, 0, 0);
        Steps(3);
        Assert.Equal(15, node.LocalPosition.X);
    }

    [Fact]
    public void EndlessOnesGoOnUntilTheyAreStopped()
    {
        var node = new Node();
        var beat = node.ScaleTo(1.2f, .1f).PingPong().Then(() => told.Add("never"));
        Steps(12 * 50 + 6);
        Assert.Equal(1.2f, node.LocalScale.X, 1e-3f);
        beat.Cancel();
        Steps(6);
        Assert.Equal(1.2f, node.LocalScale.X, 1e-3f);
        Assert.Empty(told);
    }

    /// <summary>
    /// A new length keeps the share already done: four of twelve steps are a third, so .4 seconds,
    /// 24 steps, leave 16. The delay of three steps resumes the held tween in step 3, which already
    /// counts, so its eight remaining steps end in step 10.
    /// </summary>
    public static TheoryData<string, Action<Tween, Node>, string> Fates => new()
    {
        // in the fifth of twelve steps something happens; then what is told after which further step
        { "left alone", (_, _) => { }, "8:end" },
        { "cancelled", (t, _) => t.Cancel(), "" },
        { "cancelled with its node", (_, n) => Tween.CancelAll(n), "" },
        { "another node's are cancelled", (_, n) => Tween.CancelAll(n.Parent!), "8:end" },
        { "all are cancelled", (_, _) => Tween.CancelAll(), "" },
        { "hidden", (_, n) => n.Shown = false, "8:end" },
        { "destroyed", (_, n) => n.Destroy(), "" },
        { "made longer", (t, _) => t.Length = .4f, "16:end" },
        { "held", (t, _) => t.Pause(), "" },
        { "held for a while", (t, _) => { t.Pause(); Delay.Call(.05f, t.Resume); }, "10:end" },
        { "slow time", (_, _) => Time.Scale = .5f, "16:end" },
        { "real time", (t, _) => { t.InRealTime(); Time.Scale = 0; }, "8:end" },
    };

    [Theory]
    [MemberData(nameof(Fates))]
    public void TweensAndTheirDelaysShareOneFate(string _, Action<Tween, Node> happen, string wanted)
    {
        foreach (bool moves in (bool[])[true, false])
        {
            var node = new Node("n", new Node("p"));
            int step = 0;
            void End() => told.Add($"{step}:end");
            var tween = moves ? node.MoveLocalX(1, .2f).Then(End) : Tween.After(.2f, End, node);
            Steps(4);
            happen(tween, node);
            for (step = 1; step <= 20; step++) World.Step();
            Assert.Equal(wanted, string.Join(' ', told));
            told.Clear();
            // The second run needs normal time again: with Time.Scale left at .5 or 0, its first
            // four steps would advance a tween too little.
            World.Reset();
        }
    }

    [Fact]
    public void AStaleHandleHitsNoNewerTween()
    {
        var old = Tween.After(0, () => told.Add("old"));
        World.Step();
        Tween.After(0, () => told.Add("new"));
        // The old call has already run, so its handle must do nothing, even if the newer tween has
        // taken over its place.
        old.Cancel();
        old.Pause();
        Steps(2);
        Assert.Equal(["old", "new"], told);
    }

    /// <summary>
    /// The call throws in its first step. A tween kept alive would throw again in the next four and
    /// raise Faults above 1.
    /// </summary>
    [Fact]
    public void ACallThatFailsEndsItsOwnTweenOnly()
    {
        Tween.Number(0, 1, 1, _ => throw new InvalidOperationException("on purpose"));
        Tween.After(.05f, () => told.Add("other"));
        Steps(5);
        Assert.Equal(1, Log.Faults);
        Assert.Equal(["other"], told);
    }

    [Fact]
    public void ACoverFreezesWhatIsOutsideIt()
    {
        var cover = new Node { IsCover = true, Shown = false };
        Tween.After(.05f, () => told.Add("out"));
        Tween.After(.05f, () => told.Add("real")).InRealTime();
        Tween.After(.05f, () => told.Add("in"), cover);
        cover.Shown = true;
        // Ten steps are far more than the three each delay needs, so the two outside are truly
        // held, real time included. Once the cover is hidden they end in the order they were made.
        Steps(10);
        Assert.Equal(["in"], told);
        cover.Shown = false;
        Steps(4);
        Assert.Equal(["in", "out", "real"], told);
    }

    [Fact]
    public void EasingsStartAtNothingAndEndAtAll()
    {
        // Rounding forgives a tiny rest at 0, but 1 must come out exactly, since NodesMove
        // compares the end of a tween without tolerance.
        foreach (var easing in Enum.GetValues<Easing>()) Assert.Equal((0, 1), (MathF.Round(easing.At(0), 6), easing.At(1)));
        Assert.True(Easing.InBack.At(.3f) < 0);
        Assert.Equal(.5f, Easing.InOutBounce.At(.5f), 1e-5f);
    }

    [Fact]
    public void FollowingNeverSwingsOver()
    {
        float now = 0, speed = 0;
        for (int i = 0; i < 120; i++)
        {
            float before = now;
            now = Easings.Follow(now, 10, ref speed, .3f, Time.Step);
            Assert.InRange(now, before, 10);
        }
        Assert.Equal(10, now, .01f);
    }

    [Fact]
    public void ManyTweensAllocateNothing()
    {
        for (int i = 0; i < 300; i++)
        {
            var node = new Node();
            node.MoveTo(new Vector3(1, 2, 3), 1).With(Easing.InOutBounce).PingPong();
            node.TurnBy(new(0, 360, 0), 5).Repeat();
            Tween.Number(0, 1, 1, static _ => { }, node).Repeat();
        }
        // These steps let the tweens take their starts before anything is measured. The hundred
        // measured steps pass step 60, where the one-second tweens turn back or begin anew, so
        // that must allocate nothing either.
        Steps(10);
        Assert.Equal(0, Heap.BytesOf(() => Steps(100)));
    }
}
