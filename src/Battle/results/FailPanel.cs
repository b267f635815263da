using Engine;
using QV.Data;
using QVCore;
using vettle;

/// <summary>Closes a level that was lost: it costs a heart, and offers another try. Who has no heart left gets all of them for a spot, and his try.</summary>
public sealed class FailPanel : Component
{
    const float HeartGoes = .6f, RowOfItems = 62;

    public Label mTextLv = null!, missing = null!;
    public Button btnRePlay = null!, btnClose = null!;
    public Button? takes;                               // another try, with an item of his: they don't come along by themselves
    public SpotButton? fill;                            // in place of the first
    public Node heartPoint = null!, mTrans = null!;     // all about hearts; the hearts themselves, from left to right
    public Label note = null!;                          // what they mean
    public Rect? panel;                                 // it is lower without them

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
        if (ContrastTest.IsOpenRanking)
        {
            heartPoint.Shown = false;
            if (panel != null) panel.Height -= heartPoint.Rect!.Height;
        }
        else btnRePlay.Node.Shown = LoseHeart();

        if (takes != null && btnRePlay.Node.Shown && TableData.Now.GetLevelByID(level) is { } row && UIManager.ItemsFor(row).Exists(static i => Player.instance.GetLevelItemCountByID(i) > 0))
        {
            takes.Node.Shown = true;
            panel?.Height += RowOfItems;
            takes.Clicked += () => Once(() => view.mMediator.OnReplay(() => Messenger.Broadcast(MsgType.OFFER_LEVEL, level)));
        }
        btnRePlay.Clicked += Replay;
        fill?.Node.Shown = !btnRePlay.Node.Shown;
        fill?.Earned += PhysicalContrl.Refill;
        fill?.Earned += Replay;
        btnClose.Clicked += () => Once(Callback);

        void Replay() => Once(() =>
        {
            GMSExt.LogLevelReplay(level);
            view.mMediator.OnReplay(() => Messenger.Broadcast(MsgType.ENTER_LEVEL, level));
        });
    }

    void Once(Action job)
    {
        btnRePlay.Usable = btnClose.Usable = false;
        fill?.Cancel();
        job();
    }

    protected override void Update()
    {
        if (heartPoint.Shown && PhysicalContrl.SecondsLeft is var left && left != wait) (wait, note.Text) = (left, PhysicalContrl.Told);
    }

    /// <summary>Takes the last heart before the player's eyes. Tells whether one is left.</summary>
    bool LoseHeart()
    {
        Break(mTrans, PhysicalContrl.physicalVaule);
        return PhysicalContrl.Lose();
    }

    /// <summary>Shows all hearts that the player had, and breaks the last of them.</summary>
    public static void Break(Node hearts, int had)
    {
        for (int i = had; i < hearts.Children.Count; i++) hearts.Children[i].Find("whole")!.Shown = false;
        if (had > 0) Tween.After(HeartGoes, () =>
        {
            hearts.Children[had - 1].Get<ClipPlayer>()!.Play("PhysiclHeartAni");
            Core.Sound.Play("SE_HEART_BROKEN");
        }, hearts);
    }
}
