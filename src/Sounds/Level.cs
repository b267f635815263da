namespace Sounds;

/// <summary>Loudness as the ear weighs it (ITU-R BS.1770), and the ceiling.</summary>
public static class Level
{
    /// <summary>-1 dB: what converters and small loudspeakers still take without a crackle.</summary>
    public const double Ceiling = .89;

    const double MostPress = 5;         // dB
    const double Moment = .2;           // seconds

    /// <summary>The loudness of the loudest moment of 0.2 s, or of the whole length for rings; only what lies above a pitch counts.</summary>
    public static double Measure(Wave[] channels, double lowest = 0)
    {
        if (lowest > 0) channels = [.. channels.Select(c => c.Copy().High(lowest).High(lowest))];
        int length = channels[0].Length, moment = (int)(Wave.Rate * Moment);
        bool whole = channels[0].IsRing;
        int window = whole ? length : Math.Min(length, moment);
        var power = new double[length];
        foreach (var channel in channels)
        {
            double[] w = Weigh(channel.Samples);
            for (int i = 0; i < length; i++) power[i] += w[i] * w[i];
        }
        double sum = 0, most = 1e-12;
        for (int i = 0; i < length; i++)
        {
            sum += power[i] - (i >= window ? power[i - window] : 0);
            most = Math.Max(most, sum);
        }
        return -.691 + 10 * Math.Log10(most / (whole ? length : moment));
    }

    /// <summary>
    /// Brings all phrases of a ring to the same loudness: who hears only one of them hears it as loud as the others. The gain changes
    /// while a phrase ends.
    /// </summary>
    public static void Even(Wave[] channels, int phrases, double lowest)
    {
        const double Changes = .5;          // seconds
        int length = channels[0].Length / phrases, change = (int)(Wave.Rate * Changes);
        double whole = Measure(channels, lowest);
        double[] gains = [.. Enumerable.Range(0, phrases).Select(p =>
            Wave.Db(whole - Measure([.. channels.Select(c => new Wave([.. c.Samples.Slice(p * length, length)], ring: true))], lowest)))];
        foreach (var channel in channels)
        {
            var samples = channel.Samples;
            for (int i = 0; i < samples.Length; i++)
            {
                int phrase = Math.Min(i / length, phrases - 1);
                double part = Math.Clamp(1 - (double)((phrase + 1) * length - i) / change, 0, 1);
                samples[i] *= gains[phrase] + (gains[(phrase + 1) % phrases] - gains[phrase]) * part;
            }
        }
    }

    /// <summary>
    /// Takes so much of the lows away that a small loudspeaker, which gives back what lies above 400 Hz, swallows 2 dB at most. So
    /// all versions are equally loud there, too.
    /// </summary>
    public static void Carry(Wave[] channels)
    {
        const double Edge = 400, Swallowed = 2, Step = .12, Most = .84;
        Wave[] lows = [.. channels.Select(c => c.Copy().Low(Edge))];
        for (double taken = 0; taken < Most && Measure(channels) - Measure(channels, Edge) > Swallowed; taken += Step)
            for (int i = 0; i < channels.Length; i++) channels[i].Mix(lows[i], 0, -Step);
    }

    /// <summary>
    /// Brings a sound to its loudness. Peaks above the ceiling are pressed down without a click, but by 5 dB at most: a short
    /// sharp sound rather stays a little softer than lose its edge.
    /// </summary>
    public static void Set(Wave[] channels, double target, double lowest = 0)
    {
        double gain = Math.Min(Wave.Db(target - Measure(channels, lowest)), Wave.Db(MostPress) * Ceiling / channels.Max(c => c.Peak));
        int n = channels[0].Length;
        var press = new double[n];
        Array.Fill(press, 1);
        foreach (var c in channels)
        {
            var samples = c.Samples;
            for (int i = 0; i < n; i++) press[i] = Math.Min(press[i], Ceiling / Math.Max(1e-9, gain * Math.Abs(samples[i])));
        }
        for (int i = 1; i < n; i++) press[i] = Math.Min(press[i], press[i - 1] + .0004);
        for (int i = n - 2; i >= 0; i--) press[i] = Math.Min(press[i], press[i + 1] + .02);
        foreach (var c in channels)
        {
            var samples = c.Samples;
            for (int i = 0; i < n; i++) samples[i] *= gain * press[i];
        }
    }

    // The head's shelf and the ear's deafness for the lowest notes.
    static double[] Weigh(ReadOnlySpan<double> x)
    {
        double k = Math.Tan(Math.PI * 1681.974 / Wave.Rate), q = .70718, high = Math.Pow(10, 3.99984 / 20), mid = Math.Pow(high, .49967);
        double d = 1 + k / q + k * k;
        double[] shelf = Run(x, (high + mid * k / q + k * k) / d, 2 * (k * k - high) / d, (high - mid * k / q + k * k) / d,
            2 * (k * k - 1) / d, (1 - k / q + k * k) / d);
        (k, q) = (Math.Tan(Math.PI * 38.135 / Wave.Rate), .50033);
        d = 1 + k / q + k * k;
        return Run(shelf, 1, -2, 1, 2 * (k * k - 1) / d, (1 - k / q + k * k) / d);

        static double[] Run(ReadOnlySpan<double> x, double b0, double b1, double b2, double a1, double a2)
        {
            var y = new double[x.Length];
            double s1 = 0, s2 = 0;
            for (int i = 0; i < x.Length; i++)
            {
                y[i] = b0 * x[i] + s1;
                s1 = b1 * x[i] - a1 * y[i] + s2;
                s2 = b2 * x[i] - a2 * y[i];
            }
            return y;
        }
    }
}
