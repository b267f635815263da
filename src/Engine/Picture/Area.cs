using System.Numerics;

namespace Engine;

/// <summary>A part of a window, in its real pixels from the lower left.</summary>
public readonly record struct Area(int X, int Y, int Width, int Height)
{
    /// <summary>Where the game's picture lies in a window: as large as fits, with bars beside it.</summary>
    public static Area Of(int windowWidth, int windowHeight)
    {
        float scale = MathF.Min(windowWidth / Camera.ScreenWidth, windowHeight / Camera.ScreenHeight);
        int width = (int)MathF.Round(Camera.ScreenWidth * scale), height = (int)MathF.Round(Camera.ScreenHeight * scale);
        return new((windowWidth - width) / 2, (windowHeight - height) / 2, width, height);
    }

    /// <summary>What a pixel of the window is on the game's screen, so that a hand does the same in a window of any size.</summary>
    public Vector2 ToScreen(Vector2 pixel) =>
        (pixel - new Vector2(X, Y)) / new Vector2(Width, Height) * new Vector2(Camera.ScreenWidth, Camera.ScreenHeight);
}
