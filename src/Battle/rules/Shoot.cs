using Engine;
using QVCore;

/// <summary>The root of a battle: brings its screen, and tells everybody that it may begin.</summary>
public sealed class Shoot : Component
{
    public Node mTranShooter = null!;           // carries the shooter

    public void Init(GameType gameType)
    {
        if (Resources.Load<Node>(WayToPlay.Now.Screen)?.Instantiate() is not { } panel) return;
        panel.Get<BaseShootView>()!.mTransShooter = mTranShooter;
        EngineFacade.Instance.SendNotification(Notices.BattleReady);
    }
}
