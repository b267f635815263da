/*
 * Shows the door when HasTower says so, lights its hint a single time, and leaves the map for the
 * tower on a press.
 */
using Engine;
using QVCore;
using vettle;

/// <summary>The way from the map to the tower.</summary>
public sealed class DungonDoor : Component
{
    const string Unlocked = "DUNGON_MODEL_UNLOCK";

    public Node hint = null!;
    public Button btn = null!;

    protected override void Created()
    {
        Node.Shown = UIBookMarkPanel.HasTower;
        // While IsWaiting holds, this returns before Unlocked is set, so the hint can still come
        // another time.
        if (!Node.Shown || Settings.Has(Unlocked) || TreaseureManager.IsWaiting) return;         // one hand at a time
        Settings.Set(Unlocked, 1);
        hint.Shown = true;
    }

    protected override void Started() => btn.Clicked += () =>
    {
        if (UIBookMarkPanel.Current?.LeaveFor(UIBookMarkPanel.Tower) == true) GMSExt.OnEnterDungeon("TalentDoor", Player.instance.GetDungonRound());
    };
}
