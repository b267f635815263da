using System.Numerics;
using System.Runtime.CompilerServices;
using Jitter2.Collision;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>A box along the world's axes.</summary>
public readonly record struct Bounds(Vector3 Low, Vector3 High)
{
    public Vector3 Centre => (Low + High) / 2;
    public Vector3 Size => High - Low;

    /// <summary>Whether a point lies inside or on the border.</summary>
    public bool Contains(Vector3 point) => Vector3.Min(Low, point) == Low && Vector3.Max(High, point) == High;
}

/// <summary>
/// A convex solid as it stands in the world. All kinds share one form: corners given in three half axes, thickened by a
/// radius. Without corners of its own it is the box between the axes; a capsule is a box that has only a height, a sphere
/// one that has no size at all. So scaled, skewed and mirrored parents need no case of their own.
/// </summary>
struct Solid : ISupportMappable
{
    public Vector3 Centre, X, Y, Z;
    public float Radius;
    public Vector3[]? Corners;

    /// <summary>A point of the solid's own space in the world.</summary>
    public readonly Vector3 Out(Vector3 p) => Centre + X * p.X + Y * p.Y + Z * p.Z;

    /// <summary>The same solid as something sees it that stands at a place with a turn.</summary>
    public readonly Solid From(Vector3 at, Quaternion turn)
    {
        var back = Quaternion.Conjugate(turn);
        return this with
        {
            Centre = Vector3.Transform(Centre - at, back),
            X = Vector3.Transform(X, back),
            Y = Vector3.Transform(Y, back),
            Z = Vector3.Transform(Z, back),
        };
    }

    /// <summary>The corner that lies farthest in a direction, without the radius.</summary>
    readonly Vector3 Farthest(Vector3 direction)
    {
        var d = new Vector3(Vector3.Dot(X, direction), Vector3.Dot(Y, direction), Vector3.Dot(Z, direction));
        if (Corners == null) return Centre + X * MathF.CopySign(1, d.X) + Y * MathF.CopySign(1, d.Y) + Z * MathF.CopySign(1, d.Z);
        var (best, most) = (Corners[0], float.MinValue);
        foreach (var corner in Corners)
        {
            float far = Vector3.Dot(corner, d);
            if (far > most) (best, most) = (corner, far);
        }
        return Out(best);
    }

    public readonly void SupportMap(in JVector direction, out JVector result)
    {
        var d = direction.Plain();
        var farthest = Farthest(d);
        if (Radius > 0) farthest += d * (Radius / MathF.Max(d.Length(), 1e-20f));
        result = farthest.ForBodies();
    }

    public readonly void GetCenter(out JVector point) => point = Centre.ForBodies();

    public readonly Bounds Bounds()
    {
        if (Corners == null)
        {
            var half = Vector3.Abs(X) + Vector3.Abs(Y) + Vector3.Abs(Z) + new Vector3(Radius);
            return new(Centre - half, Centre + half);
        }
        var (low, high) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        foreach (var corner in Corners)
        {
            var p = Out(corner);
            (low, high) = (Vector3.Min(low, p), Vector3.Max(high, p));
        }
        return new(low, high);
    }

    /// <summary>Where a ray enters a box, capsule or sphere; false when it misses or starts inside.</summary>
    public readonly bool Ray(Vector3 from, Vector3 direction, float length, out float distance, out Vector3 normal) => Radius > 0
        ? RayRound(from, direction, length, out distance, out normal)
        : RayFlat(from, direction, length, out distance, out normal);

    readonly bool RayFlat(Vector3 from, Vector3 direction, float length, out float distance, out Vector3 normal)
    {
        (distance, normal) = (0, default);
        Vector3 a = Vector3.Cross(Y, Z), b = Vector3.Cross(Z, X), c = Vector3.Cross(X, Y);       // across the three pairs of faces
        float volume = Vector3.Dot(X, a);
        if (volume == 0) return false;
        var start = from - Centre;
        var at = new Vector3(Vector3.Dot(start, a), Vector3.Dot(start, b), Vector3.Dot(start, c)) / volume;
        var way = new Vector3(Vector3.Dot(direction, a), Vector3.Dot(direction, b), Vector3.Dot(direction, c)) / volume;
        float enter = float.MinValue, leave = length;
        int face = -1;
        for (int i = 0; i < 3; i++)
        {
            if (MathF.Abs(way[i]) < 1e-12f)
            {
                if (MathF.Abs(at[i]) > 1) return false;
                continue;
            }
            float side = MathF.CopySign(1, way[i]), near = (-side - at[i]) / way[i];
            if (near > enter) (enter, face) = (near, i);
            leave = MathF.Min(leave, (side - at[i]) / way[i]);
        }
        if (enter < 0 || enter > leave || face < 0) return false;
        distance = enter;
        normal = Vector3.Normalize(face == 0 ? a : face == 1 ? b : c);
        if (Vector3.Dot(normal, direction) > 0) normal = -normal;
        return true;
    }

    readonly bool RayRound(Vector3 from, Vector3 direction, float length, out float distance, out Vector3 normal)
    {
        (distance, normal) = (0, default);
        float square = Radius * Radius, axis = Y.LengthSquared();
        var start = from - Centre;
        if ((start - Nearest(start)).LengthSquared() <= square) return false;
        float best = float.MaxValue;
        if (axis > 0)
        {
            var across = direction - Y * (Vector3.Dot(direction, Y) / axis);
            var off = start - Y * (Vector3.Dot(start, Y) / axis);
            if (Meet(off, across, square, out float side) && MathF.Abs(Vector3.Dot(start + direction * side, Y)) <= axis) best = side;
        }
        if (best == float.MaxValue)
        {
            if (Meet(start - Y, direction, square, out float top)) best = top;
            if (axis > 0 && Meet(start + Y, direction, square, out float bottom)) best = MathF.Min(best, bottom);
        }
        if (best > length) return false;
        distance = best;
        var point = start + direction * best;
        normal = Vector3.Normalize(point - Nearest(point));
        return true;
    }

