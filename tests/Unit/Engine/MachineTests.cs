/*
 * Drives state machines read from small text graphs and checks which state they are in, how far
 * their clip has run and what pose the node takes. Each case writes its clips and graphs into a
 * temporary folder, Made builds a node that carries a machine, and Steps moves the world on. The
 * expected frame numbers and positions rest on a step of 1/60 s. What Log says is gathered in a
 * list, so a test can ask for silence or for a certain sentence.
 */
using System.Numerics;
using Engine;
using Showroom;
using Xunit;

namespace Unit;

public sealed class MachineTests : FreshWorld
{
    const string Arm = """
        # how an arm answers
        trigger Aim
        trigger Fire
        trigger Fall
        bool Down
        int Bullets 2
        float Pace 1

        [Idle]
        clip idle
        to Ready    if Aim
        to Fill     if Fire and Bullets <= 0

        [Ready]
        clip slide
        speed 2 Pace
        to Fire     if Fire and Bullets > 0   over .1
        to Idle     at 3

        [Fire]
        clip shot=slide
        to Idle     at .5

        [Fill]
        clip slide
        speed -1
        to Idle     at 1

        [Lying]
        to Idle     if not Down

        [*]
        to Lying    if Down
        to Lying    if Fall
        """;

    readonly string folder = Directory.CreateTempSubdirectory().FullName;
    readonly List<string> log = [];

    public MachineTests()
    {
        Fields.Know(typeof(Lamp).Assembly);
        // Log outlives the test, so Dispose has to take this listener off again; otherwise later
        // messages would still land in the list of a finished case.
        Log.Written += Note;
        Write("idle.clip", "wrap loop\n[.]\nx 0 0 | 1 0");
        Write("slide.clip", "call .25 Ring\n[.]\nx linear 0 0 | .5 30");
        Write("arm.machine", Arm);
    }

    public override void Dispose()
    {
        Log.Written -= Note;
        base.Dispose();
        Directory.Delete(folder, true);
    }

    void Note(string kind, string text) => log.Add(text);

    /// <summary>
    /// Adds the folder again after each file, so that a graph written in the middle of a test can
    /// be loaded by name as well.
    /// </summary>
    void Write(string name, string text)
    {
        File.WriteAllText($"{folder}/{name}", text);
        Resources.AddFolder(folder);
    }

    /// <summary>
    /// The graph must be written before this is called. The Lamp is there to hear the calls that
    /// clips make, such as Ring in slide.
    /// </summary>
    static Machine Made(string graph = "arm")
    {
        var node = new Node();
        node.Add<Lamp>();
        return (Machine)node.Add(new Machine { Graph = graph });
    }

    /// <summary>
    /// Frames follow from length, speed and exit. Fire plays slide, .5 s long, up to .5: that is 15
    /// steps, so entering in step 2 gives Idle in step 17. Begun at .25 in frame 0 it has .125 s
    /// left, or 7.5 steps: step 8 passes the exit and step 9 enters Idle. Lying is entered again by
    /// the trigger Fall, but not because Down stays true.
    /// </summary>
    public static TheoryData<string, Action<Machine>, string> Ways => new()
    {
        // what the game does at once; the states that follow, each with the step in which it is entered
        { "nothing", _ => { }, "" },
        { "a trigger", m => m.Trigger("Aim"), "1 Ready, 46 Idle" },             // 3 lengths of .5 s at speed 2
        { "a cleared trigger", m => { m.Trigger("Aim"); m.ClearTrigger("Aim"); }, "" },
        { "one trigger waits for its turn", m => { m.Trigger("Fire"); m.Trigger("Aim"); }, "1 Ready, 2 Fire, 17 Idle" },
        { "numbers decide", m => { m.Trigger("Fire"); m.Set("Bullets", 0); }, "1 Fill, 31 Idle" },
        { "a factor", m => { m.Trigger("Aim"); m.Set("Pace", 3); }, "1 Ready, 16 Idle" },
        { "from every state", m => { m.Set("Down", true); Delay.Call(.1f, () => m.Set("Down", false)); }, "1 Lying, 6 Idle" },
        { "itself, by a trigger only", m => { m.Set("Down", true); Delay.Call(.1f, () => m.Trigger("Fall")); }, "1 Lying, 6 Lying" },
        { "told", m => m.Play("Fire", .25f), "0 Fire, 9 Idle" },
        { "unknown names", m => { m.Play("Jump"); m.Trigger("Jump"); m.Set("HitCount", m.Get("HitCount") + 1); }, "" },
    };

