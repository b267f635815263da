/*
 * Checks the order in which the world calls its components, and how waiting, holding, covers,
 * poses and scene changes behave. Witness writes a mark for each call into a static list: +
 * created, e enabled, s started, u update, l late update, d disabled, - destroyed. Tests build
 * nodes, often through Made, advance World.Step and compare the marks. Heard() joins and empties
 * the list, so a comparison sees only the calls since the last one. The list outlives a single
 * test, so the WorldTests constructor clears it.
 */
using System.Numerics;
using Engine;
using Xunit;

namespace Unit;

/// <summary>Writes down every call it gets.</summary>
public sealed class Witness : Component
{
    public static readonly List<string> Heard = [];
    public string Text = "";
    public Node? Other;
    public Action<Witness>? OnCreated;

    void Say(string call) => Heard.Add($"{Text}{call}");
    protected override void Created() { Say("+"); OnCreated?.Invoke(this); }
    protected override void Enabled() => Say("e");
    protected override void Started() => Say("s");
    protected override void Update() => Say("u");
    protected override void LateUpdate() => Say("l");
    protected override void Disabled() => Say("d");
    protected override void Destroyed() => Say("-");
}

public sealed class WorldTests : FreshWorld
{
    public WorldTests()
    {
        Witness.Heard.Clear();
    }

    static string Heard()
    {
        string all = string.Join(' ', Witness.Heard);
        Witness.Heard.Clear();
        return all;
    }

    /// <summary>
    /// Text is set before Add, because Add calls Created and Enabled at once on a shown node and
    /// their marks need the prefix.
    /// </summary>
    static Node Made(string text, Node? parent = null)
    {
        var node = new Node(text, parent);
        node.Add(new Witness { Text = text });
        return node;
    }

    [Fact]
    public void ComponentsGetTheirCallsInOrder()
    {
        var a = Made("a");
        var b = Made("b", a);
        Assert.Equal("a+ ae b+ be", Heard());
        World.Step();
        Assert.Equal("as bs al bl", Heard());
        World.Step();
        Assert.Equal("au bu al bl", Heard());
        a.Shown = false;
        World.Step();
        Assert.Equal("ad bd", Heard());
        a.Shown = true;
        // Destroy waits for the end of the step: both nodes are still enabled and updated, then
        // both are disabled before either is destroyed. Until then b exists.
        a.Destroy();
        Assert.True(b.Exists());
        World.Step();
        Assert.Equal("ae be au bu al bl ad bd a- b-", Heard());
        Assert.False(b.Exists() || b.Get<Witness>().Exists());
        Assert.Equal("b", b.Name);
    }

    [Fact]
    public void WhatIsHeldRestsWithAllThatItHasPlanned()
    {
        var a = Made("a");
        var (b, c) = (Made("b", a), Made("c"));
        int late = 0;
        World.Step();
        World.Hold(a, true);
        // .02 seconds are due after two steps, so three held steps would already raise late if the
        // plans of b ran on. After the release the call comes just once.
        b.Get<Witness>()!.Later(.02f, () => late++);
        Heard();
        Steps(3);
        Assert.Equal(("cu cl cu cl cu cl", 0), (Heard(), late));
        World.Hold(a, false);
        World.Step();
        Assert.Equal("au bu cu al bl cl", Heard());
        Steps(2);
        Assert.Equal(1, late);
    }

    [Fact]
    public void WhatIsHiddenFromTheStartWaitsForItsFirstShow()
    {
        var top = new Node("top") { Shown = false };
        var below = Made("x", top);
        World.Step();
        Assert.Equal("", Heard());
        top.Shown = true;
        top.Shown = false;          // made at loading, started only when its round shows it
        World.Step();
        Assert.Equal("x+ xe xd", Heard());
        top.Shown = true;
        World.Step();
        World.Step();
        Assert.Equal("xe xs xl xu xl", Heard());
        Assert.True(below.Exists());
    }

    /// <summary>
    /// DestroyNow inside Created ends the component before Enabled, so neither e nor d is heard.
    /// The component added to the dead node afterwards gets no call, not even Created.
    /// </summary>
    [Fact]
    public void ADuplicateMayRemoveItsNodeWhileItIsCreated()
    {
        var node = new Node("double");
        node.Add(new Witness { Text = "a", OnCreated = w => w.Node.DestroyNow() });
        var late = node.Add(new Witness { Text = "b" });
        Assert.Equal("a+ a-", Heard());
        Assert.False(late.Exists());
        World.Step();
        Assert.Equal("", Heard());
    }

