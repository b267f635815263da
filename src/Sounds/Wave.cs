using System.Numerics;

namespace Sounds;

/// <summary>Mono samples and what a recipe does to them. Every operation works in place and returns the wave.</summary>
/// <remarks>
/// In a ring the end is the beginning: what runs over the end goes on at the start, and filters start swung in. So a ring
/// loops without a seam, as long as nobody fades it.
/// </remarks>
public sealed class Wave
{
    public const int Rate = 44100;

    const double Inaudible = .001;              // of the peak

    double[] buffer;                            // silent behind the end, so that a wave grows without copying each time
    int length;

    public Wave(double seconds = 0, bool ring = false) : this(new double[(int)Math.Round(seconds * Rate)], ring) { }

    public Wave(double[] samples, bool ring) => (buffer, length, IsRing) = (samples, samples.Length, ring);

    public bool IsRing { get; }
    public Span<double> Samples => buffer.AsSpan(0, length);
    public int Length => length;
    public double Seconds => length / (double)Rate;

    public double Peak
    {
        get
        {
            double peak = 0;
            foreach (double s in Samples) peak = Math.Max(peak, Math.Abs(s));
            return peak;
        }
    }

    /// <summary>Whatever lies above 10 kHz stays 45 dB below the rest.</summary>
    public bool IsDull => Copy().High(10000).High(10000).High(10000).Peak < .0056 * Peak;

    /// <summary>Decibels as a factor.</summary>
    public static double Db(double db) => Math.Pow(10, db / 20);

    public Wave Copy() => new(Samples.ToArray(), IsRing);

    // ---------------------------------------------------------------- laying over each other

    /// <summary>Lays another wave over this one, its peak brought to the level first.</summary>
    public Wave Add(Wave other, double at = 0, double db = 0) => Mix(other, at, Db(db) / Math.Max(other.Peak, 1e-9));

    /// <summary>Lays another wave over this one as it is.</summary>
    public Wave Mix(Wave other, double at = 0, double gain = 1)
    {
        int to = Reserve(at, other.length);
        var from = other.Samples;
        while (from.Length > 0)                 // in a ring, the rest goes on at the start
        {
            var part = Samples[to..];
            if (part.Length > from.Length) part = part[..from.Length];
            for (int i = 0; i < part.Length; i++) part[i] += gain * from[i];
            from = from[part.Length..];
            to = 0;
        }
        return this;
    }

    /// <summary>One mode of a struck body: a dying sine. The touch is the time of contact; it rounds the start.</summary>
    public Wave Ping(double at, double hz, double t60, double gain, double touch = 0)
    {
        if (hz is < 20 or > 19000) return this;
        int count = (int)(Math.Min(t60 * 1.2, 8) * Rate), rise = (int)(touch * Rate) + 1, to = Reserve(at, count);
        double turn = 2 * Math.PI * hz / Rate, fall = Math.Pow(10, -3 / (t60 * Rate));
        double cos = Math.Cos(turn) * fall, sin = Math.Sin(turn) * fall, re = gain, im = 0;
        var samples = Samples;
        for (int i = 0; i < count; i++, to++)
        {
            if (to == samples.Length) to = 0;
            (re, im) = (re * cos - im * sin, re * sin + im * cos);
            double soft = i < rise ? .5 - .5 * Math.Cos(Math.PI * i / rise) : Math.Min(1, (count - i) / 200.0);
            samples[to] += im * soft;
        }
        return this;
    }

    /// <summary>Repeats the wave, darker and softer each time, as a wall or a hill throws it back.</summary>
    public Wave Echo(double delay, double db, double dark, int times)
    {
        var copy = Copy();
        for (int i = 1; i <= times; i++) Mix(copy.Low(dark), delay * i * (1 + .07 * i), Db(db * i));
        return this;
    }

    // Makes room for some samples from a time on, and tells where they begin.
    int Reserve(double at, int count)
    {
        int start = (int)(at * Rate), end = start + count;
        if (IsRing) return start % length;
        if (end > buffer.Length) Array.Resize(ref buffer, Math.Max(end, 2 * buffer.Length));
        length = Math.Max(length, end);
        return start;
    }

    // ---------------------------------------------------------------- shaping

    /// <summary>Multiplies by a curve of time.</summary>
    public Wave Shape(Func<double, double> gain)
    {
        var samples = Samples;
        for (int i = 0; i < samples.Length; i++) samples[i] *= gain(i / (double)Rate);
        return this;
    }

    /// <summary>Rises within the attack, then dies away by 60 dB within t60.</summary>
    public Wave Decay(double attack, double t60)
    {
        var samples = Samples;
        int rise = Math.Min((int)Math.Ceiling(attack * Rate), samples.Length);
        for (int i = 0; i < rise; i++) samples[i] *= Math.Sin(Math.PI / 2 * i / (attack * Rate));
        double fall = Math.Pow(10, -3 / (t60 * Rate)), gain = Math.Pow(fall, rise - attack * Rate);
        for (int i = rise; i < samples.Length; i++, gain *= fall) samples[i] *= gain;
        return this;
    }

