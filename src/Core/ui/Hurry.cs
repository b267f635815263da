using Engine;

/// <summary>
/// Who clicks beside the buttons of a screen can't wait: all that it counts and brings is there at once. Where no button waits for Space, that does it, too.
/// </summary>
public sealed class Hurry : Component, IClick
{
    void IClick.OnClick(in PointerEvent e) => Tween.Hurry(Node);

    protected override void Update()
    {
        if (!GoKey.IsPressed || (Node.GetAbove<Canvas>()?.Node ?? Node).GetBelow<GoKey>() != null) return;
        if (Pointer.Under(new(Camera.ScreenWidth / 2, Camera.ScreenHeight / 2)) is [var top, ..] && top.Node.IsBelow(Node)) Tween.Hurry(Node);
    }
}
