/*
 * Unpacks the built sounds and checks loudness, clicks, lateness, the difference between versions,
 * names and repeatability. Unpack decodes a SoundData block by block into waves, and Fault puts
 * one sound's measurements into a text that is empty if all is well. The two big tests work in
 * parallel and gather their complaints in a list under a lock, so that one run names every bad
 * sound.
 */
using System.Text;
using Engine;
using Sounds;
using Xunit;

namespace Unit;

/// <summary>Listens to every sound that the build has packed, as the game will.</summary>
public sealed class SoundPackTests : IDisposable
{
    readonly Pack pack = new(Path.Combine(AppContext.BaseDirectory, "../../../packs/sounds.pack"));

    public void Dispose() => pack.Dispose();

    static Wave[] Unpack(SoundData data)
    {
        var channels = new Wave[data.Channels];
        var block = new float[SoundData.Block];
        for (int c = 0; c < channels.Length; c++)
        {
            var samples = new double[data.Frames];
            // The decoder carries its state from block to block, so blocks are read in order and
            // each channel starts with a fresh one.
            var past = default(SoundData.Past);
            for (int i = 0; i < samples.Length; i++)
            {
                // A new block is read when its first sample is due; the last one may be used only
                // in part.
                if (i % SoundData.Block == 0) data.Read(i / SoundData.Block, c, ref past, block);
                samples[i] = block[i % SoundData.Block];
            }
            // Any rate other than the full one is taken for half of it.
            channels[c] = new(data.Rate == Wave.Rate ? samples : Double(samples), data.IsRing);
        }
        return channels;
    }

    // A ring at half the rate, with the middle between two samples put there.
    static double[] Double(double[] ring)
    {
        var twice = new double[2 * ring.Length];
        // The last sample is followed by the first, as in a loop: 0, 1 becomes 0, .5, 1, .5.
        for (int i = 0; i < ring.Length; i++) (twice[2 * i], twice[2 * i + 1]) = (ring[i], (ring[i] + ring[(i + 1) % ring.Length]) / 2);
        return twice;
    }

    [Fact]
    public void EverySoundIsCleanAndAsLoudAsItsKind()
    {
        var faults = new List<string>();
        // Sounds are stored as name/version. Entries without a slash, such as UI_BUTTON, hold the
        // name of a recipe instead.
        string[] sounds = [.. pack.Names.Where(n => n.Contains('/'))];
        Parallel.ForEach(sounds, new ParallelOptions { MaxDegreeOfParallelism = 4 }, name =>
        {
            var data = SoundData.FromBytes(pack[name]);
            string fault = Fault(data, Unpack(data));
            lock (faults) if (fault != "") faults.Add($"{name}: {fault}");
        });
        // Without this count, a sound missing from the pack would go unnoticed.
        Assert.Equal(Catalogue.All.Sum(r => r.Versions), sounds.Length);
        // Sorted, because the threads finish in any order.
        Assert.True(faults.Count == 0, string.Join('\n', faults.Order()));
    }

    [Fact]
    public void VersionsAreToldApart()
    {
        var alike = new List<string>();
        var sounds = Catalogue.All.Where(static r => r.Versions > 1 && r.Kind != SoundKind.Battle);       // a theme's second one joins the first
        Parallel.ForEach(sounds, new ParallelOptions { MaxDegreeOfParallelism = 4 }, recipe =>
        {
            var spectra = Enumerable.Range(1, recipe.Versions)
                .Select(v => Spectrum.Of(Unpack(SoundData.FromBytes(pack[$"{recipe.Name}/{v}"]))[0])).ToList();
            // Compares the first channels only; versions less than 3 dB apart count as the same.
            double apart = Spectrum.Apart(spectra);
            lock (alike) if (apart < 3) alike.Add($"{recipe.Name}: {apart:0.0} dB");
        });
        Assert.True(alike.Count == 0, string.Join('\n', alike.Order()));
    }

