using Engine;
using QVCore;
using vettle;

/// <summary>How far the player has come: a post at every fifth stage, a way that fills up to it, and a green flag on the last one that he has passed.</summary>
public sealed class RankMapCtrl : Component
{
    const int Leg = 5;                          // stages from one post to the next
    const float Seconds = .5f;

    static readonly float[] mSliderConfig = [0, .2f, .5f, .8f, 1];

    static int seen;                            // the post that he had passed when he last looked

    public Node goFlag = null!, goMial = null!, goCurPos = null!, mPointTrans = null!;
    public Image mImgSlider = null!;

    protected override void Created() => Messenger.AddListener(MsgType.REFRESH_RANK_MAP, OnSetProgress);
    protected override void Destroyed() => Messenger.RemoveListener(MsgType.REFRESH_RANK_MAP, OnSetProgress);
    protected override void Started() => OnSetProgress();

    public void OnSetProgress()
    {
        int post = Math.Clamp(Player.instance.RankingLv / Leg, 0, mSliderConfig.Length - 1), from = Math.Min(seen, post);
        seen = post;
        (goFlag.Shown, goMial.Shown) = (!RankingManager.IsFinished, RankingManager.IsFinished);
        (goCurPos.Shown, goCurPos.Position) = (post > 0 && !RankingManager.IsFinished, mPointTrans.Children[post].Position);
        Tween.CancelAll(mImgSlider.Node);
        mImgSlider.Amount = mSliderConfig[from];
        if (post == from) return;
        Core.Sound.Play("fills");
        Tween.Number(mSliderConfig[from], mSliderConfig[post], Seconds, share => mImgSlider.Amount = share, mImgSlider.Node).With(Easing.OutQuad);
    }
}
