using System.Text;
using Engine;

namespace Sounds;

/// <summary>The sounds as the game reads them: a piece for each version ("click/2") and for each other name of a sound.</summary>
public static class SoundPack
{
    /// <summary>Changes with any recipe or score.</summary>
    static readonly string program = typeof(SoundPack).Assembly.ManifestModule.ModuleVersionId.ToString("N");

    /// <summary>All pieces, the slowest first. What a key names never changes; without a key a piece is made in no time.</summary>
    public static IEnumerable<(string Name, string Key, Func<byte[]> Make)> Pieces =>
    [
        .. from recipe in Catalogue.All.Reverse()
           from version in Enumerable.Range(1, recipe.Versions)
           let name = $"{recipe.Name}/{version}"
           select (name, $"{program}-{recipe.Name}-{version}", (Func<byte[]>)(() => Render(recipe, version))),
        .. from other in Catalogue.Names
           select (other.Name, "", (Func<byte[]>)(() => Encoding.UTF8.GetBytes(other.Recipe))),
    ];

    static byte[] Render(Recipe recipe, int version)
    {
        // Places and music fill most of the pack, and have next to nothing above 10 kHz. Nor have most things of wood.
        var channels = recipe.Make(version);
        bool isHalf = recipe.Kind is SoundKind.Place or SoundKind.Lobby or SoundKind.Battle || channels.All(c => c.IsDull);
        short[][] samples = [.. channels.Select(c => Round(isHalf ? c.Half() : c.Samples))];
        return SoundData.ToBytes(recipe.Kind, channels[0].IsRing, samples, isHalf);
    }

    static short[] Round(ReadOnlySpan<double> samples)
    {
        var rounded = new short[samples.Length];
        for (int i = 0; i < rounded.Length; i++)
            rounded[i] = (short)Math.Clamp(Math.Round(samples[i] * short.MaxValue), short.MinValue, short.MaxValue);
        return rounded;
    }
}
