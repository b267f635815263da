using Engine;

/// <summary>Who clicks beside the buttons of a screen can't wait: all that it counts and brings is there at once.</summary>
public sealed class Hurry : Component, IClick
{
    void IClick.OnClick(in PointerEvent e) => Tween.Hurry(Node);
}
