namespace Sounds;

/// <summary>Seeded chance: the same seed always gives the same sound.</summary>
public sealed class Dice(int seed)
{
    readonly Random random = new(seed);

    /// <summary>The version that is made, from 1, for recipes whose versions have an order.</summary>
    public int Version { get; init; } = 1;

    public double Range(double low, double high) => low + (high - low) * random.NextDouble();
    public int Whole(int low, int high) => random.Next(low, high + 1);
    public T Pick<T>(params T[] from) => from[random.Next(from.Length)];

    /// <summary>One after the other, version by version: for what chance would make too much alike.</summary>
    public T Turn<T>(params T[] from) => from[(Version - 1) % from.Length];

    /// <summary>A value give or take a share of it: Near(430, .08) is 430 give or take 8 %.</summary>
    public double Near(double value, double spread = .06) => value * (1 + spread * Range(-1, 1));
}
