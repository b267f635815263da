// The window closes at the first request, whatever the game does at that moment and however slowly the machine draws.
#load "../showroom/battle.csx"
using System.Diagnostics;
using System.Threading;
using System.Threading.Tasks;
using static SDL.SDL3;
using QVCore;
using vettle;

var manager = Process.Start("openbox")!;                // the button in the title bar is the window manager's
while (!Runs("wmctrl", "-m")) Thread.Sleep(50);
try
{
    Closes("title");
    Minimise();
    Closes("minimised");
    Restore();
    Tap("splash/enter");
    Closes("loading");
    Until(() => World.FindAny<Shooter>() != null || Find("front/all") != null, 12);
    if (Find("front/all") != null) Tap("front/all");
    Closes("entry");
    var shooter = World.FindAny<Shooter>()!;
    Until(() => shooter.Status == Shooter.Shoot_Status.Idle, 8);
    Closes("battle");
    List<TargetObject> Standing() => TargetManager.Instance(null)!.foundRealTarget(shooter.mCurPlayer!.curRound);
    Until(() => Standing().Any(t => t.m_objShape.IsShown), 5);
    Aim(Standing().First(t => t.m_objShape.IsShown).m_objShape);
    Closes("aiming");
    Release();
    Closes("shot");
    Step(3);
    Key("Escape");
    Closes("pause");
    Minimise();
    Closes("minimised pause");
    Restore();
    Resize(480, 852);
    Closes("resized");
}
finally { manager.Kill(); }

static unsafe void Minimise() => SDL_MinimizeWindow(SDL_GL_GetCurrentWindow());
static unsafe void Restore() => SDL_RestoreWindow(SDL_GL_GetCurrentWindow());
static unsafe void Resize(int width, int height) => SDL_SetWindowSize(SDL_GL_GetCurrentWindow(), width, height);

static bool Runs(string program, params string[] words)
{
    using var run = Process.Start(new ProcessStartInfo(program, words) { RedirectStandardOutput = true, RedirectStandardError = true })!;
    run.WaitForExit();
    return run.ExitCode == 0;
}

void Closes(string moment)
{
    const int Slow = 10;                                // so many times the place is drawn behind itself
    var behind = new List<Node>();
    for (int i = 0; i < Slow; i++)
    {
        var eye = new Node("behind");
        (eye.Position, eye.Rotation) = (Camera.Main!.Node.Position, Camera.Main.Node.Rotation);
        eye.Add<Camera>().Order = -100;
        behind.Add(eye);
    }
    bool isClosed = false;
    var watch = new Stopwatch();
    var request = Task.Run(() =>
    {
        Thread.Sleep(1000);
        watch.Start();
        Runs("wmctrl", "-c", "Plinkfield");
        SpinWait.SpinUntil(() => isClosed, 20_000);
        App.Quit();
    });
    long before = Engine.Time.Frame;
    Play();
    isClosed = true;
    request.Wait();
    Print($"{moment}: {watch.Elapsed.TotalSeconds:0.00} s, {Engine.Time.Frame - before} steps");
    Expect(watch.Elapsed.TotalSeconds < 19, $"{moment}: one request closes the window");
    foreach (var eye in behind) eye.Destroy();
}
