/*
 * Checks the screen system from layout to touch, scrolling and text, without a window. Make writes
 * a template into a temporary folder, loads it, instantiates it and runs one step, so a test
 * starts with everything in place. The tests then feed Input, step the world and read the results
 * from nodes, from Pointer or from the static list Touched.Heard, which Touched fills and Heard
 * empties. Screen coordinates count from the lower left of a picture of 640 by 1136, while place
 * in a layout counts from the upper left of the parent. Text tests use Lay and need no nodes at
 * all.
 */
using System.Numerics;
using Engine;
using Showroom;
using SkiaSharp;
using Xunit;

namespace Unit;

/// <summary>Writes down what the pointer does to it, and can be called from a layout.</summary>
public sealed class Touched : Component, IClick, IPress, IHover, IDrag
{
    /// <summary>
    /// Static, so that the reports of several nodes stand in one list in the order they came; the
    /// constructor of the tests clears it.
    /// </summary>
    public static readonly List<string> Heard = [];

    void Say(string what) => Heard.Add($"{Node.Name} {what}");
    public void OnClick(in PointerEvent e) => Say("click");
    public void OnPress(in PointerEvent e) => Say("down");
    public void OnRelease(in PointerEvent e) => Say("up");
    public void OnEnter(in PointerEvent e) => Say("enter");
    public void OnExit(in PointerEvent e) => Say("exit");
    public void OnDragBegin(in PointerEvent e) => Say("drag");
    /// <summary>
    /// Rounded to whole pixels, so that a test can compare the text.
    /// </summary>
    public void OnDrag(in PointerEvent e) => Say($"by {e.Movement.X:0} {e.Movement.Y:0}");
    public void OnDragEnd(in PointerEvent e) => Say("drop");

    /// <summary>
    /// Plain and Told have no caller in code; a layout binds them by name, one without and one with
    /// a text.
    /// </summary>
    public void Plain() => Say("plain call");
    public void Told(string text) => Say($"told {text}");
}

public sealed class ScreenTests : FreshWorld
{
    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    public ScreenTests()
    {
        Touched.Heard.Clear();
        Fields.Know(typeof(Touched).Assembly);
    }

    public override void Dispose()
    {
        base.Dispose();
        Directory.Delete(folder, true);
    }

    /// <summary>
    /// Reads and empties the list in one go, so each call returns only what happened since the one
    /// before.
    /// </summary>
    static string Heard()
    {
        string all = string.Join(", ", Touched.Heard);
        Touched.Heard.Clear();
        return all;
    }

    /// <summary>Makes a living copy of a template; the step lets everything find its place.</summary>
    Node Make(string xml, Node? parent = null)
    {
        // A name of its own for each template lets one test make several screens without one being
        // taken for another.
        string name = $"screen{Guid.NewGuid():N}";
        File.WriteAllText($"{folder}/{name}.xml", xml);
        Resources.AddFolder(folder);
        var node = Resources.Load<Node>(name)!.Instantiate(parent);
        World.Step();
        return node;
    }

    static Camera Eye(float fov = 50, float size = 0)
    {
        // The camera is moved and turned on purpose: a canvas that ignored its place or angles
        // would miss the expected pixels.
        var node = new Node("CameraShop") { LocalPosition = new(3, 2, 1), LocalAngles = new(10, 90, 0) };
        return node.Add(new Camera { Fov = fov, Orthographic = size > 0, Size = size }) as Camera ?? throw new InvalidOperationException();
    }

    /// <summary>
    /// Allows .05 of a pixel for rounding; a missing point fails as well and is named in the
    /// message.
    /// </summary>
    static void Near(Vector2 wanted, Vector2? got) => Assert.True(got is { } g && Vector2.Distance(wanted, g) < .05f, $"{wanted} but {got}");

    /// <summary>
    /// Press and release both arrive before the first step, as with a very quick finger. The three
    /// steps then leave time for what the click sets off.
    /// </summary>
    static void Tap(float x, float y)
    {
        Input.Press(new Vector2(x, y));
        Input.Release();
        for (int i = 0; i < 3; i++) World.Step();
    }

    // ---------------------------------------------------------------- places

    [Theory]
    [InlineData("place='10 20 100 50'", 60, 1091, 100, 50)]                     // counted from the upper left
    [InlineData("inset='0'", 320, 568, 640, 1136)]
    [InlineData("inset='10 20 30 40'", 310, 578, 600, 1076)]
    [InlineData("low='1 0' high='1 0' at='-50 60' extra='20 30'", 590, 60, 20, 30)]
    [InlineData("low='0 .5' high='1 .5' pivot='0 0' at='5 7' extra='-10 40'", 5, 575, 630, 40)]
    public void AnOverlaysWorldIsTheScreensPixels(string frame, float x, float y, float width, float height)
    {
        var node = Make($"<node><Canvas/><node name='a'><Rect {frame}/></node></node>").Find("a")!;
        Assert.Equal(new(width, height), node.Rect!.Size);
        Near(new(x, y), node.Position.AsVector2());
    }

