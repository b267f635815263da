using System.Numerics;

namespace Engine;

/// <summary>
/// A value on its way to another one, or a call that waits. It takes its start when it first moves, in the step after the call
/// that made it. It goes on while its node is hidden, and ends without its last call when the node or component is gone.
/// </summary>
public class Tween
{
    static readonly List<Tween> running = [];

    readonly Node? node;
    readonly Component? part;
    float length, at;
    int runs = 1;                       // 0: for ever
    bool turnsBack, isBack, isReal, isPaused, hasBegun;
    Easing easing;
    Action? then;
    readonly int since = Time.Frame;

    Tween(object? owner, float seconds)
    {
        part = owner as Component;
        node = owner as Node ?? part?.Node;
        length = seconds;
        running.Add(this);
    }

    /// <summary>The tween has arrived, was cancelled, or its node is gone. All calls on it are harmless then.</summary>
    public bool IsDone { get; private set; }

    // ---------------------------------------------------------------- making one

    /// <summary>
    /// Moves something that can be read and written, say <c>Tween.To(lamp, l => l.Power, (l, p) => l.Power = p, 1, .5f)</c>. A node
    /// or component owns its tweens.
    /// </summary>
    public static Tween To<T>(T target, Func<T, float> get, Action<T, float> set, float to, float seconds) where T : class =>
        new Way<T, float>(target, target, get, set, to, seconds, float.Lerp);

    public static Tween To<T>(T target, Func<T, Vector2> get, Action<T, Vector2> set, Vector2 to, float seconds) where T : class =>
        new Way<T, Vector2>(target, target, get, set, to, seconds, Vector2.Lerp);

    public static Tween To<T>(T target, Func<T, Vector3> get, Action<T, Vector3> set, Vector3 to, float seconds) where T : class =>
        new Way<T, Vector3>(target, target, get, set, to, seconds, Vector3.Lerp);

    public static Tween To<T>(T target, Func<T, Color> get, Action<T, Color> set, Color to, float seconds) where T : class =>
        new Way<T, Color>(target, target, get, set, to, seconds, Color.Lerp);

    /// <summary>Turns by the shortest way.</summary>
    public static Tween To<T>(T target, Func<T, Quaternion> get, Action<T, Quaternion> set, Quaternion to, float seconds) where T : class =>
        new Way<T, Quaternion>(target, target, get, set, to, seconds, Quaternion.Slerp);

    /// <summary>Adds to a value, however far: 36,000 degrees are a hundred turns.</summary>
    public static Tween By<T>(T target, Func<T, Vector3> get, Action<T, Vector3> set, Vector3 by, float seconds) where T : class =>
        new Way<T, Vector3>(target, target, get, set, by, seconds, static (from, by, k) => from + by * k);

    /// <summary>Tells a number in every step.</summary>
    public static Tween Number(float from, float to, float seconds, Action<float> step, Node? owner = null) =>
        new Way<Action<float>, float>(owner, step, _ => from, static (step, n) => step(n), to, seconds, float.Lerp);

    /// <summary>Calls back after some time. Unlike a <see cref="Delay"/> it can be held, and ends with all other tweens.</summary>
    public static Tween After(float seconds, Action action, Node? owner = null) => new Tween(owner, seconds).Then(action);

    // ---------------------------------------------------------------- its manner

    public Tween With(Easing manner)
    {
        easing = manner;
        return this;
    }

    /// <summary>Called once, when all runs are over.</summary>
    public Tween Then(Action action)
    {
        then += action;
        return this;
    }

    /// <summary>Begins again at its start, some times or for ever.</summary>
    public Tween Repeat(int times = 0)
    {
        runs = times;
        return this;
    }

    /// <summary>Goes there and back again, some times or for ever.</summary>
    public Tween PingPong(int times = 0)
    {
        (runs, turnsBack) = (times * 2, true);
        return this;
    }

    /// <summary>Goes on at its pace when game time is slow or stands.</summary>
    public Tween InRealTime()
    {
        isReal = true;
        return this;
    }

    // ---------------------------------------------------------------- under way

    /// <summary>Seconds that a run takes. A new length keeps the share of the way that is done.</summary>
    public float Length
    {
        get => length;
        set
        {
            at = length > 0 ? at / length * value : 0;
            length = value;
        }
    }

    public void Pause() => isPaused = true;
    public void Resume() => isPaused = false;

    /// <summary>Ends it where it is, without its last call.</summary>
    public void Cancel() => IsDone = true;

    /// <summary>Whatever runs at and below a node arrives in the next step. What never ends goes on.</summary>
    public static void Hurry(Node node)
    {
        foreach (var t in running) if (t is { runs: 1, node: { } owner } && (owner == node || owner.IsBelow(node))) t.Length = 0;
    }

    /// <summary>Cancels what a node or its components own.</summary>
    public static void CancelAll(Node node)
    {
        foreach (var t in running) if (t.node == node) t.IsDone = true;
    }

    public static void CancelAll()
    {
        foreach (var t in running) t.IsDone = true;
    }

    // ---------------------------------------------------------------- the step

    private protected virtual void Begin() { }
    private protected virtual void Place(float k) { }

    bool IsOrphan => node is { IsGone: true } || part is { IsGone: true };

    internal static void Step()
    {
        int count = running.Count;
        for (int i = 0; i < count; i++)
        {
            var t = running[i];
            if (t.IsDone || t.isPaused || t.since == Time.Frame || World.IsFrozen(t.node)) continue;
            try { t.Advance(t.isReal ? Time.Step : Time.Delta); }
            catch (Exception e)
            {
                t.IsDone = true;
                Log.Fault($"A tween of {t.node?.ToString() ?? "the program"}", e);
            }
        }
        running.RemoveAll(static t => t.IsDone);
    }

    void Advance(float delta)
    {
        if (IsOrphan)
        {
            IsDone = true;
            return;
        }
        if (!hasBegun) Begin();
        hasBegun = true;
        at += delta;
        bool isOver = at >= length - 1e-4f, isLast = isOver && runs == 1;
        if (isOver && !isLast)
        {
            if (runs > 0) runs--;
            at = length > 0 ? MathF.Max(at - length, 0) % length : 0;
            isBack ^= turnsBack;
        }
        float k = isLast ? 1 : length > 0 ? at / length : 0;
        Place(easing.At(isBack ? 1 - k : k));
        if (!isLast || IsDone) return;
        IsDone = true;
        if (!IsOrphan) then?.Invoke();
    }

    internal static void Reset() => running.Clear();

    /// <summary>From the value that a target has to another one; mix tells the value after a share of the way.</summary>
    internal sealed class Way<T, V>(
        object? owner, T target, Func<T, V> get, Action<T, V> set, V to, float seconds, Func<V, V, float, V> mix) : Tween(owner, seconds)
    {
        V from = default!;

        private protected override void Begin() => from = get(target);
        private protected override void Place(float k) => set(target, mix(from, to, k));
    }
}
