using Engine;
using vettle;

/// <summary>
/// Shows the hearts while one is missing, and when the next one comes while there is none. Who clicks them learns what they are for, or gets some.
/// </summary>
public sealed class CountDownPanel : Component, IClick
{
    public Label physicalvalVaule = null!, countDownText = null!;
    public Node counter = null!, wait = null!;  // all of it; the clock

    (int Hearts, int Seconds) shown = (-1, 0);

    protected override void Created() => Update();

    void IClick.OnClick(in PointerEvent e)
    {
        if (StrengthGainPanel.MayEnter()) AlertTips.ShowTips(PhysicalContrl.Told);
    }

    protected override void Update()
    {
        var now = (PhysicalContrl.physicalVaule, PhysicalContrl.SecondsLeft);
        if (now == shown) return;
        shown = now;
        counter.Shown = PhysicalContrl.IsShown;
        wait.Shown = now.physicalVaule == 0;
        countDownText.Text = PhysicalContrl.countDown_text;
        physicalvalVaule.Text = $"{now.physicalVaule}";
    }
}

/// <summary>Stands in the way of a player without hearts: he can wait for the next one, or have all of them for a spot.</summary>
public sealed class StrengthGainPanel : Component
{
    public Button btnClose = null!;
    public SpotButton btnPlay = null!;
    public Label countDownText = null!;

    /// <summary>Asks before a level. True when the player has a heart; else the offer opens.</summary>
    public static bool MayEnter()
    {
        if (PhysicalContrl.physicalVaule > 0 || ContrastTest.IsOpenRanking) return true;
        Resources.Load<Node>("UnPack/PhysicalVauleCountDownNew")?.Instantiate();
        return false;
    }

    protected override void Created()
    {
        UIManager.CancelCurrCoroutine();
        btnClose.Clicked += Leave;
        btnPlay.Earned += PhysicalContrl.Refill;
    }

    /// <summary>It goes as soon as there is a heart, wherever that came from.</summary>
    protected override void Update()
    {
        countDownText.Text = PhysicalContrl.countDown_text;
        if (PhysicalContrl.physicalVaule > 0) Leave();
    }

    void Leave() => Get<Entrance>()!.Close();
}
