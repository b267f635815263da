/*
 * Breaks a cup and follows its pieces until they vanish. Cup builds a thing with a mesh and a
 * zone, a box on a child node that catches rays; Sets finds the roots that hold the pieces. Break
 * hides the whole and shows its set, and Mend brings the whole back. Seconds is 2 here, so pieces
 * are gone after about 120 steps, and the step counts in the tests are chosen around that.
 */
using System.Numerics;
using Engine;
using Xunit;

namespace Unit;

public sealed class BreakableTests : FreshWorld
{
    public BreakableTests()
    {
        Models.Know();
        new Node("ground") { LocalPosition = new(0, -1, 0) }.Add(new BoxCollider { Size = new(100, 2, 100) });
    }

    static Breakable Cup()
    {
        var node = new Node("cup") { LocalPosition = new(0, 5, 0), LocalScale = new(2) };
        node.Add(new Mesh { Model = "cup", Paint = Color.Black });
        // The scale of 2 makes this a box from 5 to 7 in height, so the ray at height 6 goes
        // through its middle.
        new Node("zone", node).Add(new BoxCollider { Centre = new(0, .5f, 0) });
        var cup = node.Add<Breakable>();
        cup.Seconds = 2;
        return cup;
    }

    static Node[] Sets() => [.. World.Roots.Where(r => r.Name == "cup.pieces")];

    [Fact]
    public void AThingBreaksIntoPiecesThatFlyFallAndVanish()
    {
        var cup = Cup();
        Steps(2);
        var set = Assert.Single(Sets());
        Assert.False(set.IsShown);
        bool IsHit() => Physics.Ray(new(.3f, 6, -20), Vector3.UnitZ, 40, out _);
        Assert.True(IsHit());

        cup.Break(new(0, 6, -1));
        Assert.False(IsHit());
        Assert.True(set.IsShown && !cup.Get<Mesh>()!.On && set.Get<Mesh>()!.Paint == Color.Black);
        // ToArray keeps the places of this moment; a lazy Select would read the moved ones later.
        var start = set.Children.Select(c => c.Position).ToArray();
        Assert.Equal(new(-1, 6, -1), start[0]);             // where it was in the whole
        Steps(12);
        foreach (var (piece, at) in set.Children.Zip(start))
            Assert.True(Vector3.Dot(piece.Position - at, at - new Vector3(0, 6, -1)) > .1f, "flies away from the hit");
        Assert.False(IsHit());
        Steps(80);
        Assert.All(set.Children, piece => Assert.InRange(piece.Position.Y, .5f, 1.5f));
        // 12 + 80 + 40 are 132 steps, past the 120 of Seconds; the 92 before were not.
        Steps(40);
        Assert.False(set.IsShown);

        cup.Mend();
        Assert.True(IsHit() && cup.Get<Mesh>()!.On);
        cup.Break(new(0, 6, -1));
        Assert.Same(set, Assert.Single(Sets()));            // the same pieces again, whole
        Assert.Equal(start, set.Children.Select(c => c.Position));
    }

    [Fact]
    public void WhateverIsFastenedToAThingGoesWithIt()
    {
        var cup = Cup();
        var flower = new Node("flower", cup.Node).Add(new Mesh { Model = "wedge" });
        Mesh hidden = (Mesh)new Node("leaf", cup.Node).Add(new Mesh { Model = "wedge" });
        // It was off before the break, so Mend must leave it off and bring back just what Break
        // hid.
        hidden.On = false;
        cup.Break(default);
        Assert.False(flower.On);
        cup.Mend();
        Assert.True(flower.On && !hidden.On);
    }

    [Fact]
    public void AMovingThingDoesNotPressPiecesIntoTheGround()
    {
        var cup = Cup();
        var stamp = new Node("stamp") { LocalPosition = new(0, 8, 0) };
        stamp.Add(new BoxCollider { Size = new(40, 4, 40) });
        cup.Break(new(0, 6, -1));
        for (int i = 0; i < 100; i++)
        {
            // The underside, 2 below the middle, swings between 6 and 0, right down to the ground.
            // Pieces must let the stamp through: pushed by it, they would sink below .4.
            stamp.LocalPosition = new(0, 5 + 3 * MathF.Cos(i * .1f), 0);
            World.Step();
            Assert.All(Sets()[0].Children, piece => Assert.True(piece.Position.Y > .4f, $"{piece} lies at {piece.Position} in step {i}"));
        }
    }

    [Fact]
    public void ThingsThatBreakTogetherHaveTheirOwnPieces()
    {
        var cups = new[] { Cup(), Cup(), Cup() };
        Steps(2);
        foreach (var cup in cups)
        {
            cup.Break(default);
            // A second break must not bring out another set, or more than three would be shown.
            cup.Break(default);                             // it is broken already
        }
        Assert.Equal(3, Sets().Count(s => s.IsShown));
        Steps(130);
        Assert.Equal(0, Sets().Count(s => s.IsShown));
    }
}
