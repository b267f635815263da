/*
 * Builds a tree of boxes over triangles once, then answers which of them a ray meets. The
 * constructor keeps each triangle as a corner and two edges; Build makes the boxes from the root
 * down, and Split reorders the faces so that a leaf is one unbroken run of them. One Hit follows a
 * single ray, the other follows a Bundle of eight and hands unclear cases to the first. Both only
 * read the tree and keep their list of open boxes on their own stack, so Bake can ask from
 * parallel loops.
 */
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Models;

/// <summary>Finds what a ray meets among many triangles: a tree of boxes, split where it costs rays least.</summary>
sealed class Rays
{
    /// <summary>
    /// Up to LeafSize faces are never split. A leaf may hold more, up to 64, if their middles
    /// nearly coincide.
    /// </summary>
    const int Bins = 12, LeafSize = 4;

    struct Box
    {
        public Vector3 Low, High;
        /// <summary>
        /// The axes 0, 1 and 2 are stored as -1, -2 and -3, so that axis 0 differs from an empty
        /// leaf. In a leaf, First and Count are a run in faces.
        /// </summary>
        public int First, Count;        // below 0: First is the first of two boxes inside, which lie side by side on the axis ~Count
    }

    struct Face
    {
        public Vector3 A, AB, AC;
        /// <summary>
        /// The triangle's place in the constructor's list, kept because Split moves faces about.
        /// Callers use it to look up their own data.
        /// </summary>
        public int Number;
    }

    readonly List<Box> boxes = [];
    readonly Face[] faces;

    public Rays(ReadOnlySpan<Corner> corners)
    {
        faces = new Face[corners.Length / 3];
        var middles = new Vector3[faces.Length];
        for (int i = 0; i < faces.Length; i++)
        {
            var a = corners[i * 3].At;
            faces[i] = new() { A = a, AB = corners[i * 3 + 1].At - a, AC = corners[i * 3 + 2].At - a, Number = i };
            middles[i] = a + (faces[i].AB + faces[i].AC) / 3;
        }
        boxes.Add(default);
        Build(0, 0, faces.Length, middles);
    }

    void Build(int box, int first, int count, Vector3[] middles)
    {
        var (low, high) = Around(first, count);
        var (from, to) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        // The axis is chosen by the spread of the middles, not of the whole faces, since Split
        // sorts by middles.
        foreach (var m in middles.AsSpan(first, count)) (from, to) = (Vector3.Min(from, m), Vector3.Max(to, m));
        var size = to - from;
        int axis = size.X > size.Y && size.X > size.Z ? 0 : size.Y > size.Z ? 1 : 2;
        int left = count <= LeafSize ? 0 : Split(first, count, middles, axis, from[axis], size[axis]);
        if (left == 0)
        {
            boxes[box] = new() { Low = low, High = high, First = first, Count = count };
            return;
        }
        int inside = boxes.Count;
        boxes[box] = new() { Low = low, High = high, First = inside, Count = ~axis };
        // Both places are taken before either side is built. Otherwise the boxes inside the first
        // would come between them, and First + 1 would no longer be its neighbour.
        boxes.Add(default);
        boxes.Add(default);
        Build(inside, first, left, middles);
        Build(inside + 1, first + left, count - left, middles);
    }

    /// <summary>
    /// Sorts the faces to both sides of the cheapest plane; returns how many lie left of it, 0 when they should stay together.
    /// </summary>
    int Split(int first, int count, Vector3[] middles, int axis, float from, float size)
    {
        // No plane can part middles that lie in one spot. Up to 64 faces then stay one leaf; more
        // are cut by count as they lie, 100 into 50 and 50.
        if (size < 1e-6f) return count > 64 ? count / 2 : 0;
        // With from 0 and size 6, a middle at 3 falls into bin 6. The one at the far end would get
        // 12 and is held at 11.
        int Bin(int i) => Math.Min(Bins - 1, (int)((middles[i][axis] - from) / size * Bins));
        Span<(Vector3 Low, Vector3 High, int Count)> bins = stackalloc (Vector3, Vector3, int)[Bins];
        bins.Fill((new(float.MaxValue), new(float.MinValue), 0));
        for (int i = first; i < first + count; i++)
        {
            ref var b = ref bins[Bin(i)];
            var (low, high) = Around(i, 1);
            b = (Vector3.Min(b.Low, low), Vector3.Max(b.High, high), b.Count + 1);
        }
        // right[i] is the cost of bins i to 11. Summed from the far end first, it lets the loop
        // below price each plane in a single pass.
        Span<float> right = stackalloc float[Bins];
        var all = (Low: new Vector3(float.MaxValue), High: new Vector3(float.MinValue), Count: 0);
        for (int i = Bins - 1; i > 0; i--)
        {
            all = (Vector3.Min(all.Low, bins[i].Low), Vector3.Max(all.High, bins[i].High), all.Count + bins[i].Count);
            // An empty side has an inside-out box, whose surface means nothing.
            right[i] = all.Count == 0 ? 0 : Surface(all.High - all.Low) * all.Count;
        }
        all = (new(float.MaxValue), new(float.MinValue), 0);
        var (best, cheapest) = (0, float.MaxValue);
        for (int i = 1; i < Bins; i++)
        {
            all = (Vector3.Min(all.Low, bins[i - 1].Low), Vector3.Max(all.High, bins[i - 1].High), all.Count + bins[i - 1].Count);
            // A plane with all faces on one side parts nothing, and Build would go on with the
            // same faces for ever.
            if (all.Count == 0 || all.Count == count) continue;
            float cost = Surface(all.High - all.Low) * all.Count + right[i];
            if (cost < cheapest) (best, cheapest) = (i, cost);
        }
        int left = first;
        for (int i = first; i < first + count; i++)
        {
            if (Bin(i) >= best) continue;
            (faces[i], faces[left]) = (faces[left], faces[i]);
            (middles[i], middles[left]) = (middles[left], middles[i]);
            // Faces and middles are swapped together, so that an index still means the same
            // triangle in both. What lies before left belongs to the near side.
            left++;
        }
        return left - first;
    }