    static string Fault(SoundData data, Wave[] channels)
    {
        double loud = Level.Measure(channels, Catalogue.Lowest(data.Kind)) - Catalogue.Loudness(data.Kind), peak = channels.Max(c => c.Peak);
        // A sound may be up to 6 dB softer than its kind, but hardly louder.
        if (loud is < -6 or > .5) return $"{loud:0.0} dB beside its kind";
        if (peak > Level.Ceiling + .005) return $"peaks at {peak:0.00}";
        foreach (var channel in channels)
        {
            var s = channel.Samples;
            if (data.IsRing)
            {
                // A loop clicks if the curve bends more sharply where its end meets its beginning
                // than anywhere inside. Two bends touch that seam, and the sharper one counts.
                double usual = 0, seam = Math.Max(Bend(s[^2], s[^1], s[0]), Bend(s[^1], s[0], s[1]));
                for (int i = 2; i < s.Length; i++) usual = Math.Max(usual, Bend(s[i - 2], s[i - 1], s[i]));
                if (seam > usual) return $"clicks at its seam by {seam:0.000}";
                // A loop has no beginning or end of its own, so the checks below do not concern
                // it.
                continue;
            }
            // The start is measured against the peak, but the end against a fixed value, close to
            // silence.
            if (Math.Abs(s[0]) > .12 * peak) return $"begins with a click of {s[0]:0.00}";
            if (Math.Abs(s[^1]) > .002) return $"ends with a click of {s[^1]:0.000}";
            int onset = Onset(channel, peak);
            // The kinds are one pattern, so the limit of 12 ms holds for all three.
            if (data.Kind is SoundKind.Shot or SoundKind.Hit or SoundKind.Blast && onset > .012 * Wave.Rate)
                return $"is {1000 * onset / Wave.Rate} ms late";
        }
        return "";
    }

    /// <summary>
    /// Finds the first sample that reaches a quarter of the peak: with a peak of .8, the first of
    /// at least .2. The channel must have such a sample, for nothing else ends the loop.
    /// </summary>
    static int Onset(Wave channel, double peak)
    {
        int onset = 0;
        while (Math.Abs(channel.Samples[onset]) < .25 * peak) onset++;
        return onset;
    }

    [Fact]
    public void StarsAndCoinsOfAWinBeginOnTheBeat() =>
        Assert.All(pack.Names.Where(n => n.StartsWith("star_") || n.StartsWith("coins/")), name =>
        {
            var wave = Unpack(SoundData.FromBytes(pack[name]))[0];
            Assert.InRange(Onset(wave, wave.Peak) / (double)Wave.Rate, 0, .03);
        });

    /// <summary>
    /// How far the middle lies from a straight line, doubled: 0, 1, 2 gives 0, and 0, 1, 0 gives 2.
    /// </summary>
    static double Bend(double a, double b, double c) => Math.Abs(a - 2 * b + c);

    [Fact]
    public void EveryNameOfASoundLeadsToARecipe()
    {
        var names = Catalogue.Names.Select(n => n.Name).Concat(Catalogue.All.Select(r => r.Name)).ToList();
        // Names and recipes share one space, in which upper and lower case are the same.
        Assert.Equal(names.Count, names.Distinct(StringComparer.OrdinalIgnoreCase).Count());
        SoundClip.Open(pack);
        // A sound that cannot be loaded gives null, which differs from its name and so fails as
        // well.
        Assert.DoesNotContain(names, n => Resources.Load<SoundClip>("Sound/" + n)?.Name != n);
        Assert.Equal("click", Encoding.UTF8.GetString(pack["UI_BUTTON"]));
    }

    [Fact]
    public void ASeedGivesTheSameSoundBitForBit()
    {
        var recipe = Catalogue.All.First(r => r.Name == "hit_plate");
        double[] Make(int version, int seed) => recipe.Make(version, seed)[0].Samples.ToArray();
        // Compared sample by sample without a tolerance, so any source of chance beside version
        // and seed would show.
        Assert.Equal(Make(1, 1), Make(1, 1));
        Assert.NotEqual(Make(1, 1), Make(2, 1));
        Assert.NotEqual(Make(1, 1), Make(1, 2));
    }
}
