using System.Numerics;
using Engine;

/// <summary>Tells where the wind blows to, how strong it is, and what the player's skills have taken off. A new wind is seen large first.</summary>
public sealed class UIWind_Indicator : Component
{
    const float TooWeak = .01f, Least = .1f;
    const float Large = 1.5f, Rests = .9f, Goes = .3f;

    static readonly Vector2 middle = new(320, -230);        // of the screen's upper part

    public Label txt_WindNum = null!, windChange = null!;
    public Node img_Indicator = null!;          // an arrow that points down

    Vector2? anchor;

    /// <summary>Shows a new wind as it blows and as it is felt; nothing when it is calm.</summary>
    public void showWindUI(Vector3 wind, Vector3 felt)
    {
        Node.Shown = felt.Length() > TooWeak;
        if (!Node.Shown) return;
        float force = Read(felt), less = Read(wind) - force;
        txt_WindNum.Text = $"{force:F1}";
        windChange.Text = less >= Least ? $"-{less:F1}" : "";
        img_Indicator.LocalAngles = new(0, 0, MathF.Atan2(felt.Y, felt.X) / Angles.Degree + 90);

        var rect = Node.Rect!;
        anchor ??= rect.At;
        Tween.CancelAll(Node);
        (rect.At, Node.LocalScale) = (middle, new(.4f));
        Node.ScaleTo(Large, Goes).With(Easing.OutBack);
        Tween.After(Rests, () =>
        {
            Node.ScaleTo(1, Goes);
            Tween.To(Node, n => n.Rect!.At, static (n, at) => n.Rect!.At = at, anchor.Value, Goes).With(Easing.InOutCubic);
        }, Node);
    }

    static float Read(Vector3 wind) => MathF.Max(Least, MathF.Round(wind.Length(), 2));
}