    [Fact]
    public void ACopyPointsInsideItself()
    {
        var a = Made("a");
        var child = new Node("child", a) { LocalPosition = new(1, 2, 3), Shown = false };
        // The reference leads to a child of the copied node, so in the copy it must lead to the
        // copy's own child; left alone it would tie the copy to the first node. The second "a+ ae"
        // comes from the copy and shows that Text is copied before Created runs.
        a.Get<Witness>()!.Other = child;
        var copy = a.Instantiate();
        Assert.Equal("a(Clone)", copy.Name);
        Assert.Same(copy.Find("child"), copy.Get<Witness>()!.Other);
        Assert.Equal(new(1, 2, 3), copy.Find("child")!.LocalPosition);
        Assert.Equal("a+ ae a+ ae", Heard());
    }

    /// <summary>
    /// The + is written before the throw. Enabled, Started and LateUpdate still follow, so a
    /// failing Created neither removes the component nor stops the step.
    /// </summary>
    [Fact]
    public void AFaultEndsOneCallOnly()
    {
        new Node("bad").Add(new Witness { OnCreated = _ => throw new InvalidOperationException("on purpose") });
        World.Step();
        Assert.Equal(1, Log.Faults);
        Assert.Equal("+ e s l", Heard());
    }

    [Fact]
    public void ACoverStopsEverythingOutsideIt()
    {
        Made("out");
        int calls = 0, inside = 0;
        Delay.Call(.05f, () => calls++);
        World.Step();
        var cover = Made("in");
        cover.IsCover = true;
        cover.Get<Witness>()!.Later(.05f, () => inside++);
        World.Step();
        Heard();
        float now = Time.Now;
        for (int i = 0; i < 10; i++) World.Step();
        Assert.DoesNotContain("out", Heard());
        // Time.Now stands still under the cover, yet the delay that belongs to the cover runs out.
        // The outer delay had spent a step before the cover came, so the four steps after it goes
        // are enough.
        Assert.Equal((now, 0, 1), (Time.Now, calls, inside));
        cover.DestroyNow();
        for (int i = 0; i < 4; i++) World.Step();
        Assert.Contains("outu", Heard());
        Assert.Equal(1, calls);
    }

    // ---------------------------------------------------------------- waiting

    [Fact]
    public void ThreeEndsOfStepsAndOneStepMakeThreeSteps()
    {
        var told = new List<int>();
        IEnumerator<Wait> Shot()
        {
            told.Add(Time.Frame);
            // The routine starts in step 2, so the three waits pass the ends of steps 2, 3 and 4,
            // and Wait.Step then goes on in step 5.
            for (int i = 0; i < 3; i++) yield return Wait.EndOfStep;
            yield return Wait.Step;
            told.Add(Time.Frame);
        }
        World.Step();
        Delay.Call(0, () => Routine.Start(Shot()));
        for (int i = 0; i < 6; i++) World.Step();
        Assert.Equal([2, 5], told);
    }

    [Fact]
    public void AnErrorEndsItsRoutineOnly()
    {
        var told = new List<string>();
        IEnumerator<Wait> Part(string text, bool fails)
        {
            yield return Wait.Step;
            if (fails) throw new InvalidOperationException("on purpose");
            told.Add(text);
        }
        var bad = Routine.Start(Part("bad", fails: true));
        IEnumerator<Wait> Waiting()
        {
            // A routine ended by an error must count as done here, or whoever waits for it would
            // hang for good.
            yield return Wait.For(bad);
            told.Add("after it");
        }
        Routine.Start(Waiting());
        Routine.Start(Part("good", fails: false));
        for (int i = 0; i < 3; i++) World.Step();
        Assert.Equal((1, true), (Log.Faults, bad.IsDone));
        Assert.Equal(["after it", "good"], told.Order());
    }

    [Fact]
    public void WaysToWaitDifferWhenTheirNodeGoes()
    {
        var told = new List<string>();
        IEnumerator<Wait> After(string text)
        {
            yield return Wait.Seconds(.1f);
            told.Add(text);
        }
        foreach (string fate in (string[])["hidden", "gone"])
        {
            var w = Made("").Get<Witness>()!;
            // Three ways to wait the same time: a routine ends as soon as its node is hidden, the
            // component's own Later outlives hiding but not destruction, and Delay.Call, tied to
            // no node here, outlives both.
            w.Start(After(fate + " routine"));
            w.Later(.1f, () => told.Add(fate + " own call"));
            Delay.Call(.1f, () => told.Add(fate + " call"));
            if (fate == "hidden") w.Node.Shown = false;
            else w.Node.DestroyNow();
            Assert.Null(w.Start(After("too late")));
        }
        for (int i = 0; i < 10; i++) World.Step();
        Assert.Equal(["hidden own call", "hidden call", "gone call"], told);
    }

