using System.IO.MemoryMappedFiles;
using System.Text;

namespace Engine;

/// <summary>
/// Many named pieces of bytes in one file that the build wrote. The file is mapped into memory, so opening it costs
/// nothing and only what is asked for is ever read. Names ignore letter case.
/// </summary>
public sealed unsafe class Pack : IDisposable
{
    const int Magic = 0x4B434150;   // "PACK"

    readonly Dictionary<string, (long At, int Length)> entries = new(StringComparer.OrdinalIgnoreCase);
    readonly MemoryMappedFile file;
    readonly MemoryMappedViewAccessor view;
    readonly byte* start;

    /// <summary>Opens a pack; throws <see cref="InvalidDataException"/> when the file is none.</summary>
    public Pack(string path)
    {
        using (var reader = new BinaryReader(File.OpenRead(path)))
        {
            if (reader.BaseStream.Length < 8 || reader.ReadInt32() != Magic) throw new InvalidDataException($"{path} is no pack.");
            for (int left = reader.ReadInt32(); left > 0; left--)
            {
                string name = reader.ReadString();
                var place = (At: reader.ReadInt64(), Length: reader.ReadInt32());
                if (place.At < 0 || place.Length < 0 || place.At + place.Length > reader.BaseStream.Length)
                    throw new InvalidDataException($"{path} ends before its piece {name}.");
                entries[name] = place;
            }
        }
        file = MemoryMappedFile.CreateFromFile(path, FileMode.Open, null, 0, MemoryMappedFileAccess.Read);
        view = file.CreateViewAccessor(0, 0, MemoryMappedFileAccess.Read);
        view.SafeMemoryMappedViewHandle.AcquirePointer(ref start);
    }

    public IReadOnlyCollection<string> Names => entries.Keys;
    public bool Has(string name) => entries.ContainsKey(name);

    /// <summary>The bytes of a piece, empty when there is none. They stay valid as long as the pack is open.</summary>
    public ReadOnlySpan<byte> this[string name] =>
        entries.TryGetValue(name, out var e) ? new ReadOnlySpan<byte>(start + e.At, e.Length) : default;

    /// <summary>Writes a pack and swaps it in as a whole, so that a reader never sees half of one.</summary>
    public static void Write(string path, IReadOnlyList<(string Name, byte[] Bytes)> pieces)
    {
        const int Align = 16;
        static long Up(long n) => (n + Align - 1) / Align * Align;
        string temporary = path + ".new";
        using (var writer = new BinaryWriter(File.Create(temporary)))
        {
            writer.Write(Magic);
            writer.Write(pieces.Count);
            long head = 8;
            foreach (var (name, _) in pieces)
            {
                int bytes = Encoding.UTF8.GetByteCount(name);
                head += bytes + (bytes < 128 ? 1 : 2) + 12;
            }
            long at = Up(head);
            foreach (var (name, bytes) in pieces)
            {
                writer.Write(name);
                writer.Write(at);
                writer.Write(bytes.Length);
                at = Up(at + bytes.Length);
            }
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
