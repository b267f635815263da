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
        if (PrventMultipleCall.entry()) return;
        UIManager.CancelCurrCoroutine();
        Core.Player.create(Arm, OrdinaryEquipment, OrdinaryEquipment, OrdinaryEquipment, level, Core.Player.curHand, GameMode.Play,
            GameType.TargetPractice, [.. UIManager.ChosenItems], isRankLv: false, dungonCellIndex: 0);
        Shooter.Introduces = true;
        Core.Sound.FadeOutSound(0, MusicGoes);
        StaticObjectManager.LoadBattleField();
    }
}
