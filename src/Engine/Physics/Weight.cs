using System.Numerics;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>Sums up where the mass of some solids lies and how it resists turning.</summary>
struct Weight
{
    float volume;
    Vector3 sum, squares, products;         // of all places: x y z; xx yy zz; xy xz yz

    public readonly Vector3 Middle => volume > 0 ? sum / volume : default;

    public void Add(in Solid solid)
    {
        var (x, y, z, centre) = (solid.X, solid.Y, solid.Z, solid.Centre);
        if (solid.Corners is { } corners)
        {
            var (low, high) = (corners[0], corners[0]);
            foreach (var c in corners) (low, high) = (Vector3.Min(low, c), Vector3.Max(high, c));
            var half = (high - low) / 2;
            (x, y, z, centre) = (x * half.X, y * half.Y, z * half.Z, solid.Out((low + high) / 2));
        }
        float r = solid.Radius;
        float v = r > 0 ? MathF.PI * r * r * (y.Length() * 2 + r * 4 / 3) : 8 * MathF.Abs(Vector3.Dot(x, Vector3.Cross(y, z)));
        volume += v;
        sum += centre * v;
        squares += (centre * centre + (x * x + y * y + z * z) / 3 + new Vector3(r * r / 5)) * v;
        products += (Products(centre) + (Products(x) + Products(y) + Products(z)) / 3) * v;
    }

    public readonly JSymmetricMatrix Inertia(float mass)
    {
        if (volume <= 0) return new(mass * .1f, 0, 0, mass * .1f, 0, mass * .1f);
        var middle = Middle;
        Vector3 s = squares / volume - middle * middle, p = (products / volume - Products(middle)) * -mass;
        s = Vector3.Max(s, new Vector3((s.X + s.Y + s.Z) * .02f));      // needles and sheets would spin up wildly
        return new(mass * (s.Y + s.Z), p.X, p.Y, mass * (s.X + s.Z), p.Z, mass * (s.X + s.Y));
    }

    static Vector3 Products(Vector3 v) => new(v.X * v.Y, v.X * v.Z, v.Y * v.Z);
}
