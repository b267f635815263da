using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Engine;

/// <summary>
/// Numbers and texts under names of any kind, kept from one start to the next. Every change is added to the end of a file at once,
/// which costs microseconds; the next start tidies up.
/// </summary>
public static class Settings
{
    const int Waste = 1000;         // outdated lines that a start puts up with

    static readonly Dictionary<string, object> values = [];
    static SafeFile? file;

    /// <summary>There were some, but neither they nor their spare could be read.</summary>
    public static bool IsLost => file is { IsLost: true };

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

    // A line is ["key",5], ["key","text"] or, for a deleted one, ["key"], and begins with its line end.
    static string Line(string key, object? value)
    {
        static string Quote(string text) => $"\"{JavaScriptEncoder.UnsafeRelaxedJsonEscaping.Encode(text)}\"";
        return $"\n[{Quote(key)}{(value == null ? "" : ",")}{(value is string text ? Quote(text) : value)}]";
    }

    static void Append(string line) => file?.Append(Encoding.UTF8.GetBytes(line));

    internal static void Open(string path)
    {
        file = new(path, grows: true);
        int lines = 0;
        var read = file.Read(bytes => Read(bytes, isStrict: true, out lines), bytes => Read(bytes, isStrict: false, out lines));
        foreach (var (key, value) in read ?? []) values[key] = value;
        if (lines > values.Count + Waste) file.Write(Encoding.UTF8.GetBytes(string.Concat(values.Select(static v => Line(v.Key, v.Value)))));
    }

    /// <summary>What the settings in a file are, wherever it lies. Throws when a line is spoilt.</summary>
    public static IReadOnlyDictionary<string, object> Read(byte[] bytes) => Read(bytes, isStrict: true, out _);

    /// <summary>Unless it is strict, a line that is spoilt is left out.</summary>
    static Dictionary<string, object> Read(byte[] bytes, bool isStrict, out int count)
    {
        var read = new Dictionary<string, object>();
        string[] lines = Encoding.UTF8.GetString(bytes).Split('\n', StringSplitOptions.RemoveEmptyEntries);
        count = lines.Length;
        foreach (string line in lines)
            try
            {
                using var json = JsonDocument.Parse(line);
                var parts = json.RootElement;
                string key = parts[0].GetString()!;
                if (parts.GetArrayLength() == 1) read.Remove(key);
                else read[key] = parts[1].ValueKind == JsonValueKind.Number ? parts[1].GetInt32() : parts[1].GetString() ?? throw new FormatException();
            }
            catch (Exception e) when (!isStrict && e is JsonException or InvalidOperationException or FormatException or IndexOutOfRangeException or ArgumentNullException)
            {
                Log.Warning($"A line of the settings is spoilt and left out: {line}");
            }
        return read.Count > 0 ? read : throw new InvalidDataException("it holds no settings");
    }

    internal static void Close()
    {
        file = null;
        values.Clear();
    }
}
