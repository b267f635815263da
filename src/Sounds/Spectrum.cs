namespace Sounds;

/// <summary>A sound as the ear sorts it: how loud it is in each of 40 bands, from 100 Hz to 16 kHz.</summary>
public static class Spectrum
{
    public const int Bands = 40;

    const int Size = 2048, Hop = 512;               // samples that are looked at together, and from one look to the next
    const double Lowest = 100, Highest = 16000;
    const double Floor = -60;                       // decibels below the loudest band, where nobody hears a difference any more

    static readonly double[] window = [.. Enumerable.Range(0, Size).Select(i => .5 - .5 * Math.Cos(2 * Math.PI * i / Size))];
    static readonly int[] bandOf = [.. Enumerable.Range(0, Size / 2).Select(i => BandOf(i * (double)Wave.Rate / Size))];

    static double Mel(double hz) => Math.Log(1 + hz / 700);

    static int BandOf(double hz) =>
        hz < Lowest || hz >= Highest ? -1 : (int)(Bands * (Mel(hz) - Mel(Lowest)) / (Mel(Highest) - Mel(Lowest)));

    /// <summary>The power of each band, moment by moment.</summary>
    public static List<double[]> Moments(Wave wave)
    {
        var moments = new List<double[]>();
        var samples = wave.Samples;
        var (re, im) = (new double[Size], new double[Size]);
        for (int at = -Size / 2; at < samples.Length; at += Hop)
        {
            for (int i = 0; i < Size; i++)
                (re[i], im[i]) = (at + i >= 0 && at + i < samples.Length ? samples[at + i] * window[i] : 0, 0);
            Transform(re, im);
            var bands = new double[Bands];
            for (int i = 0; i < bandOf.Length; i++) if (bandOf[i] >= 0) bands[bandOf[i]] += re[i] * re[i] + im[i] * im[i];
            moments.Add(bands);
        }
        return moments;
    }

    /// <summary>The whole sound in decibels, band by band; 0 is its loudest.</summary>
    public static double[] Of(Wave wave)
    {
        var moments = Moments(wave);
        double[] sum = [.. Enumerable.Range(0, Bands).Select(b => moments.Sum(m => m[b]))];
        double most = sum.Max();
        return [.. sum.Select(s => Math.Max(Floor, 10 * Math.Log10(s / most + 1e-12)))];
    }

    /// <summary>The pitch, in hertz, on whose two sides a sound weighs the same.</summary>
    public static double Centre(double[] spectrum)
    {
        double sum = 0, all = 0;
        for (int b = 0; b < Bands; b++)
        {
            double power = Math.Pow(10, spectrum[b] / 10);
            (sum, all) = (sum + power * (Mel(Lowest) + (b + .5) / Bands * (Mel(Highest) - Mel(Lowest))), all + power);
        }
        return 700 * (Math.Exp(sum / all) - 1);
    }

    /// <summary>Decibels by which two sounds differ in the mean of all bands, however loud they are.</summary>
    public static double Apart(double[] a, double[] b)
    {
        double shift = a.Zip(b, (x, y) => x - y).Average();
        return a.Zip(b, (x, y) => Math.Abs(x - y - shift)).Average();
    }

    /// <summary>The mean of all pairs.</summary>
    public static double Apart(IReadOnlyList<double[]> spectra) =>
        spectra.SelectMany((a, i) => spectra.Skip(i + 1).Select(b => Apart(a, b))).Average();

    static void Transform(double[] re, double[] im)
    {
        for (int i = 1, j = 0; i < Size; i++)
        {
            int bit = Size / 2;
            for (; (j & bit) != 0; bit /= 2) j ^= bit;
            j ^= bit;
            if (i < j) (re[i], re[j], im[i], im[j]) = (re[j], re[i], im[j], im[i]);
        }
        for (int length = 2; length <= Size; length *= 2)
        {
            var (turnIm, turnRe) = Math.SinCos(-2 * Math.PI / length);
            for (int start = 0; start < Size; start += length)
            {
                double wr = 1, wi = 0;
                for (int i = start; i < start + length / 2; i++)
                {
                    int k = i + length / 2;
                    double r = re[k] * wr - im[k] * wi, m = re[k] * wi + im[k] * wr;
                    (re[k], im[k], re[i], im[i]) = (re[i] - r, im[i] - m, re[i] + r, im[i] + m);
                    (wr, wi) = (wr * turnRe - wi * turnIm, wr * turnIm + wi * turnRe);
                }
            }
        }
    }
}
