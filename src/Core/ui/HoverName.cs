using Engine;

/// <summary>Says what a button with nothing but a picture is for, as long as the pointer rests on it.</summary>
public sealed class HoverName : Component, IHover
{
    public Node word = null!;

    protected override void Enabled() => word.Shown = false;

    void IHover.OnEnter(in PointerEvent e) => word.Shown = true;
    void IHover.OnExit(in PointerEvent e) => word.Shown = false;
}
