using System.Numerics;
using System.Runtime.InteropServices;
using Engine;
using SkiaSharp;

namespace Desktop;

/// <summary>What a drawn picture is called among all: the thing itself, its colour and its measures.</summary>
readonly record struct PatchKey(object What, Color Paint, float A = 0, float B = 0, float C = 0, float D = 0);

/// <summary>The part of a screen that a mask leaves: from the canvas to the mask's middle, half its size, and its corners.</summary>
readonly record struct Cut(Matrix4x4 ToMask, Vector2 Half, float Radius)
{
    public static readonly Cut None = new(Matrix4x4.Identity, new(1e6f), 0);
    public bool IsNone => Half.X == 1e6f;
}

/// <summary>
/// Collects quads and draws them at once. It keeps what was drawn before on the card, and gives away the room of what nobody
/// has shown for a while.
/// </summary>
sealed unsafe class Sheet
{
    const int Units = 4;                        // textures that one draw can use
    const int Patience = 300;                   // pictures that something stays without being shown

    [StructLayout(LayoutKind.Sequential, Pack = 4)]
    record struct Corner(Vector3 Place, Vector2 Spot, uint Tint, Vector4 Window, Vector2 More);

    readonly Atlas atlas = new();
    readonly Dictionary<PatchKey, Patch> patches = [];
    readonly List<PatchKey> old = [];
    readonly List<Corner> corners = [];
    readonly List<int> textures = [];
    readonly Shader plain = new("screen.vert", "screen.frag", "DIRECT"), full = new("screen.vert", "screen.frag", "DIRECT", "FULL");
    readonly Shader light = new("screen.vert", "screen.frag", "FULL");
    readonly int vertices = Gl.One(Gl.GenVertexArrays), buffer = Gl.One(Gl.GenBuffers);

    Matrix4x4 toPicture;
    bool isLight, isCut;                        // something collected has a mask
    SKBitmap? bitmap;
    SKCanvas? canvas;
    Patch? white;
    int picture, brought;                       // pictures to the card so far
    HashCode seen;

    /// <summary>Quads are noted in a mark and not drawn.</summary>
    public bool IsOnlySeen
    {
        get;
        set
        {
            field = value;
            if (value) seen = new();
        }
    }

    /// <summary>The same for the same quads with the same pictures.</summary>
    public int Mark => HashCode.Combine(seen.ToHashCode(), brought);

    /// <summary>What the last picture took.</summary>
    public int Draws { get; private set; }
    public int Quads { get; private set; }

    public Sheet()
    {
        Gl.BindVertexArray(vertices);
        Gl.BindBuffer(GL_ARRAY_BUFFER, buffer);
        int at = 0;
        foreach (var (place, count, kind, bytes) in ((int, int, int, int)[])
            [(0, 3, GL_FLOAT, 12), (1, 2, GL_FLOAT, 8), (2, 4, GL_UNSIGNED_BYTE, 4), (3, 4, GL_FLOAT, 16), (4, 2, GL_FLOAT, 8)])
        {
            Gl.EnableVertexAttribArray(place);
            Gl.VertexAttribPointer(place, count, kind, kind == GL_FLOAT ? 0 : 1, sizeof(Corner), at);
            at += bytes;
        }
    }

    public void Begin()
    {
        picture++;
        (Draws, Quads) = (0, 0);
        if (picture % Patience == 0) Tidy();
    }

    // ---------------------------------------------------------------- pictures on the card

    public bool Has(in PatchKey key, out Patch patch)
    {
        if (!patches.TryGetValue(key, out patch!)) return false;
        patch.Used = picture;
        return true;
    }

    /// <summary>Starts a picture of some pixels, to be finished by <see cref="Keep(PatchKey)"/> or <see cref="Keep(Patch?)"/>.</summary>
    public SKCanvas Draw(int width, int height)
    {
        bitmap = Bitmap(width, height);
        canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        return canvas;
    }

    static SKBitmap Bitmap(int width, int height) =>
        new(new SKImageInfo(width + Atlas.Gap, height + Atlas.Gap, SKColorType.Rgba8888, SKAlphaType.Premul));

    /// <summary>Brings the picture to the card, for everybody who asks for it by that key.</summary>
    public Patch Keep(in PatchKey key) => patches[key] = Put();

    /// <summary>Brings the picture to the card for one owner, in place of his last one.</summary>
    public Patch Keep(Patch? last)
    {
        if (last != null) atlas.Free(last);
        return Put();
    }

    /// <summary>Draws a sprite and brings it to the card.</summary>
    public Patch Keep(in PatchKey key, Sprite sprite, int width, int height, Color? paint)
    {
        Draw(width, height);
        sprite.Draw(bitmap!, width, height, paint);
        return Keep(key);
    }

