using Engine;
using vettle;

/// <summary>Ten cards for a little show. After that the button counts down for twelve hours.</summary>
public sealed class LotteryBtnContrl : Component
{
    public const int interval = 43200;

    public LotteryPanelContrl lotteryPanelContrl = null!;
    public SpotButton spot = null!;
    public Node goCountDown = null!;            // stands in its place
    public Label countDownText = null!;

    int now;

    static int Left => Math.Max(0, interval - (Utils.timestamp - Player.instance.GetLastLottery10Time()));

    protected override void Started()
    {
        spot.Earned += lotteryPanelContrl.OnFreeDraw;
        CheckBtnState();
    }

    protected override void Update()
    {
        if (Utils.timestamp != now) CheckBtnState();
    }

    public void CheckBtnState()
    {
        now = Utils.timestamp;
        int left = Left;
        (spot.Node.Shown, goCountDown.Shown) = (left == 0, left > 0);
        countDownText.Text = Utils.ParseTimeSeconds(left, hasSecond: true);
    }

    /// <summary>Forgets a show that is still on its way.</summary>
    public void CanelAdRequset() => spot.Cancel();
}
