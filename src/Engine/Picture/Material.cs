using System.Numerics;

namespace Engine;

/// <summary>How a surface is drawn beyond what its model says: a way of shading, switches and values, all by name.</summary>
public sealed class Material
{
    static readonly Dictionary<string, Material> ofModels = new(StringComparer.OrdinalIgnoreCase);

    public string Name { get; init; } = "";
    /// <summary>The way of shading; can be exchanged while it is in use.</summary>
    public string Shader { get; set; } = "";
    public HashSet<string> Keywords { get; init; } = [];
    public Dictionary<string, Vector4> Values { get; init; } = [];

    /// <summary>A value, or what counts where it was never set.</summary>
    public Vector4 Value(string name, Vector4 otherwise = default) => Values.Count == 0 ? otherwise : Values.GetValueOrDefault(name, otherwise);

    /// <summary>A copy for one thing alone.</summary>
    public Material Copy() => new() { Name = Name, Shader = Shader, Keywords = [.. Keywords], Values = new(Values) };

    /// <summary>The one that all things of a model share unless they were given another.</summary>
    internal static Material Of(string model)
    {
        if (!ofModels.TryGetValue(model, out var material)) ofModels[model] = material = new() { Name = model };
        return material;
    }

    /// <summary>Reads lines such as "shader Hologram", "keywords GRAY_ON" and "_Color 1 0 0 1".</summary>
    internal static Material Read(string path, string file)
    {
        var material = new Material { Name = path[(path.LastIndexOf('/') + 1)..] };
        foreach (var line in SectionLine.Read(file))
            if (line.Word == "shader") material.Shader = line.Rest;
            else if (line.Word == "keywords") material.Keywords.UnionWith(line.Rest.Split(' '));
            else material.Values[line.Word] = line.Value<Vector4>();
        return material;
    }
}
