using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Engine;
using Raylib_cs;

namespace Desktop;

// How it opens, and where.
public sealed partial class Window
{
    /// <summary>
    /// Opens it, as large as the monitor has room for, or so many pixels high. Where there is no screen, or a driver that is too
    /// old, the program says so and ends.
    /// </summary>
    public unsafe Window(int height = 0)
    {
        if (OperatingSystem.IsLinux() && Array.Find(["libX11.so.6", "libGL.so.1"], static l => !NativeLibrary.TryLoad(l, out _)) is { } missing)
            Refuse(Words.Of("Plinkfield can't open its window: the library {0} is missing on this system.", missing));
        Raylib.SetTraceLogCallback(&HearOpening);
        var flags = ConfigFlags.HiddenWindow | ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint | ConfigFlags.AlwaysRunWindow;
        if (OperatingSystem.IsMacOS()) flags |= ConfigFlags.HighDpiWindow;     // elsewhere the pixels are real ones without it
        Raylib.SetConfigFlags(flags);
        Raylib.InitWindow(WidthOf(640), 640, "Plinkfield");
        Raylib.SetTraceLogCallback(null);
        Raylib.SetTraceLogLevel(TraceLogLevel.Fatal);
        Raylib.SetExitKey(KeyboardKey.Null);
        FindPlace(height);
        Raylib.SetWindowMinSize(WidthOf(480), 480);
        Icon.Put();
        Raylib.ClearWindowState(ConfigFlags.HiddenWindow);
        WaitForSize();
        Raylib.SwapScreenBuffer();
        renderer = new Renderer();
    }

    static int WidthOf(int height) => (int)MathF.Round(height * Camera.ScreenWidth / Camera.ScreenHeight);

    /// <summary>
    /// Gives it its size, and its place in what task bars leave free of the monitor. The library doesn't tell how much that is, but
    /// it puts a window that is too large into the upper left corner of it, and a tiny one into its middle.
    /// </summary>
    static void FindPlace(int height)
    {
        const int Title = 36, Air = 8;                      // points: the system's bar above the picture, and what stays free below
        int monitor = Raylib.GetCurrentMonitor();
        float point = OperatingSystem.IsMacOS() ? 1 : Raylib.GetWindowScaleDPI().Y;
        var corner = PlaceOf(Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor));
        var middle = PlaceOf(10, 10) + new Vector2(Raylib.GetScreenWidth(), Raylib.GetScreenHeight()) / 2;
        float room = 2 * (middle.Y - corner.Y) - (Title + Air) * point;
        if (height == 0) height = (int)MathF.Min(room, Camera.ScreenHeight * point);
        Raylib.SetWindowSize(WidthOf(height), height);
        WaitForSize();
        Raylib.SetWindowPosition((int)middle.X - WidthOf(height) / 2, (int)(corner.Y + Title * point + MathF.Max(room - height, 0) / 2));

        Vector2 PlaceOf(int width, int height)
        {
            var old = Raylib.GetWindowPosition();
            Raylib.SetWindowSize(width, height);
            WaitForSize();
            Raylib.SetWindowMonitor(monitor);
            Wait(() => Raylib.GetWindowPosition() != old);
            return Raylib.GetWindowPosition();
        }
    }

    static void WaitForSize()
    {
        float density = OperatingSystem.IsMacOS() ? Raylib.GetWindowScaleDPI().Y : 1;
        Wait(() => Raylib.GetRenderHeight() == (int)(Raylib.GetScreenHeight() * density));
    }

    /// <summary>The system takes its time to change a window.</summary>
    static void Wait(Func<bool> isDone)
    {
        for (int i = 0; i < 50 && !isDone(); i++)
        {
            Thread.Sleep(1);
            Poll();
        }
    }

    /// <summary>When the system refuses the window, the library says so, goes on and crashes: the program has to end inside that message.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static unsafe void HearOpening(int level, sbyte* text, sbyte* values)
    {
        if (!new string(text).StartsWith("GLFW: Error")) return;
        Refuse(Words.Of("Plinkfield can't open its window: it needs a screen, and a graphics driver with OpenGL 3.3 or newer."));
    }

    static void Refuse(string why)
    {
        Notice.Tell(why);
        Environment.Exit(1);
    }
}
