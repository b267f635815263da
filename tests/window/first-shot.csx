// Somebody who hurries starts the game for the first time and plays with a real mouse: he clicks where PLAY will be, goes on clicking while the level
// loads, and aims as soon as he sees the field. He has shot within 12 s, and no click is lost on the way, however short it is.
using System.Diagnostics;
using System.Threading;
using System.Threading.Tasks;
using static SDL.SDL3;
using QVCore;
using vettle;

const int Clicks = 100;

var manager = Process.Start("openbox")!;                // the window gets the mouse and the keys from it
while (!Runs("wmctrl", "-m")) Thread.Sleep(50);
try
{
    vettle.Game.Begin();
    var ear = new Node("ear").Add<Ear>();
    ear.Node.Keep();
    int made = 0;
    var hand = Task.Run(() =>
    {
        Thread.Sleep(300);
        Click(320, 980);                                                // the title isn't ready
        SpinWait.SpinUntil(() => LoadingView.IsUp, 8000);
        while (LoadingView.IsUp) Click(320, 300);
        int early = made;
        for (; ear.Shot == 0 && ear.Watch.Elapsed.TotalSeconds < 30; made++)
            Hand("mousemove", X(300), Y(500), "mousedown", 1, "sleep", .5, "mousemove", X(320), Y(520), "sleep", .1, "mousemove", X(330), Y(540), "sleep", .3, "mouseup", 1);
        Print($"the field was free after {ear.Free:0.0} s and {early} clicks, and the first shot was fired after {ear.Shot:0.0} s");
        while (made < Clicks && ear.Shot > 0) Click(100 + made % 5 * 90, 300);
        SpinWait.SpinUntil(() => ear.Heard == made, 3000);
        App.Quit();
    });
    Play();
    hand.Wait();
    Print($"{ear.Heard} of {made} clicks were heard");
    double share = Math.Max(1, double.Parse(File.ReadAllText("/proc/loadavg").Split(' ')[0], System.Globalization.CultureInfo.InvariantCulture) / Environment.ProcessorCount);
    Expect(ear.Shot > 0 && ear.Shot < 12 * share, $"the first shot comes soon, on a machine that {share:0.0} times as many want as it has room for");
    Expect(ear.Heard == made, "no click is lost");

    // As quickly as a hand can, and up again after 5 ms.
    void Click(float x, float y)
    {
        Hand("mousemove", X(x), Y(y), "mousedown", 1, "sleep", .005, "mouseup", 1, "sleep", .1);
        made++;
    }
    int X(float x) => (int)(ear.Left + x * ear.Size);
    int Y(float y) => (int)(ear.Upper + y * ear.Size);
}
finally { manager.Kill(); }

static bool Runs(string program, params string[] words)
{
    using var run = Process.Start(new ProcessStartInfo(program, words) { RedirectStandardOutput = true, RedirectStandardError = true })!;
    run.WaitForExit();
    return run.ExitCode == 0;
}

static void Hand(params object[] words) => Runs("xdotool", [.. words.Select(static w => FormattableString.Invariant($"{w}"))]);

/// Notes what the game has heard of the hand, when the field was free, and when the first shot was fired.
public sealed class Ear : Component
{
    public readonly Stopwatch Watch = Stopwatch.StartNew();
    public volatile int Heard;
    public double Free, Shot;
    public float Left, Upper, Size;             // where the screen begins on the monitor, and how large its unit is there

    protected override void Created() => Look();

    unsafe void Look()
    {
        int x, y, width, height;
        SDL_GetWindowPosition(SDL_GL_GetCurrentWindow(), &x, &y);
        SDL_GetWindowSize(SDL_GL_GetCurrentWindow(), &width, &height);
        Size = Math.Min(width / Camera.ScreenWidth, height / Camera.ScreenHeight);
        (Left, Upper) = (x + (width - Camera.ScreenWidth * Size) / 2, y + (height - Camera.ScreenHeight * Size) / 2);
    }

    protected override void Update()
    {
        Look();
        foreach (var touch in Input.Touches) if (touch.Phase == TouchPhase.Began) Heard++;
        if (World.FindAny<Shooter>() is not { } shooter) return;
        if (Free == 0 && !LoadingView.IsUp) Free = Watch.Elapsed.TotalSeconds;
        if (Shot == 0 && shooter.bulletFlying) Shot = Watch.Elapsed.TotalSeconds;
    }
}
