using System.Numerics;

namespace Engine;

/// <summary>
/// The source of everything random that the game decides. With the same seed it decides the same again; so what is only seen
/// (sparks, dust) draws from a source of its own.
/// </summary>
public static class Chance
{
    const int Parts = 1 << 24;      // as fine as a float between 0 and 1 can be

    static Random source = new();

    public static void Seed(int seed) => source = new(seed);

    /// <summary>From 0 up to, but not including, a number; 0 when that is 0.</summary>
    public static int Below(int end) => source.Next(end);

    /// <summary>Both ends can come.</summary>
    public static float Between(float low, float high) => low + (high - low) * (source.Next(Parts + 1) / (float)Parts);

    /// <summary>A direction in space, all equally likely.</summary>
    public static Vector3 Direction()
    {
        float y = Between(-1, 1), around = Between(0, MathF.Tau), flat = MathF.Sqrt(1 - y * y);
        return new(flat * MathF.Cos(around), y, flat * MathF.Sin(around));
    }
}
