/*
 * Opens the box that a boss leaves, and sends coins and points flying to their counters. bossAward
 * carries the state: OpenBoxCanvas needs it set, both buttons do nothing once it is null, and
 * AfterBossAwardDisapear clears it and uncovers the tower. What a battle pays goes another way:
 * ShowPurse holds the counters back by what PaidBy sums up, and FlyAward lets them catch up. Both
 * ways end in Fly.
 */
using System.Numerics;
using Engine;
using QVCore;
using vettle;

// The prize box behind a gate, and prizes on their way to the counters.
public sealed partial class DungonController
{
    const float Apart = 150, Vanishes = .3f, Swells = .1f, Gone = .5f, DoneFollows = 1, Counts = .5f, delayTime = 2;

    static readonly Color[] boxes = [Color.Parse("#c07a3e"), Color.Parse("#2f8fd6"), Color.Parse("#e2402f"), Color.Parse("#8a4fc4"), Color.Parse("#ffb01f")];

    public Node boxCanvas = null!, boxChest = null!, awardParent = null!, awardItem = null!;
    public UIFlyCurrency flyGold = null!, flyPoint = null!;
    public Button openAwardBoxBtn = null!, closeAwardBoxBtn = null!;

    /// <summary>
    /// While it is set, IsResting is false, no disc can be chosen, and Update holds back the next
    /// round.
    /// </summary>
    List<RewardItemData>? bossAward;            // waits for him

    void BeginBox()
    {
        openAwardBoxBtn.Clicked += OnPressOpenBoxBtn;
        closeAwardBoxBtn.Clicked += () =>
        {
            if (bossAward == null) return;
            Core.Sound.Play("UI_BUTTON");
            DungonManager.TakeBox([]);
            AfterBossAwardDisapear();
        };
    }

    void OpenBoxCanvas(int cell)
    {
        Uncover(false);
        // Boxes count from 1, so box 1 takes the first colour and anything above 5 the last. A
        // cell that the tower no longer has falls back to 1.
        int box = Tower.CellOf(cell)?.boxIndex ?? 1;
        foreach (var part in boxChest.GetAll<Mesh>(hidden: true)) part.Paint = boxes[Math.Clamp(box - 1, 0, boxes.Length - 1)];
        foreach (var old in awardParent.Children.ToArray()) old.DestroyNow();
        for (int i = 0; i < bossAward!.Count; i++)
        {
            var card = awardItem.Instantiate(awardParent);
            card.Rect!.Anchors = (new(.5f), new(.5f));
            // Centred on the parent: three cards stand at -150, 0 and 150, two at -75 and 75.
            card.Rect.At = new(Apart * (i - (bossAward.Count - 1) / 2f), 0);
            var item = card.Get<RewardBoxItem>()!;
            item.InitData(bossAward[i]);
            Tween.After(delayTime, () => item.mCardItem.PlayAddAnimation(), card);
        }
        openAwardBoxBtn.Usable = true;
        boxCanvas.Shown = true;
        Core.Sound.Play("SE_OPEN_BOX");
    }

    /// <summary>Everything in it is his, once.</summary>
    void OnPressOpenBoxBtn()
    {
        if (bossAward == null || !openAwardBoxBtn.Usable) return;
        // bossAward stays set until the cards are gone, so this is what keeps a second press from
        // taking the box twice.
        openAwardBoxBtn.Usable = false;
        // Read before TakeBox, so that the counters can run from the old sums to the new ones.
        var (coins, points) = (Player.dollars, Player.GetTalentPoint());
        var whole = DungonManager.TakeBox(bossAward);
        foreach (int weapon in whole) Add(weapon);
        foreach (var prize in bossAward) UIManager.HasSeenItem(prize.Id);
        Core.Sound.Play("UI_BUTTON");
        foreach (var card in awardParent.Children) card.ScaleTo(1.2f, Swells).Then(() => card.ScaleTo(0, Vanishes));
        // Swelling and vanishing take .4 together, so the cards have shrunk away by then.
        Later(Gone, () =>
        {
            AfterBossAwardDisapear();
            Fly(flyGold, new(320, 420), textGolds, coins, Player.dollars);
            Fly(flyPoint, new(320, 420), textTalentPoint, points, Player.GetTalentPoint());
            // Has to follow AfterBossAwardDisapear, which uncovers the tower: the new weapon
            // covers it again until Back. If there are several weapons, all join the strip, but
            // the first alone gets a panel.
            if (whole.Count > 0 && RewardWeaponPanel.Open(panel => panel.OnInitDirect(whole[0], Back))) Uncover(false);
        });
    }

    /// <summary>From the new weapon.</summary>
    void Back() => Uncover(!passLvPanel.Shown);

    void AfterBossAwardDisapear()
    {
        bossAward = null;
        boxCanvas.Shown = false;
        Uncover(true);
        ScrollToSection();
        Later(DoneFollows, () =>
        {
            if (DungonManager.IsPassFinalBoss()) ShowDone();        // unless the next round has begun meanwhile
        });
    }

    // ---------------------------------------------------------------- on their way

    /// <summary>Shows the purse as it was before a battle that has paid already: what that has brought is still to fly there. 0 for none.</summary>
    void ShowPurse(int level = 0) => (textGolds.Text, textTalentPoint.Text) =
        (Global.CurrencyScaleConversion(Player.dollars - PaidBy(level, RewardItemType.Dollars)), $"{Player.GetTalentPoint() - PaidBy(level, RewardItemType.TalentPoints)}");

    static int PaidBy(int level, RewardItemType type) => level == 0 ? 0 : DungonManager.RewardsOf(level).Where(reward => reward.Type == type).Sum(static reward => reward.Count);

    /// <summary>What a battle has paid leaps out of its disc, and the counters follow.</summary>
    void FlyAward(int level, int cell)
    {
        // Without a disc to start from, the counters that ShowPurse has held back jump to the full
        // sum, or they would stay too low.
        if (!cellDict.TryGetValue(cell, out var view) || Pointer.MiddleOf(view.Node) is not { } from)
        {
            ShowPurse();
            return;
        }
        // The purse holds the pay already: with 250 coins, 50 of them new, the counter runs from
        // 200 to 250.
        var (coins, points) = (Player.dollars, Player.GetTalentPoint());
        Fly(flyGold, from, textGolds, coins - PaidBy(level, RewardItemType.Dollars), coins);
        Fly(flyPoint, from, textTalentPoint, points - PaidBy(level, RewardItemType.TalentPoints), points);
    }

    static void Fly(UIFlyCurrency handful, Vector2 from, Label counter, int before, int now)
    {
        if (before == now) return;
        handful.StopCor();                      // an earlier one has counted already
        counter.Text = Global.CurrencyScaleConversion(before);
        handful.Node.Position = new(from, 0);
        var purse = counter.Node.Parent!.Find("icon")!;
        handful.FlyCurrency(purse.Position, () =>
        {
            purse.Bump();
            counter.CountTo(before, now, Counts);
        });
    }
}
