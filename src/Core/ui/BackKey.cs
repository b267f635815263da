using Engine;

/// <summary>Escape presses the button beside it, the one that was shown last, before it asks whether the player wants to leave.</summary>
public sealed class BackKey : Component
{
    static readonly List<BackKey> shown = [];

    protected override void Enabled() => shown.Add(this);
    protected override void Disabled() => shown.Remove(this);

    /// <summary>False when nobody wants the key. Who can't be pressed right now wants it all the same.</summary>
    public static bool Press()
    {
        if (shown.Count == 0) return false;
        if (shown[^1].Get<Button>() is { IsReady: true } button) button.Fire();
        return true;
    }
}
