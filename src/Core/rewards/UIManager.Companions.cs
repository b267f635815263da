using vettle;
using vettle.data;

// Companions, and who may have them.
public static partial class UIManager
{
    /// <summary>The player has got to know companions.</summary>
    public static bool HasMates => ContrastTest.AddGameMate && Openings.IsWon(Openings.Friends);

    /// <summary>The first companion waits for the player. The next battle makes her his, too.</summary>
    public static bool IsMateNew => HasMates && Player.MateState(0) != MateState.MateOwn;

    /// <summary>The first companion is the player's as soon as he has got to know her.</summary>
    public static void MeetFirstMate()
    {
        if (HasMates) SetMateOwn(0);
    }

    /// <summary>A companion is the player's from now on, and comes along. Nothing happens when she is already.</summary>
    public static void SetMateOwn(int mateId)
    {
        if (Player.MateState(mateId) == MateState.MateOwn) return;
        Engine.Storage.Together(() =>
        {
            Player.SetMateState(mateId, MateState.MateOwn);
            GMSExt.OnMateUnlock(mateId);
            TakeAlong(mateId);
        });
    }

    /// <summary>Chooses the companion who comes along into levels.</summary>
    public static void TakeAlong(int mateId)
    {
        Player.SetCurMateSelect(mateId);
        GMSExt.OnMateEquiped(mateId);
    }

    /// <summary>The player has seen all clothes of a companion arrive, and she isn't his yet.</summary>
    public static bool IsReady(GameMateDefine mate) => Player.IsWaiting(mate) && mate.equipments.TrueForAll(Player.IsSeenWhole);

    /// <summary>A companion who is ready is the player's from now on, and he may take her along. Nothing happens when a piece is missing.</summary>
    public static void Befriend(GameMateDefine mate)
    {
        if (IsReady(mate)) Player.SetMateState(mate.ID, MateState.MateOwn);
    }

    /// <summary>The first companion with a skill whose things are all there; none when nobody has it.</summary>
    public static GameMateDefine? GetGameMateBySkillType(Global.MateSkillType type) => !ContrastTest.AddGameMate ? null :
        DataManager.Instance.csvData?.GameMate.Find(m => m.mateSkillType == (int)type && Player.IsComplete(m));
}
