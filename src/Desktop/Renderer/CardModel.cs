using System.Collections.Concurrent;
using System.Numerics;
using System.Runtime.InteropServices;
using Engine;

namespace Desktop;

/// <summary>A model as it lies on the graphics card, with its coarser forms.</summary>
sealed unsafe class CardModel
{
    static int count;

    readonly CardRoom room;

    public readonly int Number = count++;       // sorts equal models together
    public readonly MeshBlock[] Blocks;
    public readonly (Vector3 Centre, Vector3 Half)[] BlockBoxes, PartBoxes;     // in the space of the block or part
    public readonly CardModel? Coarser;
    public readonly CardModel Rough;            // for where everything is blurred

    /// <summary>The vertex array.</summary>
    public int Vertices => room.Vertices;

    /// <summary>The same corners, with fewer triangles between them.</summary>
    CardModel(CardModel fine, MeshBlock[] rough) =>
        (room, Blocks, BlockBoxes, PartBoxes, Rough) = (fine.room, rough, fine.BlockBoxes, fine.PartBoxes, this);

    CardModel(MeshData data, CardModel? coarser)
    {
        (Blocks, Coarser) = (data.Blocks, coarser);
        BlockBoxes = [.. data.Blocks.Select(b => Box(b.Low, b.High))];
        PartBoxes = [.. data.Parts.Select(p => Box(p.Low, p.High))];
        room = new();
        Gl.BindVertexArray(Vertices);
        Fill<MeshVertex>(GL_ARRAY_BUFFER, room.Corners, data.Vertices);
        var (indices, rough) = coarser == null ? Roughness.Add(data) : (data.Indices, []);
        Fill<ushort>(GL_ELEMENT_ARRAY_BUFFER, room.Indices, indices);
        Attribute(0, 3, GL_FLOAT, nameof(MeshVertex.Position));
        Attribute(1, 3, GL_BYTE, nameof(MeshVertex.Nx));
        Attribute(2, 2, GL_HALF_FLOAT, nameof(MeshVertex.U));
        Attribute(3, 4, GL_UNSIGNED_BYTE, nameof(MeshVertex.R));
        Attribute(4, 4, GL_UNSIGNED_BYTE, nameof(MeshVertex.Surface), whole: true);
        Attribute(5, 4, GL_HALF_FLOAT, nameof(MeshVertex.LightR));
        Gl.BindVertexArray(0);
        Rough = coarser?.Rough ?? new(this, rough);
    }

    /// <summary>Lets models be found like everything else that was read, and go like it when nobody shows them any more.</summary>
    public static void Know() => Resources.Know(static form =>
        Resources.Load<MeshData>(form) is { } data ? new CardModel(data, CoarserName(form) is { } coarser ? Of(coarser) : null) : null);

    /// <summary>The model of that name, brought to the card when it is first asked for; none when there is none.</summary>
    public static CardModel? Of(string name) => Resources.Load<CardModel>(name);

    /// <summary>Brings a model to the card before something shows it; false when that is done.</summary>
    public static bool Prepare(string name)
    {
        int before = count;
        Of(name);
        return count != before;
    }

    /// <summary>"duck", "duck~1" and "duck~2" are three forms of a duck.</summary>
    static string? CoarserName(string form) => form.EndsWith("~2") ? null : form.EndsWith("~1") ? form[..^1] + "2" : form + "~1";

    static void Fill<T>(int kind, int buffer, T[] data) where T : unmanaged
    {
        Gl.BindBuffer(kind, buffer);
        fixed (T* start = data) Gl.BufferData(kind, data.Length * sizeof(T), start, GL_STATIC_DRAW);
    }

    static void Attribute(int place, int parts, int type, string field, bool whole = false)
    {
        int start = (int)Marshal.OffsetOf<MeshVertex>(field);
        Gl.EnableVertexAttribArray(place);
        if (whole) Gl.VertexAttribIPointer(place, parts, type, sizeof(MeshVertex), start);
        else Gl.VertexAttribPointer(place, parts, type, 1, sizeof(MeshVertex), start);
    }

    static (Vector3, Vector3) Box(Vector3 low, Vector3 high) => ((low + high) / 2, (high - low) / 2);
}

/// <summary>Where a model and its rough form lie on the card. When nobody has either of them any more, the next picture gives the room back.</summary>
sealed unsafe class CardRoom
{
    static readonly ConcurrentQueue<(int Vertices, int Corners, int Indices)> left = [];

    public readonly int Vertices = Gl.One(Gl.GenVertexArrays), Corners = Gl.One(Gl.GenBuffers), Indices = Gl.One(Gl.GenBuffers);

    ~CardRoom() => left.Enqueue((Vertices, Corners, Indices));      // only the thread that draws may talk to the card

    public static void GiveBack()
    {
        while (left.TryDequeue(out var room))
        {
            Gl.DeleteVertexArrays(1, &room.Vertices);
            Gl.DeleteBuffers(1, &room.Corners);
            Gl.DeleteBuffers(1, &room.Indices);
        }
    }
}
