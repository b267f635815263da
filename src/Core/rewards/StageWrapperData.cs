using Engine;
using QV.Data;
using QVCore;

namespace vettle;

/// <summary>A level on its way from the map to the battle, with what the player takes along.</summary>
public sealed class StageWrapperData
{
    public ChallengeDataDefine? challengeData;
    public List<int>? levelItemList;

    /// <summary>A payday comes once, and again only when it is crowned.</summary>
    public bool IsSpent => challengeData is { IsTimed: true } payday && payday.ID <= Core.Player.maxlevel && Core.Player.getMedal(payday.ID) != ShootPhase.Crown;

    /// <summary>The level's number as a text, made once: cells show it again and again.</summary>
    public string Number => field ??= $"{challengeData?.ID}";

    /// <summary>All levels up to the first number that is missing, but those of the dungeon. A row without its level is left out.</summary>
    public static List<StageWrapperData> All()
    {
        const int Dungeon = 2;
        var tables = TableData.Now;
        return [.. tables.ChallengeData.TakeWhile(static (row, i) => row.ID == i + 1)
            .Where(row => tables.GetLevelByID(row.ID) is { gameType: not Dungeon }).Select(static row => new StageWrapperData { challengeData = row })];
    }

    /// <summary>Starts a level with what the player takes along.</summary>
    public static void Enter(StageWrapperData level)
    {
        UIManager.ChosenItems.Clear();
        UIManager.ChosenItems.AddRange(level.levelItemList ?? []);
        Messenger.Broadcast(MsgType.ENTER_LEVEL, level.challengeData!.ID);
    }
}
