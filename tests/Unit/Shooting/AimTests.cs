/*
 * Drives an AimController with simulated touches and checks where weapon, body and camera end up
 * looking. The constructor builds a rig with a body, a weapon on it and an eye, presses the finger
 * at zero and begins the touch; each test then moves the finger through Drag and reads directions
 * after the world has been stepped. Two further tests need no finger: one asks AimPolygon about a
 * series of points, the other asks CameraHelper for heights along a way.
 */
using System.Numerics;
using Engine;
using QV.Data;
using QV.Util;
using Xunit;

namespace Unit;

/// <summary>A player on a range who has nothing but a rifle in his hands.</summary>
public sealed class AimTests : FreshWorld
{
    readonly Node rig, body, weapon;
    readonly AimController aim;

    public AimTests()
    {
        (rig, var eye) = (new("rig"), new Node("eye"));
        eye.SetParent(rig);
        body = new Node("body", rig);
        weapon = new Node("weapon", body);
        aim = weapon.Add<AimController>();
        (aim.m_aimTrans, aim.m_parentTrans, aim.m_3dCamera) = (weapon, body, eye);
        // These values go into the shared GamePredata instance. The horizontal area ends at 28,
        // the angle at which the body has to stop in the test of its turning.
        var feel = GamePredata.Instance;
        (feel.HumanRotRatio, feel.HumanVerticalFreeArea, feel.HumanHorizontalFreeArea) = (new(.004f), new(-18, 18), new(-28, 28));
        aim.Init(-1.5f, 1.5f, -1.5f, 1.5f, new());
        rig.Add<DragProcessor>();
        // The press at zero is stepped once before the touch begins, so later positions count from
        // zero.
        Input.Press(Vector2.Zero);
        World.Step();
        aim.BeginTouch();
    }

    /// <summary>
    /// Takes the place where the finger ends, not a distance: 9000 followed by 8900 is a move of
    /// 100 back. The 60 steps give the aim time to settle.
    /// </summary>
    void Drag(float x, float y)
    {
        Input.Move(new(x, y));
        for (int i = 0; i < 60; i++) World.Step();
    }

    [Theory]
    [InlineData(Hand.RightHand)]
    [InlineData(Hand.LeftHand)]
    public void WhoDragsToTheRightLooksToTheRight(Hand hand)
    {
        aim.curPlayer!.curHand = hand;
        // A left-handed rig is mirrored, yet a drag to the right must still turn the view to the
        // right in the world.
        rig.LocalScale = new(hand == Hand.RightHand ? 1 : -1, 1, 1);
        Drag(10, 0);
        float little = weapon.Forward.X;
        Drag(100, 0);
        Assert.True(little > 0 && weapon.Forward.X > little && body.Forward.X > 0);
        Drag(100, 100);
        Assert.True(weapon.Forward.Y > .05f);
    }

    [Fact]
    public void WhatWasDraggedTooEarlyCounts()
    {
        Drag(100, 0);
        float there = weapon.Forward.X;
        aim.OnReset();
        aim.BeginTouch();
        // The finger stays at 100 and moves no more, so the old direction can come back only if
        // the way since the press counts.
        for (int i = 0; i < 60; i++) World.Step();
        Assert.Equal(there, weapon.Forward.X, .001f);
    }

    [Fact]
    public void TheBodyTurnsByWhatTheWeaponCanNot()
    {
        Drag(0, 10);
        Assert.Equal(0, body.LocalAngles.X);
        Drag(9000, 10);
        Assert.Equal(1.5f, weapon.LocalAngles.Y, .001f);
        Assert.Equal(28, body.LocalAngles.Y, .001f);
        Assert.Equal(body.Forward, aim.m_3dCamera!.Forward);
        // What went beyond the limit is not saved up: 100 back from 9000 already frees the body
        // from its 28 degrees.
        Drag(8900, 10);
        Assert.InRange(body.LocalAngles.Y, 23, 27);
    }

    [Fact]
    public void AGunKicksAsItIsTold()
    {
        aim.ShootWithRecoil();
        Drag(0, 0);
        Assert.Equal(0, weapon.Forward.Y);          // a rifle doesn't
        float Kick(float up, float seconds)
        {
            // Measured from the present height, because the second kick starts where the first one
            // left the weapon.
            float before = weapon.Forward.Y;
            aim.InitOffsetData(0, up, seconds);
            aim.ShootWithRecoil();
            Drag(0, 0);
            return weapon.Forward.Y - before;
        }
        float little = Kick(.5f, .12f), longer = Kick(.5f, .24f);
        Assert.True(little > 0 && longer > 2 * little, $"{little}, {longer}");
        aim.ShootWithRecoil();
        // The last kick's data still hold, so without this reset the following steps would lift
        // the weapon.
        aim.ResetRecoilVelocity();
        var rests = weapon.Forward;
        Drag(0, 0);
        Assert.Equal(rests, weapon.Forward);
    }

    [Theory]
    [InlineData(Hand.RightHand, "-.25 0", "None")]
    [InlineData(Hand.RightHand, "-.15 .15, .3 .3, .6 0, .3 .3", "Enter_Small Enter_Big None None")]
    [InlineData(Hand.LeftHand, "-.15 .15, .15 .15", "None Enter_Small")]
    public void AHandIsInTheWayFromItsSmallZoneOn(Hand hand, string way, string expected)
    {
        // One polygon serves the whole way, as it remembers what came before: .3 .3 gives
        // Enter_Big after the small zone, but None after the hand has been out at .6 0.
        var zones = new AimPolygon(.1f, hand);
        Assert.Equal(expected, string.Join(' ', way.Split(", ").Select(at => zones.inPolygon((Vector2)Fields.Parse(at, typeof(Vector2))!))));
    }

    [Theory]
    [InlineData("0 9 0", 0)]                                        // no way at all
    [InlineData("0 9 0, 0 9 40", 4)]                                // over a wall on flat ground
    [InlineData("0 9 0, 0 9 10", 0)]                                // that ends before it
    [InlineData("0 9 0, 60 9 20, 0 9 40", 0)]                       // around it
    [InlineData("900 9 0, 900 9 40", float.NegativeInfinity)]       // beyond the ground
    public void ACameraKnowsTheHighestThingBelowItsWay(string way, float expected)
    {
        new Node("ground") { LocalPosition = new(0, -1, 0) }.Add(new BoxCollider { Size = new(200, 2, 200) });
        // The wall covers x from -4 to 4 and z from 19 to 21, with its top at 4. The way by 60 9
        // 20 passes beside it.
        new Node("wall") { LocalPosition = new(0, 2, 20) }.Add(new BoxCollider { Size = new(8, 4, 2) });
        Assert.Equal(expected, CameraHelper.GetMaxHeight([.. way.Split(", ").Select(at => (Vector3)Fields.Parse(at, typeof(Vector3))!)]), .001f);
    }
}
