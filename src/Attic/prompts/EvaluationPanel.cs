/*
 * Takes a choice of stars, thanks for it and leads on to the level. The star buttons set
 * selectIndex through OnSelectStar, and OnClickRate plays the thanks once it isn't zero. The store
 * button and the background both end in GoOn, which notes the answer before closing.
 */
using Engine;
using QVCore;
using vettle;

/// <summary>Asks how many stars the game deserves, and thanks for them. Then the way to the level goes on.</summary>
public sealed class EvaluationPanel : Component
{
    public List<Button> btnStarList = [];
    public List<Node> imgStarList = [];         // those that shine
    public Button btn_rate = null!, btn_RateOnStore = null!, btn_bg = null!;
    public Label feedback_text = null!;
    public ClipPlayer ani = null!, hintAni = null!;

    int selectIndex;                            // how many were chosen

    bool IsFull => selectIndex == btnStarList.Count;

    public ILevelCell? item { get; set; }

    protected override void Created()
    {
        for (int i = 0; i < btnStarList.Count; i++)
        {
            // A copy for each turn of the loop; the handlers would otherwise share i and see its
            // final value.
            int count = i + 1;
            btnStarList[i].Clicked += () => OnSelectStar(count);
        }
        btn_rate.Clicked += OnClickRate;
        btn_RateOnStore.Clicked += () => GoOn(isLater: false);
        btn_bg.Clicked += () => GoOn(isLater: IsFull);
    }

    void OnSelectStar(int count)
    {
        Core.Sound.Play("UI_BUTTON");
        hintAni.Node.Shown = false;
        btn_rate.Get<Skin>()!.Paint = Kit.Green;
        // Compares with the old selectIndex, so that is set only afterwards. From 2 to 4 the third
        // and fourth pop; from 4 to 2 those vanish and the second pops again.
        for (int i = 0; i < imgStarList.Count; i++)
            if (i >= count) imgStarList[i].Shown = false;
            else if (i >= selectIndex || i == count - 1) imgStarList[i].Pop();
        selectIndex = count;
    }

    /// <summary>Without a star a finger shows what is asked for.</summary>
    void OnClickRate()
    {
        if (selectIndex == 0)
        {
            hintAni.Node.Shown = true;
            hintAni.Play("ClickHintAni");
            return;
        }
        feedback_text.Text = IsFull ? Words.Of("All five! The whole fair smiles.") : Words.Of("Thank you! Every star helps.");
        Core.Sound.Play("UI_STAGE_INFO");
        ani.Play("EvaluationFeedbackAni");
    }

    void GoOn(bool isLater)
    {
        // With all stars the store button notes (true, false) and the background (false, true);
        // with fewer, both note (false, false).
        ToEvaluate.Note(IsFull && !isLater, isLater);
        // Without an item it just closes, as when the settings open it.
        Get<Entrance>()!.Close(() => item?.OnLevelEnter());
    }
}
