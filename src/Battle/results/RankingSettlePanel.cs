using Engine;
using QV.Data;
using QV.Util;
using QVCore;
using vettle;

/// <summary>After a stage of the race. A win goes on by itself, since the clock runs.</summary>
public sealed class RankingSettlePanel : Component, IModeResult
{
    const float Seen = 3, FailComes = .2f;      // its clip takes one second of them

    public Node goWin = null!, goFail = null!, rays = null!, fx = null!, watch = null!;
    public Button btnFailQuit = null!;
    public Label score = null!, textTime = null!, word = null!, place = null!;      // the word says which place that is

    int shownTime = -1;

    void IModeResult.Settle(PlayerInfo player, bool isWin, Action leave) => ShowWinOrFail(player, isWin, leave);

    public void ShowWinOrFail(PlayerInfo CurPlayer, bool isWin, Action callBack)
    {
        (rays.Shown, fx.Shown) = (isWin, isWin);
        if (!isWin)
        {
            btnFailQuit.Clicked += () =>
            {
                btnFailQuit.Usable = false;
                Core.Sound.Play("UI_BUTTON");
                callBack();
            };
            Tween.After(FailComes, () => goFail.Shown = true, Node);
            return;
        }
        GMSExt.OnRankingSuccess(Player.instance.RankActRound, Player.instance.RankingLv);
        Core.Sound.Play("SE_CLASSIC_RESULT_WIN");
        Core.Sound.Play("stopwatch");
        score.Text = $"{CurPlayer.curScore}";
        word.Text = Words.Of(RankingManager.IsFinished ? "Your place" : "Place at this pace");
        place.Text = $"{RankingManager.PlaceAhead}";
        goWin.Shown = true;
        Tween.After(Seen, callBack, Node);
    }

    protected override void Update()
    {
        if (!goWin.Shown || RankingManager.TrialSeconds == shownTime) return;
        shownTime = RankingManager.TrialSeconds;
        watch.FindDeep("hand")!.LocalAngles = new(0, 0, -6 * (shownTime % 60));
        textTime.Text = RankingManager.ParseTimeSeconds(shownTime, hasSec: true);
    }
}
