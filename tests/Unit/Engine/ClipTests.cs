/*
 * Plays clips written as short texts on a small tree of nodes and checks what they move, call and
 * report. Player writes each text to a numbered file in a temporary folder, makes that folder
 * known to Resources and returns a ClipPlayer on a node with a Lamp, whose fields clips move and
 * whose methods they call. A test then plays, lets steps of a sixtieth of a second pass and reads
 * the nodes, the Lamp or the log, which gathers what is written to Log while the test lives. A
 * clip played between two steps has moved one step more than are counted afterwards, so five steps
 * bring it to .1 seconds.
 */
using System.Numerics;
using Engine;
using Showroom;
using Xunit;

namespace Unit;

/// <summary>Has fields to be moved, and methods to be called by clips.</summary>
public sealed class Lamp : Component
{
    public float Power;
    public int Count;
    public bool Lit;
    public string Text = "";
    public Color? Tint;
    public Vector2 Size { get; set; }
    /// <summary>
    /// Holds the calls in the order they came, each with the type in which its argument arrived, so
    /// one joined string shows order, target and converted value at once.
    /// </summary>
    public readonly List<string> Heard = [];
    /// <summary>
    /// Keeps Dim from building and storing its text, which would allocate and spoil the count in
    /// ManyClipsAllocateNothing.
    /// </summary>
    public bool IsDeaf;

    public void Ring() => Heard.Add("ring");
    public void Play(int number) => Heard.Add($"int {number}");

    public void Dim(float power)
    {
        if (!IsDeaf) Heard.Add($"float {power}");
    }

    public void Say(string text) => Heard.Add($"text {text}");
    /// <summary>
    /// Throws so that a test can show that marks after it, and later rounds of the same clip, are
    /// still called.
    /// </summary>
    public void Fail() => throw new InvalidOperationException("on purpose");
}

public sealed class ClipTests : FreshWorld
{
    /// <summary>
    /// xUnit makes a new instance for each test case, so each case has a folder and a log of its
    /// own.
    /// </summary>
    readonly string folder = Directory.CreateTempSubdirectory().FullName;
    readonly List<string> log = [];

    public ClipTests()
    {
        Fields.Know(typeof(Lamp).Assembly);
        // Log.Written outlives this object, so Dispose has to take the handler off again;
        // otherwise messages of later tests would still reach this list.
        Log.Written += Note;
    }

    public override void Dispose()
    {
        Log.Written -= Note;
        base.Dispose();
        // The folder still holds clip files, and without true a folder that isn't empty can't be
        // deleted.
        Directory.Delete(folder, true);
    }

    void Note(string kind, string text) => log.Add(text);

    /// <summary>A player with a child "a b", itself with a child "c"; each text is a clip, named by its number.</summary>
    ClipPlayer Player(params string[] clips)
    {
        // The numbers start from 0 at each call, so a second call in the same test writes over the
        // files of the first.
        for (int i = 0; i < clips.Length; i++) File.WriteAllText($"{folder}/{i}.clip", clips[i]);
        Resources.AddFolder(folder);
        var node = new Node("top");
        node.Add<Lamp>();
        // The top and "c" have a Lamp but "a b" has none, so in GetAll<Lamp>() the one at index 1
        // belongs to "c".
        new Node("c", new Node("a b", node)).Add<Lamp>();
        return (ClipPlayer)node.Add(new ClipPlayer { Clips = [.. Enumerable.Range(0, clips.Length).Select(i => i.ToString())] });
    }

