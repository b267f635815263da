using Engine;

namespace Desktop;

/// <summary>A way of shading surfaces: one fragment shader with its switches, and how it meets what is behind it.</summary>
sealed record Way(string Fragment, params string[] Switches)
{
    public static readonly Way Toy = new("toy.frag");

    /// <summary>Chips that fly about: their shadows would be smudges on whatever is near.</summary>
    public static readonly Way Scrap = Toy with { Casts = false };

    /// <summary>What shows the picture of a camera: an eyepiece with its dark tube around it.</summary>
    public static readonly Way Eyepiece = new("eyepiece.frag", "SPOT") { Casts = false };

    /// <summary>All ways by the names that materials carry. What is not listed is shaded like any other toy.</summary>
    static readonly Dictionary<string, Way> table = new(StringComparer.OrdinalIgnoreCase)
    {
        // Shadows fall on whatever is there, so one way serves for hard and soft ones.
        [""] = Toy,
        ["Eyepiece"] = Eyepiece,
        ["Unlit/HardShadowPlanar"] = Toy,
        ["Unlit/SoftShadowPlanar"] = Toy,
        ["Unlit/NoShadowPlanar"] = Scrap,
        ["Outline"] = new("glow.frag", "PLAIN", "SWELL") { Casts = false, IsInsideOut = true },      // of _Color, _Amount units wide
        ["ForceField"] = new("field.frag", "PLAIN", "SWELL") { Casts = false, Blends = true },       // of _Color
        ["Hologram"] = new("field.frag", "PLAIN", "LINES") { Casts = false, Blends = true },
        ["Scan"] = new("scan.frag", "PLAIN") { Casts = false, Blends = true },                       // of _Color, _Amount units from the eye
        ["Cartoon"] = new("toy.frag", "BARE"),                 // dotted pyjamas for what she lacks; _Amount of it has its colour
    };

    readonly Dictionary<int, Shader> shaders = [];      // shared by ways that differ in nothing but what follows

    public bool Casts { get; init; } = true;
    /// <summary>Mixes with what is behind it, after everything solid.</summary>
    public bool Blends { get; init; }
    /// <summary>It moves by itself.</summary>
    public bool Streams => Fragment == "field.frag";
    /// <summary>Nothing can be seen through it, if its colours are solid.</summary>
    public bool Covers => Fragment == "toy.frag";
    /// <summary>Shows the far sides: a larger copy of this kind is an outline.</summary>
    public bool IsInsideOut { get; init; }

    public static Way Of(string name) => table.GetValueOrDefault(name, Toy);

    /// <summary>
    /// Makes one of the programs that may be needed later, so that no battle has to wait for it: first those of this grade, then
    /// those of the lower ones, which a machine asks for when it is late already.
    /// </summary>
    public static void Prepare(int grade)
    {
        if (Prepares(grade)) return;
        for (int other = Picture.Qualities - 1; other >= 0; other--) if (Prepares(other)) return;
    }

    static bool Prepares(int grade)
    {
        foreach (var way in table.Values)
            for (int direct = 0; direct < 2; direct++)
            {
                if (way.shaders.ContainsKey(way.KeyOf(grade, direct == 1))) continue;
                way.Shader(grade, direct == 1);
                return true;
            }
        return false;
    }

    /// <summary>Only toys are shaded in another way at each grade.</summary>
    int KeyOf(int grade, bool direct) => (Covers ? grade * 2 : 0) + (direct ? 1 : 0);

    /// <summary>The program for a grade of quality. A direct one gives finished colours, the others light for the lens.</summary>
    public Shader Shader(int grade, bool direct)
    {
        int key = KeyOf(grade, direct);
        if (shaders.TryGetValue(key, out var shader)) return shader;
        bool isQuick = grade == 0 && direct && Fragment == "toy.frag";
        string[] all = [$"GRADE {grade}", direct ? "DIRECT" : "LIGHT", isQuick ? "QUICK" : "THOROUGH", .. Switches];
        return shaders[key] = new("toy.vert", isQuick ? "quick.frag" : Fragment, all);
    }
}
