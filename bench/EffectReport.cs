/*
 * Carries the figures of one effect from EffectBench, which fills them in step by step, to the
 * console and the CSV file. The starting values matter, because some figures are only ever lowered
 * or raised from them.
 */
using System.Globalization;
using brosk;

/// <summary>What ten copies of an effect cost while they play. Times of pictures are in hundredths of a second.</summary>
public sealed class EffectReport
{
    [CSVInfo(Description = "template")] public string effectName { get; init; } = "";
    /// <summary>
    /// Play lowers this with Math.Min, so the starting value is also the ceiling.
    /// </summary>
    [CSVInfo(Description = "lowest rate; at most 60 pictures a second")] public int fpsNum { get; set; } = 60;
    [CSVInfo(Description = "ms to load it")] public float loadTime { get; set; }
    [CSVInfo(Description = "ms to make a copy")] public float createTime { get; set; }
    [CSVInfo(Description = "quickest picture in 10 ms")] public float minRenderTime { get; set; }
    /// <summary>
    /// Starts at 0 because Play replaces it only by something greater; the first picture that takes
    /// any time sets it.
    /// </summary>
    [CSVInfo(Description = "slowest picture in 10 ms")] public float maxRenderTime { get; set; }
    [CSVInfo(Description = "mean of the 60 slowest in 10 ms")] public float topFramesAvgRenderTime { get; set; }
    [CSVInfo(Description = "seconds until the slowest one")] public float maxRenderOccurTime { get; set; }
    [CSVInfo(Description = "parts that brought a material")] public int activeRenderCount { get; set; }
    [CSVInfo(Description = "particle systems")] public int totalPsCount { get; set; }
    [CSVInfo(Description = "materials")] public int materialCount { get; set; }
    [CSVInfo(Description = "most particles of a copy")] public int maxParticleCount { get; set; }
    [CSVInfo(Description = "memory of its textures")] public string texMemBytes { get; set; } = "0kb";
    [CSVInfo(Description = "textures")] public int texMemCount { get; set; }

    /// <summary>
    /// Goes through the public properties by reflection, so a new one appears by itself. The
    /// invariant culture keeps the decimal point on any machine, as in loadTime:12.5.
    /// </summary>
    public override string ToString() =>
        string.Join(' ', GetType().GetProperties().Select(p => $"{p.Name}:{Convert.ToString(p.GetValue(this), CultureInfo.InvariantCulture)}"));
}
