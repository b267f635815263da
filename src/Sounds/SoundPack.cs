using System.Text;
using Engine;

namespace Sounds;

/// <summary>The sounds as the game reads them: a piece for each version ("click/2") and for each other name of a sound.</summary>
public static class SoundPack
{
    /// <summary>Changes with any recipe, score or name.</summary>
    static readonly string program = typeof(SoundPack).Assembly.ManifestModule.ModuleVersionId.ToString("N");

    /// <summary>All pieces, those that take longest first. What a key names never changes; without one a piece is made in no time.</summary>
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
        var channels = recipe.Make(version);
        short[][] samples = [.. channels.Select(c => c.Samples.ToArray().Select(s => (short)Math.Round(s * short.MaxValue)).ToArray())];
        return SoundData.ToBytes(recipe.Kind, channels[0].IsRing, samples, Bits(recipe.Kind));
    }

    // Places are soft and music is smooth: both stay clean with fewer bits, and they fill most of the pack.
    static int Bits(SoundKind kind) => kind switch
    {
        SoundKind.Place => 5,
        SoundKind.Lobby or SoundKind.Battle => 6,
        _ => 8,
    };
}
