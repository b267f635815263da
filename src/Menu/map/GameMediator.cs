using Engine;
using QV.Data;
using QV.Sound;
using QVCore;
using vettle;

/// <summary>Decides what the menu shows when the player comes, and starts the levels that he chooses.</summary>
public sealed class GameMediator(Node view) : Mediator("GameMediator", view)
{
    const float CardComes = 2.3f;               // the map is seen meanwhile, and the coins of the level fly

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
            if (!view.showWinOrlose(allChallenges, result, () => GoOn(level), () => Replay(level), () => GoOn(level, isOffered: false))) GoOn(level);
            GMSExt.LogLevelEnd(level, success: true);
        }
    }

    /// <summary>Back to the map, and on to the level behind the one just won if he wants to. What he has won besides is shown before that.</summary>
    void GoOn(int level, bool isOffered = true)
    {
        Global.currLevel = level + 1;
        Prizes.PayOwed();                                       // nobody has shown them
        if (isOffered && allChallenges.Find(c => c.challengeData!.ID > level && !c.IsSpent) is { } next)
        {
            if (UIManager.UIGetItems.Count > 0) UIManager.OnItemGetComplete = () => Offer(next);
            else UIManager.cor = view.Later(CardComes, () => Offer(next));
        }
        ShowLevels();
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
