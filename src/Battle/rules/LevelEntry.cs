using Engine;
using QVCore;
using vettle;

/// <summary>Lets everybody start a level by the message "ENTER_LEVEL". It sits on the node that lives through all scenes.</summary>
public sealed class LevelEntry : Component
{
    const int Arm = 1, OrdinaryEquipment = 100;
    const float MusicGoes = 1;

    protected override void Started()
    {
        Messenger.MarkAsPermanent(MsgType.ENTER_LEVEL.Name);
        if (!Messenger.HasListener(MsgType.ENTER_LEVEL.Name)) Messenger.AddListener(MsgType.ENTER_LEVEL, Enter);       // a script may take it over
    }

    protected override void Destroyed() => Messenger.RemoveListener(MsgType.ENTER_LEVEL, Enter);

    /// <summary>Starts a level, unless one is starting already.</summary>
    public static void Enter(int level)
    {
        if (Enter(level, [.. UIManager.ChosenItems], isRankLv: false, cell: 0)) GMSExt.LogLevelStart(level);
    }

    /// <summary>The same for a battle of the tower, on one of its cells.</summary>
    public static bool EnterCell(int level, int cell) => Enter(level, [], isRankLv: false, cell);

    /// <summary>The same for a stage of the race.</summary>
    public static bool EnterRace(int level) => Enter(level, [], isRankLv: true, cell: 0);

    /// <summary>The same for a night in the toy works.</summary>
    public static bool EnterCombat(int level) => Enter(level, [], isRankLv: false, cell: 0, GameType.ActualCombat);

    /// <summary>What starts the last battle once more, when the menu in between is there.</summary>
    public static Action Again()
    {
        var last = Core.Player.param;
        return WayToPlay.Of(last).HasMedals ? () => Messenger.Broadcast(MsgType.ENTER_LEVEL, last.choosenFieldID) : () => Enter(last.choosenFieldID, [], last.isRankLv, last.cellIndex, last.gameType);
    }

    static bool Enter(int level, List<int> items, bool isRankLv, int cell, GameType gameType = GameType.TargetPractice)
    {
        if (PrventMultipleCall.entry()) return false;
        UIManager.CancelCurrCoroutine();
        Core.Player.create(Arm, OrdinaryEquipment, OrdinaryEquipment, OrdinaryEquipment, level, Core.Player.curHand, GameMode.Play,
            gameType, items, isRankLv, cell);
        Shooter.Introduces = true;
        Core.Sound.FadeOutSound(0, MusicGoes);
        StaticObjectManager.LoadBattleField();
        return true;
    }
}
