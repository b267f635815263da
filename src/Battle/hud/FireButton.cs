using Engine;

/// <summary>Fires a gun with a crank for as long as it is held, and goes with the gun. A finger in the field only aims meanwhile.</summary>
public sealed class FireButton : Component, IPress
{
    public Shooter shooter = null!;

    void IPress.OnPress(in PointerEvent e) => shooter.PressFireBtn(true);
    void IPress.OnRelease(in PointerEvent e) => shooter.PressFireBtn(false);

    protected override void Update()
    {
        if (shooter.mCurPlayer is not { Kind.FiresOn: true }) Node.Destroy();
    }
}