    /// <summary>
    /// Numbers are read halfway, so 0 to 8 gives 4, and a roll to 1440 stands at 720, two whole
    /// turns, which reads as zero. Values that can't be blended hold from their key until the next:
    /// shown turns true with a key at .1 but not yet with one at .11. "Lamp.power" finds Power, so
    /// the case of a field's name doesn't matter.
    /// </summary>
    public static TheoryData<string, Func<Node, object>, object> Tracks => new()
    {
        // the lines of a clip of .2 seconds, what they move, and its value after .1
        { "[c]\nat linear 0 0 0 0 | .2 2 4 6", n => n.FindDeep("c")!.LocalPosition, new Vector3(1, 2, 3) },
        { "[a b/c]\nx 0 0 | .2 2", n => n.FindDeep("c")!.LocalPosition, new Vector3(1, 0, 0) },
        { "[.]\nscale 0 0 | .2 1", n => n.LocalScale, new Vector3(.5f) },
        { "[a b]\nroll linear 0 0 | .2 1440", n => n.Find("a b")!.LocalAngles, Vector3.Zero },
        { "[a b]\nturn linear 0 0 0 0 | .2 0 180 0", n => n.Find("a b")!.LocalAngles, new Vector3(0, 90, 0) },
        { "[a b]\nshown 0 false | .11 true", n => n.Find("a b")!.Shown, false },
        { "[a b]\nshown 0 false | .1 true", n => n.Find("a b")!.Shown, true },
        { "[c]\nLamp.power 0 1 | .2 3", n => n.GetAll<Lamp>()[1].Power, 2f },
        { "[.]\nLamp.Count 0 0 | .2 8", n => n.Get<Lamp>()!.Count, 4 },
        { "[.]\nLamp.Lit 0 true", n => n.Get<Lamp>()!.Lit, true },
        { "[.]\nLamp.Tint 0 #000000 | .2 #ffffff", n => n.Get<Lamp>()!.Tint!, new Color(.5f, .5f, .5f) },
        { "[.]\nLamp.Text 0 one two | .05 three | .15 four", n => n.Get<Lamp>()!.Text, "three" },
        { "[.]\nLamp.Size 0 0 0 | .2 2 4", n => n.Get<Lamp>()!.Size, new Vector2(1, 2) },
    };

    [Theory]
    [MemberData(nameof(Tracks))]
    public void ClipsMoveNodesAndFields(string text, Func<Node, object> read, object wanted)
    {
        // The added track moves nothing but makes each clip .2 seconds long, also where the tested
        // keys end sooner, as in "Lamp.Lit 0 true". Without it the length below would differ from
        // row to row.
        var player = Player(text + "\n[.]\nz 0 0 | .2 0");
        Assert.Equal(.2f, player.Play());
        Steps(5);                           // played between steps, it takes the one that has passed as well
        Assert.Equal(Rounded(wanted), Rounded(read(player.Node)));
        Assert.Empty(log);
    }

    /// <summary>
    /// Brings blended values to whole thousandths so that float errors don't count. Flags, whole
    /// numbers and texts pass unchanged and must match exactly, in type too, as they are compared
    /// as objects.
    /// </summary>
    static object Rounded(object value) => value switch
    {
        Vector3 v => Vector3.Round(v * 1000),
        Vector2 v => Vector2.Round(v * 1000),
        Color c => Vector4.Round(c.ToVector() * 1000),
        float f => MathF.Round(f * 1000),
        _ => value,
    };

    [Fact]
    public void ALoopCanBeginInItsMiddle()
    {
        // Two steps after Play the clip has moved .05 seconds from .2, so x is 2.5. Six more bring
        // it to .35, which is .05 past the end at .3 and gives .5. The second round shows that
        // Stop lets the next Play begin at .2 again.
        var player = Player("wrap loop\nbegin .2\n[.]\nx linear 0 0 | .3 3");
        for (int round = 0; round < 2; round++)
        {
            player.Play();
            Steps(2);
            Assert.Equal(2.5f, player.Node.LocalPosition.X, .01f);
            Steps(6);                       // over the end, and on from the start
            Assert.Equal(.5f, player.Node.LocalPosition.X, .01f);
            player.Stop();
        }
    }

