namespace QV.Util;

/// <summary>Why nobody may shoot right now.</summary>
[Flags]
public enum Hold
{
    None,
    Loading = 1,        // nobody plays yet, or any more
    Shot = 2,           // one is on its way, and the battle hasn't counted it
    Filling = 4,        // the weapon
    Changing = 8,       // to another weapon
    Pause = 16,         // the battle stands still
    Panel = 32,         // asks the player something, and what he answers comes first
    Over = 64,          // the level is decided, or its time is up
    Wave = 128,         // the next one isn't there yet
}

/// <summary>
/// The trigger of a battle. Whoever holds it names his reason, and nobody can take away another one's. When the last one lets go, a finger
/// that has waited may aim.
/// </summary>
public sealed class Trigger
{
    public Hold Held { get; private set; } = Hold.Loading;

    /// <summary>Somebody has let go of it; others may hold it still.</summary>
    public Action? Freed { get; set; }

    public bool Has(Hold why) => (Held & why) != 0;

    public void Take(Hold why) => Held |= why;

    public void Free(Hold why)
    {
        if (!Has(why)) return;
        Held &= ~why;
        Freed?.Invoke();
    }

    /// <summary>For the next battle.</summary>
    public void Reset() => (Held, Freed) = (Hold.Loading, null);
}
