namespace Desktop;

/// <summary>A way of shading surfaces: one fragment shader with its switches, and how it meets what is behind it.</summary>
sealed class Way(string fragment, params string[] switches)
{
    public static readonly Way Toy = new("toy.frag");

    /// <summary>What shows the picture of a camera: an eyepiece with its dark tube around it.</summary>
    public static readonly Way Eyepiece = new("eyepiece.frag", "SPOT") { Casts = false };

    /// <summary>All ways by the names that materials carry. What is not listed is shaded like any other toy.</summary>
    static readonly Dictionary<string, Way> table = new(StringComparer.OrdinalIgnoreCase)
    {
        // Shadows fall on whatever is there, so one way serves for hard and soft ones.
        ["Unlit/HardShadowPlanar"] = Toy,
        ["Unlit/SoftShadowPlanar"] = Toy,
        ["Unlit/NoShadowPlanar"] = new("toy.frag") { Casts = false },
        ["Outline"] = new("glow.frag", "SWELL") { Casts = false, IsInsideOut = true },      // of _Color, _Amount units wide
        ["ForceField"] = new("field.frag", "SWELL") { Casts = false, Blends = true },       // of _Color
        ["Hologram"] = new("field.frag", "LINES") { Casts = false, Blends = true },
        ["Cartoon"] = new("cartoon.frag"),                                                  // flat, for what is not finished yet
    };

    readonly Dictionary<int, Shader> shaders = [];

    public bool Casts { get; init; } = true;
    /// <summary>Mixes with what is behind it, after everything solid.</summary>
    public bool Blends { get; init; }
    /// <summary>Shows the far sides: a larger copy of this kind is an outline.</summary>
    public bool IsInsideOut { get; init; }

    public static Way Of(string name) => name == "" ? Toy : table.GetValueOrDefault(name, Toy);

    /// <summary>The program for a grade of quality. A direct one gives finished colours, the others light for the lens.</summary>
    public Shader Shader(int grade, bool direct)
    {
        int key = grade * 2 + (direct ? 1 : 0);
        if (shaders.TryGetValue(key, out var shader)) return shader;
        bool quick = grade == 0 && direct && fragment == "toy.frag";
        string[] all = [$"GRADE {grade}", .. direct ? ["DIRECT"] : Array.Empty<string>(), .. quick ? ["QUICK"] : Array.Empty<string>(), .. switches];
        return shaders[key] = new("toy.vert", quick ? "quick.frag" : fragment, all);
    }
}
