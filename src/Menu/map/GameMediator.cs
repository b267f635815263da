using Engine;
using QV.Data;
using QV.Sound;
using QVCore;
using vettle;

/// <summary>Decides what the menu shows when the player comes, and starts the levels that he chooses.</summary>
public sealed class GameMediator(Node view) : Mediator("GameMediator", view)
{
    readonly GameView view = view.Get<GameView>()!;
    List<StageWrapperData> allChallenges = [];

    public override string[] ListNotificationInterests() => [Notices.Ready];

    public override void HandleNotification(Notification notification)
    {
        Core.Sound.PlayBGM(SoundEnum.BGM_LOBBY);
        allChallenges = StageWrapperData.All();
        view.worker = StageWrapperData.Enter;
        var player = Core.Player;
        var result = player.sParam;
        player.changeParam(player.param.gameType);              // it counts once
        Global.isLevelNew = result is { winLose: WinOrLose.Win, phase: not ShootPhase.None };
        if (!Global.isLevelNew) ShowLevels();
        else
        {
            int level = player.param.choosenFieldID;
            Messenger.Broadcast(MsgType.BATTLE_END, level);
            Messenger.Broadcast(MsgType.UI_OPEN, UIEnum.Vectory);
            Global.currLevel = level + 1;                       // the map behind the path looks there already
            Action next = result.isAgain ? () => Replay(level) : () => GoOn(level);
            bool isSeen = result.isAgain && !result.dropKey && (RewardPath.Owed == 0 || RewardPath.At(level) == null);      // nothing lies on the path that he doesn't know
            if (isSeen || !view.showWinOrlose(allChallenges, result, next, () => Replay(level), () => GoOn(level, isOffered: false))) next();
            GMSExt.LogLevelEnd(level, success: true);
        }
    }

    /// <summary>Back to the map, and on to the level behind the one just won if he wants to. What is new on the map comes before that.</summary>
    void GoOn(int level, bool isOffered = true)
    {
        Global.currLevel = level + 1;
        Prizes.PayOwed();                                       // nobody has shown them
        bool isBoxNew = TreaseureManager.Meet(), hasWon = UIManager.UIGetItems.Count > 0;
        var next = isOffered && !UIManager.IsMateMet(level) && !UIBookMarkPanel.HasOpened(level) ? allChallenges.Find(c => c.challengeData!.ID > level && !c.IsSpent) : null;
        Action? offer = next == null ? null : () => Offer(next);
        if (isBoxNew) view.Next = offer;
        else if (hasWon) UIManager.OnItemGetComplete = offer;
        else if (next != null) UIManager.HandleTempCurrency();  // he has seen his coins arrive on the path, and nobody sees them behind the card
        ShowLevels();
        if (!isBoxNew && !hasWon) offer?.Invoke();
    }

    /// <summary>The same level once more, as calm or windy as it was.</summary>
    static void Replay(int level)
    {
        ShootView.IsOpenWindEnter = ShootView.IsOpenWindScrene;
        Messenger.Broadcast(MsgType.ENTER_LEVEL, level);
    }

    static void Offer(StageWrapperData level) => ToEvaluate.Before(level.challengeData!.ID, new NextLevel(level));

    /// <summary>The level behind the one just won, for whoever asks something before it.</summary>
    sealed record NextLevel(StageWrapperData Level) : ILevelCell
    {
        public void OnLevelEnter() => LevelCard.Open(Level, StageWrapperData.Enter);
    }

    void ShowLevels()
    {
        view.showLevels(allChallenges);
        Messenger.Broadcast(MsgType.UI_OPEN, UIEnum.Level);
    }
}
