namespace Sounds;

/// <summary>Functions of time: for loudness, pitch and filters alike.</summary>
public static class Curve
{
    /// <summary>Runs from point to point. A bend above 1 leaves each point slowly, below 1 quickly.</summary>
    public static Func<double, double> Line(double bend, params (double T, double V)[] points) => t =>
    {
        if (t <= points[0].T) return points[0].V;
        for (int i = 1; i < points.Length; i++)
        {
            var (from, to) = (points[i - 1], points[i]);
            if (t < to.T) return from.V + (to.V - from.V) * Math.Pow((t - from.T) / (to.T - from.T), bend);
        }
        return points[^1].V;
    };

    /// <summary>Glides from one value towards another and has all but arrived after the time.</summary>
    public static Func<double, double> Glide(double from, double to, double seconds) =>
        t => to + (from - to) * Math.Exp(-4 * t / seconds);

    /// <summary>Wanders between two values without a pattern; after the period it starts over, unnoticed.</summary>
    public static Func<double, double> Drift(Dice r, double period, double low, double high, int waves)
    {
        var table = new double[32 * waves + 1];
        for (int part = 0; part < 5; part++)
        {
            double turn = 2 * Math.PI * r.Whole(1, waves) / (table.Length - 1), phase = r.Range(0, 6.28);
            for (int i = 0; i < table.Length; i++) table[i] += Math.Sin(turn * i + phase);
        }
        foreach (ref double v in table.AsSpan()) v = low + (high - low) * (.5 + .5 * Math.Tanh(.75 * v));
        return t =>
        {
            double at = t / period % 1 * (table.Length - 1);
            int i = (int)at;
            return table[i] + (table[i + 1] - table[i]) * (at - i);
        };
    }
}
