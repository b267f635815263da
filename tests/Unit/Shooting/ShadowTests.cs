/*
 * Checks how a shadow's light camera is fitted to a box, to another camera's view and to a moving
 * node, and how AimRings judges the distance between two points. The constructor puts one light
 * camera into the world, and the tests of fitting read its size, depth and position afterwards.
 * Its target is half as wide as high, which decides the sizes expected here.
 */
using System.Numerics;
using Assets.Script.Utils;
using Engine;
using Xunit;

namespace Unit;

public sealed class ShadowTests : FreshWorld
{
    readonly Camera light;

    public ShadowTests() => light = (Camera)new Node("light").Add(new Camera { Target = new(512, 1024) });

    [Theory]
    [InlineData("-1 -2 -3", "1 2 3", 2, -3, 6)]             // it stands in the middle, and steps back
    [InlineData("4 -2 10", "14 2 12", 10, 10, 2)]           // a wide one: its picture is twice as high as wide
    public void AnEyeFitsABox(string low, string high, float size, float z, float far)
    {
        // Size is half the height of the view. The first box needs 2 for its height and 1 / .5 = 2
        // for its width; the second needs 2 for its height but 5 / .5 = 10 for its width, so the
        // width wins. The light stands at the box's lowest z, and its far plane is the box's
        // depth.
        ShadowUtils.SetLightCamera(new Bounds(At(low), At(high)), light);
        Assert.Equal((true, size, 0f, far, z), (light.Orthographic, light.Size, light.Near, light.Far, light.Node.Position.Z));
    }

    [Fact]
    public void AnEyeSeesAllThatAnotherOneSees()
    {
        light.Node.LocalAngles = new(50, 30, 0);
        var main = (Camera)new Node("main") { LocalPosition = new(3, 9, 0), LocalAngles = new(5, -20, 0) }.Add(new Camera { Near = 1, Far = 80 });
        ShadowUtils.SetLightCamera(main, light);
        // Corners of the main camera's view: x and y run from 0 to 1, and z is the depth between
        // its near plane 1 and its far plane 80.
        foreach (string corner in (string[])["0 0 1", "1 1 1", "0 0 80", "1 0 80", "0 1 80", "1 1 80"])
        {
            var seen = light.ToViewport(main.FromViewport(At(corner)));
            Assert.True(seen is { X: > -.001f and < 1.001f, Y: > -.001f and < 1.001f } && seen.Z > -.01f && seen.Z < light.Far + .01f, $"{corner} is at {seen}");
        }
    }

    [Fact]
    public void ALightFollowsWhatMovesAndFitsItAfterAWhile()
    {
        Models.Know();
        var drone = new Node("drone") { LocalPosition = new(0, 5, 30) };
        drone.Add(new Mesh { Model = "table" });
        var projector = light.Node.Add<ShadowProjector>();
        light.Node.Position = new(0, 9, 30);
        projector.addShadowCaster(drone);
        projector.trackMoving();
        drone.Position += new Vector3(7, 0, 0);
        // One step is enough to carry the light along by the same 7 units, before anything is
        // fitted anew.
        World.Step();
        Assert.Equal(new Vector3(7, 9, 30), light.Node.Position);
        for (int i = 0; i < 40; i++) World.Step();
        Assert.Equal((6, 6), (light.Size, light.Far));
        // Read again, because the fitting may have moved the light.
        var rests = light.Node.Position;
        drone.Position += Vector3.UnitY;
        World.Step();
        Assert.Equal(rests + Vector3.UnitY, light.Node.Position);
    }

    [Theory]
    [InlineData(.09f, Shooter.Shoot_Status.Aiming, CoverCrosshair.FullyCover, -8.7f)]
    [InlineData(.12f, Shooter.Shoot_Status.Aiming, CoverCrosshair.PartlyCover, -9.6f)]
    [InlineData(.12f, Shooter.Shoot_Status.Drawing, CoverCrosshair.FullyCover, -8.4f)]
    [InlineData(.3f, Shooter.Shoot_Status.Aiming, CoverCrosshair.Near, 0)]
    [InlineData(.4f, Shooter.Shoot_Status.Aiming, CoverCrosshair.Far, 0)]
    public void RingsTellHowMuchAFingerCovers(float above, Shooter.Shoot_Status phase, CoverCrosshair cover, float turn)
    {
        // Both points differ only in height, so the distance found must equal above.
        var found = AimRings.detect(new(0, 1 + above, 5), new(0, 1, 5), phase);
        Assert.Equal(cover, found.cover);
        // The two errors are added, and their sum has to stay below .001.
        Assert.Equal((above, turn), (found.distance, found.expect_rotate.X), (a, b) => MathF.Abs(a.Item1 - b.Item1) + MathF.Abs(a.Item2 - b.Item2) < .001f);
    }

    static Vector3 At(string text) => (Vector3)Fields.Parse(text, typeof(Vector3))!;
}
