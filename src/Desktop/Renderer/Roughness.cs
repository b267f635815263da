using System.Numerics;
using System.Runtime.InteropServices;
using Engine;

namespace Desktop;

/// <summary>
/// Finds the few triangles of a model that still matter where everything is blurred, such as around a scope. Corners that lie together
/// become one of them: that of the largest triangle, so that no daisy colours the lawn.
/// </summary>
static class Roughness
{
    const int Few = 300;                        // triangles that aren't worth it
    const float Cell = .08f;                    // of a thing's width, in which corners lie together
    const float FarCell = .012f;                // the same for scenery, of its distance from the player
    static readonly Vector3 eye = new(0, 12.75f, 0);

    /// <summary>All indices of the model with those of its rough form behind them, and its blocks with these.</summary>
    public static (ushort[] Indices, MeshBlock[] Blocks) Add(MeshData data)
    {
        if (data.Indices.Length < 3 * Few) return (data.Indices, data.Blocks);
        var indices = new List<ushort>(data.Indices);
        var blocks = (MeshBlock[])data.Blocks.Clone();
        var (low, high) = data.Bounds();
        var size = high - low;
        float cell = (size.X + size.Y + size.Z - MathF.Max(size.X, MathF.Max(size.Y, size.Z))) / 2 * Cell;
        var cells = new Dictionary<long, int>(data.Vertices.Length / blocks.Length);
        foreach (ref var block in blocks.AsSpan())
        {
            cells.Clear();
            var vertices = data.Vertices.AsSpan(block.FirstVertex, block.Vertices);
            var triangles = data.Indices.AsSpan(block.FirstIndex, block.Indices);
            float[] areas = Areas(vertices, triangles);
            int[] cellOf = new int[vertices.Length], leads = new int[vertices.Length];
            for (int i = 0; i < vertices.Length; i++)
            {
                long key = blocks.Length > 2 ? FarCellOf(vertices[i].Position) : Key(vertices[i].Position / cell, vertices[i].Part);
                ref int place = ref CollectionsMarshal.GetValueRefOrAddDefault(cells, key, out bool isKnown);
                if (!isKnown) leads[place = cells.Count - 1] = i;
                else if (areas[i] > areas[leads[place]]) leads[place] = i;
                cellOf[i] = place;
            }
            int start = indices.Count;
            for (int i = 0; i < triangles.Length; i += 3)
            {
                var (a, b, c) = (cellOf[triangles[i]], cellOf[triangles[i + 1]], cellOf[triangles[i + 2]]);
                if (a != b && b != c && c != a) indices.AddRange([(ushort)leads[a], (ushort)leads[b], (ushort)leads[c]]);
            }
            (block.FirstIndex, block.Indices) = (start, indices.Count - start);
        }
        return ([.. indices], blocks);
    }

    /// <summary>The area of the largest triangle at each corner.</summary>
    static float[] Areas(ReadOnlySpan<MeshVertex> vertices, ReadOnlySpan<ushort> triangles)
    {
        float[] areas = new float[vertices.Length];
        for (int i = 0; i < triangles.Length; i += 3)
        {
            var (a, b, c) = (triangles[i], triangles[i + 1], triangles[i + 2]);
            float area = Vector3.Cross(vertices[b].Position - vertices[a].Position, vertices[c].Position - vertices[a].Position).LengthSquared();
            (areas[a], areas[b], areas[c]) = (MathF.Max(areas[a], area), MathF.Max(areas[b], area), MathF.Max(areas[c], area));
        }
        return areas;
    }

    static long FarCellOf(Vector3 at)
    {
        int step = MathF.ILogB(Vector3.Distance(at, eye) * FarCell);
        return Key(at * MathF.ScaleB(1, -step), step);
    }

    static long Key(Vector3 cell, int kind)
    {
        static long Part(float at) => (ushort)(short)MathF.Round(at);
        return Part(cell.X) << 48 | Part(cell.Y) << 32 | Part(cell.Z) << 16 | (ushort)kind;
    }
}
