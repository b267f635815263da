namespace Sounds;

public enum Noise { White, Pink, Brown }

/// <summary>Where sound comes from: noise, tones, reeds and strings, and many small things at once.</summary>
public static class Make
{
    const double Highest = 18000;       // harmonics above are left out

    public static Wave Hiss(Dice r, double seconds, Noise colour = Noise.White, bool ring = false)
    {
        var wave = new Wave(seconds, ring);
        foreach (ref double s in wave.Samples) s = r.Range(-1, 1);
        if (colour == Noise.White) return wave;
        double a = 0, b = 0, c = 0;
        for (int round = ring ? 0 : 1; round < 2; round++)
            foreach (ref double s in wave.Samples)
            {
                (a, b, c) = (.997 * a + .030 * s, .963 * b + .075 * s, .57 * c + .24 * s);
                if (round == 1) s = colour == Noise.Pink ? a + b + c + .04 * s : 3 * a;
            }
        return wave.High(15);
    }

    /// <summary>A tone from its harmonics.</summary>
    public static Wave Tone(double seconds, Func<double, double> hz, params double[] harmonics)
    {
        var wave = new Wave(seconds);
        var samples = wave.Samples;
        double phase = 0;
        for (int i = 0; i < samples.Length; i++)
        {
            double f = hz(i / (double)Wave.Rate), sum = 0, last = 0;
            phase = Turn(phase + f / Wave.Rate);
            var (sine, cosine) = Math.SinCos(2 * Math.PI * phase);
            double twice = 2 * cosine;
            for (int n = 0; n < harmonics.Length && f * (n + 1) < Highest; n++)
            {
                sum += harmonics[n] * sine;
                (last, sine) = (sine, twice * sine - last);
            }
            samples[i] = sum;
        }
        return wave;
    }

    /// <summary>A reed or horn at its raw source: a saw, or a pulse of the width, with rounded corners instead of aliases.</summary>
    public static Wave Buzz(double seconds, Func<double, double> hz, double width = 0)
    {
        var wave = new Wave(seconds);
        var samples = wave.Samples;
        double phase = 0;
        for (int i = 0; i < samples.Length; i++)
        {
            double step = hz(i / (double)Wave.Rate) / Wave.Rate;
            phase = Turn(phase + step);
            samples[i] = Saw(phase, step) - (width > 0 ? Saw(Turn(phase + width), step) : 0);
        }
        return wave;
    }

    static double Turn(double phase) => phase >= 1 ? phase - 1 : phase;

    static double Saw(double phase, double step)
    {
        double near = phase < step ? 1 - phase / step : phase > 1 - step ? (phase - 1) / step + 1 : 0;
        return 2 * phase - 1 + (phase < step ? near * near : -near * near);
    }

    /// <summary>
    /// A plucked string. Bright lies between 0 (felt, thumb) and 1 (nail, wire); at is where along it the finger pulls.
    /// </summary>
    public static Wave Pluck(Dice r, double hz, double t60, double bright, double at = .2)
    {
        double period = Wave.Rate / hz, damp = .5 - .42 * bright;
        int length = (int)(period - damp - .1);
        double rest = period - damp - length, tune = (1 - rest) / (1 + rest), loss = Math.Pow(10, -3 / (hz * t60));

        var line = new double[length];
        double soft = .08 + .85 * bright * bright, kept = 0;
        for (int i = 0; i < 2 * length; i++)
        {
            double x = i % length / (double)length;
            kept += soft * ((x < at ? 1 - at : -at) + .2 * r.Range(-1, 1) - kept);
            line[i % length] = kept;
        }

        var wave = new Wave(t60 * 1.1);
        double last = 0, tuned = 0, before = 0;
        int n = 0;
        foreach (ref double s in wave.Samples)
        {
            s = line[n];
            double calm = loss * ((1 - damp) * s + damp * last);
            last = s;
            tuned = tune * (calm - tuned) + before;
            before = calm;
            line[n] = tuned;
            if (++n == length) n = 0;
        }
        return wave.High(hz * .6).Fade(.001, .05);
    }

    /// <summary>Hands, leaves, gravel: a short grain of noise around a pitch.</summary>
    public static Wave Grain(Dice r, double hz, double t60, double q = 1.5) =>
        Hiss(r, t60 + .01).Decay(.0007, t60).Band(hz, q).Low(4 * hz).Fade(0, .004);

    /// <summary>Repeats something at a steady pace, as ratchets, gulls and church bells do.</summary>
    public static Wave Row(int times, double step, Func<int, Wave> piece)
    {
        var wave = new Wave();
        for (int i = 0; i < times; i++) wave.Mix(piece(i), i * step);
        return wave;
    }

    /// <summary>Scatters small sounds: thick at first, then thinner, as debris falls (spread 2 to 4) or evenly (1).</summary>
    public static Wave Scatter(Dice r, int count, double seconds, double spread, Func<double, Wave> piece)
    {
        var wave = new Wave();
        for (int i = 0; i < count; i++)
        {
            double late = Math.Pow(r.Range(0, 1), spread);
            wave.Mix(piece(late), late * seconds, Math.Pow(r.Range(.25, 1), 2) * (1 - .7 * late));
        }
        return wave;
    }
}