    [Fact]
    public void ClipsMoveScreens()
    {
        Content.Open();
        var player = Player("""
            [icon]
            Rect.At         0 0 0 | .1 30 60
            Image.Colour    0 #ffffff00 | .1 #ffffff
            Image.Sprite    0 coin | .05 heart
            Group.Alpha     0 0 | .1 1
            """);
        var icon = new Node("icon", player.Node);
        var (rect, image, group) = (icon.Add<Rect>(), icon.Add<Image>(), icon.Add<Group>());
        player.Play();
        // Two steps and the one already passed make .05 seconds, half of each blended track and
        // just the moment at which the sprite changes to heart.
        Steps(2);
        Assert.Equal((new(15, 30), "heart"), (Vector2.Round(rect.At), image.Sprite?.Name));
        Assert.Equal((.5f, .5f), (MathF.Round(image.Colour.A, 2), MathF.Round(group.Alpha, 2)));
        Assert.Empty(log);
    }

    [Fact]
    public void ALostNodeIsSaidOnce()
    {
        // No node is called "lid". Its track must be left out with one message, not one a step,
        // while the track of the top node goes on.
        var player = Player("[lid]\nx 0 0 | 1 5\n[.]\nx 0 0 | 1 5");
        player.Play();
        Steps(5);
        Assert.Contains("lid", Assert.Single(log));
        Assert.True(player.Node.LocalPosition.X > 0);
    }

    // ---------------------------------------------------------------- time

    const string Slide = "[.]\nx linear 0 0 | .5 30";      // one unit a step

    /// <summary>
    /// The slide is 30 steps long, so each number can be worked out in steps. "repeated" starts at
    /// .016 seconds, which is .96 of a step: after 10, 20 and 30 steps it stands at 10.96, 20.96
    /// and 30.96 - 30, rounded to 11, 21 and 1. For the week, floats of that size lie .0625 apart,
    /// so a sixtieth added straight to such a time would be lost. "covered" moves in the step of
    /// its Play, then stands for 15 steps, so it is at 5 after 20.
    /// </summary>
    public static TheoryData<string, Action<ClipPlayer>, string> Uses => new()
    {
        // what is done with the slide, and where the node stands after 10, 20, 30 ... steps; then whether it plays
        { "played", p => p.Play("0"), "10 20 30 30 30 30 30 no" },
        { "unknown", p => Assert.Equal(0, p.Play("nothing")), "0 0 0 0 0 0 0 no" },
        { "slow, and as long as ever", p => { p.States[0].Speed = .5f; Assert.Equal(.5f, p.Play()); }, "5 10 15 20 25 30 30 no" },
        { "held counts as playing", p => { p.States[0].Speed = 0; p.Play(); }, "0 0 0 0 0 0 0 yes" },
        { "backwards begins at its end", p => { p.States[0].Speed = -1; p.Play(); }, "20 10 0 0 0 0 0 no" },
        { "from a moment", p => { p.States[0].Time = .25f; p.Play(); }, "25 30 30 30 30 30 30 no" },
        { "repeated for a week", p => { (p.States[0].Wrap, p.States[0].Time) = (Wrap.Loop, 7 * 86400 + .0625f); p.Play(); }, "14 24 4 14 24 4 14 yes" },
        { "repeated", p => { (p.States[0].Wrap, p.States[0].Time) = (Wrap.Loop, .016f); p.Play(); }, "11 21 1 11 21 1 11 yes" },
        { "back and forth", p => { p.States[0].Wrap = Wrap.PingPong; p.Play(); }, "10 20 30 20 10 0 10 yes" },
        { "held at the end", p => { p.States[0].Wrap = Wrap.Hold; p.Play(); }, "10 20 30 30 30 30 30 yes" },
        { "stopped", p => { p.Play(); Delay.Call(.25f, p.Stop); }, "10 15 15 15 15 15 15 no" },
        { "again while it plays", p => { p.Play(); Delay.Call(.25f, () => p.Play()); }, "10 20 30 30 30 30 30 no" },
        { "from its start", p => { p.Play(); Delay.Call(.25f, p.Rewind); }, "10 5 15 25 30 30 30 no" },
        { "covered for a while", p => { p.Play(); Cover(.25f); }, "1 5 15 25 30 30 30 no" },
        { "hidden for a while", p => { p.Play(); Hide(p.Node, .25f, .5f); }, "10 15 15 25 30 30 30 no" },
    };