    Patch Put()
    {
        canvas!.Dispose();
        using var done = bitmap!;
        var patch = atlas.Put(done, mayGrow: atlas.Count == 0);
        if (patch == null)
        {
            Tidy();
            patch = atlas.Put(done, mayGrow: true)!;
        }
        patch.Used = picture;
        brought++;
        patch.FindFilled(done);
        return patch;
    }

    public void Free(Patch patch) => atlas.Free(patch);

    /// <summary>Gives away the room of all that has a key.</summary>
    public void Forget()
    {
        foreach (var patch in patches.Values) atlas.Free(patch);
        patches.Clear();
    }

    void Tidy()
    {
        foreach (var (key, patch) in patches) if (patch.Used < picture - Patience) old.Add(key);
        foreach (var key in old)
        {
            atlas.Free(patches[key]);
            patches.Remove(key);
        }
        old.Clear();
    }

    /// <summary>A place on the card that is all white, for even colours.</summary>
    public Patch White
    {
        get
        {
            if (white != null) return white;
            Draw(4, 4).Clear(SKColors.White);
            return white = Keep((Patch?)null);
        }
    }

    // ---------------------------------------------------------------- quads

    /// <summary>Adds a quad: its corners from the upper left, clockwise; left, top, right and bottom of its part of the patch in pixels.</summary>
    public void Add(Patch patch, ReadOnlySpan<Vector3> places, Vector4 part, uint tint, in Cut cut)
    {
        var (width, height) = atlas.SizeOf(patch.Page);
        var box = (new Vector4(patch.X, patch.Y, patch.X, patch.Y) + part) / new Vector4(width, height, width, height);
        Add(atlas.TextureOf(patch.Page), places, box, tint, cut);
    }

    /// <summary>The same with a place in the patch for each corner, 0 to 1 from its upper left.</summary>
    public void Add(Patch patch, ReadOnlySpan<Vector3> places, ReadOnlySpan<Vector2> spots, uint tint, in Cut cut)
    {
        var (width, height) = atlas.SizeOf(patch.Page);
        Span<Vector2> there = stackalloc Vector2[4];
        for (int i = 0; i < 4; i++) there[i] = (new Vector2(patch.X, patch.Y) + spots[i] * new Vector2(patch.Width, patch.Height)) / new Vector2(width, height);
        Add(atlas.TextureOf(patch.Page), places, there, tint, cut);
    }

    public void Add(int texture, ReadOnlySpan<Vector3> places, Vector4 box, uint tint, in Cut cut)
    {
        ReadOnlySpan<Vector2> spots = [new(box.X, box.Y), new(box.Z, box.Y), new(box.Z, box.W), new(box.X, box.W)];
        Add(texture, places, spots, tint, cut);
    }

    public void Add(int texture, ReadOnlySpan<Vector3> places, ReadOnlySpan<Vector2> spots, uint tint, in Cut cut)
    {
        int unit = textures.IndexOf(texture);
        if (unit < 0)
        {
            if (textures.Count == Units) Flush();
            unit = textures.Count;
            textures.Add(texture);
        }
        var more = new Vector2(cut.Radius, unit);
        bool isWhole = cut.IsNone;
        isCut |= !isWhole;
        foreach (int i in (ReadOnlySpan<int>)[0, 1, 2, 0, 2, 3])
        {
            var at = isWhole ? default : Vector3.Transform(places[i], cut.ToMask);
            corners.Add(new(places[i], spots[i], tint, new(at.X, at.Y, cut.Half.X, cut.Half.Y), more));
        }
        Quads++;
    }

    /// <summary>From here on places are those of another canvas, and it leaves colours or light.</summary>
    public void Use(in Matrix4x4 toPicture, bool isLight) => (this.toPicture, this.isLight) = (toPicture, isLight);

    public void Flush()
    {
        if (IsOnlySeen)
        {
            seen.Add(toPicture);
            seen.AddBytes(MemoryMarshal.AsBytes(CollectionsMarshal.AsSpan(corners)));
            foreach (int texture in textures) seen.Add(texture);
        }
        else if (corners.Count > 0)
        {
            var shader = isLight ? light : isCut || textures.Count > 1 ? full : plain;
            shader.Use();
            shader.Set("toPicture", toPicture);
            if (isLight) shader.Set("grade", new Vector4(Picture.Daylight?.Exposure ?? 1, 0, 1, 1));
            for (int i = 0; i < Units; i++) shader.SetTexture(pages[i], textures[Math.Min(i, textures.Count - 1)]);
            Gl.BindVertexArray(vertices);
            Gl.BindBuffer(GL_ARRAY_BUFFER, buffer);
            fixed (Corner* start = CollectionsMarshal.AsSpan(corners)) Gl.BufferData(GL_ARRAY_BUFFER, corners.Count * sizeof(Corner), start, GL_STREAM_DRAW);
            Gl.DrawArrays(GL_TRIANGLES, 0, corners.Count);
            Draws++;
        }
        corners.Clear();
        textures.Clear();
        isCut = false;
    }

    static readonly string[] pages = ["page0", "page1", "page2", "page3"];
}
