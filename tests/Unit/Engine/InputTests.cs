/*
 * Feeds presses, moves and releases into Input between steps and checks what each later step sees
 * of them. Seen runs the steps and writes down the touches of each as text, with commas between
 * steps and plus signs between touches. An empty place therefore means a step without a touch.
 */
using System.Numerics;
using Engine;
using Xunit;

namespace Unit;

public sealed class InputTests : FreshWorld
{
    /// <summary>Lets steps pass and tells what each of them saw of the touches: phase, position, movement.</summary>
    static string Seen(int count)
    {
        var seen = new List<string>();
        for (int i = 0; i < count; i++)
        {
            World.Step();
            seen.Add(string.Join('+', Input.Touches.Select(t => $"{t.Phase} {t.Position.X} {t.Movement.X}")));
        }
        return string.Join(", ", seen);
    }

    static Vector2 At(float x) => new(x, 0);

    [Fact]
    public void AClickWithinOnePictureLastsTwoSteps()
    {
        // Both clicks come before a single step. Each has to show its beginning and its end in
        // separate steps, with an empty one between, or the game would miss a click.
        Input.Press(At(10));
        Input.Release();
        Input.Press(At(50));
        Input.Release();
        Assert.Equal("Began 10 0, Ended 10 0, , Began 50 0, Ended 50 0, , ", Seen(7));
    }

    [Fact]
    public void ATouchThatIsTakenAwayIsNotLetGo()
    {
        Input.Press(At(10));
        Input.Cancel();
        Input.Press(At(50));
        Assert.Equal("Began 10 0, Cancelled 10 0, , Began 50 0", Seen(4));
    }

    [Fact]
    public void AHeldButtonMovesAndRestsAndLosesNothing()
    {
        Input.Press(At(10));
        Input.Move(At(12));
        Input.Move(At(18));
        // Both moves fall into one step, so it sees only the last place, with the whole way from
        // 10 to 18 as movement.
        Assert.Equal("Began 10 0, Moved 18 8, Resting 18 0", Seen(3));
        Input.Move(At(30));
        Input.Release();
        // The touch is already released at 30, so this moves the pointer but no longer the touch,
        // which ends where it was let go.
        Input.Move(At(90));
        Assert.Equal("Ended 30 12, ", Seen(2));
        Assert.Equal(At(90), Input.Pointer);
    }

    [Fact]
    public void StepsOfOnePictureShareTheMovement()
    {
        Input.Press(At(0));
        Seen(1);
        // Without sharing, the first step would take the whole 40. Spread over four steps, each
        // gets 10, and the fifth rests.
        Input.ShareOver(4);
        Input.Move(At(20));
        Input.Move(At(40));
        Assert.Equal("Moved 10 10, Moved 20 10, Moved 30 10, Moved 40 10, Resting 40 0", Seen(5));
    }

    [Fact]
    public void TouchesKeepTheOrderInWhichTheyBegan()
    {
        // The finger numbers are out of order on purpose: the list goes by beginning, not by
        // number, and keeps that order when one ends.
        Input.Press(At(1), finger: 4);
        Input.Press(At(2), finger: 0);
        Input.Press(At(3), finger: 2);
        Assert.Equal("Began 1 0+Began 2 0+Began 3 0", Seen(1));
        Input.Release(4);
        Assert.Equal("Ended 1 0+Resting 2 0+Resting 3 0, Resting 2 0+Resting 3 0", Seen(2));
    }

    [Fact]
    public void KeysGoDownAndAreHeldForAtLeastAStep()
    {
        Input.Press(Key.Escape);
        // The key is up again before any step has run, yet the first step must see it both go down
        // and held.
        Input.Release(Key.Escape);
        string seen = "";
        for (int i = 0; i < 3; i++)
        {
            World.Step();
            seen += $"{(Input.WasPressed(Key.Escape) ? "down " : "")}{(Input.IsHeld(Key.Escape) ? "held " : "")}| ";
        }
        Assert.Equal("down held | | | ", seen);
    }

    [Fact]
    public void ACoverAndTheGameDontShareTheirTouches()
    {
        Input.Press(At(1));
        Seen(1);
        var cover = new Node("sheet") { IsCover = true };
        // This touch begins under the cover and belongs to it. It is still held when the cover
        // goes, but the game sees only its own touch again.
        Input.Press(At(2), finger: 1);
        Assert.Equal("Began 2 0", Seen(1));
        cover.DestroyNow();
        Assert.Equal("Resting 1 0", Seen(1));
    }

    /// <summary>
    /// In the last row the window is 1000 wider than the picture, which leaves a bar of 500 on each
    /// side: 660 - 500 = 160.
    /// </summary>
    [Theory]
    [InlineData(640, 1136, 160, 284)]
    [InlineData(1280, 2272, 320, 568)]              // twice as large
    [InlineData(1640, 1136, 660, 284)]              // with bars to both sides
    public void AHandDoesTheSameInAWindowOfAnySize(int width, int height, float x, float y) =>
        Assert.Equal(new(160, 284), Area.Of(width, height).ToScreen(new(x, y)));
}
