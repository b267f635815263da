/*
 * Deals the prizes of a draw out as cards, then clears them away. OnInit gets prizes that are
 * already the player's, and the last card to land calls ShowBtn. From there HidePanel follows
 * directly, or OnAdComplete gives all prizes again first. Close ends it with a message on which
 * the lottery panel reads the purse anew.
 */
using System.Numerics;
using Engine;
using QVCore;
using vettle;

/// <summary>The cards of a draw leap out of the hat one by one. Three of them can be doubled for a little show.</summary>
public sealed class UIGetLotteryReward : Component
{
    const float Next3 = .2f, Next10 = .15f, Leaves = .1f, Large = 1.25f, Wide = 152, High = 206, Fades = .3f;
    static readonly Vector2 hat = new(0, -330), home = new(-250, 520);

    public Node cards = null!, card = null!;                    // card is copied for each
    public Button btnLotteryGet = null!;
    public SpotButton btnLotteryAd3 = null!;

    readonly List<LotteryRewardItem> mLotteryRewardItems = [];
    List<LotteryPanelContrl.Won> won = [];

    public void OnInit(LotteryPanelContrl.LotteryType type, List<LotteryPanelContrl.Won> won)
    {
        this.won = won;
        bool isThree = type == LotteryPanelContrl.LotteryType.Lottery_3;
        btnLotteryGet.Node.Shown = btnLotteryAd3.Node.Shown = card.Shown = false;
        for (int i = 0; i < won.Count; i++)
        {
            var item = card.Instantiate(cards).Get<LotteryRewardItem>()!;
            item.OnInit(won[i]);
            // Delays grow with i, so the last card alone can report that all have landed: of ten
            // it starts after 9 * .15 = 1.35 seconds.
            item.OnFly(hat, PlaceOf(i, won.Count), isThree ? Large : 1, (isThree ? Next3 : Next10) * i, i < won.Count - 1 ? null : () => ShowBtn(isThree));
            mLotteryRewardItems.Add(item);
        }
        btnLotteryGet.Clicked += HidePanel;
        btnLotteryAd3.Earned += OnAdComplete;
    }

    /// <summary>Three in a row, ten as a pyramid that stands on four.</summary>
    static Vector2 PlaceOf(int i, int count)
    {
        if (count == 3) return new((i - 1) * Wide * Large, 40);
        // Takes 1, 2, 3 off i until it fits its row: 5 becomes 4, then 2 in row 2, which gives x =
        // (2 - 1) * 152 = 152 and y = 300 - 2 * 206 = -112.
        int row = 0;
        while (i > row) i -= ++row;
        return new((i - row / 2f) * Wide, 300 - row * High);
    }

    void ShowBtn(bool canDouble)
    {
        btnLotteryGet.Node.Pop();
        if (canDouble) btnLotteryAd3.Node.Pop();
    }

    void OnAdComplete()
    {
        btnLotteryAd3.Node.Shown = btnLotteryGet.Usable = false;
        // Stored before any card shakes; the button stays locked until a shake ends.
        LotteryPanelContrl.GiveAgain(won);
        Core.Sound.Play("SE_BINGOBOARD");
        foreach (var item in mLotteryRewardItems) item.OnAdDouble(() => btnLotteryGet.Usable = true);
    }

    /// <summary>Three cards stand for all that he takes along.</summary>
    void HidePanel()
    {
        btnLotteryGet.Usable = false;
        btnLotteryAd3.Node.Shown = btnLotteryGet.Node.Shown = false;
        for (int i = 0; i < mLotteryRewardItems.Count; i++)
        {
            var item = mLotteryRewardItems[i];
            // Close hangs on the third card, the last to leave, so a draw needs at least three;
            // Draw fills up with coins to ensure it.
            if (i < 3) item.Leave(home, Leaves * i, i < 2 ? null : Close);
            else item.Node.ScaleTo(0, Fades);
        }
    }

    void Close() => Get<Entrance>()!.Close(static () => Messenger.Broadcast(MsgType.REFRESH_LOTTERY_PANEL_INFO));
}
