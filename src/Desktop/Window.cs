using System.Diagnostics;
using System.Numerics;
using Engine;
using Raylib_cs;

namespace Desktop;

/// <summary>
/// The game's window. The picture keeps its shape in it, with bars beside or above it, and is drawn in real pixels.
/// What the player does with mouse, keys and the window itself goes to <see cref="Input"/> and <see cref="App"/>.
/// </summary>
public sealed partial class Window : IDisposable
{
    static readonly Key[] keys = Enum.GetValues<Key>();

    readonly Renderer renderer;
    bool isPressed;
    Vector2 hand;
    (int Width, int Height) shown;              // the window's size at the last picture, and when that was
    long shownAt;
    bool hasHand, isHidden;                     // the cursor

    /// <summary>A driven game hears the player, too.</summary>
    public bool IsLive { get; init; }

    /// <summary>The place of the game's picture in the window, in real pixels from the lower left.</summary>
    internal static Area Place() => Area.Of(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());

    // ---------------------------------------------------------------- listening

    /// <summary>Hears what has happened to the window, and what the player has done, since the last time.</summary>
    public void Listen()
    {
        ListenToHand();
        App.IsPaused = !HasPlayer;
    }

    static bool HasPlayer => Raylib.IsWindowFocused() && !Raylib.IsWindowMinimized();

    /// <summary>The library forgets the wish to close with the next question, so nobody asks but here.</summary>
    static void Poll()
    {
        Raylib.PollInputEvents();
        if (Raylib.WindowShouldClose()) App.Quit();
    }

    /// <summary>The library knows only how things are when it is asked, so a click must not be shorter than the time between two questions.</summary>
    void ListenToHand()
    {
        Poll();
        var at = Pointer();
        if (at != hand) Input.Move(hand = at);
        bool isDown = HasPlayer && Raylib.IsMouseButtonDown(MouseButton.Left);
        if (isDown != isPressed)
        {
            isPressed = isDown;
            if (isDown) Input.Press(at);
            else if (HasPlayer) Input.Release();
            else Input.Cancel();                            // who goes to another window lets go there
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

    /// <summary>Where the mouse is on the game's screen. A minimised window has no size.</summary>
    Vector2 Pointer()
    {
        if (Raylib.IsWindowMinimized()) return hand;
        var at = Raylib.GetMousePosition() * Raylib.GetRenderHeight() / Raylib.GetScreenHeight();
        return Place().ToScreen(at with { Y = Raylib.GetRenderHeight() - at.Y });
    }

    // ---------------------------------------------------------------- drawing

    /// <summary>Takes down where everything is at this step. Pictures that lie between two steps need it in each.</summary>
    public void Remember() => renderer.Remember();

    /// <summary>What the last picture took, all views together.</summary>
    public (int Draws, int Triangles) Cost => renderer.Cost;

    /// <summary>Hears of each pass of a picture when it is done, for whoever measures them.</summary>
    internal Action<string>? Passed { set => renderer.Passed = value; }

    /// <summary>Draws and shows a picture, k of the way from the last step to this one.</summary>
    public void Draw(float k = 1)
    {
        Paint(k, inTime: true);
        if (!World.IsDriven) ListenWhileDrawing();
        Show();
    }

    /// <summary>Waits a moment of a game that rests. Its last picture stays in the window, whatever becomes of that.</summary>
    public void Rest()
    {
        bool isWhole = shown == (Raylib.GetRenderWidth(), Raylib.GetRenderHeight()) && Stopwatch.GetElapsedTime(shownAt).TotalSeconds < 1;
        if (!isWhole && !Raylib.IsWindowMinimized()) Draw();
        else Thread.Sleep(50);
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
        (shown, shownAt) = ((Raylib.GetRenderWidth(), Raylib.GetRenderHeight()), Stopwatch.GetTimestamp());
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
        if (!World.IsDriven) return;
        if (IsLive) ListenToHand();
        else Poll();                      // nobody listens, but the system wants to see a living window
    }

    /// <summary>Draws and triangles that a picture of this moment takes, all views together, at the best grade. Nothing is drawn.</summary>
    public unsafe (int Draws, int Triangles) Weigh()
    {
        Gl.Enable(GL_RASTERIZER_DISCARD);
        for (int i = 0; i < 2; i++) Paint(1, inTime: false);            // the first one also has the shadows of what never moves
        Gl.Disable(GL_RASTERIZER_DISCARD);
        renderer.ForgetShadows();
        return Cost;
    }

    internal unsafe void Paint(float k, bool inTime)
    {
        Gl.BindFramebuffer(GL_FRAMEBUFFER, 0);
        Gl.ClearColor(.07f, .09f, .18f, 1);
        Gl.Clear(GL_COLOR_BUFFER_BIT);
        renderer.Draw(Place(), k, inTime);
    }

    /// <summary>Whoever has closed it sees it go at once; what is left to do happens behind.</summary>
    public void Hide() => Raylib.SetWindowState(ConfigFlags.HiddenWindow);

    public void Dispose() => Raylib.CloseWindow();
}
