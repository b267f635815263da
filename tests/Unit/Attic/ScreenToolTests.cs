/*
 * Checks small components that change a node over time (fading, bobbing, showing pictures in turn,
 * closing) and the geometry of a rectangle on the ground. Each timed case adds a component, lets
 * the world run for a counted number of steps and reads the node in between, so the expected
 * values follow from steps, durations and delays.
 */
using System.Numerics;
using brosk;
using Engine;
using SkiaSharp;
using Xunit;

namespace Unit;

/// <summary>Little things that a layout can give to a node.</summary>
public sealed class ScreenToolTests : FreshWorld
{
    /// <summary>
    /// World steps in a second; the waits below are counted in it.
    /// </summary>
    const int Second = 60;

    [Fact]
    public void AGroupTakesTouchesOnlyWhenItHasCome()
    {
        var node = new Node("group");
        // Adding it brings a Group to the node and sets it to the starting value, before anything
        // is played.
        var fade = (TweenCanvasAlpha)node.Add(new TweenCanvasAlpha { from = 0, to = 1, during = 1, delay = .5f });
        var group = node.Get<Group>()!;
        Assert.Equal((0, false), (group.Alpha, group.Touch));
        fade.Play();
        // Half of this second goes to the delay and half to the fade, so the group is about half
        // visible and still takes no touches.
        Steps(Second);
        Assert.InRange(group.Alpha, .45f, .55f);
        Assert.False(group.Touch);
        Steps(Second);
        Assert.Equal((1, true), (group.Alpha, group.Touch));
        fade.PlayReverse();                     // only the first run waits
        Steps(Second / 2);
        Assert.InRange(group.Alpha, .45f, .55f);
        fade.Stop();
        Steps(Second);
        Assert.InRange(group.Alpha, .45f, .55f);
    }

    [Fact]
    public void ADiscBobsWithoutEnd()
    {
        var node = new Node("disc");
        node.Add<Rect>().At = new(3, 10);
        // From y = 10 it is at 30 after one second and back after two. The 99 for x has no effect.
        // The ranges leave room for a step more or less.
        node.Add(new TweenMoveRectTransformOffset { offset = new(99, 20), during = 1, forever = true, playOnAwake = true });
        Steps(Second);
        Assert.InRange(node.Rect!.At.Y, 29, 30);
        Steps(Second);
        Assert.InRange(node.Rect.At.Y, 10, 11);
        Assert.Equal(3, node.Rect.At.X);
    }

    [Fact]
    public void PicturesFollowEachOtherOnce()
    {
        var node = new Node("coin");
        node.Add<Rect>();
        var image = node.Add<Image>();
        Sprite[] all = [Empty(), Empty(), Empty()];
        var frames = (SequenceOfFramesAni)node.Add(new SequenceOfFramesAni { mImage = image, mSequenceSprite = [.. all], intervals = .1f, loopTimes = 1 });
        var seen = new List<int>();
        for (int i = 0; i < Second; i++)
        {
            World.Step();
            // Notes a picture only when it changes. Whatever the image shows before the first
            // change is not in the list and is passed over.
            if (Array.IndexOf(all, image.Sprite) is >= 0 and var at && (seen.Count == 0 || seen[^1] != at)) seen.Add(at);
        }
        // The first change is to the second picture, and the single round ends back at the first.
        Assert.Equal([1, 2, 0], seen);
        Assert.False(frames.isPlay);

        // Builds a new sprite at each call, so that the three can be told apart.
        static Sprite Empty()
        {
            using var recorder = new SKPictureRecorder();
            recorder.BeginRecording(new(0, 0, 1, 1));
            using var picture = recorder.EndRecording();
            return Sprite.FromBytes("empty", Sprite.ToBytes(new(1, 1), null, picture, null))!;
        }
    }

    [Fact]
    public void WhatOnlyTellsSomethingClosesByItself()
    {
        var node = new Node("tip");
        int closed = 0;
        var button = node.Add<Button>();
        button.Clicked += () => closed++;
        node.Add(new LifeControl { lifeTime = 1, closeButton = button });
        Steps(Second / 2);
        node.Shown = false;
        node.Shown = true;                      // its time begins anew
        // 45 steps after being shown again it is still open; without the new beginning it would
        // have had 1.25 seconds of its 1.
        Steps(Second * 3 / 4);
        Assert.Equal(0, closed);
        Steps(Second);
        Assert.Equal(1, closed);
    }

    [Theory]
    [InlineData(0, 5, 0, true)]
    [InlineData(2, 0, 0, false)]
    [InlineData(.9f, 0, -.9f, true)]
    [InlineData(0, 0, 1.1f, false)]
    public void ARectangleOnTheGround(float x, float y, float z, bool isIn)
    {
        var corners = Utils.GetRectangle(default, default, new(2, 2));
        Assert.Equal([new(1, 0, 1), new(1, 0, -1), new(-1, 0, -1), new(-1, 0, 1)], corners);
        // Only x and z count, so a point 5 above the middle is inside. A polygon without corners
        // holds nothing.
        Assert.Equal(isIn, Utils.IsPointInPolygon(new Vector3(x, y, z), corners));
        Assert.False(Utils.IsPointInPolygon(default, []));
    }
}
