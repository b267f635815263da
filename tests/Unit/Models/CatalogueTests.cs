/*
 * Builds the models of the catalogue in all their forms and checks the meshes: whether they can be
 * drawn, whether a recipe repeats itself, whether broken things consist of closed pieces, and
 * whether a model survives being packed. All hands out names with functions that build on demand,
 * so the building happens inside the parallel loops. These share their findings through concurrent
 * collections.
 */
using System.Collections.Concurrent;
using System.Numerics;
using Engine;
using Models;
using Xunit;

namespace Unit;

public sealed class CatalogueTests
{
    static IEnumerable<(string Name, Func<Unbaked> Make)> All() =>
        from m in Catalogue.Models
        from form in Enumerable.Range(0, m.Forms.Count)
        select (m.NameOf(form), (Func<Unbaked>)(() => m.Make(form)));

    [Fact]
    public void Every_model_is_fit_for_the_card()
    {
        // Faults are gathered instead of asserted one by one, so a single run names all the models
        // that have any.
        var faults = new ConcurrentBag<string>();
        Parallel.ForEach(All(), m =>
        {
            var data = m.Make().Write();
            if (data.Indices.Length == 0) faults.Add($"{m.Name} is empty");
            if (data.Parts.Length > MeshData.MaxParts) faults.Add($"{m.Name} has {data.Parts.Length} parts");
            if (data.Parts.Select(p => p.Name).Distinct().Count() < data.Parts.Length) faults.Add($"{m.Name} has two parts of one name");
            // A length that is not finite betrays a bad coordinate. A model without parts may
            // still use part 0, hence the Max.
            int broken = data.Vertices.Count(v => !float.IsFinite(v.Position.Length()) || MathF.Abs(Normal(v).Length() - 1) > .02f
                || v.Part >= Math.Max(1, data.Parts.Length));
            if (broken > 0) faults.Add($"{m.Name} has {broken} broken corners");
            foreach (var b in data.Blocks) if (FaultOf(data, b) is { } fault) faults.Add($"{m.Name} {fault}");
        });
        Assert.Empty(faults);
    }

    /// <summary>
    /// The components are stored as whole numbers with 127 for 1; this rounding is why a normal's
    /// length may be off by .02.
    /// </summary>
    static Vector3 Normal(in MeshVertex v) => new Vector3(v.Nx, v.Ny, v.Nz) / 127;

    static string? FaultOf(MeshData data, MeshBlock b)
    {
        if (b.Vertices is < 3 or > 65_535) return $"has a block of {b.Vertices} corners";
        var (flat, inward) = (0, 0);
        for (int i = b.FirstIndex; i < b.FirstIndex + b.Indices; i += 3)
        {
            // Indices count from the block's first corner. They are checked before use, so no
            // corner of another block is read below.
            if (data.Indices.AsSpan(i, 3).ContainsAnyExceptInRange((ushort)0, (ushort)(b.Vertices - 1))) return "points outside its block";
            var (p, q, r) = (data.Vertices[b.FirstVertex + data.Indices[i]], data.Vertices[b.FirstVertex + data.Indices[i + 1]],
                data.Vertices[b.FirstVertex + data.Indices[i + 2]]);
            // Its length is twice the triangle's area and its direction the side the triangle
            // faces, so a negative product with the normals means it is wound the wrong way.
            var face = Vector3.Cross(q.Position - p.Position, r.Position - p.Position);
            if (face.Length() == 0) flat++;
            if (Vector3.Dot(face, Normal(p) + Normal(q) + Normal(r)) < 0) inward++;
        }
        // No flat triangle is allowed, but one in fifty may look inwards: 3000 indices are 1000
        // triangles, of which 20 pass.
        return flat > 0 ? $"has {flat} triangles without area" : inward > b.Indices / 150 ? $"has {inward} triangles that look inwards"
            : null;
    }

    [Fact]
    public void The_same_recipe_gives_the_same_model_whatever_is_built_beside_it()
    {
        var first = new ConcurrentDictionary<string, string>();
        Parallel.ForEach(All(), m => first[m.Name] = m.Make().Key());
        // The reverse order gives each model other neighbours than before, so state shared between
        // builds would show.
        Parallel.ForEach(All().Reverse(), m => Assert.Equal(first[m.Name], m.Make().Key()));        // beside others
    }

    [Fact]
    public void Broken_things_are_closed_pieces_of_about_the_whole_size()
    {
        foreach (var m in Catalogue.Models.Where(m => m.Name.EndsWith(".pieces")))
        {
            var toy = m.Make(0).Toy;
            Assert.InRange(toy.Joints.Count, 6, 12);
            for (int i = 0; i < toy.Joints.Count; i++)
            {
                var piece = new Solid();
                // Each joint carries one piece, so the corners of its part must form a closed
                // solid by themselves.
                piece.Corners.AddRange(toy.Body.Corners.Where(q => q.Part == i));
                Assert.True(KitTests.OpenEdges(piece) == 0 && KitTests.Volume(piece) > 0, $"{m.Name}: piece {i} is open or inside out");
            }
            var (low, high) = toy.Posed().Bounds();
            // Cuts off ".pieces", seven characters, to find the whole model, which must exist
            // exactly once.
            var (wholeLow, wholeHigh) = Catalogue.Models.Single(w => w.Name == m.Name[..^7]).Make(0).Toy.Posed().Bounds();
            Assert.True((high - low - (wholeHigh - wholeLow))
                .Length() < .12f, $"{m.Name} is {high - low}, the whole is {wholeHigh - wholeLow}");
        }
    }

    [Fact]
    public void A_model_comes_back_from_a_pack_as_anybody_sees_it()
    {
        var data = Catalogue.Models.Single(m => m.Name == "duck").Make(1).Finish();
        string file = Path.Combine(Path.GetTempPath(), $"duck{Environment.ProcessId}.pack");
        try
        {
            Pack.Write(file, [("Duck~1", data.Squeeze())]);
            // Disposed at the end of the try block, so the file is closed before it is deleted.
            using var pack = new Pack(file);
            // Written as "Duck~1" and asked for as "duck~1": the case of a name must not matter.
            var back = MeshData.Unfold(pack["duck~1"]);
            Assert.Equal(data.Vertices.Length, back.Vertices.Length);
            Assert.All(data.Vertices.Zip(back.Vertices), pair =>
            {
                var (was, now) = pair;
                // Positions may lose up to .0005 and light two percent; normals, colours, surface
                // and part must come back exactly.
                Assert.InRange((was.Position - now.Position).Length(), 0, .0005f);
                Assert.InRange((float)now.LightG / MathF.Max((float)was.LightG, .001f), .98f, 1.02f);
                Assert.Equal((was.Nx, was.Ny, was.Nz, was.R, was.G, was.B, was.Surface, was.Part), (now.Nx, now.Ny, now.Nz, now.R, now.G, now.B, now.Surface, now.Part));
            });
            Assert.Equal(data.Indices, back.Indices);
            Assert.Equal(data.Blocks, back.Blocks);
            Assert.Equal(data.Parts, back.Parts);
        }
        finally { File.Delete(file); }
    }
}
