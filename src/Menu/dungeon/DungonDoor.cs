using Engine;
using QVCore;
using vettle;

/// <summary>The way from the map to the tower. It begins the rounds while nobody is up there.</summary>
public sealed class DungonDoor : Component
{
    public const string Tower = "Prefabs/UI/DungonCanvas";

    const string Unlocked = "DUNGON_MODEL_UNLOCK";

    public Node hint = null!;
    public Button btn = null!;

    public static bool IsOpen => ContrastTest.AddDungeonExpedition && Core.Player.maxlevel >= UIBookMarkPanel.DUNGEON_OPEN_LEVEL && UIBookMarkPanel.HasScreen(Tower);

    protected override void Created()
    {
        Node.Shown = IsOpen;
        if (!IsOpen) return;
        Update();
        if (Settings.Has(Unlocked) || TreaseureManager.IsWaiting) return;          // one hand at a time
        Settings.Set(Unlocked, 1);
        hint.Shown = true;
    }

    protected override void Started() => btn.Clicked += () =>
    {
        if (UIBookMarkPanel.Current?.LeaveFor(Tower) == true) GMSExt.OnEnterDungeon("TalentDoor", Player.instance.GetDungonRound());
    };

    protected override void Update()
    {
        if (DungonManager.TimeLeft == 0 && Player.instance.GetLastDungonLevelCellInfoID() == 0) DungonManager.Instance.BuildDungon(refresh: true);
    }
}
