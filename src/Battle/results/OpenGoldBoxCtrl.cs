using Engine;
using QVCore;
using vettle;

/// <summary>After a night that was won: a box of coins. They are the player's already, whatever happens to the program.</summary>
public sealed class OpenGoldBoxCtrl : Component, IModeResult
{
    const float Counts = 1.27f, Seen = 2;

    public Button btnGet = null!;
    public SpotButton btnDouble = null!;
    public Label goldText = null!, hats = null!;

    void IModeResult.Settle(PlayerInfo player, bool isWin, Action leave)
    {
        goldText.Text = "0";
        ShowHats(hats, player.headShot);
        Get<ClipPlayer>()!.Play("CountMoneyNewAni");
        Core.Sound.Play("gold_box");
        btnDouble.PromiseCoins(NightShift.Earned * (NightShift.WithSpot - 1));
        btnDouble.Earned += () =>
        {
            NightShift.PayForSpot();
            btnGet.Usable = btnDouble.Get<Button>()!.Usable = false;
            goldText.CountTo(NightShift.Earned, NightShift.Earned * NightShift.WithSpot, Counts);
            Tween.After(Seen, leave, Node);
        };
        btnGet.Clicked += () =>
        {
            if (!btnGet.Usable) return;
            btnGet.Usable = btnDouble.Get<Button>()!.Usable = false;
            btnDouble.Cancel();
            leave();
        };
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
