/*
 * Checks how a Ragdoll takes a figure over from its clips, lets it fall and hands it back.
 * Puppeteer plays the clip: it overwrites the angles of the parts in its Update, so a test can see
 * whether the fall withstands that. The constructor lays the ground, Doll builds a figure whose
 * three callbacks write into told, and the tests run two steps, call Fall, step on and compare
 * heights, poses and the order in told.
 */
using System.Numerics;
using Engine;
using Xunit;

namespace Unit;

/// <summary>Plays a clip in its own way: writes a pose into every part, in every step.</summary>
public sealed class Puppeteer : Component
{
    public float Bend = 20;
    protected override void Update() => Pose();

    public void Pose()
    {
        foreach (var part in Get<Mesh>()!.Parts) part.LocalAngles = new(Bend, 0, 0);
    }
}

public sealed class RagdollTests : FreshWorld
{
    readonly List<string> told = [];

    public RagdollTests()
    {
        Models.Know();
        // The box is 2 high around y = -1, so its upper side lies at 0, the height at which a
        // risen figure has to stand.
        new Node("ground") { LocalPosition = new(0, -1, 0) }.Add(new BoxCollider { Size = new(100, 2, 100) });
    }

    Ragdoll Doll()
    {
        var node = new Node("doll") { LocalScale = new(1.2f) };
        node.Add(new Mesh { Model = "doll" });
        var ragdoll = node.Add<Ragdoll>();
        ragdoll.OnHit = () => told.Add("hit");
        ragdoll.OnReturn = () => told.Add("return");
        ragdoll.OnEnd = () => told.Add("end");
        return ragdoll;
    }

    static float Height(Ragdoll doll, string part) => doll.Node.FindDeep(part)!.Position.Y;

