using System.IO.Compression;
using System.IO.MemoryMappedFiles;
using System.Numerics;
using System.Runtime.InteropServices;
using System.Text;

namespace Engine;

/// <summary>
/// Many named pieces of bytes in one file that the build wrote. The file is mapped into memory, so opening it costs
/// nothing and only what is asked for is ever read. Names ignore letter case. Each piece has a checksum, so nobody who reads
/// one has to doubt it.
/// </summary>
public sealed unsafe class Pack : IDisposable
{
    const int Magic = 0x334B4350;   // "PCK3"; then the length and the checksum of the list of pieces, the list, and the pieces
    const int Head = 12, Align = 16;

    readonly string path;
    readonly Dictionary<string, (long At, int Length, uint Sum)> entries = new(StringComparer.OrdinalIgnoreCase);
    readonly MemoryMappedFile file;
    readonly MemoryMappedViewAccessor view;
    readonly byte* start;

    /// <summary>Opens a pack. Throws an <see cref="InvalidDataException"/> that says in one sentence why it can't be read.</summary>
    public Pack(string path)
    {
        this.path = path;
        try
        {
            using var reader = new BinaryReader(File.OpenRead(path));
            if (reader.ReadInt32() != Magic) throw new InvalidDataException("it is no pack");
            var (length, sum) = (reader.ReadInt32(), reader.ReadUInt32());
            byte[] bytes = length >= 0 && length <= reader.BaseStream.Length - Head ? reader.ReadBytes(length) : [];
            if (bytes.Length != length || Sum(bytes) != sum) throw new InvalidDataException("its list of pieces is damaged");
            var list = new BinaryReader(new MemoryStream(bytes));
            while (list.BaseStream.Position < length)
            {
                string name = list.ReadString();
                var place = (At: Up(Head + length) + list.ReadInt64(), Length: list.ReadInt32(), Sum: list.ReadUInt32());
                if (place.At + place.Length > reader.BaseStream.Length) throw new InvalidDataException("its end is missing");
                entries[name] = place;
            }
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            throw Content.Lost($"{path} can't be read: {e.Message}");
        }
        file = MemoryMappedFile.CreateFromFile(path, FileMode.Open, null, 0, MemoryMappedFileAccess.Read);
        view = file.CreateViewAccessor(0, 0, MemoryMappedFileAccess.Read);
        view.SafeMemoryMappedViewHandle.AcquirePointer(ref start);
    }

    /// <summary>There is a pack, and it isn't of an older kind.</summary>
    public static bool IsCurrent(string path)
    {
        if (!File.Exists(path)) return false;
        using var file = File.OpenRead(path);
        Span<byte> head = stackalloc byte[4];
        return file.Read(head) == 4 && BitConverter.ToInt32(head) == Magic;
    }

    public IReadOnlyCollection<string> Names => entries.Keys;
    public bool Has(string name) => entries.ContainsKey(name);

    /// <summary>The bytes of a piece, empty when there is none or it is damaged. They stay valid as long as the pack is open.</summary>
    public ReadOnlySpan<byte> this[string name]
    {
        get
        {
            if (!entries.TryGetValue(name, out var e)) return default;
            var bytes = new ReadOnlySpan<byte>(start + e.At, e.Length);
            if (Sum(bytes) == e.Sum) return bytes;
            Log.Once($"{path}: the piece {name} is damaged and left out");
            return default;
        }
    }

    /// <summary>Makes a piece shorter. Whoever reads it gives it its length back.</summary>
    public static byte[] Squeeze(byte[] bytes)
    {
        var stream = new MemoryStream();
        stream.Write(BitConverter.GetBytes(bytes.Length));
        using (var tight = new ZLibStream(stream, CompressionLevel.Optimal)) tight.Write(bytes);
        return stream.ToArray();
    }

    public static byte[] Unfold(ReadOnlySpan<byte> bytes)
    {
        byte[] whole = new byte[BitConverter.ToInt32(bytes)];
        fixed (byte* first = bytes)
        {
            using var tight = new ZLibStream(new UnmanagedMemoryStream(first + 4, bytes.Length - 4), CompressionMode.Decompress);
            tight.ReadExactly(whole);
        }
        return whole;
    }

    static long Up(long n) => (n + Align - 1) / Align * Align;

    static uint Sum(ReadOnlySpan<byte> bytes)
    {
        uint sum = 0;
        var words = MemoryMarshal.Cast<byte, ulong>(bytes);
        foreach (ulong word in words) sum = BitOperations.Crc32C(sum, word);
        foreach (byte rest in bytes[(words.Length * sizeof(ulong))..]) sum = BitOperations.Crc32C(sum, rest);
        return sum;
    }

    /// <summary>Writes a pack and swaps it in as a whole, so that a reader never sees half of one.</summary>
    public static void Write(string path, IReadOnlyList<(string Name, byte[] Bytes)> pieces)
    {
        var list = new MemoryStream();
        var lister = new BinaryWriter(list);
        long at = 0;
        foreach (var (name, bytes) in pieces)
        {
            lister.Write(name);
            lister.Write(at);
            lister.Write(bytes.Length);
            lister.Write(Sum(bytes));
            at = Up(at + bytes.Length);
        }
        string temporary = path + ".new";
        using (var writer = new BinaryWriter(File.Create(temporary)))
        {
            writer.Write(Magic);
            writer.Write((int)list.Length);
            writer.Write(Sum(list.ToArray()));
            writer.Write(list.ToArray());
            foreach (var (_, bytes) in pieces)
            {
                writer.Write(new byte[Up(writer.BaseStream.Position) - writer.BaseStream.Position]);
                writer.Write(bytes);
            }
        }
        File.Move(temporary, path, true);
    }

    public void Dispose()
    {
        entries.Clear();                // whoever still asks finds nothing
        view.SafeMemoryMappedViewHandle.ReleasePointer();
        view.Dispose();
        file.Dispose();
    }
}
