using Engine;
using QV.Data;
using QV.Sound;
using QVCore;
using vettle;

/// <summary>Decides what the menu shows when the player comes, and starts the levels that he chooses.</summary>
public sealed class GameMediator(Node view) : Mediator("GameMediator", view)
{
    const float CardComes = 2.3f;

    readonly GameView view = view.Get<GameView>()!;
    readonly List<StageWrapperData> allChallenges = [];

    public override string[] ListNotificationInterests() => [Notices.Ready];

    public override void HandleNotification(Notification notification)
    {
        Core.Sound.PlayBGM(SoundEnum.BGM_LOBBY);
        InitLevel();
        var player = Core.Player;
        if (player.sParam is { winLose: WinOrLose.Win, phase: not ShootPhase.None }) TakeResult(player);
        player.sParam = new() { winLose = WinOrLose.Lose };     // it counts once
        ShowLevels();
    }

    /// <summary>Notes a won level, and goes on to the one behind it.</summary>
    void TakeResult(PlayerProxy player)
    {
        int level = player.param.choosenFieldID;
        player.changeParam(player.param.gameType);
        Messenger.Broadcast(MsgType.BATTLE_END, level);
        Messenger.Broadcast(MsgType.UI_OPEN, UIEnum.Vectory);
        Global.currLevel = level + 1;
        if (allChallenges.Find(c => c.challengeData!.ID > level && !c.IsSpent) is not { } next) return;
        if (UIManager.UIGetItems.Count > 0) UIManager.OnItemGetComplete = () => Offer(next);
        else UIManager.cor = view.Later(CardComes, () => Offer(next));
    }

    static void Offer(StageWrapperData level)
    {
        UIManager.cor = null;
        ToEvaluate.Before(level.challengeData!.ID, new NextLevel(level));
    }

    /// <summary>The level behind the one just won, for whoever asks something before it.</summary>
    sealed record NextLevel(StageWrapperData Level) : ILevelCell
    {
        public void OnLevelEnter() => EnterViewPanelForUseItem.Open(Level, EnterLevel);
    }

    void ShowLevels()
    {
        view.worker = EnterLevel;
        view.showLevels(allChallenges);
        Messenger.Broadcast(MsgType.UI_OPEN, UIEnum.Level);
    }

    /// <summary>All levels but those of the dungeon. A row without its level is left out.</summary>
    void InitLevel()
    {
        const int Dungeon = 2;
        allChallenges.Clear();
        var tables = DataManager.Instance.csvData!;
        foreach (var row in tables.ChallengeData)
            if (tables.GetLevelByID(row.ID) is { } level && level.gameType != Dungeon) allChallenges.Add(new() { challengeData = row });
    }

    static void EnterLevel(StageWrapperData level)
    {
        UIManager.ChosenItems.Clear();
        UIManager.ChosenItems.AddRange(level.levelItemList ?? []);
        Messenger.Broadcast(MsgType.ENTER_LEVEL, level.challengeData!.ID);
    }
}