    [Fact]
    public void APlaceFollowsWhatIsAboveItAndWhoeverMovesTheNode()
    {
        var panel = Make("<node><Canvas/><node name='panel'><Rect place='100 100 200 200'/><node name='tip'><Rect low='1 1' high='1 1' extra='10 10'/></node></node></node>").Find("panel")!;
        var tip = panel.Find("tip")!;
        // The panel covers x 100 to 300 and y 836 to 1036, and the tip hangs on its upper right
        // corner.
        Near(new(300, 1036), tip.Position.AsVector2());
        // The size grows around the pivot in the middle, (200, 936): the right edge moves to 200 +
        // 150 and the upper one to 936 + 50. No step is run, so positions must be right as soon as
        // they are read.
        panel.Rect!.Size = new(300, 100);
        Near(new(350, 986), tip.Position.AsVector2());
        tip.Position += new Vector3(5, 5, 0);
        // Moving the node by its Position is written back into the Rect, so the next layout
        // doesn't undo it.
        Assert.Equal(new(5, 5), tip.Rect!.At);
        panel.Rect.Pivot = new(0, 0);                       // doesn't move the panel
        Near(new(355, 991), tip.Position.AsVector2());
        tip.Rect.At = new(0, 0);
        Near(new(350, 986), tip.Position.AsVector2());
    }

    [Fact]
    public void ACopyAndAMovedNodeKeepWhatTheyShould()
    {
        var screen = Make("<node><Canvas/><node name='a'><Rect place='0 0 100 100'/><node name='in'><Rect inset='10'/></node></node><node name='b'><Rect place='300 300 50 50'/></node></node>");
        var (a, b) = (screen.Find("a")!, screen.Find("b")!);
        // Moves the node and not the Rect, so the copy shows whether such a move is copied too.
        a.LocalPosition += new Vector3(40, 0, 0);
        var copy = a.Instantiate(screen);
        Assert.Equal((a.Position, new(80, 80)), (copy.Position, copy.Find("in")!.Rect!.Size));
        // With keepWorld the place on the screen stays and the numbers in the Rect have to change;
        // without it the numbers stay and the place follows the new parent.
        copy.SetParent(b, keepWorld: true);
        Assert.Equal(a.Position, copy.Position);
        copy.SetParent(screen, keepWorld: false);           // at the same numbers in a larger one
        Assert.NotEqual(a.Position, copy.Position);
        copy.SetParent(b, keepWorld: false);
        Assert.Equal(a.Position, copy.Position);
    }

    [Theory]
    [InlineData(50, 0, 100)]
    [InlineData(50, 0, 1)]                                  // the battle's
    [InlineData(0, 8, 100)]                                 // copied from a template and made orthographic
    public void ACanvasFillsThePictureOfItsCamera(float fov, float size, float distance)
    {
        var eye = Eye(fov, size);
        var screen = Make("<node><Canvas/><node name='a'><Rect place='0 0 100 50'/></node></node>");
        var canvas = screen.Get<Canvas>()!;
        (canvas.Camera, canvas.Distance) = (eye, distance);
        var corner = screen.Find("a")!.Rect!;
        // The frame is 100 by 50 with its middle as origin, so (-50, 25) is its upper left corner
        // and must meet that of the picture.
        Near(new(0, 1136), corner.ToScreen(new(-50, 25)));
        // Z is the distance from the camera, so the canvas must fill the picture at just the
        // distance it was given.
        Assert.Equal(distance, eye.ToViewport(corner.Node.Position).Z, .001f);
        // Turning the camera and narrowing its view must change nothing on the screen after one
        // step: the middle of the frame stays at (50, 1136 - 25).
        eye.Node.LocalAngles = new(40, 10, 0);
        eye.Fov = 30;
        World.Step();
        Near(new(50, 1111), corner.ToScreen(default));
        // The way back: 70 - 50 = 20 to the right of the middle and 1101 - 1111 = -10, which is
        // below it.
        Near(new(20, -10), corner.FromScreen(new(70, 1101)));
    }

    [Fact]
    public void ACanvasOfAnotherSizeFillsTheScreenToo()
    {
        var screen = Make("<node><Canvas reference='1280 2272'/><node name='a'><Rect low='1 1' high='1 1'/></node></node>");
        // 640 / 1280 = .5: the layout counts in its own larger units, while world positions remain
        // screen pixels.
        Assert.Equal((.5f, new(1280, 2272)), (screen.Get<Canvas>()!.Scale, screen.Rect!.Size));
        Near(new(640, 1136), screen.Find("a")!.Position.AsVector2());
    }

    [Fact]
    public void ACanvasInTheSceneStaysOnItsModel()
    {
        var bomb = new Node("bomb") { LocalPosition = new(1, 2, 30) };
        var sign = Make("<node at='0 1 0' scale='.01 .01 .01'><Canvas inScene='true'/><Rect extra='100 50'/><node><Rect low='0 0' high='0 0'/><Label text='12' style='Ink'/></node></node>", bomb);
        Assert.Equal(new(1, 3, 30), sign.Position);
        // The child sits at the lower left corner of 100 by 50, which is (-50, -25) from the
        // middle. Scaled by .01 and added to (1, 3, 30), that gives (.5, 2.75, 30).
        Assert.Equal(new(.5f, 2.75f, 30), sign.Children[0].Position);
    }

