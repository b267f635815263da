using System.Runtime.CompilerServices;
using Engine;
using tablefile;
using vettle;

/// <summary>Table files that others have made, and kinds of values that the game's own don't hold.</summary>
public static class TableTools
{
    extension(ref DataReader reader)
    {
        public uint ReadUInt32() => (uint)reader.ReadInt32();
        public long ReadInt64() => reader.ReadUInt32() | (long)reader.ReadInt32() << 32;
        public ulong ReadUInt64() => (ulong)reader.ReadInt64();
        public bool ReadBool() => reader.Take(1)[0] != 0;
        public byte[] ReadBytes() => [.. reader.Take(reader.ReadInt32())];

        public T ReadEnum<T>() where T : struct, Enum
        {
            int value = reader.ReadInt32();
            return Unsafe.As<int, T>(ref value);
        }
    }

    extension(TableData tables)
    {
        public void Clear()
        {
            foreach (var (_, rows) in tables.All) rows.Clear();
            tables.Index();
        }
    }

    extension(DataManager data)
    {
        /// <summary>The tables of a file, or none when it is no whole one.</summary>
        public TableData? Stream2Config(Stream stream)
        {
            var bytes = new MemoryStream();
            stream.Position = 0;
            stream.CopyTo(bytes);
            try { return TableData.Read(bytes.ToArray()); }
            catch (InvalidDataException e)
            {
                Log.Error(e.Message);
                return null;
            }
        }

        /// <summary>Of a file beside the installed one, which must be there.</summary>
        public TableData? LoadDataByFile(string fileName)
        {
            using var file = File.OpenRead(Path.Combine(DataManager.DefaultPath, fileName));
            return data.Stream2Config(file);
        }

        /// <summary>Reads the installed tables at once, for who doesn't begin with the title.</summary>
        public void InitData() => data.csvData = data.LoadDataByFile("TableData.bin");
    }
}
