using Engine;

/// <summary>
/// Holds a battle while something lies over it that is no cover: its targets with all that they have planned, what is about to begin, and
/// the clock of a timed level with its warnings.
/// </summary>
public sealed class PauseCtrl : Component
{
    public BaseShootView view = null!;
    public GameCountDown clock = null!;

    public bool Pause { get; private set; }

    public void PauseOrStart(bool isPause)
    {
        if (isPause == Pause) return;
        Pause = isPause;
        view.targetMgr.OnPauseOrStart(view.mMediator.CurPlayer.curRound, isPause ? 0 : 1);
        view.OnPause(isPause);
        World.Hold(view.transTarget, isPause);
        World.Hold(clock.Node, isPause);
    }
}
