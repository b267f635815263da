using System.Numerics;
using Engine;

/// <summary>How things on a screen draw the eye. Each of them ends at scale 1, even if they meet.</summary>
public static class Moves
{
    const float BumpSeconds = .1f, PopSeconds = .2f, FlightSeconds = .5f, Arc = .12f, Far = .5f;
    const float Back = 300;                     // of a longer flight, it backs no farther than for that

    static readonly Vector3 middle = new(Camera.ScreenWidth / 2, Camera.ScreenHeight / 2, 0);

    /// <summary>Swells for a moment: something has changed here.</summary>
    public static void Bump(this Node node, float to = 1.2f) => node.ScaleTo(to, BumpSeconds).Then(() => node.ScaleTo(1, BumpSeconds));

    /// <summary>Appears, a little too large at first.</summary>
    public static void Pop(this Node node) => node.Pop(1);

    /// <summary>The same for what is to be larger than it was laid out, or smaller.</summary>
    public static void Pop(this Node node, float to)
    {
        (node.Shown, node.LocalScale) = (true, new(.3f * to));
        node.ScaleTo(to, PopSeconds).With(Easing.OutBack);
    }

    /// <summary>Counts from one number to another, and swells when it is there.</summary>
    public static void CountTo(this Label label, int from, int to, float seconds, Func<int, string>? form = null) =>
        Tween.Number(from, to, seconds, number => label.Text = (form ?? Global.CurrencyScaleConversion)((int)MathF.Round(number)), label.Node)
            .With(Easing.OutQuad).Then(() => label.Node.Bump(1.15f));

    /// <summary>Flies on an arc to where it counts, wherever that is by then. It is hidden there, and the goal swells.</summary>
    public static void FlyTo(this Node node, Node goal, Action? arrived = null)
    {
        var from = node.Position;
        float half = (node.Get<Label>()?.Needs.X ?? node.Rect?.Width ?? 0) / 2;
        node.ScaleTo(Far, FlightSeconds).With(Easing.InQuad);
        Tween.Number(0, 1, FlightSeconds, k =>
        {
            if (!goal.Exists()) return;
            var way = goal.Position - from;
            var aside = new Vector3(way.Y, -way.X, 0) * Arc;
            if (Vector3.Dot(from + way / 2 - middle, aside) < 0) aside = -aside;            // never through the middle of the screen
            float share = Easing.InBack.At(k);
            if (share < 0) share *= MathF.Min(1, Back / way.Length());
            var at = from + way * share + aside * (4 * k * (1 - k));
            float edge = half * node.LocalScale.X;                  // and never beyond that of the screen
            node.Position = at with { X = Math.Clamp(at.X, MathF.Min(edge, MathF.Min(from.X, goal.Position.X)), MathF.Max(Camera.ScreenWidth - edge, MathF.Max(from.X, goal.Position.X))) };
        }, node).Then(() =>
        {
            node.Shown = false;
            if (goal.Exists()) goal.Bump();
            arrived?.Invoke();
        });
    }
}
