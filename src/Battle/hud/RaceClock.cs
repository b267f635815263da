using Engine;
using QVCore;

/// <summary>The clock of the race, which runs on while a stage is played.</summary>
public sealed class RaceClock : Component
{
    public Label time = null!;

    int shown = -1;

    protected override void Created() => Node.Shown = WayToPlay.Now.HasRivals;

    protected override void Update()
    {
        if (RankingManager.TrialSeconds == shown) return;
        shown = RankingManager.TrialSeconds;
        time.Text = RankingManager.ParseTimeSeconds(shown, hasSec: true);
    }
}
