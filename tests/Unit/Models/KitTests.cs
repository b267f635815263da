/*
 * Builds solids and toys with the model kit and measures the triangles that come out: closed
 * edges, signed volume, counts, area and baked light. Volume and OpenEdges are open to the rest of
 * the assembly, while Count and AreaOf serve the test of the floor's light. These helpers read a
 * solid's corners in threes, one triangle after another, so the order of the list carries meaning.
 * The table of shapes holds functions rather than finished solids, because the detail has to be
 * set before a shape is made.
 */
using System.Numerics;
using Engine;
using Models;
using Xunit;

namespace Unit;

public sealed class KitTests
{
    /// <summary>
    /// The board, for example, is a unit square less a notch of 1 * .6 / 2, which leaves .7, times
    /// a thickness of .2: .14. The two boards list their outlines in opposite directions, yet both
    /// must come out positive.
    /// </summary>
    static readonly (string Name, Func<Solid> Make, float Volume)[] shapes =
    [
        ("box", () => Solid.Box(1, .5f, .3f, .05f), .15f),
        ("thin box", () => Solid.Box(1, .02f, .3f), .006f),
        ("lathe", () => Solid.Lathe(32, .02f, (0, 0), (.5f, 0), (.5f, 1), (0, 1)), .785f),
        ("ball", () => Solid.Ball(.5f, 32), .524f),
        ("board", () => Solid.Cut([new(0, 0), new(1, 0), new(1, 1), new(.5f, .4f), new(0, 1)], .2f, .02f, .03f), .14f),
        ("clockwise board", () => Solid.Cut([new(0, 1), new(1, 1), new(1, 0), new(0, 0)], .2f, .02f), .2f),
        ("star", () => Solid.Star(.5f, .1f), .036f),
        ("skin", () => Solid.Trunk(1, (0, .2f, .2f), (1, .2f, .2f)), .135f),
        ("loft", () => Solid.Loft(4, (1, 0, .2f, .2f, 1), (0, 0, .2f, .2f, 1)), .135f),
        ("tube", () => Solid.Tube(.1f, .1f, 12, 1, new(0, 0, 0), new(0, .5f, 0), new(.1f, 1, 0)), .0362f),
        ("limb", () => Solid.Limb(new(0, 0, 0), new(1, 0, 0), .2f, .2f, 24), .155f),
        ("ringlet", () => Solid.Ringlet(.5f, .1f), .097f),
        ("disc", () => Solid.Disc(.5f, .1f), .078f),
        ("mirrored", () => Solid.Box(.2f, .2f, .2f).Move(.3f, 0, 0).Mirror(), .016f),
        ("split", () => Solid.Box(1, 1, 1).Refine(.3f), 1),
    ];

    /// <summary>Three times the signed volume is what all triangles span with the origin: holes and inverted parts show at once.</summary>
    internal static float Volume(Solid s)
    {
        double sum = 0;
        // The triple product is six times the signed volume of the tetrahedron from the origin to
        // the triangle, hence the division by 6 at the end.
        for (int i = 0; i < s.Corners.Count; i += 3)
            sum += Vector3.Dot(s.Corners[i].At, Vector3.Cross(s.Corners[i + 1].At, s.Corners[i + 2].At));
        return (float)(sum / 6);
    }

    /// <summary>Edges that do not have exactly one neighbour running the other way.</summary>
    internal static int OpenEdges(Solid s)
    {
        // Corners in one place may differ in their normals and must still count as one point, so
        // positions snap to steps of 1/2000: .1 becomes 200.
        static (int, int, int) Key(Vector3 p) => ((int)MathF.Round(p.X * 2000), (int)MathF.Round(p.Y * 2000), (int)MathF.Round(p.Z * 2000));
        var edges = new Dictionary<((int, int, int), (int, int, int)), int>();
        for (int i = 0; i < s.Corners.Count; i++)
        {
            var (a, b) = (Key(s.Corners[i].At), Key(s.Corners[i % 3 == 2 ? i - 2 : i + 1].At));
            // When an edge has shrunk to a point, the other two edges of its triangle run there
            // and back and cancel out.
            if (a == b) continue;
            edges[(a, b)] = edges.GetValueOrDefault((a, b)) + 1;
            // A matched edge balances to 0. A lone one leaves 1 in its own direction and -1 in the
            // other, so counting the positive values counts it once.
            edges[(b, a)] = edges.GetValueOrDefault((b, a)) - 1;
        }
        return edges.Values.Count(n => n > 0);
    }

