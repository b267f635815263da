/*
 * Computes a square texture of layered noise once, from a table of random heights, and gives back
 * its name on the card. Make fills the pixels row by row: Layers sums several finenesses of
 * Smooth, and Byte sharpens the result into a channel. Upload then runs on the calling thread.
 */
namespace Desktop;

/// <summary>One small tiling texture that feeds every surface: R soft blotches, G fibres along x, B fine grit.</summary>
static unsafe class Grain
{
    const int Size = 256, Cells = 64;

    public static int Make()
    {
        // The fixed seed gives the same grain at every start.
        var random = new Random(4);
        var heights = new float[Cells * Cells];
        for (int i = 0; i < heights.Length; i++) heights[i] = random.NextSingle();
        var pixels = new byte[Size * Size * 4];
        // Rows can run side by side because each writes only its own pixels and the heights are
        // only read.
        Parallel.For(0, Size, y =>
        {
            for (int x = 0; x < Size; x++)
            {
                float u = (float)x / Size, v = (float)y / Size;
                int at = (y * Size + x) * 4;
                pixels[at] = Byte(Layers(heights, u, v, 4, 4, 4));
                pixels[at + 1] = Byte(Layers(heights, u, v, 3, 24, 3));
                pixels[at + 2] = Byte(Layers(heights, u, v, 48, 48, 2));
                pixels[at + 3] = 255;
            }
        });
        return Upload(pixels);
    }

    /// <summary>
    /// Stretches the contrast around the middle: .5 stays, while all below .1875 becomes 0 and all
    /// above .8125 becomes 255.
    /// </summary>
    static byte Byte(float f) => (byte)(Math.Clamp((f - .5f) * 1.6f + .5f, 0, 1) * 255);

    /// <summary>Noise upon noise, each half as strong and twice as fine.</summary>
    static float Layers(float[] heights, float u, float v, int across, int down, int count)
    {
        float sum = 0, strength = .5f, total = 0;
        for (int i = 0; i < count; i++, strength /= 2, across *= 2, down *= 2)
        {
            sum += strength * Smooth(heights, u * across, v * down, across, down);
            total += strength;
        }
        // Dividing by the summed strengths, .875 for three layers, keeps the result between 0 and
        // 1.
        return sum / total;
    }

    /// <summary>Random heights, smoothly joined, that repeat after so many cells.</summary>
    static float Smooth(float[] heights, float x, float y, int across, int down)
    {
        int ix = (int)x, iy = (int)y;
        float fx = x - ix, fy = y - iy;
        (fx, fy) = (fx * fx * (3 - 2 * fx), fy * fy * (3 - 2 * fy));
        // The first remainder makes the texture tile: with 4 cells across, the neighbour of cell 3
        // is cell 0 again. The second keeps finer layers, such as 96 cells, inside the table.
        float At(int a, int b) => heights[a % across % Cells + b % down % Cells * Cells];
        return float.Lerp(float.Lerp(At(ix, iy), At(ix + 1, iy), fx), float.Lerp(At(ix, iy + 1), At(ix + 1, iy + 1), fx), fy);
    }

    static int Upload(byte[] pixels)
    {
        int texture = Gl.One(Gl.GenTextures);
        Gl.BindTexture(GL_TEXTURE_2D, texture);
        fixed (byte* start = pixels) Gl.TexImage2D(GL_TEXTURE_2D, 0, GL_RGBA8, Size, Size, 0, GL_RGBA, GL_UNSIGNED_BYTE, start);
        // The smaller levels are made from the pixels just loaded, so this has to follow them.
        Gl.GenerateMipmap(GL_TEXTURE_2D);
        Gl.TexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, GL_LINEAR_MIPMAP_LINEAR);
        Gl.TexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MAG_FILTER, GL_LINEAR);
        if (!Gl.IsSoftware) Gl.TexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MAX_ANISOTROPY, 8);      // without a card it would take most of the time
        return texture;
    }
}
