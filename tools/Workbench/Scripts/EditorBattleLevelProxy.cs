/*
 * Waits until startup is over and the tables are there, then enters the level with
 * targetChallengeId once and destroys its node, even when no level has that ID.
 */
using Engine;

namespace vettle;

/// <summary>Begins one level as soon as the game can, in whatever way it is played.</summary>
public sealed class EditorBattleLevelProxy : Component
{
    public int targetChallengeId;

    protected override void Created() => Node.Keep();

    protected override void Update()
    {
        if (!Global.hasStartup || DataManager.Instance.csvData is not { } tables) return;
        if (tables.GetLevelByID(targetChallengeId) is { } level) AutoBattleLevel(level);
        Node.Destroy();
    }

    public static void AutoBattleLevel(LevelDefine level)
    {
        // The first match wins: a level with waves is combat, whatever its dungonCondition says.
        if (level.roomWaves.Count > 0) LevelEntry.EnterCombat(level.ID);
        else if (level.dungonCondition > 0) LevelEntry.EnterCell(level.ID, cell: 1);
        else if (level.rankTargetScore > 0) LevelEntry.EnterRace(level.ID);
        else LevelEntry.Enter(level.ID);
    }
}
