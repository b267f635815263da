/*
 * Shows the finished racers in a scrolling list, with a separate row for the player, and lets him
 * pay to start his race again. RankingPanel keeps one Top50Controller and calls OpenRanking before
 * showing it, which reads the times anew and scrolls to his own. RankingCellController draws the
 * rows of the list and his separate one. A reset goes through RankingRestPanel and from there back
 * to RankingPanel. When a round ends under the open list, its prize action is held until the list
 * is closed.
 */
using Engine;
using QVCore;
using vettle;
using vettle.data;

/// <summary>The fifty fastest, as far as they have finished, the player's own place, and the way to start over.</summary>
public sealed class Top50Controller : Component
{
    public Button resetBtn = null!, closeBtn = null!, tipsBtn = null!, btnCloseTip = null!;
    public Node goTip = null!;
    public Label textTip = null!, playerConsumeTime = null!;
    public List<Label> awardList = [];
    public RowList rows = null!;
    public RankingCellController mRankingCell = null!;

    List<RankData> finished = [];
    Action? dojob;                              // a round has ended under the list, and its prize waits
    /// <summary>
    /// Starts below zero, so that the first Update writes the clock even when it stands at 0.
    /// </summary>
    int shownTime = -1;

    public RankingPanel mRankingPanel { get; set; } = null!;

    protected override void Created()
    {
        Messenger.AddListener(MsgType.RANKING_REFRESH_RANKING_PANEL, OnRoundReset);
        resetBtn.Clicked += OnPressResetBtn;
        closeBtn.Clicked += OnPressCloseBtn;
        tipsBtn.Clicked += OnPressOpenTipsBtn;
        btnCloseTip.Clicked += () =>
        {
            Core.Sound.Play("UI_BUTTON");
            goTip.Shown = false;
        };
        // Prizes and labels are matched by position, so awardList needs at least four labels, in
        // the order of the places.
        int[] prizes = [RankingManager.Top1_AwardGold, RankingManager.Top2_AwardGold, RankingManager.Top3_10_AwardGold, RankingManager.Top11_50_AwardGold];
        for (int i = 0; i < prizes.Length; i++) awardList[i].Text = Global.CurrencyScaleConversion(prizes[i]);
        textTip.Text = Global.GetLanguage(30006);
        // A row past the end of the finished list gets null and shows dashes. Rows count from 0,
        // so row 1, the second, is the first with a ground.
        rows.Fill = (row, node) =>
        {
            node.Get<RankingCellController>()!.InitRankingData(row < finished.Count ? finished[row] : null, row);
            node.Find("ground")!.Shown = row % 2 == 1;
        };
    }

    protected override void Destroyed() => Messenger.RemoveListener(MsgType.RANKING_REFRESH_RANKING_PANEL, OnRoundReset);

    protected override void Update()
    {
        int time = RankingManager.TrialSeconds;
        // Set before the early return, so that the button follows the race even in a frame where
        // the clock reads the same.
        resetBtn.Usable = Player.instance.IsStartCurRank;
        if (time == shownTime) return;
        shownTime = time;
        playerConsumeTime.Text = RankingManager.ParseTimeSeconds(time, hasSec: true);
    }

    /// <summary>Fills the list, and shows the player's own place in its middle.</summary>
    public void OpenRanking()
    {
        Fill();
        int own = finished.FindIndex(RankingManager.IsOwnTime);
        float hidden = RankingManager.RankingRealCount * rows.RowHeight - rows.Scroll.Node.Rect!.Height;
        // Place is 1 at the top and 0 at the end. With 50 rows of 100 and a window of 500, 4500
        // are hidden; index 24 gives (2450 - 250) / 4500, about .49, so Place is about .51 and his
        // row stands in the middle. Index 0 would fall below 0 and is clamped to the top, where
        // the list also starts when he has no time in it.
        rows.Scroll.Place = new(0, own < 0 ? 1 : 1 - Math.Clamp(((own + .5f) * rows.RowHeight - rows.Scroll.Node.Rect!.Height / 2) / hidden, 0, 1));
    }

    void Fill()
    {
        // rows.Fill reads this list, so it is replaced before Count is set.
        finished = RankingManager.Finished();
        rows.Count = RankingManager.RankingRealCount;
        mRankingCell.SetSelfInfo();
    }

    public void OnPressResetBtn()
    {
        Core.Sound.Play("UI_BUTTON");
        GMSExt.OnClickRankingReset();
        // Having exactly the price is enough. Nothing is reset here: that waits for his answer in
        // RankingRestPanel.
        if (Player.instance.dollars < RankingManager.RankingResetCost) PurchaseTip.OnCoinInsufficient();
        else if (Resources.Load<Node>("Prefabs/UI/RankingResetConfirmPanel")?.Instantiate().Get<RankingRestPanel>() is { } question) question.mTop50Ctrl = this;
    }

