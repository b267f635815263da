using System.Numerics;
using Engine;
using QVCore;

/// <summary>A card of a draw. What it shows is the player's already.</summary>
public sealed class LotteryRewardItem : Component
{
    const float Flies = .25f, Leaves = .4f, Turns = 10;

    public CardItem mCardItem = null!;

    LotteryPanelContrl.Won won;

    public void OnInit(LotteryPanelContrl.Won won)
    {
        this.won = won;
        mCardItem.Init(won.Prize, won.Before);
    }

    /// <summary>Leaps out of the hat to its place, and counts up there.</summary>
    public void OnFly(Vector2 from, Vector2 to, float size, float delay, Action? landed = null)
    {
        (Node.Shown, Node.Rect!.At, Node.LocalScale) = (false, from, new(.2f));
        Tween.After(delay, () =>
        {
            Node.Shown = true;
            Core.Sound.Play("UI_STAGE_INFO");
            Node.LocalAngles = new(0, 0, -Turns);
            Node.TurnBy(new(0, 0, Turns), Flies);
            Node.ScaleTo(size, Flies);
            Node.Rect!.SlideTo(to, Flies).With(Easing.OutBack).Then(() =>
            {
                Core.Sound.Play("SE_STAR");
                mCardItem.PlayAddAnimation();
                landed?.Invoke();
            });
        }, Node);
    }

    /// <summary>Goes where the player keeps such things.</summary>
    public void Leave(Vector2 to, float delay, Action? gone = null) => Tween.After(delay, () =>
    {
        Core.Sound.Play("SE_OPEN_BOX");
        Node.TurnBy(new(0, 0, -300), Leaves);
        Node.ScaleTo(.2f, Leaves);
        Node.Rect!.SlideTo(to, Leaves).With(Easing.InBack).Then(() =>
        {
            Node.Shown = false;
            gone?.Invoke();
        });
    }, Node);

    /// <summary>Shakes, and holds twice as much.</summary>
    public void OnAdDouble(Action shown) => Tween.After(Get<ClipPlayer>()!.Play("ShowLotteryCardShake"), () =>
    {
        mCardItem.OnAddCount(2 * won.Prize.Count);
        shown();
    }, Node);
}
