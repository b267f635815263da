using System.Numerics;
using Engine;

namespace Unit;

/// <summary>Small models made for tests.</summary>
static class Models
{
    /// <summary>Makes them known by name.</summary>
    public static void Know() => Resources.Know(name => name switch
    {
        "wedge" => Wedge,
        "table" => Table,
        "doll" => Doll,
        "cup" => Table,
        "cup.pieces" => Pieces,
        _ => null,
    });

    /// <summary>A ramp, 2 wide, that rises from the ground at z = -1 to height 2 at z = 1.</summary>
    static readonly MeshData Wedge = Solid(
        [new(-1, 0, -1), new(1, 0, -1), new(1, 0, 1), new(-1, 0, 1), new(-1, 2, 1), new(1, 2, 1)],
        [0, 1, 2, 0, 2, 3, 3, 2, 5, 3, 5, 4, 0, 1, 5, 0, 5, 4, 0, 3, 4, 1, 2, 5]);

    /// <summary>A box of 4 x 2 x 4 around its middle.</summary>
    static readonly MeshData Table = Solid(
        [new(-2, -1, -2), new(2, -1, -2), new(2, -1, 2), new(-2, -1, 2), new(-2, 1, -2), new(2, 1, -2), new(2, 1, 2), new(-2, 1, 2)],
        [0, 1, 2, 0, 2, 3, 4, 5, 6, 4, 6, 7, 0, 1, 5, 0, 5, 4, 1, 2, 6, 1, 6, 5, 2, 3, 7, 2, 7, 6, 3, 0, 4, 3, 4, 7]);

    /// <summary>Hips, chest, a head with an eye in it, two arms and two legs; 5 high.</summary>
    static readonly MeshData Doll = Parts(
        new("hips", -1, new(0, 2, 0), new(-.5f, -.2f, -.3f), new(.5f, .4f, .3f)),
        new("chest", 0, new(0, .4f, 0), new(-.6f, 0, -.3f), new(.6f, 1.4f, .3f)),
        new("head", 1, new(0, 1.5f, 0), new(-.5f, 0, -.5f), new(.5f, 1, .5f)),
        new("eye", 2, new(.2f, .5f, -.45f), new(-.1f, -.1f, -.1f), new(.1f, .1f, .1f)),
        new("armL", 1, new(-.8f, 1.2f, 0), new(-.2f, -1.5f, -.2f), new(.2f, .1f, .2f)),
        new("armR", 1, new(.8f, 1.2f, 0), new(-.2f, -1.5f, -.2f), new(.2f, .1f, .2f)),
        new("legL", 0, new(-.3f, -.2f, 0), new(-.2f, -1.8f, -.3f), new(.2f, .1f, .3f)),
        new("legR", 0, new(.3f, -.2f, 0), new(-.2f, -1.8f, -.3f), new(.2f, .1f, .3f)));

    /// <summary>Four quarters of a cup.</summary>
    static readonly MeshData Pieces = Parts([.. Enumerable.Range(0, 4).Select(i =>
        new MeshPart($"piece{i}", -1, new(i % 2 - .5f, .5f, i / 2 - .5f), new(-.4f), new(.4f)))]);

    static MeshData Parts(params MeshPart[] parts) => new() { Vertices = [], Indices = [], Blocks = [], Parts = parts };

    /// <summary>A convex model; the normals point away from its middle.</summary>
    public static MeshData Solid(Vector3[] corners, ushort[] indices)
    {
        var vertices = new List<MeshVertex>();
        var middle = corners.Aggregate(Vector3.Zero, (a, b) => a + b) / corners.Length;
        for (int i = 0; i < indices.Length; i += 3)
        {
            var (a, b, c) = (corners[indices[i]], corners[indices[i + 1]], corners[indices[i + 2]]);
            var n = Vector3.Normalize(Vector3.Cross(b - a, c - a));
            if (Vector3.Dot(n, (a + b + c) / 3 - middle) < 0) n = -n;
            foreach (var p in (ReadOnlySpan<Vector3>)[a, b, c])
                vertices.Add(new() { Position = p, Nx = (sbyte)(n.X * 127), Ny = (sbyte)(n.Y * 127), Nz = (sbyte)(n.Z * 127) });
        }
        var (low, high) = (corners.Aggregate(Vector3.Min), corners.Aggregate(Vector3.Max));
        return new()
        {
            Vertices = [.. vertices],
            Indices = [.. Enumerable.Range(0, vertices.Count).Select(i => (ushort)i)],
            Blocks = [new() { Vertices = vertices.Count, Indices = vertices.Count, Low = low, High = high }],
            Parts = [],
        };
    }
}
