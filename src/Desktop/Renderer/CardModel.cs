using System.Numerics;
using System.Runtime.InteropServices;
using Engine;

namespace Desktop;

/// <summary>A model as it lies on the graphics card, with its coarser forms.</summary>
sealed unsafe class CardModel
{
    static readonly Dictionary<string, CardModel?> known = new(StringComparer.OrdinalIgnoreCase);
    static int count;

    public readonly int Number = count++;       // sorts equal models together
    public readonly int Vertices;               // the vertex array
    public readonly MeshBlock[] Blocks;
    public readonly (Vector3 Centre, Vector3 Half)[] BlockBoxes, PartBoxes;     // in the space of the block or part
    public readonly CardModel? Coarser;
    public readonly CardModel Rough;            // for where everything is blurred

    /// <summary>The same corners, with fewer triangles between them.</summary>
    CardModel(CardModel fine, MeshBlock[] rough) =>
        (Vertices, Blocks, BlockBoxes, PartBoxes, Rough) = (fine.Vertices, rough, fine.BlockBoxes, fine.PartBoxes, this);

    CardModel(MeshData data, CardModel? coarser)
    {
        (Blocks, Coarser) = (data.Blocks, coarser);
        BlockBoxes = [.. data.Blocks.Select(b => Box(b.Low, b.High))];
        PartBoxes = [.. data.Parts.Select(p => Box(p.Low, p.High))];
        Vertices = Gl.One(Gl.GenVertexArrays);
        Gl.BindVertexArray(Vertices);
        Fill<MeshVertex>(GL_ARRAY_BUFFER, data.Vertices);
        var (indices, rough) = coarser == null ? Roughness.Add(data) : (data.Indices, []);
        Fill<ushort>(GL_ELEMENT_ARRAY_BUFFER, indices);
        Attribute(0, 3, GL_FLOAT, nameof(MeshVertex.Position));
        Attribute(1, 3, GL_BYTE, nameof(MeshVertex.Nx));
        Attribute(2, 2, GL_HALF_FLOAT, nameof(MeshVertex.U));
        Attribute(3, 4, GL_UNSIGNED_BYTE, nameof(MeshVertex.R));
        Attribute(4, 4, GL_UNSIGNED_BYTE, nameof(MeshVertex.Surface), whole: true);
        Attribute(5, 4, GL_HALF_FLOAT, nameof(MeshVertex.LightR));
        Gl.BindVertexArray(0);
        Rough = coarser?.Rough ?? new(this, rough);
    }

    /// <summary>The model of that name, brought to the card when it is first asked for; none when there is none.</summary>
    public static CardModel? Of(string name) => Of(name, name, 0);

    /// <summary>Brings a model to the card before something shows it; false when that is done.</summary>
    public static bool Prepare(string name)
    {
        if (known.ContainsKey(name)) return false;
        Of(name);
        return true;
    }

    static CardModel? Of(string name, string form, int level)
    {
        if (known.TryGetValue(form, out var model)) return model;
        if (Resources.Load<MeshData>(form) is { } data) model = new(data, level < 2 ? Of(name, $"{name}~{level + 1}", level + 1) : null);
        return known[form] = model;
    }

    static void Fill<T>(int kind, T[] data) where T : unmanaged
    {
        Gl.BindBuffer(kind, Gl.One(Gl.GenBuffers));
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
