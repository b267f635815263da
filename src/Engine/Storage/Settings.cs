using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Engine;

/// <summary>Numbers and texts under names of any kind, kept from one start to the next. Every change is saved at once.</summary>
public static class Settings
{
    static readonly Dictionary<string, object> values = [];
    static SafeFile? file;

    public static int GetInt(string key, int otherwise = 0) => values.GetValueOrDefault(key) is int number ? number : otherwise;
    public static string GetText(string key, string otherwise = "") => values.GetValueOrDefault(key) as string ?? otherwise;
    public static bool Has(string key) => values.ContainsKey(key);

    public static void Set(string key, int value) => Put(key, value);
    public static void Set(string key, string value) => Put(key, value);

    public static void Delete(string key)
    {
        if (values.Remove(key)) Save();
    }

    static void Put(string key, object value)
    {
        if (values.TryGetValue(key, out var old) && old.Equals(value)) return;
        values[key] = value;
        Save();
    }

    // ---------------------------------------------------------------- the file

    static void Save() => file?.Write(Encoding.UTF8.GetBytes(string.Concat(values.Select(static v => Line(v.Key, v.Value)))));

    // A line is ["key",5] or ["key","text"], and begins with its line end. Older versions added a line for each change, and ["key"]
    // for one that was deleted.
    static string Line(string key, object value)
    {
        static string Quote(string text) => $"\"{JavaScriptEncoder.UnsafeRelaxedJsonEscaping.Encode(text)}\"";
        return $"\n[{Quote(key)},{(value is string text ? Quote(text) : value)}]";
    }

    internal static void Open(string path)
    {
        file = new(path);
        foreach (var (key, value) in file.Read(static bytes => Read(bytes, isStrict: true), static bytes => Read(bytes, isStrict: false)) ?? [])
            values[key] = value;
    }

    /// <summary>Unless it is strict, a line that is spoilt is left out.</summary>
    static Dictionary<string, object> Read(byte[] bytes, bool isStrict)
    {
        var read = new Dictionary<string, object>();
        foreach (string line in Encoding.UTF8.GetString(bytes).Split('\n', StringSplitOptions.RemoveEmptyEntries))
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
