using System.Numerics;
using System.Runtime.Intrinsics;
using Jitter2.Collision;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>What a query has met: the very collider, where, the way out of it there, and how far the ray or sweep had come.</summary>
public readonly record struct Hit(Collider Collider, Vector3 Point, Vector3 Normal, float Distance);

/// <summary>
/// Queries, bodies and contacts. Queries see every node where it stands at that moment and what the very same call has
/// switched on or off. They write into a span of the caller's, nearest first; of too many hits the nearest stay.
/// </summary>
public static partial class Physics
{
    const int Lanes = 8;
    const float Touching = .001f;

    /// <summary>A node that carries a collider, and how often it had moved when the collider's box was made.</summary>
    record struct Seat(Node Node, int Moves);

    static readonly List<Collider> colliders = [];
    static Seat[] seats = new Seat[64];
    static float[] boxes = new float[6 * 64];       // lowest x of all, lowest y, z, highest x, y, z: each row as long as there is room
    static int[] near = new int[64];                // who passed the first, coarse test
    static int checkedAt, movesSeen;                // the step in which all sizes were looked at; the moves of all nodes by then
    static bool hasTriggers;                        // as of that look

    /// <summary>Whether queries hit triggers. Who switches it puts it back.</summary>
    public static bool HitsTriggers { get; set; } = true;

    internal static void Add(Collider collider)
    {
        collider.Place = colliders.Count;
        colliders.Add(collider);
        if (colliders.Count > near.Length) Grow();
        collider.Refresh();
        Store(collider);
    }

    internal static void Drop(Collider collider)
    {
        var last = colliders[^1];
        colliders[last.Place = collider.Place] = last;
        colliders.RemoveAt(colliders.Count - 1);
        collider.Place = -1;
        if (last != collider) Store(last);
        seats[colliders.Count] = default;
    }

    static void Grow()
    {
        near = new int[near.Length * 2];
        seats = new Seat[near.Length];
        boxes = new float[6 * near.Length];
        foreach (var collider in colliders) Store(collider);
    }

    /// <summary>Notes the box around a collider as it was refreshed last.</summary>
    internal static void Store(Collider collider)
    {
        var (low, high) = collider.Solid.Bounds();
        int row = near.Length, at = collider.Place;
        seats[at] = new(collider.Node, collider.Moves);
        (boxes[at], boxes[at + row], boxes[at + 2 * row]) = (low.X, low.Y, low.Z);
        (boxes[at + 3 * row], boxes[at + 4 * row], boxes[at + 5 * row]) = (high.X, high.Y, high.Z);
    }

    /// <summary>Brings all boxes up to date. Moves are seen at once; a size that code has written, in the next step.</summary>
    static void Refresh()
    {
        if (checkedAt != Time.Frame)
        {
            (checkedAt, hasTriggers) = (Time.Frame, false);
            foreach (var collider in colliders)
            {
                hasTriggers |= collider.Trigger;
                collider.Refresh();
            }
        }
        if (movesSeen == Node.AllMoves) return;
        movesSeen = Node.AllMoves;
        var all = seats.AsSpan(0, colliders.Count);
        for (int i = 0; i < all.Length; i++) if (all[i].Node.Moves != all[i].Moves) colliders[i].Refresh();
    }

    internal static bool HasTriggers()
    {
        Refresh();
        return hasTriggers;
    }

    // ---------------------------------------------------------------- queries

    /// <summary>The nearest collider on a ray. One that the ray starts in is passed; a ray without direction hits nothing.</summary>
    public static bool Ray(Vector3 from, Vector3 direction, float length, out Hit hit, int layers = Layers.All)
    {
        hit = default;
        Span<Hit> one = new(ref hit);
        return RayAll(from, direction, length, one, layers) > 0;
    }

    /// <summary>All colliders on a ray, each once, where the ray enters it.</summary>
    public static int RayAll(Vector3 from, Vector3 direction, float length, Span<Hit> hits, int layers = Layers.All)
    {
        if (hits.IsEmpty || !IsWay(ref direction, length)) return 0;
        int count = 0;
        foreach (int i in Sieve(from, direction, length, Vector3.Zero))
        {
            var c = colliders[i];
            if (!Takes(c, layers)) continue;
            float reach = count == hits.Length ? hits[^1].Distance : length;
            if (c.Ray(from, direction, reach, out float distance, out var normal))
                Insert(hits, ref count, new(c, from + direction * distance, normal, distance));
        }
        return count;
    }

    /// <summary>
    /// All colliders that a capsule meets on its way: two balls around a and b and what lies between them. Those that it
    /// overlaps from the start come first, with distance 0 and their point nearest to the line from a to b.
    /// </summary>
    public static int Sweep(Vector3 a, Vector3 b, float radius, Vector3 direction, float length, Span<Hit> hits, int layers = Layers.All)
    {
        if (hits.IsEmpty || !IsWay(ref direction, length)) return 0;
        int count = 0;
        foreach (int i in Sieve((a + b) / 2, direction, length, Vector3.Abs(b - a) / 2 + new Vector3(radius)))
        {
            var c = colliders[i];
            if (!c.IsHollow && Takes(c, layers) && Meet(c, a, b, radius, direction, length, out var hit)) Insert(hits, ref count, hit);
        }
        return count;
    }

    /// <summary>All colliders that touch a capsule between a and b; with a = b it is a ball.</summary>
    public static int Overlap(Vector3 a, Vector3 b, float radius, Span<Collider> found, int layers = Layers.All)
    {
        int count = 0;
        foreach (int i in Sieve((a + b) / 2, Vector3.Zero, 0, Vector3.Abs(b - a) / 2 + new Vector3(radius)))
        {
            var c = colliders[i];
            if (count == found.Length) break;
            if (!c.IsHollow && Takes(c, layers) && c.Solid.Gap(a, b, out _, out _) <= radius) found[count++] = c;
        }
        return count;
    }

