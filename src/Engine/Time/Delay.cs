namespace Engine;

/// <summary>
/// A call that comes later in game time. Without an owner it outlives its caller and every scene; with one it is dropped
/// when that component is destroyed. Hiding changes nothing, and so does the cancelling of all tweens.
/// </summary>
public sealed class Delay
{
    static readonly List<Delay> waiting = [];

    readonly Action action;
    readonly Component? owner;
    readonly int since = Time.Frame;
    float left;

    public bool IsDone { get; private set; }

    Delay(float seconds, Action action, Component? owner) => (left, this.action, this.owner) = (seconds, action, owner);

    /// <summary>Calls back after some seconds of game time, 0 = in the next step.</summary>
    public static Delay Call(float seconds, Action action, Component? owner = null)
    {
        var delay = new Delay(seconds, action, owner);
        waiting.Add(delay);
        return delay;
    }

    /// <summary>Drops the call; harmless when it has been made already.</summary>
    public void Cancel() => IsDone = true;

    internal static void Step()
    {
        int count = waiting.Count;
        for (int i = 0; i < count; i++)
        {
            var d = waiting[i];
            if (d.IsDone || d.since == Time.Frame || World.IsFrozen(d.owner?.Node)) continue;
            if (d.owner is { IsGone: true }) d.IsDone = true;
            else if ((d.left -= Time.Delta) <= 1e-4f)
            {
                d.IsDone = true;
                try { d.action(); }
                catch (Exception e) { Log.Fault("A delayed call", e); }
            }
        }
        waiting.RemoveAll(static d => d.IsDone);
    }

    internal static void Reset() => waiting.Clear();
}
