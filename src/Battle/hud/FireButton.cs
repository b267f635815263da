using Engine;

/// <summary>Fires a gun with a crank for as long as it is held, and goes with the gun. A finger in the field only aims meanwhile.</summary>
public sealed class FireButton : Component, IPress
{
    public Shooter shooter = null!;

    /// <summary>Puts one on a screen if a script has asked for it, and his gun has a crank.</summary>
    public static void Offer(Shooter shooter, Node screen)
    {
        if (Shooter.HasFireButton && shooter.mCurPlayer is { Kind.FiresOn: true } && Resources.Load<Node>("Hud/FireButton")?.Instantiate(screen).Get<FireButton>() is { } button)
            button.shooter = shooter;
    }

    void IPress.OnPress(in PointerEvent e) => shooter.PressFireBtn(true);
    void IPress.OnRelease(in PointerEvent e) => shooter.PressFireBtn(false);

    protected override void Update()
    {
        if (shooter.mCurPlayer is not { Kind.FiresOn: true }) Node.Destroy();
    }
}