    static void Cover(float seconds)
    {
        var cover = new Node { IsCover = true };
        // The timer sits on the cover itself, so it runs on while everything beneath the cover
        // stands still.
        cover.Add<Lamp>().Later(seconds, cover.DestroyNow);
    }

    static void Hide(Node node, float from, float to)
    {
        Delay.Call(from, () => node.Shown = false);
        Delay.Call(to, () => node.Shown = true);
    }

    [Theory]
    [MemberData(nameof(Uses))]
    public void AClipKeepsItsTime(string _, Action<ClipPlayer> use, string wanted)
    {
        var player = Player(Slide);
        World.Step();
        Delay.Call(0, () => use(player));       // a clip that is played in a step moves in that step
        var found = new List<string>();
        for (int i = 0; i < 7; i++)
        {
            Steps(10);
            found.Add(MathF.Round(player.Node.LocalPosition.X).ToString());
        }
        Assert.Equal(wanted, string.Join(' ', found) + (player.IsPlaying ? " yes" : " no"));
    }

    [Fact]
    public void AnEndPoseLeavesAloneWhatIsSetAfterTheLength()
    {
        // wherever in a step a clip is played, it has ended before whoever waits for its length goes on
        IEnumerator<Wait> Sit(float seconds, Action action)
        {
            yield return Wait.Seconds(seconds);
            action();
        }
        var waits = new Action<float, Action>[]
        {
            (s, a) => Delay.Call(s, a),
            (s, a) => Tween.After(s, a),
            (s, a) => Routine.Start(Sit(s, a)),
        };
        // Clips are started between steps, from a delay, from a tween and from a component's
        // start, since the order of work within a step decides whether the end pose or the waiting
        // action comes last.
        var moments = new Action<Action>[]
        {
            a => a(),
            a => Delay.Call(0, a),
            a => Tween.After(0, a),
            a => new Node().Add(new Starter { Do = a }),
        };
        foreach (var moment in moments)
            foreach (var wait in waits)
            {
                var player = Player(Slide);
                // The wait begins in the same moment as the clip and lasts just the length that
                // Play returns. If the clip wrote its end pose after the action, x would be 30 and
                // not 77.
                moment(() => wait(player.Play(), () => player.Node.LocalPosition = new(77, 0, 0)));
                Steps(40);
                Assert.Equal(77, player.Node.LocalPosition.X);
            }
    }

    sealed class Starter : Component
    {
        public required Action Do;
        protected override void Started() => Do();
    }

    [Fact]
    public void ASampleNeedsNoStep()
    {
        var player = Player("[.]\nx 0 5 | 1 30");
        // Rewinding a player that hasn't played yet must do no harm. Sample then writes the pose
        // of time 0, where x is 5, and Stop leaves the node in that pose.
        player.Rewind();
        player.Play();
        player.Sample();
        player.Stop();
        Assert.Equal((5, false), (player.Node.LocalPosition.X, player.IsPlaying));
    }

    [Fact]
    public void APauseRemembersSpeedsHoweverOftenItComes()
    {
        var player = Player(Slide, Slide);
        (player.States[0].Speed, player.States[1].Speed) = (2, 0);
        player.Play();
        player.Pause();
        // If the second pause stored speeds again, it would store the zeros set by the first, and
        // Resume would have nothing to go back to.
        player.Pause();
        Steps(5);
        Assert.True(player.IsPlaying);
        player.Resume();
        player.Resume();
        Assert.Equal((2, 0), (player.States[0].Speed, player.States[1].Speed));
        player.Pause();
        // Resume brings back a stored speed only where the speed is still zero, so one that was
        // set during the pause wins.
        player.States[0].Speed = 3;         // a delayed start sets the speed of what was held
        player.Resume();
        Assert.Equal(3, player.States[0].Speed);
    }