    /// <summary>Straight slopes at both ends.</summary>
    public Wave Fade(double rise, double fall)
    {
        var samples = Samples;
        double up = rise * Rate, down = fall * Rate;
        for (int i = 0; i < samples.Length && i < up; i++) samples[i] *= i / up;
        for (int i = 0; i < samples.Length && i < down; i++) samples[^(i + 1)] *= (i + 1) / (down + 1);
        return this;
    }

    /// <summary>Bends the peaks like an overdriven horn; 1 is gentle, 6 is rough.</summary>
    public Wave Drive(double amount)
    {
        double into = amount / Math.Max(Peak, 1e-9), top = Math.Tanh(amount);
        foreach (ref double s in Samples) s = Math.Tanh(into * s) / top;
        return this;
    }

    /// <summary>Cuts off the end that nobody hears, and lets what is still heard there fade.</summary>
    public Wave Trim()
    {
        if (IsRing) return this;
        double floor = Peak * Inaudible;
        int end = length;
        while (end > 0 && Math.Abs(buffer[end - 1]) <= floor) end--;
        Samples[end..].Clear();
        length = end;
        return Fade(0, Math.Min(.04, Seconds / 4));
    }

    /// <summary>Every second sample, of what lies below 10 kHz.</summary>
    public double[] Half()
    {
        const int Reach = 48;                   // samples on either side: wide enough for a steep edge
        const double Edge = 10000 / (Rate / 2.0);
        var weight = new double[2 * Reach + 1];
        for (int i = -Reach; i <= Reach; i++)
        {
            double x = Math.PI * i * Edge, window = Math.Cos(Math.PI / 2 * i / (Reach + 1));
            weight[i + Reach] = Edge * (i == 0 ? 1 : Math.Sin(x) / x) * window * window;
        }
        // Odd and even samples in rows of their own: so neighbours in the result are summed side by side.
        int many = Vector<double>.Count, wanted = length / 2;
        var half = new double[wanted + many];
        double[][] rows = [new double[half.Length + Reach + 1], new double[half.Length + Reach + 1]];
        for (int i = 0; i < 2 * (wanted + Reach) + 1; i++)
        {
            int from = i - Reach;
            if (IsRing) from = (from + length) % length;
            if (from >= 0 && from < length) rows[i % 2][i / 2] = buffer[from];
        }
        for (int n = 0; n < wanted; n += many)
        {
            var sum = Vector<double>.Zero;
            for (int i = 0; i < weight.Length; i++) sum += new Vector<double>(rows[i % 2], n + i / 2) * weight[i];
            sum.CopyTo(half, n);
        }
        return half[..wanted];
    }

    // ---------------------------------------------------------------- filters

    enum Pass { Low, Band, High }

    /// <summary>Brings out what lies around a pitch, by so many times.</summary>
    public Wave Lift(double hz, double times) => Mix(Copy().Band(hz), 0, times);

    public Wave Low(double hz, double q = .7) => Filter(Pass.Low, _ => hz, q, moves: false);
    public Wave Band(double hz, double q = .7) => Filter(Pass.Band, _ => hz, q, moves: false);
    public Wave High(double hz, double q = .7) => Filter(Pass.High, _ => hz, q, moves: false);
    public Wave Low(Func<double, double> hz, double q = .7) => Filter(Pass.Low, hz, q, moves: true);
    public Wave Band(Func<double, double> hz, double q = .7) => Filter(Pass.Band, hz, q, moves: true);

    // A state-variable filter that stays true to its frequency. A ring runs through it twice, so that its seam is swung in.
    Wave Filter(Pass pass, Func<double, double> hz, double q, bool moves)
    {
        const int Often = 16;
        double a = 0, b = 0, k = 1 / q;
        for (int round = IsRing ? 0 : 1; round < 2; round++)
            for (int from = 0; from < length;)
            {
                var part = buffer.AsSpan(from, moves ? Math.Min(Often, length - from) : length);
                double g = Math.Tan(Math.PI * Math.Clamp(hz(from / (double)Rate), 10, 20000) / Rate), norm = 1 / (1 + g * (g + k));
                foreach (ref double s in part)
                {
                    double v = s - b, band = (a + g * v) * norm, low = b + g * band;
                    (a, b) = (2 * band - a, 2 * low - b);
                    if (round == 1) s = pass switch { Pass.Low => low, Pass.Band => band * k, _ => s - k * band - low };
                }
                from += part.Length;
            }
        return this;
    }
}
