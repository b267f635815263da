using Engine;

namespace vettle;

/// <summary>The game's start, and calls that come later in game time, whatever happens to the caller.</summary>
public static class Game
{
    /// <summary>Begins with the title, or with the question whose it is. The player's folder and the content are open by then.</summary>
    public static void Begin()
    {
        ErrorLog.Begin();
        Scenes.Load(Storage.Doubt == null ? SceneName.SplashScene : SceneName.TwoGamesScene);
    }

    /// <summary>Calls back after some game time. What a battle has asked for is dropped when the player leaves it.</summary>
    public static Delay DelayedCall(Action callback, float delaySec)
    {
        var scene = Scenes.Current;
        return Delay.Call(delaySec, () =>
        {
            if (scene == Scenes.Current || !SceneName.isShootingScene(scene.Name)) callback();
        });
    }

    /// <summary>No handle is a harmless one.</summary>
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