    [Theory, InlineData(1), InlineData(.62f), InlineData(.36f)]
    public void Shapes_are_closed_and_as_large_as_they_should_be(float detail)
    {
        foreach (var (name, make, volume) in shapes)
        {
            var s = Detail.Begin(detail, make);
            Assert.True(OpenEdges(s) == 0, $"{name} has {OpenEdges(s)} open edges");
            // An inside-out shape has a ratio near -1, which is 2 away from 1 and fails at either
            // bound. Coarse shapes cut more off the curves and get more room.
            Assert.True(MathF.Abs(Volume(s) / volume - 1) < (detail == 1 ? .1f : .32f), $"{name} holds {Volume(s)}, not {volume}");
            Assert.All(s.Corners, q => Assert.InRange(q.Normal.Length(), .999f, 1.001f));
        }
    }

    [Fact]
    public void Coarser_shapes_need_fewer_triangles_and_never_get_finer_inside()
    {
        int Count(float outer, float inner) => Detail.Begin(outer, () => Detail.Far(inner, () => Solid.Ball(1, 24))).Triangles;
        Assert.True(Count(1, 1) > Count(.6f, 1) && Count(.6f, 1) > Count(.3f, 1));
        // A finer setting inside changes nothing, and a coarser one inside gives what the same one
        // outside gives.
        Assert.Equal(Count(.3f, 1), Count(.3f, .9f));
        Assert.Equal(Count(1, .3f), Count(.3f, 1));
    }

    [Fact]
    public void Baked_light_is_dark_under_a_roof_and_splits_the_floor_only_where_its_shade_ends()
    {
        var floor = Solid.Grid(4, 4, (i, j) => (new(i - 2, 0, 2 - j), new(i, j)), flip: false).Smooth().Paint(Palette.Cream);
        var roof = Solid.Box(1, .1f, 1).Move(0, .3f, 0).Paint(Palette.Ink);
        // Must be read before the bake, which splits the triangles of this same floor.
        int before = floor.Triangles;
        Assert.All(floor.Corners, q => Assert.Equal(1, q.Normal.Y, 3));
        Bake.Light(floor, roof, new(Look.Fair, 5, .01f, Coarsest: 2, Finest: .1f));
        float Open(float x, float z) => floor.Corners.MinBy(q => (q.At - new Vector3(x, 0, z)).Length()).Light.W;
        Assert.True(Open(0, 0) < .3f && Open(2, 2) > .95f, $"{Open(0, 0)} under the roof, {Open(2, 2)} outside");
        Assert.True(floor.Triangles > before + 20, $"the floor has {floor.Triangles} triangles");
        Assert.Equal(2, Count(floor, q => q.X > 1 && q.Z > 1));        // far from the roof it is still one quad
        // The floor measures 4 by 4, and splitting may neither lose surface nor double it.
        Assert.Equal(16, AreaOf(floor), 3);
    }

    [Fact]
    public void Eyes_that_can_be_closed_leave_no_shade_on_the_face()
    {
        float Open(bool blinks)
        {
            var eye = Solid.Box(.4f, .1f, .4f).Move(0, .1f, 0).Paint(Palette.Snow);
            var face = Solid.Grid(8, 8, (i, j) => (new(i / 4f - 1, 0, 1 - j / 4f), new(i, j)), flip: false).Smooth().Paint(Palette.Cream);
            Toy toy = new Toy().Part("head", "", default, face, blinks ? eye.Blinks() : eye).FreeEyes();
            new Unbaked(new("face", Kind.Hanging, () => toy), toy).Finish();
            // Takes the corner of the face nearest the origin, which lies under the eye. Light can
            // be read there once Finish has run.
            return toy.Body.Corners.Where(static q => q.At.Y == 0 && q.Normal.Y > .9f && q.Part == 0).MinBy(static q => q.At.Length()).Light.W;
        }
        Assert.True(Open(blinks: true) > .95f && Open(blinks: false) < .5f, $"{Open(blinks: true)} where eyes were, {Open(blinks: false)} under what stays");
    }

    static int Count(Solid s, Func<Vector3, bool> inside) =>
        s.Corners.Chunk(3).Count(t => inside((t[0].At + t[1].At + t[2].At) / 3));

    static float AreaOf(Solid s) => s.Corners.Chunk(3).Sum(t => Vector3.Cross(t[1].At - t[0].At, t[2].At - t[0].At).Length() / 2);
}
