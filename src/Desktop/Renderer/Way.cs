namespace Desktop;

/// <summary>A way of shading surfaces: one fragment shader with its switches, and how it meets what is behind it.</summary>
sealed class Way(string fragment, params string[] switches)
{
    static readonly Way toy = new("toy.frag");

    /// <summary>All ways by the names that materials carry. What is not listed is shaded like any other toy.</summary>
    static readonly Dictionary<string, Way> table = new(StringComparer.OrdinalIgnoreCase)
    {
        ["Unlit/NoShadowPlanar"] = new("toy.frag") { Casts = false },
        ["Unlit/HardShadowPlanar"] = toy,
        ["Unlit/SoftShadowPlanar"] = toy,
    };

    readonly Dictionary<int, Shader> shaders = [];

    public bool Casts { get; init; } = true;
    /// <summary>Mixes with what is behind it, after everything solid.</summary>
    public bool Blends { get; init; }

    public static Way Of(string name) => table.GetValueOrDefault(name, toy);

    /// <summary>The program for a grade of quality; a direct one gives finished colours, the others light for the lens.</summary>
    public Shader Shader(int grade, bool direct)
    {
        int key = grade * 2 + (direct ? 1 : 0);
        if (!shaders.TryGetValue(key, out var shader))
            shaders[key] = shader = new("toy.vert", fragment, [$"GRADE {grade}", .. direct ? ["DIRECT"] : Array.Empty<string>(), .. switches]);
        return shader;
    }
}
