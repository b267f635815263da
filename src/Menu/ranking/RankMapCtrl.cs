using System.Numerics;
using Engine;
using QVCore;
using vettle;

/// <summary>How far the player has come: a post at every fifth stage, a way that fills up to it, and a pin that hops there.</summary>
public sealed class RankMapCtrl : Component
{
    const int Leg = 5;                          // stages from one post to the next
    const float Seconds = .5f, Hop = 70;

    static readonly float[] mSliderConfig = [0, .2f, .5f, .8f, 1];

    static int seen;                            // the post at which he last saw the pin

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
        Tween.CancelAll(goCurPos);
        Put(from, from, 0);
        if (post == from) return;
        Core.Sound.Play("fills");
        Tween.Number(0, 1, Seconds, k => Put(from, post, k), goCurPos).With(Easing.OutQuad);
    }

    void Put(int from, int to, float share)
    {
        mImgSlider.Amount = float.Lerp(mSliderConfig[from], mSliderConfig[to], share);
        var (start, end) = (mPointTrans.Children[from].Position, mPointTrans.Children[to].Position);
        goCurPos.Position = Vector3.Lerp(start, end, share) + Vector3.UnitY * (Hop * 4 * share * (1 - share));
    }
}
