using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Engine;

/// <summary>
/// Numbers and texts under names of any kind, kept from one start to the next. Every change is added to the end of a file
/// at once, which costs microseconds and can't spoil what was written before; the next start tidies up.
/// </summary>
public static class Settings
{
    const int Waste = 1000;         // outdated lines that a start puts up with

    static readonly Dictionary<string, object> values = [];
    static FileStream? file;

    public static int GetInt(string key, int otherwise = 0) => values.GetValueOrDefault(key) is int number ? number : otherwise;
    public static string GetText(string key, string otherwise = "") => values.GetValueOrDefault(key) as string ?? otherwise;
    public static bool Has(string key) => values.ContainsKey(key);

    public static void Set(string key, int value) => Put(key, value);
    public static void Set(string key, string value) => Put(key, value);

    public static void Delete(string key)
    {
        if (values.Remove(key)) Append(Line(key, null));
    }

    static void Put(string key, object value)
    {
        if (values.TryGetValue(key, out var old) && old.Equals(value)) return;
        values[key] = value;
        Append(Line(key, value));
    }

    // ---------------------------------------------------------------- the file

    // A line is ["key",5], ["key","text"] or, for a deleted one, ["key"]. It begins with its line end: so a line that
    // was cut off by a full disk spoils itself and not the next one.
    static string Line(string key, object? value)
    {
        static string Quote(string text) => $"\"{JavaScriptEncoder.UnsafeRelaxedJsonEscaping.Encode(text)}\"";
        return $"\n[{Quote(key)}{(value == null ? "" : ",")}{(value is string text ? Quote(text) : value)}]";
    }

    static void Append(string line)
    {
        try { file?.Write(Encoding.UTF8.GetBytes(line)); }
        catch (IOException e) { Log.Once($"Settings are not saved: {e.Message}"); }
    }

    internal static void Open(string path)
    {
        int lines = 0;
        if (File.Exists(path))
            foreach (string line in File.ReadLines(path))
            {
                Read(line);
                lines++;
            }
        if (lines > values.Count + Waste)
            Storage.Write(path, Encoding.UTF8.GetBytes(string.Concat(values.Select(v => Line(v.Key, v.Value)))));
        file = new FileStream(path, FileMode.Append, FileAccess.Write, FileShare.Read, bufferSize: 0);
    }

    static void Read(string line)
    {
        if (line == "") return;
        try
        {
            var parts = JsonDocument.Parse(line).RootElement;
            string key = parts[0].GetString()!;
            if (parts.GetArrayLength() == 1) values.Remove(key);
            else values[key] = parts[1].ValueKind == JsonValueKind.Number ? parts[1].GetInt32() : parts[1].GetString()!;
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException or FormatException or IndexOutOfRangeException)
        {
            Log.Warning($"A line of the settings is spoilt and left out: {line}");
        }
    }

    internal static void Close()
    {
        file?.Dispose();
        file = null;
        values.Clear();
    }
}
