using Engine;

/// <summary>Escape presses the button beside it, the one that was shown last, before it asks whether the player wants to leave.</summary>
public sealed class BackKey : Component
{
    static readonly List<BackKey> shown = [];

    protected override void Enabled() => shown.Add(this);
    protected override void Disabled() => shown.Remove(this);

    /// <summary>False when nobody wants the key.</summary>
    public static bool Press()
    {
        if (shown.FindLast(static k => k.Get<Button>() is { Usable: true })?.Get<Button>() is not { } button) return false;
        button.Fire();
        return true;
    }
}
