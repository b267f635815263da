using System.Buffers.Binary;
using System.Text;
using Engine;

namespace tablefile;

public enum FileState { OK, InvalidTag, InvalidVersion, InvalidType, InvalidData }

/// <summary>How the value behind a tag is written. A tag holds the type in its high half and the column or table in its low one.</summary>
public enum FieldType { None, Int32, Int64, UInt32, UInt64, Float, String, Bool, Enum, Struct, Row }

/// <summary>Reads the records of a table file. A row has a reader of its own, which ends where the row ends.</summary>
public ref struct DataReader(ReadOnlySpan<byte> bytes)
{
    public const int CombineFileVersion = 4;
    internal const string Magic = "TT";

    readonly ReadOnlySpan<byte> bytes = bytes;
    int at;

    /// <summary>How much was read.</summary>
    public readonly int At => at;

    internal ReadOnlySpan<byte> Take(int count)
    {
        if (count < 0 || count > bytes.Length - at) throw new InvalidDataException("Out of struct bound");
        at += count;
        return bytes.Slice(at - count, count);
    }

    /// <summary>Tells whether what follows is a whole and unchanged file of this kind; a build id of none is not compared.</summary>
    public FileState ReadHeader(string? buildId)
    {
        if (ReadString() != Magic) return FileState.InvalidTag;
        if (ReadInt32() != CombineFileVersion) return FileState.InvalidVersion;
        string id = ReadString();
        if (buildId != null && id != buildId) return FileState.InvalidType;
        return ReadString() == Checksum(bytes[at..]) ? FileState.OK : FileState.InvalidData;
    }

    internal static string Checksum(ReadOnlySpan<byte> body) => Convert.ToHexStringLower(Digest.Md5(body));

    /// <summary>The next tag, -1 at the end.</summary>
    public int ReadTag() => bytes.Length - at < 4 ? -1 : ReadInt32();

    public int ReadInt32() => BinaryPrimitives.ReadInt32LittleEndian(Take(4));
    public float ReadFloat() => BinaryPrimitives.ReadSingleLittleEndian(Take(4));
    public string ReadString() => Encoding.UTF8.GetString(Take(ReadInt32()));

    /// <summary>A text that was read before is the same one: most of them repeat hundreds of times.</summary>
    public string ReadString(HashSet<string> known)
    {
        const int Short = 128;
        var text = Take(ReadInt32());
        if (text.Length > Short) return Encoding.UTF8.GetString(text);
        Span<char> letters = stackalloc char[Short];
        letters = letters[..Encoding.UTF8.GetChars(text, letters)];
        var same = known.GetAlternateLookup<ReadOnlySpan<char>>();
        if (same.TryGetValue(letters, out string? before)) return before;
        string first = letters.ToString();
        known.Add(first);
        return first;
    }

    /// <summary>A reader for the nested records that follow.</summary>
    public DataReader ReadStruct() => new(Take(ReadInt32()));

    /// <summary>Passes over the value of a tag that this version doesn't know.</summary>
    public void Skip(int tag)
    {
        switch ((FieldType)(tag >> 16))
        {
            case FieldType.Int32 or FieldType.UInt32 or FieldType.Float or FieldType.Enum: Take(4); break;
            case FieldType.Int64 or FieldType.UInt64: Take(8); break;
            case FieldType.Bool: Take(1); break;
            case FieldType.String or FieldType.Struct or FieldType.Row: Take(ReadInt32()); break;
        }
    }
}
