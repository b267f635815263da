using System.Runtime.InteropServices;
using Engine;
using SkiaSharp;

namespace Desktop;

// How it opens, and where.
public sealed unsafe partial class Window
{
    /// <summary>
    /// Opens it, as large as the monitor has room for, or so many pixels high. Where there is no screen, or a driver that is too
    /// old, the program says so and ends.
    /// </summary>
    public Window(int height = 0)
    {
        SDL_SetHint(SDL_HINT_NO_SIGNAL_HANDLERS, "1");                  // who stops the program from outside means it
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1");            // a click that brings the window back also counts
        SDL_SetHint("SDL_VIDEO_X11_XINPUT2", "0");                      // X11 would tell each click twice, and a quick one would count as two
        SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO);
        arrow = SDL_GetDefaultCursor();
        hand = SDL_CreateSystemCursor(SDL_SystemCursor.SDL_SYSTEM_CURSOR_POINTER);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
        var place = FindPlace(height);
        window = SDL_CreateWindow("Plinkfield", place.w, place.h, SDL_WindowFlags.SDL_WINDOW_HIDDEN | SDL_WindowFlags.SDL_WINDOW_OPENGL
            | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY);
        if (window == null || SDL_GL_CreateContext(window) == null)
        {
            Notice.Tell(Words.Of("Plinkfield can't open its window: it needs a screen, and a graphics driver with OpenGL 3.3 or newer."));
            Environment.Exit(1);
        }
        SDL_GL_SetSwapInterval(1);
        SDL_SetWindowPosition(window, place.x, place.y);
        SDL_SetWindowMinimumSize(window, WidthOf(480), 480);
        ShowIcon();
        SDL_ShowWindow(window);
        SDL_GL_SwapWindow(window);
        App.Card = Gl.Card;
        renderer = new Renderer();
    }

    /// <summary>What the player has told his system to speak, the dearest first: "pt-BR", "zh-Hant-TW", "de". Needs no window.</summary>
    public static List<string> PreferredLocales()
    {
        var locales = new List<string>();
        using var found = SDL_GetPreferredLocales();
        for (int i = 0; i < found?.Count; i++)
            locales.Add($"{Marshal.PtrToStringUTF8((nint)found[i].language)}-{Marshal.PtrToStringUTF8((nint)found[i].country)}");
        return locales;
    }

    /// <summary>It is the program's, which Windows finds by itself.</summary>
    void ShowIcon()
    {
        if (OperatingSystem.IsWindows()) return;
        using var file = typeof(Window).Assembly.GetManifestResourceStream("plinkfield.ico")!;
        using var icon = SKBitmap.Decode(file, new(128, 128, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        var surface = SDL_CreateSurfaceFrom(icon.Width, icon.Height, SDL_PIXELFORMAT_RGBA32, icon.GetPixels(), icon.RowBytes);
        SDL_SetWindowIcon(window, surface);
        SDL_DestroySurface(surface);
    }

    static int WidthOf(int height) => (int)MathF.Round(height * Camera.ScreenWidth / Camera.ScreenHeight);

    /// <summary>Its place in what task bars leave free of the monitor.</summary>
    static SDL_Rect FindPlace(int height)
    {
        const int Title = 36, Air = 8;                      // points: the system's bar above the picture, and what stays free below
        var monitor = SDL_GetPrimaryDisplay();
        SDL_Rect free;
        SDL_GetDisplayUsableBounds(monitor, &free);
        float point = SDL_GetDisplayContentScale(monitor), room = free.h - (Title + Air) * point;
        if (height == 0) height = (int)MathF.Min(room, Camera.ScreenHeight * point);
        return new()
        {
            x = free.x + (free.w - WidthOf(height)) / 2,
            y = (int)(free.y + Title * point + MathF.Max(room - height, 0) / 2),
            w = WidthOf(height),
            h = height,
        };
    }
}
