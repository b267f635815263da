using System.Numerics;
using Engine;

/// <summary>
/// Fills on a button that there is nothing to decide about, and presses it when it is full. Who presses something, or moves onto a button, has that wait for him.
/// </summary>
public sealed class GoesOn : Component
{
    const float Trembles = 8;                   // pixels that a resting hand may move meanwhile

    public float waits = 2.5f;                  // seconds that it takes, unless there is something to read

    float since, takes;
    Vector2 hand;

    /// <summary>Begins on a button that has one below it. What the player doesn't know yet gives him time to read it, and where he only passes by it takes less.</summary>
    public static void Through(Node button, string? news = null, float? seconds = null) => button.GetBelow<GoesOn>(hidden: true)?.Begin(news, seconds);

    void Begin(string? news, float? seconds)
    {
        (since, takes, hand) = (Time.Now, (seconds ?? waits) + (news?.Length ?? 0) / LoadingView.Letters, Input.Pointer);
        Get<Slider>()!.Value = 0;
        Node.Shown = true;
    }

    protected override void Update()
    {
        float share = (Time.Now - since) / takes;
        Get<Slider>()!.Value = share;
        if (Input.Touches.Count > 0 || Pointer.IsOnButton && Vector2.Distance(Input.Pointer, hand) > Trembles) Node.Shown = false;
        else if (share >= 1)
        {
            Node.Shown = false;
            if (Node.GetAbove<Button>() is { IsReady: true } button && Pointer.Obstacle(button.Node) == null) button.Fire();
        }
    }
}
