using System.Runtime.InteropServices;

namespace Models;

/// <summary>Finds what a ray meets among many triangles: a tree of boxes, split where it costs rays least.</summary>
sealed class Rays
{
    const int Bins = 12, LeafSize = 4;

    struct Box
    {
        public Vector3 Low, High;
        public int First, Count;        // Count 0: First is the first of two boxes inside
    }

    struct Face
    {
        public Vector3 A, AB, AC;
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
        boxes[box] = new() { Low = low, High = high, First = inside };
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
        if (size < 1e-6f) return count > 64 ? count / 2 : 0;
        int Bin(int i) => Math.Min(Bins - 1, (int)((middles[i][axis] - from) / size * Bins));
        Span<(Vector3 Low, Vector3 High, int Count)> bins = stackalloc (Vector3, Vector3, int)[Bins];
        bins.Fill((new(float.MaxValue), new(float.MinValue), 0));
        for (int i = first; i < first + count; i++)
        {
            ref var b = ref bins[Bin(i)];
            var (low, high) = Around(i, 1);
            b = (Vector3.Min(b.Low, low), Vector3.Max(b.High, high), b.Count + 1);
        }
        Span<float> right = stackalloc float[Bins];
        var all = (Low: new Vector3(float.MaxValue), High: new Vector3(float.MinValue), Count: 0);
        for (int i = Bins - 1; i > 0; i--)
        {
            all = (Vector3.Min(all.Low, bins[i].Low), Vector3.Max(all.High, bins[i].High), all.Count + bins[i].Count);
            right[i] = all.Count == 0 ? 0 : Surface(all.High - all.Low) * all.Count;
        }
        all = (new(float.MaxValue), new(float.MinValue), 0);
        var (best, cheapest) = (0, float.MaxValue);
        for (int i = 1; i < Bins; i++)
        {
            all = (Vector3.Min(all.Low, bins[i - 1].Low), Vector3.Max(all.High, bins[i - 1].High), all.Count + bins[i - 1].Count);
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

    static float Surface(Vector3 size) => size.X * size.Y + size.Y * size.Z + size.Z * size.X;

    /// <summary>The number of the nearest triangle within reach, or of the first one found if any will do; -1 when there is none.</summary>
    public int Hit(Vector3 from, Vector3 way, float reach, bool any = false)
    {
        var inverse = Vector3.One / way;
        var tree = CollectionsMarshal.AsSpan(boxes);
        Span<int> open = stackalloc int[96];
        int left = 0, found = -1;
        open[left++] = 0;
        while (left > 0)
        {
            ref var box = ref tree[open[--left]];
            if (Distance(box, from, inverse, reach) == float.MaxValue) continue;
            if (box.Count == 0)
            {
                float a = Distance(tree[box.First], from, inverse, reach), b = Distance(tree[box.First + 1], from, inverse, reach);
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
                if (MathF.Abs(det) < 1e-12f) continue;
                var s = from - f.A;
                float u = Vector3.Dot(s, p) / det;
                if (u is < 0 or > 1) continue;
                var q = Vector3.Cross(s, f.AB);
                float v = Vector3.Dot(way, q) / det, far = Vector3.Dot(f.AC, q) / det;
                if (v < 0 || u + v > 1 || far < 1e-4f || far > reach) continue;
                (reach, found) = (far, f.Number);
                if (any) return found;
            }
        }
        return found;
    }

    static float Distance(in Box box, Vector3 from, Vector3 inverse, float reach)
    {
        Vector3 a = (box.Low - from) * inverse, b = (box.High - from) * inverse, enter = Vector3.Min(a, b), leave = Vector3.Max(a, b);
        float near = MathF.Max(MathF.Max(enter.X, enter.Y), MathF.Max(enter.Z, 0));
        float far = MathF.Min(MathF.Min(leave.X, leave.Y), MathF.Min(leave.Z, reach));
        return near > far ? float.MaxValue : near;
    }
}
