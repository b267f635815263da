namespace Models;

/// <summary>
/// A place under construction: everything goes into one solid. The player stands at z = 0 and looks along -Z; what is far away
/// is built coarser by itself.
/// </summary>
sealed class Site(Func<float, float, float>? ground = null)
{
    /// <summary>Height of the player's eyes.</summary>
    public const float Eye = 2.55f;

    public Solid Solid { get; } = new();

    public float Ground(float x, float z) => ground?.Invoke(x, z) ?? 0;

    /// <summary>Degrees by which the ground rises at a distance.</summary>
    public float Slope(float z) => MathF.Atan2(Ground(0, z - .5f) - Ground(0, z + .5f), 1) / Angles.Degree;

    /// <summary>How far the ground has risen, 0 to 1: gently, from a distance on and over a length.</summary>
    public static float Rise(float z, float from, float over)
    {
        float t = Math.Clamp((-z - from) / over, 0, 1);
        return t * t * (3 - 2 * t);
    }

    /// <summary>Stands something on the ground, or a height above it.</summary>
    public void Put(float x, float z, Func<Solid> make, float yaw = 0, float up = 0, float size = 1) =>
        At(x, Ground(x, z) + up, z, make, yaw, size);

    /// <summary>Places something anywhere.</summary>
    public void At(float x, float y, float z, Func<Solid> make, float yaw = 0, float size = 1) =>
        Solid.Add(Detail.Far(LevelAt(x, z, size), make).Size(size).Turn(yaw).Move(x, y, z));

    /// <summary>Stars of an evening, far behind everything.</summary>
    public void Stars(int count, float z, float width, float low, float high)
    {
        var random = new Random(5);
        for (int i = 0; i < count; i++)
        {
            float size = (.06f + .1f * random.NextSingle()) * width / 60, x = (random.NextSingle() - .5f) * width;
            At(x, low + random.NextSingle() * (high - low), z, () => Ball(size, 6).Glow("#dfe4ff"));
        }
    }

    static float LevelAt(float x, float z, float size) =>
        Math.Clamp(11 * MathF.Sqrt(size) / MathF.Sqrt(x * x + z * z), .42f, 1);

    /// <summary>The shelf that the player leans on: a dark, warm frame for the bottom of a tall picture.</summary>
    public void Counter(string top, string rail, string front)
    {
        for (int i = 0; i < 5; i++) Solid.Add(Box(4, .07f, .30f, .018f).Move(.1f * i, 1.3f, -2.28f + i * .315f).Wood(top));
        Solid.Add(Box(4, .10f, .06f, .02f).Move(0, 1.30f, -2.47f).Paint(rail), Box(4, 1.2f, .05f, .02f).Move(0, .65f, -2.42f).Paint(front));
    }
}
