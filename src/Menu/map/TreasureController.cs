using System.Numerics;
using Engine;
using QVCore;
using vettle;

/// <summary>The treasure beside the map. Folded it shows the last box alone, and a mark when any can be opened.</summary>
public sealed class TreasureController : Component
{
    const float openHeight = 510, closeHeight = 240, openBtnHeight = -440, closeBtnHeight = -170;       // with all boxes
    const float Folds = .25f, ToButton = 73;    // from the hand at the first box to the one at the fold

    public Image starIcon = null!, crownIcon = null!;
    public Label allNumber = null!;
    public Button openBtn = null!;
    public Rect BgTran = null!;
    public Node arrowUp = null!, arrowDown = null!, redSign = null!;
    public List<TreasureBoxCtrl> boxArray = [];
    public Node gunTips = null!;
    public Node hand = null!;                   // points at a box of his first treasure that can be opened, or at the fold before it
    public Image gunIcon = null!;
    public Label fragmentNum = null!, gunLevels = null!;
    public Label counted = null!, why = null!;  // what the box of the tip still waits for, and how that comes
    public GameView gv = null!;

    TreasureBoxDefine? boxData;
    Vector2 top, bottom;                        // where the last box stands, folded and open
    Vector2 beside;                             // the hand's way from the place of its box
    bool mIsOpen;

    protected override void Started()
    {
        openBtn.Clicked += () =>
        {
            Core.Sound.Play("UI_BUTTON");
            Fold(!mIsOpen, Folds);
        };
        (top, bottom) = (boxArray[0].Node.Rect!.At, boxArray[^1].Node.Rect!.At);
        beside = hand.Rect!.At - top;
        gunTips.Get<Button>()!.Clicked += () => gunTips.Shown = false;
        foreach (var box in boxArray) box.btn.Clicked += () => OnBtnClick(box);
        RefreshBoxInfo();
    }

    /// <summary>Shows what is to be had now; without anything it is gone.</summary>
    public void RefreshBoxInfo()
    {
        boxData = TreaseureManager.IsThere ? TreaseureManager.GetFirstTreasure() : null;
        Node.Shown = boxData != null;
        if (boxData == null) return;
        foreach (var box in boxArray) box.InitData(boxData);
        bool isCrown = TreaseureManager.TakesCrowns(boxData);
        (starIcon.Node.Shown, crownIcon.Node.Shown) = (!isCrown, isCrown);
        allNumber.Text = TreaseureManager.FillOf(boxData, TreaseureManager.Boxes);
        hand.Shown = boxData == TableData.Now.TreasureBox.MinBy(static t => t.orderIndex) && boxArray.Exists(static b => b.CanObtain);
        Fold(mIsOpen, 0);
    }

    void Fold(bool isOpen, float seconds)
    {
        mIsOpen = isOpen;
        var (size, at) = (BgTran.Size with { Y = isOpen ? openHeight : closeHeight }, openBtn.Node.Rect!.At with { Y = isOpen ? openBtnHeight : closeBtnHeight });
        if (seconds == 0) (BgTran.Size, openBtn.Node.Rect.At) = (size, at);
        else
        {
            BgTran.SizeTo(size, seconds).With(Easing.OutCubic);
            openBtn.Node.Rect.SlideTo(at, seconds).With(Easing.OutCubic);
        }
        (arrowUp.Shown, arrowDown.Shown) = (isOpen, !isOpen);
        redSign.Shown = !isOpen && boxArray.Exists(static b => b.CanObtain);
        gunTips.Shown = false;
        foreach (var box in boxArray) box.Fold(isOpen);
        boxArray[^1].Node.Rect!.At = isOpen ? bottom : top;
        hand.Rect!.At = beside + (boxArray.Find(static b => b.CanObtain && b.Node.Shown)?.Node.Rect!.At ?? top - new Vector2(0, ToButton));
    }

    void OnBtnClick(TreasureBoxCtrl box)
    {
        UIManager.CancelCurrCoroutine();
        if (!box.CanObtain) ShowGunTip(box);
        else if (TreasureAwardController.OpenBox(boxData!, box.index, Closed))
        {
            Global.currLevel = 0;
            gv.Uncover(false);
        }
    }

    void Closed()
    {
        gv.Uncover(true);
        gv.bGView.ShowOffers();
        RefreshBoxInfo();
        gv.challengeView?.Call();
        gv.ShowMateTip();
        gv.CheckGetItems();
    }

    /// <summary>Tells what is in a box that is still shut.</summary>
    void ShowGunTip(TreasureBoxCtrl box)
    {
        var prize = TreaseureManager.PrizeOf(boxData!, box.index);
        gunIcon.Fit(prize.Picture, new(140, 60));
        var weapon = prize.Type == RewardItemType.WeaponFagments ? TableData.Now.GetWeaponByid(prize.Id) : null;
        gunLevels.ShowGrade(weapon);
        gunLevels.Node.Shown = weapon != null;
        fragmentNum.Text = $"+{prize.Count}";
        fragmentNum.Icon = prize.PieceSign;
        counted.ShowCounted(boxData!, box.index);
        why.Text = Words.Of(TreaseureManager.TakesCrowns(boxData!) ? "Spare your friend" : "Medals fill the next box. Gold counts three times.");
        gunTips.LocalPosition = gunTips.LocalPosition with { Y = box.Node.LocalPosition.Y };
        gunTips.Shown = false;                  // its time begins anew
        gunTips.Pop();
    }
}
