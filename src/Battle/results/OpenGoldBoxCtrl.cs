using Engine;
using QVCore;
using vettle;

/// <summary>
/// After a night that was won: a box of coins. They are the player's already, whatever happens to the program; here he sees them leap into
/// his purse.
/// </summary>
public sealed class OpenGoldBoxCtrl : Component, IModeResult
{
    const float Counts = 1.27f, PurseCounts = .5f, Seen = .6f;

    public Button btnGet = null!;
    public SpotButton btnDouble = null!;
    public Label goldText = null!, hats = null!;
    public Label coins = null!;                 // all that he has
    public FlyIconAnim flyIconCtrl = null!;

    static int Purse => Player.instance.dollars;

    void IModeResult.Settle(PlayerInfo player, bool isWin, Action leave)
    {
        goldText.Text = "0";
        int before = Purse - NightShift.Earned;
        coins.Text = Global.CurrencyScaleConversion(before);
        ShowHats(hats, player.headShot);
        Get<ClipPlayer>()!.Play("CountMoneyNewAni");
        Core.Sound.Play("gold_box");
        btnDouble.PromiseCoins(NightShift.Earned * NightShift.WithSpot);
        btnDouble.Earned += () =>
        {
            NightShift.PayForSpot();
            Close();
            goldText.CountTo(NightShift.Earned, NightShift.Earned * NightShift.WithSpot, Counts);
            Tween.After(Counts, () => Take(before, leave), Node);
        };
        btnGet.Clicked += () =>
        {
            if (!btnGet.Usable) return;
            Close();
            btnDouble.Cancel();
            Take(before, leave);
        };
    }

    void Close() => btnGet.Usable = btnDouble.Get<Button>()!.Usable = false;

    /// <summary>The coins leap from the box into the purse, and he goes.</summary>
    void Take(int before, Action leave)
    {
        bool isFirst = true;
        flyIconCtrl.ItemCall = () =>
        {
            Core.Sound.Play("SE_GETCURRENCY");
            if (!isFirst) return;
            isFirst = false;
            coins.CountTo(before, Purse, PurseCounts);
            Tween.After(Seen, leave, Node);
        };
        flyIconCtrl.Play();
    }

    /// <summary>Hats are paid, however the night went.</summary>
    public static void ShowHats(Label label, int count)
    {
        label.Node.Shown = count > 0;
        label.Text = Words.Of("Hats x{0}: +{1} coins", count, count * NightShift.PerHat);
    }

    /// <summary>The clip: the lid is off.</summary>
    public void PlayAniDollar()
    {
        Core.Sound.Play("coins");
        goldText.CountTo(0, NightShift.Earned, Counts);
    }
}
