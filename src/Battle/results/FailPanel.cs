using Engine;
using QV.Data;
using QVCore;
using vettle;

/// <summary>Closes a level that was lost: shows the heart that it has cost, and offers another try while there is one left.</summary>
public sealed class FailPanel : Component
{
    const float HeartGoes = .6f;

    public Label mTextLv = null!, missing = null!;
    public Button btnRePlay = null!, btnClose = null!;
    public Node heartPoint = null!, mTrans = null!;     // all about hearts; the hearts themselves, from left to right
    public Label note = null!;                          // what they mean
    public Rect? panel;                                 // it is lower without what it doesn't show

    int wait;

    /// <summary>Shows the loss; the action leads to the menu.</summary>
    public void OnInit(PlayerProxy pProxy, BaseShootView view, Action Callback)
    {
        pProxy.changeParam(pProxy.param.gameType);
        int level = pProxy.param.choosenFieldID;
        mTextLv.Text = Words.Of("Level {0}", level);
        var result = pProxy.sParam;
        missing.Text = view.mMediator.CurPlayer.IsTimed ? Words.Of("Every hit pays. Go for the nearest first.")
            : result.residueBullets > 0 && view.mMediator.haveLeft ? Words.Of("These targets leave after a while. Be quick!")
            : Words.Of("You scored {0}. Medals start at {1}.", result.score, result.CopperScore);
        Core.Sound.Play("fanfare_fail");
        Core.Sound.PlayBGM(QV.Sound.SoundEnum.BGM_LOBBY);
        if (ContrastTest.IsOpenRanking) Spare(heartPoint);
        else
        {
            BreakLast(mTrans);
            if (PhysicalContrl.physicalVaule == 0) Spare(btnRePlay.Node);
        }

        btnRePlay.Clicked += () => Once(() =>
        {
            GMSExt.LogLevelReplay(level);
            view.mMediator.OnReplay(() => Messenger.Broadcast(MsgType.ENTER_LEVEL, level));
        });
        btnClose.Clicked += () => Once(Callback);
    }

    void Spare(Node part)
    {
        part.Shown = false;
        panel?.Height -= part.Rect!.Height;
    }

    void Once(Action job)
    {
        btnRePlay.Usable = btnClose.Usable = false;
        job();
    }

    protected override void Update()
    {
        if (heartPoint.Shown && PhysicalContrl.SecondsLeft is var left && left != wait) (wait, note.Text) = (left, PhysicalContrl.Told);
    }

    /// <summary>Shows all hearts that the player had before his try, and breaks the one that it has cost.</summary>
    public static void BreakLast(Node hearts)
    {
        int had = Math.Min(PhysicalContrl.physicalVaule + 1, Global.physicalStandard);
        for (int i = had; i < hearts.Children.Count; i++) hearts.Children[i].Find("whole")!.Shown = false;
        Tween.After(HeartGoes, () =>
        {
            hearts.Children[had - 1].Get<ClipPlayer>()!.Play("PhysiclHeartAni");
            Core.Sound.Play("SE_HEART_BROKEN");
        }, hearts);
    }
}
