using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>A list that is written anew for every picture and that shaders read by number.</summary>
sealed unsafe class CardList<T>(int format) where T : unmanaged
{
    readonly int buffer = Gl.One(Gl.GenBuffers);
    readonly List<T> items = [];

    public int Texture { get; } = Gl.One(Gl.GenTextures);
    public int Count => items.Count;

    public T this[int place] { set => items[place] = value; }

    public ReadOnlySpan<T> From(int place) => CollectionsMarshal.AsSpan(items)[place..];

    /// <summary>The same for the same items.</summary>
    public int Mark
    {
        get
        {
            var mark = new HashCode();
            mark.AddBytes(MemoryMarshal.AsBytes(From(0)));
            return mark.ToHashCode();
        }
    }

    public void Clear() => items.Clear();
    public void Add(T item) => items.Add(item);

    /// <summary>Brings everything to the card at once.</summary>
    public void Upload()
    {
        Gl.BindBuffer(GL_TEXTURE_BUFFER, buffer);
        fixed (T* start = CollectionsMarshal.AsSpan(items)) Gl.BufferData(GL_TEXTURE_BUFFER, items.Count * sizeof(T), start, GL_STREAM_DRAW);
        Gl.BindTexture(GL_TEXTURE_BUFFER, Texture);
        Gl.TexBuffer(GL_TEXTURE_BUFFER, format, buffer);
    }
}