    // ---------------------------------------------------------------- automatic layout

    [Fact]
    public void CopiesLineUpAndTheirContentGrows()
    {
        var screen = Make("""
            <node><Canvas/>
              <node name='list' ><Rect place='0 0 200 0'/><Arrange as='Column' gap='0 10' padding='5 5 5 5' grow='true'/>
                <node name='row'><Rect extra='190 40'/></node>
              </node>
            </node>
            """);
        var list = screen.Find("list")!;
        var rows = new List<Node> { list.Children[0] };
        for (int i = 0; i < 3; i++) rows.Add(rows[0].Instantiate(list));
        // A hidden row must take neither room nor a gap, so three rows count below and not four.
        rows[1].Shown = false;
        World.Step();
        Assert.Equal(5 + 3 * 40 + 2 * 10 + 5, list.Rect!.Height);
        var top = list.Rect.Corner.Y + list.Rect.Height;
        // Middles measured down from the upper edge: 5 of padding and half a row give 25, and each
        // further row adds 40 + 10.
        Assert.Equal([25, 75, 125], new[] { rows[0], rows[2], rows[3] }.Select(r => MathF.Round(top - r.LocalPosition.Y)));
        list.Get<Arrange>()!.DestroyNow();                  // leaves everything where it is
        // With the Arrange gone, hiding a row must no longer pull the others up.
        rows[0].Shown = false;
        World.Step();
        Assert.Equal(125, MathF.Round(top - rows[3].LocalPosition.Y));
    }

    [Theory]
    [InlineData("as='Row' gap='10 0'", "25 25|85 25|145 25|205 25|265 25")]
    [InlineData("as='Grid' gap='10 5' cell='50 40'", "25 20|85 20|145 20|25 65|85 65")]
    [InlineData("as='Grid' columns='2' align='UpperCentre'", "75 25|125 25|75 75|125 75|75 125")]
    public void ChildrenTakeTheirPlaces(string how, string places)
    {
        string children = string.Concat(Enumerable.Repeat("<node><Rect extra='50 50'/></node>", 5));
        var grid = Make($"<node><Canvas/><node name='grid'><Rect place='0 0 200 200'/><Arrange {how}/>{children}</node></node>").Find("grid")!;
        // A child's position counts from the middle of the 200 by 200 frame with y upwards; this
        // turns it into numbers from the upper left with y downwards.
        Assert.Equal(places, string.Join('|', grid.Children.Select(c => $"{c.LocalPosition.X + 100:0} {100 - c.LocalPosition.Y:0}")));
    }

