/*
 * Draws a day's row of rewards from the count that CSAdManager keeps, and holds no count of its
 * own. Show wires the buttons and draws once; each earned reward is booked, then everything is
 * drawn again from the new count. Show subscribes handlers at each call, so call it once per
 * instance.
 */
using Engine;
using QVCore;
using vettle;

/// <summary>Five little shows a day, each worth more than the one before.</summary>
public sealed class DailyGoldAdController : Component
{
    public SpotButton btnAd = null!;
    public Button btnClose = null!;
    public List<DailyGoldItemCtrl> itemCtrls = [];
    public Slider slider = null!;

    PracticeMainPanel mParentPanel = null!;

    public void Show(PracticeMainPanel mainPanel)
    {
        mParentPanel = mainPanel;
        btnClose.Clicked += CloseUI;
        btnAd.Earned += () =>
        {
            CSAdManager.TakeDailyGold();
            Core.Sound.Play("SE_GETCURRENCY");
            mParentPanel.SetCoins();
            RefreshDailyGold();
            // Steps are left, so the button stays. After the last one the panel remains open, with
            // its final tick, until the player closes it.
            if (CSAdManager.CanPlayTodayGoldAD()) return;
            mParentPanel.HideDailyGold();
            btnAd.Node.Shown = false;
        };
        RefreshDailyGold();
    }

    void RefreshDailyGold()
    {
        int taken = CSAdManager.DailyGoldTaken;
        // With 2 taken, items 0 and 1 are ticked, item 2 is current and later ones are plain.
        for (int i = 0; i < itemCtrls.Count; i++) itemCtrls[i].InitData(i, taken == i, i < taken);
        // Counts gaps between items, not items: with five, 2 taken gives 2 / 4 = 0.5, and the
        // float keeps the fraction.
        slider.Value = taken / (itemCtrls.Count - 1f);
        btnAd.promise = Words.Of("{0} coins on the way", CSAdManager.GetDailyGold(taken));
    }

    public void CloseUI()
    {
        Core.Sound.Play("UI_BUTTON");
        mParentPanel.SetWeaonShowOrHide(true);
        Node.Destroy();
    }
}

/// <summary>One step of a day.</summary>
public sealed class DailyGoldItemCtrl : Component
{
    public Label goldNumber = null!, indexNumber = null!;
    public Node ok = null!, curItemBg = null!, curIndexBg = null!;

    public void InitData(int index, bool isCur, bool isBefore)
    {
        goldNumber.Text = Words.Number(CSAdManager.GetDailyGold(index));
        indexNumber.Text = $"{index + 1}";
        (curItemBg.Shown, curIndexBg.Shown, ok.Shown, indexNumber.Node.Shown) = (isCur, isCur, isBefore, !isBefore);
    }
}
