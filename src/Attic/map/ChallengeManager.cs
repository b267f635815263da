using vettle;

/// <summary>The levels of the tables by what they are for: the map's own, and those of other ways to play.</summary>
public static class ChallengeManager
{
    public static Global.GameType? GetGameType(int level) => (Global.GameType?)TableData.Now.GetLevelByID(level)?.gameType;

    /// <summary>In the order of their numbers.</summary>
    public static IReadOnlyList<ChallengeDataDefine> commonChallengeData => Of(isCommon: true);
    public static IReadOnlyList<ChallengeDataDefine> practiceChallengeData => Of(isCommon: false);

    static List<ChallengeDataDefine> Of(bool isCommon) =>
        [.. TableData.Now.ChallengeData.Where(c => GetGameType(c.ID) is { } type && type == Global.GameType.Common == isCommon).OrderBy(static c => c.ID)];
}