    [Theory]
    [MemberData(nameof(Ways))]
    public void StatesFollowEachOther(string _, Action<Machine> act, string wanted)
    {
        var machine = Made();
        var told = new List<string>();
        // The machine has begun by now, so its first state, Idle, isn't told and the lists start
        // with the first change.
        machine.Entered += state => told.Add($"{Time.Frame} {state}");
        Assert.Equal("Idle", machine.State);
        act(machine);
        Steps(60);
        Assert.Equal(wanted, string.Join(", ", told));
        Assert.Empty(log);
    }

    /// <summary>
    /// Progress counts in clip lengths and isn't held between 0 and 1. Three steps are .05 s; at
    /// speed 2 and a length of .5 s that makes .05 * 2 / .5 = .2, so 1 becomes 1.2 and, with Pace
    /// at -1, 0 becomes -.2.
    /// </summary>
    [Fact]
    public void TimeRunsBeyondBothEnds()
    {
        var machine = Made();
        machine.Play("Ready", from: 1);
        Steps(3);
        Assert.Equal((1.2f, .5f), (MathF.Round(machine.Progress, 4), machine.Length));
        machine.Play("Ready", from: 0);
        machine.Set("Pace", -1);
        Steps(3);
        Assert.Equal(-.2f, machine.Progress, 1e-4f);
        machine.Speed = 0;
        Steps(3);
        Assert.Equal(-.2f, machine.Progress, 1e-4f);
    }

    /// <summary>
    /// Slide moves x by 60 a second. Half of it gives 15 at once through Sample, and one step at
    /// speed 2 adds 2. The call at .25 s lies just where playing starts and must be heard once,
    /// although the pose is both sampled and stepped.
    /// </summary>
    [Fact]
    public void APoseIsTakenInItsStepOrAtOnceAndMayLeaveTheNodeAlone()
    {
        var machine = Made();
        machine.Play("Ready", from: .5f);
        machine.Sample();
        Assert.Equal(15, machine.Node.LocalPosition.X);
        Steps(1);
        Assert.Equal(17, machine.Node.LocalPosition.X, .01f);
        machine.MovesNode = false;
        Steps(5);
        Assert.Equal(17, machine.Node.LocalPosition.X, .01f);
        Assert.Equal(["ring"], machine.Node.Get<Lamp>()!.Heard);
    }

    /// <summary>
    /// The fade lasts 6 steps and starts from where the node stands, here 90. After 3 steps slide
    /// itself is at 3 and weighs one half, which gives 46.5; after 6 the old place no longer
    /// counts.
    /// </summary>
    [Fact]
    public void AFadeJoinsTwoStates()
    {
        var machine = Made();
        machine.Node.LocalPosition = new(90, 0, 0);
        machine.Play("Fire", over: .1f);
        Steps(3);
        Assert.Equal(90 + (3 - 90) * .5f, machine.Node.LocalPosition.X, .01f);
        Steps(3);
        Assert.Equal(6, machine.Node.LocalPosition.X, .01f);
    }

    /// <summary>
    /// New data takes over a running machine: state, progress and numbers stay, while lengths and
    /// clips come from the new graph. Friend replaces the clip and speed of Ready and takes the
    /// rest from arm, so slide is still listed for Fill.
    /// </summary>
    [Fact]
    public void OtherClipsFitTheSameGraph()
    {
        Write("walk.clip", "length 2\n[.]\ny 0 7");
        Write("friend.machine", "like arm\n[Ready]\nclip Walk=walk\nspeed 1");
        var machine = Made();
        machine.Set("Bullets", 5);
        machine.Play("Ready", from: .5f);
        machine.Data = Resources.Load<MachineData>("Friend");
        Assert.Equal(("Ready", .5f, 2, 5), (machine.State, machine.Progress, machine.Length, machine.Get("Bullets")));
        Assert.Equal("idle Walk shot slide", string.Join(' ', machine.Data!.Clips.Select(c => c.Name)));
        // A clip that the graph doesn't have counts as 0 long instead of failing.
        Assert.Equal((2, .5f, 0), (machine.Data.LengthOf("Walk"), machine.Data.LengthOf("shot"), machine.Data.LengthOf("Run")));
        Steps(1);
        Assert.Equal(7, machine.Node.LocalPosition.Y);
        machine.Data = Resources.Load<MachineData>("arm");
        Assert.Equal(("Ready", .5f), (machine.State, machine.Length));
    }

