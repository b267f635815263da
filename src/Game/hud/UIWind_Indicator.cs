using System.Numerics;
using Engine;

/// <summary>Tells where the wind blows, and how strong it is once the player's skills are taken off.</summary>
public sealed class UIWind_Indicator : Component
{
    const float TooWeak = .01f, Least = .1f, Comes = .2f;

    public Label txt_WindNum = null!;
    public Node img_Indicator = null!;          // an arrow that points down

    /// <summary>Shows a new wind, or nothing when it is calm.</summary>
    public void showWindUI(Vector3 wind)
    {
        float force = wind.Length();
        Node.Shown = force > TooWeak;
        if (!Node.Shown) return;
        txt_WindNum.Text = $"{MathF.Max(Least, MathF.Round(force, 2)):F1}";
        img_Indicator.LocalAngles = new(0, 0, MathF.Atan2(wind.Y, wind.X) / Angles.Degree + 90);
        Node.LocalScale = new(.4f);
        Node.ScaleTo(1, Comes).With(Easing.OutBack);
    }
}
