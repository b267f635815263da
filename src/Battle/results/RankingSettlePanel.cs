using Engine;
using QV.Data;
using QV.Util;
using QVCore;
using vettle;

/// <summary>After a stage of the race. His clock runs on until the last one is won, and he sees it run; a win leads on by itself.</summary>
public sealed class RankingSettlePanel : Component, IModeResult
{
    const float FailComes = .2f, Read = 2;

    static readonly string[] passed = ["Wait for me!", "My shoe came off!", "See you at the finish!"], passes = ["Mind your toes!", "Lovely day for a run!", "Catch me if you can!"];

    public Node goWin = null!, goFail = null!, rays = null!, fx = null!, watch = null!, rival = null!;
    public Button btnFailQuit = null!, btnOn = null!;
    public Label textTime = null!;              // of all stages; the watch shows that of this one
    public Label lostTime = null!;              // the same after a lost try
    public Label score = null!;
    public Label place = null!, prize = null!;  // after the last stage: which one he has, and what it wins
    public Label news = null!, says = null!;
    public Node hearts = null!;                 // the one that the try has cost breaks

    int shown = -1;
    Action? doJob;

    void IModeResult.Settle(PlayerInfo player, bool isWin, Action leave) => ShowWinOrFail(player, isWin, leave);

    public void ShowWinOrFail(PlayerInfo CurPlayer, bool isWin, Action callBack)
    {
        (rays.Shown, fx.Shown) = (isWin, isWin);
        doJob = callBack;
        (isWin ? btnOn : btnFailQuit).Clicked += () =>
        {
            Core.Sound.Play("UI_BUTTON");
            Leave();
        };
        if (!isWin)
        {
            Tween.After(FailComes, () => goFail.Shown = true, Node);
            FailPanel.BreakLast(hearts);
            return;
        }
        GMSExt.OnRankingSuccess(Player.instance.RankActRound, Player.instance.RankingLv);
        Core.Sound.Play("SE_CLASSIC_RESULT_WIN");
        Core.Sound.Play("stopwatch");
        score.Text = Words.Number(CurPlayer.curScore);
        int order = Player.instance.RankingOrder, wins = RankingManager.PrizeOf(order);
        (place.Node.Parent!.Shown, place.Text) = (RankingManager.IsFinished, $"{order}");
        (prize.Node.Parent!.Shown, prize.Text) = (RankingManager.IsFinished && wins > 0, Global.CurrencyScaleConversion(wins));
        TellNews();
        goWin.Shown = true;
        Tween.After(goWin.Get<ClipPlayer>()!["DungonSettleAni"]!.Length + Read, Leave, Node);
        watch.FindDeep("hand")!.LocalAngles = new(0, 0, -6 * (RankingManager.Instance.StageSeconds % 60));
    }

    /// <summary>Goes on, once.</summary>
    void Leave()
    {
        var then = doJob;
        (doJob, btnOn.Usable, btnFailQuit.Usable) = (null, false, false);
        then?.Invoke();
    }

    protected override void Update()
    {
        if (RankingManager.TrialSeconds == shown) return;
        shown = RankingManager.TrialSeconds;
        textTime.Text = lostTime.Text = RankingManager.ParseTimeSeconds(shown, hasSec: true);
    }

    /// <summary>Who has been passed, or has passed, is next to the player now. When nobody has, the next one to catch is told.</summary>
    void TellNews()
    {
        var (before, behind) = RankingManager.Beside();
        int now = RankingManager.PlaceAmongRivals, earlier = RankingManager.Instance.PlaceBefore;
        bool hasPassed = earlier > now, wasPassed = earlier > 0 && earlier < now;
        rival.Shown = (hasPassed ? behind : before ?? behind) is not null;
        if ((hasPassed ? behind : before ?? behind) is not { } near) return;
        rival.Find("flag")!.Get<Image>()!.Sprite = RankingManager.FlagOf(near.Who.Country);
        news.Text = hasPassed ? Words.Of("You passed {0}", near.Name) : wasPassed ? Words.Of("{0} passed you", near.Name) : near.Name;
        says.Text = hasPassed || wasPassed ? Words.Of((hasPassed ? passed : passes)[(near.Who.RobotID + Player.instance.RankingLv) % passed.Length]) : near.Place;
    }
}
