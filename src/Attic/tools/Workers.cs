using System.Collections.Concurrent;
using Engine;
using QV.Framework;
using QVCore;

namespace QV.Util;

public enum QueuePoolState { Working = 1, Eagering }

/// <summary>A thread that takes one thing after the other, in the order in which they come.</summary>
public sealed class QueuePool<T> where T : class
{
    readonly BlockingCollection<T> Pool = [];
    volatile bool isWorking;

    public QueuePool(Action<T> realWorker)
    {
        var thread = new Thread(() => Run(realWorker)) { IsBackground = true };
        thread.Start();
    }

    void Run(Action<T> worker)
    {
        foreach (var msg in Pool.GetConsumingEnumerable())
        {
            isWorking = true;
            try { worker(msg); }
            catch (Exception e) { Log.Fault("Work beside the main thread", e); }
            isWorking = false;
        }
    }

    /// <summary>It waits for something to do; after its end it never does.</summary>
    public QueuePoolState State => isWorking || Pool.IsAddingCompleted ? QueuePoolState.Working : QueuePoolState.Eagering;

    public void Enqueue(T msg) => Pool.Add(msg);

    /// <summary>Forgets what still waits.</summary>
    public void ResetQueuePool()
    {
        while (Pool.TryTake(out _)) { }
    }

    /// <summary>What waits is still done.</summary>
    public void QuitQueuePool() => Pool.CompleteAdding();
}

/// <summary>Work for which nobody waits. What it brings comes back by <see cref="MonoAsyncTask.QueueOnMainThread"/>.</summary>
public sealed class AsyncTask : Singleton<AsyncTask>
{
    readonly QueuePool<Action> container = new(static action => action());

    /// <summary>False while another piece of work is being done, and then this one never is.</summary>
    public bool RunAsync(Action action)
    {
        if (container.State != QueuePoolState.Eagering) return false;
        container.Enqueue(action);
        return true;
    }

    public void Quit() => container.QuitQueuePool();
}

public static class WorkTools
{
    extension(Core)
    {
        public static AsyncTask ThreadTask => AsyncTask.Instance;
        public static MonoAsyncTask MonoTask => MonoAsyncTask.Instance;

        /// <summary>Makes all services at once, for who measures what comes after them.</summary>
        public static void Initialize() => _ = (Core.DCore, Core.DevFSM, Core.GameFSM, Core.MonoTask, Core.ResLoader, Core.Sound);
    }
}

/// <summary>Runs routines until another scene has come.</summary>
public static class CoroutineInvoker
{
    public static Routine Execute(IEnumerator<Wait> co)
    {
        var scene = Scenes.Current;
        return Routine.Start(Steps());

        IEnumerator<Wait> Steps()
        {
            while (scene == Scenes.Current && co.MoveNext()) yield return co.Current;
        }
    }
}

/// <summary>Takes back what was to be done later.</summary>
public static class LaterTools
{
    extension(MonoAsyncTask task)
    {
        /// <summary>The first call of this action that is still to wait. What comes in the next step comes.</summary>
        public void RemoveQueueOnMainThread(Action action)
        {
            lock (task._delayed) if (task._delayed.FindIndex(d => d.action == action) is >= 0 and var first) task._delayed.RemoveAt(first);
        }

        public void RemoveAllDelayedWork()
        {
            lock (task._delayed) task._delayed.Clear();
        }
    }

    extension(CoroutineScheduler scheduler)
    {
        public bool HasCoroutines() => scheduler.nodes.Count > 0;

        /// <summary>Not for a routine of the scheduler's own.</summary>
        public void StopAllCoroutines() => scheduler.nodes.Clear();
    }
}
