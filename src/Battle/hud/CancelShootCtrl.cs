using Engine;

/// <summary>Whoever lets go here puts the raised weapon down. It lights while the finger is on it.</summary>
public sealed class CancelShootCtrl : Component, IHover
{
    public Node cancelTips = null!;

    protected override void Enabled() => cancelTips.Shown = false;

    void IHover.OnEnter(in PointerEvent e) => cancelTips.Shown = true;
    void IHover.OnExit(in PointerEvent e) => cancelTips.Shown = false;
}
