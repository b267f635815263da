using QV.Sound;

namespace QV.Data;

/// <summary>What names in tables and scenes mean.</summary>
public static class CommonDefines
{
    static readonly Dictionary<string, EnvMaterials> materials = Enum.GetValues<EnvMaterials>().Where(m => m < EnvMaterials.Max).ToDictionary(m => m.ToString());
    static readonly Dictionary<string, HitObjectType> types = Enum.GetValues<HitObjectType>().Where(t => t < HitObjectType.Max).ToDictionary(t => t.ToString());

    /// <summary>What is called for so many points, in two ways; the last for who plays in Chinese.</summary>
    public static readonly SoundEnum[] SOUND_SCORE_SE = Calls("VO_{0}", 16), SOUND_POINTSCORE_SE = Calls("VO_{0}POINT", 16), SOUND_POINTSCORE_SE_CN = Calls("SE_{0}_CN", 15);

    static SoundEnum[] Calls(string name, int most) =>
        [SoundEnum.None, .. Enumerable.Range(1, most).Select(points => Enum.Parse<SoundEnum>(string.Format(name, points)))];

    /// <summary>Tables write "none" for nothing, too.</summary>
    public static bool IsEmptyString(string? data) => data is null or "" or "none";

    /// <summary>The material that a tag names, if it names one.</summary>
    public static EnvMaterials getMaterial(string tag) => materials.GetValueOrDefault(tag);

    /// <summary>The kind of thing that a layer names, if it names one.</summary>
    public static HitObjectType getHitType(string layer) => types.GetValueOrDefault(layer);
}