    /// <summary>
    /// The listeners come after the first beginning, so "began" is told just once, when the node is
    /// shown again. Down must be cleared in that call: were it still set, the machine would go to
    /// Lying and not to Ready.
    /// </summary>
    [Fact]
    public void ItBeginsAtEveryShowAndListenersMayClearItsValues()
    {
        var machine = Made();
        var told = new List<string>();
        machine.Began += () => { told.Add("began"); machine.Set("Down", false); };
        machine.Ended += () => told.Add("ended");
        machine.Set("Down", true);
        Steps(2);
        Assert.Equal("Lying", machine.State);
        machine.Node.Shown = false;
        Assert.Equal("", machine.State);
        machine.Node.Shown = true;
        machine.Trigger("Aim");
        Steps(2);
        Assert.Equal("Ready", machine.State);
        Assert.Equal(["ended", "began"], told);
    }

    /// <summary>
    /// The machine writes x and the player writes y of the same node, and neither may reset the
    /// other's axis. After 10 steps x is 10, but y is 11, as the player is one step ahead.
    /// </summary>
    [Fact]
    public void BothSystemsWorkOnOneModel()
    {
        var machine = Made();
        Write("rise.clip", "[.]\ny linear 0 0 | .5 30");
        var player = (ClipPlayer)machine.Node.Add(new ClipPlayer { Clips = ["rise"], Auto = true });
        machine.Play("Fire");
        Steps(10);
        Assert.Equal(new(10, 11, 0), Vector3.Round(machine.Node.LocalPosition));
        Assert.True(player.IsPlaying);
    }

    [Theory]
    [InlineData("count Fire", 1, "count")]
    [InlineData("like nobody", 1, "nobody")]
    [InlineData("like arm\n[Idle]\nto Ready at 1", 3, "arm")]
    [InlineData("[A]\nto B at 1", 2, "no state B")]
    [InlineData("[A]\nto A if Tired", 2, "Tired")]
    [InlineData("[A]\nto A", 2, "condition")]
    [InlineData("[A]\nto A at", 2, "missing")]
    [InlineData("[A]\nto A at 1 slowly", 2, "slowly")]
    [InlineData("int N\n[A]\n\nto A if N > many", 4, "many")]
    [InlineData("[A]\nlength 3", 2, "length")]
    [InlineData("[*]\nclip idle", 2, "every state")]
    public void ABrokenMachineNamesItsLineAndStopsItselfOnly(string text, int line, string mistake)
    {
        Write("bad.machine", text);
        var (bad, good) = (Made("bad"), Made());
        bad.Trigger("Aim");
        bad.Play("Idle");
        Steps(2);
        Made("bad");
        Assert.Equal(("", 0, "Idle"), (bad.State, bad.Length, good.State));
        Assert.Contains($"bad.machine:{line}: ", log[0]);
        Assert.Contains(mistake, log[0]);
        // Two messages for two broken machines: the trigger, the Play and the steps in between may
        // add none.
        Assert.Equal(2, log.Count);
    }

    /// <summary>
    /// A state whose clip is missing must still come to its exit "at 1", here within 70 steps, or B
    /// would never be entered.
    /// </summary>
    [Fact]
    public void AMissingClipIsSaidAndTheOthersPlay()
    {
        Write("half.machine", "[A]\nclip nowhere\nto B at 1\n[B]\nclip slide");
        var machine = Made("half");
        Steps(70);
        Assert.Equal("B", machine.State);
        Assert.Single(log, l => l.Contains("half.machine:2: ") && l.Contains("nowhere"));
    }

    /// <summary>
    /// One round takes about 36 steps, 30 in A and 6 in B, so the measured 100 steps hold several
    /// changes and fades. The 100 before them let one-time allocations happen first.
    /// </summary>
    [Fact]
    public void ManyMachinesAllocateNothing()
    {
        Write("busy.machine", "[A]\nclip slide\nto B at 1 over .1\n[B]\nclip idle\nto A at .1 over .1");
        // Each pass through slide rings the Lamp, and a growing list would be counted as an
        // allocation of the machine.
        for (int i = 0; i < 200; i++) Made("busy").Node.Get<Lamp>()!.Heard.Capacity = 1000;
        Steps(100);
        Assert.Equal(0, Heap.BytesOf(() => Steps(100)));
    }
}