    public void OnPressCloseBtn()
    {
        Core.Sound.Play("UI_BUTTON");
        var job = dojob;
        // Emptied before leaving, since the same list is opened again later and the next closing
        // must not bring this prize once more.
        dojob = null;
        Get<Entrance>()!.Leave(job);
    }

    public void OnPressOpenTipsBtn()
    {
        Core.Sound.Play("UI_BUTTON");
        goTip.Shown = true;
    }

    /// <summary>A round has ended: its list is empty, and its prize comes when this one is closed.</summary>
    public void OnRoundReset(Action action)
    {
        dojob = action;
        Fill();
    }

    /// <summary>The player has paid for another try.</summary>
    public void OnRankReset() => mRankingPanel.ResetLvItemState();
}

/// <summary>One place of the list.</summary>
public sealed class RankingCellController : Component
{
    const string TmpRankInfo_1 = "-", TmpRankInfo_3 = "---";

    static readonly Color faint = Color.Parse("#a99b86");

    public Node goldMedal = null!, silverMedal = null!, copperMedal = null!, selectBg = null!;
    public Label rankingNumber = null!, playerSerNumber = null!, playerConsumeTime = null!;
    public Image countryFlag = null!;

    /// <summary>Shows who has a place, counted from 0, or that nobody has it yet.</summary>
    public void InitRankingData(RankData? rd, int rankNumber)
    {
        bool isPlayer = rd != null && RankingManager.IsPlayer(rd);
        selectBg.Shown = isPlayer;
        // The player's row takes name and flag from his own data, but the time from the list's
        // entry. An empty row gets place 0; otherwise rankNumber 0 becomes place 1.
        Show(isPlayer ? Player.instance.MRankData : rd, rd == null ? 0 : rankNumber + 1, rd?.ConsumeTime ?? 0);
    }

    /// <summary>Shows the player, with the place and the time of his last finish.</summary>
    public void SetSelfInfo()
    {
        selectBg.Shown = false;
        Show(Player.instance.MRankData, Player.instance.RankingOrder, Player.instance.MRankData?.ConsumeTime ?? 0);
    }

    /// <summary>
    /// Place 0 means no place, whoever is given: a known racer then keeps his name and flag, while
    /// number and time turn into faint dashes.
    /// </summary>
    void Show(RankData? who, int place, int time)
    {
        (goldMedal.Shown, silverMedal.Shown, copperMedal.Shown) = (place == 1, place == 2, place == 3);
        rankingNumber.Style = place is > 0 and <= 3 ? LetterStyle.Toy : LetterStyle.Ink;        // on a medal
        rankingNumber.Text = place > 0 ? $"{place}" : TmpRankInfo_1;
        playerSerNumber.Text = who == null ? TmpRankInfo_3 : RankingManager.IsPlayer(who) ? who.RankingSerNum : Words.Of(who.RankingSerNum);
        playerConsumeTime.Text = place > 0 ? RankingManager.ParseTimeSeconds(time, hasSec: true) : TmpRankInfo_3;
        countryFlag.Node.Shown = who != null;
        if (who != null) countryFlag.Sprite = RankingManager.FlagOf(who.Country);
        rankingNumber.Colour = playerConsumeTime.Colour = place > 0 ? Color.White : faint;
        playerSerNumber.Colour = who != null ? Color.White : faint;
    }
}

/// <summary>Asks before the player gives up his clock, and takes the price.</summary>
public sealed class RankingRestPanel : Component
{
    public Button btnClose = null!, btnGet = null!;
    public Label price = null!, timeText = null!;

    public Top50Controller mTop50Ctrl { get; set; } = null!;

    protected override void Created()
    {
        btnClose.Clicked += Close;
        btnGet.Clicked += OnClickGet;
        price.Text = Words.Number(RankingManager.RankingResetCost);
        Core.Sound.Play("UI_TURN_OUT");
    }

    /// <summary>There is nothing to ask when the round has ended meanwhile.</summary>
    protected override void Update()
    {
        if (mTop50Ctrl.Exists()) timeText.Text = mTop50Ctrl.playerConsumeTime.Text;
        if (!Player.instance.IsStartCurRank) Close();
    }

    public void OnClickGet()
    {
        Core.Sound.Play("UI_BUTTON");
        // Only a Reset that returns true sets the stages back and refreshes the coins; otherwise
        // the panel just closes.
        if (RankingManager.Reset())
        {
            if (mTop50Ctrl.Exists()) mTop50Ctrl.OnRankReset();
            Messenger.Broadcast(MsgType.REFRESH_RANK_PANEL_CURRENCY);
            GMSExt.OnClickRankingResetConfirm();
        }
        Close();
    }

    void Close() => Get<Entrance>()!.Close();
}
