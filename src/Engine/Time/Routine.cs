namespace Engine;

/// <summary>Something that takes several steps to arrive: a scene, a resource, a file.</summary>
public abstract class Loading
{
    static readonly List<Task> running = [];

    static Loading() => World.Settling += static () =>
    {
        if (running.Count == 0) return;
        Task.WaitAll([.. running]);
        running.Clear();
    };

    public abstract bool IsDone { get; }
    public virtual float Progress => IsDone ? 1 : 0;

    /// <summary>It has ended. When a script drives, that is seen from the next step on, however quick the machine was.</summary>
    protected static bool HasEnded(Task task) => task.IsCompleted && !(World.IsDriven && running.Contains(task));

    /// <summary>A script drives, and something has begun in this step whose end must not be seen in it.</summary>
    internal static bool IsUnsettled => World.IsDriven && running.Count > 0;

    /// <summary>Works beside the main thread, and answers none when that fails; a driven step waits for the end of it.</summary>
    protected internal static Task<T?> Beside<T>(Func<T?> work) where T : class
    {
        var task = Task.Run(() =>
        {
            try { return work(); }
            catch (Exception e)
            {
                Log.Fault("Work beside the main thread", e);
                return null;
            }
        });
        if (!World.IsDriven) running.RemoveAll(static t => t.IsCompleted);
        running.Add(task);
        return task;
    }
}

/// <summary>What a routine waits for before it goes on. The default waits for the next step.</summary>
public readonly struct Wait
{
    internal enum Kind : byte { Step, Seconds, Until, Routine, Loading, EndOfStep }

    internal readonly Kind What;
    internal readonly float Time;
    internal readonly object? Thing;

    Wait(Kind what, float time = 0, object? thing = null) => (What, Time, Thing) = (what, time, thing);

    public static Wait Step => default;
    /// <summary>Game time, at least one step.</summary>
    public static Wait Seconds(float seconds) => new(Kind.Seconds, seconds);
    /// <summary>Tested once a step, from the next one on.</summary>
    public static Wait Until(Func<bool> test) => new(Kind.Until, 0, test);
    /// <summary>Until another routine has ended, in whatever way; none counts as ended.</summary>
    public static Wait For(Routine? routine) => new(Kind.Routine, 0, routine);
    public static Wait For(Loading? loading) => new(Kind.Loading, 0, loading);
    /// <summary>After this step's picture, drawn or not.</summary>
    public static Wait EndOfStep => new(Kind.EndOfStep);
}

/// <summary>
/// A method that runs over many steps. Its first part runs inside the call that starts it. It ends when its node is hidden
/// and when its component is destroyed; an error ends it alone and is logged.
/// </summary>
public sealed class Routine
{
    static readonly List<Routine> running = [];

    readonly Component? host;
    readonly IEnumerator<Wait> steps;
    Wait wait;
    float left;
    int since;

    public bool IsDone { get; private set; }

    Routine(Component? host, IEnumerator<Wait> steps) => (this.host, this.steps) = (host, steps);

    /// <summary>Starts one that belongs to nobody and outlives every scene.</summary>
    public static Routine Start(IEnumerator<Wait> steps) => Begin(null, steps);

    internal static Routine? Start(Component host, IEnumerator<Wait> steps) =>
        host.Exists() && host.Node.IsShown ? Begin(host, steps) : null;

    static Routine Begin(Component? host, IEnumerator<Wait> steps)
    {
        var routine = new Routine(host, steps);
        routine.GoOn(first: true);
        if (!routine.IsDone) running.Add(routine);
        return routine;
    }

    public void Stop() => IsDone = true;

    /// <summary>Ends all routines that a component has started.</summary>
    public static void EndAll(Component host)
    {
        foreach (var r in running) if (r.host == host) r.IsDone = true;
    }

    void GoOn(bool first = false)
    {
        try
        {
            if (!first && !IsOver()) return;
            if (IsDone) return;                 // stopped by its own test
            if (!steps.MoveNext()) IsDone = true;
        }
        catch (Exception e)
        {
            IsDone = true;
            Log.Fault($"A routine of {host?.Node.ToString() ?? "the program"}", e);
        }
        wait = IsDone ? default : steps.Current;
        (left, since) = (wait.Time, Time.Frame);
    }

    bool IsOver() => wait.What switch
    {
        Wait.Kind.Seconds => (left -= Time.Delta) <= 1e-4f,
        Wait.Kind.Until => ((Func<bool>)wait.Thing!)(),
        Wait.Kind.Routine => wait.Thing is not Routine { IsDone: false },
        Wait.Kind.Loading => wait.Thing is not Loading { IsDone: false },
        _ => true,
    };

    internal static void Step(bool endOfStep)
    {
        int count = running.Count;
        for (int i = 0; i < count; i++)
        {
            var r = running[i];
            if (r.IsDone || r.wait.What == Wait.Kind.EndOfStep != endOfStep) continue;
            if (r.since == Time.Frame && !endOfStep || World.IsFrozen(r.host?.Node)) continue;
            r.GoOn();
        }
        running.RemoveAll(static r => r.IsDone);
    }

    internal static void Reset() => running.Clear();
}
