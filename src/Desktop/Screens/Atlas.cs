using Engine;
using SkiaSharp;

namespace Desktop;

/// <summary>A drawn picture on the card: its place on a page, in pixels.</summary>
sealed class Patch(int page, int x, int y, int width, int height)
{
    public readonly int Page = page, X = x, Y = y, Width = width, Height = height;
    public int Used;                            // the last picture that showed it

    /// <summary>What of it has anything in it, in its own pixels from the upper left; none when that is all of it.</summary>
    public Area[]? Filled { get; private set; }

    const int Large = 400, Cell = 32, Reach = 2;        // pixels

    /// <summary>Finds what is empty in a large picture, such as between the thin lines of a reticle, so that the card needn't go there.</summary>
    public void FindFilled(SKBitmap bitmap)
    {
        if (Width < Large || Height < Large) return;
        ReadOnlySpan<byte> pixels = bitmap.GetPixelSpan();
        var filled = new List<Area>();
        int points = 0;
        for (int y = 0; y < Height; y += Cell)
        {
            int start = -1, high = Math.Min(Cell, Height - y);
            for (int x = 0; x < Width + Cell; x += Cell)
            {
                bool isEmpty = x >= Width || IsEmpty(pixels, bitmap.RowBytes, x, y);
                if (!isEmpty && start < 0) start = x;
                if (!isEmpty || start < 0) continue;
                var area = new Area(start, y, Math.Min(x, Width) - start, high);
                points += area.Width * high;
                if (filled.FindLastIndex(a => a.X == area.X && a.Width == area.Width && a.Y + a.Height == y) is >= 0 and var i) filled[i] = filled[i] with { Height = filled[i].Height + high };
                else filled.Add(area);
                start = -1;
            }
        }
        if (points < Width * Height / 2) Filled = [.. filled];
    }

    bool IsEmpty(ReadOnlySpan<byte> pixels, int row, int left, int top)
    {
        int from = Math.Max(0, left - Reach), wide = Math.Min(Width, left + Cell + Reach) - from;
        for (int y = Math.Max(0, top - Reach); y < Math.Min(Height, top + Cell + Reach); y++)
            if (pixels.Slice(y * row + from * 4, wide * 4).ContainsAnyExcept((byte)0)) return false;       // premultiplied: what is clear is 0
        return true;
    }
}

/// <summary>
/// Large textures that share their room among many small pictures, so that a whole screen is one draw. A page is cut into
/// shelves of equal height, and a shelf into the places of its pictures.
/// </summary>
sealed unsafe class Atlas
{
    public const int Side = 2048, Gap = 1;      // pixels; an empty line right of and below each picture keeps neighbours apart

    sealed class Shelf(int y, int height)
    {
        public readonly int Y = y, Height = height;
        public readonly List<(int X, int Width)> Free = [(0, Side)];
    }

    sealed class Page
    {
        public int Texture, Width = Side, Height = Side, Filled;
        public readonly List<Shelf> Shelves = [];
    }

    readonly List<Page> pages = [];

    public int Count => pages.Count;
    public int TextureOf(int page) => pages[page].Texture;
    public (float Width, float Height) SizeOf(int page) => (pages[page].Width, pages[page].Height);

    /// <summary>Brings a picture to the card; none when there is no room and no new page may be added.</summary>
    public Patch? Put(SKBitmap bitmap, bool mayGrow)
    {
        int width = bitmap.Width, height = bitmap.Height;
        if (width > Side || height > Side) return mayGrow ? PutAlone(bitmap) : null;
        for (int i = 0; i <= pages.Count; i++)
        {
            if (i == pages.Count)
            {
                if (!mayGrow) return null;
                AddPage(Side, Side);
            }
            if (Find(pages[i], width, height) is not var (x, y)) continue;
            Write(pages[i], x, y, bitmap);
            return new(i, x, y, width - Gap, height - Gap);
        }
        return null;
    }

