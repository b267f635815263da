using System.Collections;
using Engine;
using QV.Framework;

namespace QV.Util;

/// <summary>Brings work back to the main thread: once a step it runs what was queued, what is due, and the scheduler.</summary>
public sealed class MonoAsyncTask : MonoSingleton<MonoAsyncTask>
{
    const float AtOnce = .0001f;

    internal readonly record struct DelayedQueueItem(float time, Action action);

    readonly CoroutineScheduler scheduler = new();
    readonly List<DelayedQueueItem> _currentDelayed = [];
    internal readonly List<DelayedQueueItem> _delayed = [];
    readonly List<Action> _actions = [], _currentActions = [];
    volatile float mTime;

    protected override void OnAwake()
    {
        if (World.FindTag("Global") is { } global) Node.SetParent(global);
        mTime = Engine.Time.Now;
    }

    /// <summary>Runs an action in the next step, or in the first one that begins so many seconds of game time later. For every thread.</summary>
    public void QueueOnMainThread(Action action, float time = 0)
    {
        if (time > AtOnce) lock (_delayed) _delayed.Add(new(mTime + time, action));
        else lock (_actions) _actions.Add(action);
    }

    /// <summary>Starts a routine on the scheduler; its first part runs in the next pass.</summary>
    public CoroutineNode? addCoroutine(IEnumerator? fiber) => scheduler.StartCoroutine(fiber);

    protected override void Update()
    {
        mTime = Engine.Time.Now;
        lock (_actions)
        {
            _currentActions.AddRange(_actions);
            _actions.Clear();
        }
        foreach (var action in _currentActions) Run(action);
        _currentActions.Clear();
        lock (_delayed)
        {
            foreach (var item in _delayed) if (item.time <= mTime) _currentDelayed.Add(item);
            if (_currentDelayed.Count > 0) _delayed.RemoveAll(_currentDelayed.Contains);
        }
        foreach (var item in _currentDelayed) Run(item.action);
        _currentDelayed.Clear();
        scheduler.UpdateAllCoroutines(Engine.Time.Frame, mTime);
    }

    static void Run(Action action)
    {
        try { action(); }
        catch (Exception e) { Log.Fault("An action on the main thread", e); }
    }
}
