namespace QV.Data;

/// <summary>What names in tables and scenes mean.</summary>
public static class CommonDefines
{
    static readonly Dictionary<string, EnvMaterials> materials = Enum.GetValues<EnvMaterials>().Where(m => m < EnvMaterials.Max).ToDictionary(m => m.ToString());
    static readonly Dictionary<string, HitObjectType> types = Enum.GetValues<HitObjectType>().Where(t => t < HitObjectType.Max).ToDictionary(t => t.ToString());

    /// <summary>Tables write "none" for nothing, too.</summary>
    public static bool IsEmptyString(string? data) => data is null or "" or "none";

    /// <summary>The material that a tag names, if it names one.</summary>
    public static EnvMaterials getMaterial(string tag) => materials.GetValueOrDefault(tag);

    /// <summary>The kind of thing that a layer names, if it names one.</summary>
    public static HitObjectType getHitType(string layer) => types.GetValueOrDefault(layer);
}
