/*
 * Turns steps in the tower and with talents into lines of the player's event log. The methods keep
 * no state and check nothing: they pair fixed keys with their arguments for LogEvent, which writes
 * the pairs in the order given. While the player's folder is unset, it writes nothing.
 */
namespace vettle;

// What players do in the tower, and with their talents.
public static partial class GMSExt
{
    public static void OnEnterDungeon(string enterMethod, int periodNum) => LogEvent("EVT_ENTER_DUNGEON", ("periodNum", periodNum), ("EnterMethod", enterMethod));

    public static void OnClickDungeonGrid(int periodNum, int rowNum, int infoID, int kindType) =>
        LogEvent("EVT_CLICK_DUNGEON_GRID", ("periodNum", periodNum), ("rowNum", rowNum), ("infoID", infoID), ("kindType", kindType));

    /// <summary>
    /// Takes the row before the period, unlike its neighbours, and all are ints, so the compiler
    /// won't catch a swap: (4, 2, ...) is noted as "periodNum=2 rowNum=4".
    /// </summary>
    public static void OnPassDungeonLevel(int rowNum, int periodNum, int sinperCount, int shootgunCount, int sinperBulletCount, int shootgunBulletCount, int playAdCount) =>
        LogEvent("EVT_PASS_DUNGEON_LEVEL", ("periodNum", periodNum), ("rowNum", rowNum), ("sinperCount", sinperCount), ("shootgunCount", shootgunCount),
            ("sinperBulletCount", sinperBulletCount), ("shootgunBulletCount", shootgunBulletCount), ("playAdCount", playAdCount));

    /// <summary>
    /// Notes bullets left, under keys other than those of a passed level.
    /// </summary>
    public static void OnFailDungeonLevel(int periodNum, int infoID, int levelID, int sinperLeftBulletCount, int shootgunLeftBulletCount) =>
        LogEvent("EVT_FAIL_DUNGEON_LEVEL", ("periodNum", periodNum), ("infoID", infoID), ("levelID", levelID),
            ("sinperLeftBulletCount", sinperLeftBulletCount), ("shootgunLeftBulletCount", shootgunLeftBulletCount));

    public static void OnResultDungeonLevel(int levelID, string result, int bulletCostCount) =>
        LogEvent("EVT_RESULT_DUNGEON_LEVEL", ("levelID", levelID), ("result", result), ("bulletCostCount", bulletCostCount));

    public static void OnEnterTalent(int point) => LogEvent("EVT_ENTER_TALENT", ("point", point));
    /// <summary>
    /// The count comes first here but last in the line: (3, 7) gives "Talent_ID=7 DrawCount=3".
    /// </summary>
    public static void OnTalentDrawCount(int count, int talentId) => LogEvent("EVT_TALENT_DRAWCOUNT", ("Talent_ID", talentId), ("DrawCount", count));

    /// <summary>He could pay his first talent, and has none yet.</summary>
    public static void OnFirstOpenTalentEnoughPoint() => LogEvent("EVT_FIRST_OPEN_TALENT_ENOUGH_POINT");
}