    [Fact]
    public void AFigureFallsInOnePieceWhateverItsClipsDo()
    {
        var doll = Doll();
        var clip = doll.Node.Add<Puppeteer>();
        var parts = doll.Get<Mesh>()!.Parts;
        // The ear belongs to no model; its collider counts as index 2 because it hangs below the
        // head.
        var ear = new Node("ear", doll.Node.FindDeep("head")).Add<SphereCollider>();
        Assert.Equal(2, doll.PartOf(ear));
        Assert.Null(doll.PartOf(new Node("other").Add<BoxCollider>()));
        Steps(2);
        doll.Fall([2], new(0, 0, 100));
        Assert.True(doll.IsFull);
        for (int i = 0; i < 240; i++)
        {
            World.Step();
            // A new bend in each step keeps the clip pulling at the parts during the whole fall.
            clip.Bend = i;
            // The first part is skipped because it may travel; the others may turn, but must stay
            // within .25 of their rest place in the model's data.
            foreach (var (part, rest) in parts.Zip(doll.Get<Mesh>()!.Data!.Parts).Skip(1))
                Assert.True(Vector3.Distance(part.LocalPosition, rest.At) < .25f, $"{part} is torn off in step {i}: {part.LocalPosition}");
        }
        Assert.True(Height(doll, "head") < 2 && Height(doll, "chest") < 1.5f, $"it still stands: {Height(doll, "head")}");
        Assert.True(doll.Node.FindDeep("head")!.Position.Z > 1, "it has not fallen the way it was pushed");
        Assert.Null(doll.Node.FindDeep("eye")!.Get<Body>());
        // There is no "return" between the two, so the fall ended with the figure still lying.
        Assert.Equal(["hit", "end"], told);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AFigureGoesBackToItsClips(bool hasClip)
    {
        var doll = Doll();
        if (hasClip) doll.Node.Add<Puppeteer>();
        doll.GetsUpAfter = .5f;
        Steps(2);
        doll.Fall([1, 2], new(100, 0, 0), new Vector3(0, 5, 1));
        Steps(330);
        Assert.Equal(["hit", "return", "end"], told);
        Assert.False(doll.IsFull);
        foreach (var part in doll.Get<Mesh>()!.Parts)
        {
            // With a clip the angle must be the 20 of Bend again; without one it must be the
            // model's own 0, not the pose it lay in.
            Assert.Equal(hasClip ? 20 : 0, part.LocalAngles.X, .1f);
            Assert.True(Vector3.Distance(part.LocalPosition, doll.Get<Mesh>()!.Data!.Parts.Single(p => p.Name == part.Name).At) < .01f);
        }
        // The push went along x, so the root node itself must have moved, not just the parts below
        // it.
        Assert.True(doll.Node.Position.X > .5f, "it gets up where it fell");
        Assert.Equal(0, doll.Node.Position.Y);
    }

    [Fact]
    public void ItsPoseNeverJumpsWhenAClipBeginsAtOnce()
    {
        var doll = Doll();
        doll.GetsUpAfter = .5f;
        doll.OnReturn = () => doll.Node.Add<Puppeteer>().Pose();        // as a machine does when it is told to play
        Steps(2);
        doll.Fall([2], new(0, 0, 100));
        var head = doll.Node.FindDeep("head")!;
        var hand = doll.Node.FindDeep("armL")!;
        for (int i = 0; i < 330; i++)
        {
            Vector3 before = head.Position, pointed = hand.Up;
            World.Step();
            Assert.True(Vector3.Distance(before, head.Position) < .6f, $"the head jumps from {before} to {head.Position} in step {i}");
            // Up has length 1, so a difference of .4 is a turn of about 23 degrees in a single
            // step.
            Assert.True(Vector3.Distance(pointed, hand.Up) < .4f, $"the arm jumps from {pointed} to {hand.Up} in step {i}");
        }
        // Proves that OnReturn ran; without it the loop would have watched nothing but a fall.
        Assert.NotNull(doll.Get<Puppeteer>());
    }

    [Fact]
    public void OneThatShallStayDownStaysDown()
    {
        var doll = Doll();
        doll.GetsUpAfter = .1f;
        Steps(2);
        // GetsUpAfter would lift it after .1, so staysDown has to win during all 400 steps.
        doll.Fall([0], staysDown: true);
        Steps(400);
        Assert.Equal(["hit", "end"], told);
        Assert.True(Height(doll, "head") < 3);
    }

    [Fact]
    public void ATemplateSaysHowItFallsAndWhatCanBeHit()
    {
        string folder = Directory.CreateTempSubdirectory().FullName;
        // The bones give their parts free numbers, 7 and 9, and PartOf and Fall use these instead
        // of the place in the model. The nodes named head and hat show that a template can add
        // settings of its own to the figure.
        File.WriteAllText(folder + "/friend.xml", """
            <node name="friend">
              <Mesh model="doll"/>
              <Ragdoll getsUpAfter="2"><bones part="hips" index="7"/><bones part="head" index="9" swing="10"/></Ragdoll>
              <node name="head" layer="Target"><SphereCollider centre="0 .5 0" radius=".6" trigger="true" on="false"/></node>
              <node name="hat"><Body kinematic="true" fixed="MoveX, TurnY" maxSpin="20"/></node>
            </node>
            """);
        Resources.AddFolder(folder);
        var friend = Resources.Load<Node>("friend")!.Instantiate();
        Directory.Delete(folder, true);
        var head = friend.FindDeep("head")!.Get<SphereCollider>()!;
        Assert.Equal(9, friend.Get<Ragdoll>()!.PartOf(head));
        Assert.Equal((true, false, .6f), (head.Trigger, head.On, head.Radius));
        var hat = friend.GetBelow<Body>()!;
        Assert.Equal((true, Axes.MoveX | Axes.TurnY, 20), (hat.Kinematic, hat.Fixed, hat.MaxSpin));
        Steps(2);
        friend.Get<Ragdoll>()!.Fall([9], new(0, 0, 100));
        Steps(100);
        Assert.True(friend.FindDeep("head")!.Position.Y < 3);
        // Only the two parts named as bones carry boxes.
        Assert.Equal(["hips", "head"], friend.GetAll<BoxCollider>().Select(c => c.Node.Name));
    }
}
