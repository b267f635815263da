/*
 * Builds a MeshData from a toy's loose triangles. Those without area are dropped, the rest are
 * parted into solid and glass, and AddBlocks halves each group until AddBlock can take the pieces.
 * These local functions share the growing lists of vertices, indices and blocks, so the order of
 * the calls is the order in the mesh. Vertices stay in the space of their own part; ToGame mirrors
 * and scales them, the joints and the bounds alike, so that they still fit together.
 */
using System.Runtime.InteropServices;

namespace Models;

/// <summary>Writes a finished toy as the game reads it: indexed, cut into blocks, left-handed (z mirrored) and enlarged.</summary>
public static class Writer
{
    /// <summary>
    /// A third of it is 21,845 triangles: even if they share no corner, their vertices are numbered
    /// 0 to 65,534 and fit a ushort. A caller's own blockTriangles has to lie between 1 and that.
    /// </summary>
    const int MostVertices = 65_535;        // that 16 bits can count

    /// <param name="size">Units of the game for a metre of the recipe.</param>
    /// <param name="blockTriangles">Larger solids are cut into blocks of their neighbourhood, so that a view can leave some out.</param>
    public static MeshData Write(Toy toy, float size, int blockTriangles = MostVertices / 3)
    {
        var corners = toy.Body.Corners;
        var vertices = new List<MeshVertex>();
        var indices = new List<ushort>();
        var blocks = new List<MeshBlock>();
        // A corner's Part is used as an index into these matrices without a mask, so a toy with
        // joints needs its Solid.Eye bits cleared before, as FreeEyes does.
        var rest = toy.Place(new Pose());
        bool HasArea(int i)
        {
            Vector3 a = ToGame(corners[i * 3].At, size), b = ToGame(corners[i * 3 + 1].At, size), c = ToGame(corners[i * 3 + 2].At, size);
            // The length is twice the area after scaling, so size has a say in what is dropped.
            return Vector3.Cross(b - a, c - a).Length() > 1e-10f;
        }
        // The first corner speaks for its triangle. A group that is missing comes back empty, and
        // AddBlocks then adds nothing.
        var all = Enumerable.Range(0, toy.Body.Triangles).Where(HasArea).ToLookup(i => corners[i * 3].Surface == Surface.Glass);
        AddBlocks([.. all[false]], 0);
        AddBlocks([.. all[true]], 1);
        return new MeshData
        {
            Vertices = [.. vertices], Indices = [.. indices], Blocks = [.. blocks],
            Parts = [.. toy.Joints.Select((j, i) => ToPart(j, i, toy, size))],
        };

        void AddBlocks(int[] triangles, int glass)
        {
            if (triangles.Length == 0) return;
            if (triangles.Length <= blockTriangles) AddBlock(triangles, glass);
            else
            {
                var (near, far) = Halve(triangles, corners);
                AddBlocks(near, glass);
                AddBlocks(far, glass);
            }
        }

        void AddBlock(int[] triangles, int glass)
        {
            var block = new MeshBlock
            {
                FirstVertex = vertices.Count, FirstIndex = indices.Count, Indices = triangles.Length * 3, Glass = glass,
                Low = new(float.MaxValue), High = new(float.MinValue),
            };
            // Starts empty for each block, because numbers count from the block's FirstVertex: a
            // vertex that two blocks use is written twice.
            var known = new Dictionary<MeshVertex, ushort>(triangles.Length, new SameBytes());
            foreach (int t in triangles)
            {
                foreach (int i in (ReadOnlySpan<int>)[t * 3, t * 3 + 2, t * 3 + 1])       // the mirror turns them round
                {
                    var v = ToVertex(corners[i], size);
                    if (!known.TryGetValue(v, out ushort number))
                    {
                        known[v] = number = (ushort)(vertices.Count - block.FirstVertex);
                        vertices.Add(v);
                        // The block's bounds enclose the toy at rest, while the vertex itself
                        // stays unplaced. A vertex met again has the same part and position, so it
                        // cannot widen them.
                        var at = rest.Length == 0 ? corners[i].At : Vector3.Transform(corners[i].At, rest[corners[i].Part]);
                        at = ToGame(at, size);
                        (block.Low, block.High) = (Vector3.Min(block.Low, at), Vector3.Max(block.High, at));
                    }
                    indices.Add(number);
                }
            }
            block.Vertices = vertices.Count - block.FirstVertex;
            blocks.Add(block);
        }
    }