    [Fact]
    public void NothingIsAllocatedWhenNothingChanges()
    {
        var screen = Make($"<node><Canvas/>{string.Concat(Enumerable.Range(0, 40).Select(i => $"""
            <node><Rect place='{i} {i} 100 50'/><Arrange as='Row'/><Skin piece='Button'/><Button/>
            <node><Rect/><Label text='go {i}' fit='Free'/></node></node>
            """))}</node>");
        // What is built once, such as the first layout, may allocate; these steps get it out of
        // the way before the measurement.
        for (int i = 0; i < 5; i++) World.Step();
        Assert.Equal(0, Heap.BytesOf(() => Steps(100)));
        Assert.True(screen.Exists());
    }

    // ---------------------------------------------------------------- the pointer

    const string TwoButtons = """
        <node><Canvas/>
          <node name='low'><Rect place='0 0 200 200'/><Image/><Touched/></node>
          <node name='high'><Rect place='100 0 200 200'/><Image/><Touched/><node name='icon'><Rect extra='60 60'/><Image/></node></node>
        </node>
        """;

    [Fact]
    public void TheTopmostTakesTheTapAndTheGameSeesTheTouchToo()
    {
        var screen = Make(TwoButtons);
        int touches = 0;
        Input.Press(new Vector2(250, 1036));
        World.Step();
        touches += Input.Touches.Count;
        // The press is told before the enter, because a finger is nowhere until it touches.
        Assert.Equal("high down, high enter", Heard());
        Input.Release();
        World.Step();
        touches += Input.Touches.Count;
        // The touch counts once in the step of the press and once in that of the release, although
        // a button took it.
        Assert.Equal((2, "high up, high click"), (touches, Heard()));
        Tap(50, 1036);
        // A lifted finger doesn't leave: high hears its exit only when the next touch lands
        // elsewhere.
        Assert.Equal("low down, high exit, low enter, low up, low click", Heard());
        Assert.Equal(["icon", "high"], Pointer.Under(new(220, 1036)).Select(g => g.Node.Name));
        // An image without Touch lets the pointer through to what lies behind it.
        screen.Find("high/icon")!.Get<Image>()!.Touch = false;
        Assert.Equal(["high"], Pointer.Under(new(220, 1036)).Select(g => g.Node.Name));
    }

    [Fact]
    public void LaterAndHigherCanvasesLieOnTop()
    {
        var (first, second, third) = (Make(TwoButtons), Make(TwoButtons), Make(TwoButtons));
        second.Get<Canvas>()!.Order = 1;
        string Order() => string.Concat(Pointer.Under(new(50, 1036)).Select(g => g.Node.Root == first ? 1 : g.Node.Root == second ? 2 : 3));
        // At x = 50 each screen has only its low button, so there is one digit per screen, topmost
        // first. The second leads by its Order; of the two equal ones the later is on top.
        Assert.Equal("231", Order());
        first.Shown = false;
        // Being shown again counts as coming later, so the first now passes the third.
        first.Shown = true;
        Assert.Equal("213", Order());
        // A canvas with a camera lies below those without one, whatever its Order.
        second.Get<Canvas>()!.Camera = Eye();
        Assert.Equal("132", Order());
        Assert.Single(Pointer.Under(new(50, 1036), third.Get<Canvas>()));
    }

    [Fact]
    public void ADragIsNoClickAndADraggedListTakesItFromItsButtons()
    {
        Make("""
            <node><Canvas/><node name='list'><Rect place='0 0 600 600'/><Image/><Touched/>
            <node name='button'><Rect place='0 0 600 600'/><Image/><Button/></node></node></node>
            """);
        Input.Press(new Vector2(100, 900));
        World.Step();
        Heard();
        // Four pixels are still a trembling finger and no drag, so nothing may be told.
        Input.Move(new(104, 900));
        World.Step();
        Assert.Equal("", Heard());
        Input.Move(new(100, 930));
        World.Step();
        Input.Release();
        World.Step();
        // The movement counts from the last place, (104, 900), and not from the press, hence -4
        // and 30. The button was pressed, but the list above it in the tree takes the drag, and no
        // click follows.
        Assert.Equal("list drag, list by -4 30, list drop", Heard());
    }

    [Fact]
    public void ACoverTakesThePointerFromWhatLiesBelow()
    {
        var screen = Make(TwoButtons);
        var sheet = Make(TwoButtons);
        // By its Order the sheet lies below the other screen, so only IsCover can give it the
        // pointer.
        sheet.Get<Canvas>()!.Order = -1;
        sheet.IsCover = true;
        World.Step();
        Heard();
        Tap(50, 1036);
        Assert.Contains("low click", Heard());
        // Both screens have a node called low, so the text alone doesn't tell which was hit; the
        // root does.
        Assert.All(Pointer.Under(new(50, 1036)), g => Assert.Same(sheet, g.Node.Root));
        Assert.Contains("cover", Pointer.Obstacle(screen.Find("low")!));
    }

    [Fact]
    public void AScriptLearnsWhoStandsInTheWay()
    {
        var screen = Make(TwoButtons);
        var low = screen.Find("low")!;
        Assert.Null(Pointer.Obstacle(screen.Find("high/icon")!));
        Near(new(100, 1036), Pointer.MiddleOf(low));
        // The icon covers the middle of high but is its own child, and a child doesn't count as
        // standing in the way.
        Assert.Null(Pointer.Obstacle(screen.Find("high")!));
        // High now starts at x = 40 and covers the middle of low at 100. The icon moves along to
        // 110 to 170 and doesn't reach that point.
        screen.Find("high")!.Rect!.At -= new Vector2(60, 0);
        Assert.EndsWith("high", Pointer.Obstacle(low));
        low.Shown = false;
        Assert.Equal("hidden", Pointer.Obstacle(low));
    }

    [Fact]
    public void ButtonsCallWhatCodeAndLayoutHaveBound()
    {
        var screen = Make("""
            <node name='top'><Canvas/><Touched/>
              <node name='ok'><Rect place='0 0 100 100'/><Image/><Button><click on='#top' method='Plain'/><click on='#top' method='Told' text='ok'/></Button></node>
            </node>
            """);
        var button = screen.Find("ok")!.Get<Button>()!;
        int count = 0;
        void Add() => count++;
        button.Clicked += Add;
        // Bound twice on purpose: a handler added twice is called twice, so one tap counts 2.
        button.Clicked += Add;
        Tap(50, 1100);
        // The layout's #top still finds its node, although the copy is called top(Clone).
        Assert.Contains("plain call, top(Clone) told ok", Heard());
        button.Usable = false;
        Tap(50, 1100);
        // The unusable button adds nothing to the count. An enter on the way up is no call, so it
        // is taken out before the comparison.
        Assert.Equal((2, ""), (count, Heard().Replace("top(Clone) enter", "")));
        // Fire calls the handlers even while the button isn't usable; Usable only holds the
        // pointer back.
        button.Fire();
        Assert.Equal(4, count);
    }

    [Theory]
    [InlineData(.15, 0, "first")]                       // a double click is one
    [InlineData(.4, 0, "first second")]                 // he has seen what came
    [InlineData(.15, 100, "first beside")]              // he means something else
    [InlineData(.15, 0, "first", true)]                 // a key or the screen itself was quicker than his first click
    public void ASecondClickIsNotForWhatTheFirstOneBrought(double later, float aside, string expected, bool isPressedForHim = false)
    {
        var screen = Make("""
            <node name='top'><Canvas/>
              <node name='second'><Rect place='0 0 100 100'/><Image/><Button/></node>
              <node name='beside'><Rect place='100 0 100 100'/><Image/><Button/></node>
              <node name='first'><Rect place='0 0 100 100'/><Image/><Button/></node>
            </node>
            """);
        var done = new List<string>();
        // This handler is bound before the one that hides the first button, so the name is noted
        // first.
        foreach (var node in screen.Children) node.Get<Button>()!.Clicked += () => done.Add(node.Name);
        // The first button covers the second exactly; hiding it lets the next tap at the same
        // place meet the second.
        screen.Find("first")!.Get<Button>()!.Clicked += () => screen.Find("first")!.Shown = false;
        if (isPressedForHim)
        {
            Input.Move(new(50, 1100));
            World.Step();
            // The pointer only rests here and code fires the button, yet the click that follows
            // must be held back just the same.
            screen.Find("first")!.Get<Button>()!.Fire();
        }
        else Tap(50, 1100);
        // Counts 60 steps to a second, so .15 gives 9 and .4 gives 24, on top of the three steps
        // that Tap has run itself.
        for (int left = (int)(later * 60); left > 0; left--) World.Step();
        Tap(50 + aside, 1100);
        Assert.Equal(expected, string.Join(' ', done));
    }

    [Theory]
    [InlineData(600, .3, 0)]                            // he plays, and has hardly seen it
    [InlineData(600, .6, 1)]
    [InlineData(50, .3, 1)]                             // a button has brought it
    public void AScreenThatComesOverTheGameTakesNoPressAtOnce(float before, double later, int expected)
    {
        var screen = Make("""
            <node><Canvas/>
              <node name='opens'><Rect place='0 0 100 100'/><Image/><Button/></node>
              <node name='lost' shown='false'><Rect inset='0'/><Entrance/><node name='again'><Rect place='200 0 100 100'/><Image/><Button/></node></node>
            </node>
            """);
        int count = 0;
        screen.Find("lost/again")!.Get<Button>()!.Clicked += () => count++;
        Tap(before, 1100);
        // The test shows the screen itself, because the button named opens has no handler; what
        // matters is only whether it was tapped.
        screen.Find("lost")!.Shown = true;
        for (int left = (int)(later * 60); left > 0; left--) World.Step();
        Tap(250, 1100);
        Assert.Equal(expected, count);
    }

    [Fact]
    public void ALayoutThatBindsAMissingMethodIsRefused()
    {
        string said = "";
        // A named local method, so that exactly this handler can be taken off the static event
        // again.
        void Hear(string kind, string text) => said += text;
        Log.Written += Hear;
        File.WriteAllText(folder + "/bad.xml", "<node name='a'>\n<Button><click on='#a' method='Nothing'/></Button></node>");
        Resources.AddFolder(folder);
        // The whole template is refused while loading, not only the button, and the message names
        // the second line, where the click stands.
        Assert.Null(Resources.Load<Node>("bad"));
        Log.Written -= Hear;
        Assert.Contains("bad.xml:2: a has no method Nothing", said);
    }

    [Fact]
    public void ShapesAndMasksDecideWhatIsMet()
    {
        var screen = Make("""
            <node><Canvas/>
              <node name='view'><Rect place='0 0 100 100'/><Mask/><node name='a'><Rect place='50 0 100 100'/><Image/></node></node>
              <node name='corner'><Rect place='200 0 100 100'/><PolygonImage><corners value='-50 50'/><corners value='50 50'/><corners value='-50 -50'/></PolygonImage></node>
              <node name='round'><Rect place='400 0 100 100'/><Image metAbove='.05'/></node>
              <node name='ghost'><Rect place='400 200 100 100'/><Group touch='false'/><Image/></node>
            </node>
            """);
        screen.Find("round")!.Get<Image>()!.Sprite = Disc();
        // Takes y from the upper edge, as the layout does, and returns the name of the topmost hit
        // or nothing.
        string At(float x, float y) => Pointer.Under(new(x, 1136 - y)) is [var top, ..] ? top.Node.Name : "";
        // In order: inside the mask; on the image but cut off by the mask; in the triangle's upper
        // left half; beyond its slope; on the disc; in the disc's clear corner, which metAbove
        // lets through; in a group that takes no touch.
        Assert.Equal(["a", "", "corner", "", "round", "", ""], [At(75, 50), At(125, 50), At(220, 20), At(280, 80), At(450, 50), At(405, 5), At(450, 250)]);
        // With the mask off, the part of the image beyond x = 100 can be met again.
        screen.Find("view")!.Get<Mask>()!.On = false;
        Assert.Equal("a", At(125, 50));
    }

    static Sprite Disc()
    {
        using var recorder = new SKPictureRecorder();
        // The circle leaves the corners of the picture clear, which the test of metAbove needs.
        recorder.BeginRecording(new(0, 0, 72, 72)).DrawCircle(36, 36, 30, new SKPaint { Color = SKColors.White });
        using var picture = recorder.EndRecording();
        return Sprite.FromBytes("disc", Sprite.ToBytes(new(64, 64), null, picture, null))!;
    }

    [Fact]
    public void AScreenComesAndGoesAsTheKitWantsIt()
    {
        var screen = Make("""
            <node><Canvas/><Entrance main='#ok'/><node name='panel'><Rect place='100 100 400 400'/><Skin/>
            <node name='title'><Rect place='50 -32 300 64'/><Skin piece='Ribbon'/></node>
            <node name='ok'><Rect place='50 200 300 100'/><Skin piece='Button'/><Button/></node></node></node>
            """);
        var (panel, title, ok) = (screen.Find("panel")!, screen.Find("panel/title")!, screen.Find("panel/ok")!);
        Time.Scale = 0;                                     // a paused battle doesn't hold it
        // Make has already run one step, so the entrance has begun: the panel and the button are
        // still small and the title is still above its place.
        Assert.True(panel.LocalScale.X < .9f && ok.LocalScale.X < .1f && title.Rect!.At.Y > 30);
        for (int i = 0; i < 60; i++) World.Step();
        // The title's rest is 0 because its frame starts 32 above the panel and is 64 high, so its
        // middle lies on the panel's upper edge.
        Assert.Equal((Vector3.One, Vector3.One, 0), (panel.LocalScale, ok.LocalScale, title.Rect!.At.Y));
        bool isGone = false;
        screen.Get<Entrance>()!.Leave(() => isGone = true);
        for (int i = 0; i < 10; i++) World.Step();
        // The callback comes and the screen is hidden, both within ten steps.
        Assert.True(isGone && !screen.Shown);
        // Showing it again plays the entrance once more, and it must wipe out whatever the leaving
        // did to alpha and scale.
        screen.Shown = true;
        for (int i = 0; i < 60; i++) World.Step();
        Assert.Equal((1, Vector3.One), (screen.Get<Group>()!.Alpha, panel.LocalScale));
    }

    [Fact]
    public void APlayerWritesANameUntilEnterOrAClickElsewhere()
    {
        var field = Make("<node><Canvas/><node name='name'><Rect place='0 0 300 60'/><Image/><Label/><TextField text='Al' longest='5'/></node></node>").Find("name")!.Get<TextField>()!;
        string written = "";
        field.Written = text => written += text + ".";
        // Nobody has tapped the field yet, so this letter must be lost.
        Input.Type('x');
        World.Step();
        Tap(50, 1110);
        foreach (char c in "żice") Input.Type(c);
        World.Step();
        // "Al" and "żice" would make six characters, but longest is 5, so the e is dropped. The
        // mark | is shown in the label only and never gets into Text.
        Assert.Equal(("Alżic", "Alżic|", ""), (field.Text, field.Get<Label>()!.Text, written));
        Input.Press(Key.Backspace);
        Input.Release(Key.Backspace);
        Input.Press(Key.Enter);
        for (int i = 0; i < 4; i++) World.Step();
        Input.Type('x');
        World.Step();
        // Enter hands the text over once and ends the writing, so the mark is gone and the second
        // x is lost as well.
        Assert.Equal(("Alżi", "Alżi", "Alżi."), (field.Text, field.Get<Label>()!.Text, written));
        Tap(50, 1110);
        Tap(600, 100);
        // A tap elsewhere also ends the writing and tells the text again, though it hasn't
        // changed.
        Assert.Equal("Alżi.Alżi.", written);
        Tap(50, 1110);
        // This character takes two places in a string: 4 + 2 is more than 5, so it must be left
        // out whole.
        Input.Type(0x1F600);
        World.Step();
        Assert.Equal("Alżi", field.Text);               // half a smiley would have room
    }

    // ---------------------------------------------------------------- scrolling

    [Fact]
    public void TheWheelMovesTheListUnderTheMouse()
    {
        var screen = Make("""
            <node><Canvas/><node name='view'><Rect place='0 0 200 300'/><Image/><Scroll content='#content'/>
            <node name='content'><Rect place='0 0 200 900'/></node></node></node>
            """);
        var content = screen.Find("view/content")!;
        float start = content.LocalPosition.Y;
        Input.Roll(-2);
        World.Step();
        Assert.Equal(start, content.LocalPosition.Y);       // the mouse is somewhere else
        Input.Move(new(100, 1000));
        Input.Roll(-2);
        for (int i = 0; i < 30; i++) World.Step();
        // Two notches move the content by 180, which is 90 each, and the steps let the movement
        // come to rest.
        Assert.Equal(start + 180, content.LocalPosition.Y, .01f);
        // Nine notches would be 810, far beyond the 180 there are, so the list has to stop at its
        // start.
        Input.Roll(9);
        for (int i = 0; i < 90; i++) World.Step();
        Assert.Equal(start, content.LocalPosition.Y, .01f);
    }

    [Fact]
    public void AListRunsOnAfterAFlickAndStopsAtItsEdges()
    {
        var screen = Make("""
            <node><Canvas/><node name='view'><Rect place='0 0 200 300'/><Image/><Mask/><Scroll content='#content'/>
            <node name='content'><Rect place='0 0 200 900'/></node></node></node>
            """);
        var scroll = screen.Find("view")!.Get<Scroll>()!;
        // Place.Y is 1 at the upper end of the list and 0 at the lower one.
        Assert.Equal(1, scroll.Place.Y);
        scroll.Place = new(0, .5f);
        Assert.Equal(.5f, scroll.Place.Y, .001f);
        Input.Press(new Vector2(100, 900));
        World.Step();
        for (int i = 1; i < 8; i++)
        {
            Input.Move(new(100, 900 + i * 12));
            World.Step();
        }
        float dragged = scroll.Place.Y;
        // The finger moved 7 * 12 = 84 of the 600 that can be scrolled (900 - 300), which is .14,
        // so about .36 is left. The range leaves room for what is lost before the drag begins.
        Assert.True(dragged is < .42f and > .3f, $"{dragged}");
        Input.Release();
        for (int i = 0; i < 200; i++) World.Step();
        // About 216 are still missing when the finger lets go; only the run after the flick can
        // cover them, and it must end exactly at the edge.
        Assert.Equal(0, scroll.Place.Y, .001f);
    }

    [Fact]
    public void ALongListHasNodesOnlyForWhatIsSeen()
    {
        var screen = Make("""
            <node><Canvas/><node name='view'><Rect place='0 0 200 300'/><Scroll content='#content'/>
              <RowList scroll='#view' rowHeight='50'><templates value='#row'/><templates value='#head'/></RowList>
              <node name='content'><Rect place='0 0 200 100'/></node>
              <node name='row' shown='false'><Rect place='0 0 200 50'/></node><node name='head' shown='false'><Rect place='0 0 200 50'/></node></node></node>
            """);
        var (list, scroll) = (screen.Find("view")!.Get<RowList>()!, screen.Find("view")!.Get<Scroll>()!);
        // The kind is the index into templates: each tenth row is a head, the others are plain
        // rows.
        list.KindOf = row => row % 10 == 0 ? 1 : 0;
        // The Tag keeps the row's number, which Seen reads back; hidden nodes waiting for use are
        // left out there.
        list.Fill = (row, node) => node.Tag = $"{row}";
        list.Count = 1000;
        string Seen() => string.Join(' ', scroll.Content.Node.Children.Where(c => c.Shown).Select(c => int.Parse(c.Tag)).Order());
        // The view holds six rows of 50, and the seventh begins just at its edge. Setting Count
        // fills them without a step.
        Assert.Equal("0 1 2 3 4 5 6", Seen());
        for (int i = 0; i <= 20; i++)
        {
            // Each twentieth jumps over some 50 rows, so no seen row stays seen and the nodes have
            // to be filled anew.
            scroll.Place = new(0, 1 - i / 20f);
            World.Step();
        }
        Assert.Equal("994 995 996 997 998 999", Seen());
        // A thousand rows have passed, but the nodes are used again and never number more than
        // ten.
        Assert.InRange(scroll.Content.Node.Children.Count, 7, 10);
        // The last row's middle is 25 above the lower edge of the view, at 300 - 25 = 275 from the
        // top; 999 is no tenth row, so it is a plain one.
        Assert.Contains(scroll.Content.Node.Children, c => c is { Shown: true, Name: "row(Clone)" } && MathF.Abs(c.Position.Y - (1136 - 275)) < .1f);
        // A list that becomes shorter must hide the nodes it no longer needs.
        list.Count = 2;
        scroll.Place = new(0, 1);
        World.Step();
        Assert.Equal("0 1", Seen());
    }

    // ---------------------------------------------------------------- texts

    static TextBlock Lay(string text, float width = 0, float height = 0, Fit fit = Fit.Break, float align = 0, float size = 20)
    {
        var block = new TextBlock();
        block.Set(text, FontWeight.Bold, size, fit, width, height, align);
        return block;
    }

    [Fact]
    public void BlanksAndTagsAreReadAsWritten()
    {
        var plain = Lay("+5");
        var block = Lay("   <color=#16F317>+</color>5 < 6");
        // Tags vanish from Text while blanks in front and a lone < remain, so letter 3 is the plus
        // and letter 4 the 5, which has no colour of its own.
        Assert.Equal("   +5 < 6", block.Text);
        Assert.Equal(Color.Parse("#16f317"), block.Letters[3].Colour);
        Assert.Null(block.Letters[4].Colour);
        Assert.True(block.Letters[3].X > 10 && Lay("   +5").Width > plain.Width + 10);
    }

    [Theory]
    [InlineData("One two three four five", "One two |three four |five")]
    [InlineData("Got 12 345 678 of them", "Got |12 345 678 |of them")]
    [InlineData("一二三四五六七八九十、十一", "一二三四五|六七八九|十、十一")]
    [InlineData("line\nbreaks\n\nstay", "line\n|breaks\n|\n|stay")]
    [InlineData("Unbreakablelongwords stay whole", "Unbreakablelongwords |stay whole")]
    [InlineData("金メダルが王冠になる", "金メダルが|王冠になる")]
    [InlineData("Parted\u00ADlongwords, and whole\u00ADones", "Parted\u00AD|longwords, |and whole\u00AD|ones")]
    public void LinesEndWhereTheyMay(string text, string wanted)
    {
        var block = Lay(text, 105, fit: Fit.Break);
        // The text's length is added as a last start, so each line is cut out between its own
        // start and the next.
        var starts = block.Lines.ToArray().Select(l => l.Start).Append(block.Text.Length).ToArray();
        Assert.Equal(wanted, string.Join('|', starts.Zip(starts.Skip(1), (a, b) => block.Text[a..b])));
    }

    [Fact]
    public void ALabelShrinksToSeventeenAndASentenceBreaksFirst()
    {
        var free = Lay("A rather long label", fit: Fit.Free, size: 40);
        var small = Lay("A rather long label", free.Width * .6f, fit: Fit.Shrink, size: 40);
        // The text may take .6 of its free width, so the size falls to 40 * .6 = 24.
        Assert.Equal((24, false), (MathF.Round(small.Size), small.IsTooLong));
        // At 50 wide it would have to be smaller than 17; it stops there and says that it is too
        // long.
        Assert.True(Lay("A rather long label", 50, fit: Fit.Shrink, size: 40) is { Size: 17, IsTooLong: true });
        // The same width, but with Break and room below: the size stays 40 and a second line is
        // used.
        var sentence = Lay("A rather long label", free.Width * .6f, 120, size: 40);
        Assert.Equal((40, 2), (sentence.Size, sentence.Lines.Length));
    }

    /// <summary>Left to right as the eye meets them.</summary>
    static string Seen(string text) => string.Concat(Lay(text).Letters.ToArray().OrderBy(l => l.X).Select(l => text[l.Character]));

    [Theory]
    [InlineData("abc אבג def", "abc גבא def")]
    [InlineData("אבג 12 דה", "הד 12 גבא")]
    [InlineData("אב abc גד", "דג abc בא")]
    [InlineData("go 12 אב 34", "go 12 34 בא")]
    public void RightToLeftTextRunsItsWay(string written, string seen) => Assert.Equal(seen, Seen(written));

    [Theory]
    [InlineData("Täuschend grün, où ça? Łódź, ğüş, Việt Nam ₫ ₹")]
    [InlineData("Стрелковый тир, Ўзбек, Ελληνικά")]
    [InlineData("游乐场射击")]
    [InlineData("遊樂場射擊")]
    [InlineData("射的ゲームへようこそ")]
    [InlineData("사격 게임에 오신 것을 환영합니다")]
    [InlineData("ยินดีต้อนรับ")]
    [InlineData("مرحبا بكم في الميدان")]
    public void EveryScriptHasItsGlyphs(string text)
    {
        Assert.Null(Fonts.Missing(text));
        // Glyph 0 is the box a font draws for a letter it doesn't have.
        Assert.All(Lay(text).Letters.ToArray(), l => Assert.NotEqual(0, l.Glyph));
        // The text is followed by a character that no font here should have, which proves that
        // Missing does find something.
        Assert.Equal(0x10FFFD, Fonts.Missing(text + char.ConvertFromUtf32(0x10FFFD))!.Value.Value);
    }

    [Fact]
    public void ATemplateCanChangeWhatItUses()
    {
        File.WriteAllText(folder + "/base.xml", "<node name='base'><Rect place='1 2 3 4'/><Image colour='Red'/><node name='in'><Label text='a' size='9'/></node></node>");
        // What the base has and the layout names again is merged: colour and size come from the
        // base, touch and the text b from here. The inset replaces the old place, which gives 640
        // - 20 by 1116.
        var node = Make("<node><Canvas/><node name='one' use='base'><Rect inset='10'/><Image touch='false'/><Button/><node name='in' at='1 2 3'><Label text='b'/></node><node name='new'/></node></node>").Find("one")!;
        Assert.Equal((Kit.Red, false), (node.Get<Image>()!.Colour, node.Get<Image>()!.Touch));
        Assert.Equal(("b", 9), (node.Find("in")!.Get<Label>()!.Text, node.Find("in")!.Get<Label>()!.Size));
        Assert.Equal(new(620, 1116), node.Rect!.Size);
        // Three components and two children: had Rect, Image or the node in been added instead of
        // merged, there would be more.
        Assert.Equal((3, 2, new(1, 2, 3)), (node.Components.Count, node.Children.Count, node.Find("in")!.LocalPosition));
    }

    [Fact]
    public void CodeCanReadWhereALetterStands()
    {
        var label = Make("<node><Canvas/><node><Rect place='0 0 300 100'/><Label text='A&lt;color=#00ff00>B&lt;/color>' align='LowerRight' style='Ink'/></node></node>").Children[0].Get<Label>()!;
        var (a, b) = (label.BoxOf(0)!.Value, label.BoxOf(1)!.Value);
        // The frame is 300 by 100 around its middle, so the lower right corner is (150, -50),
        // where the last letter must end. B begins where A stops, so the tags between them take no
        // room and no index.
        Assert.Equal((150, -50, a.High.X), (b.High.X, b.Low.Y, b.Low.X));
        Assert.Null(label.BoxOf(2));
    }
}
