using Raylib_cs;

namespace Desktop;

/// <summary>The window's icon is the program's: the bullseye of the shooting range, in several sizes.</summary>
static class Icon
{
    public static unsafe void Put()
    {
        using var file = new BinaryReader(typeof(Icon).Assembly.GetManifestResourceStream("plinkfield.ico")!);
        byte[] bytes = file.ReadBytes((int)file.BaseStream.Length);
        var sizes = new Image[BitConverter.ToInt16(bytes, 4)];
        for (int i = 0; i < sizes.Length; i++)              // each has 16 bytes in the list, with its length and its place
        {
            int length = BitConverter.ToInt32(bytes, 6 + 16 * i + 8), at = BitConverter.ToInt32(bytes, 6 + 16 * i + 12);
            sizes[i] = Raylib.LoadImageFromMemory(".png", bytes[at..(at + length)]);
        }
        fixed (Image* first = sizes) Raylib.SetWindowIcons(first, sizes.Length);
        foreach (var image in sizes) Raylib.UnloadImage(image);
    }
}
