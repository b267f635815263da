using System.Text.Json;

namespace Drive;

/// <summary>What one script of a row leaves for the next ones, in a file, since each runs in a process of its own.</summary>
sealed class Notes(string file)
{
    const string Killed = " killed", One = " one";

    readonly Dictionary<string, JsonElement> values =
        File.Exists(file) ? JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(File.ReadAllBytes(file))! : [];

    public void Set(string name, object? value)
    {
        values[name] = JsonSerializer.SerializeToElement(value);
        File.WriteAllBytes(file, JsonSerializer.SerializeToUtf8Bytes(values));
    }

    public T? Get<T>(string name) => values.TryGetValue(name, out var value) ? value.Deserialize<T>() : default;

    /// <summary>Set by a script that ends its process on purpose, before it does.</summary>
    public bool IsKilled
    {
        get => Get<bool>(Killed);
        set => Set(Killed, value);
    }

    /// <summary>Set by a script that takes one number at a time.</summary>
    public bool TakesOne
    {
        get => Get<bool>(One);
        set => Set(One, value);
    }
}