    [Fact]
    public void OneClipGoesOverIntoAnother()
    {
        // Both clips hold still values, so only the fade moves anything. The last track of the
        // second clip makes it a second long, so it is still playing when it is read.
        var player = Player("[.]\nx 0 10\nyaw 0 350\nLamp.Power 0 1", "[.]\nx 0 20\nyaw 0 30\nLamp.Power 0 2\nLamp.Text 0 a | .5 b\nz 0 0 | 1 0");
        player.Play("0");
        Steps(2);
        player.Play("1", fade: .2f);
        Steps(5);
        var (node, lamp) = (player.Node, player.Node.Get<Lamp>()!);
        // Six sixtieths are half of the fade: x is 15 and power 1.5. The yaw takes the short way
        // from 350 over 0 to 30, which is 40 degrees, and stands at 10; a plain mean would give
        // 190.
        Assert.Equal(new(1500, 1000, 150), Vector3.Round(new Vector3(node.LocalPosition.X, node.LocalAngles.Y, lamp.Power) * 100));
        Steps(6);
        Assert.Equal((20, 2, "a"), (node.LocalPosition.X, lamp.Power, lamp.Text));
    }

    [Fact]
    public void APlayerKnowsItsClipsByName()
    {
        var player = Player(Slide, "[.]\ny 0 0 | 1 5");
        // "death=1" loads clip 1 under the name death. "missing" is reported once and gets no
        // state, so the names that follow close the gap.
        player = (ClipPlayer)player.Node.Add(new ClipPlayer { Clips = ["death=1", "0", "missing"], Default = "0" });
        player.Add(Resources.Load<ClipData>("1")!, "hit");
        Assert.Equal("death 0 hit", string.Join(' ', player.States.Select(s => s.Name)));
        // Without a name, Play takes Default, clip 0 of .5 seconds, although death comes first in
        // the list.
        Assert.Equal((1, .5f), (player["hit"]!.Length, player.Play()));
        Assert.Null(player["missing"]);
        Assert.Single(log, l => l.Contains("missing"));
    }

    [Fact]
    public void APlayerMayStartByItselfAtEveryShow()
    {
        var node = Player(Slide).Node;
        var player = (ClipPlayer)node.Add(new ClipPlayer { Clips = ["0"], Auto = true });
        Steps(10);
        node.Shown = false;
        node.Shown = true;
        Steps(10);
        // A clip that went on instead of starting again would stand near 20. The tolerance leaves
        // room for one step more or less.
        Assert.Equal(10, node.LocalPosition.X, 1.1f);
        Assert.True(player.IsPlaying);
    }

    [Fact]
    public void WhatHasComeOffTheModelIsFree()
    {
        var player = Player("[c]\nx 0 0 | 1 60\n[a b]\nx 0 0 | 1 60");
        player.Play();
        Steps(5);
        // Both nodes are already bound to the running clip here: one leaves the tree alive, the
        // other is destroyed. From then on neither the running clip, nor Stop, nor a new Play with
        // a fade may write to the hat.
        var hat = player.Node.FindDeep("c")!;
        hat.SetParent(null);
        hat.Position = Vector3.Zero;
        player.Node.FindDeep("a b")!.DestroyNow();
        Steps(5);
        player.Stop();
        player.Play("0", fade: .1f);
        Steps(5);
        Assert.Equal(Vector3.Zero, hat.Position);
    }

    // ---------------------------------------------------------------- calls

    [Theory]
    [InlineData("call .1 Ring", 1, Wrap.Once, 10, "ring")]
    [InlineData("call 0 Ring\ncall .5 Ring", 1, Wrap.Once, 40, "ring ring")]
    [InlineData("call .1 Play 168\ncall .2 Dim .5\ncall .3 Say all of it", 1, Wrap.Once, 40, "int 168 float 0.5 text all of it")]
    [InlineData("call .1 Ring 7\ncall .2 Play", 1, Wrap.Once, 40, "ring")]     // an argument too many is dropped, one too few is said
    [InlineData("call .1 Ring", .18f, Wrap.Once, 32, "")]
    [InlineData("call .1 Ring", .18f, Wrap.Once, 34, "ring")]
    [InlineData("call 0 Ring", 1, Wrap.Loop, 59, "ring ring")]
    [InlineData("call .4 Ring", 1, Wrap.PingPong, 59, "ring ring")]
    [InlineData("call .4 Ring", -1, Wrap.Once, 10, "ring")]
    [InlineData("call .1 Nothing\ncall .2 Fail\ncall .3 Ring", 1, Wrap.Loop, 89, "ring ring ring")]
    public void ClipsCallMethodsAtTheirMarks(string marks, float speed, Wrap wrap, int steps, string wanted)
    {
        // The marks alone would leave the end open, so the length is set to .5. At speed .18 the
        // mark at .1 is reached after 33.3 steps: 32 and the one already passed stay just short of
        // it, 34 go beyond it. With PingPong a mark at .4 is met at .4 and, on the way back, at .6
        // seconds.
        var player = Player(marks + "\nlength .5");
        (player.States[0].Speed, player.States[0].Wrap) = (speed, wrap);
        player.Play();
        Steps(steps);
        Assert.Equal(wanted, string.Join(' ', player.Node.Get<Lamp>()!.Heard));
        // A method that can't be found is reported on the first round at most, though the loop
        // comes past its mark three times.
        Assert.True(log.Count(l => l.Contains("calls Nothing")) <= 1);
    }