    (Vector3 Low, Vector3 High) Around(int first, int count)
    {
        var (low, high) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        foreach (ref var f in faces.AsSpan(first, count))
        {
            low = Vector3.Min(Vector3.Min(low, f.A), Vector3.Min(f.A + f.AB, f.A + f.AC));
            high = Vector3.Max(Vector3.Max(high, f.A), Vector3.Max(f.A + f.AB, f.A + f.AC));
        }
        return (low, high);
    }

    /// <summary>
    /// Half the surface of a box. The missing factor 2 is the same for each plane, so the cheapest
    /// stays the cheapest.
    /// </summary>
    static float Surface(Vector3 size) => size.X * size.Y + size.Y * size.Z + size.Z * size.X;

    /// <summary>The number of the nearest triangle within reach, or of the first one found if any will do; -1 when there is none.</summary>
    public int Hit(Vector3 from, Vector3 way, float reach, bool any = false)
    {
        var inverse = Vector3.One / way;
        var tree = CollectionsMarshal.AsSpan(boxes);
        // Opening a box takes one entry and adds at most two, so the list grows by at most one a
        // level: 96 places do for 95 levels of boxes within boxes.
        Span<int> open = stackalloc int[96];
        int left = 0, found = -1;
        open[left++] = 0;
        while (left > 0)
        {
            ref var box = ref tree[open[--left]];
            // Tested again although it was before it was put here: a hit found since may have
            // shortened reach.
            if (Distance(box, from, inverse, reach) == float.MaxValue) continue;
            if (box.Count < 0)
            {
                float a = Distance(tree[box.First], from, inverse, reach), b = Distance(tree[box.First + 1], from, inverse, reach);
                // The nearer box goes on last and so comes off first; a hit in it may spare the
                // farther one. float.MaxValue marks a box that is missed.
                if (a > b)
                {
                    if (a < float.MaxValue) open[left++] = box.First;
                    open[left++] = box.First + 1;
                }
                else if (a < float.MaxValue)
                {
                    if (b < float.MaxValue) open[left++] = box.First + 1;
                    open[left++] = box.First;
                }
                continue;
            }
            foreach (ref var f in faces.AsSpan(box.First, box.Count))
            {
                var p = Vector3.Cross(way, f.AC);
                float det = Vector3.Dot(f.AB, p);
                // The ray runs along the triangle's plane, or the triangle has no area. The sign
                // is not looked at, so backs are hit too, which Bake needs to know what is buried.
                if (MathF.Abs(det) < 1e-12f) continue;
                var s = from - f.A;
                float u = Vector3.Dot(s, p) / det;
                if (u is < 0 or > 1) continue;
                var q = Vector3.Cross(s, f.AB);
                float v = Vector3.Dot(way, q) / det, far = Vector3.Dot(f.AC, q) / det;
                // far counts in lengths of way. Hits closer than 1e-4 are left out, and as reach
                // shrinks with each hit, the last one found is the nearest.
                if (v < 0 || u + v > 1 || far < 1e-4f || far > reach) continue;
                (reach, found) = (far, f.Number);
                if (any) return found;
            }
        }
        return found;
    }

