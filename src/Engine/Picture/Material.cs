using System.Numerics;

namespace Engine;

/// <summary>How a surface is drawn beyond what its model says: a way of shading, switches and values, all by name.</summary>
public sealed class Material
{
    public string Name { get; init; } = "";
    /// <summary>The way of shading; can be exchanged while it is in use.</summary>
    public string Shader { get; set; } = "";
    public HashSet<string> Keywords { get; init; } = [];
    public Dictionary<string, Vector4> Values { get; init; } = [];

    /// <summary>A copy for one thing alone.</summary>
    public Material Own() => new() { Name = Name, Shader = Shader, Keywords = [.. Keywords], Values = new(Values) };
}
