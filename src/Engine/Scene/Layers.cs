namespace Engine;

/// <summary>The names of the 32 layers. Cameras and queries choose among them by bits.</summary>
public static class Layers
{
    public const int All = -1;

    static readonly List<string> names = ["Default"];

    /// <summary>The number of a layer; a new name gets the next free one.</summary>
    public static int Number(string name)
    {
        lock (names)
        {
            int at = names.IndexOf(name);
            if (at >= 0) return at;
            if (names.Count == 32) throw new InvalidOperationException($"There are 32 layers already; {name} has no place.");
            names.Add(name);
            return names.Count - 1;
        }
    }

    public static string Name(int number) => number >= 0 && number < names.Count ? names[number] : "";

    /// <summary>The bits of some layers.</summary>
    public static int Mask(params ReadOnlySpan<string> layers)
    {
        int mask = 0;
        foreach (var name in layers) mask |= 1 << Number(name);
        return mask;
    }
}