    /// <summary>All colliders whose boxes reach into a box, triggers too. Valid until the next query.</summary>
    internal static Near Within(Bounds box) => new(Sieve(box.Centre, Vector3.Zero, 0, box.Size / 2));

    internal readonly ref struct Near(ReadOnlySpan<int> places)
    {
        readonly ReadOnlySpan<int> places = places;
        public int Count => places.Length;
        public Collider this[int i] => colliders[places[i]];
    }

    /// <summary>Whether two colliders overlap where they stand now.</summary>
    public static bool Overlap(Collider a, Collider b)
    {
        a.Refresh();
        b.Refresh();
        if (a.IsHollow || b.IsHollow) return false;
        Solid one = a.Solid, other = b.Solid;
        other.Centre -= one.Centre;         // small numbers are exact numbers
        one.Centre = default;
        return NarrowPhase.Overlap(one, other, JQuaternion.Identity, JVector.Zero);
    }

    static bool Takes(Collider c, int layers) => (layers >> c.Node.Layer & 1) != 0 && (HitsTriggers || !c.Trigger) && !c.IsScrap;

    static bool IsWay(ref Vector3 direction, float length)
    {
        float size = direction.Length();
        if (!(size > 1e-9f) || !(length > 0)) return false;
        direction /= size;
        return true;
    }

    static void Insert(Span<Hit> hits, ref int count, in Hit hit)
    {
        int at = count;
        while (at > 0 && IsBefore(hit, hits[at - 1])) at--;
        if (at == hits.Length) return;
        if (count < hits.Length) count++;
        hits[at..(count - 1)].CopyTo(hits[(at + 1)..]);
        hits[at] = hit;
    }

    static bool IsBefore(in Hit a, in Hit b) =>
        a.Distance < b.Distance || a.Distance == b.Distance && a.Collider.Number < b.Collider.Number;

    // ---------------------------------------------------------------- solids

    /// <summary>Where a moving capsule meets a collider.</summary>
    static bool Meet(Collider c, Vector3 a, Vector3 b, float radius, Vector3 direction, float length, out Hit hit)
    {
        hit = default;
        float come = 0, gap = c.Solid.Gap(a, b, out var point, out var onLine);
        if (gap <= radius)
        {
            if (gap == 0) point = Enter(c, a, b);
            hit = new(c, point, -direction, 0);
            return true;
        }
        for (int i = 0; i < 40; i++)            // a plane stands between both: come as near as it allows, and look again
        {
            var normal = Vector3.Normalize(onLine - point);
            float speed = -Vector3.Dot(normal, direction);
            if (speed <= 1e-6f) return false;
            come += (gap - radius) / speed;
            if (come > length) return false;
            gap = c.Solid.Gap(a + direction * come, b + direction * come, out point, out onLine);
            if (gap > radius + Touching) continue;
            hit = new(c, point, normal, come);
            return true;
        }
        return false;
    }

    /// <summary>Where a line comes into a collider; its beginning when that lies inside.</summary>
    static Vector3 Enter(Collider c, Vector3 a, Vector3 b)
    {
        var way = b - a;
        float length = way.Length();
        return IsWay(ref way, length) && c.Ray(a, way, length, out float distance, out _) ? a + way * distance : a;
    }

    /// <summary>Finds quickly whose box a moving box may meet. Valid until the next query.</summary>
    static ReadOnlySpan<int> Sieve(Vector3 centre, Vector3 direction, float length, Vector3 half)
    {
        Refresh();
        int count = colliders.Count, found = 0, row = near.Length;
        static Vector256<float> Load(ref float all, int at) => Vector256.LoadUnsafe(ref all, (nuint)at);
        static float Per(float way) => 1 / (MathF.Abs(way) < 1e-20f ? 1e-20f : way);       // no infinity: 0 x infinity is nothing
        var (x, y, z) = (Vector256.Create(Per(direction.X)), Vector256.Create(Per(direction.Y)), Vector256.Create(Per(direction.Z)));
        var (before, after) = (centre + half, centre - half);
        var (lowX, lowY, lowZ) = (Vector256.Create(before.X), Vector256.Create(before.Y), Vector256.Create(before.Z));
        var (highX, highY, highZ) = (Vector256.Create(after.X), Vector256.Create(after.Y), Vector256.Create(after.Z));
        var (start, end) = (Vector256<float>.Zero, Vector256.Create(length));
        ref float all = ref boxes[0];
        for (int i = 0; i < count; i += Lanes)
        {
            var (a, b) = ((Load(ref all, i) - lowX) * x, (Load(ref all, i + 3 * row) - highX) * x);
            var (enter, leave) = (Vector256.Min(a, b), Vector256.Max(a, b));
            (a, b) = ((Load(ref all, i + row) - lowY) * y, (Load(ref all, i + 4 * row) - highY) * y);
            (enter, leave) = (Vector256.Max(enter, Vector256.Min(a, b)), Vector256.Min(leave, Vector256.Max(a, b)));
            (a, b) = ((Load(ref all, i + 2 * row) - lowZ) * z, (Load(ref all, i + 5 * row) - highZ) * z);
            (enter, leave) = (Vector256.Max(enter, Vector256.Min(a, b)), Vector256.Min(leave, Vector256.Max(a, b)));
            uint met = Vector256.LessThanOrEqual(Vector256.Max(enter, start), Vector256.Min(leave, end)).ExtractMostSignificantBits();
            for (; met != 0; met &= met - 1)
            {
                int at = i + BitOperations.TrailingZeroCount(met);
                if (at < count) near[found++] = at;
            }
        }
        return near.AsSpan(0, found);
    }
}
