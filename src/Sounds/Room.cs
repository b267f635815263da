namespace Sounds;

/// <summary>The air around the sounds: eight delays that feed each other. Size 1 is a wooden hall, .3 a booth.</summary>
public sealed record Room(double Size, double T60, double Bright)
{
    public static readonly Room
        Booth = new(.35, .35, 5000),
        Hall = new(1, 1.5, 4500),
        Shed = new(1.9, 2.6, 2600),
        Meadow = new(1.5, .9, 1800);

    static readonly double[] lengths = [.0297, .0371, .0411, .0437, .0533, .0617, .0683, .0797];

    /// <summary>What the room answers to a mono sound, as left and right.</summary>
    public (Wave Left, Wave Right) Answer(Wave dry)
    {
        int length = dry.Length + (dry.IsRing ? 0 : (int)(T60 * Wave.Rate));
        Wave left = new(new double[length], dry.IsRing), right = new(new double[length], dry.IsRing);
        Span<double> input = dry.Samples, toLeft = left.Samples, toRight = right.Samples;
        var lines = lengths.Select(s => new double[(int)(s * Size * Wave.Rate)]).ToArray();
        var loss = lengths.Select(s => Math.Pow(10, -3 * s * Size / T60)).ToArray();
        double dark = 1 - Math.Exp(-2 * Math.PI * Bright / Wave.Rate);
        double[] calm = new double[lines.Length], x = new double[lines.Length];
        var at = new int[lines.Length];
        for (int round = dry.IsRing ? 0 : 1; round < 2; round++)        // twice through a ring: it must be swung in
            for (int i = 0; i < length; i++)
            {
                double sum = 0, now = i < input.Length ? input[i] : 0;
                for (int k = 0; k < lines.Length; k++)
                {
                    calm[k] += dark * (lines[k][at[k]] - calm[k]);
                    sum += x[k] = calm[k] * loss[k];
                }
                for (int k = 0; k < lines.Length; k++)
                {
                    lines[k][at[k]] = x[k] - sum / 4 + (k % 3 == 1 ? -now : now);
                    if (++at[k] == lines[k].Length) at[k] = 0;
                }
                if (round == 0) continue;
                toLeft[i] = (x[0] - x[2] + x[4] - x[6]) * .35;
                toRight[i] = (x[1] - x[3] + x[5] - x[7]) * .35;
            }
        return (left, right);
    }

    /// <summary>A mono sound standing in the room.</summary>
    public Wave Around(Wave dry, double db) => dry.Copy().Mix(Answer(dry).Left, .004, Wave.Db(db));
}

/// <summary>Two channels, as rings, on which sounds get a place, a distance and a common room.</summary>
public sealed class Stage(double seconds, Room room)
{
    readonly Wave left = new(seconds, ring: true), right = new(seconds, ring: true), send = new(seconds, ring: true);

    /// <summary>Places a sound, its peak at the level; pan runs from -1 (left) to 1 (right), far from 0 to 1.</summary>
    public Stage Add(Wave wave, double at, double db, double pan = 0, double far = .2)
    {
        double gain = Wave.Db(db) / Math.Max(wave.Peak, 1e-9), angle = (pan + 1) * Math.PI / 4;
        left.Mix(wave, at, gain * Math.Cos(angle) * (1 - .7 * far));
        right.Mix(wave, at, gain * Math.Sin(angle) * (1 - .7 * far));
        send.Mix(wave, at, gain * far);
        return this;
    }

    /// <summary>The whole, left and right.</summary>
    public Wave[] Finish()
    {
        var (answerLeft, answerRight) = room.Answer(send);
        return [left.Mix(answerLeft), right.Mix(answerRight)];
    }
}