    // ---------------------------------------------------------------- poses

    [Theory]
    [InlineData(0, 90, 0, 1, 0, 0)]         // yaw turns right
    [InlineData(90, 0, 0, 0, -1, 0)]        // pitch turns down
    [InlineData(30, 0, 77, 0, -.5f, .8660254f)]
    public void ForwardFollowsTheAngles(float pitch, float yaw, float roll, float x, float y, float z)
    {
        // With all angles 0 a node looks along +Z. Pitch 30 gives y = -sin 30 = -.5 and z = cos 30
        // = .866; the roll of 77 turns about the view direction and so changes nothing.
        var node = new Node { LocalAngles = new(pitch, yaw, roll) };
        Assert.True(Vector3.Distance(new(x, y, z), node.Forward) < 1e-5f, node.Forward.ToString());
    }

    [Fact]
    public void AWrittenPairOfAnglesReadsBack()
    {
        // Angles read back between 0 and 360, so -12 becomes 348 and 370 becomes 10. Written as
        // angles they compare exactly; worked out from a rotation they need a tolerance.
        var node = new Node { LocalAngles = new(-12, 370, 0) };
        Assert.Equal(new(348, 10, 0), node.LocalAngles);
        node.LocalRotation = Angles.Turn(-12, 10);
        Assert.True(Vector3.Distance(new(348, 10, 0), node.LocalAngles) < 1e-3f);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(-1)]                        // the left hand is the right one in a mirror
    public void HangingThereAndBackDoesNotDrift(float mirror)
    {
        var hand = new Node("hand") { LocalPosition = new(3, 1, 2), LocalAngles = new(20, 130, 5), LocalScale = new(mirror * 5, 5, 5) };
        var body = new Node("body", hand) { LocalPosition = new(.2f, 0, .4f), LocalAngles = new(0, 40, 10) };
        var eye = new Node("eye", body) { LocalPosition = new(0, 1, .5f), LocalAngles = new(8, 15, 0) };
        var (at, forward, up) = (eye.Position, eye.Forward, eye.Up);
        // SetParent keeps the pose in the world and works out a new local one, so rounding errors
        // could add up with each change. The last index is odd, so eye hangs below body again when
        // it is compared.
        for (int i = 0; i < 20000; i++) eye.SetParent(i % 2 == 0 ? null : body);
        Assert.True(Vector3.Distance(at, eye.Position) < .01f, $"{at} {eye.Position}");
        Assert.True(Vector3.Distance(forward, eye.Forward) < .001f && Vector3.Distance(up, eye.Up) < .001f);
        Assert.True(Vector3.Distance(eye.Forward, Vector3.Normalize(Vector3.TransformNormal(Vector3.UnitZ, eye.ToWorld))) < .001f);
    }

    [Fact]
    public void KeptNodesSurviveUnlessTheyHangBelowOthers()
    {
        string folder = Directory.CreateTempSubdirectory().FullName;
        Directory.CreateDirectory(folder + "/Scenes");
        // The scene names Witness as an element, so its assembly is made known before loading. The
        // reference '#second' points to a node that comes later in the text, so it can't be
        // resolved on first reading.
        Fields.Know(typeof(Witness).Assembly);
        File.WriteAllText(folder + "/Scenes/Next.scene", "<scene><node name='first'><Witness other='#second'/></node><node name='second'/></scene>");
        Resources.AddFolder(folder);
        var (kept, lost, saved) = (Made("kept"), Made("lost"), Made("saved"));
        kept.Keep();
        saved.Keep();
        // saved hangs below lost only for a while and is a root again before the change, so it
        // survives. arm stays there and goes with its parent, though it was marked with Keep.
        saved.SetParent(lost);
        saved.SetParent(null);
        var arm = Made("arm");
        arm.Keep();
        arm.SetParent(lost);
        saved.Keep();
        Assert.False(Scenes.Load("Missing"));
        Assert.True(Scenes.Load("next"));
        Assert.Equal([true, true, false, false], new[] { kept, saved, lost, arm }.Select(n => n.Exists()));
        Assert.Equal(["kept", "saved", "first", "second"], World.Roots.Select(r => r.Name));
        Assert.Same(World.Find("second"), World.Find("first")!.Get<Witness>()!.Other);
        Directory.Delete(folder, true);
    }
}