    [Fact]
    public void ACallMayPlayAnotherClipOrEndItAll()
    {
        // The mark lies on the very end of the clip, so the call starts another clip on the same
        // player while the first is just being finished. Ending the first must not end the new
        // one.
        var player = Player("call .1 Say 1\nlength .1", Slide);
        player.Node.Add(new Chain { Player = player });
        player.Play("0");
        Steps(10);
        Assert.True(player["1"]!.IsPlaying);
    }

    sealed class Chain : Component
    {
        public required ClipPlayer Player;
        public void Say(string clip) => Player.Play(clip);
    }

    // ---------------------------------------------------------------- mistakes

    [Theory]
    [InlineData("wrap loop\n\nlenght 1", 3, "lenght")]
    [InlineData("[c]\nx 0 0 | .5", 2, "time and a value")]
    [InlineData("[c]\nx 1 0 | .5 2", 2, "comes after")]
    [InlineData("[c]\nx 0 zero", 2, "zero")]
    [InlineData("[c]\nx 0 0 | 1 1 Sideways", 2, "Sideways")]
    [InlineData("# a remark\n[c]\nwidth 0 0", 3, "width")]
    [InlineData("[c]\nLamp.Colour 0 0", 2, "Colour")]
    [InlineData("[c]\nLump.Power 0 0", 2, "Lump")]
    [InlineData("[c\nx 0 0", 1, "]")]
    [InlineData("call .5", 1, "call")]
    public void ABrokenClipNamesItsLineAndStopsItselfOnly(string text, int line, string mistake)
    {
        // Blank lines and remarks count as lines, so the number in the message is the one an
        // editor shows. The broken clip plays with length 0, and the whole one beside it keeps its
        // .5 seconds.
        var player = Player(text, Slide);
        Assert.Equal((0, .5f), (player.Play("0"), player.Play("1")));
        Assert.Contains($"0.clip:{line}: ", log[0]);
        Assert.Contains(mistake, log[0]);
        // A second player asks for the same broken clip, and the message that there is none must
        // still have been written only once.
        Player(text).Play();
        Assert.Equal(1, log.Count(l => l.Contains("There is no clip 0")));
    }

    /// <summary>
    /// Between two keys the curve eases: at .1 it has done 3 * .01 - 2 * .001 = .028 of the way, so
    /// .28 of 10. At a turning point it must lie flat: with the slope between the neighbours, 4.5
    /// at the key of 1, the value at 1.5 would be about 10.06, above both keys. Before the first
    /// and after the last key their values hold, and of two keys at one time the later counts.
    /// </summary>
    [Theory]
    [InlineData("0 0 | 1 10", .5f, 5)]
    [InlineData("0 0 | 1 10", .1f, .28f)]               // rests at its ends
    [InlineData("0 0 | 1 10 | 2 20", 1.01f, 10.1f)]     // flows through the middle
    [InlineData("0 0 | 1 10 | 2 9 | 3 10", 1.5f, 9.5f)] // turns without swinging over
    [InlineData("0 0 | 1 10 Linear", .1f, 1)]
    [InlineData("0 0 | 1 10 hold", .99f, 0)]
    [InlineData("1 3 | 2 5", 0, 3)]
    [InlineData("1 3 | 2 5", 9, 5)]
    [InlineData("0 1 | 1 2 | 1 7 | 2 8", 1, 7)]         // a jump
    public void CurvesLeadThroughTheirKeys(string text, float time, float wanted) =>
        Assert.Equal(wanted, Curve.Parse(text).Number(time), .02f);

