/*
 * Notes the race in the same event log through LogEvent, mostly as bare names, with round and
 * level added where a stage is entered or won.
 */
namespace vettle;

// What players do in the race.
public static partial class GMSExt
{
    public static void OnUnLockRank() => LogEvent("EVT_RANKING_UNLOCK");
    public static void OnEnterRankingPanel() => LogEvent("EVT_ENTER_RANKING_PANEL");
    public static void OnEnterRankLevel(int round, int level) => LogEvent("EVT_RANK_LEVEL", ("RankingRound", round), ("RankingLv", level));
    public static void OnRankingSuccess(int round, int level) => LogEvent("EVT_RANKING_SUCCESS", ("RankingRound", round), ("RankingLv", level));
    public static void OnPopAddPowerPanel() => LogEvent("EVT_POP_ADDPOWER_PANEL");
    public static void OnClickTop50Btn() => LogEvent("EVT_CLICK_TOP50_BTN");
    public static void OnClickRankingReset() => LogEvent("EVT_CLICK_RANKING_RESET");
    public static void OnClickRankingResetConfirm() => LogEvent("EVT_CLICK__RESET_CONFIRM");

    /// <summary>
    /// The line has the time before the round, the reverse of the parameters: (2, 90) gives
    /// "ConsumeTime=90 RankingRound=2".
    /// </summary>
    public static void OnCurRankRoundComplete(int round, int consumeTime) =>
        LogEvent("EVT_RANK_ROUND_COMPLETE", ("ConsumeTime", consumeTime), ("RankingRound", round));
}
