using Engine;

namespace vettle;

/// <summary>Calls that come later in game time, whatever happens to the caller and its scene. No handle is a harmless one.</summary>
public static class Game
{
    public static Delay DelayedCall(Action callback, float delaySec) => Delay.Call(delaySec, callback);
    public static void CancelCall(Delay? cor) => cor?.Cancel();
    public static void CancelCall(Routine? cor) => cor?.Stop();

    /// <summary>Tests once a step, and calls back in the first one in which the test holds.</summary>
    public static Routine WaitCallUntil(Func<bool> predicate, Action callback)
    {
        return Routine.Start(Steps());

        IEnumerator<Wait> Steps()
        {
            yield return Wait.Until(predicate);
            callback();
        }
    }
}

/// <summary>Hosts routines that outlive every scene.</summary>
public sealed class CoroutineProvider : MonoSingleton<CoroutineProvider>
{
    protected override void OnAwake()
    {
        if (World.FindTag("Global") is { } global) Node.SetParent(global);
        else Node.Keep();
    }
}