    /// <summary>The same for eight rays from one point, each with a reach of its own: many times quicker than one by one.</summary>
    public Vector256<int> Hit(Vector3 from, in Bundle ways, Vector256<float> reach)
    {
        const float Same = 2e-5f;       // metres between triangles that lie in one place
        var (x, y, z) = (ways.X, ways.Y, ways.Z);
        var (overX, overY, overZ) = (Vector256<float>.One / x, Vector256<float>.One / y, Vector256<float>.One / z);
        // whole keeps the first reaches, since reach shrinks with the hits and a ray that is asked
        // again must start afresh.
        var (found, doubtful, whole) = (Vector256.Create(-1), Vector256<int>.Zero, reach);
        var tree = CollectionsMarshal.AsSpan(boxes);
        Span<int> open = stackalloc int[96];
        int left = 0;
        open[left++] = 0;
        while (left > 0)
        {
            ref var box = ref tree[open[--left]];
            Vector3 low = box.Low - from, high = box.High - from;
            Vector256<float> lowX = low.X * overX, lowY = low.Y * overY, lowZ = low.Z * overZ;
            Vector256<float> highX = high.X * overX, highY = high.Y * overY, highZ = high.Z * overZ;
            var enter = Max(Max(Min(lowX, highX), Min(lowY, highY)), Max(Min(lowZ, highZ), Vector256<float>.Zero));
            // The margin also opens boxes just behind a hit, or a second triangle in the same
            // place could go unnoticed. A reach of -1 stays below enter, so such a ray opens
            // nothing.
            var leave = Min(Min(Max(lowX, highX), Max(lowY, highY)), Min(Max(lowZ, highZ), reach + Vector256.Create(Same)));
            if (!Vector256.LessThanOrEqualAny(enter, leave)) continue;
            if (box.Count < 0)
            {
                // One order serves all eight, taken from their mean direction: if it points up the
                // axis, the lower box comes first. A poor guess costs time only.
                int near = ways.Middle[~box.Count] > 0 ? 0 : 1;
                open[left++] = box.First + 1 - near;
                open[left++] = box.First + near;
                continue;
            }
            foreach (ref var f in faces.AsSpan(box.First, box.Count))
            {
                // The rays share their start, so these two are the same for all eight and are
                // worked out once.
                Vector3 s = from - f.A, q = Vector3.Cross(s, f.AB);
                Vector256<float> pX = y * f.AC.Z - z * f.AC.Y, pY = z * f.AC.X - x * f.AC.Z, pZ = x * f.AC.Y - y * f.AC.X;
                var det = f.AB.X * pX + f.AB.Y * pY + f.AB.Z * pZ;
                var u = (s.X * pX + s.Y * pY + s.Z * pZ) / det;
                var v = (x * q.X + y * q.Y + z * q.Z) / det;
                var far = Vector256.Create(Vector3.Dot(f.AC, q)) / det;
                var meets = Vector256.LessThanOrEqual(Vector256<float>.Zero, Min(u, v)) & Vector256.LessThanOrEqual(u
                    + v, Vector256<float>.One)
                    & Vector256.LessThanOrEqual(Vector256.Create(1e-4f), far) & Vector256.LessThanOrEqual(Vector256.Create(1e-12f), Vector256.Abs(det));
                var nearer = (meets & Vector256.LessThanOrEqual(far, reach)).AsInt32();
                var same = (meets & Vector256.LessThanOrEqual(Vector256.Abs(far - reach), Vector256.Create(Same))).AsInt32();
                // A clearly nearer hit clears the doubt, one within Same of an earlier hit raises
                // it. After a hit at 2, one at 1.5 is certain, but one at 1.99999 is both nearer
                // and doubtful. This has to come before reach and found change, as it compares
                // with the earlier hit.
                doubtful = Vector256.AndNot(doubtful, nearer) | same & ~Vector256.Equals(found, Vector256.Create(-1));
                reach = Vector256.ConditionalSelect(nearer.AsSingle(), far, reach);
                found = Vector256.ConditionalSelect(nearer, Vector256.Create(f.Number), found);
            }
        }
        // Which of two triangles in one place is met depends on the way through the boxes: each ray's own one decides. So it does for a ray
        // that keeps to the plane of an axis, which may run along the side of a box.
        doubtful |= Vector256.Equals(x * y * z, Vector256<float>.Zero).AsInt32();
        // Goes through the set bits from the lowest, each step clearing one: 1010 in binary asks
        // again for rays 1 and 3.
        for (uint some = doubtful.ExtractMostSignificantBits(); some != 0; some &= some - 1)
        {
            int i = BitOperations.TrailingZeroCount(some);
            found = found.WithElement(i, Hit(from, new(x[i], y[i], z[i]), whole[i]));
        }
        return found;

        // What these do with numbers that are none is of no matter, and they take half the time.
        static Vector256<float> Min(Vector256<float> a, Vector256<float> b) => Vector256.MinNative(a, b);
        static Vector256<float> Max(Vector256<float> a, Vector256<float> b) => Vector256.MaxNative(a, b);
    }

    /// <summary>
    /// Gives the distance at which the ray enters the box, 0 if it starts inside, float.MaxValue if
    /// it misses. For a box from 2 to 4 straight ahead that is 2 with a reach of 10, but a miss
    /// with a reach of 1.
    /// </summary>
    static float Distance(in Box box, Vector3 from, Vector3 inverse, float reach)
    {
        Vector3 a = (box.Low - from) * inverse, b = (box.High - from) * inverse, enter = Vector3.Min(a, b), leave = Vector3.Max(a, b);
        float near = MathF.Max(MathF.Max(enter.X, enter.Y), MathF.Max(enter.Z, 0));
        float far = MathF.Min(MathF.Min(leave.X, leave.Y), MathF.Min(leave.Z, reach));
        return near > far ? float.MaxValue : near;
    }
}
