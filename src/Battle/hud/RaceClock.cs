using Engine;
using QV.Util;
using QVCore;

/// <summary>The clock of the race. It runs from the first targets to the last hit; neither a dialog nor a ride along with a shot costs time.</summary>
public sealed class RaceClock : Component
{
    public Label time = null!;

    int shown = -1;
    ShootView? view;

    protected override void Created() => Node.Shown = WayToPlay.Now.HasRivals;
    protected override void Started() => view = Node.GetAbove<ShootView>();

    protected override void Update()
    {
        RankingManager.Instance.Tick(view is { HasBegun: true, shooter.camTrack.m_camera.On: false } && !Shooter.Trigger.Has(Hold.Loading | Hold.Pause | Hold.Panel | Hold.Over));
        if (RankingManager.TrialSeconds == shown) return;
        shown = RankingManager.TrialSeconds;
        time.Text = RankingManager.ParseTimeSeconds(shown, hasSec: true);
    }
}