    /// <summary>The point of a capsule's axis that is nearest to a point; both from the centre.</summary>
    readonly Vector3 Nearest(Vector3 p) => Y * Math.Clamp(Vector3.Dot(p, Y) / MathF.Max(Y.LengthSquared(), 1e-20f), -1, 1);

    /// <summary>When a moving point comes as near to the origin as a radius, from outside.</summary>
    static bool Meet(Vector3 start, Vector3 way, float square, out float time)
    {
        time = 0;
        float a = way.LengthSquared(), b = Vector3.Dot(start, way), c = start.LengthSquared() - square;
        float inside = b * b - a * c;
        if (a < 1e-12f || inside < 0 || b >= 0 || c < 0) return false;
        time = (-b - MathF.Sqrt(inside)) / a;
        return true;
    }

    /// <summary>How far a line from a to b stays away from the solid, and where both come nearest; 0 when it runs through it.</summary>
    public readonly float Gap(Vector3 a, Vector3 b, out Vector3 onSolid, out Vector3 onLine)
    {
        if (Radius > 0) (onSolid, onLine) = BetweenLines(Centre - Y, Y * 2, a, b - a);
        else if (Corners == null && IsSquare()) (onSolid, onLine) = FromBox(a, b - a);
        else
        {
            var middle = (a + b) / 2;               // small numbers are exact numbers
            var (here, line) = (this with { Centre = Centre - middle }, new Solid { Y = (b - a) / 2 });
            bool apart = NarrowPhase.Distance(here, line, JQuaternion.Identity, JVector.Zero, out var on, out var off, out _, out _);
            (onSolid, onLine) = apart ? (middle + on.Plain(), middle + off.Plain()) : (middle, middle);
        }
        var way = onLine - onSolid;
        float far = way.Length();
        if (far <= Radius) return 0;
        onSolid += way * (Radius / far);
        return far - Radius;
    }

    /// <summary>A box with right angles, neither skewed nor flattened to nothing.</summary>
    readonly bool IsSquare()
    {
        var squares = new Vector3(X.LengthSquared(), Y.LengthSquared(), Z.LengthSquared());
        float skew = MathF.Abs(Vector3.Dot(X, Y)) + MathF.Abs(Vector3.Dot(Y, Z)) + MathF.Abs(Vector3.Dot(Z, X));
        return skew < 1e-3f * (squares.X + squares.Y + squares.Z) && squares.X * squares.Y * squares.Z > 0;
    }

    readonly (Vector3 OnBox, Vector3 OnLine) FromBox(Vector3 a, Vector3 way)
    {
        var half = new Vector3(X.Length(), Y.Length(), Z.Length());
        var (x, y, z) = (X / half.X, Y / half.Y, Z / half.Z);
        Vector3 from = new(Vector3.Dot(a - Centre, x), Vector3.Dot(a - Centre, y), Vector3.Dot(a - Centre, z));
        Vector3 along = new(Vector3.Dot(way, x), Vector3.Dot(way, y), Vector3.Dot(way, z));
        float Slope(float at, out Vector3 inside)
        {
            var p = from + along * at;
            inside = Vector3.Clamp(p, -half, half);
            return Vector3.Dot(p - inside, along);
        }
        // the distance falls, then rises; its slope is made of straight pieces, so a chord soon finds the turn
        float low = 0, high = 1, at = 0, fall = Slope(0, out var inside);
        if (fall < 0)
        {
            float rise = Slope(at = 1, out inside), level = 1e-6f * along.LengthSquared();
            for (int i = 0; rise > 0 && i < 24; i++)
            {
                at = i % 3 == 2 ? (low + high) / 2 : low - fall * (high - low) / (rise - fall);
                float slope = Slope(at, out inside);
                if (MathF.Abs(slope) < level) break;
                if (slope < 0) (low, fall) = (at, slope);
                else (high, rise) = (at, slope);
            }
        }
        return (Centre + x * inside.X + y * inside.Y + z * inside.Z, a + way * at);
    }

    static (Vector3, Vector3) BetweenLines(Vector3 a, Vector3 wayA, Vector3 b, Vector3 wayB)
    {
        var between = a - b;
        float lengthA = wayA.LengthSquared(), lengthB = wayB.LengthSquared(), both = Vector3.Dot(wayA, wayB);
        float c = Vector3.Dot(wayA, between), f = Vector3.Dot(wayB, between);
        float cross = lengthA * lengthB - both * both;
        float s = cross > 1e-6f * lengthA * lengthB ? Math.Clamp((both * f - c * lengthB) / cross, 0, 1) : 0;
        float t = lengthB > 0 ? Math.Clamp((both * s + f) / lengthB, 0, 1) : 0;
        s = lengthA > 0 ? Math.Clamp((both * t - c) / lengthA, 0, 1) : 0;
        return (a + wayA * s, b + wayB * t);
    }
}

/// <summary>Vectors and turns on their way to the library that moves bodies, and back.</summary>
static class Numbers
{
    public static JVector ForBodies(this Vector3 v) => Unsafe.BitCast<Vector3, JVector>(v);
    public static JQuaternion ForBodies(this Quaternion q) => new(q.X, q.Y, q.Z, q.W);
    public static Vector3 Plain(this JVector v) => Unsafe.BitCast<JVector, Vector3>(v);
    public static Quaternion Plain(this JQuaternion q) => new(q.X, q.Y, q.Z, q.W);
}
