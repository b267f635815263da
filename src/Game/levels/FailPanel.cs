using Engine;
using QV.Data;
using QVCore;

/// <summary>Closes a level that was lost: it costs a heart, and offers another try while there is one left.</summary>
public sealed class FailPanel : Component
{
    const float HeartGoes = .7f;

    public Label mTextLv = null!;
    public Button btnRePlay = null!, btnClose = null!;
    public Node mTrans = null!;                 // the hearts, from left to right

    Action? doJob;

    /// <summary>Shows the loss; the action leads to the menu.</summary>
    public void OnInit(PlayerProxy pProxy, ShootView view, Action Callback)
    {
        doJob = Callback;
        pProxy.changeParam(pProxy.param.gameType);
        int level = pProxy.param.choosenFieldID;
        mTextLv.Text = $"{Global.GetLanguage(50001, "Stage")} {level}";
        Core.Sound.Play("fanfare_fail");

        int hearts = PhysicalContrl.physicalVaule;
        for (int i = 0; i < mTrans.Children.Count; i++) if (i >= hearts) Fade(mTrans.Children[i]);
        btnRePlay.Node.Shown = PhysicalContrl.Lose();
        if (hearts > 0 && hearts <= mTrans.Children.Count) Lose(mTrans.Children[hearts - 1]);

        btnRePlay.Clicked += () => Once(() => view.mMediator.OnReplay(() => Messenger.Broadcast("ENTER_LEVEL", level)));
        btnClose.Clicked += () => Once(doJob);
    }

    void Once(Action? job)
    {
        btnRePlay.Usable = btnClose.Usable = false;
        job?.Invoke();
    }

    void Lose(Node heart) => Tween.After(HeartGoes, () => heart.ScaleTo(1.35f, .15f).Then(() =>
    {
        Fade(heart);
        heart.ScaleTo(1, .2f);
    }), Node);

    static void Fade(Node heart) => heart.Get<Image>()!.Paint = Kit.Grey;
}
