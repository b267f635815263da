using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Engine;
using Raylib_cs;

namespace Desktop;

/// <summary>
/// The game's window. The picture keeps its shape in it, with bars beside or above it, and is drawn in real pixels.
/// What the player does with mouse, keys and the window itself goes to <see cref="Input"/> and <see cref="App"/>.
/// </summary>
public sealed class Window : IDisposable
{
    static readonly Key[] keys = Enum.GetValues<Key>();

    readonly Renderer renderer;
    bool isPressed;
    bool hasHand, isHidden;                     // the cursor

    /// <summary>
    /// Opens it, as large as the monitor has room for, or so many pixels high. Where there is no screen, or a driver that is too
    /// old, the program says so and ends.
    /// </summary>
    public unsafe Window(int height = 0)
    {
        Raylib.SetTraceLogCallback(&HearOpening);
        var flags = ConfigFlags.HiddenWindow | ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint | ConfigFlags.AlwaysRunWindow;
        if (OperatingSystem.IsMacOS()) flags |= ConfigFlags.HighDpiWindow;     // elsewhere the pixels are real ones without it
        Raylib.SetConfigFlags(flags);
        Raylib.InitWindow(WidthOf(640), 640, "Plinkfield");
        Raylib.SetTraceLogCallback(null);
        Raylib.SetTraceLogLevel(TraceLogLevel.Fatal);
        Raylib.SetExitKey(KeyboardKey.Null);
        Raylib.SetWindowMinSize(WidthOf(480), 480);
        int monitor = Raylib.GetCurrentMonitor(), room = Raylib.GetMonitorHeight(monitor) * 88 / 100;
        if (height == 0) height = Math.Min(room, (int)(Camera.ScreenHeight * Raylib.GetWindowScaleDPI().Y));
        Raylib.SetWindowSize(WidthOf(height), height);
        Raylib.SetWindowPosition((Raylib.GetMonitorWidth(monitor) - WidthOf(height)) / 2, (Raylib.GetMonitorHeight(monitor) - height) / 2);
        Icon.Put();
        Raylib.ClearWindowState(ConfigFlags.HiddenWindow);
        for (int i = 0; i < 50 && Raylib.GetRenderHeight() != height; i++)      // the system takes its time to change the size
        {
            Thread.Sleep(1);
            Raylib.PollInputEvents();
        }
        Raylib.SwapScreenBuffer();
        renderer = new Renderer();
    }

    static int WidthOf(int height) => (int)MathF.Round(height * Camera.ScreenWidth / Camera.ScreenHeight);

    /// <summary>When the system refuses the window, the library says so, goes on and crashes: the program has to end inside that message.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static unsafe void HearOpening(int level, sbyte* text, sbyte* values)
    {
        if (!new string(text).StartsWith("GLFW: Error")) return;
        Console.Error.WriteLine("Plinkfield can't open its window: it needs a screen, and a graphics driver with OpenGL 3.3 or newer.");
        Environment.Exit(1);
    }

    /// <summary>The place of the game's picture in the window, in real pixels from the lower left.</summary>
    internal static Area Place() => Area.Of(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());

    // ---------------------------------------------------------------- listening

    /// <summary>Hears what has happened to the window, and what the player has done, since the last time.</summary>
    public void Listen()
    {
        ListenToHand();
        App.IsPaused = Raylib.IsWindowMinimized() || !Raylib.IsWindowFocused();
    }

    /// <summary>The library knows only how things are when it is asked, so a click must not be shorter than the time between two questions.</summary>
    void ListenToHand()
    {
        Raylib.PollInputEvents();
        if (Raylib.WindowShouldClose()) App.Quit();         // the next question would forget it
        var at = Pointer();
        Input.Move(at);
        if (Raylib.IsMouseButtonDown(MouseButton.Left) != isPressed)
        {
            isPressed = !isPressed;
            if (isPressed) Input.Press(at);
            else Input.Release();
        }
        if (Raylib.GetMouseWheelMove() is not 0 and var notches) Input.Roll(notches);
        foreach (var key in keys)
        {
            if (Raylib.IsKeyPressed((KeyboardKey)key)) Input.Press(key);
            if (Raylib.IsKeyReleased((KeyboardKey)key)) Input.Release(key);
        }
        for (int character; (character = Raylib.GetCharPressed()) != 0;) Input.Type(character);
    }

    /// <summary>A slow card must not make the window deaf.</summary>
    unsafe void ListenWhileDrawing()
    {
        nint end = Gl.FenceSync(GL_SYNC_GPU_COMMANDS_COMPLETE, 0);
        while (Gl.ClientWaitSync(end, GL_SYNC_FLUSH_COMMANDS_BIT, 2_000_000) == GL_TIMEOUT_EXPIRED) ListenToHand();
        Gl.DeleteSync(end);
    }

    static Vector2 Pointer()
    {
        var at = Raylib.GetMousePosition() * Raylib.GetRenderHeight() / Raylib.GetScreenHeight();
        return Place().ToScreen(at with { Y = Raylib.GetRenderHeight() - at.Y });
    }

    // ---------------------------------------------------------------- drawing

    /// <summary>Takes down where everything is at this step. Pictures that lie between two steps need it in each.</summary>
    public void Remember() => renderer.Remember();

    /// <summary>What the last picture took, all views together.</summary>
    public (int Draws, int Triangles) Cost => renderer.Cost;

    /// <summary>Draws and shows a picture, k of the way from the last step to this one.</summary>
    public void Draw(float k = 1)
    {
        Paint(k, inTime: true);
        if (!World.IsDriven) ListenWhileDrawing();
        Show();
    }

    /// <summary>Draws and shows the last step, with all the time that it takes, and saves it, without the bars, as a PNG file.</summary>
    public void Photograph(string file)
    {
        Paint(1, inTime: false);
        var (x, y, width, height) = Place();
        var image = Raylib.LoadImageFromScreen();
        Raylib.ImageCrop(ref image, new(x, Raylib.GetRenderHeight() - y - height, width, height));
        Raylib.ExportImage(image, file);
        Raylib.UnloadImage(image);
        Show();
    }

    void Show()
    {
        Raylib.SwapScreenBuffer();
        if (hasHand != Engine.Pointer.IsOnButton)
        {
            hasHand = !hasHand;
            Raylib.SetMouseCursor(hasHand ? MouseCursor.PointingHand : MouseCursor.Default);
        }
        if (isHidden != Engine.Pointer.IsHidden)
        {
            isHidden = !isHidden;
            if (isHidden) Raylib.HideCursor();
            else Raylib.ShowCursor();
        }
        if (World.IsDriven) Raylib.PollInputEvents();       // nobody listens, but the system wants to see a living window
    }

    internal unsafe void Paint(float k, bool inTime)
    {
        Gl.BindFramebuffer(GL_FRAMEBUFFER, 0);
        Gl.ClearColor(.07f, .09f, .18f, 1);
        Gl.Clear(GL_COLOR_BUFFER_BIT);
        renderer.Draw(Place(), k, inTime);
    }

    public void Dispose() => Raylib.CloseWindow();
}