    [Fact]
    public void PosesSurviveTheirCompactForm()
    {
        // Takes 31 values because a second cut into 30 parts has 31 ends, with the first value at
        // 0 and the last at 1.
        static Curve Sampled(Func<float, Vector4> value) => new(1, [.. Enumerable.Range(0, 31).Select(i => value(i / 30f))]);
        static Vector4 Plain(Quaternion q) => new(q.X, q.Y, q.Z, q.W);
        var made = new ClipData
        {
            Length = 1,
            Wrap = Wrap.Loop,
            Tracks =
            [
                new("hips", ClipTarget.At, Sampled(t => new(0, 5, t * 3, 0))),
                new("hips/chest", ClipTarget.Attitude, Sampled(t => Plain(Angles.Turn(20, t * 360)))),
                new("hips/chest", ClipTarget.Scale, new(new Vector4(1, .5f, 1, 0))),
            ],
            Marks = [new(.5f, "PlaySound", "168"), new(1, "Done")],
        };
        byte[] bytes = made.ToBytes();
        // Twenty bytes for each of 31 moments must hold both sampled tracks; as plain floats,
        // three and four of them, they would need 28. The 150 are for all the rest, so the scale,
        // which doesn't change, can't be stored for each moment.
        Assert.InRange(bytes.Length, 31 * 20, 31 * 20 + 150);
        var clip = ClipData.FromBytes(bytes, "friend/turn");
        Assert.Equal(("turn", 1, Wrap.Loop), (clip.Name, clip.Length, clip.Wrap));
        Assert.Equal(made.Marks, clip.Marks);
        for (float t = 0; t <= 1; t += .05f)
            foreach (var (a, b) in made.Tracks.Zip(clip.Tracks))
                Assert.True((a.Path, a.Target) == (b.Path, b.Target) && Vector4.Distance(a.Curve.At(t), b.Curve.At(t)) < 1e-3f);
    }

    [Fact]
    public void ManyClipsAllocateNothing()
    {
        var marks = string.Join('\n', Enumerable.Range(0, 10).Select(i => $"call .{i} Dim .5"));
        for (int i = 0; i < 200; i++)
        {
            // The text begins with an empty line so that a line break comes between the last mark
            // and "wrap loop".
            var player = Player(marks + """

                wrap loop
                [a b]
                at 0 0 0 0 | 1 1 2 3
                turn 0 0 0 0 | 1 360 0 0
                [c]
                Lamp.Size 0 0 0 | 1 2 2
                Lamp.Power 0 0 | 1 1
                """);
            player.Node.Get<Lamp>()!.IsDeaf = true;
            player.Play();
        }
        // The clips are a second long, so 100 steps take them through a whole round, with each
        // mark and the jump back, before anything is counted. The counted steps then show the
        // lasting cost and not that of first use.
        Steps(100);
        Assert.Equal(0, Heap.BytesOf(() => Steps(100)));
    }

    [Fact]
    public void AMissingClipOrMachineIsFoundByTheCheckButLeavesItsTemplateWhole()
    {
        File.WriteAllText(folder + "/door.xml", "<node>\n<ClipPlayer clips='open'/>\n<Machine graph='robot'/>\n</node>");
        Resources.AddFolder(folder);
        // Loading the template must give a node and write nothing, even though the clip it names
        // doesn't exist; only Check looks for it and names the line of the ClipPlayer element.
        Assert.NotNull(Resources.Load<Node>("door"));
        Assert.Empty(log);
        Resources.Check(folder);
        Assert.Contains("door.xml:2: there is no clip open", Assert.Single(log));
    }
}