    static (int[] Near, int[] Far) Halve(int[] triangles, List<Corner> corners)
    {
        var (low, high) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        foreach (int t in triangles) (low, high) = (Vector3.Min(low, corners[t * 3].At), Vector3.Max(high, corners[t * 3].At));
        var size = high - low;
        int axis = size.X > size.Y && size.X > size.Z ? 0 : size.Y > size.Z ? 1 : 2;
        int[] sorted = [.. triangles.OrderBy(t => corners[t * 3].At[axis])];
        // Cut by count and not by place, so both halves shrink even if the triangles lie on one
        // spot: 5 become 2 and 3.
        return (sorted[..(sorted.Length / 2)], sorted[(sorted.Length / 2)..]);
    }

    static Vector3 ToGame(Vector3 p, float size) => new Vector3(p.X, p.Y, -p.Z) * size;

    static MeshPart ToPart(Joint joint, int number, Toy toy, float size)
    {
        // Unlike a block's bounds, these are in the part's own space, with its joint at zero.
        var (low, high) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        foreach (ref var q in CollectionsMarshal.AsSpan(toy.Body.Corners))
        {
            if (q.Part == number) (low, high) = (Vector3.Min(low, ToGame(q.At, size)), Vector3.Max(high, ToGame(q.At, size)));
        }
        if (low.X > high.X) (low, high) = (default, default);       // nothing hangs on it
        return new(joint.Name, joint.Parent, ToGame(joint.At, size), low, high);
    }

    static MeshVertex ToVertex(in Corner q, float size)
    {
        // Values outside of 0 to 1 are clamped; .5 gives 127.5, which rounds to the even 128.
        static byte Byte(float v) => (byte)Math.Clamp(MathF.Round(v * 255), 0, 255);
        static sbyte Signed(float v) => (sbyte)Math.Clamp(MathF.Round(v * 127), -127, 127);
        return new()
        {
            Position = ToGame(q.At, size),
            Nx = Signed(q.Normal.X), Ny = Signed(q.Normal.Y), Nz = Signed(-q.Normal.Z),
            U = (Half)q.Grain.X, V = (Half)q.Grain.Y,
            R = Byte(q.Colour.X), G = Byte(q.Colour.Y), B = Byte(q.Colour.Z), Roughness = Byte(q.Roughness),
            Surface = q.Surface, Part = q.Part, Tint = q.Tint, Sway = q.Sway,
            LightR = (Half)q.Light.X, LightG = (Half)q.Light.Y, LightB = (Half)q.Light.Z, Open = (Half)q.Light.W,
        };
    }

    sealed class SameBytes : IEqualityComparer<MeshVertex>
    {
        static ReadOnlySpan<long> Words(in MeshVertex v) =>
            MemoryMarshal.Cast<byte, long>(MemoryMarshal.AsBytes(MemoryMarshal.CreateReadOnlySpan(in v, 1)));

        /// <summary>
        /// Compares bits, not numbers: 0 and -0 make two vertices.
        /// </summary>
        public bool Equals(MeshVertex a, MeshVertex b) =>
            MemoryMarshal.AsBytes(MemoryMarshal.CreateReadOnlySpan(in a, 1))
                .SequenceEqual(MemoryMarshal.AsBytes(MemoryMarshal.CreateReadOnlySpan(in b, 1)));

        public int GetHashCode(MeshVertex v)
        {
            long hash = 17;
            // Words leaves out a tail shorter than eight bytes. That only makes hashes collide,
            // since Equals looks at all bytes.
            foreach (long word in Words(v)) hash = (hash ^ word) * 0x100000001B3 ^ hash >> 29;
            return (int)(hash ^ hash >> 32);
        }
    }
}
