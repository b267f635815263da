using Engine;

namespace QV.Util;

public enum QueuePoolState { Working = 1, Eagering = 2 }

/// <summary>One thread that works through what is put into its queue.</summary>
public sealed class QueuePool<T> where T : class
{
    readonly Queue<T?> Pool = [];
    readonly object _locker = new();
    readonly Action<T> worker;
    readonly Thread WorkThread;
    bool Loop = true;

    public QueuePool(Action<T> realWorker)
    {
        worker = realWorker;
        WorkThread = new Thread(Run) { IsBackground = true, Name = "Worker" };
        WorkThread.Start();
    }

    /// <summary><see cref="QueuePoolState.Eagering"/> while it has nothing in hand.</summary>
    public QueuePoolState State { get; private set; } = QueuePoolState.Eagering;

    /// <summary>Takes the item unless another one is in hand or the thread has been told to end.</summary>
    public bool Offer(T item)
    {
        lock (_locker)
        {
            if (State == QueuePoolState.Working || !Loop) return false;
            Pool.Enqueue(item);
            Monitor.PulseAll(_locker);
            return true;
        }
    }

    /// <summary>Returns when nothing is in the queue and nothing in hand.</summary>
    public void Settle()
    {
        lock (_locker) while (Loop && (Pool.Count > 0 || State == QueuePoolState.Working)) Monitor.Wait(_locker);
    }

    /// <summary>Works off what was taken, ends the thread and waits for its end.</summary>
    public void QuitQueuePool()
    {
        lock (_locker)
        {
            Loop = false;
            Monitor.PulseAll(_locker);
        }
        if (Thread.CurrentThread != WorkThread) WorkThread.Join();
    }

    T? Dequeue()
    {
        lock (_locker)
        {
            while (Pool.Count == 0 && Loop) Monitor.Wait(_locker);
            State = QueuePoolState.Working;
            return Pool.TryDequeue(out var item) ? item : null;
        }
    }

    void Run()
    {
        while (Dequeue() is { } item)
        {
            try { worker(item); }
            catch (Exception e) { Log.Fault("The worker", e); }
            lock (_locker)
            {
                State = QueuePoolState.Eagering;
                Monitor.PulseAll(_locker);
            }
        }
    }
}

/// <summary>The game's only thread beside the main one. It takes an action only while it is idle.</summary>
public sealed class AsyncTask : Singleton<AsyncTask>
{
    readonly QueuePool<Action> container = new(static action => action());

    AsyncTask() => World.Settling += container.Settle;

    /// <summary>False when the worker was busy: then the action is never run.</summary>
    public bool RunAsync(Action action) => container.Offer(action);

    /// <summary>Returns when the running action has ended and the thread with it.</summary>
    public void Quit()
    {
        World.Settling -= container.Settle;
        container.QuitQueuePool();
    }
}
