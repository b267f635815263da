/*
 * Checks that a footprint follows the mesh part that stands on the ground, and not the node that
 * carries the mesh, and goes out when that part is lifted.
 */
using System.Numerics;
using Engine;
using Xunit;

namespace Unit;

public sealed class FootprintTests : FreshWorld
{
    [Fact]
    public void ItGoesAlongWithThePartThatCarriesTheFeet()
    {
        Vector3[] corners = [new(-1, 0, -1), new(1, 0, -1), new(0, 0, 1), new(0, 2, 0)];
        var solid = Models.Solid(corners, [0, 1, 2, 0, 1, 3, 1, 2, 3, 2, 0, 3]);
        var cone = new MeshData { Vertices = solid.Vertices, Indices = solid.Indices, Blocks = solid.Blocks, Parts = [new("cone", -1, default, new(-1, 0, -1), new(1, 2, 1))] };
        Resources.Know(name => name == "cone" ? cone : null);
        // The box is 2 high and centred at -1, so its top lies at 0, just where the base of the
        // cone stands.
        new Node("ground") { LocalPosition = new(0, -1, 0), Layer = Layers.Number("Ground") }.Add(new BoxCollider { Size = new(100, 2, 100) });
        var node = new Node("walks");
        var mesh = (Mesh)node.Add(new Mesh { Model = "cone" });
        node.Add<Footprint>();
        World.Step();
        var spot = node.Find("footprint")!;
        Assert.Equal((0, true), (spot.Position.X, spot.Get<Mark>()!.On));
        // Only the part moves while "walks" stays at 0, so a footprint tied to the node would fail
        // here.
        mesh.Parts[0].LocalPosition += new Vector3(3, 0, 0);
        World.Step();
        Assert.Equal(3, spot.Position.X, .01f);
        // The part now hangs 4 units above the ground, too high to leave a mark.
        mesh.Parts[0].LocalPosition += new Vector3(0, 4, 0);
        World.Step();
        Assert.False(spot.Get<Mark>()!.On);
    }
}