    /// <summary>Something larger than a page gets one to itself.</summary>
    Patch PutAlone(SKBitmap bitmap)
    {
        int i = AddPage(bitmap.Width, bitmap.Height);
        pages[i].Filled = bitmap.Height;
        Write(pages[i], 0, 0, bitmap);
        return new(i, 0, 0, bitmap.Width - Gap, bitmap.Height - Gap);
    }

    int AddPage(int width, int height)
    {
        var page = new Page { Texture = Gl.One(Gl.GenTextures), Width = width, Height = height };
        Gl.BindTexture(GL_TEXTURE_2D, page.Texture);
        Gl.TexImage2D(GL_TEXTURE_2D, 0, GL_RGBA8, width, height, 0, GL_RGBA, GL_UNSIGNED_BYTE, null);
        Gl.TexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, GL_LINEAR);
        Gl.TexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MAG_FILTER, GL_LINEAR);
        Gl.TexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_S, GL_CLAMP_TO_EDGE);
        Gl.TexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_T, GL_CLAMP_TO_EDGE);
        pages.Add(page);
        return pages.Count - 1;
    }

    /// <summary>The lowest shelf that has room, or a new one.</summary>
    static (int X, int Y)? Find(Page page, int width, int height)
    {
        Shelf? best = null;
        foreach (var shelf in page.Shelves)
            if (shelf.Height >= height && (best == null || shelf.Height < best.Height) && shelf.Free.Exists(f => f.Width >= width)) best = shelf;
        int tall = (height + 7) / 8 * 8;
        if ((best == null || best.Height > height * 5 / 4 + 8) && page.Filled + tall <= page.Height)
        {
            page.Shelves.Add(best = new(page.Filled, tall));
            page.Filled += tall;
        }
        if (best == null) return null;
        int i = best.Free.FindIndex(f => f.Width >= width);
        var free = best.Free[i];
        if (free.Width == width) best.Free.RemoveAt(i);
        else best.Free[i] = (free.X + width, free.Width - width);
        return (free.X, best.Y);
    }

    static readonly uint[] nothing = new uint[Side];

    static void Write(Page page, int x, int y, SKBitmap bitmap)
    {
        Gl.BindTexture(GL_TEXTURE_2D, page.Texture);
        // The neighbour's empty line ends where he does. Below it may be what stood there before, and a turned picture would show that at its edge.
        if (x > 0) fixed (uint* start = nothing) Gl.TexSubImage2D(GL_TEXTURE_2D, 0, x - Gap, y, Gap, bitmap.Height, GL_RGBA, GL_UNSIGNED_BYTE, start);
        Gl.TexSubImage2D(GL_TEXTURE_2D, 0, x, y, bitmap.Width, bitmap.Height, GL_RGBA, GL_UNSIGNED_BYTE, (void*)bitmap.GetPixels());
    }

    /// <summary>Gives the room of a picture to others.</summary>
    public void Free(Patch patch)
    {
        var page = pages[patch.Page];
        var shelf = page.Shelves.Find(s => s.Y == patch.Y);
        if (shelf == null)                      // it had the page to itself
        {
            int texture = page.Texture;
            Gl.DeleteTextures(1, &texture);
            (page.Texture, page.Width, page.Height, page.Filled) = (0, 0, 0, 0);
            return;
        }
        var (x, width) = (patch.X, patch.Width + Gap);
        int i = shelf.Free.FindIndex(f => f.X > x);
        if (i < 0) i = shelf.Free.Count;
        shelf.Free.Insert(i, (x, width));
        if (i + 1 < shelf.Free.Count && x + width == shelf.Free[i + 1].X) Join(shelf.Free, i);
        if (i > 0 && shelf.Free[i - 1].X + shelf.Free[i - 1].Width == x) Join(shelf.Free, i - 1);
    }

    static void Join(List<(int X, int Width)> free, int i)
    {
        free[i] = (free[i].X, free[i].Width + free[i + 1].Width);
        free.RemoveAt(i + 1);
    }
}
