using Engine;
using QV.Data;
using QVCore;
using vettle;

/// <summary>Decides what the menu shows when the player comes: how his last battle went, or just the levels.</summary>
public sealed class GameMediator(Node view) : Mediator("GameMediator", view)
{
    public override string[] ListNotificationInterests() => ["ready"];

    public override void HandleNotification(Notification notification)
    {
        var player = Core.Player;
        var (result, level) = (player.sParam, player.param.choosenFieldID);
        bool isWon = result is { winLose: WinOrLose.Win, phase: not ShootPhase.None };
        player.changeParam(player.param.gameType);
        player.sParam = new() { winLose = WinOrLose.Lose };     // it is shown once
        if (isWon)
        {
            if (result.dropKey) Player.instance.SetLevelKey(level, result.targetId);
            Messenger.Broadcast("BATTLE_END", level);
        }
        View.Get<LevelView>()!.Show(isWon || result.GoldScore > 0 ? result : null);
        Messenger.Broadcast("UI_OPEN", isWon ? UIEnum.Vectory : UIEnum.Level);
    }
}

/// <summary>The last of the menu's scene: says that all of it is there.</summary>
public sealed class GameLoaded : Component
{
    protected override void Created() => EngineFacade.Instance.SendNotification("ready");
}
