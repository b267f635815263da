using System.Numerics;
using Engine;
using SkiaSharp;
using static SDL.SDL_EventType;

namespace Desktop;

/// <summary>
/// The game's window. The picture keeps its shape in it, with bars beside or above it, and is drawn in real pixels.
/// What the player does with mouse, keys and the window itself goes to <see cref="Input"/> and <see cref="App"/>.
/// </summary>
public sealed unsafe partial class Window : IDisposable
{
    readonly SDL_Window* window;
    readonly SDL_Cursor* arrow, hand;
    readonly Renderer renderer;
    bool isTorn = true;

    /// <summary>A driven game hears the player, too.</summary>
    public bool IsLive { get; init; }

    /// <summary>The player looks at it: it is neither minimised nor behind another one.</summary>
    public bool HasPlayer => (SDL_GetWindowFlags(window) & SDL_WindowFlags.SDL_WINDOW_INPUT_FOCUS) != 0;

    /// <summary>Pictures a second that its monitor shows, as far as the system knows that.</summary>
    public float Rate => SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(window)) is var mode && mode != null ? mode->refresh_rate : 0;

    (int Width, int Height) Size
    {
        get
        {
            int width, height;
            SDL_GetWindowSizeInPixels(window, &width, &height);
            return (width, height);
        }
    }

    /// <summary>The place of the game's picture in the window, in real pixels from the lower left.</summary>
    internal Area Place() => Area.Of(Size.Width, Size.Height);

    // ---------------------------------------------------------------- listening

    /// <summary>Hears what has happened to the window, and what the player has done, since the last time.</summary>
    public void Listen()
    {
        SDL_Event e;
        while (SDL_PollEvent(&e))
        {
            if (e.Type == SDL_EVENT_QUIT) App.Quit();
            else if (e.Type == SDL_EVENT_WINDOW_EXPOSED) isTorn = true;
            else if (IsLive || !World.IsDriven) Hear(e);
        }
    }

    void Hear(in SDL_Event e)
    {
        switch (e.Type)
        {
            case SDL_EVENT_MOUSE_MOTION: Input.Move(OnScreen(e.motion.x, e.motion.y)); break;
            case SDL_EVENT_MOUSE_BUTTON_DOWN when e.button.Button == SDLButton.SDL_BUTTON_LEFT: Input.Press(OnScreen(e.button.x, e.button.y)); break;
            case SDL_EVENT_MOUSE_BUTTON_UP when e.button.Button == SDLButton.SDL_BUTTON_LEFT: Input.Release(); break;
            case SDL_EVENT_WINDOW_FOCUS_LOST: Input.Cancel(); break;            // who goes to another window lets go there
            case SDL_EVENT_MOUSE_WHEEL: Input.Roll(e.wheel.y); break;
            case SDL_EVENT_KEY_DOWN: Input.Press((Key)e.key.scancode); break;
            case SDL_EVENT_KEY_UP: Input.Release((Key)e.key.scancode); break;
            case SDL_EVENT_TEXT_INPUT: foreach (var letter in e.text.GetText()!.EnumerateRunes()) Input.Type(letter.Value); break;
        }
    }

    /// <summary>Where a point of the window is on the game's screen.</summary>
    Vector2 OnScreen(float x, float y)
    {
        float density = SDL_GetWindowPixelDensity(window);
        return Place().ToScreen(new(x * density, Size.Height - y * density));
    }

    // ---------------------------------------------------------------- drawing

    /// <summary>Takes down where everything is at this step. Pictures that lie between two steps need it in each.</summary>
    public void Remember() => renderer.Remember();

    /// <summary>Pictures so far, whether or not there was anything new in them.</summary>
    public int Pictures { get; private set; }

    /// <summary>What the last picture took, all views together.</summary>
    public (int Draws, int Triangles) Cost => renderer.Cost;

    /// <summary>Hears of each pass of a picture when it is done, for whoever measures them.</summary>
    internal Action<string>? Passed { set => renderer.Passed = value; }

    /// <summary>Draws and shows a picture, k of the way from the last step to this one.</summary>
    public void Draw(float k = 1)
    {
        Pictures++;
        renderer.Plan(Place(), k, inTime: true);
        bool isSame = !World.IsDriven && renderer.IsSame();
        if (isSame && !isTorn) ShowPointer();       // the last one stays
        else
        {
            Paint();
            if (!World.IsDriven) Gl.Finish();       // pictures that wait in a row would show late what the hand does
            Show();
        }
        renderer.Prepare();
    }

    /// <summary>Waits a moment of a game that rests. Its last picture stays in the window, whatever becomes of that.</summary>
    public void Rest()
    {
        if (isTorn) Draw();
        else SDL_WaitEventTimeout(null, 50);
    }

    /// <summary>Draws and shows the last step, with all the time that it takes, and saves it, without the bars, as a PNG file.</summary>
    public void Photograph(string file)
    {
        Paint(1, inTime: false);
        var (x, y, width, height) = Place();
        using var picture = new SKBitmap(new(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque));
        for (int row = 0; row < height; row++)      // the card begins below
            Gl.ReadPixels(x, y + row, width, 1, GL_RGBA, GL_UNSIGNED_BYTE, (void*)picture.GetAddress(0, height - 1 - row));
        using (var stream = File.Create(file)) picture.Encode(stream, SKEncodedImageFormat.Png, 100);
        Show();
    }

    void Show()
    {
        SDL_GL_SwapWindow(window);
        isTorn = false;
        ShowPointer();
        if (World.IsDriven) Listen();               // the system wants to see a living window
    }

    void ShowPointer()
    {
        SDL_SetCursor(Pointer.IsOnButton ? hand : arrow);
        _ = Pointer.IsHidden ? SDL_HideCursor() : SDL_ShowCursor();
        if (SDL_TextInputActive(window) != Pointer.IsWriting) _ = Pointer.IsWriting ? SDL_StartTextInput(window) : SDL_StopTextInput(window);
    }

    /// <summary>Draws and triangles that a picture of this moment takes, all views together, at the best grade. Nothing is drawn.</summary>
    public (int Draws, int Triangles) Weigh()
    {
        Gl.Enable(GL_RASTERIZER_DISCARD);
        for (int i = 0; i < 2; i++) Paint(1, inTime: false);            // the first one also has the shadows of what never moves
        Gl.Disable(GL_RASTERIZER_DISCARD);
        renderer.Forget();
        return Cost;
    }

    internal void Paint(float k, bool inTime)
    {
        renderer.Plan(Place(), k, inTime);
        Paint();
    }

    void Paint()
    {
        Gl.BindFramebuffer(GL_FRAMEBUFFER, 0);
        Gl.ClearColor(.07f, .09f, .18f, 1);
        Gl.Clear(GL_COLOR_BUFFER_BIT);
        renderer.Draw();
    }

    /// <summary>Whoever has closed it sees it go at once; what is left to do happens behind.</summary>
    public void Hide() => SDL_HideWindow(window);

    /// <summary>Lets the driver end its last picture first: one in software can wait for ever for a thread that it has sent home.</summary>
    public void Dispose()
    {
        Gl.Finish();
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);            // the sound ends by itself
    }
}
