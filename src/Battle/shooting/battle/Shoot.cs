using Engine;
using QVCore;

/// <summary>The root of a battle: brings its screen, and tells everybody that it may begin.</summary>
public sealed class Shoot : Component
{
    public Node mTranShooter = null!;           // carries the shooter

    /// <summary>Levels are the only battles there are.</summary>
    public void Init(GameType gameType)
    {
        if (Resources.Load<Node>("UnPack/ShootRootPanelCompared")?.Instantiate() is not { } panel) return;
        panel.Get<ShootView>()!.mTransShooter = mTranShooter;
        EngineFacade.Instance.SendNotification(Notices.BattleReady);
    }
}
