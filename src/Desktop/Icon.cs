using Raylib_cs;

namespace Desktop;

/// <summary>The window's icon: the bullseye of the shooting range.</summary>
static class Icon
{
    /// <summary>Rings from the middle: up to which radius, and in which colour.</summary>
    static readonly (float Radius, Color Colour)[] rings =
    [
        (.16f, new(246, 181, 46)), (.34f, new(204, 58, 43)), (.54f, new(247, 234, 208)),
        (.74f, new(204, 58, 43)), (.88f, new(247, 234, 208)), (1, new(34, 48, 90)),
    ];

    public static void Put()
    {
        Span<Image> sizes = [Draw(16), Draw(32), Draw(48), Draw(128)];
        unsafe { fixed (Image* first = sizes) Raylib.SetWindowIcons(first, sizes.Length); }
        foreach (var image in sizes) Raylib.UnloadImage(image);
    }

    static Image Draw(int size)
    {
        const int Fine = 4;                     // drawn larger and made smaller, so that the rings are round
        var image = Raylib.GenImageColor(size * Fine, size * Fine, new(34, 48, 90, 0));
        int middle = size * Fine / 2;
        for (int i = rings.Length - 1; i >= 0; i--)
            Raylib.ImageDrawCircle(ref image, middle, middle, (int)(middle * rings[i].Radius), rings[i].Colour);
        Raylib.ImageResize(ref image, size, size);
        return image;
    }
}
