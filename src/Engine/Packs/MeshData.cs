using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>How a surface is shaded; the number travels with each vertex.</summary>
public enum Surface : byte { Paint, Wood, Metal, Felt, Rubber, Glass, Lawn, Glow }

/// <summary>One corner of a model as it lies on the graphics card: 36 bytes.</summary>
[StructLayout(LayoutKind.Sequential, Pack = 1)]
public struct MeshVertex
{
    public Vector3 Position;            // in the space of its part
    public sbyte Nx, Ny, Nz, Spare;     // normal x 127
    public Half U, V;                   // metres: x runs along the grain
    public byte R, G, B, Roughness;     // colour (sRGB) and roughness x 255
    public Surface Surface;
    public byte Part;                   // the moving part that carries it
    public byte Tint;                   // 0: keeps its colour; 1: takes the colour that an instance was given
    public byte Sway;                   // how far the wind moves it: 255 is about 25 cm
    public Half LightR, LightG, LightB, Open;   // baked: indirect light and openness to the sky
}

/// <summary>A piece of a model that is one draw: at most 65,535 vertices, indices count from its first one.</summary>
[StructLayout(LayoutKind.Sequential, Pack = 1)]
public struct MeshBlock
{
    public int FirstVertex, Vertices, FirstIndex, Indices;
    public Vector3 Low, High;           // bounds at rest
    public int Glass;                   // 1: drawn after everything solid
}

/// <summary>A moving part. It turns about its own origin, which lies at <paramref name="At"/> in its parent (-1: the model).</summary>
public sealed record MeshPart(string Name, int Parent, Vector3 At, Vector3 Low, Vector3 High);

/// <summary>
/// A finished model: indexed triangles with their baked light, in the left-handed space of the game. Coarser forms of a
/// model "duck" are models of their own named "duck~1" and "duck~2".
/// </summary>
public sealed class MeshData
{
    public const int MaxParts = 32;

    public required MeshVertex[] Vertices { get; init; }
    public required ushort[] Indices { get; init; }
    public required MeshBlock[] Blocks { get; init; }
    public required MeshPart[] Parts { get; init; }     // empty: nothing moves

    public (Vector3 Low, Vector3 High) Bounds()
    {
        var (low, high) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        foreach (var b in Blocks) (low, high) = (Vector3.Min(low, b.Low), Vector3.Max(high, b.High));
        return Blocks.Length == 0 ? default : (low, high);
    }

    public byte[] ToBytes()
    {
        var stream = new MemoryStream();
        var w = new BinaryWriter(stream);
        w.Write(Vertices.Length);
        w.Write(Indices.Length);
        w.Write(Blocks.Length);
        w.Write(Parts.Length);
        w.Write(MemoryMarshal.AsBytes(Vertices.AsSpan()));
        w.Write(MemoryMarshal.AsBytes(Indices.AsSpan()));
        w.Write(MemoryMarshal.AsBytes(Blocks.AsSpan()));
        foreach (var p in Parts)
        {
            w.Write(p.Name);
            w.Write(p.Parent);
            foreach (var v in new[] { p.At, p.Low, p.High }) { w.Write(v.X); w.Write(v.Y); w.Write(v.Z); }
        }
        return stream.ToArray();
    }

    public static MeshData FromBytes(ReadOnlySpan<byte> bytes)
    {
        var counts = MemoryMarshal.Cast<byte, int>(bytes[..16]);
        int at = 16;
        var data = new MeshData
        {
            Vertices = Take<MeshVertex>(bytes, ref at, counts[0]),
            Indices = Take<ushort>(bytes, ref at, counts[1]),
            Blocks = Take<MeshBlock>(bytes, ref at, counts[2]),
            Parts = new MeshPart[counts[3]],
        };
        if (data.Parts.Length == 0) return data;
        var r = new BinaryReader(new MemoryStream(bytes[at..].ToArray()));
        Vector3 Vector() => new(r.ReadSingle(), r.ReadSingle(), r.ReadSingle());
        for (int i = 0; i < data.Parts.Length; i++) data.Parts[i] = new(r.ReadString(), r.ReadInt32(), Vector(), Vector(), Vector());
        return data;
    }

    // ---------------------------------------------------------------- in a pack

    /// <summary>A third of <see cref="ToBytes"/>: without what nobody sees, and with like bytes beside each other.</summary>
    public byte[] Squeeze()
    {
        const float Small = 2;                  // a weapon is held before the eye, and a ring of it fills the picture
        var (low, high) = Bounds();
        int points = Vector3.Distance(low, high) < Small ? 16384 : 2048;
        var plain = new MeshData { Vertices = [.. Vertices.Select(v => Round(v, points))], Indices = Indices, Blocks = Blocks, Parts = Parts };
        byte[] bytes = plain.ToBytes();
        foreach (var (place, size) in Lists(bytes)) Turn(bytes.AsSpan(place), size, back: false);
        return Pack.Squeeze(bytes);
    }

    public static MeshData Unfold(ReadOnlySpan<byte> squeezed)
    {
        byte[] bytes = Pack.Unfold(squeezed);
        foreach (var (place, size) in Lists(bytes)) Turn(bytes.AsSpan(place), size, back: true);
        return FromBytes(bytes);
    }

    /// <summary>So many points a unit, which is a tenth of a millimetre or less, and light to one part in 64.</summary>
    static MeshVertex Round(MeshVertex v, int points) => v with
    {
        Position = Vector3.Round(v.Position * points) / points,
        U = Round(v.U, 3),
        V = Round(v.V, 3),
        LightR = Round(v.LightR, 4),
        LightG = Round(v.LightG, 4),
        LightB = Round(v.LightB, 4),
        Open = Round(v.Open, 4),
    };

    static Half Round(Half value, int bits) =>
        BitConverter.UInt16BitsToHalf((ushort)((BitConverter.HalfToUInt16Bits(value) + (1 << bits - 1)) & -(1 << bits)));

    /// <summary>Where vertices and indices lie, and how long each of them is.</summary>
    static (Range Place, int Size)[] Lists(byte[] bytes)
    {
        int size = Marshal.SizeOf<MeshVertex>(), indices = 16 + BitConverter.ToInt32(bytes) * size;
        return [(16..indices, size), (indices..(indices + BitConverter.ToInt32(bytes, 4) * 2), 2)];
    }

    /// <summary>Puts all first bytes of a list's items into one row, then all second ones; each says what it has more than the one before.</summary>
    static void Turn(Span<byte> items, int size, bool back)
    {
        byte[] from = items.ToArray();
        for (int b = 0, k = 0; b < size; b++)
        {
            byte last = 0;
            for (int i = b; i < from.Length; i += size, k++)
            {
                if (back) items[i] = last += from[k];
                else (items[k], last) = ((byte)(from[i] - last), from[i]);
            }
        }
    }

    static T[] Take<T>(ReadOnlySpan<byte> bytes, ref int at, int count) where T : unmanaged
    {
        int length = count * Marshal.SizeOf<T>();
        var part = MemoryMarshal.Cast<byte, T>(bytes.Slice(at, length)).ToArray();
        at += length;
        return part;
    }
}
