using Engine;
using QVCore;

/// <summary>The root of a battle: brings its screen, and tells everybody that it may begin.</summary>
public sealed class Shoot : Component
{
    public Node mTranShooter = null!;           // carries the shooter

    public void Init(GameType gameType)
    {
        var battle = Core.Player.param;
        string screen = gameType == GameType.ActualCombat ? "UnPack/Dungeon/PracticeShootRoot" : battle.IsDungeon ? "Prefabs/UI/DungonShootRootPanel" : battle.isRankLv ? "Prefabs/UI/RankingShootRootPanel" : "UnPack/ShootRootPanelCompared";
        if (Resources.Load<Node>(screen)?.Instantiate() is not { } panel) return;
        panel.Get<BaseShootView>()!.mTransShooter = mTranShooter;
        EngineFacade.Instance.SendNotification(Notices.BattleReady);
    }
}
